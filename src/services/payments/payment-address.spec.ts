import { BASE_URL } from '../../config/common/common.config';
import { payableService } from '../../config/module/payments/payable-services';
import { Due } from '../../model/payments/payment';
import { dueAddress, quickPayAddress } from './payment-address';

const END = 'pagedisp=static&mobileNumberQuickPay=&emailIdQuickPay=';

describe('the address of a payment page', () => {
  const numbered = (applicationId: string | number, regNo = '', value = 'T17'): Due => ({
    applicationId, regNo, ulbId: 8, urlParameters: [{ paraName: 'applicationNumber', paraVal: value }],
  });

  it.each<[string, Due, string, string]>([
    ['property tax', numbered('1400001'), '250',
      'tenementNumber=T17&userId=42&receivedFrom=3&ulbCode=8&actionFlag=doHandlePtPayment&amountPayable=250'],
    ['marriage', numbered(1200001), '1,250.50',
      'rbdRegNo=T17&userId=42&receivedFrom=3&ulbCode=8&actionFlag=loadRbdFeePayment&rbdPayableAmt=1%2C250.50'],
    ['professional tax', numbered(1002), '9',
      'applicationNumber=T17&userId=42&receivedFrom=3&ulbCode=8&actionFlag=saveEcPaymentDtls&payableAmount=9&payingAmount=9'],
    ['a shop whose number has two codes', numbered('1110004', 'MSE/NSE/1'), '9',
      'applicationNumber=T17&userId=42&receivedFrom=3&ulbCode=8&actionFlag=saveShopsAndEstPaymentDtls&payAmount=9&applType=1100037'],
    ['a service that the app does not know', numbered('1500003'), '9',
      'applicationNumber=T17&userId=42&receivedFrom=3&ulbCode=8'],
    ['a due without parameters', { applicationId: '3400000', ulbId: 8 }, '9',
      'userId=42&receivedFrom=3&ulbCode=8&actionFlag=saveFireNocPaymentDtls&amount=9'],
    ['a value that would add a pair', numbered('1400001', '', 'T&amountPayable=1'), '9',
      'tenementNumber=T%26amountPayable%3D1&userId=42&receivedFrom=3&ulbCode=8&actionFlag=doHandlePtPayment&amountPayable=9'],
  ])('for %s', (_, due, totalAmount, pairs) => {
    expect(dueAddress({ ...due, totalAmount }, '42')).toBe(`${BASE_URL}${pairs}&${END}`);
  });

  it('is that of property tax for every due of the property-tax list', () => {
    expect(dueAddress({ ...numbered('1200001'), totalAmount: 9 }, '42', payableService('1400001'))).toBe(`${BASE_URL}applicationNumber=T17`
      + `&userId=42&receivedFrom=3&ulbCode=8&actionFlag=doHandlePtPayment&amountPayable=9&${END}`);
  });

  it('carries on what a search has found, in its order', () => {
    const found = { actionFlag: 'pay', owner: 'Rao & Sons', missing: undefined, result: 1 };
    expect(quickPayAddress(found, { ulbId: '46', mobile: '9000000001', email: 'a@b.in', userId: '42' })).toBe(
      `${BASE_URL}actionFlag=pay&owner=Rao%20%26%20Sons&missing=&result=1&ulbId=46&mobileNumberQuickPay=9000000001`
      + '&emailIdQuickPay=a%40b.in&userId=42&receivedFrom=3&pagedisp=static');
  });
});
