/*
 * Takes the building forms through whole applications: the building use certificate, the progress
 * report and the requests for plans. Each test opens a form from the menu, the tile or an address,
 * goes from slide to slide with the helpers from `forms`, and reads the last matching entry of
 * `sandbox.requests` to see what was sent. Failures are switched on just before the step that
 * meets them, mostly for one request, so that the same step can be repeated and must then succeed.
 * Locators go through `slideOf`, since the slides of one form share labels.
 */
import { Locator, Page } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import {
  attachDocuments, choose, fill, form, next as goOn, nextOf, ok, openEntry, pass, slideOf, submit as send,
} from './forms';

/**
 * Logs in and takes the way over the tile and the menu. Pages that were left stay in the document
 * with the class `ion-page-hidden`, so the locator it gives leaves those out.
 */
async function openFromMenu(page: Page, name: string, element: string): Promise<Locator> {
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Building Permission' }).click();
  await page.locator('page-dynamic-menu').getByRole('button', { name }).click();
  const screen = page.locator(`${element}:not(.ion-page-hidden)`);
  await expect(screen).toBeVisible();
  return screen;
}

/**
 * Presses the form's own button and agrees to the question that follows. It doesn't wait for the
 * server's answer: the caller checks the next alert, with `last` because the question may still be
 * closing.
 */
async function submit(page: Page, screen: Locator): Promise<void> {
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect(page.locator('ion-alert')).toContainText('Do want to submit');
  await page.locator(ok).last().click();
}

