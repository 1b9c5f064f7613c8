/*
 * Fills, checks and sends one form for four kinds of application, told apart by applicationType.
 * ngOnInit either prefills a new application from the user's details or lays a found licence into
 * the form and locks what this kind may not change; after that the lists load side by side.
 * Answers then change other answers and the list of documents. On submission isComplete repeats
 * the look-ups and checks, and save lays the form over the stored licence and sends the whole
 * record. The loaded addresses and the licence type of the qualification rows are remembered in
 * between, to tell what has changed.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { stateToday, toIsoDay } from '../../common/util/days';
import { heldRows, listOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { isOn, isSame } from '../../common/util/values';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { AddressFields, AddressNames } from '../../components/place/address-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE, LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { ENGINEERS_IN_FIRM, FIRM_KINDS, LICENCE_TYPES } from '../../config/module/building/licence-types.config';
import { ADDRESS_LISTS, LicenseBp } from '../../model/building/license';
import { DropDown } from '../../model/common/drop-down';
import { applylicensebpservice } from '../../services/building/applylicense.service';
import {
  documentsAtStart, documentsOfAddress, documentsOfDeveloper, documentsOfMembership, documentsOfQualifications,
} from '../../services/building/licence-documents';
import { emptyQualifications, unknownQualification } from '../../services/building/licence-look-ups';
import {
  AADHAAR, EXPERIENCES, QUALIFICATIONS, QualificationRow, REGISTERED_AADHAAR, Say, aadhaarOf, ageFault,
  experienceFault, hiddenAnswers, isDeveloper, isFirmOfDevelopers, isYearAhead, lackingLists,
  storedAnswers, totalExperience, typesOutOfReach,
} from '../../services/building/licence-rules';
import { DocumentChange, changeDocuments } from '../../services/common/checklist/document-change';
import { Reply } from '../../services/common/http/backend';
import { RecordForm } from '../../services/common/services/form-source';
import { LookUp } from '../../services/common/services/look-up';
import { generateDropDownData } from '../../services/common/services/option-lists';
import { SameAs } from '../../services/common/services/same-as';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { mobile, needed, pincodeIn, shown, text } from '../common/wizard/fields';
import { FormRows, TO_STORE, fieldsOf, formerNames, storedTicks } from '../common/wizard/form-rows';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';

type Kind = 'Permanent' | 'Present';
/**
 * The order is part of the data: the server's address lists hold the permanent address at index 0
 * and the present one at index 1, both when read and when saved.
 */
const KINDS: Kind[] = ['Permanent', 'Present'];

/**
 * Ties the parts of the address component to the flat controls of this form; for 'Present' the
 * city is cityCodePresent.
 */
const addressNames = (kind: Kind): AddressNames => ({
  house: `houseName${kind}`, street: `streetName${kind}`, landmark: `landmarkName${kind}`, area: `areaName${kind}`,
  country: `countryCode${kind}`, state: `stateCode${kind}`, district: `districtCode${kind}`, city: `cityCode${kind}`,
  pincode: `pincode${kind}`,
});
/**
 * The form controls of one address, such as cityCodePermanent for the line cityCode.
 */
const linesOf = (kind: Kind) => ADDRESS_LISTS.map((line) => line + kind);

const NAMES = ['firstName', 'middleName', 'lastName'];

/** What can be changed in an application for a licence that exists; a migrated one has only its names closed. */
const OPEN: Record<string, string[]> = {
  '2': ['mobileNumber', 'mailId'],
  '3': ['licenseType', QUALIFICATIONS, EXPERIENCES, 'mobileNumber', 'mailId'],
  '4': [],
};

/**
 * Both ends are included: upTo(12, 1) gives '1' to '12', and upTo(50) gives the 51 values '0' to
 * '50'.
 */
const upTo = (last: number, first = 0) => generateDropDownData(
  Array.from({ length: last - first + 1 }, (_, i) => String(first + i)));

