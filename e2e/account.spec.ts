/*
 * Plays the ways into the app and out of it against a sandbox server: registration, login by
 * password or code, profile, password change and logout, also when the server or the network
 * fails. A test arranges a failure with `sandbox.switch` or through `sandbox.state` before the tap
 * that shall meet it, then acts on the screen as a citizen would. What the app sent is read from
 * `sandbox.requests`, which grows as the test goes on, so the moment of reading matters. `login`
 * starts at the splash, while `signIn` needs the login screen to be showing already.
 */
import { checkScreen, expect, login, openByAddress, test } from './app';
import { closeAlert, form, openEntry } from './forms';
import { withRegionalFigures } from '../src/common/validators/text-checks';
import { TEST_CODE, digest } from '../sandbox/state';

/**
 * Matches the English button alone. Once a test has switched to the regional language, it has to
 * look for that language's own word.
 */
const ok = 'ion-alert button:has-text("Ok")';

test('a new citizen registers, completes the profile and lands on the home', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.locator('app-splashscreen button').click();
  await page.getByRole('button', { name: 'Create New Account' }).click();
  const form = page.locator('page-registration');
  // The country code and the blanks must be gone by the time of the request: the check on `saved`
  // below expects the ten figures alone.
  await form.getByLabel('Mobile No').last().fill('+91 98765 43210');
  // Nobody could log in with a password that was cut without a word.
  await form.locator('input[formcontrolname=password]').fill("Water#2026'x and too much");
  // Moving the focus on makes the citizen leave the password field, which `fill` alone doesn't do.
  // The text has 25 characters against a limit of 16; the one typed next has 12.
  await form.locator('input[formcontrolname=confirmPassword]').focus();
  await expect(form).toContainText('Password: at most 16 characters');
  await form.locator('input[formcontrolname=password]').fill("Water#2026'x");
  await form.locator('input[formcontrolname=confirmPassword]').fill("Water#2026'x");
  await checkScreen(page);
  await form.getByRole('button', { name: 'Generate OTP' }).click();
  await closeAlert(page, 'OTP sent to your registered mobile number');

  // The keys go to whichever box has the focus, so the boxes must pass it on after each figure for
  // all six to be taken.
  await form.locator('app-otp-boxes input').first().pressSequentially('000000');
  await form.getByRole('button', { name: 'Create Account' }).click();
  await closeAlert(page, 'Invalid OTP');
  // The form stays usable after the refusal. Typing starts at the first box again and has to
  // replace the six zeros.
  await form.locator('app-otp-boxes input').first().click();
  await page.keyboard.type(TEST_CODE, { delay: 30 });
  await form.getByRole('button', { name: 'Create Account' }).click();
  await closeAlert(page, /User Registered Successfully.*log in with your mobile number/);

  const saved = sandbox.requests.find((request) => request['serviceName'] === 'SAVE_CITIZEN_REGISTRATION');
  expect(saved).toMatchObject({ mobileNo: '9876543210', otpTimesExceedFlag: false, mode: 'register', ulbCode: '8' });
  // The password leaves the phone as 32 hexadecimal digits, not as it was typed.
  expect(saved!['password']).toMatch(/^[0-9a-f]{32}$/);

  await signIn(page, '9876543210', "Water#2026'x");
  // A first login leads to the profile and not to the home, with an alert on top that has to go
  // before the fields can be reached.
  const profile = page.locator('page-profile');
  await page.locator(ok).click();
  await profile.locator('app-searchable-choice button').click();
  // The search takes no notice of capitals: the small letters typed here find the entry with a
  // capital K.
  await page.locator('page-searchdd').getByRole('searchbox').fill('kirankot');
  await page.locator('page-searchdd .options').getByText('Kirankot').click();
  await profile.getByLabel('First Name').fill('Meera');
  await profile.getByLabel('Last Name').fill('Rao');
  await profile.getByLabel('Email').fill('meera@example.com');
  await profile.getByLabel('receive notifications').selectOption('Y');
  await checkScreen(page);
  await profile.getByRole('button', { name: 'Save' }).click();
  await page.locator(ok).click();
  // The town chosen above shows in the request: its code is 46, where the registration still went
  // out with 8.
  expect(sandbox.requests.findLast((request) => request['serviceName'] === 'SAVE_CITIZEN_DETAILS'))
    .toMatchObject({ langId: '1', ulbCode: '46', presentCountry: '100000' });

  // Picking the number in the sheet has to fill in the user name, for only the password is typed
  // before the form is sent.
  await page.locator('ion-action-sheet').getByText('9876543210').click();
  await page.locator('app-login input[formcontrolname=password]').fill("Water#2026'x");
  await page.locator('app-login button[type=submit]').first().click();
  await expect(page.locator('page-dynamic-home')).toContainText('Professional Tax');
});

