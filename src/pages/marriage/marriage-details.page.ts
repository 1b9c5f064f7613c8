/*
 * Keeps the whole registration in one flat form: the couple's fields come from fieldsOfParty, and
 * the witnesses are rows of their own. Opened with `marriageRegistrationBean`, the form is filled
 * by show. isComplete decides which fields may be left out of the check, and save empties what
 * isn't seen, builds the record and returns the outcome to the wizard. Dates of the marriage and
 * of birth are held as ISO days in the form and sent in the shown format, so show and save have to
 * convert in opposite directions.
 */
import { AfterViewInit, Component, OnInit, QueryList, ViewChildren, inject } from '@angular/core';
import { AbstractControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { parseDay, stateToday, toIsoDay, toShownDay } from '../../common/util/days';
import { isSame } from '../../common/util/values';
import { listOf } from '../../common/util/rows';
import { asIsoDay, readTime } from '../../common/util/times';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { hasTag, refusedSigns } from '../../common/validators/text-checks';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY } from '../../config/common/common.config';
import { MARRIAGE_PROCESS } from '../../config/module/marriage/marriage.config';
import { MarriageDetails } from '../../model/marriage/marriage';
import { RecordForm } from '../../services/common/services/form-source';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { MarriageAnswers } from '../../services/marriage/answers';
import {
  WITNESSES, applicantOf, documentsOf, followApplicant, foundRegistration, keptBeside, residenceStatus, witnessFault,
} from '../../services/marriage/marriage-rules';
import { MarriageService } from '../../services/marriage/marriage.service';
import { IN_INDIA, PARTIES, Party, addressLines, placeOf } from '../../services/marriage/parties';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { mobile, needed, pincodeIn, shown, text } from '../common/wizard/fields';
import { FormRows, fieldsOf, sentFields } from '../common/wizard/form-rows';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import { PartyFields } from './party-fields.component';

const OTHER_PLACE = '6';
/** House, street and area are asked for, but a registration may go without them, and "Flat #4" is one too. */
const SPARED_LINES = PARTIES.flatMap((party) => (['Eng', 'Vnd'] as const)
  .flatMap((script) => addressLines(party, script).filter((line) => !line.includes('Landmark'))));
/**
 * These days are ISO strings in the form. The registration date is left out on purpose: it is held
 * in the shown format from the start.
 */
const DAYS = ['marriageDate', ...PARTIES.map((party) => party.birthDate)];

/** Registers a marriage, or shows a registration that was found. */
@Component({
  selector: 'page-marriagedetails',
  imports: [ChecklistPage, Field, FormSlide, NumberText, PartyFields, ReactiveFormsModule, RowList, SearchableChoice,
    TranslatePipe, WizardFrame],
  templateUrl: './marriage-details.page.html',
})
export class MarriageDetailsPage extends WizardPage implements OnInit, AfterViewInit {
  private readonly service = inject(MarriageService);
  private readonly userDetails = this.common.getUserDetails();
  @ViewChildren(PartyFields) private readonly partyFields!: QueryList<PartyFields>;
  /** The registration that was found. */
  marriageRegistrationBean?: MarriageDetails;

  protected readonly successKey = 'MARRIAGE_REG_MSG';
  protected override readonly failureTitle = 'Error';
  protected override readonly asksFirst = false;
  protected readonly processName = MARRIAGE_PROCESS;
  protected readonly parties = PARTIES;

  readonly witnessdetail = new FormRows('WITNESS_DETAIL', witnessRow);
  /**
   * The spread of both parties puts their controls beside the others in one group, so a field name
   * must be unique across the whole form.
   */
  readonly form = new RecordForm({
    ulbCode: needed(this.userDetails.ulbCode ?? ''),
    marriageDate: needed('', KelmoraValidators.wholeYear), marriageRegDate: shown(toShownDay(stateToday())),
    marriagePlace: needed(),
    otherPlaceType: needed(), marriagePlaceAddressEng: needed(), marriagePlaceAddressVnd: needed(),
    ...Object.assign({}, ...PARTIES.map(fieldsOfParty)),
    priestName: needed('', KelmoraValidators.validName), priestAge: needed('', KelmoraValidators.positiveWholeNumber),
    priestAdd: needed(),
    applicantRelation: needed(), applicantNameEng: needed('', KelmoraValidators.validName), applicantAddress: text(),
    applicantCountryCode: needed('91'), applicantMob: mobile(), applicantEmail: needed('', KelmoraValidators.validEmail),
    witnessdetail: this.witnessdetail,
  }) as FormGroup;

