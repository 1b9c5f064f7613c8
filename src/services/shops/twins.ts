import { isFilled, isOn, isSame } from '../../common/util/values';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import {
  ADDRESS, AUTHORISED, EMPLOYER, MANAGER, OWNER, OptionsOf, SAME_AS, addressOf, copyOf, falseBoxes, holdersOf,
  isSamePerson, ownerFromEmployer, ownerOf,
} from './people';
import { AGES, LICENCE_STAFF, PAGE_TOTALS, licenceTotals, menIn, pageTotals, sumOf, womenIn } from './staff';

/*
 * The page by hand and the forms lead to one record, and call many things otherwise. Each table below says what the
 * other road has to find after a change on one.
 */

/** Fields that follow others. What they hold is said for a record in which these have changed already. */
interface Twins {
  fields: string[];
  sources: string[];
  hold: (licence: Reply, found: Reply, optionsOf?: OptionsOf) => unknown[];
  /** Whether a record says something in these fields: if not, it is worked out when it is read. */
  isSaid?: (licence: Reply) => boolean;
}

const renamed = (field: string, source: string): Twins => ({
  fields: [field], sources: [source], hold: (licence) => [licence[source]],
});
const flag = (value: unknown) => [value ? '1' : '0'];
const valuesOf = (licence: Reply, fields: string[]) => fields.map((field) => licence[field]);

/** The types of organisation: each road has a list of its own. */
const ORGANISATIONS = [
  ['1100001', '1100115'], ['1100006', '1100116'], ['1100005', '1100117'], ['1100002', '1100118'], ['1100003', '1100119'],
  ['1100004', '1100120'], ['1100151', '1100121'], ['1100152', '1100122'],
];

// --- people: by age on the page, by what they do in the forms ---

const ROLE_TOTALS = [...LICENCE_STAFF.map((kind) => `empTotal${kind}`), 'empTotalMale', 'empTotalFemale', 'empTotal'];

/** Men and women as one road counts them, and the fields that take all of them when they come from the other. */
interface People {
  men: string[];
  women: string[];
  all: [men: string, women: string];
}
const BY_AGE: People = {
  men: [...PAGE_TOTALS['maleFmTotal'], ...PAGE_TOTALS['maleEmpTotal']],
  women: [...PAGE_TOTALS['femaleFmTotal'], ...PAGE_TOTALS['femaleEmpTotal']],
  all: ['atMaleEmp', 'atFemaleEmp'],
};
/** By hand nobody says what people do: all of them are workers. */
const BY_ROLE: People = {
  men: LICENCE_STAFF.map(menIn), women: LICENCE_STAFF.map(womenIn), all: ['empMaleOth', 'empFemaleOth'],
};

/** The counts of one road after those of the other: they stay as long as they add up to the same. */
function recounted(licence: Reply, from: People, to: People): Reply {
  const people = [sumOf(licence, from.men), sumOf(licence, from.women)];
  const isTrue = [to.men, to.women].every((fields, i) => sumOf(licence, fields) === people[i]);
  return isTrue ? {} : Object.fromEntries([
    ...[...to.men, ...to.women].map((field) => [field, 0]), ...to.all.map((field, i) => [field, people[i] ?? '']),
  ]);
}

const counts = (from: People, to: People, fields: string[], totalsOf: (licence: Reply) => Reply): Twins => ({
  fields, sources: [...from.men, ...from.women],
  isSaid: (licence) => [...to.men, ...to.women].some((field) => Number(licence[field])),
  hold: (licence) => {
    const counted = { ...licence, ...recounted(licence, from, to) };
    return valuesOf({ ...counted, ...totalsOf(counted) }, fields);
  },
});

// --- the tables ---

const MANAGER_ADDRESS = ADDRESS.map((part) => `mngr${part}`);
const MANAGER_BY_HAND = ['mngrName', ...MANAGER_ADDRESS, 'mngrMobCountryCode', 'mngrMobileNo', 'mngrMailId'];
const POSTAL = ['HouseName', 'StreetName', 'LandmarkName', 'AreaName', 'DistCode', 'CityCode', 'Pincode'];
const fieldsOf = (whose: string) => POSTAL.map((part) => whose + part);

