import { Fields, done, refuse } from '../answers';
import { Context, Operations } from '../operation';
import { Citizen, HOME_ULB, State } from '../state';
import { pdf } from '../pdf';
import { settleEstate } from './estate';

/** Something that can be paid: found by its number, listed once it is linked. */
interface Payable {
  applicationId: string;
  number: string;
  amount: string;
  /** What a quick search answers; the app brings it into its own order. */
  found: Fields;
}

const ULB = { ulbId: HOME_ULB, ulbName: 'Kirankot Municipality' };
const NAMES: Record<string, string> = {
  '1200001': 'Marriage Registration', '1002': 'Professional Tax', '1400001': 'Property Tax',
  '1110004': 'Shops & Establishment', '1500002': 'Water Connection', '3400000': 'Fire Safety Certificate',
};
/** The kind of application under which the history lists a payment. */
const HISTORY_TYPES: Record<string, number> = { '1400001': 1400300, '1002': 2900101 };

const PAYABLES: Payable[] = [
  {
    applicationId: '1400001', number: '4600101', amount: '1,840',
    found: {
      totalTax: '2,040', totalRebate: '200', amountPayable: '1,840', payingAmount: '1,840', totalAmount: '1,840',
      ownerName: 'ASHA MOHAN VERMA', propertyAddress: '12 Lake View, Verma & Sons', mobileNumber: '9000000001',
      applicationNumber: '4600101', tenementNumber: '4600101', ulbName: ULB.ulbName, applicationName: 'Property Tax',
    },
  },
  {
    applicationId: '1002', number: 'PEC0460001', amount: '2500',
    found: {
      payableAmount: '2500', payingAmount: '2500', totalAmount: '2500', creditAmount: '0', pfsnlTaxNo: 'PEC0460001',
      applicationStatus: 'Approved', applFirstName: 'ASHA VERMA', estblismntName: 'VERMA STORES',
      ulbName: ULB.ulbName, applicationName: 'Professional Tax',
    },
  },
  {
    applicationId: '1110004', number: 'KRK/NSE/2026/01', amount: '300',
    found: {
      payAmount: '300', totalAmount: '300', applType: '1100037', applTypeStr: 'New licence', estName: 'VERMA STORES',
      applFullName: 'ASHA VERMA', ackReceiptNo: 'A7', applicationNumber: 'KRK/NSE/2026/01', ulbCode: HOME_ULB,
      ulbName: ULB.ulbName, applicationName: 'Shops & Establishment',
    },
  },
  {
    applicationId: '1500002', number: 'WD46202600000001', amount: '960.50',
    found: {
      applicationName: 'Water Connection', modulePk: '71', applicantFullName: 'ASHA VERMA', payAmount: '960.50',
      applicationNumber: 'WD46202600000001', licenseTypeName: 'New connection', ulbCode: HOME_ULB,
    },
  },
  {
    applicationId: '1200001', number: 'KRK-MR-2026-000001', amount: '100',
    found: {
      rbdPayableAmt: '100', modulePk: '12', applicationID: '1200001', processName: 'MARRIAGE', totalAmount: '100',
      rbdAppMobNo: '9000000001', rbdAplicantName: 'ASHA VERMA', rbdRegNo: 'KRK-MR-2026-000001', payAppType: 'M',
      ulbCodeForFee: HOME_ULB,
    },
  },
  { applicationId: '1400001', number: '4600102', amount: '75', found: {} },
  { applicationId: '1400001', number: '4600103', amount: '0', found: {} },
];

function payable(applicationId: unknown, number: unknown): Payable | undefined {
  return PAYABLES.find((one) => one.applicationId === String(applicationId) && one.number === String(number).trim());
}

function isPaid(state: State, { applicationId, number }: Payable): boolean {
  return state.all('paid').has(`${applicationId} ${number}`);
}

function links(state: State, { userId }: Citizen): Fields[] {
  return [...state.all('link').values()].filter((link) => link['userId'] === userId);
}

/** Settles what the portal's payment page was asked to collect, and remembers the transaction. */
export function settle(pairs: Fields, state: State): void {
  settleEstate(pairs, state);
  const paid = PAYABLES.find(({ number }) => Object.values(pairs).includes(number));
  if (paid) {
    state.keep('paid', `${paid.applicationId} ${paid.number}`, {});
  }
  const trackId = state.number('T');
  const applicationId = paid?.applicationId ?? '';
  state.keep('transaction', trackId, {
    userId: pairs['userId'],
    trackId,
    paymentAmount: paid?.amount ?? pairs['payAmount'] ?? pairs['totalFee'] ?? pairs['netAmount'] ?? '0',
    paymentDate: new Date().toLocaleDateString('en-GB'),
    merchantName: 'SBI ePay',
    paymentStatus: '0',
    applicationName: NAMES[applicationId] ?? 'Payment',
    applicationType: HISTORY_TYPES[applicationId] ?? Number(applicationId),
    ulbName: ULB.ulbName,
  });
}

