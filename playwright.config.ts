import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  // Where a change lands, a slow moment of the machine must not hold it up; the report names who needed it.
  retries: process.env['CI'] ? 1 : 0,
  // A busy machine may take its time; only a journey that fails waits this long.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: [['line']],
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: 20_000,
    serviceWorkers: 'block',
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: findChromium() },
    trace: 'retain-on-failure',
  },
});