  /**
   * A getter, so that a form left open past midnight gets the new day.
   */
  protected get today(): string {
    return toIsoDay(stateToday());
  }

  /**
   * The form and the two helpers are passed as functions and are looked up when they are called.
   */
  protected readonly answers = new MarriageAnswers(
    () => this.form, (fault) => this.accepts(fault), (key, words) => this.common.translateKey(key, words));

  get isOtherPlace(): boolean {
    // isSame compares, as the place may come from a list or from a stored record.
    return isSame(this.form.controls['marriagePlace'].value, OTHER_PLACE);
  }

  override ngOnInit(): void {
    super.ngOnInit();
    const langId = this.common.langId;
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(langId));
    void this.offered.load('marriagePlace', () => this.service.getmarriagePlaceDB(langId));
    PARTIES.forEach(({ religion }) => void this.offered.load(religion, () => this.service.getgroomReligionDB(langId)));
    void this.offered.load('applicantRelation', () => this.service.getapplicantRelationFromDB(langId));
    if (this.marriageRegistrationBean) {
      // Stored values go in before the witness rows are counted and before the applicant is
      // followed, so both start from the registration and not from an empty form.
      this.show(this.marriageRegistrationBean);
    }
    // This adds one row at most, however many are short; whether there are enough witnesses is
    // judged in isComplete.
    if (this.witnessdetail.length < WITNESSES) {
      this.witnessdetail.addBlank();
    }
    followApplicant(this.form);
  }

  ngAfterViewInit(): void {
    // The documents hang on the checklist, which is part of the view, so they can't be set in
    // ngOnInit.
    this.setAttachement();
  }

  private show(registration: MarriageDetails): void {
    // The spread comes second, so a municipality in the registration wins over the one that was
    // set before opening.
    this.form.patchValue({ ulbCode: this.common.getUlbCode(), ...foundRegistration(registration) });
    const registered = readTime(registration['marriageRegDate']);
    // A second patch replaces the days as they were stored: patchValue would put any text into the
    // form, but ISO days are expected there. A day that can't be read becomes empty, and the
    // required rule then asks for it.
    this.form.patchValue({
      ...Object.fromEntries(DAYS.map((name) => [name, asIsoDay(registration[name]) ?? ''])),
      marriageRegDate: registered ? toShownDay(registered) : '',
    });
    const witnesses = listOf(registration.witness);
    // Without stored witnesses the rows stay as they are.
    if (witnesses.length) {
      this.witnessdetail.load(witnesses);
    }
  }

  // --- what hangs on other answers ---

  getApplicantName(): void {
    // The raw value is read so that disabled fields count as well, here and wherever the couple's
    // answers decide something.
    const { applicantRelation } = this.form.getRawValue();
    this.form.patchValue({ applicantNameEng: applicantOf(applicantRelation, this.form.getRawValue()).name });
  }

  addwitnessDetails(): void {
    // A new row comes only when the existing ones are valid, so blank rows can't pile up.
    if (this.common.validateAllFormArray(this.witnessdetail, 'WITNESS_VALID_MSG')) {
      this.witnessdetail.addBlank();
    }
  }

  /** Which documents the couple needs follows from both marital statuses as they stand. */
  setAttachement(): void {
    const { required, hidden } = documentsOf(this.form.getRawValue());
    // Both lists are set anew each time, which also undoes what an earlier marital status had
    // asked for.
    this.checklist?.setAttachmentsHidden(hidden);
    this.checklist?.setAttachmentsMandatory(required);
  }

  // --- sending ---

  protected isComplete(): boolean {
    if (!this.marriageRegistrationBean) {
      // The form may have been open since yesterday.
      this.form.patchValue({ marriageRegDate: toShownDay(stateToday()) });
    }
    // Names of fields that don't hold up the form: address lines that are empty or hold unusual
    // signs, the kind of place unless "other" is chosen, and what each party's country makes
    // needless.
    const left = [...SPARED_LINES.filter((line) => isSpared(this.form.controls[line].value as string)),
      ...(this.isOtherPlace ? [] : ['otherPlaceType']),
      ...this.partyFields.toArray().flatMap((fields) => fields.place.unneeded())];
    // The witnesses are counted only once the fields are valid, so a citizen isn't told of both at
    // once. Filled rows count, not blank ones.
    return this.isFormValid(left) && this.accepts(witnessFault('witnessdetail', this.witnessdetail.filled.length));
  }

  protected async save(attachmentId?: string): Promise<SaveOutcome | undefined> {
    const parties = this.partyFields.toArray();
    const empty = (names: string[]) => Object.fromEntries(names.map((name) => [name, '']));
    // A field that was filled and then hidden keeps its value in the form. Its name is collected
    // here so that the record doesn't carry an answer the citizen no longer sees.
    const hidden = [...(this.isOtherPlace ? [] : ['otherPlaceType']), ...parties.flatMap((party) => party.unseen())];
    // The emptied fields come last and replace the form's values. The steps below work from this
    // object and not from the form, or the hidden answers would come back.
    const fields = { ...fieldsOf(this.form), ...empty(hidden) };
    // The order decides, as later sources win: first what is kept from the found registration,
    // then the fields to be sent, then empty strings for closed lists, and at the end the
    // converted days, the residence of each party and the fixed parts. parseDay is taken to give a
    // day, which rests on the required rule that isComplete has checked.
    const record = Object.assign(new MarriageDetails(), keptBeside(fields, this.marriageRegistrationBean),
      sentFields(fields, this.marriageRegistrationBean), empty(parties.flatMap((party) => party.closedLists())), {
      ...Object.fromEntries(DAYS.map((name) => [name, toShownDay(parseDay(fields[name])!)])),
      ...Object.fromEntries(PARTIES.map((party) => [party.residenceStatus, residenceStatus(party, fields)])),
      witness: this.witnessdetail.values(), attachmentId, serviceName: 'saveMarriageRegistrationApp',
      userId: this.userDetails.userId, langId: '1',
    });
    // There is no default value here, so a stream that ends without a reply rejects and the caller
    // has to deal with it.
    const saved = await firstValueFrom(this.service.saveMarriageDtls(record));
    // An empty reply is passed on as it is; otherwise the receipt number becomes the `number` of
    // the outcome.
    return saved && { result: saved.result, number: saved.ackReceiptNo, errorMsg: saved.errorMsg };
  }
}

