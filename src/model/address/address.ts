import { DropDown } from '../common/drop-down';

/** Where a municipality lies, as ids of the look-up lists. */
export class Cmnaddress {
  countryId: string | number | null = null;
  stateId: string | number | null = null;
  distictId: string | number | null = null;
  cityId: string | number | null = null;
}

/** An address that is chosen from lists; outside the home state the city is typed. */
export class AddressModel {
  countryCode: Partial<DropDown> = {};
  districtCode: Partial<DropDown> = {};
  stateCode: Partial<DropDown> = {};
  cityCode: Partial<DropDown> = {};
  cityCodeName?: string;
}
