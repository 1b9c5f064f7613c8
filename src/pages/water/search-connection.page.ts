/*
 * Takes a typed number and its municipality, asks the server about the record for the chosen
 * action, and pushes the form that belongs to the same Process. Process, appType and title have
 * defaults, and a search reads whatever they hold at that moment, so they must be set before the
 * citizen searches. A reply ends in one of three ways: its record opens the form, its refusal
 * becomes a toast, or its errorMsg goes to tellFailure. No reply at all leaves the page as it is.
 */
import { Component, OnInit, inject } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { PageHeader } from '../../components/header/page-header.component';
import { Field } from '../../components/field/field.component';
import { NumberSearch, TypedNumber } from '../../components/number-search/number-search.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { searchConnection } from '../../model/water/water';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { Toasts } from '../../services/common/services/toasts';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { BEAN_OF, Process, actionOf } from '../../services/water/actions';
import { SearchConnectionService } from '../../services/water/water-requests.service';

/**
 * Typed by Process, so a new process does not compile until it has a form here.
 */
const FORMS: Record<Process, string> = {
  W: 'WaterConnectionPage', D: 'DrainageConnectionPage', P: 'PlumberLicensePage',
};

/** Finds the connection or licence that an action is for, and opens its form if the server lets it go on. */
@Component({
  selector: 'page-searchconnection',
  imports: [Field, IonContent, NumberSearch, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <app-page-header [heading]="title | translate"></app-page-header>
    <ion-content>
      <app-number-search [numberLabel]="Process === 'P' ? 'LIC_NUM' : 'CONSUMER_NUMBER'"
        [maxLength]="common.defaultNumLength" (searched)="onSearchClick($event)">
        @if (Process === 'P') {
          <app-field [label]="'LICENSE_TYPE' | translate" [control]="licenseType" required>
            <app-searchable-choice [formControl]="licenseType" [options]="lists['licenseType']"></app-searchable-choice>
          </app-field>
        }
      </app-number-search>
    </ion-content>
  `,
})
export class searchConnectionPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly service = inject(SearchConnectionService);
  private readonly toasts = inject(Toasts);

  title = '';
  Process: Process = 'W';
  /** Number of the action. */
  appType: string | number = 1;
  /**
   * Type '1' is chosen from the start, and nonNullable makes a reset return to it instead of null.
   * Its value is sent only for 'P'.
   */
  readonly licenseType = new FormControl('1', { nonNullable: true });
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;

  ngOnInit(): void {
    this.common.translate();
    void this.offered.load('licenseType', () => this.common.getDropDownFromDB(this.common.langId, 'WD_LICENSE_TYPE_MST'));
  }

  async onSearchClick({ ulbCode, number }: TypedNumber): Promise<void> {
    // An appType without an action ends the search here, before the toasts, the municipality or
    // the server are touched.
    const action = actionOf(this.Process, this.appType);
    if (!action) {
      return;
    }
    // What stands against the former number says nothing of this one.
    this.toasts.pageChanged();
    // Only a licence search adds the type: 'P' sends ulbCode, waterConNumber and, unless changed,
    // licenseType '1'. For 'W' and 'D' the empty object spreads to nothing, so licenseType stays
    // as the new searchConnection has it.
    const search = Object.assign(new searchConnection(), {
      ulbCode, waterConNumber: number, ...(this.Process === 'P' ? { licenseType: this.licenseType.value } : {}),
    });
    this.common.setUlbCode(ulbCode);
    // The result may be undefined, hence the optional chaining below; then no branch runs.
    const found = await this.navCtrl.answer(this.common.waitFor(
      this.service.find(this.Process, action, search, this.common.getUserDetails()), 'SUBMIT_REQ'));
    if (found?.record) {
      const { processNameForm, save: serviceName, applicationId } = action;
      // Other code can run during the wait above, so the municipality of this search is set again
      // just before the form opens.
      this.common.setUlbCode(ulbCode);
      // The key of the record depends on the process, so the form finds it under the name in
      // BEAN_OF. The appType goes along as well: with 1, for example, a form that compares it with
      // 0 knows that this is no new application.
      await this.navCtrl.push(FORMS[this.Process], {
        [BEAN_OF[this.Process]]: found.record, processNameForm, appType: this.appType, serviceName, applicationId,
        title: this.title,
      });
    } else if (found?.refusal) {
      // Stays until it is closed: it says what has to be done first.
      this.common.showToast(this.common.translateKey(found.refusal, [number]), undefined, undefined, undefined, true,
        this.common.translateKey('Ok'));
    } else if (found) {
      void this.common.tellFailure(found.errorMsg);
    }
  }
}
