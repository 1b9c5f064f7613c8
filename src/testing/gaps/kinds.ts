import { Type } from '@angular/core';
import { Reply } from '../../services/common/http/backend';

export const DAY = '2026-12-24';
export const KIRANKOT = '46';

/** A search of the home tile. */
export const tile = (appId: number, moduleId: number, typed: Reply) =>
  ({ search: { appId, moduleId, typed: { ulbCode: KIRANKOT, ...typed } } });
/** A search of a hand-written page, with the method that its button calls. */
export const byHand = (page: string | Type<unknown>, method: string, number: string, params?: Reply) =>
  ({ search: { page, params }, find: (search: Reply) => search[method]({ ulbCode: KIRANKOT, number }) });
