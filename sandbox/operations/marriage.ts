import { Fields, done, matches, refuse } from '../answers';
import { Operations } from '../operation';
import { fileForm } from '../requests';

/** Names by id, in the order in which they are offered. The form asks what the sixth education is. */
const EDUCATION = [[7, 'No schooling'], [8, 'Up to class 8'], [1, 'Up to class 10'], [2, 'Class 12'], [3, 'Diploma'],
  [4, 'Graduate'], [5, 'Postgraduate'], [9, 'Doctorate'], [6, 'Other']];
const OCCUPATIONS = [[1, 'Employed'], [5, 'Government service'], [2, 'Self-employed'], [6, 'Business'], [7, 'Farming'],
  [8, 'Daily wages'], [3, 'Homemaker'], [4, 'Student'], [9, 'Looking for work'], [10, 'Retired'], [11, 'Other']];
const NAMES = ['marriageRegNo', 'applicationNumber', 'applicantMob', 'groomNameEng', 'groomGarNameEng', 'brideNameEng',
  'brideGarNameEng'];

function options(names: (number | string)[][]): Fields[] {
  return names.map(([id, columnName]) => ({ columnId: String(id), columnName }));
}

/** "2026-02-14", also for a date that was sent as "14/02/2026". */
function day(text: unknown): string {
  return String(text ?? '').replace(/^(\d\d)\/(\d\d)\/(\d{4}).*/, '$3-$2-$1').slice(0, 10);
}

export const marriage: Operations = {
  /** The lists of the form, or the registration that is named. */
  handleLoadRbdAppCombo: (request, { state }) => {
    const wanted = request['marriageRegistrationBean'] as Fields | undefined;
    return done(!wanted ? { marriageRegistrationCustomBean: {
      educationList: options(EDUCATION), occupationList: options(OCCUPATIONS),
    } } : { marriageRegistrationBean: [...state.all('marriage').values()]
      .find((one) => one['marriageRegNo'] === wanted['marriageRegNo']) ?? refuse('No marriage has this number') });
  },

  /** Dates come in the form's own way or in the page's; documents under one of two names. */
  saveMarriageRegistrationApp: (request, context) => {
    const { state } = context;
    const witnesses: Fields[] = request['witness'] ?? [];
    if (witnesses.filter((one) => one['witnessNameEng'] && one['witnessAge']).length < 2) {
      refuse('A marriage needs two witnesses');
    }
    if (!request['attachmentId'] && !request['checklistId']) {
      refuse('The documents of the marriage are missing');
    }
    // A registration that was opened again keeps its numbers.
    const known = [...state.all('marriage').values()].find((one) => one['rbdMarriageMstId'] === request['rbdMarriageMstId']);
    const numbers = known ?? {
      applicationNumber: state.number('MRA462026', 9), marriageRegNo: state.number('MR462026', 8),
      rbdMarriageMstId: state.number(),
    };
    const { applicationNumber, marriageRegNo, rbdMarriageMstId } = numbers;
    return done({ ackReceiptNo: fileForm(context, 'marriage', 'marriage', applicationNumber, {
      ...request, applicationNumber, marriageRegNo, rbdMarriageMstId,
    }) });
  },

  handleSearchPortalMarriageRegRequest: (request, { state }) => {
    const typed: Fields = request['MarriageRegistrationBean'];
    const [from, to] = [day(typed['frommarriageDate']), day(typed['tomarriageDate'])];
    return done({ marriageRegCustomBean: {
      marriageRegistrationBeanList: [...state.all('marriage').values()].filter((one) =>
        String(one['ulbCode']) === String(typed['ulbCode']) && matches(one, typed, NAMES)
        && day(one['marriageDate']) >= from && day(one['marriageDate']) <= to),
    } });
  },
};
