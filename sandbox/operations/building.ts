/*
 * Keeps the register of building professionals: it grants, changes, shows, searches and surrenders
 * licences. Most operations reach a licence through licence(), which wants the municipality, the
 * number and the authority to fit. Saving merges the form into the licence held so far, stores it
 * in 'professional' under its licence number, and files the application under a number of its own.
 * A surrender leaves the record in place and marks it, and the cancellation page reads that mark.
 */
import { Fields, bean, done, matches, refuse } from '../answers';
import { Context, Operation, Operations } from '../operation';
import { fileForm } from '../requests';

const BEAN = 'licenseRegistrationBean';
const DEVELOPER = '1300102';
const TYPES: Record<string, string> = {
  '1300090': 'Architect', '1300091': 'Engineer', '1300092': 'Structural Engineer grade - 1',
  '1300093': 'Structural Engineer grade - 2', '1300094': 'Structural Engineer grade - 3',
  '1300095': 'Clerk of work grade - 1', '1300096': 'Clerk of work grade - 2', '1300097': 'Clerk of work grade - 3',
  '1300098': 'Supervisor grade - 1', '1300099': 'Supervisor grade - 2', '1300100': 'Supervisor grade - 3',
  '1300101': 'Supervisor grade - 4', [DEVELOPER]: 'Developer', '1300103': 'Fire Protection Consultant',
};

/** What each qualification proves, and the years of experience that it needs beside it: "id type years". */
const QUALIFICATIONS = new Map(`
1309001 G 0, 1309002 B 0, 1309101 G 2, 1309102 PG 0, 1309201 G 5, 1309202 PG 3, 1309301 G 3, 1309302 PG 2, 1309401 G 1,
1309402 PG 0, 1309501 G 5, 1309502 G 8, 1309601 G 3, 1309602 G 5, 1309701 G 1, 1309702 G 2, 1309801 G 5, 1309802 G 10,
1309901 G 3, 1309902 G 7, 1310001 G 2, 1310002 G 5, 1310101 G 0, 1310102 G 2, 1310301 G 2, 1310302 G 5`
  .split(',').map((one) => one.trim().split(' ')).map(([id, type, years]) => [id, { type, years: Number(years) }]));

/**
 * These are only the first halves of the form's field names: 'houseName' is sent as
 * 'houseNamePermanent' and 'houseNamePresent'.
 */
const ADDRESS = ['houseName', 'streetName', 'landmarkName', 'areaName', 'pincode', 'countryCode', 'stateCode', 'districtCode',
  'cityCode'];
const OPTIONAL = ['streetName', 'landmarkName'];
/** Asked for in India only. */
const AT_HOME = ['pincode', 'stateCode', 'districtCode', 'cityCode'];

/** A municipality's code can stand for a development authority: then the authority has to fit too. */
function licence(request: Fields, { state }: Context): Fields {
  const asked = bean(request, BEAN);
  const none = 'No licence has this number';
  const found = state.findIn(request['ulbCode'], 'professional', asked['licenseRegistrationNo'], none);
  // A missing authority counts as '-1' on both sides, so a licence without one is found by a
  // request without one. A wrong authority gets the same text as an unknown number.
  return String(found['authorityCode'] ?? '-1') === String(asked['authorityCode'] ?? '-1') ? found : refuse(none);
}

/** Who asks for a licence knows who has granted it. */
function asRegistered({ applicationFor: _for, authorityCode: _code, ...found }: Fields): Fields {
  // The remaining fields form a new object, so the stored licence keeps the two that are left out.
  return found;
}

/** Both addresses as the register keeps them: line by line, the permanent one first. */
function addressesOf(form: Fields): Fields {
  return Object.fromEntries(ADDRESS.map((line) => [line, ['Permanent', 'Present'].map((kind) => {
    const value = form[line + kind];
    const isAbroad = String(form[`countryCode${kind}`]) !== '100000';
    // An optional line, or one of the Indian lines in an address abroad, is stored as empty text.
    // The country itself is always required, so leaving it out does not get an address through as
    // foreign.
    return value || OPTIONAL.includes(line) || (isAbroad && AT_HOME.includes(line)) ? value ?? '' : refuse(`The application lacks ${line}${kind}`);
  })]));
}

function checkForm(form: Fields): void {
  // The refusal names the first missing field in this order.
  const missing = ['firstName', 'lastName', 'dateOfBirth', 'mobileNumber', 'mailId', 'licenseType'].find((key) => !form[key]);
  if (missing) {
    refuse(`The application lacks ${missing}`);
  }
  // A developer needs neither qualifications nor experience.
  if (String(form['licenseType']) === DEVELOPER) {
    return;
  }
  const rows: Fields[] = form['bpmLicenseQualificationDtlsBean'] ?? [];
  const known = rows.map((row) => QUALIFICATIONS.get(String(row['qualification'])) ?? refuse('A qualification is not known'));
  // The least demanding qualification decides. With 1309201 (5 years) and 1309202 (3 years), 3
  // years of experience are enough and 2 are not. An empty list is refused first, as the minimum
  // of nothing would be Infinity.
  if (!known.length || Math.min(...known.map(({ years }) => years)) > Number(form['totalExperience'])) {
    refuse('The experience is not enough for this licence');
  }
}

