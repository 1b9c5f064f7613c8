/*
 * Checks how `readApplication` turns a reply into form fields and rows, and when it refuses to.
 * `read` wraps the given fields in a complete reply, so each test states only what it changes.
 */
import { Reply } from '../common/http/backend';
import { readApplication } from './development-application';

/**
 * Serves as owner and as applicant. Address lines come as lists: `cityCode` yields 301046, while
 * the empty `landmarkName` yields nothing and its field is left out.
 */
const person = { bpmAddressDtlsBean: { cityCode: [301046], landmarkName: [] } };
const PLOTS = 'bpmBuildSubdivisionTxnBean';
/**
 * `fields` is spread last, so a test can replace either person.
 */
const read = (fields: Reply, names: string[], lists: string[] = []) => readApplication({
  buildingDevelopmentBean: { bpmOwnerDtlsBean: person, bpmOccupierDtlsBean: person, ...fields },
  buildingDevelopmentCustomBean: { landUseList: [null, { columnId: 1, columnName: 'Homes' }] },
}, names, lists);

describe('an application of the state\'s own system', () => {
  it('names an authority only when one was asked', () => {
    const codes = { ulbCode: 46, authorityCode: 1303801 };
    const names = ['ulbCode', 'authorityCode'];
    expect(read({ ...codes, applicationFor: 'ULB' }, names)?.fields).toEqual({ ulbCode: '46' });
    expect(read({ ...codes, applicationFor: 'AUTHORITY' }, names)?.fields)
      .toEqual({ ulbCode: '46', authorityCode: '1303801' });
  });

  it('adds up the plots that are to come, passing over what is not there', () => {
    // Null and the empty row are dropped, which leaves two rows. Gross area is 100 + 50.5, written
    // '150.500'; no row has a deduction, so that sum is '0.000'.
    const plots = [{ grossPlotArea: '100', netPlotArea: 0.1 }, null, {}, { grossPlotArea: 50.5, netPlotArea: 0.2 }];
    const found = read({ [PLOTS]: plots }, ['totalPlotAreaSubDivision', 'totalDeductionArea', 'totalNetPlotArea'], [PLOTS]);
    expect(found?.fields).toEqual({
      totalPlotAreaSubDivision: '150.500', totalDeductionArea: '0.000', totalNetPlotArea: '0.300',
    });
    expect(found?.rows[PLOTS]).toHaveLength(2);
  });

  it('is not read by halves', () => {
    expect(read({}, ['ownerCity', 'ownerLandmarkName'])?.fields).toEqual({ ownerCity: 301046 });
    // A person without an address is enough to give up the whole application, as is a missing
    // person.
    expect(read({ bpmOccupierDtlsBean: {} }, [])).toBeUndefined();
    expect(read({ bpmOwnerDtlsBean: null }, [])).toBeUndefined();
  });
});
