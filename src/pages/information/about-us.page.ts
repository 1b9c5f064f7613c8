/*
 * Shows the paragraphs of a configured text in one card under a translated heading; the paragraphs
 * themselves are not translated, so the card carries its own language mark, which automatic
 * hyphenation needs to pick its rules.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { ABOUT } from '../../config/common/help-desk.config';
import { PageHeader } from '../../components/header/page-header.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Who offers these services. */
@Component({
  selector: 'page-aboutus',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'ABOUT_US' | translate"></app-page-header>
    <ion-content>
      <div class="page"><div class="card" lang="en">
        @for (paragraph of about; track paragraph) { <p>{{ paragraph }}</p> }
      </div></div>
    </ion-content>
  `,
  styles: 'p { text-align: justify; hyphens: auto }',
})
export class AboutUsPage {
  readonly about = ABOUT;
}
