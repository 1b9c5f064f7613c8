/*
 * Walks through the long forms for a planned building and for dividing land, slide by slide, and
 * compares the record that reaches the sandbox server with what was entered. The application
 * number comes first and fetches data for later slides, so each walk starts there. The tests
 * interfere on the server's side too: replies are refused or broken a set number of times, and a
 * stored application is altered while the form is open. The last test only hands in documents for
 * a number.
 */
import { Locator, Page } from '@playwright/test';
import { Sandbox } from '../sandbox/server';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, fill, form, nextOf, ok, openEntry, pass, slideOf } from './forms';

const NUMBER = 'ZELP Application number';
/**
 * Shared by both forms. The values go out as text, just as typed: 12.345456 keeps its six
 * decimals.
 */
const COORDINATES = { 'Min X': '12.345456', 'Min Y': '3', 'Max X': '13.5', 'Max Y': '4.25' };

async function submit(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.locator(ok).last().click();
}

async function tap(button: Locator, times: number): Promise<void> {
  for (let left = times; left; left--) {
    await button.click();
  }
}

/**
 * Gives the records in the order they were sent, refused ones included, so a test that provoked a
 * refusal has to skip the first.
 */
const saved = (sandbox: Sandbox) => sandbox.requests
  .filter((one) => one['serviceName'] === 'handleSaveBuildingDevelopmentMobileAppRequest')
  .map((one) => one['buildingDevelopmentBean']);

