import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import type { PageStack } from '../../../common/nav/page-stack';
import { REQUEST_IDENTIFIER } from '../../../config/common/common.config';
import { LogUtil } from '../../../common/util/log-util';
import { withLatinFigures } from '../../../common/validators/text-checks';
import { lastEntry } from '../../../common/validators/typed';
import { LoginResponse } from '../../../model/login/login-response';
import { Reply } from '../http/backend';
import type { AskOptions } from './ask';
import { noteSource } from './form-source';
import type { ResultRecord } from './reply';

/** What looking up needs of the common service. */
export interface LookUpHelp {
  ask(request: object, options?: AskOptions): Promise<ResultRecord | undefined>;
  getUlbCode(): string;
  setUlbCode(ulbCode: string): void;
  getUserDetails(): LoginResponse;
  tell(message: string): Promise<void>;
  translateKey(key: string, words?: unknown): string;
}

/** A name in what was found, or what to make of it. */
type Source = string | ((found: Reply) => unknown);
/** Fields of the form, each with its source. Fields that a form doesn't have are passed over. */
export type Fills = Record<string, Source>;

/** A number, code or choice that the server knows more about: which field it is, and what the answer fills. */
export interface LookUp {
  /** The field whose value is looked up. */
  key: string;
  /** Key of the text that names this field. */
  label: string;
  /** Name of the operation. */
  service: string;
  /** What the request says beside the municipality and who asks. */
  request: (value: string, fields: Reply) => Reply;
  /** The part of the reply that fills the form; without it, nothing was found. The whole reply, if not given. */
  found?: (reply: Reply) => Reply | undefined;
  /** Key of the text for an answer without words that found nothing. */
  nothingFound?: string;
  /** Fields that only this look-up fills: they are empty whenever its key has another value. */
  fills?: Fills;
  /** Fields that the citizen may change too: where they still hold what was found, it goes with the key. */
  offers?: Fills | ((found: Reply) => Reply);
  /** The field on which all this hangs, when it is not the key: a tenement only confirms an enrolment. */
  hangsOn?: string;
  /** Key of the text that says why what was found can't be accepted: the same as a refusal by the server. */
  refusal?: (found: Reply) => string | undefined;
  /** Key of the text that says why nothing can be filled; the form may be sent all the same. */
  unfit?: (found: Reply) => string | undefined;
  /** Key of the text that names the refused value, in the place of the server's words. */
  refusedAs?: string;
  /**
   * The server need not have anything for the value: a refusal fills nothing then, and the form goes. It is only said
   * where the citizen can change the value.
   */
  isOptional?: boolean;
  /** A refused value is taken out of its field. Otherwise it stays, and the form can't be sent with it. */
  emptiesRefused?: boolean;
  /** The server only checks the value: when no answer comes, the form may go, and nothing is said. */
  mayGoUnchecked?: boolean;
  /** Whether the form may go with a refused value, as its other fields stand: then the refusal is only said. */
  mayBeUnknown?: (fields: Reply) => boolean;
}

/**
 * What these operations know belongs to one municipality: without it, they would call every number unknown. So the
 * citizen is asked for it first, and the number is looked up once it is chosen.
 */
const LOCAL_REGISTERS = [
  'getPropertyTaxDtlsByTenementNo', 'getApplicantRegDetailsForRC', 'getCheckTenementNoForRCReg', 'getLicenseDetailsMap',
];

/** What is known of the value in a key field. */
interface Answered {
  /** The value to which the filled fields belong, and the municipality that was asked for it. */
  value?: string;
  ulbCode?: string;
  /** What the answer has offered, and what stood in those fields before it. */
  offered: Reply;
  before?: Reply;
  /** The question that brought nothing fit: that was said, and passing through the field says nothing new. */
  refused?: unknown[];
  /** The newest question: a late answer to an earlier one changes nothing. */
  question?: symbol;
  /** The value that has no answer, and the text that names the field. */
  lacking?: { value: string; label: string; mayBeUnknown?: LookUp['mayBeUnknown'] };
  /** While a question is open: gives what was found, once it is filled in. */
  open?: Promise<Reply | undefined>;
  /** Asks for the same field once more. */
  again?: () => Promise<unknown>;
  /** Nothing was asked yet: the municipality is missing. */
  awaitsUlb?: boolean;
}

