/*
 * Tests how Hooks finds operations by name, passes them their arguments and turns their outcomes
 * into one answer. The page is a small object whose common service consists of mocks, and the
 * rules are plain objects or a class instance. The same mocks serve every page made here, so their
 * calls add up.
 */
import { FormGroup } from '@angular/forms';
import { formControls } from '../../model/dynamicform/form-control';
import { Hooks } from './hooks';
import { OpenForm } from './open-form';

const showToast = vi.fn();
const tellFailure = vi.fn();
const shared = vi.fn(() => 'shared');

function hooks(rules?: object): Hooks {
  const page = {
    applicationMenu: { moduleId: 4 }, form: new FormGroup({}),
    cmnservices: { showToast, shared, tellFailure, translateKey: (key: string) => key },
  };
  return new Hooks(page as unknown as OpenForm, rules);
}

describe('the hooks of a department', () => {
  const rules = {
    yes: () => true, no: () => false, silent: () => undefined, late: async () => false,
    broken: () => Promise.reject(new Error('no such field')),
  };

  // Each answer replaces the one before and a false does not stop the run: 'late;yes' goes from
  // false to true, 'yes;late' from true to false.
  it.each([['no;yes', true], ['yes;no', false], ['silent', undefined], ['yes;late', false], ['late;yes', true]])(
    'the last of %s answers %s', async (names, answer) => {
      expect(await hooks(rules).run(names.split(';'))).toBe(answer);
    });

  it('do not pass when the department lacks one, or when one breaks off', async () => {
    expect(await hooks(rules).run(['unknown'])).toBe(false);
    expect(showToast).toHaveBeenCalledWith('NOT_IN_APP_YET');
    expect(await hooks(rules).run(['broken'])).toBe(false);
    // Only the rejected hook counts here, as an unknown name shows the toast instead.
    expect(tellFailure).toHaveBeenCalledOnce();
    // The answer starts as true, so a missing list passes.
    expect(await hooks(rules).run(undefined)).toBe(true);
    expect([['yes', 'unknown'], ['yes'], undefined].map((names) => hooks(rules).lacksAny(names)))
      .toEqual([true, false, false]);
  });

  it('get the form and the row, or the tapped row of results, and keep their own instance', async () => {
    const called: unknown[][] = [];
    // The hook reads a field of its instance, so it would fail if it were called without its
    // owner. The slice drops the form or the row, which comes first.
    class Rules {
      private readonly name = 'own';
      hook(...args: unknown[]): void {
        called.push([this.name, ...args.slice(1)]);
      }
    }
    const list = new formControls();
    await hooks(new Rules()).run(['hook'], 'rows', 2);
    await hooks(new Rules()).runForRow(['hook'], {}, list, 1);
    expect(called).toEqual([['own', 'rows', 2], ['own', list, 1]]);
  });

  it('are those of the common service in forms without a department', async () => {
    expect(await hooks().run(['shared'])).toBe('shared');
  });
});
