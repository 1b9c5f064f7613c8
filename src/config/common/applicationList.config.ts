/** The names of the back end's workflow statuses, the same for every kind of request. Each is a text key too. */
const STATUS = {
  '1300114': 'Cancelled',
  '7600102': 'Submitted',
  '7600104': 'In Progress',
  '7600106': 'Resolved',
  '7600108': 'Rejected',
  '7600110': 'Closed',
  '7600114': 'Reopen',
  '7600136': 'Send Back',
  '7600186': 'Approved',
  '7600200': 'Need Clarification',
  '7600208': 'Payment Awaited',
  '7600209': 'Completed',
  '7600219': 'Digital Signature Awaited',
  '7600220': 'Documents Submitted',
  '7600242': 'Need to Assign Plumber',
} as const;

/**
 * The codes that STATUS has a name for. A code in a group that is missing there does not compile,
 * so a new status is named in STATUS first and listed under its kinds afterwards.
 */
type StatusCode = keyof typeof STATUS;

/**
 * Builds one kind of request with its statuses, in the order in which the codes are passed. The
 * caller gives codes only and the names come from STATUS, so one code reads the same under every
 * kind. For HALL_DETAILS the first code, '1300114', becomes { dropdownId: '1300114',
 * dropdownValue: 'Cancelled' }. A code passed twice would be listed twice.
 */
function group(dropdownId: number, dropdownValue: string, ...codes: StatusCode[]) {
  // The kind's id stays a number while the ids of its statuses are text, so a strict comparison
  // with a status id needs text as well. The casts widen the literal types to plain strings for
  // whoever reads the list.
  return {
    dropdownId,
    dropdownValue,
    statusList: codes.map((code) => ({ dropdownId: code as string, dropdownValue: STATUS[code] as string })),
  };
}

/** The kinds of requests and the statuses that each can have; names of kinds are text keys. */
export const APPLICATION_LIST = [
  group(1200000, 'MARRIAGE_REGISTRATION', '7600102', '7600104', '7600108', '7600208', '7600209', '7600219'),
  group(2900001, 'PROFESSIONAL_TAX',
    '7600102', '7600104', '7600108', '7600186', '7600208', '7600209', '7600219', '7600220'),
  group(3000001, 'HALL_DETAILS', '1300114', '7600102', '7600108', '7600209'),
  group(1100001, 'SHOP_ESTABLISMENT',
    '7600104', '7600108', '7600186', '7600200', '7600208', '7600209', '7600219', '7600220'),
  group(1500000, 'WATER_DETAILS', '7600104', '7600108', '7600186', '7600208', '7600209', '7600242'),
  group(1300000, 'BUILDIG_PERMISSION',
    '7600102', '7600104', '7600108', '7600186', '7600200', '7600208', '7600209', '7600219'),
  group(7600001, 'Complaints', '7600102', '7600106', '7600108', '7600110', '7600114', '7600136'),
];

/**
 * Ties a module to the applications that belong to it and to the text that introduces it.
 */
export interface ModuleApplications {
  /** The module's id in the local database. */
  dropdownId: number;
  /**
   * A text key, spelled as in APPLICATION_LIST where the module has a kind there. The ids beside
   * it differ between the two tables: WATER_DETAILS is 7 here and 1500000 there, so only this key
   * joins them. PROPERTY_TAX and ESTATE have no kind in that list.
   */
  dropdownValue: string;
  /**
   * Ids of single applications, not of the kinds above: 1500001 to 1500012 belong to water, whose
   * kind is 1500000. No id stands under two modules, so an id leads back to one module at most.
   * The list may be empty, as it is for complaints.
   */
  appIds: number[];
  /** Whether the payment history offers it as a filter. */
  enable: boolean;
  /**
   * The wording itself in English, not a text key. It can hold several lines joined by '\n', as
   * for complaints; HTML runs these together unless the style keeps line breaks.
   */
  description: string;
  /** The same in Vandarai, where the menu of the module shows it. */
  regionalDescription?: string;
}

/**
 * The order follows neither the ids nor the alphabet, and 6 is not used: the second entry has id
 * 5. Find a module by its dropdownId or key, not by its position. Complaints is the one entry that
 * is not enabled. Three entries carry a regional description; for the others it is undefined, and
 * a reader has to allow for that.
 */
