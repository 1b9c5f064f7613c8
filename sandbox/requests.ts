/*
 * Keeps one register, across departments, of what citizens have filed, next to the registers that
 * departments keep for their own forms. Operations enter a request through `fileRequest`, or
 * through `fileForm` when the form is kept too; `grant` later completes the same record, found by
 * its application number. Reading a citizen's list first fills the given state with examples,
 * once. Only fixed tables are held here: the requests live in the `State` that callers pass in, so
 * a new state starts without them.
 */
import { municipalityNames } from '../src/config/db/seed/places';
import { Fields } from './answers';
import { Context } from './operation';
import { pdf } from './pdf';
import { picture } from './picture';
import { Citizen, HOME_ULB, State } from './state';

const KIND = 'request';
/** The documents of the first complaint. */
const PHOTOS = '8101';

/** What a citizen has filed anywhere: My Requests, the dashboard and tracking read it. */
export interface FiledRequest extends Fields {
  requestId: string;
  /**
   * The key in the register: `requestWith` and `grant` find a request by it, not by `requestId`.
   */
  applicationNumber: string;
  userId: string;
  applicantName: string;
  ulbCode: string;
  /** The id of the kind of request that lists filter by, and its name. */
  applicationId: string;
  applicationName: string;
  /** One of the codes of `STATUS_NAMES`. */
  status: string;
  filedOn: Date;
  feedbackFlag: '0' | '1';
  feedbackRating: number;
  /** Its fee is paid and the request granted: there is a certificate. */
  granted?: true;
  /** Only complaints have these. */
  complaint?: Fields;
  /**
   * Oldest first: filing writes the first entry and `grant` appends.
   */
  history: [by: string, when: Date, text: string, heading: string][];
}

export const STATUS_NAMES: Record<string, string> = {
  '1300114': 'Cancelled', '7600102': 'Submitted', '7600104': 'In Progress', '7600106': 'Resolved', '7600108': 'Rejected',
  '7600110': 'Closed', '7600114': 'Reopen', '7600136': 'Send Back', '7600186': 'Approved', '7600200':
  'Need Clarification', '7600208': 'Payment Awaited', '7600209': 'Completed', '7600219': 'Digital Signature Awaited',
  '7600220': 'Documents Submitted', '7600242': 'Need to Assign Plumber',
};
export const ULB_NAMES = municipalityNames();

/**
 * The keys are the kinds that `fileRequest` accepts; a new department needs a row here.
 */
export const KINDS = {
  marriage: ['1200000', 'Marriage Registration'],
  professionalTax: ['2900001', 'Professional Tax'],
  hall: ['3000001', 'Hall booking'],
  shops: ['1100001', 'Shops and Establishment'],
  water: ['1500000', 'Water and Drainage'],
  building: ['1300000', 'Building Permission'],
  complaint: ['7600001', 'Complaints'],
  fire: ['3400000', 'Fire Safety Certificate'],
  propertyTax: ['1400300', 'Property Tax'],
} as const;

/** Enters what a citizen has just filed. Operations of every department call it. */
export function fileRequest(
  state: State, citizen: Citizen, kind: keyof typeof KINDS, applicationNumber: string, more: Partial<FiledRequest> = {},
): FiledRequest {
  const [applicationId, applicationName] = KINDS[kind];
  const filedOn = more.filedOn ?? new Date();
  // `more` is spread last, so it replaces the defaults: a seeded complaint brings its own status,
  // municipality and whole history.
  const request: FiledRequest = {
    requestId: state.number('7'),
    applicationNumber,
    userId: citizen.userId,
    applicantName: fullName(citizen),
    ulbCode: String(citizen.profile['ulbCode']),
    applicationId,
    applicationName,
    status: '7600102',
    filedOn,
    feedbackFlag: '0',
    feedbackRating: 0,
    history: [[fullName(citizen), filedOn, 'The request was received.', 'Submitted']],
    ...more,
  };
  state.keep(KIND, applicationNumber, request);
  return request;
}

/** Keeps a filled form in a register of its department and among the citizen's requests. */
export function fileForm(
  { state, citizen }: Context, kind: keyof typeof KINDS, register: string, number: string, form: Fields,
): string {
  // The same number is the key in both registers. The municipality named in the form wins over
  // that of the citizen's profile.
  state.keep(register, number, form);
  fileRequest(state, citizen, kind, number, { ulbCode: String(form['ulbCode'] ?? citizen.profile['ulbCode']) });
  return number;
}

/**
 * Takes raw input: a missing number turns into an empty key, a number into text, and spaces around
 * it are dropped. It does not seed, so the examples are found only after `requestsOf` has run on
 * this state.
 */
