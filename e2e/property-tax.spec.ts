/*
 * Takes requests and complaints about property tax through their slides, by hand-written pages and
 * by a dynamic form, and compares what reaches the sandbox as `processPTaxRequest`. `Wizard` wraps
 * the screen of either kind and works on the slide in view, so the tests read alike. In the
 * recorded `paramMap` the values are lists, and rows that can be added are encoded texts, which
 * `decoded` opens. The last test stays with the menu: it links a property and sees its dues
 * appear.
 */
import { Locator, Page } from '@playwright/test';
import { Sandbox } from '../sandbox/server';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, form as dynamicForm, ok } from './forms';

/** Rows arrive as texts that were encoded twice. */
const decoded = (texts: string[]) => texts.map((text) => JSON.parse(JSON.parse(text)));
/**
 * The exclamation mark only quiets TypeScript. As long as nothing was sent the result is
 * undefined, and the complaint test checks exactly that.
 */
const sent = (sandbox: Sandbox) => sandbox.requests.findLast((one) => one['serviceName'] === 'processPTaxRequest')!;

/** The slide in view of a form, and the ways through it. */
class Wizard {
  readonly slide: Locator;

  constructor(readonly page: Page, readonly screen: Locator) {
    // Resolved at each use, so it moves along with Next, and fields with the same label on hidden
    // slides don't match.
    this.slide = screen.locator('section.slide:not([hidden])');
  }

  /**
   * Part of a label is enough, in either case. Several fields can therefore match, and then the
   * caller has to pick one with `first()` or `last()`.
   */
  field(label: string): Locator {
    return this.slide.getByLabel(label, { exact: false });
  }

  choose(label: string, option: string): Promise<void> {
    // This calls the imported helper, not the method itself, and limits it to the slide in view.
    return choose(this.page, label, option, this.slide);
  }

  tap(name: string): Promise<void> {
    // The exact name keeps out buttons that merely contain the word. The whole screen is searched,
    // not just the slide.
    return this.screen.getByRole('button', { name, exact: true }).click();
  }

  async applicant(): Promise<void> {
    await this.field('First Name').fill('Asha');
    await this.field('Last Name').fill('Verma');
    await this.field('Mobile Number').fill('9000000001');
  }

