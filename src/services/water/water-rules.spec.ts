/*
 * Checks the plumber rules for age, experience and years since passing, and the tables that turn
 * codes into refusals and actions, against a fixed day so that the results don't move with the
 * calendar.
 */
import { actionOf, refusalOf } from './actions';
import { licenceFault, plumberAge, totalExperience, yearsSincePassing } from './plumber-rules';

describe('the rules of water and drainage', () => {
  const now = new Date(2026, 11, 23);

  // The earliest year counts, wherever it stands: 2026 - 1998 = 28. An empty first entry gives -1
  // whatever follows, but a later empty or null one is passed over.
  it.each([[['2005', '1998'], 28], [['2005', ''], 21], [['', '1998'], -1], [['2005', null, '2010'], 21]])(
    'counts the years since the first of %j', (years, expected) => {
      expect(yearsSincePassing(years.map((yearOfPassing) => ({ yearOfPassing })), now)).toBe(expected);
    });

  // Every entry is rounded to two places before the sum, so 0.333 twice gives 0.33 + 0.33 = 0.66
  // and not 0.67. Blanks add nothing; a word or a negative number empties the whole total.
  it.each([[['0.333', '0.333'], '0.66'], [['0.125'], '0.13'], [[2.5, '3'], '5.5'], [['', '1', undefined], '1'], [['x', '1'], ''], [['-2'], '']])(
    'adds up %j', (years, total) => {
      expect(totalExperience(years.map((yearsOfExp) => ({ yearsOfExp })))).toBe(total);
    });

  // A since of -1 stands for no year of passing: two years of experience then suffice, but none at
  // all is refused. Experience may equal the years since passing, not exceed them.
  it.each([['0', -1, 'EDU_OR_EXP_MENDATORY_MSG'], ['5', 3, 'EDU_AND_EXP_NOT_MATCH_MSG'], ['3', 3, undefined],
    ['2', -1, undefined], ['0', 0, undefined]])('answers %s years after %s with %s', (total, since, fault) => {
    expect(licenceFault(total, since, ['learnt', 'done'])?.message).toBe(fault);
  });

  // The expected ages fit years of 365 days: 2008-12-27 lies 6570 days back, which is 18 * 365,
  // and the next day 6569, which is still 17.
  it('takes no birth in the future for an age', () => {
    expect(['2008-12-27', '2008-12-28', '2056-01-01', ''].map((day) => plumberAge(day, now))).toEqual([18, 17, 0, undefined]);
  });

  // The same code can mean different things by its first argument: 1 is a closing for W and a
  // cancelled plumber for P. Unknown codes give undefined.
  it('has a text for every refusal, of connections and of licences', () => {
    expect(['1', '5', 'C', 'I', 'R', 't', ''].map((code) => refusalOf('W', code))).toEqual(['CLOSE_WD_IN_PROGRESS',
      'NEW_CONN_IN_PROGRESS', 'PERM_CLOSE_CONN_NOT_REOPEN', 'INVALID_LIC_NO', 'FILE_REJECTED', undefined, undefined]);
    expect(['1', '3', 'I'].map((code) => refusalOf('P', code)))
      .toEqual(['CANCEL_PLUMBER_IN_PROGRESS', undefined, 'INVALID_LIC_NO']);
    expect([actionOf('W', '4')?.applicationId, actionOf('D', 1)?.save, actionOf('P', 0)])
      .toEqual(['1500005', 'handleSaveChangeOfUseWDPortalApp', undefined]);
  });
});