// Dots, apostrophes and second words in stored names pass unchanged, while markup typed into a
// name is stopped on the phone.
test('a profile keeps the names that the office has written, and says what is wrong with a typed one', async ({
  page, sandbox,
}) => {
  const stored = { fname: 'Asha K.', lname: "D'Souza", presentCountry: '7' };
  // The stored profile is changed before the page opens, because the screen shows what it loads
  // then. `mname` stays out of `stored`, so that `stored` can serve again in the last check, where
  // the middle name is another one.
  Object.assign(sandbox.state.citizen('9000000001').profile, { ...stored, mname: 'Mohan Lal' });
  const profile = await openByAddress(page, sandbox, 'profile', 'page-profile');
  await expect(profile.getByLabel('First Name')).toHaveValue('Asha K.');
  await profile.getByLabel('Email').fill('asha@example.org');
  // A function and not a value: each call looks at the requests made up to then, and gives
  // undefined as long as no profile was sent.
  const saved = () => sandbox.requests.findLast((request) => request['serviceName'] === 'SAVE_CITIZEN_DETAILS');
  const middle = profile.getByLabel('Middle Name');
  await middle.fill('<b>M</b>');
  await profile.getByRole('button', { name: 'Save' }).click();
  await expect(profile.locator('.field-wrong')).toContainText('Middle Name');
  expect(saved()).toBeUndefined();
  await middle.fill('Mohan');
  // The answer is lost once only. The app can't know whether the server has saved the profile, so
  // it says so and leaves the second tap to the citizen.
  sandbox.switch({ serviceName: 'SAVE_CITIZEN_DETAILS', mode: 'broken', times: 1 });
  await profile.getByRole('button', { name: 'Save' }).click();
  await closeAlert(page, 'may have arrived');
  await profile.getByRole('button', { name: 'Save' }).click();
  await closeAlert(page, 'Profile');
  expect(saved()).toMatchObject({ ...stored, mname: 'Mohan', emailId: 'asha@example.org' });
});

// Makes two tests. The session ends in both of them; the second one also breaks the answer to one
// later login.
for (const [what, mode] of [['the server had ended the session', undefined], ['the login after it had no answer', 'broken']] as const) {
  test(`the next application has what the profile was given, though ${what}`, async ({ page, sandbox }) => {
    await login(page);
    await page.getByRole('button', { name: 'Menu' }).click();
    // The page still holds its token, but the server no longer knows it. The app finds out with
    // its next request.
    sandbox.state.tokens.clear();
    await page.getByRole('button', { name: 'Edit Profile' }).click();
    const profile = page.locator('page-profile');
    await profile.getByLabel('Mobile').fill('98765 00000');
    // Set only after the profile is open and filled, so that the break doesn't fall on a login
    // that was needed to get there.
    if (mode) {
      sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode, times: 1 });
    }
    await profile.getByRole('button', { name: 'Save' }).click();
    await closeAlert(page, 'Profile');
    await openEntry(page, 'Complaints and Grievance', 'New Complaint');
    await expect(form(page).getByLabel('Mobile Number')).toHaveValue('9876500000');
    // Requests are counted, not successes: the login without an answer is one of the three, and
    // isn't sent a fourth time.
    expect(sandbox.requests.filter((one) => one['serviceName'] === 'DO_LOGIN_FROM_MOBILE')).toHaveLength(3);
  });
}