  /** One document of a list that asks for any one. */
  async prove(title: string): Promise<void> {
    const list = this.slide.locator('page-checklist', { has: this.page.getByRole('heading', { name: title, exact: true }) });
    await list.locator('.upload').first().click();
    // Waiting has to begin before the tap that opens the chooser, or the event could be missed. It
    // isn't awaited yet, because the chooser appears only after that tap.
    const chooser = this.page.waitForEvent('filechooser');
    await this.page.locator('ion-action-sheet button').nth(1).click();
    await (await chooser).setFiles({ name: 'proof.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
    // The sheet must be gone before the next document is added, as it would cover the buttons.
    await expect(this.page.locator('ion-action-sheet')).toHaveCount(0);
  }

  /** Forms of the local database ask once more. */
  async submit(): Promise<void> {
    await this.tap('Submit');
    await this.page.locator(ok).last().click();
  }
}

test('a family asks by hand to be entered as the owners of a property that it bought', async ({ page, sandbox }) => {
  const screen = await openByAddress(page, sandbox, 'requestregistration', 'page-requestregistration');
  const form = new Wizard(page, screen);
  await form.choose('Request Category', "Change of owner's name");
  await form.field('Remarks').fill('Bought in May');
  await form.field('Tenement Number').first().fill('4600103');
  // Leaving the field looks the property up in the register. The ward is filled by the answer, so
  // the check below waits until it shows neither a prompt nor a dash.
  await form.field('Tenement Number').first().blur();
  await expect(form.slide.getByRole('button', { name: 'Ward' })).not.toContainText(/Select|–/);
  await form.field('Owner Name').fill('Asha Verma');
  // The row has a name but no mobile number yet, so a second row is refused until the first is
  // complete.
  await form.slide.getByRole('button', { name: 'Add' }).click();
  await expect(page.locator('ion-toast')).toContainText('add owner details first');
  await form.field('Mobile Number').fill('9000000001');
  await form.slide.getByRole('button', { name: 'Add' }).click();
  // Both rows have the same labels; the new one is the last.
  await form.field('Owner Name').last().fill('Mohan Verma');
  await form.field('Mobile Number').last().fill('9000000004');
  await checkScreen(page);
  await form.tap('Next');
  await form.applicant();
  await form.tap('Next');
  // Nobody may type these signs, but the register writes them.
  await expect(form.field('Postal Apartment')).toHaveValue("Sharma's, Plot #12/A");
  await expect(form.slide.getByRole('button', { name: 'Postal City' })).toBeDisabled();
  await form.tap('Next');
  await expect(form.slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await form.tap('Next');
  await form.tap('Next');
  // Tapped before there are documents, to see that the message names the list that is missing. The
  // form stays open for them.
  await form.tap('Submit');
  await expect(page.locator('ion-toast')).toContainText('Proof of Identity');
  await form.prove('Proof of Identity');
  await form.prove('Date of Birth');
  await attachDocuments(page, screen);
  await form.tap('Submit');
  await expect(page.locator('ion-alert').last()).toContainText('register number is PT');
  const { paramMap, ...envelope } = sent(sandbox);
  expect(envelope).toMatchObject({ elementCode: '1400016', refNo: '4600103', ulbCode: '46' });
  // Single values arrive as lists of one. The lists that belong to other kinds of request are
  // empty here.
  expect(paramMap).toMatchObject({
    ocuprIdntfr: [1], requestCategoryName: ["Change of owner's name"], zone: ['46002'], ward: ['460021'], city: ['301046'],
    postalApartmentorBuildingnumberorShopnumber: ["Sharma's, Plot #12/A"],
    occupierDetailsMultipleAdd: [], splitOrJoinProperty: [], occupierDetailsCorrection: [],
    ownerDetailsCorrectionForInheritance: [expect.any(String)],
  });
  // A row is keyed by its own position, so the second one is found under 1 and not under 0. Their
  // order is the order in which they were added.
  expect(decoded(paramMap['ownerDetailsMultipleAdd'])).toMatchObject([
    { 0: { ownerName: 'Asha Verma', mobileNo: '9000000001', ownrIdntfr: 0, countryCode: null } },
    { 1: { ownerName: 'Mohan Verma', mobileNo: '9000000004' } },
  ]);
});

test('a shopkeeper complains by hand about a wrong assessment, though the network drops documents', async ({
  page, sandbox,
}) => {
  const screen = await openByAddress(page, sandbox, 'complaintregistration', 'page-complaintregistration');
  const form = new Wizard(page, screen);
  await form.field('Tenement Number').first().fill('4600102');
  await form.choose('Complaint Category', 'Wrong assessment');
  await expect(form.slide.getByRole('button', { name: 'Ward' })).not.toContainText(/Select|–/);
  await form.slide.getByLabel('All Years').check();
  await form.field('Remarks').fill('The shop is smaller');
  await checkScreen(page);
  await form.tap('Next');
  await form.applicant();
  await form.tap('Next');
  await expect(form.field('Postal Apartment')).toHaveValue('Shop 4');
  // What the register knows about the postal address can be read but not edited.
  await expect(form.field('Postal Apartment')).not.toBeEditable();
  await form.tap('Next');
  await form.prove('Proof of Identity');
  await form.prove('Date of Birth');
  await attachDocuments(page, screen);
  // Each pass of a list asks twice, and the first list fails once and three times again.
  sandbox.switch({ serviceName: 'SAVE_MOBILE_CHECKLIST', mode: 'refuse', times: 8 });
  await form.tap('Submit');
  await expect(page.locator('ion-alert')).toContainText('Please Try after sometime');
  await page.locator(ok).click();
  // The complaint itself may not go out while its documents aren't stored.
  expect(sent(sandbox)).toBeUndefined();
  sandbox.switch({ serviceName: 'processPTaxRequest', mode: 'refuse', errorMsg: '', times: 1 });
  await form.tap('Submit');
  await expect(page.locator('ion-alert').last()).toContainText('error while processing');
  await page.locator(ok).last().click();
  // After both failures the form still holds its fields and documents, so tapping Submit again is
  // enough.
  await form.tap('Submit');
  await expect(page.locator('ion-alert').last()).toContainText('register number is PT');
  expect(sent(sandbox)['paramMap']).toMatchObject({
    complaintCategory: ['140211046'], selectTheYearonWhichYouwanttoCorrect: ['140235431'], postalArea: ['Old Town'],
    postalAddress: [1], complaints: [expect.any(String)], complaintsForVacantProperty: [],
  });
});

test('a builder finds the form for a new property by the search, and names who owns and who uses it', async ({
  page, sandbox,
}) => {
  await login(page);
  await page.locator('page-dynamic-home').getByRole('button', { name: 'Search' }).click();
  await page.locator('page-search').getByText('Property Tax - Request Registration').click();
  const form = new Wizard(page, dynamicForm(page));
  await form.choose('Request Category', 'Assessment of a new property');
  await form.field('Remarks').fill('Built this year');
  // A new property has no number yet, so NA is entered by itself. With nothing to look up, zone
  // and ward are chosen by hand.
  await expect(form.field('Tenement Number').first()).toHaveValue('NA');
  await form.choose('Zone', 'West Zone');
  await form.choose('Ward', 'Ward 3');
  await form.field('Occupier Name').fill('Ravi Joshi');
  await form.field('Occupier Mobile No').fill('9000000003');
  await form.field('Owner Name').fill('Asha Verma');
  await form.field('Mobile Number').fill('9000000001');
  await checkScreen(page);
  await form.tap('Next');
  await form.field('Last Name').fill('Verma');
  await form.tap('Next');
  await form.field('Postal Apartment').fill('12 Lake View');
  await form.field('Postal Area').fill('Old Town');
  await form.field('Postal Pin').fill('390046');
  await form.tap('Next');
  // The tick takes the postal address over for the property: the area Old Town in the request was
  // typed only on the postal slide.
  await form.field('Is Property address same').check();
  await form.tap('Next');
  await form.choose('Property Type', 'Residential');
  await form.tap('Next');
  await form.submit();
  await expect(page.locator('ion-toast')).toContainText('Proof of Identity');
  // The view stays there when all that covered the form has gone.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(form.slide.getByText('Aadhaar card').first()).toBeInViewport();
  await form.prove('Proof of Identity');
  await form.prove('Date of Birth');
  await attachDocuments(page, form.screen);
  await form.submit();
  await expect(page.locator('ion-alert').last()).toContainText('PT');
  const { paramMap } = sent(sandbox);
  expect(paramMap).toMatchObject({
    tenementNumber: ['NA'], area: ['Old Town'], city: ['301046'], newPropertyAssessment: [expect.any(String)],
  });
  // One row each: the person who uses the property and the one who owns it go in separate lists
  // and aren't mixed up.
  expect(decoded(paramMap['occupierDetailsMultipleAdd'])).toMatchObject([{ 0: { occupierName: 'Ravi Joshi' } }]);
  expect(decoded(paramMap['ownerDetailsMultipleAdd'])).toMatchObject([{ 0: { ownerName: 'Asha Verma' } }]);
});

test('the tile of property tax leads to linking a property, to quick pay and to its dues', async ({ page }) => {
  await login(page);
  await page.locator('page-dynamic-home').getByRole('button', { name: 'Property Tax' }).click();
  const menu = page.locator('page-propertytaxmenu');
  await checkScreen(page);
  await menu.getByRole('button', { name: 'Quick Pay' }).click();
  await expect(page.locator('page-quickpay')).toContainText('Property Tax Payment');
  await page.locator('page-quickpay .page-back').click();
  await menu.getByRole('button', { name: 'Linked Property Payment' }).click();
  // Before anything is linked the payment page says so; the same button is tapped again at the
  // end.
  await expect(page.getByRole('status')).toContainText('Nothing is due on the properties that you have linked');
  await page.locator('page-propertytaxpayment .page-back').click();
  await menu.getByRole('button', { name: 'Link Your Property' }).click();
  const link = page.locator('page-linkdelink');
  await expect(link.getByRole('button', { name: 'Application Name' })).toContainText('Property Tax Payment');
  await link.locator('input[formcontrolname=regNo]').fill('4600101');
  await link.locator('button[type=submit]').click();
  // Confirming the message also closes the linking page, which leads back to the menu.
  await page.locator(ok).click();
  await expect(link).toHaveCount(0);
  // The dues must be asked for anew: the page that had nothing to show now lists the property
  // linked a moment ago.
  await menu.getByRole('button', { name: 'Linked Property Payment' }).click();
  await expect(page.locator('article')).toContainText('₹ 1,840');
});
