/*
 * Checks the way through the app around its forms: home, menus, search, notices, login and logout,
 * and what Back does at each place. Much of it is about bad timing, such as double taps, a login
 * that runs out under an open page, or a page whose code arrives late or not at all. For that the
 * tests hold or abort the browser's requests for chunk files, switch the sandbox's answers and
 * move a replaced clock. The order of these steps matters: a route or a wait has to be in place
 * before the tap or leap that needs it.
 */
import { Locator } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { closeAlert } from './forms';

test('the home leads to menus, sub-menus and search, in Vandarai too', async ({ page }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  const home = page.locator('page-dynamic-home');
  // A list here fixes the number and the order of the tiles as well as their names.
  await expect(home.locator('.tiles button')).toContainText([
    'संपत्ति कर', 'व्यवसाय कर', 'शिकायतें', 'दुकान और प्रतिष्ठान', 'हॉल बुकिंग', 'विवाह पंजीकरण', 'भवन अनुमति',
    'पानी और ड्रेनेज', 'संपदा प्रबंधन',
  ]);
  await checkScreen(page);
  await home.locator('.tiles').getByRole('button', { name: 'भवन अनुमति' }).click();
  // Pages below the top one stay in the document but are hidden, so this locator follows whichever
  // menu is in view and its counts belong to that one.
  const menu = page.locator('page-dynamic-menu:not(.ion-page-hidden)');
  await expect(menu.locator('li')).toHaveCount(3);
  await checkScreen(page);
  await menu.locator('li button').first().click();
  await expect(menu.locator('li')).toHaveCount(4);
  await expect(page.locator('page-tabs > nav')).toHaveCount(0);
  await menu.locator('.page-back').last().click();
  await expect(menu.locator('li')).toHaveCount(3);
  await menu.locator('.page-back').click();
  await expect(page.locator('page-tabs > nav')).toBeVisible();
});

test('back asks for logout on the home, and for a second press on the splash', async ({ page }) => {
  await login(page);
  await expect(page.locator('page-dynamic-home')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-alert')).toContainText('Are you sure you want to log out?');
  // A second Back while the question is open must neither answer it nor put another one on top.
  await page.goBack();
  await expect(page.locator('ion-alert')).toBeVisible();
  await page.locator('ion-alert button:has-text("Ok")').click();
  await expect(page.locator('app-splashscreen')).toBeVisible();
  await expect(page.locator('page-tabs')).toHaveCount(0);
  await page.goBack();
  await expect(page.locator('ion-toast')).toContainText('Press back again to exit');
  await page.goBack();
  // The blank page is what the tab held before the app was loaded, so reaching it means that Back
  // has really left the app.
  expect(page.url()).toBe('about:blank');
});

test('an app that back can not close is there for the next login', async ({ page, context }) => {
  // A plain file of the same origin gives a page to open the window from, without running the app
  // there. The void keeps evaluate from handing back the window object.
  await page.goto('/ngsw.json');
  // Like an installed app, this window has nothing before its first page.
  const [app] = await Promise.all([context.waitForEvent('page'), page.evaluate('void open("/")')]);
  const leave = async () => {
    await app.goBack();
    await closeAlert(app, 'log out');
    await expect(app.locator('page-tabs')).toHaveCount(0);
  };
  await login(app);
  await expect(app.locator('page-dynamic-home .tiles')).toBeVisible();
  await leave();
  await app.goBack();
  await expect(app.locator('ion-toast')).toContainText('Press back again to exit');
  // With no earlier page to go to, this second press cannot leave, so the app must stay ready for
  // the login that follows.
  await app.goBack();
  await login(app, '9000000001', { sheet: true });
  await expect(app.locator('page-dynamic-home .tiles')).toBeVisible();
  await leave();
  await expect(app.locator('app-splashscreen')).toBeVisible();
});

test('a login renews itself over an open page, and asks for the password when it is refused', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.clock.install();
  await login(page);
  await page.clock.runFor(2000);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Professional Tax' }).click();
  await page.clock.runFor(1000);
  // A page that is still on its way when the clock leaps has taken too long.
  await expect(page.locator('page-dynamic-menu')).toBeVisible();
  // The citizen's own login is the first, so 2 means one renewal and 3 means the renewal that is
  // refused.
  const logins = () => sandbox.requests.filter((request) => request['serviceName'] === 'DO_LOGIN_FROM_MOBILE').length;
  // On a slow network too, nothing covers what the citizen does meanwhile.
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'slow', ms: 1500, times: 1 });
  // The wait is set up before the leap, and it looks into the body of the request because the
  // service is named there.
  const renewed = page.waitForResponse((response) => !!response.request().postData()?.includes('DO_LOGIN_FROM_MOBILE'));
  // Five seconds past the half hour after which the login is renewed.
  await page.clock.fastForward('30:05');
  await expect.poll(logins).toBe(2);
  // Read once and at once, while the slow answer is still out; a check that retries would also
  // pass after a loading sign had come and gone.
  expect(await page.locator('ion-loading').count()).toBe(0);
  await (await renewed).finished();
  await page.clock.runFor(2000);
  await expect(page.locator('page-dynamic-menu')).toBeVisible();

  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'refuse', times: 1 });
  // A newer version waits until the citizen is through with what is open.
  sandbox.switch({ serviceName: 'checkForApplicationUpdate', mode: 'reply', reply: { isUpdateAvl: 'Y' } });
  await page.clock.fastForward('30:05');
  await expect.poll(logins).toBe(3);
  await page.clock.runFor(2000);
  await expect(page.locator('ion-toast')).toContainText('login with your password');
  await page.locator('ion-alert button:has-text("Ok")').click();
  await page.clock.runFor(2000);
  const screen = page.locator('app-login:not(.ion-page-hidden)');
  await expect(screen.locator('input[formcontrolname=userName]')).toHaveValue('9000000001');
  // The name is filled in and locked, so the password can only bring back the same citizen, whose
  // open page lies beneath.
  await expect(screen.locator('input[formcontrolname=userName]')).not.toBeEditable();
  await screen.locator('input[formcontrolname=password]').fill('Citizen@123');
  await screen.locator('button[type=submit]').first().click();
  await page.clock.runFor(3000);
  await page.clock.runFor(1000);
  // The menu that was open before the refusal is still there, so nothing was lost by logging in
  // again.
  await expect(page.locator('page-dynamic-menu')).toBeVisible();
});