/** A building professional applies for a licence, its renewal, another grade or a duplicate. */
@Component({
  selector: 'page-applylicense',
  imports: [AddressFields, ChecklistPage, Field, FormSlide, NumberText, RadioChoice, ReactiveFormsModule, RowList,
    SearchableChoice, TranslatePipe, WizardFrame],
  templateUrl: './apply-license.page.html',
  // A new licence stands inside a page of its own.
  styles: ':host(:not(.ion-page)) { display: contents }',
})
export class applylicensePage extends WizardPage implements OnInit {
  private readonly service = inject(applylicensebpservice);
  private readonly userDetails = this.common.getUserDetails();
  /**
   * Undefined until the template has rendered the address, which is why isComplete falls back on
   * an empty list.
   */
  @ViewChild('permanent') private readonly permanent?: AddressFields;
  @ViewChild('present') private readonly present?: AddressFields;

  /** The licence that a search has found. */
  licenseModelDataLoaded?: LicenseBp;

  protected readonly successKey = 'COMMON_SUCCESSFULL_MSG_WITH_REQ_ID';
  protected override readonly successTitle = 'Alert';
  protected override readonly failureTitle = 'Error';
  protected readonly processName = 'BPMLicenseRegistration';
  protected readonly addressNames = { Permanent: addressNames('Permanent'), Present: addressNames('Present') };
  protected readonly houseLabel = { house: 'NEWSHOPS_EST_BUILDING_APART_NUM' };
  protected readonly names = [['firstName', 'FIRST_NAME'], ['middleName', 'MIDDLE_NAME'], ['lastName', 'LAST_NAME']];
  protected readonly developerTypes: Answer[] = [['0', 'INDIVIDUAL'], ['1', 'FIRM']];
  protected readonly monthsOfYear = upTo(12, 1);
  protected readonly monthsOfWork = upTo(12);
  protected readonly yearsOfWork = upTo(50);
  /**
   * A start value for a new licence; ngOnInit replaces it, since the loaded licence is not known
   * while the fields are being set up.
   */
  documents = documentsAtStart('1', false);
  /** The addresses that the citizen wants to change, and what stood there. */
  readonly changed: Record<Kind, boolean> = { Permanent: false, Present: false };
  /**
   * Flat address fields as they were loaded, empty for a new licence. changeAddress puts them
   * back, and save compares against them.
   */
  private loadedAddresses: Reply = {};
  /** The licence type to which the chosen qualifications belong. */
  private typeOfRows: unknown;

  /**
   * The two row lists have to be declared before the form, which takes these same instances as
   * controls.
   */
  readonly edudetails = new FormRows('EDUCATION_DETAIL', educationRow);
  readonly expdetails = new FormRows('EXPERIENCE_DETAILS', experienceRow);
  readonly form = new RecordForm({
    licenseType: needed(), ulbCode: needed(), isAdharCardAvailable: needed('0'),
    adharCardNo: needed('', patternValidator('[0-9]{12}')),
    firstName: needed('', KelmoraValidators.validName), middleName: text('', KelmoraValidators.validName),
    lastName: needed('', KelmoraValidators.validName), dateOfBirth: needed(),
    mobileCode: needed('91', Validators.maxLength(5)), mobileNumber: mobile(),
    mailId: needed('', KelmoraValidators.validEmail), phone: text('', Validators.minLength(6), Validators.maxLength(15)),
    ...Object.assign({}, ...KINDS.map((kind) => ({
      [`houseName${kind}`]: needed(), [`streetName${kind}`]: text(), [`landmarkName${kind}`]: text(),
      [`areaName${kind}`]: needed(), [`countryCode${kind}`]: needed(HOME_COUNTRY), [`stateCode${kind}`]: needed(HOME_STATE),
      [`districtCode${kind}`]: needed(), [`cityCode${kind}`]: needed(), [`pincode${kind}`]: pincodeIn(`countryCode${kind}`),
    }))),
    totalExperience: shown('0'), currentlyServing: needed('0'), isNocReceived: needed('0'), companyAddress: text(),
    paMembership: needed('0'), professionalAffiliationDetails: text(), developerType: needed('0'),
    firmName: needed(), natureOfFirm: needed(), firmPanCardNo: needed('', patternValidator('[A-Z]{5}[0-9]{4}[A-Z]')),
    typeOfEngineerInFirm: needed(), firmExperience: needed(),
    [QUALIFICATIONS]: this.edudetails, [EXPERIENCES]: this.expdetails,
  }) as FormGroup;
  /**
   * Both lists come from ADDRESS_LISTS in the same order, so each present line is paired with its
   * permanent one.
   */
  readonly sameAddress = new SameAs(this, { copies: linesOf('Present'), sources: linesOf('Permanent') });

