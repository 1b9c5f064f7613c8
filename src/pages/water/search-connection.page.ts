import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { injectPageStack } from '../../common/nav/page-stack';
import { PageHeader } from '../../components/header/page-header.component';
import { Field } from '../../components/field/field.component';
import { NumberSearch } from '../../components/number-search/number-search.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { LANG_ID } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { PlumberLicenseBean, Validation, WaterConnectionBean, searchConnection } from '../../model/water/water';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Action, BEAN_OF, CONNECTION_TYPES, Process, actionOf, refusalOf } from '../../services/water/actions';
import { loadRequest } from '../../services/water/requests';
import { SearchConnectionService } from '../../services/water/water-requests.service';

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
      <app-number-search numberLabel="CONSUMER_NUMBER" [maxLength]="common.defaultNumLength" [ulbs]="ulbs"
        (searched)="onSearchClick()">
        @if (Process === 'P') {
          <app-field [label]="'LICENSE_TYPE' | translate" [control]="licenseType" required>
            <app-searchable-choice [formControl]="licenseType" [options]="licenseTypes"></app-searchable-choice></app-field>
        }
      </app-number-search>
    </ion-content>
  `,
})
export class searchConnectionPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly service = inject(SearchConnectionService);

  @ViewChild(NumberSearch) private readonly search!: NumberSearch;

  title = '';
  Process: Process = 'W';
  /** Number of the action. */
  appType: string | number = 1;
  readonly licenseType = new FormControl('1', { nonNullable: true });
  ulbs: DropDown[] = [];
  licenseTypes: DropDown[] = [];

  ngOnInit(): void {
    this.common.translate();
    const langId = this.common.getUserDetails().langId ?? LANG_ID;
    void this.common.getulbFromDB(langId).then((list) => (this.ulbs = list));
    void this.common.getDropDownFromDB(langId, 'WD_LICENSE_TYPE_MST').then((list) => (this.licenseTypes = list));
  }

  async onSearchClick(): Promise<void> {
    const action = actionOf(this.Process, this.appType);
    if (!action || !this.common.validateFormGroup(this.search.form)) {
      return;
    }
    const { ulbCode, number } = this.search.form.getRawValue();
    this.common.setUlbCode(ulbCode);
    const found = await this.navCtrl.answer(this.common.waitFor(this.find(action, ulbCode, number), 'SUBMIT_REQ'));
    if (found?.result !== '1') {
      void this.common.tellFailure(found?.errorMsg);
    } else if ('proceed' in found) {
      this.refuse(found.proceed, number);
    } else {
      const { processNameForm, save: serviceName, applicationId } = action;
      this.common.setUlbCode(ulbCode);
      await this.navCtrl.push(FORMS[this.Process], {
        [BEAN_OF[this.Process]]: found, processNameForm, appType: this.appType, serviceName, applicationId,
        title: this.title,
      });
    }
  }

  /** The record; or the first answer that doesn't let the number go on. */
  private async find(
    action: Action, ulbCode: string, number: string,
  ): Promise<Validation | WaterConnectionBean | PlumberLicenseBean | undefined> {
    const user = this.common.getUserDetails();
    const connectionType = CONNECTION_TYPES[this.Process];
    const answer = await firstValueFrom(this.service.validateConnection(Object.assign(new searchConnection(), {
      ulbCode, waterConNumber: number, licenseNumber: number, userId: user.userId, langId: '1', serviceName: action.validate,
      ...(connectionType ? { connectionType } : { licenseType: this.licenseType.value }),
    })));
    const load = loadRequest(this.Process, number, action, ulbCode, user);
    return answer?.proceed === 'T' ? firstValueFrom(this.service.searchConnection(load, this.Process)) : answer;
  }

  /** Stays until it is closed: it says what has to be done first. */
  private refuse(code: unknown, number: string): void {
    const text = refusalOf(this.Process, code);
    if (text) {
      this.common.showToast(
        this.common.translateKey(text, [number]), undefined, undefined, undefined, true, this.common.translateKey('Ok'));
    } else {
      void this.common.tellFailure();
    }
  }
}
