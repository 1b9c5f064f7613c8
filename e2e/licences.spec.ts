/*
 * Drives the licence screens in a browser, from application through renewal, grade change and
 * duplicate to surrender, and compares what the sandbox back end received with what was typed.
 * There are two ways in: pages opened by address, and the forms reached through the menus after
 * login. Small helpers fill one address, degree or job, and the tests string them together slide
 * by slide. The sandbox records requests, can be told to fail a service once, and remembers within
 * a test what was saved, so later steps build on earlier ones and their order matters.
 */
import { Locator, Page } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, fill, form, next, nextOf, ok, openEntry, slideOf, submit } from './forms';

/** The licence of a structural engineer, grade 3. */
const NUMBER = 'BL2';

/**
 * Leaves the field before the button is pressed, so whatever runs on blur or change has had the
 * number by then. The label is a parameter because the surrender search names its field
 * differently from the other licence searches.
 */
async function search(screen: Locator, label: string, number: string): Promise<void> {
  await screen.getByLabel(label).fill(number);
  await screen.getByLabel(label).blur();
  await screen.getByRole('button', { name: 'Search' }).click();
}

/**
 * Fills the address slide in view, on the pages opened by address as well as in the forms of the
 * module. That is why the pin code label is a pattern: it accepts "Pincode" and "Pin code" in any
 * case.
 */
async function fillAddress(page: Page, screen: Locator): Promise<void> {
  await fill(screen, { 'Building/Apartment Number': '12 Lake View', 'Area Name': 'Old Town' });
  await slideOf(screen).getByLabel(/Pin ?code/i).fill('390046');
  await choose(page, 'District', 'Umrelpur', slideOf(screen));
  await choose(page, 'City', 'Kirankot', slideOf(screen));
}

/**
 * Positions count from 0 within the slide in view, so the row that the first "Add" creates has
 * position 1. The locator is looked up anew at each use and may be built before its row exists.
 */
const row = (screen: Locator, position: number) => slideOf(screen).locator('app-row-list fieldset').nth(position);

/**
 * Expects the row to exist already; for a second degree the caller presses "Add" first. The last
 * argument is read by position: degree, month, year.
 */
async function study(page: Page, screen: Locator, position: number, [degree, month, year]: string[]): Promise<void> {
  await choose(page, 'Qualification', degree, row(screen, position));
  await row(screen, position).getByLabel('Institute Name').fill('State Technical College');
  // The anchors make the month match as a whole: a bare 1 would also be found in 10, 11 and 12.
  // The spaces allow for padding around the option's text.
  await choose(page, 'Completion Month', new RegExp(`^\\s*${month}\\s*$`), row(screen, position));
  await choose(page, 'Completion Year', year, row(screen, position));
}

/**
 * The pair holds years first, then months, though the months are chosen first: ['0', '4'] is a job
 * of four months. Like a degree, a job needs its row to be there before the call.
 */
async function work(page: Page, screen: Locator, position: number, [years, months]: string[]): Promise<void> {
  await row(screen, position).getByLabel('Institute Name').fill('Town Builders');
  await choose(page, 'Months of Experience', new RegExp(`^\\s*${months}\\s*$`), row(screen, position));
  // Without the anchors, 0 would also match an option such as 10.
  await choose(page, 'Years of Experience', new RegExp(`^\\s*${years}\\s*$`), row(screen, position));
}

/**
 * For a submission that is meant to succeed: it answers the question first and then expects the
 * message of success. Tests that expect a refusal or another message press Submit themselves,
 * because the second alert would not match here.
 */
async function send(page: Page, screen: Locator): Promise<void> {
  await screen.getByRole('button', { name: 'Submit' }).click();
  await closeAlert(page, 'Do want to submit');
  await closeAlert(page, 'Request for License Registration is submitted successfully');
}