// Nearly everything comes from the permission `BPL1`. The test types what is missing and meets an
// unknown letter, a lost answer, an unknown licence and two refusals on the way.
test('the owner of a permitted building confirms what is known of it and gets a number', async ({ page, sandbox }) => {
  const screen = await openFromMenu(page, 'Apply for Building Use Certificate', 'app-apply-building');
  const letter = screen.getByLabel('Building Permission letter Number');
  await letter.fill('BPL9');
  await nextOf(screen).click();
  await expect(page.locator('ion-alert')).toContainText('No building permission has this letter number');
  await page.locator(ok).click();
  // An unknown number is cleared away, unlike one whose answer was lost: below, `BPL1` isn't typed
  // a second time before going on.
  await expect(letter).toHaveValue('');
  await checkScreen(page);

  // A lost answer is asked for again.
  sandbox.switch({ serviceName: 'handleLoadUseCertificate', mode: 'broken', times: 1 });
  await letter.fill('BPL1');
  await nextOf(screen).click();
  await expect(page.locator('ion-alert')).toContainText('There is an error while processing');
  await page.locator(ok).click();
  await pass(screen, 'Plot Details');
  await expect(slideOf(screen).getByLabel('TP Scheme Name')).toHaveValue('Old Town TP scheme');
  await expect(slideOf(screen).getByLabel('TP Scheme Name')).not.toBeEditable();
  await expect(slideOf(screen).getByRole('button', { name: 'Administrative Ward' })).toContainText('Ward');
  // The project name is open for typing although the scheme beside it is not. It arrives in the
  // request as `societyName`.
  await fill(screen, { 'Project Name': 'Orchard' });
  await checkScreen(page);
  await pass(screen, 'Owner Details');
  await expect(slideOf(screen).getByRole('button', { name: 'Village' })).toContainText('Amba');
  await pass(screen, 'Other Details', 'Professional Details');
  // The licence is looked up on the way to the next slide. An unknown one holds the citizen here,
  // and the holder's name for `BL5` appears in the request at the end.
  await fill(screen, { 'Fire Protection Consultant\'s License Number': 'BL9' });
  await nextOf(screen).click();
  await expect(page.locator('ion-alert')).toContainText('Entered License number BL9 is invalid');
  await page.locator(ok).click();
  await fill(screen, { 'Fire Protection Consultant\'s License Number': 'BL5' });
  await pass(screen, 'Proposed', 'Floor Number', 'BUC Details');
  await expect(nextOf(screen)).toHaveAttribute('aria-disabled', 'true');
  // Anchored at both ends, so that a longer label containing these words isn't taken for the fee.
  // The star of a required field may follow.
  const fee = slideOf(screen).getByLabel(/^BUC Scrutiny Fee( \*)?$/);
  await slideOf(screen).getByLabel('Mango').check();
  await expect(fee).toHaveValue('₹ 5,205');
  // The fee for one block is 5,205. When the fee for both is refused, the field must become empty,
  // for the old amount would be wrong for two blocks.
  sandbox.switch({ serviceName: 'handleCalculateBuildingUseScrutinyAmt', mode: 'refuse', errorMsg: 'Closed', times: 1 });
  await slideOf(screen).getByLabel('Neem').check();
  await expect(page.locator('ion-alert')).toContainText('Closed');
  await page.locator(ok).click();
  await expect(fee).toHaveValue('');
  // Taking the block out and in again asks anew. The fee for both is 7,305, so the second block
  // adds 2,100; the request carries the figure without sign or comma.
  await slideOf(screen).getByLabel('Neem').uncheck();
  await slideOf(screen).getByLabel('Neem').check();
  await expect(fee).toHaveValue('₹ 7,305');
  await checkScreen(page);
  await nextOf(screen).click();
  // With a document missing, the alert names it in place of the question whether to submit. That
  // is why the button is pressed directly here and not through `submit`.
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect(page.locator('ion-alert')).toContainText('Form 12');
  await page.locator(ok).click();
  await attachDocuments(page, screen);
  // A refusal without words of its own must still say something, so the app's general message is
  // expected. The form stays open with its content and is submitted again.
  sandbox.switch({ serviceName: 'handleSaveUseCertificateForMobileApp', mode: 'refuse', errorMsg: '', times: 1 });
  await submit(page, screen);
  await expect(page.locator('ion-alert').last()).toContainText('There is an error while processing');
  await page.locator(ok).last().click();
  await submit(page, screen);
  await expect(page.locator('ion-alert').last()).toContainText('application no. BU');
  await expect(screen).toHaveCount(0);
  // The refused attempt was recorded too, and `findLast` takes the one after it. The list of
  // floors must have exactly three entries; an empty object matches any floor, so only the first
  // one's block is compared.
  const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveUseCertificateForMobileApp')!;
  expect(sent).toMatchObject({ ulbCode: '46', receivedFrom: '3', useCertificateBean: {
    rajachithhiNumber: 'BPL1', applicationNumber: 'BPA20250001', ownerCity: '301999', ownerVillage: '30199901',
    societyName: 'Orchard', fireProtConsultantName: 'Asha Mohan Verma', blockNames: ['Mango', 'Neem'],
    totalAreaResidentialUnits: '490.5', totalBucScrutinyAmt: '7305', bpmBuildFloorDtlsTxnBean: [{ blockName: 'Mango' }, {}, {}],
  } });
  expect(sent['useCertificateBean'].checklistId).toBeTruthy();
});

