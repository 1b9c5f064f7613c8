/*
 * Applies for fire certificates, renews them and calls the fire brigade, then compares the bean
 * that reached the sandbox with what was typed. The first two tests use the pages reached by
 * address, the third the general form opened through the search, so the certificate is covered in
 * both ways of filling it in. Services are made to fail for a set number of calls, and the same
 * form must then go on to succeed. Each saving is read as the last request of its service, so it
 * has to be checked before the next one is sent.
 */
import { Page } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, form, next as goOn, ok, submit as send } from './forms';

/**
 * The name must match exactly, or a longer entry containing it could be tapped. Returns once the
 * form is there.
 */
async function openFromSearch(page: Page, name: string): Promise<void> {
  await page.locator('page-dynamic-home').getByRole('button', { name: 'Search' }).click();
  await page.locator('page-search').getByText(name, { exact: true }).click();
  await expect(form(page)).toBeVisible();
}

test('a school asks for its fire certificate by hand, and renews another', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'firemenu', 'page-firemenu');
  await menu.getByRole('button', { name: 'NOC for Fire' }).click();
  const screen = page.locator('page-firenoc');
  const slide = screen.locator('section:not([hidden])');
  const next = screen.getByRole('button', { name: 'Next' });
  const submit = screen.getByRole('button', { name: 'Submit' });
  // Stations that did not come are asked for again by a tap.
  sandbox.switch({ serviceName: 'handleLoadFneFireNocReg', mode: 'broken', times: 2 });
  // Choosing the town loads the stations and uses up the first failure. The tap on the empty
  // station field asks again and uses up the second; the third request brings the list.
  await choose(page, 'Nagarpalika Name', 'Kirankot', screen);
  await closeAlert(page, 'Please Try after sometime');
  await slide.getByRole('button', { name: 'Fire Station Name' }).click();
  await closeAlert(page, 'Please Try after sometime');
  await choose(page, 'Fire Station Name', 'Central Fire Station', screen);
  // The address is not chosen by hand but follows from the station.
  await expect(slide.getByRole('button', { name: 'Fire Station Address' })).toContainText('1 Station Road');
  await choose(page, 'Type of Ownership', 'Trust', screen);
  await slide.getByLabel('Ownership Title').fill('Town School');
  await slide.getByLabel('Number of Blocks').fill('2');
  await checkScreen(page);
  await next.click();
  await slide.getByLabel('Name of Block').fill('A');
  await slide.getByLabel('Number of Floors').fill('3');
  await slide.getByRole('button', { name: 'Add' }).click();
  // After Add there are two blocks with the same labels, so the new one is the last.
  await slide.getByLabel('Name of Block').last().fill('B');
  await slide.getByLabel('Number of Floors').last().fill('5');
  await next.click();
  await slide.getByLabel('Height of Building').fill('18.5');
  // The kind of building is set from the height when the field is left: 18.5 gives a high rise.
  await slide.getByLabel('Height of Building').blur();
  await expect(slide.getByRole('button', { name: 'Type of Building' })).toContainText('High rise');
  // A low rise does not fit this height and is refused with an alert, while another kind of
  // building is accepted.
  await choose(page, 'Type of Building', 'Low rise', screen);
  await closeAlert(page, 'must be HIGH RISE');
  await choose(page, 'Type of Building', 'Other building', screen);
  await slide.getByLabel('Plot Area').fill('900');
  await choose(page, 'Type of Occupancy', 'Educational', screen);
  await slide.getByLabel('House Name').fill('School House');
  await slide.getByLabel('Area Name').fill('New Town');
  await slide.getByLabel('Pincode').fill('390046');
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await next.click();
  // Copies the address of the slide before, so that it need not be typed twice.
  await slide.getByLabel('Same as Above').check();
  await expect(slide.getByLabel('House Name')).toHaveValue('School House');
  // Sent once without the declaration to see it refused; the form keeps its values and can be
  // completed.
  await submit.click();
  await closeAlert(page, 'All checklist are mandatory');
  await slide.getByLabel('Declaration').check();
  await checkScreen(page);
  await submit.click();
  // The first tap on OK confirms the sending, and a new alert then brings the number. The last
  // alert is the one on top.
  await page.locator(ok).last().click();
  await expect(page.locator('ion-alert').last()).toContainText('acknowledgement number is FN');
  const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'saveFneFireNoc')!['fireemergencyservicesBean'];
  // Fields are compared with their types: heights and storeys go as text, the country as a number,
  // and a zone that was never filled as null. The blocks must be exactly two, in the order they
  // were added.
  expect(sent).toMatchObject({
    buildingHeight: '18.5', buildingCode: '3400054', selectedChkList: '3400121', basementZoneNumber: null,
    fireStationAddressCode: '3400301', countryCode: 100000, houseNameResDtls: 'School House', fromPortal: 'Y',
    fneFireBlockDtlsBean: [{ nameOfBlock: 'A', noOfStoreys: '3', hollowZone: '2', operationFlag: 'A' }, { nameOfBlock: 'B' }],
  });
  // toMatchObject passes over additional fields, so one that must be missing needs a check of its
  // own.
  expect(sent).not.toHaveProperty('streetName');
  await page.locator(ok).last().click();

  await menu.getByRole('button', { name: 'Renew Fire NOC' }).click();
  const search = page.locator('page-renewfirenoc');
  await expect(search).toContainText('Verma Plaza');
  await checkScreen(page);
  await search.locator('page-searchlist').getByRole('button', { name: /More/ }).first().click();
  // A renewal opens the same page as a new application, so screen, slide and next are used again.
  // What was approved can't be edited; the mobile number can.
  await expect(screen.getByLabel('Ownership Title')).not.toBeEditable();
  await next.click();
  await next.click();
  // Without an exact match every label containing these two letters would be found as well.
  await expect(slide.getByLabel('No', { exact: true })).toBeChecked();
  await next.click();
  await expect(slide.getByLabel('House Name')).not.toBeEditable();
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await slide.getByLabel('Mobile Number').fill('9000000009');
  // The documents are listed once, as they are at this moment, and ticked one by one; their codes
  // are sent in one text, separated by commas.
  for (const document of await slide.locator('.documents input').all()) {
    await document.check();
  }
  await submit.click();
  await page.locator(ok).last().click();
  await expect(page.locator('ion-alert').last()).toContainText('acknowledgement number is FN');
  // The old number goes along, which ties the renewal to its certificate, together with the
  // changed mobile number.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'saveFneFireNoc')!['fireemergencyservicesBean'])
    .toMatchObject({ fireAckNo: 'FN1', mobileNumber: '9000000009', selectedChkList: '3400131,3400132,3400133' });
});

