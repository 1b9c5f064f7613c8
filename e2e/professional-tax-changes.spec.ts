/*
 * Changes an existing professional tax registration, PEC1, through the browser and then reads from
 * the sandbox what was sent. Both tests repeat one cycle: `find` goes from the department's menu
 * through a search to the form, the test walks the slides, and `send` submits and comes back to
 * the menu, where the next `find` has to start. The order of the steps matters, because a later
 * search must show what an earlier change has saved. Payloads are checked on the last recorded
 * request of a service, so a check belongs right after its `send`.
 */
import { Locator, Page } from '@playwright/test';
import { checkScreen, expect, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, ok } from './forms';

/**
 * Hidden slides stay in the document, and a label can occur on several of them. The locator is
 * evaluated anew at each use, so it follows the form from slide to slide.
 */
const slideOf = (screen: Locator) => screen.locator('section:not([hidden])');

/** From the department's menu to the form of a change, with the registration PEC1 in it. */
async function find(page: Page, card: string, element: string, form = element): Promise<Locator> {
  await page.locator('page-professionaltax').getByRole('button', { name: card }).click();
  // The tag of the search page is the element's name with `search` added: `page-exemption` gives
  // `page-exemptionsearch`. `form` is passed only where the form's own tag differs, as with
  // `page-categoryupdateform`.
  const search = page.locator(`${element}search`);
  await search.getByLabel('Professional Tax Number').fill('PEC1');
  await search.getByLabel('Professional Tax Number').press('Enter');
  const screen = page.locator(form);
  await expect(screen).toBeVisible();
  // The form can be visible while the loading overlay still covers it, so callers get it only once
  // the overlay has gone.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  return screen;
}

const next = (screen: Locator) => screen.getByRole('button', { name: 'Next' }).click();

/** Sends the form; the number comes over the search, from which the menu shows again. */
async function send(page: Page, screen: Locator, prefix: string): Promise<void> {
  await screen.getByRole('button', { name: 'Submit' }).click();
  // This confirms the question that Submit raises; the acknowledgement is a second alert, checked
  // in the next step.
  await page.locator(ok).last().click();
  await closeAlert(page, `Acknowledgement number ${prefix}`);
  await expect(screen).toHaveCount(0);
  // Ionic keeps covered pages in the document and marks them hidden. Without the filter the back
  // button of such a page could be the one that is clicked.
  await page.locator('.ion-page:not(.ion-page-hidden) .page-back').last().click();
  await expect(page.locator('page-professionaltax')).toBeVisible();
}

