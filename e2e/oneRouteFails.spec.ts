/*
 * Repeats whole walks through the app while one backend route fails, at once or after a delay, to
 * show that the customer still gets through. By default a few sample routes are tried on the
 * roads. With EVERY_ROUTE set, a first undisturbed walk records which routes are called, then each
 * of them is failed in turn, and plain screens are covered too. A failing road shows as an error;
 * a screen has to regain its texts once the fault ends, and what it lacks meanwhile is printed.
 */
import type { Page } from '@playwright/test';
import type { Fault } from '../sandbox/core/faults';
import type { Backend } from '../sandbox/testing/steer';
import { describeRestingView } from './support/camera';
import { ROADS, walkWithout } from './support/roads';
import { expect, hurry, openAs, test } from './test';

/**
 * How long a screen may take to regain its texts after the fault has ended.
 */
const COMES_BACK_MS = 60_000;
/** By then, a screen shows what it has without that answer. */
const SLOW_MS = 2000;

/** What once took a road away that could do without it, or left it without a word. */
const SAMPLES: Record<string, readonly string[]> = {
  buy: ['GET /instant/pay', 'GET /portfolio/detail', 'GET /account/profile'],
  sell: ['GET /markets/assets'],
  'bank deposit': ['GET /preferences', 'GET /deposits/status'],
  withdrawal: ['GET /portfolio/detail', 'GET /withdrawals/addresses', 'GET /account/settings/mfa'],
  stake: ['GET /earn/allocations'],
  loan: ['GET /borvik/v1/simulation'],
  stock: ['GET /account/profile'],
  'margin call': ['GET /portfolio/detail'],
  PIX: ['GET /deposits/status'],
  convert: ['GET /account/settings'],
  unstake: ['GET /account/settings'],
  'on-chain trade': ['GET /account/settings', 'GET /markets/assets'],
  membership: ['GET /account/settings', 'GET /kyc/flows'],
  'futures order': [
    'GET /markets/assets',
    'GET /derivatives/api/v4/instruments',
    'GET /derivatives/api/v4/documents',
  ],
};

/** The same, where the route fails only after some seconds. */
const SLOW_SAMPLES: Record<string, readonly string[]> = {
  withdrawal: ['GET /portfolio/detail'],
};

/** They move no money. Whatever a failing route takes from them comes back by itself. */
const SCREENS: Record<string, { customer?: string; path: string }> = {
  account: { path: '/#/account' },
  alerts: { path: '/alerts' },
  asset: { path: '/#/asset/BTC' },
  'auto earn': { path: '/earn/auto' },
  bundle: { path: '/#/bundle/TOP10' },
  card: { path: '/card' },
  challenge: { path: '/props' },
  competitions: { path: '/competitions' },
  documents: { path: '/documents/statements' },
  earn: { path: '/earn' },
  explore: { path: '/explore' },
  home: { path: '/' },
  loans: { customer: 'borrower', path: '/loans' },
  messages: { path: '/account/preferences/messages' },
  orders: { path: '/orders' },
  'payment methods': { path: '/account/payment-methods' },
  portfolio: { path: '/portfolio' },
  referrals: { customer: 'inviter', path: '/referrals' },
  rewards: { path: '/#/rewards' },
  security: { path: '/account/security' },
  'stock lending': { path: '/stock-lending' },
  'stock page': { path: '/#/equity/ALDV' },
  support: { path: '/#/support' },
  transactions: { path: '/transactions' },
  verification: { customer: 'unverified', path: '/#/verify' },
};

/** All that was asked for, but the page itself. */
async function listCalledRoutes(page: Page, path: string): Promise<string[]> {
  // The sandbox counts calls by method and path, so the keys are the routes.
  const calls: Record<string, number> = await (await page.request.get('/sandbox/calls')).json();
  // Keeps reads and leaves out the sandbox's own routes, fonts, bundles and the bare "GET /". The
  // page's path is left out because failing it would leave nothing to look at.
  const routes = Object.keys(calls).filter(
    (route) => /^GET \/(?!sandbox|fonts|_expo|\*)./.test(route) && route !== `GET ${path}`,
  );
  // A call may be listed both by its pattern and by its actual path. "GET /a/{id}" becomes an
  // expression that matches "GET /a/7", which is then dropped. The pattern itself stays, since "{"
  // is not allowed in the part that varies.
  const patterns = routes
    .filter((route) => route.includes('{'))
    .map((route) => new RegExp(`^${route.replace(/\{\w+\}/g, '[^/{]+')}$`));
  return routes.filter((route) => !patterns.some((pattern) => pattern.test(route)));
}

/** Each of them is a visit of its own. */
async function forgetVisit(page: Page, backend: Backend) {
  // The order matters: storage can be cleared only while the page is still on the app's origin,
  // and the page is left before the reset so that it sends nothing more to the fresh backend.
  await page.evaluate(() => localStorage.clear());
  await page.context().clearCookies();
  await page.goto('about:blank');
  await backend.reset();
}

