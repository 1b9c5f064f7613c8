import { Injectable } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { isFuture, parseDay } from '../../../common/util/days';
import { isSame } from '../../../common/util/values';
import { APPLICATIONID, HOME_COUNTRY, HOME_STATE } from '../../../config/common/common.config';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { extractDropDownData } from '../../common/services/option-lists';
import {
  applicantOf, coupleFault, isAdultAge, isParentTooYoung, parentFault, residenceStatus,
  rewrittenFigures, wrongScript,
} from '../../marriage/marriage-rules';
import { ABROAD, BRIDE, BRIDEGROOM, IN_HOME_STATE, IN_INDIA, PARTIES, Party, placeOf } from '../../marriage/parties';
import { FormPage } from '../form-page';
import { FormRules, fill, rowAt, rowsOf } from '../rule-tools';

/** One answer of the server holds the lists of both parties. */
const SHARED_LISTS: [name: string, keys: string[]][] = [
  ['educationList', ['brideEducation', 'groomEducation']], ['occupationList', ['brideOccupation', 'groomOccupation']],
];
/** When passports and visas begin and end. */
const travelDays = (part: 'From' | 'To') => ['groomPassport', 'groomVisa', 'bridePassport', 'brideVisa']
  .map((paper) => `${paper}${part}Date`);
const REGISTRATION = Number(APPLICATIONID.NEW_MARRIAGE_REG_APP_ID);
const WITNESSES = 2;

/** The rules of the marriage forms: ages, scripts, who lives where, and the documents that follow from it. */
@Injectable()
export class DyMarriageService extends FormRules {
  /** The municipality that was searched: a found registration belongs to it. */
  private searchedUlb = '';
  /** Who applied, in a registration that has just been opened again. */
  private storedRelation: unknown;

  override onPageLoad(form: FormGroup, page: FormPage): void {
    super.onPageLoad(form, page);
    this.searchedUlb = this.common.getUlbCode();
    this.storedRelation = this.value('applicantRelation');
    if (isSame(page.applicationMenu.appId, REGISTRATION)) {
      this.change(travelDays('To'), { yearsAhead: 20 });
      void this.addWitness(form);
      this.onBrideGroomStatusChange();
      this.onBrideStatusChange();
      this.setPassportDetailsValidation();
      void this.common.tell('DOWNLOAD_KEYBOARD_MSG', 'INFO');
    }
  }

  /** Who was a widower a moment ago has no late wife now. */
  sent(values: Reply): Reply {
    return this.withoutUnseen(values);
  }

  takeList(control: formControls, reply: Reply): boolean {
    if (control.ddServiceName !== 'handleLoadRbdAppCombo') {
      return false;
    }
    const lists = reply['marriageRegistrationCustomBean'];
    SHARED_LISTS.forEach(([name, keys]) => this.change(keys, { dropDown: extractDropDownData(lists?.[name]) }));
    return true;
  }

  /** A marriage has two witnesses at least: there is a row for each. */
  private async addWitness(form: FormGroup): Promise<void> {
    const { dcs } = this.page;
    await dcs.rowsReady();
    const cells = this.page.getControlDetails('witness')?.addrowControls ?? [];
    for (const rows = rowsOf(form, 'witness'); rows.length < WITNESSES;) {
      rows.push(dcs.initializeRowDetails(cells, undefined, undefined, this.page));
    }
  }

  // --- days and ages ---

  CompareDate(form: FormGroup): void {
    this.refuseDays(form, ['marriageDate', ...travelDays('From')], 'VALID_DATE_MSG', (day) => isFuture(day));
  }

  compareDatePast(form: FormGroup): void {
    this.refuseDays(form, travelDays('To'), 'VALID_DATE_MSG_PAST', (day) => isFuture(new Date(), day));
  }

  private refuseDays(form: FormGroup, keys: string[], message: string, isRefused: (day: Date) => boolean): void {
    keys.filter((key) => {
      const day = parseDay(this.value(key));
      return day && isRefused(day);
    }).forEach((key) => this.refuse(form, key, message));
  }

  getGroomAge(form: FormGroup): void {
    this.checkAges(form, PARTIES);
  }

  getAge(form: FormGroup): void {
    this.checkAges(form, [BRIDE]);
  }

  private checkAges(form: FormGroup, parties: Party[]): void {
    const fault = coupleFault(form.getRawValue(), new Date(), parties);
    if (fault) {
      this.refuse(form, fault.field, this.text(fault.key, fault.word === undefined ? undefined : [fault.word]));
    }
    parties.filter((party) => isParentTooYoung(party, form.getRawValue()))
      .forEach((party) => fill(form, { [party.parentAge]: '' }));
  }

  validateGroomParentAge(form: FormGroup): void {
    this.checkParent(form, BRIDEGROOM);
  }

  validateBrideParentAge(form: FormGroup): void {
    this.checkParent(form, BRIDE);
  }

  private checkParent(form: FormGroup, party: Party): void {
    const fault = parentFault(party, form.getRawValue());
    if (fault) {
      this.refuse(form, party.parentAge, fault);
    }
  }

  validatePriestAge(form: FormGroup): void {
    if (!isAdultAge(this.value('priestAge'))) {
      this.refuse(form, 'priestAge', 'PRIEST_AGE_MSG');
    }
  }

  countWitnessAge(form: FormGroup, list: string, position: number): void {
    const { witnessAge } = rowAt(form, list, position);
    if (!isAdultAge(witnessAge.value)) {
      witnessAge.setValue('');
      void this.common.tell('WITNESS_AGE_MSG');
    }
  }

  private refuse(form: FormGroup, key: string, message: string): void {
    fill(form, { [key]: '' });
    void this.common.tell(message);
  }

  // --- texts ---