export const MODULE_APP_MAPPING: ModuleApplications[] = [
  {
    dropdownId: 1, dropdownValue: 'PROPERTY_TAX', appIds: [1400300], enable: true,
    description: 'Avail Services like Property Tax Quick payment, Link Your Property and Linked Property Payment. ',
  },
  {
    dropdownId: 5, dropdownValue: 'PROFESSIONAL_TAX', appIds: [2900101, 2900100], enable: true,
    description: 'Avail Services like EC and RC Application, EC Payment, Name/Address Update, Category Update, '
      + 'Bank Details Update, Professional Tax Exemption, Registration Cancellation, and Download Certificate.',
  },
  {
    dropdownId: 2, dropdownValue: 'Complaints', appIds: [], enable: false,
    description: [
      '* If your complaint is not resolved with proper resolution or satisfaction, then you can reopen the complaint.',
      '* A complaint must be reopened within 48 hours of complaint resolution.',
      '* A complaint can be reopened maximum two times.',
      ' *Important Note: Please make sure that you have properly verified the complaint resolution prior to reopening '
        + 'the complaint.',
    ].join('\n'),
    regionalDescription: [
      '* अगर आपकी शिकायत का सही समाधान नहीं हुआ है, तो आप उसे फिर से खोल सकते हैं।',
      '* शिकायत का समाधान होने के 48 घंटे के अंदर ही उसे फिर से खोला जा सकता है।',
      '* एक शिकायत ज़्यादा से ज़्यादा दो बार फिर से खोली जा सकती है।',
      '* ध्यान दें: शिकायत फिर से खोलने से पहले देख लें कि उसका क्या समाधान किया गया है।',
    ].join('\n'),
  },
  {
    dropdownId: 4, dropdownValue: 'SHOP_ESTABLISMENT', appIds: [1110004], enable: true,
    description: 'Avail Services like New License Registration, Modify License Registration, Renewal of License '
      + 'Registration, Apply for Duplicate Copy, Cancellation of License Registration, and Download Certificate.',
  },
  {
    dropdownId: 8, dropdownValue: 'HALL_DETAILS', appIds: [3000003, 3000002], enable: true,
    description: 'Avail Services like Hall Reservation, Cancel Hall Reservation and Change Reservation Date',
  },
  {
    dropdownId: 3, dropdownValue: 'MARRIAGE_REGISTRATION', appIds: [1200004, 1200001], enable: true,
    description: 'Apply for Marriage Registration, Search for Marriage Records and Download Certificate',
  },
  {
    dropdownId: 10, dropdownValue: 'BUILDIG_PERMISSION', enable: true,
    appIds: [13000024, 13000023, 13000022, 13000021, 1800000, 1300001, 1300011, 1300012, 1300013, 1300014, 1300060],
    description: 'Avail Services like New License Application, Renew License, Duplicate License, Grade Change, '
      + 'Surrender License, Apply for Issuance of Part Plan/Zoning/F-Form, and Download Certificate',
    regionalDescription: 'यहाँ मिलने वाली सेवाएँ: नए लाइसेंस का आवेदन, लाइसेंस का नवीनीकरण, लाइसेंस की दूसरी प्रति, '
      + 'श्रेणी बदलना, लाइसेंस लौटाना, पार्ट प्लान/ज़ोनिंग/एफ-फ़ॉर्म का आवेदन और प्रमाण पत्र डाउनलोड करना।',
  },
  {
    dropdownId: 7, dropdownValue: 'WATER_DETAILS', enable: true,
    appIds: [
      1500001, 1500002, 1500003, 1500004, 1500005, 1500006, 1500007, 1500008, 1500009, 1500010, 1500011, 1500012,
    ],
    description: 'Avail Services like New Water Connection, New Drainage Connection, Close Water Connection, and '
      + 'Close Drainage Connection',
    regionalDescription: 'यहाँ मिलने वाली सेवाएँ: नया पानी कनेक्शन, नया ड्रेनेज कनेक्शन, पानी कनेक्शन बंद करना और '
      + 'ड्रेनेज कनेक्शन बंद करना।',
  },
  {
    dropdownId: 9, dropdownValue: 'ESTATE', appIds: [2600002], enable: true, description: 'Payment of Estate Unit Rent',
  },
];
