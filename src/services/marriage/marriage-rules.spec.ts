/*
 * Pins down the marriage rules by example: ages and dates, documents, residence, what is kept of a
 * stored registration, and who applies. Most tests hand plain field values to a function and
 * compare the result; the last one works on a live form, where each change builds on those before
 * it. Rules that depend on the current day get a fixed one, so the results don't change with the
 * calendar.
 */
import { FormControl, FormGroup } from '@angular/forms';
import {
  applicantOf, coupleFault, documentsOf, followApplicant, isAdultAge, keptBeside, parentFault, periodFault,
  residenceStatus,
} from './marriage-rules';
import { BRIDE, BRIDEGROOM } from './parties';

describe('the rules of a marriage', () => {
  // Months count from 0, so this is 23 December 2026, at half past one at night local time. In a
  // time zone two or more hours ahead of UTC, the UTC day is still the 22nd, and a rule that used
  // it would take a marriage on the 23rd for one in the future.
  const today = new Date(2026, 11, 23, 1, 30);

  // The first three rows sit on the border: 21 and 18 on the very day pass, one day less is
  // refused with the age reached and the age needed. Without a marriage date no age is measured,
  // so a birth in 2020 passes, but a birth in the future is still refused.
  it.each([
    ['2021-03-01', '2000-03-01', '2003-03-01', undefined],
    ['2021-02-28', '2000-03-01', '2003-02-01', ['groomDob', 'GROOM_AGE_VALID_MSG', '20', '21']],
    ['2021-03-01', '2000-03-01', '2003-03-02', ['brideDob', 'BRIDE_AGE_VALID_MSG', '17', '18']],
    ['2021-03-01', '2021-03-02', '', ['groomDob', 'MARRIAGE_DATE_BIRTH_DATE', 'BRIDEGROOMS']],
    ['2026-12-24', '2000-03-01', '', ['marriageDate', 'VALID_DATE_MSG']],
    ['2026-12-23', '2000-03-01', '2000-03-01', undefined],
    ['', '2027-03-01', '', ['groomDob', 'VALID_DATE_MSG']],
    ['', '2020-03-01', '2020-03-01', undefined],
    // The year 2021, while it is typed.
    ['0202-03-01', '2000-03-01', '', undefined],
  ])('on %s, born %s and %s: %j', (marriageDate, groomDob, brideDob, expected) => {
    const fault = coupleFault({ marriageDate, groomDob, brideDob }, today);
    expect(fault && [fault.field, fault.message, ...fault.words ?? []]).toEqual(expected);
  });

  it('knows which ages parents, priests and witnesses can have', () => {
    // Both ends, 18 and 125, are allowed, as text or as number; an empty answer is not an adult
    // age.
    expect(['', 17, '18', 125, '126', null].map(isAdultAge)).toEqual([false, false, true, true, false, false]);
    // The bride turns 31 a day after `today`, so she is 30. A parent of 30 passes, which
    // subtracting the years alone (2026 - 1995 = 31) would refuse.
    const fault = (brideParentAge: string) => parentFault(BRIDE, { brideDob: '1995-12-24', brideParentAge }, today);
    expect(['17', '29', '30', '31'].map((age) => fault(age)?.message))
      .toEqual(['PARENT_AGE_MSG', 'BRIDE_PARENT_AGE_GT_CHIELD_AGE', undefined, undefined]);
  });

  it('looks for marriages between two days in their order, or on one day', () => {
    const fault = (tomarriageDate: string) => periodFault({ frommarriageDate: '2026-11-20', tomarriageDate })?.field;
    // The same day at both ends is a valid period, and an end not yet filled in is no fault.
    expect(['2026-11-19', '2026-11-20', ''].map(fault)).toEqual(['tomarriageDate', undefined, undefined]);
  });

  it('asks for the documents of both parties, whoever was asked last', () => {
    // One status is text and the other a number, since both forms have to work.
    const { required, hidden } = documentsOf({ groomMaritalStatus: '2', brideMaritalStatus: 1 });
    expect([required.length, hidden.length]).toEqual([13, 13]);
    expect(required.slice(-2)).toEqual(['1200016', '1200006']);
    const single = documentsOf({ groomMaritalStatus: '0' });
    // Required and hidden add up to 26 in both cases: a document moves from one list to the other.
    expect([single.required.length, single.hidden.length]).toEqual([11, 15]);
  });

  it('tells where each party lives', () => {
    // The bride's fields end in 2. The country code, too, is accepted as number or text, and an
    // empty country counts as outside India.
    expect(residenceStatus(BRIDEGROOM, { presentCountryName: 100000, presentStateName: '11' })).toBe('Within Vandara');
    expect(residenceStatus(BRIDE, { presentCountryName2: '100000', presentStateName2: '' })).toBe('Within India');
    expect(residenceStatus(BRIDE, { presentCountryName2: '' })).toBe('Outside India');
  });

  it('keeps of a stored registration what its new answers have not overtaken', () => {
    const stored = {
      groomPassportNo: 'Z1234567', brideGroomRelative: [{ relativeName: 'Hari' }], bridePassportNo: 'Y7654321',
      groomReligion: '1', dateOfDeathWife: '2020-01-01', dateOfDivorceBride: '2020-01-01',
      checklistId: '91001', marriageRegNo: 'MR1',
    };
    const answers = { groomReligion: '2', woIndia: '1', woIndia2: '0', groomMaritalStatus: '0', brideMaritalStatus: '2' };
    // Overtaken values come back as '' or an empty list, not left out, while `checklistId` has no
    // value at all. The stored religion '1' stands although the new answer is '2'.
    expect(keptBeside(answers, stored)).toEqual({
      groomPassportNo: '', brideGroomRelative: [], bridePassportNo: 'Y7654321', groomReligion: '1', dateOfDeathWife: '',
      dateOfDivorceBride: '2020-01-01', marriageRegNo: 'MR1',
    });
  });

  it('takes over who applies', () => {
    const fields = { groomNameEng: 'Ravi', presentHouseNameEng: '12', presentLandmarkNameEng: '', presentAreaNameEng: 'Park',
      brideGarNameEng: 'Mohan', brideParentsAddressEng: 'Lake View' };
    // The empty landmark keeps its place between the commas.
    expect(applicantOf('1', fields)).toEqual({ name: 'Ravi', address: '12,,Park' });
    expect(applicantOf(4, fields)).toEqual({ name: 'Mohan', address: 'Lake View' });
    expect(applicantOf('9', fields)).toEqual({ name: '', address: '' });
  });

  it('puts the applicant right with the person, unless somebody else was written there', () => {
    const form = new FormGroup(Object.fromEntries(Object.entries({
      applicantRelation: '1', applicantNameEng: '', applicantAddress: 'Somewhere else', groomNameEng: 'Rvai', presentHouseNameEng: '12',
    }).map(([name, value]) => [name, new FormControl(value)])));
    const applicant = () => [form.value['applicantNameEng'], form.value['applicantAddress']];
    followApplicant(form);
    form.patchValue({ applicantNameEng: 'Rvai' });
    // Emptying the name for a moment, as when it is retyped, must not cut the link: 'Ravi' still
    // reaches the applicant afterwards.
    form.patchValue({ groomNameEng: '' });
    form.patchValue({ groomNameEng: 'Ravi', presentHouseNameEng: '14' });
    expect(applicant()).toEqual(['Ravi', 'Somewhere else']);
    // Name and address are followed separately. 'Asha' differs from the groom and stays, while the
    // address '14' now equals his and so moves on to '15'.
    form.patchValue({ applicantNameEng: 'Asha', applicantAddress: '14' });
    form.patchValue({ groomNameEng: 'Ravi Mohan', presentHouseNameEng: '15' });
    expect(applicant()).toEqual(['Asha', '15']);
  });
});
