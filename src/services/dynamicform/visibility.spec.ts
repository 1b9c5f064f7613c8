/*
 * Tests when a field is shown and when it has to be filled, against one form that no case changes.
 * Rules written as text go through pairsOf into isShown. The records for isChecked are built by
 * hand, and each after the first breaks a single condition.
 */
import { FormControl, FormGroup } from '@angular/forms';
import { pairsOf } from '../../common/util/metadata-text';
import { formControls } from '../../model/dynamicform/form-control';
import { isChecked, isShown } from './visibility';

const form = new FormGroup({
  country: new FormControl<unknown>('100000'), count: new FormControl<unknown>(11), ticked: new FormControl<unknown>(true),
  nothing: new FormControl<unknown>(null), several: new FormControl<unknown>(['1', '2']), empty: new FormControl<unknown>(''),
});

// A number is compared as a number, so "count~011" matches 11, while "ticked~true" fails because
// Number('true') is NaN. A name without a value matches null but not an empty string.
it.each([
  ['country~100000', '', true],
  ['country~11;count~011', '', true],
  ['country~11', '', false],
  ['', 'country~100000', false],
  ['', 'country~11', true],
  ['country~100000', 'country~100000', true],
  ['ticked~1', '', true],
  ['ticked~true', '', false],
  ['nothing', '', true],
  ['empty', '', false],
  ['several~1,2', '', true],
  ['missing~1', '', false],
  ['', 'missing~1', true],
  ['', '', true],
])('visible on "%s", hidden on "%s": %s', (visibleOn, hideOn, expected) => {
  const rule = (text: string) => (text ? pairsOf(text) : []);
  expect(isShown(form, rule(visibleOn), rule(hideOn))).toBe(expected);
});

it('checks what the citizen can see and has to fill', () => {
  const control = (fields: Partial<formControls>) => Object.assign(new formControls(), fields);
  // The form's country is 100000, so a rule with this pair hides its section or control.
  const abroad = pairsOf('country~11');
  const page = (fields: Partial<formControls>) => [control(fields)];
  expect(isChecked(form, page({}), control({}))).toBe(true);
  expect(isChecked(form, page({ sectionVisibleOn: abroad }), control({}))).toBe(false);
  expect(isChecked(form, page({}), control({ controlVisibleOn: abroad }))).toBe(false);
  expect(isChecked(form, page({}), control({ isHidden: 1 }))).toBe(false);
  expect(isChecked(form, page({}), control({ ignoreValidationChk: 1 }))).toBe(false);
});
