/*
 * Checks what `BuildingLookUps` asks for, gives back and tells the user, with a fake `cmnServices`
 * in place of the real one. `lookUps` sets the answer before it builds the service; the fake then
 * records the request in `sent` and the messages in `told`, which the tests read after awaiting
 * the call.
 */
import { TestBed } from '@angular/core/testing';
import { Reply } from '../common/http/backend';
import { cmnServices } from '../common/services/services.service';
import { BuildingLookUps } from './building-lookups.service';

describe('the look-ups of building permission', () => {
  const told: string[] = [];
  let sent: Reply = {};
  let answer: Reply | undefined;

  function lookUps(reply?: Reply): BuildingLookUps {
    answer = reply;
    return TestBed.configureTestingModule({ providers: [{ provide: cmnServices, useValue: {
      getUserDetails: () => ({ ulbCode: '46' }),
      langId: '2',
      ask: async (request: Reply) => {
        sent = request;
        return answer;
      },
      tell: (text: string) => told.push(text),
    } }] }).inject(BuildingLookUps);
  }

  const success = (resultObj: Reply) => ({ result: '1', resultObj });

  // Empties the same array that the fake writes to; otherwise the words of one case would turn up
  // in the next.
  beforeEach(() => (told.length = 0));

  // A municipality is asked under its own code 12 and without an authority code. For an authority,
  // 201 takes the place of 12 and its code 5 goes along.
  it.each([
    [{ applicationFor: 'ULB', ulbCode: '12', authorityCode: '-1' }, '12', undefined],
    [{ applicationFor: 'AUTHORITY', ulbCode: '12', authorityCode: '5' }, '201', '5'],
  ])('ask for the zones of %j', async (grantor, ulbCode, authorityCode) => {
    // West stands first in the reply but East must come out first, so the options are sorted.
    const zoneList = [{ columnId: 2, columnName: 'West' }, { columnId: 1, columnName: 'East' }];
    expect((await lookUps(success({ zoneList })).zones(grantor))?.map((one) => one.dropdownId)).toEqual([1, 2]);
    expect(sent).toMatchObject({ ulbCode, langId: '2' });
    expect(sent['authorityCode']).toBe(authorityCode);
  });

  // Undefined means that there was no usable answer, an empty list that the server accepted the
  // question but had no villages. No reply at all adds no words here.
  it.each([
    ['a refusal', { result: '-1', errorMsg: 'Closed' }, undefined, ['Closed']],
    ['a refusal without words', { result: '-1' }, undefined, ['ERROR_WHILE_PROCESS']],
    ['a message in place of the list', success({ message: 'None here' }), [], ['None here']],
    ['a missing list', success({}), [], []],
    ['no reply', undefined, undefined, []],
  ])('give no villages after %s', async (_, reply, expected, words) => {
    expect(await lookUps(reply).villages('301046')).toEqual(expected);
    expect(told).toEqual(words);
  });
});
