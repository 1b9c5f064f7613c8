/*
 * Plays four long journeys: a plumber's new licence, its renewal, a family's water connection that
 * is later closed, and a society's drain. The licence tests enter by address and work on a screen
 * of their own, moved by the local next; the other two log in, enter through the home tile and use
 * the shared form helpers goOn and send. Locators are looked up anew at each use, so a slide
 * defined once follows whichever section is shown. Each journey ends by comparing the last
 * recorded request with what was typed, chosen or loaded.
 */
import { Locator } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, form, next as goOn, ok, openEntry, submit as send } from './forms';

const next = (screen: Locator) => screen.getByRole('button', { name: 'Next' }).click();

test('a plumber applies for a licence by hand, with proof of what was learnt and done', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'plumberconnectionmenu', 'page-plumberconnectionmenu');
  await menu.getByRole('button', { name: 'Plumber License', exact: true }).click();
  const screen = page.locator('page-plumberlicense');
  // Sections that aren't shown stay in the document with a hidden attribute. Without the filter, a
  // label such as Street Name, which both address slides have, would match twice.
  const slide = screen.locator('section:not([hidden])');
  await choose(page, 'License Type', 'Drainage plumber', screen);
  const birth = slide.getByLabel('Date of Birth');
  // Counted from the current year, so the date lies in the future whenever the test runs. The age
  // is then told as 0 and not as a negative number, and the field is emptied.
  await birth.fill(`${new Date().getFullYear() + 30}-01-01`);
  await birth.blur();
  await closeAlert(page, 'Your Age is 0 years, It must be above 18 years');
  await expect(birth).toHaveValue('');
  await birth.fill('1990-05-04');
  await slide.getByLabel('First Name').fill('Asha');
  await slide.getByLabel('Last Name').fill('Verma');
  await choose(page, 'Zone', 'East Zone', screen);
  await choose(page, 'Ward', 'Ward 1', screen);
  await checkScreen(page);
  await next(screen);
  await slide.getByLabel('Building / Apartment Number').fill('12 Lake View');
  await slide.getByLabel('Street Name').fill('Station Road');
  await slide.getByLabel('Area Name').fill('Old Town');
  // A new application starts with a city already set; the renewal below must show the licence's
  // own instead.
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await slide.getByLabel('Pincode').fill('390046');
  await next(screen);
  // Copies what was typed on the slide before, so the first address has to be complete by now.
  await slide.getByLabel('Same as Above').check();
  await expect(slide.getByLabel('Street Name')).toHaveValue('Station Road');
  await next(screen);
  await choose(page, 'Other Qualifications', 'ITI plumber course', screen);
  await slide.getByLabel('Institute Name').fill('Town School');
  // Three years back is the measure for the experience typed next: 3.5 years are turned down at
  // Submit, 3 years pass.
  await choose(page, 'Year of Course Completion', String(new Date().getFullYear() - 3), screen);
  await next(screen);
  await slide.getByLabel('Name of Institute or Organisation').fill('Town Builders');
  await slide.getByLabel('Years of Experience').fill('3.5');
  await slide.getByLabel('Years of Experience').blur();
  // With a single row the total equals that row. The request later carries 3, so the total has to
  // follow the correction too.
  await expect(slide.getByLabel('Total Experience')).toHaveValue('3.5');
  await next(screen);
  // The count is retried until it fits, so this also waits for the list before anything is
  // attached.
  await expect(slide.locator('.document:has(.field-mark)')).toHaveCount(2);
  await attachDocuments(page, screen);
  const submit = screen.getByRole('button', { name: 'Submit' });
  // This Submit is stopped by the check before any confirmation is asked, which is why no ok is
  // tapped here as it is further down.
  await submit.click();
  await closeAlert(page, 'Your education and experience do not match');
  // After the alert the slide with the experience shows again, and one Next leads back to the
  // documents.
  await slide.getByLabel('Years of Experience').fill('3');
  await next(screen);
  // The refusal carries markup, and the citizen must read plain words without the tags. It holds
  // for one save, so the same button succeeds the next time.
  sandbox.switch({ serviceName: 'handleSavePlumberLicenseRequest', mode: 'refuse', errorMsg: '<b>Closed</b> today', times: 1 });
  await submit.click();
  await page.locator(ok).last().click();
  await closeAlert(page, 'Closed today');
  await submit.click();
  await page.locator(ok).last().click();
  await closeAlert(page, 'register number is PL46');
  const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'handleSavePlumberLicenseRequest')!;
  // The check list id is compared with the one beside the bean, so both places must carry the same
  // value. The ids of 0 and the flag A belong to rows that are being added.
  expect(sent).toMatchObject({
    langId: '1', loggedinPostCode: '10', applicationId: '1500013', isRenewSearch: 'false', isCancelSearch: 'false',
    plumberLicenseBean: {
      renewDate: null, renewExpiryDate: null, plumberLicId: '0', applicationType: '1500013', cityCode: '301046',
      presentStreetName: 'Station Road', totalExp: '3', checkListId: sent['checkListId'],
      wdPlumberEducationDtlsBean: [{ educationId: '0', operationFlag: 'A', applicantQualificationList: '1500312' }],
      wdPlumberExperienceDtlsBean: [{ experienceId: '0', operationFlag: 'A', yearsOfExp: '3' }],
    },
  });
});

