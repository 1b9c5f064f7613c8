import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import { QuickPayment } from '../../model/payments/payment';
import { Backend, Reply } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';
import { PaymentService } from './payment.service';

describe('the questions about payments', () => {
  let reply: Reply;
  let service: PaymentService;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [
      { provide: Backend, useValue: { post: () => of(reply) } },
      { provide: TranslateService, useValue: { instant: (key: string) => key } },
    ] });
    service = TestBed.inject(PaymentService);
  });

  const search = async (answer: Reply) => {
    reply = answer;
    return firstValueFrom(service.getSearchForQuickPayment(
      Object.assign(new QuickPayment(), { applicationId: '1500002', applicationNumber: 'WC1' })));
  };

  it('gives what was found in the order of the portal page, whatever the order of the reply', async () => {
    const found = await search({ applicationName: 'Water', payAmount: '90', errorCode: '', other: 1, ulbCode: 46 });
    expect(Object.entries(found!)).toEqual([
      ['actionFlag', 'saveWaterConnectionPaymentPage'], ['ulbCode', 46], ['licenseTypeName', undefined],
      ['payAmount', '90'], ['applicationNumber', 'WC1'], ['applicantFullName', undefined], ['modulePk', undefined],
      ['applicationName', 'Water'], ['result', 1],
    ]);
  });

  it.each([
    [{ errorCode: 'No such number', payAmount: '9' }, 'No such number'],
    [{ Result: '-1', errorMsg: 'closed' }, 'closed'],
    [{ Result: '-1' }, undefined],
    [{}, undefined],
    [{ Result: '1', applicantFullName: 'Asha', payAmount: null }, undefined],
  ])('takes %j for a refusal', async (answer, errorMsg) => {
    expect(await search(answer)).toEqual({ errorMsg, result: -1 });
  });

  it.each([
    ['0', 'PENDING', 'CHECK_STATUS'], [1, 'SUCCESS', 'PAYMENT_RECEIPT'], ['3', 'FAILURE', undefined],
    ['2', 'REFUND', undefined], [null, undefined, undefined],
  ])('shows the payment status %j as %s, to be followed by %s', (paymentStatus, word, action) => {
    const { PaymentHistoryList: [row] } = service.extractDatasearch(
      { Result: '1', onlineTxnDtlsList: [{ paymentStatus, paymentAmount: '1,250' }] });
    expect([row['paymentAmount'], row['paymentStatus'], row['needAction'], row['eventLable']])
      .toEqual(['₹ 1,250', word, !!action, action]);
  });
});
