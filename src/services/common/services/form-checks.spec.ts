import { TestBed } from '@angular/core/testing';
import { FormArray, FormControl, FormGroup, Validators } from '@angular/forms';
import { NETWORK } from '../../../config/common/common.config';
import { BaseComponent } from '../../../common/overlays/base.component';
import { TranslateService } from '../translate/translate.service';
import { FormChecks } from './form-checks';
import { generateArrayObj } from './form-values';
import { Toasts } from './toasts';

describe('checks of a form before it is sent', () => {
  const told: string[] = [];
  let checks: FormChecks;

  beforeEach(() => {
    told.length = 0;
    NETWORK.isNetworkAvailable = true;
    BaseComponent.slideTo = undefined;
    TestBed.configureTestingModule({
      providers: [
        { provide: Toasts, useValue: { show: (text: string) => told.push(text) } },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
      ],
    });
    checks = TestBed.inject(FormChecks);
  });

  it('stops at the first control that fails, tells it once and leads there', () => {
    const form = new FormGroup({
      street: new FormControl('  '),
      name: new FormControl('रवि Kumar'),
    });
    form.controls.street.addValidators(Validators.required);
    expect(checks.validate(form, [], {})).toBe(false);
    expect(told).toHaveLength(1);
    expect(BaseComponent.slideTo).toBe('street');
    expect(form.value.street).toBe('');
  });

  it.each([
    ['Gate 2, Park Road', [], false],
    ['Gate 2, Park Road', ['field'], true],
    ['2026-01-31', [], true],
    ['ravi@example.org', [], true],
    ['गेट २, पार्क रोड', [], true],
    ["गेट' २", [], false],
  ])('"%s" with %j free of the rule on punctuation passes: %s', (value, exempt, passes) => {
    expect(checks.validate(new FormGroup({ field: new FormControl(value) }), [], { exempt })).toBe(passes);
  });

  it.each([
    ['दुकान 9, गली 12', 'दुकान ९, गली १२'],
    ['390046', '390046'],
    ['दुकान B9', false],
  ])('sends "%s" as %s, in one script', (typed, sent) => {
    const form = new FormGroup({ field: new FormControl(typed) });
    form.markAllAsDirty();
    for (const check of [() => checks.validate(form, [], {}), () => checks.validateStatic(form)]) {
      form.setValue({ field: typed });
      expect(check() && form.value.field).toBe(sent);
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
    expect(checks.validate(form, ['open', 'locked', 'rows'], {})).toBe(true);
    expect([form, row].map(({ controls }) => [controls.open.enabled, controls.locked.enabled]))
      .toEqual([[true, false], [true, false]]);
  });

  it('checks every row that has something in it, and passes over a blank last one', () => {
    const row = (no: string, bank: string) => new FormGroup({
      no: new FormControl(no), bank: new FormControl(bank, Validators.required),
    });
    const list = (...rows: FormGroup[]) => new FormGroup({ rows: new FormArray(rows) });
    expect(checks.validate(list(row('1', 'A'), row('', '')), [], {})).toBe(true);
    expect(checks.validate(list(row('1', ''), row('2', 'B')), [], {})).toBe(false);
    expect(checks.validate(list(row('', '')), [], {})).toBe(false);
  });

  it('says so without network', () => {
    NETWORK.isNetworkAvailable = false;
    expect(checks.validate(new FormGroup({}), [], {})).toBe(false);
    expect(told).toEqual(['NO_NETWORK']);
  });
});

it('sends rows as one text that the server decodes twice', () => {
  const form = new FormGroup({ owners: new FormArray([new FormGroup({ name: new FormControl('Asha "A"') })]) });
  const request = generateArrayObj({ zone: '', ward: null }, form, ['owners', 'none']);
  expect(Object.keys(request)).toEqual(['zone', 'owners']);
  expect(JSON.parse(JSON.parse(request['owners'][0] as string))).toEqual({ 0: { name: 'Asha "A"' } });
});
