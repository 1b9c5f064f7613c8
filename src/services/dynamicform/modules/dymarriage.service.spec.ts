/*
 * Opens the marriage forms by number, answers them as a citizen would and compares what the rules
 * make of it: documents, values, messages and requests. Form 27 is the registration, and 29 is the
 * search whose results lead to it. Each case opens a form of its own, so the order of answers
 * matters within a case but not between cases. Server replies come from the answers given to
 * openForm or set later, and a stored registration comes in as preloadedFormData.
 */
import { Checklist } from '../../../model/checklist/checklist';
import { OpenedForm, openForm } from '../../../testing/open-form';

/** Ids of the documents that show, with "*" behind mandatory ones. */
function documents(form: OpenedForm): string[] {
  // The first checklist is the one that the marriage rules show and hide documents in.
  const [list] = form.page.checklistPage as unknown as { checklistItems: Checklist[] }[];
  // An id that ends in 06 becomes "06*" while it is mandatory and "06" while it is optional.
  return list.checklistItems.filter(({ hidden }) => !hidden)
    .map((one) => String(one.checkListDocumentId).slice(-2) + (one.mandatory === 'Y' ? '*' : ''));
}

describe('the rules of the marriage forms', () => {
  it('ask each party for the documents of its status and of where it lives', async () => {
    const form = await openForm(27);
    expect(documents(form)).toHaveLength(13);
    await form.type('brideMaritalStatus', '1');
    await form.type('groomMaritalStatus', '2');
    await form.type('woIndia', '0');
    expect(documents(form)).toEqual(expect.arrayContaining(['06*', '16*', '18*', '20*', '22*', '24*']));
    // Any value but '0' makes changeCountry drop the demand for all foreign documents and then
    // require the unique id alone: 22 keeps its star, while 18, 20 and 24 lose theirs.
    await form.type('groomNriType', '1');
    expect(documents(form)).toEqual(expect.arrayContaining(['06*', '16*', '18', '20', '22*', '24']));
    // Abroad, the home country is neither filled in nor on offer.
    expect([form.values['presentCountryName'], form.options('presentCountryName').includes('India')]).toEqual(['', false]);
    expect(form.page.getControlDetails('presentPinCode')?.isRequired).toBe(0);
    await form.type('woIndia', '2');
    // The 13 documents of the start and one for each marital status make 15; those of living
    // abroad are hidden again.
    expect(documents(form)).toHaveLength(15);
    expect(form.values).toMatchObject({ presentCountryName: '100000', presentStateName: '11', presentDistrictName: '' });
    // The state was filled in by the rules, not chosen, and its districts must have loaded all the
    // same.
    expect(form.options('presentDistrictName').length).toBeGreaterThan(0);
    expect(form.form.controls['presentStateName'].disabled).toBe(true);
  });

  it('keep at home what a later answer has hidden', async () => {
    const form = await openForm(27);
    await form.type('groomMaritalStatus', '2');
    form.form.patchValue({ dateOfDivorceGroom: '2020-01-01', groomNameEng: 'Ravi' });
    // A function, so that the values are read anew after the status has changed.
    const sent = () => form.page.dcs.rules!.sent!(form.values);
    expect(sent()).toMatchObject({ dateOfDivorceGroom: '2020-01-01', groomNameEng: 'Ravi' });
    await form.type('groomMaritalStatus', '0');
    // The form may still hold the date, but a hidden field goes out as null. The name stays
    // visible and is sent unchanged.
    expect(sent()).toMatchObject({ dateOfDivorceGroom: null, groomNameEng: 'Ravi' });
  });

  it('ask again for lists that did not come, once they are missed', async () => {
    const form = await openForm(27);
    expect(form.options('groomEducation')).toEqual([]);
    const list = [{ columnId: '1', columnName: 'Graduate' }];
    // The first request got no lists. This reply is there for the next one, which moving to the
    // next slide sets off.
    form.answers['handleLoadRbdAppCombo'] = { Result: '1', marriageRegistrationCustomBean: { educationList: list } };
    form.page.goToNextSlide();
    await form.settle();
    expect(form.options('groomEducation')).toEqual(['Graduate']);
  });

  // An empty list leaves nothing to choose, so the occupation is not demanded. Without any reply
  // it still counts as missing.
  it.each<[string, object | undefined, boolean]>([
    ['the server has none', { Result: '1', marriageRegistrationCustomBean: { educationList: [] } }, false],
    ['they did not come', undefined, true],
  ])('ask for an occupation where %s: %s', async (_, handleLoadRbdAppCombo, isAsked) => {
    const form = await openForm(27, { answers: { handleLoadRbdAppCombo } });
    await form.type('woIndia', '0');
    expect(form.missingBeside('groomOccupation').includes('groomOccupation')).toBe(isAsked);
  });

  it('take out days, ages and texts that can not be', async () => {
    const form = await openForm(27);
    // He turns 21 on 1 March 2021, six days after the marriage, so his age on that day is 20 and
    // the birth date is emptied.
    form.form.patchValue({ marriageDate: '2021-02-23', groomDob: '2000-03-01', groomParentAge: '20' });
    await form.type('groomDob', '2000-03-01');
    expect([form.values['groomDob'], form.told.at(-1)])
      .toEqual(['', 'Groom Age is 20 years at marriage time, It must be above 21 years']);
    // The stored form had no witnesses; addWitness has made the two rows that a marriage needs.
    expect(form.values['witness']).toHaveLength(2);
  });

  it('leave what was typed, and say at its field what is wrong with it', async () => {
    const form = await openForm(27);
    // This comes first because the postal codes below are judged by where each party lives.
    await form.type('woIndia', '0');
    for (const [key, value, isRight] of [
      ['groomNameVnd', 'रवि', true], ['groomNameVnd', 'Ravi', false],
      ['presentHouseNameVnd', 'घर 7/12 (पूर्व)', true], ['presentHouseNameVnd', 'Plot 7', false],
      ['presentHouseNameEng', 'Gate 2, Park Road (East)', true], ['presentHouseNameEng', 'घर 7', false],
      ['brideMobile', '5000000000', false],
      // He lives abroad, she does not.
      ['presentPinCode', 'SW1A 1AA', true], ['presentPinCode2', '44600', false],
      ['groomSsnNumber', '123-45-6789', true], ['groomSsnNumber', 'A'.repeat(20), true],
      ['groomSsnNumber', 'A'.repeat(21), false], ['groomSsnNumber', '123 45', false],
    ] as const) {
      await form.type(key, value);
      // The value must stay even when it is wrong. The key is compared too, so that a failure
      // names its field.
      expect([key, form.values[key], form.form.controls[key].valid]).toEqual([key, value, isRight]);
    }
  });

  it('open a found registration in the municipality that was searched, with its own witnesses', async () => {
    const witness = ['A', 'B', 'C'].map((witnessNameEng) => ({ witnessNameEng, witnessAge: '40', witnessAddEng: 'X' }));
    const record = { marriageRegNo: 'MR1', brideMaritalStatus: '1', groomNameEng: 'Ravi', witness };
    // Date.UTC counts months from 0, so 10 is November and the list shows 20/11/2026.
    const found = { marriageRegNo: 'MR1', groomNameVnd: 'रवि', brideNameEng: 'Asha', marriageDate: Date.UTC(2026, 10, 20) };
    // Has neither the usual groom's name nor a bride: the list falls back to groomGarNameEng and
    // shows "-" for her.
    const other = { marriageRegNo: 'MR2', groomGarNameEng: 'Dinesh' };
    const list = await openForm(29, { moduleId: 3, params: { preloadedFormData: [found, other] }, answers: {
      handleLoadRbdAppCombo: { Result: '1', marriageRegistrationBean: record },
    } });
    const [results] = list.page.kelmoraGroup.flat();
    expect(results.searchList).toMatchObject([
      { groomNameEng: 'रवि', brideNameEng: 'Asha', marriageDate: '20/11/2026' }, { groomNameEng: 'Dinesh', brideNameEng: '-' }]);
    list.page.processStatusList({ hidden: { marriageRegNo: 'MR1' } }, results);
    await list.settle();
    // The hidden part of the chosen row is what identifies the registration to the server.
    expect(list.requests.at(-1)).toMatchObject({ marriageRegistrationBean: { marriageRegNo: 'MR1' } });
    const [, params] = list.pages.at(-1)!;
    // Arrays must match in length here, so all three witnesses have to arrive, not just the
    // required two.
    expect(params).toMatchObject({ preloadedFormData: record, applicationMenu: { appId: 27 } });
  });

  it('show a reopened registration as it was filed', async () => {
    const witness = ['A', 'B', 'C'].map((witnessNameEng) => ({ witnessNameEng, witnessAge: '40', witnessAddEng: 'X' }));
    const form = await openForm(27, { params: { preloadedFormData: {
      brideMaritalStatus: '1', witness, marriageDate: '20/11/2026', brideNameEng: 'Asha', applicantRelation: '2',
      applicantNameEng: 'Asha Verma', applicantAddress: 'Lake View',
    } } });
    // Two is a minimum: addWitness adds nothing to three stored rows.
    expect(form.values['witness']).toHaveLength(3);
    expect(documents(form)).toContain('06*');
    // The stored name differs from the bride's own, "Asha", and must survive the opening although
    // the relation points to her.
    expect(form.values).toMatchObject({ marriageDate: '2026-11-20', applicantNameEng: 'Asha Verma', applicantAddress: 'Lake View' });
    // The stored relation is spared only once. Going to '1' and back to '2' therefore takes the
    // name from the bride's field.
    await form.choose('applicantRelation', '1');
    await form.choose('applicantRelation', '2');
    expect(form.values['applicantNameEng']).toBe('Asha');
  });

  it('tell the server what a stored registration says that is no longer true', async () => {
    const form = await openForm(27, { params: { preloadedFormData: {
      woIndia: '0', groomPassportNo: 'Z1234567', brideGroomRelative: [{ relativeName: 'Hari', relativeType: '1' }],
      brideMaritalStatus: '1', dateOfDeathHusband: '2021-06-30', groomReligion: '7', groomReligionOther: 'Own',
    } } });
    await form.choose('groomReligion', '1');
    await form.type('woIndia', '1');
    await form.type('brideMaritalStatus', '0');
    // Runs emptyUnseen, which acts only on a stored registration. It must come before the values
    // are gathered, or the old ones would go out.
    await form.page.checkForFunctionCall(['setGeoLoc']);
    form.page.dcs.settingUpAddRow(form.form);
    // Hidden values go out as empty texts, because the server would keep what is merely left out.
    // The relatives' row is reset, not removed, by emptyUnseen, yet the list must go out without
    // it.
    expect(form.page.dcs.emptied(form.form))
      .toMatchObject({ groomPassportNo: '', dateOfDeathHusband: '', groomReligionOther: '', brideGroomRelative: [] });
  });
});
