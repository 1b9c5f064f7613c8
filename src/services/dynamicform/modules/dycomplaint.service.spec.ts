/*
 * Runs the complaint form, number 13, through openForm and checks which categories a chosen
 * municipality is offered and what goes out on submit. Answers are set by service name, so the
 * second test can change the resolver's answer between tries on one open form. Messages collect in
 * told and requests in requests, in the order in which they came.
 */
import { openForm } from '../../../testing/open-form';

const RESOLVER = 'getEmployeeFromCategoryAndWardPortalApp';

describe('the rules of the complaint form', () => {
  const found = { Result: '1', employeeStatus: 'True' };
  const fields = {
    zoneId: '46001', wardId: '460011', complainCategoryId: '7601010', complainSubCategoryId: '7601011', location: 'Gate 2',
  };

  it('give each municipality the categories that it resolves, from the start and in its turn', async () => {
    const form = await openForm(13, { citizen: { ulbCode: '999' } });
    const ofHeadquarters = ['Mobile app and website', 'Online payment'];
    expect(form.options('complainCategoryId')).toEqual(ofHeadquarters);
    await form.choose('cityId', '46');
    expect(form.options('complainCategoryId')).toContain('Roads and footpaths');
    expect(form.options('complainCategoryId')).not.toContain('Online payment');
    await form.choose('cityId', '8');
    expect(form.options('complainCategoryId')).toEqual(expect.arrayContaining(['Roads and footpaths', 'Online payment']));
    // Picked from the fuller list of municipality 8, so that the next change of city has a choice
    // to empty.
    await form.choose('complainCategoryId', '7601010');
    await form.choose('cityId', '999');
    expect(form.options('complainCategoryId')).toEqual(ofHeadquarters);
    expect(form.values).toMatchObject({ complainCategoryId: '', complainSubCategoryId: '' });
  });

  it('send a complaint once an officer looks after it', async () => {
    const form = await openForm(13, { answers: {
      [RESOLVER]: { Result: '1', employeeStatus: 'TRUE' }, saveCngMobileApp: { Result: '1', complainNumber: 'C7' },
    } });
    form.form.patchValue(fields);
    await form.submit();
    expect(form.told.at(-1)).toBe('Resolver for this Category doesnot exists.');
    form.answers[RESOLVER] = undefined;
    await form.submit();
    expect(form.told.at(-1)).toBe('Please try after sometime!!!');
    form.answers[RESOLVER] = found;
    // A second tap on the button, before the question shows, sends nothing more.
    form.page.onSubmit();
    await form.submit();
    expect(form.told.at(-1)).toContain('C7');
    // The first two tries stop at the resolver: one gets 'TRUE' where 'True' is needed, the other
    // no answer. The double tap adds one resolver call and one save, not two of each.
    expect(form.requests.map((one) => one['serviceName'])).toEqual([RESOLVER, RESOLVER, RESOLVER, 'saveCngMobileApp']);
    expect(form.requests.at(-1)).toMatchObject({
      ulbCode: '46', cngComplainAndGrievanceTxnBean: { ...fields, cityIdName: 'Kirankot' } });
  });
});