function ownPayment(request: Fields, { state, citizen }: Context): Fields {
  const unknown = 'This payment is not known';
  const payment = state.find('transaction', request['trackId'], unknown);
  return payment['userId'] === citizen.userId ? payment : refuse(unknown);
}

function quickSearch(numberField: string) {
  return (request: Fields, { state }: { state: State }): Fields => {
    const due = payable(request['applicationId'], request[numberField]);
    if (!due || !Object.keys(due.found).length || String(request['ulbCode']) !== HOME_ULB) {
      return { errorCode: 'No record was found for this number' };
    }
    return isPaid(state, due) ? { errorCode: 'Nothing is due on this number' } : done({ ...due.found });
  };
}

function places(key: string, names: [id: string, name: string][]) {
  return (request: Fields): Fields => done({
    [key]: names.map(([id, name]) => ({ columnId: `${request['ulbCode']}${id}`, columnName: name })),
  });
}

export const payments: Operations = {
  PORTAL_GET_USER_DUES: (request, { state, citizen }) => {
    const dues = links(state, citizen)
      .filter((link) => !request['applicationId'] || link['applicationId'] === String(request['applicationId']))
      .map((link) => payable(link['applicationId'], link['regNo'])!)
      .filter((due) => !isPaid(state, due));
    const size = Number(request['pageSize']);
    const from = (Number(request['pageNumber']) - 1) * size;
    return done({ userRegDtlsMpgBeanList: dues.slice(from, from + size).map((due) => ({
      ...ULB,
      applicationName: NAMES[due.applicationId],
      regNo: due.number,
      totalAmount: due.amount,
      totalCount: String(dues.length),
      applicationId: due.applicationId,
      urlParameters: [{ paraName: 'applicationNumber', paraVal: due.number }],
    })) });
  },

  GET_LINK_APPL_PROFILE_DTLS: (_request, { state, citizen }) => done({
    cmnUserRegDtlsMpgBeanlist: links(state, citizen),
    applicationNameList: Object.entries(NAMES).map(([columnId, columnName]) => ({ columnId, columnName })),
  }),

  SAVE_LINK_APPL_PROFILE: (request, { state, citizen }) => {
    const { applicationId, regNo } = request;
    if (!payable(applicationId, regNo)) {
      return done({ msg: 'No registration has this number' });
    }
    if (links(state, citizen).some((link) => link['regNo'] === regNo && link['applicationId'] === applicationId)) {
      return done({ msg: 'This registration is linked already' });
    }
    const regDtlsId = state.number();
    state.keep('link', regDtlsId, {
      userId: citizen.userId, regDtlsId, applicationId, regNo, applicationName: NAMES[applicationId], ...ULB,
    });
    return done({ msg: 'Success' });
  },

  SAVE_DELINK_APPL_PROFILE: (request, { state, citizen }) => {
    const link = links(state, citizen).find(({ regDtlsId }) => regDtlsId === request['regDtlsId'])
      ?? refuse('This registration is not linked');
    state.all('link').delete(link['regDtlsId']);
    return done({ delinkRegNo: link['regNo'] });
  },

  PG_GET_TXN_HISTORY: (_request, { state, citizen }) => done({
    onlineTxnDtlsList: [...state.all('transaction').values()].filter((one) => one['userId'] === citizen.userId),
  }),

  PG_CHECK_PAYMENT_STATUS: (request, context) => {
    const payment = ownPayment(request, context);
    const checked = payment['paymentStatus'] === '0';
    payment['paymentStatus'] = checked ? '1' : payment['paymentStatus'];
    return done({ checked });
  },

  DOWNLOAD_PAYMENT_RECEIPT: (request, context) => {
    const payment = ownPayment(request, context);
    if (payment['paymentStatus'] !== '1') {
      refuse('There is no receipt for this payment');
    }
    return done({
      fileName: `receipts/${payment['trackId']}.pdf`,
      pdfByteBase64Key: pdf(`Receipt ${payment['trackId']}`, `Rs. ${payment['paymentAmount']}`),
    });
  },

  getRbdPaymentDtlsForQuickPay: quickSearch('rbdRegNo'),
  getSNEPaymentDtlsForQuickPay: quickSearch('applicationNumber'),
  getEcPaymentDtlsForQuickPay: quickSearch('pfsnlTaxNo'),
  getFirePaymentDtlsForQuickPay: quickSearch('ackReceiptNo'),
  getWdPaymentDtlsForQuickPay: quickSearch('applicationNumber'),
  getPtPaymentDtlsForQuickPay: quickSearch('tenementNumber'),

  readPtFormBaseDataRefNumForQuickPay: () => done({ ptDuestable: JSON.stringify({
    '2024-25': { 'General Tax': '500', 'Water Tax': '200' },
    '2025-26': { 'General Tax': '550', 'Water Tax': '200' },
    '2026-27': { 'General Tax': '390', 'Education Cess': '200' },
  }) }),

  loadLangZoneForMobileApp: places('ptZoneList', [['01', 'East Zone'], ['02', 'West Zone']]),
  loadLangWardForMobileApp: places('ptWardList', [['11', 'Ward 1'], ['12', 'Ward 2'], ['21', 'Ward 3']]),
};
