import { Injectable } from '@angular/core';
import { DropDown } from '../../../model/common/drop-down';
import { StatementResult, resultRows } from './sql-storage';

@Injectable({ providedIn: 'root' })
export class DropDownService {
  /** Options from rows with `LOOKUP_ID` and `LOOKUP_NAME`. */
  populateDropDown({ res }: StatementResult): DropDown[] {
    return othersLast(resultRows(res).map((row) => option(row['LOOKUP_ID'], row['LOOKUP_NAME'])));
  }

  /** Options from the members of a map. */
  extractDropDownData(res: Record<string, never>, keyName?: string): DropDown[] {
    return Object.entries<unknown>((keyName ? res[keyName] : res) ?? {}).map(([id, value]) => option(id, value));
  }
}

const isOther = ({ dropdownValue }: DropDown) => /^(Other|अन्य)/.test(String(dropdownValue));

/** Who chooses "Other" has looked for something better first. */
export function othersLast(options: DropDown[]): DropDown[] {
  return [...options.filter((one) => !isOther(one)), ...options.filter(isOther)];
}

export function option(id: unknown, value: unknown): DropDown {
  return Object.assign(new DropDown(), { dropdownId: id, dropdownValue: value });
}
