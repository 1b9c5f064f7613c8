/*
 * Shows a description, which the menu page hands over as one text, with a paragraph for each of
 * its lines. The heading goes through translation, the description does not.
 */
import { Component, Input } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { PageHeader } from '../../components/header/page-header.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** What a department offers, in its own words. */
@Component({
  selector: 'page-module-info',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="moduleName | translate"></app-page-header>
    <ion-content>
      <div class="page">
        @for (line of lines; track line) {
          <p>{{ line }}</p>
        }
      </div>
    </ion-content>
  `,
})
export class ModuleInfo {
  private readonly navCtrl = injectPageStack();
  @Input() moduleName = '';
  @Input() moduleDescription = '';

  get lines(): string[] {
    // Blank lines stay as empty paragraphs: "A", an empty line and " B " give "A", "" and "B".
    return this.moduleDescription.split('\n').map((line) => line.trim());
  }

  dismissModal(): void {
    void this.navCtrl.pop();
  }
}