test('a forgotten password is replaced through a code, and then changed', async ({ page }) => {
  await page.goto('/');
  await page.locator('app-splashscreen button').click();
  await page.getByRole('button', { name: 'Forgot Password?' }).click();
  const form = page.locator('page-forgetpassword');
  // These are ten regional figures with a blank among them. The app has to read them as the same
  // number that logs in below in ordinary figures.
  await form.getByLabel('User Name').fill('९०००००० ००१');
  await form.getByRole('button', { name: 'Generate OTP' }).click();
  await page.locator(ok).click();
  // `insertText` sends the whole code as one input without any key presses, so the first box
  // receives six figures at once and has to share them out.
  await form.locator('app-otp-boxes input').first().click();
  // As the phone's keyboard does it, which has read the message.
  await page.keyboard.insertText(TEST_CODE);
  await checkScreen(page);
  await form.getByRole('button', { name: 'Verify OTP' }).click();
  await closeAlert(page, 'Password is sent');

  await signIn(page, '9000000001', 'Tovira@2026');
  const change = page.locator('page-changepassword');
  // The fields are taken by position: 0 is the password in use, 1 the new one and 2 its
  // repetition.
  await change.locator('input').nth(0).fill('Tovira@2026');
  // A blank at the end can't be seen, and belongs to no password.
  await change.getByRole('button', { name: 'Show password' }).nth(1).click();
  // The login at the end types the new password without this blank, so it succeeds only if the
  // blank was dropped before the change was sent.
  await change.locator('input').nth(1).fill("Asha's#2027 ");
  await change.locator('input').nth(2).fill("Asha's#2027 ");
  await checkScreen(page);
  await change.getByRole('button', { name: 'Change Password' }).click();
  await page.locator(ok).click();
  await expect(page.locator('app-splashscreen')).toBeVisible();
  // The change ends at the splash, where `login` begins. The phone knows this account by now and
  // offers it in a sheet, which has to be answered first.
  await login(page, '9000000001', { password: "Asha's#2027", sheet: true });
  await expect(page.locator('page-dynamic-home')).toBeVisible();
});

test('a refused, unanswered or offline login says so and can be tried again', async ({ page, sandbox, context }) => {
  await login(page, '9000000001', { password: 'wrong' });
  await closeAlert(page, 'Invalid user name or password');
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'broken', times: 1 });
  // Made readable on purpose: after the failed attempt the field must have gone back to hiding its
  // text.
  await page.getByRole('button', { name: 'Show password' }).click();
  await signIn(page, '9000000001', 'Citizen@123');
  await closeAlert(page, 'There is an error while processing');
  await expect(page.locator('app-login input[formcontrolname=password]')).toHaveAttribute('type', 'password');
  // From here on the page's timers can be pushed forward, so `setOffline` doesn't have to wait in
  // real time.
  await page.clock.install();
  // The app believes in a change of the network once it has lasted for three seconds.
  const setOffline = async (offline: boolean) => {
    // The listener must be there before the network changes, or the event could be missed. `void`
    // keeps `evaluate` from waiting for the promise at this point, which would block the test
    // before `setOffline` is reached; the wait comes afterwards, with `noticed`.
    await page.evaluate(`void (noticed = new Promise((seen) => on${offline ? 'offline' : 'online'} = () => seen()))`);
    await context.setOffline(offline);
    await page.evaluate('noticed');
    await page.clock.runFor(3500);
  };
  await setOffline(true);
  await signIn(page, '9000000001', 'Citizen@123');
  await expect(page.locator('ion-toast').last()).toContainText('No Internet connection');
  await setOffline(false);
  // Nothing is typed again: the name and the password of the offline attempt must still be in
  // their fields.
  await page.locator('app-login button[type=submit]').first().click();
  await expect(page.locator('page-dynamic-home')).toBeVisible();
});

