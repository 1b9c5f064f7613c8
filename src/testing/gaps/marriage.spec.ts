/*
 * Tries the registration of a marriage, found from the tile or by hand under the same number. Both
 * forms need two witnesses whom the record doesn't supply, and differ in the name of the list that
 * holds them.
 */
import { TestBed } from '@angular/core/testing';
import { cmnServices } from '../../services/common/services/services.service';
import { KIRANKOT } from './kinds';
import { tryGaps } from './try-record';

const MARRIAGE = {
  keys: ['rbdMarriageMstId', 'marriageRegNo', 'applicationNumber'], gaps: ['brideMaritalStatus', 'woIndia', 'presentStateName2'],
  // The applicant's follows the relation.
  ruled: /applicantAddress/,
};
/**
 * Builds six answers, three for each of two rows, with keys such as "witness/0/witnessAge" that
 * name the list, the row and the field.
 */
const witnesses = (list: string) => Object.fromEntries([0, 1].flatMap((position) =>
  Object.entries({ witnessNameEng: 'Meera Rao', witnessAge: '41', witnessAddEng: 'Station Road' })
    .map(([field, value]) => [`${list}/${position}/${field}`, value])));

tryGaps([
  {
    name: 'marriage, from the tile', ...MARRIAGE, answers: witnesses('witness'),
    search: { appId: 28, moduleId: 3, typed: { ulbCode: KIRANKOT, frommarriageDate: '2026-01-01', tomarriageDate: '2026-12-24' } },
    // The result is handed straight to the rule, so the municipality is set beforehand in both
    // places, the service and the rules.
    find: async (search) => {
      TestBed.inject(cmnServices).setUlbCode(KIRANKOT);
      search['dcs'].rules.searchedUlb = KIRANKOT;
      await search['dcs'].rules.updatemarriageDetailonSearchClick({ hidden: { marriageRegNo: 'MR46202600000001' } });
    },
  },
  {
    name: 'marriage, by hand', ...MARRIAGE, answers: witnesses('witnessdetail'), search: { page: 'MarriageDetailSearchPage', params: { ulbCode: KIRANKOT } },
    // What open gives back decides the form: a page with its parameters, or nothing when it has
    // gone to the page itself.
    find: (search) => search['open']({ marriageRegNo: 'MR46202600000001' }),
  },
]);
