/*
 * Keeps what can be paid, collects it and answers for the payments afterwards. What is due is
 * worked out anew on each call from fixed records and filed requests; the state holds only the
 * links, the paid marks and the transactions. A citizen links a number or searches for it, settle
 * marks it as paid and stores a transaction, and from then on the dues and the quick search leave
 * it out. A transaction has to be checked once before its receipt can be downloaded.
 */
import { Fields, done, refuse } from '../answers';
import { Context, Operations } from '../operation';
import { Citizen, HOME_ULB, State } from '../state';
import { pdf } from '../pdf';
import { KINDS, grant, requestWith } from '../requests';
import { settleEstate } from './estate';

/** Something that can be paid: found by its number, listed once it is linked. */
interface Payable {
  applicationId: string;
  number: string;
  /**
   * Text as it is shown, such as '1,840' with its comma; nothing here calculates with it.
   */
  amount: string;
  /** What a quick search answers; the app brings it into its own order. */
  found: Fields;
}

const ULB = { ulbId: HOME_ULB, ulbName: 'Kirankot Municipality' };
const NAMES: Record<string, string> = {
  '1200001': 'Marriage Registration', '1002': 'Professional Tax', '1400001': 'Property Tax',
  '1110004': 'Shops and Establishment', '1500002': 'Water Connection', '3400000': 'Fire Safety Certificate',
};
/** The kind of application under which the history lists a payment. */
const HISTORY_TYPES: Record<string, number> = { '1400001': 1400300, '1002': 2900101 };
/** Departments that open a payment page of their own, by its flag. */
const OWN_PAGES: Record<string, [type: number, name: string]> = {
  loadPaymentGatewayForHallRegistration: [3000003, 'Hall booking'],
  loadPaymentGatewayForHallChangeRequest: [3000002, 'Hall booking'],
  loadRentPaymentRequestData: [2600002, 'Estate Management'],
  loadInstallmentPaymentRequestData: [2600002, 'Estate Management'],
};

/** What a quick search answers for the fee of an application, by the service that collects it. */
const FEES: Record<string, (number: string, amount: string, name: string) => Fields> = {
  '1002': (pfsnlTaxNo, amount, name) => ({
    payableAmount: amount, payingAmount: amount, totalAmount: amount, creditAmount: '0', pfsnlTaxNo,
    applicationStatus: 'Approved', applFirstName: name, estblismntName: 'VERMA STORES',
  }),
  '1110004': (applicationNumber, amount, name) => ({
    payAmount: amount, totalAmount: amount, applType: '1100037', applTypeStr: 'New licence', estName: 'VERMA STORES',
    applFullName: name, ackReceiptNo: 'A7', applicationNumber,
  }),
  '1500002': (applicationNumber, amount, name) => ({
    modulePk: '71', applicantFullName: name, payAmount: amount, applicationNumber, licenseTypeName: 'New connection',
  }),
  '1200001': (rbdRegNo, amount, name) => ({
    rbdPayableAmt: amount, modulePk: '12', applicationID: '1200001', processName: 'MARRIAGE', totalAmount: amount,
    rbdAppMobNo: '9000000001', rbdAplicantName: name, rbdRegNo, payAppType: 'M', ulbCodeForFee: HOME_ULB,
  }),
  '3400000': (ackReceiptNo, amount, name) => ({
    amount, ackReceiptNo, applicationNumber: ackReceiptNo, fireAckNo: ackReceiptNo, noOfBlocks: '1', applicantName: name,
  }),
};
/** The fee of what a citizen files, by the kind of request. */
const FILED: Record<string, [applicationId: string, amount: string]> = {
  [KINDS.professionalTax[0]]: ['1002', '2500'], [KINDS.shops[0]]: ['1110004', '300'], [KINDS.water[0]]: ['1500002', '960.50'],
  [KINDS.marriage[0]]: ['1200001', '100'], [KINDS.fire[0]]: ['3400000', '1000'],
};

/**
 * Builds a payable whose search answer is the common municipality fields overlaid with those of
 * its service. The service must have an entry in FEES: property tax has none, so its records are
 * written out in PAYABLES.
 */
function fee(applicationId: string, number: string, amount: string, name = 'ASHA VERMA'): Payable {
  const found = { ulbCode: HOME_ULB, ulbName: ULB.ulbName, applicationName: NAMES[applicationId] };
  return { applicationId, number, amount, found: { ...found, ...FEES[applicationId](number, amount, name) } };
}

