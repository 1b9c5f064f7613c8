/*
 * Plays the shops and establishments forms from opening to the record that is sent: licences and
 * intimations that are new, modified or cancelled, the search for a licence, and the annual
 * return. Canned answers take the place of the server, and known records from the sandbox that of
 * what it has stored. Most tests open a form, empty or with a found record, change some answers,
 * submit, and compare the last message and the last request. Both are read from the end of growing
 * lists, so they have to be checked before the next step adds to them.
 */
import { FormArray, FormGroup } from '@angular/forms';
import { KNOWN_RECORDS } from '../../../../sandbox/known-records';
import { OpenedForm, openForm } from '../../../testing/open-form';
import { Reply } from '../../common/http/backend';
import { forForms } from '../../shops/licence-record';

/**
 * The map goes from code to name; the codes are what the rows of busNatCode hold.
 */
const NATURES = { Result: '1', natOfBusMap: { 1100202: 'Clothing', 1100201: 'Grocery' } };
/**
 * Each service gives a receipt number of its own, so the message told shows which one was called:
 * 'MSE7' for a modified licence, 'CSE7' for a cancelled one. The annual return has its number one
 * level deeper.
 */
const answers = {
  getNatureOfBusinessMobApp: NATURES,
  saveNewShopsAndEstRegMobApp: { Result: '1', ackReceiptNo: 'NSE7' },
  saveNewModifyShopsAndEstRegMobApp: { Result: '1', ackReceiptNo: 'MSE7' },
  saveCancelShopsAndEstRegMobApp: { Result: '1', ackReceiptNo: 'CSE7' },
  saveNewShopsAndEstIntMobApp: { Result: '1', ackReceiptNo: 'SI7' },
  saveCancelShopsAndEstIntMobApp: { Result: '1', ackReceiptNo: 'CSI7' },
  saveAnnualReturnTxn: { Result: '1', lsAnnualReturnTxnBean: { ackReceiptNo: 'AR7' } },
};
/**
 * A fresh deep copy for each call, because tests change the record and even its nested rows; a
 * shared one would carry these changes into the next test.
 */
const licence = () => structuredClone(KNOWN_RECORDS['licence']['SE1']);
/** What every record has. */
const SHOP = {
  licRegNo: 'NSE1', licTxnPk: '7', ulbCode: '46', estName: 'Shop', estHouseName: '4', estAreaName: 'Old Town',
  estPincode: '390046', estCategory: '1', commDate: '2024-01-01', applName: 'Asha', applMobileNo: '9000000001',
};

/** The form as a search opens it, with what was found. */
function openFound(appId: number, previousAppId: number, record: Reply): Promise<OpenedForm> {
  // The previous form decides what is done with the record: for form 32, coming from 35 modifies
  // the licence and coming from 36 cancels it.
  return openForm(appId, { answers, moduleId: 4, params: { previousAppId, preloadedFormData: record } });
}

/**
 * Needs at least one request. Where the last one carries no such record, the empty object lets the
 * comparison fail with a readable difference.
 */
const sent = (form: OpenedForm): Reply => form.requests.at(-1)!['lsGumLicTxnBean'] ?? {};

/** A whole intimation with partners and a godown. */
function fillIntimation(form: OpenedForm): void {
  // Later keys win over those of the known record. Angular's patchValue fills rows that exist and
  // adds none, so one row for each list is as much as this can set.
  form.form.patchValue({
    ...KNOWN_RECORDS['intimation']['SI1'], estPincode: '390046', regHouseName: 'Shop 4', regAreaName: 'Old Town', regDistCode: '300013',
    regCityCode: '301046', regPincode: '390046', applHouseName: '12', applAreaName: 'Old Town', applDistCode: '300013',
    applCityCode: '301046', applPincode: '390046', applMailId: 'a@example.com', godownAvl: '1', orgType: '1100116',
    lsGumLicBusNatDtlsBean: [{ busNatCode: '1100201' }],
    lsPartnershipDtlsBean: [{ partnerName: 'Ravi', partnerAddr: 'Road', partnerMobile: '9000000003' }],
    lsGumLicGodownDtlsBean: [{ godownNameVal: '1100132', godownAddress: 'Road' }],
  });
  // Attachments would hold the submit back before the answers under test could matter.
  form.page.checklistPage[0].setAllAttachmentsOptional();
}

