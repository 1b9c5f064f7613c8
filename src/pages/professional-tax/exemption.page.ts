/*
 * Asks for a year's exemption from professional tax on the grounds of age or disability. The age
 * is not typed but worked out from the birth date, when the page opens and again before saving. A
 * birth date in the future is removed and the age with it. Saving goes through three steps in
 * order: the fields, then the birth date and age, then the rule for exemption, which needs the
 * fresh age.
 */
import { Component, OnInit, ViewChild } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { ageOn, parseDay } from '../../common/util/days';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { Reply } from '../../services/common/http/backend';
import { RecordForm } from '../../services/common/services/form-source';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { EXEMPTION } from '../../services/professional-tax/amendments';
import { birthFault, exemptionFault, withoutDay } from '../../services/professional-tax/tax-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { PHONE, email, mobile, needed, pincodeIn, shown, text } from '../common/wizard/fields';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AmendmentPage } from './amendment-page';
import { FirmAddress, FirmNames } from './firm-address.component';

const EXEMPT_FROM = 61;
/** Up to a hundred. */
const PERCENTAGE = patternValidator('100(\\.0*)?|[0-9]{1,2}(\\.[0-9]*)?');

/** Asks to be free of professional tax for a year, by age or by disability. */
@Component({
  selector: 'page-exemption',
  imports: [ChecklistPage, Field, FirmAddress, FormSlide, NumberText, ReactiveFormsModule, SearchableChoice,
    TranslatePipe, WizardFrame],
  templateUrl: './exemption.page.html',
})
export class exemptionPage extends AmendmentPage implements OnInit {
  @ViewChild(FirmAddress) private readonly firm?: FirmAddress;
  protected readonly amendment = EXEMPTION;
  protected readonly successKey = 'PROF_EXEMPTION_DETAIL_SUCCESS_MSG';
  /**
   * The exemption record has its own names for the address, such as distCode and phoneNo, so FIRM
   * does not fit here. The values must match the controls of the form below. There is no landmark.
   */
  protected readonly firmNames: FirmNames = {
    house: 'houseName', street: 'streetName', area: 'areaName', country: 'countryCode', state: 'stateCode',
    district: 'distCode', city: 'cityCode', pincode: 'pincode', phone: 'phoneNo', mobile: 'mobileNo', fax: 'fax',
    email: 'emailId',
  };
  /**
   * The percentage may be left empty. Of three-figure numbers just 100 passes, with zeros after
   * the point at most: '45.5' and '100.0' are valid, '101' and '100.5' are not.
   */
  readonly form = new RecordForm({
    applFirstName: needed('', KelmoraValidators.validName), estName: needed(),
    tenementNumber: text(), commDate: shown(), houseName: needed(), streetName: needed(), areaName: needed(),
    countryCode: needed(), stateCode: needed(), distCode: needed(), cityCode: needed(), pincode: pincodeIn('countryCode'),
    phoneNo: text('', PHONE), mobileNo: mobile(), fax: text('', PHONE), emailId: email(),
    age: shown(), birthDate: needed(), disabilityPerc: text('', PERCENTAGE), finYear: needed(),
    remarks: needed(),
  }) as FormGroup;

  override ngOnInit(): void {
    super.ngOnInit();
    // Has to follow the base class, which fills in the birth date. A stored age may be out of date
    // and is replaced by one worked out from that date.
    this.getAge();
  }

  /** False for a birth date in the future, which is taken out. */
  getAge(): boolean {
    const { birthDate, age } = this.form.controls;
    // Comes before the date is parsed, because it may empty the birth date. The next line must see
    // the form as it is afterwards.
    const fault = withoutDay(this.form, birthFault(this.form.value));
    const birth = parseDay(birthDate.value);
    // There are three cases. A readable date sets the age, a refused date clears it, and an empty
    // date without a fault leaves the age that came with the record.
    if (birth || fault) {
      age.setValue(birth ? String(ageOn(birth)) : '');
    }
    return this.accepts(fault);
  }

  protected isComplete(): boolean {
    // getAge stands before exemptionFault on purpose: it brings the age up to date, and the rule
    // then reads it from the raw values.
    return this.isFormValid(this.firm?.place.unneeded()) && this.getAge()
      && this.accepts(exemptionFault(this.form.getRawValue(), EXEMPT_FROM, 'NOT_APPLICABLE_FOR_CRITERIA'));
  }

  protected override extras(): Reply {
    // Turns null into undefined. An empty text stays as it is.
    return { disabilityPerc: this.form.value.disabilityPerc ?? undefined };
  }
}
