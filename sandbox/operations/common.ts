/*
 * Serves the app's own upkeep: it logs reported errors, tells the database version with no changed
 * entries, and hands out the citizen's waiting notices, emptying their list.
 */
import { DB_VERSION } from '../../src/config/common/common.config';
import { done } from '../answers';
import { Operations } from '../operation';

export const common: Operations = {
  logErrorMsgMobile: (request) => {
    console.warn('the app reports:', request['errorMsg']);
    return done();
  },

  checkForMobAppDBUpdate: () => done({ DB_VERSION: String(DB_VERSION), updatedDBEntries: [] }),

  /** Each notice is given once. */
  handleMobileAppSmsRequest: (_request, { citizen }) => done({ NotificationList: citizen.notices.splice(0) }),
};
