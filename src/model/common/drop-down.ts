/** One option of a list control. */
export class DropDown {
  dropdownId!: string | number;
  dropdownValue!: string;
  checked? = false;
}
