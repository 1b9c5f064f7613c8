import { FormControl, FormGroup } from '@angular/forms';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { heldRows } from '../../common/util/rows';
import { LICENCE_STAFF, PAGE_TOTALS, menIn, sumOf, womenIn } from './shop-rules';

/** The types of organisation: the page by hand and the forms have lists of their own. */
const ORGANISATIONS = [
  ['1100001', '1100115'], ['1100006', '1100116'], ['1100002', '1100118'], ['1100003', '1100119'], ['1100004', '1100120'],
];

const isAny = (licence: Reply, fields: string[]) => fields.some((field) => Number(licence[field]));
const joined = (licence: Reply, fields: string[]) =>
  fields.map((field) => licence[field]).filter((part) => !isBlank(part)).join(' ');

/** What the record does not say under these names; what it says stays. Rows that hold nothing are passed over. */
function withMissing(licence: Reply, missing: Reply): Reply {
  const lists = Object.entries(licence).filter(([, value]) => Array.isArray(value))
    .map(([field, rows]) => [field, heldRows(rows)]);
  return { ...licence, ...Object.fromEntries(lists), ...Object.fromEntries(Object.entries(missing)
    .filter(([field, value]) => isBlank(licence[field]) && !isBlank(value))) };
}

/** A licence for the dynamic forms, also when it was made by hand: that record has other fields for the same things. */
export function forForms(licence: Reply): Reply {
  const hasStaff = isAny(licence, LICENCE_STAFF.flatMap((kind) => [menIn(kind), womenIn(kind)]));
  const { maleFmTotal, maleEmpTotal, femaleFmTotal, femaleEmpTotal } = PAGE_TOTALS;
  return withMissing(licence, {
    orgType: ORGANISATIONS.find(([byHand]) => byHand === String(licence['constType']))?.[1],
    aadharCardAvl: licence['aadharCardNo'] && '1',
    mngrMobile: licence['mngrMobileNo'],
    mngrEmail: licence['mngrMailId'],
    mngrFullAddr: joined(licence, ['mngrHouseName', 'mngrStreetName', 'mngrLandmarkName', 'mngrAreaName', 'mngrPincode']),
    ...(hasStaff ? {} : {
      // By hand, people are counted by age only: all of them are workers.
      empMaleOth: sumOf(licence, [...maleFmTotal, ...maleEmpTotal]),
      empFemaleOth: sumOf(licence, [...femaleFmTotal, ...femaleEmpTotal]),
    }),
  });
}

/** The same the other way round. */
export function forPage(licence: Reply): Reply {
  const staff = (nameOf: (kind: string) => string) => sumOf(licence, LICENCE_STAFF.map(nameOf));
  return withMissing(licence, {
    constType: ORGANISATIONS.find(([, inForms]) => inForms === String(licence['orgType']))?.[0],
    managerExist: licence['mngrName'] && '1',
    mngrMobileNo: licence['mngrMobile'],
    mngrMailId: licence['mngrEmail'],
    mngrHouseName: licence['mngrFullAddr'],
    ...(isAny(licence, Object.values(PAGE_TOTALS).flat()) ? {}
      : { atMaleEmp: staff(menIn) && String(staff(menIn)), atFemaleEmp: staff(womenIn) && String(staff(womenIn)) }),
  });
}

/** Gives rows that show a record's rows what those hold beyond their fields, so that it goes back to the server. */
export function keepRest(rows: FormGroup[], stored: unknown): void {
  heldRows<Reply>(stored).forEach((values, position) => Object.entries(values)
    .filter(([field, value]) => !isBlank(value) && rows[position] && !rows[position].controls[field])
    .forEach(([field, value]) => rows[position].addControl(field, new FormControl({ value, disabled: true }))));
}