// Walks seven slides: person, two addresses, education, experience, one more, documents. The
// submission is first turned down for too little experience, then the missing jobs and a second
// degree are added on the slides concerned.
test('an engineer with two degrees and three jobs gets a licence by hand, once the experience is enough', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'buildingpermenu', 'page-buildingpermissionMenu');
  await checkScreen(page);
  await menu.getByRole('button', { name: 'Professional License' }).click();
  const kinds = page.locator('page-applylicenseMenu');
  await kinds.getByRole('button', { name: 'New License', exact: true }).click();
  const screen = page.locator('page-applylicense');
  // A locator is resolved at each use, so this one constant follows the form from slide to slide.
  const slide = slideOf(screen);
  // Hides the imported function of the same name: in this test `next` is a button to click, not a
  // call that takes the page.
  const next = nextOf(screen);

  await choose(page, 'License Type', 'Structural Engineer grade - 3', screen);
  // The year 2044 is there to bring up the alert. It has to be closed before the real date of
  // birth can be typed.
  await fill(screen, { 'First Name': 'Asha', 'Last Name': 'Verma', 'Date of Birth': '2044-04-12' });
  await expect(page.locator('ion-alert')).toBeVisible();
  await page.locator(ok).click();
  await fill(screen, { 'Date of Birth': '1988-04-12' });
  await checkScreen(page);
  await next.click();
  await fillAddress(page, screen);
  await next.click();
  await slide.getByLabel('Same as Above').check();
  // Proves that ticking the box carried the address over, down to the chosen city. The request is
  // checked for the same at the end, where the house name stands twice.
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await checkScreen(page);
  await next.click();
  // What the degree asks for is asked again when the form is sent.
  sandbox.switch({ serviceName: 'handleGetExperienceForMobileApp', mode: 'broken', times: 1 });
  // This choice uses up the one broken reply, hence the alert. The next choice, made in the same
  // row, replaces the Master with a Bachelor and gets a proper answer.
  await choose(page, 'Qualification', 'Master', row(screen, 0));
  await closeAlert(page, 'There is an error while processing');
  await study(page, screen, 0, ['Bachelor of Civil Engineering', '6', '2010']);
  await next.click();
  await work(page, screen, 0, ['0', '4']);
  await next.click();
  await next.click();
  // Nothing is attached yet, but the message expected here is the one about experience: four
  // months are less than the year asked for.
  await screen.getByRole('button', { name: 'Submit' }).click();
  // The form leads to what is not enough.
  await closeAlert(page, 'at' + 'least 1 Year (s) experience');
  // The alert has brought the form back to the experience slide, so "Add" is within reach without
  // going back. Row 0 is filled already, which leaves positions 1 and 2.
  for (const position of [1, 2]) {
    await slide.getByRole('button', { name: 'Add' }).click();
    await work(page, screen, position, ['0', '4']);
  }
  // Three jobs of four months make 0.99 and not 1, which fits 4/12 cut to 0.33 and added three
  // times. The request must carry the same figure.
  await expect(slide.getByLabel('Total Experience')).toHaveValue('0.99');
  await checkScreen(page);
  // Several buttons may answer to "Back"; the last one is meant. It leads from experience to
  // education, where the second degree gets row 1.
  await screen.getByRole('button', { name: 'Back' }).last().click();
  await slide.getByRole('button', { name: 'Add' }).click();
  await study(page, screen, 1, ['Master of Structural Engineering', '12', '2012']);
  await checkScreen(page);
  await next.click();
  await next.click();
  await next.click();
  // The added Master shows in the list of documents, so this has to be checked after the second
  // degree is in and before anything is attached.
  await expect(slide).toContainText('Post-graduation certificate');
  await attachDocuments(page, screen);
  await send(page, screen);
  // Takes the newest save request. Objects are compared only in the fields given, but lists must
  // agree in length, so the two empty objects still demand exactly three jobs.
  expect(sandbox.requests.findLast(
    (one) => one['serviceName'] === 'handleSaveLicenseRegistrationRequest')!['licenseRegistrationBean']).toMatchObject({
    applicationType: '1', licenseType: '1300094', ulbCode: '46', houseName: ['12 Lake View', '12 Lake View'],
    houseNamePresent: '12 Lake View', addressTypeId: ['ADDR006', 'ADDR006'], firmName: null, adharCardNo: null,
    totalExperience: '0.99',
    bpmLicenseQualificationDtlsBean: [{ qualification: '1309401', operationFlag: 'A' }, { qualification: '1309402' }],
    bpmLicenseExperienceDtlsBean: [{ monthsOfExperience: '4', yearsOfExperience: '0' }, {}, {}],
  });
});