test('the question for the password stays when a form is saved under it', async ({ page, sandbox }) => {
  await page.clock.install();
  const form = await openByAddress(page, sandbox, 'emergencycall', 'page-emergency');
  await form.getByLabel('Address of Emergency').fill('1 Main Road');
  await form.getByRole('button', { name: 'Type of Emergency' }).click();
  await page.clock.runFor(1000);
  await page.locator('page-searchdd .options').getByText('Fire', { exact: true }).click();
  // Twenty seconds short of the half hour: the form can still be sent, and the login runs out
  // while the slow save is under way.
  await page.clock.fastForward('29:40');
  await form.getByRole('button', { name: 'Submit' }).click();
  await page.clock.runFor(1000);
  sandbox.switch({ serviceName: 'saveEmergencyReg', mode: 'slow', ms: 3000, times: 1 });
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'refuse', times: 1 });
  await page.locator('ion-alert button:has-text("Ok")').click();
  const question = page.locator('app-login:not(.ion-page-hidden) input[formcontrolname=userName][readonly]');
  // Moves the clock by one second, looks for a tenth of a second and repeats. The short look keeps
  // the rounds quick, so the app's timers and the real answers of the server can both get ahead.
  const inTime = async (element: Locator) => {
    await expect(async () => {
      await page.clock.runFor(1000);
      await expect(element).toBeVisible({ timeout: 100 });
    }).toPass();
  };
  await inTime(question);
  await inTime(page.locator('ion-alert', { hasText: 'register number is EM' }));
  await expect(form).toHaveCount(0);
  // Looked for a second time because saving closes the form and shows its own alert, and neither
  // may take the question away with it.
  await inTime(question);
});

