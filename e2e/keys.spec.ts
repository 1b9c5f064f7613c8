/*
 * Carries three whole errands, a complaint, a water connection and a tax payment, through the app
 * without a mouse. `logIn` starts each of them and hands back the `Keys` that follow the focus.
 * From then on each step moves the focus and waits for what a screen reader would say there, so a
 * lost focus or a nameless field stops the test. The order of the steps is the tab order of the
 * app.
 */
import { Page } from '@playwright/test';
import { expect, test } from './app';
import { Keys } from './keys';

/** From the first screen to the home. */
async function logIn(page: Page): Promise<Keys> {
  await page.goto('/');
  const keys = await Keys.of(page);
  await expect(page.locator('app-splashscreen button')).toBeVisible();
  await keys.to('Login');
  await keys.press('Enter', 'heading "Tovira"');
  await keys.write('User Name', '9000000001');
  await keys.write('Password', 'Citizen@123');
  await keys.to('Login');
  // Pressed without `keys.press`, because the login page has a heading "Tovira" too. The tiles
  // have to show first; only then does hearing that heading mean the home.
  await page.keyboard.press('Enter');
  await expect(page.locator('page-dynamic-home .tiles button').first()).toBeVisible();
  await keys.hears('heading "Tovira"');
  return keys;
}

test('a complaint is lodged by keys and ears alone', async ({ page }) => {
  const keys = await logIn(page);
  await keys.press('Shift+Tab', 'button "Menu"');
  await keys.press('Enter', 'button "Edit Profile"');
  // Nothing beside the menu can be reached.
  await keys.press('Shift+Tab', 'generic ""');
  // Closing the menu has to give the focus back to the button that opened it.
  await keys.press('Escape', 'button "Menu"');
  await keys.to('Complaints and Grievance');
  await keys.press('Enter', 'heading "Complaints and Grievance"');
  await keys.to('New Complaint');
  await keys.press('Enter', 'heading "New Complaint"');
  await keys.choose('Zone', 'East Zone');
  await keys.choose('Ward', 'Ward 2');
  await keys.to('Submit');
  // The category is left out on purpose. The question still comes, and after the yes the focus
  // goes to the field that is missing.
  await page.keyboard.press('Enter');
  await keys.agree('Do want to submit');
  // Name, description and state in the order in which `said` joins them: the field, the complaint
  // about it, then "invalid".
  await keys.hears('button "Complaint Category: Select, required", Complaint Category is required, invalid');
  await keys.choose('Complaint Category', 'Roads and footpaths');
  await keys.choose('Complaint Sub Category', 'Pothole');
  await keys.write('Complaint Location', 'Gate 2');
  await keys.to('Upload Document: Attachment');
  await keys.attach('hole.gif');
  await keys.to('Submit');
  await page.keyboard.press('Enter');
  await keys.agree('Do want to submit');
  // The pattern asks for a real number after the text; `agree` then needs just the fixed part to
  // press OK.
  await keys.hears(/application no\. CMP\d+/);
  await keys.agree('application no.');
  await keys.hears('button "Complaints and Grievance"');
});

test('a water connection is asked for by keys and ears alone', async ({ page, sandbox }) => {
  const keys = await logIn(page);
  await keys.to('Water and Drainage');
  await keys.press('Enter', 'heading "Water and Drainage"');
  await keys.to('Water Connection');
  // The next page has the same heading as the one before, so this line can't tell them apart;
  // reaching the registration button below does.
  await keys.press('Enter', 'heading "Water and Drainage"');
  await keys.to('Water Connection Registration');
  await keys.press('Enter', 'heading "Water Connection Registration"');
  await keys.choose('Connection use', 'Individual connection');
  await keys.choose('Application Type', 'New connection');
  await keys.write('Tenement number', '4600102');
  // Screen readers activate a button from wherever they are: what the number brings is still on its way.
  sandbox.switch({ serviceName: 'getPtDues', mode: 'slow', ms: 500, times: 1 });
  const next = page.locator('app-slide-buttons button', { hasText: 'Next' });
  await next.focus();
  // A dispatched event doesn't wait for the button to be ready, as `click` would, so it falls into
  // the 500 ms in which the dues are awaited. The press must not be lost: step 2 has to follow.
  await next.dispatchEvent('click');
  await keys.hears('region "Permanent Address Details, 2 of 5"');
  // Back to step 1 to see that the late answer did fill in the dues and the owner.
  await keys.to('Back');
  await keys.press('Enter', '1 of 5"');
  await keys.to('Tenement number');
  await keys.press('Tab', 'textbox "Property Tax Dues", ₹ 0, readonly');
  await keys.to('Owner Name');
  await keys.hears('Ravi Joshi, readonly, required');
  await keys.to('Next');
  await keys.press('Enter', 'region "Permanent Address Details, 2 of 5"');
  await keys.to('Next');
  await keys.press('Enter', 'region "Present Address Details, 3 of 5"');
  await keys.to('Same as Above');
  await keys.press(' ', 'checkbox "Same as Above", checked');
  await keys.to('Next');
  await keys.press('Enter', '4 of 5"');
  await keys.choose('Connection Size', '15 mm');
  await keys.choose('Select Plumber Name', 'Kiran Shah');
  await keys.to('Next');
  await keys.press('Enter', '5 of 5"');
  await keys.to('Upload Document: Identity proof, required');
  await keys.attach('proof.gif');
  // After the upload the focus is on the button that removes the file, which also tells the
  // citizen that it arrived.
  await keys.hears('button "REMOVE proof.gif"');
  await keys.to('Submit');
  await page.keyboard.press('Enter');
  await keys.agree('Do want to submit');
  await keys.agree('WD46');
  await keys.hears('button "Water Connection"');
});

test('a property tax is paid by keys and ears alone', async ({ page }) => {
  const keys = await logIn(page);
  await keys.to('Quick Payment');
  await keys.press('Enter', 'heading "Make Payment"');
  await keys.to('Pay Now');
  await keys.press('Enter', 'heading "Quick Pay"');
  await keys.choose('Type of application', 'Property Tax Payment');
  // Something else with a name that begins the same comes before the text field. `to` stops there,
  // and `write` would type into it, so one more Tab leads on.
  await keys.to('New Tenement Number');
  await keys.press('Tab', 'textbox "New Tenement Number"');
  await page.keyboard.type('4600101');
  await keys.to('Search');
  await keys.press('Enter', 'region "Search Result"');
  await keys.to('Make Payment');
  // The portal opens in its own window. The wait starts along with the key, or the window could
  // open unnoticed.
  const [portal] = await Promise.all([page.waitForEvent('popup'), page.keyboard.press('Enter')]);
  await expect(portal.locator('table')).toContainText('4600101');
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').press('Enter')]);
  // Once the portal has closed, the first page asks again by itself and says the result where the
  // focus is.
  await keys.hears('Nothing is due on this number');
});