test('accounts that nobody touched survive a change of the others', async ({ page, sandbox }) => {
  await openByAddress(page, sandbox, 'professionaltaxmenu', 'page-professionaltax');
  // It is a function so that each call looks up the latest request; a value taken here would be
  // missing, since nothing has been sent yet.
  const sent = () => sandbox.requests.findLast((one) => one['serviceName'] === 'savePfsnlTaxEcRcUpdatedBankDtls')![
    'pfsnlTaxUpdateEcRcBankDtlsBean'] as Record<string, unknown>;
  let screen = await find(page, 'Bank Details Update', 'page-bankdetailsupdate');
  await next(screen);
  // The locator is built on the first `screen` but stays usable after `screen` is assigned again,
  // because the second form has the same tag and locators are resolved at each use.
  const rows = slideOf(screen).locator('fieldset');
  await expect(rows.first().getByLabel('Bank Name')).toHaveValue('Town Savings Bank');
  await checkScreen(page);
  for (const account of ['222', '333']) {
    await screen.getByRole('button', { name: 'Add' }).click();
    await rows.last().getByLabel('MICR Code').fill('390003002');
    // Leaving the field is what asks for the bank. The test waits for the name before it types the
    // account number, so the answer can't arrive in the middle of typing.
    await rows.last().getByLabel('MICR Code').blur();
    await expect(rows.last().getByLabel('Bank Name')).toHaveValue('Riverside Bank');
    await rows.last().getByLabel('Account Number').fill(account);
  }
  await next(screen);
  await attachDocuments(page, screen);
  await send(page, screen, 'BU');

  screen = await find(page, 'Bank Details Update', 'page-bankdetailsupdate');
  await next(screen);
  // One account from the registration and the two added above: the first change was stored.
  await expect(rows).toHaveCount(3);
  // The answer for the new bank is lost: nothing of the former bank stays, and leaving the field asks again.
  sandbox.switch({ serviceName: 'handleGetBankDtlsFromMICR', mode: 'broken', times: 1 });
  // Only the middle account is edited; the first and the third are the ones that have to survive.
  await rows.nth(1).getByLabel('MICR Code').fill('390002001');
  await rows.nth(1).getByLabel('MICR Code').blur();
  await page.locator(ok).last().click();
  await expect(rows.nth(1).getByLabel('IFSC Code')).toHaveValue('');
  // Focus is back in the field with the code still in it, so leaving it once more repeats the
  // lookup without typing.
  await expect(rows.nth(1).getByLabel('MICR Code')).toBeFocused();
  await rows.nth(1).getByLabel('MICR Code').blur();
  await expect(rows.nth(1).getByLabel('IFSC Code')).toHaveValue('TSBK0000001');
  await next(screen);
  await attachDocuments(page, screen);
  await send(page, screen, 'BU');
  // An array in `toMatchObject` must have the same length, so this also proves that no account was
  // lost or doubled. The middle one has changed from bank 72 to 71 and kept its number 222.
  expect(sent()).toMatchObject({
    pfsnlTaxId: '5001', professionType: '1', langId: '1', pfsnlTaxEcRcBankDtlsBean: [
      { mircCode: '390002001', bankCodeName: 'Town Savings Bank', accountNo: '10002000300', operationFlag: 'A' },
      { mircCode: '390002001', bankCode: '71', accountNo: '222', operationFlag: 'A' },
      { mircCode: '390003002', bankCode: '72', accountNo: '333', operationFlag: 'A' },
    ],
  });
  expect(sent()).not.toHaveProperty('pfsnlTaxNo');
});