// Nothing is known of this building, so plot, owner, blocks and floors are all typed, and the sums
// over the floors are the app's own.
test('the owner of a building that an authority permitted elsewhere types its blocks and floors', async ({ page, sandbox }) => {
  const screen = await openByAddress(page, sandbox, 'applybuildingusepermission', 'app-apply-building');
  const letter = screen.getByLabel('Building Permission letter Number');
  await screen.getByLabel('Urban Development Authority').check();
  await screen.getByLabel('No', { exact: true }).check();
  await letter.fill('old 12');
  // Leaving the field starts the search, which needs to know the authority. After the alert the
  // authority is chosen and the number typed again.
  await letter.blur();
  await expect(page.locator('ion-alert')).toContainText('Please select Authority first');
  await page.locator(ok).click();
  await choose(page, 'Urban Development Authority', 'Capital Region', screen);
  await letter.fill('old 12');
  // The sign of waiting comes while the finger is still on the button: the tap counts all the same.
  sandbox.switch({ serviceName: 'handleLoadUseCertificate', mode: 'slow', ms: 1000, times: 1 });
  // The button is held for 300 ms while the answer takes 1000 ms, so the finger lifts in the
  // middle of the wait.
  await nextOf(screen).click({ delay: 300 });
  await expect(slideOf(screen).getByRole('heading', { name: 'Plot Details' })).toBeVisible();
  // A leap day shows how the year is counted: 2025 has no 29 February, and the end must be 28
  // February, not 1 March.
  await fill(screen, { 'valid from date': '2024-02-29' });
  await expect(slideOf(screen).getByLabel('Valid till date')).toHaveValue('2025-02-28');
  // The zone comes before the ward, because the wards are asked for by zone.
  await choose(page, 'Administrative Zone', 'Zone', slideOf(screen));
  await choose(page, 'Administrative Ward', 'Ward', slideOf(screen));
  await choose(page, 'Type of application', 'New building', slideOf(screen));
  await choose(page, 'Type of Area', 'Final TP', slideOf(screen));
  // A held slide tells what it lacks.
  await nextOf(screen).click({ force: true });
  await expect(slideOf(screen).getByText('TP Scheme Name/ Non TP Scheme Name is required')).toBeVisible();
  await fill(screen, {
    'TP Scheme Name': 'Hill', 'TP Scheme Number': '4', 'Revenue Survey No.': '7/1', 'City Survey No.': '9',
  });
  // What was typed stays when the number of the letter is put right.
  await screen.getByRole('button', { name: 'Back' }).last().click();
  // None of the plot fields is filled again after this, so reaching the owner's slide proves that
  // they were kept.
  await letter.fill('old 13');
  await pass(screen, 'Plot Details', 'Owner Details');

  await choose(page, 'Type of Ownership', 'Private person', slideOf(screen));
  await fill(screen, {
    'Owner Name': 'Asha Verma', 'Building/Appartment Number': '3 Hill View', 'Area Name': 'Hill', Pincode: '390046',
    'Mobile No': '9000000001', Email: 'asha@example.com',
  });
  // The country decides what is required. For Nepal five figures and no state, district or city
  // are enough to go on.
  await choose(page, 'Country', 'Nepal', slideOf(screen));
  await fill(screen, { Pincode: '44600' });
  await expect(nextOf(screen)).toBeEnabled();
  // Back in India the same entries no longer do: Next is held until six figures and the places
  // down to the village are given.
  await choose(page, 'Country', 'India', slideOf(screen));
  await expect(nextOf(screen)).toBeDisabled();
  await fill(screen, { Pincode: '390046' });
  await choose(page, 'State', 'Vandara', slideOf(screen));
  await choose(page, 'District', 'Umrelpur', slideOf(screen));
  await choose(page, 'City', 'Kirankot', slideOf(screen));
  await choose(page, 'Village', 'Bela', slideOf(screen));
  await pass(screen, 'Other Details', 'Professional Details');
  await fill(screen, { 'Architect\'s /Engineer\'s License Number': 'BL6' });
  await slideOf(screen).getByLabel('Architect\'s /Engineer\'s License Number').blur();
  await expect(slideOf(screen).getByLabel('Architect/Engineer\'s Name')).toHaveValue('Asha Mohan Verma');
  await pass(screen, 'Proposed');
  await fill(screen, { 'Proposed Height': '9.5', 'No. of Blocks': '2' });
  await choose(page, 'Land Sub Use', 'Homes', slideOf(screen));
  const add = slideOf(screen).getByRole('button', { name: 'Add' });
  // The second A is a duplicate and must be refused, so three attempts leave two rows, as many as
  // the number of blocks typed above.
  for (const name of ['A', 'A', 'B']) {
    await fill(screen, { 'Building / Block Name': name, 'Number of Floors': '1', 'Building / Block Height': '9.5' });
    await add.click();
    // A block that was added leaves the name field empty. A name still standing there means a
    // refusal, which has an alert to close; the next round then types over it.
    if (await slideOf(screen).getByLabel('Building / Block Name').inputValue()) {
      await expect(page.locator('ion-alert')).toContainText('There is a block with this name already');
      await page.locator(ok).click();
    }
  }
  await expect(slideOf(screen).locator('app-row-cards .row')).toHaveCount(2);
  await checkScreen(page);
  await pass(screen, 'Floor Number');
  // Fills one floor but doesn't add it, so that a caller can also leave it unadded. `areas` holds
  // the residential area first and the other one second. The block's name is matched as a whole,
  // since a single letter occurs in many words.
  const typeFloor = async (block: string, floor: string, areas: string[]) => {
    await choose(page, 'Floor Number', floor, slideOf(screen));
    await choose(page, 'Building / Block Name', new RegExp(`^\\s*${block}\\s*$`), slideOf(screen));
    await fill(screen, {
      'Number of Residential Units': '1', 'Area of Residential Unit': areas[0], 'Number of Non Residential Units': '0',
      'Area of Non - Residential Unit': areas[1],
    });
  };
  await typeFloor('A', 'Ground floor', ['0.1', '0']);
  await add.click();
  await typeFloor('A', 'First floor', ['0.2', '5']);
  await add.click();
  // The sum runs over both kinds of area on both floors: 0.1 + 0 + 0.2 + 5 = 5.3.
  await expect(slideOf(screen).getByLabel('Total Built Up Area')).toHaveValue('5.3');
  await checkScreen(page);
  // What was typed and not added is no less a floor.
  await typeFloor('B', 'Ground floor', ['80', '']);
  // Next treats the typed floor as if it had been added, and so checks it in the same way: the
  // empty area is named, and a zero has to be typed.
  await nextOf(screen).click();
  await expect(page.locator('ion-toast').last()).toContainText('Area of Non - Residential Unit');
  await fill(screen, { 'Area of Non - Residential Unit': '0' });
  await pass(screen, 'BUC Details');
  await slideOf(screen).getByLabel('A', { exact: true }).check();
  // Only the residential areas of block A count: 0.1 + 0.2, without the 80 of block B. Plain
  // addition in JavaScript gives 0.30000000000000004, so the sum has to be rounded.
  await expect(slideOf(screen).getByLabel('Total Area of Residential')).toHaveValue('0.3');
  // Another floor makes another fee.
  await screen.getByRole('button', { name: 'Back' }).last().click();
  // The floor of block B is in the list although Add was never pressed for it: 5.3 + 80 = 85.3.
  await expect(slideOf(screen).getByLabel('Total Built Up Area')).toHaveValue('85.3');
  // Removes the second floor of block A with its 0.2 and 5. The choice of blocks must be undone as
  // well, because its areas and fee belonged to the old floors; chosen again, block A has 0.1
  // left.
  await slideOf(screen).getByRole('button', { name: 'REMOVE 2' }).click();
  await pass(screen, 'BUC Details');
  await expect(slideOf(screen).getByLabel('A', { exact: true })).not.toBeChecked();
  await slideOf(screen).getByLabel('A', { exact: true }).check();
  await expect(slideOf(screen).getByLabel('Total Area of Residential')).toHaveValue('0.1');
  await nextOf(screen).click();
  await expect(slideOf(screen)).toContainText('Form 12');
  await attachDocuments(page, screen);
  await submit(page, screen);
  await expect(page.locator('ion-alert').last()).toContainText('application no. BU');
  // Gives the municipality code of the last request to a service, and fails if there was none. The
  // searches go out under 201, the chosen authority's code, while the fee, the checklist and the
  // application itself do not.
  const ulbOf = (serviceName: string) => sandbox.requests.findLast((one) => one['serviceName'] === serviceName)!['ulbCode'];
  expect(['handleLoadUseCertificate', 'getWardListByZoneForMobileApp', 'handleGetErNameFromLicense'].map(ulbOf))
    .toEqual(['201', '201', '201']);
  expect(['handleCalculateBuildingUseScrutinyAmt', 'SAVE_MOBILE_CHECKLIST', 'handleSaveUseCertificateForMobileApp']
    .map(ulbOf)).toEqual(['', '', '']);
});

