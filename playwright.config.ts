import { execFileSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

/** The Chromium of the machine, found by name or given in CHROMIUM. */
function chromium(): string {
  const names = ['chromium', 'chromium-browser', 'google-chrome'];
  for (const name of names) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {
      // The next name may be known.
    }
  }
  throw new Error('No Chromium: install one (apt-get install chromium) or give its path in CHROMIUM.');
}

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  timeout: 45_000,
  expect: { timeout: 10_000 },
  retries: process.env['CI'] ? 1 : 0,
  reporter: [['line']],
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: 10_000,
    serviceWorkers: 'block',
    launchOptions: { executablePath: process.env['CHROMIUM'] || chromium() },
    trace: 'retain-on-failure',
  },
});
