/*
 * Shows the form with which a plumber applies for a licence, renews it or gives it up, and saves
 * it. A licence handed over by a search is filled in and mostly locked; without one an empty
 * application begins. Education and experience are lists of rows. Changes in them recount the
 * years since the first course and the total experience, and these counts decide which
 * certificates are required among the documents. isComplete counts once more before it judges, and
 * save writes form and rows into the record kept since opening.
 */
import { Component, OnInit, forwardRef, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { stateToday } from '../../common/util/days';
import { listOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { AddressFields } from '../../components/place/address-fields.component';
import { ZoneFields } from '../../components/place/zone-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { ExperienceCertificate, QualificationCertificate } from '../../config/module/water/waterconnection.config';
import { PlumberLicenseBean } from '../../model/water/water';
import { changeDocuments, requiredIf } from '../../services/common/checklist/document-change';
import { Reply } from '../../services/common/http/backend';
import { RecordForm } from '../../services/common/services/form-source';
import { generateDropDownData } from '../../services/common/services/option-lists';
import { SameAs } from '../../services/common/services/same-as';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { actionOf } from '../../services/water/actions';
import {
  isTooYoung, lackingList, licenceApplication, licenceFault, plumberAge, totalExperience, yearsSincePassing,
} from '../../services/water/plumber-rules';
import { PlumberLicenseService } from '../../services/water/water-requests.service';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed } from '../common/wizard/fields';
import { FormRows, TO_STORE } from '../common/wizard/form-rows';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { SAME_AS_ABOVE, WaterFormPage, addressControls } from './water-form-page';

/**
 * Compared with appType after Number(), so 1 and '1' count alike.
 */
const RENEWAL = 1;
const CANCELLATION = 2;
/**
 * Their stored values are turned into ISO days before the form is filled.
 */
const DAYS = ['dateOfBirth', 'renewDate', 'renewExpiryDate'];
/**
 * The present year is included: counted from 2020, the list runs from 2020 down to 1941.
 */
const YEARS_BACK = 80;

/**
 * Both the controls and the template are fed from here, so a new entry brings its control with it.
 * `satisfies` checks the entries but keeps the names of the groups known to the compiler.
 */
const FIELDS = {
  plumber: [
    { name: 'ulbCode', label: 'ULB_NAME', kind: 'list', isNeeded: true },
    { name: 'licenseType', label: 'LICENSE_TYPE', kind: 'list', isNeeded: true },
    { name: 'dateOfBirth', label: 'DOB', kind: 'day', isNeeded: true },
    { name: 'firstName', label: 'FIRST_NAME', check: 'name', isNeeded: true, max: 50 },
    { name: 'middleName', label: 'MIDDLE_NAME', check: 'name', max: 50 },
    { name: 'lastName', label: 'LAST_NAME', check: 'name', isNeeded: true, max: 50 },
    { name: 'mobNo', label: 'MOBILE_NUMBER', check: 'mobile', isNeeded: true, max: 10 },
    { name: 'emailId', label: 'EMAIL', check: 'email', max: 50 },
  ],
  education: [
    { name: 'applicantQualificationList', label: 'OTHER_QUALIFICATIONS', kind: 'list', isNeeded: true },
    { name: 'instituteName', label: 'INSTITUTE_NAME', isNeeded: true },
    { name: 'yearOfPassing', label: 'COURSE_COMPLETION_YEAR', kind: 'list', isNeeded: true },
    { name: 'branchName', label: 'BRANCH_NAME' },
  ],
  experience: [
    { name: 'organizationName', label: 'NAME_OF_INSTITUTE_OR_ORGANISATION', isNeeded: true },
    { name: 'yearsOfExp', label: 'YEAR_OF_EXPERIENCE', check: 'decimal', isNeeded: true, max: 20 },
  ],
  total: [{ name: 'totalExp', label: 'TOTAL_EXPERIENCE', isNeeded: true, isShown: true }],
  renewal: [
    { name: 'renewDate', label: 'NEWSHOPS_EST_VALID_FROM', kind: 'day', isNeeded: true, isShown: true },
    { name: 'renewExpiryDate', label: 'NEWSHOPS_EST_VALID_TILL', kind: 'day', isNeeded: true, isShown: true },
  ],
  cancellation: [{ name: 'cancelRemark', label: 'CANCEL_REMARKS', isNeeded: true }],
} satisfies Record<string, TableField[]>;

/** A plumber applies for a licence, renews it or gives it up. Of a licence that exists, only remarks can be written. */
@Component({
  selector: 'page-plumberlicense',
  imports: [AddressFields, ChecklistPage, FormSlide, ReactiveFormsModule, RowList, TableFields, TranslatePipe,
    WizardFrame, ZoneFields],
  templateUrl: './plumber-license.page.html',
  providers: [{ provide: TableForm, useExisting: forwardRef(() => PlumberLicensePage) }],
})
export class PlumberLicensePage extends WaterFormPage implements TableForm, OnInit {
  private readonly service = inject(PlumberLicenseService);

  /** The licence that a search has found. */
  plumberLicenseBean?: PlumberLicenseBean;
  /** What is saved: what the form doesn't show goes back as it came. */
  private record = new PlumberLicenseBean();

  protected readonly successKey = 'PLUMBER_DETAIL_SUCCESS_MSG';
  protected readonly addressLabels = {
    house: 'BUILDING_APARTMENT_NUMBER', street: 'STREET_NAME', landmark: 'LANDMARK_NAME', area: 'AREA_NAME',
  };
  protected readonly fields = FIELDS;
  /** Certificates are asked for only with something that they can prove. */
  protected readonly certificates = [ExperienceCertificate, QualificationCertificate];
  neededCertificates: string[] = [];
  /**
   * These rows are also the control of the same name in `form`: locking that name locks the whole
   * list.
   */
  readonly edudetails = new FormRows('EDUCATIONAL_DETAILS', () => new FormGroup(controlsOf(FIELDS.education)));
  readonly expdetails = new FormRows('EXPERIENCE_DETAILS', () => new FormGroup(controlsOf(FIELDS.experience)));
  readonly form = new RecordForm({
    ...controlsOf([FIELDS.plumber, FIELDS.total, FIELDS.renewal, FIELDS.cancellation].flat()),
    zone: needed(), ward: needed(), ...addressControls(),
    edudetails: this.edudetails, expdetails: this.expdetails,
  }) as FormGroup;
  readonly sameAddress = new SameAs(this, SAME_AS_ABOVE);

  get isRenewal(): boolean {
    return Number(this.appType) === RENEWAL;
  }

  get isCancellation(): boolean {
    return Number(this.appType) === CANCELLATION;
  }

  /**
   * Falls back on the stored name if appType has no action for plumbers.
   */
  get processName(): string {
    return actionOf('P', this.appType)?.documents ?? this.record.processName;
  }

  // --- opening ---

  override ngOnInit(): void {
    super.ngOnInit();
    if (this.plumberLicenseBean) {
      this.showLicence(this.plumberLicenseBean);
    } else {
      this.beginLicence();
    }
    const read = (name: string, code: string) =>
      void this.offered.load(name, () => this.common.getDropDownFromDB(this.common.langId, code));
    read('licenseType', 'WD_LICENSE_TYPE_MST');
    read('applicantQualificationList', 'WD_APPLICANT_QUALIFICATION_MST');
    // Offered under the name of the field, so all education rows share this one list, newest year
    // first.
    this.offered.set('yearOfPassing', generateDropDownData(
      Array.from({ length: YEARS_BACK }, (_, i) => String(stateToday().getFullYear() - i)), false));
  }

  private beginLicence(): void {
    this.title = 'PLUMBER_APPLICATION_NAME';
    // The application id is that of licence type '1' for now; save replaces it once the chosen
    // type has one of its own.
    Object.assign(this.record, {
      serviceName: 'handleSavePlumberLicenseRequest', applicationId: licenceApplication('1'), plumberLicId: '0',
    });
    this.begin({ mobNo: this.userDetails.mobileNo });
  }

  private showLicence(licence: PlumberLicenseBean): void {
    const { processNameForm, serviceName, applicationId } = this;
    // Changes the found licence itself and keeps it as the record. The values of the page win over
    // stored ones of the same name. Anything but a renewal gets isCancelSearch, and an
    // isRenewSearch that came along stays as it was.
    this.record = Object.assign(licence, {
      processNameForm, serviceName, applicationId, ulbCode: this.common.getUlbCode(),
      ...(this.isRenewal ? { isRenewSearch: 'true' } : { isCancelSearch: 'true' }),
    });
    // A day that asIsoDay gives nothing for is left out here, so the stored value reaches the form
    // unchanged through the spread below.
    const days = DAYS.map((name) => [name, asIsoDay(licence[name])]).filter(([, day]) => day);
    this.form.patchValue({ ...licence, ...Object.fromEntries(days) });
    this.edudetails.load(listOf<Reply>(licence.wdPlumberEducationDtlsBean));
    this.expdetails.load(listOf<Reply>(licence.wdPlumberExperienceDtlsBean));
    // Both row lists are closed too, except one that lackingList names: a licence stored without
    // education can have it added when it is renewed.
    const open = ['cancelRemark', lackingList(licence, ['edudetails', 'expdetails'])];
    const closed = Object.keys(this.form.controls).filter((name) => !open.includes(name));
    // A cancellation disables these fields outright, whereas a renewal can still open a gap such
    // as a PIN code that is missing together with its country.
    if (this.isCancellation) {
      // What a licence lacks must not keep it from being given back.
      this.common.setDisableFormControl(this.form, closed);
    } else {
      this.lockStored(closed);
    }
    // Both count from the rows and so have to follow their loading. They also replace the stored
    // total and settle the certificates.
    this.getMaxExpYear();
    this.recountTotalExp();
  }

  // --- answers that change others ---

  private readonly reactions: Record<string, () => unknown> = {
    // Fields of the rows come in by name just like those of the form. Which row was changed
    // doesn't matter, as the counts go through all of them.
    ulbCode: () => this.fillFromUlb(), dateOfBirth: () => this.getAge(), yearOfPassing: () => this.getMaxExpYear(),
    yearsOfExp: () => this.recountTotalExp(),
  };

  onAnswer(field: string): void {
    void this.reactions[field]?.();
  }

  /**
   * A day that makes the plumber too young is emptied, so that it can't be sent; the message names
   * the age found and the limit, for instance 16 and 18.
   */
  getAge(): void {
    const age = plumberAge(this.value('dateOfBirth'));
    if (isTooYoung(age)) {
      this.form.patchValue({ dateOfBirth: '' });
      void this.common.tell(this.common.translateKey('AGE_VALIDATION_MSG', [String(age), '18']));
    }
  }

  override addRow(rows: FormRows): void {
    // Both lists come through here, and comparing the objects tells which message fits.
    if (this.common.validateAllFormArray(rows, rows === this.edudetails ? 'EDUCATION_DETAILS_REQUIRED'
      : 'EXPERIENCE_DETAILS_REQUIRED')) {
      rows.addBlank();
    }
  }

  /**
   * Taking a row away is no answer to a field, so the counts have to be made again here.
   */
  removeRow(rows: FormRows, position: number): void {
    rows.removeAt(position);
    this.getMaxExpYear();
    this.recountTotalExp();
  }

  /** Years since the first course was completed, -1 without any. */
  getMaxExpYear(): number {
    // The raw value counts the rows whether they are locked or not. Only -1 means that there is no
    // course; a count of 0 still asks for the certificate.
    const since = yearsSincePassing(this.edudetails.getRawValue());
    this.askFor(QualificationCertificate, since !== -1);
    return since;
  }

  recountTotalExp(): void {
    // The total is worked out and not typed, so whatever stands in the field is overwritten. A
    // total of 2.5 asks for the certificate, while 0 or an empty text takes the demand back.
    const totalExp = totalExperience(this.expdetails.getRawValue());
    this.form.patchValue({ totalExp });
    this.askFor(ExperienceCertificate, Number(totalExp) > 0);
  }

  /** The list of documents may not be there yet: it begins with what is needed by then. */
  private askFor(certificate: string, isNeeded: boolean): void {
    // The name is taken out before it is added again, so repeated counts don't list a certificate
    // twice.
    this.neededCertificates = [
      ...this.neededCertificates.filter((one) => one !== certificate), ...(isNeeded ? [certificate] : []),
    ];
    changeDocuments(this.checklist, requiredIf(isNeeded, certificate));
  }

  // --- submission ---

  protected isComplete(): boolean {
    // The remark is excused unless the licence is given up.
    if (!this.isFormValid([...(this.isCancellation ? [] : ['cancelRemark']), ...this.unneededPlaces()])) {
      return false;
    }
    // Both counts come before the documents are checked, because they settle which certificates
    // are required. The recount also writes the total that is read from the form for the last
    // judgement.
    const since = this.getMaxExpYear();
    this.recountTotalExp();
    if (!this.hasDocuments()) {
      return false;
    }
    return this.accepts(licenceFault(String(this.value('totalExp')), since, ['edudetails', 'expdetails']));
  }

  protected async save(checkListId?: string): Promise<SaveOutcome | undefined> {
    const applicationId = licenceApplication(this.value('licenseType'));
    // Fills the kept record itself. A licence type without an application id of its own leaves the
    // one already there. The rows go in last, with their id set to '0' and the values of TO_STORE.
    const record = Object.assign(this.fillRecord(this.record, checkListId), {
      ...(applicationId ? { applicationId, applicationType: applicationId } : {}),
      wdPlumberEducationDtlsBean: this.edudetails.values({ educationId: '0', ...TO_STORE }),
      wdPlumberExperienceDtlsBean: this.expdetails.values({ experienceId: '0', ...TO_STORE }),
    });
    const saved = await firstValueFrom(this.service.onSubmit(record, this.userDetails));
    // Without a reply there is no number to read, and the empty result is passed on.
    return saved && { ...saved, number: (saved as PlumberLicenseBean).applicationNumber };
  }
}
