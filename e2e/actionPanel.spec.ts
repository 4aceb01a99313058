import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const EXECUTE = 'POST /instant/quote/{quoteId}';

async function choose(page: Page, row: RegExp) {
  await page.getByRole('button', { name: 'Trade', exact: true }).click();
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: row }).click();
}

test('somebody who owns nothing is led from selling to buying', async ({ page }) => {
  await openAs(page, 'empty', '/portfolio');
  await choose(page, /^Sell/);
  await expect(page.getByText('Nothing to sell')).toBeVisible();
  await page.getByRole('button', { name: 'Buy an asset' }).click();
  await expect(page.getByRole('button', { name: /^Bitcoin BTC/ })).toBeVisible();
});

test('an unverified customer is led to the verification', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['unverified'] });
  await openAs(page, 'demo', '/portfolio');
  await choose(page, /^Convert/);
  await expect(page.getByText('Tell us about yourself')).toBeVisible();
});

test('a visitor is asked to sign in', async ({ page }) => {
  await page.goto('/portfolio');
  await choose(page, /^Buy/);
  await expect(page.getByText('Welcome back')).toBeVisible();
});

async function confirm(page: Page, heading: RegExp) {
  await page.getByRole('button', { name: 'Review order' }).click();
  await page.getByTestId('SubmitOrder').dblclick();
  await expect(page.getByRole('heading', { name: heading })).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
}

async function type(page: Page, keys: string) {
  for (const name of keys) await page.getByRole('button', { name, exact: true }).click();
}

test('a buy is left, picked up, placed and repeated, once each time', async ({ page, backend }) => {
  await openAs(page, 'demo', '/portfolio');
  await choose(page, /^Buy/);
  await page.getByRole('button', { name: /^Bitcoin BTC/ }).click();
  await type(page, '25');
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(localStorage).includes('amount\\":\\"25')))
    .toBe(true);
  await page.reload();

  await choose(page, /Pick up where you left off/);
  await expect(page.getByTestId('TradeAmount')).toContainText('25');
  await confirm(page, /You bought Bitcoin/);

  await page.getByRole('button', { name: 'Trade', exact: true }).click();
  const again = page.getByRole('button', { name: /Buy BTC Do it again · \$25\.00/ });
  await expect(again).toBeVisible();
  await expect(page.getByText('Pick up where you left off')).toBeHidden();
  await backend.fault({ route: EXECUTE, loseAnswer: true, times: 1 });
  await again.dblclick();
  await confirm(page, /You bought Bitcoin/);
  expect(await backend.calls(EXECUTE)).toBe(2);
});

test('a sale, a conversion and a recurring buy start from the tab bar', async ({ page }) => {
  await openAs(page, 'demo', '/portfolio');
  await choose(page, /^Sell/);
  await page.getByRole('button', { name: /^Solana/ }).click();
  await page.getByRole('button', { name: '50%' }).click();
  await confirm(page, /You sold Solana/);

  await choose(page, /^Convert/);
  await page.getByTestId('ConvertAsset-receive').click();
  await page.getByRole('button', { name: /^Ethereum ETH/ }).click();
  await page.getByRole('button', { name: '50%' }).click();
  await confirm(page, /You converted/);
  // The second trade brings the request for a rating.
  await page.getByRole('button', { name: 'Not now' }).click();

  await choose(page, /^Recurring buy/);
  await page.getByRole('button', { name: /^Ethereum ETH/ }).click();
  await type(page, '30');
  await confirm(page, /Your recurring order is set/);
  await page.getByRole('button', { name: 'Trade', exact: true }).click();
  await expect(page.getByRole('button', { name: /Do it again/ })).toHaveCount(2);
});