test('a newer version blocks the login', async ({ page, sandbox }) => {
  sandbox.switch({ serviceName: 'checkForApplicationUpdate', mode: 'reply', reply: { isUpdateAvl: 'Y' } });
  await page.goto('/');
  await page.locator('app-splashscreen button').click();
  await expect(page.locator('ion-alert')).toContainText('Newer Version of Tovira');
  // A small phone whose browser shows everything twice as large.
  await page.setViewportSize({ width: 180, height: 320 });
  // Both edges have to lie on the screen. An alert at x = 10 with a width of 160 ends at 170 and
  // passes; with a width of 175 it would end at 185 and be cut off. The check before this one has
  // waited for the alert, so there is a box to measure.
  const { x, width } = (await page.locator('ion-alert .alert-wrapper').boundingBox())!;
  expect([x >= 0, x + width <= 180]).toEqual([true, true]);
  expect(sandbox.requests.some((request) => request['serviceName'] === 'DO_LOGIN_FROM_MOBILE')).toBe(false);
});

test('a one-time code logs in, in the regional language', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.locator('app-splashscreen button').click();
  const screen = page.locator('app-login');
  await screen.getByText('वंदाराई', { exact: true }).click();
  await screen.getByLabel('ओटीपी से लॉगिन').check();
  await screen.locator('input[formcontrolname=userName]').fill('9000000001');
  await screen.getByRole('button', { name: 'ओटीपी पाएँ' }).click();
  await page.getByRole('button', { name: 'ठीक है' }).click();
  // The wrong code comes first and the right one is typed over it. Both are typed in regional
  // figures, yet the request below must carry `TEST_CODE` as it stands.
  for (const code of ['111111', TEST_CODE]) {
    await screen.locator('app-otp-boxes input').first().click();
    await page.keyboard.type(withRegionalFigures(code), { delay: 30 });
    await checkScreen(page);
    await screen.getByRole('button', { name: 'ओटीपी जाँचें' }).click();
    if (code !== TEST_CODE) {
      await expect(page.locator('ion-alert')).toContainText('ओटीपी सही नहीं है');
      await page.getByRole('button', { name: 'ठीक है' }).click();
    }
  }
  await expect(page.locator('page-dynamic-home')).toContainText('संपत्ति कर');
  // `otp6` is the sixth figure of the code, at index 5. `LANGID` is 2, the value of the regional
  // language's button on the login screen, while `langId` stays 1.
  expect(sandbox.requests.findLast((request) => request['serviceName'] === 'DO_LOGIN_FROM_MOBILE')).toMatchObject({
    password: digest(''), otpCode: TEST_CODE, otp6: TEST_CODE[5], langId: '1', LANGID: '2', ulbCode: '8',
  });

  // The session that the server ends is renewed with the password, which nobody has typed yet.
  const logins = () => sandbox.requests.filter((one) => one['serviceName'] === 'DO_LOGIN_FROM_MOBILE').length;
  // Counted before the session ends, so that a login tried without a password would show as a
  // difference.
  const before = logins();
  await page.getByRole('button', { name: 'मेन्यू' }).click();
  await page.getByRole('button', { name: 'प्रोफ़ाइल बदलें' }).click();
  const profile = page.locator('page-profile');
  const mobile = profile.locator('input[formcontrolname=mobileNo]');
  await mobile.fill('98765 00000');
  sandbox.state.tokens.clear();
  await profile.getByRole('button', { name: 'सेव करें' }).click();
  await expect(page.locator('ion-toast').last()).toContainText('पासवर्ड');
  expect(logins()).toBe(before);
  await page.getByRole('button', { name: 'ठीक है' }).click();
  // A second login screen may lie above the first in the document, hence `last`. The user name is
  // there already, and the number typed into the profile has to outlast this detour.
  await screen.last().locator('input[formcontrolname=password]').fill('Citizen@123');
  await screen.last().locator('button[type=submit]').first().click();
  await expect(mobile).toHaveValue('9876500000');
  // The same loss once more, but now the app has the password: saving gets through without a
  // question.
  sandbox.state.tokens.clear();
  await profile.getByRole('button', { name: 'सेव करें' }).click();
  await expect(page.locator('ion-alert')).toContainText('प्रोफ़ाइल');
});

