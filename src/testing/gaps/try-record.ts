import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { AbstractControl, FormArray, FormGroup, Validators } from '@angular/forms';
import { Refusal } from '../../../sandbox/answers';
import { operations } from '../../../sandbox/operations';
import { State } from '../../../sandbox/state';
import { pageRegistry } from '../../app/page-registry';
import { LogUtil } from '../../common/util/log-util';
import { isOn, isSame } from '../../common/util/values';
import { ChecklistPage } from '../../pages/common/checklist/checklist.page';
import { Reply } from '../../services/common/http/backend';
import { cmnServices } from '../../services/common/services/services.service';
import { MemorySqlite } from '../memory-database';
import { OpenedForm, OpenedPage, openForm, openPage } from '../open-form';

/** A kind of record, and how a citizen comes to the form that shows it. */
export interface RecordKind {
  name: string;
  /** The search: an application of the home tile, or a hand-written page. */
  search: { appId: number; moduleId: number; typed: Reply } | { page: string | Type<unknown>; params?: Reply };
  /** Finds the record. Gives the page that opens, when the search does not open it itself; "here" when none does. */
  find?: (page: Reply) => unknown;
  /** Or the form itself looks the record up, when the citizen has done this. */
  lookUp?: (opened: OpenedForm | AnyPage) => Promise<unknown>;
  /** What today's application needs beside the record. */
  answers?: Reply;
  /** How pages go out that are sent otherwise than forms. */
  send?: (page: Reply) => unknown;
  /** What the citizen is told of a record that only the office behind it can complete. */
  lack?: RegExp;
  /** Fields by which the server knows the record: without them there is none. */
  keys: string[];
  /** Fields that a rule fills or works out, whatever the record says. */
  ruled?: RegExp;
  /** Gaps that every test run tries; the others are tried by `npm run gaps`. */
  gaps: string[];
}

export type AnyPage = OpenedPage<{ form: FormGroup }>;

/** What a form made of a record. */
interface Outcome {
  replies: Reply[];
  /** Fields that have to be filled. */
  needed: string[];
  /** Those that nobody sees: a form of the home tile fills them by itself. */
  hidden: string[];
  said: string;
  shown: Record<string, string>;
  sent: Record<string, string>;
  faults: string[];
}

/** Who is logged in: nothing of this citizen belongs into somebody else's record. */
const CALLER = {
  userId: '9', userName: '9777777777', fullName: 'Zubin Caller', mobileNo: '9777777777', emailId: 'zubin@example.com',
  ulbCode: '47',
};
const PROFILE = {
  fname: 'Zubin', lname: 'Caller', mobileNo: CALLER.mobileNo, emailId: CALLER.emailId, ulbCode: CALLER.ulbCode, notification: 'Y',
};
const TRIES = 12;
/** Lists that come with a record are the office's: without them, nobody can choose. */
const OFFERS = /^columnId$|List\b/;
/** Names of what was chosen follow the choice; a row that is new has an id that says so. */
const ALWAYS_RULED = /(Name|Old|Id|_boolean|changesMade)$/;

/** All names in a reply, with those of lists that hold something. */
export function fieldsIn(value: unknown, found = new Map<string, boolean>()): Map<string, boolean> {
  if (typeof value === 'object' && value) {
    Object.entries(value).forEach(([field, held]) => {
      if (!Array.isArray(value) && !/^(\d+|Result|ajaxKey)$/.test(field)) {
        found.set(field, !!found.get(field) || (Array.isArray(held) && held.length > 0));
      }
      fieldsIn(held, found);
    });
  }
  return found;
}

/** The part of a reply that is left out, wherever it stands. */
function partsOf(value: unknown, part: string): unknown[] {
  return typeof value !== 'object' || !value ? [] : Object.entries(value).flatMap(([name, held]) =>
    (name === part ? [held] : partsOf(held, part)));
}

const SINGLE = ' single';

/** The reply without one of its fields, or with the first entry of a list in the place of the list. */
function withGap(value: unknown, gap: string): unknown {
  const isSingle = gap.endsWith(SINGLE);
  const field = gap.replace(SINGLE, '');
  if (typeof value !== 'object' || !value) {
    return value;
  }
  return Array.isArray(value) ? value.map((one) => withGap(one, gap)) : Object.fromEntries(Object.entries(value)
    .filter(([name]) => isSingle || name !== field)
    .map(([name, held]) => [name, withGap(name === field && Array.isArray(held) ? held[0] : held, gap)]));
}