describe('a new shops licence', () => {
  it('costs what its category says and counts its people', async () => {
    const form = await openForm(32, { answers });
    expect(form.values).toMatchObject({ licenseApplicationType: '1', empTotal: 0 });
    // The cheapest category stands in the middle, so the fee has to fall from 2500 to 500 as well
    // as rise to 5000.
    for (const [category, fee] of [['3', 2500], ['1', 500], ['5', 5000]]) {
      await form.choose('estCategory', category);
      expect(form.values['fees']).toBe(fee);
    }
    await form.type('empMaleMan', '4');
    await form.type('empFemaleOth', '5');
    await form.type('empFemaleMan', '');
    // The emptied count becomes 0. Both ways of adding then agree: 4 men and 5 women make 9.
    expect(form.values).toMatchObject({
      empTotalMan: 4, empFemaleMan: 0, empTotalMale: 4, empTotalFemale: 5, empTotal: 9,
    });
    await form.type('empMaleMan', '1.5');
    // People come in whole numbers. The 1.5 stays as typed and the totals that it feeds go blank,
    // while the total of the women, which it does not touch, remains 5.
    expect(form.values).toMatchObject({ empMaleMan: '1.5', empTotalMale: '', empTotalFemale: 5, empTotal: '' });
  });

  it('has people whose details follow those of others while their box is ticked', async () => {
    const form = await openForm(32, { answers });
    // A click has two effects, and both are needed here: the control holds the tick, and the page
    // acts on it.
    const tick = (key: string, on: boolean) => {
      const box = form.page.getControlDetails(`${key}_boolean`)!;
      form.form.controls[`${key}_boolean`].setValue(on);
      form.page.setCheckBoxValue(on, box);
    };
    form.form.patchValue({ applName: 'Asha', applNameLast: 'Verma', applHouseName: '12 Lake View', applPincode: '390046' });
    // The owner and the address of the premises follow the applicant without a tick, as long as
    // nobody has typed over them.
    expect(form.values).toMatchObject({
      premiseOwnerName: 'Asha Verma', premiseAddr: expect.stringMatching(/^12 Lake View, India, .*-390046$/),
    });
    tick('checkBoxAuth', true);
    tick('checkBoxMngrAuth', true);
    // Typed after the boxes were ticked, to show that the details are followed and not just copied
    // once.
    await form.type('applMobileNo', '9000000001');
    await form.type('applNameMid', 'Mohan');
    expect(form.values).toMatchObject({
      authPrsnName: 'Asha Mohan Verma', authPrsnMobile: '9000000001', mngrName: 'Asha Mohan Verma', mngrMobile: '9000000001',
    });
    expect(form.form.controls['mngrName'].disabled).toBe(true);
    tick('checkBoxMngrEmp', true);
    // The manager can follow one person at a time, so the second box takes the tick from the
    // first.
    expect(form.values['checkBoxMngrAuth']).toBe('0');
    tick('checkBoxMngrEmp', false);
    // Unticking empties what was copied and opens the field, but the country code goes back to
    // '91' instead of to nothing.
    expect(form.values).toMatchObject({ mngrName: '', mngrMobCountryCode: '91' });
    expect(form.form.controls['mngrName'].enabled).toBe(true);
    await form.type('premiseOwnerName', 'Ravi Joshi');
    // The name changes once more: the authorised person, whose box is still ticked, follows it,
    // but the premises owner typed by hand must stay.
    await form.type('applNameMid', '');
    expect(form.values).toMatchObject({ premiseOwnerName: 'Ravi Joshi', authPrsnName: 'Asha Verma' });
  });

  it('asks tenants for other documents than owners, before that slide is seen', async () => {
    const form = await openForm(32, { answers });
    // The list is read straight from the page, without a visit to its slide.
    const asked = () => form.page.checklistPage[0] as unknown as { getMandatoryAttachmentList(): Reply[] };
    const ids = () => asked().getMandatoryAttachmentList().map((item) => item['checkListDocumentId']);
    expect(ids()).toEqual(['1100006', '1100053', '1100007', '1100009', '1100013']);
    await form.type('estPropOnRent', '1');
    // Rent replaces the last document, 1100013, by 1100028 and 1100029; the first four stay.
    expect(ids()).toEqual(['1100006', '1100053', '1100007', '1100009', '1100028', '1100029']);
  });
});

