/*
 * Reads and writes the tables of the local database for lists, pictures, notices, waiting requests
 * and the metadata of forms. The methods build or choose a statement and hand it, with its
 * parameters, to `SqlStorage`. Lists and pictures also pass through `DropDownService`, so their
 * statements must name their columns LOOKUP_ID and LOOKUP_NAME; the other readers give the raw
 * result of the statement. Writes that touch two tables go out as one list of statements, where
 * the order counts: the second may need the row number that the first has just produced. The
 * service keeps no state of its own between calls.
 */
import { Injectable, inject } from '@angular/core';
import { LogUtil } from '../../../common/util/log-util';
import { DropDown } from '../../../model/common/drop-down';
import { SqlValue } from '../../../platform/sqlite/run-batch';
import { DropDownService } from './drop-down.service';
import { SqlStorage, StatementResult } from './sql-storage';

type Id = string | number;

const DROPDOWN_COLUMNS = `DYN_DROPDOWN_MST.DD_TABLE_NAME, DYN_DROPDOWN_MST.DD_SERVICE_BEAN_NAME,
  DYN_DROPDOWN_MST.DD_SERVICE_NAME, DYN_DROPDOWN_MST.SERVICE_EVENT_ID, DYN_DROPDOWN_MST.DD_ONCHANGE_SERVICE_NAME,
  DYN_DROPDOWN_MST.IS_PARENT_DD, DYN_DROPDOWN_MST.PARENT_CODE, DYN_DROPDOWN_MST.KEY_TO_LOAD_FROM_BEAN,
  DYN_DROPDOWN_MST.DD_OTHERS_ID, DYN_DROPDOWN_MST.CONTROL_KEY_TO_VISIBLE, DYN_DROPDOWN_MST.IS_MULTI_SELECT,
  DYN_DROPDOWN_MST.MS_FIELDS`;
const OTHER_COLUMNS = `DYN_AMT_CHECKLIST_MST.CHECKLIST_DB_PROCESS_NAME, DYN_AMT_CHECKLIST_MST.CHECKLIST_TITLE,
  DYN_AMT_CHECKLIST_MST.ON_LOAD_HIDE_DOC, DYN_AMT_CHECKLIST_MST.ON_LOAD_MANDATORY_DOC,
  DYN_AMT_CHECKLIST_MST.MAX_ATTACHMENT, DYN_AMT_CHECKLIST_MST.IS_ATTACHMENT, DYN_COPY_FIELD_MST.SAA_COPY_FROM_KEY,
  DYN_COPY_FIELD_MST.SAA_COPY_TO_KEY, DYN_COPY_FIELD_MST.SAA_IS_COPY_TO_FIELD_DISABLED, DYN_EVENT_MST.EVENT_NAME,
  DYN_EVENT_MST.EVENT_SERVICE_NAME, DYN_EVENT_MST.EVENT_RESPONSE_KEY_TO_RECEIVE, DYN_EVENT_MST.FUNCTION_TO_CALL,
  DYN_EVENT_MST.ADDI_PERAM`;

/** Controls with everything that they name by id. */
function controls(extraColumns: string, joins: string, condition: string, order: string): string {
  // The left joins keep a control that names no checklist, event, search, copy rule or list; those
  // columns are then null. When a join finds several rows for one control, the grouping folds them
  // into one row for each form and control. The condition stands before the grouping, so its
  // placeholders are the last ones unless `joins` brings some.
  return `SELECT DYN_CONTROL_MST.*, ${DROPDOWN_COLUMNS}, DYN_SEARCH_CONTROL_MST.*, ${OTHER_COLUMNS}, ${extraColumns}
    FROM DYN_CONTROL_MST
    LEFT JOIN DYN_AMT_CHECKLIST_MST ON DYN_AMT_CHECKLIST_MST.AMT_CHKLIST_ID = DYN_CONTROL_MST.AMT_CHKLIST_ID
    LEFT JOIN DYN_EVENT_MST ON DYN_EVENT_MST.EVENT_ID = DYN_CONTROL_MST.EVENT_ID
    LEFT JOIN DYN_SEARCH_CONTROL_MST ON DYN_SEARCH_CONTROL_MST.SEARCH_ID = DYN_CONTROL_MST.SEARCH_ID
    LEFT JOIN DYN_COPY_FIELD_MST ON DYN_COPY_FIELD_MST.SAA_ID = DYN_CONTROL_MST.SAA_ID
    LEFT JOIN DYN_DROPDOWN_MST ON DYN_DROPDOWN_MST.DROPDOWN_ID = DYN_CONTROL_MST.DROPDOWN_ID
    ${joins}
    WHERE DYN_CONTROL_MST.IS_ACTIVE = 1 AND ${condition}
    GROUP BY DYN_CONTROL_MST.FORM_ID, DYN_CONTROL_MST.CONTROL_ID
    ORDER BY ${order}`;
}