// One licence goes through four applications in a row. The grade change must come before the
// duplicate, whose request is expected to hold the new grade, and the surrender must come last.
test('an engineer renews a licence by hand, moves up a grade, has it printed again and gives it up', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'buildingpermenu', 'page-buildingpermissionMenu');
  await menu.getByRole('button', { name: 'Professional License' }).click();
  const kinds = page.locator('page-applylicenseMenu');
  const screen = page.locator('page-applylicense');
  const slide = slideOf(screen);
  const next = nextOf(screen);
  // Searches the records at each call, so it has to be called after the submission it is meant to
  // check; earlier it would give the previous application.
  const sent = () => sandbox.requests.findLast(
    (one) => one['serviceName'] === 'handleSaveLicenseRegistrationRequest')!['licenseRegistrationBean'];

  // Starts from the menu of licence kinds, so the search page of the step before must be gone. It
  // returns once the form is visible, which shows that the licence was found.
  const find = async (kind: string) => {
    await kinds.getByRole('button', { name: kind }).click();
    await search(page.locator('app-licence-search'), 'License Number', NUMBER);
    await expect(screen).toBeVisible();
  };
  // After a submission, as after a refused search, the search page is in front. Waiting until it
  // has gone keeps the next click from landing while it is still closing.
  const leaveSearch = async () => {
    await page.locator('app-licence-search .page-back').click();
    await expect(page.locator('app-licence-search')).toHaveCount(0);
  };
  await find('Renew License');
  await expect(slide.getByLabel('First Name')).not.toBeEditable();
  await slide.getByLabel('Mobile Number').fill('9000000009');
  await next.click();
  // Ticks the box, types another area and unticks it again: the old area must come back. The
  // request below proves that the discarded text is not sent either.
  await slide.getByLabel('Change Address').check();
  await slide.getByLabel('Area Name').fill('New Town');
  await slide.getByLabel('Change Address').uncheck();
  await expect(slide.getByLabel('Area Name')).toHaveValue('Old Town');
  // One step was made above, so five more lead from the second slide to the seventh.
  for (let i = 0; i < 5; i++) {
    await next.click();
  }
  await checkScreen(page);
  await send(page, screen);
  expect(sent()).toMatchObject({ applicationType: '2', mobileNumber: '9000000009', areaName: ['Old Town', 'Old Town'] });
  await leaveSearch();

  // A licence that cannot be raised is tried first. The alert leaves the search page open, so it
  // has to be left before the real grade change begins.
  await kinds.getByRole('button', { name: 'Grade Change' }).click();
  await search(page.locator('app-licence-search'), 'License Number', 'BL1');
  await closeAlert(page, 'not eligible for Grade change');
  await leaveSearch();
  await find('Grade Change');
  // The licence held is of grade 3, so the list may offer the higher grades but not the present
  // one.
  await slide.getByRole('button', { name: 'License Type' }).click();
  await expect(page.locator('page-searchdd')).toContainText('grade - 1');
  await expect(page.locator('page-searchdd')).not.toContainText('grade - 3');
  await page.locator('page-searchdd .options').getByText('Structural Engineer grade - 2').click();
  // Three steps pass the person and both addresses and end at education, where the degree is
  // changed. Three more lead to the documents.
  for (let i = 0; i < 3; i++) {
    await next.click();
  }
  await choose(page, 'Qualification', 'Master', row(screen, 0));
  await next.click();
  await next.click();
  await next.click();
  await attachDocuments(page, screen);
  await send(page, screen);
  expect(sent()).toMatchObject({ applicationType: '3', licenseType: '1300093', licenseRegistrationNo: NUMBER });
  await leaveSearch();

  await find('Duplicate License');
  // In a renewal the mobile number can be changed; in a duplicate even that is locked.
  await expect(slide.getByLabel('Mobile Number')).not.toBeEditable();
  for (let i = 0; i < 6; i++) {
    await next.click();
  }
  await send(page, screen);
  // 1300093 is the type sent with the grade change above, so the duplicate shows that the raised
  // grade was stored.
  expect(sent()).toMatchObject({ applicationType: '4', licenseType: '1300093' });
  await leaveSearch();
  await kinds.locator('.page-back').click();

  await menu.getByRole('button', { name: 'Search License' }).click();
  const list = page.locator('page-searchlicense');
  await expect(list.locator('page-searchlist')).toContainText(NUMBER);
  await checkScreen(page);
  await list.locator('.page-back').click();

  await menu.getByRole('button', { name: 'Surrender License' }).click();
  const surrenderSearch = page.locator('page-surrenderlicensesearch');
  await search(surrenderSearch, 'License Registration Number', NUMBER);
  const surrender = page.locator('page-surrenderlicenseform');
  await expect(surrender.getByLabel('First Name')).not.toBeEditable();
  await nextOf(surrender).click();
  // Sends the form with its fields still empty to see the mandatory check, before the date check
  // is tried with a day too early and then with an accepted one.
  await surrender.getByRole('button', { name: 'Submit' }).click();
  await expect(page.locator('ion-toast')).toContainText('mandatory');
  await choose(page, 'Type of application', 'Surrender', surrender);
  await fill(surrender, { 'Remarks': 'Retired', 'Surrender From Date': '2020-01-01' });
  await closeAlert(page, 'Surrender From Date must be between');
  await fill(surrender, { 'Surrender From Date': '2027-02-01' });
  await checkScreen(page);
  await surrender.getByRole('button', { name: 'Submit' }).click();
  await page.locator(ok).last().click();
  await closeAlert(page, 'Surrender License successfully');
  // The search page is back with the number still typed in, so pressing Search is enough to ask
  // for the same licence and learn that it is surrendered.
  await surrenderSearch.getByRole('button', { name: 'Search' }).click();
  await expect(page.locator('ion-alert').last()).toContainText('has been surrendered');
});