describe('a licence that was found', () => {
  it('is modified with the names of the edited fields, and keeps what the form does not show', async () => {
    const form = await openFound(32, 35, licence());
    expect(form.values).toMatchObject({ licenseApplicationType: '5', fees: 500, empTotal: 12 });
    // Names of changed fields come from dirty controls. Angular's patchValue marks none, so the
    // date and the declaration set below do not turn up in changesMade.
    form.form.controls['estName'].markAsDirty();
    await form.type('estName', 'Verma Traders');
    form.form.patchValue({ modEffectiveDate: '2020-01-14', checkBoxDoc: '1', checkBoxDoc_boolean: true });
    form.page.controlEventHandler(form.page.getControlDetails('refreshButton')!);
    await form.settle();
    expect(form.told.at(-1)).toContain('Modification Effective Date must be less than');
    // One day later than the date that was just refused, and this one is sent: the limit lies
    // between the two.
    form.form.patchValue({ modEffectiveDate: '2020-01-15' });
    form.page.checklistPage[0].setAllAttachmentsOptional();
    await form.submit();
    expect(form.told.at(-1)).toContain('MSE7');
    // The type of constitution, the partner's gender and the name of the godown were not touched
    // here; they must come back from the found record.
    expect(sent(form)).toMatchObject({
      licTxnPk: '110001', changesMade: 'Establishment Name, ', modEffectiveDate: '2020-01-15', constType: '1100006',
      lsPartnershipDtlsBean: [{ partnerGender: '1100027' }], lsGumLicGodownDtlsBean: [{ godownName: 'Store room' }],
    });
  });

  it('is modified with a partner who has no e-mail address; only another partner waits for it', async () => {
    const found = licence();
    found['lsPartnershipDtlsBean'][0].partnerEmail = '';
    const form = await openFound(32, 35, found);
    const { dcs, checklistPage: [documents] } = form.page;
    const partners = form.form.controls['lsPartnershipDtlsBean'] as FormArray;
    const { lsPartnershipDtlsBean: cells } = dcs.addrowControlMap;
    // Asks for a second partner. The first has no e-mail address, so no row is added, although the
    // submit below accepts the same partner as stored.
    await dcs.addRowDetails(form.form, 'lsPartnershipDtlsBean', cells, form.page);
    expect(partners.length).toBe(1);
    form.form.patchValue({ modEffectiveDate: '2020-01-15', checkBoxDoc: '1', checkBoxDoc_boolean: true });
    documents.setAllAttachmentsOptional();
    await form.submit();
    expect(form.told.at(-1)).toContain('MSE7');
  });

  it('that was made by hand is modified without a manager, a relation or a kind of godown from the list', async () => {
    const form = await openFound(32, 35, forForms(structuredClone(KNOWN_RECORDS['licence']['KRK/NSE/2026/01'])));
    const natures = form.page.getControlDetails('busNatCode', 'lsGumLicBusNatDtlsBean')!.dropDown;
    // JavaScript walks integer keys in rising order, which would put Grocery (1100201) before
    // Clothing (1100202); the list goes by name instead. The last two natures are not in the
    // canned map and come from the licence itself.
    expect(natures.map(({ dropdownValue }) => dropdownValue)).toEqual(['Clothing', 'Grocery', 'Restaurant', 'Sweets and snacks']);
    form.page.setCheckBoxValue(true, form.page.getControlDetails('saveSameAsPerAdd_boolean')!);
    form.form.patchValue({
      estFallsUnder: '0', checkBoxAuth: '1', authPrsnName: 'Asha', authPrsnMobCountryCode: '91',
      authPrsnMobile: '9000000001', authPrsnFullAddr: '12 Lake View', modEffectiveDate: '2026-06-01', checkBoxDoc: '1', checkBoxDoc_boolean: true,
    });
    form.page.checklistPage[0].setAllAttachmentsOptional();
    const people = (form.form.controls['lsGumLicConfDtlsBean'] as FormArray<FormGroup>).at(0).controls;
    // An edited row has to be complete, so its lack of a relation now holds the submit back. Once
    // the control is pristine again, the row passes as it was stored.
    people['confName'].markAsDirty();
    // The spy still calls the real method; it is there to show which field was refused, by its
    // path of list, row and key.
    const accepts = vi.spyOn(form.page, 'accepts');
    await form.submit();
    expect(accepts).toHaveBeenLastCalledWith(expect.objectContaining({ field: 'lsGumLicConfDtlsBean/0/relWithEmp' }));
    people['confName'].markAsPristine();
    await form.submit();
    expect(form.told.at(-1)).toContain('MSE7');
    expect(sent(form)).toMatchObject({
      estHouseName: 'Shop No. 4/A, Plot #12', regHouseName: 'Shop No. 4/A, Plot #12', managerExist: '0', totalFmEmp: 0,
      applName: 'Asha', applNameLast: 'Verma', orgType: '1100115', empMaleOth: '7',
      lsGumLicGodownDtlsBean: [{ godownName: 'Kitchen', godownAddress: '9 Market Road' }],
      lsGumLicBusNatDtlsBean: [{ busNatDesc: 'Restaurant' }, { busNatCode: '1100199', busNatDesc: 'Sweets and snacks' }],
    });
    // 'Kitchen' is a name without a code from the list, so the name is sent and no code is made up
    // for it.
    expect(sent(form)['lsGumLicGodownDtlsBean'][0]).not.toHaveProperty('godownNameVal');
  });

  it('keeps what the server knows of its other premises, also in the other language', async () => {
    const godown = { godownPk: '9', godownNameVal: '1100132', godownName: 'Godown', godownAddress: 'Road' };
    // Opened without openFound, which has no way to pass the language of the citizen.
    const form = await openForm(32, { answers, moduleId: 4, citizen: { langId: '2' }, params: {
      previousAppId: 36, preloadedFormData: forForms({
        ...SHOP, godownAvl: '1', mngrName: 'Ravi',
        lsGumLicGodownDtlsBean: [godown], lsGumLicBusNatDtlsBean: [{ busNatCode: '1100201', busNatDesc: 'Grocery' }],
      }),
    } });
    form.form.patchValue({
      cancelEffectiveDate: '2024-05-05', forceCancelRemarks: 'Moved', checkBoxDoc: '1', checkBoxDoc_boolean: true,
    });
    await form.submit();
    // The form does not show godownPk. Without it and the code the server could not tell that this
    // is the godown it already has.
    expect(sent(form)['lsGumLicGodownDtlsBean']).toMatchObject([{ godownPk: '9', godownNameVal: '1100132' }]);
  });

  it('is cancelled with locked fields, however few people it has, also when it was made by hand', async () => {
    // This record uses other names for some fields, such as mngrMobileNo and atMaleEmp; forForms
    // turns them into those of the form.
    const form = await openFound(32, 36, forForms({
      ...SHOP, estPincode: null, godownAvl: '1',
      atMaleEmp: '3', ygFemaleEmp: '1', mngrName: 'Ravi', mngrMobileNo: '9000000003', checkBox: '0',
      lsGumLicGodownDtlsBean: [{ godownName: 'Shed', godownAddress: 'Market' }],
      lsGumLicConfDtlsBean: [{ confName: 'Mohan' }],
      lsGumLicBusNatDtlsBean: [{ busNatCode: '1100201', busNatDesc: 'Grocery' }],
    }));
    expect(form.form.controls['estName'].disabled).toBe(true);
    // A godown name that the list does not offer becomes an option of its own, otherwise the field
    // could not show it.
    expect(form.options('godownNameVal')).toContain('Shed');
    // Only what the server can't do without is asked for.
    form.form.patchValue({
      estPincode: '390046',
      cancelEffectiveDate: '2024-05-05', forceCancelRemarks: 'Moved', checkBoxDoc: '1', checkBoxDoc_boolean: true,
    });
    await form.submit();
    expect(form.told.at(-1)).toContain('CSE7');
    // The 3 men and 1 woman of the record add up to '4'. Angular leaves disabled controls out of a
    // group's value, so the locked estName has to be sent all the same.
    expect(sent(form)).toMatchObject({
      licenseApplicationType: '4', empTotal: '4', mngrMobile: '9000000003', estName: 'Shop',
      cancelEffectiveDate: '2024-05-05', lsGumLicGodownDtlsBean: [{ godownName: 'Shed', godownAddress: 'Market' }],
    });
    expect(sent(form)).not.toHaveProperty('fees');
    expect(form.requests.at(-1)).not.toHaveProperty('checklistId');
  });
});

