import { heldRows } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { isFilled, isSame } from '../../common/util/values';
import { OF_ONE_CHANGE, SHOWN_ROWS } from '../../config/module/shops/licence-forms.config';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { FAMILY, GODOWNS, MEMBERS, NATURES } from './licence-rows';
import { OptionsOf, employerName } from './people';
import { lackingInForms, lackingOnPage } from './twins';

const LISTS = [NATURES, MEMBERS, GODOWNS, FAMILY];
const DAYS = ['regDate', 'commDate', 'validFromDate', 'validToDate', 'paymentDate', 'createdDate', 'updatedDate'];

/** What the next change starts with: rows that hold nothing are passed over. */
function withoutEarlierChange(found: Reply, others: string[] = []): Reply {
  // Who has other premises has said so, whether that answer is kept or not.
  const godownAvl = !isFilled(found['godownAvl']) && heldRows(found[GODOWNS]).length ? { godownAvl: '1' } : {};
  return Object.fromEntries(Object.entries({ ...found, ...godownAvl })
    .filter(([field]) => !OF_ONE_CHANGE.includes(field) && !others.includes(field))
    .map(([field, value]) => [field, LISTS.includes(field) ? heldRows(value) : value]));
}

/** An intimation is only made in the forms. */
export const intimationForForms = withoutEarlierChange;

/** A licence for the dynamic forms, also when it was made or changed by hand. Addresses in one line name its places. */
export function forForms(found: Reply, optionsOf?: OptionsOf): Reply {
  const licence = withoutEarlierChange(found, SHOWN_ROWS);
  const { applName, applNameLast, aadharCardNo } = licence;
  const parts = String(applName ?? '').trim().split(/\s+/);
  return {
    ...licence, ...lackingInForms(licence, optionsOf),
    // By hand, the employer has one name.
    ...(isBlank(applNameLast) && parts.length > 1
      ? { applName: parts[0], applNameMid: parts.slice(1, -1).join(' '), applNameLast: parts.at(-1) } : {}),
    ...(isBlank(aadharCardNo) ? {} : { aadharCardAvl: '1' }),
  };
}

/** A licence for the page by hand, also when it was made or changed in the forms. */
export function forPage(found: Reply): Reply {
  const licence = withoutEarlierChange(found);
  const days = DAYS.map((field) => [field, asIsoDay(licence[field]) ?? licence[field]])
    .filter(([, day]) => !isBlank(day));
  return {
    ...licence, ...Object.fromEntries(days), ...lackingOnPage(licence),
    applName: employerName(licence), applNameMid: '', applNameLast: '',
  };
}

/** The forms keep the employer's name in parts: they stay as long as the whole name does. */
export function employerIn(values: Reply, found: Reply): Reply {
  const { applName, applNameMid = '', applNameLast = '' } = found;
  const hasParts = [applNameMid, applNameLast].some((part) => !isBlank(part));
  return hasParts && !isBlank(applName) && isSame(values['applName'], employerName(found))
    ? { applName, applNameMid, applNameLast } : hasParts ? { applNameMid: '', applNameLast: '' } : {};
}
