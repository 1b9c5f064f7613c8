import { Observable, firstValueFrom } from 'rxjs';
import type { PageStack } from '../../../common/nav/page-stack';
import { showsAgain } from '../../../common/nav/shown';
import { NETWORK } from '../../../config/common/common.config';
import type { ResultRecord } from './reply';

/** What asking needs of the common service. */
export interface AskHelp {
  onSubmit(request: object, server?: string, key?: string): Observable<ResultRecord | undefined>;
  showToast(message: string): void;
  tellFailure(message?: string | null): Promise<void>;
  translateKey(key: string): string;
  waitFor<T>(call: Observable<T>, loaderKey?: string): Promise<T | undefined>;
}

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
  common: AskHelp, request: object, options: AskOptions = {},
): Promise<ResultRecord | undefined> {
  if (!NETWORK.isNetworkAvailable) {
    if (!options.quiet) {
      common.showToast(common.translateKey('NO_NETWORK'));
    }
    return undefined;
  }
  const call = common.onSubmit(request, options.server, options.key);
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