test('the owner of a planned building adds what the state does not know of it', async ({ page, sandbox }) => {
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Building Permission' }).click();
  await page.locator('page-dynamic-menu').getByRole('button', { name: 'Building Development Permission' }).first().click();
  const entry = page.locator('page-dynamic-menu:not(.ion-page-hidden)').last()
    .getByRole('button', { name: 'Building Development Permission' });
  const screen = page.locator('app-building-development:not(.ion-page-hidden)');
  if (!await screen.isVisible()) {
    await entry.click();
  }
  const number = screen.getByLabel(NUMBER);
  await number.fill('ZELP9');
  await nextOf(screen).click();
  await expect(page.locator('ion-alert')).toContainText('No application has this number');
  await page.locator(ok).click();
  await expect(number).toHaveValue('');

  // An answer that is lost leaves the number where it is, and villages and zones are asked for again.
  sandbox.switch({ serviceName: 'handleGetZoneForUlb', mode: 'refuse', errorMsg: 'No zones now', times: 4 });
  sandbox.switch({ serviceName: 'getVillageListForMobileApp', mode: 'broken', times: 1 });
  sandbox.switch({ serviceName: 'getAllZELPApplicationData', mode: 'broken', times: 1 });
  // This is the sandbox's own object: deleting a field here changes what the form is given, and
  // setting it again later is enough to bring it back.
  const application = sandbox.state.find('developmentPermission', 'ZELP1', 'no such application');
  delete application['ownershipType'];
  // The Devanagari digit has to turn into 1. Leaving the field is enough to ask for the
  // application, so the broken reply is reported before Next is tapped.
  await number.fill('ZELP१');
  await number.blur();
  await page.locator(ok).click();
  await expect(number).toHaveValue('ZELP1');
  await pass(screen, 'Professional Details', 'Owner Details');
  await expect(slideOf(screen).getByLabel('Owner\'s Name')).toHaveValue('Asha Verma');
  // What the application lacks is added in the state's system, and looked at again.
  await nextOf(screen).click({ force: true });
  await closeAlert(page, 'The application lacks "Type of Ownership"');
  application['ownershipType'] = '1303301';
  // Professional Details and Owner Details lie behind the number, so two steps back reach it, and
  // going on from there asks the server again. The form has to pick up the field that was added
  // meanwhile.
  await tap(screen.getByRole('button', { name: 'Back' }).last(), 2);
  await pass(screen, 'Professional Details', 'Owner Details');
  await expect(slideOf(screen).getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await checkScreen(page);
  await pass(screen, 'Applicant Details', 'Abutting Road Width', 'Land Details', 'Plot Details');
  await expect(slideOf(screen).getByRole('button', { name: 'Village' })).toContainText('Bela');
  await fill(screen, { 'Original Plot No.': '' });
  // With force, Playwright doesn't wait for the button to be ready for a tap, so it lands whatever
  // state the button is in, and the form has to say what is missing.
  await nextOf(screen).click({ force: true });
  await expect(slideOf(screen).getByText('Original Plot No. is required')).toBeVisible();
  await fill(screen, { 'Original Plot No.': '18' });
  await slideOf(screen).getByRole('radiogroup', { name: 'GIS System' }).getByLabel('No').check();
  await pass(screen, 'Geographical Coordinates');
  await fill(screen, COORDINATES);
  await pass(screen, 'Building Details');
  await expect(slideOf(screen).getByRole('radiogroup', { name: 'already commenced' }).getByLabel('No')).toBeChecked();
  await pass(screen, 'Geographic Details', 'Proposed', 'Floor Number', 'Building Details', 'General Details');
  await slideOf(screen).getByLabel('City Network').check();
  // Without exact, any label that contains these letters would match.
  await slideOf(screen).getByLabel('ULB', { exact: true }).check();
  await nextOf(screen).click({ force: true });
  await expect(page.locator('ion-toast')).toContainText('Drainage Facility in Building Unit is required');
  await slideOf(screen).getByRole('group', { name: 'Drainage' }).getByLabel('Authority').check();
  // Words beside a box that is unticked again stay at home, whatever they are.
  const waste = slideOf(screen).getByRole('group', { name: 'Solid Waste' });
  await waste.getByLabel('Other', { exact: true }).check();
  await waste.getByRole('textbox').fill('Compost खाद');
  await waste.getByLabel('Other', { exact: true }).uncheck();
  await checkScreen(page);
  await pass(screen, 'Administrative Details');
  await expect(slideOf(screen).getByLabel('Scrutiny Fee', { exact: true })).toHaveValue('₹ 4,100');
  // Why there are none is said here, and once a tap.
  for (const again of [false, true]) {
    if (again) {
      await slideOf(screen).getByRole('button', { name: 'Administrative Zone' }).click();
    }
    await expect(page.locator('ion-alert')).toContainText('No zones now');
    await page.locator(ok).click();
    // Nothing may be left over: a second message from the same tap would otherwise pass for the
    // answer to the next.
    await expect(page.locator('ion-alert, ion-loading')).toHaveCount(0);
  }
  await choose(page, 'Administrative Zone', 'Zone', slideOf(screen));
  await choose(page, 'Administrative Ward', 'Ward', slideOf(screen));
  await pass(screen, 'NOC');
  await slideOf(screen).getByRole('radiogroup', { name: 'falls under society' }).getByLabel('Yes').check();
  // Counted from 0, so 5 is the sixth remark, sent as nocChecklistRemarks6.
  const remark = slideOf(screen).getByLabel('Remarks').nth(5);
  await remark.fill('Plot #4 of the society');
  await pass(screen, 'Attachments');
  // Of 18 remarks, the one with a sign that can't go is shown.
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(slideOf(screen).locator('.field-message')).toHaveText('This can\'t hold: #');
  await remark.fill('Plot of the society, no. 4/2');
  // The refused sign brought the form back from the last slide to this one, so the step to
  // Attachments is taken a second time.
  await pass(screen, 'Attachments');

  const save = 'handleSaveBuildingDevelopmentMobileAppRequest';
  sandbox.switch({ serviceName: save, mode: 'refuse', errorMsg: 'ZELP1 was submitted before', times: 1 });
  await submit(page);
  await closeAlert(page, 'ZELP1 was submitted before');
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('Saved Successfully');
  await expect(screen).toHaveCount(0);
  const [, record] = saved(sandbox);
  expect(record).toMatchObject({
    zelpApplicationId: 'ZELP1', applicationFor: 'ULB', ulbCode: '46', locationCode: '1', OPNumber: '18', bdpMaxy: '4.25',
    ownerCity: '301046', occupierName: 'Ravi Verma', occupierPhone: null, plotAreaValidationCert: 850.5,
    hasConstructionStarted: '2', totalFeeScrutiny: 4100, continueWithMorvik: '0',
    nocChecklistRemarks6: 'Plot of the society, no. 4/2',
    waterSupplyFacilityUlb: true, waterSupplyFacilityUlb_boolean: 1, waterSupplyFacilityPrivate_boolean: 0,
    drainageFacilityCloseDrainage: true, nocChecklistRadio6: '1', nocChecklistRadio18: '0',
    bpmAbutingRoadWidthTxnBean: [{ operationFlag: 'A', roadWidth: '18 m', rowNumber: 1 }],
    bpmBuildFloorDtlsTxnBean: [{ operationFlag: 'A', noOfNonresidentUnit: 0 }],
  });
  // What was left empty isn't sent at all, not even as null. A box that isn't ticked, such as
  // waterSupplyFacilityPrivate, shows only in its _boolean twin as 0, while a ticked one has true
  // and 1. The remark on solid waste is missing because its box was unticked.
  ['waterSupplyFacilityPrivate', 'authorityCode', 'bdpOtherAttachmentId', 'bpmOwnerDtlsBean', 'nocChecklistRemarks1',
    'solidWsteDspslFcltRemarks'].forEach((name) => expect(record).not.toHaveProperty(name));
});

// Fills in ZELP3 as far as its first documents, then goes all the way back and enters ZELP2.
// Coordinates and files of the former must be gone by then, or they would be sent for the wrong
// land.
test('land is divided with the documents of its area, and another number starts anew', async ({ page, sandbox }) => {
  const screen = await openByAddress(page, sandbox, 'landdevelopment', 'app-land-development');
  const number = screen.getByLabel(NUMBER);
  // The headings in the order in which the slides come, split where there is something to enter:
  // coordinates after the first list, facilities after the second.
  const toMap = ['Owner Details', 'Applicant Details', 'Abutting Road Width', 'Land Details', 'Plot Details',
    'Geographical Coordinates'];
  const toFacilities = ['Building Details', 'Geographic Details', 'Existing', 'Proposed', 'General Details'];
  const tickFacilities = async () => {
    await slideOf(screen).getByRole('group', { name: 'Water' }).getByLabel('Other').check();
    await slideOf(screen).getByLabel('Soak Well').check();
  };
  await number.fill('ZELP3');
  await pass(screen, ...toMap);
  await fill(screen, COORDINATES);
  await pass(screen, ...toFacilities);
  await tickFacilities();
  await pass(screen, 'Administrative Details', 'NOC');
  await nextOf(screen).click();
  await expect(slideOf(screen)).toContainText('Plot validation certificate');
  await attachDocuments(page, screen);
  await expect(slideOf(screen)).toContainText('proof.pdf');
  // Six slides to the map, five to the facilities, then Administrative Details, NOC and the
  // documents: 14 steps back to the number.
  await tap(screen.getByRole('button', { name: 'Back' }).last(), toMap.length + toFacilities.length + 3);
  await number.fill('ZELP2');
  await pass(screen, ...toMap);
  await expect(slideOf(screen).getByLabel('Min X')).toHaveValue('');
  await fill(screen, COORDINATES);
  // Stops one slide short, at Proposed, to look at the area, which nobody typed here and which
  // keeps its three decimals up to the saved record.
  await pass(screen, ...toFacilities.slice(0, -1));
  await expect(slideOf(screen).getByLabel('Total Gross Plot Area')).toHaveValue('300.750');
  await checkScreen(page);
  await pass(screen, 'General Details');
  await tickFacilities();
  await pass(screen, 'Administrative Details', 'NOC');
  await expect(slideOf(screen).getByRole('radiogroup')).toHaveCount(2);
  await nextOf(screen).click();
  await expect(slideOf(screen)).toContainText('Plot validation certificate');
  await expect(slideOf(screen)).not.toContainText('proof.pdf');
  await attachDocuments(page, screen);
  await nextOf(screen).click();
  await expect(slideOf(screen).getByRole('heading', { name: 'Checklist - Non TP Scheme' })).toBeVisible();
  // Next lets this list pass without documents; the lack is reported only at Submit, three slides
  // on.
  await tap(nextOf(screen), 3);
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect(page.locator('ion-alert').last()).toContainText('Plot details');
  await page.locator(ok).last().click();
  // The form has gone to the list that lacks one.
  await expect(slideOf(screen)).toContainText('Part plan of the development plan');
  await attachDocuments(page, screen);
  // Three steps again, since the form came back to the very list that was passed over.
  await tap(nextOf(screen), 3);
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('Saved Successfully');
  const [record] = saved(sandbox);
  expect(record).toMatchObject({
    zelpApplicationId: 'ZELP2', typeOfCase: '1300001', totalNetPlotArea: '300.750', bdpMinx: '12.345456',
    checkListType: ['BPMBuildingDevelopmentPermission', 'BPMOtherThanVIDC'],
  });
  expect(record.checklistId.filter(Boolean)).toHaveLength(2);
  expect(record).not.toHaveProperty('nocChecklistRadio1');
});

test('documents are handed in after a building application', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Building Permission', 'Building Development Permission', 'Checklist - General Documents');
  await form(page).getByLabel('ZELP Application number').fill('ZELP1');
  await attachDocuments(page);
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('Saved Successfully');
  // The request names the upload by its id; the files themselves are counted in the sandbox under
  // that id.
  const { checklistId } = sandbox.requests.findLast((one) => one['serviceName'] === 'updateZELPChecklistNumber')!;
  expect(sandbox.state.find('file', checklistId, 'nothing was uploaded')['files']).toHaveLength(4);
});
