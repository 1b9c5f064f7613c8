/*
 * Follows a licence record through two ways of editing it, the tile's form and the handwritten
 * page, and checks that each reads what the other wrote. The helpers open a form, apply a change,
 * send it and lay the sent bean over the record found, which gives the record for the next step.
 * The two ways use different names and codes for the same facts, so the tests compare both sets
 * after each change.
 */
import { TestBed } from '@angular/core/testing';
import { KNOWN_RECORDS } from '../../../sandbox/known-records';
import { APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { Reply } from '../../services/common/http/backend';
import { forForms } from '../../services/shops/licence-record';
import { OpenedForm, OpenedPage, openForm, openPage } from '../../testing/open-form';
import { LicencePage } from './licence.page';

/** The server writes a text beside a success too. */
const errorMsg = 'Success';
/**
 * Replies by service. The receipt numbers differ, MSE7 for a change and RSE7 for a renewal, so
 * sendTo can tell that the right service answered.
 */
const answers = {
  getNatureOfBusinessMobApp: { Result: '1', errorMsg, natOfBusMap: { 1100202: 'Clothing', 1100201: 'Grocery' } },
  getRenewShopsAndEstRegFeesMobApp: { Result: '1', errorMsg, fees: '500' },
  saveNewModifyShopsAndEstRegMobApp: { Result: '1', errorMsg, ackReceiptNo: 'MSE7' },
  saveRenewShopsAndEstRegMobApp: { Result: '1', errorMsg, ackReceiptNo: 'RSE7' },
};
/**
 * Cloned, so that no test alters the shared record; more overrides single fields.
 */
const licence = (more: Reply = {}): Reply => ({ ...structuredClone(KNOWN_RECORDS['licence']['SE1']), ...more });

/** The record as the server has it after a change from the tile. */
async function changeInForms(found: Reply, change?: (form: OpenedForm) => unknown): Promise<Reply> {
  // One test opens several forms in turn, and a TestBed that has been used can't be configured
  // again without a reset.
  TestBed.resetTestingModule();
  const form = await openForm(32, {
    answers, moduleId: 4, params: { previousAppId: 35, preloadedFormData: forForms(found) },
  });
  await change?.(form);
  // Set last, so the change under test comes first. The date and the ticked box complete the form
  // for sending.
  form.form.patchValue({ modEffectiveDate: '2026-06-01', checkBoxDoc: '1', checkBoxDoc_boolean: true });
  return sendTo(found, form, 'MSE7');
}

/** The same after a change, or a renewal, by hand. */
async function changeByHand(found: Reply, change: (page: OpenedPage<LicencePage>) => unknown): Promise<Reply> {
  TestBed.resetTestingModule();
  const page = await openPage(LicencePage, {
    answers, params: { licenceModel: found, licenseApplicationType: APPLICATION_TYPE.modification },
  });
  // Awaited because a change may type into fields, and each typing is asynchronous.
  await change(page);
  page.form.patchValue({ modEffectiveDate: '2026-06-01' });
  return sendTo(found, page, 'MSE7');
}

async function renew(licenceModel: Reply): Promise<Reply> {
  TestBed.resetTestingModule();
  // The list of durations is added only to what the page receives. sendTo gets the plain model, so
  // the list does not slip into the resulting record.
  const page = await openPage(LicencePage, { answers, params: {
    licenceModel: { ...licenceModel, renewDurationDropDown: [{ dropdownId: '1', dropdownValue: '1' }] },
    licenseApplicationType: APPLICATION_TYPE.renewal,
  } });
  await page.type('renewDuration', '1');
  return sendTo(licenceModel, page, 'RSE7');
}

async function sendTo(found: Reply, form: OpenedForm | OpenedPage<LicencePage>, number: string): Promise<Reply> {
  // The tile's page has a single checklist, the handwritten one a list of which the first is
  // taken. The casts are needed because the two page types don't share these members.
  const { checklistPage, checklist } = form.page as unknown as Record<string, { setAllAttachmentsOptional(): void }>;
  // No files are attached in these tests, so the attachments are made optional before sending.
  (checklist ?? (checklistPage as unknown as typeof checklist[])[0]).setAllAttachmentsOptional();
  await form.submit();
  // Fails here, with the message shown to the citizen, if saving did not succeed, rather than
  // later in a comparison of records.
  expect(form.told.at(-1)).toContain(number);
  // Sent fields win and fields that were not sent keep their old value, so a detail that should go
  // has to be sent as empty.
  return { ...found, ...form.requests.at(-1)!['lsGumLicTxnBean'] };
}

describe('a licence', () => {
  it('stays as it is where nobody touched it', async () => {
    const found = licence();
    expect(await changeInForms(found)).toMatchObject(found);
    // By hand an untouched record comes back the same but for the fees, which are null.
    expect(await changeByHand(found, () => undefined)).toMatchObject({ ...found, fees: null });
  });

  it('that was changed from the tile is renewed by hand as it is now', async () => {
    // The manager's address stands under two names, mngrEmail and mngrMailId, and both are filled
    // so that clearing one shows whether the other follows.
    const changed = await changeInForms(licence({ mngrEmail: 'ravi@example.com', mngrMailId: 'ravi@example.com' }), async (form) => {
      await form.choose('orgType', '1100118');
      await form.choose('ulbCode', '48');
      await form.type('applName', 'Mohan');
      const manager = { mngrName: 'Meena Shah', mngrFullAddr: '5 Hill Road', mngrMobile: '9000000009', mngrEmail: '' };
      for (const [field, value] of Object.entries(manager)) {
        await form.type(field, value);
      }
    });
    // Only mngrEmail was emptied, yet mngrMailId has to be empty too, and the old zone must not
    // survive the new municipality.
    expect(changed).toMatchObject({ ulbCode: '48', ulbName: '48', estZone: '', mngrMailId: '' });
    // The tile's orgType 1100118 arrives as constType 1100002, and '5 Hill Road' moves from
    // mngrFullAddr to mngrHouseName. Fields the tile can't fill, such as the manager's postal
    // code, must be empty rather than hold the former manager's.
    expect(await renew(changed)).toMatchObject({
      constType: '1100002', estWard: '', applName: 'Mohan', applNameLast: 'Verma', applGender: '', managerExist: '1',
      mngrName: 'Meena Shah', mngrHouseName: '5 Hill Road', mngrPincode: '', mngrMobileNo: '9000000009', mngrMailId: '',
    });
  });

  it('that was changed by hand is found on the tile as it is now', async () => {
    // Seeds details that the handwritten page should have to drop or rewrite: an organisation
    // name, a manager's number and a ticked box for the authorised person.
    const found = licence({
      saveSameAsPerAdd: '1', checkBoxAuth: '1', authPrsnName: 'Asha Verma', mngrAadharNo: '432143214321', orgTypeName: 'Partnership',
    });
    const changed = await changeByHand(found, async (page) => {
      const answersByHand = {
        constType: '1100002', estHouseName: 'Shop 5', aadharCardNo: '123412341234', applMobileNo: '9000000009', managerExist: '0',
        godownAvl: '0',
      };
      for (const [field, value] of Object.entries(answersByHand)) {
        await page.type(field, value);
      }
      // Called after managerExist has become '0', so that it acts on the final answer.
      page.page.onManagerAnswer();
    });
    // Shared by both comparisons below: what the page has written must still stand after a pass
    // through the tile.
    const now = {
      orgType: '1100118', regHouseName: 'Shop 5', aadharCardAvl: '1', aadharCardNo: '123412341234',
      authPrsnMobile: '9000000009', authPerAadharNo: '123412341234', godownAvl: '0', checkBox: '0',
    };
    // The old name 'Partnership' no longer fits the new type and goes, as do the manager's
    // details. Opening and sending the tile's form then supplies 'Company'.
    expect(changed).toMatchObject({
      ...now, orgTypeName: '', mngrMobile: '', mngrFullAddr: '', mngrAadharNo: '',
      lsPartnershipDtlsBean: [{ partnerName: 'Ravi Joshi' }],
    });
    expect(await changeInForms(changed)).toMatchObject({ ...now, orgTypeName: 'Company', managerExist: '0' });
  });

  it('keeps whoever stands there, though the box beside says that it is the employer', async () => {
    const found = licence({ checkBoxAuth: '1' });
    // The employer's number becomes 9000000009, while Ravi Joshi has to keep 9000000003. The tile
    // also clears the box, since the two persons differ.
    const ravi = { authPrsnName: 'Ravi Joshi', authPrsnMobile: '9000000003', premiseAddr: 'Shop 4, Market Road' };
    expect(await changeByHand(found, (page) => page.type('applMobileNo', '9000000009'))).toMatchObject(ravi);
    expect(await changeInForms(found, (form) => form.type('applMobileNo', '9000000009')))
      .toMatchObject({ ...ravi, checkBoxAuth: '0' });
  });

  it('has no details of somebody who stands there no more', async () => {
    const renamed = await changeByHand(licence(), ({ page }) => {
      page.partnerdetail.at(0).controls['partnerName'].setValue('Sita Joshi');
      page.godowndetail.at(0).controls['godownName'].setValue('Cellar');
    });
    // toEqual allows no further keys, so any detail left over from the former partner would fail
    // the test.
    expect(renamed['lsPartnershipDtlsBean']).toEqual([{ partnerName: 'Sita Joshi', partnerGender: '1100027', operationFlag: 'A' }]);
    expect(renamed['lsGumLicGodownDtlsBean']).toEqual([
      { godownName: 'Cellar', godownAddress: '9 Market Road', operationFlag: 'A' }]);
  });
});
