/*
 * Builds the request bodies that load a connection, a licence or a municipality's plumbers, and
 * sends nothing itself. A load takes its service, form name and application number from the
 * action, its language and user from the login.
 */
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LoginResponse } from '../../model/login/login-response';
import { Reply } from '../common/http/backend';
import { Action, BEAN_OF, CONNECTION_TYPES, Process } from './actions';

const sender = ({ langId, userId }: LoginResponse) =>
  ({ langId, userId, requestIdentifire: REQUEST_IDENTIFIER, receivedFrom: '3' });

/** Loads the connection or licence that a search has let go on. */
export function loadRequest(
  process: Process, number: string, { load, processNameForm, applicationId, title }: Action, ulbCode: string,
  user: LoginResponse,
): Reply {
  const isLicence = process === 'P';
  // A licence has `licenseNumber` both in the bean and beside it, but a connection is
  // `waterConNumber` inside and `waterConnectionNumber` outside.
  const named = isLicence ? { licenseNumber: number } : { waterConNumber: number };
  return {
    [BEAN_OF[process]]: {
      ...(isLicence ? {} : { connectionType: CONNECTION_TYPES[process] }), langId: user.langId, ulbCode, ...named,
      processNameForm, applicationId, applicationTypeId: applicationId,
    },
    ...(isLicence ? named : { plumberLicId: '0', waterConnectionNumber: number }),
    serviceName: load, ulbCode, ...sender(user), processNameForm, applicationId,
    ...(isLicence ? renewalOrCancellation(title === 'RENEW_PLUMBER_CONNECTION') : {}),
  };
}

export function renewalOrCancellation(isRenewal: boolean): { isRenewSearch: string; isCancelSearch: string } {
  // The flags are texts and always opposite: a cancellation gives "false" and "true".
  return { isRenewSearch: String(isRenewal), isCancelSearch: String(!isRenewal) };
}

/** The plumbers of a municipality, and the sizes that its pipes have. */
export function plumberListRequest(connectionType: unknown, ulbCode: unknown, user: LoginResponse): Reply {
  // The service is the one that loads a connection for an action, here asked without a connection
  // number.
  return {
    waterConnectionBean: { connectionType, langId: user.langId, ulbCode }, plumberLicId: '0',
    serviceName: 'loadWaterConnectionPortalApp', ulbCode, ...sender(user),
  };
}