  /**
   * No licence, or one with an empty type, counts as '1', a new application.
   */
  get applicationType(): string {
    return String(this.licenseModelDataLoaded?.applicationType || '1');
  }

  get isMigrated(): boolean {
    return String(this.licenseModelDataLoaded?.isMigrated) === '1';
  }

  get isDeveloper(): boolean {
    return isDeveloper(this.value('licenseType'));
  }

  /**
   * Reads the raw values, because a locked control is missing from the form's plain value.
   */
  get isFirm(): boolean {
    return isFirmOfDevelopers(this.form.getRawValue());
  }

  /** Whether the citizen has answered with "Yes". */
  is(question: string): boolean {
    // Takes the number 1 as well as the text '1'; an unanswered question counts as "No".
    return String(this.value(question)) === '1';
  }

  private value(name: string): unknown {
    return this.form.controls[name].value;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    if (this.licenseModelDataLoaded) {
      this.showLicence(this.licenseModelDataLoaded);
    } else {
      const { ulbCode, mobileNo, emailId } = this.userDetails;
      this.form.patchValue({ ulbCode, mobileNumber: mobileNo, mailId: emailId });
    }
    this.documents = documentsAtStart(this.applicationType, this.isMigrated);
    // Subscribed after the stored rows are in, so that loading them does not recount the total;
    // later edits do.
    this.expdetails.valueChanges.subscribe(() => this.recountTotalExp());
    // Comes after the licence is shown, because the list of qualifications depends on the licence
    // type in the form.
    this.loadLists();
  }

  /**
   * The order matters: rows first, then the other values, then the type to remember, then the
   * locks, and only at the end the emptying of the type for another grade.
   */
  private showLicence(licence: LicenseBp): void {
    // Spreads each list over two fields: cityCode ['301046', '301047'] becomes cityCodePermanent
    // '301046' and cityCodePresent '301047'. A missing entry becomes an empty text.
    this.loadedAddresses = Object.fromEntries(ADDRESS_LISTS.flatMap((line) =>
      KINDS.map((kind, i) => [line + kind, String(listOf(licence[line])[i] ?? '')])));
    this.edudetails.load(heldRows(licence.bpmLicenseQualificationDtlsBean));
    this.expdetails.load(heldRows(licence.bpmLicenseExperienceDtlsBean));
    // Later entries win, so the converted answers, addresses and dates replace the raw ones of the
    // licence. A birth date that can't be read becomes empty.
    this.form.patchValue({
      ...licence, ...storedAnswers(licence), ...this.loadedAddresses, ulbCode: this.common.getUlbCode(), dateOfBirth: asIsoDay(licence['dateOfBirth']) ?? '',
      [REGISTERED_AADHAAR]: aadhaarOf(licence),
      // They stand there already, without the holes of the reply.
      [QUALIFICATIONS]: [], [EXPERIENCES]: [],
    });
    // Taken before another grade empties the field, so that the loaded rows still count as
    // belonging to the stored type.
    this.typeOfRows = this.value('licenseType');
    // A type without an entry in OPEN leaves every control open. For '4' nothing stays open but
    // what lackingLists names.
    const open = [...OPEN[this.applicationType] ?? Object.keys(this.form.controls), ...lackingLists(licence)];
    this.lockStored(this.isMigrated ? NAMES : Object.keys(this.form.controls).filter((name) => !open.includes(name)));
    if (this.isGradeChange) {
      this.form.patchValue({ licenseType: '' });
    }
  }

