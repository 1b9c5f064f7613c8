import { Type } from '@angular/core';
import { Reply } from '../../services/common/http/backend';
import { OpenedForm } from '../open-form';
import { AnyPage } from './try-record';

export const DAY = '2026-12-24';
export const KIRANKOT = '46';

/** A search of the home tile. */
export const tile = (appId: number, moduleId: number, typed: Reply) =>
  ({ search: { appId, moduleId, typed: { ulbCode: KIRANKOT, ...typed } } });
/** A search of a hand-written page, with the method that its button calls. */
export const byHand = (page: string | Type<unknown>, method: string, number: string, params?: Reply) =>
  ({ search: { page, params }, find: (search: Reply) => search[method]({ ulbCode: KIRANKOT, number }) });
/** A form of the home tile that looks the record up itself. */
export const tileWith = (appId: number, moduleId: number, field: string, number: string) => ({
  search: { appId, moduleId, typed: {} },
  lookUp: async (opened: OpenedForm | AnyPage) => {
    await (opened as OpenedForm).choose('ulbCode', KIRANKOT);
    await (opened as OpenedForm).type(field, number);
  },
});
/** The same of a hand-written form, with the method that the field calls. */
export const pageWith = (page: string, method: string, field: string, number: string) => ({
  search: { page },
  lookUp: async (opened: OpenedForm | AnyPage) => {
    await (opened as AnyPage).type('ulbCode', KIRANKOT);
    await (opened as AnyPage).type(field, number);
    await (opened.page as Reply)[method]();
  },
});
