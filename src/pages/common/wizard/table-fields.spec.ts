/*
 * Checks the controls that `controlsOf` builds from table entries: which texts each check takes,
 * and how needed, locked and longest are kept.
 */
import { FormGroup } from '@angular/forms';
import { TableField, controlsOf } from './table-fields';

describe('a field from a table', () => {
  // '12.' passes because the figures behind the point may be missing; '.5' fails because one must
  // stand before it.
  it.each<[TableField['check'], string, boolean]>([
    ['decimal', '12', true], ['decimal', '12.', true], ['decimal', '12.345', true], ['decimal', '0012', true],
    ['decimal', '12.3456', false], ['decimal', '12,5', false], ['decimal', '.5', false],
    ['figures', '', true], ['figures', '042', true], ['figures', '4a', false],
    ['homePincode', '390046', true], ['homePincode', 'abcdef', false], ['homePincode', '3900461', false],
    ['mobile', '9000000001', true], ['mobile', '5000000001', false], ['mobile', '900000001', false],
  ])('%s takes %j: %s', (check, value, isValid) => {
    const { field } = controlsOf([{ name: 'field', label: 'FIELD', check }]);
    // Comes before `setValue`, which runs the validators; marking alone would not run them again.
    field.markAsDirty();
    field.setValue(value);
    expect(field.valid).toBe(isValid);
  });

  it('is checked when it is only shown, and takes no more signs than fit', () => {
    // `locked` leaves the control enabled, so its required check runs; `isShown` would disable it.
    const group = new FormGroup(controlsOf([
      { name: 'scheme', label: 'SCHEME', isNeeded: true, locked: 'always' },
      { name: 'number', label: 'NUMBER', max: 3 },
    ]));
    expect(group.controls['scheme'].valid).toBe(false);
    group.controls['number'].markAsDirty();
    group.setValue({ scheme: 'Bhaga', number: '1234' });
    expect([group.controls['scheme'].valid, group.controls['number'].valid]).toEqual([true, false]);
  });
});
