import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: '100%',
  // A busy machine may take its time; only a journey that fails waits this long.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  reporter: [['line']],
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: 60_000,
    serviceWorkers: 'block',
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: findChromium(),
      // A journey is over before code that was made faster pays for the making.
      args: ['--js-flags=--no-opt,--no-maglev,--liftoff-only'],
      // The app draws what a tap has changed in the next frame. Nobody acts sooner, so a journey doesn't either.
      slowMo: 20,
    },
    // Pictures of every step take a seventh of the time. `--trace on` brings them back.
    trace: { mode: 'retain-on-failure', screenshots: false, snapshots: false },
  },
});
