import { Type } from '@angular/core';
import { Reply } from '../../services/common/http/backend';
import { OpenedForm } from '../open-form';
import { AnyPage, answerAll } from './try-record';

export const DAY = '2026-12-24';
export const KIRANKOT = '46';

/** A search of the home tile. */
export const tile = (appId: number, moduleId: number, typed: Reply) =>
  ({ search: { appId, moduleId, typed: { ulbCode: KIRANKOT, ...typed } } });
/** A search of a hand-written page, with the method that its button calls. */
export const byHand = (page: string | Type<unknown>, method: string, number: string, params?: Reply) =>
  ({ search: { page, params }, find: (search: Reply) => search[method]({ ulbCode: KIRANKOT, number }) });
/** A form of the home tile that looks the record up itself, once these are answered. */
export const tileWith = (appId: number, moduleId: number, answers: Reply) =>
  ({ search: { appId, moduleId, typed: {} }, lookUp: (opened: OpenedForm | AnyPage) => answerAll(opened, answers) });
/** The same of a hand-written form, with the method that the field calls. */
export const pageWith = (page: string, method: string, answers: Reply) => ({
  search: { page },
  lookUp: async (opened: OpenedForm | AnyPage) => {
    await answerAll(opened, answers);
    await (opened.page as Reply)[method]();
  },
});