test('a silent server gives the login back after a while', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.clock.install();
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'silent', times: 1 });
  await login(page);
  await expect(page.locator('ion-loading')).toBeVisible();
  // Lets 23 seconds of page time pass at once, by which the app must have given up waiting.
  await page.clock.runFor(23_000);
  await expect(page.locator('ion-alert')).toContainText('There is an error');
  await page.clock.resume();
  await page.locator(ok).click();
  await page.locator('app-login input[formcontrolname=password]').fill('Citizen@123');
  await page.locator('app-login button[type=submit]').first().click();
  await expect(page.locator('page-dynamic-home')).toBeVisible();
});

for (const isSilent of [false, true]) {
  const how = isSilent ? 'stands still on its way' : 'does not arrive';
  test(`a local database that ${how} leaves the citizen at the login, and can be tried again`, async ({ page }) => {
    // A handler that neither answers nor aborts leaves the request hanging, which is the silent
    // case. In the other case the download fails immediately, so only the silent one needs the
    // clock below.
    await page.route('**/sqlite3.wasm', (route) => isSilent || route.abort());
    await page.goto('/');
    await page.clock.install();
    await login(page);
    if (isSilent) {
      await expect(page.locator('ion-loading')).toContainText('configure the Application');
      await page.clock.runFor(23_000);
    }
    await expect(page.locator('ion-alert')).toContainText('A part of the app did not arrive');
    await page.clock.resume();
    await page.locator('ion-alert').getByRole('button', { name: 'Cancel' }).click();
    // The page isn't reloaded. The second attempt must ask for the file again by itself and now
    // gets it.
    await page.unroute('**/sqlite3.wasm');
    await signIn(page, '9000000001', 'Citizen@123');
    await expect(page.locator('page-dynamic-home')).toBeVisible();
  });
}

test('the next citizen on the phone has nothing of the former one', async ({ page, sandbox }) => {
  // A new citizen leaves the first profile, so that the login shows again with nobody logged out.
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'reply', times: 1, reply: {
    successFlag: '1', firstLogin: 'N', systemGenPswFlag: 'Y', userId: '77', userName: 'former', jwttoken: 'FORMER' } });
  await page.goto('/');
  await page.clock.install();
  await page.locator('app-splashscreen button').click();
  await page.locator('app-login').getByText('वंदाराई', { exact: true }).click();
  await signIn(page, '9000000001', 'Citizen@123 ');
  // Goes back to the login without logging out, so whatever the app remembers of this citizen
  // could still be in use.
  await page.locator('page-changepassword .page-back').click();
  await page.clock.runFor(2000);
  await page.locator('ion-action-sheet').getByText('रद्द करें').click();
  await expect(page.locator('ion-action-sheet')).toHaveCount(0);
  const logins = () => sandbox.requests.filter((one) => one['serviceName'] === 'DO_LOGIN_FROM_MOBILE').length;
  // Sixteen minutes, written as minutes and seconds. A renewal of the left session in that time
  // would make the count two.
  await page.clock.runFor('16:00');
  expect(logins()).toBe(1);
  // Nor has a login that failed for lack of an answer to everything.
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'reply', times: 1, reply: {
    successFlag: '1', userId: '78', userName: 'half', jwttoken: 'HALF' } });
  // This reply reports success but lacks `firstLogin` and `systemGenPswFlag`, which the reply
  // before it had. The app must answer with an alert and keep nothing of it.
  await signIn(page, '9000000001', 'Citizen@123');
  await page.locator('ion-alert button').click();

  await page.locator('app-login .links button').nth(1).click();
  // The wait is set up before the field is left, since leaving it sends the request. Neither the
  // token nor the user id of the two earlier replies may travel with it.
  const sent = page.waitForRequest((request) => !!request.postData()?.includes('doCheckUserNameAvailabilityMobileApp'));
  await page.locator('page-registration input[formcontrolname=mobileNo]').fill('9876543210');
  await page.locator('page-registration input[formcontrolname=password]').focus();
  const request = await sent;
  expect(request.headers()['authorization']).toBeUndefined();
  expect(request.postDataJSON()).not.toHaveProperty('userId');

  // The language of the texts is the one that is marked, and the one of the next login.
  await page.locator('page-registration .page-back').click();
  await expect(page.locator('app-login input[value="2"]')).toBeChecked();
});

