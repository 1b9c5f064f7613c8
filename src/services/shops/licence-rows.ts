import { FormControl, FormGroup } from '@angular/forms';
import { heldRows } from '../../common/util/rows';
import { isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';
import { isBlank } from '../common/services/form-values';
import { isSamePerson } from './people';

/** The lists of a licence, as the server calls them. */
export const NATURES = 'lsGumLicBusNatDtlsBean';
export const MEMBERS = 'lsPartnershipDtlsBean';
export const GODOWNS = 'lsGumLicGodownDtlsBean';
export const FAMILY = 'lsGumLicConfDtlsBean';

/** By what a row is known: what else the server knows of it says nothing about another one. */
const NAMES: Record<string, [field: string, isSameOne: (one: unknown, other: unknown) => boolean]> = {
  [MEMBERS]: ['partnerName', isSamePerson],
  [GODOWNS]: ['godownName', isSame],
  [FAMILY]: ['confName', isSamePerson],
};

/** What a row holds of the stored one beyond its own fields. */
interface Rest {
  stored: Reply;
  fields: string[];
}
const rests = new WeakMap<FormGroup, Rest>();

/** Gives rows that show a record's rows what those hold beyond their fields, so that it goes back to the server. */
export function keepRest(rows: FormGroup[], stored: unknown): void {
  heldRows<Reply>(stored).slice(0, rows.length).forEach((values, position) => {
    const row = rows[position];
    const fields = Object.keys(values).filter((field) => !isBlank(values[field]) && !row.controls[field]);
    fields.forEach((field) => row.addControl(field, new FormControl({ value: values[field], disabled: true })));
    rests.set(row, { stored: values, fields });
  });
}

/** By hand, the kind of a godown is typed. In a form it stands where the id of a kind does; gives those words. */
export function typedKinds(godowns: FormGroup[]): string[] {
  const typed = godowns.map(({ controls }) => controls)
    .filter(({ godownNameVal, godownName }) => godownName && isBlank(godownNameVal.value));
  typed.forEach(({ godownNameVal, godownName }) => godownNameVal.setValue(godownName.value));
  return typed.map(({ godownName }) => godownName.value as string);
}

/** A row as it goes out. */
export function rowToSend(list: string, row: FormGroup): Reply {
  const { godownNameVal, ...others } = row.getRawValue() as Reply;
  const isTypedKind = isBlank(godownNameVal) || godownNameVal === others['godownName'];
  const values: Reply = isTypedKind ? others : { ...others, godownNameVal };
  const { stored = {}, fields = [] } = rests.get(row) ?? {};
  const [name, isSameOne] = NAMES[list] ?? [];
  // In a form, a kind is chosen by its id: it has a name in each language.
  const isSameKind = !isTypedKind && !fields.includes('godownNameVal') && isSame(godownNameVal, stored['godownNameVal']);
  const isAnother = !!name && !isSameKind && !isSameOne!(values[name], stored[name]);
  return isAnother ? Object.fromEntries(Object.entries(values)
    .filter(([field]) => field === name || !fields.includes(field))) : values;
}

/** What another row waits for: the first field of this one that holds nothing. */
export function blankIn({ controls }: FormGroup): string | undefined {
  return Object.keys(controls).find((field) => isBlank(controls[field].value));
}

/** Beside the chosen id, its words: the other road shows those. */
export function nameChoices(rows: FormGroup[], idField: string, nameField: string, options: DropDown[]): void {
  rows.forEach((row) => {
    const chosen = options.find(({ dropdownId }) => isSame(dropdownId, row.controls[idField]?.value));
    if (chosen) {
      row.setControl(nameField, new FormControl(chosen.dropdownValue));
    }
  });
}

const FAMILY_FIELDS = ['confName', 'relWithEmp'];
/** By hand, the list names confidential staff: they are no family, and keep their rows. */
const isFamily = ({ controls }: FormGroup) =>
  !isBlank(controls['relWithEmp'].value) || FAMILY_FIELDS.some((field) => controls[field].dirty);

/** Members of the employer's family each have a name and a relation. */
export function familyFault(rows: FormGroup[]): Fault | undefined {
  const missing = rows.map((row) => FAMILY_FIELDS.filter((field) => isBlank(row.controls[field].value)));
  const position = missing.findIndex((fields, i) => fields.length === 1 && isFamily(rows[i]));
  return position < 0 ? undefined
    : { field: `${FAMILY}/${position}/${missing[position][0]}`, message: 'INCOMPLETE_FAMILY_DETAILS' };
}

export function familyIn(rows: Reply[]): number {
  return rows.filter((row) => FAMILY_FIELDS.every((field) => !isBlank(row[field]))).length;
}
