/*
 * Drives the building licence form from the search that finds a licence to the request that goes
 * out. The found licence is first judged and adjusted for the grantor; opening the form then fills
 * it, locks what may not change and remembers the loaded type and addresses. The hooks of the
 * controls compare with that remembered state to decide what to empty, restore or require, and
 * which documents the checklist asks for. On submission the look-ups and checks run once more
 * before the values are reshaped. The imported functions supply the rules, and the class applies
 * their results to the page.
 */
import { Directive } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { listOf } from '../../../common/util/rows';
import { asIsoDay } from '../../../common/util/times';
import { isFilled, isOn, isSame } from '../../../common/util/values';
import {
  LICENCE_AUTHORITY_ULB, NO_AUTHORITY, valideLicenseTypeFroGradeChange,
} from '../../../config/module/building/licence-types.config';
import { ADDRESS_LISTS } from '../../../model/building/license';
import { isForUlb } from '../../building/building-lookups.service';
import {
  documentsAtStart, documentsOfAddress, documentsOfDeveloper, documentsOfMembership, documentsOfQualifications,
} from '../../building/licence-documents';
import { emptyQualifications, unknownQualification } from '../../building/licence-look-ups';
import {
  AADHAAR, EXPERIENCES, QUALIFICATIONS, QUESTIONS, REGISTERED_AADHAAR, Say, aadhaarOf, ageFault, experienceFault,
  hiddenAnswers, isDeveloper, isYearAhead, lackingLists, qualificationFault, smallestExperience, storedAnswers,
  totalExperience, typesOutOfReach,
} from '../../building/licence-rules';
import { DocumentChange, changeDocuments } from '../../common/checklist/document-change';
import { Reply } from '../../common/http/backend';
import { LookUp } from '../../common/services/look-up';
import { generateDropDownData } from '../../common/services/option-lists';
import { BOX } from '../control-factory';
import { FormRules, fill, rowsOf } from '../rule-tools';

type Kind = 'Permanent' | 'Present';
/**
 * The order counts: settingUpLicense takes the position in this list as the index into a stored
 * address line, so Permanent must stay first.
 */
const KINDS: Kind[] = ['Permanent', 'Present'];
const linesOf = (kind: Kind) => ADDRESS_LISTS.map((line) => line + kind);
const SAME = 'saveSameAsPerAdd';
const SAME_BOX = SAME + BOX;
/** Boxes that a licence has kept from the application before: what they said then is not said now. */
const TICKED_ANEW = [SAME, 'isPermAddChange', 'isPresAddChange', 'termsAndConditions'];

const NAMES = ['firstName', 'middleName', 'lastName'];
const CONTACT = ['mobileCode', 'mobileNumber', 'phone', 'mailId'];
/**
 * Every key that settingUpLicense locks unless it is open for the application at hand. A key left
 * out here is never locked there.
 */
const ALL = [
  'applicationFor', 'ulbCode', 'authorityCode', 'licenseType', 'isAdharCardAvailable', AADHAAR,
  'dateOfBirth', 'currentlyServing', 'isNocReceived', 'companyAddress', 'paMembership', 'professionalAffiliationDetails',
  'developerType', 'firmName', 'natureOfFirm', 'firmPanCardNo', 'typeOfEngineerInFirm', 'firmExperience', ...NAMES,
  ...CONTACT, ...linesOf('Permanent'), ...linesOf('Present'), SAME_BOX, QUALIFICATIONS, EXPERIENCES,
];
/** Both start with an id that they don't have. */
const FIRM_LISTS = ['natureOfFirm', 'typeOfEngineerInFirm'];
/** What can be changed in an application for a licence that exists; a migrated one has only its names closed. */
const OPEN: Record<string, string[]> = {
  '2': CONTACT,
  '3': ['licenseType', QUALIFICATIONS, EXPERIENCES, ...CONTACT],
  '4': [],
};
/** An application, and a surrender: both begin with a licence that was found. */
const APPLICATION = 63;
const LICENCE_FORMS = [APPLICATION, 70];
/** The searches that lead to the licence form, and what it is then an application for. */
const TYPE_OF_SEARCH: Record<number, string> = { 64: '2', 65: '3', 66: '4' };

