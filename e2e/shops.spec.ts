/*
 * Registers shops in a browser against the sandbox server, and checks both what the screens show
 * and what the sandbox was sent. The first three tests use the dynamic forms behind a home tile,
 * the last one page-licence, through what byHand returns. Within a test the order matters: a
 * number read after saving is what later steps search for, and they rely on the data stored
 * before. Helpers act on the slide in view, so the counts of slides passed must fit the forms.
 */
import { Locator, Page } from '@playwright/test';
import { Sandbox } from '../sandbox/server';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, form, next, ok, openEntry, submit } from './forms';

const TILE = 'Shops & Establishment';

/**
 * A locator is evaluated at each use, so this follows the form from slide to slide. Hidden slides
 * stay in the page and could otherwise match the same labels.
 */
const slide = (page: Page): Locator => form(page).locator('section.slide:not([hidden])');

async function fill(page: Page, values: Record<string, string>): Promise<void> {
  for (const [label, value] of Object.entries(values)) {
    // getByLabel accepts part of a label, and a slide can hold one set of fields per partner. The
    // last match is the set added most recently.
    await slide(page).getByLabel(label).last().fill(value);
    await slide(page).getByLabel(label).last().blur();
  }
}

/** Chooses from a list of the slide in view. */
async function pick(page: Page, label: string, option: string): Promise<void> {
  await choose(page, label, option, slide(page));
}

async function add(page: Page): Promise<void> {
  await slide(page).getByRole('button', { name: 'Add' }).click();
}

/** The slides that licences and intimations share, up to the employer; stops before the next slide. */
async function describeShop(page: Page, partners: string[]): Promise<void> {
  await fill(page, { 'Establishment Name': 'Lake Bakery' });
  await next(page);
  await fill(page, { 'Building/Shop No.': 'Shop 9', 'Area Name': 'Old Town', 'Pin Code': '390046' });
  await pick(page, 'District', 'Umrelpur');
  await pick(page, 'City', 'Kirankot');
  await next(page);
  await slide(page).getByLabel('Same as Postal Address').check();
  await next(page);
  await fill(page, { 'Date of Commencement of Business': '2026-01-15' });
  await pick(page, 'Business Name', 'Restaurant');
  await pick(page, 'Category of Establishment', 'Restaurants and eating houses');
  await slide(page).getByLabel('Private').check();
  // Two partners give Partnership, an empty list Proprietorship. The choice decides whether a
  // slide for partners follows, so describePeople must be given the same list.
  await pick(page, 'Type of Organization', partners.length ? 'Partnership' : 'Proprietorship');
}

/**
 * Starts on the slide where describeShop stops, and ends on the one after the employer. Without a
 * godown, the slide for it is passed as it is.
 */
async function describePeople(page: Page, partners: string[], godown?: string): Promise<void> {
  await next(page);
  for (const [i, name] of partners.entries()) {
    // The slide already shows one set of fields, so two partners need Add only once, before the
    // second.
    if (i) {
      await add(page);
    }
    await fill(page, {
      'Full Name': name, 'Residential Address': '7 Market Road', 'Mobile Number': '9000000003', 'Mail-Id': 'p@example.com',
    });
  }
  // For a proprietorship the step at the top has already reached the godown slide; another one
  // here would lead one slide too far.
  if (partners.length) {
    await next(page);
  }
  if (godown) {
    await slide(page).getByLabel('Yes').check();
    await pick(page, 'Premise Name', 'Godown');
    await fill(page, { 'Premise Address': godown });
    await slide(page).getByLabel('I understand').check();
  }
  await next(page);
  await fill(page, { 'First Name': 'Asha', 'Last Name': 'Verma', 'Building or': '12 Lake View',
    Area: 'Old Town', Pincode: '390046', 'Mobile Number': '9000000001', 'Mail-Id': 'asha@example.com' });
  await pick(page, 'Designation', 'Proprietor');
  await pick(page, 'District', 'Umrelpur');
  await pick(page, 'City', 'Kirankot');
  await next(page);
}

/** Reads the number that the request has got, and closes the message. */
async function numberOf(page: Page, prefix: string): Promise<string> {
  const message = page.locator('ion-alert').last();
  await expect(message).toContainText(prefix);
  // The digits must follow the prefix directly, as in NSE12, which is returned with its prefix.
  // Without them exec gives null and the test fails here.
  const [number] = new RegExp(`${prefix}\\d+`).exec(await message.innerText())!;
  await page.locator(ok).last().click();
  // The next call reads the last alert on the page, so this one has to be gone before a caller
  // goes on.
  await expect(page.locator('ion-alert')).toHaveCount(0);
  return number;
}

