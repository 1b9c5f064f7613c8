import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';
import { DropDown } from '../../model/common/drop-down';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Chooses the municipality that forms start with, until the next login. */
@Component({
  selector: 'page-changeulb',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'SELECT_ULB' | translate"></app-page-header>
    <ion-content>
      @for (ulb of ulbCodeDropDown; track ulb.dropdownId) {
        <button type="button" (click)="setUlb(ulb)">{{ ulb.dropdownValue }}</button>
      }
    </ion-content>
  `,
  styles: `
    button { display: block; width: 100%; min-height: 52px; padding: 12px 16px; text-align: start; border: 0;
      border-bottom: 1px solid #e3e9ef; background: var(--app-paper); color: var(--app-ink); font: inherit }
  `,
})
export class ChangeUlbPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  ulbCodeDropDown: DropDown[] = [];
  selectedULB = '';

  async ngOnInit(): Promise<void> {
    this.common.translate();
    this.ulbCodeDropDown = await this.common.getulbFromDB(this.common.langId);
  }

  setUlb(ulb: DropDown): void {
    this.selectedULB = String(ulb.dropdownId);
    this.showPrompt(this.common.translateKey('Confirmation'),
      this.common.translateKey('DEFAULT_ULB_CONFIRM', [ulb.dropdownValue]), this.common.translateKey('Ok'),
      this.common.translateKey('Cancel'), 'onSubmit');
  }

  onSubmit(): void {
    Object.assign(this.common.getUserDetails(), { ulbCode: this.selectedULB, chosenUlbCode: this.selectedULB });
    void this.common.tell('ULB_SAVED');
  }
}
