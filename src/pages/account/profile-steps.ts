import { FormGroup } from '@angular/forms';
import { SlideSet } from '../../common/overlays/base.component';
import { DropDown } from '../../model/common/drop-down';
import { Profile } from '../../model/account/profile';
import { cmnServices } from '../../services/common/services/services.service';

const ADDRESS = [
  'AddressLine1', 'AddressLine2', 'LandMark', 'AreaName', 'Country', 'State', 'District', 'City', 'StateName',
  'CityName', 'Pincode',
];

/** The profile in four steps: who it is, the person, and the two addresses. */
export const PROFILE_STEPS = [
  ['userName', 'secretQueCode', 'secretAnswer'],
  ['ulbCode', 'salutationCode', 'fname', 'mname', 'lname', 'dob', 'gender', 'mobileNo', 'emailId'],
  ADDRESS.map((field) => `present${field}`),
  ADDRESS.map((field) => `permanent${field}`),
];

type Level = 'State' | 'District' | 'City';
const NEXT_LEVEL: Record<string, Level> = { Country: 'State', State: 'District', District: 'City' };

/** Moves through the steps, and keeps the lists of each address under what was chosen above them. */
export class ProfileSteps {
  /** By field: `presentState`, `permanentCity` and so on. */
  readonly lists: Record<string, DropDown[]> = {};

  constructor(
    private readonly common: cmnServices,
    private readonly form: FormGroup,
    private readonly profile: () => Profile,
  ) {}

  next(slides: SlideSet): void {
    const shown = PROFILE_STEPS[slides.getActiveIndex()].filter((name) => this.form.contains(name));
    if (this.common.validatePageControls(this.form, shown.map((controlKey) => ({ controlKey })), [], false)) {
      slides.slideNext();
    } else {
      this.common.showToast(this.common.translateKey('CORRECT_ALL'));
    }
  }

  /** Takes a choice, and reads the list below it. */
  async choose(field: string, id: string): Promise<void> {
    Object.assign(this.profile(), { [field]: id });
    const [, place, level] = /^(present|permanent)(Country|State|District)$/.exec(field) ?? [];
    if (level) {
      const below = NEXT_LEVEL[level];
      const langId = this.common.langId;
      this.lists[`${place}${below}`] = await this.common[`get${below}FromDB`](id, langId);
    }
  }
}
