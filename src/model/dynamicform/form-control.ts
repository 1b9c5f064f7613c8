import { Radio } from '../../common/util/metadata-text';
import { DropDown } from '../common/drop-down';

/**
 * One control of a form, with the section that it stands in and the list, event, search, checklist and copy rules that
 * belong to it. Flags are 1 or 0, or absent, which is neither. The page, the builder and the department's rules change
 * it while the form is open.
 */
export class formControls {
  // Section and place
  sectionTitle?: string;
  sectionHideOn: Radio[] = [];
  sectionVisibleOn: Radio[] = [];
  formId?: number;
  controlId?: number;
  orderNo?: number;

  // Identity, display and value
  controlKey?: string;
  controlType?: string;
  controlTitle?: string;
  inputType?: string;
  value?: unknown;
  options: Radio[] = [];
  checked = false;
  isRequired?: number;
  minInputLength?: number;
  maxInputLength?: number;
  validatorPattern?: string;
  patternMsg?: string;
  /** How far a day may lie in the future; without it, this year's end is the last one. */
  yearsAhead?: number;
  /** The first one of a list of years. */
  firstYear?: number;
  isEnabled?: number;
  isHidden?: number;
  controlHideOn: Radio[] = [];
  controlVisibleOn: Radio[] = [];
  ignoreValidationChk?: number;
  DUPKey?: string;
  formKey?: string;
  beanKey?: string;
  ulbKey?: string;

  // Drop-down
  ddTableName?: string;
  isParentDropDown?: number;
  parentKey?: string;
  ddParentCode?: string;
  isULBDependant?: number;
  dependantChield?: string;
  ddServiceName?: string;
  ddServiceEventId?: string;
  ddServiceBeanName?: string;
  ddKeyToLoadFromBean?: string;
  ddOnChangeServiceName?: string;
  ddOthersId?: string;
  ddOthersControlKey?: string;
  ddIsMultiSelect?: number;
  ddIsMultiSelectFields: string[] | undefined = [];
  /** What the list offers: see `OptionLoader`, which alone assigns it. */
  dropDown: DropDown[] = [];
  removeElementsFromDD: (string | number)[] = [];

  // Event
  eventName?: string;
  eventService?: string;
  eventResKeyToRec?: string;
  eventAddiionalPerameters?: string;
  eventFunctionToCallList: string[] | undefined = [];

  // Checklist and attachment
  processName?: string;
  checklistTitle?: string;
  hideDocuments: string[] | undefined = [];
  mandatoryDocuments: string[] | undefined = [];
  visibleDocuments: string[] = [];
  isAttachment?: number;
  maxAttachment?: number;

  // List of results
  searchServiceName?: string;
  searchResultHandler?: string;
  searchKeyToAccessFromBean: string[] | undefined = [];
  searchLabelList: string[] | undefined = [];
  searchPreloadedList?: string;
  hasEvent?: number;
  needHeader?: number;
  needSelection?: number;
  needExcollapse?: number;
  displaySearchCount?: number;
  displaySearchBar?: number;
  eventLabel?: string;
  searchBy?: string;
  searchByPlaceHolder?: string;
  searchList: Record<string, unknown>[] = [];

  // Copies and repeated rows
  saaId?: number;
  saaCopyFrom: string[] | undefined = [];
  saaCopyTo: string[] | undefined = [];
  saaIsCopyToFieldDisabled?: number;
  addrowFunctionCall: string[] | undefined = [];
  addrowControls: formControls[] = [];
}
