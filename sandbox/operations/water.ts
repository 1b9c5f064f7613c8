/*
 * Answers requests about water connections and plumbers' licences. Validation says whether an
 * application may be made, loading gives the stored record and the choices of the form, and saving
 * checks the form and files it. The state links these steps: a saved application leaves a pending
 * code on the connection or licence, and the next validation returns that code instead of T. The
 * plumbers and the pipe sizes are worked out on each request and are not kept in the state.
 */
import { HOME_COUNTRY } from '../../src/config/common/common.config';
import { WATER } from '../../src/config/db/seed/water';
import { Fields, bean, done, municipalityOf, refuse } from '../answers';
import { Context, Operation, Operations } from '../operation';
import { fileForm } from '../requests';
import { HOME_ULB } from '../state';

/**
 * The closeType after which a connection cannot be reopened.
 */
const PERMANENT = '1500301';

const PLUMBERS = [
  ['Kiran Shah', '9000000012'], ['Ravi Joshi', '9000000003'], ['Meera Rao', '9000000013'], ['Anand Patel', '9000000014'],
  ['Sunita Desai', '9000000015'], ['Dinesh Kumar', '9000000016'], ['Farida Khan', '9000000017'],
];
const EACH = 3;

/** Some of the plumbers work in each municipality: id, name and mobile number. */
function plumbersOf(ulbCode: unknown): [id: string, name: string, mobile: string][] {
  // Starts three places further for each step away from the home municipality. At a distance of 2
  // the start is 6, so the picks are 6, 0 and 1: Farida Khan, Kiran Shah and Ravi Joshi. The
  // absolute value keeps the index from being negative.
  const first = Math.abs(Number(ulbCode) - Number(HOME_ULB)) * EACH;
  return Array.from({ length: EACH }, (_, i) => {
    const [name, mobile] = PLUMBERS[(first + i) % PLUMBERS.length];
    // The id is made of the municipality, a 0 and the position from 1 on. The same municipality
    // gives the same ids each time, so an id from one answer can be looked up in a later request.
    return [`${String(ulbCode)}0${i + 1}`, name, mobile];
  });
}

/** The sizes of pipes and drains, as the app knows them too. */
function sizes(connectionType: unknown, langId: unknown): Fields[] {
  // The line break at the end belongs to the heading. Without it, the shorter name would also
  // match the start of the one that ends in _WATER.
  const list = `@ WD_CONNECTION_SIZE_MST${String(connectionType) === '2' ? '' : '_WATER'}\n`;
  // Cuts out the text between this heading and the next line that starts with @, then splits each
  // row into id, English and regional name. The seed must contain the heading, or there is no
  // second part to split.
  return WATER.lookUps!.split(list)[1].split('\n@')[0].split('\n').filter(Boolean).map((row) => row.split(' | '))
    .map(([columnId, english, regional]) => ({ columnId, columnName: String(langId) === '2' ? regional : english }));
}

function connectionOf(
  { state }: Context, ulbCode: unknown, number: unknown, connectionType: unknown,
): Fields | undefined {
  const found = state.all('connection').get(String(number ?? '').trim());
  // A number from another municipality or of the other type counts as not found, so callers treat
  // it like an unknown one.
  return String(found?.['ulbCode']) === String(ulbCode) && String(found!['connectionType']) === String(connectionType)
    ? found : undefined;
}

/** Whether an application may be made for a connection: "T", or the code of what stands against it. */
function validate(isReopening = false): Operation {
  return ({ ulbCode, waterConNumber, connectionType }, context) => {
    const found = connectionOf(context, ulbCode, waterConNumber, connectionType);
    // Arrears are refused before any code is worked out, so they outrank a pending application.
    if (found?.['hasArrears']) {
      refuse('Please pay the bills of this connection first');
    }
    // An unknown connection is treated as one with the pending code I, so the next line needs no
    // case for it.
    const { closedFor, pending } = found ?? { pending: 'I' };
    // A pending code comes first. Otherwise a closed connection gives 1, unless it is to be
    // reopened: then an open one gives G and a permanently closed one C. With closedFor 1500302
    // the usual check answers 1, while reopening finds no obstacle and answers T.
    const obstacle = pending ?? (!isReopening ? closedFor && '1' : !closedFor ? 'G' : closedFor === PERMANENT ? 'C' : undefined);
    return done({ ajaxKey: obstacle ?? 'T' });
  };
}

const REQUIRED = ['ulbCode', 'connectionUse', 'ownerName', 'mobileNumber', 'zone', 'ward', 'houseName', 'connectionSize'];
/** Asked for in India only. */
const AT_HOME = ['cityCode', 'pincode'];

