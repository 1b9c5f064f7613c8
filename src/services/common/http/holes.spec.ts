/*
 * Checks that empty rows leave nested lists too, while one plain value makes a list keep its
 * nulls: ['1', null, 'Ward 1'] stays whole.
 */
import { withoutHoles } from './holes';

it.each([
  ['rows that are missing or empty', [null, { id: 1 }, {}], [{ id: 1 }]],
  ['a list of nothing but holes', { rows: [null] }, { rows: [] }],
  ['lists further in', { bean: { rows: [{ dues: [null, { amount: 5 }], name: null }] } },
    { bean: { rows: [{ dues: [{ amount: 5 }], name: null }] } }],
  ['columns and bytes, whose place counts', [['1', null, 'Ward 1'], null, [0, 255]], [['1', null, 'Ward 1'], [0, 255]]],
])('passes over %s', (_what, reply, expected) => {
  expect(withoutHoles(reply)).toEqual(expected);
});
