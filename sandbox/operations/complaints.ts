/*
 * Takes complaints, changes them and reopens them. A new one is checked, given readable names and
 * filed as a request of the citizen; later calls find it there by number and hidden id and change
 * that same object. Each later call adds a line to the history, and photos that come later join
 * the first ones in the 'file' store.
 */
import { COMPLAINTS } from '../../src/config/db/seed/complaints';
import { lookUpRows } from '../../src/config/db/seed/rows';
import { Fields, bean, done, refuse } from '../answers';
import { Context, Operations } from '../operation';
import { FiledRequest, fileRequest, fullName, requestsOf } from '../requests';
import { State } from '../state';

const REOPENED = '7600114';
/** Nobody looks after stray animals. */
const WITHOUT_RESOLVER = '7601050';
const NEEDED = ['complainantName', 'zoneId', 'wardId', 'complainCategoryId', 'complainSubCategoryId', 'location'];
/** English names of categories and reasons, by id. */
const NAMES = new Map(lookUpRows(COMPLAINTS.lookUps).filter(([, , , , , , language]) => language === 1)
  .map(([, id, , , name]) => [String(id), name]));

/** Every zone has two wards, counted on from zone to zone. */
function wardName(id: string): string {
  // The last two digits of the id are the zone and the ward in it: an id ending in 31 gives (3 -
  // 1) * 2 + 1, 'Ward 5'.
  const [zone, ward] = [...id.slice(-2)].map(Number);
  return `Ward ${(zone - 1) * 2 + ward}`;
}

/** What tracking shows of a complaint, from what was sent. */
function described(sent: Fields): Fields {
  // Changes pass through here too, so they have to send all of these fields again and not just the
  // new values.
  const missing = NEEDED.find((field) => !sent[field]);
  if (missing) {
    refuse(`The complaint lacks ${missing}`);
  }
  return {
    ...sent, ward: wardName(String(sent['wardId'])), category: NAMES.get(String(sent['complainCategoryId'])),
    subCategory: NAMES.get(String(sent['complainSubCategoryId'])),
  };
}

/** The complaint that a change is about: number and hidden key have to name the same one. */
function known(sent: Fields, { state, citizen }: Context): FiledRequest & { complaint: Fields } {
  // The search covers only this citizen's requests, so another person's number is refused like an
  // unknown one.
  const found = requestsOf(state, citizen).find((one) => one.complaint
    && one.applicationNumber === String(sent['complainNumber']) && one.requestId === String(sent['hidden']));
  return (found ?? refuse('There is no such complaint')) as FiledRequest & { complaint: Fields };
}

/** Photos that come later stand beside the first ones. */
function addPhotos(state: State, complaint: Fields, id: unknown): void {
  const files = state.all('file');
  // Without stored files the complaint simply takes the new id. Otherwise new files are added
  // under the old id, so that one id still leads to all photos. The same id sent again adds
  // nothing, or every photo would be doubled.
  const stored = files.get(String(complaint['attachmentId']));
  if (!stored) {
    complaint['attachmentId'] = id;
  } else if (id && id !== complaint['attachmentId']) {
    stored['files'].push(...(files.get(String(id))?.['files'] ?? []));
  }
}

export const complaints: Operations = {
  getEmployeeFromCategoryAndWardPortalApp: (request) => done({
    employeeStatus: String(request['complainCategoryId']) === WITHOUT_RESOLVER ? 'False' : 'True',
  }),

  /** Tracking finds the complaint at once, with its pictures. */
  saveCngMobileApp: (request, { state, citizen }) => {
    // The check comes before the number is drawn, so a refused complaint uses none up.
    const complaint = described(bean(request, 'cngComplainAndGrievanceTxnBean'));
    const complainNumber = state.number('CMP');
    fileRequest(state, citizen, 'complaint', complainNumber, { ulbCode: String(request['ulbCode']), complaint });
    return done({ complainNumber });
  },

  updateCngMobileApp: (request, context) => {
    const sent = bean(request, 'cngComplainAndGrievanceTxnBean');
    const one = known(sent, context);
    // The new attachment id is kept apart, because Object.assign would overwrite the old one,
    // which addPhotos needs to find the first photos.
    const { attachmentId, ...changed } = described(sent);
    Object.assign(one.complaint, changed);
    addPhotos(context.state, one.complaint, attachmentId);
    one.ulbCode = String(request['ulbCode']);
    one.history.push([fullName(context.citizen), new Date(), String(sent['problemDescription'] ?? ''), 'Changed']);
    return done({ complainNumber: one.applicationNumber });
  },

  reopenCngMobileApp: (request, context) => {
    const sent = bean(request, 'cngComplainAndGrievanceTxnBean');
    const one = known(sent, context);
    // The reason is settled before anything changes, so a refusal leaves the complaint as it was.
    const reason = NAMES.get(String(sent['reopenRemarks'])) ?? refuse('Say why the complaint shall be reopened');
    addPhotos(context.state, one.complaint, request['attachmentId']);
    one.status = REOPENED;
    // The citizen's own words go before the name of the chosen reason.
    one.history.push([fullName(context.citizen), new Date(), sent['reopenOtherRemarks'] || reason, 'Reopened']);
    return done({ complainNumber: one.applicationNumber });
  },
};
