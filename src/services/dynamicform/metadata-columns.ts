/*
 * Turns rows of form metadata into module, application and control objects. Three tables name, for
 * the fields of a target class, the column each comes from and, where the raw value won't do, a
 * converter. One generic loop walks such a table and writes into a fresh instance, which the
 * exported readers supply together with the matching table. The reader for controls adds a step of
 * its own afterwards, since the ticked radio option depends on two columns of the same row.
 */
import { Radio, pairsOf, piecesOf, textOf } from '../../common/util/metadata-text';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formControls } from '../../model/dynamicform/form-control';
import { formModule } from '../../model/dynamicform/form-module';

type Read = (column: unknown) => unknown;
/** A column taken as it is, or read in a way of its own. */
type Columns<T> = Partial<Record<keyof T, string | [column: string, read: Read]>>;
export type MetadataRow = Record<string, unknown>;

const isAbsent = (column: unknown) => textOf(column) === undefined;
/**
 * Keeps a converter away from absent columns. Number(null) is 0 and String(null) is 'null', so
 * without this a null MAX_LENGTH would turn into a limit of 0.
 */
const whenGiven = (read: Read): Read => (column) => (isAbsent(column) ? undefined : read(column));

const names = whenGiven(piecesOf);
const pairs = whenGiven(pairsOf);
/**
 * An absent column becomes an empty list here, not undefined, so it can be looped over without a
 * check; readControl does that with options.
 */
const rules: Read = (column) => (isAbsent(column) ? [] : pairsOf(column));
const trimmed = whenGiven((column) => String(column).trim());
const lowerCased = whenGiven((column) => String(column).toLowerCase());
const number = whenGiven(Number);
/**
 * Replaces only the absent case: a column that holds '1' stays the string '1' and isn't made a
 * number.
 */
const zero: Read = (column) => (isAbsent(column) ? 0 : column);
/**
 * Takes 1 and '1' alike. Anything else, an absent column included, gives false.
 */
const ticked: Read = (column) => String(column) === '1';

/**
 * The compiler checks the keys against the class, because Columns is built on keyof. The column
 * names are plain strings: a misspelt one compiles and reads undefined from the row.
 */
const MODULE_COLUMNS: Columns<formModule> = {
  moduleId: 'MODULE_ID',
  moduleName: 'MODULE_NAME',
  moduleDesc: 'MODULE_DESC',
  isActive: 'IS_ACTIVE',
  isEnable: 'IS_ENABLE',
  restrictedULBs: 'RESTRICTED_ULBS',
  isQuickService: 'IS_QUICK_SERVICE',
  orderNo: 'ORDER_NO',
};

const APPLICATION_COLUMNS: Columns<formApplicationMenu> = {
  staticPageParam: ['STATIC_PAGE_PERAM', pairs],
  staticPageName: 'STATIC_PAGE_NAME',
  appId: 'APP_ID',
  parentId: 'PARENT_ID',
  moduleId: 'MODULE_ID',
  appType: 'APPLICATION_TYPE',
  appName: 'APPLICATION_NAME',
  appDesc: 'APPLICATION_DESC',
  onLoadServiceName: 'ON_LOAD_SERVICE_NAME',
  onSaveServiceName: 'ON_SAVE_SERVICE_NAME',
  additionalPerameters: 'ADDI_PERAM',
  beanName: 'BEAN_NAME',
  nextPageAppId: 'NEXT_PAGE_APP_ID',
  serviceType: 'SERVICE_TYPE',
  keysOutsideBean: ['KEYS_OUTSIDE_BEAN', names],
  needActionButton: 'NEED_ACTION_BTN',
  ULBKeyInControl: ['ULB_KEY_IN_CONTROL', trimmed],
  loadResponseKeyToReceive: 'LOAD_RESPONSE_KEY_TO_RECEIVE',
  saveResponseKeyToReceive: 'SAVE_RESPONSE_KEY_TO_RECEIVE',
  onSaveFunctionList: ['SUBMIT_FUNCTION_CALL', names],
  onLoadFunctionList: ['ON_LOAD_FUNCTION_CALL', names],
  isActive: 'IS_ACTIVE',
};

/**
 * Lists come in two sorts: those read with rules are empty arrays when their column is absent,
 * those read with names are undefined then, and code that loops over the latter has to allow for
 * it.
 */
