/*
 * Registers a marriage in a browser twice, once on the pages opened by address and once in the
 * forms behind the home tile, then searches for it and opens it again. One table of typed values
 * serves both ways: a helper fills in whatever the slide in view shows, and the tests add choices,
 * dates and witnesses. Wrong input and refusals are mixed in on the way. The requests recorded by
 * the sandbox show what was really sent.
 */
import { Locator, Page } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, drawn, form, next as goOn, ok, openEntry, submit as send } from './forms';

/** Everything that is typed, by its control's name; "2" behind the names of the bride's address. */
const TYPED = {
  marriagePlaceAddressEng: 'Town Hall', marriagePlaceAddressVnd: 'टाउन हॉल',
  groomNameEng: 'Ravi Joshi', groomNameVnd: 'रवि जोशी', brideGroomMobileNo: '9876500001', groomGarNameEng: 'Dinesh Joshi',
  groomGarNameVnd: 'दिनेश जोशी', groomParentAge: '60', groomParentsAddressEng: 'Market Road',
  groomParentsAddressVnd: 'बाज़ार रोड', presentPinCode: '390046',
  brideNameEng: 'Asha Verma', brideNameVnd: 'आशा वर्मा', brideMobile: '9876500002', brideGarNameEng: 'Mohan Verma',
  brideGarNameVnd: 'मोहन वर्मा', brideParentAge: '61', brideParentsAddressEng: 'Lake View',
  brideParentsAddressVnd: 'लेक व्यू', presentPinCode2: '390046',
  priestName: 'Anand Rao', priestAge: '55', priestAdd: 'Temple Road', applicantMob: '9876500002',
  applicantEmail: 'asha@example.com',
  ...Object.fromEntries(['', '2'].flatMap((party) => ['House', 'Street', 'Area'].flatMap((line) => [
    [`present${line}NameEng${party}`, `${line} 7`], [`present${line}NameVnd${party}`, 'पुराना शहर']]))),
};

/** Fills what the slide in view asks for. */
async function fillSlide(slide: Locator): Promise<void> {
  // Has to come first, because `isVisible` below answers at once and does not wait: a slide not
  // yet drawn would be skipped without any error.
  await drawn(slide.page());
  // Goes through the whole table on each slide; names that belong to other slides are not visible
  // and are passed over. The address lines are built by the table, so presentHouseNameEng gets
  // "House 7".
  for (const [name, value] of Object.entries(TYPED)) {
    // The first selector finds inputs that carry the control's name themselves, the second those
    // inside an element marked with it. If both match, the first is taken.
    const field = slide.locator(`input[formcontrolname="${name}"], [data-field="${name}"] input`).first();
    if (await field.isVisible()) {
      await field.fill(value);
      await field.blur();
    }
  }
}

/**
 * Fills both witnesses over whatever is there, so it also serves to complete a list with only one.
 * No alert may be left open at the end.
 */
async function fillWitnesses(page: Page, slide: Locator): Promise<void> {
  for (const [i, name] of ['Meera Rao', 'Kiran Shah'].entries()) {
    await slide.getByLabel('Witness Full Name').nth(i).fill(name);
    await slide.getByLabel('Witness Age').nth(i).fill('40');
    await slide.getByLabel('Witness Address').nth(i).fill('Station Road');
  }
  await expect(page.locator('ion-alert')).toHaveCount(0);
}

