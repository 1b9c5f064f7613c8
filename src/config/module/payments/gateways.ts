/**
 * Holds the payment gateways' charges and the refund terms as text to be displayed. A gateway has
 * cards, a card has groups, and a group has rows that pair a condition with its charge; the
 * group's title is left out where a card has a single group that needs no heading. No amount is
 * calculated from these strings, so a changed rate here alters what the citizen reads and not what
 * is charged.
 */
export interface ChargeCard {
  title: string;
  groups: { title?: string; rows: [condition: string, charge: string][] }[];
}

export interface Gateway {
  /**
   * A closed set: another gateway has to be added to this union before it can stand in GATEWAYS.
   */
  id: 'sbi' | 'bob';
  /**
   * Can't be derived from the id: 'bob' is displayed as "State Cooperative Bank".
   */
  name: string;
  /**
   * Tells how to read all charges of the gateway: for 'sbi' taxes come on top, for 'bob' they are
   * already included.
   */
  note: string;
  cards: ChargeCard[];
}

/**
 * Only the charge half of a row; the condition is written beside it at each use.
 */
const NO_CHARGE = '0%(With minimum Rs. 1/- and maximum Rs no limit)';
/**
 * A whole row, with '0%' in the place of the condition. It repeats the wording of NO_CHARGE, so
 * the two should change together.
 */
const FROM_ONE_RUPEE: [string, string] = ['0%', 'With minimum Rs. 1/- and maximum Rs no limit'];
/**
 * Both debit card groups of 'sbi' point to this same array, so an edit changes both. Credit cards
 * have rows of their own at 0.90%: for Rs. 2000 that is Rs. 18, against Rs. 14 at 0.70% here.
 */
const SMALL_CARD_PAYMENTS: [string, string][] = [
  ['Upto Rs. 2000/-', '0.70% of transaction amount'],
  ['Above Rs. 2000/-', 'Not Allowed'],
];

/** The gateways through which the portal takes payments, and what they charge. */
export const GATEWAYS: Gateway[] = [
  {
    id: 'sbi',
    name: 'SBI ePay',
    note: '* Exclusive applicable Taxes',
    cards: [
      {
        title: 'Internet Banking',
        groups: [
          {
            title: 'State Bank Of India',
            rows: [['Upto Rs. 500/-', '3.5/Transaction'], ['Above Rs. 500/-', '6.5/Transaction']],
          },
          { title: 'Other Banks', rows: [['Upto Rs. 500/-', '5.00/Transaction'], ['Above Rs. 500/-', '7.5/Transaction']] },
        ],
      },
      {
        title: 'Debit Card',
        groups: [
          { title: 'State Bank Of India', rows: SMALL_CARD_PAYMENTS },
          { title: 'Other Banks', rows: SMALL_CARD_PAYMENTS },
        ],
      },
      {
        title: 'Credit Card',
        groups: [{
          title: 'Master Crd/Visa Card',
          rows: [['Upto Rs. 2000/-', '0.90% of transaction amount'], ['Above Rs. 2000/-', 'Not Allowed']],
        }],
      },
    ],
  },
  {
    id: 'bob',
    name: 'State Cooperative Bank',
    note: '* Including all applicable Taxes',
    cards: [
      { title: 'Local Debit Card', groups: [{ rows: [FROM_ONE_RUPEE, ['Onus Debit Cards', NO_CHARGE]] }] },
      {
        title: 'Credit Card',
        groups: [{
          rows: [FROM_ONE_RUPEE, ['Commercial Card', NO_CHARGE], ['International Card Cards', NO_CHARGE]],
        }],
      },
      { title: 'Net Banking', groups: [{ rows: [['NILL', NO_CHARGE]] }] },
      { title: 'Mobile Banking', groups: [{ rows: [['NILL', NO_CHARGE]] }] },
      { title: 'U.P.I.', groups: [{ rows: [FROM_ONE_RUPEE] }] },
    ],
  },
];

/**
 * The last paragraph ends in a colon and leads into the details, so it has to stay last and the
 * details must follow it directly. Where a sentence is split over several strings, the space at
 * the end of a piece keeps the words apart.
 */
export const REFUND_POLICY = {
  paragraphs: [
    'Fees that were paid for applications which were submitted and paid successfully are not refunded. Applications and '
      + 'bill payments can not be cancelled. The amount paid may be settled with the departments concerned. Failed '
      + 'transactions are refunded automatically under the standard policy of the provider of the gateway: within its '
      + 'standard number of days for net banking and debit cards, and by the next billing cycle for credit cards. An '
      + 'excess payment is settled under the rules of the department whose service was paid.',
    'An amount that was deducted from the citizen but not credited to the account of the ULB is refunded automatically '
      + 'by the provider of the gateway, once the issue has been brought to its notice.',
    'If money was deducted and no receipt came, please wait for ______ hours: the matter then settles itself.',
    'On a chargeback the ULB gives the payment receipt as proof of delivery. A chargeback must be claimed within 7 days '
      + 'of the transaction, and the request or e-mail must carry the following details:',
  ],
  details: [
    'Date of the transaction', 'Amount of the transaction', 'Merchant order id',
    'Transaction id or reference number', 'Name of the applicant', 'Type of service rendered',
  ],
  footnote: '* Usual causes of a chargeback are customer disputes, goods or services not delivered, defective service, '
    + 'processing errors, duplicate processing, wrong transaction data, payment by other means, and fraud.',
};