/** What a loaded licence brings along and the form has no use for; its papers were those of another application. */
export const ONLY_LOADED = [
  'addressTypeId', ...ADDRESS_LISTS, 'licenseTypeList', 'countryCodeList', 'authorityList', 'natureOfFirmList',
  'completionYearList', 'ulbList', 'bpmAddressDtlsBean', 'documentAttachmentId',
];

/** The rules of the licence form: new, for a renewal, another grade or a duplicate. */
@Directive()
export abstract class LicenceFormRules extends FormRules {
  private isMigrated = false;
  /** What a stored licence says and nobody can change here: it was checked when the licence was granted. */
  private closed: string[] = [];
  /** The type to which the qualifications belong. */
  private licenseType: unknown;
  private loadedAddresses: Reply = {};
  /**
   * What changeAddress saw at its last call, so that it can tell a box just unticked from one that
   * was never ticked.
   */
  private readonly changed: Record<Kind, boolean> = { Permanent: false, Present: false };
  protected readonly say: Say = (key, words) => this.text(key, words);

  /** A reply without a licence has no type either. */
  refusalOf(appId: number, { licenseType }: Reply): string | undefined {
    if (!LICENCE_FORMS.includes(appId)) {
      return undefined;
    }
    // The search is still the current page here, so its id comes from applicationMenu. Once the
    // form has opened, openLicence finds the same id in previousAppId.
    const type = TYPE_OF_SEARCH[Number(this.page.applicationMenu.appId)];
    // The missing type is tested first, so an empty reply reports a failed process and not a wrong
    // grade. Only the search with id 65, type '3', goes on to compare the type with the list for
    // grade changes.
    return !isFilled(licenseType) ? 'ERROR_WHILE_PROCESS'
      : type === '3' && !valideLicenseTypeFroGradeChange.includes(String(licenseType)) ? 'NOT_ELIGIBLE_FOR_GRADE_CHANGE'
      : undefined;
  }

  /** Whatever the register says, a licence belongs to the municipality or authority that was asked for it. */
  preloadFor(appId: number, licence: Reply): Reply {
    const { applicationFor, authorityCode: asked } = this.form.getRawValue();
    const authorityCode = isForUlb({ applicationFor }) ? NO_AUTHORITY : asked;
    // The overriding keys follow the spread so that they win over the licence's own. For a
    // municipality the code comes from the form and the authority is NO_AUTHORITY; otherwise the
    // asked authority stays and the code is LICENCE_AUTHORITY_ULB.
    return LICENCE_FORMS.includes(appId)
      ? { ...licence, applicationFor, authorityCode, ulbCode: this.grantorUlb } : licence;
  }

  // --- page load ---

  protected async openLicence(form: FormGroup): Promise<void> {
    // Only a form reached from one of the three searches is prefilled and locked. Any other way in
    // leaves the type undefined, and just the drop-downs are set up.
    const type = TYPE_OF_SEARCH[Number(this.page.previousAppId)];
    if (type) {
      this.settingUpLicense(form, type, this.page.preloadedFormData ?? {});
    }
    await this.settingUpDD();
  }

  /** Months and years that rows offer. */
  private async settingUpDD(): Promise<void> {
    await this.page.dcs.rowsReady();
    // Both ends are included: upTo(1, 12) builds 12 options, '1' to '12', and upTo(0, 50) builds
    // 51.
    const upTo = (first: number, last: number) => generateDropDownData(
      Array.from({ length: last - first + 1 }, (_, i) => String(first + i)), false);
    void this.offer('completionMonth', upTo(1, 12), QUALIFICATIONS);
    void this.offer('monthsOfExperience', upTo(0, 12), EXPERIENCES);
    void this.offer('yearsOfExperience', upTo(0, 50), EXPERIENCES);
    const years = await this.common.getDropDownFromDB(this.common.langId, 'SGVC_FIN_YEAR_MST');
    this.change(['completionYear'], {
      removeElementsFromDD: years.filter((year) => isYearAhead(year)).map(({ dropdownId }) => dropdownId),
    }, QUALIFICATIONS);
  }