async function openMenu(page: Page): Promise<void> {
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: TILE }).click();
}

/** Finds what was registered, from the department's menu. */
async function openFound(page: Page, entry: string, label: string, number: string, name = 'Lake Bakery'): Promise<void> {
  await page.locator('page-dynamic-menu:not(.ion-page-hidden)').getByRole('button', { name: entry }).click();
  await form(page).getByLabel(label).fill(number);
  await submit(page);
  // The search form stays beneath the registration that it opens, so two forms mean that the
  // search has succeeded.
  await expect(page.locator('app-dynamic-form')).toHaveCount(2);
  await expect(slide(page).getByLabel('Establishment Name')).toHaveValue(name);
}

test('a bakery with twelve people gets its licence from the home tile, changes it and gives it up', async ({
  page, sandbox,
}) => {
  // Takes the latest request to the service. If there was none, the property access throws and
  // fails the test.
  const sent = (serviceName: string) =>
    sandbox.requests.findLast((one) => one['serviceName'] === serviceName)!['lsGumLicTxnBean'];
  await login(page);
  await openEntry(page, TILE, 'New License Registration');
  const partners = ['Ravi Joshi', 'Meena Shah'];
  await describeShop(page, partners);
  await expect(slide(page).getByLabel('Fees')).toHaveValue('₹ 1,000');
  await checkScreen(page);
  await describePeople(page, partners, '9 Market Road');
  await slide(page).getByLabel('Same as Employer Details').check();
  await expect(slide(page).getByLabel('Name of Authorized Person')).toHaveValue('Asha Verma');
  await next(page);
  await slide(page).getByLabel('Same as Authorized Person Details').check();
  await next(page);
  await next(page);
  // Read-only totals are left out, so the indexes count only fields that can be typed into. The
  // locator works again once the form has come back to this slide.
  const counts = slide(page).locator('input:not([readonly])');
  await counts.nth(0).fill('2');
  // 2 and 7 make 9 people, below the 10 that the form demands, so the submit further down is
  // refused. With 10 in this field the total is 12, which goes out as empTotal.
  await counts.nth(7).fill('7');
  await next(page);
  await expect(slide(page).getByLabel('Owner of Premises')).toHaveValue('Asha Verma');
  await next(page);
  await slide(page).getByLabel('I agree').check();
  await next(page);
  await attachDocuments(page);
  await submit(page);
  await closeAlert(page, 'greater than or equals to 10');
  await expect(slide(page).getByLabel('Total', { exact: true }).last()).toHaveValue('9');
  await counts.nth(7).fill('10');
  // The refusal has brought back the slide with the counts. Three steps lead over the owner and
  // the agreement to the documents, which need not be attached again.
  for (let on = 0; on < 3; on++) {
    await next(page);
  }
  await submit(page);
  const number = await numberOf(page, 'NSE');
  // Amounts and counts go out as plain strings: ₹ 1,000 on the screen is '1000' here. Fields that
  // are not listed are ignored, but a list must have exactly as many entries as given.
  expect(sent('saveNewShopsAndEstRegMobApp')).toMatchObject({
    fees: '1000', empTotal: '12', licenseApplicationType: '1', regCityCode: '301046', mngrName: 'Asha Verma',
    lsPartnershipDtlsBean: [{ partnerName: 'Ravi Joshi' }, { partnerName: 'Meena Shah' }],
    lsGumLicGodownDtlsBean: [{ godownAddress: '9 Market Road', godownName: 'Godown' }],
    lsGumLicBusNatDtlsBean: [{ busNatCode: '1100204', busNatDesc: 'Restaurant' }],
  });

  await openMenu(page);
  await openFound(page, 'Modify License Registration', 'License No.', number);
  await fill(page, { 'Establishment Name': 'Lake Cakes' });
  for (let on = 0; on < 11; on++) {
    await next(page);
  }
  await fill(page, { 'Modification Effective Date': '2026-02-01' });
  await next(page);
  await slide(page).getByLabel('I agree').check();
  await next(page);
  await expect(slide(page)).toContainText('Establishment Name');
  await next(page);
  await attachDocuments(page);
  await submit(page);
  await numberOf(page, 'MSE');

  // The menu opened before the modification is in view again, so openMenu is not needed. The name
  // to expect is the changed one, which shows that the modification was stored.
  await openFound(page, 'Cancel License Registration', 'License No.', number, 'Lake Cakes');
  await expect(slide(page).getByLabel('Establishment Name')).not.toBeEditable();
  for (let on = 0; on < 11; on++) {
    await next(page);
  }
  await fill(page, { 'Cancellation effective date': '2026-03-01', 'Reason for closing': 'Moved away' });
  await next(page);
  await slide(page).getByLabel('I agree').check();
  await submit(page);
  await numberOf(page, 'CSE');
  // The manager was not entered in this form; the name must come along from the licence.
  expect(sent('saveCancelShopsAndEstRegMobApp')).toMatchObject({
    licRegNo: number, forceCancelRemarks: 'Moved away', estName: 'Lake Cakes', mngrName: 'Asha Verma',
  });
});

