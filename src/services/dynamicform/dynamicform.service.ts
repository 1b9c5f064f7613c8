/*
 * Turns query results of the local database into module, application and control records and
 * arranges them for display. The methods that take a statement's result unwrap its rows, and the
 * column readers make a record of each; what is left to do here is grouping, with tiles apart from
 * quick services or in threes, and controls in pages. The service holds no state of its own. The
 * sample records at its end pass through the same grouping functions as real ones.
 */
import { Injectable } from '@angular/core';
import { isOn, isSame } from '../../common/util/values';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formControls } from '../../model/dynamicform/form-control';
import { formModule } from '../../model/dynamicform/form-module';
import { StatementResult, resultRows } from '../common/db/sql-storage';
import { MetadataRow, readApplication, readControl, readModule } from './metadata-columns';

export interface ModuleGroups {
  formModuleGroup: formModule[];
  formServiceGroup: formModule[];
}

/** Makes the records of menus and forms from the rows of the local database. */
@Injectable({ providedIn: 'root' })
export class DynamicFormService {
  /** Tiles, and the quick services that get none. */
  populateFormModule(result: StatementResult): ModuleGroups {
    return this.populateFormModuleTest(resultRows(result.res));
  }

  /**
   * For callers that hold plain rows already. Both filters put the same question to the same
   * records, so a module lands in exactly one of the lists and keeps its place in the order of the
   * rows.
   */
  populateFormModuleTest(rows: MetadataRow[]): ModuleGroups {
    const modules = rows.map(readModule);
    return {
      formModuleGroup: modules.filter((module) => !isOn(module.isQuickService)),
      formServiceGroup: modules.filter((module) => isOn(module.isQuickService)),
    };
  }

  populateMenuForModule(result: StatementResult): formApplicationMenu[] {
    return this.populateMenuForModuleTest(resultRows(result.res));
  }

  populateMenuForModuleTest(rows: MetadataRow[]): formApplicationMenu[] {
    return rows.map(readApplication);
  }

  /** The pages of a form: one for each run of controls of one section. */
  populateFormControl(result: StatementResult): formControls[][] {
    return groupBySection(resultRows(result.res).map(readControl));
  }

  /** Tiles in rows of three, each described by its name. */
  populateModuleRows(result: StatementResult): formModule[][] {
    // The records are changed in place and stay instances of their class. The text "1,2" becomes
    // ["1", "2"], and a lone id that came as a number becomes a list of one text. An absent
    // restriction has to be caught first, or it would be split as the word "undefined".
    return inThrees(resultRows(result.res).map(readModule).map((module) => Object.assign(module, {
      moduleDesc: module.moduleName,
      restrictedULBs: module.restrictedULBs === undefined ? [] : String(module.restrictedULBs).split(','),
    })));
  }

  // --- records that show what a form can look like ---

  generateFakeFormModule(count: number): formModule[][] {
    return inThrees(range(count).map((i) => Object.assign(new formModule(), {
      moduleId: i,
      moduleName: `Module ${i}`,
      moduleDesc: `Module Description ${i}`,
      iconPath: 'assets/icons/propertytax_icon.png',
      isActive: 1,
    })));
  }

  generateFakeMenuForModule(moduleName: string, count: number): formApplicationMenu[] {
    return range(count).map((i) => Object.assign(new formApplicationMenu(), {
      appId: i,
      appType: 'static',
      moduleId: 11,
      staticPageName: 'FireNocPage',
      appName: `${moduleName} Menu - ${i}`,
      appDesc: `${moduleName} Menu Desc - ${i}`,
      onLoadFunctionList: ['firenoc'],
      isActive: 1,
    }));
  }

  fackPopulateFormControl(controls: number, screens: number): formControls[][] {
    // All controls of a screen are made before those of the next, with the screen's number as
    // `formId`, so each screen is one run: 3 controls on 2 screens give two pages of three.
    return groupBySection(range(screens).flatMap((s) => range(controls).map((i) => Object.assign(new formControls(), {
      sectionTitle: `Title-${s}-${i}`,
      controlId: i,
      formId: s,
      maxInputLength: 20,
      controlTitle: `CT-${s}-${i}`,
      controlKey: `CK-${s}-${i}`,
      controlType: 'datetime',
      isEnabled: 1,
      isRequired: 1,
      orderNo: i,
    }))));
  }
}

function groupBySection(controls: formControls[]): formControls[][] {
  const pages: formControls[][] = [];
  controls.forEach((control, i) => {
    // The first control always opens a page, so there is a last page to push to, and `controls[i -
    // 1]` is not read before the start.
    if (i === 0 || !isSame(control.formId, controls[i - 1].formId)) {
      pages.push([]);
    }
    pages[pages.length - 1].push(control);
  });
  // Sorted after the runs are cut, because order numbers start anew in each section and sorting
  // earlier would mix them. A missing number counts as 0; equal ones keep the order of the rows.
  return pages.map((page) => page.sort((first, second) => (first.orderNo ?? 0) - (second.orderNo ?? 0)));
}

function inThrees<T>(records: T[]): T[][] {
  // Seven records give ceil(7 / 3) = 3 rows of 3, 3 and 1, as `slice` stops at the end of the
  // list. No records give no rows.
  return range(Math.ceil(records.length / 3)).map((row) => records.slice(row * 3, row * 3 + 3));
}

function range(count: number): number[] {
  return Array.from({ length: Math.max(0, count) }, (_, i) => i);
}
