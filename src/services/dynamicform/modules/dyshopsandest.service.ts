import { Injectable } from '@angular/core';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { extractJSONDropDownData } from '../../common/services/option-lists';
import { FormRules } from '../rule-tools';

/** The rules of the forms of shops and establishments. */
@Injectable()
export class DyShopsandEstService extends FormRules {
  takeList(control: formControls, reply: Reply): boolean {
    const natures = control.ddServiceName === 'getNatureOfBusinessMobApp'
      ? this.page.getControlDetails('busNatCode', 'lsGumLicBusNatDtlsBean') : undefined;
    if (natures) {
      natures.dropDown = extractJSONDropDownData(reply);
    }
    return !!natures;
  }
}