describe('answers that a later one has hidden', () => {
  // Says no to the godown and the card and picks an organisation without partners, which hides the
  // answers that hang on these. The caller has to await it, so that the form has settled before
  // the submit.
  const answer = (form: OpenedForm) => {
    form.form.patchValue({ godownAvl: '0', orgType: '1100115', aadharCardAvl: '0' });
    return form.settle();
  };

  it('are forgotten by the server when a licence is modified, and an empty row of its reply loses no other', async () => {
    const stored: Reply = {
      ...licence(), aadharCardAvl: 1, aadharCardNo: '123412341234', authPerAadharNo: '123412341234', mngrAadharNo: '432143214321',
    };
    // The empty row stands in front, where dropping it by position or reading the first row
    // blindly would lose the real partner.
    stored['lsPartnershipDtlsBean'].unshift(null);
    const form = await openFound(32, 35, stored);
    // The server sends the number 1, while the form compares and holds strings.
    expect(form.values['aadharCardAvl']).toBe('1');
    expect(form.values['lsPartnershipDtlsBean']).toMatchObject([{ partnerName: 'Ravi Joshi', partnerGender: '1100027' }]);
    expect(form.values['lsGumLicGodownDtlsBean']).toMatchObject([{ godownAddress: '9 Market Road' }]);
    await answer(form);
    form.form.patchValue({ modEffectiveDate: '2020-01-15', checkBoxDoc: '1', checkBoxDoc_boolean: true });
    form.page.checklistPage[0].setAllAttachmentsOptional();
    await form.submit();
    expect(form.told.at(-1)).toContain('MSE7');
    // Hidden answers go out as empty lists and null, because leaving them out would not tell the
    // server to forget them. The manager's number is not hidden by these answers and stays.
    expect(sent(form)).toMatchObject({
      godownAvl: '0', lsPartnershipDtlsBean: [], lsGumLicGodownDtlsBean: [], aadharCardNo: null, authPerAadharNo: null,
      mngrAadharNo: '432143214321', estName: 'Verma Stores', validFromDate: '2020-04-01', licTxnPk: '110001',
    });
  });

  it('stay on the phone when an intimation is new', async () => {
    const form = await openForm(73, { answers });
    fillIntimation(form);
    form.form.patchValue({ checkBox_boolean: true, checkBox: '1' });
    await answer(form);
    await form.submit();
    expect(form.told.at(-1)).toContain('SI7');
    expect(sent(form)).toMatchObject({ godownAvl: '0', checkBox: '0', lsGumLicBusNatDtlsBean: [{ busNatCode: '1100201' }] });
    // Nothing is stored yet for a new intimation, so the hidden lists are left out altogether
    // instead of being sent empty.
    expect(sent(form)).not.toHaveProperty('lsPartnershipDtlsBean');
    expect(sent(form)).not.toHaveProperty('lsGumLicGodownDtlsBean');
  });
});

