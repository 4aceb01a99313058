/*
 * Opens the share cards of an asset, the portfolio and a bundle, and checks that the picture ends
 * up as a download. Each test waits until the card shows its content before it presses "Share" in
 * the dialog, since the picture can only hold what is drawn by then.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

/** Without a share sheet, as in this browser, a picture is saved. */
async function savePicture(page: Page, path?: string) {
  // Waiting starts before the press, because a quick download could be over before anyone listens.
  const saving = page.waitForEvent('download');
  await page.getByRole('dialog').getByRole('button', { name: 'Share' }).click();
  const download = await saving;
  if (path) await download.saveAs(path);
  // The bytes come from the browser's own copy, so they are there with or without a path to save
  // to.
  return { name: download.suggestedFilename(), picture: await readFile(await download.path()) };
}

test('an asset’s card is saved as a picture', async ({ page, camera }) => {
  await page.context().grantPermissions(['clipboard-write']);
  await openAs(page, 'demo', '/#/asset/BTC');
  await page.getByRole('button', { name: 'Share', exact: true }).click();
  await expect(page.getByTestId('ShareCard-asset-chart').getByText(/^\$/)).toBeVisible();
  await camera.take('Price card');
  const { name, picture } = await savePicture(page, 'dist/share-btc.png');
  expect(name).toBe('Vorlan-BTC.png');
  expect(picture.length).toBeGreaterThan(10_000);
  await expect(page.getByText(/downloads, and your message is copied/)).toBeVisible();
});

test('hidden balances stay hidden on a card of the portfolio', async ({ page, camera }) => {
  await openAs(page, 'demo', '/portfolio');
  await page.getByRole('button', { name: 'Hide balances' }).click();
  await page.getByRole('button', { name: 'Share your portfolio' }).click();
  const card = page.getByTestId('ShareCard-portfolio-value');
  // The title is awaited first: a card that is still empty has no digits either and would pass the
  // next check.
  await expect(card.getByText('My portfolio')).toBeVisible();
  await expect(card.getByText(/\d/)).toHaveCount(0);
  await camera.take('Hidden balances');
  await savePicture(page, 'dist/share-hidden.png');
});

test('a bundle has a card, which is saved where the share sheet won’t open', async ({
  page,
  camera,
}) => {
  // Claims that sharing is possible and then refuses it, so the app has to fall back to saving
  // after the attempt. It is set up before the page loads, so the app never sees the real answers.
  await page.addInitScript(() => {
    const share = () => Promise.reject(new DOMException('Too late', 'NotAllowedError'));
    Object.assign(navigator, { canShare: () => true, share });
  });
  await openAs(page, 'demo', '/#/bundle/TOP10');
  await page.getByRole('button', { name: 'Share', exact: true }).click();
  await expect(page.getByTestId('ShareCard-bundle').getByText('TOP10 bundle')).toBeVisible();
  await camera.take('Bundle card');
  expect((await savePicture(page)).name).toBe('Vorlan-TOP10.png');
});
