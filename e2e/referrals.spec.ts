/*
 * Opens the referrals as customers with different plans and checks what each is shown: a set
 * reward for each friend, a share of fees, a draw by spinning, or no plan at all. The first test
 * also adds friends through the backend, and the last one lets the request for plans fail. Each
 * test signs in for itself and needs nothing from the others.
 */
import { expect, hurry, openAs, test } from './test';

const demo = 'demo@vorlan.test';

test('a customer invites friends, and is told once of what they bring', async ({
  page,
  backend,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs(page, 'demo', '/account');
  await page.getByRole('button', { name: /Get \$25 for each friend/ }).click();
  await expect(page.getByText('Needs to trade')).toBeVisible();

  await page.getByRole('button', { name: 'Invite friends' }).click();
  await expect(page.getByText('One more friend?')).toBeVisible();
  const message = await page.evaluate(() => navigator.clipboard.readText());
  // The pattern is anchored at the end, so nothing may follow the link in the message.
  expect(message).toMatch(/referral\/demo-invites$/);
  await page.keyboard.press('Escape');

  await page.getByRole('link', { name: 'can join' }).click();
  await expect(page.getByText('United States, except New York')).toBeVisible();
  await page.keyboard.press('Escape');

  // Two friends at $25 each make the $50 of the notice and the "2 of 20" further down.
  await backend.control('addFriends', { email: demo, count: 2 });
  await backend.advanceClock(1000);
  await hurry(page, () => expect(page.getByText('You got $50')).toBeVisible());
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('You got $50')).toBeHidden();
  await page.reload();
  // The count is awaited first. Right after a reload the notice would be absent merely because
  // nothing is drawn yet, and the check below would prove nothing.
  await expect(page.getByText('2 of 20 friends')).toBeVisible();
  await expect(page.getByText('You got $50')).toBeHidden();
});

test('whoever shares in fees sees where they come from, and their payouts', async ({ page }) => {
  await openAs(page, 'inviter', '/referrals');
  await expect(page.getByText('Earn up to 30% of your friends’ fees')).toBeVisible();
  await page.getByRole('tab', { name: 'Rewards' }).click();
  await expect(page.getByText('Next payout in 4 days')).toBeVisible();
  // Without exact, a longer text that contains these words would match as well.
  await expect(page.getByText('Tokenized stocks', { exact: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Friends' }).click();
  await expect(page.getByText('Priya N.')).toBeVisible();
  await page.getByRole('button', { name: 'Questions and answers' }).click();
  await page.getByRole('button', { name: 'When do I get my reward?' }).click();
  await expect(page.getByText(/usually within an hour/)).toBeVisible();
});

test('a plan that draws its rewards spins for each, once, and explains itself', async ({
  page,
}) => {
  await openAs(page, 'lucky', '/referrals');
  // The name carries the number of spins, so this press also checks that one is left.
  await page.getByRole('button', { name: 'Next spin (1 left)' }).click();
  await expect(page.getByRole('button', { name: 'Invite and win up to $200' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'How it works' }).click();
  await expect(page.getByText('Spin to see what you both have won.')).toBeVisible();
});

test('there may be no plan, or no answer', async ({ page, backend }) => {
  await openAs(page, 'dutch', '/referrals');
  await expect(page.getByText('Not available in your region')).toBeVisible();
  // No times is given, so the fault lasts through the reload and later attempts, until endFaults.
  await backend.fault({ route: 'GET /referrals/plans', status: 500 });
  await page.reload();
  await hurry(page, () =>
    expect(page.getByText('We couldn’t load your referrals.', { exact: false })).toBeVisible(),
  );
  // The screen also asks by itself, and the button has to outlast that.
  await page.getByRole('button', { name: 'Try again' }).click();
  // Ends the fault only after the press, so the button is met while the plans still fail.
  await backend.endFaults();
  await hurry(page, () => expect(page.getByText('Not available in your region')).toBeVisible());
});
