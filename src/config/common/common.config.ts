/** Replaced by the build: a number that follows from the rows of the local database. */
declare const TOVIRA_ROWS: number | undefined;

/** The page that brings the app; the stand-in reads these values without one. */
const page = typeof document === 'undefined' ? undefined : document;
/** `npm run build` writes its settings into that page. */
const setting = (name: string) => page?.querySelector<HTMLMetaElement>(`meta[name="${name}"]`)?.content ?? '';

/** The state's server; without a setting, the address that the app came from. */
const server = setting('server') || (page?.location.origin ?? '');
const JSON_PATH = 'webService/GenericService/executeProcessWithJson/';
const PORTAL_PAGE = `${server}/KELMORA/kelmora.htm?`;

/** "prod": one-time passwords have six digits; "uat": one. */
export const URL_TYPE: 'prod' | 'uat' = 'prod';
export const SERVER_URL = `${server}/tovira/${JSON_PATH}`;
export const PORTAL_SERVER_URL = `${server}/KELMORA/${JSON_PATH}`;
/** Where the supplier of street lights takes complaints; empty when nowhere. */
export const STREET_LIGHTS_URL = setting('street-lights');
export const REQUEST_IDENTIFIER = 'toviramobileapp';
/** How long a request may stand still, in milliseconds. */
export const SERVER_TIMEOUT = 20000;
/** The same with a document: a phone's buffer takes half a megabyte at once, and a slow line minutes to send that. */
export const DOCUMENT_TIMEOUT = 180_000;
export const LANG_ID = '1';
/** The municipality of requests that belong to none: login, registration, update checks, questions and answers. */
export const HQR_ULB_CODE = '8';
export const DEMO_ULB_CODE = '999';
/** Municipalities that the pickers leave out, by numeric id. */
export const removeulbList = [1, 2, 3, 4, 5, 6];

/** The installed version, which the portal compares with the newest one: raised for each release, here alone. */
export const CLIENT_VERSION = '1.29.0';
/** The app's own address, wherever its server is. */
const app = page ? new URL('.', page.baseURI).href : '';
/** Where a newer version is found, and the links that citizens share. */
export const STORE_URLS = { android: app, ios: app, desktop: app } as const;

export const DB_NAME = 'tovira.db';
export const DB_VERSION = 1.29;
export const DB_ROWS = typeof TOVIRA_ROWS === 'number' ? TOVIRA_ROWS : 0;

export const PICTURE_IMAGEDATA_OPTIONS = { destinationType: 0, mediaType: 0 };
export const PICTURE_BY_URL_OPTIONS = { destinationType: 1, mediaType: 0 };
export const SELECT_FROM_GALLERY_OPTIONS = { sourceType: 0, destinationType: 1, mediaType: 2, saveToPhotoAlbum: false };
export const IMAGEDATA_BASE64_STR = ';base64,';
export const IMAGEDATA_BASE64_OFFSET = 8;
export const BASE64_IMAGE_PREFIX = 'data:image/jpeg;base64,';
export const IMAGEPATH_PREFIX_URI = 'file://';
export const FORWARD_SLASH = '/';
export const DOT = '.';
export const validFileExtentionList = [
  '.JPG', '.JPEG', '.BMP', '.GIF', '.PNG', '.TIF', '.PPM', '.DOC', '.DOCX', '.PDF', '.RTF', '.XLS', '.XLSX', '.TXT',
  '.PPT', '.PPTX', '.PPSX',
];
export const validFileExtention = validFileExtentionList.map((extension) => `'${extension}'`).join(', ');
/** In megabytes. */
export const maxAttachmentSize = 2;
/** What the text of this name is filled with. */
export const ALLOWED_FILES = [validFileExtentionList.join(', '), maxAttachmentSize];

export const BASE_URL = PORTAL_PAGE;
export const HALL_BOOKING_PAYMENT_URL = `${PORTAL_PAGE}actionFlag=loadPaymentGatewayForHallRegistration&`;
export const HALL_BOOKING_CHANGE_PAYMENT_URL = `${PORTAL_PAGE}actionFlag=loadPaymentGatewayForHallChangeRequest&`;
export const RENT_ESTATE_PAYMENT_URL = `${PORTAL_PAGE}actionFlag=loadRentPaymentRequestData&pagedisp=static&`;
export const RENT_HOARDING_ULB_PAYMENT_URL = `${PORTAL_PAGE}actionFlag=loadInstallmentPaymentRequestData&`;
export const CLOSE_PAYMENT_URL = `${PORTAL_PAGE}pagedisp=static&mobileAction=close`;
/** The test page of a gateway, for developers. */
export const GATEWAY_TEST_URL = `${server}/secure/`;
export const PG_BD_SUCCESS = '0300';
export const URL_TARGET_BLANK = '_blank';
export const URL_TARGET_SYSTEM = '_system';
export const URL_OPTIONS = {
  location: 'no',
  hidden: 'no',
  clearcache: 'yes',
  clearsessioncache: 'yes',
  zoom: 'yes',
  hardwareback: 'no',
  mediaPlaybackRequiresUserAction: 'no',
  shouldPauseOnSuspend: 'no',
  closebuttoncaption: 'Close',
  disallowoverscroll: 'no',
  toolbar: 'yes',
  toolbarposition: 'bottom',
  enableViewportScale: 'no',
  allowInlineMediaPlayback: 'no',
  presentationstyle: 'pagesheet',
  fullscreen: 'yes',
};

/** Written by the shell alone, 3 s after each change of the connection. */
export const NETWORK = { NetworkType: 'none', isNetworkAvailable: false };
/** State of the developer log. */
export const CMN_VARIABLE = { isReadyToWriteLog: false, isWritingLog: false, logsInQueue: '' };
/** The session countdown: minutes, and the seconds that remain. */
export const SessionTimer = {
  sessionTimeOutIn: 30,
  promptForAutoRenewBefore: 15,
  hasExpired: false,
  displayRenewPrompt: true,
  timeRemainin: 0,
};

/** The clock of the state: minutes before universal time, the same since the end of 1945. */
export const STATE_CLOCK = 330;
export const STATE_CLOCK_SINCE = Date.UTC(1946, 0);
export const STATE_ZONE = 'Asia/Kolkata';

/** Where most citizens live: what new addresses start with. */
export const HOME_COUNTRY = '100000';
export const HOME_STATE = '11';

export const APPLICATIONID = {
  SHOPS_EST_APP_ID: '1110004',
  ARCHITECT_ENGINEER_APP_ID: '1300000',
  PROFESSIONAL_APP_ID: '1002',
  RBD_APP_ID: '1200001',
  PTAX_APP_ID: '1400001',
  WATER_REG_APP_ID: '1500002',
  PLUMBER_WATER_REG_ID: '1500001',
  PLUMBER_DRANAIGE_REG_ID: '1500013',
  DRAINAGE_REG_APP_ID: '1500003',
  /** The dynamic form of a new marriage registration. */
  NEW_MARRIAGE_REG_APP_ID: '27',
  FIRE_NOC_APP_ID: '3400000',
  REAL_ESTATE_APP_ID: '2600002',
  MOBILE_TOWER_APP_ID: '1800000',
} as const;
