/*
 * Follows three journeys through the app with isRealSize on, and fails when the bytes fetched, the
 * letters stored or the rows drawn pass a ceiling. Storage writes are counted inside the page and
 * answers outside it, so the first test installs both counters before openAs loads the app. The
 * ceilings on rows lie far below the full counts noted beside them, so drawing a whole list would
 * break them.
 */
import type { Page } from '@playwright/test';
import { EVERYDAY } from './support/everyday';
import { expect, openAs, openTab, test } from './test';

test.use({ isRealSize: true });

const MEGABYTE = 1_000_000;

declare global {
  var storedLetters: number;
}

/**
 * Runs inside the page, so it can use nothing else from this module, and it starts at zero again
 * in each new document. Every write counts in full: 1,000 letters written twice under one key make
 * 2,000.
 */
function countStoredLetters(): void {
  globalThis.storedLetters = 0;
  const { setItem } = Storage.prototype;
  Storage.prototype.setItem = function (key, value) {
    globalThis.storedLetters += value.length;
    setItem.call(this, key, value);
  };
}

/** What the backend has answered so far, in bytes. */
function countAnswered(page: Page): () => Promise<number> {
  // The listener can't wait for a size, so it keeps the promise. The returned function awaits
  // those gathered by then; a request still under way isn't in the sum.
  const sizes: Promise<number>[] = [];
  page.on('requestfinished', (request) => {
    if (!request.url().includes('/api/internal/')) return;
    sizes.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });
  return async () => (await Promise.all(sizes)).reduce((total, size) => total + size, 0);
}

test('a purchase, the history and a search fetch, store and draw only what they need', async ({
  page,
  backend,
}) => {
  await page.addInitScript(countStoredLetters);
  const readAnswered = countAnswered(page);
  await openAs(page);
  for (const step of Object.values(EVERYDAY)) {
    await step(page);
    // Of 300 holdings, 20,000 transactions and 10,000 assets.
    const rows = page
      .getByTestId(/^(Holding-.*|TransactionItem)$/)
      .or(page.getByTestId('SearchList').getByRole('button'));
    expect(await rows.count()).toBeLessThan(150);
  }
  // The list of assets alone is 2.5 MB. It is fetched in two forms, and stored once.
  expect(await readAnswered()).toBeLessThan(9 * MEGABYTE);
  expect(await page.evaluate(() => storedLetters)).toBeLessThan(5 * MEGABYTE);
  // A line beside each row that is shown, and none for the others.
  expect(await backend.calls('GET /markets/{pair}/ticker/history')).toBeLessThan(150);
});

test('an earlier talk that comes in as a whole is drawn from its end alone', async ({ page }) => {
  await openAs(page, 'demo', '/orvax');
  const field = page.getByLabel('Ask anything');
  await field.fill('Hello');
  await field.press('Enter');
  await expect(page.getByText('I never place an order without your approval.')).toBeInViewport();
  // Of 502 messages.
  expect(await page.getByRole('article').count()).toBeLessThan(60);
});

test('another currency is chosen without drawing all of the portfolio behind it', async ({
  page,
}) => {
  await openAs(page, 'demo', '/portfolio');
  const holdings = page.getByTestId('PortfolioScreen').getByTestId(/^Holding-/);
  await expect(holdings).not.toHaveCount(0);
  await openTab(page, 'Home');
  for (const name of ['Account', 'Preferences', /^Currency/, 'Euro']) {
    await page.getByRole('button', { name }).or(page.getByRole('radio', { name })).click();
  }
  // The rows behind must have taken the new currency first, or the count below would measure the
  // earlier drawing.
  await expect(holdings.getByText('€')).not.toHaveCount(0);
  // Of 300.
  expect(await holdings.count()).toBeLessThan(60);
});
