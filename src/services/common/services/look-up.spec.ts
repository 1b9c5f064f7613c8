import { FormArray, FormControl, FormGroup } from '@angular/forms';
import { noteTyped } from '../../../common/validators/typed';
import { replaceBelow } from './form-source';
import { LookUp, askAgain, isLookedUp, keepLookedUp, lacksAnswer, runLookUp } from './look-up';
import type { ResultRecord } from './reply';
import type { cmnServices } from './services.service';

/**
 * `bank` is in `fills`, so it is emptied whenever the key changes; `town` is in `offers`, so it
 * goes only while it still holds what was found.
 */
const BANK: LookUp = {
  key: 'code', label: 'CODE', service: 'bankOf', request: (code) => ({ code }),
  found: (reply) => (reply['bank'] ? reply : undefined), fills: { bank: 'bank' }, offers: { town: 'town' },
};

describe('a look-up', () => {
  let answers: Record<string, Promise<ResultRecord | undefined>>;
  let asked: string[];
  let told: string[];
  let ulbCode: string;
  let row: FormGroup;
  const common = {
    getUserDetails: () => ({ langId: '1', userId: '7' }),
    getUlbCode: () => ulbCode,
    setUlbCode: (code: string) => (ulbCode = code),
    // The look-ups here all spread BANK, so a request carries the key's value as `code`, also when
    // the key is `person` or `owner`.
    ask: (request: { code: string }) => {
      asked.push(request.code);
      return answers[request.code];
    },
    tell: (text: string) => told.push(text),
    translateKey: (key: string) => key,
  } as unknown as cmnServices;
  // Only a result of '1' is read as found.
  const success = (resultObj: object) => Promise.resolve({ result: '1', resultObj } as ResultRecord);

  beforeEach(() => {
    [asked, told, ulbCode] = [[], [], '46'];
    row = new FormGroup({ code: new FormControl(''), bank: new FormControl(''), town: new FormControl('') });
    answers = {
      A: success({ bank: 'First', town: 'Kirankot' }), B: success({ bank: 'Second', town: 'Sorvanganj' }),
      lost: Promise.resolve(undefined), wrong: Promise.resolve({ result: '-1', errorMsg: 'Unknown' } as ResultRecord),
    };
  });

  // Marking the key dirty counts: a pristine key beside filled fields passes for a stored record,
  // and nothing would be asked.
  const enter = (code: string, lookUp = BANK) => {
    row.controls['code'].setValue(code);
    row.controls['code'].markAsDirty();
    return runLookUp(common, lookUp, row);
  };

  // A lost answer blocks the form silently, a refusal blocks it with the server's words, and an
  // empty key asks nothing and so lacks nothing.
  it.each([
    ['lost', 'CODE', []], ['wrong', 'CODE', ['Unknown']], ['', undefined, []],
  ])('empties what hung on the former key when the new one is "%s"', async (code, lacking, messages) => {
    await enter('A');
    expect(row.value).toEqual({ code: 'A', bank: 'First', town: 'Kirankot' });
    await enter(code);
    expect(row.value).toEqual({ code, bank: '', town: '' });
    expect(lacksAnswer(row.controls['code'])).toBe(lacking);
    expect(told).toEqual(messages);
    // The same bank, chosen by hand, doesn't bring the former town.
    row.controls['bank'].setValue('First');
    // Taking back the answer also sets the noted source back to an empty bank, so 'First' no
    // longer matches a record that would bring 'Kirankot'.
    replaceBelow(row, ['bank'], ['town']);
    expect(row.value.town).toBe('');
    await enter('B');
    expect([row.value.bank, lacksAnswer(row.controls['code'])]).toEqual(['Second', undefined]);
  });

  it('says once that a number is refused, however often its field is left, and asks again for a lost answer', async () => {
    for (const code of ['wrong', 'wrong', 'lost', 'lost', 'wrong']) {
      await enter(code);
    }
    // A refusal is remembered with its value and municipality, so the second 'wrong' is skipped. A
    // lost answer is not remembered, so 'lost' is asked twice; it also clears the refusal, so the
    // last 'wrong' is asked and told again.
    expect([asked, told.length]).toEqual([['wrong', 'lost', 'lost', 'wrong'], 2]);
    noteTyped(row.controls['code'], 'wrong');
    await enter('wrong');
    expect([asked.length, told.length]).toEqual([5, 3]);
  });

  it('says again that what was found is not fit when the same number is typed anew, and only then', async () => {
    const closed: LookUp = { ...BANK, unfit: () => 'CLOSED' };
    await enter('A', closed);
    await enter('A', closed);
    expect([asked, told]).toEqual([['A'], ['CLOSED']]);
    noteTyped(row.controls['code'], 'A');
    await enter('A', closed);
    expect([asked, told]).toEqual([['A', 'A'], ['CLOSED', 'CLOSED']]);
  });

  it('asks for a number in the figures that the server knows', async () => {
    // The key is trimmed and put into Latin figures before the request, so the answer has to stand
    // under 'PEC12'.
    answers['PEC12'] = answers['A'];
    await enter('PEC१२ ');
    expect(row.value).toMatchObject({ code: 'PEC12', bank: 'First' });
  });

  it('leaves what the citizen has changed since', async () => {
    await enter('A');
    row.controls['town'].setValue('Old Town');
    await enter('lost');
    expect(row.value).toMatchObject({ bank: '', town: 'Old Town' });
  });

  // The first case is stopped by the newer question, the second by comparing the key with the
  // value asked about, as no new question was begun there.
  it.each([
    ['another question', () => enter('B'), 'Second'],
    ['the form has changed the key itself', () => row.patchValue({ code: 'NA' }), ''],
  ])('drops an answer that comes after %s', async (_, meanwhile, bank) => {
    let answerLate: (late: ResultRecord) => void = () => undefined;
    answers['slow'] = new Promise((resolve) => (answerLate = resolve));
    // Not awaited, so that the question is still open when the key changes.
    const slow = enter('slow');
    await meanwhile();
    answerLate({ result: '1', resultObj: { bank: 'Late' } } as ResultRecord);
    await slow;
    expect(row.value.bank).toBe(bank);
  });

  it('gives back what stood there before it offered something', async () => {
    row.patchValue({ town: 'Own Town' });
    await enter('A');
    expect(row.value.town).not.toBe('Own Town');
    await enter('lost');
    expect(row.value).toMatchObject({ bank: '', town: 'Own Town' });
  });

  it('asks nothing for a stored value, and keeps it while its key stands', async () => {
    row.setValue({ code: 'lost', bank: 'Stored', town: '' });
    // Run without `enter`, because the key must stay pristine for the filled bank to count as its
    // stored answer.
    await runLookUp(common, BANK, row);
    keepLookedUp(BANK, row);
    await enter('lost');
    expect([row.value.bank, asked, lacksAnswer(row.controls['code'])]).toEqual(['Stored', [], undefined]);
    await enter('wrong');
    expect(row.value.bank).toBe('');
  });

  it('asks nothing for a number that came with an answer, and keeps what was typed over it', async () => {
    const person: LookUp = {
      ...BANK, key: 'person', label: 'PERSON', fills: {}, offers: { code: 'code', bank: 'bank', town: 'town' },
    };
    const branch: LookUp = { ...BANK, fills: {}, offers: { bank: 'bank', town: 'town' } };
    row.addControl('person', new FormControl(''));
    answers['P'] = success({ code: 'A', bank: 'Own', town: 'Old Town' });
    const enterPerson = (value: string) => {
      row.controls['person'].setValue(value);
      row.controls['person'].markAsDirty();
      return runLookUp(common, person, row);
    };
    await enterPerson('P');
    row.patchValue({ town: 'New Town' });
    // The answer for 'P' set the code without making it dirty, so it counts as answered beside its
    // filled fields.
    await runLookUp(common, branch, row);
    expect([asked, row.value.town]).toEqual([['P'], 'New Town']);
    // What hangs on the number goes with whatever has brought the number.
    await enter('B', branch);
    // The code must be 'A' again, as 'P' brought it; with 'B' in it, clearing the person would
    // leave the code alone.
    await enter('A', branch);
    expect(row.value).toMatchObject({ bank: 'First', town: 'Kirankot' });
    // The code goes first and takes its own answer back: bank from 'First' to 'Own', town from
    // 'Kirankot' to 'New Town'. Then 'Own' goes, being what 'P' brought, while 'New Town' stays
    // because 'P' had brought 'Old Town'.
    await enterPerson('');
    expect(row.value).toEqual({ person: '', code: '', bank: '', town: 'New Town' });
  });

  it('asks again when the form is for another municipality, and keeps nothing of the former one', async () => {
    await enter('A');
    const form = new FormGroup({ rows: new FormArray([row]) });
    // The answer already belongs to '46', so nothing is stale; '48' below makes it so, and the key
    // is found inside the list of rows.
    await askAgain(common, form, '46');
    expect(asked).toEqual(['A']);
    answers['A'] = answers['lost'];
    await askAgain(common, form, '48');
    expect([asked, row.value]).toEqual([['A', 'A'], { code: 'A', bank: '', town: '' }]);
    expect(lacksAnswer(row.controls['code'])).toBe('CODE');
  });

  it('asks for the municipality first where only one knows the number, then for the number', async () => {
    ulbCode = '';
    await enter('A', { ...BANK, service: 'getPropertyTaxDtlsByTenementNo' });
    expect([asked, told, lacksAnswer(row.controls['code'])]).toEqual([[], ['SELECT_MSG'], 'CODE']);
    // The look-up kept its question while waiting, so choosing a municipality is enough to ask it.
    await askAgain(common, row, '46');
    expect([asked, row.value.bank, lacksAnswer(row.controls['code'])]).toEqual([['A'], 'First', undefined]);
  });

  it('takes a refused value out of its field where it says so', async () => {
    await enter('wrong', { ...BANK, emptiesRefused: true });
    expect([row.value.code, lacksAnswer(row.controls['code'])]).toEqual(['', undefined]);
  });

  // A refusal counts as an answer that fills nothing, and is told only while the key is enabled. A
  // lost answer still blocks the form.
  it.each([['open', ['Unknown']], ['closed', []]])(
    'lets a form go whose %s value the server need not know, but not without an answer', async (state, messages) => {
      if (state === 'closed') {
        row.controls['code'].disable();
      }
      for (const [code, lacking] of [['wrong', undefined], ['lost', 'CODE']]) {
        await enter(code!, { ...BANK, isOptional: true });
        expect([lacksAnswer(row.controls['code']), isLookedUp(row.controls['code'])]).toEqual([lacking, !lacking]);
      }
      expect([row.value.bank, told]).toEqual(['', messages]);
    });

  it('lets what it found hang on another field, however often it was confirmed', async () => {
    row.addControl('owner', new FormControl(''));
    const enterOwner = (value: string) => {
      row.controls['owner'].setValue(value);
      row.controls['owner'].markAsDirty();
      return runLookUp(common, { ...BANK, key: 'owner', label: 'OWNER' }, row);
    };
    const confirming: LookUp = { ...BANK, hangsOn: 'owner' };
    await enterOwner('A');
    await enter('A', confirming);
    // The confirming key owns none of the filled fields, so losing its answer empties nothing.
    await enter('lost', confirming);
    expect(row.value).toMatchObject({ bank: 'First', town: 'Kirankot', owner: 'A' });
    // The confirmation repeated the same values, so the owner still remembers the empty fields
    // from before both answers, and the town doesn't fall back to 'Kirankot'.
    await enterOwner('lost');
    expect(row.value).toMatchObject({ bank: '', town: '' });
  });
});
