import { test as base, type CDPSession, expect, type Locator, type Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../sandbox/seeds/customers';
import type { Sandbox } from '../sandbox/server';
import { type Backend, steer } from '../sandbox/testing/steer';
import { type Camera, runCamera } from './support/camera';
import { installClock } from './support/clock';
import { allowOnlyInPress } from './support/presses';
import { skipIntroductions } from './support/skipIntroductions';

interface TestFixtures {
  backend: Backend;
  /** Takes pictures only under `npm run screens`. */
  camera: Camera;
  /** How many minutes the device's clock is fast. */
  clockOffMin: number;
  /** What the demo customers see values in, unless it is that of their country. */
  currency: string | undefined;
  /** Chromium's own controls. Without this end, what they set would last into the next test. */
  devTools: CDPSession;
  /**
   * Whether the page fetches the screens that nobody has opened yet. A hundred scripts for each test
   * are a good part of its time.
   */
  preloads: boolean;
  /** Uncaught errors of the page. A test fails if any is left in the list at its end. */
  pageErrors: Error[];
}

interface WorkerFixtures {
  /** Whether the market and `demo` are as large as real ones. Such tests have workers of their own. */
  isRealSize: boolean;
  sandbox: { server: Sandbox; origin: string };
}

/** Under `setOffline`, Chromium's headless shell leaves out the event that the app listens to. */
function announceConnectionChanges(): void {
  const { connection } = navigator as { connection?: EventTarget };
  for (const type of ['online', 'offline']) {
    addEventListener(type, () => connection?.dispatchEvent(new Event('change')));
  }
}

function saveData(): void {
  const { connection } = navigator as { connection?: EventTarget };
  if (connection) Object.defineProperty(connection, 'saveData', { value: true });
}

/** Gives each worker a development backend that also serves the app, reset for every test. */
export const test = base.extend<TestFixtures, WorkerFixtures>({
  isRealSize: [process.env.REAL_SIZE === '1', { option: true, scope: 'worker' }],
  sandbox: [
    async ({ isRealSize }, use) => {
      if (isRealSize) process.env.REAL_SIZE = '1';
      // Its size is settled as its files are read.
      // `import()` would leave Playwright's transformer aside on Node.js 20 and 22.
      const { createSandbox } = require('../sandbox/server') as typeof import('../sandbox/server');
      const server = await createSandbox({ webRoot: process.env.WEB_ROOT });
      await use({ server, origin: await server.listen() });
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ sandbox }, use) => use(sandbox.origin),
  preloads: [false, { option: true }],
  clockOffMin: [Number(process.env.CLOCK_OFF_MIN ?? 0), { option: true }],
  context: async ({ clockOffMin, context, preloads, sandbox }, use) => {
    await context.addInitScript(installClock, clockOffMin * 60_000);
    await context.addInitScript(allowOnlyInPress);
    await context.addInitScript(announceConnectionChanges);
    if (!preloads) await context.addInitScript(saveData);
    await skipIntroductions(context, sandbox.server.world);
    await use(context);
    await context.clearPermissions();
    // An answer may still be on its way through a route of the test.
    const routed = [context, ...context.pages()];
    await Promise.all(routed.map((each) => each.unrouteAll({ behavior: 'ignoreErrors' })));
  },
  currency: [process.env.CURRENCY, { option: true }],
  backend: [
    async ({ currency, sandbox }, use) => {
      // It runs in this process, and asks when a customer first comes.
      if (currency) process.env.CURRENCY = currency;
      else delete process.env.CURRENCY;
      const backend = steer(() => sandbox.origin);
      await backend.reset();
      await use(backend);
      sandbox.server.requireAllAnswered();
    },
    { auto: true },
  ],
  camera: [({ page }, use, testInfo) => runCamera(page, testInfo, use), { auto: true }],
  devTools: async ({ page }, use) => {
    const session = await page.context().newCDPSession(page);
    await use(session);
    await session.detach();
  },
  pageErrors: [
    async ({ context }, use) => {
      const errors: Error[] = [];
      context.on('weberror', (report) => errors.push(report.error()));
      // What the app's error boundary catches, and what the page's policy stops, reaches only the console.
      context.on('console', (message) => {
        const text = message.text();
        const isFault = /^\w*Error: |Content Security Policy/.test(text);
        if (message.type() === 'error' && isFault) errors.push(new Error(text));
      });
      await use(errors);
      expect(
        errors.map((error) => error.stack ?? error.message),
        'uncaught errors',
      ).toEqual([]);
    },
    { auto: true },
  ],
});

/**
 * For `test.use`: a device far away, whose clock is fast. Some tests of orders and deposits run there, since
 * these once relied on more.
 */
export const ABROAD = {
  timezoneId: process.env.ZONE ?? 'Pacific/Kiritimati',
  clockOffMin: Number(process.env.CLOCK_OFF_MIN ?? 11),
};

/** From the start screen, which is opened if the page is still blank, up to sending the form. */
export async function submitSignIn(page: Page, email: string, password = DEMO_PASSWORD) {
  if (page.url() === 'about:blank') await page.goto('/');
  await page.getByTestId('WelcomeScreen').getByRole('button', { name: 'Sign in' }).click();
  await fillSignIn(page, email, password);
}

/** Where the form is open already. */
export async function fillSignIn(page: Page, email: string, password = DEMO_PASSWORD) {
  const form = page.getByTestId('sign-in');
  await form.getByLabel('E-mail or username').fill(email);
  await form.getByLabel('Password', { exact: true }).fill(password);
  await form.getByRole('button', { name: 'Sign in', exact: true }).click();
}

/** Through the form, up to the home tab. A test that is not about signing in takes `openAs`. */
export async function signIn(page: Page, email = 'demo@vorlan.test') {
  await submitSignIn(page, email);
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
}

/** What has just arrived takes no presses. A locator's click waits by itself; a bare gesture needs this. */
export const takesPresses = (page: Page) => expect(page.getByTestId('PressShield')).toHaveCount(0);

/** Results take the place of the rows that stood there, and a press in between is lost. */
export async function searchFor(page: Page, term: string) {
  await page.getByRole('searchbox').fill(term);
  const others = { name: new RegExp(`^(?!.*${term})`, 'i') };
  const list = page.getByTestId('SearchList');
  const rows = list.getByRole('button', others).or(list.getByRole('switch', others));
  await expect(rows).toHaveCount(0);
}

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** From any tab, through the account screen, back to the start screen. */
export async function signOut(page: Page) {
  await openTab(page, 'Home');
  await page.getByRole('button', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
}

/**
 * For a button that the app may take away by itself, as it asks again, or whose press is lost while the
 * page moves. Where it matters that one press is enough, click.
 */
export const pressUntil = (button: Locator, outcome: Locator) =>
  expect(async () => {
    const seen = outcome.filter({ visible: true });
    // Not for long: the button may be gone by now, and the outcome there.
    if ((await seen.count()) === 0) await button.click({ timeout: 5000 });
    expect(await seen.count()).toBe(1);
  }).toPass();

export { expectToMove, hurry, passTime } from './support/clock';
export { openAs } from './support/openAs';
export { expect };
