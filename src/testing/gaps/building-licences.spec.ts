/*
 * Tries the renewal and the surrender of building licences, each from the home tile and from a
 * hand-written search. Both roads look up the same licence number, so a gap can be compared
 * between them. Only the professional's renewal has gaps for the ordinary run; the rest wait for
 * GAPS.
 */
import { LicenceSearch } from '../../pages/building/licence-search.component';
import { DAY, byHand, tile } from './kinds';
import { RecordKind, tryGaps } from './try-record';

const AGREED = { termsAndConditions: '1', termsAndConditions_boolean: true };
/**
 * The experience figures are worked out, so a change in them counts neither as invented nor as
 * lost.
 */
const LICENCE = { keys: ['licenseRegistrationNo', 'licenseType'], ruled: /totalExperience|requiredExperience/, gaps: [] as string[] };
/**
 * The two surrender forms share these answers but not the type, which is 1 on the tile and
 * Surrender by hand.
 */
const SURRENDER = { cancellationRemarks: 'Retired', cancellationDate: DAY };

/** A search for a licence, on the road of the tile and on that of the older menus. */
const renewal = (name: string, licenseRegistrationNo: string): RecordKind[] => [
  { name: `${name}, from the tile`, ...tile(64, 10, { applicationFor: 'ULB', licenseRegistrationNo }), ...LICENCE, answers: AGREED },
  {
    name: `${name}, by hand`, ...LICENCE,
    ...byHand(LicenceSearch, 'onSearchClick', licenseRegistrationNo, { heading: 'RENEW_LICENSE', applicationType: '2' }),
  },
];

// The gaps are set after the spread, since LICENCE brings an empty list that would otherwise win.
tryGaps([
  ...renewal('professional', 'BL1').map((kind) => ({ ...kind, gaps: ['firstName', 'pincode single', 'bpmLicenseExperienceDtlsBean'] })),
  ...renewal('developer', 'BL4'),
  ...renewal('migrated professional', 'BL6'),
  { name: 'surrender of a licence, from the tile', ...tile(69, 10, { applicationFor: 'ULB', licenseRegistrationNo: 'BL1' }), ...LICENCE,
    answers: { cancellationType: '1', ...SURRENDER } },
  { name: 'surrender of a licence, by hand', ...byHand('SurrenderLicensesearchPage', 'onSearchClick', 'BL1'), ...LICENCE,
    answers: { cancellationType: 'Surrender', ...SURRENDER } },
]);
