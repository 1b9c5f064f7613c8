/*
 * Puts small Angular forms through FormChecks and looks at three things: the returned Fault, the
 * toasts collected in `told`, and the values left in the form. undefined means that the form may
 * be sent. The checks can rewrite values, trimming them or changing their digits, so a test that
 * compares values builds a fresh form for each check. The last test covers how rows are packed
 * into a request.
 */
import { TestBed } from '@angular/core/testing';
import { FormArray, FormControl, FormGroup, Validators } from '@angular/forms';
import { noteTyped } from '../../../common/validators/typed';
import { NETWORK } from '../../../config/common/common.config';
import { TranslateService } from '../translate/translate.service';
import { FormChecks } from './form-checks';
import { generateArrayObj } from './form-values';
import { Toasts } from './toasts';

/** A field in which the citizen has typed this. */
function typed(value: string): FormControl<string | null> {
  const control = new FormControl(value);
  // Rules on signs and scripts apply to what was typed; a control that is not dirty counts as
  // filled in by the app.
  control.markAsDirty();
  return control;
}

describe('checks of a form before it is sent', () => {
  const told: string[] = [];
  let checks: FormChecks;

  beforeEach(() => {
    told.length = 0;
    NETWORK.isNetworkAvailable = true;
    TestBed.configureTestingModule({
      providers: [
        { provide: Toasts, useValue: { show: (text: string) => told.push(text) } },
        { provide: TranslateService, useValue: {
          // Puts the key and its words into one string, so a toast shows which signs were refused,
          // as in "SIGNS_REFUSED ^".
          instant: (key: string, words?: unknown) => [key, words].flat().filter(Boolean).join(' '),
        } },
      ],
    });
    checks = TestBed.inject(FormChecks);
  });

  it('stops at the first control that fails, tells it once and gives it back', () => {
    const form = new FormGroup({ street: new FormControl('  '), name: typed('रवि Kumar') });
    // Validators.required accepts two spaces, so the failure depends on the value being trimmed
    // first. The name, which mixes two scripts, comes later and adds no second message.
    form.controls.street.addValidators(Validators.required);
    expect(checks.form(form)).toEqual({ field: 'street' });
    expect(told).toHaveLength(1);
    expect(form.value.street).toBe('');
  });

  // undefined in the second place means accepted. The straight apostrophe is refused but the curly
  // one in "Verma’s" passes, and several refused signs are listed with a space between them, as in
  // "< >".
  it.each([
    ['Gate 2, Park Road', undefined], ['KRK/NSE/2026/01', undefined], ['M/s Verma & Sons (old), No. 4-A: why?', undefined],
    ['2026-01-31', undefined], ['ravi@example.org', undefined], ['गेट २, पार्क रोड!', undefined],
    ['Thank you! Verma’s say "50% off"', undefined], ['Gate ^ 2', '^'], ["owner's gate", "'"], ["गेट' २", "'"], ['<script>', '< >'], ["' OR 1=1 --", "'"], ['a=b;', '='],
  ])('for "%s" typed, the field is marked with the sign %s', (value, sign) => {
    const field = typed(value);
    expect(checks.form(new FormGroup({ field }))).toEqual(sign && { field: 'field' });
    expect([field.getError('text')?.signs, told]).toEqual(sign ? [sign, [`SIGNS_REFUSED ${sign}`]] : [undefined, []]);
  });

  it('marks the field also in a row, and where the slides of a form are its groups', () => {
    const [remark, cell] = [typed("Sharma's"), typed("Sharma's")];
    // A group that is a slide leaves no trace in the field name, while a row in a list gives its
    // full path.
    expect(checks.nested(new FormGroup({ slide: new FormGroup({ remark }) }))).toEqual({ field: 'remark' });
    expect(checks.form(new FormGroup({ rows: new FormArray([new FormGroup({ cell })]) })))
      .toEqual({ field: 'rows/0/cell' });
    expect([remark, cell].map((field) => field.getError('text').signs)).toEqual(["'", "'"]);
  });

  it('takes what the app has filled in as it is, also over what was typed there before', () => {
    const [loaded, overwritten] = [new FormControl("Sharma's, Plot #4"), typed('Plot 4')];
    // Notes what the citizen typed. The value set next differs from it, so it counts as the app's
    // and passes; further down, note and value are equal again, and the apostrophe is refused.
    noteTyped(overwritten, 'Plot 4');
    overwritten.setValue("Sharma's, दुकान 4");
    expect(checks.form(new FormGroup({ loaded, overwritten }))).toBeUndefined();
    expect([loaded.value, overwritten.value]).toEqual(["Sharma's, Plot #4", "Sharma's, दुकान 4"]);
    noteTyped(overwritten, "Sharma's, Plot 5");
    overwritten.setValue("Sharma's, Plot 5");
    expect(checks.form(new FormGroup({ loaded, overwritten }))).toEqual({ field: 'overwritten' });
  });

  it('leaves a field free of the rule on signs when it is asked to', () => {
    const form = new FormGroup({ field: typed('Gate^ 2') });
    // The exempt call comes first, so the second one also shows that the exemption does not
    // outlast its call.
    expect([checks.form(form, { exempt: ['field'] }), checks.form(form)]).toEqual([undefined, { field: 'field' }]);
  });

  // Digits follow the script of the letters beside them: 9 becomes ९ after Devanagari, and १२
  // becomes 12 after Latin. Digits alone stay as they are. undefined stands for a text that is
  // refused because its letters mix both scripts.
  it.each([
    ['दुकान 9, गली 12', 'दुकान ९, गली १२'],
    ['Shop १२', 'Shop 12'], ['390046', '390046'],
    ['दुकान B9', undefined],
  ])('sends "%s" as %s, in one script', (text, sent) => {
    for (const check of [(form: FormGroup) => checks.form(form), (form: FormGroup) => checks.nested(form)]) {
      const form = new FormGroup({ field: typed(text) });
      expect(check(form) ? undefined : form.value.field).toBe(sent);
    }
  });

  it('gives controls that were set aside back as they were', () => {
    const form = new FormGroup({
      open: new FormControl('', Validators.required),
      locked: new FormControl({ value: '', disabled: true }),
      rows: new FormArray([new FormGroup({
        open: new FormControl('', Validators.required), locked: new FormControl({ value: '', disabled: true }),
      })]),
    });
    const [row] = form.controls.rows.controls;
    expect(checks.form(form, { setAside: ['open', 'locked', 'rows'] })).toBeUndefined();
    // In Angular, enabling a group or an array also enables everything in it, so the locked
    // controls show whether each state was restored on its own.
    expect([form, row].map(({ controls }) => [controls.open.enabled, controls.locked.enabled]))
      .toEqual([[true, false], [true, false]]);
  });

  it('checks every row that has something in it, and passes over a blank last one', () => {
    const row = (no: string, bank: string) => new FormGroup({
      no: new FormControl(no), bank: new FormControl(bank, Validators.required),
    });
    const list = (...rows: FormGroup[]) => new FormGroup({ rows: new FormArray(rows) });
    // The blank second row is passed over although its bank is required. Two lines below, the
    // blank row is the only one, and then it is checked.
    expect(checks.form(list(row('1', 'A'), row('', '')))).toBeUndefined();
    expect(checks.form(list(row('1', ''), row('2', 'B')))).toEqual({ field: 'rows/0/bank' });
    expect(checks.form(list(row('', '')))).toEqual({ field: 'rows/0/bank' });
  });

  it('says so without network', () => {
    NETWORK.isNetworkAvailable = false;
    // An empty fault still means "do not send"; it names no field because the toast has said
    // everything.
    expect(checks.form(new FormGroup({}))).toEqual({});
    expect(told).toEqual(['NO_NETWORK']);
  });

  it('refuses what it could not check', () => {
    const broken = typed('x');
    // Adding a validator does not run it, so the error is thrown inside checks.form, which has to
    // treat it as a failed field.
    broken.addValidators(() => {
      throw new Error('broken rule');
    });
    expect(checks.form(new FormGroup({ broken }))).toEqual({ field: 'broken' });
    expect(told).toEqual(['ERROR_WHILE_PROCESS']);
  });
});

it('sends rows as one text that the server decodes twice', () => {
  const form = new FormGroup({ owners: new FormArray([new FormGroup({ name: new FormControl('Asha "A"') })]) });
  const request = generateArrayObj({ zone: '', ward: null }, form, ['owners', 'none']);
  // The empty zone stays, the null ward is dropped, and "none", which the form does not have, adds
  // no key.
  expect(Object.keys(request)).toEqual(['zone', 'owners']);
  // The first parse gives back a JSON text, the second an object with the row's index as its key.
  expect(JSON.parse(JSON.parse(request['owners'][0] as string))).toEqual({ 0: { name: 'Asha "A"' } });
});
