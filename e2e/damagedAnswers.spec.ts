/*
 * Damages one value at a time in an otherwise genuine answer and checks what the app makes of it.
 * If the portfolio's own data is hit, an error has to stand in place of a figure, and a retry has
 * to bring the figure back. If another part of the app is hit, the total has to stay. The tables
 * give one test per entry, and `openWith` does the damage.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, openTab, pressUntil, test } from './test';

const DOLLARS = /^\$[\d,]+\.\d\d$/;

/** A route, the way to a value in its answer, and what stands there instead. */
type Damage = [route: string, path: string, value: unknown];

/**
 * `undefined` takes the property out of the answer, because JSON leaves it out, while `null` is
 * sent as such.
 */
const OF_THE_PORTFOLIO: Damage[] = [
  ['portfolio/detail', 'result', undefined],
  ['portfolio/detail', 'result', null],
  ['portfolio/detail', 'result', {}],
  ['portfolio/detail', 'result.assets.1.cash_balance', undefined],
  ['portfolio/detail', 'result.assets.0.asset', null],
];

const OF_THE_SHELL: Damage[] = [
  ['kyc/flows', 'result', true],
  ['markets/assets', 'result', [null]],
  ['markets/assets', 'result.0.decimals', 1e300],
  ['earn/auto/set', 'result', null],
  ['markets/all/equities', 'result.data', ''],
  ['account/settings', 'result.account_id', { id: 1 }],
];

/** Opens the portfolio tab, by way of Home, while every answer of the route is damaged. */
async function openWith(page: Page, [route, path, value]: Damage) {
  let damagedAnswers = 0;
  await page.route(
    ({ pathname }) => pathname === `/api/internal/${route}`,
    async (call) => {
      const json = await (await call.fetch()).json();
      const names = path.split('.');
      const last = names.pop() ?? '';
      // For `result.assets.1.cash_balance` the last name is set aside, the other three lead to the
      // second asset, and the value is set there. Everything before the last name has to exist, or
      // this throws.
      names.reduce((part, name) => part[name], json)[last] = value;
      await call.fulfill({ json });
      damagedAnswers += 1;
    },
  );
  await openAs(page);
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  await openTab(page, 'Portfolio');
  // If the app didn't ask for the route, nothing would be damaged and the test would prove
  // nothing.
  await expect.poll(() => damagedAnswers).toBeGreaterThan(0);
  return page.getByTestId('PortfolioScreen');
}

const titleOf = ([route, path, value]: Damage) =>
  `${route} with ${path} = ${JSON.stringify(value)}`;

for (const damage of OF_THE_PORTFOLIO) {
  test(`${titleOf(damage)} shows no figure, and can be asked for again`, async ({ page }) => {
    const screen = await openWith(page, damage);
    await hurry(page, () =>
      expect(screen.getByText('We couldn’t load your portfolio')).toBeVisible(),
    );
    await expect(page.getByText(/\$0\.00|Your portfolio starts here/)).toHaveCount(0);
    // Only a total with a digit counts as a figure; an empty one may stay.
    await expect(page.getByTestId('TotalValue').filter({ hasText: /\d/ })).toHaveCount(0);

    // Waits for handlers that are still at work, so that no damaged answer gets mixed up with the
    // retry.
    await page.unrouteAll({ behavior: 'wait' });
    const total = screen.getByTestId('TotalValue').filter({ hasText: DOLLARS });
    await pressUntil(screen.getByRole('button', { name: 'Try again' }), total);
  });
}

test('a history with a series cut short shows no change', async ({ page }) => {
  const screen = await openWith(page, ['portfolio/history', 'result.categories.spot', []]);
  await hurry(page, () => expect(screen.getByText('We couldn’t load the chart')).toBeVisible());
  await expect(page.getByTestId('BalanceChange').filter({ hasText: /\d/ })).toHaveCount(0);
});

// An error that reaches any boundary fails the test through `pageErrors`.
for (const damage of OF_THE_SHELL) {
  test(`${titleOf(damage)} leaves the app and the customer's money`, async ({ page }) => {
    const screen = await openWith(page, damage);
    // Asks for five digits before the point, as in `$25,000.00`, so a total that has dropped to
    // `$0.00` fails.
    await hurry(page, () =>
      expect(screen.getByTestId('TotalValue')).toHaveText(/^\$\d\d,\d{3}\.\d\d$/),
    );
    await openTab(page, 'Home');
    await expect(page.getByRole('button', { name: 'Account' })).toBeVisible();
    await expect(page.getByText('Something went wrong')).toHaveCount(0);
  });
}