// Covers replies that report success but lack content: first an empty licence on loading, then a
// save without a number. Both count once, so the second search finds the real licence.
test('a licence from old files is renewed by hand with the two proofs that they lack', async ({ page, sandbox }) => {
  const found = await openByAddress(page, sandbox, 'renewlicense', 'page-renewlicense');
  sandbox.switch({ serviceName: 'handleLoadLicenseRegistrationRequest', mode: 'reply', times: 1, reply: {
    Result: '1', licenseRegistrationBean: {}, licenseRegistrationCustomBean: {} } });
  // What the form of the tile calls the number.
  sandbox.state.find('professional', 'BL6', 'no such licence')['applicantAadharNumber'] = '234567890123';
  await search(found, 'License Number', 'BL6');
  await closeAlert(page, 'There is an error while processing');
  await found.getByRole('button', { name: 'Search' }).click();
  const screen = page.locator('page-applylicense');
  await choose(page, 'License Type', 'Architect', screen);
  // Must win over the number put into the stored licence above: the request is expected to hold
  // the typed one under both of its names.
  await fill(screen, { 'Adhaar Card Number': '999988887777' });
  for (let i = 0; i < 6; i++) {
    await nextOf(screen).click();
  }
  await attachDocuments(page, screen);
  // The server says yes, and no number.
  sandbox.switch({ serviceName: 'handleSaveLicenseRegistrationRequest', mode: 'reply', times: 1, reply: { Result: '1' } });
  // The shared `send` does not fit, because without a number in the reply the form points to My
  // Requests in place of the usual message.
  await screen.getByRole('button', { name: 'Submit' }).click();
  await closeAlert(page, 'Do want to submit');
  await closeAlert(page, 'please check My Requests');
  expect(sandbox.requests.findLast(
    (one) => one['serviceName'] === 'handleSaveLicenseRegistrationRequest')!['licenseRegistrationBean']).toMatchObject({
    applicationType: '2', licenseType: '1300090', adharCardNo: '999988887777', applicantAadharNumber: '999988887777',
    totalExperience: '4',
  });
});

