/** What the server says of an agreement or a contract. Its fields go back as they came, with the app's sums. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type EstateRecord = Record<string, any>;

/** An unpaid month of rent or instalment of a hoarding. */
export interface EstateDue {
  /** 1 ticked, 0 unticked again; a due that was never ticked has no mark. */
  checked?: 0 | 1;
  [field: string]: unknown;
}

/** What the rent of an estate unit starts with until the server has said more. */
export class EstateRentPaymentDetailsBean {
  previousCreditAmt = 0;
  previousoutstandingAmt = 0;
  dueRent = 0;
  ulbDiscount = 0;
  cgstTotal = 0;
  sgstTotal = 0;
  amtTopay = 0;
  penaltyAmount = 0;
  penltyAmount = 0;
}

/** The same for the contract of a hoarding. */
export class EstateDetailsBean {
  penaltyCalc = 0;
  ulbDiscount = 0;
  cgstTotal = 0;
  sgstTotal = 0;
  taxCalc = 0;
  totalAmountPayable = 0;
}

/** The question for an agreement or a contract. */
export interface EstateRentSearchBean {
  ulbCode: string;
  rentLeaveLicenseNo?: string;
  contractNumber?: string;
  serviceName: string;
}
