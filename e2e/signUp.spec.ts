/*
 * Walks a new customer through the sign-up in the browser: address and password, activation code,
 * country and referral code, confirmation, home screen. The tests work through the page and use
 * the `backend` fixture to set flags, inject faults and move the clock, while activation codes and
 * links are read from the mail that the sign-up causes. One test meets the failures along the way
 * and recovers from them, and others leave the road and come back by a restart, a link or the
 * sign-in. The tests use the same new address and password, so they count on a backend where that
 * address has no account yet.
 */
import type { Page } from '@playwright/test';
import { readLatestMail, watchForLeaks } from './support/secrets';
import {
  choosePlace,
  enterActivationCode,
  NEW_EMAIL,
  NEW_PASSWORD,
  pressOn,
  readActivationCode,
  signUp,
  submitSignUp,
} from './support/signUp';
import { expect, hurry, submitSignIn, test } from './test';

const CONFIRMATION = 'OnboardingAccountCreationConfirmation';
const UNREACHABLE = /We can’t reach Vorlan/;

/**
 * `fill` replaces what a field holds, so this can run twice on the same form: the link test calls
 * it with a wrong password and then with the right one. The form has to be on the page already,
 * since nothing here navigates to it.
 */
async function finishSigningUp(page: Page, password: string) {
  const form = page.getByTestId('OnboardingActivationSignin');
  await form.getByLabel('E-mail', { exact: true }).fill(NEW_EMAIL);
  await form.getByLabel('Password', { exact: true }).fill(password);
  await pressOn(page, 'OnboardingActivationSignin', 'Activate account');
}

// The road through the engage flow is in firstSteps.spec.ts.
test.beforeEach(({ backend }) =>
  backend.flags({ onboardingSalesQuestions: false, onboardingWatchList: false }),
);

test('a visitor becomes a customer, and is led to the verification', async ({ page }) => {
  // The watch begins before the first page is opened, so that it spans the whole sign-up. Its
  // result is asked for before the reload below, while the page that handled the password still
  // stands.
  const expectNoLeak = watchForLeaks(page);
  await signUp(page);
  await pressOn(page, CONFIRMATION, 'Verify my identity');
  await expect(page.getByText('Tell us about yourself')).toBeVisible();
  // A count of zero asks for more than hidden: the confirmation must have left the DOM, not merely
  // lie under the next screen.
  await expect(page.getByTestId(CONFIRMATION)).toHaveCount(0);
  await expectNoLeak(NEW_PASSWORD);
  // A fresh start must lead to the home screen and not back into the sign-up, although the
  // verification was only opened and not finished.
  await page.reload();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});

test('an address that has an account is taken along to the sign-in', async ({ page }) => {
  await submitSignUp(page, 'demo@vorlan.test', NEW_PASSWORD);
  await expect(page.getByText('This address has an account already')).toBeVisible();
  await pressOn(page, 'OnboardingEmail', 'I already have an account');
  const field = page.getByTestId('sign-in').getByLabel('E-mail or username');
  await expect(field).toHaveValue('demo@vorlan.test');
});

