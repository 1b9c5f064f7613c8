import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { Backend } from '../common/http/backend';
import { LoginService } from '../login/login.service';
import { DocDataResponse, extractDocData } from './pdf-documents';

/** Fetches receipts of payments. */
@Injectable({ providedIn: 'root' })
export class MyDocumentsService {
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);

  getDocData(trackId: string): Observable<DocDataResponse | undefined> {
    LogUtil.log('in mydocuments service getDocData');
    const { ulbCode, userName, langId, userId } = this.login.getUserDetails();
    return this.backend.post('P', {
      serviceName: 'DOWNLOAD_PAYMENT_RECEIPT', ulbCode, requestIdentifire: REQUEST_IDENTIFIER, userName, langId, userId,
      trackId,
    }, { operation: 'getDocData' }).pipe(map((reply) => reply && extractDocData(reply)));
  }
}
