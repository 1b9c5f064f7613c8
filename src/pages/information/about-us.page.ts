import { Component, ViewChild, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { ABOUT } from '../../config/common/help-desk.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { PageHeader } from '../../components/header/page-header.component';
import { cmnServices } from '../../services/common/services/services.service';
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
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  @ViewChild(PageHeader) private readonly navBar!: PageHeader;
  readonly about = ABOUT;

  ionViewDidEnter(): void {
    this.common.goToHomePage(this.navCtrl, this.navBar);
  }
}
