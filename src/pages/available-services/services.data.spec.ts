/*
 * Checks in both languages that the services shown before login bear the same names as the menu
 * tiles, so renaming one without the other fails here.
 */
import { DEPARTMENTS } from '../../config/db/dbscript';
import { menuRows } from '../../config/db/seed/menu';
import { LANG_EN_TRANS } from '../../config/localeconfig/lang-en';
import { LANG_VD_TRANS } from '../../config/localeconfig/lang-vd';
import { SERVICES } from './services.data';

it.each([[0, LANG_EN_TRANS], [1, LANG_VD_TRANS]])('services bear the names of the tiles (language %i)', (at, texts) => {
  const { LANG_ID, AVAILABLE_SERVICE } = SERVICES[at];
  // Seed rows are read by position: the table comes first, and index 2 holds the name to compare.
  const tiles = menuRows(DEPARTMENTS).filter((row) => row[0] === 'DYN_MODULE_MST' && String(row[8]) === LANG_ID && row[5] === 0)
    .map((row) => row[2]);
  const names = AVAILABLE_SERVICE.map((service) => service.MODULE_NAME);
  // Fire services have no tile yet.
  expect(names.filter((name) => name !== texts['FIRE_DETAILS']).sort()).toEqual([...tiles, texts['PROPERTY_TAX']].sort());
});
