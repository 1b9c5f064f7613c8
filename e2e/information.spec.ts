/*
 * Walks a citizen through the pages that inform: tracked complaints with their papers and history,
 * the dashboard, own requests, certificates, news and feedback. Each test logs in for itself and
 * then moves by the names on the screen, or through `open`, which changes the address. The sandbox
 * stands for the server: `sandbox.switch` changes how one service answers and has to come before
 * the step that sends the request, while `sandbox.requests` keeps what the app sent. So a test can
 * check both ends, the words on the screen and the fields of the request.
 */
import { Page } from '@playwright/test';
import { checkScreen, expect, login, openedBy, test } from './app';
import { closeAlert } from './forms';

/**
 * The text match ignores case and takes parts of words, so a button that reads "OK" is found too.
 */
const ok = 'ion-alert button:has-text("Ok")';

/** Opens a page by its address, above the tabs. */
async function open(page: Page, segment: string): Promise<void> {
  // The home exists once the login is through. Attached is enough, since later calls come while
  // another page lies over it; waiting for it to be visible could then fail.
  await expect(page.locator('page-dynamic-home')).toBeAttached();
  // A new hash doesn't reload the document, so the login survives. For 'newsevents' the address
  // ends in `#/newsevents.component`.
  await page.evaluate(`location.hash = '/${segment}.component'`);
}

/** From the login to the papers of a complaint. */
async function openDocuments(page: Page): Promise<void> {
  // The login happens in here, so a caller that wants another reply for the complaint itself
  // switches it before the call. A switch for the attachment alone may also follow, because no
  // file has been opened when this returns.
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Complaints' }).click();
  await page.getByRole('button', { name: 'Track Status' }).click();
  await page.locator('page-trackstatus article', { hasText: 'CMP260001' }).getByRole('button').click();
  await page.getByRole('button', { name: 'Uploaded Document' }).click();
}

test('a complaint is tracked, with its history, and closed', async ({ page, sandbox }) => {
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Complaints' }).click();
  await page.getByRole('button', { name: 'Track Status' }).click();
  const list = page.locator('page-trackstatus');
  // Waits until the rows have arrived; the checks of the first row build on that.
  await expect(list.locator('article')).toHaveCount(3);
  await expect(list.locator('article').nth(0)).toContainText('Sub Category');
  // Fits a date such as "Apr 2, 2026 4:45:00 PM". The `\s` before AM or PM also takes a no-break
  // space, which browsers may put there when they format a time.
  await expect(list.locator('article').nth(0)).toContainText(/[A-Z][a-z]{2} \d+, \d{4} \d+:\d\d:\d\d\s[AP]M/);
  await checkScreen(page);

  // Choosing another municipality leaves the rows in place: CMP260001 is still opened further
  // down. The new choice shows in the list after a complaint has been closed.
  await list.locator('app-searchable-choice button').click();
  await page.locator('page-searchdd .options').getByText('Sorvanganj').click();
  await list.locator('article', { hasText: 'CMP260003' }).getByRole('button').click();
  const details = page.locator('page-trackstatusdetails');
  await expect(details).toContainText('The bin near the school is full.');
  await checkScreen(page);
  await details.getByRole('button', { name: 'Close' }).click();
  // Two alerts follow each other: the question, then the outcome. For CMP260003 the outcome is an
  // error, and the details stay open, so the way back has to be taken by hand.
  await closeAlert(page, 'Do you want to close');
  await closeAlert(page, 'There is an error while processing');
  await details.locator('.page-back').click();

  await list.locator('article', { hasText: 'CMP260001' }).getByRole('button').click();
  await details.getByRole('tab', { name: 'History' }).click();
  await expect(details.locator('timeline-item')).toHaveCount(3);
  await expect(details).toContainText('12/12/2026 10:00:00 AM');
  await checkScreen(page);
  await details.getByRole('button', { name: 'Uploaded Document' }).click();
  const files = page.locator('page-attachmentlist');
  await files.getByRole('button', { name: 'corner.gif' }).click();
  await expect(files.getByRole('img', { name: 'corner.gif' })).toBeVisible();
  await checkScreen(page);
  // The citizen's papers and the officer's are separate lists. The officer's is empty here and has
  // to say so, although the citizen's has a file.
  await files.getByRole('tab', { name: 'Officer' }).click();
  await expect(files).toContainText('No Record Found');
  await files.locator('.page-back').click();
  await details.getByRole('tab', { name: 'Details' }).click();
  await details.getByRole('button', { name: 'Close' }).click();
  await closeAlert(page, 'Do you want to close');
  await closeAlert(page, 'Your Complain is closed successfully');
  // Two requests to close were sent by now, the first for CMP260003, so the last one is taken. It
  // carries ulbCode '46' although Sorvanganj is chosen on the list: the complaint is closed with
  // its own municipality, not with the one chosen above it.
  expect(sandbox.requests.findLast(({ serviceName }) => serviceName === 'closeCngMobileApp'))
    .toMatchObject({ ulbCode: '46', userName: '9000000001', langId: '1', registrationNumber: 'CMP260001' });
  // The list asks again, for the municipality that is chosen now.
  await expect(list.locator('article')).toHaveCount(1);
});

