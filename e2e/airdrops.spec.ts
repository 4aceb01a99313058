import { expect, openAs, test } from './test';

test('a campaign leads from an asset’s page to its tasks, and follows a trade', async ({
  page,
  backend,
  camera,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['member'] });
  await openAs(page, 'demo', '/#/asset/SOL');
  // Home has a card of that name too.
  await page
    .getByTestId('AssetScreen')
    .getByRole('button', { name: /^Spring drop/ })
    .click();
  await expect(page.getByText('Trade SOL, share 20,000 USDG')).toBeVisible();
  await camera.take('Open campaign');
  await page.getByRole('button', { name: 'How drops work' }).click();
  await page.getByRole('button', { name: 'Got it' }).click();

  await page.getByRole('button', { name: 'Buy SOL' }).click();
  await page.getByRole('button', { name: '$250', exact: true }).click();
  await page.getByRole('button', { name: 'Review order' }).click();
  await page.getByTestId('SubmitOrder').click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('You qualify', { exact: true })).toBeVisible();
  await camera.take('Qualified');
});

test('campaigns that have ended tell how they went', async ({ page, camera }) => {
  await openAs(page, 'demo', '/#/airdrop/BTC');
  await expect(page.getByText(/^Your coins arrive on/)).toBeVisible();
  await camera.take('Waiting for the drop');
  await page.evaluate(() => window.location.assign('#/airdrop/DOT'));
  await expect(page.getByText('until your trades count')).toBeVisible();
  await camera.take('Before the start');
  await page.evaluate(() => window.location.assign('#/airdrop/ADA'));
  await expect(page.getByText('You missed the ADA drop')).toBeVisible();
});