/** Any sign, but no markup. What holds only those of ordinary writing is checked as everywhere. */
function isSpared(line: string | null): boolean {
  // True means that the line is left out of the usual check. An empty line and "Flat #4" are
  // spared. "Flat #4 <b>" holds a tag and goes to the usual check, which refuses it. "Flat 4" has
  // no refused sign, so it goes there too and passes.
  return !line || (!!refusedSigns(line, true) && !hasTag(line));
}

/**
 * Given to FormRows as a function, because each row needs controls of its own.
 */
function witnessRow(): FormGroup {
  return new FormGroup({
    witnessNameEng: needed('', KelmoraValidators.validName),
    witnessAge: needed('', KelmoraValidators.positiveWholeNumber), witnessAddEng: needed(),
  });
}

/**
 * Builds the controls of one party under that party's own field names, so bride and bridegroom
 * share one set of rules. A rule that is changed here changes for both.
 */
function fieldsOfParty(party: Party): Record<string, AbstractControl> {
  const place = placeOf(party);
  const name = () => needed('', KelmoraValidators.validName);
  const lines = [...addressLines(party, 'Eng'), ...addressLines(party, 'Vnd')];
  // Landmarks and typed places are optional, the other address lines are required and get spared
  // in isComplete. State, district and city are required as well, and fall away there when the
  // country makes them needless. The pincode is given the name of the country's field, since its
  // rule depends on that answer.
  return {
    [party.name]: name(), [party.nameVnd]: name(), [party.birthDate]: needed('', KelmoraValidators.wholeYear),
    [party.countryCode]: needed('91', Validators.maxLength(5)), [party.mobile]: mobile(), [party.religion]: needed(),
    [party.otherReligion]: text(), [party.status]: needed('0'), [party.residence]: needed(IN_INDIA),
    ...Object.fromEntries(lines.map((line) => [line, line.includes('Landmark') ? text() : needed()])),
    [place.country]: needed(HOME_COUNTRY), [place.state]: needed(), [place.district]: needed(), [place.city]: needed(),
    [place.typedState]: text(), [place.typedDistrict]: text(), [place.typedCity]: text(),
    [place.pincode]: pincodeIn(place.country),
    [party.parentName]: name(), [party.parentNameVnd]: name(),
    [party.parentAge]: needed('', KelmoraValidators.positiveWholeNumber),
    [party.parentAddress]: needed(), [party.parentAddressVnd]: needed(),
  };
}
