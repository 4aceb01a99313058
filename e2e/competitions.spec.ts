/*
 * Drives the competition pages as the `collector` customer, from the rewards hub, from the
 * dashboard and from the addresses of two competitions that have ended. The first test joins the
 * Summer trading cup and trades, while the second still expects its join button, so the two must
 * not share the state of the customer. Screenshots are taken through `camera` once an expected
 * state is reached.
 */
import { expect, openAs, test } from './test';

test('the hub leads to a competition, and joining and trading up its leaderboard', async ({
  page,
  camera,
}) => {
  await openAs(page, 'collector', '/#/rewards');
  await page.getByRole('button', { name: 'See competitions' }).click();
  await camera.take('All competitions');
  await page.getByRole('button', { name: /^Summer trading cup/ }).click();
  await expect(page.getByText('$20,000')).toBeVisible();
  // Open for whoever has not joined yet.
  await expect(page.getByText('2–10')).toBeVisible();
  await camera.take('Prizes');
  await page.getByRole('button', { name: 'Join the competition' }).click();
  await expect(page.getByText('Your activity')).toBeVisible();
  // Joining alone gives no row on the leaderboard; the trade below does. The match is exact
  // because `Your activity`, which is on the page by now, would otherwise count as a `You`.
  await expect(page.getByText('You', { exact: true })).toHaveCount(0);

  await page.getByRole('button', { name: 'Trade SOL' }).click();
  await page.getByRole('button', { name: '$250', exact: true }).click();
  await page.getByRole('button', { name: 'Review order' }).click();
  await page.getByTestId('SubmitOrder').click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('You', { exact: true })).toBeVisible();
  await camera.take('On the leaderboard');
});

test('the dashboard has what the customer joined, can join, and who leads', async ({
  page,
  camera,
}) => {
  await openAs(page, 'collector', '/#/competitions');
  await page.getByRole('button', { name: 'My competitions' }).click();
  await expect(page.getByRole('button', { name: /^.*Altcoin sprint/ })).toBeVisible();
  await page.getByRole('tab', { name: 'Completed' }).click();
  await expect(page.getByRole('button', { name: /Winter Ether cup/ })).toBeVisible();
  await camera.take('Completed');
  await page.getByRole('tab', { name: 'Top players' }).click();
  // The word may stand in more than one place, and an assertion fails on a locator with several
  // matches, hence `first()`.
  await expect(page.getByText('Volume').first()).toBeVisible();
  await camera.take('Top players');
  await page.getByRole('tab', { name: 'Open' }).click();
  await page.getByRole('button', { name: /Summer trading cup/ }).click();
  await expect(page.getByRole('button', { name: 'Join the competition' })).toBeVisible();
});

test('after the end, a competition says what was won', async ({ page, camera }) => {
  await openAs(page, 'collector', '/#/incentive/spring_competition');
  await expect(page.getByText(/^You’ve won/)).toBeVisible();
  await camera.take('Payout to come');
  // Only the hash changes, so the running app gets the second address without a new page load.
  await page.evaluate(() => window.location.assign('#/incentive/winter_competition'));
  await expect(page.getByText(/Your prize is in your balance/)).toBeVisible();
});