/** Files an application. `change` says what it makes of a connection that exists. */
function saveConnection(remark?: string, change: (sent: Fields) => Fields = () => ({})): Operation {
  return (request, context) => {
    const sent = bean(request, 'waterConnectionBean');
    const isAtHome = String(sent['countryCode']) === HOME_COUNTRY;
    // Further fields that depend on connectionUse: a tenement for 1, a society and its rows for 2.
    // Closing a connection does without the rows. Other uses ask for nothing more.
    const ofUse: Record<string, string[]> = {
      1: ['tenementNumber'], 2: ['societyName', ...(remark === 'closeRemark' ? [] : ['WdWaterSocietyDtlsBean'])],
    };
    // The remark is both a required field and the sign that the application is about an existing
    // connection. The length is tested too, because an empty list is truthy.
    const missing = [
      ...REQUIRED, ...(isAtHome ? AT_HOME : []), ...(remark ? [remark] : []), ...(ofUse[sent['connectionUse']] ?? []),
    ]
      .find((field) => !sent[field] || sent[field].length === 0);
    if (missing) {
      refuse(`The application lacks ${missing}`);
    }
    const known = remark ? [...context.state.all('connection').values()]
      .find(({ waterConId }) => String(waterConId) === String(sent['waterConId'])) ?? refuse('No such connection') : undefined;
    // For a new connection the target is a throwaway object. For a known one the pending or
    // closing mark goes into the stored record. A change that refuses, as closing does without a
    // valid closeType, stops here before a number is drawn.
    Object.assign(known ?? {}, change(sent));
    const applicationNumber = context.state.number('WD462026', 8);
    // A new connection is known by the number of its application, until it has been laid.
    fileForm(context, 'water', remark ? 'waterApplication' : 'connection', applicationNumber, {
      ...sent, ulbCode: request['ulbCode'], waterConNumber: applicationNumber, pending: '5',
    });
    return done({ waterConnectionBean: { applicationNumber } });
  };
}

function savePlumber(pending?: string): Operation {
  return (request, context) => {
    const sent = bean(request, 'plumberLicenseBean');
    const missing = ['licenseType', 'dateOfBirth', 'firstName', 'lastName', 'mobNo', 'zone', 'ward', 'houseName']
      .find((field) => !sent[field]);
    if (missing) {
      refuse(`The application lacks ${missing}`);
    }
    // Just renewing and cancelling pass a code. The licence must then exist, and it carries the
    // code from here on, so its next validation answers with it.
    if (pending) {
      Object.assign(context.state.find('plumber', sent['licenseNumber'], 'No such licence'), { pending });
    }
    const applicationNumber = context.state.number('PL462026', 8);
    fileForm(context, 'water', 'plumberApplication', applicationNumber, { ...sent, ulbCode: request['ulbCode'] });
    return done({ plumberLicenseBean: { applicationNumber } });
  };
}

export const water: Operations = {
  getRenewWdLicValidationPortalApp: validate(true),
  getRetappingLicValidationPortalApp: validate(),
  getChangeOfUseWdLicValidatePortalApp: validate(),
  getWdCloseLicValidationPortalApp: validate(),

  getRenewPlumLicValidationPortalApp: ({ ulbCode, licenseNumber, licenseType }, { state }) => {
    const found = state.all('plumber').get(String(licenseNumber).trim());
    const isKnown = found && String(found['ulbCode']) === String(ulbCode) && String(found['licenseType']) === String(licenseType);
    // An unknown licence, or one of another municipality or type, gives I. A known one gives its
    // pending code, or T if nothing is pending.
    return done({ ajaxKey: isKnown ? found['pending'] ?? 'T' : 'I' });
  },

  /** With a consumer number the connection too, without one only what a new connection can choose from. */
  loadWaterConnectionPortalApp: (request, context) => {
    const { langId, waterConnectionNumber } = request;
    const ulbCode = municipalityOf(request);
    const { connectionType } = bean(request, 'waterConnectionBean');
    return done({
      waterConnectionCustomBean: {
        plumberLicList: plumbersOf(ulbCode).map(([columnId, columnName]) => ({ columnId, columnName })),
        connectionSizeList: sizes(connectionType, langId),
      },
      ...(waterConnectionNumber ? {
        waterConnectionBean: connectionOf(context, ulbCode, waterConnectionNumber, connectionType)
          ?? refuse('No connection has this number'),
      } : {}),
    });
  },

  handleLoadPlumberLicenseRequestCombo: ({ ulbCode, licenseNumber }, { state }) => done({
    plumberLicenseBean: state.findIn(ulbCode, 'plumber', licenseNumber, 'No licence has this number'),
  }),

  // Works out the plumbers of the municipality again, so the id must be one that
  // loadWaterConnectionPortalApp listed for the same one. The third element is the mobile number.
  getPlumberMobileNumberPortalApp: ({ ulbCode, plumberLicId }) => done({
    plumberMobileNumber: (plumbersOf(ulbCode).find(([id]) => id === String(plumberLicId))
      ?? refuse('This plumber is not known'))[2],
  }),

  getPlumberWardList: () => done(),

  handleSaveWaterConnectionPortalApp: saveConnection(),
  handleSaveRenewWaterConnectionPortalApp: saveConnection('renewRemark', () => ({ pending: '2' })),
  handleSaveRetappingWaterConnPortalApp: saveConnection('retappingRemark', () => ({ pending: '4' })),
  handleSaveChangeOfUseWDPortalApp: saveConnection('changeOfUseRemark', () => ({ pending: '3' })),
  handleSaveCloseWaterConnectionPortalApp: saveConnection('closeRemark',
    ({ closeType }) => (['1500301', '1500302'].includes(String(closeType)) ? { closedFor: String(closeType) }
      : refuse('The application does not say how to close the connection'))),

  handleSavePlumberLicenseRequest: savePlumber(),
  saveRenewPlumberLicensePortalApp: savePlumber('2'),
  saveCancelPlumberLicensePortalApp: savePlumber('1'),
};
