/*
 * Runs raw JSON through parseReply and compares the whole result. Sixteen digits such as
 * 1234567890123456 are still a safe integer and stay a number, seventeen become text, and digits
 * inside a quoted string are left alone.
 */
import { parseReply } from './parse-reply';

it.each([
  ['a number that would be rounded', '{"receiptNo": 2026000000000000789, "rows":[-12345678901234567,1]}',
    { receiptNo: '2026000000000000789', rows: ['-12345678901234567', 1] }],
  ['others as numbers', '{"id":1234567890123456,"share":0.12345678901234567,"big":1234567890123456789e2,"n":12345678901234567}',
    { id: 1234567890123456, share: 0.12345678901234567, big: 1234567890123456789e2, n: '12345678901234567' }],
  ['texts', '{"said":"\\"no\\\\\\":12345678901234567890,","n":12345678901234567}',
    { said: '"no\\":12345678901234567890,', n: '12345678901234567' }],
])('keeps %s', (_what, json, expected) => {
  expect(parseReply(json)).toEqual(expected);
});
