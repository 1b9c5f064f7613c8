const SIGN = '₹';
/** A figure behind which a comma stands: three figures follow, and pairs before them. */
const GROUP_END = /\d(?=(\d\d)+\d$)/g;

/**
 * An amount as it is shown everywhere: "₹ 1,25,000". Decimals stay as they came, and so does a text that is no number.
 * It is only to be read: what goes out is the amount itself, as the server sent it.
 */
export function rupees(amount: unknown): string {
  if (amountOf(amount) === undefined) {
    return String(amount ?? '');
  }
  const [whole, ...decimals] = figuresOf(amount).split('.');
  return `${SIGN} ${[whole.replace(GROUP_END, '$&,'), ...decimals].join('.')}`;
}

/** The number in a text of figures, or in a shown amount; nothing when there is none. */
export function amountOf(figures: unknown): number | undefined {
  const text = figuresOf(figures);
  return text === '' || Number.isNaN(Number(text)) ? undefined : Number(text);
}

function figuresOf(amount: unknown): string {
  return String(amount ?? '').replace(SIGN, '').replace(/,/g, '').trim();
}

/** To two decimals by the exact value of the sum; an exact half goes up. */
export function toPaise(sum: number): number {
  return Number(sum.toFixed(2));
}
