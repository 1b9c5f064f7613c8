import { Fields, done, matches, refuse } from '../answers';
import { Operations } from '../operation';
import { fileForm } from '../requests';

const EDUCATION = ['Up to class 10', 'Class 12', 'Diploma', 'Graduate', 'Postgraduate', 'Other'];
const OCCUPATIONS = ['Employed', 'Self-employed', 'Homemaker', 'Student'];
const NAMES = ['marriageRegNo', 'applicationNumber', 'applicantMob', 'groomNameEng', 'groomGarNameEng', 'brideNameEng',
  'brideGarNameEng'];

function options(names: string[]): Fields[] {
  return names.map((columnName, i) => ({ columnId: String(i + 1), columnName }));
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
