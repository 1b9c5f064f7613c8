import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { firstOf } from '../../../common/util/rows';
import { AUTHORITY_ULB, BuildingLookUps, isForUlb } from '../../building/building-lookups.service';
import { REGISTERED_AADHAAR, aadhaarOf, surrenderFault } from '../../building/licence-rules';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { LookUp } from '../../common/services/look-up';
import { extractDropDownData } from '../../common/services/option-lists';
import { FormPage } from '../form-page';
import { fill } from '../rule-tools';
import { LicenceFormRules, ONLY_LOADED } from './dybuildinglicence';

const APP = { newLicense: 63, duplicateLicense: 66, surrenderLicense: 70, buildingDevelopment: 78 };

const LONGEST_VALIDITY = 20;
/** The parts of the forms for licences and plans come before those for papers of development. */
const LAST_ABOUT_LICENCES = 240;

/** A number of the state's online development permissions has to exist before papers are handed in for it. */
const ZELP_NUMBER: LookUp = {
  key: 'zelpApplicationId', label: 'ZELP_APPLICATION_ID', service: 'checkZELPNumberExists', emptiesRefused: true,
  mayGoUnchecked: true,
  request: (zelpApplicationId, { applicationFor, ulbCode, checkListType }) => ({
    ulbCode: isForUlb({ applicationFor }) ? ulbCode : AUTHORITY_ULB, zelpApplicationId, checkListType,
  }),
};

/** Lists of a development application, and where the reply has their options. */
const DEVELOPMENT_LISTS = [
  ['landSubUse', 'landSubUseList'], ['zone', 'landZoneList'], ['baseLandUseZone', 'baseLandUseZoneList'],
];
/** What the form calls the address of an owner or applicant, behind "owner" or "occupier". */
const PARTY_ADDRESS = {
  HouseName: 'houseName', StreetName: 'streetName', LandmarkName: 'landmarkName', AreaName: 'areaName',
  District: 'districtCode', City: 'cityCode', Village: 'villageCode', VillageNameTxt: 'villageNameTxt',
  PinCode: 'pincode',
};
const OWNER = ['ownerName', 'ownerEmail', 'ownerPhone', 'ownerMobile'];
const APPLICANT = ['applicantType', 'occupierName', 'occupierPhone', 'occupierEmail', 'occupierMobile'];
const ONLY_LOADED_DEVELOPMENT = ['bpmOccupierDtlsBean', 'bpmOwnerDtlsBean', 'countryList', 'ulbList',
  'buildingPermissionLetterPoints', 'proposedPlanQueryList', 'authorityList', 'externalNocList'];

/** Who gives a licence up changes nothing else in it. */
const HOLDER = ['licenseType', 'isAdharCardAvailable', 'adharCardNo', 'firstName', 'middleName', 'lastName', 'dateOfBirth',
  'mobileCode', 'mobileNumber', 'mailId', 'phone', 'licenseIssueDate'];

/** The rules of the forms of building permissions. */
@Injectable()
export class DyBuildingPerService extends LicenceFormRules {
  readonly ofToday = ['applicationFor', 'cancellationType'];
  private readonly places = inject(BuildingLookUps);

  override async onPageLoad(form: FormGroup, page: FormPage): Promise<void> {
    super.onPageLoad(form, page);
    if (Number(page.previousAppId) !== APP.duplicateLicense) {
      page.removePerameter(['isModified']);
    }
    switch (Number(page.applicationMenu.appId)) {
      case APP.newLicense:
        return this.openLicence(form);
      case APP.surrenderLicense:
        return this.openSurrender(form);
      case APP.buildingDevelopment:
        return this.settingupBuildingDevelopment(form);
    }
  }

  offersEveryUlb({ formId }: formControls): boolean {
    return Number(formId) <= LAST_ABOUT_LICENCES;
  }

  private openSurrender(form: FormGroup): void {
    const { page } = this;
    // A licence can be given up later in its validity.
    this.change(['cancellationDate'], { yearsAhead: LONGEST_VALIDITY });
    fill(form, { [REGISTERED_AADHAAR]: aadhaarOf(page.preloadedFormData ?? {}) });
    page.disbleControl(HOLDER);
    page.removePerameter(ONLY_LOADED);
  }

  // --- before sending ---

  validateLicense(form: FormGroup): boolean | Promise<boolean> {
    this.takeGrantor();
    return Number(this.page.applicationMenu.appId) === APP.newLicense ? this.isLicenceComplete(form) : true;
  }

  validateSearchLicense(): boolean {
    this.takeGrantor();
    return true;
  }

  /** The other hook of a surrender decides; what the choice stands for is put in when it goes out. */
  changeCancellationType(): boolean {
    return true;
  }

  override sent(values: Reply): Reply {
    const sent = super.sent(values);
    return String(values['cancellationType']) === '1' ? { ...sent, cancellationType: 'surrender' } : sent;
  }

  chkSurrenderFromDate(form: FormGroup): void {
    if (!this.accepts(surrenderFault(this.value('cancellationDate'), this.page.preloadedFormData ?? {}, this.say))) {
      fill(form, { cancellationDate: '' });
    }
  }

  // --- documents of the state's online development permissions ---

  changeApplicationFor(form: FormGroup): void {
    const isUlb = isForUlb(form.getRawValue());
    fill(form, { zelpApplicationId: '', ulbCode: isUlb ? this.common.getUserDetails().ulbCode : AUTHORITY_ULB });
    // The same number is another one there.
    void this.checkZELPNumber();
  }

  async checkZELPNumber(): Promise<void> {
    await this.fillFrom(ZELP_NUMBER);
  }

  /** None of these papers is asked of everybody, but who hands in none has nothing to send. */
  hasDocument(): boolean {
    return this.accepts(this.page.checklistPage[0]?.lacksAny());
  }

  // --- development permissions ---

  /** The zone list comes later: nothing else waits for it. */
  private async settingupBuildingDevelopment(form: FormGroup): Promise<void> {
    const { preloadedFormData: found = {}, actualDataFromServer: reply } = this.page;
    if (!reply) {
      return;
    }
    DEVELOPMENT_LISTS.forEach(([key, list]) =>
      void this.offer(key, extractDropDownData(reply['buildingDevelopmentCustomBean'], list)));
    const { applicationFor, authorityCode } = reply['buildingDevelopmentBean'] ?? {};
    const zones = this.offer('administrativeZone', () => this.places.zones({}, {
      ulbCode: this.value('ulbCode'), authorityCode: isForUlb({ applicationFor }) ? '' : authorityCode, receivedFrom: '3',
    }));
    fill(form, {
      ...partyFields(found['bpmOwnerDtlsBean'], 'owner', OWNER),
      ...partyFields(found['bpmOccupierDtlsBean'], 'occupier', APPLICANT),
    });
    this.page.removePerameter(ONLY_LOADED_DEVELOPMENT);
    await zones;
  }

  async getWardList(): Promise<void> {
    await this.offer('administrativeWard', () =>
      this.places.wards({ ulbCode: this.value('ulbCode') }, this.value('administrativeZone')));
  }
}

function partyFields(party: Reply | undefined, prefix: string, own: string[]): Reply {
  const address: Reply = party?.['bpmAddressDtlsBean'] ?? {};
  return {
    ...Object.fromEntries(own.map((key) => [key, party?.[key]])),
    ...Object.fromEntries(Object.entries(PARTY_ADDRESS).map(([name, line]) => [prefix + name, firstOf(address[line])])),
  };
}