const known = new WeakMap<AbstractControl, Answered>();

/** The server knows its numbers by Latin figures. */
const plain = (value: unknown) => withLatinFigures(String(value ?? '')).trim();

/**
 * Looks up what stands in the key field of a form, or of one row of it. When the key has changed, what hung on the
 * former one is emptied first. Gives what was found and filled; nothing when there is nothing new, or when it was said
 * what went wrong. Until a changed key has its answer, the checks refuse the form and name the field.
 */
export function runLookUp(
  common: LookUpHelp, lookUp: LookUp, group: FormGroup, page?: PageStack,
): Promise<Reply | undefined> {
  const state = stateOf(lookUp, group);
  const open = lookUpKey(common, lookUp, group, page).finally(() => {
    if (state.open === open) {
      state.open = undefined;
    }
  });
  state.open = open;
  return open;
}

async function lookUpKey(
  common: LookUpHelp, lookUp: LookUp, group: FormGroup, page?: PageStack,
): Promise<Reply | undefined> {
  const key = group.controls[lookUp.key];
  const value = plain(key?.value);
  const ulbCode = common.getUlbCode();
  const state = stateOf(lookUp, group);
  const asked = [value, ulbCode, lastEntry(key)];
  const isKnown = !state.refused && value === state.value && [undefined, ulbCode].includes(state.ulbCode);
  if (!key || isKnown || state.refused?.every((part, i) => part === asked[i])) {
    return undefined;
  }
  if (typeof key.value === 'string' && key.value !== value) {
    key.setValue(value);
  }
  const question = begin(lookUp, group, state, value);
  state.again = () => runLookUp(common, lookUp, group, page);
  if (!value) {
    return undefined;
  }
  if (!ulbCode && LOCAL_REGISTERS.includes(lookUp.service)) {
    state.awaitsUlb = true;
    void common.tell(common.translateKey('SELECT_MSG', [common.translateKey('ULB_NAME')]));
    return undefined;
  }
  const { langId, userId } = common.getUserDetails();
  const answer = await common.ask({
    serviceName: lookUp.service, ulbCode, langId, userId, requestIdentifire: REQUEST_IDENTIFIER, receivedFrom: '3',
    ...lookUp.request(value, group.getRawValue()),
  }, { page, refusals: true, quiet: lookUp.mayGoUnchecked });
  // A form may also have changed its key itself: the answer is not for what stands there now.
  if (state.question !== question || plain(key.value) !== value) {
    return undefined;
  }
  const { found, refusal, unfit } = judge(lookUp, key, answer);
  if (found && !refusal) {
    Object.assign(state, { value, ulbCode, lacking: undefined, refused: unfit ? asked : undefined });
  } else if (refusal && lookUp.emptiesRefused && !lookUp.mayBeUnknown?.(group.getRawValue())) {
    key.setValue('');
    Object.assign(state, { value: '', lacking: undefined });
  } else if (refusal && state.lacking) {
    state.lacking.mayBeUnknown = lookUp.mayBeUnknown;
    state.refused = asked;
  }
  if (refusal || unfit) {
    const ownWords = refusal && lookUp.refusedAs;
    void common.tell(ownWords ? common.translateKey(ownWords, [value]) : (refusal || unfit)!);
  } else if (found) {
    fill(lookUp, group, found);
    return found;
  }
  return undefined;
}

/**
 * The form is for another municipality now: it may know nothing of a number, or something else. So every answer that
 * hangs on the former one is asked for again. False when there was none.
 */
export async function askAgain(common: LookUpHelp, form: AbstractControl, ulbCode: unknown): Promise<boolean> {
  const stale = answersIn(form).filter((state) => (state.awaitsUlb && ulbCode)
    || (state.value && ![undefined, String(ulbCode)].includes(state.ulbCode)));
  if (stale.length) {
    common.setUlbCode(String(ulbCode));
  }
  for (const state of stale) {
    await state.again?.();
  }
  return stale.length > 0;
}

