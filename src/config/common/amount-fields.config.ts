/** Fields that hold rupees, on forms as in replies of the server, whatever the department. */
const AMOUNT_FIELDS = new Set([
  // dues on the portal
  'rbdPayableAmt', 'payableAmount', 'payingAmount', 'payAmount', 'amount', 'totalTax', 'totalRebate', 'amountPayable',
  // professional tax
  'tax', 'totalAmount', 'totalAmountOld', 'totalTaxAmount',
  'taxAmount', 'previousInterest', 'intrest', 'penalty', 'totalPreviousInterest', 'totalInterest', 'noticeFee',
  'previousCreditAmount', 'totalPayableAmount', 'outstandingAmount', 'creditAmount',
  // property tax, as water connections show it
  'propertyTax', 'propertyTaxSoc',
  // shops
  'fees',
  // estate
  'dueRent', 'ulbDiscount', 'cgstTotal', 'sgstTotal', 'taxCalc', 'penaltyCalc', 'totalAmountPayable', 'amtTopay',
  // building permission
  'bucResiScrutinyAmt', 'bucNonResiScrutinyAmt', 'totalBucScrutinyAmt', 'totalFeeRes', 'totalFeeNonRes',
  'totalFeeScrutiny',
]);

export function isAmount(field: string | undefined): boolean {
  return AMOUNT_FIELDS.has(field ?? '');
}