/**
 * Binds the application first and the language second. A form and its controls must be of the same
 * language, else a control would also appear under the translated rows of its form.
 */
const FORM_CONTROLS = controls('DYN_FORM_MST.SECTION_NAME, DYN_FORM_MST.VISIBLE_ON, DYN_FORM_MST.HIDE_ON',
  'INNER JOIN DYN_FORM_MST ON DYN_FORM_MST.FORM_ID = DYN_CONTROL_MST.FORM_ID',
  'DYN_FORM_MST.APP_ID = ? AND DYN_CONTROL_MST.LANG_ID = ? AND DYN_FORM_MST.LANG_ID = DYN_CONTROL_MST.LANG_ID',
  'DYN_FORM_MST.ORDER_NO, DYN_CONTROL_MST.ORDER_NO');
/**
 * Binds the language first and the row id second, the other way round than the statement for
 * forms. The condition on ADD_ROW_ID also drops controls without a row in DYN_ADD_ROW_MST,
 * although the join is a left one.
 */
const ADD_ROW_CONTROLS = controls('DYN_ADD_ROW_MST.ADD_FUNCTION_CALL',
  'LEFT JOIN DYN_ADD_ROW_MST ON DYN_ADD_ROW_MST.CONTROL_ID = DYN_CONTROL_MST.CONTROL_ID',
  'DYN_CONTROL_MST.LANG_ID = ? AND DYN_ADD_ROW_MST.ADD_ROW_ID = ?',
  'DYN_CONTROL_MST.FORM_ID, DYN_CONTROL_MST.ORDER_NO');

/**
 * What the search knows by a name of its own, and whatever else the menus of the tiles offer. Each has its department:
 * an entry below another belongs to that of its parent.
 */
const SEARCH_ENTRIES = `WITH RECURSIVE
  application AS (SELECT * FROM DYN_APPLICATION_MST WHERE LANG_ID = ?1),
  offered AS (
    SELECT APP_ID, APPLICATION_NAME, APPLICATION_TYPE, MODULE_ID FROM application
    WHERE IS_ACTIVE = 1 AND MODULE_ID IN (SELECT MODULE_ID FROM DYN_MODULE_MST WHERE IS_ACTIVE = 1 AND LANG_ID = ?1)
    UNION
    SELECT below.APP_ID, below.APPLICATION_NAME, below.APPLICATION_TYPE, offered.MODULE_ID
    FROM application AS below JOIN offered ON below.PARENT_ID = offered.APP_ID WHERE below.IS_ACTIVE = 1),
  known AS (
    SELECT APP_NAME, PAGE_NAME, SEARCH_MST.APP_ID, APP_TYPE, coalesce(own.MODULE_ID, parent.MODULE_ID) AS MODULE_ID
    FROM SEARCH_MST LEFT JOIN application AS own ON own.APP_ID = SEARCH_MST.APP_ID
    LEFT JOIN application AS parent ON parent.APP_ID = own.PARENT_ID
    WHERE SEARCH_MST.LANG_ID = ?1 ORDER BY SEARCH_MST.rowid)
  SELECT * FROM known
  UNION ALL
  SELECT APPLICATION_NAME, 'null', min(APP_ID), APPLICATION_TYPE, MODULE_ID FROM offered
  WHERE APP_ID NOT IN (SELECT APP_ID FROM known) GROUP BY APPLICATION_NAME, MODULE_ID`;

