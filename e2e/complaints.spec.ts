/*
 * Drives the complaint screens in a browser against a sandbox server that the tests can read and
 * steer. The first test takes a citizen through lodging, updating, closing and reopening; the
 * second lodges through the dynamic form, once in each of two languages, and follows the complaint
 * into the list; the last looks at which options are offered. Beside what the screen says,
 * sandbox.requests shows what was sent and sandbox.state what was kept. The steps of a test build
 * on one another.
 */
import { Page } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { choose, form as dynamicForm, openEntry } from './forms';

const PICTURE = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');

/**
 * Takes the photos one after another on the page in front. Each name is both the file name and the
 * text to wait for, so names within a call have to differ.
 */
async function takePhotos(page: Page, ...names: string[]): Promise<void> {
  // Ionic keeps the pages underneath in the document and marks them hidden; the last of the others
  // is the one on top.
  const screen = page.locator('.ion-page:not(.ion-page-hidden)').last();
  for (const name of names) {
    await screen.locator('page-attachment .upload').click();
    // Listening starts before the tap that opens the chooser, and isn't awaited yet: the event
    // comes only with that tap, so awaiting it here would hang.
    const chooser = page.waitForEvent('filechooser');
    // Complaints take photos of the place itself, none from the gallery.
    await expect(page.locator('ion-action-sheet button')).toHaveCount(2);
    await page.locator('ion-action-sheet button').first().click();
    await (await chooser).setFiles({ name, mimeType: 'image/gif', buffer: PICTURE });
    await expect(screen.locator('page-attachment')).toContainText(name);
    await expect(page.locator('ion-action-sheet')).toHaveCount(0);
  }
}

/** Answers a question or closes a message, and waits until it has gone. */
async function answer(page: Page, text: string): Promise<void> {
  const alert = page.locator('ion-alert', { hasText: text });
  await alert.getByRole('button', { name: /Ok|ठीक/ }).click();
  await expect(alert).toHaveCount(0);
}

