import { FormControl, FormGroup } from '@angular/forms';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { isSame } from '../../common/util/values';
import { heldRows } from '../../common/util/rows';
import { employerName } from './people';
import { LICENCE_STAFF, PAGE_TOTALS, menIn, sumOf, womenIn } from './shop-rules';

/** The types of organisation: the page by hand and the forms have lists of their own. */
const ORGANISATIONS = [
  ['1100001', '1100115'], ['1100006', '1100116'], ['1100002', '1100118'], ['1100003', '1100119'], ['1100004', '1100120'],
];

/** Men and women as one road counts them. */
type People = [men: string[], women: string[]];
const BY_AGE: People = [
  [...PAGE_TOTALS['maleFmTotal'], ...PAGE_TOTALS['maleEmpTotal']],
  [...PAGE_TOTALS['femaleFmTotal'], ...PAGE_TOTALS['femaleEmpTotal']],
];
const BY_ROLE: People = [LICENCE_STAFF.map(menIn), LICENCE_STAFF.map(womenIn)];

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
  const hasStaff = isAny(licence, BY_ROLE.flat());
  return withMissing(licence, {
    orgType: ORGANISATIONS.find(([byHand]) => byHand === String(licence['constType']))?.[1],
    aadharCardAvl: licence['aadharCardNo'] && '1',
    mngrMobile: licence['mngrMobileNo'],
    mngrEmail: licence['mngrMailId'],
    mngrFullAddr: joined(licence, ['mngrHouseName', 'mngrStreetName', 'mngrLandmarkName', 'mngrAreaName', 'mngrPincode']),
    ...(hasStaff ? {} : {
      // By hand, people are counted by age only: all of them are workers.
      empMaleOth: sumOf(licence, BY_AGE[0]), empFemaleOth: sumOf(licence, BY_AGE[1]),
    }),
  });
}

/** The other road's counts, where the record has some and they are no longer true: all stand under one name then. */
function recounted(values: Reply, from: People, found: Reply, to: People, names: [men: string, women: string]): Reply {
  const people = from.map((fields) => sumOf(values, fields));
  const isTrue = to.every((fields, i) => sumOf(found, fields) === people[i]);
  return isTrue || !isAny(found, to.flat()) ? {} : Object.fromEntries([
    ...to.flat().map((field) => [field, '0']), ...names.map((name, i) => [name, String(people[i])]),
  ]);
}

/** The renewal by hand counts people by age, and its fee hangs on them: they follow a change in the forms. */
export function agesFrom(values: Reply, found: Reply): Reply {
  return recounted(values, BY_ROLE, found, BY_AGE, ['atMaleEmp', 'atFemaleEmp']);
}

/** The same the other way round. */
export function rolesFrom(values: Reply, found: Reply): Reply {
  return recounted(values, BY_AGE, found, BY_ROLE, ['empMaleOth', 'empFemaleOth']);
}

/** The forms keep the employer's name in parts: they stay as long as the whole name does. */
export function employerIn(values: Reply, found: Reply): Reply {
  const { applName, applNameMid, applNameLast } = found;
  return isBlank(applNameLast) ? {} : isSame(values['applName'], employerName(found))
    ? { applName, applNameMid, applNameLast } : { applNameMid: '', applNameLast: '' };
}

/** A licence for the page by hand, also when it was made in the forms. */
export function forPage(licence: Reply): Reply {
  const [men, women] = BY_ROLE.map((fields) => sumOf(licence, fields));
  return withMissing({ ...licence, applName: employerName(licence) }, {
    constType: ORGANISATIONS.find(([, inForms]) => inForms === String(licence['orgType']))?.[0],
    managerExist: licence['mngrName'] && '1',
    mngrMobileNo: licence['mngrMobile'],
    mngrMailId: licence['mngrEmail'],
    mngrHouseName: licence['mngrFullAddr'],
    ...(isAny(licence, BY_AGE.flat()) ? {} : { atMaleEmp: men && String(men), atFemaleEmp: women && String(women) }),
  });
}

/** Gives rows that show a record's rows what those hold beyond their fields, so that it goes back to the server. */
export function keepRest(rows: FormGroup[], stored: unknown): void {
  heldRows<Reply>(stored).forEach((values, position) => Object.entries(values)
    .filter(([field, value]) => !isBlank(value) && rows[position] && !rows[position].controls[field])
    .forEach(([field, value]) => rows[position].addControl(field, new FormControl({ value, disabled: true }))));
}
