import { Injectable, inject } from '@angular/core';
import { HQR_ULB_CODE } from '../../config/common/common.config';
import { listOf } from '../../common/util/rows';
import { Reply } from '../common/http/backend';
import { cmnServices } from '../common/services/services.service';

export interface Question {
  question: string;
  /** The lines of the answer. */
  answer: string[];
  open: boolean;
}

/** Questions that citizens ask often; they are the same in every municipality. */
@Injectable({ providedIn: 'root' })
export class FAQService {
  private readonly common = inject(cmnServices);

  /** Nothing when no good reply came, which has been said then. */
  async getFAQs(): Promise<Question[] | undefined> {
    const { langId, userId } = this.common.getUserDetails();
    const found = await this.common.ask({
      serviceName: 'getCitizenFaqDtls', ulbCode: HQR_ULB_CODE, langId, postCode: userId,
    }, { server: 'P' });
    return found && listOf<Reply>(found.resultObj?.citizenFaqBeanList).map(({ faqQuestion, faqAnswer }) => ({
      question: faqQuestion, answer: linesOf(faqAnswer), open: false,
    }));
  }
}

/** Answers break at a written-out backslash and "n". */
export function linesOf(answer: string | null | undefined): string[] {
  return answer ? answer.split('\\n').map((line) => line.trim()) : [];
}
