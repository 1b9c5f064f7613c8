import { Injectable, Injector, Type, createEnvironmentInjector, EnvironmentInjector, inject } from '@angular/core';
import { PageStack } from '../../common/nav/page-stack';

/**
 * What a department adds to the forms of its module: operations that rows of the local database name. Each is called
 * with what its caller documents; a name that the department does not have does nothing.
 */
export interface DepartmentRules {
  initilize?(navCtrl: PageStack): void;
  // Hooks are found by name.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  [hook: string]: any;
}

/** One line a module of the local database; a module without one has no rules of its own. */
const RULES: Record<number, () => Promise<Type<DepartmentRules>>> = {
  5: () => import('./modules/dyprofessionaltax.service').then((m) => m.DyProfessionalTaxService),
  9: () => import('./modules/dyestate.service').then((m) => m.DyEstateService),
};

/** Finds the rules of a department by the id of its module. */
@Injectable({ providedIn: 'root' })
export class DepartmentRuleFinder {
  private readonly environment = inject(EnvironmentInjector);
  private readonly shared = new Map<number, Promise<DepartmentRules | undefined>>();

  /** Rules of its own for a form, so that two forms on one stack do not share their state. */
  async forForm(moduleId: unknown, form: Injector): Promise<DepartmentRules | undefined> {
    const type = await RULES[Number(moduleId)]?.();
    return type && createEnvironmentInjector([type], form.get(EnvironmentInjector)).get(type);
  }

  /** The one instance that menus use. */
  forMenus(moduleId: unknown): Promise<DepartmentRules | undefined> {
    const id = Number(moduleId);
    if (!this.shared.has(id)) {
      this.shared.set(id, this.make(id));
    }
    return this.shared.get(id)!;
  }

  private async make(moduleId: number): Promise<DepartmentRules | undefined> {
    const type = await RULES[moduleId]?.();
    return type && createEnvironmentInjector([type], this.environment).get(type);
  }
}
