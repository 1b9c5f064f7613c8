import { TestBed } from '@angular/core/testing';
import { cmnServices } from '../../services/common/services/services.service';
import { KIRANKOT } from './kinds';
import { tryGaps } from './try-record';

const STATION = { appId: 38, moduleId: 6, typed: { ulbCode: KIRANKOT } };

tryGaps([
  {
    name: 'fire certificate, from the tile', search: STATION, keys: ['fireAckNo'], gaps: ['buildingCode'],
    ruled: /applicationDate/,
    find: async (search) => {
      TestBed.inject(cmnServices).setUlbCode(KIRANKOT);
      await search['dcs'].rules.processRenewSeachClick({ fireAckNo: 'FN1', hidden: { ulbCode: KIRANKOT, validTillDate: '2026-11-30' } });
    },
  },
]);