test('a complaint that was lodged by hand is changed, closed and reopened', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'complaintmenu', 'page-complaintmenu');
  // Searches anew at each call, so it gives the newest request up to then. The exclamation mark
  // only quiets the compiler: without such a request the result is undefined, which the check on
  // uploads below relies on.
  const last = (serviceName: string) => sandbox.requests.findLast((one) => one['serviceName'] === serviceName)!;
  await menu.getByRole('button', { name: 'New Complaint' }).click();
  const form = page.locator('page-complaint');
  const send = form.getByRole('button', { name: 'Submit' });
  await expect(form.getByLabel('Complainant Name')).toHaveValue('Asha Mohan Verma');
  await choose(page, 'Zone', 'East Zone', form);
  await choose(page, 'Ward', 'Ward 2', form);
  // Changing the zone has to empty the ward: Ward 2 was chosen, yet the form reports a mandatory
  // field until Ward 4 is picked.
  await choose(page, 'Zone', 'West Zone', form);
  // A ward of the former zone would send the complaint to the wrong officer.
  await send.click();
  await answer(page, 'Do want to submit Request?');
  await expect(page.locator('ion-toast').last()).toContainText('mandatory');
  await checkScreen(page);
  await choose(page, 'Ward', 'Ward 4', form);
  // The answer that stands there already changes nothing below it.
  await choose(page, 'Zone', 'West Zone', form);
  await choose(page, 'Complaint Category', 'Stray animals', form);
  await choose(page, 'Complaint Sub Category', 'Stray dogs', form);
  await form.getByLabel('Complaint Location').fill('Gate 2, near the bus stand');
  await takePhotos(page, 'one.gif', 'two.gif');
  await send.click();
  await answer(page, 'Do want to submit Request?');
  await answer(page, 'Resolver for this Category doesnot exists.');
  // Who resolves the complaint is settled before anything is uploaded, so the two photos that are
  // waiting must not have been sent.
  expect(last('SAVE_MOBILE_ATTACHMENT')).toBeUndefined();
  await choose(page, 'Complaint Category', 'Roads and footpaths', form);
  await choose(page, 'Complaint Sub Category', 'Pothole', form);
  // Disturbs just the next save. The app can't tell then whether the complaint was stored, says
  // so, and keeps the form filled for another try.
  sandbox.switch({ serviceName: 'saveCngMobileApp', mode: 'broken', times: 1 });
  await send.click();
  // The second tap must not reach the form, which the loader does not cover yet.
  await page.locator('ion-alert').getByRole('button', { name: 'Ok' }).dblclick();
  await answer(page, 'may have arrived');
  // Photos that were taken out again don't go along because an earlier try had sent them.
  await form.getByRole('button', { name: /one.gif/ }).click();
  await form.getByRole('button', { name: /two.gif/ }).click();
  await send.click();
  await answer(page, 'Do want to submit Request?');
  await answer(page, 'Saved Successfully with application no. CMP');
  // A new complaint goes with type 1 and no number; the update further down has type 2 and
  // CMP260001. Ward 460022 is Ward 4, the choice made after the zone was changed.
  expect(last('saveCngMobileApp')).toMatchObject({
    ulbCode: '46', langId: '1', hidden: null, userName: '9000000001',
    cngComplainAndGrievanceTxnBean: { type: '1', cityId: '46', wardId: '460022', ulbId: '46', complainNumber: null },
  });
  for (const unset of ['attachmentId', 'landmark']) {
    expect(last('saveCngMobileApp')['cngComplainAndGrievanceTxnBean']).not.toHaveProperty(unset);
  }

  await menu.getByRole('button', { name: 'Track Status' }).click();
  const list = page.locator('page-trackstatus');
  const details = page.locator('page-trackstatusdetails');
  // This isn't the complaint just lodged, which was about a pothole in West Zone: this one has
  // East Zone and a light that doesn't work.
  await list.locator('article', { hasText: 'CMP260001' }).getByRole('button').click();
  await details.getByRole('button', { name: 'Update' }).click();
  await expect(form.getByRole('button', { name: 'Zone' })).toContainText('East Zone');
  await expect(form.getByRole('button', { name: 'Complaint Sub Category' })).toContainText('Light not working');
  // The stored description has a full stop, which nobody may type: it is not the citizen's to mend.
  await form.getByLabel('Landmark').fill('Blue gate');
  await takePhotos(page, 'three.gif');
  await checkScreen(page);
  await send.click();
  await answer(page, 'Do want to submit Request?');
  await answer(page, 'updated successfully with Complaint number is CMP260001');
  // Only the landmark and a photo were touched. Ward and description must come back as they were
  // stored, or the update would overwrite them.
  expect(last('updateCngMobileApp')['cngComplainAndGrievanceTxnBean']).toMatchObject({
    complaintSource: 'CITIZEN', type: '2', complainNumber: 'CMP260001', landmark: 'Blue gate', wardId: '460011',
    problemDescription: 'The lamp at the corner has been dark for a week.',
  });

  await list.locator('article', { hasText: 'CMP260001' }).getByRole('button').click();
  await expect(details).toContainText('Blue gate');
  await details.getByRole('button', { name: 'Close' }).click();
  await answer(page, 'Do you want to close');
  await answer(page, 'closed successfully');
  await list.locator('article', { hasText: 'CMP260001' }).getByRole('button').click();
  await details.getByRole('button', { name: 'Reopen' }).click();
  const reopening = page.locator('page-reopencomplaint');
  await expect(reopening.getByLabel('Mobile Number')).not.toBeEditable();
  await choose(page, 'Remarks', 'Other', reopening);
  // The remark Other asks for words of its own. This page checks its fields before it asks its
  // question, the other way round than the complaint form, so a toast comes and no alert.
  await reopening.getByRole('button', { name: 'Submit' }).click();
  await expect(page.locator('ion-toast').last()).toContainText('mandatory');
  await reopening.getByLabel('Others').fill('Dark again since Monday');
  await takePhotos(page, 'four.gif', 'five.gif');
  // Going back with text and photos in the form is held up by a warning. Cancel has to keep
  // everything, which the later submit shows: the words and both files still arrive.
  await page.goBack();
  await expect(page.locator('ion-toast').last()).toContainText('will be cleared');
  await page.locator('ion-toast').getByRole('button', { name: 'Cancel' }).click();
  await checkScreen(page);
  await reopening.getByRole('button', { name: 'Submit' }).click();
  await answer(page, 'Do want to reopen the complaint?');
  await answer(page, 'reopened successfully with Complaint number is CMP260001');
  // The id is a key into the sandbox's files, so it is taken out of the comparison and used to
  // count the two photos behind it.
  const { attachmentId, ...reopened } = last('reopenCngMobileApp');
  expect(reopened).toMatchObject({ ulbCode: '46', reopenRemarks: '7600146', reopenOtherRemarks: 'Dark again since Monday' });
  expect(sandbox.state.find('file', attachmentId, 'no photos')['files']).toHaveLength(2);

  const row = list.locator('article', { hasText: 'CMP260001' });
  await expect(row).toContainText('Reopen');
  await row.getByRole('button').click();
  await details.getByRole('button', { name: 'Uploaded Document' }).click();
  for (const name of ['corner.gif', 'three.gif', 'four.gif', 'five.gif']) {
    await expect(page.locator('page-attachmentlist')).toContainText(name);
  }
});

