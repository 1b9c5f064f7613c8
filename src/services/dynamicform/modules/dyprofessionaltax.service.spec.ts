/*
 * Takes the professional-tax forms from their answers to the request that is sent, with server
 * replies that hold little more than the rules need. The amendment cases go through findAndOpen,
 * which submits a search and opens the form it leads to with the parameters it passed on. What was
 * typed in the search can thus be followed into the final request. The other cases open their form
 * directly.
 */
import { TestBed } from '@angular/core/testing';
import { openForm } from '../../../testing/open-form';
import { Reply } from '../../common/http/backend';

const FIRM = {
  regFor: '3', applFirstName: 'Asha Verma', commDate: '2020-01-15', estblismntName: 'Verma Stores', houseName: 'Shop 4',
  areaName: 'Old Town', pinCode: '390046', ownerMobileNumber: '9000000001', empStatusCode: '2900010',
};

// At home the code is typed into respinCode. Elsewhere it stands in cityInput, and sent() copies
// it to respinCode, the one place where the server looks.
it.each([
  ['home', '100000', '11', 'respinCode', '390046'], ['another state', '100000', '1', 'cityInput', '521165'],
  ['Nepal', '133', 'Bagmati', 'cityInput', 'KTM 12'],
])('an enrolment from %s has its postal code where the server looks for it', async (_, country, state, field, code) => {
  const form = await openForm(15, { moduleId: 5, answers: {
    handleGetSubCatFromProfCatCode: { Result: '1', errorMsg: 'Success', subCatList: [['2900040', 'Traders', '1200']] },
    handleSaveEcRegistration: { Result: '1', errorMsg: 'Success', ackReceiptNo: 'PEC7' },
  } });
  form.form.patchValue(FIRM);
  // Country, state and district are chosen from the top down, since each list depends on the
  // choice above it.
  await form.choose('rescountry', country);
  await form.choose('resstate', state);
  await form.choose('rescmnAddressDistrict', '300013');
  form.form.patchValue({ resHouseName: '7', resAreaName: 'Old Town', rescmnAddressCity: '301046', [field]: code });
  await form.choose('professionSubCatCode', '2901004');
  // No documents are attached here, and mandatory ones would hold up the submission.
  form.page.checklistPage[0].setAllAttachmentsOptional();
  await form.submit();
  expect(form.told.at(-1)).toContain('PEC7');
  expect(form.requests.at(-1)!['applicantRegistrationBean']['respinCode']).toBe(code);
});

