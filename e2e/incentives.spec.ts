/*
 * Takes a customer through an offer in the rewards hub, from joining to a trade that counts
 * towards its goal, and opens the details of plans straight from a link. The steps of the first
 * test depend on each other: progress starts at $0 on joining and moves once the order is
 * submitted.
 */
import { expect, openAs, test } from './test';

test('an offer leads from the hub over joining and trading to its progress', async ({
  page,
  camera,
}) => {
  await openAs(page, 'collector', '/#/rewards');
  await page.getByRole('button', { name: /Trade \$500, get Bitcoin/ }).click();
  await page.getByRole('button', { name: 'Join', exact: true }).click();
  await expect(page.getByText('$0 of $500').last()).toBeVisible();
  await camera.take('Joined');

  await page.getByRole('button', { name: 'Trade for Bitcoin' }).click();
  await page.getByRole('button', { name: /^Bitcoin BTC/ }).click();
  await page.getByRole('button', { name: '$250', exact: true }).click();
  await page.getByRole('button', { name: 'Review order' }).click();
  await page.getByTestId('SubmitOrder').click();
  await page.getByRole('button', { name: 'Done' }).click();
  // Accepts $240 to $259, since the amount that counts for a chosen $250 need not be exactly 250.
  // The anchors keep longer texts out.
  await expect(page.getByText(/^\$2[45]\d of \$500$/).last()).toBeVisible();
  await camera.take('On the way');
});

test('a link leads to the details of any plan', async ({ page, camera }) => {
  await openAs(page, 'collector', '/#/incentive/volume_levels');
  await expect(page.getByText('Earned so far')).toBeVisible();
  await camera.take('Levels');
  // Changing nothing but the hash loads no new document, so this tests that the running app
  // follows the address.
  await page.evaluate(() => window.location.assign('#/incentive/deposit-match-spring'));
  await expect(page.getByRole('button', { name: 'How the rate rises' })).toBeVisible();
});
