/*
 * Collects a request to the fire brigade in one form and sends it to the server as a bean. The
 * chosen reason steers the rest: isVisit reads it from the form, and both the check for
 * completeness and the saving follow it. The length of a visit is worked out from its two dates,
 * and the server's reply is reduced to the outcome that the wizard expects.
 */
import { Component, OnInit } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { FIRE_LISTS, VISIT_REASON } from '../../config/module/fire/fire.config';
import { EmergencyModel } from '../../model/fire/emergency';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { daysOfVisit } from '../../services/fire/fire-rules';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import { needed, text } from '../common/wizard/fields';

/**
 * The form, isComplete and save all go through this list. A visit field left out here would get no
 * control and wouldn't be cleared when the reason is not a visit.
 */
const VISIT_FIELDS = ['dateOfVisit', 'visitEndDate', 'placeOfVisit', 'durationHours', 'durationDays', 'populationNo',
  'remarks'];

/** Asks for the fire brigade, also for its presence at a gathering. Nothing is dialled. */
@Component({
  selector: 'page-emergency',
  imports: [Field, FormSlide, NumberText, ReactiveFormsModule, SearchableChoice, TranslatePipe, WizardFrame],
  templateUrl: './emergency.page.html',
})
export class EmergencyPage extends WizardPage implements OnInit {
  /**
   * Has to stand above the form, whose first values read it: class fields are set from top to
   * bottom.
   */
  private readonly userDetails = this.common.getUserDetails();
  protected readonly successKey = 'EMERGENCY_CALL_SUCCESS_MSG';
  protected override readonly failureTitle = 'Error';

  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''),
    callerName: needed(this.userDetails.fullName ?? '', KelmoraValidators.validName),
    emergencyAddress: needed(),
    mobileNo: needed(this.userDetails.mobileNo ?? '', KelmoraValidators.validMobile),
    emergencyCode: needed(),
    ...Object.fromEntries(VISIT_FIELDS.map((name) => [name, text()])),
  }) as FormGroup;

  get isVisit(): boolean {
    // The code is turned into text first, because a strict comparison would fail for a code held
    // as a number.
    return String(this.form.value.emergencyCode) === VISIT_REASON;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    const langId = this.common.langId;
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(langId));
    void this.offered.load('emergencyCode', () =>
      this.common.getDropDownFromDBFromParentId(langId, 'FNE_CMN_LOOKUP_MST', FIRE_LISTS.reasons));
  }

  /** The visit can't end before it begins: then the date that was just changed is given up. */
  countDays(changed: 'dateOfVisit' | 'visitEndDate'): void {
    const days = daysOfVisit(this.form.value.dateOfVisit, this.form.value.visitEndDate);
    if (days !== undefined && days < 0) {
      // Only the date named by changed is emptied. If a new end date gives -2, visitEndDate and
      // durationDays are cleared and dateOfVisit stays.
      this.form.patchValue({ [changed]: '', durationDays: '' });
      void this.common.tell('EMERGENCY_VISIT_CONSTRAINT', 'Error');
      this.accepts({ field: changed });
    } else {
      // A count of 3 is stored as the text '3' and a count of 0 as '0', while undefined, which
      // means there is no count, empties the field.
      this.form.patchValue({ durationDays: days === undefined ? '' : String(days) });
    }
  }

  protected isComplete(): boolean {
    // The list holds the fields that don't count: none for a visit, all visit fields for another
    // reason.
    return this.isFormValid(this.isVisit ? [] : VISIT_FIELDS);
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { userId } = this.userDetails;
    const fields = this.form.getRawValue();
    // Later sources win: the form's values replace those of the model, then the visit fields are
    // set once more. A date typed before the reason was changed thus goes out as null, and so does
    // a visit field left blank.
    const emergencyBean = Object.assign(new EmergencyModel(), fields, {
      // Details of a visit that nobody asks for any more stay at home.
      ...Object.fromEntries(VISIT_FIELDS.map((name) => [name, (this.isVisit && fields[name]) || null])),
      userId, createdBy: userId, createdPostCode: '10', serviceName: 'saveEmergencyReg',
    });
    const saved = await this.common.ask({
      emergencyBean, serviceName: 'saveEmergencyReg', loggedInLocationCode: '1', postCode: '10', loggedinPostCode: '10',
      ulbCode: emergencyBean.ulbCode, receivedFrom: '3',
    }, { server: 'BO', key: 'emergencyAckReceiptBean', loader: null, refusals: true, quiet: true });
    // Without a reply the empty value itself is returned, so the wizard gets no outcome. A null
    // errorMsg is turned into undefined.
    return saved && {
      result: saved.result, number: saved.resultObj?.emergencyAckNo, errorMsg: saved.errorMsg ?? undefined,
    };
  }
}
