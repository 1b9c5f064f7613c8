/*
 * Tests how FormValidity follows changes in a form's records and what it leaves out of a check.
 * Each case builds a plain object with just the members that its path reaches and casts it to
 * OpenForm. Records are changed in place between calls, since the comparison with their earlier
 * state is what is tested.
 */
import { FormArray, FormControl, FormGroup } from '@angular/forms';
import { formControls } from '../../model/dynamicform/form-control';
import { CheckOptions } from '../../services/common/services/form-checks';
import { validatorsOf } from '../../services/dynamicform/control-factory';
import { FormValidity } from './form-validity';
import { OpenForm } from './open-form';

const record = (fields: Partial<formControls>) =>
  Object.assign(new formControls(), { controlType: 'input', isRequired: 0 }, fields);

it('what a rule asks of a field is checked, and no longer when the rule takes it back', () => {
  const [name, cell, partners] = [record({ controlKey: 'name' }), record({ controlKey: 'partner' }),
    record({ controlKey: 'partners', controlType: 'addrow' })];
  const field = new FormControl('', validatorsOf(name));
  const partner = new FormControl('', validatorsOf(cell));
  const validity = new FormValidity({
    kelmoraGroup: [[name, partners]],
    form: new FormGroup({ name: field, partners: new FormArray([new FormGroup({ partner })]) }),
    dcs: { addrowControlKeyList: ['partners'], addrowControlMap: { partners: [cell] } },
  } as unknown as OpenForm);
  // The first sync only notes what a row's cell asks; validators are replaced from the second one
  // on, when the noted text differs.
  const valid = () => {
    validity.sync();
    return [field.valid, partner.valid];
  };
  expect(valid()).toEqual([true, true]);
  [name.isRequired, cell.isRequired] = [1, 1];
  expect(valid()).toEqual([false, false]);
  [name.isRequired, cell.isRequired] = [0, 0];
  expect(valid()).toEqual([true, true]);
  field.markAsDirty();
  // Eight characters with letters can't match six digits, so the name fails once the pattern is
  // set, while the cell, whose record is unchanged, stays valid.
  field.setValue('SW1A 1AA');
  name.validatorPattern = '[0-9]{6}';
  expect(valid()).toEqual([false, true]);
  name.validatorPattern = '';
  expect(valid()).toEqual([true, true]);
});

it('asks nothing of rows that are locked, and of open ones what the department says', async () => {
  const list = record({ controlKey: 'partners', controlType: 'addrow', isEnabled: 0 });
  const left: string[][] = [];
  // The check returns undefined, as if no field were at fault, so that fault() goes on to the
  // rows.
  const validity = new FormValidity({
    kelmoraGroup: [[list]], form: new FormGroup({ partners: new FormArray([]) }),
    cmnservices: { check: (_form: FormGroup, { setAside = [] }: CheckOptions) => void left.push(setAside) },
    dcs: {
      addrowControlKeyList: [], setBlankRowsAside: () => () => 0, isClosed: () => false, filledPositions: () => [0],
      rules: { isRowComplete: () => false },
    },
  } as unknown as OpenForm);
  expect(await validity.fault()).toBeUndefined();
  list.isEnabled = 1;
  // The list is now open, its one filled position is 0 and isRowComplete answers false, which
  // gives 'partners/0/'.
  expect(await validity.fault()).toEqual({ field: 'partners/0/' });
  expect(left).toEqual([['partners'], []]);
});
