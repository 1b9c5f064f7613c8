import { Injectable } from '@angular/core';
import { FormArray, FormGroup } from '@angular/forms';
import { isFuture, stateToday } from '../../../common/util/days';
import { isSame } from '../../../common/util/values';
import { APPLICATIONID, HOME_COUNTRY, HOME_STATE } from '../../../config/common/common.config';
import { DropDown } from '../../../model/common/drop-down';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { isBlank } from '../../common/services/form-values';
import { extractDropDownData } from '../../common/services/option-lists';
import { MarriageAnswers } from '../../marriage/answers';
import {
  WITNESSES, applicantOf, dayIn, followApplicant, foundRegistration, periodFault, residenceStatus, witnessFault,
} from '../../marriage/marriage-rules';
import { shownMarriage } from '../../marriage/marriage-search.service';
import { ABROAD, BRIDE, BRIDEGROOM, IN_HOME_STATE, IN_INDIA, PARTIES, Party, placeOf } from '../../marriage/parties';
import { FormPage } from '../form-page';
import { FormRules, fill, rowsOf } from '../rule-tools';

/** One answer of the server holds the lists of both parties. */
const SHARED_LISTS = ['educationList', 'occupationList'];
/** When passports and visas begin and end. */
const travelDays = (part: 'From' | 'To') => ['groomPassport', 'groomVisa', 'bridePassport', 'brideVisa']
  .map((paper) => `${paper}${part}Date`);
const REGISTRATION = Number(APPLICATIONID.NEW_MARRIAGE_REG_APP_ID);

/** The rules of the marriage forms: ages, scripts, who lives where, and the documents that follow from it. */
@Injectable()
export class DyMarriageService extends FormRules {
  /** The municipality that was searched: a found registration belongs to it. */
  private searchedUlb = '';
  /** Who applied, in a registration that has just been opened again. */
  private storedRelation: unknown;

  private readonly answers = new MarriageAnswers(
    () => this.form, (fault) => this.accepts(fault), (key, words) => this.text(key, words));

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
      PARTIES.forEach((party) => this.openPlace(party));
      followApplicant(form);
      void this.common.tell('DOWNLOAD_KEYBOARD_MSG', 'INFO');
    }
  }

  /** Who was a widower a moment ago has no late wife now. */
  sent(values: Reply): Reply {
    return this.withoutUnseen(values);
  }

  preloadFor(appId: number, record: Reply): Reply {
    return appId === REGISTRATION ? foundRegistration(record) : record;
  }

  listIn(control: formControls, reply: Reply): DropDown[] | undefined {
    if (control.ddServiceName !== 'handleLoadRbdAppCombo') {
      return undefined;
    }
    const lists = reply['marriageRegistrationCustomBean'];
    const [education, occupation] = SHARED_LISTS.map((name) => extractDropDownData(lists?.[name]));
    void this.offer('brideEducation', education);
    ['brideOccupation', 'groomOccupation'].forEach((key) => void this.offer(key, occupation));
    return education;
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

  CompareDate(): void {
    this.refuseDays(['marriageDate', ...travelDays('From')], 'VALID_DATE_MSG', (day) => isFuture(day));
  }

  compareDatePast(): void {
    this.refuseDays(travelDays('To'), 'VALID_DATE_MSG_PAST', (day) => isFuture(stateToday(), day));
  }

  private refuseDays(keys: string[], message: string, isRefused: (day: Date) => boolean): void {
    keys.filter((key) => {
      const day = dayIn(this.form.getRawValue(), key);
      return day && isRefused(day);
    }).forEach((field) => this.answers.refuse({ field, message }));
  }

  getGroomAge(): void {
    this.answers.checkCouple();
  }

  getAge(): void {
    this.answers.checkCouple([BRIDE]);
  }

  validateGroomParentAge(): void {
    this.answers.checkParent(BRIDEGROOM);
  }

  validateBrideParentAge(): void {
    this.answers.checkParent(BRIDE);
  }

  validatePriestAge(): void {
    this.answers.checkAge('priestAge', 'PRIEST_AGE_MSG');
  }

  countWitnessAge(_form: FormGroup, list: string, position: number): void {
    this.answers.checkAge(`${list}/${position}/witnessAge`, 'WITNESS_AGE_MSG');
  }

  // --- texts ---

  // A text in the other script and a wrong number stay for the citizen to correct: their fields say what is wrong.

  validateLang(): void {
    return;
  }

  validateEngLang(): void {
    return;
  }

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

  setBrideGroomAdd(form: FormGroup): void {
    this.settle(form, BRIDEGROOM);
  }

  setBrideAdd(form: FormGroup): void {
    this.settle(form, BRIDE);
  }

  /** In India the country is clear, in the home state that too; abroad everything is open but India. */
  private settle(form: FormGroup, party: Party): void {
    const { country, state, district, city, typedState, typedDistrict, typedCity } = placeOf(party);
    const residence = String(this.value(party.residence));
    fill(form, {
      [country]: residence === ABROAD ? '' : HOME_COUNTRY, [state]: residence === IN_HOME_STATE ? HOME_STATE : '',
      ...Object.fromEntries([district, city, typedState, typedDistrict, typedCity].map((key) => [key, ''])),
    });
    this.changeCountry(party);
    this.openPlace(party);
  }

  /** Leaves open what the place of residence does not say by itself. */
  private openPlace(party: Party): void {
    const { country, state } = placeOf(party);
    const residence = String(this.value(party.residence) ?? '');
    this.page.enableControl([country, state]);
    // A stored place may lack what is clear.
    this.lock({ [IN_INDIA]: [country], [IN_HOME_STATE]: [country, state] }[residence] ?? []);
    this.change([country], { removeElementsFromDD: residence === ABROAD ? [HOME_COUNTRY] : [] });
  }

  /** The form sees to it: postal codes follow their countries. */
  setPincodeMandatory(): void {
    return;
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
    if (this.page.preloadedFormData) {
      this.emptyUnseen(form);
    }
    PARTIES.forEach((party) => fill(form, { [party.residenceStatus]: residenceStatus(party, form.getRawValue()) }));
    return this.accepts(witnessFault('witness', this.page.dcs.filledPositions(form, 'witness').length));
  }

  /** What new answers have hidden in a stored registration goes out empty, or the server would keep it. */
  private emptyUnseen(form: FormGroup): void {
    const values = form.getRawValue() as Reply;
    const seen = this.withoutUnseen(values);
    Object.keys(values).filter((key) => seen[key] === null && !isBlank(values[key])).forEach((key) => {
      const control = form.controls[key];
      if (control instanceof FormArray) {
        control.controls.forEach((row) => row.reset());
      } else {
        control.setValue('');
      }
    });
  }

  CompareTwoDate(): boolean {
    return this.accepts(periodFault(this.form.getRawValue()));
  }

  shownRow(row: Reply): Reply {
    return { ...row, ...shownMarriage(row['hidden']) };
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
