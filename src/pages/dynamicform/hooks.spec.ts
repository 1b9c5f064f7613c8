import { FormGroup } from '@angular/forms';
import { formControls } from '../../model/dynamicform/form-control';
import { DepartmentRules } from '../../services/dynamicform/department-rules';
import type { DynamicFormComponent } from './dynamic-form.page';
import { Hooks } from './hooks';

const showToast = vi.fn();
const shared = vi.fn(() => 'shared');

function hooks(moduleId: number, rules: DepartmentRules): Hooks {
  const page = {
    applicationMenu: { moduleId }, form: new FormGroup({}), kelmoraGroup: [], checklistPage: [],
    cmnservices: { showToast, shared, translateKey: (key: string) => key },
  };
  return new Hooks(page as unknown as DynamicFormComponent, rules);
}

describe('the hooks of a department', () => {
  const rules = { yes: () => true, no: () => false, silent: () => undefined };

  it.each([
    [2, 'no;yes', true], [2, 'yes;no', false], [2, 'silent', undefined], [3, 'silent', true], [3, 'no', false],
    [3, 'yes', true], [1, 'no;yes', true],
  ])('in module %i, the last of %s answers %s', (moduleId, names, answer) => {
    expect(hooks(moduleId, rules).run(names.split(';'), true)).toBe(answer);
  });

  it('do not pass when the department lacks one', () => {
    expect(hooks(4, rules).run(['unknown'], true)).toBe(false);
    expect(showToast).toHaveBeenCalledWith('NOT_IN_APP_YET');
    expect(hooks(4, rules).run(undefined, true)).toBe(true);
    expect([['yes', 'unknown'], ['yes'], undefined].map((names) => hooks(4, rules).lacksAny(names)))
      .toEqual([true, false, false]);
  });

  it('keep a row out of a list only where the department decides', () => {
    expect([1, 4].map((moduleId) => hooks(moduleId, rules).run(['no'], true, 'rows', 0))).toEqual([true, false]);
  });

  it('are those of the common service in other modules, and for lists of building permissions', () => {
    hooks(11, rules).run(['shared'], true);
    expect(hooks(10, rules).runForRow(['shared'], {}, new formControls(), 1)).toBe('shared');
    expect(shared).toHaveBeenCalledTimes(2);
  });

  it('are told of the form first, where the department asks for it', () => {
    const called: unknown[][] = [];
    const told = {
      initialize: (...args: unknown[]) => called.push(['initialize', args.length]),
      hook: (_form: unknown, list?: string, position?: number) => called.push(['hook', list, position]),
    };
    hooks(4, told).run(['hook'], false, 'rows', 2);
    hooks(6, told).run(['hook'], false);
    hooks(6, told).runForRow(['hook'], {}, new formControls(), 1);
    expect(called.map(([name]) => name)).toEqual(['initialize', 'hook', 'hook', 'initialize', 'hook']);
    expect(called[1]).toEqual(['hook', 'rows', 2]);
  });
});
