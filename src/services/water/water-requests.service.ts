import { Directive, Injectable, inject } from '@angular/core';
import { Observable, firstValueFrom } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LoginResponse } from '../../model/login/login-response';
import { PlumberLicenseBean, Validation, WaterConnectionBean, searchConnection } from '../../model/water/water';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { extractDropDownData } from '../common/services/option-lists';
import { isAccepted, isSuccess, recordIn, refusalIn } from '../common/services/reply';
import { Action, BEAN_OF, CONNECTION_TYPES, Process, refusalOf } from './actions';
import { loadRequest } from './requests';

/** How a request ended: `result` is "1" only when the server did what was asked. */
export interface Outcome {
  result?: string;
  errorMsg?: string;
}

/**
 * What the requests of hand-written pages share. Each gives one value: what was answered, or only the server's reason,
 * or nothing when no usable reply came.
 */
@Directive()
abstract class WaterRequests {
  private readonly backend = inject(Backend);

  protected post<T extends object>(
    request: object, operation: string, answerIn: (reply: Reply) => T, isDone = isAccepted,
  ): Observable<T | Outcome | undefined> {
    return this.backend.post(undefined, request).pipe(read(operation, (reply) => (isDone(reply)
      ? Object.assign(answerIn(reply), { result: '1' })
      : { result: isAccepted(reply) ? '-1' : reply['Result'], errorMsg: refusalIn(reply) })));
  }

  /** Files an application as its record says. What was filed has its number, if the server gave one. */
  protected save<T extends WaterConnectionBean | PlumberLicenseBean>(
    process: Process, record: T, { userId, userName }: LoginResponse, more: Reply = {},
  ): Observable<T | Outcome | undefined> {
    const { serviceName, ulbCode, processNameForm, checkListId, applicationId } = record;
    return this.post({
      [BEAN_OF[process]]: record, serviceName, ulbCode, processNameForm, langId: '1', userId,
      requestIdentifire: REQUEST_IDENTIFIER, userName, checkListId, applicationId, loggedinPostCode: '10',
      receivedFrom: '3', loggedInLocationCode: '1', ...more,
    }, 'onSubmit', (reply): T => reply[BEAN_OF[process]] ?? {});
  }
}

/** What a search has come to: a record; or the key of what stands against the action; or the server's words. */
export interface Finding {
  record?: object;
  refusal?: string;
  errorMsg?: string;
}

/** Finds the connection or licence that an action is for. */
@Injectable({ providedIn: 'root' })
export class SearchConnectionService extends WaterRequests {
  /** Loads what has this number, if the server lets the action go on. */
  async find(process: Process, action: Action, search: searchConnection, user: LoginResponse): Promise<Finding> {
    const { ulbCode = '', waterConNumber = '' } = search;
    const connectionType = CONNECTION_TYPES[process];
    const answer = await firstValueFrom(this.validateConnection({
      ...search, userId: user.userId, langId: '1', licenseNumber: waterConNumber, serviceName: action.validate,
      ...(connectionType ? { connectionType } : {}),
    }));
    if (answer?.result !== '1' || answer.errorMsg) {
      return { errorMsg: answer?.errorMsg };
    }
    if (answer.proceed !== 'T') {
      return { refusal: refusalOf(process, answer.proceed) };
    }
    const load = loadRequest(process, waterConNumber, action, ulbCode, user);
    const record = await firstValueFrom(this.searchConnection(load, process));
    return record?.result === '1' ? { record } : { errorMsg: record?.errorMsg };
  }

  /** Whether a number may go on to the action that `serviceName` stands for. */
  validateConnection(search: searchConnection): Observable<Validation | undefined> {
    return this.post(search, 'onSubmit', (reply) => ({ proceed: String(reply['ajaxKey']), errorMsg: reply['errorMsg'] }));
  }

  /** The record as the server keeps it, a connection with the plumbers of its municipality. */
  searchConnection(
    request: Reply, process: Process,
  ): Observable<WaterConnectionBean | PlumberLicenseBean | Outcome | undefined> {
    return this.post(request, 'onSubmit', (reply): WaterConnectionBean | PlumberLicenseBean =>
      Object.assign(foundIn(reply, process), process === 'P' ? {} : { plumberLicList: plumbersIn(reply) }), isSuccess);
  }
}

@Injectable({ providedIn: 'root' })
export class WaterConnectionService extends WaterRequests {
  /** The number of what was filed is in `applicationNumber`. */
  onSubmit(record: WaterConnectionBean, user: LoginResponse): Observable<WaterConnectionBean | Outcome | undefined> {
    return this.save('W', record, user);
  }

  loadPlumberList(request: object): Observable<Pick<WaterConnectionBean, 'plumberLicList'> & Outcome | undefined> {
    return this.post(request, 'loadPlumberList', (reply) => ({ plumberLicList: plumbersIn(reply) }));
  }

  getPlumberMobileNum(request: object): Observable<{ plumberMobNo?: string } & Outcome | undefined> {
    return this.post(request, 'getPlumberMobileNum', (reply) => ({ plumberMobNo: reply['plumberMobileNumber'] }));
  }
}

@Injectable({ providedIn: 'root' })
export class PlumberLicenseService extends WaterRequests {
  /** The number of what was filed is in `applicationNumber`. */
  onSubmit(record: PlumberLicenseBean, user: LoginResponse): Observable<PlumberLicenseBean | Outcome | undefined> {
    const { isRenewSearch, isCancelSearch } = record;
    return this.save('P', record, user, { isRenewSearch, isCancelSearch });
  }
}

function foundIn(reply: Reply, process: Process) {
  const record = recordIn<WaterConnectionBean | PlumberLicenseBean>(reply, BEAN_OF[process]);
  return Object.assign(record, { emailId: String(record['emailId'] ?? '').trim() });
}

function plumbersIn({ waterConnectionCustomBean }: Reply) {
  return extractDropDownData(waterConnectionCustomBean, 'plumberLicList');
}
