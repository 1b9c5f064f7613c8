import { heldRows } from '../../common/util/rows';
import { amountOf, toPaise } from '../../common/util/rupees';
import { asIsoDay, shownDay } from '../../common/util/times';
import { isFilled } from '../../common/util/values';
import { EstateDue, EstateRecord } from '../../model/estate/estate';
import { Fault } from '../common/services/fault';

/** The name under which the forms find their list of dues. */
export const DUES_LIST = 'searchlist';

const hasRows = (dues: unknown) => heldRows(dues).length > 0;

/** Key of the text that says why there is nothing to pay for an agreement. */
export function rentFault({ estRentDemandDtlsBean: dues, agremntStartDate }: EstateRecord): string | undefined {
  return dues && !agremntStartDate ? 'VALID_AGREEMENT_NO' : hasRows(dues) ? undefined : 'NO_RENT_DUE';
}

/** The same for the contract of a hoarding. */
export function instalmentFault({ estInstalmentDemandDtlsBean: dues }: EstateRecord): string | undefined {
  return hasRows(dues) ? undefined : 'NO_PAYMENT_DUE';
}

/** What was found by a number, which the server need not say again: whoever pays needs it too. */
export function foundBy(key: string, number: unknown, record: EstateRecord): EstateRecord {
  return isFilled(record[key]) ? record : { ...record, [key]: number };
}

/** "31/12/2026": nothing here has a time of its day. */
export function dueDay(value: unknown): string {
  return shownDay(asIsoDay(value) ?? value);
}

/**
 * Key of the text that says why a due can't be ticked. Dues are paid from the oldest on: the ticked ones are an
 * unbroken run from the start of the list. One without its whole amount would be paid with too little.
 */
export function tapFault(dues: EstateDue[], run: number, position: number, amount: string): string | undefined {
  return position > run ? 'DO_THE_PAY_PREV_MONTH'
    : position === run && !hasAmount(dues[position], amount) ? 'DUE_WITHOUT_AMOUNT' : undefined;
}

/** Penalty and taxes may be left out when there are none: then the others make up the total, maybe in whole rupees. */
function hasAmount(due: EstateDue, amount: string): boolean {
  const parts = [amount, 'penalty', 'cgst', 'sgst'].map((field) => amountOf(due[field]));
  const sum = toPaise(parts.reduce<number>((all, part) => all + (part ?? 0), 0));
  return parts[0] !== undefined && (!parts.includes(undefined) || Math.ceil(sum) >= (amountOf(due['totalAmtToPay']) ?? 0));
}

/** The length of the run after a tap on a due that can be ticked. */
export function runAfterTap(run: number, position: number): number {
  return position === run ? run + 1 : position;
}

/** Marks the dues as the server reads them. */
export function markRun(dues: EstateDue[], run: number): void {
  dues.forEach((due, position) => {
    if (position < run) {
      due.checked = 1;
    } else if (due.checked !== undefined) {
      due.checked = 0;
    }
  });
}

export interface Sums {
  amount: number;
  cgst: number;
  sgst: number;
  gst: number;
  penalty: number;
  /** What there is to pay before a discount. */
  total: number;
  /** The same after it, and in whole rupees. */
  payable: number;
  toPay: number;
}

/** `amount` names the field that holds rent or instalment. The sum of both taxes, `gst`, is only shown. */
export function sumsOf(dues: EstateDue[], amount: string, { taxed = true, discount = 0 } = {}): Sums {
  const sum = (field: string) => dues.reduce((all, due) => toPaise(all + (amountOf(due[field]) ?? 0)), 0);
  const [cgst, sgst] = [sum('cgst'), sum('sgst')];
  const [penalty, own] = [sum('penalty'), sum(amount)];
  const total = toPaise((taxed ? cgst + sgst : 0) + penalty + own);
  const payable = Math.max(0, toPaise(total - discount));
  return { amount: own, cgst, sgst, gst: sum('gst'), penalty, total, payable, toPay: Math.round(payable) };
}

/** What changes in the record of an agreement when its ticked months are these. */
export function rentFields(ticked: EstateDue[], { isTaxApplicable, category }: EstateRecord): EstateRecord {
  const taxed = isTaxApplicable !== 'NO';
  const sums = sumsOf(ticked, 'renAmt', { taxed });
  return {
    penaltyCalc: sums.penalty,
    dueRent: sums.amount,
    ...(taxed && { cgstTotal: sums.cgst, sgstTotal: sums.sgst }),
    // Other kinds of estate are charged what the server has worked out.
    ...((!isFilled(category) || category === 'RENTESTATEUNIT') && { totalAmountPayable: sums.payable, amtTopay: sums.toPay }),
  };
}

/** The same for the contract of a hoarding and its ticked instalments. */
export function instalmentFields(ticked: EstateDue[], { ulbDiscount }: EstateRecord): EstateRecord {
  const sums = sumsOf(ticked, 'instalmnttotalAmount', { discount: amountOf(ulbDiscount) });
  return {
    penaltyCalc: sums.penalty,
    dueRent: Math.round(sums.amount),
    cgstTotal: sums.cgst,
    sgstTotal: sums.sgst,
    taxCalc: sums.gst,
    totalAmountPayable: sums.payable,
    amtTopay: sums.toPay,
  };
}

/** Whether a discount leaves nothing to pay. */
export function discountFault(ticked: EstateDue[], { ulbDiscount }: EstateRecord): Fault | undefined {
  if (ulbDiscount === undefined || ulbDiscount === null) {
    return undefined;
  }
  const left = toPaise(sumsOf(ticked, 'instalmnttotalAmount').total - (amountOf(ulbDiscount) ?? 0));
  return left > 0 ? undefined : { field: DUES_LIST, message: left < 0 ? 'DISOUNT_IS_MORE' : 'AMOUNT_GET_SETTLED' };
}

/** The dues by name, those that are paid now and those that stay: "December2026,January2027,". */
export function payLists(dues: EstateDue[], run: number, name: [string, string]): EstateRecord {
  const list = (some: EstateDue[]) => some.map((due) => `${name.map((field) => due[field] ?? '').join('')},`).join('');
  return { checkedVales: list(dues.slice(0, run)), unCheckedVales: list(dues.slice(run)) };
}
