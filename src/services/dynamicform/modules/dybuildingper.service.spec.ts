/*
 * Opens the building-permission forms by their application number and checks what a citizen sees
 * and what goes to the server. A spec hands openForm the answers of the services by name, fills
 * controls with patchValue, type or choose, and then reads the values, messages, opened pages and
 * requests. The specs share two constants with sample input and two helpers, but no open form.
 * Where one spec opens a second form, the TestBed is reset in between, since the services would
 * otherwise carry over.
 */
import { TestBed } from '@angular/core/testing';
import { FormArray, FormGroup } from '@angular/forms';
import { FormOptions, OpenedForm, openForm } from '../../../testing/open-form';
import { Reply } from '../../common/http/backend';
import { lacksAnswer } from '../../common/services/look-up';
import { cmnServices } from '../../common/services/services.service';

/**
 * Address fields are lists: the first entry becomes the permanent address and the second the
 * present one. The qualification row has no completionYear, so it counts as begun but not
 * complete; specs that need a complete row add the year themselves.
 */
const LICENCE: Reply = {
  licenseType: '1300094', licenseRegistrationNo: 'BL2', applicationFor: 'ULB', ulbCode: '46', firstName: 'Asha',
  lastName: 'Verma', mobileNumber: '9000000009', mailId: 'old@example.com', dateOfBirth: '1988-04-12T00:00:00', isMigrated: 0, licenseIssueDate: '2026-01-10',
  licenseExpiryDate: '2029-01-09', houseName: ['12 Lake View', '7 Hill Road'], cityCode: ['301046', '301047'],
  areaName: ['Old Town', 'Hill'], countryCode: ['100000', '100000'], stateCode: ['11', '11'], districtCode: ['300013', '300014'],
  pincode: ['390046', '390047'], isAdharCardAvailable: '0', mobileCode: '91', currentlyServing: '0', paMembership: '0',
  bpmLicenseQualificationDtlsBean: [{ qualification: '1309401', instituteName: 'College', completionMonth: '6' }],
};
/**
 * The service that answers how many years of experience a licence type and qualification require.
 * The name serves both as the key of a prepared answer and as the value expected in the recorded
 * requests.
 */
const EXPERIENCE = 'handleGetExperienceForMobileApp';
/** What the citizen types of both addresses. */
const ADDRESSES = Object.fromEntries(['Permanent', 'Present'].flatMap((kind) => [
  [`houseName${kind}`, '12 Lake View'], [`areaName${kind}`, 'Old Town'], [`pincode${kind}`, '390046'],
  [`districtCode${kind}`, '300013'], [`cityCode${kind}`, '301046']]));

/** The documents that can't be left out. */
function askedBy({ page }: OpenedForm): unknown[] {
  // The cast reaches a method that the declared type of the checklist page doesn't offer here, so
  // a renamed method would only show when the specs run. The list is fetched on every call, so a
  // spec can ask again after a change.
  const checklist = page.checklistPage[0] as unknown as { getMandatoryAttachmentList(): Reply[] };
  return checklist.getMandatoryAttachmentList().map((one) => one['checkListDocumentId']);
}

/** The licence form, behind one of its searches. */
function openLicence(previousAppId: number, changes: Reply = {}, answers: FormOptions['answers'] = {}) {
  // The changes replace whole keys: an empty list removes the loaded rows, and an undefined value
  // removes the loaded one. The spread alone would still share the nested lists of LICENCE, so the
  // clone keeps what a form does to them out of the other specs.
  const preloadedFormData = structuredClone({ ...LICENCE, ...changes });
  return openForm(63, { moduleId: 10, answers, params: { preloadedFormData, previousAppId, originalRes: {} } });
}

