import type { Page } from '@playwright/test';
import { ROADS, type Road, walkWithout } from './support/roads';
import { test } from './test';

/** What once took a road away that could do without it, or left it without a word. */
const SAMPLES: Record<string, readonly string[]> = {
  buy: ['GET /instant/pay', 'GET /portfolio/detail', 'GET /account/profile'],
  sell: ['GET /markets/assets'],
  'bank deposit': ['GET /preferences', 'GET /deposits/status'],
  withdrawal: ['GET /portfolio/detail', 'GET /withdrawals/addresses', 'GET /account/settings/mfa'],
  stake: ['GET /earn/allocations'],
  loan: ['GET /borvik/v1/simulation'],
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

/** All that the road asks for, but the page itself. */
async function listCalledRoutes(page: Page, { path = '/portfolio' }: Road): Promise<string[]> {
  const calls: Record<string, number> = await (await page.request.get('/sandbox/calls')).json();
  const routes = Object.keys(calls).filter(
    (route) => /^GET \/(?!sandbox|fonts|_expo|\*)./.test(route) && route !== `GET ${path}`,
  );
  const patterns = routes
    .filter((route) => route.includes('{'))
    .map((route) => new RegExp(`^${route.replace(/\{\w+\}/g, '[^/{]+')}$`));
  return routes.filter((route) => !patterns.some((pattern) => pattern.test(route)));
}

/** Each of them is a visit of its own. */
async function forgetVisit(page: Page) {
  await page.evaluate(() => localStorage.clear());
  await page.context().clearCookies();
  await page.goto('about:blank');
}

for (const [name, road] of Object.entries(ROADS)) {
  if (!process.env.EVERY_ROUTE) {
    for (const route of SAMPLES[name] ?? []) {
      test(`${name}, while ${route} fails`, ({ page, backend }) =>
        walkWithout(page, backend, road, route));
    }
    continue;
  }
  test(`${name}, while each route fails alone`, async ({ page, backend }, testInfo) => {
    test.setTimeout(0);
    await walkWithout(page, backend, road);
    const routes = await listCalledRoutes(page, road);
    const failures: string[] = [];
    for (const route of routes) {
      await forgetVisit(page);
      await backend.reset();
      try {
        await walkWithout(page, backend, road, route);
      } catch (error) {
        const picture = testInfo.outputPath(`${route.replace(/\W+/g, '-')}.png`);
        await page.screenshot({ path: picture });
        failures.push(`${route}: ${String(error).split('\n').slice(0, 4).join(' ')} ${picture}`);
        process.stdout.write(`${name}: ${failures.at(-1)}\n`);
      }
    }
    test.expect(failures).toEqual([]);
  });
}
