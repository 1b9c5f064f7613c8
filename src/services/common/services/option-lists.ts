import { heldRows } from '../../../common/util/rows';
import { DropDown } from '../../../model/common/drop-down';
import { option, othersLast } from '../db/drop-down.service';
import { Reply } from '../http/backend';

function byLabel(options: DropDown[]): DropDown[] {
  return othersLast(
    options.sort((a, b) => (a.dropdownValue > b.dropdownValue ? 1 : a.dropdownValue < b.dropdownValue ? -1 : 0)));
}

/** Options whose id and label are the same. */
export function generateDropDownData(values: object, needToSort = true): DropDown[] {
  const options = Object.values(values).map((value) => option(value, value));
  return needToSort ? byLabel(options) : options;
}

/** Options from the lists of {columnId, columnName} in which the server gives them. */
export function extractDropDownData(res: Reply | null | undefined, keyName?: string): DropDown[] {
  const list = heldRows<Reply>(keyName ? res?.[keyName] : res)
    .flatMap((item) => ('columnId' in item ? item : heldRows<Reply>(Object.values(item))));
  return byLabel(list.map((item) => option(item['columnId'], item['columnName'])));
}

/** Options from a map of ids to labels. */
export function extractJSONDropDownData(map: object | null | undefined): DropDown[] {
  return byLabel(Object.entries(map ?? {}).map(([id, label]) => option(id, label)));
}

/** The same for a map of such maps. */
export function extractEmpDropDownData(map: object): DropDown[] {
  return byLabel(Object.values(map).flatMap((inner) => Object.entries(inner).map(([id, label]) => option(id, label))));
}
