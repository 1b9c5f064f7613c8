import { FormGroup } from '@angular/forms';
import { LANG_ID } from '../../config/common/common.config';
import { isOn } from '../../common/util/values';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { Reply } from '../../services/common/http/backend';
import { generateArrayObj, isBlank } from '../../services/common/services/form-values';

/** Adds "key~value" pairs, joined by ";", to a request; what it says replaces what stood there. */
export function generateAddiPeram<T extends Reply>(pairs: string | undefined, bean: T): T {
  pairs?.split(';').forEach((pair) => {
    const [key, value] = pair.split('~');
    (bean as Reply)[key] = value;
  });
  return bean;
}

/** What the citizen left empty does not travel; what is no text travels as one, but for lists and the number 0. */
export function cleaned(value: Reply, blankRowLists: string[] = []): Reply {
  const kept = Object.entries(value).filter(([key, one]) => !blankRowLists.includes(key)
    && one !== undefined && one !== null && one !== 'null' && one !== ''
    // Whole records that an earlier reply brought along are not the form's to send.
    && (typeof one !== 'object' || Array.isArray(one)));
  return Object.fromEntries(kept.map(([key, one]) =>
    [key, typeof one === 'string' || Array.isArray(one) || one === 0 ? one : String(one)]));
}

/** The value of a form under its own key, with who sends it beside it. */
export function envelope(
  form: FormGroup, menu: formApplicationMenu, value: unknown, serviceName: string | undefined, ulbCode: string,
): Reply {
  const own = (key: string) => form.controls[key]?.value;
  const identity = ['requestIdentifire', 'receivedFrom'].map((key) => [key, own(key)]);
  const citizen = ['userName', 'userId', 'postCode', 'loggedinPostCode'].map((key) => [key, own(key)]);
  return {
    [menu.beanName!]: value,
    serviceName,
    ...Object.fromEntries(identity),
    ulbCode,
    ...Object.fromEntries(citizen),
    locationCode: '1',
    langId: own('langId'),
  };
}

export interface FormRequest {
  form: FormGroup;
  menu: formApplicationMenu;
  ulbCode: string;
  userId?: string;
  /** Lists without a filled row are left out. */
  blankRowLists: string[];
  /** But what the server has and the citizen has emptied goes out empty. */
  emptied?: Reply;
  rowLists: string[];
  /** What the department makes of the values. */
  sent?: (values: Reply) => Reply;
  isDraft?: boolean;
}

/** What the department keeps at home leaves no text of a chosen option behind. */
function withoutNames(values: Reply, held: Reply): Reply {
  const kept = Object.keys(values).filter((key) => isBlank(values[key]) && !isBlank(held[key]));
  return { ...values, ...Object.fromEntries(kept.filter((key) => `${key}Name` in values).map((key) => [`${key}Name`, null])) };
}

/** The request that saves or searches with a filled form, in the shape that its application asks for. */
export function saveRequest(
  { form, menu, ulbCode, userId, blankRowLists, emptied, rowLists, sent, isDraft }: FormRequest,
): Reply {
  const held = form.getRawValue() as Reply;
  const values = withoutNames(sent?.(held) ?? held, held);
  const isListForm = isOn(menu.serviceType);
  // The department may have put something in the place of what is empty.
  const forgotten = isListForm ? [] : Object.entries(emptied ?? {})
    .filter(([key]) => key in values && (blankRowLists.includes(key) || isBlank(values[key])));
  const value = generateAddiPeram(
    menu.additionalPerameters, { ...cleaned(values, blankRowLists), ...Object.fromEntries(forgotten) });
  if (isDraft) {
    value['saveBeforeSubmitFlag'] = '1';
  }
  const lists = rowLists.filter((key) => !blankRowLists.includes(key) && key in values);
  const prepared = isListForm ? generateArrayObj(value, form, lists) : value;
  if (!menu.beanName) {
    return prepared;
  }
  const checklistId: unknown = form.controls['checklistId']?.value;
  const outside = (menu.keysOutsideBean ?? []).filter((key) => form.controls[key])
    .map((key) => [key, values[key]]);
  return {
    ...envelope(form, menu, prepared, menu.onSaveServiceName, ulbCode),
    ...(isListForm ? { userSessionInfo: {
      userId, langId: LANG_ID, loggedinPostCode: form.controls['loggedinPostCode']?.value } } : {}),
    ...(checklistId === undefined || checklistId === null ? {} : { checklistId }),
    ...Object.fromEntries(outside),
  };
}
