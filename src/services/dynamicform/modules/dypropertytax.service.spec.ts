/*
 * Plays the requests (form 30) and complaints (form 31) about a property through a test harness.
 * Most tests open a form, choose a category, type a tenement number or tick a box, and then read
 * the values, the enabled controls, the documents shown, the messages told or the requests sent.
 * The category comes before the number where both matter, since a later change of category can
 * empty the number and what was filled from it. The canned answers of an opened form can be
 * swapped halfway to play a refusal or a failure.
 */
import { FormArray } from '@angular/forms';
import { COMPLAINT_CATEGORIES, REQUEST_CATEGORIES } from '../../../config/module/property-tax/propertytax.config';
import { Checklist } from '../../../model/checklist/checklist';
import { OpenedForm, openForm } from '../../../testing/open-form';
import { lacksAnswer } from '../../common/services/look-up';

/**
 * The key of the canned reply, and also the service name that the last request must still bear
 * when a submit has been held back.
 */
const LOOK_UP = 'getPropertyTaxDtlsByTenementNo';
/**
 * A reply that the rules accept, with places for letters but none for the property itself. Tests
 * that need the property's own address spread this record and add to it.
 */
const PROPERTY = {
  Result: '1', Zone: '46001', Ward: '460011', 'Postal Country': '100000', 'Postal State': '11', 'Postal District': '300013',
  'Postal City': '301046', 'Postal Street name': 'Station Road', 'Property Type': ['140210879'],
};

/** The documents on show, the mandatory ones with a mark. */
function documentsOf(form: OpenedForm, process: string): string {
  // A process without a list would make the next line throw, so an empty result means that the
  // list is there and shows nothing.
  const list = form.page.checklistPage.find((one) => one.processName === process);
  // An item whose id ends in 40 gives '40', or '40*' when it is mandatory; the order is that of
  // the page.
  return (list as unknown as { checklistItems: Checklist[] }).checklistItems.filter(({ hidden }) => !hidden)
    .map((item) => item.checkListDocumentId.slice(-2) + (item.mandatory === 'Y' ? '*' : '')).join(' ');
}

/**
 * Asks the control and not its value, because a closed field can still hold one, such as the 'NA'
 * of a new property.
 */
const isOpen = (form: OpenedForm, key: string) => form.form.controls[key].enabled;

