import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  // A busy machine may take its time; only a journey that fails waits this long.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  reporter: [['line']],
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: 60_000,
    serviceWorkers: 'block',
    contextOptions: { reducedMotion: 'reduce' },
    // The app draws what a tap has changed in the next frame. Nobody acts sooner, so a journey doesn't either.
    launchOptions: { executablePath: findChromium(), slowMo: 20 },
    trace: 'retain-on-failure',
  },
});
