import { PageState, tapOn, toPay } from './payment-tap';

const water = toPay('1500002', 'Water', 'WD1', '75');
const tax = toPay('1400001', 'Property Tax', '4600101', '1,840');

describe('a tap on a payment button', () => {
  it.each<[string, PageState | undefined, PageState | undefined, string]>([
    ['begins when no page is there', undefined, undefined, 'begin'],
    ['opens the refused page of this due', 'refused', undefined, 'show Water WD1, ₹ 75'],
    ['brings its page forward', 'open', undefined, 'show Water WD1, ₹ 75'],
    ['brings its page forward that was left and is still there', 'left', undefined, 'show Water WD1, ₹ 75'],
    ['does nothing while nobody knows whether the due was paid', 'gone', undefined, 'wait'],
    ['replaces the refused page of another due', undefined, 'refused', 'begin'],
    ['asks before another due\'s page is left', undefined, 'open', 'ask Property Tax 4600101, ₹ 1,840'],
    ['needs no second answer for a page that was left', undefined, 'left', 'begin'],
    ['begins when another due\'s page has just gone', undefined, 'gone', 'begin'],
    ['never opens a second page for one due', 'left', 'open', 'show Water WD1, ₹ 75'],
  ])('%s', (_, own, other, expected) => {
    const pages = [{ toPay: tax, state: other }, { toPay: { ...water }, state: own }]
      .flatMap(({ toPay: what, state }) => (state ? { toPay: what, state } : []));
    const tap = tapOn(water, pages);
    expect('page' in tap ? `${tap.does} ${tap.page.toPay.name}` : tap.does).toBe(expected);
  });

  it('knows a due again by service, municipality, number and amount', () => {
    expect(toPay(1400001, 'Tax', ' wd1 ', 1840).id).toBe(toPay('1400001', 'Property Tax', 'WD1', '1,840').id);
    expect(toPay('1400001', 'Tax', 'WD1', 1840, '46').due).not.toBe(toPay('1400001', 'Tax', 'WD1', 1840, 47).due);
    expect(toPay('1400001', 'Tax', 'WD1', 1841).id).not.toBe(toPay('1400001', 'Tax', 'WD1', 1840).id);
  });
});