/** A new licence gets its number; the other applications change the licence that they name. */
const save: Operation = (request, context) => {
  const form = bean(request, BEAN);
  const { ulbCode } = request;
  const isNew = String(form['applicationType']) === '1';
  // Every application draws a number, which is also its receipt. Only a new licence takes it as
  // its licence number as well.
  const number = context.state.number('BL');
  // Anything but a new licence has to name one that exists, or the save ends here.
  const held = isNew ? {} : licence(request, context);
  checkForm(form);
  const today = new Date();
  // The local month and day are put into a UTC date, so cutting the ISO text cannot shift the day
  // by the time zone. A 29 February plus three years rolls over to 1 March.
  const day = (year: number) => new Date(Date.UTC(year, today.getMonth(), today.getDate())).toISOString().slice(0, 10);
  // Later entries win: the form overrides the licence held, and the fields set here override the
  // form. Number, id and issue date of an existing licence therefore survive. New licences and
  // applications of type 2 run three years from today; the others keep their expiry date.
  const record = {
    ...held, ...form, ...addressesOf(form), licenseRegistrationNo: held['licenseRegistrationNo'] ?? number, ulbCode,
    authorityCode: form['authorityCode'] ?? '-1', licenseTypeName: TYPES[String(form['licenseType'])],
    tempRegistrationNo: number, licenseRegistrationId: held['licenseRegistrationId'] ?? context.state.number(),
    isMigrated: 0, licenseIssueDate: held['licenseIssueDate'] ?? day(today.getFullYear()),
    licenseExpiryDate: String(form['applicationType']) === '2' || isNew ? day(today.getFullYear() + 3)
      : held['licenseExpiryDate'],
    applicationStatusName: 'Approved', owner: context.citizen.userName,
  };
  // An existing licence keeps its number, so this replaces its record and adds no second one.
  context.state.keep('professional', record.licenseRegistrationNo, record);
  fileForm(context, 'building', 'licenceApplication', number, { ulbCode });
  return done({ bpmCommonReceiptBean: { applicationNumber: number } });
};

/** Licences of building professionals. */
export const building: Operations = {
  handleLoadLicenseRegistrationRequest: (request, context) => done({
    [BEAN]: asRegistered(licence(request, context)), licenseRegistrationCustomBean: {},
  }),

  handleGetExperienceForMobileApp: ({ licenseType, qualification }) => {
    // Digits three to five of the qualification have to equal the last three of the licence type:
    // 1309201 and 1300092 both give 092.
    const found = String(qualification).slice(2, 5) === String(licenseType).slice(-3)
      && QUALIFICATIONS.get(String(qualification));
    return found ? done({ requiredExperience: found.years, qualificationType: found.type })
      : refuse('This qualification does not belong to the licence type');
  },

  handleSaveLicenseRegistrationRequest: save,

  handleSearchLicenseRegistration: (request, { state, citizen }) => {
    const typed = bean(request, BEAN);
    // Licences without an owner are matched by their mobile number, so the user name is compared
    // with that.
    return done({ licenseRegistrationCustomBean: {
      licenseRegistrationBeanList: [...state.all('professional').values()].filter((one) =>
        String(one['ulbCode']) === String(request['ulbCode'])
        && (one['owner'] ?? one['mobileNumber']) === citizen.userName
        && matches(one, typed, ['licenseRegistrationNo', 'tempRegistrationNo'])),
    } });
  },

  handleLoadLicenseCancellationRequest: (request, context) => {
    const found = licence(request, context);
    // The date is the mark of a surrendered licence, so one can't be opened for surrender twice.
    return found['cancellationDate'] ? refuse('This licence has been surrendered') : done({ [BEAN]: asRegistered(found) });
  },

  handleSaveLicenseCancellation: (request, context) => {
    const found = licence(request, context);
    const { cancellationType, cancellationRemarks, cancellationDate } = bean(request, BEAN);
    // The type may come in capitals or small letters.
    if (String(cancellationType).toLowerCase() !== 'surrender' || !cancellationRemarks || !cancellationDate) {
      refuse('The surrender lacks its reason or its date');
    }
    Object.assign(found, { cancellationType, cancellationRemarks, cancellationDate, applicationStatusName: 'Surrendered' });
    return done({ [BEAN]: found });
  },
};
