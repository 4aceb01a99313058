/*
 * Covers both ends of an account's life: signing up, with the steps that lead to a weekly buy, and
 * closing it. Much of it is about interruption. Pages are reloaded midway and answers are lost,
 * after which the app has to go on from the right step without repeating a request or leaving data
 * behind. Faults are set just before the action that is to meet them, and calls are counted to
 * show what was sent.
 */
import type { Page } from '@playwright/test';
import {
  enterActivationCode,
  NEW_EMAIL,
  pressOn,
  readActivationCode,
  signUp,
  submitSignUp,
} from './support/signUp';
import { verifyIdentity } from './support/verification';
import { expect, openAs, searchFor, submitSignIn, test } from './test';

/**
 * Takes the last match, whether visible or not, which is why some steps below use pressOn with the
 * screen's name.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

test('a visitor signs up, is verified and sets up a weekly buy', async ({ page, backend }) => {
  await signUp(page);
  const firstAnswer = page.getByRole('radio', { name: 'Investing for the long term' });
  await firstAnswer.click();
  await pressOn(page, 'OnboardingSalesQuestions', 'Continue');
  // The first question has to be gone before going back, or the step back could start from the
  // wrong screen.
  await expect(firstAnswer).toHaveCount(0);
  await page.goBack();
  await expect(firstAnswer).toBeChecked();
  await pressOn(page, 'OnboardingSalesQuestions', 'Continue');
  // After the reload the second question has to come up, not the first one again.
  await page.reload();
  await page.getByRole('radio', { name: 'This is my first time' }).click();
  await pressOn(page, 'OnboardingSalesQuestions', 'Continue');

  await expect(page.getByTestId('OnboardingWatchList')).toBeVisible();
  await page.reload();
  await page.getByRole('checkbox', { name: /Cardano/ }).click();
  await pressOn(page, 'OnboardingWatchList', 'Continue');

  await expect(page.getByTestId('FullScreenBanner')).toContainText(/Social Security/i);
  await press(page, 'Start verification');
  await verifyIdentity(page, backend, NEW_EMAIL);
  // Sent while the banner is still open, so that the 500 dollars are there to pay for the 100
  // dollar purchase at the end.
  await backend.control('sendDeposit', { email: NEW_EMAIL, asset: 'USD', amount: '500' });
  await backend.advanceClock(60_000);
  await press(page, 'Close');

  await expect(page.getByTestId('AssetSelection')).toContainText(/Bitcoin.*Ether.*XRP.*Solana/);
  await page.reload();
  await pressOn(page, 'AssetSelection', 'See all crypto');
  await searchFor(page, 'ADA');
  await page
    .getByRole('button', { name: /^Cardano/ })
    .first()
    .click();
  await expect(page.getByText('Had you bought each week')).toBeVisible();
  await pressOn(page, 'OnboardingRecurringBuy', 'Link a bank account');
  await press(page, 'Continue with Plaid');
  await press(page, 'Succeed');
  // Both the funding screen and the request to link a bank have to be gone, which shows that the
  // step has taken note of the new account.
  await expect(page.getByTestId('FundingScreen')).toHaveCount(0);
  await expect(page.getByText('Link a bank account')).toHaveCount(0);
  await pressOn(page, 'OnboardingRecurringBuy', 'Buy weekly');
  await press(page, 'Review order');
  await page.getByTestId('SubmitOrder').click();
  // No amount was entered, so $100.00 is what the step proposes by itself.
  await expect(page.getByTestId('FullScreenBanner')).toContainText('$100.00');
  await press(page, 'Done');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();

  await page.goto('/orders');
  await expect(page.getByRole('button', { name: /Cardano/ })).toContainText(/week/i);
});

test('a sign-up that is closed as its country arrives goes on, and leaves nothing behind', async ({
  page,
  backend,
}) => {
  // Goes through the sign-up piece by piece instead of calling signUp, which makes room for the
  // referral code and for a fault on the request that saves the country.
  await submitSignUp(page);
  await expect(page.getByTestId('OnboardingVerifyEmail')).toBeVisible();
  await enterActivationCode(page, await readActivationCode(page));
  await page.getByText('Have a referral code?').click();
  await page.getByLabel('Referral code').fill('WELCOME');
  await press(page, 'Apply code');
  await press(page, 'Done');
  await backend.fault({ route: 'PUT /account/profile', loseAnswer: true, times: 1 });
  await pressOn(page, 'OnboardingCountry', 'Continue');
  // Waits until the request has reached the backend; an earlier reload could cancel it. The
  // country is saved although the answer is lost, so the reload leads to the questions that
  // follow.
  await expect.poll(() => backend.calls('PUT /account/profile')).toBe(1);
  await page.reload();
  await expect(page.getByTestId('OnboardingSalesQuestions')).toBeVisible();
  // Copies the storage into a plain object, so that both names and values are searched for
  // leftovers.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify({ ...localStorage })))
    .not.toMatch(/reward_code|accountCreatedDate/);
});

/**
 * Stops at the checklist and returns it, because the outcome depends on the customer: "demo" is
 * held up by assets and orders, while "empty" can continue.
 */
async function openChecklist(page: Page, customer: string) {
  await openAs(page, customer, '/account');
  await press(page, 'Close account');
  await pressOn(page, 'AccountClosureInfo', 'Continue');
  await page.getByRole('checkbox', { name: 'The fees are too high' }).click();
  await pressOn(page, 'AccountClosureReason', 'Continue');
  return page.getByTestId('AccountClosureChecklistView');
}

test('what stands in the way of closing an account is listed', async ({ page }) => {
  const checklist = await openChecklist(page, 'demo');
  await expect(checklist).toContainText(/You hold \d+ assets/);
  await expect(checklist.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press(page, /^3 orders are scheduled/);
  await expect(page.getByRole('button', { name: /Solana/ })).toBeVisible();
});

test('a closed account signs nobody in', async ({ page, backend }) => {
  await openChecklist(page, 'empty');
  await pressOn(page, 'AccountClosureChecklistView', 'Continue');
  await page.getByText('I understand that my account').click();
  await backend.fault({ route: 'POST /account/closure', drop: true, times: 1 });
  await press(page, 'Close my account');
  await expect(page.getByText('We got no answer')).toBeVisible();
  // The double click must send one request. With the dropped one, which is counted too, that makes
  // 2 calls; a third would mean that the button can be pressed twice.
  await page.getByRole('button', { name: 'Close my account' }).dblclick();
  await expect(page.getByText('Your account is closed')).toBeVisible();
  expect(await backend.calls('POST /account/closure')).toBe(2);
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();

  await submitSignIn(page, 'empty@vorlan.test');
  await expect(page.getByText('This account has been closed')).toBeVisible();
});

test('a closure whose answer is lost ends the session too', async ({ page, backend }) => {
  await openChecklist(page, 'empty');
  await pressOn(page, 'AccountClosureChecklistView', 'Continue');
  await page.getByText('I understand that my account').click();
  // Unlike a dropped request, this one is carried out and only its answer is missing. The app
  // can't tell, so its message stays conditional, and the session ends all the same.
  await backend.fault({ route: 'POST /account/closure', loseAnswer: true, times: 1 });
  await press(page, 'Close my account');
  await expect(page.getByText('If your account was closed')).toBeVisible();
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
});
