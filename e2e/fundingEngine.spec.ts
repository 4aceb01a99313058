/*
 * Walks a deposit through its screens in a browser and checks that they stay in step with the
 * history, a link opened cold, a reload and a failed fetch of code. The tests know a step by its
 * heading, so presses and waits for a heading alternate. One helper holds the walk from the choice
 * of asset to the Bitcoin address.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();
const flow = (page: Page) => page.getByTestId('FundingScreen');

async function goToAddress(page: Page) {
  // The pattern is anchored because a plain string matches part of a name, and 'Deposit BTC' is a
  // later heading.
  await expect(heading(page, /^Deposit$/)).toBeVisible();
  await press(page, /^Bitcoin/);
  await expect(heading(page, 'Choose a network')).toBeVisible();
  // The same words name the asset and the network, so the heading awaited before this press keeps
  // it off the first list.
  await press(page, /^Bitcoin/);
  await press(page, 'I understand');
  await expect(heading(page, 'Deposit BTC')).toBeVisible();
}

test('the header’s back and the browser’s keep machine and screens in step', async ({ page }) => {
  // An asset that is not on offer leaves the choice to the customer.
  await openAs(page, 'demo', '/#/deposit/NOPE');
  await goToAddress(page);

  await page.goBack();
  await expect(heading(page, 'Choose a network')).toBeVisible();
  await press(page, /^Bitcoin/);
  await expect(heading(page, 'Deposit BTC')).toBeVisible();
  await press(page, /back/i);
  await expect(heading(page, 'Choose a network')).toBeVisible();
  await page.goBack();
  await expect(heading(page, /^Deposit$/)).toBeVisible();
  await page.goForward();
  await press(page, /^Bitcoin/);
  await expect(heading(page, 'Choose a network')).toBeVisible();
  await press(page, /^Bitcoin/);

  await press(page, /close/i);
  await expect(flow(page)).toHaveCount(0);
  // Closing must leave no flow for the forward button to bring back.
  await page.goForward();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(flow(page)).toHaveCount(0);
});

test('a link starts a deposit from a cold start, and a reload ends it', async ({ page }) => {
  await openAs(page, 'demo', '/#/deposit/BTC');
  await expect(heading(page, 'Choose a network')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(flow(page)).toHaveCount(0);
});

test('the engine’s code is fetched by the first flow, and again after a failure', async ({
  page,
}) => {
  // Set before the app opens, or the code could be there already.
  await page.route(/runMachine/, (route) => route.abort());
  await openAs(page, 'demo', '/#/deposit/BTC');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await page.unroute(/runMachine/);
  await press(page, 'Try again');
  await expect(heading(page, 'Choose a network')).toBeVisible();
});