const tell = ({ route, delayMs }: Fault) => `${route} fails${delayMs ? ' slowly' : ''}`;

/**
 * Runs of other characters become one hyphen: "GET /preferences fails" is saved as
 * "GET-preferences-fails.png" in the test's own folder.
 */
const pictureOf = (route: string) => test.info().outputPath(`${route.replace(/\W+/g, '-')}.png`);

/**
 * Called without a fault, it is the undisturbed walk that the others are measured against.
 */
type Walk = (page: Page, backend: Backend, fault?: Fault) => Promise<unknown>;

/**
 * The first walk has to succeed: it fills the list of called routes and, for a screen, the texts
 * to compare with. Errors in later walks are collected instead of thrown, so one bad route does
 * not hide the next, and the test fails at the end with all of them.
 */
const failEachRoute = (name: string, path: string, walk: Walk) =>
  test(`${name}, while each route fails alone`, async ({ page, backend }) => {
    // No time limit, as the number of walks is known only after the first: ten routes make twenty
    // more.
    test.setTimeout(0);
    await walk(page, backend);
    const routes = await listCalledRoutes(page, path);
    const failures: string[] = [];
    for (const fault of routes.flatMap((route) => [{ route }, { route, delayMs: SLOW_MS }])) {
      await forgetVisit(page, backend);
      try {
        await walk(page, backend, fault);
      } catch (error) {
        const label = tell(fault);
        const picture = pictureOf(label);
        await page.screenshot({ path: picture });
        failures.push(`${label}: ${String(error).split('\n').slice(0, 4).join(' ')} ${picture}`);
        process.stdout.write(`${name}: ${failures.at(-1)}\n`);
      }
    }
    expect(failures).toEqual([]);
  });

/**
 * The view's key holds the texts joined by "|". Without a key the list is empty.
 */
const readTexts = async (page: Page) =>
  (await describeRestingView(page)).key?.split('|').filter((text) => text.trim() !== '') ?? [];

/** Whether the screen has to do without it is for whoever looks at the picture to say. */
async function tellWhatIsMissing(page: Page, fault: Fault, whole: readonly string[]) {
  // Some requests are tried again before they count as failed.
  await hurry(page, () => page.waitForTimeout(1000));
  const texts = await readTexts(page);
  const missing = whole.filter((text) => !texts.includes(text));
  // Otherwise the missing texts are printed with a picture, and the test does not fail for them.
  if (missing.length === 0) return;
  const label = tell(fault);
  const picture = pictureOf(`missing as ${label}`);
  await page.screenshot({ path: picture });
  const { title } = test.info();
  process.stdout.write(`${title}: as ${label}, it lacks ${missing.join(' | ')} ${picture}\n`);
}

/**
 * The returned walk keeps the expected texts between calls, so it has to run without a fault
 * first. With nothing recorded, the comparison would hold for any screen.
 */
function visitScreen({ customer, path }: (typeof SCREENS)[string]): Walk {
  let whole: string[] | undefined;
  return async (page, backend, fault) => {
    // Set before the page opens, so that the first request already meets it. A status given by the
    // fault itself would win over 503.
    if (fault) await backend.fault({ status: 503, ...fault });
    await openAs(page, customer, path);
    const texts = await readTexts(page);
    if (!fault) {
      // Some of it changes from one visit to the next.
      await forgetVisit(page, backend);
      await openAs(page, customer, path);
      const again = await readTexts(page);
      // Two undisturbed visits are compared and their common texts kept: "Earn, 10:01" and "Earn,
      // 10:02", as two texts each, leave "Earn".
      whole = texts.filter((text) => again.includes(text));
    } else await tellWhatIsMissing(page, fault, whole ?? []);
    await backend.endFaults();
    // The page is not reloaded, so the texts have to come back by the screen's own doing.
    // Additional texts do no harm.
    await hurry(page, () =>
      expect(async () =>
        expect(await readTexts(page)).toEqual(expect.arrayContaining(whole ?? [])),
      ).toPass({ timeout: COMES_BACK_MS }),
    );
  };
}

// Tests are registered while the file loads, so the environment decides here which exist. A road
// without samples gets none unless EVERY_ROUTE is set.
for (const [name, road] of Object.entries(ROADS)) {
  const walk: Walk = (page, backend, fault) => walkWithout(page, backend, road, fault);
  if (process.env.EVERY_ROUTE) failEachRoute(name, road.path ?? '/portfolio', walk);
  else {
    const samples = [
      ...(SAMPLES[name] ?? []).map((route) => ({ route })),
      ...(SLOW_SAMPLES[name] ?? []).map((route) => ({ route, delayMs: SLOW_MS })),
    ];
    for (const fault of samples)
      test(`${name}, while ${tell(fault)}`, ({ page, backend }) => walk(page, backend, fault));
  }
}

if (process.env.EVERY_ROUTE) {
  for (const [name, screen] of Object.entries(SCREENS))
    failEachRoute(`screen: ${name}`, screen.path, visitScreen(screen));
}
