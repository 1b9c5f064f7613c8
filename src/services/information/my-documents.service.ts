/*
 * Gets the receipt of a payment by its track id, and the list of documents kept under a user name.
 * Both post to the same server, but the receipt is asked for by a service name in the body, the
 * list by an address of its own with an empty body.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { listOf } from '../../common/util/rows';
import { PORTAL_SERVER_URL, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { Backend } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { LoginService } from '../login/login.service';
import { DocDataResponse, extractDocData } from './pdf-documents';

/** One document that the portal keeps for a citizen. */
export interface MyDocumentResponse {
  attachmentName: string;
  mpgId: string;
  attachmentId: string;
  docTypeId: string;
}

/** Fetches receipts of payments, and the list of a citizen's documents. */
@Injectable({ providedIn: 'root' })
export class MyDocumentsService {
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);

  /**
   * A missing reply passes through as undefined. Otherwise `extractDocData` keeps name and content
   * for a `Result` of 1, and the message for any other.
   */
  getDocData(trackId: string): Observable<DocDataResponse | undefined> {
    LogUtil.log('in mydocuments service getDocData');
    const { ulbCode, userName, langId, userId } = this.login.getUserDetails();
    return this.backend.post('P', {
      serviceName: 'DOWNLOAD_PAYMENT_RECEIPT', ulbCode, requestIdentifire: REQUEST_IDENTIFIER, userName, langId, userId,
      trackId,
    }, { operation: 'getDocData' }).pipe(map((reply) => reply && extractDocData(reply)));
  }

  /**
   * The name goes into the query, so it is encoded: "a&b" becomes "a%26b" and can't start a second
   * parameter. The reply itself is the list, and only the four declared fields of each entry are
   * kept.
   */
  generateFiles(username: string): Observable<MyDocumentResponse[] | undefined> {
    LogUtil.log('in mydocuments service ');
    return this.backend.post('P', {}, {
      operation: 'generateFiles',
      url: `${PORTAL_SERVER_URL}pension/myDocuments?username=${encodeURIComponent(username)}`,
    }).pipe(read('generateFiles', (reply) => listOf<MyDocumentResponse>(reply).map(
      ({ attachmentName, mpgId, attachmentId, docTypeId }) => ({ attachmentName, mpgId, attachmentId, docTypeId }))));
  }
}
