/*
 * Checks which documents a licence form requires, leaves optional or hides, first when the form
 * opens and then after answers about membership, developers and qualifications. Ids lose their
 * common part so that expected lists stay readable, and a change is flattened into three lists
 * whose order the table rows repeat. The functions under test keep no state, so no case depends on
 * another.
 */
import { DocumentChange } from '../common/checklist/document-change';
import {
  allDocuments, documentsAtStart, documentsOfDeveloper, documentsOfMembership, documentsOfQualifications,
} from './licence-documents';

const [ID_PROOF, ADDRESS, GRADUATION, POST_GRADUATION, EXPERIENCE] = ['24', '25', '26', '27', '28'];
const [EMPLOYER, MEMBERSHIP, FIRM] = ['29', '30', '31'];
/** The numbers without what they have in common. */
const short = (ids: string[] = []) => ids.map((id) => id.replace('13000', ''));
/**
 * A list that the change leaves out becomes an empty one through the default of `short`, so the
 * cases treat both alike.
 */
const inShort = ({ required, optional, hidden }: DocumentChange) => [required, optional, hidden].map(short);

const developer = (developerType: string, isNocReceived: string) =>
  ({ licenseType: '1300102', developerType, currentlyServing: '1', isNocReceived });

describe('the documents of a licence', () => {
  it.each([
    ['1', [EMPLOYER, MEMBERSHIP, FIRM, '32']],
    ['2', short(allDocuments)],
    ['3', ['23', ID_PROOF, ADDRESS, EMPLOYER, MEMBERSHIP, FIRM, '32']],
    ['4', short(allDocuments)],
  ])('application type %s starts without %j', (type, hidden) => {
    expect(short(documentsAtStart(type, false).hideDocuments)).toEqual(hidden);
    // For a migrated licence the application type plays no part: the same pair is mandatory in
    // each row.
    expect(short(documentsAtStart(type, true).mandatoryDocuments)).toEqual([ID_PROOF, ADDRESS]);
  });

  // After the name and the change come the required, optional and hidden ids. The graduate with 2
  // years must prove them, as 2 > 0; without a type or years the three certificates are merely
  // optional.
  it.each<[string, DocumentChange, string[], string[], string[]]>([
    ['a member', documentsOfMembership('1'), [MEMBERSHIP], [], []],
    ['no member', documentsOfMembership('0'), [], [], [MEMBERSHIP]],
    ['a firm', documentsOfDeveloper(developer('1', '0')), [FIRM], [], [EMPLOYER]],
    ['a firm with a certificate', documentsOfDeveloper(developer('1', '1')), [FIRM, EMPLOYER], [], []],
    ['an individual with a certificate', documentsOfDeveloper(developer('0', '1')), [EMPLOYER], [], [FIRM]],
    ['somebody without an employer', documentsOfDeveloper({ ...developer('0', '1'), currentlyServing: '0' }), [], [], [FIRM, EMPLOYER]],
    ['an architect', documentsOfDeveloper({ ...developer('1', '1'), licenseType: '1300094' }), [], [], [FIRM, EMPLOYER]],
    ['a graduate', documentsOfQualifications([{ qualificationType: 'G', requiredExperience: 2 }]),
      [GRADUATION, EXPERIENCE], [POST_GRADUATION], []],
    ['a master', documentsOfQualifications([{ qualificationType: 'PG', requiredExperience: 0 }]),
      [POST_GRADUATION], [GRADUATION], [EXPERIENCE]],
    ['nothing known yet', documentsOfQualifications([{ qualificationType: '' }]),
      [], [GRADUATION, POST_GRADUATION, EXPERIENCE], []],
    ['both degrees', documentsOfQualifications([{ qualificationType: 'B' }]),
      [GRADUATION, POST_GRADUATION], [], [EXPERIENCE]],
  ])('%s: required %j, optional %j, hidden %j', (_, change, ...expected) => {
    expect(inShort(change)).toEqual(expected);
  });
});
