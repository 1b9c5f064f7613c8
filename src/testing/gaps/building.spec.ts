/*
 * Tries the renewal of a professional's licence by both roads, and of a developer's from the tile,
 * with a few gaps in every run.
 */
import { LicenceSearch } from '../../pages/building/licence-search.component';
import { byHand, tile } from './kinds';
import { tryGaps } from './try-record';

/**
 * The gap "pincode single" doesn't remove the field: it puts the first entry of the list where the
 * list was.
 */
const PROFESSIONAL = {
  answers: { termsAndConditions: '1', termsAndConditions_boolean: true }, keys: ['licenseRegistrationNo', 'licenseType'],
  ruled: /totalExperience/, gaps: ['firstName', 'pincode single'],
};

// What stands after the spread of PROFESSIONAL replaces its part: the form by hand gets no answers
// in advance, and the developer has a gap of its own.
tryGaps([
  { name: 'professional, from the tile', ...tile(64, 10, { applicationFor: 'ULB', licenseRegistrationNo: 'BL1' }), ...PROFESSIONAL },
  {
    name: 'professional, by hand', ...PROFESSIONAL, answers: {},
    ...byHand(LicenceSearch, 'onSearchClick', 'BL1', { heading: 'RENEW_LICENSE', applicationType: '2' }),
  },
  {
    name: 'developer, from the tile', ...tile(64, 10, { applicationFor: 'ULB', licenseRegistrationNo: 'BL4' }), ...PROFESSIONAL,
    gaps: ['natureOfFirm'],
  },
]);
