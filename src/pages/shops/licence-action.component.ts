/*
 * Joins a number search and the licence form into one element. If the action for `type` has a
 * `load`, the search is drawn first; its answer fills `licence`, and that alone makes the template
 * change over to the form. An action without `load` goes straight to an empty form.
 */
import { Component, Input, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch, TypedNumber } from '../../components/number-search/number-search.component';
import { Reply } from '../../services/common/http/backend';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { LICENCE_ACTIONS, LicenceAction } from '../../services/shops/licence-actions';
import { ShopLicenceService } from '../../services/shops/licence.service';
import { LicencePage } from './licence.page';

/** One action on a licence: what exists is found first, then the licence form takes the place of the search. */
@Component({
  selector: 'app-licence-action',
  imports: [IonContent, LicencePage, NumberSearch, PageHeader, TranslatePipe],
  template: `
    @if (licence || !action.load) {
      <page-licence [licenseApplicationType]="type" [licenceModel]="licence"></page-licence>
    } @else {
      <app-page-header [heading]="action.title | translate"></app-page-header>
      <ion-content>
        <app-number-search numberLabel="LICENCE_NUM" [maxLength]="common.defaultNumLength" (searched)="onSearch($event)">
        </app-number-search>
      </ion-content>
    }
  `,
  styles: ':host { display: contents }',
})
export class LicenceActionSteps implements OnInit {
  protected readonly common = inject(cmnServices);
  private readonly service = inject(ShopLicenceService);

  /** A type of application. */
  @Input({ required: true }) type = '';
  licence?: Reply;

  get action(): LicenceAction {
    return LICENCE_ACTIONS[this.type];
  }

  ngOnInit(): void {
    this.common.translate();
  }

  /**
   * A search that yields nothing leaves `licence` unset, so the search stays on the screen and can
   * be tried again. The municipality goes into the common service before the licence is asked for.
   */
  async onSearch({ ulbCode, number }: TypedNumber): Promise<void> {
    this.common.setUlbCode(ulbCode);
    this.licence = await this.service.loadLicence(this.action, ulbCode, number);
  }
}
