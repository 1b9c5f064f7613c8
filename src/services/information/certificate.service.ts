/*
 * Asks the server for a citizen's certificates and for the document behind one of them. Both calls
 * take the user from the login details, post through `Backend` and hand the reply to a reader by
 * way of `read`. The list gives each row a `filePath`, and that handle is what the second call
 * sends to get the document. A refusal comes back as a value with `errorMsg`, not as rows or
 * content.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { listOf } from '../../common/util/rows';
import { LogUtil } from '../../common/util/log-util';
import { Backend, Reply } from '../common/http/backend';
import { withoutHoles } from '../common/http/holes';
import { parseReply } from '../common/http/parse-reply';
import { read } from '../common/http/read-reply';
import { LoginService } from '../login/login.service';
import { DocDataResponse, extractDocData } from './pdf-documents';
import { isAccepted } from '../common/services/reply';

export interface Certificate {
  applicationNumber: string;
  applicantName: string;
  applicationName: string;
  /**
   * Passed on just as the reply has it, so whoever shows it must cope with its form.
   */
  applicateDate: unknown;
  appliedUlbName: string;
  /** The server's handle of the document. */
  filePath: string;
}

/**
 * An accepted reply fills `rows`, a refused one `errorMsg`, so an empty list can be told from a
 * refusal.
 */
export interface Certificates {
  rows?: Certificate[];
  errorMsg?: string;
}

/** The citizen's certificates: their list by kind and municipality, and each one's document. */
@Injectable({ providedIn: 'root' })
export class CertificateService {
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);

  getCertificateList(certiType: string, ulbCode: string, langId: string): Observable<Certificates | undefined> {
    LogUtil.log('in certificate service getCertificateList');
    const { userId } = this.login.getUserDetails();
    return this.backend.post(undefined, {
      moduleId: certiType, serviceName: 'getCommonCertficateDetails', ulbCode, langId,
      requestIdentifire: REQUEST_IDENTIFIER, postCode: userId, userId, receivedFrom: '3',
    }, { operation: 'getCertificateList' }).pipe(read('getCertificateList', readCertificates));
  }

  /**
   * `extractDocData` gives the file name and Base64 content only for a `Result` of 1, otherwise
   * the message.
   */
  getCertificateData(filePath: string, langId: string, ulbCode: string): Observable<DocDataResponse | undefined> {
    LogUtil.log('in certificate service getCertificateData');
    const { userId } = this.login.getUserDetails();
    return this.backend.post(undefined, {
      serviceName: 'getByteArrayCmnCertfPDF', filePath, requestIdentifire: REQUEST_IDENTIFIER, langId, ulbCode, userId,
    }, { operation: 'getCertificateData' }).pipe(read('getCertificateData', extractDocData));
  }
}

/** The list is a text inside the reply. */
function readCertificates(reply: Reply): Certificates {
  if (!isAccepted(reply)) {
    return { errorMsg: reply['errorMsg'] };
  }
  // The field holds JSON as text, so it needs a parse of its own; a missing or empty one is read
  // as '[]' and gives no rows. `parseReply` keeps numbers that are too long for JavaScript, such
  // as a 20-digit `appNo`, as text.
  const list: unknown = parseReply(reply['getCommonCertficateDetailsAjax'] || '[]');
  return {
    rows: listOf<Reply>(withoutHoles(list)).map((row) => ({
      applicationNumber: row['appNo'],
      applicantName: row['applcntName'],
      applicationName: row['appName'],
      applicateDate: row['appDate'],
      appliedUlbName: row['ulbName'],
      filePath: String(row['filePath']),
    })),
  };
}