// Besides the plain path this covers input that is taken back: another place, a groom too young, a
// foreign pin code. None of it may show in the request.
test('a widow and her husband register by hand, find their marriage and open it again', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'marriagemenu', 'page-marriagemenu');
  await menu.getByRole('button', { name: 'Marriage Registration' }).click();
  const screen = page.locator('page-marriagedetails');
  const slide = screen.locator('section:not([hidden])');
  const next = screen.getByRole('button', { name: 'Next' });
  await slide.getByLabel('Marriage Date').fill('2026-11-20');
  // Chooses another place and names it, then changes to a hall. The request must not have the
  // field for the other place any more, which is checked after saving.
  await choose(page, 'Marriage Place', 'Other place', screen);
  await slide.getByLabel('Marriage Other Place').fill('River bank');
  await choose(page, 'Marriage Place', 'Marriage hall', screen);
  await fillSlide(slide);
  await next.click();
  // Born on 2008-01-01, the groom would be 18 on the wedding day typed before, 2026-11-20, and the
  // alert says so. The next date makes him 31.
  await slide.getByRole('textbox', { name: 'Date of Birth' }).fill('2008-01-01');
  await closeAlert(page, 'Groom Age is 18 years');
  await slide.getByRole('textbox', { name: 'Date of Birth' }).fill('1995-05-20');
  await choose(page, 'Bridegroom Religion', 'Hindu', slide);
  await slide.getByLabel('Outside India').check();
  await fillSlide(slide);
  await choose(page, 'Country', 'Nepal', slide);
  await slide.getByLabel('State').fill('Bagmati');
  // Must follow `fillSlide`, which has just put the Indian code 390046 into this field. Letters
  // and a hyphen are accepted for an address abroad.
  await slide.getByLabel('Pincode').fill('KTM-44600');
  await checkScreen(page);
  await next.click();
  await slide.getByRole('textbox', { name: 'Date of Birth' }).fill('1996-08-11');
  await choose(page, 'Bride Religion', 'Hindu', slide);
  await slide.getByLabel('Widow').check();
  await slide.getByLabel('Outside India').check();
  await slide.getByLabel('Pincode').fill('KTM');
  await slide.getByLabel('Within Vandara').check();
  // The code KTM was typed for an address abroad and stays when the address moves to Vandara.
  // Deleting must still work on such letters: KTM becomes KT, and `fillSlide` then puts in 390046.
  await slide.getByLabel('Pincode').press('End');
  await slide.getByLabel('Pincode').press('Backspace');
  await expect(slide.getByLabel('Pincode')).toHaveValue('KT');
  await fillSlide(slide);
  await choose(page, 'District', 'Umrelpur', slide);
  await choose(page, 'City', 'Kirankot', slide);
  await next.click();
  await fillSlide(slide);
  await fillWitnesses(page, slide);
  // Anchored, because "Bride" is also the beginning of "Bridegroom".
  await choose(page, 'Relation with Applicant', /^Bride$/, slide);
  await expect(slide.getByLabel('Applicant Full Name')).toHaveValue('Asha Verma');
  await next.click();
  await expect(slide.locator('.document')).toHaveCount(12);
  await checkScreen(page);
  await attachDocuments(page, screen);
  // The imported function is called `send` here, which leaves the name `submit` free for the
  // button.
  const submit = screen.getByRole('button', { name: 'Submit' });
  sandbox.switch({ serviceName: 'saveMarriageRegistrationApp', mode: 'refuse', errorMsg: 'Closed today', times: 1 });
  await submit.click();
  await closeAlert(page, 'Closed today');
  // The second tap is quicker than the loader.
  await submit.evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click()));
  await expect(page.locator('ion-alert').last()).toContainText('register number is MRA');
  // Two requests in all: the refused one and one from the double tap. A third would mean that the
  // second tap had saved the marriage again.
  expect(sandbox.requests.filter((one) => one['serviceName'] === 'saveMarriageRegistrationApp')).toHaveLength(2);
  const number = /MRA\d+/.exec(await page.locator('ion-alert').last().innerText())![0];
  const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'saveMarriageRegistrationApp')!;
  // These pages send dates as day/month/year, while the forms behind the tile send them as they
  // were filled in, year first.
  expect(sent).toMatchObject({
    marriageDate: '20/11/2026', groomDob: '20/05/1995', langId: '1', Type: '0', presentStateNameOther: 'Bagmati',
    presentPinCode: 'KTM-44600', presentPinCode2: '390046',
    tovira_marriage_bridegroom_rstatus: 'Outside India', tovira_marriage_bride_rstatus: 'Within Vandara',
    witness: [{ witnessNameEng: 'Meera Rao' }, { witnessNameEng: 'Kiran Shah' }],
  });
  expect(sent['attachmentId']).toBeTruthy();
  expect(sent).not.toHaveProperty('otherPlaceType');
  await page.locator(ok).last().click();

  await menu.getByRole('button', { name: 'Marriage Search' }).click();
  const search = page.locator('page-marriagesearch');
  await search.getByLabel('Application Number').fill(number);
  // The first day is one later than the last, so the search must be stopped. Moving it to the
  // start of the month makes the range valid.
  await search.getByLabel('From Marriage Date').fill('2026-11-21');
  await search.getByLabel('To Marriage Date').fill('2026-11-20');
  await search.getByRole('button', { name: 'Search' }).click();
  await closeAlert(page, 'From Date should be less');
  await search.getByLabel('From Marriage Date').fill('2026-11-01');
  await search.getByRole('button', { name: 'Search' }).click();
  const found = page.locator('page-marriagedetailsearch');
  await expect(found).toContainText('Ravi Joshi');
  await expect(found).toContainText('2026-11-20');
  await checkScreen(page);
  await found.getByRole('button', { name: /More/ }).click();
  await expect(slide.getByLabel('Marriage Date')).toHaveValue('2026-11-20');
  // Three steps lead from the first slide to the witnesses, and one more to the documents, which
  // must again number twelve.
  for (let i = 0; i < 3; i++) {
    await next.click();
  }
  await expect(slide.getByLabel('Witness Full Name').last()).toHaveValue('Kiran Shah');
  await next.click();
  await expect(slide.locator('.document')).toHaveCount(12);
});