describe('the search for a licence', () => {
  // The canned record is what the server finds; the number typed is 'SE1' whatever the record
  // says.
  const search = async (found: Reply) => {
    const form = await openForm(35, { answers: { handleLoadNewModShopsAndEstReg: { Result: '1', lsGumLicTxnBean: found } } });
    await form.type('licRegNo', 'SE1');
    await form.submit();
    return form;
  };

  it('opens what it found without the day, the documents and the declaration of an earlier change, and makes up no registration', async () => {
    const { pages } = await search({ ...licence(), licRegNo: null, regDate: null, validToDate: undefined, estPropOnRent: 0, modEffectiveDate: '2022-01-01', checkBoxDoc: '1', checklistId: '5' });
    // Each entry of pages is a pair, with the parameters of the opened page in second place.
    const found = pages.at(-1)![1]['preloadedFormData'] as Reply;
    // The number that was searched for fills the empty licRegNo. Dates that are null or undefined
    // become '', so none is invented, and the 0 must survive as an answer.
    expect(found).toMatchObject({ licRegNo: 'SE1', estName: 'Verma Stores', ulbCode: '46', regDate: '', validToDate: '', estPropOnRent: 0 });
    // These belong to one change; left in place, an old declaration would count for the new one.
    expect([found['modEffectiveDate'], found['checkBoxDoc'], found['checklistId']]).toEqual([undefined, undefined, undefined]);
  });

  it('gives the manager of a licence by hand the whole address, with its town', async () => {
    const { pages } = await search({ ...licence(), mngrFullAddr: '' });
    // The empty address is put together from the parts of the establishment's, ending in town and
    // pin code.
    expect(pages.at(-1)![1]['preloadedFormData'])
      .toMatchObject({ mngrFullAddr: '7 Market Road, Vandara, Umrelpur, Kirankot-390046' });
  });

  it('opens nothing for an empty record', async () => {
    const form = await search({});
    expect(form.pages).toEqual([]);
    // A Result of '1' is not enough: without a record the citizen is told and no page opens.
    expect(form.told).toHaveLength(2);
  });
});