/** Every question to the local database: lists, municipalities, metadata of forms, notices and pictures. */
@Injectable({ providedIn: 'root' })
export class CmnLookupService {
  private readonly storage = inject(SqlStorage);
  private readonly dropDowns = inject(DropDownService);

  // --- lists ---

  getCmnULBMst(_lookupCode: string, langId: Id): Promise<DropDown[]> {
    // The lookup code is not used, as municipalities have a table of their own. Their columns are
    // renamed to what `populateDropDown` reads. IS_ACTIVE is the text 'Y' here, but the number 1
    // in the DYN tables.
    return this.options('SELECT ULB_CODE AS LOOKUP_ID, ULB_NAME AS LOOKUP_NAME FROM CMN_ULB_MST'
      + " WHERE IS_ACTIVE = 'Y' AND LANG_ID = ? ORDER BY ULB_NAME", [langId]);
  }

  getCmnLookUpMst(lookupCode: string, langId: Id): Promise<DropDown[]> {
    // With nothing to narrow it, the list holds the common rows together with those of all
    // municipalities.
    return this.lookUp(lookupCode, langId, {});
  }

  /** Without the rows that single municipalities have for themselves. */
  getCommonLookUpMst(lookupCode: string, langId: Id): Promise<DropDown[]> {
    // The absence of a municipality must be asked with IS NULL and can't go through `narrower`: in
    // SQL, `ULB_CODE = ?` is not true for any row when null is bound.
    return this.lookUp(lookupCode, langId, {}, ' AND ULB_CODE IS NULL');
  }

  getCmnLookUpMstFromParent(lookupCode: string, langId: Id, parentLookupId: Id): Promise<DropDown[]> {
    return this.lookUp(lookupCode, langId, { PARENT_LOOKUP_ID: parentLookupId });
  }

  /**
   * Gives the rows of this municipality alone. Common rows have no ULB_CODE, so the comparison
   * leaves them out.
   */
  getCmnLookUpMstForUlb(lookupCode: string, langId: Id, ulbCode: Id): Promise<DropDown[]> {
    return this.lookUp(lookupCode, langId, { ULB_CODE: ulbCode });
  }

  getCmnLookUpMstFromParentForUlb(
    lookupCode: string, langId: Id, parentLookupId: Id, ulbCode: Id,
  ): Promise<DropDown[]> {
    return this.lookUp(lookupCode, langId, { PARENT_LOOKUP_ID: parentLookupId, ULB_CODE: ulbCode });
  }

  /**
   * Builds the one statement behind the lookup lists. Column names go into the text and are
   * limited to two by the type, while values are bound. `{ PARENT_LOOKUP_ID: 5, ULB_CODE: 200 }`
   * adds ` AND PARENT_LOOKUP_ID = ? AND ULB_CODE = ?` and the parameters 5 and 200 after code and
   * language. `also` is for a fixed condition without a placeholder, since nothing is bound for
   * it.
   */
  private lookUp(
    lookupCode: string, langId: Id, narrower: Partial<Record<'PARENT_LOOKUP_ID' | 'ULB_CODE', Id>>,
    also = '',
  ): Promise<DropDown[]> {
    // Keys and values of one object come in the same order, which keeps each placeholder with its
    // value.
    const conditions = Object.keys(narrower).map((column) => ` AND ${column} = ?`).join('');
    return this.options(`SELECT LOOKUP_ID, LOOKUP_NAME FROM ${this.getTableName()}`
      + ` WHERE LOOKUP_CODE = ? AND LANG_ID = ?${conditions}${also} ORDER BY LOOKUP_NAME`,
    [lookupCode, langId, ...Object.values(narrower)]);
  }