test('who logs out in the middle of a form leaves nothing to the next citizen', async ({ page, sandbox }) => {
  // A notice for the first citizen only; the second one must later find an empty list.
  sandbox.state.citizen('9000000001').notices.push({ applicationNumber: 'PT-1', sentSmsData: 'Your tax is due' });
  await page.clock.install();
  await login(page);
  await openEntry(page, 'Professional Tax', /Applicant Registration/);
  await form(page).getByLabel('Owner Name').first().fill('Asha Verma');
  await form(page).locator('app-searchable-choice button:enabled').first().click();
  await expect(page.locator('page-searchdd')).toBeVisible();
  // Whatever lies open, the question for the password and its words can be read.
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'refuse', times: 1 });
  // Thirty minutes and five seconds pass in one leap, with the form and the list of choices open.
  // The login that the app then tries is refused, so the citizen is sent to the login screen.
  await page.clock.fastForward('30:05');
  await closeAlert(page, 'There is an error');
  await expect(page.locator('app-login:not(.ion-page-hidden) input[formcontrolname=userName]')).toHaveValue('9000000001');
  // A weak reference doesn't keep the form alive, so it can show later whether anything else does.
  // `void` keeps the result of the assignment from being sent back to the test.
  await page.evaluate('void (left = new WeakRef(document.querySelector("app-dynamic-form")))');
  await page.goBack();
  await closeAlert(page, 'log out');

  await page.locator('app-splashscreen button').click();
  await page.locator('ion-action-sheet').getByText('Cancel').click();
  await page.locator('app-login').getByText('वंदाराई', { exact: true }).click();
  // Marks where the second citizen's requests begin; the last check searches only those for the
  // first one's id.
  const before = sandbox.requests.length;
  await signIn(page, '9000000004', 'Citizen@123');
  await expect(page.locator('page-dynamic-home .tiles')).toBeVisible();
  // Polled, because one request for garbage collection needn't free the form at once. If it never
  // goes, something in the app still holds on to it, and to what was typed.
  await expect.poll(async () => {
    await page.requestGC();
    return page.evaluate('!!left.deref()');
  }).toBe(false);
  await page.getByRole('button', { name: 'सूचनाएँ' }).click();
  await expect(page.locator('page-notification')).toContainText('आपने सब पढ़ लिया');
  await page.locator('page-notification .page-back').click();
  await openEntry(page, 'व्यवसाय कर', /आवेदक पंजीकरण/);
  await expect(form(page).locator('input[type=text]').first()).toHaveValue('');
  const { userId } = sandbox.state.citizen('9000000001');
  expect(JSON.stringify(sandbox.requests.slice(before))).not.toContain(userId);
});

/**
 * Fills the login screen that is already showing and sends it, without waiting for the outcome,
 * which each caller checks. It needs exactly one `app-login` in the document, as Playwright
 * refuses to fill a locator that matches several.
 */
async function signIn(page: Parameters<typeof login>[0], userName: string, password: string): Promise<void> {
  const screen = page.locator('app-login');
  await screen.locator('input[formcontrolname=userName]').fill(userName);
  await screen.locator('input[formcontrolname=password]').fill(password);
  await screen.locator('button[type=submit]').first().click();
}
