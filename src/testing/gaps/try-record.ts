import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { Refusal } from '../../../sandbox/answers';
import { operations } from '../../../sandbox/operations';
import { State } from '../../../sandbox/state';
import { pageRegistry } from '../../app/page-registry';
import { LogUtil } from '../../common/util/log-util';
import { ChecklistPage } from '../../pages/common/checklist/checklist.page';
import { Reply } from '../../services/common/http/backend';
import { MemorySqlite } from '../memory-database';
import { OpenedForm, OpenedPage, openForm, openPage } from '../open-form';

/** A kind of record, and how a citizen comes to the form that shows it. */
export interface RecordKind {
  name: string;
  /** The search: an application of the home tile, or a hand-written page. */
  search: { appId: number; moduleId: number; typed: Reply } | { page: string | Type<unknown>; params?: Reply };
  /** Finds the record. Gives the page that opens, when the search does not open it itself. */
  find?: (page: Reply) => unknown;
  /** What today's application needs beside the record. */
  answers?: Reply;
  /** Fields by which the server knows the record: without them there is none. */
  keys: string[];
  /** Fields that a rule fills or works out, whatever the record says. */
  ruled?: RegExp;
  /** Gaps that every test run tries; the others are tried by `npm run gaps`. */
  gaps: string[];
}

/** What a form made of a record. */
interface Outcome {
  replies: Reply[];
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
const TRIES = 12;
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

/** The reply without one of its fields, or with the first entry of a list in the place of the list. */
function withGap(value: unknown, gap: string): unknown {
  const [field, isSingle] = gap.split(' ');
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
  } else {
    found[path] = String(value ?? '');
  }
  return found;
}

/** Opens the form of a record, answers what it asks for as the whole record does, and sends it. */
export async function tryRecord(kind: RecordKind, gap = '', whole?: Outcome): Promise<Outcome> {
  TestBed.resetTestingModule();
  MemorySqlite.closeAll();
  const logged = vi.spyOn(LogUtil, 'error').mockClear();
  vi.spyOn(ChecklistPage.prototype, 'missing').mockReturnValue(undefined);
  const outcome: Outcome = { replies: [], said: '', shown: {}, sent: {}, faults: [] };
  const state = new State();
  const citizen = state.addCitizen(CALLER.userName, {}, {});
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
        return { Result: '-1', errorMsg: error.message };
      }
      throw error;
    }
  } });

  const opened = await openRecord(kind, answers);
  isSearching = false;
  if (!opened) {
    return outcome;
  }
  outcome.shown = flat(opened.values);
  for (const [name, value] of Object.entries(kind.answers ?? {})) {
    await answer(opened, name, value);
  }
  const asked = opened.requests.length;
  await send(opened, outcome, whole);
  const saves = opened.requests.slice(asked).filter(({ serviceName }) => /save/i.test(String(serviceName)));
  outcome.sent = flat(saves.at(-1) ?? {});
  outcome.said = String(opened.told.at(-1)).replace(/\d{4,}/g, '#');
  outcome.faults.push(...logged.mock.calls.map((call) => `error: ${call.join(' ')}`));
  return outcome;
}

type AnyPage = OpenedPage<{ form: FormGroup }>;

async function openRecord(
  { search, find }: RecordKind, answers: Reply,
): Promise<OpenedForm | AnyPage | undefined> {
  let next: unknown;
  let opened: OpenedForm | AnyPage;
  if ('appId' in search) {
    opened = await openForm(search.appId, { answers, citizen: CALLER, moduleId: search.moduleId });
    opened.form.patchValue(search.typed);
    await opened.submit();
    await opened.settle();
    next = await find?.(opened.page);
  } else {
    const type = typeof search.page === 'string' ? await pageRegistry.load(search.page) : search.page;
    opened = await openPage(type as Type<{ form: FormGroup }>, { answers, citizen: CALLER, params: search.params });
    next = await find?.(opened.page);
  }
  if (!next) {
    await opened.settle();
  }
  const [page, params] = (next ?? opened.pages.at(-1) ?? []) as [string | Type<unknown>, Reply];
  if (!page || page === 'back') {
    return undefined;
  }
  const type = typeof page === 'string' ? await pageRegistry.load(page) : page;
  const drawn = TestBed.createComponent(type as Type<never>);
  Object.assign(drawn.componentInstance, params);
  opened.told.length = 0;
  await opened.show(drawn);
  return opened;
}