  /**
   * The order of the statement holds except for names that begin with "Other" or "अन्य":
   * `populateDropDown` moves these to the end.
   */
  private async options(sql: string, params: SqlValue[]): Promise<DropDown[]> {
    LogUtil.log(`list ${params.join(', ')} ${new Date().toISOString()}`);
    return this.dropDowns.populateDropDown(await this.storage.query(sql, params));
  }

  /** All lists stand in one table. */
  getTableName(): string {
    return 'CMN_LOOKUP_MST';
  }

  getUlbAddress(ulbId: Id): Promise<StatementResult> {
    return this.storage.query(
      'SELECT COUNTRY_ID, STATE_ID, DISTRICT_ID, CITY_ID FROM ULB_ADDRESS WHERE ULB_ID = ?', [ulbId]);
  }

  // --- pictures that came with the seed ---

  getImages(): Promise<DropDown[]> {
    // The picture itself travels as LOOKUP_NAME and so ends up in `dropdownValue`. Once
    // `setImageValue` has marked a row, it no longer appears here.
    return this.options(
      'SELECT LOOKUP_ID, IMAGE_BYTES AS LOOKUP_NAME FROM DEVICEIMAGESYNC WHERE IS_FLUSHED = 0 ORDER BY LOOKUP_ID', []);
  }

  getImagesFromLangIdandULB(ulbCode: Id, langId: Id): Promise<DropDown[]> {
    // The language is bound before the municipality, the reverse of the order in which the method
    // takes them.
    return this.options('SELECT LOOKUP_ID, IMAGE_BYTES AS LOOKUP_NAME FROM DEVICEIMAGESYNC'
      + ' WHERE IS_FLUSHED = 0 AND LANG_ID = ? AND ULB_CODE = ? ORDER BY LOOKUP_ID', [langId, ulbCode]);
  }

  getIcons(): Promise<DropDown[]> {
    return this.options(
      'SELECT ICON_ID AS LOOKUP_ID, ICON_BYTES AS LOOKUP_NAME FROM DYN_ICON_MST WHERE IS_FLUSHED = 0 ORDER BY ICON_ID',
      []);
  }

  /**
   * The path comes first because its placeholder stands in SET, before that of the id. Path and
   * mark change in one statement, so no row has a path while it still counts as unflushed. All
   * rows with this LOOKUP_ID are changed, whatever their language or municipality.
   */
  setImageValue(argument: [path: string, id: Id]): Promise<StatementResult> {
    return this.storage.query('UPDATE DEVICEIMAGESYNC SET IS_FLUSHED = 1, IMAGE_BYTES = ? WHERE LOOKUP_ID = ?', argument);
  }

  setIconValue(argument: [path: string, id: Id]): Promise<StatementResult> {
    return this.storage.query('UPDATE DYN_ICON_MST SET IS_FLUSHED = 1, ICON_BYTES = ? WHERE ICON_ID = ?', argument);
  }

  getTotalImages(): Promise<StatementResult> {
    // Counts the pictures that `setImageValue` has already marked, not those still to be done.
    return this.storage.query('SELECT COUNT(*) AS TOTAL_IMAGES FROM DEVICEIMAGESYNC WHERE IS_FLUSHED = 1');
  }

  // --- the inbox ---

  /** Those of one citizen, and those of which nobody knows to whom they came. */
  viewNotification(userId = '', onlyNew = false): Promise<StatementResult> {
    // Asks for what belongs to somebody else and leaves that out. With the owners 1: 'u', 2: 'v'
    // and 3: null, the user 'u' gets 1 and 3: null <> 'u' is not true, so 3 is not excluded. A
    // notice without any owner row is shown for the same reason.
    return this.storage.query(`SELECT * FROM NOTIFICATION_MST WHERE ${onlyNew ? 'IS_NEW = 1 AND ' : ''}`
      + 'NOTIFICATION_ID NOT IN (SELECT NOTIFICATION_ID FROM NOTIFICATION_OWNER WHERE USER_ID <> ?)', [userId]);
  }

  newNotification(title: string | null, value: string, userId: string | null = null): Promise<unknown> {
    return this.newNotifications([[title, value]], userId);
  }