function flat(value: unknown, path = '', found: Record<string, string> = {}): Record<string, string> {
  if (typeof value === 'object' && value) {
    Object.entries(value).forEach(([name, held]) => flat(held, path ? `${path}.${name}` : name, found));
  } else if (/^["{[]/.test(String(value))) {
    // Some records travel as a text.
    flat(JSON.parse(String(value)), path, found);
  } else {
    found[path] = String(value ?? '');
  }
  return found;
}

/** Opens the form of a record, answers what it asks for as the whole record does, and sends it. */
export async function tryRecord(kind: RecordKind, gap = '', whole?: Outcome): Promise<Outcome> {
  TestBed.resetTestingModule();
  MemorySqlite.closeAll();
  // Calls that are remembered keep their pages alive.
  vi.clearAllMocks();
  const logged = vi.spyOn(LogUtil, 'error');
  vi.spyOn(ChecklistPage.prototype, 'missing').mockReturnValue(undefined);
  const outcome: Outcome = { replies: [], said: '', needed: [], hidden: [], shown: {}, sent: {}, faults: [] };
  const state = new State();
  const citizen = state.addCitizen(CALLER.userName, PROFILE, {});
  // Certificates are shown to their owners alone.
  state.all('fireCertificate').forEach((one) => (one['owner'] = CALLER.userName));
  let isSearching = true;
  const answers = new Proxy({}, { get: (_, name: string) => (request: Reply) => {
    try {
      const reply = JSON.parse(JSON.stringify(operations[name](request, { state, citizen }))) as Reply;
      outcome.replies.push(...(isSearching ? [reply] : []));
      return isSearching && gap ? withGap(reply, gap) : reply;
    } catch (error) {
      if (error instanceof Refusal) {
        // No files are attached here.
        const isFault = /save/i.test(name) && !error.message.includes('documents');
        outcome.faults.push(...(isFault ? [`${name} is refused: ${error.message}`] : []));
        return { Result: '-1', errorMsg: error.message };
      }
      throw error;
    }
  } });

  try {
    const opened = await openRecord(kind, answers);
    isSearching = false;
    if (opened) {
      await complete(opened, kind, outcome, whole);
      outcome.faults.push(...logged.mock.calls.map((call) => `error: ${call.join(' ')}`));
    }
  } catch (error) {
    if (!(error instanceof NotOffered)) {
      throw error;
    }
    outcome.faults.push(...(OFFERS.test(gap) ? [] : [error.message]));
  }
  return outcome;
}

async function complete(
  opened: OpenedForm | AnyPage, kind: RecordKind, outcome: Outcome, whole?: Outcome,
): Promise<void> {
  const form = formOf(opened);
  outcome.shown = flat(form.getRawValue());
  outcome.needed = Object.entries(form.controls)
    .filter(([, control]) => control.hasValidator(Validators.required)).map(([name]) => name);
  const records = opened instanceof OpenedForm ? opened.page.kelmoraGroup.flat() : [];
  outcome.hidden = records.filter(({ isHidden }) => isOn(isHidden)).map(({ controlKey }) => controlKey!);
  await answerAll(opened, kind.answers);
  const asked = opened.requests.length;
  await send(opened, kind, outcome, whole);
  const saves = opened.requests.slice(asked).filter(({ serviceName }) => /save|process/i.test(String(serviceName)));
  outcome.sent = flat(saves.at(-1) ?? {});
  outcome.said = String(opened.told.at(-1)).replace(/\d{4,}/g, '#');
}

/** The form with the record. Nothing when the citizen was told that there is none. */
async function openRecord(kind: RecordKind, answers: Reply): Promise<OpenedForm | AnyPage | undefined> {
  const { search, find, lookUp } = kind;
  const opened = await openFirst(search, answers);
  if (lookUp) {
    await lookUp(opened);
    return opened.told.length ? undefined : opened;
  }
  if ('appId' in search) {
    await opened.submit();
    await opened.settle();
  }
  if (find) {
    opened.pages.length = 0;
  }
  const next = await find?.(opened.page);
  if (next === 'here') {
    return opened.told.length ? undefined : opened;
  }
  if (!next) {
    await opened.settle();
  }
  const [page, params] = (next ?? opened.pages.at(-1) ?? []) as [string | Type<unknown>, Reply];
  if (page && page !== 'back') {
    const drawn = TestBed.createComponent(await pageType(page) as Type<never>);
    Object.assign(drawn.componentInstance, params);
    if (opened.told.length) {
      vi.mocked(LogUtil.error).mockClear();
      opened.told.length = 0;
    }
    await opened.show(drawn);
  }
  const isOpen = page && page !== 'back' && opened.pages.at(-1)?.[0] !== 'back';
  expect(isOpen || opened.told.length, 'no form opens, and nobody says why').toBeTruthy();
  return isOpen ? opened : undefined;
}

async function openFirst(search: RecordKind['search'], answers: Reply): Promise<OpenedForm | AnyPage> {
  if ('page' in search) {
    const type = await pageType(search.page) as Type<{ form: FormGroup }>;
    return openPage(type, { answers, citizen: CALLER, params: search.params });
  }
  const opened = await openForm(search.appId, { answers, citizen: CALLER, moduleId: search.moduleId });
  opened.form.patchValue(search.typed);
  return opened;
}

const pageType = async (page: string | Type<unknown>) => (typeof page === 'string' ? pageRegistry.load(page) : page);

/** Some pages call it otherwise, or have none. */
function formOf({ page }: OpenedForm | AnyPage): FormGroup {
  return page.form ?? Object.values(page).find((one) => one instanceof FormGroup) ?? new FormGroup({});
}

export async function answerAll(opened: OpenedForm | AnyPage, answers: Reply = {}): Promise<void> {
  for (const [name, value] of Object.entries(answers)) {
    await answer(opened, name, value);
  }
}

/** The part of a form in which a field stands: some have one for each slide. */
function groupWith(opened: OpenedForm | AnyPage, field: string): FormGroup {
  const form = formOf(opened);
  const parts = Object.values(form.controls).filter((part) => part instanceof FormGroup);
  return form.controls[field] ? form : parts.find((part) => part.controls[field]) ?? form;
}

/** The fields of a form by hand that is drawn from tables alone. */
const tableOf = ({ page }: OpenedForm | AnyPage) => (page as unknown as Reply)['allFields'] as Reply[] | undefined;

class NotOffered extends Error {}

/** Fills a field as the citizen does, also one of a row: "rows/0/name". From a list, only what it offers is chosen. */
async function answer(opened: OpenedForm | AnyPage, name: string, value: unknown): Promise<void> {
  const [field, position, inRow] = name.split('/');
  const key = inRow ?? field;
  let isOffered: boolean | undefined;
  if (opened instanceof OpenedForm) {
    const place = inRow ? { addrowKey: field, position: Number(position) } : undefined;
    const record = opened.page.getControlDetails(key, inRow && field);
    const isList = record?.controlType === 'dropdown';
    isOffered = !isList || record.dropDown.some(({ dropdownId }) => isSame(dropdownId, value));
    await opened[isList ? 'choose' : 'type'](key, value, place);
  } else {
    const row = inRow ? (formOf(opened).controls[field] as FormArray<FormGroup>).at(Number(position)) : undefined;
    const group = row ?? groupWith(opened, field);
    // Looking for a list draws all slides, which takes long in the longest forms: their tables say what is none.
    const isNone = typeof value === 'boolean'
      || tableOf(opened)?.some((one) => one['name'] === key && one['kind'] !== 'list');
    isOffered = isNone ? undefined : await opened.choose(key, value, group);
    if (isOffered === undefined) {
      await opened.type(key, value, group);
    }
  }
  if (isOffered === false) {
    throw new NotOffered(`the list of ${name} does not offer "${String(value)}"`);
  }
}

/** What the citizen can write in the first row of a list, so that it holds what the whole record has there. */
function gapsInRow(list: FormArray<FormGroup>, name: string, shown: Record<string, string>): [string, string][] {
  return Object.entries(list.at(0).controls)
    .map(([field, control]) => ({ field, control, text: shown[`${name}.0.${field}`] }))
    .filter(({ control, text }) => control.enabled && text && !isSame(control.value, text))
    .map(({ field, text }) => [`${name}/0/${field}`, text]);
}

/** What a form still asks for must be open, and take what the whole record has. */
async function send(opened: OpenedForm | AnyPage, kind: RecordKind, outcome: Outcome, whole?: Outcome): Promise<void> {
  const page = opened.page as unknown as Reply;
  let missing = '' as string;
  const listen = (owner: Reply, method: string, faultIn: (given?: Reply, result?: Reply) => Reply | undefined) => {
    const own = owner[method]?.bind(owner);
    owner[method] = own && ((given?: Reply, ...more: unknown[]) => {
      const result = own(given, ...more);
      missing = faultIn(given, result)?.['field'] ?? missing;
      return result;
    });
  };
  listen(page, 'accepts', (fault) => fault);
  listen(TestBed.inject(cmnServices), 'check', (_, fault) => fault);
  const asked = new Set<string>();
  for (let tries = TRIES; tries; tries--) {
    missing = '';
    await (kind.send ? kind.send(page) : opened.submit());
    await opened.settle();
    const name = missing;
    if (!name) {
      return;
    }
    const [field] = name.split('/');
    const control = groupWith(opened, field)
      .get(name.split('/').filter(Boolean).join('.')) as AbstractControl | null;
    const record = tableOf(opened)?.find((one) => one['name'] === field);
    const isOfOffice = !!record && !!page['isFromRecord']?.(record);
    if (isOfOffice && opened.told.some((words) => kind.lack?.test(words))) {
      return;
    }
    const isClosed = isOfOffice || control?.disabled || String(page['getControlDetails']?.(name)?.isEnabled) === '0';
    const shown = whole?.shown ?? {};
    const path = name.replaceAll('/', '.');
    const inPart = Object.keys(shown).find((one) => one.endsWith(`.${path}`)) ?? '';
    const value = kind.answers?.[name] ?? shown[path] ?? shown[inPart];
    const gaps: [string, string][] = control instanceof FormArray ? gapsInRow(control, name, shown) : [[name, value]];
    if (isClosed || asked.has(name)) {
      outcome.faults.push(`asks for ${name}, which ${isClosed ? 'is closed' : 'takes no answer'}`);
    }
    if (!gaps[0]?.[1] && !whole) {
      outcome.faults.push(`needs an answer for ${name}`);
    }
    if (!gaps[0]?.[1] || asked.has(name)) {
      return;
    }
    asked.add(name);
    for (const [one, text] of gaps) {
      await answer(opened, one, /^\d{4}-\d\d-\d\dT/.test(text) ? text.slice(0, 10) : text);
    }
  }
}

/** What goes wrong when the server leaves out one field: nothing may take its place, and it can be written. */
async function faultsOf(kind: RecordKind, gap: string, whole: Outcome): Promise<string[]> {
  const found = await tryRecord(kind, gap, whole);
  if (!found.said) {
    // The search has said that there is no such record.
    return found.faults;
  }
  const isRuled = (path: string) => ALWAYS_RULED.test(path) || kind.ruled?.test(path);
  const [field, isSingle] = [gap.replace(SINGLE, ''), gap.endsWith(SINGLE)];
  const nameOf = (path: string) => path.split('.').filter((part) => !/^\d+$/.test(part)).at(-1)!;
  const says = (path: string, value: string) => `${nameOf(path)} ${value}`;
  const said = new Set(Object.entries(flat(whole.replies)).map(([path, value]) => says(path, value)));
  /** What the rest of the record says is not invented, wherever it stands. */
  const isInRecord = (path: string, value: string) =>
    (isSingle || nameOf(path) !== field) && said.has(says(path, value));
  const invented = (now: Record<string, string>, before: Record<string, string>) => Object.entries(now)
    .filter(([path, value]) => value && !isRuled(path) && value !== before[path] && !isInRecord(path, value)
      && !found.hidden.includes(nameOf(path)))
    .map(([path, value]) => `${path} is ${value}`);
  // In the place of a list without rows stands a new one.
  const shown = Object.fromEntries(Object.entries(found.shown).filter(([path]) => !path.startsWith(`${field}.`)));
  const left = partsOf(whole.replies, field);
  const [names, values] = [[...fieldsIn(left).keys()], Object.values(flat(left))];
  // A form may call the field otherwise.
  const isGap = (path: string, name = path.split('.').at(-1)!) => path.includes(field) || names.includes(name)
    || (values.includes(whole.sent[path]) && !whole.needed.includes(name));
  const lost = Object.keys(whole.sent)
    .filter((path) => whole.sent[path] && !found.sent[path] && !isRuled(path) && !isGap(path));
  return [
    ...found.faults, ...(isSingle ? [] : invented(shown, whole.shown)), ...invented(found.sent, whole.sent),
    ...(found.said === whole.said ? lost.map((path) => `${path} is lost`)
      : kind.lack?.test(found.said) ? [] : [`it ends with "${found.said}"`]),
  ];
}

/** `npm run gaps` tries every field of every record, or of those whose names hold its word. */
const asked = process.env['GAPS'];

/** Each file has a process of its own, whose memory the forms of a department fill. */
export function tryGaps(kinds: RecordKind[]): void {
  describe('a record with a gap can be completed, and takes nothing from elsewhere:', () => {
    const isTried = ({ name, gaps }: RecordKind) => (asked === undefined ? gaps.length > 0 : name.includes(asked));
    kinds.forEach((kind) => it.runIf(isTried(kind))(kind.name, async () => {
      const whole = await tryRecord(kind);
      expect([whole.faults, Object.keys(whole.sent).length > 0]).toEqual([[], true]);
      const all = [...fieldsIn(whole.replies)].filter(([field]) => !kind.keys.includes(field))
        .flatMap(([field, isList]) => [field, ...(isList ? [field + SINGLE] : [])]);
      const faults: string[] = [];
      for (const gap of asked === undefined ? kind.gaps : all) {
        faults.push(...(await faultsOf(kind, gap, whole)).map((fault) => `without ${gap}: ${fault}`));
      }
      expect(faults).toEqual([]);
    }));
  });
}