describe('an intimation', () => {
  it('is for fewer than ten employees and keeps the counts that are too many', async () => {
    const form = await openForm(73, { answers });
    await form.type('empMaleMan', '5');
    await form.type('empFemaleMan', '5');
    // 5 and 5 make 10, which is one too many. The counts stay on show so that either can be
    // corrected.
    expect(form.told.at(-1)).toContain('less than 10');
    expect(form.values).toMatchObject({ empMaleMan: '5', empFemaleMan: '5', empIntTotal: '10' });
    await form.type('empFemaleMan', '4');
    // 5 and 4 make 9, so no second message is added.
    expect(form.told).toHaveLength(1);
  });

  it('asks another municipality for its natures of business, and is not sent without them', async () => {
    // Natures by municipality. The entry for 48 is filled in later; until then its look-up gets no
    // reply.
    const natures: Record<string, Reply | undefined> = { 46: NATURES };
    const form = await openForm(73, {
      answers: { ...answers, getNatureOfBusinessMobApp: ({ ulbCode }: Reply) => natures[ulbCode] },
    });
    fillIntimation(form);
    form.form.patchValue({ godownAvl: '0', orgType: '1100115' });
    // Searches the whole list, since the last request may be the one for the natures of business.
    const isSaved = () => form.requests.some(({ serviceName }) => serviceName === 'saveNewShopsAndEstIntMobApp');
    await form.choose('ulbCode', '48');
    await form.submit();
    expect(isSaved()).toBe(false);
    natures['48'] = { Result: '1', natOfBusMap: { 7: 'Pottery' } };
    await form.submit();
    // The second submit asks again and gets a list. The chosen 1100201 is not in it, so the row is
    // emptied and the citizen has to choose before anything is saved.
    expect(form.values['lsGumLicBusNatDtlsBean']).toMatchObject([{ busNatCode: '' }]);
    expect(isSaved()).toBe(false);
  });

  it('names no business where the municipality lists none', async () => {
    // An empty map is a valid reply, unlike none at all, so the empty busNatCode below must not
    // hold the submit back.
    const form = await openForm(73, { answers: { ...answers, getNatureOfBusinessMobApp: { Result: '1', natOfBusMap: {} } } });
    fillIntimation(form);
    form.form.patchValue({ godownAvl: '0', orgType: '1100115', lsGumLicBusNatDtlsBean: [{ busNatCode: '' }] });
    await form.submit();
    expect(form.requests.at(-1)!['serviceName']).toBe('saveNewShopsAndEstIntMobApp');
  });

  it('can be cancelled whatever its size', async () => {
    // 12 is more than a new intimation may have, but one that exists must still be open to
    // cancelling.
    const form = await openFound(73, 76, { ...structuredClone(KNOWN_RECORDS['intimation']['SI1']), empMaleMan: '12' });
    await form.submit();
    expect(form.told.at(-1)).toContain('CSI7');
    expect(sent(form)).toMatchObject({ licenseApplicationType: '2', empMaleMan: '12', licRegNo: 'SI1', licTxnPk: '110002' });
  });
});

it('an annual return in Vandarai adds up the people and is saved like the English one', async () => {
  const form = await openForm(75, { answers, moduleId: 4, citizen: { langId: '2' }, params: {
    previousAppId: 74, preloadedFormData: { ...licence(), empMaleMan: '2', empMaleWor: '3', empMaleOth: '1', empFemaleMan: '' },
  } });
  // 2, 3 and 1 make 6. The casual count that the record lacks becomes 0, while an empty one stays
  // empty until it is typed.
  expect(form.values).toMatchObject({ empMaleTotal: 6, existingRegNo: 'SE1', empMaleCasual: 0, empFemaleMan: '' });
  await form.type('empFemaleMan', '2');
  await form.type('isOffenceMade', '1');
  // An offence makes the fees compulsory; the answer goes back to '0' next, so that they do not
  // hold up the submit.
  expect(form.page.getControlDetails('disposalFees')).toMatchObject({ isRequired: 1, ignoreValidationChk: 0 });
  await form.type('isOffenceMade', '0');
  form.form.patchValue({
    returnYear: '2025', workingHours: '8', weeklyHoliday: '1100064', drinkingWaterAvl: '1', toiletAvl: '1', firstAidAvl: '1',
    canteenAvl: '0', crecheAvl: '0',
  });
  await form.submit();
  // The totals are sent as strings, in a record with a name of its own, which is why sent is of no
  // use here.
  expect(form.requests.at(-1)).toMatchObject({
    serviceName: 'saveAnnualReturnTxn', lsAnnualReturnTxnBean: { existingRegNo: 'SE1', empMaleTotal: '6', empFemaleTotal: '6' },
  });
});