/**
 * Settles when the server has answered all that it was asked about a form: true when nothing had to be said of it.
 * Nothing when no question is open.
 */
export function openQuestions(form: FormGroup): Promise<boolean> | undefined {
  const open = answersIn(form).flatMap((state) => state.open ?? []);
  return open.length ? Promise.all(open).then((found) => found.every(Boolean)) : undefined;
}

function answersIn(control: AbstractControl): Answered[] {
  return control instanceof FormGroup || control instanceof FormArray
    ? Object.values(control.controls as AbstractControl[]).flatMap(answersIn) : [known.get(control) ?? []].flat();
}

/** The key has changed: what hung on it goes, and until there is an answer the form lacks one. */
function begin(lookUp: LookUp, group: FormGroup, state: Answered, value: string): symbol {
  // Nobody has touched the key since the record came: what stands there stays, whatever the answer.
  const isStored = group.controls[lookUp.key].pristine && state.value === undefined;
  if (!isStored) {
    empty(lookUp, group, state);
  }
  const question = Symbol();
  Object.assign(state, {
    question, open: undefined, awaitsUlb: false, refused: undefined,
    lacking: value && !isStored ? { value, label: lookUp.label } : undefined,
  });
  return question;
}

/** What an answer has found, or why that can't be taken. A lost answer says nothing of either. */
function judge(
  lookUp: LookUp, key: AbstractControl, answer?: ResultRecord,
): { found?: Reply; refusal?: string; unfit?: string } {
  if (!answer) {
    return lookUp.mayGoUnchecked ? { found: {} } : {};
  }
  const found = answer.result === '1' ? foundIn(lookUp, answer.resultObj) : undefined;
  if (found) {
    return { found, refusal: lookUp.refusal?.(found), unfit: lookUp.unfit?.(found) };
  }
  const refusal = answer.errorMsg || lookUp.nothingFound || 'ERROR_WHILE_PROCESS';
  return lookUp.isOptional ? { found: {}, unfit: key.enabled ? refusal : undefined } : { refusal };
}

/** A reply in another shape than it should have has found nothing. */
function foundIn({ found, service }: LookUp, reply: Reply): Reply | undefined {
  try {
    return found ? found(reply) : reply;
  } catch (error) {
    LogUtil.error(`${service} could not be read`, error);
    return undefined;
  }
}

/** The form has set its key field itself: what an answer brought for the former value goes, and nothing is asked. */
export function forgetLookUp(lookUp: LookUp, group: FormGroup): void {
  begin(lookUp, group, stateOf(lookUp, group), '');
}

/** What stands in a form that was filled from a record belongs to the key that stands there. */
export function keepLookedUp(lookUp: LookUp, group: FormGroup): void {
  known.set(group.controls[lookUp.key], { value: plain(group.controls[lookUp.key].value), offered: {} });
}

/** Key of the text that names a field whose value still lacks its answer. */
export function lacksAnswer(control: AbstractControl): string | undefined {
  const lacking = known.get(control)?.lacking;
  return lacking && lacking.value === plain(control.value) && !lacking.mayBeUnknown?.(control.parent!.getRawValue())
    ? lacking.label : undefined;
}

/** Whether the answer for what stands in the field has come. */
export function isLookedUp(control: AbstractControl): boolean {
  return known.get(control)?.value === plain(control.value);
}

/** Whether the answer has come and says nothing for this field. */
export function isLeftOpen(key: AbstractControl, field: string): boolean {
  return isLookedUp(key) && !!plain(key.value) && !plain(known.get(key)?.offered[field]);
}

/** What was found may have been written over since: the next question asks for the same value again. */
export function forgetAnswer(control: AbstractControl): void {
  Object.assign(known.get(control) ?? {}, { value: undefined, refused: undefined });
}

/** Whether the question has ended without an answer that the form can use. */
export function failedLookUp(control: AbstractControl): boolean {
  return !known.get(control)?.open && !!lacksAnswer(control);
}