describe('the rules of requests about a property', () => {
  it('ask for the documents of the category, and for none when they are handed in at a centre', async () => {
    const form = await openForm(30);
    // Before a category is chosen these documents are on show already, but none of them is
    // mandatory.
    expect(documentsOf(form, 'occupierDetailsCorrection')).toBe('40 41 42');
    await form.choose('requestCategory', REQUEST_CATEGORIES.occupierNameChange);
    expect(documentsOf(form, 'occupierDetailsCorrection')).toBe('40* 41* 42*');
    expect(documentsOf(form, 'splitJoinOfProperty')).toBe('');
    expect(documentsOf(form, 'proofOfIdentity')).not.toContain('*');
    form.form.patchValue({ tenementNumber: '4600101' });
    const box = form.page.getControlDetails('submitDocument_boolean')!;
    // The page writes the answer that isAtCentre reads, so the next category shows its documents
    // without a mark.
    form.page.setCheckBoxValue(true, box);
    await form.choose('requestCategory', REQUEST_CATEGORIES.splitJoinProperty);
    expect(documentsOf(form, 'splitJoinOfProperty')).toBe('52 53 54 55 56');
    // Put in again after the change of category, so that the last expectation tests the box alone:
    // setDocSelected renews the documents and must leave the number as it is.
    form.form.patchValue({ tenementNumber: '4600101' });
    form.page.setCheckBoxValue(false, box);
    expect(documentsOf(form, 'splitJoinOfProperty')).toContain('52*');
    expect(form.values['tenementNumber']).toBe('4600101');
  });

  it('give a new property no number, and open the place to which letters go', async () => {
    const form = await openForm(30, { answers: { [LOOK_UP]: PROPERTY } });
    await form.choose('requestCategory', REQUEST_CATEGORIES.newAssessment);
    expect(form.values).toMatchObject({ tenementNumber: 'NA', oldTenementNumber: 'NA' });
    expect([isOpen(form, 'tenementNumber'), isOpen(form, 'postalCity')]).toEqual([false, true]);
    // The field is closed, so getDetailsFromTenementNumber stops before the look-up and 'NA' is
    // not sent as if it were a number.
    await form.type('tenementNumber', 'NA');
    expect(form.requests).toEqual([]);
    await form.choose('requestCategory', REQUEST_CATEGORIES.ownerNameChange);
    expect(form.values['tenementNumber']).toBe('');
    expect([isOpen(form, 'tenementNumber'), isOpen(form, 'postalCity')]).toEqual([true, false]);
  });

  it('fill the form from the tenement number, and empty only a number that was refused', async () => {
    const form = await openForm(30, { answers: { [LOOK_UP]: PROPERTY } });
    await form.type('tenementNumber', '4600101');
    expect(form.requests.at(-1)).toMatchObject({
      tenementNumber: '4600101', ulbCode: '46', elementId: '1400016', eventFk: '140000011', refField: 'Tenement Number',
    });
    expect(form.values).toMatchObject({ zone: '46001', ward: '460011', postalStreetname: 'Station Road' });
    // No reply at all is a failure and no verdict on the number. The number stays for another try,
    // but what the previous property had filled in must go.
    form.answers[LOOK_UP] = undefined;
    await form.type('tenementNumber', '4600102');
    expect(form.told.at(-1)).toContain('error while processing');
    // The number 301046, where the reply has the string '301046', shows that restorePlaces took
    // the city from the address of the municipality.
    expect(form.values).toMatchObject({ tenementNumber: '4600102', zone: '', postalCity: 301046 });
    // A Result of '-1' is a refusal. STRICT_TENEMENT sets emptiesRefused, so this time the number
    // goes too.
    form.answers[LOOK_UP] = { Result: '-1', errorMsg: 'No such property' };
    await form.type('tenementNumber', '4600103');
    expect(form.told.at(-1)).toBe('No such property');
    expect(form.values['tenementNumber']).toBe('');
  });

  it('keep nothing of a property whose number another category has emptied, and ask for it anew', async () => {
    const form = await openForm(30, { answers: { [LOOK_UP]: { ...PROPERTY, 'Postal Area': 'Old Town' } } });
    await form.choose('requestCategory', REQUEST_CATEGORIES.ownerNameChange);
    await form.type('tenementNumber', '4600101');
    await form.choose('requestCategory', REQUEST_CATEGORIES.newAssessment);
    expect(form.values).toMatchObject({ tenementNumber: 'NA', zone: '', postalArea: '', postalCity: 301046 });
    // Stands for what a citizen typed for the new property; the register's 'Old Town' has to
    // replace it below.
    form.form.patchValue({ postalArea: 'New Town' });
    await form.choose('requestCategory', REQUEST_CATEGORIES.ownerNameChange);
    // The same number as before must lead to a new look-up, because its earlier answers have been
    // emptied.
    await form.type('tenementNumber', '4600101');
    expect(form.values).toMatchObject({ zone: '46001', postalArea: 'Old Town' });
  });

  it('take the address of a property from the register when nobody sees the box that copies the postal one', async () => {
    const form = await openForm(30, { answers: { [LOOK_UP]: { ...PROPERTY, 'Postal Area': 'Old Town', Area: 'Harbour' } } });
    await form.choose('requestCategory', REQUEST_CATEGORIES.ownerNameChange);
    form.form.patchValue({ saveSameAsPreAdd_boolean: true });
    form.page.setCheckBoxValue(true, form.page.getControlDetails('saveSameAsPreAdd_boolean')!);
    await form.type('tenementNumber', '4600101');
    // With the box ticked the postal 'Old Town' wins over the 'Harbour' that the reply gives for
    // the property.
    expect(form.values['area']).toBe('Old Town');
    // This category does not show the box, so its old tick must no longer count and each address
    // takes its own value from the reply.
    await form.choose('requestCategory', REQUEST_CATEGORIES.splitJoinProperty);
    await form.type('tenementNumber', '4600101');
    expect(form.values).toMatchObject({ postalArea: 'Old Town', area: 'Harbour' });
  });

  // Each row holds a category, the list of people that it asks for, and one person who fits that
  // list.
  it.each([
    ['ownerNameChange', 'ownerDetailsMultipleAdd', { ownerName: 'Asha', mobileNo: '9000000001' }],
    ['occupierNameChange', 'occupierDetailsMultipleAdd', { occupierName: 'Ravi', occupierMobileNo: '9000000003' }],
  ] as const)('send no %s without a name', async (category, list, person) => {
    // Both addresses are complete here, so that the name is what holds the first submit back.
    const form = await openForm(30, { answers: { [LOOK_UP]: {
      ...PROPERTY, 'Postal Apartment or Building number or Shop number': '12', 'Postal Area': 'Old Town',
      'Postal Pin Code': '390046', 'Apartment or Building number or Shop number': '12', Area: 'Old Town',
      'Property Pin Code': '390046', Country: '100000', State: '11', District: '300013', City: '301046',
    } } });
    await form.choose('requestCategory', REQUEST_CATEGORIES[category]);
    await form.type('tenementNumber', '4600101');
    form.form.patchValue({ remarks: 'Sold', applicantLastName: 'Verma', submitDocument_boolean: true });
    form.page.setCheckBoxValue(true, form.page.getControlDetails('submitDocument_boolean')!);
    await form.submit();
    expect(form.requests.at(-1)!['serviceName']).toBe(LOOK_UP);
    // The list opens with one empty row, which is filled rather than added.
    (form.form.controls[list] as FormArray).at(0).patchValue(person);
    await form.submit();
    // Values in paramMap are wrapped in lists, hence the index 0 here and for the date.
    const { [list]: people, requestDate } = form.requests.at(-1)!['paramMap'];
    expect(people[0]).toContain(Object.values(person)[0]);
    // As the page by hand writes it.
    expect(requestDate[0]).toMatch(/^\d\d\/\d\d\/\d{4}$/);
  });

  it('put the property back into its municipality when its address is no longer that for letters', async () => {
    const form = await openForm(30);
    await form.choose('requestCategory', REQUEST_CATEGORIES.newAssessment);
    const box = form.page.getControlDetails('saveSameAsPreAdd_boolean')!;
    // A city other than the municipality's 301046, so that a copied place can be told from a
    // restored one.
    form.form.patchValue({ postalArea: 'Old Town', postalCity: '301047' });
    form.page.setCheckBoxValue(true, box);
    expect(form.values).toMatchObject({ area: 'Old Town', city: '301047' });
    form.page.setCheckBoxValue(false, box);
    // The way back is read after pending work has ended, as the address of the municipality is
    // awaited.
    await form.settle();
    expect(form.values).toMatchObject({ area: '', city: 301046, postalCity: '301047' });
    // The area is for the citizen to type again, while the city stays closed because it follows
    // from the municipality.
    expect([isOpen(form, 'area'), isOpen(form, 'city')]).toEqual([true, false]);
  });
});

