/*
 * Builds the app, bundles the sandbox server, and drives the app in Chromium through first visit,
 * login, later start and the filling in of a form. The measuring functions share one server, and
 * except for the later start one browser, but each run begins with a fresh context or profile.
 * Each gives an object of numbers; typical runs it three times and takes the middle of each
 * number, and show prints that beside its limit. A missed limit gets a "!" in the table and
 * doesn't make the script fail.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { needChromium } from './chromium.mjs';
import { root } from './steps.mjs';

/** Measures the app in a real browser that is as slow as the phone of many citizens, and says what may be at most. */
await import('./build.mjs');
const executablePath = needChromium();
/**
 * Loaded only after the build script, which installs the packages; a static import would be
 * resolved before that.
 */
const { build } = await import('esbuild');
/**
 * Lies inside the project because packages stay external: the bundle's imports are looked up in
 * the node_modules above it.
 */
const outfile = join(root, 'dist/bench-server.mjs');
await build({
  entryPoints: [join(root, 'sandbox/server.ts')], bundle: true, platform: 'node', format: 'esm', outfile,
  packages: 'external', logLevel: 'error',
});
const { startServer } = await import(pathToFileURL(outfile).href);
const { chromium } = await import('@playwright/test');
const server = await startServer({ appFolder: join(root, 'dist/tovira/browser') });
const browser = await chromium.launch({ executablePath });

const SLOW_CPU = 4;
/**
 * Latency is in milliseconds and throughput in bytes a second: 1.6 Mbit/s down is 200,000, and 750
 * kbit/s up is 93,750.
 */
const SLOW_NETWORK = { offline: false, latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 };

async function phone({ cpu = 1, network } = {}) {
  // Without service workers, no worker downloads files over the slowed line beside the page. The
  // later start needs the worker, and so opens its own browser.
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, serviceWorkers: 'block' });
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  await tools.send('Network.enable');
  if (network) {
    await tools.send('Network.emulateNetworkConditions', network);
  }
  await tools.send('Emulation.setCPUThrottlingRate', { rate: cpu });
  return { context, page, tools };
}

async function firstScreen() {
  const { context, page, tools } = await phone({ cpu: SLOW_CPU, network: SLOW_NETWORK });
  let bytes = 0;
  // Counts bytes as they came over the line, so compressed files count with their compressed size.
  tools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  const start = Date.now();
  await page.goto(server.address, { waitUntil: 'commit' });
  await page.locator('app-splashscreen button').waitFor();
  const seconds = (Date.now() - start) / 1000;
  const sent = bytes / 1000;
  // This time comes from the page's own clock, which starts with the navigation, while the seconds
  // above are taken from outside.
  const seen = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime) / 1000;
  await context.close();
  return { seen, seconds, sent };
}

/** The app has been there before: its files are on the phone, and nothing of it is in memory. */
async function laterStart() {
  // A profile on disk, since the files kept by the worker have to outlast the closing of the first
  // browser.
  const folder = mkdtempSync(join(tmpdir(), 'tovira-bench-'));
  const open = () => chromium.launchPersistentContext(folder, { executablePath, viewport: { width: 390, height: 844 } });
  try {
    const visit = await open();
    await login(visit.pages()[0]);
    // The files are fetched once the citizen has come home.
    await visit.pages()[0].evaluate(async () => {
      // Closing the browser now would cut the downloads short, and the second start would measure
      // the network. So this waits until every address in the worker's table is found in the
      // caches.
      await navigator.serviceWorker.ready;
      const { hashTable } = await (await fetch('/ngsw.json')).json();
      const kept = () => Promise.all(Object.keys(hashTable).map((url) => caches.match(url)));
      while (!(await kept()).every(Boolean)) {
        await new Promise((later) => setTimeout(later, 200));
      }
    });
    await visit.close();

    const context = await open();
    const [page] = context.pages();
    const tools = await context.newCDPSession(page);
    // Only the second visit is slowed, and only its processor: the files should come from the
    // phone.
    await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOW_CPU });
    // The page tells by itself: a question from outside would wait until the app has started.
    await page.addInitScript(() => {
      // A hidden button has no client rects, so this looks again in each frame until it is laid
      // out. The script must be added before goto to run from the page's beginning.
      const watch = () => document.querySelector('[aria-label=Login]')?.getClientRects().length
        ? (globalThis.buttonShown = performance.now())
        : requestAnimationFrame(watch);
      watch();
    });
    const start = Date.now();
    await page.goto(server.address, { waitUntil: 'commit' });
    await page.locator('app-splashscreen button').waitFor();
    const app = (Date.now() - start) / 1000;
    const button = await page.evaluate(() => globalThis.buttonShown) / 1000;
    await context.close();
    return { button, app };
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** A citizen who takes ten seconds to type name and password, on a phone that has nothing of the app. */
async function firstLogin() {
  const { context, page } = await phone({ cpu: SLOW_CPU, network: SLOW_NETWORK });
  // The ten seconds pass before the tap and aren't counted, but the app can use them to load what
  // the home needs.
  const seconds = await login(page, 10_000);
  await context.close();
  return { seconds };
}

