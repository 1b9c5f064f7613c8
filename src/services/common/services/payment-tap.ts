import { amountOf, rupees } from '../../../common/util/rupees';

/** What is paid. */
export interface ToPay {
  /** The same for the same due, whichever screen it was found on, and whatever of it is paid. */
  due: string;
  /** The due with its amount. */
  id: string;
  /** In the citizen's words. */
  name: string;
}

/**
 * Where a payment page stands: the browser has refused its window, it is open, it was left for another payment, or it
 * has just gone. One that was left may still be there, because the app can't close the page of a bank.
 */
export type PageState = 'refused' | 'open' | 'left' | 'gone';

/**
 * What a tap on a payment button does: a payment begins, its open page comes forward, the citizen is asked whether
 * another one shall be left, or nothing, until it is known whether the due was paid.
 */
export type Tap<Page> = { does: 'begin' | 'wait' } | { does: 'show' | 'ask'; page: Page };

/** One payment page at a time, none for another due than the tapped one, and never a second one for the same due. */
export function tapOn<Page extends { toPay: ToPay; state: PageState }>(wanted: ToPay, pages: Page[]): Tap<Page> {
  const same = pages.find(({ toPay }) => toPay.id === wanted.id);
  if (same) {
    return same.state === 'gone' ? { does: 'wait' } : { does: 'show', page: same };
  }
  const other = pages.find(({ state }) => state === 'open');
  return other ? { does: 'ask', page: other } : { does: 'begin' };
}

/**
 * `amount` as the server has sent it: who owes another amount pays something else. `ulbCode` where municipalities give
 * the same numbers.
 */
export function toPay(
  service: unknown, serviceName: string, number: unknown, amount: unknown, ulbCode: unknown = '',
): ToPay {
  const text = String(number ?? '').trim();
  const due = [service, ulbCode, text.toUpperCase()].join(' ');
  return {
    due,
    id: `${due} ${amountOf(amount)}`,
    name: `${[serviceName, text].filter(Boolean).join(' ')}, ${rupees(amount)}`,
  };
}
