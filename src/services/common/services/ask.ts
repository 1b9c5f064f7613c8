import { Observable, firstValueFrom } from 'rxjs';
import type { PageStack } from '../../../common/nav/page-stack';
import { showsAgain } from '../../../common/nav/shown';
import { NETWORK } from '../../../config/common/common.config';
import type { ResultRecord } from './reply';
import type { cmnServices } from './services.service';

export interface AskOptions {
  /** "P" for the portal application. */
  server?: string;
  /** The part of the reply that is wanted. */
  key?: string;
  /** Key of the loader's text; null asks without a loader. */
  loader?: string | null;
  /** For asks without a loader: the answer is for this page, and changes, opens and says nothing when it has gone. */
  page?: PageStack;
  /** Say nothing when it fails. */
  quiet?: boolean;
  /** A refusal comes back too (`result` "-1"), and the caller says why: only a lost answer gives nothing. */
  refusals?: boolean;
  /** Key of what is said when no answer came, where it is not the general text. */
  unanswered?: string;
}

export async function ask(
  common: cmnServices, request: object, options: AskOptions = {},
): Promise<ResultRecord | undefined> {
  if (!NETWORK.isNetworkAvailable) {
    if (!options.quiet) {
      common.showToast(common.translateKey('NO_NETWORK'));
    }
    return undefined;
  }
  const call: Observable<ResultRecord | undefined> = common.onSubmit(request, options.server, options.key);
  const answer = options.loader === null ? await firstValueFrom(call, { defaultValue: undefined })
    : await common.waitFor(call, options.loader);
  if (options.page && !await showsAgain(options.page.element)) {
    return undefined;
  }
  if (answer?.result === '1' || (answer && options.refusals)) {
    return answer;
  }
  if (!options.quiet) {
    void common.tellFailure(answer ? answer.errorMsg : options.unanswered);
  }
  return undefined;
}