test('an organiser asks for the fire brigade at a fair', async ({ page, sandbox }) => {
  const screen = await openByAddress(page, sandbox, 'emergencycall', 'page-emergency');
  await screen.getByLabel('Address of Emergency').fill('Fair ground');
  await choose(page, 'Type of Emergency', 'Fire brigade at a gathering', screen);
  await screen.getByLabel('Date of Visit').fill('2027-01-02');
  // One day before the start, so the form objects. With the 4th instead the duration is 4 - 2 = 2
  // days; the first day is not counted.
  await screen.getByLabel('End of Visit').fill('2027-01-01');
  await closeAlert(page, 'can not be less');
  await screen.getByLabel('End of Visit').fill('2027-01-04');
  await expect(screen.getByLabel('Duration (Days)')).toHaveValue('2');
  await checkScreen(page);
  sandbox.switch({ serviceName: 'saveEmergencyReg', mode: 'refuse', errorMsg: '', times: 1 });
  // The button only brings up a question; the request goes out when that is answered with OK.
  const submit = async () => {
    await screen.getByRole('button', { name: 'Submit' }).click();
    await page.locator(ok).last().click();
  };
  await submit();
  await closeAlert(page, 'There is an error while processing');
  // The form stays open after the refusal. A flood has no visit, so the dates and the duration
  // typed before are sent as null although they were filled in.
  await choose(page, 'Type of Emergency', 'Flood', screen);
  await submit();
  await expect(page.locator('ion-alert').last()).toContainText('register number is EM');
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'saveEmergencyReg')).toMatchObject({
    postCode: '10', langId: '1', emergencyBean: { emergencyAddress: 'Fair ground', dateOfVisit: null, durationDays: null },
  });
});