  validateLang(form: FormGroup): void {
    fill(form, rewrittenFigures(form.getRawValue()));
    wrongScript('Vnd', form.getRawValue()).forEach((key) => this.refuse(form, key, 'Please enter in vandarai'));
  }

  validateEngLang(form: FormGroup): void {
    wrongScript('Eng', form.getRawValue()).forEach((key) => this.refuse(form, key, 'Please enter in English'));
  }

  /** A wrong number stays for the citizen to correct: its field says what is wrong. */
  clearInvalidMobile(): void {
    return;
  }

  /** Also runs when a registration opens again: it keeps the applicant whom it names. */
  getApplicantName(form: FormGroup): void {
    const relation = this.value('applicantRelation');
    const isStored = isSame(relation, this.storedRelation);
    this.storedRelation = undefined;
    if (!isStored) {
      const { name, address } = applicantOf(relation, form.getRawValue());
      fill(form, { applicantNameEng: name, applicantAddress: address });
    }
  }

  // --- where the parties live ---

  setBrideGroomAdd(form: FormGroup): Promise<void> {
    return this.settle(form, BRIDEGROOM);
  }

  setBrideAdd(form: FormGroup): Promise<void> {
    return this.settle(form, BRIDE);
  }

  /** In India the country is clear, in the home state that too; abroad everything is open but India. */
  private async settle(form: FormGroup, party: Party): Promise<void> {
    const { country, state, district, city } = placeOf(party);
    const residence = String(this.value(party.residence));
    const isAtHome = residence === IN_HOME_STATE;
    const isInIndia = isAtHome || residence === IN_INDIA;
    fill(form, {
      [country]: isInIndia ? HOME_COUNTRY : '', [state]: isAtHome ? HOME_STATE : '', [district]: '', [city]: '',
    });
    // Their options hung on the former place.
    [district, city].forEach((key) => (this.page.getControlDetails(key)!.dropDown = []));
    this.page.enableControl([country, state]);
    this.page.disbleControl([...(isInIndia ? [country] : []), ...(isAtHome ? [state] : [])]);
    this.changeCountry(party);
    this.setPincodeMandatory();
    const countries = await this.common.getcountryFromDB(this.common.langId);
    if (residence === String(this.value(party.residence))) {
      this.change([country], {
        dropDown: isInIndia ? countries : countries.filter((one) => !isSame(one.dropdownId, HOME_COUNTRY)),
      });
      this.page.dcs.refreshDropDown([state, district].map((key) => this.page.getControlDetails(key)!), this.page);
    }
  }

  setPincodeMandatory(): void {
    PARTIES.map(placeOf).forEach(({ country, pincode }) => {
      this.change([pincode], { isRequired: isSame(this.value(country), HOME_COUNTRY) ? 1 : 0 });
    });
  }

  /** Overseas citizens need neither passport nor visa. */
  setPassportDetailsValidation(): void {
    PARTIES.forEach((party) => {
      this.require(party.passportFields, isSame(this.value(party.nriType), '0'));
      this.changeCountry(party);
    });
  }

  onBrideGroomCountryChange(): void {
    this.changeCountry(BRIDEGROOM);
  }

  onBrideCountryChange(): void {
    this.changeCountry(BRIDE);
  }

  /** Who lives abroad proves it. */
  private changeCountry({ residence, nriType, nriDocuments, uniqueId }: Party): void {
    const [documents] = this.page.checklistPage;
    documents?.setAttachmentsNonMandatorywithPresentState(nriDocuments);
    if (isSame(this.value(residence), ABROAD)) {
      documents?.setAttachmentVisiblewithPresentState(nriDocuments);
      documents?.setAttachmentsMandatorywithPresentState(isSame(this.value(nriType), '0') ? nriDocuments : [uniqueId]);
    } else {
      documents?.setAttachmentHiddenwithPresentState(nriDocuments);
    }
  }

  // --- marital status ---

  onBrideGroomStatusChange(): void {
    this.changeStatus(BRIDEGROOM);
  }

  onBrideStatusChange(): void {
    this.changeStatus(BRIDE);
  }

  private changeStatus({ status, statusDocuments }: Party): void {
    const [documents] = this.page.checklistPage;
    documents?.setAttachmentHiddenwithPresentState(Object.values(statusDocuments));
    const wanted = statusDocuments[String(this.value(status))];
    if (wanted) {
      documents?.setAttachmentVisiblewithPresentState([wanted]);
    }
  }

  // --- sending and searching ---

  /** Also tells the server where both live. */
  setGeoLoc(form: FormGroup): boolean {
    PARTIES.forEach((party) => fill(form, { [party.residenceStatus]: residenceStatus(party, form.getRawValue()) }));
    const hasWitnesses = this.page.dcs.filledPositions(form, 'witness').length >= WITNESSES;
    if (!hasWitnesses) {
      void this.common.tell('WITNESS_DETAILS_MSG');
    }
    return hasWitnesses;
  }

  CompareTwoDate(): boolean {
    return this.common.CompareTwoDate(
      this.value('tomarriageDate'), this.value('frommarriageDate'), 'FROM_TO_DATE_VALIDATION_MSG');
  }

  /** Opens a found registration in the form in which it was filed. */
  async updatemarriageDetailonSearchClick({ hidden }: Reply): Promise<void> {
    const answer = await this.ask({
      serviceName: 'handleLoadRbdAppCombo', marriageRegistrationBean: hidden, ulbCode: this.searchedUlb,
    });
    if (answer) {
      this.common.setUlbCode(this.searchedUlb);
      await this.page.openNext(REGISTRATION, {
        record: answer.resultObj?.marriageRegistrationBean, reply: answer.resultObj, underOwnName: true,
      });
    }
  }
}