test('notices arrive once, are counted by the bell and read in the inbox', async ({ page, sandbox }) => {
  // Put in before the login, so that the notice is already waiting when the app first asks for
  // news.
  sandbox.state.citizen('9000000001').notices.push({ applicationNumber: 'PT-1', sentSmsData: 'Your <b>tax</b> is due' });
  await login(page);
  const bell = page.getByRole('button', { name: 'Notification' });
  await expect(bell.locator('.badge')).toHaveText('1');
  await bell.click();
  // The tags are expected as written: a notice is shown as text and not as markup.
  await expect(page.locator('page-notification article.new')).toContainText('Your <b>tax</b> is due');
  await checkScreen(page);
  await page.locator('page-notification .page-back').click();
  await expect(bell.locator('.badge')).toHaveCount(0);
});

test('a second tap opens and closes nothing more, and an address cannot lead back to the tabs', async ({ page }) => {
  await page.goto('/#/tabs.component');
  await login(page);
  const tile = page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Building Permission' });
  const menus = page.locator('page-dynamic-menu');
  await tile.dblclick();
  // Hidden pages are not left out here, so a second menu opened by the double tap would add its
  // entries and push the count above 7.
  await expect(menus.locator('li')).toHaveCount(7);
  await expect(page.locator('page-tabs')).toHaveCount(1);
  await menus.locator('li button').first().dblclick();
  await expect(menus).toHaveCount(2);
  await expect(menus.last().locator('li')).toHaveCount(4);
  await menus.last().locator('.page-back').dblclick();
  // The double tap on Back closes one menu only; a second step would have led out to the home.
  await expect(menus).toHaveCount(1);
  await expect(menus.locator('li')).toHaveCount(7);
});

test('back inside a tab goes back one page, also where the page has no back action of its own', async ({ page }) => {
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Complaints' }).click();
  await page.locator('page-dynamic-menu .info').click();
  await expect(page.locator('page-module-info')).toBeVisible();
  await page.goBack();
  await expect(page.locator('page-module-info')).toHaveCount(0);
  await expect(page.locator('page-dynamic-menu')).toBeVisible();
  // The logout question belongs to the home, so it must not appear when Back was spent on closing
  // a page.
  await expect(page.locator('ion-alert')).toHaveCount(0);
});

test('services are found by the name of their department too', async ({ page }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  await page.locator('page-dynamic-home').getByRole('button', { name: 'खोजें' }).click();
  await page.locator('page-search input').fill('हॉल');
  // The second result does not contain the searched word in its own name. It is found through its
  // department, हॉल बुकिंग, and the list allows no results beyond these three.
  await expect(page.locator('page-search li')).toHaveText(
    [/हॉल आरक्षण/, /आरक्षण की तारीख बदलें/, /हॉल आरक्षण रद्द करें/]);
});

test('a page that can not be fetched says so below the bar, and one that comes too late does not open', async ({ page }) => {
  await login(page);
  const home = page.locator('page-dynamic-home');
  const search = home.getByRole('button', { name: 'Search' });
  // Waits for the ninth tile, so that the home is complete before the network is cut.
  await home.locator('.tiles button').nth(8).waitFor();
  await page.route('**/*', (route) => route.abort());
  await search.click();
  const notice = page.locator('ion-toast .toast-wrapper');
  await expect(notice).toContainText('No Internet connection');
  const bar = (await home.locator('ion-header').boundingBox())!;
  // The upper edge of the notice must not lie above the lower edge of the bar, or it would cover
  // the buttons there.
  expect((await notice.boundingBox())!.y).toBeGreaterThanOrEqual(bar.y + bar.height);
  await page.unroute('**/*');

  // Stops the next chunk file on its way and returns the function that lets it go. That function
  // may be called only after the request has come, since arrive does nothing until then; the tests
  // wait for the progress bar first. It is wrapped so that it calls the value set later and not
  // the empty one from the start.
  const hold = async () => {
    let arrive: () => void = () => undefined;
    await page.route('**/chunk-*.js', async (route) => {
      await new Promise<void>((go) => (arrive = go));
      await route.continue();
    }, { times: 1 });
    return () => arrive();
  };
  const noticesArrive = await hold();
  await home.getByRole('button', { name: 'Notification' }).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Back gives up the page that is still loading. It is used up by that, so no logout question may
  // follow.
  await page.goBack();
  await expect(page.locator('ion-alert')).toHaveCount(0);
  noticesArrive();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(home).toBeVisible();

  const newsArrive = await hold();
  await home.getByRole('button', { name: 'News' }).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await home.locator('.tiles').getByRole('button', { name: 'Building Permission' }).click();
  await expect(page.locator('page-dynamic-menu li').first()).toBeVisible();
  await expect(notice).toHaveCount(0);
  newsArrive();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.goBack();
  await expect(page.locator('page-tabs > nav')).toBeVisible();
  // One step back from the menu led home, so the late page was neither put on top nor slipped in
  // between.
  await expect(page.locator('page-newsevents')).toHaveCount(0);
});