test('a school applies with the documents of its building, and renews a certificate that has run out', async ({
  page, sandbox,
}) => {
  await login(page);
  await openFromSearch(page, 'NOC for Fire');
  const field = (name: string) => form(page).locator('section:not([hidden])').getByLabel(name);
  await expect(form(page).getByRole('button', { name: 'Fire Station Name' })).toBeEnabled();
  // The stations fail to load once when the town is chosen, yet a station can be chosen after the
  // alert.
  sandbox.switch({ serviceName: 'handleLoadFneFireNocReg', mode: 'broken', times: 1 });
  await choose(page, 'Nagarpalika Name', 'Kirankot');
  await closeAlert(page, 'There is an error');
  await choose(page, 'Fire Station Name', 'Central Fire Station');
  await expect(form(page).getByRole('button', { name: 'Fire Station Address' })).toContainText('1 Station Road');
  // The server knows no address of this one.
  await choose(page, 'Fire Station Name', 'Industrial Area Fire Station');
  await choose(page, 'Type of Ownership', 'Trust');
  await field('Ownership Title').fill('Town School');
  // Two blocks are announced, but only one is described below. The form lets this pass from slide
  // to slide and objects when it is sent.
  await field('Number of Blocks').fill('2');
  await goOn(page);
  await field('Name of Block').fill('A');
  await field('Number of Floors').fill('3');
  await goOn(page);
  await field('Height of Building').fill('18.5');
  await field('Height of Building').blur();
  await choose(page, 'Type of Building', 'Other building');
  await field('Plot Area').fill('900');
  await choose(page, 'Type of Occupancy', 'Educational');
  await field('House Name').fill('School House');
  await field('Area Name').fill('New Town');
  await field('Pincode').fill('390046');
  await field('Name of Applicant').fill('Asha Verma');
  await goOn(page);
  await field('Same as Above').check();
  await goOn(page);
  await expect(form(page).locator('section:not([hidden]) .document')).toHaveCount(1);
  await checkScreen(page);
  await attachDocuments(page);
  await send(page);
  await closeAlert(page, 'must be same as Number of block');
  // The refusal leads back to the slide of the blocks, with its entries kept: field looks only at
  // the open slide.
  await expect(field('Name of Block')).toHaveValue('A');
  await form(page).getByRole('button', { name: 'Back' }).last().click();
  await field('Number of Blocks').fill('1');
  // Back on the first of five slides, four steps lead to the documents again. What was filled in
  // and attached before is still there, so nothing is entered twice.
  for (let slide = 0; slide < 4; slide++) {
    await goOn(page);
  }
  await send(page);
  await expect(page.locator('ion-alert').last()).toContainText('application no. FN');
  // The station chosen last is sent, even though no address is known for it.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'saveFneFireNoc')!['fireemergencyservicesBean'])
    .toMatchObject({
      buildingHeight: '18.5', buildingCode: '3400054', fireStationCode: '3400203', houseNameResDtls: 'School House',
    });
  await page.locator(ok).last().click();

  await openFromSearch(page, 'Renew Fire NOC');
  const cards = form(page).locator('page-searchlist');
  // The last card belongs to an application that is not approved, so it can't be renewed; the
  // first one opens.
  await cards.getByRole('button', { name: /More/ }).last().click();
  await closeAlert(page, 'not yet approved');
  await cards.getByRole('button', { name: /More/ }).first().click();
  // The form comes filled from the old certificate, with the station shown by its name.
  await expect(form(page).getByLabel('Ownership Title')).toHaveValue('Verma Plaza');
  await expect(form(page).getByRole('button', { name: 'Fire Station Name' })).toContainText('Central Fire Station');
});