// Takes the same road as the test before, with the language set at the login. Buttons have to be
// found by their translated names, so a missing translation already fails on the way.
test('tracking in Vandarai is the same, in its own words', async ({ page, sandbox }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'शिकायतें' }).click();
  await page.getByRole('button', { name: 'स्थिति देखें' }).click();
  const list = page.locator('page-trackstatus');
  // A list of texts has to match in number and order: exactly five labels, none left in English.
  await expect(list.locator('article').first().locator('dt')).toHaveText(
    ['आवेदन नंबर', 'स्थिति', 'आवेदन की तारीख', 'विषय', 'समस्या']);
  await list.locator('article', { hasText: 'CMP260001' }).getByRole('button').click();
  const details = page.locator('page-trackstatusdetails');
  await expect(details).toContainText('काम जारी');
  // The server's own names are shown as they come.
  await expect(details.locator('dl div', { hasText: 'समस्या का विवरण' })).toContainText('The lamp at the corner');
  // The number may stand on the details page once, not in a heading and again among the fields.
  await expect(details.getByText('CMP260001')).toHaveCount(1);
  await details.getByRole('button', { name: 'बंद करें' }).click();
  // The last button of the alert is the one that agrees; taking it by place spares its translated
  // name.
  await page.locator('ion-alert button').last().click();
  await expect(page.locator('ion-alert')).toContainText('आपकी शिकायत बंद कर दी गई है');
  // langId is '1' here as well, as in the English test: the language of the screen doesn't change
  // what the request says.
  expect(sandbox.requests.findLast(({ serviceName }) => serviceName === 'closeCngMobileApp'))
    .toMatchObject({ registrationNumber: 'CMP260001', langId: '1' });
});

test('names that servers say in English alone are read in Vandarai', async ({ page }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  await page.getByRole('button', { name: 'मेरे आवेदन' }).click();
  const request = page.locator('page-citizenrequestlist article', { hasText: 'CMP260001' });
  // Finds the button while the entry is folded; once open, it no longer matches `expanded: false`.
  await request.getByRole('button', { expanded: false }).click();
  // The municipality Kirankot, written in the script of the chosen language, though its name comes
  // in English.
  await expect(request).toContainText('किरणकोट');
});