/**
 * Records with an empty found can be linked, listed and paid, but a quick search does not find
 * them. An amount of '0' does not count as paid: 4600103 stays among the dues until settle marks
 * it.
 */
const PAYABLES: Payable[] = [
  {
    applicationId: '1400001', number: '4600101', amount: '1,840',
    found: {
      totalTax: '2,040', totalRebate: '200', amountPayable: '1,840', payingAmount: '1,840', totalAmount: '1,840',
      ownerName: 'ASHA MOHAN VERMA', propertyAddress: '12 Lake View, Verma & Sons', mobileNumber: '9000000001',
      applicationNumber: '4600101', tenementNumber: '4600101', ulbName: ULB.ulbName, applicationName: 'Property Tax',
    },
  },
  fee('1002', 'PEC0460001', '2500'),
  fee('1110004', 'KRK/NSE/2026/01', '300'),
  fee('1500002', 'WD46202600000001', '960.50'),
  fee('1200001', 'KRK-MR-2026-000001', '100'),
  { applicationId: '1400001', number: '4600102', amount: '75', found: {} },
  { applicationId: '1400001', number: '4600103', amount: '0', found: {} },
];

/** What is due on a number: the records that are always there, and the fee of whatever was filed. */
function payables(state: State, number: unknown): Payable[] {
  // The number may belong to no request, or to one of a kind that costs nothing here; both leave
  // applicationId undefined, and only the fixed records can match.
  const request = requestWith(state, number);
  const [applicationId, amount] = FILED[request?.applicationId ?? ''] ?? [];
  return [
    ...PAYABLES.filter((one) => one.number === String(number).trim()),
    ...(request && applicationId ? [fee(applicationId, request.applicationNumber, amount, request.applicantName)] : []),
  ];
}

/**
 * The number alone is not enough: the service must match too, so 'PEC0460001' is found under
 * '1002' and under no other id.
 */
function payable(state: State, applicationId: unknown, number: unknown): Payable | undefined {
  return payables(state, number).find((one) => one.applicationId === String(applicationId));
}

/**
 * The key must be built exactly as settle writes it, for example '1002 PEC0460001'.
 */
function isPaid(state: State, { applicationId, number }: Payable): boolean {
  return state.all('paid').has(`${applicationId} ${number}`);
}

function links(state: State, { userId }: Citizen): Fields[] {
  return [...state.all('link').values()].filter((link) => link['userId'] === userId);
}

/** Settles what the portal's payment page was asked to collect, and remembers the transaction. */
export function settle(pairs: Fields, state: State): void {
  settleEstate(pairs, state);
  // The number arrives under a different field name for each service, so every value is tried as
  // one. Only the first match is settled: of { a: 'x', b: 'PEC0460001' } the second value gives
  // the professional tax of 2500.
  const [paid] = Object.values(pairs).flatMap((value) => payables(state, value));
  if (paid) {
    state.keep('paid', `${paid.applicationId} ${paid.number}`, {});
    // Runs for fixed records too, whose numbers need not belong to a filed request.
    grant(state, paid.number);
  }
  // From here on it does not matter whether anything matched: a payment for an unknown number
  // still gets a transaction, with its amount taken from the first of the listed fields that is
  // present.
  const trackId = state.number('T');
  const applicationId = paid?.applicationId ?? '';
  // The page's flag goes first, then the type for the history, then the service id itself: '1002'
  // becomes 2900101, while '1200001' stays 1200001. Without a match or a flag the type is 0, as
  // Number('') is, and the name falls back to 'Payment'.
  const [type, name] = OWN_PAGES[pairs['actionFlag']] ?? [HISTORY_TYPES[applicationId] ?? Number(applicationId), NAMES[applicationId]];
  state.keep('transaction', trackId, {
    userId: pairs['userId'],
    trackId,
    paymentAmount: paid?.amount ?? pairs['payAmount'] ?? pairs['totalFee'] ?? pairs['netAmount'] ?? pairs['amtTopay'] ?? '0',
    paymentDate: new Date().toLocaleDateString('en-GB'),
    merchantName: 'SBI ePay',
    paymentStatus: '0',
    applicationName: name ?? 'Payment',
    applicationType: type,
    ulbName: ULB.ulbName,
  });
}

/**
 * Someone else's payment is refused with the same text that is passed along for an unknown
 * trackId, so the answer does not reveal that it exists.
 */
