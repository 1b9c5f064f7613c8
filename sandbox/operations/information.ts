import { Fields, done, municipalityOf, refuse } from '../answers';
import { Context, Operation, Operations } from '../operation';
import { pdf } from '../pdf';
import { picture } from '../picture';
import { FiledRequest, KINDS, STATUS_NAMES, ULB_NAMES, fullName, requestsOf } from '../requests';

const two = (part: number) => String(part).padStart(2, '0');
const EXPECTED_AFTER_DAYS = 7;

/** "25/12/2019 14:30:00" */
function dayFirst(date: Date): string {
  return `${[two(date.getDate()), two(date.getMonth() + 1), date.getFullYear()].join('/')} `
    + [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':');
}

function iso(date: Date): string {
  return new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 19);
}

/** Complaints, which a citizen acts upon; by its number whatever was filed. */
function worklist(number: string, { state, citizen }: Context): FiledRequest[] {
  return requestsOf(state, citizen).filter((one) => (number ? one.applicationNumber.includes(number) : one.complaint));
}

function categoriesOf({ complaint: kept, applicationName }: FiledRequest): Fields {
  const { category, subCategory } = kept ?? { category: applicationName };
  return { ...(category ? { Category: category } : {}), ...(subCategory ? { 'Complaint Sub Category': subCategory } : {}) };
}

/** What a request names; only its own municipality knows it. */
function filed(request: Fields, { state, citizen }: Context): FiledRequest {
  return requestsOf(state, citizen).find((one) => one.applicationNumber === String(request['registrationNumber'])
    && one.ulbCode === String(request['ulbCode'])) ?? refuse('This municipality has no such request');
}

function complaint(request: Fields, context: Context): FiledRequest & { complaint: Fields } {
  const found = filed(request, context);
  return found.complaint ? found as FiledRequest & { complaint: Fields } : refuse('This is not a complaint');
}

const FIELDS = ['zoneId', 'wardId', 'complainCategoryId', 'complainSubCategoryId', 'complainantName', 'location',
  'landmark', 'problemDescription', 'attachmentId'];

/** A complaint as forms start from it. The app has no use for its source, but has to give it back. */
function loaded({ complaint: kept, ulbCode }: FiledRequest & { complaint: Fields }): Fields {
  return { ulbCode: Number(ulbCode), complaintSource: 'CITIZEN', ...Object.fromEntries(FIELDS.map((key) => [key, kept[key] ?? null])) };
}

const ACTIONS = {
  update: { actionName: 'Update', actionServiceName: 'handleLoadUpdateMobileApp' },
  reopen: { actionName: 'Reopen', actionServiceName: 'handleLoadreopenMobileApp' },
  close: { actionName: 'Close', actionServiceName: 'closeCngMobileApp' },
};

function actionsFor(status: string): Fields[] {
  return ['7600106', '7600110'].includes(status) ? [ACTIONS.reopen] : [ACTIONS.update, ACTIONS.close];
}

const CERTIFICATES: Record<string, [number: string, name: string][]> = {
  PROFESSIONAL_TAX: [['PEC1', 'Professional Tax Enrolment']],
  SHOP_ESTABLISMENT: [['SH2600101', 'Shops License'], ['SH2600107', 'Shops License Renewal']],
  BUILDIG_PERMISSION: [],
  MARRIAGE: [['MA2600103', 'Marriage Registration']],
};

/** The kind of certificate to which a granted request leads. */
const CERTIFIED: Record<string, string> = {
  [KINDS.professionalTax[0]]: 'PROFESSIONAL_TAX', [KINDS.shops[0]]: 'SHOP_ESTABLISMENT', [KINDS.marriage[0]]: 'MARRIAGE',
};

function certificates(kind: string, { state, citizen }: Context): [number: string, name: string][] {
  const granted = requestsOf(state, citizen).filter((one) => one.granted && CERTIFIED[one.applicationId] === kind);
  return [...CERTIFICATES[kind] ?? [],
    ...granted.map((one): [string, string] => [one.applicationNumber, one.applicationName])];
}

