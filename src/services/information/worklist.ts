/*
 * Turns a server reply into the worklist that both status services deliver, mapping the server's
 * spaced column names to the fields of the model.
 */
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { listOf } from '../../common/util/rows';
import { TrackStatus, Worklist } from '../../model/information/track-status';
import { Reply } from '../common/http/backend';
import { isAccepted } from '../common/services/reply';

/** Reads the list of a citizen's requests. A field that the server left out keeps its place. */
export function readWorklist(reply: Reply): Worklist {
  // A refusal becomes an empty list with its message, not an exception, so callers tell it from an
  // accepted but empty list by `result`: '' here, '1' below.
  if (!isAccepted(reply)) {
    return { trackStatusList: [], result: '', errorMsg: reply['errorMsg'] };
  }
  return { trackStatusList: listOf<Reply>(reply['commonMobileWorklist']).map(toRow), result: '1' };
}

function toRow(row: Reply): TrackStatus {
  return {
    requestIdentifire: REQUEST_IDENTIFIER,
    registrationNumber: row['Number'],
    status: row['Status'],
    registrationOn: row['Registration On'],
    category: row['Category'],
    hidden: row['hidden'],
    complainSubCategory: row['Complaint Sub Category'],
  };
}
