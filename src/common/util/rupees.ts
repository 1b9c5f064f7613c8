const SIGN = '₹';

/** An amount as it is shown everywhere: "₹ " and its figures. */
export function rupees(amount: unknown): string {
  return `${SIGN} ${String(amount ?? '')}`;
}

/** The figures of a shown amount, thousands separators included: "₹ 1,250" gives "1,250". */
export function figuresOf(shown: unknown): string {
  return String(shown ?? '').replace(SIGN, '').trim();
}

/** The number in a text of figures; nothing when there is none. */
export function amountOf(figures: unknown): number | undefined {
  const text = figuresOf(figures).replace(/,/g, '');
  return text === '' || Number.isNaN(Number(text)) ? undefined : Number(text);
}

/** To two decimals by the exact value of the sum; an exact half goes up. */
export function toPaise(sum: number): number {
  return Number(sum.toFixed(2));
}
