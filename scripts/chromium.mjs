import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { fail, run } from './steps.mjs';

/** The shell has the same engine without a window around it, and is done in four fifths of the time. */
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The path of the machine's Chromium, from CHROMIUM or by one of its usual names. */
export function findChromium() {
  return process.env.CHROMIUM
    || NAMES.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean);
}

/** The same, installed first where the machine has none and lets us. */
export function needChromium() {
  if (process.env.CHROMIUM && !existsSync(process.env.CHROMIUM)) {
    fail(`CHROMIUM is "${process.env.CHROMIUM}", and no such file is there: give the path of the browser's program.`);
  }
  if (!findChromium()) {
    const advice = 'No Chromium: install one (apt-get install chromium-headless-shell) or give its path in CHROMIUM.';
    if (process.getuid?.() !== 0 || spawnSync('which', ['apt-get']).status !== 0) {
      fail(advice);
    }
    console.log('Installing Chromium…');
    run('apt-get', ['update', '-qq'], { otherwise: advice, quiet: true });
    // Without a Devanagari font, half of the app's texts are boxes.
    run('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell', 'fonts-noto-core'], { otherwise: advice, quiet: true });
    // Some systems have a package of that name without a browser in it.
    if (!findChromium()) {
      fail(advice);
    }
  }
  return findChromium();
}