test('a shop with six people only says that it exists, and closes again', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, TILE, 'New Shops and Establishment Intimation');
  await describeShop(page, []);
  await describePeople(page, []);
  // As plain text, Male would also match Female, because labels are compared by part and without
  // regard to case. The anchored pattern does not. 2 and 4 make the total of 6.
  await slide(page).getByLabel(/^Male/).fill('2');
  await fill(page, { Female: '4' });
  await expect(slide(page).getByLabel('Total').last()).toHaveValue('6');
  await checkScreen(page);
  await next(page);
  await next(page);
  await attachDocuments(page);
  await submit(page);
  const number = await numberOf(page, 'SI');
  await openMenu(page);
  await openFound(page, 'Cancellation of Shops', 'Intimation No.', number);
  for (let on = 0; on < 7; on++) {
    await next(page);
  }
  await submit(page);
  await numberOf(page, 'CSI');
  // The number of the intimation travels in licRegNo, the field that holds the licence number in
  // the other test.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'saveCancelShopsAndEstIntMobApp'))
    .toMatchObject({ lsGumLicTxnBean: { licRegNo: number, empIntTotal: '6' } });
});

test('a shop sends its annual return, which starts from its licence', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, TILE, 'Application for Annual Return');
  await form(page).getByLabel('License No.').fill('SL-100/A');
  await submit(page);
  await closeAlert(page, 'No licence has this number');
  await form(page).getByLabel('License No.').fill('SE1');
  await submit(page);

  await expect(form(page).getByLabel('Establishment Name')).toHaveValue('Verma Stores');
  await checkScreen(page);
  // Also waits until the list of years has come, before one is selected.
  await expect(form(page).getByLabel('Year of Return').locator('option').last()).toHaveText('2020');
  await form(page).getByLabel('Year of Return').selectOption('2025');
  await next(page);
  await expect(form(page).getByLabel('Full Name')).toHaveValue('Ravi Joshi');
  await next(page);
  // all() does not wait but takes the fields that are there at this moment.
  for (const count of await slide(page).locator('input:not([readonly])').all()) {
    await count.fill('2');
  }
  await next(page);
  await choose(page, 'Weekly Holiday', 'Monday');
  await next(page);
  for (const yes of await slide(page).getByLabel('Yes').all()) {
    await yes.check();
  }
  // Yes to every question leaves something mandatory open, so this submit only brings a toast.
  // Changing the last answer to No is enough to get through.
  await submit(page);
  await expect(page.locator('ion-toast').last()).toContainText('mandatory');
  await slide(page).getByLabel('No', { exact: true }).last().check();
  await submit(page);
  await numberOf(page, 'AR');
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'saveAnnualReturnTxn')).toMatchObject({
    ulbCode: '46',
    lsAnnualReturnTxnBean: {
      existingRegNo: 'SE1', returnYear: '2025', empMaleWor: '2', empMaleTotal: '12', weeklyHoliday: '1100058', crecheAvl: '1',
      lsPartnershipDtlsBean: [{ partnerName: 'Ravi Joshi' }],
    },
  });
});

