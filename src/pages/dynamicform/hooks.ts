import { LogUtil } from '../../common/util/log-util';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { DepartmentRules, hookOf } from '../../services/dynamicform/department-rules';
import { OpenForm } from './open-form';

/** Calls the operations of the department's rules that the form's description names. */
export class Hooks {
  constructor(private readonly page: OpenForm, private readonly rules?: DepartmentRules) {}

  onPageLoad(): void {
    void this.answer(() => this.rules?.onPageLoad?.(this.page.form, this.page));
  }

  /** The last hook's answer. A list without names asks for nothing. */
  run(names: string[] | undefined, addrowKey?: string, position?: number): Promise<unknown> {
    return this.callAll(names, [this.page.form, addrowKey, position]);
  }

  runForRow(names: string[] | undefined, row: Reply, control: formControls, position?: number): Promise<unknown> {
    return this.callAll(names, [row, control, position]);
  }

  /** Whether a list names an operation that the department does not have here yet. */
  lacksAny(names: string[] | undefined): boolean {
    return !!names?.some((name) => !hookOf(this.target, name));
  }

  /** Forms outside the departments name operations of the common service. */
  private get target(): object {
    return this.rules ?? this.page.cmnservices;
  }

  private async callAll(names: string[] | undefined, args: unknown[]): Promise<unknown> {
    let answer: unknown = true;
    for (const name of names ?? []) {
      const hook = hookOf(this.target, name);
      if (!hook) {
        // A check that can't run must not count as passed.
        LogUtil.error(`module ${this.page.applicationMenu.moduleId} has no ${name}`);
        this.page.cmnservices.showToast(this.page.cmnservices.translateKey('NOT_IN_APP_YET'));
        return false;
      }
      answer = await this.answer(() => hook(...args));
    }
    return answer;
  }

  /** A hook that breaks off has allowed nothing. */
  private async answer(call: () => unknown): Promise<unknown> {
    try {
      return await call();
    } catch (error) {
      LogUtil.error('a rule of the form failed', error);
      void this.page.cmnservices.tellFailure();
      return false;
    }
  }
}