test('a request with one entry a list and very long words is shown whole', async ({ page, sandbox }) => {
  // Ten characters twelve times make 120, with a slash after every ninth letter where a line might
  // break. The action name below drops the slashes and becomes 108 letters without a gap, which is
  // harder on the layout.
  const word = 'Grievance/'.repeat(12);
  // Lists with one entry come without their array: the action and the attachment are bare objects,
  // and the history is one flat row of four strings instead of a list of rows. The app has to take
  // them as lists of one.
  sandbox.switch({ serviceName: 'handleLoadComplainReceiptMobileApp', mode: 'reply', reply: {
    Result: '1', commonReceiptMap: { Status: word }, actionList: { actionName: word.replaceAll('/', ''), actionServiceName: 'x' },
    isHistoryAvl: '1', commonHistoryList: ['Asha Verma', '12/12/2026 10:00:00', word, 'Filed'],
    complainAttachmentByCitizenList: { attachmentId: '1', srNo: '1', orgFileName: 'corner.gif' },
  } });
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Complaints' }).click();
  await page.getByRole('button', { name: 'Track Status' }).click();
  await page.locator('page-trackstatus article').first().getByRole('button').click();
  const details = page.locator('page-trackstatusdetails');
  // Shows that the bare attachment object was counted as a paper.
  await expect(details.getByRole('button', { name: 'Uploaded Document' })).toBeVisible();
  await checkScreen(page);
  await details.getByRole('tab', { name: 'History' }).click();
  // 'Filed' is the fourth string of the flat row, so the row was read as one entry with its fields
  // in place.
  await expect(details.locator('timeline')).toContainText('Filed');
});

test('a document that comes after its page was left says and opens nothing', async ({ page, sandbox }) => {
  await openDocuments(page);
  const files = page.locator('page-attachmentlist');
  // The delay has to be set before the click and be long enough for the page to be left meanwhile.
  sandbox.switch({ serviceName: 'fetchAttachmentForMobileApp', mode: 'slow', ms: 1500, times: 1 });
  // Starts listening before the click and is awaited later, so the answer can't slip by. The
  // service is named in the body of the request, not looked for in its address; a request without
  // a body gives null, which `!!` turns into false.
  const answered = page.waitForResponse((response) =>
    !!response.request().postData()?.includes('fetchAttachmentForMobileApp'));
  await files.getByRole('button', { name: 'corner.gif' }).click();
  await files.locator('.page-back').click();
  // The page has to be gone before the answer arrives, or the test would prove nothing.
  await expect(files).toHaveCount(0);
  // A response counts as received with its headers; `finished` waits for the body too, which is
  // what the app would open.
  await (await answered).finished();
  // By now a toast would stand there.
  await page.locator('page-trackstatusdetails').getByRole('tab', { name: 'History' }).click();
  await expect(page.locator('timeline-item')).toHaveCount(3);
  // A count of zero is true at once if nothing is there yet, so it means something only after the
  // answer and the steps above.
  await expect(page.locator('ion-toast')).toHaveCount(0);
});

test('a picture that the browser can\'t draw is handed over as a file', async ({ page, sandbox }) => {
  await openDocuments(page);
  const file = page.locator('page-attachmentlist').getByRole('button', { name: 'corner.gif' });
  // The reply holds for one request: the first click gets these bytes, the second the sandbox's
  // usual picture.
  sandbox.switch({ serviceName: 'fetchAttachmentForMobileApp', mode: 'reply', times: 1,
    reply: { Result: '1', byteArray: [73, 73, 42, 0, 8, 0, 0, 0] } });
  // The download may start right after the click, so the wait for it is set up first.
  const handedOver = page.waitForEvent('download');
  await file.click();
  expect((await handedOver).suggestedFilename()).toBe('corner.gif');
  // The same button again, now with a picture that can be drawn: a file that was handed over must
  // not keep the next one from being shown.
  await file.click();
  await expect(page.getByRole('img', { name: 'corner.gif' })).toBeVisible();
});

