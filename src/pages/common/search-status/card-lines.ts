import { DropDown } from '../../../model/common/drop-down';
import { rupees } from '../../../common/util/rupees';
import { shownDay } from '../../../common/util/times';

/** A record that becomes a card; its fields are shown in the order in which they were set. */
// The fields differ by host; "hidden" and "needAction" steer the card.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type CardRow = Record<string, any>;

/** What a row keeps under "selectionList", where rows can be chosen. */
export function selectionMark(selected: boolean, translate: (key: string) => string) {
  return selected
    ? { color: 'linear-gradient(-90deg, white, lightgray)', icon: 'done-all', label: translate('SELECTED'), selected }
    : { color: 'white', icon: 'checkmark', label: translate('SELECT'), selected };
}

const NOT_SHOWN = 'requestIdentifire';
const NO_DUE = rupees(0);

/**
 * The lines of a card. Labels go to fields by position as long as another label follows; so the last label is never
 * shown, and later fields show their own name. `asGiven`: the host has written the days.
 */
export function linesOf(row: CardRow, labels?: (string | null | undefined)[] | null, asGiven = false): DropDown[] {
  let used = 0;
  return fieldsOf(row).map((field) => {
    const next = labels?.[used + 1];
    const label = next === undefined || next === null ? field : labels![used++] ?? '';
    return { dropdownId: label, dropdownValue: asGiven ? row[field] : shownValue(row[field]) };
  });
}

/** Days come in many forms. A text without any sign is a number: of a phone, perhaps. */
function shownValue(value: unknown): string {
  return typeof value === 'string' && /[^\d]/.test(value) ? shownDay(value) : value as string;
}

export function fieldsOf(row: CardRow): string[] {
  return Object.keys(row).filter((field) => field !== NOT_SHOWN);
}

export interface CardSettings {
  needHeader: boolean;
  needSelection: boolean;
  /** Lines from the fourth on are folded away. */
  folded: boolean;
}

/** Bookkeeping is hidden by its label; header lines stand above the body. */
export function isLineHidden(label: unknown, position: number, settings: CardSettings): boolean {
  return (settings.needHeader && position < 2)
    || label === 'hidden' || label === 'eventLable'
    || label === (settings.needSelection ? 'selectionList' : 'needAction')
    || (settings.folded && position > 2);
}

/** Whether a card goes without its action button. */
export function lacksAction(row: CardRow, hasEvent: boolean): boolean {
  const active: unknown = typeof row['hidden'] === 'object' ? row['hidden']?.active : undefined;
  if (active !== undefined && active !== null && isZero(active)) {
    return hasEvent;
  }
  return (row['needAction'] !== undefined && row['needAction'] !== null && isZero(row['needAction'])) || !hasEvent;
}

/** Whether the button of a card pays. */
export function isToPay(lines: DropDown[], eventLable: string): boolean {
  return eventLable === 'makePayment' && lines[3]?.dropdownValue !== NO_DUE;
}

/** Text of the action button: some hosts let each row decide. */
export function actionText(
  lines: DropDown[], eventLable: string, translate: (key: string) => string,
): string {
  if (eventLable === 'paymentHistory') {
    return lines[8]?.dropdownId === 'eventLable' ? lines[8].dropdownValue : eventLable;
  }
  if (eventLable === 'makePayment') {
    return translate(isToPay(lines, eventLable) ? 'PAY_NOW' : 'NO_DUES');
  }
  return eventLable;
}

function isZero(flag: unknown): boolean {
  return flag === '' || Number(flag) === 0;
}