describe('a search whose answer holds no more than it must', () => {
  const ADDRESS = {
    houseName: 'Shop 4', streetName: 'Market Road', areaName: 'Old Town', countryCode: '100000', stateCode: '11',
    distCode: '300013', cityCode: '301046', pincode: '390046',
  };
  const finYearList = [{ columnId: '27', columnName: '2026-2027' }];

  // The same replies serve both forms, so they must answer the search as well as the later save.
  async function findAndOpen(appId: number, answers: Record<string, Reply>) {
    const search = await openForm(appId, { moduleId: 5, answers });
    search.form.patchValue({ ulbCode: '46', pfsnlTaxNo: 'PEC1', professionType: '0' });
    await search.submit();
    const [, params] = search.pages.at(-1)!;
    // Angular does not let a test module be configured again once it is in use, and the second
    // openForm needs a fresh one.
    TestBed.resetTestingModule();
    // The number of the form comes from the search's own parameters, so a search that leads to the
    // wrong form fails here.
    const form = await openForm(Number((params['applicationMenu'] as Reply)['appId']), { moduleId: 5, answers, params });
    form.page.checklistPage.forEach((list) => list.setAllAttachmentsOptional());
    return form;
  }

  // Reached 65 in March 2023, so the birth date alone is enough for the exemption.
  const BORN = { birthDate: '1958-03-14' };
  // Far from 65 by birth: only the age in the register can exempt this one, which shows that it
  // wins over the birth date.
  const YOUNG = { birthDate: '1990-03-14' };
  // The first object is what the register knows, the second what the citizen types. An age of 0,
  // as number or text, counts as none.
  it.each([
    ['by the birth date', BORN, {}], ['by a birth date that is typed', {}, BORN],
    ['by the birth date beside no age', { ...BORN, age: 0 }, {}], ['by a birth date that is typed for no age', { age: '0' }, BORN],
    ['by the age of the register', { ...YOUNG, age: 65 }, {}],
  ])('exempts who is old enough %s', async (_, known: Reply, typed: Reply) => {
    const form = await findAndOpen(25, {
      getEcExemptionDtls: { Result: '1', applicantregistrationCustomBean: { finYearList }, pfsnlTaxExemptionBean: {
        pfsnlTaxId: '5001', applFirstName: 'Asha Verma', estName: 'Verma Stores', commDate: '2020-01-15',
        mobileNo: '9000000001', ...ADDRESS, ...known,
      } },
      handleSavePfsnlTaxExemption: { Result: '1', ackReceiptNo: 'EX7' },
    });
    form.form.patchValue({ finYear: '27', cancelRemarks: 'By age', ...typed });
    // followBirth opens the birth date only where the register has neither an age nor a birth
    // date.
    expect(form.form.controls['birthDate'].enabled).toBe('birthDate' in typed);
    await form.submit();
    expect(form.told.at(-1)).toContain('EX7');
    // The reply has no pfsnlTaxNo, so PEC1 must come from the search. The age is compared only
    // where the register gave it, because a computed one grows with the years.
    expect(form.requests.at(-1)!['pfsnlTaxExemptionBean']).toMatchObject({
      pfsnlTaxNo: 'PEC1', birthDate: known['birthDate'] ?? typed['birthDate'], ...(Number(known['age']) ? { age: '65' } : {}),
    });
  });

  it('changes the bank of the profession that was searched', async () => {
    const account = { mircCode: '390002001', accountNo: '111', bankCodeName: 'Town Savings Bank', ifscCode: 'TSBK0000001' };
    const form = await findAndOpen(21, {
      getPfsnlTaxEcRcBankDtls: { Result: '1', pfsnlTaxUpdateEcRcBankDtlsBean: {
        pfsnlTaxId: '5001', ownerFirstName: 'Asha', estblismntName: 'Verma Stores', pfsnlTaxEcRcBankDtlsBean: [account],
      } },
      savePfsnlTaxEcRcUpdatedBankDtls: { Result: '1', pfsnlTaxAckReceiptBean: { applicationNumber: 'BU7' } },
      handleGetBankDtlsFromMICR: { Result: '1', ...account },
    });
    await form.submit();
    const sent = form.requests.at(-1)!['pfsnlTaxUpdateEcRcBankDtlsBean'];
    // The profession type was asked in the search and is missing from the reply, so it has to be
    // carried over. The tax number was asked too, but must stay out of this request.
    expect([form.told.at(-1), sent.professionType, 'pfsnlTaxNo' in sent]).toEqual([expect.stringContaining('BU7'), '0', false]);
  });
});

// With 'Y' the number stays and nothing is said, though the reply names no establishment. With 'N'
// it is emptied and a message appears.
it.each([
  ['Y', '4600109', []], ['N', '', [expect.stringContaining('not associated with entered PEC')]],
])('takes a tenement without an enrolment for the employer\'s own unless the server says no (%s)', async (isAvail, left, told) => {
  const form = await openForm(16, { moduleId: 5, answers: { getCheckTenementNoForRCReg: { Result: '1', isAvail } } });
  form.form.patchValue({ ulbCode: '46', estName: 'Verma Stores' });
  await form.type('tenementNo', '4600109');
  // The name typed before must survive both replies, as neither brings one to replace it.
  expect([form.values['tenementNo'], form.values['estName'], form.told]).toEqual([left, 'Verma Stores', told]);
});
