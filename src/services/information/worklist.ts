import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { TrackStatus, Worklist } from '../../model/information/track-status';
import { Reply } from '../common/http/backend';

/** Reads the list of a citizen's requests. A field that the server left out keeps its place. */
export function readWorklist(reply: Reply): Worklist {
  if (String(reply['Result']) !== '1') {
    return { trackStatusList: [], result: '', errorMsg: reply['errorMsg'] };
  }
  return { trackStatusList: (reply['commonMobileWorklist'] as Reply[]).map(toRow), result: '1' };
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
