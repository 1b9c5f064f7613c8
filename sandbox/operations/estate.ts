/*
 * Shows and collects dues for rents and hoardings, which differ only in the names held by a Kind.
 * Paying takes two steps: save() notes the payment under a track id and leaves the dues alone, and
 * settleEstate() later takes them out by that id.
 */
import { Fields, done, refuse } from '../answers';
import { Operation, Operations } from '../operation';
import { State } from '../state';

const SAVED = 'estatePayment';

/**
 * Holds the names for one sort of contract: the wrapper in requests and answers, the store, the
 * field with the contract's number, and the list of dues in the record.
 */
interface Kind {
  bean: string;
  records: string;
  number: string;
  list: string;
  /** What the payment page has to be told. */
  keys: string[];
}

const RENT: Kind = {
  bean: 'rentPaymentDetailsBean', records: 'rent', number: 'rentLeaveLicenseNo', list: 'estRentDemandDtlsBean',
  keys: ['rentLeaveLicenseNo', 'firmName', 'tenantName', 'estRentEstateIdFk'],
};
const HOARDING: Kind = {
  bean: 'instalmentdetailsBean', records: 'hoarding', number: 'contractNumber', list: 'estInstalmentDemandDtlsBean',
  keys: ['contractNumber', 'autherisedName', 'estRentUlbHoardingFk'],
};

/** The number that was asked for is not said again. */
function search(kind: Kind, unknown: string): Operation {
  return (request, { state }) => done({ [kind.bean]: {
    ...state.findIn(request['ulbCode'], kind.records, request[kind.number], unknown), [kind.number]: undefined } });
}

/** The dues come as they are; what a citizen wants to pay comes as a text in the request. */
function save(kind: Kind): Operation {
  return (request, { state, citizen }) => {
    const sent: Fields = JSON.parse(String(request[kind.bean] ?? refuse('The request holds no details')));
    const record = state.findIn(request['ulbCode'], kind.records, sent[kind.number], 'No record has this number');
    // Written as 'not above 0', this also refuses an amount that is no number.
    if (!sent['checkedVales'] || !(Number(sent['amtTopay']) > 0)) {
      refuse('There is nothing to pay');
    }
    const trackId = state.number('T');
    // The text ends with a comma, so the last piece is empty and not counted: 'a,b,' splits into
    // three and gives 2.
    const paid = String(sent['checkedVales']).split(',').length - 1;
    // The record itself is kept with the payment, so settling needs no second search.
    state.keep(SAVED, trackId, { record, list: kind.list, paid });
    return done({ [kind.bean]: {
      ...Object.fromEntries(kind.keys.map((key) => [key, record[key]])), ulbCode: request['ulbCode'], trackId,
      amtTopay: sent['amtTopay'], userId: citizen.userId,
    } });
  };
}

/** Takes the dues that were paid out of the list, once. */
export function settleEstate(pairs: Fields, state: State): void {
  const payment = state.all(SAVED).get(String(pairs['trackId']));
  if (payment) {
    // The note goes first, so the same track id reported again removes nothing more; an unknown id
    // is ignored.
    state.all(SAVED).delete(String(pairs['trackId']));
    // Dues leave from the front of the list: with five dues and two paid, the last three stay.
    payment['record'][payment['list']].splice(0, payment['paid']);
  }
}

export const estate: Operations = {
  getRentPaymentDtls: search(RENT, 'No agreement has this number'),
  getInstallmentPaymentDtls: search(HOARDING, 'No contract has this number'),

  getDiscountDtls: (request, { state }) => done({ res: state.findIn(
    request['ulbCode'], 'hoarding', request['contractNumber'], 'No contract has this number')['ulbDiscount'] }),

  saveRentPaymentMobileAppRequest: save(RENT),
  saveInstallmentPaymentMobileAppRequest: save(HOARDING),
};