// The numbers passed to openForm choose the form: 63 is the licence form, 70 the surrender and 71
// a building plan. 64, 65, 66 and 69 are the searches that lead to a renewal, a change of grade, a
// duplicate and a surrender; as previousAppId, the number tells the licence form why it was
// opened.
describe('the rules of the building-permission forms', () => {
  it('offer the other grades of the same profession, and refuse who can rise no further', async () => {
    const form = await openLicence(65);
    // The loaded type 1300094 is not kept as the choice: licenseType starts empty, and the citizen
    // has to pick one of the two other grades.
    expect(form.options('licenseType')).toEqual(['Structural Engineer grade - 1', 'Structural Engineer grade - 2']);
    expect(form.values).toMatchObject({ licenseType: '', applicationType: '3', houseNamePresent: '7 Hill Road' });
    // Opening the form from loaded data asks nothing of the server in this case.
    expect(form.requests).toEqual([]);
  });

  // All three answers have Result '1', so success of the call alone must not open the next page.
  // The first licence is complete but of a type that has no higher grade, the second is absent,
  // and the third holds nothing but a first name.
  it.each([
    [65, 'handleLoadLicenseRegistrationRequest', { ...LICENCE, licenseType: '1300092' }, 'not eligible for Grade change'],
    [64, 'handleLoadLicenseRegistrationRequest', undefined, 'There is an error while processing'],
    [69, 'handleLoadLicenseCancellationRequest', { firstName: 'Asha' }, 'There is an error while processing'],
  ])('open nothing from search %i by the answer of %s with %j', async (search, service, licence, reason) => {
    const form = await openForm(search, { moduleId: 10, answers: {
      [service]: { Result: '1', licenseRegistrationBean: licence, licenseRegistrationCustomBean: { licenseTypeList: [{ columnId: '1' }] } } } });
    form.form.patchValue({ licenseRegistrationNo: 'BL2' });
    await form.submit();
    expect(form.told.at(-1)).toContain(reason);
    // Besides the message, no page may have been opened.
    expect(form.pages).toEqual([]);
  });

  it.each([[64, 'handleLoadLicenseRegistrationRequest'], [69, 'handleLoadLicenseCancellationRequest']])(
    'hand on from search %i the authority that was asked', async (search, service) => {
      // The answer names neither applicationFor nor authorityCode, so the values found in the
      // params of the next page can only come from the search form.
      const form = await openForm(search, { moduleId: 10, answers: {
        [service]: { Result: '1', licenseRegistrationBean: { licenseType: '1300094' }, licenseRegistrationCustomBean: {} } } });
      form.form.patchValue({ applicationFor: 'AUTHORITY', authorityCode: '1303801', licenseRegistrationNo: 'BL7' });
      await form.submit();
      expect(form.pages.at(-1)![1]['preloadedFormData']).toMatchObject({ applicationFor: 'AUTHORITY', authorityCode: '1303801' });
    });

  // The register may give '0', -1 or another municipality's code. In all three cases the code
  // typed into the search, '47', has to win.
  it.each([[64, '0'], [65, -1], [66, '48']])(
    'apply behind search %i to the municipality that was searched, not to the "%s" of the register', async (search, ulbCode) => {
      const searched = await openForm(search, { moduleId: 10, answers: { handleLoadLicenseRegistrationRequest: {
        Result: '1', licenseRegistrationBean: { ...LICENCE, ulbCode }, licenseRegistrationCustomBean: {} } } });
      searched.form.patchValue({ ulbCode: '47', licenseRegistrationNo: 'BL2' });
      await searched.submit();
      const [, params] = searched.pages.at(-1)!;
      // The second form gets fresh services, so the params of the opened page are all that is
      // carried over. Without the reset, the municipality could still be known from the search,
      // and the last check would prove nothing.
      TestBed.resetTestingModule();
      const form = await openForm(63, { moduleId: 10, params });
      // The form's value and the code held by the common service have to agree.
      expect([form.values['ulbCode'], TestBed.inject(cmnServices).getUlbCode()]).toEqual(['47', '47']);
    });

  // The licence was stored with both addresses marked as the same. A new present address must not
  // be overwritten by the permanent one, and an undertaking loaded as '1' has to go back to '0'.
  it('let an address change that was once the same as the other, and ask for the undertaking anew', async () => {
    const form = await openLicence(64, { saveSameAsPerAdd: '1', termsAndConditions: '1' });
    form.form.patchValue({ houseNamePresent: '9 River Street' });
    // Work that the change set off has to finish before the values are read.
    await form.settle();
    expect(form.values).toMatchObject({ houseNamePresent: '9 River Street', termsAndConditions: '0' });
  });

  // The choices of the form are strings, so a loaded 0 has to become '0' and 1 has to become '1'.
  // The comparison is strict about the type, and a 0 must not be taken for a missing answer.
  it('mark the answers of a licence that come as numbers', async () => {
    const form = await openLicence(64, { isAdharCardAvailable: 0, currentlyServing: 1, paMembership: 1 });
    expect(form.values).toMatchObject({ isAdharCardAvailable: '0', currentlyServing: '1', paMembership: '1' });
  });

  it.each([
    [0, ['mobileNumber'], ['firstName', 'licenseType', 'houseNamePermanent']],
    [1, ['mobileNumber', 'licenseType', 'houseNamePermanent'], ['firstName']],
  ])('leave open what a renewal may change (migrated: %i)', async (isMigrated, open, closed) => {
    const form = await openLicence(64, { isMigrated }, {
      [EXPERIENCE]: { Result: '1', requiredExperience: 1, qualificationType: 'G' } });
    // Filtering the open and closed keys together checks both at once: a closed key that is
    // enabled would appear in the result, and an open key that is disabled would be missing.
    expect([...open, ...closed].filter((key) => form.form.controls[key].enabled)).toEqual(open);
    expect(form.requests).toMatchObject([{ serviceName: EXPERIENCE, licenseType: '1300094', qualification: '1309401' }]);
    const documents = form.page.getControlDetails('checklistId')!;
    // A licence that isn't migrated hides ten documents and demands none; a migrated one hides
    // none and demands two.
    expect([documents.hideDocuments?.length, documents.mandatoryDocuments?.length])
      .toEqual(isMigrated ? [0, 2] : [10, 0]);
  });

  // The answer prepared for the experience service demands 9 years while the licence has 4, and
  // its completionYear is no number. Neither may stop a renewal, because the citizen can't change
  // what is on record.
  it('renew a licence whatever is asked of its qualification by now', async () => {
    const form = await openLicence(64, { documentAttachmentId: '900', isAdharCardAvailable: '1', adharCardNo: '234567890123', bpmLicenseQualificationDtlsBean: [
      { ...LICENCE['bpmLicenseQualificationDtlsBean'][0], completionYear: 'on record' }],
    bpmLicenseExperienceDtlsBean: [{ yearsOfExperience: '4' }] }, {
      [EXPERIENCE]: { Result: '1', requiredExperience: 9 },
      handleSaveLicenseRegistrationRequest: { Result: '1', bpmCommonReceiptBean: { applicationNumber: 'BL8' } } });
    form.form.patchValue({ termsAndConditions: '1', termsAndConditions_boolean: true });
    await form.submit();
    expect(form.told.at(-1)).toContain('BL8');
    // The save is the single request, so the experience service wasn't consulted at all.
    expect(form.requests).toHaveLength(1);
    const sent = form.requests.at(-1)!['licenseRegistrationBean'];
    // The number goes out under both of its names, while the loaded documentAttachmentId is left
    // out.
    expect(sent).toMatchObject({ applicantAadharNumber: '234567890123', adharCardNo: '234567890123' });
    expect(sent).not.toHaveProperty('documentAttachmentId');
  });

  it.each([
    [64, '1300094'], [65, ''], [66, '1300094'],
  ])('offer behind search %i the qualifications of licence type "%s"', async (search, licenseType) => {
    const list = 'bpmLicenseQualificationDtlsBean';
    const CIVIL = 'Bachelor of Civil Engineering';
    const form = await openLicence(search, { [list]: [] });
    // A function rather than a value, because the list of options changes with the licence type
    // and has to be read again after each choice.
    const offered = () => form.page.getControlDetails('qualification', list)!.dropDown.map(({ dropdownValue }) => dropdownValue);
    // Searches 64 and 66 keep the loaded type, so its qualifications are there at once. Search 65
    // starts with an empty type, so the degree isn't offered until a type has been chosen.
    expect([form.values['licenseType'], offered().includes(CIVIL)]).toEqual([licenseType, !!licenseType]);
    await form.choose('licenseType', '1300093');
    expect(offered()).toContain(CIVIL);
    await form.choose('licenseType', '1300098');
    expect(offered()).not.toContain(CIVIL);
  });

  it('let a renewal be completed where the licence lacks a name or its qualifications', async () => {
    // Opens a renewal with the given changes and returns which of the three parts are still open.
    // It is called twice in one spec, hence the reset before each form.
    const isOpen = async (changes: Reply) => {
      TestBed.resetTestingModule();
      const { page } = await openLicence(64, changes);
      return ['firstName', 'lastName', 'bpmLicenseQualificationDtlsBean'].filter((key) => page.getControlDetails(key)!.isEnabled);
    };
    // The last name is loaded and stays closed; just the two missing parts open.
    expect(await isOpen({ firstName: undefined, bpmLicenseQualificationDtlsBean: [] }))
      .toEqual(['firstName', 'bpmLicenseQualificationDtlsBean']);
    const [begun] = LICENCE['bpmLicenseQualificationDtlsBean'];
    // With a completionYear added, the row is complete and the list is closed as well.
    expect(await isOpen({ bpmLicenseQualificationDtlsBean: [{ ...begun, completionYear: '1' }] })).toEqual([]);
  });

  it('empty the qualifications of another licence type, and ask for the firm of a developer only', async () => {
    const form = await openForm(63, { moduleId: 10, answers: {
      [EXPERIENCE]: { Result: '1', requiredExperience: 2, qualificationType: 'B' } } });
    // The type comes first, because choosing another one empties the qualifications, as the later
    // steps of this spec show.
    await form.choose('licenseType', '1300091');
    const row = () => form.values['bpmLicenseQualificationDtlsBean'][0];
    form.form.get('bpmLicenseQualificationDtlsBean.0.qualification')!.setValue('1309101');
    // Setting the value from code doesn't run the hook of the row's control, so it is called by
    // name, with the list and the position of the row.
    await form.page.checkForFunctionCall(['onQulificationSelect'], 'bpmLicenseQualificationDtlsBean', 0);
    expect(row()).toMatchObject({ requiredExperience: 2, qualificationType: 'B' });
    await form.choose('licenseType', '1300102');
    // The required years and the kind of degree came from the old qualification, so they have to
    // go along with it.
    expect(row()).toMatchObject({ qualification: '', requiredExperience: '', qualificationType: '' });
    await form.type('developerType', '1');
    await form.choose('licenseType', '1300090');
    // A firm is a matter for developers, type 1300102; any value left from there has to return to
    // '0' under another type.
    expect(form.values['developerType']).toBe('0');
  });

  // A refusal with Result '-1' is still an answer: no years are required, and the save follows. An
  // undefined answer stands for a lost one: submitting asks again, and as that is lost too, the
  // save is not sent.
  it.each([
    [{ Result: '-1', errorMsg: 'No rule for this' }, [EXPERIENCE, 'handleSaveLicenseRegistrationRequest']],
    [undefined, [EXPERIENCE, EXPERIENCE]],
  ])('ask for no years after the answer %j, and again only for one that was lost', async (answer, asked) => {
    const form = await openForm(63, { moduleId: 10, answers: {
      [EXPERIENCE]: answer, handleSaveLicenseRegistrationRequest: { Result: '1', bpmCommonReceiptBean: { applicationNumber: 'BL7' } } } });
    await form.choose('licenseType', '1300094');
    form.form.patchValue({
      ...ADDRESSES, firstName: 'Asha', lastName: 'Verma', dateOfBirth: '1988-04-12', termsAndConditions: '1',
      termsAndConditions_boolean: true,
    });
    const row = { addrowKey: 'bpmLicenseQualificationDtlsBean', position: 0 };
    form.form.get([row.addrowKey, 0])!.patchValue({ instituteName: 'College', completionMonth: '6', completionYear: '23' });
    await form.choose('qualification', '1309401', row);
    await form.submit();
    // Comparing the whole list of service names proves the order and also that nothing else was
    // asked.
    expect(form.requests.map(({ serviceName }) => serviceName)).toEqual(asked);
  });

  it('ask a developer for the certificate of an employer who has given one, firm or not', async () => {
    const form = await openForm(63, { moduleId: 10 });
    form.form.patchValue({ currentlyServing: '1', isNocReceived: '1' });
    await form.choose('licenseType', '1300102');
    // The employer's certificate, 1300029, is asked for before anything is said about a firm;
    // 1300031 joins it only while developerType is '1'.
    expect(askedBy(form)).toEqual(['1300029']);
    await form.type('developerType', '1');
    expect(askedBy(form)).toEqual(['1300029', '1300031']);
    await form.type('developerType', '0');
    expect(askedBy(form)).toEqual(['1300029']);
    await form.type('currentlyServing', '0');
    // The spec doesn't take isNocReceived back, yet without a current employer the certificate is
    // no longer demanded.
    expect(askedBy(form)).toEqual([]);
  });

  it('ask for the certificates of the degrees that are left', async () => {
    // The answer is a function of the request here, so two degrees can be of different kinds:
    // 1309402 gives 'PG' and any other gives 'G'.
    const form = await openForm(63, { moduleId: 10, answers: { [EXPERIENCE]: ({ qualification }) =>
      ({ Result: '1', requiredExperience: 0, qualificationType: qualification === '1309402' ? 'PG' : 'G' }) } });
    await form.choose('licenseType', '1300094');
    const key = 'bpmLicenseQualificationDtlsBean';
    const degrees = form.form.controls[key] as FormArray<FormGroup>;
    const { addrowControls = [] } = form.page.getControlDetails(key)!;
    // Setting a value from code leaves an Angular control clean, so the row is marked dirty to
    // stand for a citizen's own change. The value has to be in place before the hook runs, as the
    // hook looks it up.
    const study = async (position: number, qualification: string) => {
      degrees.at(position).controls['qualification'].setValue(qualification);
      degrees.at(position).markAsDirty();
      await form.page.checkForFunctionCall(['onQulificationSelect'], key, position);
    };
    await study(0, '1309401');
    // The second row has to exist before study can reach position 1.
    degrees.push(form.page.dcs.initializeRowDetails(addrowControls));
    await study(1, '1309402');
    expect(askedBy(form)).toEqual(['1300026', '1300027']);
    const years = form.page.getControlDetails('completionYear', key)!.dropDown.map(({ dropdownValue }) => Number(dropdownValue));
    // The newest year offered follows the clock, so the expected value is computed rather than
    // written down.
    expect(Math.max(...years)).toBe(new Date().getFullYear());
    // Taking away the 'PG' row must also withdraw its certificate, 1300027, and leave that of the
    // 'G' row.
    form.page.dcs.removeRowDetails(degrees, 1, key, addrowControls, form.page);
    await form.settle();
    expect(askedBy(form)).toEqual(['1300026']);
  });

  // The first and the last day of the licence are both allowed and stay in the field without a
  // message. One day after the expiry empties the field and gives exactly one message.
  it.each([
    ['2026-01-10', '2026-01-10', 0], ['2029-01-09', '2029-01-09', 0], ['2029-01-10', '', 1],
  ])('let a licence be given up on %s: "%s"', async (day, left, messages) => {
    const form = await openForm(70, { moduleId: 10, params: { preloadedFormData: { ...LICENCE }, previousAppId: 69 } });
    await form.type('cancellationDate', day);
    expect(form.values['cancellationDate']).toBe(left);
    expect(form.told).toHaveLength(messages);
  });

  it('give a licence up as it was loaded', async () => {
    // These values belong to the loaded licence and are expected back in the request, although the
    // spec types none of them.
    const kept = { receiptNumber: 'R7', requestId: 5501, portalRequestId: 'P7', companyAddress: '3 Hill Road' };
    const preloadedFormData = { ...LICENCE, ...kept, mobileNumber: undefined, applicantAadharNumber: '234567890123' };
    const form = await openForm(70, { moduleId: 10, params: { preloadedFormData, previousAppId: 69 },
      answers: { handleSaveLicenseCancellation: { Result: '1', licenseRegistrationBean: { licenseRegistrationNo: 'BL2' } } } });
    // The holder's details are closed even where one is empty, as the missing mobileNumber shows.
    expect(['firstName', 'licenseType', 'dateOfBirth', 'licenseIssueDate', 'mobileNumber'].filter((key) =>
      form.form.controls[key].enabled)).toEqual([]);
    // The surrender form shows the number that was loaded as applicantAadharNumber.
    expect(form.values['adharCardNo']).toBe('234567890123');
    await form.type('cancellationRemarks', 'I have retired, thank you.');
    await form.type('cancellationDate', '2027-02-01');
    await form.submit();
    expect(form.told.at(-1)).toContain('BL2');
    const sent = form.requests.at(-1)!['licenseRegistrationBean'];
    // What goes out differs in form from what was loaded: the date of birth loses its time, the
    // numeric requestId becomes '5501', and the chosen cancellationType '1' is sent as
    // 'surrender'.
    expect(sent).toMatchObject({
      licenseType: '1300094', firstName: 'Asha', lastName: 'Verma', dateOfBirth: '1988-04-12', licenseIssueDate: '2026-01-10',
      cancellationType: 'surrender', ...kept, requestId: '5501',
    });
    // A value missing from the licence is left out altogether instead of being sent empty.
    expect(sent).not.toHaveProperty('mobileNumber');
  });

  it.each([82, 83])('hand in no empty list of papers (application %i)', async (appId) => {
    const form = await openForm(appId, { moduleId: 10, answers: { checkZELPNumberExists: { Result: '1' } } });
    await form.type('zelpApplicationId', 'Z1');
    await form.submit();
    expect(form.told.at(-1)).toContain('one document is mandatory');
    // The last request is still the check of the number, so the submit was stopped before anything
    // was handed in.
    expect(form.requests.at(-1)!['serviceName']).toBe('checkZELPNumberExists');
  });

  // Neither no answer nor a reply without a Result counts as a refusal: the number stays, carries
  // no mark and gives no message.
  it.each([undefined, { ulbCode: '46' }])('empty a number of the state that the server refuses, not one answered by %o', async (answer) => {
    const form = await openForm(80, { moduleId: 10, answers: { checkZELPNumberExists: answer } });
    await form.type('zelpApplicationId', 'Z1');
    expect([form.values['zelpApplicationId'], lacksAnswer(form.form.controls['zelpApplicationId']), form.told])
      .toEqual(['Z1', undefined, []]);
    // Answers can be exchanged while the form is open; the next request gets the new one. A Result
    // of '-1' is a real refusal and empties the field.
    form.answers['checkZELPNumberExists'] = { Result: '-1', errorMsg: 'NO_RECORD' };
    await form.type('zelpApplicationId', 'Z2');
    expect(form.values['zelpApplicationId']).toBe('');
    form.answers['checkZELPNumberExists'] = { Result: '1' };
    await form.type('zelpApplicationId', 'Z3');
    await form.type('applicationFor', 'AUTHORITY');
    expect(form.values['ulbCode']).toBe('201');
    // Z3 was accepted for the municipality, but the switch to an authority emptied it. Typing the
    // same number again has to cause a new check, now with ulbCode '201'.
    await form.type('zelpApplicationId', 'Z3');
    expect(form.requests.at(-1)).toMatchObject({
      ulbCode: '201', zelpApplicationId: 'Z3', checkListType: 'BPMBuildingDevelopmentPermission' });
  });

  // The authority is filled in for both cases. For a municipality it must go out as '-1' all the
  // same; for an authority it is kept, and the ulbCode becomes '93'.
  it.each([
    [{ applicationFor: 'ULB', authorityCode: '1303801' }, { ulbCode: '46', authorityCode: '-1' }],
    [{ applicationFor: 'AUTHORITY', authorityCode: '1303801' }, { ulbCode: '93', ulbId: '93', authorityCode: '1303801' }],
  ])('ask for a plan in the name of %j', async (grantor, sent) => {
    const form = await openForm(71, { answers: {
      handleSaveBuildingPlanRequest: { Result: '1', buildingPlanBean: { applicationNumber: 'BP7' } } } });
    form.form.patchValue({ ...grantor, applicationRemark: 'Part plan of plot 7' });
    await form.submit();
    expect(form.told.at(-1)).toContain('BP7');
    const { buildingPlanBean, ulbCode } = form.requests.at(-1)!;
    // The code stands both beside the bean and inside it, and the two have to agree.
    expect([ulbCode, buildingPlanBean]).toMatchObject([sent.ulbCode, sent]);
    // The check is on the presence of the key, so an undefined name sent for a municipality would
    // fail too.
    expect('authorityCodeName' in buildingPlanBean).toBe(grantor.applicationFor === 'AUTHORITY');
  });

  it('send what fits together: the number of a firm in capitals, and that nobody has no certificate', async () => {
    const form = await openForm(63, { moduleId: 10 });
    form.form.patchValue({
      licenseType: '1300102', developerType: '1', firmPanCardNo: 'abcde1234f', currentlyServing: '0', isNocReceived: '1',
    });
    // Calls the rule directly, so the mandatory fields of the form needn't be filled. With
    // currentlyServing '0', an isNocReceived of '1' contradicts it and is turned into '0'.
    expect(form.page.dcs.rules!.sent!(form.values)).toMatchObject({ firmPanCardNo: 'ABCDE1234F', isNocReceived: '0' });
  });

  it.each([[63, true], [71, true], [80, false]])(
    'offer in application %i the municipalities that are hidden elsewhere: %s', async (appId, isWhole) => {
      const form = await openForm(appId, { moduleId: 10 });
      // The municipalities hidden elsewhere are those with ids up to 6; licences and plans offer
      // all six, and the papers of application 80 none.
      const hidden = form.page.getControlDetails('ulbCode')!.dropDown.filter(({ dropdownId }) => Number(dropdownId) <= 6);
      expect(hidden).toHaveLength(isWhole ? 6 : 0);
    });

  it('give a developer a licence without education, and send nothing of a firm that there is not', async () => {
    const form = await openForm(63, { moduleId: 10, answers: {
      handleSaveLicenseRegistrationRequest: { Result: '1', bpmCommonReceiptBean: { applicationNumber: 'BL7' } } } });
    await form.choose('licenseType', '1300102');
    // A firm name is given although developerType stays '0', to show below that it is held back.
    // No qualification is filled in.
    form.form.patchValue({
      ...ADDRESSES, firstName: 'Ravi', lastName: 'Joshi', dateOfBirth: '1980-04-12', firmName: 'Joshi Homes',
    });
    await form.submit();
    // The undertaking is the complaint here, so the missing education didn't stop the submit.
    expect(form.told.at(-1)).toBe('Please Check Agree To Terms and conditions');
    // The undertaking has two controls, the value that is sent and the boolean beside it, and the
    // specs set both.
    form.form.patchValue({ termsAndConditions: '1', termsAndConditions_boolean: true });
    await form.submit();
    expect(form.told.at(-1)).toContain('BL7');
    const sent = form.requests.at(-1)!['licenseRegistrationBean'];
    expect(sent).toMatchObject({ licenseType: '1300102', developerType: '0', totalExperience: '0' });
    // The keys themselves have to be absent; empty values would not do.
    expect(['bpmLicenseQualificationDtlsBean', 'firmName', 'natureOfFirm'].filter((key) => key in sent)).toEqual([]);
  });
});
