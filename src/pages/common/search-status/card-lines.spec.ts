/*
 * Pins the rules by which records become cards, calling the helpers of card-lines directly with
 * plain objects, so no component is built.
 */
import { actionText, isLineHidden, lacksAction, linesOf } from './card-lines';

describe('cards of a result list', () => {
  it.each([
    ['the last label is never shown', { x: 1, y: 2, z: 3 }, ['A', 'B'], ['A', 'y', 'z']],
    ['a missing label ends the row of labels', { x: 1, y: 2 }, ['A', null, 'C'], ['x', 'y']],
    ['without labels, fields show their names', { requestIdentifire: 'app', a: 1, b: 2 }, undefined, ['a', 'b']],
  ])('%s', (_, row, labels, expected) => {
    // With labels A and B, x takes A because B follows; y has no label after B and keeps its own
    // name.
    expect(linesOf(row, labels).map((line) => line.dropdownId)).toEqual(expected);
  });

  // An active of 0 turns the answer round: such a row lacks its button exactly when the list has
  // events.
  it.each([
    [{ hidden: { active: 0 } }, true, true],
    [{ hidden: { active: 0 } }, false, false],
    [{ needAction: '0' }, true, true],
    [{ needAction: false }, false, true],
    [{ hidden: { active: 1 } }, true, false],
    [{}, false, true],
  ])('%j with events %s goes without a button: %s', (row, hasEvent, lacks) => {
    expect(lacksAction(row, hasEvent)).toBe(lacks);
  });

  it('writes days in one way, unless the host has written them, and leaves every other text alone', () => {
    const written = ['2026-02-14', '12/12/2026 14:30:03', '919876543210', '4/7 Market Road', 'KRK/NSE/2026/01', '₹ 0'];
    expect(written.map((value) => linesOf({ value })[0].dropdownValue))
      .toEqual(['14/02/2026', '12/12/2026 14:30', ...written.slice(2)]);
    expect(linesOf({ value: '2026-02-14' }, null, true)[0].dropdownValue).toBe('2026-02-14');
  });

  it('offers payment only where something is due', () => {
    // The amount stands in the fourth field because payment is judged by the line at index 3.
    const line = (value: string) => linesOf({ a: 1, b: 2, c: 3, d: value });
    expect(['₹ 0', '₹ 0.00', '₹ 1,250'].map((due) => actionText(line(due), 'makePayment', (key) => key)))
      .toEqual(['NO_DUES', 'PAY_NOW', 'PAY_NOW']);
  });

  it('hides bookkeeping, header lines and folded lines', () => {
    const settings = { needHeader: true, needSelection: false, folded: true };
    // Positions 0 and 1 fall to the header and 3 and 4 to the fold, which leaves c.
    expect(['a', 'b', 'c', 'hidden', 'e'].map((label, i) => isLineHidden(label, i, settings)))
      .toEqual([true, true, false, true, true]);
  });
});