function ownPayment(request: Fields, { state, citizen }: Context): Fields {
  const unknown = 'This payment is not known';
  const payment = state.find('transaction', request['trackId'], unknown);
  return payment['userId'] === citizen.userId ? payment : refuse(unknown);
}

/**
 * Makes the handler for one service, given the field in which that service sends its number. A
 * failed search is answered with an errorCode instead of being refused.
 */
function quickSearch(numberField: string) {
  return (request: Fields, { state }: { state: State }): Fields => {
    const due = payable(state, request['applicationId'], request[numberField]);
    if (!due || !Object.keys(due.found).length || String(request['ulbCode']) !== HOME_ULB) {
      return { errorCode: 'No record was found for this number' };
    }
    // The answer gets a copy, because the found of a fixed record is shared by all calls.
    return isPaid(state, due) ? { errorCode: 'Nothing is due on this number' } : done({ ...due.found });
  };
}

/**
 * Ids start with the municipality that was asked for: ulbCode 12 and '01' give '1201'.
 */
function places(key: string, names: [id: string, name: string][]) {
  return (request: Fields): Fields => done({
    [key]: names.map(([id, name]) => ({ columnId: `${request['ulbCode']}${id}`, columnName: name })),
  });
}

export const payments: Operations = {
  PORTAL_GET_USER_DUES: (request, { state, citizen }) => {
    // The assertion after payable relies on SAVE_LINK_APPL_PROFILE, which stores a link only for a
    // number that has a payable. Were that to disappear, isPaid would fail on undefined.
    const dues = links(state, citizen)
      .filter((link) => !request['applicationId'] || link['applicationId'] === String(request['applicationId']))
      .map((link) => payable(state, link['applicationId'], link['regNo'])!)
      .filter((due) => !isPaid(state, due));
    const size = Number(request['pageSize']);
    // Pages count from 1: page 2 of size 10 takes the dues from index 10 up to 19. totalCount is
    // the number before paging, with paid ones already left out.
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

  // Object.entries puts integer-like keys in ascending order, so the services are offered from
  // '1002' to '3400000', not as NAMES lists them.
  GET_LINK_APPL_PROFILE_DTLS: (_request, { state, citizen }) => done({
    cmnUserRegDtlsMpgBeanlist: links(state, citizen),
    applicationNameList: Object.entries(NAMES).map(([columnId, columnName]) => ({ columnId, columnName })),
  }),

  // Both failures are answered through msg, as success is, so a caller has to compare the text
  // with 'Success'.
  SAVE_LINK_APPL_PROFILE: (request, { state, citizen }) => {
    const { applicationId, regNo } = request;
    if (!payable(state, applicationId, regNo)) {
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
    // Searching only the citizen's own links keeps one citizen from removing another's.
    const link = links(state, citizen).find(({ regDtlsId }) => regDtlsId === request['regDtlsId'])
      ?? refuse('This registration is not linked');
    // Works because links are stored under their regDtlsId.
    state.all('link').delete(link['regDtlsId']);
    return done({ delinkRegNo: link['regNo'] });
  },

  PG_GET_TXN_HISTORY: (_request, { state, citizen }) => done({
    onlineTxnDtlsList: [...state.all('transaction').values()].filter((one) => one['userId'] === citizen.userId),
  }),

  PG_CHECK_PAYMENT_STATUS: (request, context) => {
    const payment = ownPayment(request, context);
    // Read before the status changes, so checked is true only for the check that moves the payment
    // from '0' to '1'; a repeated one answers false.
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

  // The table is sent as JSON text and is the same for every request. Its years add up to 700 +
  // 750 + 590 = 2040, the totalTax of 4600101; less the rebate of 200 that leaves the 1,840
  // payable there, so change them together.
  readPtFormBaseDataRefNumForQuickPay: () => done({ ptDuestable: JSON.stringify({
    '2024-25': { 'General Tax': '500', 'Water Tax': '200' },
    '2025-26': { 'General Tax': '550', 'Water Tax': '200' },
    '2026-27': { 'General Tax': '390', 'Education Cess': '200' },
  }) }),

  loadLangZoneForMobileApp: places('ptZoneList', [['01', 'East Zone'], ['02', 'West Zone']]),
  loadLangWardForMobileApp: places('ptWardList', [['11', 'Ward 1'], ['12', 'Ward 2'], ['21', 'Ward 3']]),
};
