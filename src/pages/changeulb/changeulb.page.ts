/*
 * Lists the municipalities and makes the chosen one the user's default. A tap runs setUlb, which
 * remembers the code and asks for confirmation; onSubmit then writes the remembered code into the
 * user's record and shows a notice. Cancelling leaves the record as it was.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';
import { DropDown } from '../../model/common/drop-down';
import { cmnServices } from '../../services/common/services/services.service';
import { LoginService } from '../../services/login/login.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Makes a municipality the citizen's default until the next login. */
@Component({
  selector: 'page-changeulb',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'SELECT_ULB' | translate"></app-page-header>
    <ion-content>
      <ul>
        @for (ulb of ulbCodeDropDown; track ulb.dropdownId) {
          <li><button type="button" (click)="setUlb(ulb)">{{ ulb.dropdownValue }}</button></li>
        }
      </ul>
    </ion-content>
  `,
  styles: `
    ul { list-style: none; margin: 0; padding: 0; background: var(--app-paper) }
    li { border-bottom: 1px solid #dde4ea; content-visibility: auto; contain-intrinsic-height: auto 52px }
    button { width: 100%; min-height: 52px; padding: 10px 16px; border: 0; background: none; color: inherit; font: inherit;
      text-align: start }
  `,
})
export class ChangeUlbPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly loginService = inject(LoginService);
  ulbCodeDropDown: DropDown[] = [];
  selectedULB = '';

  async ngOnInit(): Promise<void> {
    this.common.translate();
    // A user without a language gets the list for language '1'. Until it arrives, the page shows
    // an empty list.
    this.ulbCodeDropDown = await this.common.getulbFromDB(this.common.getUserDetails().langId ?? '1');
  }

  setUlb(ulb: DropDown): void {
    this.selectedULB = String(ulb.dropdownId);
    // The answers are given as method names in strings. Renaming onSubmit, onCancel or onOkClick
    // means changing these strings too, and the compiler won't point to them.
    this.showPrompt(this.common.translateKey('Confirmation'),
      this.common.translateKey('DEFAULT_ULB_CONFIRM', [ulb.dropdownValue]),
      this.common.translateKey('Ok'), this.common.translateKey('Cancel'), 'onSubmit', 'onCancel');
  }

  /** The record itself changes: every screen that holds it sees the choice. */
  onSubmit(): void {
    const user = this.loginService.getUserDetails();
    // Relies on setUlb having run before, since selectedULB is empty until then. The code is a
    // string even if the option's id is a number.
    user.ulbCode = this.selectedULB;
    this.loginService.setUserDetails(user);
    this.showAlert(this.common.translateKey('Alert'), this.common.translateKey('ULB_SAVED'),
      this.common.translateKey('Ok'), 'onOkClick');
  }

  onCancel(): void {
    this.common.test('the default municipality stays');
  }

  onOkClick(): void {
    // The notice needs nothing more than to be closed.
  }
}
