/*
 * Looks up an application in one language and completes its module. An entry that comes without a
 * module gets the one of its nearest ancestor that has one, found by climbing the parent ids in
 * the database.
 */
import { Injectable, inject } from '@angular/core';
import { textOf } from '../../common/util/metadata-text';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { SqlStorage } from '../common/db/sql-storage';
import { cmnServices } from '../common/services/services.service';
import { DynamicFormService } from './dynamicform.service';

/** Finds an application by its id, with the module whose rules its form needs. */
@Injectable({ providedIn: 'root' })
export class ApplicationFinder {
  private readonly common = inject(cmnServices);
  private readonly forms = inject(DynamicFormService);
  private readonly storage = inject(SqlStorage);

  async find(appId: string | number, langId: string): Promise<formApplicationMenu | undefined> {
    // Only the first entry counts; with none, the result is undefined and no module is sought.
    const [application] = this.forms.populateMenuForModule(await this.common.getApplicationsFromAppId(appId, langId));
    if (application && application.moduleId === undefined) {
      application.moduleId = await this.moduleOf(application.parentId, langId);
    }
    return application;
  }

  /** Entries below others carry no module of their own. Their parent may have left the menus itself. */
  private async moduleOf(parentId: number | undefined, langId: string): Promise<number | undefined> {
    // Ids already visited end the climb, so parents that point at each other, such as 5 to 7 to 5,
    // cannot loop forever.
    const above = new Set<number>();
    for (let id = parentId; id !== undefined && !above.has(id);) {
      above.add(id);
      const { res } = await this.storage.query(
        'SELECT MODULE_ID, PARENT_ID FROM DYN_APPLICATION_MST WHERE APP_ID = ? AND LANG_ID = ?', [id, langId]);
      // A parent without a row in this language reads as an empty one, which has neither module
      // nor parent and ends the search.
      const [row = {}] = this.storage.fetchAll(res);
      if (isId(row['MODULE_ID'])) {
        return Number(row['MODULE_ID']);
      }
      id = isId(row['PARENT_ID']) ? Number(row['PARENT_ID']) : undefined;
    }
    return undefined;
  }
}

function isId(value: unknown): boolean {
  return !!textOf(value);
}