test('a plumber renews a licence by hand and keeps the own address', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'plumberconnectionmenu', 'page-plumberconnectionmenu');
  await menu.getByRole('button', { name: 'Renew Plumber License' }).click();
  const search = page.locator('page-searchconnection');
  // Doesn't wait for an outcome, because that differs: a toast turns a number down, while a good
  // one opens the licence screen.
  const find = async (number: string) => {
    await search.getByLabel('License Number').fill(number);
    await search.getByLabel('License Number').press('Enter');
  };
  await find('PL2');
  await expect(page.locator('ion-toast')).toContainText('A cancellation request');
  await find('PL4');
  // The toast of the first search may still be in the page, so the newest is read.
  await expect(page.locator('ion-toast').last()).toContainText('For Consumer number PL4,');
  await checkScreen(page);
  await find('PL1');
  const screen = page.locator('page-plumberlicense');
  const slide = screen.locator('section:not([hidden])');
  await expect(slide.getByLabel('First Name')).not.toBeEditable();
  await next(screen);
  // The address keeps the city of the licence. The default of a new application, Kirankot, would
  // show that the loaded value was overwritten.
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Sorvanganj');
  // Three more slides lead from the first address to the one with the validity, past the second
  // address and the education.
  for (let i = 0; i < 3; i++) {
    await next(screen);
  }
  await expect(slide.getByLabel('Valid Till')).toHaveValue('2029-12-31');
  await next(screen);
  await attachDocuments(page, screen);
  await screen.getByRole('button', { name: 'Submit' }).click();
  await page.locator(ok).last().click();
  await closeAlert(page, 'register number is PL46');
  // The matcher also fails when there is no such request, so this proves both that the search was
  // sent and that it left the field out.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'getRenewPlumLicValidationPortalApp'))
    .not.toHaveProperty('connectionType');
  // The city code is 301047 here and 301046 in the new application, which confirms in the request
  // what the screen showed.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'saveRenewPlumberLicensePortalApp')).toMatchObject({
    processNameForm: 'RenewPlumberLicenseRegistration', applicationId: '1500001', isRenewSearch: 'true',
    plumberLicenseBean: { cityCode: '301047', emailId: 'citizen1@example.com', renewDate: '2027-01-01', plumberLicId: '1551' },
  });
  // The renewal just saved now stands in the way of another one, so the number that opened before
  // is turned down.
  await find('PL1');
  await expect(page.locator('ion-toast')).toContainText('A renewal request');
});

