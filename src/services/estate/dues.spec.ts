/*
 * Tests the rules for ticking, summing and paying estate dues on plain records, without a page or
 * a server. Ticked dues are given as a run, the count of dues ticked from the start of the list.
 * Two builders make the dues, monthly rent and numbered instalments, and their small fixed taxes
 * keep the expected sums easy to follow by hand.
 */
import { EstateDue } from '../../model/estate/estate';
import {
  discountFault, dueDay, foundBy, instalmentFault, instalmentFields, markRun, payLists, rentFault, rentFields,
  runAfterTap, tapFault,
} from './dues';
import { INSTALMENTS, RENT, paymentAddress } from './estate-payment';

const month = (monthName: string, renAmt: unknown, penalty: unknown = 0): EstateDue =>
  ({ monthName, year: 2026, renAmt, cgst: '18', sgst: '18', penalty });
const instalment = (instalmntNumber: number, instalmnttotalAmount: unknown): EstateDue =>
  ({ instalmntNumber, instalmnttotalAmount, cgst: 1, sgst: 1, gst: 2, penalty: 0 });

describe('the dues of an estate', () => {
  // A tap on the first open due adds it. A tap inside the run cuts it there: with 3 ticked,
  // position 1 leaves 1, so the due tapped and the one behind it are both unticked.
  it.each([[0, 0, 1], [2, 2, 3], [3, 1, 1], [3, 0, 0], [3, 2, 2]])('with %s ticked, a tap on position %s leaves %s ticked', (run, position, expected) => {
    expect(runAfterTap(run, position)).toBe(expected);
  });

  // The known parts come to 2000 + 18 + 18 = 2036. A total of 2455 shows that a penalty is
  // missing, a total of 2036 that there is none. In the case without taxes, 2000.6 is rounded up
  // before it is compared with 2001.
  it.each([
    ['the next', 1, {}, undefined],
    ['one behind an open one', 2, {}, 'DO_THE_PAY_PREV_MONTH'],
    ['one without its rent', 1, { renAmt: null }, 'DUE_WITHOUT_AMOUNT'],
    ['one whose penalty is only in the total', 1, { penalty: undefined, totalAmtToPay: '2455' }, 'DUE_WITHOUT_AMOUNT'],
    ['one without a penalty', 1, { penalty: undefined, totalAmtToPay: '2036' }, undefined],
    ['one without taxes, whose total is in whole rupees', 1,
      { renAmt: '2000.6', cgst: undefined, sgst: undefined, totalAmtToPay: '2001' }, undefined],
    ['a ticked one, whatever it lacks', 0, { renAmt: '' }, undefined],
  ])('with one ticked, a tap on %s', (_, position, gap, expected) => {
    const dues = [0, 1, 2].map((place) => ({ ...month('May', '2000'), ...(place === position ? gap : {}) }));
    expect(tapFault(dues, 1, position, 'renAmt')).toBe(expected);
  });

  it('marks what was ticked, also when it no longer is', () => {
    const dues = [month('May', 1), month('June', 1), month('July', 1)];
    markRun(dues, 2);
    markRun(dues, 1);
    // June was marked once, so it goes back to 0. July never was, and stays without a mark.
    expect(dues.map((due) => due.checked)).toEqual([1, 0, undefined]);
    expect(payLists(dues, 1, RENT.name)).toEqual({ checkedVales: 'May2026,', unCheckedVales: 'June2026,July2026,' });
    // Number and amount are joined with nothing between them: 1 and 75 give "175".
    expect(payLists([instalment(1, 75), instalment(2, 80.5)], 2, INSTALMENTS.name))
      .toEqual({ checkedVales: '175,280.5,', unCheckedVales: '' });
  });

  it('sums the rent; only a rented unit is charged by the sum', () => {
    const ticked = [month('May', '0.1', '1198.2'), month('June', 0.2)];
    // 1198.2 + 0.3 + 36 + 36 = 1270.5, which rounds to 1271. Rounding to paise at each step keeps
    // 0.1 + 0.2 at exactly 0.3.
    expect(rentFields(ticked, { category: 'RENTESTATEUNIT' })).toEqual(
      { penaltyCalc: 1198.2, dueRent: 0.3, cgstTotal: 36, sgstTotal: 36, totalAmountPayable: 1270.5, amtTopay: 1271 });
    expect(rentFields(ticked, { category: 'RENTESTATEUNIT', isTaxApplicable: 'NO' })).toEqual(
      { penaltyCalc: 1198.2, dueRent: 0.3, totalAmountPayable: 1198.5, amtTopay: 1199 });
    expect(rentFields(ticked, {})).toMatchObject({ amtTopay: 1271 });
    // For another category the two payable fields are left out, so merging the result can't
    // overwrite the server's amounts.
    expect(rentFields([], { category: 'LAND' })).toEqual({ penaltyCalc: 0, dueRent: 0, cgstTotal: 0, sgstTotal: 0 });
  });

  it('takes the discount off the instalments, and shows the sum of both taxes without adding it', () => {
    const ticked = [instalment(1, '1000.25'), instalment(2, 234.25)];
    // 1234.5 + 2 + 2 - 100 = 1138.5. Adding taxCalc as well would count the taxes twice.
    expect(instalmentFields(ticked, { ulbDiscount: '100' })).toEqual({
      penaltyCalc: 0, dueRent: 1235, cgstTotal: 2, sgstTotal: 2, taxCalc: 4, totalAmountPayable: 1138.5, amtTopay: 1139,
    });
    // With nothing ticked the discount would lead to -100; the sum stops at 0.
    expect(instalmentFields([], { ulbDiscount: 100 })).toMatchObject({ totalAmountPayable: 0, amtTopay: 0 });
  });

  it('keeps the number that was asked for, unless the server says it too', () => {
    expect([{}, { contractNumber: '' }, { contractNumber: 8 }].map((found) => foundBy('contractNumber', 'HC1', found)))
      .toEqual([{ contractNumber: 'HC1' }, { contractNumber: 'HC1' }, { contractNumber: 8 }]);
  });

  // 18:30 UTC on the 30th is already midnight of the 31st at UTC+5:30. Text that is no date comes
  // back as it is.
  it.each([
    ['2026-12-31T00:00:00Z', '31/12/2026'], [Date.parse('2026-12-30T18:30:00Z'), '31/12/2026'],
    ['31/12/2026 05:30', '31/12/2026'], ['end of the year', 'end of the year'],
  ])('is due on a day, which comes as %s', (written, shown) => expect(dueDay(written)).toBe(shown));

  it('has nothing to pay where the server has no rows, and no agreement that has not begun', () => {
    const begun = { agremntStartDate: '2025-04-01' };
    // Even an empty list without a start date counts as an agreement that has not begun, because
    // that is checked before the rows.
    expect([begun, { ...begun, estRentDemandDtlsBean: [] }, { estRentDemandDtlsBean: [] },
      { ...begun, estRentDemandDtlsBean: [month('May', 1)] }].map(rentFault))
      .toEqual(['NO_RENT_DUE', 'NO_RENT_DUE', 'VALID_AGREEMENT_NO', undefined]);
    expect([{}, { estInstalmentDemandDtlsBean: [instalment(1, 1)] }].map(instalmentFault)).toEqual(['NO_PAYMENT_DUE', undefined]);
  });

  // 100 + 1 + 1 makes the 102; the gst of 2 stays out of it.
  it.each([[undefined, undefined], [101, undefined], ['102', 'AMOUNT_GET_SETTLED'], [103, 'DISOUNT_IS_MORE']])(
    'a discount of %s on 102 rupees: %s', (ulbDiscount, expected) => {
      expect(discountFault([instalment(1, 100)], { ulbDiscount })?.message).toBe(expected);
    });

  it('tells the payment page what the reply holds, whatever stands in a name', () => {
    // The empty trackId and the amount of 0 are dropped, and the name has to be encoded, or its
    // "&" would split it into two parameters.
    const address = new URL(paymentAddress(RENT, { firmName: 'Rao & Sons = 1', trackId: '', amtTopay: 0 }, '7', '46'));
    expect([...address.searchParams]).toEqual([
      ['actionFlag', 'loadRentPaymentRequestData'], ['pagedisp', 'static'], ['firmName', 'Rao & Sons = 1'],
      ['createdUserId', '7'], ['receivedFrom', '3'], ['paymentStatus', '0'], ['ulbCode', '46'],
    ]);
  });
});
