import { done } from '../answers';
import { Operations } from '../operation';

export const estate: Operations = {
  getRentPaymentDtls: (request, { state }) => done({ rentPaymentDetailsBean: state.findIn(
    request['ulbCode'], 'rent', request['rentLeaveLicenseNo'], 'No agreement has this number') }),

  getInstallmentPaymentDtls: (request, { state }) => done({ instalmentdetailsBean: state.findIn(
    request['ulbCode'], 'hoarding', request['contractNumber'], 'No contract has this number') }),
};