/** Certificates are asked for by a handle that the list gave out. */
const handle = (kind: string, number: string, langId: string) => `certificates/${kind}/${number}/${langId}.pdf`;

const getCommonCertficateDetails: Operation = (request, context) => {
  const { citizen } = context;
  const kind = String(request['moduleId']);
  const here = String(request['ulbCode']) === String(citizen.profile['ulbCode']);
  const list = (here ? certificates(kind, context) : []).map(([appNo, appName], i) => ({
    appNo, appName, applcntName: fullName(citizen), ulbName: ULB_NAMES[request['ulbCode']],
    appDate: i ? iso(new Date(2026, 5, 4, 11, 0, 5)) : Date.parse('2026-04-02T16:45:00+05:30'),
    filePath: handle(kind, appNo, request['langId']),
  }));
  return done({ getCommonCertficateDetailsAjax: JSON.stringify(list) });
};

const getByteArrayCmnCertfPDF: Operation = (request, context) => {
  const [, kind, number, language] = /^certificates\/(\w+)\/(\w+)\/([12])\.pdf$/.exec(String(request['filePath'])) ?? [];
  const found = certificates(kind, context).find(([one]) => one === number) ?? refuse('There is no such certificate');
  return done({
    fileName: `certificates/${number}.pdf`,
    pdfByteBase64Key: pdf(found[1], `No. ${number}`, fullName(context.citizen), language === '2' ? 'Vandarai' : 'English'),
  });
};

