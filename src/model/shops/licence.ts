import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../common/drop-down';

export class BusinessRow {
  busNatCode = '';
  busNatDesc = '';
  operationFlag?: string;
}

export class PartnerRow {
  partnerName = '';
  partnerGender = '';
  operationFlag?: string;
}

export class GodownRow {
  godownName = '';
  godownAddress = '';
  operationFlag?: string;
}

export class ConfidentialRow {
  confName = '';
}

/**
 * A licence of a shop or an establishment, as it travels under `lsGumLicTxnBean`. The server keeps more fields than
 * these, and gets all of them back.
 */
export class Licence {
  busNatCode: DropDown[] = [];
  atMaleFm = '0';
  ygMaleFm = '0';
  atFemaleFm = '0';
  ygFemaleFm = '0';
  atMaleEmp = '0';
  ygMaleEmp = '0';
  atFemaleEmp = '0';
  ygFemaleEmp = '0';
  maleFmTotal = '0';
  femaleFmTotal = '0';
  maleEmpTotal = '0';
  femaleEmpTotal = '0';
  lsGumLicConfDtlsBean: ConfidentialRow[] = [];
  lsGumLicGodownDtlsBean: GodownRow[] = [];
  lsPartnershipDtlsBean: PartnerRow[] = [];
  lsGumLicBusNatDtlsBean: BusinessRow[] = [];
  checkBox = '0';
  requestIdentifire = REQUEST_IDENTIFIER;
  [field: string]: unknown;
}