test('a builder reports a finished stage with photographs', async ({ page, sandbox }) => {
  // The zones are asked for again where they are chosen.
  sandbox.switch({ serviceName: 'handleGetZoneForUlb', mode: 'broken', times: 1 });
  const screen = await openFromMenu(page, 'Apply for Building Progress Entry', 'app-apply-building-progress');
  await fill(screen, { 'Building Permission letter Number': 'BPL1' });
  await checkScreen(page);
  await pass(screen, 'Building Details');
  await expect(slideOf(screen).getByLabel('Owner Name')).toHaveValue('Asha Verma');
  await expect(slideOf(screen).getByLabel('Owner Name')).not.toBeEditable();
  await pass(screen, 'Plot Details');
  // The request for the zones failed when the form opened, so a name here shows that they were
  // fetched again.
  await expect(slideOf(screen).getByRole('button', { name: 'Administrative Zone' })).toContainText('East Zone');
  await expect(slideOf(screen).getByRole('button', { name: 'Administrative Ward' })).toContainText('Ward');
  // Ticking this makes the completion date required, and Next is held until it is there.
  await slideOf(screen).getByLabel('Is Building Complete?').check();
  await expect(nextOf(screen)).toHaveAttribute('aria-disabled', 'true');
  await fill(screen, { 'Building Completion Date': '2026-12-01' });
  await checkScreen(page);
  await pass(screen, 'Building Progress Entry');
  await slideOf(screen).getByLabel('Neem').check();
  await choose(page, 'Stage', 'Ground floor', slideOf(screen));
  await fill(screen, { 'Stage Completed on': '2026-11-20' });
  await checkScreen(page);
  await pass(screen, 'Professional Details');
  // The search for the engineer's name fails once. The licence stays in its field, and going on a
  // second time repeats the search; the name is then in the request.
  sandbox.switch({ serviceName: 'handleGetErNameFromLicense', mode: 'broken', times: 1 });
  await fill(screen, { 'Structural Engineer\'s License Number': 'BL2' });
  await nextOf(screen).click();
  await expect(page.locator('ion-alert')).toContainText('There is an error while processing');
  await page.locator(ok).click();
  await pass(screen, 'Attachments');
  // Both required attachments are missing, and the alert names them together instead of stopping
  // at the first.
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect(page.locator('ion-alert')).toContainText('Form 11,Site Photographs');
  await page.locator(ok).click();
  for (const section of [0, 1]) {
    await slideOf(screen).locator('.upload').nth(section).click();
    // The wait for the file chooser begins before the tap that opens it, or the event could pass
    // unseen. Both sections get a file of the same name, so the count goes from one to two.
    const chooser = page.waitForEvent('filechooser');
    await page.locator('ion-action-sheet button').nth(1).click();
    await (await chooser).setFiles({ name: 'site.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
    await expect(slideOf(screen).getByText('site.pdf')).toHaveCount(section + 1);
  }
  await checkScreen(page);
  await submit(page, screen);
  await expect(page.locator('ion-alert').last()).toContainText('application no. BG');
  await expect(screen).toHaveCount(0);
  const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'saveProgressEntryForMobileApp')!;
  const { progressForm11Attachment, sitePhotographs, otherAttachment } = sent['buildingProgressEntryBean'];
  expect(sent['buildingProgressEntryBean']).toMatchObject({
    applicationNumber: 'BPL1', nameOfBlock: 'Neem', stage: '1303702', isBuildingComplete: 'Y', nameOfSeor: 'Asha Mohan Verma',
  });
  // Two files with the same name and content must still arrive as two different attachments. The
  // third section got none and must be absent from the request.
  expect([!!progressForm11Attachment, progressForm11Attachment !== sitePhotographs, otherAttachment])
    .toEqual([true, true, undefined]);
});

// Sends the same form twice from one menu, first as a professional and then as a citizen, to see
// that each request carries its own kind of applicant.
test('a professional and a citizen ask for plans of a plot by hand', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'buildingpermenu', 'page-buildingpermissionMenu');
  const screen = page.locator('page-buildingplan');
  // Goes from the applicant's slide over the plot to the slide after it. Both applicants need the
  // same plot, so only what comes before and after differs.
  const locate = async () => {
    await nextOf(screen).click();
    await choose(page, 'Zone', 'East Zone', slideOf(screen));
    await choose(page, 'Ward', 'Ward 1', slideOf(screen));
    await fill(screen, { 'Plot Number': '104/2' });
    await nextOf(screen).click();
  };
  // Looks the request up at each call, so after the second application it gives that one and no
  // longer the first.
  const planSent = () => sandbox.requests
    .findLast((one) => one['serviceName'] === 'handleSaveBuildingPlanRequest')!['buildingPlanBean'];
  await menu.getByRole('button', { name: 'Issuance of Part Plan' }).click();
  await fill(screen, { 'Structural Engineer\'s License': 'BL1' });
  await slideOf(screen).getByLabel('Structural Engineer\'s License').blur();
  await expect(slideOf(screen).getByLabel('Structural Engineer\'s Name')).toHaveValue('Asha Mohan Verma');
  await checkScreen(page);
  // Another municipality may know another holder of the licence.
  for (const ulb of ['Sorvanganj', 'Kirankot']) {
    await choose(page, 'Nagarpalika Name', ulb, screen);
    // The search follows the choice with some delay, hence the poll. For the first municipality
    // the last code must be something other than 46, for the second it must be 46; then the name
    // has to be there again.
    await expect.poll(() => sandbox.requests.findLast(
      (one) => one['serviceName'] === 'handleGetErNameFromLicense')!['ulbCode'] === '46').toBe(ulb === 'Kirankot');
  }
  await expect(slideOf(screen).getByLabel('Structural Engineer\'s Name')).toHaveValue('Asha Mohan Verma');
  await locate();
  // Other questions on the slide may have a Yes as well, so the group is named first. The answer
  // arrives as `partPlanfForm`.
  await slideOf(screen).getByRole('radiogroup', { name: 'F Form' }).getByLabel('Yes').check();
  await checkScreen(page);
  await submit(page, screen);
  await expect(page.locator('ion-alert').last()).toContainText(/Application Number is BP\d+\./);
  await page.locator(ok).last().click();
  // `buildPlanSelect` tells the applicants apart: 0 for the professional here, 1 for the citizen
  // below.
  expect(planSent()).toMatchObject({
    buildPlanSelect: '0', architectName: 'Asha Mohan Verma', typeOfArea: '1300005', tpScheme: '10', partPlanfForm: '1',
    partPlan: '0', plotNumber: '104/2', type: 'partPlan', locationCode: '1', createdPostCode: '10',
  });

  await menu.getByRole('button', { name: 'Issuance of Part Plan' }).click();
  // Matched exactly, because the labels of the citizen's own fields begin with the same word.
  await slideOf(screen).getByLabel('Citizen', { exact: true }).check();
  await fill(screen, {
    'Citizen Name': 'Asha Verma', 'Citizen mobile': '9000000001', 'Citizen address': '12 Lake View, Old Town',
    'Citizen Email': 'asha@example.com',
  });
  await locate();
  // The answer is lost after sending, so the app can only say that the application may have
  // arrived. The filled form stays, and submitting again is left to the citizen.
  sandbox.switch({ serviceName: 'handleSaveBuildingPlanRequest', mode: 'broken', times: 1 });
  await submit(page, screen);
  await expect(page.locator('ion-alert').last()).toContainText('your application may have arrived');
  await page.locator(ok).last().click();
  await submit(page, screen);
  await expect(page.locator('ion-alert').last()).toContainText('Application Number is BP');
  expect(planSent()).toMatchObject({ buildPlanSelect: '1', citizenAddress: '12 Lake View, Old Town' });
  // A citizen's request must not even contain the licence field that belongs to the professional.
  expect(planSent()).not.toHaveProperty('architectLicense');
});

test('a citizen asks an authority for plans from the tile', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Building Permission', 'Issuance of Part Plan');
  await form(page).getByLabel('Urban Development Authority').check();
  await choose(page, 'Urban Development Authority', 'Capital Region');
  await goOn(page);
  // The other slides are in the document too, but hidden; without this restriction a field of the
  // same name there could be met.
  await form(page).locator('section:not([hidden])').getByLabel('Application For').fill('Part plan for plot 104');
  await send(page);
  await expect(page.locator('ion-alert').last()).toContainText('application no. BP');
  // The code of the chosen authority, 93, stands inside the bean. The citizen's name wasn't typed
  // in this test, so the app has to supply it.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveBuildingPlanRequest')).toMatchObject({
    buildingPlanBean: { ulbCode: '93', authorityCode: '1303801', citizenName: 'Asha Mohan Verma' },
  });
});
