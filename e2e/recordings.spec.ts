import type { Locator, Page } from '@playwright/test';
import { test as base, expect, expectToMove, openAs } from './test';

const STORE = 'https://firestore.googleapis.com';

// "localhost" means a developer's own servers, which are never recorded.
const test = base.extend({
  baseURL: ({ sandbox }, use) => use(sandbox.origin.replace('localhost', '127.0.0.1')),
});

// No release talks to the recordings' store, so the page's policy doesn't let it through.
test.use({ bypassCSP: true });

const startWith = (page: Page, mode: 'record' | 'replay') =>
  page.addInitScript((mode) => {
    globalThis.launchArguments = {
      MAESTRO_NETWORK_MODE: mode,
      MAESTRO_REPLAY_SESSION_ID: 'session',
      MAESTRO_TEST_NAME: 'portfolio',
    };
  }, mode);

async function walk(page: Page, seesValue: (value: Locator) => Promise<void>) {
  await openAs(page, 'demo', '/portfolio');
  const bitcoin = page.getByTestId('Holding-BTC');
  await seesValue(bitcoin.getByTestId('HoldingValue'));
  await bitcoin.click();
  await expect(page.getByTestId('AssetBalance')).toContainText('Unrealized return');
}

test('a recorded road is replayed with the backend stopped', async ({ page, sandbox }) => {
  await page.route(`${STORE}/**`, async (route) => {
    const url = route.request().url().replace(STORE, sandbox.origin);
    await route.fulfill({ response: await route.fetch({ url }) });
  });
  await startWith(page, 'record');
  await walk(page, expectToMove);
  await page.evaluate(() => stopNetworkMode?.());
  await page.evaluate(() => localStorage.clear());
  // Until it is left, the page goes on asking the backend, and no longer through the recording.
  await page.goto('about:blank');

  const reached: string[] = [];
  page.on('websocket', (socket) => reached.push(socket.url()));
  await page.route(/^http:\/\/127[^/]+\/(api|sandbox)\//, (route) => {
    reached.push(route.request().url());
    return route.abort();
  });
  await startWith(page, 'replay');
  // Prices stand still once the recorded ones have been told, which may be before the figure is there.
  await walk(page, (value) => expect(value).toHaveText(/\d/));
  expect(reached).toEqual([]);
});