test('an enrolment gets another name and profession, is exempted and given back', async ({ page, sandbox }) => {
  await openByAddress(page, sandbox, 'professionaltaxmenu', 'page-professionaltax');
  const sent = (serviceName: string, bean: string) =>
    sandbox.requests.findLast((one) => one['serviceName'] === serviceName)![bean];

  let screen = await find(page, 'Applicant Name and Address Update', 'page-nameaddressupdate');
  await screen.getByLabel('Owner Name').fill('Asha Verma');
  await next(screen);
  await expect(screen.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await next(screen);
  await expect(slideOf(screen).getByLabel('Establishment Tenement Number')).toHaveValue('4600102');
  await screen.getByRole('button', { name: 'Back' }).last().click();
  // A new district empties the city chosen before. The slides can still be passed with Next, and
  // the gap is reported only on Submit.
  await choose(page, 'District', 'Somrelkheri', slideOf(screen));
  await next(screen);
  await next(screen);
  await attachDocuments(page, screen);
  // Another district has other cities: the form leads back to the one that is missing.
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect(screen.getByText('City is required')).toBeVisible();
  await choose(page, 'District', 'Umrelpur', slideOf(screen));
  await choose(page, 'City', 'Kirankot', slideOf(screen));
  // Two steps lead from the address back to the end. The documents attached before the refusal
  // still count, so they aren't attached again.
  await next(screen);
  await next(screen);
  await send(page, screen, 'NA');
  const renamed = sent('handleSaveNameAddrUpdt', 'applicantRegistrationBean');
  expect(renamed).toMatchObject({
    applFirstName: 'Asha Verma', estcmnAddressCity: '301046', ownerFaxNumber: '0', applLastName: '',
    pfsnlTaxECTenementDtlsBean: [{ ecTenementNumber: '4600102', ecSELicenseNo: 'SE2' }],
  });
  expect(Object.keys(renamed)).not.toContain('pfsnlTaxEstAddDtlsBean');

  screen = await find(page, 'Applicant Profession Category Update', 'page-categoryupdate',
    'page-categoryupdateform');
  // The name saved by the previous change comes back with the search.
  await expect(screen.getByLabel('Owner Name')).toHaveValue('Asha Verma');
  await next(screen);
  await next(screen);
  await choose(page, 'Sub Category', 'Lawyer', slideOf(screen));
  // The amount follows from the sub category, so waiting for it also waits for the answer.
  await expect(slideOf(screen).getByLabel('Total Amount')).toHaveValue('2500');
  await choose(page, 'Effective Date', '2026-2027', slideOf(screen));
  await checkScreen(page);
  await next(screen);
  await attachDocuments(page, screen);
  await send(page, screen, 'CU');
  // The financial year goes as the last two digits of its second year: 2026-2027 is sent as 27.
  // The former profession travels along with the new one.
  expect(sent('handleSaveCategoryUpdt', 'applicantRegistrationBean')).toMatchObject({
    professionCodeName: 'Legal professions', totalAmount: '2500', finYear: '27', professionCodeNameOld: 'Traders',
  });

  // The next search knows the new profession.
  screen = await find(page, 'Applicant Profession Category Update', 'page-categoryupdate', 'page-categoryupdateform');
  await next(screen);
  await expect(slideOf(screen).getByLabel('Sub Category')).toHaveValue('Lawyer');
  // The first tap only warns that the form will be lost.
  await screen.locator('.page-back').click();
  await screen.locator('.page-back').click();
  await expect(screen).toHaveCount(0);
  // Leaving the form uncovers the search, and one more step back is needed before `find` can click
  // a card of the menu.
  await page.locator('page-categoryupdatesearch .page-back').click();

  screen = await find(page, 'Professional Tax Exemption', 'page-exemption');
  await next(screen);
  await next(screen);
  await screen.getByLabel('Date of Birth').fill('1990-01-01');
  // 39 lies just under the limit and is refused; 40, filled in below, is accepted.
  await screen.getByLabel('Disability Percentage').fill('39');
  await choose(page, 'Financial Year', '2025-2026', slideOf(screen));
  await slideOf(screen).getByLabel('Remarks').fill('By disability');
  await next(screen);
  await attachDocuments(page, screen);
  await screen.getByRole('button', { name: 'Submit' }).click();
  await closeAlert(page, 'Not Applicable for this criteria');
  // The form leads back to what may be changed.
  await screen.getByLabel('Disability Percentage').fill('40');
  // The other fields have kept their values, so one step brings the form back to the documents.
  await next(screen);
  await send(page, screen, 'EX');
  expect(sent('handleSavePfsnlTaxExemption', 'pfsnlTaxExemptionBean')).toMatchObject({
    birthDate: '1990-01-01', disabilityPerc: '40', finYear: '26', remarks: 'By disability', phoneNo: '0', fax: '0',
  });

  screen = await find(page, 'Registration Cancellation', 'page-registrationcancellation');
  await next(screen);
  await screen.getByLabel('Remarks').fill('Closed');
  await checkScreen(page);
  // Unlike the other changes, a cancellation is sent here without attaching documents.
  await send(page, screen, 'CN');
  // Apart from the remarks nothing was typed: city, profession, arrears and tenement come with the
  // registration that was found.
  expect(sent('savePfsnlTaxNoCnclPortaReqTemp', 'pfsnlTaxNumberCancellationBean')).toMatchObject({
    cancelRemarks: 'Closed', cityCode: '301046', professionType: '1', arrearsAmount: '0', tenementNumber: '4600101',
  });
});
