import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { HQR_ULB_CODE, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { LoginService } from '../login/login.service';

export interface Question {
  question: string;
  /** The lines of the answer. */
  answer: string[];
  open: boolean;
}

/** Questions that citizens ask often; they are the same in every municipality. */
@Injectable({ providedIn: 'root' })
export class FAQService {
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);

  /** Delivers nothing usable when no good reply came. */
  getFAQs(): Observable<Question[] | undefined> {
    LogUtil.log('in Get FAQ service getFAQs');
    const { langId, userId } = this.login.getUserDetails();
    return this.backend.post('P', {
      serviceName: 'getCitizenFaqDtls', ulbCode: HQR_ULB_CODE, langId, requestIdentifire: REQUEST_IDENTIFIER,
      postCode: userId, userId,
    }, { operation: 'getFAQs', confidential: true }).pipe(read('getFAQs', readQuestions));
  }
}

function readQuestions(reply: Reply): Question[] {
  if (String(reply['Result']) !== '1') {
    return [];
  }
  return (reply['citizenFaqBeanList'] as Reply[]).map(({ faqQuestion, faqAnswer }) => ({
    question: faqQuestion, answer: linesOf(faqAnswer), open: false,
  }));
}

/** Answers break at a written-out backslash and "n". */
export function linesOf(answer: string | null | undefined): string[] {
  return answer ? answer.split('\\n').map((line) => line.trim()) : [];
}
