import { Injectable } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { APPLICATIONID } from '../../../config/common/common.config';
import { isSame } from '../../../common/util/metadata-text';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { extractDropDownData } from '../../common/services/option-lists';
import { FormPage } from '../form-page';
import { FormRules } from '../rule-tools';

/** One answer of the server holds the lists of both parties. */
const SHARED_LISTS = [
  ['educationList', ['brideEducation', 'groomEducation']], ['occupationList', ['brideOccupation', 'groomOccupation']],
] as const;
/** Days on which passports and visas end. */
const MAY_LIE_AHEAD = [1107, 1111, 1090, 1094];

/** The rules of the marriage forms. */
@Injectable()
export class DyMarriageService extends FormRules {
  override onPageLoad(form: FormGroup, page: FormPage): void {
    super.onPageLoad(form, page);
    page.kelmoraGroup.flat().filter((control) => MAY_LIE_AHEAD.includes(Number(control.controlId)))
      .forEach((control) => (control.yearsAhead = 20));
    if (isSame(page.applicationMenu.appId, APPLICATIONID.NEW_MARRIAGE_REG_APP_ID)) {
      void this.common.tell('DOWNLOAD_KEYBOARD_MSG', 'INFO');
    }
  }

  takeList(control: formControls, reply: Reply): boolean {
    if (control.ddServiceName !== 'handleLoadRbdAppCombo') {
      return false;
    }
    const lists = reply['marriageRegistrationCustomBean'];
    SHARED_LISTS.forEach(([name, keys]) => keys.map((key) => this.page.getControlDetails(key)).forEach((one) => {
      if (one) {
        one.dropDown = extractDropDownData(lists?.[name]);
      }
    }));
    return true;
  }
}