/** The shop's licence by hand, one page for each thing that can be done with it. */
function byHand(page: Page, sandbox: Sandbox) {
  // Locators are evaluated at each use, so these two also serve the licence screens that open
  // brings up later.
  const screen = page.locator('page-licence:not(.ion-page-hidden)');
  const view = screen.locator('section.slide:not([hidden])');
  const onward = async (slides: number) => {
    for (let i = 0; i < slides; i++) {
      // The mark of the slide is read before the press, so that its change tells when the next
      // slide is there. Only then does the next round start.
      const left = await view.getAttribute('data-slide');
      await screen.getByRole('button', { name: 'Next' }).click();
      // Two slides have fields of the same names.
      await expect(view).not.toHaveAttribute('data-slide', left!);
    }
  };
  return {
    screen, view, onward,
    fill: async (values: Record<string, string>) => {
      for (const [label, value] of Object.entries(values)) {
        await view.getByLabel(label).last().fill(value);
        await view.getByLabel(label).last().blur();
      }
    },
    pick: (label: string, option: string | RegExp) => choose(page, label, option, view),
    open: async (entry: string, number: string) => {
      await page.locator('page-licencemenu').getByRole('button', { name: entry, exact: true }).click();
      const search = page.locator('app-licence-action');
      await search.getByLabel('License Number').fill(number);
      await search.getByLabel('License Number').press('Enter');
      await expect(screen).toBeVisible();
    },
    send: async () => {
      // Submit asks for a confirmation first, and that is what gets closed here. The alert with
      // the number comes after it and is left to numberOf.
      await screen.getByRole('button', { name: 'Submit' }).click();
      await page.locator(ok).last().click();
    },
    sent: (serviceName: string) =>
      sandbox.requests.findLast((one) => one['serviceName'] === serviceName)!['lsGumLicTxnBean'],
  };
}

