/*
 * Offers the kinds of certificates as cards and leads to the list page for the one that is tapped.
 * Both routes end in open, which passes the kind and a language code on as page parameters.
 * Marriage certificates take a detour over a sheet of languages; the other kinds go there directly
 * with the code for English.
 */
import { Component, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { chevronForward } from 'ionicons/icons';
import { injectPageStack } from '../../common/nav/page-stack';
import { ChoiceSheet } from '../../common/overlays/choice-sheet';
import { PageHeader } from '../../components/header/page-header.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/**
 * Strings rather than numbers, as the langId field of the list page is one.
 */
const ENGLISH = '1';
const VANDARAI = '2';

/** The kinds of certificates. Only those of marriages come in both languages. */
@Component({
  selector: 'page-certificatemenu',
  imports: [IonContent, IonIcon, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'DOWNLOAD_CERTIFICATE' | translate" [back]="false"></app-page-header>
    <ion-content>
      <ul class="page menu">
        @for (kind of kinds; track kind) {
          <li>
            <button type="button" class="card menu-card" (click)="onGetCertificateList(kind)">
              {{ kind | translate }}<ion-icon name="chevron-forward" aria-hidden="true"></ion-icon>
            </button>
          </li>
        }
      </ul>
    </ion-content>
  `,
})
export class PagesCertificateMenuPage {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly sheet = inject(ChoiceSheet);
  /**
   * Each string is the text key of its card, the track key of the loop and the certiType that the
   * list page asks for, so a change of spelling here also changes the request.
   */
  readonly kinds = ['PROFESSIONAL_TAX', 'SHOP_ESTABLISMENT', 'BUILDIG_PERMISSION', 'MARRIAGE'];

  constructor() {
    addIcons({ chevronForward });
  }

  async onGetCertificateList(certiType: string): Promise<void> {
    if (certiType !== 'MARRIAGE') {
      this.open(certiType, ENGLISH);
      return;
    }
    // Only the two language handlers lead on to the list. Cancel has no handler, so choosing it
    // leaves the citizen on this menu.
    await this.sheet.show(this.common.translateKey('SELECT_LANGUAGE'), [
      { text: this.common.translateKey('VANDARAI'), handler: () => this.open(certiType, VANDARAI) },
      { text: this.common.translateKey('ENGLISH'), handler: () => this.open(certiType, ENGLISH) },
      { text: this.common.translateKey('Cancel'), role: 'cancel' },
    ]);
  }

  private open(certiType: string, langId: string): void {
    void this.navCtrl.push('CertificateListPage', { certiType, langId });
  }
}
