/*
 * Checks the rules for effect days and fees, and how a licence passes between the field names of
 * the forms and those of the page. forForms and forPage fill in one side from the other, while
 * changedInForms and changedOnPage compare with the stored record and give nothing when nothing
 * changed. The two sides split the staff differently, so it is the totals that have to agree.
 */
import { stateToday, toIsoDay } from '../../common/util/days';
import { employerIn, forForms, forPage } from './licence-record';
import { canTakeEffect, feeOf } from './shop-rules';
import { headCount } from './staff';
import { changedInForms, changedOnPage } from './twins';

/**
 * Counted from stateToday, so the rows for today and tomorrow hold on whatever day the tests run.
 */
const inDays = (days: number) => {
  const day = stateToday();
  day.setDate(day.getDate() + days);
  return toIsoDay(day);
};

it.each([
  ['on the first day of business', '2024-02-01', '2024-02-01', true],
  ['a day before it', '2024-01-31', '2024-02-01', false],
  ['today', inDays(0), '2024-02-01', true],
  ['tomorrow', inDays(1), '2024-02-01', false],
  ['while no first day is known', '1990-01-01', '', true],
  ['without a day', '', '2024-02-01', true],
])('a change can take effect %s: %s after %s is %s', (_, day, commencement, possible) => {
  expect(canTakeEffect(day, commencement)).toBe(possible);
});

it('a fee needs a category that is known, and a head count passes over what is empty', () => {
  // The number 4 is looked up as '4', but '01' is not a key and costs 0.
  expect(['3', 4, '01', undefined].map(feeOf)).toEqual([2500, 1000, 0, 0]);
  expect(headCount({ atMaleFm: '3', ygMaleFm: '', atFemaleEmp: '2' })).toBe(5);
});

it('a licence of one road has its people on the other, and what was said there stays', () => {
  const byHand = { constType: '1100006', atMaleFm: '1', atMaleEmp: '4', ygFemaleEmp: '2', mngrName: 'Ravi', mngrMobileNo: '9' };
  expect(forForms(byHand)).toMatchObject({ orgType: '1100116', empMaleOth: 5, empFemaleOth: 2, mngrMobile: '9' });
  // One count on the forms' side is enough: the sum 1 + 4 is not put beside it.
  expect(forForms({ ...byHand, empMaleMan: '7' })).not.toHaveProperty('empMaleOth');
  const inForm = { empMaleMan: '3', empMaleOth: '4', mngrName: 'Ravi', mngrFullAddr: '7 Market Road' };
  expect(forPage(inForm)).toMatchObject({ managerExist: '1', mngrHouseName: '7 Market Road', atMaleEmp: '7' });
  expect(forPage({ ...inForm, managerExist: '0' })).toMatchObject({ managerExist: '0' });
  const godowns = { lsGumLicGodownDtlsBean: [{ godownName: 'Cellar' }] };
  // A stored 0 outranks the godown row; without an answer the row makes it '1'.
  expect([{ godownAvl: 0 }, {}].map((said) => forPage({ ...godowns, ...said })['godownAvl'])).toEqual([0, '1']);
});

it('a change on one road is true on the other: people and the name of the employer', () => {
  const found = { atMaleEmp: '8', ygMaleFm: '1', atFemaleEmp: '3', empMaleMan: '2', empMaleOth: '7', empFemaleOth: '3' };
  // Men are now 2 + 30 = 32, all put into atMaleEmp.
  expect(changedOnPage({ ...found, empMaleOth: 30 }, found)).toMatchObject({ atMaleEmp: '32', ygMaleFm: '0', atFemaleEmp: '3' });
  expect(changedInForms({ ...found, atFemaleEmp: '9' }, found)).toMatchObject({ empMaleOth: '9', empMaleMan: '0', empFemaleOth: '9' });
  expect([changedOnPage(found, found), changedInForms(found, found), changedOnPage(found, { estName: 'Shop' })]).toEqual([{}, {}, {}]);

  const named = { applName: 'Asha', applNameMid: '', applNameLast: 'Verma' };
  expect(forPage(named)['applName']).toBe('Asha Verma');
  expect(employerIn({ applName: 'Asha Verma' }, named)).toEqual(named);
  // The old middle and last names are emptied, or Verma would stay behind Ravi Shah.
  expect(employerIn({ applName: 'Ravi Shah' }, named)).toEqual({ applNameMid: '', applNameLast: '' });
});
