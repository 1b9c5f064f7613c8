/*
 * Checks what propertyRequest builds from form values, for requests and for complaints. The cases
 * about requests share one helper, which fills in fields of several categories at once and returns
 * just the paramMap. The category alone then decides which of those values survive. The complaint
 * case calls the builder directly, because it also looks at the record around the paramMap.
 */
import { COMPLAINT_CATEGORIES, REQUEST_CATEGORIES } from '../../config/module/property-tax/propertytax.config';
import { LoginResponse } from '../../model/login/login-response';
import { Reply } from '../common/http/backend';
import { PROPERTY_COMPLAINT, PROPERTY_REQUEST } from './property-forms';
import { propertyRequest } from './property-request';

const USER = Object.assign(new LoginResponse(), { userId: '7', langId: '2' });
/**
 * The e-mail, Aadhaar and verification fields are left out on purpose: the encoder has to add them
 * as null, while the 0 must stay 0.
 */
const owner = (ownerName: string, mobileNo: string) => ({ mobileNo, ownerName, ownrIdntfr: 0, countryCode: null });

function paramMapOf(requestCategory: string, values: Reply = {}): Reply {
  return propertyRequest(PROPERTY_REQUEST, {
    requestCategory, tenementNumber: '4600101', ulbCode: '46', remarks: '', splitOrJoinProperty: '140211056',
    occupierDetailsMultipleAdd: [{ occupierName: 'Ravi', occupierMobileNo: '9000000003' }],
    ownerDetailsMultipleAdd: [owner('Asha', '9000000001'), owner('Mohan', ''), owner('Meera', '9000000004')],
    city: '301046', saveSameAsPreAdd: '1', proofOfIdentity: '91', newPropertyAssessment: '92', ...values,
  }, 'मालिक का नाम बदलना', USER)['paramMap'];
}

describe('the request about a property', () => {
  it('holds a list for every field, in the order of the server, empty ones too', () => {
    const lists = paramMapOf(REQUEST_CATEGORIES.ownerNameChange);
    // Key order counts here, and toEqual on an object would ignore it, so the names are compared
    // as an array.
    expect(Object.keys(lists).slice(0, 3)).toEqual(['occupierDetailsMultipleAdd', 'ownerDetailsMultipleAdd', 'requestDate']);
    expect(Object.values(lists).every(Array.isArray)).toBe(true);
    // What marks owners is 0, and empty fields hold nothing.
    expect(lists).toMatchObject({
      remarks: [], refNo: ['4600101'], requestCategoryName: ['मालिक का नाम बदलना'], ocuprIdntfr: [1], city: ['301046'],
    });
    expect(lists).not.toHaveProperty('ownrIdntfr');
  });

  it('keeps the position of each person, and leaves out who has no number', () => {
    const rows = paramMapOf(REQUEST_CATEGORIES.ownerNameChange)['ownerDetailsMultipleAdd'];
    // Two parses undo the double encoding. Mohan, at position 1, has an empty number and is
    // dropped, yet Meera keeps key 2 because positions are taken before the filter.
    expect(rows.map((row: string) => JSON.parse(JSON.parse(row)))).toEqual([
      { 0: { ...owner('Asha', '9000000001'), eMailAddress: null, ownerAdharNumber: null, ownerVerificationNumber: null } },
      { 2: expect.objectContaining({ ownerName: 'Meera' }) },
    ]);
  });

  // Two owners are expected from three, since the one without a number never counts. A closed list
  // is still there with length 0, whereas saveSameAsPreAdd has no key at all, hence the check with
  // "in".
  it.each([
    ['ownerNameChange', { owners: 2, occupiers: 0, choice: 0, documents: 0, samePlace: true }],
    ['occupierNameChange', { owners: 0, occupiers: 1, choice: 0, documents: 0, samePlace: false }],
    ['newAssessment', { owners: 2, occupiers: 1, choice: 0, documents: 1, samePlace: true }],
    ['splitJoinProperty', { owners: 0, occupiers: 0, choice: 1, documents: 0, samePlace: false }],
  ] as const)('for %s sends only what the category shows', (category, expected) => {
    const lists = paramMapOf(REQUEST_CATEGORIES[category]);
    expect({
      owners: lists['ownerDetailsMultipleAdd'].length, occupiers: lists['occupierDetailsMultipleAdd'].length,
      choice: lists['splitOrJoinProperty'].length, documents: lists['newPropertyAssessment'].length,
      samePlace: 'saveSameAsPreAdd' in lists,
    }).toEqual(expected);
  });

  it('names the property of a complaint only in its record', () => {
    const request = propertyRequest(PROPERTY_COMPLAINT, {
      complaintCategory: COMPLAINT_CATEGORIES.vacant, tenementNumber: '4600101', ulbCode: '46',
    }, 'Vacant property', USER);
    expect(request).toMatchObject({
      elementCode: '1400012', userSessionInfo: { userId: '7', langId: '2', loggedinPostCode: '10' },
      paramMap: { refNo: ['4600101'], postalAddress: [1] },
    });
    // The paramMap gets the reference for both kinds; the outer record gets it only if the kind
    // has hasReference set.
    expect(request).not.toHaveProperty('refNo');
  });
});
