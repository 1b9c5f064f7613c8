/*
 * Enrols citizens, registers employers and changes an enrolment, in the dynamic forms opened from
 * the department's entries and in the hand-written pages. The tests fill the slides as a user
 * would, make single answers of the sandbox fail, slow down or be refused, and finally compare the
 * bean in the recorded request. Blur and Tab are part of the flow, since leaving a field starts
 * the lookups that fill others. Each switch is set before the step whose request it should hit and
 * is used up by that request. In the dynamic forms the helpers take the page; in the hand-written
 * ones the tests hold their own locators for the screen, the slide and the Next button.
 */
import { Page } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, form, next, ok, openEntry, submit } from './forms';

const openForm = (page: Page, entry: string) => openEntry(page, 'Professional Tax', entry);

test('a citizen enrols, finds the enrolment again and changes its category', async ({ page, sandbox }) => {
  await login(page);
  await openForm(page, 'Applicant Registration (EC)');
  await checkScreen(page);
  // Next on an untouched slide must show the messages and stay there, which is why the same slide
  // can be filled in afterwards.
  await next(page);
  await expect(form(page).getByText('Date of Birth is required')).toBeVisible();
  await form(page).getByLabel('Date of Birth').fill('1980-05-05');
  await form(page).getByLabel('Owner Name').fill('Meera Rao');
  await form(page).getByLabel('Commencement Date').fill('2026-01-10');
  await form(page).getByLabel('Establishment Name').fill('Rao Traders');
  await next(page);
  // The labels for building, area and pincode come again on the following slide, so the search is
  // limited to the slide in view.
  for (const [label, text] of [['Building or Shop Number', 'Shop 12'], ['Area', 'New Town'], ['Pincode', '390046'],
    ['Mobile Number', '9876501234']]) {
    await form(page).locator('section:not([hidden])').getByLabel(label).fill(text);
  }
  // Nobody chooses the city: it is there by itself, and the test waits for it before going on.
  await expect(form(page).getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await next(page);
  for (const [label, text] of [['Building or Shop Number', '7'], ['Area', 'Old Town'], ['Pincode', '390046']]) {
    await form(page).locator('section:not([hidden])').getByLabel(label).fill(text);
  }
  await next(page);
  await choose(page, 'Sub Category', 'Doctor');
  // The category is derived from the sub category, so its value shows that the answer has arrived.
  await expect(form(page).getByRole('textbox', { name: 'Professional Category' })).toHaveValue('Medical professions');
  await choose(page, 'Owner Type', 'Proprietor');
  // Another profession whose answer is lost takes the former one's tax away, and can't be sent.
  sandbox.switch({ serviceName: 'handleGetSubCatFromProfCatCode', mode: 'broken', times: 1 });
  await choose(page, 'Sub Category', 'Lawyer');
  await page.locator(ok).last().click();
  // The Doctor's amount must not remain beside the new choice Lawyer, or the form could be sent
  // with the wrong tax.
  await expect(form(page).getByLabel('Total Amount')).toHaveValue('');
  await next(page);
  await expect(page.locator('ion-toast').last()).toContainText('Please check');
  // Whoever chooses or types once more what was refused asks anew.
  sandbox.switch({ serviceName: 'handleGetSubCatFromProfCatCode', mode: 'refuse', errorMsg: 'Closed today', times: 1 });
  await choose(page, 'Sub Category', 'Doctor');
  await closeAlert(page, 'Closed today');
  await choose(page, 'Sub Category', 'Doctor');
  // The field shows the amount with currency sign and separator, while the request further down
  // carries the plain 2500.
  await expect(form(page).getByLabel('Total Amount')).toHaveValue('₹ 2,500');
  await next(page);
  sandbox.switch({ serviceName: 'handleGetBankDtlsFromMICR', mode: 'refuse', errorMsg: 'Closed today', times: 1 });
  await form(page).getByLabel('MICR Code').fill('390002001');
  await form(page).getByLabel('MICR Code').blur();
  await closeAlert(page, 'Closed today');
  await form(page).getByLabel('MICR Code').fill('390002001');
  await form(page).getByLabel('MICR Code').blur();
  await expect(form(page).getByLabel('Bank Name')).toHaveValue('Town Savings Bank');
  // From the slide with the bank it takes three steps to the one with Submit. The same helper
  // serves twice, because the refusal below leads back to the bank.
  const goToEnd = async () => {
    for (let slide = 0; slide < 3; slide++) {
      await next(page);
    }
  };
  await goToEnd();
  await checkScreen(page);
  await submit(page);
  // A MICR code without an account number is an incomplete account, and it is noticed only on
  // Submit.
  await expect(page.locator('ion-toast').last()).toContainText('Please Enter Bank Account Number');
  await form(page).getByLabel('Account Number').fill('12345678');
  await goToEnd();
  await submit(page);
  // With the account complete the missing documents are next to be refused. The form stays on its
  // last slide, so the documents are attached and Submit is tapped again without walking through.
  await closeAlert(page, /Mandatory|upload/i);
  await attachDocuments(page);
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('application no. PEC');
  // The number is read while the alert is still open, as closing it would take the text away. The
  // search further down uses it to find this very enrolment.
  const number = /PEC\d+/.exec(await page.locator('ion-alert').last().innerText())![0];
  const bean = sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveEcRegistration')!['applicantRegistrationBean'];
  expect(bean).toMatchObject({
    applFirstName: 'Meera Rao', estcmnAddressCity: '301046', professionSubCatCode: '2901002', totalAmount: '2500',
    areOtherTenemnetDtls: '0',
    pfsnlTaxECBankDtlsBean: [{ mircCode: '390002001', accountNo: '12345678', operationFlag: 'A' }],
  });
  // The key itself must be absent here, whereas the hand-written enrolment sends it with an empty
  // list.
  expect(bean).not.toHaveProperty('pfsnlTaxApplRegActTxnDtlsBean');
  await page.locator(ok).last().click();
  // The menu has to be gone before `openForm` opens the next entry, or its page would still be in
  // the way.
  await expect(page.locator('page-dynamic-menu')).toHaveCount(0);

  await openForm(page, 'Applicant Profession Category Update');
  await form(page).getByLabel('Professional Tax Number').fill('PEC999');
  await submit(page);
  // A refused search leaves its form open, so another number can be typed into the same field.
  await closeAlert(page, 'No registration has this professional tax number');
  await form(page).getByLabel('Professional Tax Number').fill(number);
  await submit(page);
  // The number given out a moment ago is found with its owner, so the enrolment was really stored.
  await expect(form(page).getByLabel('Owner Name')).toHaveValue('Meera Rao');
  await next(page);
  await next(page);
  await choose(page, 'Sub Category', 'Lawyer');
  await expect(form(page).getByRole('textbox', { name: 'Professional Category' })).toHaveValue('Legal professions');
  await choose(page, 'Effective Date', '2026-2027');
  // One answer was broken and two were refused on the way. None of these may have led to a request
  // to the error log.
  expect(sandbox.requests.filter((one) => one['serviceName'] === 'logErrorMsgMobile')).toEqual([]);
});

test('an employer registers with employees priced by salary range', async ({ page, sandbox }) => {
  await login(page);
  await openForm(page, 'Employee Registration (RC)');
  await form(page).getByLabel('PEC Number').fill('PEC1');
  // The next field is the tenement: it is empty while the answer is on its way.
  sandbox.switch({ serviceName: 'getApplicantRegDetailsForRC', mode: 'slow', ms: 500, times: 1 });
  // Tab does two things: it leaves the PEC number, which starts the slow lookup, and it puts the
  // focus into the next field while that field is still empty.
  await page.keyboard.press('Tab');
  await expect(form(page).getByLabel('Establishment Name')).toHaveValue('M/s Verma & Sons');
  // The empty field that had the focus during the wait must not have caused a message.
  await expect(page.locator('ion-alert')).toHaveCount(0);
  // The owner's name now differs from what the registration brought. Passing through the empty
  // licence field must neither reset it nor send a request, which the two checks below confirm.
  await form(page).getByLabel('Owner Name').fill('Asha Verma');
  await form(page).getByLabel('Shops And Establishment Registration Number').focus();
  await page.keyboard.press('Tab');
  await expect(form(page).getByLabel('Owner Name')).toHaveValue('Asha Verma');
  expect(sandbox.requests.map((one) => one['serviceName'])).not.toContain('getLicenseDetailsMap');
  await choose(page, 'Class of Employee', 'Private company');
  await form(page).getByLabel('RC Date').fill('2026-02-01');
  await next(page);
  await next(page);
  await form(page).locator('section:not([hidden])').getByLabel('Building or Shop Number').fill('7');
  await form(page).locator('section:not([hidden])').getByLabel('Area').fill('Old Town');
  await next(page);
  // Two more slides are passed with nothing filled in.
  await next(page);
  await next(page);
  // Rows on hidden slides are in the document too; `:visible` keeps them out of the counts and of
  // `first()` and `last()`.
  const rows = form(page).locator('fieldset.row:visible');
  await choose(page, 'Salary Range', 'More than Rs 12000');
  // A negative number is refused when Next is tapped, and the form stays on the slide, where the
  // number is then corrected.
  await rows.first().getByLabel('Number of Employee').fill('-2');
  await next(page);
  await expect(rows.first().getByText('Please enter a whole number of 1 or more')).toBeVisible();
  await rows.first().getByLabel('Number of Employee').fill('3');
  await rows.first().getByLabel('Number of Employee').blur();
  // Three employees at 200 each make 600.
  await expect(form(page).getByLabel('Total Tax Amount')).toHaveValue('₹ 600');
  await form(page).getByRole('button', { name: 'Add' }).last().click();
  await expect(rows).toHaveCount(2);
  await checkScreen(page);
  // Both rows have a button with this name, so the choice is made inside the last row instead of
  // with the `choose` helper.
  await rows.last().getByRole('button', { name: 'Salary Range' }).click();
  await page.locator('page-searchdd .options').getByText(/9000 to 12000/).click();
  await rows.last().getByLabel('Number of Employee').fill('2');
  await rows.last().getByLabel('Number of Employee').blur();
  // The second row adds two employees at 150 each, so 600 + 300 = 900.
  await expect(form(page).getByLabel('Total Tax Amount')).toHaveValue('₹ 900');
  await rows.first().getByRole('button', { name: /REMOVE/ }).click();
  // Removing the first row takes its 600 away at once and leaves the 300 of the other.
  await expect(form(page).getByLabel('Total Tax Amount')).toHaveValue('₹ 300');
  expect(sandbox.requests.filter((one) => one['serviceName'] === 'logErrorMsgMobile')).toEqual([]);
});

test('the hand-written registrations do the same', async ({ page, sandbox }) => {
  // The address is opened before the login, and the page it names is expected once the login is
  // done.
  await page.goto('/#/rcregistration.component');
  await login(page);
  const screen = page.locator('page-rcregistration');
  // The locator is resolved at each use, so this one constant stands for whichever slide is in
  // view.
  const slide = screen.locator('section:not([hidden])');
  await slide.getByLabel('PEC Number').fill('PEC1');
  await slide.getByLabel('PEC Number').blur();
  await expect(slide.getByLabel('Owner Name')).toHaveValue('Asha Mohan Verma');
  await checkScreen(page);
  await slide.getByRole('button', { name: 'Class of Employee' }).click();
  await page.locator('page-searchdd .options').getByText('Private company').click();
  await slide.getByLabel('RC Date').fill('2026-02-01');
  // Within this test the name covers the imported helper: here it is a locator to click, not a
  // function that takes the page.
  const next = screen.getByRole('button', { name: 'Next' });
  await next.click();
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await next.click();
  await slide.getByLabel('MICR Code').fill('111111111');
  await slide.getByLabel('MICR Code').blur();
  // The unknown code is reported but doesn't hold the form back: Next still works, and the row
  // stays wrong until the final check.
  await closeAlert(page, 'No bank branch has this MICR code');
  await next.click();
  await next.click();
  await slide.getByRole('button', { name: 'Salary Range' }).click();
  await page.locator('page-searchdd .options').getByText('More than Rs 12000').click();
  await slide.getByLabel('Number of Employee').fill('3');
  await slide.getByLabel('Number of Employee').blur();
  await expect(slide.getByLabel('Total Tax Amount')).toHaveValue('₹ 600');
  await next.click();
  await attachDocuments(page, screen);
  const submitButton = screen.getByRole('button', { name: 'Submit' });
  await submitButton.click();
  // The message names the row and the field, as the last slide shows neither.
  await expect(page.locator('ion-toast').last()).toContainText('Bank Details 1, MICR Code');
  // The check leads back to what is missing.
  await expect(slide.getByText('There are no details for this yet')).toBeVisible();
  // Emptying the code is enough to make the row count as not filled in; the request then has an
  // empty list of accounts.
  await slide.getByLabel('MICR Code').fill('');
  // Three steps, as on the first way from the bank to the documents, which are still attached.
  await next.click();
  await next.click();
  await next.click();
  await submitButton.click();
  await page.locator(ok).last().click();
  await expect(page.locator('ion-alert').last()).toContainText('Acknowledgement number RC');
  // The total is a text and covers the whole row, while `tax` is a number and holds the rate for
  // one employee: 3 × 200 = 600.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveRcRegistration')!['employersRegistrationBean'])
    .toMatchObject({
      pecNo: 'PEC1', totalTaxAmount: '600', ownerFaxNumber: '0', pfsnlTaxEmployersBankDtlsBean: [],
      pfsnlTaxEmployersEmployeeDtlsBean: [{ noOfEmp: '3', tax: 200, operationFlag: 'A' }],
    });
});

test('a citizen enrols by hand, with what a shop licence knows', async ({ page, sandbox }) => {
  const screen = await openByAddress(page, sandbox, 'ecregistration', 'page-ecregistration');
  const slide = screen.locator('section:not([hidden])');
  const next = screen.getByRole('button', { name: 'Next' });
  const licence = slide.getByLabel('Shops And Establishment Registration Number');
  await licence.fill('SE1');
  // Leaving the field looks up the licence, which then fills in the establishment.
  await licence.blur();
  await expect(slide.getByLabel('Establishment Name')).toHaveValue('Verma Stores');
  await slide.getByLabel('Owner Name').fill('Meera Rao');
  // What the citizen has changed stays; the rest goes with the number that brought it.
  await licence.fill('');
  await licence.blur();
  await expect(slide.getByLabel('Establishment Name')).toHaveValue('');
  await expect(slide.getByLabel('Owner Name')).toHaveValue('Meera Rao');
  await licence.fill('SE1');
  await licence.blur();
  await expect(slide.getByLabel('Establishment Name')).toHaveValue('Verma Stores');
  // The name is typed once more after the second lookup, so the request has to carry it whatever
  // the licence brought.
  await slide.getByLabel('Owner Name').fill('Meera Rao');
  await slide.getByLabel('Date of Birth').fill('1980-05-05');
  await slide.getByLabel('Commencement Date').fill('2026-01-10');
  await next.click();
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await next.click();
  // The tick copies the address of the establishment. That is why both city codes in the request
  // are 301046 although no city was chosen.
  await slide.getByLabel('Same as Above').check();
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await next.click();
  await choose(page, 'Sub Category', 'Doctor', slide);
  await choose(page, 'Owner Type', 'Proprietor', slide);
  // Four steps lead from the profession to the documents. The slides between are left empty, and
  // their lists go out empty.
  for (let i = 0; i < 4; i++) {
    await next.click();
  }
  await attachDocuments(page, screen);
  await screen.getByRole('button', { name: 'Submit' }).click();
  await page.locator(ok).last().click();
  await expect(page.locator('ion-alert').last()).toContainText('Acknowledgement number PEC');
  const bean = sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveEcRegistration')!['applicantRegistrationBean'];
  expect(bean).toMatchObject({
    applFirstName: 'Meera Rao', estcmnAddressCity: '301046', rescmnAddressCity: '301046', totalAmount: '2500',
    pfsnlTaxECBankDtlsBean: [], pfsnlTaxApplRegActTxnDtlsBean: [], areOtherTenemnetDtls: '0',
  });
});

test('name, accounts, exemption and cancellation of an enrolment are changed', async ({ page, sandbox }) => {
  const find = async (entry: string) => {
    await openForm(page, entry);
    await form(page).getByLabel('Professional Tax Number').fill('PEC1');
    await submit(page);
    // The search stays in the document beneath the form that it opens, so two forms mean that the
    // registration was found.
    await expect(page.locator('app-dynamic-form')).toHaveCount(2);
    await expect(page.locator('ion-loading')).toHaveCount(0);
  };
  // Sends the form and clears everything that lies over the start: both forms close, the menu
  // shows again and is left too. Only then can `find` open the next entry.
  const confirmed = async () => {
    await submit(page);
    await closeAlert(page, 'Saved Successfully with application no.');
    await expect(page.locator('app-dynamic-form')).toHaveCount(0);
    await expect(page.locator('page-dynamic-menu')).toBeVisible();
    await page.locator('page-dynamic-menu .page-back').click();
    await expect(page.locator('page-dynamic-menu')).toHaveCount(0);
  };
  const sent = (serviceName: string) => sandbox.requests.findLast((one) => one['serviceName'] === serviceName)!;
  await login(page);

  await find('Applicant Name and Address Update');
  await form(page).getByLabel('Owner Name').fill('Asha Verma');
  await next(page);
  await expect(form(page).getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await next(page);
  await expect(form(page).getByLabel('Establishment Tenement Number').last()).toHaveValue('4600102');
  await form(page).getByLabel('Shop And Establishment Registration Number').fill('SE9');
  await next(page);
  await attachDocuments(page);
  await confirmed();
  const changed = sent('handleSaveNameAddrUpdt')['applicantRegistrationBean'];
  expect(changed).toMatchObject({ applFirstName: 'Asha Verma', pfsnlTaxId: '5001' });
  // The list goes out under two keys that differ only in the case of their first letter, and both
  // must hold the changed licence number.
  expect([changed['PfsnlTaxECTenementDtlsBean'], changed['pfsnlTaxECTenementDtlsBean']])
    .toMatchObject([[{ ecSELicenseNo: 'SE9' }], [{ ecSELicenseNo: 'SE9' }]]);
  // An object joined into a text would read `[object Object]`, so this catches rows that were not
  // encoded properly.
  expect(JSON.stringify(changed)).not.toContain('[object');

  // Set before the form opens, so that the first lookup of the bank fails. The bank's name must
  // show all the same and go out with the new account number.
  sandbox.switch({ serviceName: 'handleGetBankDtlsFromMICR', mode: 'broken', times: 1 });
  await find('Bank Details Update');
  await next(page);
  await expect(form(page).getByLabel('Bank Name')).toHaveValue('Town Savings Bank');
  await form(page).getByLabel('Account Number').fill('555');
  await next(page);
  await attachDocuments(page);
  await confirmed();
  // The one row keeps its bank and has the new number 555; a second row would fail the comparison.
  expect(sent('savePfsnlTaxEcRcUpdatedBankDtls')['pfsnlTaxUpdateEcRcBankDtlsBean']['pfsnlTaxEcRcBankDtlsBean'])
    .toMatchObject([{ mircCode: '390002001', bankCodeName: 'Town Savings Bank', accountNo: '555', operationFlag: 'A' }]);

  await find('Professional Tax Exemption');
  await next(page);
  await next(page);
  // Here the year and the remarks are filled in, without a disability percentage.
  await choose(page, 'Financial Year', '2026-2027');
  await form(page).getByLabel('Remarks').fill('By age');
  await next(page);
  await attachDocuments(page);
  await confirmed();

  await find('Registration Cancellation');
  await next(page);
  await form(page).getByLabel('Remarks').fill('Closed');
  // A cancellation is confirmed without attaching documents.
  await confirmed();
  expect(sent('savePfsnlTaxNoCnclPortaReqTemp')['pfsnlTaxNumberCancellationBean']).toMatchObject({ cancelRemarks: 'Closed' });
});
