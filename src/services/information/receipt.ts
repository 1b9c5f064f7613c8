/*
 * Turns the server's reply about one request into a `Receipt`. The values come in a map under
 * English display names, which `DETAILS` ties to field names; actions, history and attachments are
 * taken from the reply itself.
 */
import { HistoryRow, Receipt, RequestAction, TrackSearchDetail } from '../../model/information/track-status';
import { Reply } from '../common/http/backend';

/** Our names of what the receipt tells under names of its own. */
const DETAILS = {
  number: 'Complain Number',
  category: 'Complaint Category',
  status: 'Status',
  subcategory: 'Complaint Sub Category',
  landmark: 'Landmark',
  ward: 'Ward',
  complainantName: 'Complainant Name',
  complainantContact: 'Complainant Contact Number',
  expdate: 'Expected Complaint Resolution Date',
  descproblem: 'Description of Problem',
} as const;

/** Reads what the server says of one request. */
export function readReceipt(reply: Reply): Receipt {
  // Compared as text, so 1 and '1' both count; a missing result becomes '' and is treated as a
  // refusal.
  const result = String(reply['Result'] ?? '');
  if (result !== '1') {
    return { result, errorMsg: reply['errorMsg'], trackSearchDetail: {} };
  }
  const shown = reply['commonReceiptMap'] as Reply;
  const detail: TrackSearchDetail = Object.fromEntries(
    Object.entries(DETAILS).map(([field, name]) => [field, shown[name]]));
  // The complaint number's English name serves as the sign that the names are the known ones.
  if (!(DETAILS.number in shown)) {
    // Outside English, the names may be others.
    const known: string[] = ['hidden', ...Object.values(DETAILS)];
    // Keeps name and value as pairs, so they can be shown under the server's own names. 'hidden'
    // is left out because it gets its own field below.
    detail.others = Object.entries(shown).filter(([name]) => !known.includes(name));
  }
  detail.hidden = reply['hidden'] || shown['hidden'];
  detail.actionList = reply['actionList'] as RequestAction[];
  if (String(reply['isHistoryAvl']) === '1') {
    detail.isHistoryAvl = reply['isHistoryAvl'];
    detail.commonHistoryList = reply['commonHistoryList'] as HistoryRow[];
  }
  return {
    result,
    trackSearchDetail: detail,
    complainAttachmentByCitizenList: reply['complainAttachmentByCitizenList'],
    complainAttachmentByOfficerList: reply['complainAttachmentByOfficerList'],
  };
}
