import { firstValueFrom } from 'rxjs';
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
  /** Say nothing when it fails. */
  quiet?: boolean;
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
  const loader = options.loader === null ? undefined
    : common.presentLoading(common.translateKey(options.loader ?? 'PLEASE_WAIT'));
  const answer: ResultRecord | undefined = await firstValueFrom(
    common.onSubmit(request, options.server, options.key), { defaultValue: undefined });
  await loader?.dismiss();
  if (answer?.result === '1') {
    return answer;
  }
  if (!options.quiet) {
    common.showAlert(common.translateKey('Error'),
      answer?.errorMsg || common.translateKey('ERROR_WHILE_PROCESS'), common.translateKey('Ok'), 'onOkClick');
  }
  return undefined;
}