// Each row gives one language: the labels that lead the way, then the words in the order in which
// the test unpacks them, so a word added here needs its place there too. The last three are the
// place as typed, the place as it must be sent, and the refusal. In the second row गली 3 goes out
// as गली ३, with a Devanagari digit.
for (const [language, tile, entry, tracking, send, words] of [
  ['English', 'Complaints and Grievance', 'New Complaint', 'Track Status', 'Submit',
    ['City', 'Zone', 'Ward', 'Complaint Category', 'Complaint Sub Category', 'Complaint Location', 'East Zone', 'Ward 1',
      'Street lights', 'Light not working', 'Stray animals', 'Stray dogs', 'Market Road', 'Market Road',
      'Resolver for this Category']],
  ['वंदाराई', 'शिकायतें', 'नई शिकायत', 'स्थिति देखें', 'जमा करें',
    ['शहर', 'ज़ोन', 'वार्ड', 'शिकायत का विषय', 'समस्या', 'शिकायत की जगह', 'पूर्वी ज़ोन', 'वार्ड 1',
      'स्ट्रीट लाइट', 'लाइट बंद है', 'आवारा पशु', 'आवारा कुत्ते', 'गली 3, बाज़ार के पास',
      'गली ३, बाज़ार के पास', 'कोई अधिकारी नहीं है']],
] as const) {
  test(`a citizen lodges a complaint with three photos and finds it, in ${language}`, async ({ page, sandbox }) => {
    const [
      city, zone, ward, category, subCategory, location, east, first, lights, dark, animals, dogs, place,
      written, unheard,
    ] = words;
    await login(page, '9000000001', { language });
    await openEntry(page, tile, entry);
    const screen = dynamicForm(page);
    const submit = async () => {
      await screen.getByRole('button', { name: send }).click();
      await page.locator('ion-alert button').last().click();
    };
    await choose(page, zone, east);
    await choose(page, ward, first);
    await choose(page, category, animals);
    await choose(page, subCategory, dogs);
    // Neither the same category once more nor the city may empty zone and ward: they aren't chosen
    // again, and ward 460011 still goes out at the end.
    await choose(page, category, animals);
    await choose(page, city, language === 'English' ? 'Kirankot' : 'किरणकोट');
    await screen.getByLabel(location).fill(place);
    await takePhotos(page, 'one.gif', 'two.gif', 'three.gif');
    await submit();
    await answer(page, unheard);
    expect(sandbox.requests.map((one) => one['serviceName'])).not.toContain('SAVE_MOBILE_ATTACHMENT');
    await choose(page, category, lights);
    await choose(page, subCategory, dark);
    await checkScreen(page);
    sandbox.switch({ serviceName: 'saveCngMobileApp', mode: 'refuse', errorMsg: 'Closed for repairs', times: 1 });
    await submit();
    await answer(page, 'Closed for repairs');
    await submit();
    const number = /CMP\d+/.exec(await page.locator('ion-alert', { hasText: 'CMP' }).innerText())![0];
    await answer(page, number);
    const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'saveCngMobileApp')!;
    const { cngComplainAndGrievanceTxnBean: complaint } = sent;
    expect(sent).toMatchObject({ ulbCode: '46' });
    // Only a request with wardId at its top level is found here. The save carries its ward inside
    // the bean, so this is the question about who resolves the complaint.
    expect(sandbox.requests.findLast((one) => one['wardId']))
      .toMatchObject({ serviceName: 'getEmployeeFromCategoryAndWardPortalApp', ulbCode: '46', langId: '1' });
    expect(complaint).toMatchObject({
      serviceName: 'saveCngMobileApp', wardId: '460011', mobileNo: '9000000001', location: written,
    });
    // Two tries to save were made, yet the record holds three files and not six.
    expect(sandbox.state.find('file', complaint['attachmentId'], 'no photos')['files']).toHaveLength(3);
    await expect(page.locator('app-dynamic-form')).toHaveCount(0);

    await page.locator('page-dynamic-home .tiles').getByRole('button', { name: tile }).click();
    await page.getByRole('button', { name: tracking }).click();
    await page.locator('article', { hasText: number }).getByRole('button').click();
    await page.locator('page-viewattachment button').click();
    await expect(page.locator('page-attachmentlist .file')).toHaveCount(3);
  });
}

test('headquarters have categories of their own, and nobody is offered the demo municipality', async ({ page }) => {
  await login(page);
  await openEntry(page, 'Complaints and Grievance', 'New Complaint');
  const screen = dynamicForm(page);
  await expect(screen.getByLabel('Mobile Number')).not.toBeEditable();
  const options = page.locator('page-searchdd');
  await screen.getByRole('button', { name: 'Complaint Category' }).click();
  // An option that must be there is waited for first: on a list still empty, the absence of Online
  // payment would prove nothing.
  await expect(options).toContainText('Stray animals');
  await expect(options).not.toContainText('Online payment');
  await options.getByText('Stray animals').click();
  await screen.getByRole('button', { name: 'City' }).click();
  await expect(options).not.toContainText('Demo Municipality');
  await options.getByText('Sahelgarh').click();
  await screen.getByRole('button', { name: 'Complaint Category' }).click();
  await expect(options).toContainText('Online payment');
});
