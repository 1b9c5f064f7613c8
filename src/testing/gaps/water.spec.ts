/*
 * Builds a table of water, society, drainage and plumber cases for tryGaps, each joining one way
 * to reach a record with the settings shared by its kind.
 */
import { byHand, tile } from './kinds';
import { tryGaps } from './try-record';

/**
 * The society and drainage cases spread this too but empty its gaps, so a field added there
 * reaches only the two water connection cases.
 */
const WATER = {
  answers: { closeType: '1500301', closeRemark: 'Moved' }, keys: ['waterConId', 'waterConNumber'],
  // Dues that nobody knows of are none.
  ruled: /propertyTax|plumberLicList/, gaps: ['zone', 'countryCode', 'ownerName', 'pincode', 'typeOfProperty'],
};
const PLUMBER = {
  keys: ['plumberLicId', 'licenseNumber'], ruled: /totalExp/,
  gaps: ['zone', 'dateOfBirth', 'renewDate'],
};

// Later properties win, so gaps: [] has to follow ...WATER; placed before it, the five fields
// listed there would come back.
tryGaps([
  { name: 'water connection, from the tile', ...tile(56, 7, { waterConNumber: 'WC1' }), ...WATER },
  { name: 'water connection, by hand', ...byHand('searchConnectionPage', 'onSearchClick', 'WC1', { Process: 'W', appType: 4 }), ...WATER },
  { name: 'society, from the tile', ...tile(56, 7, { waterConNumber: 'WC10' }), ...WATER, gaps: [] },
  { name: 'drainage connection, from the tile', ...tile(59, 7, { waterConNumber: 'DC1' }), ...WATER, gaps: [] },
  { name: 'plumber, from the tile', ...tile(51, 7, { licenseType: '1', waterConNumber: 'PL1' }), ...PLUMBER },
  { name: 'plumber, by hand', ...byHand('searchConnectionPage', 'onSearchClick', 'PL1', { Process: 'P', appType: 1 }), ...PLUMBER },
]);
