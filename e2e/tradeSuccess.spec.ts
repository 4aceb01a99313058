/*
 * Follows what the app offers once a purchase has succeeded. buy starts from a screen with a Trade
 * button and goes through confirm, which is also used alone when an offer opens another order
 * form. Flags and situations are set before openAs, so that the app starts with them.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

/**
 * Expects a filled-in order form; the weekly offers bring one, with no amount left to choose.
 */
async function confirm(page: Page) {
  await press(page, 'Review order');
  await page.getByTestId('SubmitOrder').click();
}

async function buy(page: Page, asset: RegExp) {
  await press(page, 'Trade');
  await page
    .getByRole('dialog', { name: 'Trade' })
    .getByRole('button', { name: /^Buy Crypto/ })
    .click();
  await page.getByRole('button', { name: asset }).first().click();
  await press(page, '$100');
  await confirm(page);
}

test('a buy is confirmed, and leads on to a weekly one', async ({ page }) => {
  await openAs(page, 'demo', '/portfolio');
  await buy(page, /^Bitcoin BTC/);
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
  await press(page, /^Buy again every week/);
  await confirm(page);
  await expect(heading(page, 'Your recurring order is set')).toBeVisible();
  await press(page, 'Done');
  await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
});

test('the classic sheet leads a first buy through its offers', async ({ page, backend }) => {
  // These flags select the older sheet, whose heading names the amount as well as the coin.
  await backend.flags({ iaSuccessSheetRevamp: false, productUpSellExperiment: 'A' });
  await openAs(page, 'credit', '/portfolio');
  await buy(page, /^Bitcoin BTC/);
  await expect(heading(page, 'You bought $100.00 of Bitcoin')).toBeVisible();
  await press(page, 'Continue');
  await expect(heading(page, /every week for a year/)).toBeVisible();
  await press(page, 'Set up a weekly buy');
  await confirm(page);
  await expect(page.getByText('Your order is set')).toBeVisible();
  await expect(heading(page, 'You’ve got a free spin')).toBeVisible();
  await press(page, 'Not now');

  // A second purchase by the same customer must bring a different offer from the first.
  await buy(page, /^Solana SOL/);
  await expect(heading(page, 'Let your SOL earn')).toBeVisible();
  await press(page, 'Turn on Auto Earn');
  await expect(page.getByText('Auto Earn is on')).toBeVisible();
  await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
});

test('who traded before signing in here is not taken for a beginner', async ({ page, backend }) => {
  await backend.flags({ iaSuccessSheetRevamp: false, productUpSellExperiment: 'A' });
  // Same flags as for the first buy above, but another customer, so the difference in the offer
  // comes from the trading history.
  await openAs(page, 'demo', '/portfolio');
  await buy(page, /^Bitcoin BTC/);
  await press(page, /^Lock in your profit/);
  await expect(page.getByTestId('TradeAssistant')).toBeVisible();
});

test('after a protected first buy, Home no longer asks for one', async ({ page, backend }) => {
  await backend.situations({ 'credit@vorlan.test': ['lossProtection'] });
  await openAs(page, 'credit');
  await press(page, 'Buy with protection');
  await press(page, 'Buy $100 of BTC');
  // Pressed directly, since this path reaches the review without the "Review order" button that
  // confirm needs.
  await page.getByTestId('SubmitOrder').click();
  await press(page, 'Done');
  await expect(heading(page, 'For you')).toBeVisible();
  // Checked after "For you" is there, because an absent text would also pass on a Home that has
  // not loaded.
  await expect(page.getByText('Make your first trade')).toBeHidden();
});