/** Fills a field as the citizen does, also one of a row: "rows/0/name". */
async function answer(opened: OpenedForm | AnyPage, name: string, value: unknown): Promise<void> {
  const [field, position, inRow] = name.split('/');
  const row = inRow ? (opened.form.controls[field] as FormArray<FormGroup>).at(Number(position)) : undefined;
  if (!(opened instanceof OpenedForm)) {
    await opened.type(inRow ?? field, value, row);
  } else if (row) {
    row.controls[inRow].setValue(value);
  } else {
    const isList = opened.page.getControlDetails(field)?.controlType === 'dropdown';
    await (isList ? opened.choose(field, value) : opened.type(field, value));
  }
}

/** What a form still asks for must be open, and take what the whole record has. */
async function send(opened: OpenedForm | AnyPage, outcome: Outcome, whole?: Outcome): Promise<void> {
  const page = opened.page as unknown as Reply;
  const accepts = page['accepts'].bind(page) as (fault?: Reply) => boolean;
  let missing = '' as string;
  page['accepts'] = (fault?: Reply) => {
    missing = fault?.['field'] ?? missing;
    return accepts(fault);
  };
  const asked = new Set<string>();
  for (let tries = TRIES; tries; tries--) {
    missing = '';
    await opened.submit();
    await opened.settle();
    const name = missing;
    if (!name) {
      return;
    }
    const control = opened.form.get(name.split('/').filter(Boolean).join('.')) as AbstractControl | null;
    const isClosed = control?.disabled || String(page['getControlDetails']?.(name)?.isEnabled) === '0';
    const value = whole?.shown[name.replaceAll('/', '.')];
    if (isClosed || asked.has(name)) {
      outcome.faults.push(`asks for ${name}, which ${isClosed ? 'is closed' : 'takes no answer'}`);
    }
    if (!value || asked.has(name)) {
      return;
    }
    asked.add(name);
    await answer(opened, name, /^\d{4}-\d\d-\d\dT/.test(value) ? value.slice(0, 10) : value);
  }
}

/** What goes wrong when the server leaves out one field: nothing may take its place, and it can be written. */
export async function faultsOf(kind: RecordKind, gap: string, whole: Outcome): Promise<string[]> {
  const found = await tryRecord(kind, gap, whole);
  if (!found.said) {
    // The search has said that there is no such record.
    return found.faults;
  }
  const isRuled = (path: string) => ALWAYS_RULED.test(path) || kind.ruled?.test(path);
  const invented = (now: Record<string, string>, before: Record<string, string>) => Object.entries(now)
    .filter(([path, value]) => value && !isRuled(path) && value !== before[path]).map(([path, value]) => `${path} is ${value}`);
  const [field] = gap.split(' ');
  const lost = Object.keys(whole.sent)
    .filter((path) => whole.sent[path] && !found.sent[path] && !isRuled(path) && !path.includes(field));
  return [
    ...found.faults, ...(gap.includes(' ') ? [] : invented(found.shown, whole.shown)), ...invented(found.sent, whole.sent),
    ...(found.said === whole.said ? lost.map((path) => `${path} is lost`) : [`it ends with "${found.said}"`]),
  ].map((fault) => `without ${gap}: ${fault}`);
}

/** `npm run gaps` tries every field of every record, or of those whose names hold its word. */
const asked = process.env['GAPS'];

export function tryGaps(kinds: RecordKind[]): void {
  describe('a record with a gap can be completed, and takes nothing from elsewhere:', () => {
    const isTried = ({ name, gaps }: RecordKind) => (asked === undefined ? gaps.length > 0 : name.includes(asked));
    kinds.forEach((kind) => it.runIf(isTried(kind))(kind.name, async () => {
      const whole = await tryRecord(kind);
      expect([whole.faults, Object.keys(whole.sent).length > 0]).toEqual([[], true]);
      const all = [...fieldsIn(whole.replies)].filter(([field]) => !kind.keys.includes(field))
        .flatMap(([field, isList]) => [field, ...(isList ? [`${field} single`] : [])]);
      const faults: string[] = [];
      for (const gap of asked === undefined ? kind.gaps : all) {
        faults.push(...await faultsOf(kind, gap, whole));
      }
      expect(faults).toEqual([]);
    }));
  });
}
