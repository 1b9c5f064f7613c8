import { Directive, OnInit, ViewChild } from '@angular/core';
import { FormControl } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { AddressFields, AddressNames, partsOf } from '../../components/place/address-fields.component';
import { ZoneFields } from '../../components/place/zone-fields.component';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { Reply } from '../../services/common/http/backend';
import { isBlank } from '../../services/common/services/form-values';
import { LEVELS } from '../../services/common/services/place-lists';
import { outdatedMarks } from '../../services/water/addresses';
import { needed, pincodeIn, text } from '../common/wizard/fields';
import { fieldsOf, sentFields } from '../common/wizard/form-rows';
import { WizardPage } from '../common/wizard/wizard-page';

const PERMANENT: AddressNames = {
  house: 'houseName', street: 'streetName', landmark: 'landmarkName', area: 'areaName', country: 'countryCode',
  state: 'stateCode', district: 'districtCode', city: 'cityCode', pincode: 'pincode',
};
const PRESENT: AddressNames = {
  house: 'presentHouseName', street: 'presentStreetName', landmark: 'presentLandmarkName', area: 'presentAreaName',
  country: 'presentCountryCode', state: 'presentStateCode', district: 'presentDistrictCode', city: 'presentCityCode',
  pincode: 'presentPincode',
};
/** The present address may be the permanent one. */
export const SAME_AS_ABOVE = { copies: partsOf(PRESENT), sources: partsOf(PERMANENT) };

/** Controls of both addresses. */
export function addressControls(): Record<string, FormControl> {
  return Object.fromEntries([PERMANENT, PRESENT].flatMap((names) => [
    ...[names.house, names.street, names.area, names.country, names.state, names.district, names.city]
      .map((name) => [name, needed()]),
    [names.landmark!, text()], [names.pincode, pincodeIn(names.country)],
  ]));
}

/** What the forms of the department share: how they open for an action, both addresses, the record that they save. */
@Directive()
export abstract class WaterFormPage extends WizardPage implements OnInit {
  protected readonly userDetails = this.common.getUserDetails();
  @ViewChild(ZoneFields) private readonly zones?: ZoneFields;
  @ViewChild('permanent') private readonly permanent?: AddressFields;
  @ViewChild('present') protected readonly present?: AddressFields;

  // What the search hands over beside the record that it has found.
  processNameForm?: string;
  /** 0 for a new application, else the number of the action. */
  appType: string | number = 0;
  title = '';
  serviceName?: string;
  applicationId?: string;

  protected override readonly failureTitle = 'Error';
  protected readonly addresses = { permanent: PERMANENT, present: PRESENT };

  get isNew(): boolean {
    return Number(this.appType) === 0;
  }

  protected value(name: string): unknown {
    return this.form.controls[name].value;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(this.common.langId));
  }

  /** A new application starts with who applies, and at home. */
  protected begin(applicant: Reply): void {
    const { ulbCode, emailId } = this.userDetails;
    const home = [PERMANENT, PRESENT].flatMap(({ country, state }) => [[country, HOME_COUNTRY], [state, HOME_STATE]]);
    this.form.patchValue({ ...Object.fromEntries(home), ulbCode, emailId, ...applicant });
    void this.fillFromUlb();
  }

  /**
   * The permanent address is taken to be where the municipality is, until somebody has answered it. One whose place is
   * not known changes nothing.
   */
  async fillFromUlb(): Promise<void> {
    const ulbCode = this.value('ulbCode');
    const { countryId, stateId, distictId, cityId } = await this.common.getUlbAddress(String(ulbCode ?? ''));
    const isAnswered = LEVELS.some((level) => this.form.controls[PERMANENT[level]].dirty);
    if (isAnswered || isBlank(cityId) || !isSame(ulbCode, this.value('ulbCode'))) {
      return;
    }
    this.form.patchValue({
      countryCode: String(countryId), stateCode: String(stateId), districtCode: String(distictId),
      cityCode: String(cityId),
    });
  }

  /** Levels of a place that have nothing to choose from. */
  protected unneededPlaces(): string[] {
    return [this.permanent?.place, this.present?.place, this.zones].flatMap((place) => place?.unneeded() ?? []);
  }

  /** Writes what stands in the form into the record, which goes out whole. What is hidden stays out. */
  protected fillRecord<T extends Reply>(record: T, checkListId?: string, hidden: string[] = []): T {
    const seen = Object.entries(fieldsOf(this.form)).filter(([name]) => !hidden.includes(name));
    Object.assign(record, sentFields(Object.fromEntries(seen), record), {
      ulbCode: String(this.value('ulbCode')), langId: '1', userId: this.userDetails.userId, receivedFrom: '3', checkListId,
    });
    return Object.assign(record, outdatedMarks(record));
  }
}