test('a family gets water for its house from the home tile, then closes the connection', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Water and Drainage', 'Water Connection', 'Water Connection Registration');
  const slide = form(page).locator('section:not([hidden])');
  await choose(page, 'Connection use', 'Individual connection');
  await choose(page, 'Application Type', 'New connection');
  // The tap that leaves the number waits for its answer and then counts.
  sandbox.switch({ serviceName: 'getPropertyTaxDtlsByTenementNo', mode: 'slow', ms: 1500, times: 1 });
  await slide.getByLabel('Tenement number').fill('4600101');
  // No blur comes first: this tap itself leaves the field while the lookup still takes its 1500
  // ms.
  await goOn(page);
  // The street stands on the next slide, so it shows that the tap moved on once the answer was
  // there.
  await expect(slide.getByLabel('Street Name')).toHaveValue('Station Road');
  // Goes back to see that the late answer also filled the first slide, then forward to see that
  // the address stayed.
  await form(page).locator('app-slide-buttons').getByText('Back').click();
  await expect(slide.getByLabel('Property Tax Dues')).toHaveValue('₹ 1,840');
  await expect(slide.getByRole('button', { name: 'Ward' })).toContainText('Ward 1');
  await checkScreen(page);
  await goOn(page);
  await expect(slide.getByLabel('Street Name')).toHaveValue('Station Road');
  await goOn(page);
  // The owner lives abroad, where there is neither a state to choose nor a code of six figures.
  await choose(page, 'Country', 'Nepal');
  // Without a state there are no districts to offer, so the field is locked and the form must let
  // it stay empty.
  await expect(slide.getByRole('button', { name: 'District' })).toBeDisabled();
  for (const [label, text] of [['Building/Apartment Number', '7'], ['Street Name', 'Lake Road'], ['Area Name', 'Thamel'],
    ['Pincode', '44600']]) {
    await slide.getByLabel(label).fill(text);
  }
  await checkScreen(page);
  await goOn(page);
  await choose(page, 'Connection Size', '15 mm');
  await choose(page, 'Select Plumber Name', 'Kiran Shah');
  await expect(slide.getByLabel('Plumber Mobile Number')).toHaveValue('9000000012');
  await goOn(page);
  await attachDocuments(page);
  await send(page);
  await closeAlert(page, 'WD46');
  // The connection keeps the house's city while the present address carries the foreign country
  // and its code of five figures.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveWaterConnectionPortalApp')).toMatchObject({
    applicationId: '1500002', waterConnectionBean: {
      tenementNumber: '4600101', cityCode: '301046', plumberLicId: '4601', presentCountryCode: '133', presentPincode: '44600',
    },
  });

  // Two menus lie on the way, the second opened by the first. Covered ones stay in the document,
  // so the visible one is looked up for each tap.
  for (const name of ['Water Connection', 'Close Water Connection']) {
    await page.locator('page-dynamic-menu:not(.ion-page-hidden)').last().getByRole('button', { name }).click();
  }
  const find = async (number: string) => {
    await form(page).getByLabel('Consumer Number').fill(number);
    await send(page);
  };
  // A number with a request under way ends in an alert and leaves the form open, so the next
  // number can be typed at once.
  await find('WC4');
  await closeAlert(page, 'A renewal request');
  await find('WC10');
  await expect(slide.getByLabel('Society Name')).not.toBeEditable();
  // Three slides are passed as they were loaded; only the closing details have to be filled in.
  for (let i = 0; i < 3; i++) {
    await goOn(page);
  }
  await choose(page, 'Close Type', 'Permanent');
  await slide.getByLabel('Close Connection Remarks').fill('The house is sold');
  await goOn(page);
  await send(page);
  await expect(page.locator('ion-alert').last()).toContainText('WD46');
  // Nothing was typed for the members, yet both must be sent, in the order in which they were
  // stored: A1, then A2.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveCloseWaterConnectionPortalApp')).toMatchObject({
    applicationId: '1500005', waterConnectionBean: {
      waterConId: '1510', closeType: '1500301', WdWaterSocietyDtlsBean: [{ blockNumberSoc: 'A1' }, { blockNumberSoc: 'A2' }],
    },
  });
});