// This type of licence has no education slide, so five steps lead to the documents where an
// engineer needs six. Both lists, of degrees and of jobs, must be sent empty.
test('a developer gets a licence without education, after the back end was closed once', async ({ page, sandbox }) => {
  const screen = await openByAddress(page, sandbox, 'applylicense', 'page-applylicense');
  const slide = slideOf(screen);
  await choose(page, 'License Type', 'Developer', screen);
  await fill(screen, { 'First Name': 'Ravi', 'Last Name': 'Joshi', 'Date of Birth': '1980-04-12' });
  await slide.getByLabel('Firm').check();
  await fill(screen, { 'Firm Name': 'Joshi Homes', 'Firm Pancard Number': 'ABCDE1234F', 'Firm Experience': '6' });
  await choose(page, 'Nature of Firm', 'Partnership', screen);
  await choose(page, 'Type of Engineer', 'Partner', screen);
  await checkScreen(page);
  await nextOf(screen).click();
  await fillAddress(page, screen);
  await nextOf(screen).click();
  await slide.getByLabel('Same as Above').check();
  await nextOf(screen).click();
  await expect(slide).toContainText('Total Experience');
  await nextOf(screen).click();
  await nextOf(screen).click();
  await attachDocuments(page, screen);
  sandbox.switch({ serviceName: 'handleSaveLicenseRegistrationRequest', mode: 'refuse', errorMsg: '', times: 1 });
  // The first attempt is refused, so the question is answered by hand and the error closed. The
  // form stays filled, attachments included, and `send` can simply submit it again.
  await screen.getByRole('button', { name: 'Submit' }).click();
  await page.locator(ok).last().click();
  await closeAlert(page, 'There is an error while processing');
  await send(page, screen);
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveLicenseRegistrationRequest')).toMatchObject({
    receivedFrom: '3', licenseRegistrationBean: {
      licenseType: '1300102', developerType: '1', firmName: 'Joshi Homes', bpmLicenseQualificationDtlsBean: [],
      bpmLicenseExperienceDtlsBean: [], documentAttachmentId: expect.anything(),
    },
  });
});

