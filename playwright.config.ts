import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { defineConfig } from '@playwright/test';

const BROWSER_NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

/** Prefers a browser of the machine; without one, Playwright's own is used if installed. */
const findBrowser = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => BROWSER_NAMES.map((name) => join(folder, name)))
    .find(existsSync);

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/exportApp.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  forbidOnly: Boolean(process.env.CI),
  // A test that passes only the second time is listed as flaky, with the trace of its failure.
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    timezoneId: 'UTC',
    launchOptions: { executablePath: process.env.BROWSER_PATH ?? findBrowser() },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