test('a document whose name is missing can be opened', async ({ page, sandbox }) => {
  // Both switches stand before `openDocuments`, which loads the complaint on its way. The single
  // attachment has an id but null for its name.
  sandbox.switch({ serviceName: 'handleLoadComplainReceiptMobileApp', mode: 'reply', reply: {
    Result: '1', commonReceiptMap: { Status: 'Filed' },
    complainAttachmentByCitizenList: [{ attachmentId: '1', srNo: '1', orgFileName: null }],
  } });
  // Spread into plain numbers because a Buffer turns into an object with `type` and `data` in
  // JSON, while `byteArray` is a list of numbers.
  const dot = [...Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64')];
  sandbox.switch({ serviceName: 'fetchAttachmentForMobileApp', mode: 'reply', reply: { Result: '1', byteArray: dot } });
  await openDocuments(page);
  const files = page.locator('page-attachmentlist');
  await checkScreen(page);
  // Without a name there is nothing to find the button by, so its class has to do.
  await files.locator('.file').click();
  // The picture needs a name for screen readers as well; the title of the page steps in for the
  // missing one.
  await expect(files.getByRole('img', { name: 'Uploaded Document' })).toBeVisible();
});

test('the dashboard leads to the requests that it counts', async ({ page }) => {
  await login(page);
  await page.getByRole('button', { name: 'Dashboard' }).click();
  const dashboard = page.locator('page-mydashboard');
  // Two steps narrow the list: first the state, then the kind. Together they leave CMP260002
  // alone, and the list names both under `.only`, so the citizen knows why the others are absent.
  await dashboard.getByRole('button', { name: 'Resolved' }).click();
  await checkScreen(page);
  await dashboard.getByRole('button', { name: 'Complaints' }).click();
  await expect(page.locator('page-citizenrequestlist article')).toHaveCount(1);
  await expect(page.locator('page-citizenrequestlist article')).toContainText('CMP260002');
  await expect(page.locator('page-citizenrequestlist .only')).toContainText('Only: Complaints and Grievance, Resolved');
});

test('my requests arrive ten at a time, can be filtered, searched and rated', async ({ page, sandbox }) => {
  await login(page);
  await page.getByRole('button', { name: 'My Requests' }).click();
  const list = page.locator('page-citizenrequestlist');
  await expect(list.locator('article')).toHaveCount(10);
  // The total counts what the server has, not the rows loaded so far: 23 against 10.
  await expect(list.locator('.total')).toHaveText('Total Search Results : 23');
  await checkScreen(page);
  // Bringing the end of the list into view loads the next ten, 10 + 10 = 20.
  await list.locator('app-endless').scrollIntoViewIfNeeded();
  await expect(list.locator('article')).toHaveCount(20);
  // A search goes on in the rows that were not loaded yet, before it says that there is nothing.
  await list.locator('input[type=search]').fill('no such number');
  await expect(list).toContainText('No Record Found');
  await list.locator('input[type=search]').fill('');
  await expect(list.locator('article')).toHaveCount(23);
  // Small letters find the numbers that begin with CMP, so case doesn't matter.
  await list.locator('input[type=search]').fill('cmp');
  await expect(list.locator('article')).toHaveCount(4);
  // Emptied again, so that the filter alone decides what is left.
  await list.locator('input[type=search]').fill('');

  await list.getByRole('button', { name: 'Filter' }).click();
  await list.locator('app-searchable-choice button').first().click();
  await page.locator('page-searchdd .options').getByText('Marriage Registration').click();
  await list.locator('app-searchable-choice button').last().click();
  await page.locator('page-searchdd .options').getByText('Completed').click();
  // Without `exact`, any button whose name contains "search" would match as well.
  await list.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(list.locator('article')).toHaveCount(1);
  await list.getByRole('button', { name: 'Rate' }).click();
  const rate = page.locator('page-rateexperience');
  await rate.getByRole('button', { name: '3' }).click();
  // A rating alone isn't enough: without a ticked box the form refuses, keeps the three stars and
  // stays open.
  await rate.getByRole('button', { name: 'Submit Feedback' }).click();
  await closeAlert(page, 'Select Appropriate Checkbox');
  await rate.getByLabel('Response from the department.').check();
  await rate.locator('textarea').fill('It took long');
  await checkScreen(page);
  await rate.getByRole('button', { name: 'Submit Feedback' }).click();
  await closeAlert(page, 'Your Feedback has been saved successfully');
  await expect(list.locator('span.rate')).toHaveText('3');
  // The feedback travels as JSON text inside one field of the request and has to be parsed before
  // its values can be compared. A ticked box is sent as 1, one left alone as null.
  const { citizenFeedbackMstBean } = sandbox.requests
    .findLast(({ serviceName }) => serviceName === 'saveCitizenFeedbackDataForMobileApp')!;
  expect(JSON.parse(citizenFeedbackMstBean)).toMatchObject({ fdbkRating: 3, rspnsFrmDept: 1, usrFrndlnessPort: null });
});

test('a certificate opens as a PDF; a refused list is not an empty one', async ({ page, sandbox }) => {
  await login(page);
  await page.locator('page-tabs > nav button').nth(1).click();
  const kinds = page.locator('page-certificatemenu');
  await kinds.getByRole('button', { name: 'Marriage' }).click();
  await page.locator('ion-action-sheet').getByText('English').click();
  const list = page.locator('page-certificatelist');
  await expect(list.locator('article')).toContainText('Apr 2, 2026 4:45:00 PM');
  await checkScreen(page);
  // PDF files begin with the characters %PDF, so this checks the content that was opened, not its
  // name.
  expect(await openedBy(list.getByRole('button', { name: 'Download Certificates' }))).toMatch(/^%PDF/);
  await list.locator('.page-back').click();

  // Refused once: the first load fails with the server's own words, and "Try again" reaches the
  // normal reply.
  sandbox.switch({ serviceName: 'getCommonCertficateDetails', mode: 'refuse', errorMsg: 'Closed for tonight', times: 1 });
  await kinds.getByRole('button', { name: 'Professional Tax' }).click();
  await closeAlert(page, 'Closed for tonight');
  // An empty list and a failed one must look different, or the citizen would believe that there is
  // no certificate.
  await expect(list).not.toContainText('No Record Found');
  await list.getByRole('button', { name: 'Try again' }).click();
  await expect(list.locator('article')).toContainText('PEC1');
});

test('news, questions, contact and feedback', async ({ page, sandbox }) => {
  await login(page);
  await open(page, 'newsevents');
  const news = page.locator('page-newsevents');
  await expect(news.locator('li')).toHaveCount(3);
  await checkScreen(page);
  await news.getByRole('button', { name: 'Tree planting day' }).click();
  await expect(page.locator('page-newseventsdetails app-banner img')).toHaveCount(3);
  await checkScreen(page);

  // Broken for one request, so the questions fail first and come with the second try.
  sandbox.switch({ serviceName: 'getCitizenFaqDtls', mode: 'broken', times: 1 });
  await open(page, 'queandans');
  await page.locator(ok).click();
  await page.locator('page-queandans').getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'How do I change my municipality?' }).click();
  // One answer arrives as two paragraphs, in this order; run together in one, they would fail
  // here.
  await expect(page.locator('page-queandans p')).toHaveText(['Open your profile.', 'Choose it there, then save.']);
  await checkScreen(page);
  // The segment serves twice, in the address and in the name of the page's element.
  for (const segment of ['contactus', 'aboutus']) {
    await open(page, segment);
    await expect(page.locator(`page-${segment}`)).toBeVisible();
    await checkScreen(page);
  }

  await open(page, 'feedback');
  const form = page.locator('page-feedback');
  await form.getByLabel('City').fill('Kirankot');
  await form.getByLabel('Comments').fill('Thank you');
  await checkScreen(page);
  await form.getByRole('button', { name: 'Submit' }).click();
  await closeAlert(page, 'Thank you!');
  const { feedbackFormBean } = sandbox.requests.findLast(({ serviceName }) => serviceName === 'SAVE_FEEDBACK_FORM_MOBILE_APP')!;
  // Neither the name nor the country was typed in this test: the form adds them itself.
  expect(JSON.parse(feedbackFormBean)).toMatchObject({ empName: 'Asha Mohan Verma', city: 'Kirankot', country: '100000' });
});