// The same application as by hand, but in the forms of the module, which also ask for consent to
// the terms and send some fields outside the licence bean.
test('a structural engineer gets a licence through the forms of the module', async ({ page, sandbox }) => {
  await login(page);
  const slide = () => slideOf(form(page));
  await openEntry(page, 'Building Permission', 'License Registration', /New License/);
  await choose(page, 'License Type', 'Structural Engineer grade - 3');
  await fill(form(page), { 'First Name': 'Asha', 'Last Name': 'Verma', 'Date of Birth': '1988-04-12' });
  await checkScreen(page);
  await next(page);
  await fillAddress(page, form(page));
  await next(page);
  await slide().getByLabel('Same as Above').check();
  await next(page);
  // What the degree asks for is asked again when the form is sent.
  sandbox.switch({ serviceName: 'handleGetExperienceForMobileApp', mode: 'broken', times: 1 });
  // The degree stays chosen although the lookup failed. The request must still hold a required
  // experience of 1, which can then only come from asking again.
  await choose(page, 'Qualification', 'Bachelor', slide());
  await closeAlert(page, 'There is an error while processing');
  await slide().getByLabel('Institute Name').fill('State Technical College');
  await choose(page, 'Completion Month', /^\s*6\s*$/, slide());
  await choose(page, 'Completion Year', '2010', slide());
  await next(page);
  await slide().getByLabel('Name of Institute/Organization').fill('Town Builders');
  await slide().getByLabel('Nature of Job').fill('Site engineer');
  await choose(page, 'Month of Experience', /^\s*6\s*$/, slide());
  await choose(page, 'Year of Experience', /^\s*0\s*$/, slide());
  // Six months and no years give 6/12, that is 0.5, which is below the one year asked for on
  // submission.
  await expect(slide().getByLabel('Total Experience')).toHaveValue('0.5');
  await checkScreen(page);
  await next(page);
  await next(page);
  await submit(page);
  await closeAlert(page, 'atleast 1 Year (s) experience');
  // The alert has led back to the experience slide. Only the years change, from 0 to 2, and the
  // same two steps lead to the end again.
  await choose(page, 'Year of Experience', /^\s*2\s*$/, slide());
  await next(page);
  await next(page);
  await attachDocuments(page);
  // Sent once without the tick, to see that the terms are insisted on after experience and
  // documents are in order.
  await submit(page);
  await closeAlert(page, 'Terms and conditions');
  await slide().getByRole('checkbox').check();
  await checkScreen(page);
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('Saved Successfully with application no.');
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveLicenseRegistrationRequest')).toMatchObject({
    ulbCode: '46', houseNamePermanent: '12 Lake View', cityCodePresent: '301046', checklistId: expect.anything(),
    licenseRegistrationBean: {
      applicationFor: 'ULB', authorityCode: '-1', houseNamePresent: '12 Lake View', applicationType: '1',
      bpmLicenseQualificationDtlsBean: [{ qualification: '1309401', requiredExperience: 1, qualificationType: 'G' }],
    },
  });
});

test('a licence is renewed, raised, copied and given up through the forms of the module', async ({ page, sandbox }) => {
  await login(page);
  const open = (...entries: (string | RegExp)[]) => openEntry(page, 'Building Permission', ...entries);
  const slide = () => slideOf(form(page));
  const sent = (service: string) => sandbox.requests.findLast((one) => one['serviceName'] === service)!;
  // Returns to where `open` can start again: closes the message, waits until the form has gone,
  // then shuts the menus from the top down. With two menus open the count must fall to 1 and then
  // to 0; waiting for each keeps a click from hitting a menu that is still closing.
  const closed = async () => {
    await page.locator(ok).last().click();
    await expect(page.locator('ion-alert, app-dynamic-form')).toHaveCount(0);
    const menus = page.locator('page-dynamic-menu');
    for (let left = await menus.count(); left; left--) {
      await menus.last().locator('.page-back').click();
      await expect(menus).toHaveCount(left - 1);
    }
  };

  // Ready only when the name has been filled in and the loader is gone, since typing during
  // loading could be lost or blocked.
  const find = async (...entries: (string | RegExp)[]) => {
    await open(...entries);
    await form(page).getByLabel('License Registration No').fill(NUMBER);
    await submit(page);
    await expect(form(page).getByLabel('First Name')).toHaveValue('Asha');
    await expect(page.locator('ion-loading')).toHaveCount(0);
  };
  // Needs no number of slides, as it stops where there is no Next button. The count is read at
  // once, without waiting, so the form must be drawn before the call.
  const goToEnd = async () => {
    while (await form(page).getByRole('button', { name: 'Next' }).count()) {
      await next(page);
    }
  };
  // The request is compared before the form is closed, and the way back is cleared afterwards, so
  // that the next `find` can follow directly.
  const saved = async (bean: Record<string, unknown>) => {
    await submit(page);
    await expect(page.locator('ion-alert').last()).toContainText('Saved Successfully with application no.');
    expect(sent('handleSaveLicenseRegistrationRequest')['licenseRegistrationBean']).toMatchObject(bean);
    await closed();
  };
  await find('License Registration', /Renew License/);
  await expect(form(page).getByLabel('First Name')).not.toBeEditable();
  await form(page).getByLabel('Mobile').fill('9000000009');
  await next(page);
  await slide().getByLabel('Change Address').check();
  await slide().getByLabel('Area Name').fill('New Town');
  await slide().getByLabel('Change Address').uncheck();
  await expect(slide().getByLabel('Area Name')).toHaveValue('Old Town');
  await goToEnd();
  // A renewal does not ask for the degree's certificate again, and nothing is attached before it
  // is sent.
  await expect(slide()).not.toContainText('Graduation certificate');
  await slide().getByRole('checkbox').check();
  await saved({ applicationType: '2', licenseRegistrationNo: NUMBER, mobileNumber: '9000000009', areaNamePresent: 'Old Town' });

  await find('License Registration', /Grade Change/);
  await slide().getByRole('button', { name: 'License Type' }).click();
  await expect(page.locator('page-searchdd')).toContainText('grade - 1');
  await expect(page.locator('page-searchdd')).not.toContainText(/grade - 3|Architect/);
  await page.locator('page-searchdd .options').getByText('Structural Engineer grade - 2').click();
  for (let i = 0; i < 3; i++) {
    await next(page);
  }
  await choose(page, 'Qualification', 'Master', slide());
  await goToEnd();
  await attachDocuments(page);
  await slide().getByRole('checkbox').check();
  await saved({ applicationType: '3', licenseType: '1300093' });

  await find('License Registration', /Duplicate License/);
  await goToEnd();
  await slide().getByRole('checkbox').check();
  await saved({ applicationType: '4', isModified: '0' });

  await find('Surrender License');
  await next(page);
  await choose(page, 'Type of Application', 'Surrender', slide());
  await slide().getByLabel('Remark').fill('Retired');
  await slide().getByLabel('Cancellation Date').fill('2020-01-01');
  // The alert comes as soon as the date is filled in, before any submission. The pattern checks
  // that the limits are shown as day, month and year.
  await closeAlert(page, /must be between \d\d\/\d\d\/\d{4}/);
  await slide().getByLabel('Cancellation Date').fill('2027-02-01');
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText(NUMBER);
  // A surrender goes to a service of its own, so `saved`, which looks at registrations, cannot be
  // used for it.
  expect(sent('handleSaveLicenseCancellation')['licenseRegistrationBean']).toMatchObject({ cancellationType: 'surrender' });
});

