/*
 * Plays both sides of a referral: the customer who copies a link, and the friend who opens it in a
 * browser context of its own. The friend signs up, verifies, receives a deposit and trades, in
 * that order, and the backend's clock is moved on in between. The reward is then looked for on
 * both sides, first in a notice and then in the history.
 */
import type { Page } from '@playwright/test';
import { installClock } from './support/clock';
import { fillSignUpForm, finishSignUp, NEW_EMAIL, pressOn } from './support/signUp';
import { verifyIdentity } from './support/verification';
import { expect, hurry, openAs, openTab, test } from './test';

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  // Names are pressed in turn. Screens underneath may hold buttons of the same name, so hidden
  // ones are left out and the last match is taken.
  for (const name of names)
    await page.getByRole('button', { name }).filter({ visible: true }).last().click();
};
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

async function readInviteLink(page: Page): Promise<string> {
  await press(page, 'Invite friends');
  await see(page, 'One more friend?');
  await page.keyboard.press('Escape');
  const message = await page.evaluate(() => navigator.clipboard.readText());
  // Keeps the message from "referral/" to its end, which the friend opens after "/#/".
  return /referral\/\S+$/.exec(message)?.[0] ?? '';
}

/** Where the reward stands first. */
async function openHistory(page: Page) {
  await page.goto('/transactions');
  await expect(page.getByRole('button', { name: /^Reward.*\$25/ }).first()).toBeVisible();
}

test('a friend’s link leads to a reward for both', async ({
  page,
  backend,
  browser,
  context,
  baseURL,
}) => {
  // It signs up, verifies, deposits and trades.
  test.slow();
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs(page, 'demo', '/referrals');
  const link = await readInviteLink(page);

  // A separate context shares no cookies or storage, so the friend starts signed out while demo
  // stays signed in on the first page.
  const friendsPhone = await browser.newContext({ baseURL, viewport: page.viewportSize() });
  await friendsPhone.addInitScript(installClock);
  const friend = await friendsPhone.newPage();
  await friend.goto(`/#/${link}`);
  await see(friend, 'A welcome bonus of $25');
  await press(friend, 'Create account');
  await fillSignUpForm(friend);
  await finishSignUp(friend);
  await pressOn(friend, 'OnboardingSalesQuestions', 'Skip');
  await pressOn(friend, 'OnboardingWatchList', 'Continue');
  await press(friend, 'Close');

  await openTab(friend, 'More');
  await friend.getByTestId('rewards').click();
  await see(friend, 'Get $25');
  await press(friend, 'See details: Get $25');
  await see(friend, 'Time left for your reward');
  await press(friend, /Verify your account/, 'Start verification');
  await verifyIdentity(friend, backend, NEW_EMAIL);
  await press(friend, 'Done');
  // The $300 has to arrive before the order, which spends $250 of it.
  await backend.control('sendDeposit', { email: NEW_EMAIL, asset: 'USD', amount: '300' });
  await backend.advanceClock(60_000);
  await press(friend, /Trade crypto/);
  await press(friend, /^Bitcoin BTC/, '$250', 'Review order');
  await friend.getByTestId('SubmitOrder').click();
  await see(friend, /^You bought /);
  await backend.advanceClock(1000);
  await press(friend, 'Done');
  await hurry(friend, () => see(friend, 'You got $25'));
  await press(friend, 'Done');
  // The notice must be closed before the reload, as the checks after it show that the welcome
  // isn't told again.
  await expect(friend.getByRole('button', { name: 'Done' })).toBeHidden();
  await friend.reload();
  await see(friend, 'You’ve done it all.');
  await expect(friend.getByText('Thanks for joining with a friend’s code.')).toBeHidden();
  await openHistory(friend);

  // This page has stayed open since the link was copied, so the news has to reach it without a
  // reload.
  await hurry(page, () => see(page, 'Thanks for bringing your friends.'));
  await press(page, 'Done');
  await see(page, '1 of 20 friends');
  await openHistory(page);
});
