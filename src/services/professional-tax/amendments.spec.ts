/*
 * Runs one amendment description through the whole change with small literal replies and no
 * backend: searchRequest builds the query, registrationOf turns the answer into form values,
 * withAsked puts the searched numbers back, and amendmentRecord picks what is saved. The cases
 * take different amendments because flags such as asksType, hasYears and isEnveloped switch the
 * branches.
 */
import {
  BANK_DETAILS, CANCELLATION, CATEGORY, EXEMPTION, NAME_AND_ADDRESS, amendmentRecord, registrationOf, searchRequest,
  withAsked, yearsOf,
} from './amendments';

const INPUTS = { ulbCode: '46', pfsnlTaxNo: 'PEC1', professionType: '0' };

describe('changes of a registration', () => {
  it('ask for it with nothing but what was entered', () => {
    // toEqual covers the whole request, so professionType has to be gone: this search has no
    // asksType.
    expect(searchRequest(NAME_AND_ADDRESS, INPUTS, '7')).toEqual({
      requestIdentifire: 'toviramobileapp', pfsnlTaxECTenementDtlsBean: [], ulbCode: '46', pfsnlTaxNo: 'PEC1',
      serviceName: 'getEcNameAddrDtls', userId: '7', langId: '1',
    });
    expect(searchRequest(BANK_DETAILS, INPUTS, '7')).toMatchObject({ professionType: '0', ownerMiddleName: '' });
    const enveloped = searchRequest(CANCELLATION, INPUTS, '7');
    expect(enveloped).toMatchObject({ postCode: '7', receivedFrom: '3' });
    // In an envelope the number stands only inside the bean; outside are the shared keys, with
    // postCode repeating the user id.
    expect(enveloped).not.toHaveProperty('pfsnlTaxNo');
    expect(enveloped['pfsnlTaxNumberCancellationBean']).toMatchObject({ pfsnlTaxNo: 'PEC1', professionType: '0' });
  });

  it('show the firm as their forms call it, and no telephone for "0"', () => {
    // The address is nested and renamed on the way out: distCode becomes estcmnAddressDistrict,
    // and phoneNo "0" ends as an empty ownerLandlineNumber.
    const found = registrationOf(NAME_AND_ADDRESS, { applicantRegistrationBean: {
      commDate: '2020-01-15 00:00:00', pfsnlTaxEstAddDtlsBean: { distCode: '300013', pincode: '390046', phoneNo: '0' },
    } });
    expect(found).toMatchObject({
      commDate: '2020-01-15', estcmnAddressDistrict: '300013', pinCode: '390046', ownerLandlineNumber: '',
    });
    expect(registrationOf(NAME_AND_ADDRESS, {})).toBeUndefined();
  });

  // Slashed dates are read day first, and month 2 of a Date is March, so all three are the same
  // day.
  it.each(['1961-03-05', '05/03/1961', new Date(1961, 2, 5).getTime()])('know the birth date %s', (birthDate) => {
    const reply = { pfsnlTaxExemptionBean: { birthDate }, applicantregistrationCustomBean: {} };
    expect(registrationOf(EXEMPTION, reply)).toMatchObject({ birthDate: '1961-03-05' });
  });

  it.each([CATEGORY, EXEMPTION])('need the part with the financial years: $search.service', (amendment) => {
    // The empty part is still found, so only the missing years make the result undefined.
    const reply = { [amendment.search.part]: {} };
    expect(registrationOf(amendment, reply)).toBeUndefined();
    expect(registrationOf(amendment, { ...reply, applicantregistrationCustomBean: {} })).toBeDefined();
  });

  it('say what was searched for, whether the answer repeats it or not', () => {
    expect([BANK_DETAILS, CANCELLATION, CATEGORY].map((amendment) => withAsked({}, amendment, INPUTS)))
      .toEqual([{ professionType: '0' }, { professionType: '0' }, { pfsnlTaxNo: 'PEC1' }]);
    // A number in the answer wins over the typed one.
    expect(withAsked({ pfsnlTaxNo: 'PEC01' }, EXEMPTION, INPUTS)).toEqual({ pfsnlTaxNo: 'PEC01' });
  });

  it('send the listed fields as text and nothing else', () => {
    const record = amendmentRecord(BANK_DETAILS, { pfsnlTaxId: 5001, ownerLastName: null, pfsnlTaxNo: 'PEC1' });
    expect(record).toMatchObject({ pfsnlTaxId: '5001', ownerLastName: '', estblismntName: '', langId: '1' });
    expect(record).not.toHaveProperty('pfsnlTaxNo');
    expect(amendmentRecord(NAME_AND_ADDRESS, {})).toMatchObject({ ownerFaxNumber: '0', ownerEmailId: '' });
  });

  it('offer financial years in the order of their names', () => {
    // The ids run against the names, so sorting by id would fail here.
    const finYearList = ['2019-20', '2017-18'].map((columnName, columnId) => ({ columnId, columnName }));
    expect(yearsOf({ applicantregistrationCustomBean: { finYearList } }).map(({ dropdownValue }) => dropdownValue))
      .toEqual(['2017-18', '2019-20']);
    expect(yearsOf({})).toEqual([]);
  });
});