export function requestWith(state: State, applicationNumber: unknown): FiledRequest | undefined {
  return state.all(KIND).get(String(applicationNumber ?? '').trim()) as FiledRequest | undefined;
}

/** What was filed is done as soon as its fee has been paid. */
export function grant(state: State, applicationNumber: string): void {
  const request = requestWith(state, applicationNumber);
  // An unknown number is passed over in silence, so the caller need not check first.
  if (request) {
    // Changes the found record in place; it is not kept again.
    Object.assign(request, { status: '7600209', granted: true });
    request.history.push(['Municipality', new Date(), 'The fee was received and the request granted.', 'Completed']);
  }
}

/** The newest first. */
export function requestsOf(state: State, citizen: Citizen): FiledRequest[] {
  seed(state);
  // The values are copied into an array, so sorting leaves the register's order alone.
  return [...state.all(KIND).values() as Iterable<FiledRequest>].filter(({ userId }) => userId === citizen.userId)
    .sort((a, b) => b.filedOn.getTime() - a.filedOn.getTime());
}

export function fullName({ profile }: Citizen): string {
  return [profile['fname'], profile['mname'], profile['lname']].filter(Boolean).join(' ');
}

/** 19 applications and 4 complaints of the first citizen, older than anything that is filed while it runs. */
function seed(state: State): void {
  if (state.all('seeded').has(KIND)) {
    return;
  }
  // The mark lies in the state itself, so a fresh state is seeded anew.
  state.keep('seeded', KIND, {});
  const citizen = state.citizen('9000000001');
  const kinds = ['shops', 'water', 'marriage', 'professionalTax', 'hall', 'building'] as const;
  const statuses = ['7600209', '7600104', '7600208', '7600108', '7600209'];
  for (let i = 0; i < 19; i++) {
    const kind = kinds[i % kinds.length];
    // Two letters and a running number: i = 0 gives SH2600101, i = 1 gives WA2600102. Months count
    // from zero and run backwards: i = 0 is 3 November, i = 9 is 12 February.
    fileRequest(state, citizen, kind, `${kind.slice(0, 2).toUpperCase()}2600${101 + i}`, {
      status: statuses[i % statuses.length],
      filedOn: new Date(2026, 10 - i % 10, 3 + i, 9 + i % 8, 5, 9),
      ...(i === 5 ? { feedbackFlag: '1', feedbackRating: 4 } : {}),
    });
  }
  const complaints: [string, string, number, string | undefined, number, string, string][] = [
    ['CMP260001', '7600104', 5, 'Street Light', 7601001, 'Light not working',
      'The lamp at the corner has been dark for a week.'],
    ['CMP260002', '7600106', 7601020, 'Water Supply', 7601021, 'Low pressure', 'Hardly any water arrives in the morning.'],
    ['CMP260003', '7600102', 7601030, undefined, 7601031, 'Garbage not collected', 'The bin near the school is full.'],
    ['CMP260004', '7600102', 7601010, 'Roads', 7601011, 'Pothole', 'A deep hole in front of the library.'],
  ];
  state.keep('file', PHOTOS, { files: [['corner.gif', picture('33475b')], ['letter.pdf', pdf('To the ward office')]]
    .map(([orgFileName, content], i) => ({ orgFileName, content, attachmentId: PHOTOS, srNo: String(i + 1) })) });
  // The position decides the special cases: the first complaint has the documents, the first two
  // have an answer from the ward office, the third refuses closing and the fourth lies in
  // municipality 47, whose zone becomes 47001 and ward 470011.
  complaints.forEach(([number, status, complainCategoryId, category, complainSubCategoryId, subCategory, text], i) => {
    const filedOn = new Date(2026, 11, 10 + i, 14, 30, i);
    const ulbCode = i === 3 ? '47' : HOME_ULB;
    fileRequest(state, citizen, 'complaint', number, {
      status, filedOn, ulbCode,
      complaint: {
        category, subCategory, complainCategoryId, complainSubCategoryId, problemDescription: text,
        zoneId: Number(`${ulbCode}001`), wardId: Number(`${ulbCode}0011`), ward: 'Ward 1', landmark: 'Near the library',
        location: 'Station Road', complainantName: fullName(citizen), refusesClosing: i === 2, ...(i ? {} : { attachmentId: PHOTOS }),
      },
      history: [
        [fullName(citizen), filedOn, text, 'Submitted'],
        ...(i < 2 ? [['Ward office', new Date(2026, 11, 12 + i, 10, 0, 0), 'A crew has been sent.', 'In Progress'] as
          FiledRequest['history'][number]] : []),
      ],
    });
  });
}