test('a licence by hand: applied for, renewed, copied, changed and given up', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'licencemenu', 'page-licencemenu');
  // fill and pick get other names here, because those of the module work on the dynamic form.
  const { screen, view, onward, fill: enter, pick: take, open, send, sent } = byHand(page, sandbox);
  await menu.getByRole('button', { name: 'New License Registration', exact: true }).click();
  await take('Constitution Type', 'Partnership');
  await enter({ 'Partner\'s Name': 'Ravi Joshi' });
  await take('Gender', /^Male/);
  await view.getByRole('button', { name: 'Add' }).click();
  await enter({ 'Partner\'s Name': 'Meena Shah', 'Establishment Name': 'Lake Bakery' });
  // Both partners have a Gender by now, so the fieldset of the second is given, counted from 0.
  await choose(page, 'Gender', 'Female', view.locator('fieldset').nth(1));
  await take('Zone', 'East');
  await take('Ward', 'Ward 1');
  await checkScreen(page);
  await onward(1);
  await enter({ 'Building/Shop No.': 'Shop 9', 'Area Name': 'Old Town', Pincode: '390046' });
  await expect(view.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await take('Category of Establishment', 'Restaurants');
  await view.getByText('Nature Of Bussiness').click();
  await page.locator('select-searchable-page').getByText('Restaurant').click();
  await page.locator('select-searchable-page').getByRole('button', { name: 'Ok', exact: true }).click();
  await enter({ 'Date of Commencement': '2026-01-15' });
  await onward(1);
  await view.getByLabel('Yes').check();
  await enter({ 'Workshop Name': 'Shed', 'Godown Address': '9 Market Road' });
  await onward(1);
  await enter({ 'Name of Employer': 'Asha Verma', 'Building/Apartment Number': '12 Lake View', 'Area Name': 'Old Town',
    Pincode: '390046' });
  await take('Gender', 'Female');
  await take('Designation', 'Proprietor');
  await take('State', 'Vandara');
  await take('District', 'Umrelpur');
  await take('City', 'Kirankot');
  await onward(1);
  await view.getByLabel('Yes').check();
  await view.getByLabel('Same as Above').check();
  await expect(view.getByLabel('Name of Manager')).toHaveValue('Asha Verma');
  // The name copied from the employer must not survive this No: the request is expected to have an
  // empty mngrName and a null mngrMobileNo.
  await view.getByLabel('No', { exact: true }).check();
  await onward(2);
  await enter({ 'Total Adult Age Male': '5', 'Total Adult Age Female': '7' });
  await view.getByRole('button', { name: 'Calculate Fees' }).click();
  await expect(view.getByLabel('Fees')).toHaveValue('₹ 1,000');
  // Typing a count again clears the fee even if the number is the same, so it has to be calculated
  // anew before the licence can be sent.
  await enter({ 'Total Adult Age Male': '5' });
  await expect(view.getByLabel('Fees')).toHaveValue('');
  await onward(2);
  // Pressed without send, since a refusal comes in place of the confirmation.
  await screen.getByRole('button', { name: 'Submit' }).click();
  await closeAlert(page, 'accept godown undertaking');
  await view.getByLabel('I understand').check();
  // The refusal has led back to the third slide, so six steps reach the ninth and last. The
  // refusal for the fee leads to the seventh, from where two are enough.
  await onward(6);
  await screen.getByRole('button', { name: 'Submit' }).click();
  await closeAlert(page, 'Fees calculation is require');
  await view.getByRole('button', { name: 'Calculate Fees' }).click();
  await expect(view.getByLabel('Fees')).toHaveValue('₹ 1,000');
  await onward(2);
  await checkScreen(page);
  await send();
  const number = await numberOf(page, 'NSE');
  const saved = sent('saveNewShopsAndEstRegMobApp');
  expect(saved).toMatchObject({
    maleEmpTotal: '5', femaleEmpTotal: '7', fees: '1000', managerExist: '0', mngrName: '', mngrMobileNo: null, langId: '1',
    renewDuration: null, lsPartnershipDtlsBean: [{ partnerName: 'Ravi Joshi' }, { partnerName: 'Meena Shah' }],
    lsGumLicGodownDtlsBean: [{ godownName: 'Shed', operationFlag: 'A' }], lsGumLicConfDtlsBean: [],
    lsGumLicBusNatDtlsBean: [{ busNatCode: '1100204', busNatDesc: 'Restaurant', operationFlag: 'A' }],
  });

  await open('Renew License Registration', number);
  await expect(view.getByLabel('Establishment Name')).not.toBeEditable();
  await onward(8);
  await take('Renew for', '2');
  await expect(view.getByLabel('Fees')).toHaveValue('₹ 2,000');
  await checkScreen(page);
  await onward(1);
  await send();
  await numberOf(page, 'RSE');
  // Renewing for 2 years doubles the fee of 1,000, and the current year counts as the first: in
  // 2026 the end is 2027-12-31. If the first request had no licTxnPk, anything but null or
  // undefined passes for it.
  expect(sent('saveRenewShopsAndEstRegMobApp')).toMatchObject({
    licRegNo: number, licTxnPk: saved['licTxnPk'] ?? expect.anything(), renewDuration: '2', managerExist: '0',
    renewValidToDate: `${new Date().getFullYear() + 1}-12-31`,
    lsPartnershipDtlsBean: [{ partnerName: 'Ravi Joshi' }, { partnerName: 'Meena Shah' }],
  });

  await open('Duplicate Copy', number);
  await onward(8);
  await send();
  await numberOf(page, 'DSE');

  // Has to be set before the screen opens, because the list is asked for as it loads. Only one
  // request is refused.
  sandbox.switch({ serviceName: 'getNatureOfBusinessMobApp', mode: 'refuse', errorMsg: '', times: 1 });
  await open('Modify License Registration', number);
  await closeAlert(page, 'There is an error while processing');
  await enter({ 'Establishment Name': 'Lake Cakes' });
  await onward(6);
  // The day before the commencement on 2026-01-15 is refused; the day itself is accepted.
  await enter({ 'Modification Effective Date': '2026-01-14' });
  await closeAlert(page, 'Modification Effective Date must be less than');
  await enter({ 'Modification Effective Date': '2026-01-15' });
  await onward(2);
  await send();
  await numberOf(page, 'MSE');
  // The list of business natures did not load, yet the nature stored with the licence still has to
  // be sent.
  expect(sent('saveNewModifyShopsAndEstRegMobApp')['lsGumLicBusNatDtlsBean']).toMatchObject([{ busNatCode: '1100204' }]);

  await open('Cancel License Registration', number);
  await expect(view.getByLabel('Establishment Name')).toHaveValue('Lake Cakes');
  await onward(6);
  await enter({ 'Cancellation effective date': '2026-03-01' });
  await onward(1);
  await send();
  await numberOf(page, 'CSE');
  expect(sent('saveCancelShopsAndEstRegMobApp')).not.toHaveProperty('checklistId');
});
