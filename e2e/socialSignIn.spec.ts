/*
 * Signs in, signs up and manages an account through the windows of Apple and Google, which a test
 * answers in place of the customer. `vouch` catches the popup and answers it, and `continueWith`
 * builds on it for the sign-in buttons, while `vouch` alone serves where an account is being
 * connected. The tests go from there into the security settings, the second factor, the refusals
 * of a session and the creation of an account. Lost answers and refusals come from the `backend`
 * fixture and have to be set before the press that meets them.
 */
import type { Page } from '@playwright/test';
import { readLatestMail } from './support/secrets';
import { pressOn } from './support/signUp';
import { expect, openAs, signOut, test } from './test';

const NEW_PASSWORD = 'a-new-secret-12';

/**
 * Takes the last match in the document, because Playwright refuses to click when a locator fits
 * several elements. `exact` has no effect where `name` is a regular expression, so `/^Apple/` also
 * finds a longer label.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
/**
 * Skips hidden matches before it takes the first, so a copy of the text that is not on view can
 * neither satisfy the check nor fail it.
 */
const expectText = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

/** Answers the provider's window that `open` brings up; without an address, as it suggests. */
async function vouch(page: Page, open: () => Promise<void>, email?: string) {
  // The wait for the popup starts before `open` runs. Awaited one after the other, the event could
  // pass before anybody listened.
  const [popup] = await Promise.all([page.waitForEvent('popup'), open()]);
  if (email) await popup.getByLabel('E-mail').fill(email);
  // Fires the event directly, without the checks for visibility and position that `click` makes
  // first.
  await popup.getByRole('button').dispatchEvent('click');
}

const continueWith = (page: Page, provider: string, email?: string) =>
  vouch(page, () => press(page, `Continue with ${provider}`), email);

test('an Apple customer gets a password and an address, then disconnects', async ({
  page,
  backend,
}) => {
  await page.goto('/sign-in');
  const [popup] = await Promise.all([
    page.waitForEvent('popup'),
    press(page, 'Continue with Apple'),
  ]);
  await expect(page.getByTestId('social-sign-in-loading')).toBeVisible();
  // A window closed without an answer must leave the sign-in usable, as the next line starts it
  // again on the same page.
  await popup.close();
  await continueWith(page, 'Apple');
  await press(page, 'Account');
  await press(page, /^Security/);

  await press(page, /^Apple/);
  await press(page, 'Set a password');
  await field(page, 'New password').fill(NEW_PASSWORD);
  await field(page, 'Repeat the password').fill(NEW_PASSWORD);
  await press(page, 'Save password');
  // Saving the password asks Apple once more. Another identity is refused, and the right one then
  // completes the save without the password being typed again.
  await continueWith(page, 'Apple', 'thief@example.com');
  await expectText(page, 'That isn’t the account that you sign in with.');
  await continueWith(page, 'Apple');
  await expectText(page, 'Password saved');

  // Works only from here on, since it confirms with the password that was saved just above.
  const stepUp = async () => {
    await page.getByTestId('tfa-method').getByRole('textbox').fill(NEW_PASSWORD);
    await pressOn(page, 'tfa-method', 'Continue');
  };
  await press(page, /^Apple/);
  await press(page, 'Set up e-mail address');
  await press(page, 'Continue');
  await field(page, 'New e-mail address').fill('dana@vorlan.test');
  await press(page, 'Send code');
  await stepUp();
  await expectText(page, 'Check your inbox');
  // Strips all but the digits: "Code: 123 456" would give "123456". This relies on the mail text
  // holding no digits besides the code.
  await field(page, 'Code').fill((await readLatestMail(page)).text.replace(/\D/g, ''));
  await expectText(page, 'Your e-mail address has changed');

  await press(page, /^Apple/);
  await backend.fault({ route: 'DELETE /account/idp/{provider}', loseAnswer: true });
  await press(page, 'Disconnect Apple');
  await stepUp();
  await expectText(page, 'Apple is disconnected');
  // `exact` matters: a loose match ignores case and looks for parts, so "Apple is disconnected"
  // would count as "Connected".
  await expect(page.getByText('Connected', { exact: true })).toHaveCount(0);
});

test('Google is connected though the answer is lost, and the second factor stays', async ({
  page,
  backend,
}) => {
  const enterCode = () => page.getByRole('textbox', { name: 'Code' }).last().fill('123456');
  await backend.fault({ route: 'POST /account/idp', loseAnswer: true });
  await openAs(page, 'totp', '/account/security');
  await press(page, 'Google');
  await vouch(page, () => press(page, 'Connect Google'));
  await enterCode();
  await expectText(page, 'Google is connected');
  await expectText(page, /^Connected$/);
  await press(page, 'Back');
  await press(page, 'Back');

  // Both entries must end in the same sign-in. An identity that is already connected opens no
  // second account under "Create an account", and neither entry gets past the code.
  for (const entry of ['Sign in', 'Create an account']) {
    await signOut(page);
    await pressOn(page, 'WelcomeScreen', entry);
    await continueWith(page, 'Google');
    await enterCode();
    await expect(page.getByTestId('HomeScreen')).toBeVisible();
  }
});

test('a new identity opens an account, but never somebody else’s', async ({ page }) => {
  await page.goto('/sign-in');
  // The address belongs to an account that this identity is not connected to, so the way on is the
  // ordinary sign-in. The address used next has no account and may open one.
  await continueWith(page, 'Google', 'demo@vorlan.test');
  await pressOn(page, 'account-already-exists', 'Sign in');
  await continueWith(page, 'Google', 'new@example.com');
  await expectText(page, 'new@example.com');
  await press(page, 'Create account');
  await expect(page.getByTestId('OnboardingCountry')).toBeVisible();
});

test('who signs up with an identity that has an account goes on as in a sign-in', async ({
  page,
  backend,
}) => {
  // Refuses the next session request only, so each call has to come right before the sign-in it is
  // meant for, and the sign-in after that goes through.
  const refuse = (type: string) =>
    backend.fault({ route: 'POST /session', errors: [{ type, msg: 'token' }], times: 1 });
  await page.goto('/');
  await pressOn(page, 'WelcomeScreen', 'Create an account');
  await refuse('Account closed');
  await continueWith(page, 'Apple');
  await expectText(page, 'Trouble signing in? Contact support');
  await refuse('User Locked');
  await continueWith(page, 'Apple');
  await expectText(page, 'We’ve locked your account');
  await page.goBack();
  await page.goBack();
  await refuse('Unapproved device');
  // Answers the question about the device's approval in the browser, so it counts as approved at
  // once. The closing `*` lets the pattern match with a query string too.
  await page.route('**/devices/approval/status*', (route) =>
    route.fulfill({ json: { result: { status: 'approved' }, errors: [] } }),
  );
  await continueWith(page, 'Apple');
  await expectText(page, 'Device approved');
  await pressOn(page, 'sign-in-verify-device', 'Continue');
  // The approval alone does not open a session here: Apple is asked again, and this time no
  // refusal is left.
  await continueWith(page, 'Apple');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});
