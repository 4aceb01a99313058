/*
 * Drives the earn screens in a browser, against a backend whose clock, flags and customer
 * situations each test can change. A test either signs in through openAs or follows a link first
 * and signs in afterwards, then checks what the page shows. Flags and situations are set before
 * the app is opened, so that its first load already meets them.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, passTime, submitSignIn, test } from './test';

const DAY_MS = 86_400_000;

/** In cents. */
const readAmount = async (page: Page, label: string) =>
  Number((await page.getByTestId(label).textContent())?.replace(/\D/g, ''));

test('from the tab to an asset, whose payouts grow as time goes by', async ({ page, backend }) => {
  await openAs(page, 'demo');
  await page.getByRole('tab', { name: 'Earn', exact: true }).click();
  await expect(page.getByTestId('EarnTotal')).toContainText(/Earning.*\$[\d,]+\.\d\d/);
  await page.getByRole('radio', { name: 'Staking and vaults' }).click();
  const ethereum = page.getByTestId('EarnListItem-earning').filter({ hasText: 'Ethereum' });
  await ethereum.click();
  const screen = page.getByTestId('EarnAssetEarningScreen');
  await expect(screen.getByText('Earn reward').first()).toBeVisible();
  // Read before the clock moves, as the figure to beat. readAmount drops whatever is not a digit,
  // so "$1,234.56" becomes 123456; that is cents only while two decimals are shown.
  const before = await readAmount(page, 'TotalEarned');

  // The backend gets fifteen days ahead first; reopening the asset then shows what has accrued
  // since.
  await backend.advanceClock(15 * DAY_MS);
  await passTime(page, 60_000);
  await page.getByRole('button', { name: 'Back' }).click();
  await ethereum.click();
  // Polled, because the reopened screen may show the old total for a moment.
  await expect.poll(() => readAmount(page, 'TotalEarned')).toBeGreaterThan(before);

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('EarnListItem-allocate').filter({ hasText: 'Solana' }).click();
  await expect(page.getByText('Stake SOL')).toBeVisible();
});

test('what can be allocated or bought is found by its name', async ({ page }) => {
  await openAs(page, 'demo', '/earn');
  await page.getByRole('button', { name: 'Search what earns' }).click();
  const search = page.getByTestId('SearchScreen');
  await expect(search.getByText('Ready to allocate')).toBeVisible();
  await page.getByRole('searchbox').fill('polka');
  // Waiting for the heading to go makes sure that the click below meets the filtered list.
  await expect(search.getByText('Ready to allocate')).toHaveCount(0);
  await search.getByText('Polkadot').click();
  await expect(page.getByText('Buy Polkadot')).toBeVisible();
});

test('a link to a vault waits for the sign-in, and one that leads nowhere says so', async ({
  page,
}) => {
  // No openAs here: the link has to outlast the sign-in form.
  await page.goto('/#/earn/defi/USDC');
  await submitSignIn(page, 'demo@vorlan.test');
  const intro = page.getByTestId('VaultIntroScreen');
  await expect(intro).toContainText('USDC');

  await page.goto('/#/earn/allocate/NOPE');
  await expect(page.getByText('You can’t allocate NOPE right now.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a link to a vault that is closed to the customer leads to the purchase', async ({
  page,
  backend,
}) => {
  await backend.flags({ enableBtcVault: false });
  await openAs(page, 'demo', '/#/earn/defi/BTC');
  await expect(page.getByText('Buy Bitcoin')).toBeVisible();
  // The anchors keep out longer names that merely contain Back or Close.
  await page.getByRole('button', { name: /^(Back|Close)$/ }).click();
  await expect(page.getByTestId('EarnView')).toBeVisible();
});

test('a customer who has Auto Earn off is told of it, once', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['autoEarnIsNew'] });
  await openAs(page, 'demo');
  await expect(page.getByText('Let your coins earn')).toBeVisible();
  await page.getByRole('button', { name: 'Turn on Auto Earn' }).click();
  await page.getByRole('button', { name: 'Great' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Checked once Home is there, since absence during loading would prove little.
  await expect(page.getByText('Let your coins earn')).toHaveCount(0);
});
