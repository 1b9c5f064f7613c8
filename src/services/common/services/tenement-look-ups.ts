import { EMPTY, Observable } from 'rxjs';
import { firstOf } from '../../../common/util/rows';
import { REQUEST_IDENTIFIER } from '../../../config/common/common.config';
import { PTTenementData } from '../../../model/common/pt-tenement-data';
import { LoginResponse } from '../../../model/login/login-response';
import { Reply } from '../http/backend';
import { ResultRecord } from './reply';

/** What these look-ups need of the common service. */
export interface TenementHelp {
  getUserDetails(): LoginResponse;
  onSubmit(request: object): Observable<ResultRecord | undefined>;
  tell(message: string): Promise<void>;
  tellFailure(message?: string | null): Promise<void>;
  translateKey(key: string, words?: unknown): string;
}

/** Field of the record, and the names under which the server may send it. */
const PROPERTY_KEYS: [keyof PTTenementData, ...string[]][] = [
  ['Zone', 'Zone'],
  ['Ward', 'Ward'],
  ['Remarks', 'Remarks'],
  ['Postal_Apartment_Building_ShopNo', 'Postal Apartment or Building number or Shop number'],
  ['PostalCountry', 'Postal Country'],
  ['PostalState', 'Postal State'],
  ['PostalDistrict', 'Postal District'],
  ['PostalCity', 'Postal City'],
  ['PostalArea', 'Postal Area'],
  ['PostalStreetName', 'Postal Street Name', 'Postal Street name'],
  ['PostalLandmark', 'Postal Landmark'],
  ['PostalPinCode', 'Postal Pin Code'],
  ['Apartment_Building_ShopNo', 'Apartment or Building number or Shop number'],
  ['Country', 'Country'],
  ['State', 'State'],
  ['District', 'District'],
  ['City', 'City'],
  ['Area', 'Area'],
  ['StreetName', 'Street Name', 'Street name'],
  ['Landmark', 'Landmark'],
  ['PropertyPinCode', 'Property Pin Code'],
  ['PropertyType', 'Property Type'],
  ['BuildingGroup', 'Building Group'],
  ['BuildingType', 'Building Type'],
];
const OWNER_KEYS: typeof PROPERTY_KEYS = [
  ['OwnerName', 'Owner Name'],
  ['CountryCode', 'Country Code'],
  ['MobileNo', 'Mobile No.'],
  ['CurrentOwnerEmailId', 'Current Owner email id'],
];

/** What the property-tax register knows of a tenement number: forms fill themselves from it. */
export class TenementLookUps {
  constructor(private readonly common: TenementHelp) {}

  getPTTenementDetails(tenementNumber: unknown, ulbCode?: string | null): Observable<ResultRecord | undefined> {
    return this.ask('getPropertyTaxDtlsByTenementNo', tenementNumber, ulbCode);
  }

  getPTTemenetDues(tenementNumber: unknown, ulbCode?: string | null): Observable<ResultRecord | undefined> {
    return this.ask('getPtDues', tenementNumber, ulbCode);
  }

  /** The property; the answer itself when it is a refusal; nothing when none came. */
  processPTTenementData(res: ResultRecord | undefined): PTTenementData | ResultRecord | undefined {
    if (!this.isAnswered(res)) {
      return res;
    }
    return readProperty(res.resultObj);
  }

  processDues(res: ResultRecord | undefined): string | number | undefined {
    return this.isAnswered(res) ? res.resultObj['DUES'] : undefined;
  }

  private ask(serviceName: string, tenementNumber: unknown, ulbCode?: string | null) {
    if (!tenementNumber) {
      void this.common.tell(this.common.translateKey('SELECT_MSG', this.common.translateKey('TENEMENT_NUMBER')));
      return EMPTY;
    }
    const user = this.common.getUserDetails();
    return this.common.onSubmit({
      serviceName,
      tenementNumber,
      ulbCode: ulbCode ?? user.ulbCode,
      langId: user.langId,
      userId: user.userId,
      requestIdentifire: REQUEST_IDENTIFIER,
      receivedFrom: '3',
    });
  }

  private isAnswered(res: ResultRecord | undefined): res is ResultRecord {
    const isSuccess = res?.result === '1' && !res.errorMsg;
    if (!isSuccess) {
      void this.common.tellFailure(res ? res.errorMsg : 'SOMETHINGRONG');
    }
    return isSuccess;
  }
}

/** How forms ask the register: `{ ...BY_TENEMENT, key, label, offers }` says which fields get what it knows. */
export const BY_TENEMENT = {
  service: 'getPropertyTaxDtlsByTenementNo',
  request: (tenementNumber: string) => ({ tenementNumber }),
  found: readProperty,
  emptiesRefused: true,
};

/** The property in an answer of the register. */
export function readProperty(reply: Reply): PTTenementData {
  return Object.assign(new PTTenementData(),
    fieldsOf(reply, PROPERTY_KEYS), fieldsOf(firstOf<Reply>(reply['Owner Details']) ?? {}, OWNER_KEYS));
}

function fieldsOf(source: Reply, keys: typeof PROPERTY_KEYS): Partial<PTTenementData> {
  return Object.fromEntries(keys
    .map(([field, ...names]) => [field, names.map((name) => source[name]).find((value) => value !== undefined)])
    .filter(([, value]) => value !== undefined));
}