  private get isGradeChange(): boolean {
    return this.applicationType === '3';
  }

  /**
   * The loads are not awaited: they start together, and each list fills when its own answer
   * arrives.
   */
  private loadLists(): void {
    const langId = this.common.langId;
    // Gives back a function, so the query starts only when the list is loaded.
    const under = (parent: string) => () => this.common.getDropDownFromDBFromParentId(langId, 'CMN_LOOKUP_MST', parent);
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(langId));
    void this.offered.load('natureOfFirm', under(FIRM_KINDS));
    void this.offered.load('typeOfEngineerInFirm', under(ENGINEERS_IN_FIRM));
    void this.offered.load('completionYear', async () =>
      (await this.common.getDropDownFromDB(langId, 'SGVC_FIN_YEAR_MST')).filter((year) => !isYearAhead(year)));
    void this.offered.load('qualification', this.qualifications);
    void this.offered.load('licenseType', async () => {
      const types = await under(LICENCE_TYPES)();
      return this.isGradeChange ? this.otherGrades(types) : types;
    });
  }

  /** Those that the server names, which it does in English; else those of the same profession. */
  private otherGrades(types: DropDown[]): DropDown[] {
    const { licenseType, licenseTypeList = [] } = this.licenseModelDataLoaded ?? new LicenseBp();
    const outOfReach = typesOutOfReach(licenseType);
    // Compared by id, so a grade that the app knows shows the app's own name and an unknown one
    // the server's. Without a list from the server, the types within reach of the stored one
    // remain.
    return licenseTypeList.length
      ? licenseTypeList.map((grade) => types.find((type) => isSame(type.dropdownId, grade.dropdownId)) ?? grade)
      : types.filter(({ dropdownId }) => !outOfReach.includes(String(dropdownId)));
  }

  /** Those that lead to this kind of licence. */
  private readonly qualifications = async () => {
    // Without a type there is nothing to look under, so the list is empty and the database is not
    // asked.
    const type = String(this.value('licenseType') ?? '');
    return type ? this.common.getDropDownFromDBFromParentId(this.common.langId, 'BPM_QUALIFICATION_MASTER', type) : [];
  };

  /**
   * Worked out at each reading, so a form left open past midnight moves on to the new day.
   */
  protected get today(): string {
    return toIsoDay(stateToday());
  }

  // --- answers that change others ---

  onLicenseTypeSelect(): void {
    const licenseType = this.value('licenseType');
    // Loaded even if the type turns out to be the same: after a change of grade has emptied the
    // type, the list was loaded for none.
    void this.offered.load('qualification', this.qualifications);
    // Choosing the remembered type again must not wipe qualifications that still fit it.
    if (isSame(licenseType, this.typeOfRows)) {
      return;
    }
    this.typeOfRows = licenseType;
    emptyQualifications(this.edudetails.controls, this.askForRow);
    this.change(documentsOfQualifications([]));
    // Being a firm is an answer for developers only, so any other type goes back to '0'. This has
    // to come before the documents are chosen from the form's values.
    if (!this.isDeveloper) {
      this.form.patchValue({ developerType: '0' });
    }
    this.setAttachmentForFirm();
  }

  async onQulificationSelect(position: number): Promise<void> {
    const licenseType = this.value('licenseType');
    if (!licenseType) {
      this.accepts({ field: 'licenseType', message: this.say('SELECT_MSG', [this.text('LICENSE_TYPE')]) });
      return;
    }
    // Awaited so that the documents follow the rows as the answer leaves them. The outcome is not
    // judged here; isComplete does that on submission.
    await unknownQualification([this.edudetails.at(position)], { licenseType }, this.askForRow);
    this.change(documentsOfQualifications(this.educations));
  }

  /**
   * An arrow function, because it is handed over as a callback and still needs this page as its
   * "this".
   */
  private readonly askForRow = (lookUp: LookUp, row: FormGroup) => this.lookUp(lookUp, row);

  /**
   * A date that ageFault objects to is reported and then emptied, so it can't be sent by mistake.
   */
  getAge(): void {
    if (!this.accepts(ageFault(this.value('dateOfBirth'), this.say))) {
      this.form.patchValue({ dateOfBirth: '' });
    }
  }

  setAttachmentForFirm(): void {
    this.change(documentsOfDeveloper(this.form.getRawValue()));
  }

  setAttachmentForPAMembership(): void {
    this.change(documentsOfMembership(this.value('paMembership')));
  }

  private change(documents: DocumentChange): void {
    changeDocuments(this.checklist, documents);
  }

  /** Opens an address of the licence, or puts back what stood there. */
  changeAddress(isChanged: boolean, kind: Kind): void {
    // Set before the documents are chosen, since they depend on both flags.
    this.changed[kind] = isChanged;
    if (isChanged) {
      this.common.setEnableFormControl(this.form, linesOf(kind));
    } else {
      this.form.patchValue(Object.fromEntries(linesOf(kind).map((name) => [name, this.loadedAddresses[name]])));
      // The addresses of a migrated licence were never locked, so they stay open after being put
      // back.
      if (!this.isMigrated) {
        this.common.setDisableFormControl(this.form, linesOf(kind));
      }
    }
    // One changed address is enough: putting back the permanent one keeps the documents while the
    // present one is still open.
    this.change(documentsOfAddress(this.changed.Permanent || this.changed.Present, this.isMigrated));
  }

  // --- rows ---

  private get educations(): QualificationRow[] {
    // Blank rows are left out, and locked rows are included through their raw values.
    return this.edudetails.filled.map((row) => row.getRawValue());
  }

  addEduDetails(): void {
    // A further row is added only once the existing ones pass their checks.
    if (this.common.validateAllFormArray(this.edudetails, 'EDUCATION_DETAILS_REQUIRED')) {
      this.edudetails.addBlank();
    }
  }

  removeEduDetails(position: number): void {
    this.edudetails.removeAt(position);
    // Chosen again after the removal, so that the removed row no longer counts.
    this.change(documentsOfQualifications(this.educations));
  }

  addExpDetails(): void {
    // Only the last row is checked before another one follows.
    if (this.common.checkFormArray(this.expdetails.at(-1).controls)) {
      this.expdetails.addBlank();
    }
  }

  recountTotalExp(): void {
    // Raw values keep locked rows in the sum; the plain value would drop them.
    this.form.patchValue({ totalExperience: totalExperience(this.expdetails.getRawValue()) });
  }

  // --- submission ---

  protected async isComplete(): Promise<boolean> {
    // Runs from the look-ups to the final checks and stops at the first fault. The total is
    // recounted before the validation, and the experience is compared with the qualifications only
    // when the form itself is valid.
    const licenseType = this.value('licenseType');
    // Skipped for developers, who send no qualifications, and where both row lists are locked, as
    // in a renewal or a duplicate.
    if (licenseType && !this.isDeveloper && (this.edudetails.enabled || this.expdetails.enabled)) {
      if (!this.accepts(await unknownQualification(this.edudetails.controls, { licenseType }, this.askForRow))) {
        return false;
      }
      // What stands in the licence has been proved before.
      if (this.edudetails.controls.some((row) => row.controls['qualification'].dirty)) {
        this.change(documentsOfQualifications(this.educations));
      }
    }
    this.recountTotalExp();
    // Names that the citizen can't see or need not fill. They are passed to the validation so that
    // an invisible field does not block the submission.
    const hidden = [
      ...Object.keys(hiddenAnswers(fieldsOf(this.form))), ...(this.isDeveloper ? [QUALIFICATIONS] : []),
      ...(this.permanent?.place.unneeded() ?? []), ...(this.present?.place.unneeded() ?? []),
    ];
    // The rows hold the id of a year while the rule needs its text; an id that is not in the list
    // gives undefined.
    const yearOf = (id: unknown) => this.lists['completionYear'].find((year) => isSame(year.dropdownId, id))?.dropdownValue;
    // What a stored licence says of experience was checked when it was granted, and can't be changed here.
    return this.isFormValid(hidden) && (this.expdetails.disabled || this.accepts(
      experienceFault(licenseType, this.educations, this.expdetails.getRawValue(), yearOf, this.say)));
  }

  private readonly say: Say = (key, words) => this.common.translateKey(key, words);

  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    const fields = fieldsOf(this.form);
    const { userId } = this.userDetails;
    // The flat addresses are added so that the stored licence and the form use the same names and
    // can be compared field by field.
    const held = { ...this.licenseModelDataLoaded ?? new LicenseBp(), ...this.loadedAddresses };
    // The tick for equal addresses survives only if it was set before and every line still agrees;
    // one differing city removes it.
    const ticks = {
      isPermAddChange: this.changed.Permanent, isPresAddChange: this.changed.Present,
      saveSameAsPerAdd: isOn(held['saveSameAsPerAdd'])
        && ADDRESS_LISTS.every((line) => isSame(fields[`${line}Present`], fields[`${line}Permanent`])),
    };
    // Later parts win: the stored licence carries along what the form does not show, the form's
    // fields replace it, and hiddenAnswers comes after them so that leftovers of hidden questions
    // are overruled. The address lists are rebuilt in the order of KINDS. Two look-up results,
    // qualificationType and requiredExperience, are taken out of each qualification before
    // sending.
    const record = Object.assign({ requestIdentifire: REQUEST_IDENTIFIER }, held, fields, formerNames(fields, held), {
      ...storedTicks(ticks, held),
      applicationType: this.applicationType, middleName: fields['middleName'] || '', userId, portalUser: userId,
      receiptNumber: null, requestId: null, portalRequestId: null, fromPortal: 'Y', langId: LANG_ID, locationCode: '1',
      ...Object.fromEntries(ADDRESS_LISTS.map((line) => [line, KINDS.map((kind) => fields[line + kind])])),
      addressTypeId: KINDS.map(() => 'ADDR006'),
      ...hiddenAnswers(fields),
      bpmLicenseQualificationDtlsBean: this.isDeveloper ? [] : this.edudetails.values(TO_STORE)
        .map(({ qualificationType: _type, requiredExperience: _years, ...row }) => row),
      bpmLicenseExperienceDtlsBean: this.expdetails.values(TO_STORE),
      serviceName: 'handleSaveLicenseRegistrationRequest', documentAttachmentId: checklistId, checklistId: undefined,
    });
    // The form works with the registered number, so where the record has this second key too, both
    // must carry the same value.
    if (AADHAAR in record) {
      record[AADHAAR] = record[REGISTERED_AADHAAR];
    }
    const saved = await firstValueFrom(this.service.saveLicenseApplication(record));
    // An absent reply is passed on as it is; otherwise the receipt number becomes the number shown
    // in the success message.
    return saved && { ...saved, number: saved.ackReceiptNo };
  }

  protected override successText(number?: string): string {
    return this.common.translateKey(this.successKey, [this.text('LIC_REG'), number]);
  }
}

/**
 * The fields made with shown() are not typed by the citizen: the look-up or the stored row
 * supplies them. A new row has the id '0'.
 */
function educationRow(): FormGroup {
  return new FormGroup({
    qualification: needed(), instituteName: needed(), completionMonth: needed(), completionYear: needed(),
    requiredExperience: shown(), qualificationDtlsId: shown('0'), qualificationType: shown(),
  });
}

/**
 * None of these fields is marked as needed, since an applicant may have no experience;
 * experienceFault decides whether that is enough for the licence.
 */
function experienceRow(): FormGroup {
  return new FormGroup({
    organizationName: text(), natureOfJob: text(), monthsOfExperience: text(), yearsOfExperience: text('0'),
    experienceDtlsId: shown('0'),
  });
}
