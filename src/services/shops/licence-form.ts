import { isOn, isSame } from '../../common/util/values';
import { FormUse, PAYMENT_STATE } from '../../config/module/shops/licence-forms.config';
import { ALWAYS_NEEDED, APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { generateDropDownData } from '../common/services/option-lists';
import { FormPage } from '../dynamicform/form-page';
import { fill, rowsIn } from '../dynamicform/rule-tools';
import { FAMILY, GODOWNS, MEMBERS, NATURES, keepRest, nameChoices, rowToSend, typedKinds } from './licence-rows';
import { MANAGER, holdersOf } from './people';
import { ONLY_ON_PAGE, changedOnPage } from './twins';

/*
 * The form of a licence or an intimation, as the tile opens it: how it starts, and what goes out. What happens between
 * is said by the hooks of the department.
 */

export type LicenceType = keyof typeof APPLICATION_TYPE;

/** What is being done: a new licence, a change of one that was found, and so on. */
export function isType({ form }: FormPage, ...types: LicenceType[]): boolean {
  return types.some((type) => isSame(form.controls['licenseApplicationType']?.value, APPLICATION_TYPE[type]));
}

// --- how it starts ---

/** Says how the form is saved, what it asks for and what it only shows. */
export function setUse(page: FormPage, { type, service, process, locked = [], ...lists }: FormUse): void {
  const { mandatoryDocuments = [], hideDocuments = [] } = lists;
  const documents = page.getControlDetails('checklistId')!;
  Object.assign(documents, { mandatoryDocuments, hideDocuments, processName: process ?? documents.processName });
  // The list may have been read already.
  page.checklistPage[0]?.setAttachmentsHidden(hideDocuments);
  page.checklistPage[0]?.setAttachmentsMandatory(mandatoryDocuments);
  page.applicationMenu.onSaveServiceName = service ?? page.applicationMenu.onSaveServiceName;
  if (type) {
    page.form.patchValue({ licenseApplicationType: type });
  }
  const hasLockedGodowns = isType(page, 'cancelledIntimation') && isOn(page.form.controls['godownAvl'].value);
  const gaps = ALWAYS_NEEDED.filter((field) => isBlank(page.form.controls[field].value));
  page.disbleControl([...locked, ...(hasLockedGodowns ? [GODOWNS] : [])].filter((field) => !gaps.includes(field)));
  if (isSame(page.preloadedFormData?.['managerExist'], 0)) {
    // By hand, a shop can do without one.
    MANAGER.forEach((field) => Object.assign(page.getControlDetails(field) ?? {}, { isRequired: 0 }));
  }
}

/** Rows show only some of what the server knows of them: the rest goes back with them. */
export async function keepLoadedRows(page: FormPage): Promise<void> {
  const { preloadedFormData: loaded, dcs } = page;
  if (loaded) {
    await dcs.rowsReady();
    [NATURES, MEMBERS, GODOWNS, FAMILY].forEach((list) => keepRest(rowsIn(page.form, list), loaded[list]));
    offerTypedKinds(page);
  }
}

/** By hand, the kind of a godown is typed: the list has to know those words too, also when a row is added. */
function offerTypedKinds(page: FormPage): void {
  const kinds = page.getControlDetails('godownNameVal', GODOWNS);
  const typed = typedKinds(rowsIn(page.form, GODOWNS));
  if (kinds && typed.length) {
    const { cmnservices: common } = page.dcs;
    void page.dcs.offer(kinds, async () => [
      ...await common.getDropDownFromDBFromParentId(common.langId, kinds.ddTableName!, kinds.ddParentCode!),
      ...generateDropDownData(typed),
    ]);
  }
}

// --- what goes out ---

/** The last things before the form is sent. */
export function finish(page: FormPage): void {
  const { form } = page;
  const values = form.getRawValue() as Reply;
  const optionsOf = (field: string, list: string) => page.getControlDetails(field, list)?.dropDown ?? [];
  const emptied = form.controls['aadharCardAvl']?.enabled && !isOn(values['aadharCardAvl'])
    ? holdersOf(values['aadharCardNo'], values) : [];
  fill(form, {
    ...Object.fromEntries([...PAYMENT_STATE, ...emptied].map((field) => [field, ''])), ulbName: values['ulbCode'],
  });
  nameChoices(rowsIn(page.form, NATURES), 'busNatCode', 'busNatDesc', optionsOf('busNatCode', NATURES));
  nameChoices(rowsIn(page.form, GODOWNS), 'godownNameVal', 'godownName', optionsOf('godownNameVal', GODOWNS));
  if (isType(page, 'modification')) {
    tellPageByHand(page);
  }
}

/** The page by hand reads the same record under other names. */
function tellPageByHand({ form, preloadedFormData: found = {}, dcs }: FormPage): void {
  const names = ONLY_ON_PAGE.filter((field) => field in found);
  const asFound = Object.fromEntries(names.map((field) => [field, found[field]]));
  fill(form, { ...asFound, ...changedOnPage({ ...form.getRawValue(), ...asFound }, found) });
  dcs.forget(names.filter((field) => !isBlank(found[field])));
}

/** The values with their rows as the server knows them. */
export function withRows(page: FormPage, values: Reply): Reply {
  const lists = [MEMBERS, GODOWNS, FAMILY].filter((list) => values[list]);
  return { ...values, ...Object.fromEntries(
    lists.map((list) => [list, rowsIn(page.form, list).map((row) => rowToSend(list, row))])) };
}
