/*
 * Checks the conversion of small balances, above all that one confirmation leads to one order.
 * review brings the page to a quoted price, and each test then confirms it under other conditions:
 * a double press, a code, an expired price or an answer that goes missing. The calls counted on
 * the backend show what was really sent, while faults on the two methods of one route separate
 * sending the order from reading its outcome.
 */
import type { Page, Response } from '@playwright/test';
import { expect, hurry, openAs, passTime, test } from './test';

/**
 * The braces belong to the route's pattern and are not filled in. Putting GET in place of POST
 * gives the route that reads the outcome.
 */
const EXECUTE = 'POST /instant/quote/bulk/{quoteId}';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const done = (page: Page) =>
  page.getByRole('heading', { name: 'Your small balances are converted' });

/**
 * Stops before the confirmation, with a price on the screen. Faults for the order can therefore be
 * set after it without touching the quote.
 */
async function review(page: Page) {
  await openAs(page, 'demo', '/small-balances');
  await press(page, 'Review');
  await expect(page.getByText('You get')).toBeVisible();
}

test('the picked balances are swept once, and the rest waits a day', async ({ page, backend }) => {
  await openAs(page, 'demo', '/portfolio');
  await press(page, /^Convert small balances 3 balances/);
  // All three balances start out picked, so this press takes DOGE out and leaves two.
  await page.getByRole('checkbox', { name: /DOGE/ }).click();
  await press(page, 'Review');
  await expect(page.getByText('for 2 small balances')).toBeVisible();
  // Two quick presses must still make one order, as the count below confirms.
  await page.getByRole('button', { name: 'Confirm conversion' }).dblclick();
  await expect(done(page)).toBeVisible();
  expect(await backend.calls(EXECUTE)).toBe(1);

  await press(page, 'Done');
  // Three less the two converted leaves DOGE, which is listed but has to wait.
  await press(page, /^Convert small balances 1 balance/);
  await expect(page.getByText(/You can convert once a day/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Review' })).toBeDisabled();
});

test('who confirms trades with a code sweeps with one', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['tradeSecondFactor'] });
  await review(page);
  // The first press asks for the code, and the second sends the order with it.
  await press(page, 'Confirm conversion');
  await page.getByLabel('Code').fill('123456');
  await press(page, 'Confirm conversion');
  await expect(done(page)).toBeVisible();
});

test('an expired price is renewed, and a lost answer is not sent again', async ({
  page,
  backend,
}) => {
  await review(page);
  await backend.control('expireQuotes');
  await hurry(page, () => expect(page.getByText('This price has expired')).toBeVisible());
  await press(page, 'Get a new price');
  // The order arrives but its answer does not. The app has to learn the outcome by asking, since
  // sending again would raise the count above one.
  await backend.fault({ route: EXECUTE, loseAnswer: true });
  await press(page, 'Confirm conversion');
  await hurry(page, () => expect(done(page)).toBeVisible());
  expect(await backend.calls(EXECUTE)).toBe(1);
});

test('a sweep that the app did not see end is told at the next start', async ({
  page,
  backend,
}) => {
  await review(page);
  // The order itself goes through; only reading its outcome fails, so this page cannot see the
  // end.
  await backend.fault({ route: EXECUTE.replace('POST', 'GET'), drop: true });
  // Whoever leaves before the order has arrived calls it off.
  const isArrival = (answer: Response) =>
    answer.request().method() === 'POST' && /quote\/bulk\/[^/]+$/.test(answer.url());
  // The wait is set up before the press, or a quick answer could be missed.
  await Promise.all([page.waitForResponse(isArrival), press(page, 'Confirm conversion')]);
  await page.goto('/portfolio');
  // Lifted only after the first page is left, so that the news comes from the new start.
  await backend.endFaults();
  await expect(page.getByRole('heading', { name: 'Your last order went through' })).toBeVisible();
});

test('an outcome that cannot be read is told as unknown, and found after a reload', async ({
  page,
  backend,
}) => {
  await review(page);
  await backend.fault({ route: EXECUTE, loseAnswer: true });
  await backend.fault({ route: EXECUTE.replace('POST', 'GET'), drop: true });
  await press(page, 'Confirm conversion');
  // Time may pass only once the order has reached the backend; otherwise there would be no outcome
  // to be unsure of.
  await expect.poll(() => backend.calls(EXECUTE)).toBe(1);
  await passTime(page, 30_000);
  await hurry(page, () => expect(page.getByTestId('UnknownOutcome')).toBeVisible());
  await backend.endFaults();
  // The reload drops what the page held in memory, yet the order has to be found again and told as
  // done.
  await page.reload();
  await expect(done(page)).toBeVisible();
});