it('the rules of complaints about a property close the address but for a denied assessment', async () => {
  const form = await openForm(31);
  await form.choose('complaintCategory', COMPLAINT_CATEGORIES.wrongDrainageTax);
  expect(documentsOf(form, 'complaintsForWrongDrainageTax')).toBe('59*');
  expect(documentsOf(form, 'complaintsForShiftOfProperty')).toBe('');
  expect(isOpen(form, 'postalArea')).toBe(false);
  await form.choose('complaintCategory', COMPLAINT_CATEGORIES.assessmentDenied);
  expect(isOpen(form, 'postalArea')).toBe(true);
  // Without a proof of who complains, nothing goes out; of two that are missing, the first one is named.
  expect(await form.page.checkForFunctionCall(['validateChecklist'])).toBe(false);
  await form.settle();
  // Two proofs are lacking, but validateChecklist uses every, which stops at the first list that
  // is not accepted, so one message is told.
  expect(form.told).toHaveLength(1);
});

it('the rules of complaints about a property let a denied assessment go for one that the register does not know', async () => {
  const form = await openForm(31, { answers: { [LOOK_UP]: { Result: '-1', errorMsg: 'No such property' } } });
  const number = form.form.controls['tenementNumber'];
  await form.choose('complaintCategory', COMPLAINT_CATEGORIES.assessmentDenied);
  await form.type('tenementNumber', '4600999');
  // The refusal is told, yet the number stays and counts as answered. In the request form the same
  // reply empties the field.
  expect([number.value, form.told.at(-1), lacksAnswer(number)]).toEqual(['4600999', 'No such property', undefined]);
  await form.choose('complaintCategory', COMPLAINT_CATEGORIES.vacant);
  // The exception belongs to the category and not to the number: with another one the same control
  // lacks its answer again.
  expect(lacksAnswer(number)).toBeDefined();
  await form.choose('complaintCategory', COMPLAINT_CATEGORIES.assessmentDenied);
  form.answers[LOOK_UP] = undefined;
  await form.type('tenementNumber', '4600998');
  // Without a reply the register has not said that it does not know the property, so even a denied
  // assessment has to wait.
  expect(lacksAnswer(number)).toBeDefined();
});
