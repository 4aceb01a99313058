import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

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

test('an unverified customer is told why there is no trading', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['unverified'] });
  await openAs(page, 'demo', '/portfolio');
  await choose(page, /^Convert/);
  await expect(page.getByText('Your account isn’t verified yet')).toBeVisible();
});

test('a visitor is asked to sign in', async ({ page }) => {
  await page.goto('/portfolio');
  await choose(page, /^Buy/);
  await expect(page.getByText('Welcome back')).toBeVisible();
});