function stateOf({ key, fills, offers }: LookUp, group: FormGroup): Answered {
  const control = group.controls[key];
  let state = control && known.get(control);
  if (!state) {
    // A record that was stored with what was looked up then needs no question now.
    const isStored = control?.pristine && Object.keys({ ...fills, ...offers })
      .some((field) => field !== key && plain(group.controls[field]?.value));
    state = { value: isStored ? plain(control.value) : undefined, offered: {} };
    if (control) {
      known.set(control, state);
    }
  }
  return state;
}

function empty({ fills = {}, hangsOn }: LookUp, group: FormGroup, state: Answered): void {
  takeBack(group, state);
  if (!hangsOn) {
    Object.keys(fills).filter((field) => plain(group.controls[field]?.value))
      .forEach((field) => group.controls[field].setValue(''));
  }
}

/**
 * Where a field still holds what was found, it gets back what stood there before. If it is a key itself, what hangs on
 * it goes too.
 */
function takeBack(group: FormGroup, state: Answered = { offered: {} }): void {
  const { offered, before = {} } = state;
  Object.assign(state, { value: undefined, offered: {}, before: undefined });
  const others = answersIn(group);
  // Nobody who chooses the same zone by hand gets the ward of the former answer with it.
  noteSource(group, Object.fromEntries(Object.keys(offered).map((field) => [field, before[field]])));
  Object.keys(offered).forEach((field) => {
    // What covers it now must not bring it back later.
    others.filter((other) => other.before?.[field] === offered[field])
      .forEach((other) => (other.before![field] = before[field]));
    const control = group.controls[field];
    if (plain(control?.value) && control.value === offered[field]) {
      control.setValue(before[field] || '');
      if (plain(before[field]) !== plain(offered[field])) {
        takeBack(group, known.get(control));
      }
    }
  });
}

function fill(lookUp: LookUp, group: FormGroup, found: Reply): void {
  const { fills = {}, offers = {}, hangsOn = lookUp.key } = lookUp;
  const values = { ...(typeof offers === 'function' ? offers(found) : valuesOf(offers, found)), ...valuesOf(fills, found) };
  // A plain yes takes nothing away.
  if (!Object.values(values).some(plain)) {
    return;
  }
  // What was asked about is known, also where the answer does not repeat it.
  const isAsked = (field: string) => [hangsOn, lookUp.key].includes(field);
  const fields = Object.keys(values)
    .filter((field) => group.controls[field] && (!isAsked(field) || plain(values[field])));
  const owner = group.controls[hangsOn];
  const former = owner && known.get(owner);
  // A key that comes with an answer is answered by it, and what hung on the former one goes.
  fields.filter((field) => !isAsked(field) && plain(group.controls[field].value) !== plain(values[field]))
    .forEach((field) => takeBack(group, known.get(group.controls[field])));
  // A second answer for the same owner covers the first one, not what stood there before both.
  const before = Object.fromEntries(fields.map((field) => [field, group.controls[field].value]).map(([field, value]) =>
    [field, former && field in former.offered && former.offered[field] === value ? former.before?.[field] : value]));
  noteSource(group, { ...found, ...values });
  fields.forEach((field) => {
    group.controls[field].setValue(values[field] ?? '');
    const state = known.get(group.controls[field]);
    if (state) {
      Object.assign(state, {
        value: plain(values[field]), lacking: undefined, refused: undefined, question: undefined, open: undefined,
      });
    }
  });
  if (owner) {
    known.set(owner, Object.assign(known.get(owner) ?? {}, {
      value: plain(owner.value),
      before,
      offered: Object.fromEntries(fields.filter((field) => field !== hangsOn)
        .map((field) => [field, group.controls[field].value])),
    }));
  }
}

/** What an answer has for each field. */
export function valuesOf(fills: Fills, found: Reply): Reply {
  return Object.fromEntries(Object.entries(fills)
    .map(([field, source]) => [field, typeof source === 'string' ? found[source] : source(found)]));
}
