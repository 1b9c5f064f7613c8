/*
 * Checks how DyEstateService ticks instalments and hands them over for payment, without the real
 * form page. The helper open builds a small page whose list, like the real one, turns a row only
 * when the rule answers true. Rule and list share selectedStatusList: the rule reads its length as
 * the number of dues ticked from the oldest on. Messages from toasts, dialogs and refused faults
 * land in told, in order.
 */
import { TestBed } from '@angular/core/testing';
import { FormControl, FormGroup } from '@angular/forms';
import { EstateRecord } from '../../../model/estate/estate';
import { Reply } from '../../common/http/backend';
import { Fault } from '../../common/services/fault';
import { cmnServices } from '../../common/services/services.service';
import { EstatePayment, INSTALMENTS } from '../../estate/estate-payment';
import { FormPage } from '../form-page';
import { DyEstateService } from './dyestate.service';

const FIELDS = ['dueRent', 'cgstTotal', 'sgstTotal', 'taxCalc', 'penaltyCalc', 'totalAmountPayable', 'amtTopay',
  'userId', 'langId', 'createdBy', 'createdPostCode'];

/** A form with three instalments of 1000, and a list that turns the tapped row as the form's own does. */
function open(ulbDiscount: unknown) {
  const told: string[] = [];
  const pay = vi.fn();
  TestBed.configureTestingModule({ providers: [
    DyEstateService,
    { provide: EstatePayment, useValue: { pay } },
    { provide: cmnServices, useValue: {
      translateKey: (key: string) => key, showToast: (text: string) => told.push(text),
      tell: (text: string) => told.push(text), getUserDetails: () => ({ userId: '7' }),
    } },
  ] });
  const rules = TestBed.inject(DyEstateService);
  // The due sits under hidden, where the rules read it. Each instalment comes to 1180 with its
  // tax: 1000 + 90 + 90.
  const rows = ['1', '2', '3'].map((instalmntNumber): Reply => ({ hidden: {
    instalmntNumber, instalmnttotalAmount: '1000', penalty: 0, cgst: 90, sgst: 90, gst: 180 } }));
  const form = new FormGroup({
    ulbDiscount: new FormControl(ulbDiscount), ...Object.fromEntries(FIELDS.map((key) => [key, new FormControl()])),
  }) as FormGroup;
  const page = {
    form, searchControl: { searchList: rows }, selectedStatusList: [] as Reply[],
    // push returns the new length, which is at least 1, so a fault is recorded and refused in one
    // expression.
    accepts: (fault?: Fault) => !fault || !told.push(fault.message ?? `see ${fault.field}`),
    unselect: (some: Reply[]) => {
      page.selectedStatusList = page.selectedStatusList.filter((row) => !some.includes(row));
    },
  };
  rules.onPageLoad(form, page as unknown as FormPage);
  const tap = (position: number) => {
    const row = rows[position];
    const was = page.selectedStatusList.includes(row);
    // The rule runs first and may unselect later rows, so the new list has to be built from what
    // selectedStatusList holds after the call.
    if (rules.calculateAmtToPayInstallment(row, {} as never, position)) {
      page.selectedStatusList = [...page.selectedStatusList.filter((one) => one !== row), ...(was ? [] : [row])];
    }
  };
  return { rules, rows, form, told, pay, tap, ticked: () => page.selectedStatusList.map((row) => rows.indexOf(row)) };
}

describe('the rules of the hoarding form', () => {
  it('keep the ticked instalments together and the sums in step', () => {
    const { rows, form, told, tap, ticked } = open('100');
    tap(2);
    expect([told, ticked()]).toEqual([['DO_THE_PAY_PREV_MONTH'], []]);
    // The last tap unticks the second row, and the third goes with it, as no gap may stay in the
    // run. One instalment is left: 1000 + 180 tax - 100 discount = 1080.
    [0, 1, 2, 1].forEach(tap);
    expect(ticked()).toEqual([0]);
    expect(form.value).toMatchObject({ dueRent: 1000, taxCalc: 180, totalAmountPayable: 1080, amtTopay: 1080 });
    // A due without an amount can't be summed up, so its tap is refused and the earlier tick
    // stays.
    delete (rows[1]['hidden'] as Reply)['instalmnttotalAmount'];
    tap(1);
    expect([told.at(-1), ticked()]).toEqual(['DUE_WITHOUT_AMOUNT', [0]]);
  });

  it('send the payment themselves, and only when there is something to pay', () => {
    const { rules, form, told, pay, tap } = open('1180');
    expect(rules.proceedToPayInstallment(form)).toBe(false);
    // One instalment of 1180 less the discount of 1180 leaves 0, which is refused. The second tick
    // makes it 2360 - 1180 = 1180, and the payment goes out.
    tap(0);
    expect(rules.proceedToPayInstallment(form)).toBe(false);
    expect(told).toEqual(['SELECT_AMT_TO_PAY', 'see searchlist', 'AMOUNT_GET_SETTLED']);
    expect(pay).not.toHaveBeenCalled();
    tap(1);
    expect(rules.proceedToPayInstallment(form)).toBe(false);
    const [kind, record] = pay.mock.lastCall as [unknown, EstateRecord];
    expect(kind).toBe(INSTALMENTS);
    // Each entry is the instalment's number followed directly by its amount and a comma: '1' and
    // '1000' give '11000,'.
    expect(record).toMatchObject(
      { checkedVales: '11000,21000,', unCheckedVales: '31000,', amtTopay: 1180, userId: '7', langId: '1' });
  });
});
