import { Injectable, Injector, inject } from '@angular/core';
import { Observable, catchError, from } from 'rxjs';
import {
  DOCUMENT_TIMEOUT, PORTAL_SERVER_URL, SERVER_TIMEOUT, SERVER_URL,
} from '../../../config/common/common.config';
import { ErrorHandler } from '../../../common/util/error-handler';
import { LogUtil } from '../../../common/util/log-util';
import { isOn } from '../../../common/util/values';
import { HttpClient, whileItMoves } from '../../../platform/http';
import { LoginService } from '../../login/login.service';
import { isEmpty, withoutHoles } from './holes';
import { HttpHeaderService } from './http-header.service';
import { parseReply } from './parse-reply';

/** "P" for the portal application, anything else for the main one. */
export type ServerName = string | undefined;

/** A reply of the state's server: its fields differ by operation. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Reply = Record<string, any>;

export interface BackendOptions {
  /** Named in the log line of a failure. */
  operation?: string;
  /** The login itself goes without a token, even while one is held. */
  withToken?: boolean;
  /** Another address than the application's JSON path. */
  url?: string;
  /** What was asked is done, whether the server has more to say or not: "{}" is an answer then. */
  mayBeEmpty?: boolean;
}

/** In the language that the request asks for. */
const SESSION_OVER = /log.?in.again|session.*expired|invalid.token|(फिर से|दोबारा|दुबारा|पुन[ः:]) लॉग.?(इ|ि)न/i;

/**
 * The one way to the state's server, under every call of the app. A reply arrives as parsed JSON; no connection, a
 * failure status, a time-out, an unreadable or an empty body all arrive as one empty value. It never fails. Lists of
 * a reply have no empty rows any more.
 */
@Injectable({ providedIn: 'root' })
export class Backend {
  private readonly http = inject(HttpClient);
  private readonly headers = inject(HttpHeaderService);
  // Asked for late: the login service itself posts through here.
  private readonly injector = inject(Injector);

  /** The request leaves at once; the result can be subscribed to once or many times. */
  post(server: ServerName, body: object, options: BackendOptions = {}): Observable<Reply | undefined> {
    const operation = options.operation ?? String((body as Reply)['serviceName'] ?? 'post');
    const reply = this.sendInSession(server, body, options);
    reply.catch(() => undefined);
    return from(reply).pipe(catchError(new ErrorHandler().handleError(operation)));
  }

  /** The server may end a session at any time. It has done nothing then: the request goes out again in a new one. */
  private async sendInSession(server: ServerName, body: object, options: BackendOptions): Promise<Reply> {
    const login = this.injector.get(LoginService);
    const citizen = login.getUserDetails();
    const reply = await this.send(server, body, options);
    // What was done is never sent again, whatever is said beside it.
    const isDone = isOn(reply['Result']) || isOn(reply['successFlag']);
    const isOver = options.withToken !== false && !isDone && SESSION_OVER.test(reply['errorMsg']);
    return isOver && await login.isRenewed(citizen) ? this.send(server, body, options, true) : reply;
  }

  private async send(server: ServerName, body: object, options: BackendOptions, isRenewed = false): Promise<Reply> {
    // Requests and replies hold citizens' data: the log names only the operation and how it went.
    LogUtil.log(`JSON String -- >> ${logged(body)}`);
    const limit = hasDocument(body) ? DOCUMENT_TIMEOUT : SERVER_TIMEOUT;
    const url = options.url ?? (server === 'P' ? PORTAL_SERVER_URL : SERVER_URL);
    const headers = options.withToken === false ? this.headers.getPlainHeader() : this.headers.getHeader();
    const reply = await whileItMoves(limit, (moves) => this.http.post(url, body, headers, moves));
    // Many servers say so of an old token. Of a new one it means that this citizen may not.
    const isTokenOld = reply.status === 403 && !!headers['Authorization'] && !isRenewed;
    if (reply.status === 401 || isTokenOld) {
      return { Result: '-1', errorMsg: 'SESSION_EXPIRED_LOGIN_AGAIN' };
    }
    if (reply.status < 200 || reply.status > 299) {
      throw new Error(`status ${reply.status}`);
    }
    const parsed: Reply | null = withoutHoles(parseReply(reply.data) as Reply | null);
    if (!parsed || (isEmpty(parsed) && !options.mayBeEmpty)) {
      throw new Error('empty reply');
    }
    LogUtil.log(`response received... >> ${logged({ ...parsed, serviceName: (body as Reply)['serviceName'] })}`);
    return parsed;
  }
}

/** Attachments and checklists name it differently. */
function hasDocument({ attachcontent, fileContent }: Reply): boolean {
  return !!(attachcontent || fileContent);
}

function logged({ serviceName, Result, successFlag }: Reply): string {
  return JSON.stringify({ serviceName, Result, successFlag });
}