/** What the forms find after a change by hand. */
const IN_FORMS: Twins[] = [
  { fields: ['orgType'], sources: ['constType'],
    hold: ({ constType }) => [ORGANISATIONS.find(([byHand]) => isSame(byHand, constType))?.[1]] },
  renamed('ulbName', 'ulbCode'),
  renamed('ulbId', 'ulbCode'),
  { fields: ['aadharCardAvl'], sources: ['aadharCardNo'], hold: ({ aadharCardNo }) => flag(aadharCardNo) },
  { fields: ['authPerAadharNo', 'mngrAadharNo'], sources: ['aadharCardNo'],
    hold: (licence, { aadharCardNo }) => ['authPerAadharNo', 'mngrAadharNo'].map((field) =>
      (isBlank(licence['aadharCardNo']) && holdersOf(aadharCardNo, licence).includes(field) ? '' : licence[field])) },
  renamed('mngrMobile', 'mngrMobileNo'),
  renamed('mngrEmail', 'mngrMailId'),
  { fields: ['mngrFullAddr'], sources: ['managerExist', ...MANAGER_ADDRESS],
    hold: (licence, _, optionsOf) => [isSame(licence['managerExist'], 0) ? '' : addressOf('mngr', licence, optionsOf)] },
  { fields: ['mngrAadharNo'], sources: ['mngrName'],
    hold: ({ mngrName, mngrAadharNo }, found) => [isSamePerson(mngrName, found['mngrName']) ? mngrAadharNo : ''] },
  { fields: ['checkBoxMngrEmp'], sources: ['checkBoxMngr', ...MANAGER_BY_HAND, ...EMPLOYER],
    hold: ({ checkBoxMngr }) => flag(isOn(checkBoxMngr)) },
  // What a ticked box has copied there.
  { fields: fieldsOf('reg'), sources: fieldsOf('est'),
    hold: (licence) => valuesOf(licence, fieldsOf(isOn(licence['saveSameAsPerAdd']) ? 'est' : 'reg')) },
  ...['checkBoxAuth', 'checkBoxMngrEmp'].map((box): Twins => {
    const [fields] = SAME_AS[box];
    return {
      fields, sources: [...EMPLOYER, box],
      hold: (licence, _, optionsOf) => (isOn(licence[box])
        ? copyOf(box, licence, optionsOf).map((value, i) => value ?? licence[fields[i]]) : valuesOf(licence, fields)),
    };
  }),
  { fields: ['checkBoxMngrAuth'], sources: [...MANAGER, ...AUTHORISED],
    hold: (licence) => flag(isOn(licence['checkBoxMngrAuth'])
      && MANAGER.every((field, i) => isSame(licence[field], licence[AUTHORISED[i]]))) },
  { fields: OWNER, sources: [...EMPLOYER, 'estPropOnRent'],
    hold: (licence, found, optionsOf) => {
      const isNew = isFilled(found['estPropOnRent']) && !isSame(licence['estPropOnRent'], found['estPropOnRent']);
      const followed = isNew ? OWNER : ownerFromEmployer(found);
      return ownerOf(licence, optionsOf).map((value, i) => (followed.includes(OWNER[i]) ? value : licence[OWNER[i]]));
    } },
  counts(BY_AGE, BY_ROLE, [...BY_ROLE.men, ...BY_ROLE.women, ...ROLE_TOTALS], licenceTotals),
];

/** What the page by hand finds after a change in the forms. */
const ON_PAGE: Twins[] = [
  { fields: ['constType'], sources: ['orgType'],
    hold: ({ orgType }) => [ORGANISATIONS.find(([, inForms]) => isSame(inForms, orgType))?.[0]] },
  { fields: ['estZone', 'estWard'], sources: ['ulbCode'], hold: () => ['', ''] },
  { fields: ['applGender'], sources: ['applName'],
    hold: ({ applName, applGender }, found) => [isSamePerson(applName, found['applName']) ? applGender : ''] },
  { fields: ['managerExist'], sources: ['mngrName'], hold: ({ mngrName }) => flag(mngrName) },
  renamed('mngrMobileNo', 'mngrMobile'),
  renamed('mngrMailId', 'mngrEmail'),
  renamed('checkBoxMngr', 'checkBoxMngrEmp'),
  { fields: MANAGER_ADDRESS, sources: ['mngrFullAddr', 'checkBoxMngrEmp'],
    hold: (licence) => (isOn(licence['checkBoxMngrEmp']) ? valuesOf(licence, ADDRESS.map((part) => `appl${part}`))
      : [licence['mngrFullAddr'], ...MANAGER_ADDRESS.slice(1).map(() => '')]) },
  counts(BY_ROLE, BY_AGE, [...AGES, ...Object.keys(PAGE_TOTALS)], pageTotals),
];

