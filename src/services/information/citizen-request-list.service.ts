/*
 * Lists a citizen's applications page by page and sends the rating of one of them. Both calls take
 * the user from the login details and post through `Backend`. The list is turned into rows or an
 * error message by `readRequests`, while a rating comes down to whether the server accepted it. A
 * row of the list is also what a rating starts from, since its fields go into the feedback record.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { listOf } from '../../common/util/rows';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { CitizenRequestListBean, CitizenRequests } from '../../model/information/citizen-request';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { LoginService } from '../login/login.service';
import { feedbackRecord } from './citizen-feedback';
import { isAccepted } from '../common/services/reply';

/**
 * Sent with each request for a page, so a page has at most this many rows if the server keeps to
 * it.
 */
export const PAGE_SIZE = 10;

/** The citizen's own applications in every department, and their ratings. */
@Injectable({ providedIn: 'root' })
export class CitizenRequestListService {
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);

  /** One page of those that match; pages count from 1. Delivers nothing usable when no good reply came. */
  getCitizenRequestList(
    pageNumber: number, applicationId: string | number, applicationStatus: string | number,
  ): Observable<CitizenRequests | undefined> {
    const { ulbCode, userId } = this.login.getUserDetails();
    return this.backend.post(undefined, {
      requestIdentifire: REQUEST_IDENTIFIER, ulbCode, userId, serviceName: 'handleGetCitizenRequestList', applicationId,
      applicationStatus, pageNumber: String(pageNumber), pageSize: String(PAGE_SIZE),
    }, { operation: 'getCitizenRequestList' }).pipe(read('getCitizenRequestList', readRequests));
  }

  /** True once the server has the rating, false for a refusal, nothing when no reply came. */
  submitRateExperience(
    request: CitizenRequestListBean, rating: number, ticked: ReadonlySet<string>, otherComment: string,
  ): Observable<boolean | undefined> {
    // Only language and user come from the login. The municipality is that of the rated request,
    // which may differ from the citizen's own, as the list covers every department.
    const { langId, userId } = this.login.getUserDetails();
    // The record travels as JSON text in one field of the request, not as a nested object.
    return this.backend.post('P', {
      serviceName: 'saveCitizenFeedbackDataForMobileApp',
      ulbCode: request.ulbId,
      langId,
      requestIdentifire: REQUEST_IDENTIFIER,
      postCode: userId,
      userId,
      receivedFrom: '3',
      citizenFeedbackMstBean: JSON.stringify(feedbackRecord(request, rating, ticked, otherComment)),
    }, { operation: 'submitRateExperience' })
      .pipe(map((reply) => reply && isAccepted(reply)));
  }
}

function readRequests(reply: Reply): CitizenRequests {
  // A refusal has no `rows` at all, which sets it apart from an accepted reply without matches.
  if (!isAccepted(reply)) {
    return { errorMsg: reply['errorMsg'] };
  }
  return { rows: listOf<CitizenRequestListBean>(reply['citizenRequestListBeanList']) };
}
