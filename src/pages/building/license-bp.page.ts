import { Component, Input, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { LogUtil } from '../../common/util/log-util';
import { PageHeader } from '../../components/header/page-header.component';
import { BASE_URL, HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import {
  ENGINEERS_IN_FIRM, FIRM_KINDS, LICENCE_TYPES,
} from '../../config/module/building/licence-types.config';
import {
  Both, Option, SAVED_LICENCE_FORM, SAVED_ULBS, SavedField, SavedList,
} from '../../config/module/building/saved-licence-form';
import { LicenseBp } from '../../model/building/license';
import { DropDown } from '../../model/common/drop-down';
import { cmnServices } from '../../services/common/services/services.service';

const LAST_YEAR = 2017;

/**
 * A saved copy of the portal's form for licences, drawn from a table. It can be filled in, but nothing happens: it has
 * no rules, asks nobody and sends nothing. Its texts are the same in both languages.
 */
@Component({
  selector: 'page-license-bp',
  imports: [IonContent, PageHeader],
  templateUrl: './license-bp.page.html',
  styles: `
    .steps { display: flex; gap: 16px; list-style: none; padding: 0 }
    .steps [aria-current] { font-weight: 600 }
    .regional { display: block }
    fieldset { border: 0; padding: 0; margin: 0; min-width: 0 }
    .field { margin-bottom: 14px }
    .button { margin: 0 12px 14px 0 }
  `,
})
export class LicenseBpPage implements OnInit {
  private readonly common = inject(cmnServices);
  @Input() licenseModel?: LicenseBp;
  protected readonly target = `${BASE_URL}actionFlag=getLicenseRegistrationForLoad&ulbCode=8`;
  protected readonly panels = SAVED_LICENCE_FORM;
  private lists: Partial<Record<SavedList, Option[]>> = {};

  ngOnInit(): void {
    LogUtil.log(this.licenseModel ? 'licenseModel object already populated' : 'Initializing the licenseModel');
    this.licenseModel ??= new LicenseBp();
    this.common.translate();
    void this.readLists();
  }

  /** A text in both languages, one behind the other. */
  protected joined(text: string | Both): string {
    return typeof text === 'string' ? text : text.join(' / ');
  }

  protected optionsOf({ options = [], from }: SavedField): Option[] {
    return [...options, ...(from ? this.lists[from] ?? [] : [])];
  }

  private async readLists(): Promise<void> {
    const inBoth = async (parent: string): Promise<Option[]> => {
      const [english, regional] = await Promise.all(['1', '2'].map((langId) =>
        this.common.getDropDownFromDBFromParentId(langId, 'CMN_LOOKUP_MST', parent)));
      return byNumber(english).map(({ dropdownId, dropdownValue }) => [String(dropdownId),
        [dropdownValue, regional.find((one) => one.dropdownId === dropdownId)?.dropdownValue ?? '']]);
    };
    const [ulbs, licenceTypes, firmKinds, engineers, countries, states, districts, years] = await Promise.all([
      this.common.getulbFromDB('1'), inBoth(LICENCE_TYPES), inBoth(FIRM_KINDS), inBoth(ENGINEERS_IN_FIRM),
      this.common.getcountryFromDB('1'), this.common.getStateFromDB(HOME_COUNTRY, '1'),
      this.common.getDistrictFromDB(HOME_STATE, '1'), this.common.getDropDownFromDB('1', 'SGVC_FIN_YEAR_MST'),
    ]);
    this.lists = {
      licenceTypes, firmKinds, engineers, countries: inCapitals(countries), states: inCapitals(states),
      districts: inCapitals(districts),
      ulbs: SAVED_ULBS.map((code) => [code,
        ulbs.find((ulb) => String(ulb.dropdownId) === code)?.dropdownValue ?? 'शहरी विकास प्राधिकरण']),
      years: years.filter((year) => Number(year.dropdownValue) <= LAST_YEAR).reverse()
        .map((year) => [String(year.dropdownId), year.dropdownValue]),
    };
  }
}

function byNumber(list: DropDown[]): DropDown[] {
  return [...list].sort((a, b) => Number(a.dropdownId) - Number(b.dropdownId));
}

function inCapitals(list: DropDown[]): Option[] {
  return byNumber(list).map((one) => [String(one.dropdownId), one.dropdownValue.toUpperCase()]);
}