  private settingUpLicense(form: FormGroup, applicationType: string, licence: Reply): void {
    const { page } = this;
    this.isMigrated = String(licence['isMigrated']) === '1';
    this.licenseType = licence['licenseType'];
    // Each stored line is a list with the permanent entry first and the present one second. A line
    // holding ['A', 'B'] gives 'A' under the Permanent key and 'B' under the Present key; a
    // missing entry becomes ''.
    this.loadedAddresses = Object.fromEntries(ADDRESS_LISTS.flatMap((line) =>
      KINDS.map((kind, i) => [line + kind, listOf(licence[line])[i] ?? ''])));
    // Later spreads win over earlier ones, so a key that storedAnswers returns replaces the value
    // set above it, and the firm lists are taken from the licence last of all.
    fill(form, {
      applicationType, ...this.loadedAddresses,
      dateOfBirth: asIsoDay(licence['dateOfBirth']) ?? '', [AADHAAR]: aadhaarOf(licence),
      paymentStatus: '1300105', applicationStatus: '1300109',
      ...Object.fromEntries(TICKED_ANEW.flatMap((box) => [[box, '0'], [box + BOX, false]])),
      ...storedAnswers(licence), ...Object.fromEntries(FIRM_LISTS.map((key) => [key, licence[key]])),
    });
    if (applicationType === '3') {
      this.offerOtherGrades(form);
    }
    this.change(QUESTIONS, { isRequired: 1 });
    // A migrated licence opens everything but the names, whatever the application type. Otherwise
    // the type decides, and lists that lackingLists reports are opened too: a duplicate, '4', has
    // nothing of its own to open, so only those remain.
    const open = this.isMigrated ? ALL.filter((key) => !NAMES.includes(key))
      : [...OPEN[applicationType], ...lackingLists(licence)];
    this.closed = ALL.filter((key) => !open.includes(key));
    this.lock(this.closed);
    page.enableControl(open);
    this.change([SAME_BOX, 'applicationFor'], { isHidden: 1 });
    this.change(['checklistId'], documentsAtStart(applicationType, this.isMigrated));
    page.removePerameter(ONLY_LOADED);
  }

  /** Only the other grades of the same profession, none of them chosen. */
  private offerOtherGrades(form: FormGroup): void {
    this.change(['licenseType'], { removeElementsFromDD: typesOutOfReach(this.licenseType) });
    // Only the form goes blank; this.licenseType keeps the loaded grade, so picking another one
    // counts as a change in onLicenseChange.
    fill(form, { licenseType: '' });
  }

  // --- hooks of the controls ---

  async onLicenseChange(form: FormGroup): Promise<void> {
    const licenseType = this.value('licenseType');
    if (isSame(licenseType, this.licenseType)) {
      return;
    }
    // Remembered before the first await, so a second call with the same type returns early while
    // this one is still waiting.
    this.licenseType = licenseType;
    await this.page.dcs.rowsReady();
    // The rows belong to the former type, so they are emptied, and the documents they asked for
    // are reset by passing an empty list.
    emptyQualifications(this.qualificationRows, this.lookUp);
    this.changeDocuments(documentsOfQualifications([]));
    if (isDeveloper(licenseType)) {
      this.askForExperience(false);
    } else {
      // Has to come before documentsOfDeveloper below, which reads the developer type from the
      // form.
      fill(form, { developerType: '0' });
    }
    this.changeDocuments(documentsOfDeveloper(form.getRawValue()));
  }

  async onQulificationSelect(_form: FormGroup, _list?: string, position = 0): Promise<void> {
    const licenseType = this.value('licenseType');
    // Only undefined or null brings up the message. An empty string, which offerOtherGrades leaves
    // behind, ends the method quietly at the next check.
    if (licenseType === undefined || licenseType === null) {
      this.accepts({ field: 'licenseType', message: this.text('SELECT_MSG', [this.text('LICENSE_TYPE')]) });
    }
    if (!licenseType || this.closed.includes(QUALIFICATIONS)) {
      return;
    }
    const row = this.qualificationRows[position];
    if (!row.controls['qualification'].value) {
      emptyQualifications([row], this.lookUp);
    }
    // Awaited because followQualifications reads the rows, and the look-up may fill them. Its
    // result isn't shown here; isLicenceComplete asks again and stops on a fault.
    await unknownQualification([row], this.licence, this.lookUp);
    this.followQualifications();
  }

