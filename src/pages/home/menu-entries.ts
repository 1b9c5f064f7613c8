/*
 * Decides where a menu entry leads. A static entry runs its named functions if it has some,
 * otherwise it opens its page, and with neither it does nothing. An entry of another type opens a
 * submenu if the database knows entries below it, and the dynamic form if not.
 */
import { Injectable, inject } from '@angular/core';
import { PageFetching } from '../../common/nav/page-fetching';
import { injectPageStack } from '../../common/nav/page-stack';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formModule } from '../../model/dynamicform/form-module';
import { cmnServices } from '../../services/common/services/services.service';
import { DepartmentRuleFinder, hookOf } from '../../services/dynamicform/department-rules';

/** Opens what the menus of the tiles offer. A page that shows such entries provides it. */
@Injectable()
export class MenuEntries {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly rules = inject(DepartmentRuleFinder);
  private readonly fetching = inject(PageFetching);

  /**
   * Writes the module id into the entry itself before branching, since the search for the
   * department's rules reads it from there.
   */
  async open(entry: formApplicationMenu, module?: formModule): Promise<void> {
    // Entries further down carry no module of their own: they belong to the tile that they were reached from.
    entry.moduleId = module?.moduleId ?? entry.moduleId;
    if (entry.appType !== 'static') {
      await this.openMenuOrForm(entry, module);
    } else if (entry.onLoadFunctionList?.length) {
      await this.checkForFunctionCall(entry.onLoadFunctionList, entry);
    } else if (entry.staticPageName) {
      await this.openPage(entry.staticPageName, entry);
    }
  }

  private async openMenuOrForm(entry: formApplicationMenu, module?: formModule): Promise<void> {
    // The rows found are handed on as `childData`, so the submenu page need not query them again.
    const children = await this.common.getSubApplicationsFromParentId(entry.appId ?? 0, this.common.langId);
    if (children.res.rows.length) {
      await this.navCtrl.push('DynamicMenuList', { module, childData: children });
    } else {
      await this.navCtrl.push('DynamicFormComponent', { applicationMenu: entry, module });
    }
  }

  private openPage(name: string, entry: formApplicationMenu): Promise<void> {
    // Pairs become one object: ids "a" and "b" with values 1 and 2 give { a: 1, b: 2 }. Of two
    // equal ids the later wins, and an empty list counts as no parameters.
    const params = entry.staticPageParam?.length
      ? Object.fromEntries(entry.staticPageParam.map(({ id, value }) => [id, value])) : undefined;
    return this.common.tellUnlessOpened(name === 'MakePaymentPage' && !params
      ? this.navCtrl.push(name) : this.navCtrl.pushFromMetadata(name, params));
  }

  private async checkForFunctionCall(names: string[], entry: formApplicationMenu): Promise<void> {
    // Without a result nothing more happens. A result whose `found` is empty goes on, and ends
    // with the message at the first name.
    const fetched = await this.fetching.of(this.rules.forMenus(entry.moduleId));
    if (!fetched) {
      return;
    }
    const rules = fetched.found;
    // Hands over the page stack before the first hook runs.
    rules?.initilize?.(this.navCtrl);
    for (const name of names) {
      // Names run in their order, and the first unknown one ends the run: of "a", "x", "b" with
      // "x" unknown, "a" has run already and "b" does not.
      const hook = hookOf(rules, name);
      if (!hook) {
        this.common.showToast(this.common.translateKey('NOT_IN_APP_YET'));
        return;
      }
      hook();
    }
  }
}
