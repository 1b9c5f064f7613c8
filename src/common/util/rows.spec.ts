/*
 * Checks that a reply's list reads alike as an array, a numbered record, a bare entry or nothing.
 */
import { firstOf, heldRows, listOf } from './rows';

it.each([
  [undefined, []], ['', []], [{}, []], [[{ id: 1 }, { id: 2 }], [{ id: 1 }, { id: 2 }]], [{ id: 1 }, [{ id: 1 }]],
  [{ 0: { id: 1 }, 1: { id: 2 } }, [{ id: 1 }, { id: 2 }]], ['12 Lake View', ['12 Lake View']], [0, [0]],
])('reads %j as a list', (value, list) => {
  expect(listOf(value)).toEqual(list);
  // An empty list has no entry 0, so `undefined` is expected there.
  expect(firstOf(value)).toEqual(list[0]);
});

it('takes only what holds something for a row', () => {
  expect([[null, {}, { id: 1 }], { id: 1 }, 'none', undefined].map(heldRows)).toEqual([[{ id: 1 }], [{ id: 1 }], [], []]);
});