// The number is first looked for under the municipality, code 46, and refused. With the authority
// chosen, the same number is found under code 93, and the renewal must keep that code to the end.
test('a licence of a development authority is asked for in its name, also after a refusal', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Building Permission', 'License Registration', /Renew License/);
  const asked = () => sandbox.requests.findLast((one) => one['serviceName'] === 'handleLoadLicenseRegistrationRequest')!;
  await form(page).getByLabel('License Registration No').fill('BL7');
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('No licence has this number');
  expect(asked()).toMatchObject({ ulbCode: '46', licenseRegistrationBean: { ulbCode: '46', authorityCode: '-1' } });
  await page.locator(ok).last().click();
  await form(page).getByLabel('Urban Development Authority').check();
  // The number is still in its field, but no authority is chosen yet, so this submission must stop
  // at the mandatory check.
  await submit(page);
  await expect(page.locator('ion-toast').last()).toContainText('mandatory');
  await choose(page, 'Urban Development Authority', 'Capital Region');
  await submit(page);
  await expect(form(page).getByLabel('First Name')).toHaveValue('Asha');
  // The code of the authority's body has to change in both places, around the bean and in it, and
  // the -1 that stood for no authority must be replaced.
  expect(asked()).toMatchObject({ ulbCode: '93', licenseRegistrationBean: { ulbCode: '93', authorityCode: '1303801' } });
  while (await form(page).getByRole('button', { name: 'Next' }).count()) {
    await next(page);
  }
  await slideOf(form(page)).getByRole('checkbox').check();
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('Saved Successfully');
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveLicenseRegistrationRequest')).toMatchObject({
    ulbCode: '93', licenseRegistrationBean: { applicationFor: 'AUTHORITY', authorityCode: '1303801', applicationType: '2' },
  });
});