// Ends by saving the opened registration again unchanged, which must send the same data as the
// first time.
test('a couple registers from the home tile, he from abroad, and opens the registration again', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Marriage', 'Marriage Registration');
  await page.locator(ok).click();
  const slide = form(page).locator('section.slide:not([hidden])');
  const saved = () => sandbox.requests.findLast((one) => one['serviceName'] === 'saveMarriageRegistrationApp')!;
  await slide.getByLabel('Marriage Date').fill('2026-11-20');
  await choose(page, 'Marriage Place', 'Marriage hall');
  await fillSlide(slide);
  await goOn(page);
  await slide.getByRole('textbox', { name: 'Date of Birth' }).fill('1995-05-20');
  await choose(page, 'Bridegroom Religion', 'Hindu');
  await slide.getByLabel('Outside India').check();
  await fillSlide(slide);
  await slide.locator('[data-field="presentCountryName"] button').click();
  await page.locator('page-searchdd .options').getByText('Nepal').click();
  await slide.getByLabel('City').fill('Kathmandu');
  await slide.getByLabel('Pincode').fill('44600');
  await goOn(page);
  await slide.getByRole('textbox', { name: 'Date of Birth' }).fill('1996-08-11');
  await choose(page, 'Bride Religion', 'Hindu');
  await slide.getByLabel('Within Vandara').check();
  await fillSlide(slide);
  await choose(page, 'District', 'Umrelpur');
  await choose(page, 'City', 'Kirankot');
  await goOn(page);
  await slide.getByLabel('OCI', { exact: true }).check();
  await slide.getByLabel('Social Security number').fill('123-45-6789');
  await choose(page, 'Education', 'Graduate');
  await choose(page, 'Occupation', 'Employed');
  const relative = slide.getByRole('group', { name: 'Relative Details' });
  // Only the name of the relative is given, so the form refuses to go on. Removing the half-filled
  // entry lets the next step pass.
  await relative.getByLabel('Name').fill('Hari Joshi');
  await goOn(page);
  await expect(page.locator('ion-toast').last()).toContainText('Relative Details for Bridegroom 1');
  await relative.getByRole('button', { name: 'Remove' }).click();
  await goOn(page);
  await fillSlide(slide);
  // One witness is enough to leave this slide but not to submit: the minimum of two is checked at
  // the end.
  await slide.getByLabel('Witness Full Name').first().fill('Meera Rao');
  await slide.getByLabel('Witness Age').first().fill('40');
  await slide.getByLabel('Witness Address').first().fill('Station Road');
  await choose(page, 'Relation with Applicant', /^Bride$/);
  await checkScreen(page);
  await goOn(page);
  await attachDocuments(page);
  await send(page);
  await closeAlert(page, 'Minimum 2 witness');
  // The message leads to the witnesses.
  await fillWitnesses(page, slide);
  // The documents attached before the message are kept, so going on and sending is enough.
  await goOn(page);
  await send(page);
  await closeAlert(page, 'application no. MRA');
  // The applicant is the bride, so her name is taken over and her three address lines are joined
  // with commas.
  expect(saved()).toMatchObject({
    marriageDate: '2026-11-20', applicantNameEng: 'Asha Verma', applicantAddress: 'House 7,Street 7,Area 7',
    presentPinCode: '44600', groomSsnNumber: '123-45-6789',
    tovira_marriage_bridegroom_rstatus: 'Outside India', tovira_marriage_bride_rstatus: 'Within Vandara',
  });

  await openEntry(page, 'Marriage', 'Marriage Search');
  await form(page).getByLabel('From Marriage Date').fill('2026-11-01');
  await send(page);
  await page.getByRole('button', { name: /More/ }).click();
  await page.locator(ok).click();
  // Kept before the second submission, because `saved` gives the newest request and would then
  // compare that one with itself.
  const before = saved();
  // Waiting for each heading makes sure that the slide has changed before the next step, and that
  // the reopened form shows them in this order.
  for (const heading of ['Bridegroom Details', 'Bride Details', 'Details for NRI', 'Other Details', 'Checklist']) {
    await goOn(page);
    await expect(slide).toContainText(heading);
  }
  await attachDocuments(page);
  await send(page);
  await closeAlert(page, 'application no. MRA');
  // Unlike the check above, this compares the whole request: only the checklist and the three
  // numbers may differ, and they must be present. A field lost or altered on reopening would fail
  // here.
  expect(saved()).toEqual({ ...before, checklistId: expect.anything(), applicationNumber: expect.anything(),
    marriageRegNo: expect.anything(), rbdMarriageMstId: expect.anything() });
});
