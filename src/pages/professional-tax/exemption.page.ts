import { Component, OnInit, ViewChild } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { ageOn, parseDay, toIsoDay } from '../../common/util/days';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { Reply } from '../../services/common/http/backend';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { EXEMPTION } from '../../services/professional-tax/amendments';
import { isExempt } from '../../services/professional-tax/tax-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { PHONE, PINCODE, email, mobile, needed, shown, text } from '../common/wizard/fields';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AmendmentPage } from './amendment-page';
import { FirmAddress, FirmNames } from './firm-address.component';

const EXEMPT_FROM = 61;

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
  protected readonly today = toIsoDay(new Date());
  protected readonly firmNames: FirmNames = {
    house: 'houseName', street: 'streetName', area: 'areaName', country: 'countryCode', state: 'stateCode',
    district: 'distCode', city: 'cityCode', pincode: 'pincode', phone: 'phoneNo', mobile: 'mobileNo', fax: 'fax',
    email: 'emailId',
  };
  readonly form = new FormGroup({
    applFirstName: needed('', KelmoraValidators.validName), estName: needed('', KelmoraValidators.validName),
    tenementNumber: text(), commDate: shown(), houseName: needed(), streetName: needed(), areaName: needed(),
    countryCode: needed(), stateCode: needed(), distCode: needed(), cityCode: needed(), pincode: needed('', PINCODE),
    phoneNo: text('', PHONE), mobileNo: mobile(), fax: text('', PHONE), emailId: email(),
    age: shown(), birthDate: needed(), disabilityPerc: text('', KelmoraValidators.positiveNumber), finYear: needed(),
    remarks: needed(),
  }) as FormGroup;

  override ngOnInit(): void {
    super.ngOnInit();
    this.getAge();
  }

  /** False for a birth date in the future, which is taken out. */
  getAge(): boolean {
    const { birthDate, age } = this.form.controls;
    const allowed = this.common.valideDate(birthDate.value);
    if (!allowed) {
      birthDate.setValue('');
    }
    const birth = parseDay(birthDate.value);
    if (birth || !allowed) {
      age.setValue(birth ? String(ageOn(birth)) : '');
    }
    return allowed;
  }

  /** False for more than a hundred percent, which is taken out. */
  validatePer(): boolean {
    const { disabilityPerc } = this.form.controls;
    const allowed = !(Number(disabilityPerc.value) > 100);
    if (!allowed) {
      void this.common.tell('INVALID_PERCENTAGE');
      disabilityPerc.setValue('0');
    }
    return allowed;
  }

  protected isComplete(): boolean {
    if (!this.isFormValid(this.firm?.place.unneeded(), ['applFirstName']) || !this.getAge() || !this.validatePer()) {
      return false;
    }
    const { age, disabilityPerc } = this.form.getRawValue();
    const exempt = isExempt(age, disabilityPerc, EXEMPT_FROM);
    if (!exempt) {
      void this.common.tell('NOT_APPLICABLE_FOR_CRITERIA');
    }
    return exempt;
  }

  protected override extras(): Reply {
    return { disabilityPerc: this.form.value.disabilityPerc ?? undefined };
  }
}
