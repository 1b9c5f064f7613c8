/*
 * Passes a found record on to the application that follows and opens it. An empty record, a
 * refusal by the department's rules or an id without a menu entry each end the path with a
 * message. Otherwise the entry is pushed as a dynamic form or a static page, along with the record
 * and the reply.
 */
import { Reply } from '../../services/common/http/backend';
import { NextForm } from '../../services/dynamicform/form-page';
import { OpenForm } from './open-form';

/** Opens the application that continues a form, with what was found. It says so when it can't. */
export async function openApplication(
  page: OpenForm, appId: number, { record, reply, underOwnName }: NextForm,
): Promise<void> {
  const { cmnservices: common, applicationMenu } = page;
  const { moduleId, appName, appDesc } = applicationMenu;
  if (!holdsRecord(record)) {
    await common.tellFailure();
    return;
  }
  // Only an object is shown to the rules; a bare string or number skips both refusalOf and
  // preloadFor and is handed over as it is.
  const found = typeof record === 'object' && record !== null ? record as Reply : undefined;
  const refusal = found && page.dcs.rules?.refusalOf?.(appId, found);
  if (refusal) {
    await common.tell(refusal);
    return;
  }
  const [next] = page.dynamicFormService.populateMenuForModule(
    await common.getApplicationsFromAppId(appId, common.langId));
  if (!next) {
    await common.tellFailure();
    return;
  }
  // Unless it goes under its own name, the entry takes over the current module and titles but
  // keeps its own appId.
  Object.assign(next, underOwnName ? {} : { moduleId, appName, appDesc });
  const params = {
    applicationMenu: next, module: page.module, originalRes: reply, previousAppId: applicationMenu.appId,
    preloadedFormData: (found && await page.dcs.rules?.preloadFor?.(appId, found)) ?? record,
  };
  // Turns a list such as [{ id: 'a', value: 1 }] into { a: 1 }. It is spread last below, so it
  // wins over a param of the same name.
  const extra = Object.fromEntries((next.staticPageParam ?? []).map(({ id, value }) => [id, value]));
  await common.tellUnlessOpened(next.appType !== 'static' ? page.navCtrl.push('DynamicFormComponent', params)
    : next.staticPageName ? page.navCtrl.pushFromMetadata(next.staticPageName, { ...params, ...extra })
    : Promise.resolve(false));
}

/** An empty list is an answer too. */
export function holdsRecord(part: unknown): boolean {
  // [] passes, while {}, null, '' and 0 do not.
  return !!part && (typeof part !== 'object' || Array.isArray(part) || Object.keys(part).length > 0);
}