// The steps build on each other: every refusal is followed by the input or the second try that
// gets past it, so a step moved elsewhere would start from the wrong screen.
test('each refusal and failure is told, and what was typed stays', async ({ page, backend }) => {
  await submitSignUp(page, 'newcomer', 'short');
  const form = page.getByTestId('OnboardingEmail');
  await expect(form.getByText('Choose a password that meets')).toBeVisible();
  await form.getByLabel('E-mail', { exact: true }).fill('me');
  await pressOn(page, 'OnboardingEmail', '@gmail.com');
  await expect(form.getByLabel('E-mail', { exact: true })).toHaveValue('me@gmail.com');
  await form.getByLabel('E-mail', { exact: true }).fill('demo@vorlan.test');
  // The password has to be typed again here, because the form still holds "short", which was
  // refused above.
  await form.getByLabel('Password', { exact: true }).fill(NEW_PASSWORD);
  await pressOn(page, 'OnboardingEmail', 'Continue');
  await expect(form.getByText('This address has an account already')).toBeVisible();
  await form.getByLabel('E-mail', { exact: true }).fill(NEW_EMAIL);
  // Only the next request fails. The first Continue gets the 503 and the second goes through with
  // nothing typed in between, which shows that the form kept its values.
  await backend.fault({ route: 'POST /account', status: 503, times: 1 });
  await pressOn(page, 'OnboardingEmail', 'Continue');
  await expect(form.getByText(UNREACHABLE)).toBeVisible();
  await pressOn(page, 'OnboardingEmail', 'Continue');

  await expect(page.getByTestId('OnboardingVerifyEmail')).toBeVisible();
  const code = await readActivationCode(page);
  // Makes sure that the code is wrong: "000000" serves unless that happens to be the real one, and
  // then "000001" does.
  await enterActivationCode(page, code === '000000' ? '000001' : '000000');
  await expect(page.getByText('That code isn’t right')).toBeVisible();
  // Moves the backend's clock on by 31 minutes, 31 × 60,000 = 1,860,000 ms. The code was read
  // before that, so the right code is now refused for its age, with another message than the wrong
  // one got.
  await backend.advanceClock(31 * 60_000);
  await enterActivationCode(page, code);
  await expect(page.getByText('That code no longer works')).toBeVisible();
  await pressOn(page, 'OnboardingVerifyEmail', 'Send the e-mail again');
  await expect(page.getByText('We’ve sent a new e-mail')).toBeVisible();
  await expect(page.getByLabel('Activation code')).toHaveValue('');
  // The answer to the activation is lost once, and still the country step must come next, without
  // a new code.
  await backend.fault({ route: 'POST /account/activate', loseAnswer: true, times: 1 });
  await enterActivationCode(page, await readActivationCode(page));

  const step = page.getByTestId('OnboardingCountry');
  const next = step.getByRole('button', { name: 'Continue' });
  // Without `times` the fault stays, but it concerns Canada alone, so the choice of the United
  // States below can load its regions.
  await backend.fault({ route: 'GET /countries/CA', status: 503 });
  await choosePlace(page, 'Country', 'Canada');
  await step.getByTestId('regionDropdown').click();
  await hurry(page, () => expect(page.getByText('We can’t load the list')).toBeVisible());
  await page.getByRole('button', { name: 'Close' }).click();
  await choosePlace(page, 'Country', 'United States');
  await choosePlace(page, 'Region', 'Washington');
  await expect(step.getByText('We can’t offer our services')).toBeVisible();
  await expect(next).toBeDisabled();
  await choosePlace(page, 'Region', 'New York');
  await step.getByText('Have a referral code?').click();
  const panel = page.getByTestId('OnboardingReferralCodePanel');
  // Dots and slashes must be taken as part of a code, and end in the same message as any unknown
  // one.
  await panel.getByLabel('Referral code').fill('../../session');
  await pressOn(page, 'OnboardingReferralCodePanel', 'Apply code');
  await expect(panel.getByText('We don’t know that referral code')).toBeVisible();
  await panel.getByLabel('Referral code').fill('Welcome');
  await pressOn(page, 'OnboardingReferralCodePanel', 'Apply code');
  await expect(panel.getByText('This offer rewards you once you qualify')).toBeVisible();
  await pressOn(page, 'OnboardingReferralCodePanel', 'Done');
  // The code stays applied although it does not hold for New York. The change of country must then
  // keep it too, and the panel shows it in capitals: "Welcome" was typed, "WELCOME" is expected.
  await expect(step.getByText('Your code isn’t valid where you live')).toBeVisible();
  await choosePlace(page, 'Country', 'United Kingdom');
  await step.getByText('Referral code applied').click();
  await expect(panel.getByLabel('Referral code')).toHaveValue('WELCOME');
  await pressOn(page, 'OnboardingReferralCodePanel', 'Done');
  await step.getByRole('checkbox').click();
  // The profile is dropped once. The second click on the same button must succeed with the
  // country, code and tick that the step still holds.
  await backend.fault({ route: 'PUT /account/profile', drop: true, times: 1 });
  await next.click();
  await expect(step.getByText(UNREACHABLE)).toBeVisible();
  await next.click();
  // The amount is in pounds because the United Kingdom was the last country chosen.
  await pressOn(page, CONFIRMATION, 'Look around first');
  await expect(page.getByTestId('HomeScreen')).toContainText('£0');
});

test('the road goes on where it stood, after a restart and a sign-out', async ({ page }) => {
  await submitSignUp(page);
  await expect(page.getByTestId('OnboardingVerifyEmail')).toBeVisible();
  // Opens the app anew in the middle of the sign-up. The way back leads through "Create an
  // account" straight to the code, but the address and password have to be given again.
  await page.goto('/');
  await pressOn(page, 'WelcomeScreen', 'Create an account');
  await page.getByLabel('Activation code').fill(await readActivationCode(page));
  await finishSigningUp(page, NEW_PASSWORD);
  await expect(page.getByTestId('OnboardingCountry')).toBeVisible();
  await page.reload();
  await pressOn(page, 'OnboardingCountry', 'Sign out');
  await submitSignIn(page, NEW_EMAIL, NEW_PASSWORD);
  await expect(page.getByTestId('OnboardingCountry')).toBeVisible();
});

test('the link works on a device that never saw the password, and only with it', async ({
  page,
}) => {
  const data = { email: NEW_EMAIL, password: NEW_PASSWORD };
  // The account is made by a request of its own, so the password never passes through the page, as
  // on a second device.
  await page.request.post('/api/internal/account', { data });
  const { link = '' } = await readLatestMail(page);
  await page.goto(link.replace('vorlan://', '/#/'));
  // A wrong password must not use up the link, since the right one is entered afterwards on the
  // same page.
  await finishSigningUp(page, 'somebody-elses-guess-1');
  await expect(page.getByText('don’t match a sign-up')).toBeVisible();
  await finishSigningUp(page, NEW_PASSWORD);
  await expect(page.getByTestId('OnboardingCountry')).toBeVisible();
});

test('signing in to an account that is not active yet leads to its code', async ({ page }) => {
  const data = { email: NEW_EMAIL, password: NEW_PASSWORD };
  await page.request.post('/api/internal/account', { data });
  await submitSignIn(page, NEW_EMAIL, NEW_PASSWORD);
  await pressOn(page, 'sign-in', 'Enter the code');
  await expect(page.getByTestId('OnboardingVerifyEmail')).toBeVisible();
  // The code in the address is enough here: the country step follows without the form that the
  // link test has to fill in.
  await page.goto(`/sign-up#/activate/${await readActivationCode(page)}`);
  await expect(page.getByTestId('OnboardingCountry')).toBeVisible();
});
