import { EnvironmentInjector, Injectable, Injector, Type, createEnvironmentInjector, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { PageStack } from '../../common/nav/page-stack';
import { DropDown } from '../../model/common/drop-down';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../common/http/backend';
import { LookUp } from '../common/services/look-up';
import type { FormPage } from './form-page';

/*
 * How a department is added: write a class in `modules/` that extends `FormRules` (`rule-tools.ts`), and name it in
 * `RULES` below. Every name that the rows of the local database mention for the department's module is a method of that
 * class. Rules themselves are plain functions in the department's own folder, and look-ups are tables there, so that
 * hand-written pages share them; the class only says which hook uses which. A hook is one of these:
 *
 *     (form: FormGroup, list?: string, position?: number) => unknown
 *
 * A field was left, changed, ticked or tapped. `list` and `position` say where, when it stands in a repeated row.
 *
 *     (form: FormGroup, list?: string, position?: number) => boolean | Promise<boolean>
 *
 * Asked before the form is sent, or before a row is added to a list. Of several, the last one's answer counts: only
 * "true" lets it go on. A hook that sends the form itself answers false.
 *
 *     (row: Reply, list: formControls, position?: number) => unknown
 *
 * A row of results was tapped. In a list for choosing, only "true" changes the row's mark.
 */

/** What a department adds to the forms of its module. Each form has an instance of its own. */
export interface DepartmentRules {
  /** Once, when the form stands and before any other hook: records may still be changed, the documents' process too. */
  onPageLoad?(form: FormGroup, page: FormPage): unknown;
  /** Before the hook of a menu entry: the stack on which it may open pages. */
  initilize?(navCtrl: PageStack): void;
  /** The options of a list that has arrived from the server, where its reply has a shape of its own. */
  listIn?(control: formControls, reply: Reply): DropDown[] | undefined;
  /** A check has failed, maybe for want of a list that the rules fill: what did not come is asked for again. */
  askForMissing?(form: FormGroup): void;
  /** The rows that a search has found, where its reply holds them at one of several places. */
  resultsIn?(reply: Reply): Reply[];
  /** How a row of results is shown, where that is not as it came: its `hidden` keeps what counts. */
  shownRow?(row: Reply): Reply;
  /** Look-ups that the rows of the local database name by their operation: what they fill. */
  readonly lookUps?: LookUp[];
  /** Before the form is sent, for each filled row of an open list: its fields are in order. Says what is wrong. */
  isRowComplete?(form: FormGroup, list: string, position: number): boolean | Promise<boolean>;
  /** Whether the citizen may go on from a page whose fields are in order. Says what is wrong. */
  mayLeave?(page: formControls[]): boolean;
  /** What goes out, where that is not what stands in the form: answers that a later one has hidden stay at home. */
  sent?(values: Reply): Reply;
  /** Key of the text that is said, and no next form opened, when nothing can be done with what was found. */
  refusalOf?(appId: number, record: Reply): string | undefined;
  /** What the next form of a chain starts with, where that is not the whole record that was found. */
  preloadFor?(appId: number, record: Reply): Reply | Promise<Reply>;
  /** What today's application asks beside the record that it opens with: it starts as in a new form. */
  readonly ofToday?: string[];
  /** Lists without which nothing can be done: where they are empty, the rules say whom to ask. */
  readonly indispensable?: string[];
  /** Whether a list offers all municipalities, also those that citizens don't choose elsewhere. */
  offersEveryUlb?(control: formControls): boolean;
}

/** One line a module of the local database; a module without one has no rules of its own. */
const RULES: Record<number, () => Promise<Type<DepartmentRules>>> = {
  1: () => import('./modules/dypropertytax.service').then((m) => m.DyPropertyTaxService),
  2: () => import('./modules/dycomplaint.service').then((m) => m.DyComplaintService),
  3: () => import('./modules/dymarriage.service').then((m) => m.DyMarriageService),
  4: () => import('./modules/dyshopsandest.service').then((m) => m.DyShopsandEstService),
  5: () => import('./modules/dyprofessionaltax.service').then((m) => m.DyProfessionalTaxService),
  6: () => import('./modules/dyfireemergency.service').then((m) => m.DyFireEmergencyService),
  7: () => import('./modules/dywaterdrainage.service').then((m) => m.DywaterdrainageService),
  8: () => import('./modules/dyhallbooking.service').then((m) => m.DyHallBookingService),
  9: () => import('./modules/dyestate.service').then((m) => m.DyEstateService),
  10: () => import('./modules/dybuildingper.service').then((m) => m.DyBuildingPerService),
};

/** The method that a row of the local database names, if the department has it. */
export function hookOf(rules: object | undefined, name: string): ((...args: unknown[]) => unknown) | undefined {
  const hook = (rules as Record<string, unknown> | undefined)?.[name];
  return typeof hook === 'function' ? hook.bind(rules) : undefined;
}

/** Finds the rules of a department by the id of its module. */
@Injectable({ providedIn: 'root' })
export class DepartmentRuleFinder {
  private readonly environment = inject(EnvironmentInjector);
  private readonly shared = new Map<number, Promise<DepartmentRules | undefined>>();

  /** Rules of its own for a form, so that two forms on one stack do not share their state. */
  forForm(moduleId: unknown, form: Injector): Promise<DepartmentRules | undefined> {
    return this.make(Number(moduleId), form.get(EnvironmentInjector));
  }

  /** The one instance that menus use. */
  forMenus(moduleId: unknown): Promise<DepartmentRules | undefined> {
    const id = Number(moduleId);
    if (!this.shared.has(id)) {
      const made = this.make(id, this.environment);
      this.shared.set(id, made);
      // What could not be fetched is asked for again with the next tap.
      made.catch(() => this.shared.delete(id));
    }
    return this.shared.get(id)!;
  }

  private async make(moduleId: number, environment: EnvironmentInjector): Promise<DepartmentRules | undefined> {
    const type = await RULES[moduleId]?.();
    return type && createEnvironmentInjector([type], environment).get(type);
  }
}