/** Gives the seconds from the tap to the home. */
async function login(page, typing = 0) {
  await page.goto(server.address);
  await page.locator('app-splashscreen button').click();
  // This demo citizen has a municipality, no first login and no generated password.
  await page.locator('app-login input[formcontrolname=userName]').fill('9000000001');
  await page.locator('app-login input[formcontrolname=password]').fill('Citizen@123');
  await page.waitForTimeout(typing);
  const tapped = Date.now();
  await page.locator('app-login button[type=submit]').first().click();
  // The ninth tile stands for a home that is drawn.
  await page.locator('page-dynamic-home .tiles button').nth(8).waitFor();
  return (Date.now() - tapped) / 1000;
}

async function fillDatabase() {
  const { context, page } = await phone();
  await login(page);
  const ms = await page.evaluate(() => performance.getEntriesByName('database filled')[0]?.duration);
  await context.close();
  return { filling: ms / 1000 };
}

/** The shops licence has the most controls of all forms. */
async function largestForm() {
  const { context, page, tools } = await phone();
  await login(page);
  await page.locator('page-dynamic-home .tiles button').nth(3).click();
  const entry = page.locator('page-dynamic-menu li button').first();
  await entry.waitFor();
  // A citizen reads the menu before tapping.
  await page.waitForTimeout(800);
  // Slowed only from here, so that login and menu don't lengthen the run.
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOW_CPU });
  // Click and clock both run inside the page, so no message between script and browser is counted.
  // The form is ready when an enabled input is visible and no loading sign is left.
  const opening = await entry.evaluate((button) => new Promise((opened) => {
    const start = performance.now();
    const watch = () => {
      const input = document.querySelector('app-dynamic-form app-kelmora input:not(:disabled)');
      const isFree = !document.querySelector('ion-loading');
      if (input?.offsetParent && isFree) {
        input.focus();
        opened(performance.now() - start);
      } else {
        requestAnimationFrame(watch);
      }
    };
    button.click();
    watch();
  }));
  await page.waitForTimeout(1500);
  const field = page.locator('app-dynamic-form app-kelmora input[type=text]:visible').first();
  await field.focus();
  // What the app does between the key and the next picture: the handlers, then the redraw in the next frame.
  await page.evaluate(() => {
    // The capturing listener on window runs before the app's handlers and the bubbling one after
    // them, and their frame callbacks likewise enclose those the handlers queue. Handlers of 3 ms,
    // a wait of 10 ms and 2 ms of work in the frame make 5 ms: the wait is left out.
    globalThis.spent = [];
    addEventListener('input', () => {
      const start = performance.now();
      requestAnimationFrame(() => {
        const frame = performance.now();
        globalThis.spent.push({ frame });
      });
      globalThis.handling = start;
    }, true);
    addEventListener('input', () => {
      const handled = performance.now() - globalThis.handling;
      requestAnimationFrame(() => {
        const last = globalThis.spent.at(-1);
        last.ms = handled + performance.now() - last.frame;
      });
    });
  });
  // Sixty milliseconds leave room for several frames between keys, so that each key is measured by
  // itself.
  await field.pressSequentially('abcdefghijklmnopqrst', { delay: 60 });
  const keystroke = middle(await page.evaluate(() => globalThis.spent.map(({ ms }) => ms)));
  await context.close();
  return { opening: opening / 1000, keystroke };
}

/**
 * Sorts the given array in place. Of three values it takes the second, of twenty the eleventh.
 */
const middle = (values) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)];

/** One run can fall on a busy moment of the machine: what counts is the middle of three. */
async function typical(measure) {
  // One after another, so that the runs don't slow each other. The middle is taken for each number
  // separately, so two numbers in a result can come from different runs.
  const runs = [await measure(), await measure(), await measure()];
  return Object.fromEntries(Object.keys(runs[0]).map((what) => [what, middle(runs.map((run) => run[what]))]));
}

/**
 * A missing measurement ends up as NaN, which is not within any limit and so gets the "!" too.
 */
const show = (what, value, unit, most) =>
  console.log(`${value <= most ? ' ' : '!'} ${what.padEnd(72)} ${value.toFixed(2).padStart(8)} ${unit}  (at most ${most})`);

try {
  // Its result is dropped: it warms up browser and server, which would otherwise burden the first
  // run.
  await firstScreen();
  const first = await typical(firstScreen);
  const home = await typical(firstLogin);
  const later = await typical(laterStart);
  const form = await typical(largestForm);
  const { filling } = await typical(fillDatabase);
  console.log();
  show('something to see on a slow phone', first.seen, 's ', 0.5);
  show('first screen on a slow phone', first.seconds, 's ', 2.2);
  show('button of a later start on that phone', later.button, 's ', 0.5);
  show('the app behind that button', later.app, 's ', 1.2);
  show('sent over the network for it, compressed', first.sent, 'kB', 250);
  show('home after the first login on that phone, 10 s after the login screen', home.seconds, 's ', 2);
  show('filling the empty local database', filling, 's ', 0.5);
  show('largest dynamic form on a slow phone, until it takes input', form.opening, 's ', 0.5);
  show('a keystroke in it, on that phone', form.keystroke, 'ms', 8);
} finally {
  await browser.close();
  await server.close();
}