  /** All of them at once: hundreds may have waited, and the server gives each only once. */
  newNotifications(notices: [title: string | null, value: string][], userId: string | null = null): Promise<unknown> {
    // Each notice makes two statements, and `args` has an entry for each at the same position: two
    // notices give four statements with `[first, [userId], second, [userId]]`. The owner row must
    // directly follow its notice, because `last_insert_rowid()` tells the number of the latest
    // insert; with all notices first, every owner would get the wrong one.
    return this.storage.queryAll({
      query: notices.flatMap(() => [
        'INSERT INTO NOTIFICATION_MST (NOTIFICATION_TITLE, NOTIFICATION_VALUE, IS_NEW) VALUES (?, ?, 1)',
        'INSERT INTO NOTIFICATION_OWNER VALUES (last_insert_rowid(), ?)',
      ]),
      args: notices.flatMap((notice) => [notice, [userId]]),
    }, 'newNotification');
  }

  /**
   * The ids are bound as one JSON text that `json_each` unfolds into rows, so the statement stays
   * the same for any number of them. An empty list deletes nothing.
   */
  async removeNotification(ids: unknown[]): Promise<void> {
    await this.storage.queryAll({
      query: ['NOTIFICATION_MST', 'NOTIFICATION_OWNER'].map((table) =>
        `DELETE FROM ${table} WHERE NOTIFICATION_ID IN (SELECT value FROM json_each(?))`),
      args: [[JSON.stringify(ids)], [JSON.stringify(ids)]],
    }, 'removeNotification');
  }

  // --- requests that wait for the network ---

  /**
   * Keeps a request. The documents of its name that were kept before it, and belong to none yet, are its own: the
   * app sends documents before the form that names them.
   */
  addtoOfflineAppExec(
    jsonData: string, appName: string, ackKey: string | null, haveAttach: number, haveChkList: number,
    serverName: string | null, userId: string | null,
  ): Promise<unknown> {
    // The insert has to come first, as the update takes the new request's number from
    // `last_insert_rowid()`. `USER_ID IS ?` also matches when both sides are null, which `=` would
    // not, so documents kept without a user are found too. Mind the flags: the columns want
    // HAVE_CHECKLIST before HAVE_ATTACH, while the method takes `haveAttach` first.
    return this.storage.queryAll({
      query: [
        'INSERT INTO OFFLINE_APPLICATION_EXEC (APP_NAME, APP_JSON, HAVE_CHECKLIST, HAVE_ATTACH, ACK_KEY, SERVER_NAME,'
        + " USER_ID, SUBMIT_DATE) VALUES (?, ?, ?, ?, ?, ?, ?, datetime('now'))",
        'UPDATE APP_ATTACH_MST SET OFFLINE_SERVICE_ID = last_insert_rowid()'
        + ' WHERE OFFLINE_SERVICE_ID IS NULL AND ATTACH_APP_NAME = ? AND USER_ID IS ?',
      ],
      args: [[appName, jsonData, haveChkList, haveAttach, ackKey, serverName, userId], [appName, userId]],
    }, 'addtoOfflineAppExec');
  }

  /**
   * OFFLINE_SERVICE_ID is left null here, which marks the document as waiting for its form.
   * `addtoOfflineAppExec` claims it later, but only under the same name and user.
   */
  addtoOfflineAttachExec(
    jsonData: string, appName: string, serverName: string | null, userId: string | null,
    attachmentBase64: string | null,
  ): Promise<StatementResult> {
    return this.storage.query('INSERT INTO APP_ATTACH_MST (ATTACH_APP_NAME, ATTACH_JSON, SERVER_NAME, USER_ID,'
      + " ATTACH_BASE64, SUBMIT_DATE) VALUES (?, ?, ?, ?, ?, datetime('now'))",
    [appName, jsonData, serverName, userId, attachmentBase64]);
  }

  getOfflineApp(userId: string): Promise<StatementResult> {
    // A request kept with a null user is not among these, since `=` does not match null.
    return this.storage.query(
      'SELECT * FROM OFFLINE_APPLICATION_EXEC WHERE USER_ID = ? ORDER BY OFFLINE_SERVICE_ID', [userId]);
  }

