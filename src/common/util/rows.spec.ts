import { firstUnfinishedRow } from './rows';

const bank = (mircCode: unknown, bankCodeName: unknown, accountNo: unknown) => ({ mircCode, bankCodeName, accountNo });

it.each([
  ['only blank rows', [bank('', '', ''), bank(null, undefined, ' ')], -1],
  ['a code whose bank was not found', [bank('', '', ''), bank('1', '', '12')], 1],
  ['an account without a code', [bank('', '', '12')], 0],
  ['finished rows', [bank('1', 'Bank', '12'), bank('', '', '')], -1],
])('finds %s', (_name, rows, position) => {
  expect(firstUnfinishedRow(rows, ['mircCode', 'accountNo'], ['mircCode', 'bankCodeName', 'accountNo'])).toBe(position);
});
