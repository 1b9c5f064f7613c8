import { FormGroup } from '@angular/forms';
import { compareDays, isFuture, parseDay } from '../../common/util/days';
import { isOn } from '../../common/util/values';
import { LICENCE_FEES } from '../../config/module/shops/licence.config';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';

/** The text of a key, with the words for its places. */
export type Say = (key: string, words?: unknown) => string;

/** The days from which a change holds, and the keys of their names. */
export const EFFECT_DAYS = {
  modEffectiveDate: 'MODIFICATION_EFFECTIVE_DATE', cancelEffectiveDate: 'NEWSHOPS_EST_CANCEL_DATE',
} as const;
export type EffectDay = keyof typeof EFFECT_DAYS;

export function feeOf(category: unknown): number {
  return LICENCE_FEES[String(category)]?.[1] ?? 0;
}

/** A change takes effect between the day on which the business began and today, both included. */
export function canTakeEffect(value: unknown, commencement: unknown): boolean {
  const [day, begin] = [parseDay(value), parseDay(commencement)];
  return !day || (!isFuture(day) && (!begin || compareDays(day, begin) >= 0));
}

export function effectFault(day: EffectDay, form: FormGroup, say: Say): Fault | undefined {
  const { [day]: value, commDate } = form.getRawValue() as Reply;
  const words = [EFFECT_DAYS[day], 'CURRENT_DATE', 'NEWSHOPS_EST_COMM_DATE'];
  return canTakeEffect(value, commDate) ? undefined
    : emptied(form, day, say('CANCEL_LIC_DATE_VALIDATION_MSG', words.map((word) => say(word))));
}

export function commencementFault(form: FormGroup, say: Say): Fault | undefined {
  const day = parseDay(form.controls['commDate'].value);
  return day && isFuture(day)
    ? emptied(form, 'commDate', say('LENGTH_MISSMATCH', [say('NEWSHOPS_EST_COMM_DATE')])) : undefined;
}

/** A day that can't be is emptied, so that it can't be sent. */
function emptied(form: FormGroup, field: string, message: string): Fault {
  form.controls[field].setValue('');
  return { field, message };
}

/** Whoever works at other places too answers for them. */
export function undertakingFault({ godownAvl, checkBox }: Reply): Fault | undefined {
  return isOn(godownAvl) && !isOn(checkBox) ? { field: 'checkBox', message: 'GODOWN_UNDERTAKING' } : undefined;
}
