/*
 * Tries the renewal of a fire certificate from the tile and by hand. Both look up FN1 in the same
 * municipality but pick it from the results by different calls. The form by hand also has its
 * checklist filled before it is sent.
 */
import { TestBed } from '@angular/core/testing';
import { Reply } from '../../services/common/http/backend';
import { cmnServices } from '../../services/common/services/services.service';
import { KIRANKOT } from './kinds';
import { tryGaps } from './try-record';

/**
 * The number of the certificate isn't typed here; find hands it over once the search has been
 * sent.
 */
const STATION = { appId: 38, moduleId: 6, typed: { ulbCode: KIRANKOT } };

tryGaps([
  {
    name: 'fire certificate, from the tile', search: STATION, keys: ['fireAckNo'], gaps: ['buildingCode'],
    ruled: /applicationDate/,
    // This returns nothing, so the form that is tried is the last page the call opened. Pages
    // opened by the search itself have been forgotten by then.
    find: async (search) => {
      TestBed.inject(cmnServices).setUlbCode(KIRANKOT);
      await search['dcs'].rules.processRenewSeachClick({ fireAckNo: 'FN1', hidden: { ulbCode: KIRANKOT, validTillDate: '2026-11-30' } });
    },
  },
  {
    name: 'fire certificate, by hand', search: { page: 'RenewFireNOCPage' }, keys: ['fireAckNo'], gaps: ['plotArea', 'buildingHeight'],
    ruled: /applicationDate/,
    find: async (search) => {
      search['form'].patchValue({ ulbCode: KIRANKOT });
      await search['onSearchClick']();
      await search['processStatusList']({ fireAckNo: 'FN1' });
    },
    // Every document on offer is marked as chosen before each attempt to submit, because send runs
    // again after a missing field has been answered.
    send: (form) => {
      form['checkListArray'] = form['lists'].selectedChkList.map(({ dropdownId }: Reply) => dropdownId);
      return form['onClickSubmit']();
    },
  },
]);
