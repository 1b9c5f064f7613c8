/*
 * Tests of the professional tax forms, seen from the screen down to the request that is sent.
 * Several of them run the same steps twice, once on a page class through openPage and once on a
 * form opened by number through openForm, and expect the same result from both. Between two
 * openings in one test the testing module is reset, so the second starts without the state of the
 * first. What was sent is read from requests, and what the user was told from told.
 */
import { TestBed } from '@angular/core/testing';
import { openForm, openPage } from '../../testing/open-form';
import { Reply } from '../../services/common/http/backend';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { bankdetailsupdatePage } from './bank-details-update.page';
import { categoryupdateformPage } from './category-update.page';
import { EcRegistrationPage } from './ec-registration.page';
import { exemptionPage } from './exemption.page';
import { nameaddressupdatePage } from './name-address-update.page';

describe('a change of a tax registration', () => {
  it('asks for the financial year when the stored one is not on offer', async () => {
    const years = [{ dropdownId: 27, dropdownValue: '2026-2027' }];
    // The offered years hold the single id 27, so a stored 27 stays chosen, while a stored 19 has
    // nothing to match and becomes empty.
    const open = (finYear: number) => openPage(exemptionPage, { params: { registration: { finYear }, years } });
    expect((await open(27)).values['finYear']).toBe(27);
    // TestBed keeps its module for the length of a test, so it is reset here before another page
    // is opened.
    TestBed.resetTestingModule();
    expect((await open(19)).values['finYear']).toBe('');
  });

  it.each([
    ['an enrolment', 15, EcRegistrationPage, '1'], ['another category', 20, categoryupdateformPage, '2'],
  ] as const)('asks in Vandarai for the profession of %s', async (_, appId, page, langId) => {
    // The citizen's langId is '2' in both rows. The enrolment is nevertheless expected to ask with
    // '1', and the change of category with '2'.
    const options = { citizen: { langId: '2' }, answers: { handleGetSubCatFromProfCatCode: { Result: '1', subCatList: [] } } };
    const form = await openForm(appId, { moduleId: 5, ...options });
    await form.choose('professionSubCatCode', '2901004');
    TestBed.resetTestingModule();
    const byHand = await openPage<EcRegistrationPage | categoryupdateformPage>(page, {
      ...options, params: { registration: {}, years: [] } });
    // The code goes into the form first, because getSubCatFromProfCatCode takes no argument and
    // has to find it there.
    byHand.form.patchValue({ professionSubCatCode: '2901004' });
    await byHand.page.getSubCatFromProfCatCode();
    expect([form, byHand].map(({ requests }) => requests.at(-1)!['langId'])).toEqual([langId, langId]);
  });

  it('shows whom it is for, also when the server writes a number', async () => {
    // regFor comes as the number 2 here, while the pages compare it with the text '2'. The first
    // of the two radio buttons has to be checked all the same.
    await openPage(nameaddressupdatePage, { params: { registration: { regFor: 2 } } });
    const answers = [...document.querySelectorAll<HTMLInputElement>('[type=radio]')];
    expect(answers.map((answer) => answer.checked)).toEqual([true, false]);
  });

  it('exempts nobody for a percentage that there can\'t be, and makes no other one of it', async () => {
    const record = { birthDate: '1990-01-01', age: '36', estName: 'M/s Verma & Sons' };
    const byHand = await openPage(exemptionPage, { params: { registration: record, years: [] } });
    // '101' must stay as typed and be invalid. Cutting it to '10' would turn a slip into a
    // different, valid percentage.
    await byHand.type('disabilityPerc', '101');
    const { disabilityPerc } = byHand.form.controls;
    // The last value guards estName: a firm's name may hold a slash and an ampersand, as in 'M/s
    // Verma & Sons'.
    expect([disabilityPerc.value, disabilityPerc.valid, byHand.form.controls['estName'].valid]).toEqual(['101', false, true]);
    TestBed.resetTestingModule();
    const form = await openForm(26, { moduleId: 5, params: { preloadedFormData: record } });
    await form.type('disabilityPerc', '101');
    expect([form.values['disabilityPerc'], form.form.controls['disabilityPerc'].valid]).toEqual(['101', false]);
  });

  it('shows what is asked for after an answer that the server has stored, and keeps nothing that nobody sees', async () => {
    const preloadedFormData = {
      regFor: '2', birthDate: '1958-03-14', empStatusCode: 2900027, otherEmpStatusDesc: 'Heir',
    };
    const form = await openForm(18, { moduleId: 5, params: { preloadedFormData } });
    // Puts 'hidden' before the value, so a bare 'hidden' means that the field is out of sight and
    // empty as well.
    const seen = () => ['birthDate', 'otherEmpStatusDesc'].map((key) =>
      (form.page.getControlDetails(key)!.isHidden ? 'hidden' : '') + form.values[key]);
    expect(seen()).toEqual(['1958-03-14', 'Heir']);
    // Both answers change at once: regFor '3' hides the birth date, and status 2900010 hides the
    // description.
    form.form.patchValue({ regFor: '3', empStatusCode: '2900010' });
    expect(seen()).toEqual(['hidden', 'hidden']);
    // Going back to '2' brings the stored birth date back. The description stays hidden, since the
    // status is still 2900010.
    form.form.patchValue({ regFor: '2' });
    expect(seen()).toEqual(['1958-03-14', 'hidden']);
  });

  // Answers that are filled in and then hidden again by the next patch. None of these values may
  // reach the server.
  const TRIED = { regFor: '2', birthDate: '1999-09-09', empStatusCode: '2900027', otherEmpStatusDesc: 'Tried' };
  // Values that the server already holds for fields that are hidden with regFor '3' and status
  // 2900010. They have to go back unchanged, or saving would wipe them.
  const UNSEEN = {
    empStatusCode: '2900010', otherEmpStatusDesc: 'Heir', birthDate: '1958-03-14', areOtherTenemnetDtls: '1',
  };
  it.each<[string, Reply, Reply]>([
    ['leaves no words for an owner who is no other one any more', { otherEmpStatusDesc: 'Heir' }, { otherEmpStatusDesc: '' }],
    ['gives back what is stored and nobody sees', UNSEEN, UNSEEN],
  ])('%s, and no telephone as it came', async (_, stored, sent) => {
    // The stored values are spread last and so win over the defaults. The first case keeps status
    // 2900027 and changes to 2900010 in the test, while the second has 2900010 from the start.
    const record = {
      regFor: '3', applFirstName: 'Asha Verma', estblismntName: 'Rao Traders', registrationDate: '2020-01-01',
      commDate: '2019-01-01', tenementNumber: '4600101', empStatusCode: '2900027', houseName: '7',
      areaName: 'Old Town', estcountry: '100000', eststate: '11', estcmnAddressDistrict: '300013', estcmnAddressCity: '301046',
      pinCode: '390046', ownerMobileNumber: '9000000001', ownerLandlineNumber: '0', ownerFaxNumber: '2652345678', ...stored,
    };
    const answers = { handleSaveNameAddrUpdt: { Result: '1', ackReceiptNo: 'NA7' } };
    const form = await openForm(18, { moduleId: 5, answers, params: { preloadedFormData: { ...record } } });
    // Without this the missing attachments would keep the form from being submitted.
    form.page.checklistPage[0].setAllAttachmentsOptional();
    form.form.patchValue(TRIED);
    // Clears the fax number 2652345678, which has to be sent as '0'. The telephone number is
    // stored as '0' and has to go out as '0' too.
    form.form.patchValue({ regFor: '3', empStatusCode: '2900010', ownerFaxNumber: '' });
    await form.submit();
    TestBed.resetTestingModule();
    const byHand = await openPage(nameaddressupdatePage, { answers, params: { registration: { ...record } } });
    // The checklist is not public on the page, hence the cast by way of unknown.
    (byHand.page as unknown as { checklist: ChecklistPage }).checklist.setAllAttachmentsOptional();
    byHand.form.patchValue(TRIED);
    byHand.form.patchValue({ regFor: '3', empStatusCode: '2900010', ownerFaxNumber: '' });
    await byHand.submit();
    [form, byHand].forEach(({ requests, told }) => {
      expect(told.at(-1)).toContain('NA7');
      expect(requests.at(-1)!['applicantRegistrationBean'])
        .toMatchObject({ ...sent, ownerLandlineNumber: '0', ownerFaxNumber: '0' });
    });
  });

  it.each([
    ['that has no number yet', { mircCode: '', accountNo: '' }],
    ['whose bank nobody knows, while the answer is missing', { bankCodeName: '', ifscCode: '' }],
  ])('loses no account %s', async (_, lacking) => {
    const account = { mircCode: '390002001', accountNo: '111', bankCodeName: 'Town Savings Bank', ifscCode: 'TSBK0000001' };
    // The second account is a copy of the first with two fields emptied, so a complete row stands
    // before the incomplete one and the message has to name row 2.
    const record = { pfsnlTaxId: '5001', pfsnlTaxEcRcBankDtlsBean: [account, { ...account, ...lacking }] };
    const byHand = await openPage(bankdetailsupdatePage, { params: { registration: record, years: [] } });
    await byHand.submit();
    expect(byHand.told.at(-1)).toContain('Bank Details 2');
    TestBed.resetTestingModule();
    const form = await openForm(22, { moduleId: 5, params: { preloadedFormData: record } });
    await form.submit();
    // Look-ups may well have been sent, so the requests are narrowed to those whose service name
    // starts with "save". There must be none from either form.
    const saved = [...byHand.requests, ...form.requests].filter(({ serviceName }) => serviceName.startsWith('save'));
    expect(saved).toEqual([]);
  });
});
