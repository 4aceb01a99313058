import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { delimiter, resolve } from 'node:path';
import { defineConfig } from '@playwright/test';
import { WINDOWS, type WindowName } from './e2e/support/windows';

/** Opens a page in a fraction of the time. */
export const HEADLESS_SHELL = 'chromium-headless-shell';
export const WHOLE_BROWSERS = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  // macOS has its applications elsewhere than on the `PATH`.
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];

/** Prefers a browser of the machine. Without one, Playwright takes its own. */
export const findBrowser = (names: string[]) =>
  process.env.BROWSER_PATH ??
  names
    .flatMap((name) =>
      (process.env.PATH ?? '').split(delimiter).map((folder) => resolve(folder, name)),
    )
    .find(existsSync);

/** Its tests are long, and have a browser of their own. Begun last, as usual, they would hold up the end. */
const CAMERA_TESTS = '**/verificationDocuments.spec.ts';

export default defineConfig({
  testDir: 'e2e',
  projects: [
    { name: 'camera', testMatch: CAMERA_TESTS },
    { name: 'app', testIgnore: CAMERA_TESTS },
  ],
  globalSetup: ['./e2e/support/provideBrowser.ts', './e2e/support/bundleApp.ts'],
  outputDir: 'test-results',
  fullyParallel: true,
  // Playwright would also count cores that the tests may not use.
  workers: Math.max(1, availableParallelism() - 1),
  // Limits for what hangs: a busy machine alone can stall a page for many seconds.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    // A worker's tests share a page, emptied for each: its scripts are compiled only once.
    reuseContext: true,
    ...WINDOWS[(process.env.SCREENS_WINDOW as WindowName | undefined) ?? 'phone'],
    actionTimeout: 30_000,
    locale: 'en-US',
    timezoneId: process.env.ZONE ?? 'UTC',
    launchOptions: {
      executablePath: findBrowser([HEADLESS_SHELL, ...WHOLE_BROWSERS]),
      args: [
        // A page lives for seconds: optimising its scripts costs more than they gain by it.
        '--js-flags=--no-opt --no-maglev',
        // Streamed, a script is compiled anew for each test. The others are those of Playwright's own
        // list, which this one replaces, that tests of a page can notice.
        '--disable-features=ScriptStreaming,PaintHolding,ThirdPartyStoragePartitioning,AvoidUnnecessaryBeforeUnloadCheckSync',
      ],
    },
    screenshot: 'only-on-failure',
    // Recording slows every test down; `--trace on` asks for it.
    trace: 'on-first-retry',
  },
});