export const information: Operations = {
  handleLoadWorklistMobileApp: (request, context) => {
    const ulbCode = municipalityOf(request);
    const found = worklist(String(request['registrationNumber'] ?? '').trim(), context);
    return done({
      commonMobileWorklist: found.filter((one) => one.ulbCode === ulbCode).map((one) => ({
        Number: one.applicationNumber,
        Status: STATUS_NAMES[one.status],
        'Registration On': iso(one.filedOn),
        ...categoriesOf(one),
        hidden: one.requestId,
      })),
    });
  },

  handleLoadComplainReceiptMobileApp: (request, context) => {
    const one = filed(request, context);
    const details = one.complaint ?? { category: one.applicationName, complainantName: fullName(context.citizen) };
    const files = details['attachmentId']
      ? (context.state.all('file').get(details['attachmentId'])?.['files'] as Fields[] | undefined) ?? [] : [];
    return done({
      commonReceiptMap: {
        'Complain Number': one.applicationNumber,
        'Complaint Category': details['category'],
        Status: STATUS_NAMES[one.status],
        'Complaint Sub Category': details['subCategory'],
        Landmark: details['landmark'],
        Ward: details['ward'],
        'Complainant Name': details['complainantName'],
        'Complainant Contact Number': context.citizen.profile['mobileNo'],
        'Expected Complaint Resolution Date':
          dayFirst(new Date(one.filedOn.getTime() + EXPECTED_AFTER_DAYS * 86_400_000)),
        'Description of Problem': details['problemDescription'],
        hidden: one.requestId,
      },
      hidden: one.requestId,
      actionList: one.complaint ? actionsFor(one.status) : [],
      isHistoryAvl: '1',
      commonHistoryList: one.history.map(([by, when, text, heading]) => [by, dayFirst(when), text, heading]),
      complainAttachmentByCitizenList: files.map(({ attachmentId, srNo, orgFileName }) =>
        ({ attachmentId, srNo, orgFileName })),
      complainAttachmentByOfficerList: [],
    });
  },

  handleLoadUpdateMobileApp: (request, context) => done(loaded(complaint(request, context))),

  handleLoadreopenMobileApp: (request, context) =>
    done({ ...loaded(complaint(request, context)), reopenRemarks: '', reopenOtherRemarks: '' }),

  closeCngMobileApp: (request, context) => {
    const one = complaint(request, context);
    if (one.complaint['refusesClosing']) {
      return { Result: '-1' };
    }
    one.status = '7600110';
    one.history.push([fullName(context.citizen), new Date(), 'Closed by the citizen.', 'Closed']);
    return {};
  },

  handleGetCitizenRequestList: (request, { state, citizen }) => {
    const wanted = requestsOf(state, citizen).filter((one) =>
      (!request['applicationId'] || one.applicationId === String(request['applicationId']))
      && (!request['applicationStatus'] || one.status === String(request['applicationStatus'])));
    const size = Number(request['pageSize']);
    const from = (Number(request['pageNumber']) - 1) * size;
    return done({
      citizenRequestListBeanList: wanted.slice(from, from + size).map((one) => ({
        totalCount: wanted.length,
        requestId: one.requestId,
        applicationNumber: one.applicationNumber,
        applicantName: fullName(citizen),
        applicationName: one.applicationName,
        applicationStatusName: STATUS_NAMES[one.status],
        applicationStageName: one.status === '7600209' ? 'Completed' : 'Officer',
        initDate: dayFirst(one.filedOn),
        ulbName: ULB_NAMES[one.ulbCode] ?? one.ulbCode,
        ulbId: one.ulbCode,
        initUserId: one.userId,
        feedbackFlag: one.feedbackFlag,
        feedbackRating: one.feedbackRating,
      })),
    });
  },

  getDashboardDetails: (_request, { state, citizen }) => {
    const counts = new Map<string, Fields>();
    requestsOf(state, citizen).forEach((one) => {
      const key = `${one.status} ${one.applicationId}`;
      const row = counts.get(key) ?? {
        statusName: STATUS_NAMES[one.status], statusId: Number(one.status), applicationName: one.applicationName,
        applicationId: Number(one.applicationId), count: 0,
      };
      counts.set(key, { ...row, count: Number(row['count']) + 1 });
    });
    return done({
      dashboardBeanlst: [...counts.values()].map((row, i) => (i % 2 ? row : { ...row, count: String(row['count']) })),
    });
  },

  saveCitizenFeedbackDataForMobileApp: (request, { state, citizen }) => {
    const rating = JSON.parse(request['citizenFeedbackMstBean']) as Fields;
    const rated = requestsOf(state, citizen).find(({ requestId }) => requestId === String(rating['reqIdFk']))
      ?? refuse('There is no such request');
    rated.feedbackFlag = '1';
    rated.feedbackRating = rating['fdbkRating'];
    return done();
  },

  getCommonCertficateDetails,
  getByteArrayCmnCertfPDF,

  GET_NEWS_EVENT_LIST: () => done({
    newsList: [
      { contentName: 'New water line in Old Town', evntDesc: 'From Monday on, the morning supply lasts an hour longer.' },
      { contentName: 'Pay your property tax early', evntDesc: 'Ten percent less until the end of January.',
        imageList: [picture('7ab8e6')] },
    ],
    eventList: [
      { contentName: 'Tree planting day', evntDt: '05/01/2027', evntDesc: 'Saplings are free. We meet at the town hall.',
        imageList: [picture('6aa84f'), picture('93c47d'), picture('b6d7a8')] },
    ],
  }),

  SAVE_FEEDBACK_FORM_MOBILE_APP: (request, { state }) => {
    const feedback = JSON.parse(request['feedbackFormBean']) as Fields;
    if (!feedback['comments']) {
      refuse('Please write a comment');
    }
    state.keep('feedback', state.number('5'), feedback);
    return done();
  },

  getCitizenFaqDtls: () => done({
    citizenFaqBeanList: [
      { faqQuestion: 'How do I change my municipality?', faqAnswer: 'Open your profile.\\nChoose it there, then save.' },
      { faqQuestion: 'Where do I see my applications?', faqAnswer: 'Under My Requests on the home screen.' },
      { faqQuestion: 'How long does a certificate take?', faqAnswer: 'That depends on the department: mostly a week.' },
    ],
  }),
};
