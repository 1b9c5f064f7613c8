/*
 * Checks which repeated rows count as filled: a row that still holds just what it started with
 * asks for nothing and is not sent, while a begun one needs its other fields.
 */
import { FormGroup } from '@angular/forms';
import { neededInRow, shown, text } from './fields';
import { FormRows, TO_STORE } from './form-rows';

const partnerRow = () => new FormGroup({ name: neededInRow(), mail: neededInRow(), country: text('India'), age: shown() });

describe('repeated rows of a hand-written form', () => {
  it('need nothing while they are blank, and all once they are begun', () => {
    const rows = new FormRows('PARTNERS', partnerRow);
    const [row] = rows.controls;
    // The preset country 'India' does not count, because it equals what a new row starts with.
    expect([rows.valid, rows.filled]).toEqual([true, []]);
    row.controls['name'].setValue('Ravi');
    expect([row.controls['mail'].valid, rows.filled]).toEqual([false, [row]]);
    row.controls['name'].setValue('');
    expect([row.controls['mail'].valid, rows.filled]).toEqual([true, []]);
  });

  it('are sent without the blank ones, locked rows too, and stored ones without what a new row starts with', () => {
    const rows = new FormRows('PARTNERS', partnerRow);
    rows.load([{ name: 'Ravi', mail: 'ravi@example.org' }, { name: 'Asha' }]);
    rows.addBlank();
    // Locking disables the controls, yet `filled` still counts them through `row.disabled`.
    rows.at(1).disable();
    expect(rows.values(TO_STORE)).toEqual([
      { name: 'Ravi', mail: 'ravi@example.org', country: '', age: '', operationFlag: 'A' },
      { name: 'Asha', mail: '', country: '', age: '', operationFlag: 'A' },
    ]);
    // Loading nothing leaves one blank row, hence length 1 but no values.
    rows.load([]);
    expect([rows.length, rows.values()]).toEqual([1, []]);
  });
});