  /** What the rows ask for now: certificates, and experience that has to be filled in. */
  private followQualifications(): void {
    // What stands in the licence has been proved before.
    const list = rowsOf(this.form, QUALIFICATIONS);
    if (list.dirty) {
      const rows = list.getRawValue();
      this.changeDocuments(documentsOfQualifications(rows));
      // A smallest experience of 0 lifts the requirement, one of 2 sets it.
      this.askForExperience(smallestExperience(rows) > 0);
    }
  }

  private askForExperience(isAsked: boolean): void {
    this.require(['organizationName', 'natureOfJob', 'monthsOfExperience', 'yearsOfExperience'], isAsked, EXPERIENCES);
  }

  recountTotalExp(form: FormGroup): boolean {
    // Worked out anew from the rows each time, not adjusted, so repeated calls do no harm.
    // isLicenceComplete calls it again before the checks.
    fill(form, { totalExperience: totalExperience(rowsOf(form, EXPERIENCES).getRawValue()) });
    return true;
  }

  getAge(form: FormGroup): void {
    // Returns no age: it tests the date of birth and clears the field when ageFault finds
    // something wrong.
    if (!this.accepts(ageFault(this.value('dateOfBirth'), this.say))) {
      fill(form, { dateOfBirth: '' });
    }
  }

  /** Opens an address of the licence, or puts back what stood there. */
  changeAddress(form: FormGroup): void {
    KINDS.forEach((kind) => {
      const isChanged = String(this.value(kind === 'Permanent' ? 'isPermAddChange' : 'isPresAddChange')) === '1';
      if (isChanged) {
        this.page.enableControl(linesOf(kind));
      } else if (this.changed[kind]) {
        fill(form, Object.fromEntries(linesOf(kind).map((line) => [line, this.loadedAddresses[line]])));
        if (!this.isMigrated) {
          this.page.disbleControl(linesOf(kind));
        }
      }
      this.changed[kind] = isChanged;
    });
    // Stands after the loop because one changed address is enough to ask for the documents, so
    // both states must be known.
    this.changeDocuments(documentsOfAddress(this.changed.Permanent || this.changed.Present, this.isMigrated));
  }

  setAttachmentForPAMembership(): void {
    this.changeDocuments(documentsOfMembership(this.value('paMembership')));
  }

  setAttachmentForNocReceived(form: FormGroup): void {
    this.changeDocuments(documentsOfDeveloper(form.getRawValue()));
  }

  setAttachmentForFirm(form: FormGroup): void {
    // Clears the id '1' before the documents are worked out from the form: natureOfFirm '1'
    // becomes '', while '3' stays as it is.
    fill(form, Object.fromEntries(FIRM_LISTS.filter((key) => String(this.value(key)) === '1').map((key) => [key, ''])));
    this.changeDocuments(documentsOfDeveloper(form.getRawValue()));
  }

  // --- sending ---

