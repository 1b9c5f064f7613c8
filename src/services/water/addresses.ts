import { isOn } from '../../common/util/values';
import { Reply } from '../common/http/backend';

const PRESENT = 'present';

/** The fields of the present address; those of the permanent one are called the same without "present". */
export const PRESENT_ADDRESS = ['presentHouseName', 'presentStreetName', 'presentLandmarkName', 'presentAreaName',
  'presentCountryCode', 'presentStateCode', 'presentDistrictCode', 'presentCityCode', 'presentPincode'];

function permanent(field: string): string {
  return field.charAt(PRESENT.length).toLowerCase() + field.slice(PRESENT.length + 1);
}

/** A stored record may say that both addresses are one: that does not go out with an address that has changed since. */
export function outdatedMarks(record: Reply): Reply {
  const text = (field: string) => String(record[field] ?? '');
  const isOutdated = isOn(record['saveSameAsPerAdd'])
    && PRESENT_ADDRESS.some((field) => text(field) !== text(permanent(field)));
  return Object.fromEntries(Object.entries({ saveSameAsPerAdd: '0', saveSameAsPerAdd_boolean: false })
    .filter(([mark]) => isOutdated && mark in record));
}