  getOfflineAppAttach(offlineServiceId: Id): Promise<StatementResult> {
    return this.storage.query(
      'SELECT * FROM APP_ATTACH_MST WHERE OFFLINE_SERVICE_ID = ? ORDER BY ATTACH_ID', [offlineServiceId]);
  }

  /** One request and its documents; others of the same name stay. */
  removeAppFromOfflineSerivce(offlineServiceId: Id): Promise<unknown> {
    const tables = ['OFFLINE_APPLICATION_EXEC', 'APP_ATTACH_MST'];
    // Documents that no request has claimed yet have a null OFFLINE_SERVICE_ID and stay.
    return this.storage.queryAll({
      query: tables.map((table) => `DELETE FROM ${table} WHERE OFFLINE_SERVICE_ID = ?`),
      args: tables.map(() => [offlineServiceId]),
    }, 'removeAppFromOfflineSerivce');
  }

  // --- modules, menus and forms ---

  getApplicationNameFromDB(langId: Id): Promise<StatementResult> {
    // One value serves every `?1` of the statement. Known entries come first, in the order of
    // their table. Then come offered applications whose id is not among them, one for each name
    // and department, with the smallest id. If application 10 is in module 3 and 11 has 10 as its
    // parent, 11 is offered with module 3. UNION drops repeated rows, so the descent ends even if
    // parents form a circle.
    return this.storage.query(SEARCH_ENTRIES, [langId]);
  }

  getFormModuls(langId: Id): Promise<StatementResult> {
    return this.storage.query(
      'SELECT * FROM DYN_MODULE_MST WHERE IS_ACTIVE = 1 AND LANG_ID = ? ORDER BY ORDER_NO', [langId]);
  }

  getMenuListFromModuleId(moduleId: Id, langId: Id): Promise<StatementResult> {
    return this.applications('IS_ACTIVE = 1 AND MODULE_ID = ?', moduleId, langId);
  }

  getSubMenuListFromParentId(parentId: Id, langId: Id): Promise<StatementResult> {
    return this.applications('IS_ACTIVE = 1 AND PARENT_ID = ?', parentId, langId);
  }

  /** Application 78 is given also while it is inactive: forms of other applications open it. */
  getMenuListFromAppId(appId: Id, langId: Id): Promise<StatementResult> {
    // The brackets are needed because AND binds tighter than OR: without them every active
    // application would match, whatever its id or language.
    return this.applications('(IS_ACTIVE = 1 OR APP_ID = 78) AND APP_ID = ?', appId, langId);
  }

  /**
   * `condition` must hold exactly one placeholder, for `id`, which is bound before the language.
   */
  private applications(condition: string, id: Id, langId: Id): Promise<StatementResult> {
    return this.storage.query(
      `SELECT * FROM DYN_APPLICATION_MST WHERE ${condition} AND LANG_ID = ? ORDER BY ORDER_NO`, [id, langId]);
  }

  haveSubMenu(moduleId: Id): Promise<StatementResult> {
    // EXISTS gives one row in either case, with 1 or 0 in HAVE_CHIELD, so callers must read the
    // value and not count rows. Any language counts.
    return this.storage.query('SELECT EXISTS (SELECT 1 FROM DYN_APPLICATION_MST WHERE IS_ACTIVE = 1 AND MODULE_ID = ?)'
      + ' AS HAVE_CHIELD', [moduleId]);
  }

  getFormControls(appId: Id, langId: Id): Promise<StatementResult> {
    return this.storage.query(FORM_CONTROLS, [appId, langId]);
  }

  getAddRowControls(addRowId: Id, langId: Id): Promise<StatementResult> {
    // The order differs from the parameters on purpose: ADD_ROW_CONTROLS has its language
    // placeholder first.
    return this.storage.query(ADD_ROW_CONTROLS, [langId, addRowId]);
  }

  executeQuery(query: string): Promise<StatementResult> {
    return this.storage.query(query);
  }
}
