import { LogUtil } from '../../common/util/log-util';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { DepartmentRules } from '../../services/dynamicform/department-rules';
import type { DynamicFormComponent } from './dynamic-form.page';

/** Modules whose rules may keep a row out of a list and end a submission by giving no answer at all. */
const DECIDING = [2, 4, 5, 6, 7, 9, 10];

interface SetUp {
  hooks: boolean;
  search: boolean;
  arguments: (page: DynamicFormComponent) => unknown[];
}

/** What each department wants to be told before its hooks run, in a form and in a list of results. */
const SET_UP: Record<number, SetUp> = {
  1: { hooks: true, search: true, arguments: (page) => [page.checklistPage, page.kelmoraGroup, page] },
  2: { hooks: true, search: true, arguments: (page) => [page.kelmoraGroup, page] },
  4: { hooks: true, search: true, arguments: (page) => [page.checklistPage, page.kelmoraGroup, page] },
  5: { hooks: true, search: true, arguments: (page) => [page] },
  6: { hooks: false, search: true, arguments: (page) => [page.checklistPage] },
};
/** Modules with rules of their own; the hooks of every other one are operations of the common service. */
const DEPARTMENTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/** Departments that get only the form when it opens. */
const FORM_ONLY = [1, 2, 8];

/** Calls the operations of the department's rules that the form's description names. */
export class Hooks {
  constructor(private readonly page: DynamicFormComponent, private readonly rules?: DepartmentRules) {}

  private get moduleId(): number {
    return Number(this.page.applicationMenu.moduleId);
  }

  onPageLoad(): void {
    const { page, rules } = this;
    rules?.['onPageLoad']?.(page.form, ...(FORM_ONLY.includes(this.moduleId) ? [] : [page]));
  }

  /** In submit mode the last hook answers for the whole list: false ends a submission everywhere. */
  run(names: string[] | undefined, submitMode: boolean, addrowKey?: string, position?: number): unknown {
    if (!names?.length) {
      return true;
    }
    const setUp = SET_UP[this.moduleId];
    if (setUp?.hooks) {
      this.rules?.['initialize']?.(...setUp.arguments(this.page));
    }
    const answer = this.callAll(this.target, names, [this.page.form, addrowKey, position], submitMode);
    if (!submitMode) {
      return undefined;
    }
    return DECIDING.includes(this.moduleId) ? answer : answer !== false || addrowKey !== undefined;
  }

  /** Whether a list names an operation that the department does not have here yet. */
  lacksAny(names: string[] | undefined): boolean {
    return !!names?.some((name) => typeof this.target?.[name] !== 'function');
  }

  private get target(): DepartmentRules | undefined {
    return DEPARTMENTS.includes(this.moduleId) ? this.rules : this.page.cmnservices as DepartmentRules;
  }

  runForRow(names: string[] | undefined, row: Reply, control: formControls, position?: number): unknown {
    if (!names?.length) {
      return true;
    }
    const setUp = SET_UP[this.moduleId];
    if (setUp?.search) {
      this.rules?.['initialize']?.(...setUp.arguments(this.page));
    }
    const target = this.moduleId === 10 ? this.page.cmnservices as DepartmentRules : this.target;
    return this.callAll(target, names, [row, control, position], true);
  }

  private callAll(target: DepartmentRules | undefined, names: string[], args: unknown[], isAsked: boolean): unknown {
    let answer: unknown;
    for (const name of names) {
      const hook = target?.[name];
      if (typeof hook !== 'function') {
        // A check that can't run must not count as passed.
        LogUtil.error(`module ${this.moduleId} has no ${name}`);
        if (isAsked) {
          this.page.cmnservices.showToast(this.page.cmnservices.translateKey('NOT_IN_APP_YET'));
        }
        return false;
      }
      answer = hook.apply(target, args);
    }
    return answer;
  }
}
