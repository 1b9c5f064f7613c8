import { openForm } from '../../../testing/open-form';

const FIRM = {
  regFor: '3', applFirstName: 'Asha Verma', commDate: '2020-01-15', estblismntName: 'Verma Stores', houseName: 'Shop 4',
  areaName: 'Old Town', pinCode: '390046', ownerMobileNumber: '9000000001', empStatusCode: '2900010',
};

it.each([
  ['home', '100000', '11', 'respinCode', '390046'], ['another state', '100000', '1', 'cityInput', '521165'],
  ['Nepal', '133', 'Bagmati', 'cityInput', 'KTM 12'],
])('an enrolment from %s has its postal code where the server looks for it', async (_, country, state, field, code) => {
  const form = await openForm(15, { moduleId: 5, answers: {
    handleGetSubCatFromProfCatCode: { Result: '1', subCatList: [['2900040', 'Traders', '1200']] },
    handleSaveEcRegistration: { Result: '1', ackReceiptNo: 'PEC7' },
  } });
  form.form.patchValue(FIRM);
  await form.choose('rescountry', country);
  await form.choose('resstate', state);
  await form.choose('rescmnAddressDistrict', '300013');
  form.form.patchValue({ resHouseName: '7', resAreaName: 'Old Town', rescmnAddressCity: '301046', [field]: code });
  await form.choose('professionSubCatCode', '2901004');
  form.page.checklistPage[0].setAllAttachmentsOptional();
  await form.submit();
  expect(form.told.at(-1)).toContain('PEC7');
  expect(form.requests.at(-1)!['applicantRegistrationBean']['respinCode']).toBe(code);
});