const CONTROL_COLUMNS: Columns<formControls> = {
  sectionTitle: 'SECTION_NAME',
  sectionHideOn: ['HIDE_ON', rules],
  sectionVisibleOn: ['VISIBLE_ON', rules],
  controlHideOn: ['CONTROL_HIDE_ON', rules],
  controlVisibleOn: ['CONTROL_VISIBLE_ON', rules],
  controlId: 'CONTROL_ID',
  eventFunctionToCallList: ['FUNCTION_TO_CALL', names],
  addrowFunctionCall: ['ADD_FUNCTION_CALL', names],
  formId: 'FORM_ID',
  controlTitle: 'CONTROL_TITLE',
  controlKey: ['CONTROL_KEY', trimmed],
  controlType: ['CONTROL_TYPE', lowerCased],
  inputType: 'INPUT_TYPE',
  ddTableName: 'DD_TABLE_NAME',
  ddServiceName: 'DD_SERVICE_NAME',
  ddServiceEventId: 'SERVICE_EVENT_ID',
  ddServiceBeanName: 'DD_SERVICE_BEAN_NAME',
  ddKeyToLoadFromBean: 'KEY_TO_LOAD_FROM_BEAN',
  ddOnChangeServiceName: 'DD_ONCHANGE_SERVICE_NAME',
  ddParentCode: 'PARENT_CODE',
  ddOthersId: 'DD_OTHERS_ID',
  ddOthersControlKey: 'CONTROL_KEY_TO_VISIBLE',
  ddIsMultiSelect: ['IS_MULTI_SELECT', zero],
  ddIsMultiSelectFields: ['MS_FIELDS', names],
  dependantChield: 'DEPENDANT_CHIELD',
  isULBDependant: 'IS_ULB_DEPENDANT',
  isAttachment: 'IS_ATTACHMENT',
  maxAttachment: 'MAX_ATTACHMENT',
  processName: 'CHECKLIST_DB_PROCESS_NAME',
  checklistTitle: 'CHECKLIST_TITLE',
  hideDocuments: ['ON_LOAD_HIDE_DOC', names],
  mandatoryDocuments: ['ON_LOAD_MANDATORY_DOC', names],
  ulbKey: 'ULB_KEY',
  DUPKey: 'DUP_KEY',
  formKey: 'FORM_KEY',
  beanKey: 'BEAN_KEY',
  isParentDropDown: 'IS_PARENT_DD',
  parentKey: 'PARENT_KEY',
  eventName: 'EVENT_NAME',
  eventService: 'EVENT_SERVICE_NAME',
  eventResKeyToRec: 'EVENT_RESPONSE_KEY_TO_RECEIVE',
  eventAddiionalPerameters: 'ADDI_PERAM',
  value: 'VALUE',
  validatorPattern: 'VALIDATOR_PATTERN',
  patternMsg: 'PATTERN_MSG',
  options: ['RADIO_OPTIONS', rules],
  checked: ['IS_CHECKED', ticked],
  isRequired: 'IS_REQUIRED',
  minInputLength: ['MIN_LENGTH', number],
  maxInputLength: ['MAX_LENGTH', number],
  isEnabled: 'IS_ENABLE',
  isHidden: 'IS_HIDDEN',
  orderNo: 'ORDER_NO',
  ignoreValidationChk: 'IGNORE_VALIDATION_CHK',
  hasEvent: 'HAS_EVENT',
  searchServiceName: 'SEARCH_SERVICE_NAME',
  needHeader: 'NEED_HEADER',
  needSelection: 'NEED_SELECTION',
  needExcollapse: 'NEED_EXCOLLAPSE',
  eventLabel: 'EVENT_LABLE',
  searchBy: 'SEARCH_BY',
  searchKeyToAccessFromBean: ['KEY_TO_ACEESS', names],
  searchByPlaceHolder: 'SEARCHBY_PLACEHOLDER',
  searchResultHandler: 'RESULT_HANDLER_FUNCTION',
  searchLabelList: ['SEARCH_LABLE_LIST', names],
  searchPreloadedList: 'PRELOADED_LIST',
  displaySearchCount: 'DISPLAY_SEARCH_COUNT',
  displaySearchBar: 'DISPLAY_SEARCHBAR',
  saaCopyFrom: ['SAA_COPY_FROM_KEY', names],
  saaCopyTo: ['SAA_COPY_TO_KEY', names],
  saaIsCopyToFieldDisabled: 'SAA_IS_COPY_TO_FIELD_DISABLED',
  saaId: 'SAA_ID',
};

function read<T extends object>(record: T, columns: Columns<T>, row: MetadataRow): T {
  // Each mapped field is assigned even when its column is absent, so a default set by the class
  // can end as undefined. A field that the table doesn't list keeps what the constructor gave it.
  for (const [field, source] of Object.entries(columns) as [string, string | [string, Read]][]) {
    // A bare name still goes through whenGiven: the value keeps its type, but an absent column
    // ends as undefined, not as null.
    const [column, convert] = typeof source === 'string' ? [source, whenGiven((value) => value)] : source;
    (record as MetadataRow)[field] = convert(row[column]);
  }
  return record;
}

export function readModule(row: MetadataRow): formModule {
  return read(new formModule(), MODULE_COLUMNS, row);
}

export function readApplication(row: MetadataRow): formApplicationMenu {
  return read(new formApplicationMenu(), APPLICATION_COLUMNS, row);
}

export function readControl(row: MetadataRow): formControls {
  const control = read(new formControls(), CONTROL_COLUMNS, row);
  // Runs after read because it needs both value and options. Ids are compared as text, so a VALUE
  // of 2 ticks the option with id '2'. Without a value no option is ticked.
  control.options.forEach((option: Radio) => {
    option.checked = control.value !== undefined && String(control.value) === option.id;
  });
  return control;
}