  protected async isLicenceComplete(form: FormGroup): Promise<boolean> {
    const licenseType = this.value('licenseType');
    const rows = this.page.dcs.filledPositions(form, QUALIFICATIONS).map((i) => this.qualificationRows[i]);
    // Skipped for developers, whose qualifications go out as null, and when both lists are closed.
    // One open list is enough to look the filled rows up again.
    if (!isDeveloper(licenseType) && [QUALIFICATIONS, EXPERIENCES].some((list) => !this.closed.includes(list))) {
      if (!this.accepts(await unknownQualification(rows, this.licence, this.lookUp))) {
        return false;
      }
      // An answer that was lost before may ask for other certificates.
      this.followQualifications();
    }
    this.recountTotalExp(form);
    // Read only now, since the look-ups above may have filled in values that the checks need.
    const qualifications = rows.map((row) => row.getRawValue());
    const years = this.page.getControlDetails('completionYear', QUALIFICATIONS)?.dropDown ?? [];
    // Rows hold the id of a year, while experienceFault is handed this function to get the year as
    // shown. An id that isn't on offer gives undefined.
    const yearOf = (id: unknown) => years.find((year) => isSame(year.dropdownId, id))?.dropdownValue;
    // A function, so that the experience is judged only when the qualifications have no fault.
    // Closed experience isn't judged at all.
    const experience = () => (this.closed.includes(EXPERIENCES) ? undefined
      : experienceFault(licenseType, qualifications, rowsOf(form, EXPERIENCES).getRawValue(), yearOf, this.say));
    // The first fault wins: qualifications, then experience, then the terms box, so one message is
    // shown at a time.
    if (!this.accepts(qualificationFault(licenseType, qualifications) ?? experience()
      ?? (isOn(this.value('termsAndConditions')) ? undefined : { field: 'termsAndConditions', message: 'BP_TERM_CONDI' }))) {
      return false;
    }
    const { userId } = this.common.getUserDetails();
    fill(form, { portalUser: userId, locationCode: '1' });
    const { applicationMenu: menu } = this.page;
    // Adds the address keys to the menu's own list, which may be undefined. The Set keeps them
    // single when the form is submitted more than once.
    menu.keysOutsideBean = [...new Set([...menu.keysOutsideBean ?? [], ...KINDS.flatMap(linesOf)])];
    return true;
  }

  /** Requests about licences of an authority go under a municipality's code, the others name no authority. */
  private get grantorUlb(): string {
    return isForUlb(this.form.getRawValue()) ? String(this.value('ulbCode') ?? '') : LICENCE_AUTHORITY_ULB;
  }

  protected takeGrantor(): void {
    // Uses the form as it stands at the call; a later change of applicationFor or ulbCode takes
    // effect only with another call.
    this.common.setUlbCode(this.grantorUlb);
  }

  sent(values: Reply): Reply {
    if (!this.page.applicationMenu.beanName) {
      return values;
    }
    // Whichever grantor doesn't apply is overwritten after the spread, so what was left in its
    // field doesn't go out. The id 63 then gets the further changes of appliedFor; a surrender is
    // sent without them.
    const sent: Reply = {
      ...values,
      ...(isForUlb(values) ? { authorityCode: NO_AUTHORITY, authorityCodeName: null }
        : { ulbCode: LICENCE_AUTHORITY_ULB, ulbId: LICENCE_AUTHORITY_ULB, ulbCodeName: null }),
    };
    return Number(this.page.applicationMenu.appId) === APPLICATION ? appliedFor(sent) : sent;
  }

  private get licence(): Reply {
    return { licenseType: this.value('licenseType'), authorityCode: this.value('authorityCode') };
  }

  private get qualificationRows(): FormGroup[] {
    return rowsOf(this.form, QUALIFICATIONS).controls;
  }

  /**
   * An arrow function keeps this bound when it is handed to the qualification helpers as a
   * callback.
   */
  private readonly lookUp = (lookUp: LookUp, row: FormGroup) => this.fillFrom(lookUp, row);

  private changeDocuments(documents: DocumentChange): void {
    changeDocuments(this.page.checklistPage[0], documents);
  }
}

/** An application as it goes out. */
function appliedFor(values: Reply): Reply {
  const sent: Reply = {
    ...values,
    // The number is written in capitals.
    ...(values['firmPanCardNo'] ? { firmPanCardNo: String(values['firmPanCardNo']).toUpperCase() } : {}),
    ...hiddenAnswers(values, AADHAAR), receiptNumber: null, requestId: null, portalRequestId: null,
    ...(isDeveloper(values['licenseType']) ? { [QUALIFICATIONS]: null } : {}),
  };
  // Tests for the key, not for a value, so an empty registered number is replaced too. The copy
  // comes from sent, after hiddenAnswers has been applied, so both keys carry the same value.
  return REGISTERED_AADHAAR in values ? { ...sent, [REGISTERED_AADHAAR]: sent[AADHAAR] } : sent;
}
