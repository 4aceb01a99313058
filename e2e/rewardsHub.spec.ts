/*
 * Reaches the rewards through the More tab and through a link, and follows the hub to its
 * completed rewards and back.
 */
import { expect, openAs, openTab, test } from './test';

test('More leads to the rewards, and on to all that are completed', async ({
  backend,
  page,
  camera,
}) => {
  // The prize draw ends, and is the fourth of them.
  await backend.advanceClock(7 * 86_400_000);
  // The clock has moved before this, so the customer's first view already has the draw ended.
  await openAs(page, 'collector');
  await openTab(page, 'More');
  await page.getByTestId('rewards').click();
  await expect(page.getByText('We match your deposit')).toBeVisible();
  await expect(page.getByText('$700 of $1,000')).toBeVisible();
  await camera.take('The hub');

  await page.getByRole('button', { name: 'See all: Completed' }).click();
  await expect(page.getByRole('button', { name: /^A bonus for your next trade/ })).toBeVisible();
  await camera.take('All completed rewards');
  // The hub underneath may have a Back of its own, so the last one is pressed.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByText('Rewards for you')).toBeVisible();
});

test('a link leads to the rewards from a cold start', async ({ page }) => {
  await openAs(page, 'collector', '/#/rewards');
  await expect(page.getByText('Rewards for you')).toBeVisible();
});
