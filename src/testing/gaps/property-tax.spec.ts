/*
 * Tries a request for a property whose details are looked up by its tenement number, from the tile
 * and by hand. Both forms get the same applicant and owner.
 */
import { KIRANKOT, pageWith, tileWith } from './kinds';
import { tryGaps } from './try-record';

const REQUEST = {
  keys: [], gaps: ['Postal Area'],
  answers: {
    remarks: 'New owner', applicantFirstName: 'Zubin', applicantMiddleName: 'Ravi', applicantLastName: 'Caller',
    applicantMobileNo1: '9777777777', applicantEmailId1: 'zubin@example.com',
  },
};
// The category comes first: it empties the number.
const PROPERTY = { ulbCode: KIRANKOT, requestCategory: '140211051', tenementNumber: '4600101' };
/**
 * Gives the keys of the first row, for example "ownerDetailsMultipleAdd/0/ownerName".
 */
const owner = (list: string) => ({ [`${list}/0/ownerName`]: 'Meera Rao', [`${list}/0/mobileNo`]: '9000000004' });

// Answers are written after REQUEST and replace its own, so those have to be spread in again.
tryGaps([
  {
    name: 'property, from the tile', ...tileWith(30, 1, PROPERTY), ...REQUEST,
    answers: { ...REQUEST.answers, ...owner('ownerDetailsMultipleAdd'), submitDocument: '1' },
  },
  {
    name: 'property, by hand', ...pageWith('RequestRegistrationPage', 'getDetailsFromTenementNumber', PROPERTY),
    ...REQUEST, answers: { ...REQUEST.answers, ...owner('ownerDetailsMultipleAdd') },
    // The documents are declared by a call here, where the tile answers submitDocument instead.
    send: (page) => {
      page['setDocSelected'](true);
      return page['onClickSubmit']();
    },
  },
]);
