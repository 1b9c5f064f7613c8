/*
 * Runs the quick-pay page against canned answers, chosen by service name, and checks what it asks,
 * shows and pays. Each test opens its own page, fills the form, searches and then changes an
 * answer or publishes an event, as if something had happened elsewhere. The requests recorded so
 * far tell whether the page has asked again. Settling after an event matters, because the page's
 * handlers start work that nobody awaits.
 */
import { Type } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { TestBed } from '@angular/core/testing';
import { Events } from '../../common/util/events';
import { PaymentPage } from '../../services/common/services/payment-page';
import { openPage } from '../../testing/open-form';
import { QuickPayPage } from './quick-pay.page';

const due = (amountPayable: string) => ({ Result: '1', ownerName: 'ASHA', tenementNumber: '46011111', amountPayable });

/**
 * The page calls its form quickPayForm; the cast only satisfies the type and adds no field named
 * form.
 */
async function open() {
  const opened = await openPage(QuickPayPage as unknown as Type<QuickPayPage & { form: FormGroup }>, {
    params: { applicationId: '1400001' }, answers: { getPtPaymentDtlsForQuickPay: due('75') },
  });
  const { page } = opened;
  // Filtered anew at each call, so questions for zones, wards or the yearly breakdown don't count
  // as searches.
  const searches = () => opened.requests.filter((one) => one['serviceName'] === 'getPtPaymentDtlsForQuickPay')
    .map((one) => one['tenementNumber']);
  const search = async () => {
    await page.searchApplication();
    await opened.settle();
  };
  return { opened, page, searches, search };
}

describe('quick pay', () => {
  it('searches for the number that stands in the fields, whichever key has started the search', async () => {
    const { page, searches, search } = await open();
    page.isNew = false;
    // With isNew off, the parts are joined: '4601', '11' and '11' give '46011111', well over the
    // least length of 5.
    page.quickPayForm.patchValue({ zone: '4601', ward: '11', oldTenamentNumber: '11' });
    expect(page.disableButton()).toBe(false);
    await search();
    const field = document.querySelector<HTMLInputElement>('input[formcontrolname=oldTenamentNumber]')!;
    // A keyboard for Vandarai writes its own figures.
    field.value = '१२';
    ['input', 'change'].forEach((type) => field.dispatchEvent(new Event(type, { bubbles: true })));
    // The old result must go as soon as the number changes, or the due of one property could be
    // paid under another's number.
    expect(page.dataAvailable).toBe(false);
    await search();
    expect(searches()).toEqual(['46011111', '46011112']);
  });

  it.each([
    ['1002', { applicationNumber: ' pec0460001 ' }, 'PEC0460001'],
    ['1110004', { applicationNumber: 'krk/nse/2026/01 ' }, 'KRK/NSE/2026/01'],
    ['1400001', { tenementNumber: ' 46011a110001 ' }, '46011a110001'],
  ])('sends the number of service %s as the server knows it', async (applicationType, typed, expected) => {
    const { opened, page, search } = await open();
    page.quickPayForm.patchValue({ applicationType, ...typed });
    // Blanks at the ends don't count towards the limit: the tenement number has 14 characters as
    // typed but 12 without them, which is just allowed.
    expect([page.disableButton(), page.quickPayForm.valid]).toEqual([false, true]);
    await search();
    // The key under which the number goes out depends on the service, so the values of all
    // requests are looked through.
    expect(opened.requests.flatMap((request) => Object.values(request))).toContain(expected);
  });

  it('asks for the municipality first', async () => {
    const { opened, page, searches, search } = await open();
    // The number is complete here, so only the empty municipality can stop the search, and it is
    // told once.
    page.quickPayForm.patchValue({ ulbCode: '', tenementNumber: '46011111' });
    await search();
    expect([searches(), opened.told.length]).toEqual([[], 1]);
  });

  it('shows what is owed now when a payment page has gone, and offers to pay only what is due', async () => {
    const { opened, page, searches, search } = await open();
    // Nothing has been found yet, so there is nothing to ask again.
    TestBed.inject(Events).publish('duesOutdated');
    await opened.settle();
    expect(searches()).toEqual([]);
    page.quickPayForm.patchValue({ tenementNumber: '46011111' });
    await search();
    expect(page.isDue).toBe(true);
    // The repeated search finds a due of 0: the result is shown, but there is nothing to pay.
    opened.answers['getPtPaymentDtlsForQuickPay'] = due('0');
    TestBed.inject(Events).publish('duesOutdated');
    await opened.settle();
    expect([searches().length, page.dataAvailable, page.isDue]).toEqual([2, true, false]);
  });

  it('pays the amount that came, under whichever name', async () => {
    const { opened, page, search } = await open();
    // The amount is taken from the first of the service's keys that holds a readable one, and
    // stays the text that came.
    opened.answers['getEcPaymentDtlsForQuickPay'] = { payingAmount: '2500' };
    page.quickPayForm.patchValue({ applicationType: '1002', applicationNumber: 'PEC0460001' });
    await search();
    expect([page.isDue, page.amount]).toEqual([true, '2500']);
  });

  it('shows what was paid elsewhere when the citizen comes back, and leaves the rest as it is', async () => {
    const { opened, page, searches, search } = await open();
    page.quickPayForm.patchValue({ tenementNumber: '46011111' });
    await search();
    // Kept to compare by identity: an equal answer must leave the very same object in place.
    const { found } = page;
    const comeBack = async () => {
      TestBed.inject(Events).publish('cameBack');
      await opened.settle();
    };
    await comeBack();
    expect([searches().length, page.found === found]).toEqual([2, true]);
    // A failed look leaves the result on show but in doubt, so paying asks once more, the fourth
    // search, and then tells the failure.
    opened.answers['getPtPaymentDtlsForQuickPay'] = undefined;
    await comeBack();
    expect(page.isDue).toBe(true);
    await page.initiatePayment();
    expect([searches().length, opened.told]).toEqual([4, [expect.stringContaining('There is an error')]]);
    opened.answers['getPtPaymentDtlsForQuickPay'] = due('0');
    await comeBack();
    expect([page.dataAvailable, page.isDue]).toEqual([true, false]);
  });

  it('pays nothing when a part was paid elsewhere while the question stood there', async () => {
    const { opened, page, search } = await open();
    page.quickPayForm.patchValue({ tenementNumber: '46011111' });
    await search();
    const payments = TestBed.inject(PaymentPage);
    const portal = vi.spyOn(payments, 'open').mockResolvedValue(true);
    // The due falls from 75 to 25 while the citizen is being asked, after the payment has taken
    // hold of the old result. The first attempt therefore opens nothing, and the second pays 25.
    vi.spyOn(payments, 'mayBegin').mockImplementationOnce(async () => {
      opened.answers['getPtPaymentDtlsForQuickPay'] = due('25');
      TestBed.inject(Events).publish('cameBack');
      await opened.settle();
      return true;
    }).mockResolvedValue(true);
    await page.initiatePayment();
    expect([page.amount, portal.mock.calls]).toEqual(['25', []]);
    await page.initiatePayment();
    expect(portal).toHaveBeenCalledWith(expect.stringContaining('amountPayable=25&'), expect.anything());
  });
});
