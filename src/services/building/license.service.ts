/*
 * Turns the replies about a citizen's licence applications into what the pages show: a list of
 * rows, or the outcome of saving one. Both methods hand a reader to LicenceRequests, which sends
 * the request; the reader asks `faultOf` first and takes data from a success alone. No usable
 * reply gives undefined, which callers must tell apart from a refusal with its `errorMsg`.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { listOf } from '../../common/util/rows';
import { LicenceList, LicenceRow, LicenseBp, licensebpresponse } from '../../model/building/license';
import { Reply } from '../common/http/backend';
import { LicenceRequests, faultOf, partOfReply } from './licence-requests';

/** The citizen's own applications for licences. */
@Injectable({ providedIn: 'root' })
export class licensebpservice {
  private readonly requests = inject(LicenceRequests);

  searchBpLicenseDetail(record: LicenseBp): Observable<LicenceList | undefined> {
    return this.requests.send(record, 'searchBpLicenseDetail', (reply): LicenceList => {
      const errorMsg = faultOf(reply);
      if (errorMsg) {
        return { licensedetailslist: [], errorMsg, result: '-1' };
      }
      // Reached by a success only; one without this part makes `partOfReply` throw instead of
      // passing for an empty list.
      const found = partOfReply(reply, 'licenseRegistrationCustomBean')['licenseRegistrationBeanList'];
      return { licensedetailslist: listOf<Reply>(found).map(rowOf), errorMsg: '', result: '1' };
    }, { portalUser: record['userId'] });
  }

  saveLicenseBP(request: object): Observable<licensebpresponse | undefined> {
    // The request goes out as the caller built it, without the fields that `send` adds. `result`
    // is the server's own value here, and a reply carries either `errorMsg` or `aklNumber`.
    return this.requests.post(request, 'saveLicenseBP', (reply): licensebpresponse => {
      const errorMsg = faultOf(reply);
      return { result: reply['Result'], ...(errorMsg ? { errorMsg } : { aklNumber: reply['ackReceiptNo'] }) };
    });
  }
}

function rowOf(licence: Reply): LicenceRow {
  const shown = (name: string) => String(licence[name] ?? '');
  return {
    licenseRegistrationId: shown('licenseRegistrationId'),
    licenseRegistrationNo: shown('licenseRegistrationNo'),
    tempRegistrationNo: shown('tempRegistrationNo'),
    firstName: ['firstName', 'middleName', 'lastName'].map(shown).join(' '),
    licenseTypeName: shown('licenseTypeName'),
    mobileNumber: shown('mobileNumber'),
    mailId: shown('mailId'),
    licenseExpiryDate: shown('licenseExpiryDate'),
    applicationStatusName: shown('applicationStatusName'),
  };
}