// --- what to do with them ---

const isSaidIn = (licence: Reply, { fields, isSaid }: Twins) =>
  isSaid?.(licence) ?? fields.some((field) => !isBlank(licence[field]));
/** Nobody has said "no" where nothing stands. */
const plain = (value: unknown) => (isBlank(value) || isSame(value, 0) ? '' : String(value));

function follow(
  all: Twins[], record: Reply, found: Reply, isAsked: (twins: Twins, licence: Reply) => boolean, optionsOf?: OptionsOf,
): Reply {
  return all.reduce<Reply>((changed, twins) => {
    const licence = { ...record, ...changed };
    const held = isAsked(twins, licence) ? twins.hold(licence, found, optionsOf) : [];
    return { ...changed, ...Object.fromEntries(held.map((value, i) => [twins.fields[i], value])
      .filter(([, value]) => value !== undefined)) };
  }, {});
}

/** What a record lacks under the names of one road, though it says it under those of the other. */
const lacking = (all: Twins[], licence: Reply, optionsOf?: OptionsOf) => Object.fromEntries(Object.entries(
  follow(all, licence, {}, (twins, now) => !isSaidIn(now, twins), optionsOf)).filter(([, value]) => isFilled(value)));

/** What has to change under the names of the other road, because of what differs now. */
const changedIn = (all: Twins[], values: Reply, found: Reply, optionsOf?: OptionsOf) => asTexts(
  follow(all, { ...found, ...values }, found, (twins, now) => isSaidIn(found, twins)
    && twins.sources.some((field) => plain(now[field]) !== plain(found[field])), optionsOf));

/** Only the forms count with numbers. */
function asTexts(values: Reply): Reply {
  return Object.fromEntries(Object.entries(values)
    .map(([field, value]) => [field, typeof value === 'number' ? String(value) : value ?? '']));
}

export const lackingInForms = (licence: Reply, optionsOf?: OptionsOf) => lacking(IN_FORMS, licence, optionsOf);
export const lackingOnPage = (licence: Reply) => asTexts(lacking(ON_PAGE, licence));

/** After a change by hand: what the forms have to find. */
export function changedInForms(values: Reply, found: Reply, optionsOf?: OptionsOf): Reply {
  const others = Object.fromEntries(falseBoxes(found).map((box) => [box, '0']));
  const changed = changedIn(IN_FORMS, values, { ...found, ...others }, optionsOf);
  return { ...changed, ...marksBeside({ ...found, ...values, ...changed }, found, optionsOf) };
}

/** After a change in the forms: what the page by hand has to find. */
export const changedOnPage = (values: Reply, found: Reply) => changedIn(ON_PAGE, values, found);

/** The fields that the page by hand has for itself. */
export const ONLY_ON_PAGE = ON_PAGE.flatMap(({ fields }) => fields);

/** Beside a choice the forms keep its words ("estCategoryName"), and beside a box its tick: they go with it. */
function marksBeside(licence: Reply, found: Reply, optionsOf?: OptionsOf): Reply {
  const isStale = (field: string) => field in licence && !isSame(licence[field], found[field]);
  const besides = (mark: string) => Object.keys(found).filter((name) => name.endsWith(mark) && !isBlank(found[name]))
    .map((name) => name.slice(0, -mark.length)).filter(isStale);
  const nameOf = (field: string) =>
    optionsOf?.(field).find(({ dropdownId }) => isSame(dropdownId, licence[field]))?.dropdownValue ?? '';
  return Object.fromEntries([
    ...besides('Name').map((field) => [`${field}Name`, nameOf(field)]),
    ...besides('_boolean').map((field) => [`${field}_boolean`, String(isOn(licence[field]))]),
  ]);
}
