/*
 * Fills the pick lists of the building forms and finds a professional's name by licence number.
 * Zones and wards come either from the app's seed rows or, for a development authority, from
 * numbers added to the parent's code. The choice for zones lies in zonesOf, which the use
 * certificates share.
 */
import { placeRows } from '../../src/config/db/seed/places';
import { Fields, done } from '../answers';
import { Operations } from '../operation';

const VILLAGES = [['Amba', 'अंबा'], ['Bela', 'बेला'], ['Champa', 'चंपा']];
/** The cities of the home state; no villages are known elsewhere. */
const HOME_CITY = /^301/;

/** The licence types that count as each kind of professional. */
const TYPES: Record<string, string[]> = {
  architect: ['1300090', '1300091'], designer: ['1300092', '1300093', '1300094'],
  clerkOfWork: ['1300095', '1300096', '1300097'], developer: ['1300102'], fireProtConsultant: ['1300103'],
  partPlan: ['1300090', '1300091'],
};

/** The zones of a municipality or the wards of a zone, as the app's own lists have them. */
function placesUnder(parent: unknown, langId: unknown): Fields[] {
  // Codes are compared as text, so 201 and '201' match; without a language, 1 is taken.
  return placeRows()
    .filter(([, , under, list, , , language]) => list === 'CMN_GEOGRAPHIC_LOC_DTL'
      && String(under) === String(parent) && String(language) === String(langId ?? 1))
    .map(([, id, , , columnName]) => ({ columnId: String(id), columnName }));
}

/** A development authority has places of its own. */
function placesOfAuthority(parent: unknown, name: string): Fields[] {
  // The code grows by one digit: parent 1303801 gives 13038012 as 'Zone 2', then 13038011 as 'Zone
  // 1'.
  return [2, 1].map((n) => ({ columnId: `${parent as string}${n}`, columnName: `${name} ${n}` }));
}

export function zonesOf(ulbCode: unknown, authorityCode: unknown, langId: unknown): Fields[] {
  // A missing code becomes NaN and '-1' is negative, so both lead to the municipality's zones. The
  // reversal touches only the new list, not the seed rows.
  return Number(authorityCode) > 0 ? placesOfAuthority(authorityCode, 'Zone') : placesUnder(ulbCode, langId).reverse();
}

export const buildingLookUps: Operations = {
  handleGetZoneForUlb: ({ ulbCode, authorityCode, langId }) =>
    done({ zoneList: zonesOf(ulbCode, authorityCode, langId) }),

  getWardListByZoneForMobileApp: ({ ulbCode, zone, langId }) => done({
    wardList: String(ulbCode) === '201' && zone ? placesOfAuthority(zone, 'Ward') : placesUnder(zone, langId),
  }),

  // Ids are the city's code, a zero and the position from 1, so city 301 has 30101 to 30103.
  // Language 2 takes the second name of each pair.
  getVillageListForMobileApp: ({ talukaId, langId }) => done(HOME_CITY.test(String(talukaId)) ? {
    villageList: VILLAGES.map((names, i) => ({
      columnId: `${talukaId}0${i + 1}`, columnName: names[String(langId) === '2' ? 1 : 0],
    })),
  } : { message: 'No villages are known for this city' }),

  // An unknown number and a licence of the wrong type both give an empty answer, not a refusal.
  // Empty parts of the name are dropped, so no double spaces appear.
  handleGetErNameFromLicense: ({ type, licenseNumber, architectLicense }, { state }) => {
    const found = state.all('professional').get(String((type === 'partPlan' ? architectLicense : licenseNumber) ?? '').trim());
    return done(found && TYPES[String(type)]?.includes(String(found['licenseType'])) ? {
      erName: [found['firstName'], found['middleName'], found['lastName']].filter(Boolean).join(' '),
    } : {});
  },
};