test('a home that could not be fetched comes with a tap on its tab, or with a new start', async ({ page }) => {
  let isLost = true;
  await page.route('**/chunk-*.js', async (route) => {
    const response = await route.fetch();
    // The file is known by its content, as its name does not tell which page it holds. Other
    // chunks are passed on from the answer already fetched.
    if (isLost && (await response.text()).includes('"page-dynamic-home"')) {
      await route.abort();
    } else {
      await route.fulfill({ response });
    }
  });
  await login(page);
  await page.locator('ion-alert').getByRole('button', { name: 'Cancel' }).click();
  isLost = false;
  await page.getByRole('button', { name: 'Home' }).click();
  const tiles = page.locator('page-dynamic-home .tiles');
  const question = page.locator('ion-alert').filter({ hasText: 'Start the app again' });
  // isVisible does not wait, so one of the two outcomes has to be on the screen before it is
  // asked.
  await expect(tiles.or(question)).toBeVisible();
  // Some browsers ask only once for a file that was lost: there it comes with a new start.
  if (await question.isVisible()) {
    await question.getByRole('button', { name: 'Ok' }).click();
    await login(page, undefined, { sheet: true });
  }
  await expect(tiles).toBeVisible();
});

test('a page whose file is gone comes after a new start', async ({ page }) => {
  await login(page);
  const search = page.locator('page-dynamic-home').getByRole('button', { name: 'Search' });
  await page.locator('page-dynamic-home .tiles button').nth(8).waitFor();
  await page.route('**/chunk-*.js', (route) => route.abort());
  await search.click();
  await expect(page.locator('ion-alert')).toContainText('Start the app again');
  // The routes go before the restart, or the new start would have its own chunk files aborted too.
  await page.unrouteAll();
  await page.locator('ion-alert').getByRole('button', { name: 'Ok' }).click();
  await login(page, undefined, { sheet: true });
  await search.click();
  await expect(page.locator('page-search')).toBeVisible();
});

for (const isSilent of [false, true]) {
  const how = isSilent ? 'stand still on their way' : 'do not arrive';
  test(`a form whose rules ${how} leads back to its menu, and asks for a new start`, async ({ page }) => {
    await page.goto('/');
    await page.clock.install();
    await login(page);
    await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Professional Tax' }).click();
    const menu = page.locator('page-dynamic-menu');
    await page.route('**/chunk-*.js', async (route) => {
      const response = await route.fetch();
      // Only the file with the form's rules is touched. In the silent case neither branch settles
      // the route, so the request stays open without an answer or an error, unlike the aborted
      // one.
      if (!(await response.text()).includes('recountTotalEmpTax(')) {
        await route.fulfill({ response });
      } else if (!isSilent) {
        await route.abort();
      }
    });
    await menu.getByRole('button', { name: 'Applicant Registration' }).click();
    if (isSilent) {
      await expect(page.locator('app-dynamic-form')).toBeVisible();
      await expect(page.locator('ion-loading')).toContainText('Please wait');
      // An aborted file is noticed by itself, but a silent one only by a time limit, which this
      // leap of three minutes passes.
      await page.clock.fastForward('03:00');
    }
    await expect(page.locator('ion-alert')).toContainText('Start the app again');
    await expect(page.locator('app-dynamic-form')).toHaveCount(0);
    await expect(page.locator('ion-loading')).toHaveCount(0);
    await page.locator('ion-alert').getByRole('button', { name: 'Cancel' }).click();
    await expect(menu.getByRole('button', { name: 'Applicant Registration' })).toBeVisible();
    await page.goBack();
    // A single Back leaves the menu, so the failed form has left no page behind that would swallow
    // the press.
    await expect(menu).toHaveCount(0);
  });
}