test('a society of five applies for a drain from the home tile', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Water and Drainage', 'Drainage Connection', 'Drainage Connection Registration');
  const slide = form(page).locator('section:not([hidden])');
  await choose(page, 'Connection use', 'Society connection');
  await choose(page, 'Application Type', 'New connection');
  await choose(page, 'Zone', 'East Zone');
  await choose(page, 'Ward', 'Ward 1');
  await slide.getByLabel('Society Name').fill('Lake View Society');
  // A regular expression minds capitals: Owner Name is the society's own field, Owner name that of
  // a member's row.
  await slide.getByLabel(/^Owner Name/).fill('Asha Verma');
  // Even rows take 4600101 and odd rows 4600102, so a number may occur more than once in one
  // society.
  for (let member = 0; member < 5; member++) {
    // The first row is there from the start, so Add is tapped four times for five members.
    if (member) {
      await slide.getByRole('button', { name: 'Add' }).click();
    }
    await slide.getByLabel('Tenement number').nth(member).fill(member % 2 ? '4600102' : '4600101');
    await slide.getByLabel('Tenement number').nth(member).blur();
    // Waits for each lookup before another row is added, so an answer is checked in the row that
    // asked for it.
    await expect(slide.getByLabel(/^Owner name/).nth(member)).toHaveValue(member % 2 ? 'Ravi Joshi' : 'Asha Mohan Verma');
    await expect(slide.getByLabel('Property Tax').nth(member)).toHaveValue(member % 2 ? '0' : '1840');
  }
  await goOn(page);
  for (const [label, text] of [['Building/Apartment Number', 'Lake View'], ['Street Name', 'Station Road'],
    ['Area Name', 'Old Town'], ['Pincode', '390046']]) {
    await slide.getByLabel(label).fill(text);
  }
  await goOn(page);
  await slide.getByLabel('Same as Above').check();
  await goOn(page);
  // The anchors pick the option with just this name and leave out longer ones that contain it.
  await choose(page, 'Type Of Property', /^Residential$/);
  await choose(page, 'Building Group', 'Flat');
  await choose(page, 'Usage Type', 'Rented out');
  await choose(page, 'Connection Size', '150 mm');
  await choose(page, 'Select Plumber Name', 'Meera Rao');
  await goOn(page);
  await attachDocuments(page);
  // Nothing typed is lost when no answer comes.
  sandbox.switch({ serviceName: 'handleSaveWaterConnectionPortalApp', mode: 'broken', times: 1 });
  await send(page);
  await closeAlert(page, 'your application may have arrived');
  // Sends again without filling anything in, which works only if the form kept all slides and
  // documents.
  await send(page);
  await expect(page.locator('ion-alert').last()).toContainText('WD46');
  const { waterConnectionBean: sent } = sandbox.requests.findLast((one) => one['serviceName'] === 'handleSaveWaterConnectionPortalApp')!;
  expect(sent).toMatchObject({ connectionType: '2', societyName: 'Lake View Society', presentStreetName: 'Station Road' });
  // Compares the rows in order: members 0, 2 and 4 owe 1840, members 1 and 3 owe 0. All are
  // flagged A.
  expect(sent['WdWaterSocietyDtlsBean'].map((one: Record<string, string>) => [one['propertyTaxSoc'], one['operationFlag']]))
    .toEqual([['1840', 'A'], ['0', 'A'], ['1840', 'A'], ['0', 'A'], ['1840', 'A']]);
  expect(sent).not.toHaveProperty('tenementNumber');
});
