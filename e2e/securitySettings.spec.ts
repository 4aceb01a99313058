/*
 * Walks through the account's security pages as a customer would: adding an authenticator app,
 * making and removing passkeys, changing the password, master key and e-mail address, and meeting
 * the settings lock. The locators at the top find buttons, fields and the prompt that asks for
 * proof of identity, and the tests string them together. Each test is one long visit, so a step
 * relies on the screen that the step before it left open. Where secrets are typed or shown, a leak
 * watch starts before the page opens and gives its verdict at the end.
 */
import type { Page } from '@playwright/test';
import { TOTP } from 'otpauth';
import { DEMO_PASSWORD } from '../sandbox/seeds/customers';
import { addVirtualAuthenticator } from './support/passkeys';
import { readEntry } from './support/rounds';
import { readLatestMail, watchForLeaks } from './support/secrets';
import { expect, openAs, signOut, submitSignIn, test } from './test';

/**
 * Serves as the new password and, with "!" added, as the new master key. The two differ, yet a
 * text that holds the longer one also holds this one, so one search covers both.
 */
const NEW_SECRET = 'a-new-secret-12';

/**
 * Where several buttons match, the last in document order is taken instead of failing on the
 * ambiguity. With a regular expression, "exact" has no effect, so such names are anchored with ^
 * where the start matters.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
/**
 * Hidden copies are filtered out before the first is picked, so a text on a covered screen can't
 * satisfy the check.
 */
const expectText = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
const prompt = (page: Page) => page.getByTestId('tfa-method');
const enterCode = (page: Page, code: string) => prompt(page).getByRole('textbox').fill(code);

/**
 * A password or master key has no fixed length, so it needs the press on "Continue". The tests
 * fill in six-digit codes with enterCode alone and go straight on, which relies on the prompt
 * sending a complete code by itself.
 */
async function enterSecret(page: Page, secret: string) {
  await enterCode(page, secret);
  await prompt(page).getByRole('button', { name: 'Continue' }).click();
}

test('a first authenticator is added with real codes, though its answer is lost', async ({
  page,
  backend,
}) => {
  const expectNoLeak = watchForLeaks(page);
  await openAs(page, 'empty', '/account');
  await button(page, /^Security/).click();
  await button(page, 'Authenticator app').click();
  await button(page, 'Add authenticator app').click();
  // The wrong password must leave the prompt open, because the right one is filled into the same
  // field next.
  await enterSecret(page, 'not-the-password');
  await expectText(page, 'That isn’t your password.');
  await enterSecret(page, DEMO_PASSWORD);

  const key = page.getByTestId('authenticator-key');
  // Eight groups of four characters, 32 in all, with optional white space between them. The spaces
  // are only for reading and are taken out before the key goes to TOTP.
  await expect(key).toHaveText(/^(\w{4}\s?){8}$/);
  const secret = (await key.innerText()).replace(/\s/g, '');
  const authenticator = new TOTP({ secret });
  await button(page, 'Continue').click();
  // With the usual step of 30 seconds, a code from 120 seconds ago is four steps old. It was once
  // right, so the page must call it expired and not simply wrong.
  await field(page, 'Code').fill(authenticator.generate({ timestamp: Date.now() - 120_000 }));
  await expectText(page, /That code has expired/);
  // The confirmation's answer never reaches the page, which must still find its way to
  // "Authenticator app added".
  await backend.fault({ route: 'POST /account/settings/mfa/{id}/confirm', loseAnswer: true });
  const code = authenticator.generate();
  // The position in the history is noted before the code is sent, because a complete code ends the
  // flow at once and the position must then drop below this one.
  const lastStep = await readEntry(page);
  await field(page, 'Code').fill(code);
  await expectText(page, 'Authenticator app added');
  // The steps are over: back leads out of the whole flow.
  await expect.poll(() => readEntry(page)).toBeLessThan(lastStep);
  await page.goBack();
  await button(page, /^Authenticator app\s*On/).click();

  await button(page, 'Replace authenticator app').click();
  // The very code that confirmed the app is sent again. It must be refused as used, which is why
  // it was kept in a variable and not generated anew.
  await enterCode(page, code);
  await expectText(page, /That code has been used/);
  await prompt(page).getByRole('button', { name: 'Close' }).click();

  // The only method can't be removed: the menu offers it, but the answer is an explanation, and
  // the row must still say "On" afterwards.
  await button(page, 'Options for Authenticator app').click();
  await page.getByRole('menuitem', { name: 'Remove' }).click();
  await expectText(page, 'This is your last method');
  await button(page, 'Got it').click();
  await button(page, 'Back').click();
  await expect(button(page, /^Authenticator app\s*On/)).toBeVisible();
  await expectNoLeak(secret, DEMO_PASSWORD);
});

test('a passkey is made, signs in, vouches for a change and is removed', async ({
  devTools,
  page,
}) => {
  // The virtual authenticator has to be in place before the page first asks for a passkey, or the
  // browser's own prompt would wait for a person.
  const { setUserVerified } = await addVirtualAuthenticator(devTools);
  await openAs(page, 'totp', '/account/security');
  await button(page, /^Passkeys/).click();
  await expectText(page, 'Sign in without typing codes');
  await button(page, 'Add a passkey').click();
  await enterCode(page, '123456');
  await button(page, 'Passkey added').click();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await signOut(page);

  // No name, password or code is typed here, so the passkey alone carries the sign-in.
  await button(page, 'Sign in').click();
  await button(page, 'Use a passkey').click();
  await button(page, 'Account').click();
  await button(page, /^Security/).click();
  await button(page, /^Passkeys\s*On/).click();
  await button(page, /^Options for/).click();
  await page.getByRole('menuitem', { name: 'Edit description' }).click();
  await field(page, 'Description').fill('Work laptop');
  await button(page, 'Save').click();

  await button(page, 'Options for Work laptop').click();
  await page.getByRole('menuitem', { name: 'Remove' }).click();
  await button(page, 'Remove').click();
  // Without user verification the authenticator doesn't vouch for the customer, and the removal
  // must not go through. The prompt stays open, so the same button works once verification is back
  // on.
  await setUserVerified(false);
  await button(page, 'Use a passkey').click();
  await expectText(page, /passkey prompt was closed/);
  await setUserVerified(true);
  await button(page, 'Use a passkey').click();
  await expectText(page, 'Passkey removed');
  await expect(page.getByText('Work laptop')).toBeHidden();
});

test('the promotion makes a passkey the second factor of the sign-in', async ({
  devTools,
  page,
}) => {
  await addVirtualAuthenticator(devTools);
  await openAs(page, 'empty', '/account/security');
  await button(page, 'Set up').click();
  await button(page, 'Continue').click();
  // This customer has no second factor yet, so the password is what vouches for the change.
  await enterSecret(page, DEMO_PASSWORD);
  await expectText(page, 'Your account is safer now');
  await button(page, 'Done').click();
  await signOut(page);

  await submitSignIn(page, 'empty@vorlan.test');
  // The password has been sent by now. The passkey is used inside the second-factor prompt, not in
  // place of the password as in the test before.
  await prompt(page).getByRole('button', { name: 'Use a passkey' }).click();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});

test('password, master key and e-mail address are changed behind a step-up', async ({ page }) => {
  const expectNoLeak = watchForLeaks(page);
  await openAs(page, 'totp', '/account/security');
  await button(page, 'Password').click();
  await field(page, 'Current password').fill('not-the-password');
  // Enter moves from one field to the next. The typing goes to whatever has the focus, so the
  // focus is checked before each text; the last Enter, after the loop, sends the form.
  for (const name of ['New password', 'Repeat the password']) {
    await page.keyboard.press('Enter');
    await expect(field(page, name)).toBeFocused();
    await page.keyboard.type(NEW_SECRET);
  }
  await page.keyboard.press('Enter');
  await enterCode(page, '123456');
  await expectText(page, 'That isn’t your current password.');
  // Only the wrong field is filled in again: the new password must have survived the failure. No
  // second code is asked for either, so the proof given a moment ago still counts for the retry.
  await field(page, 'Current password').fill(DEMO_PASSWORD);
  await button(page, 'Save password').click();
  await expectText(page, 'Password changed');

  await button(page, /^Master key/).click();
  await button(page, 'Replace master key').click();
  await field(page, 'Master key').fill(`${NEW_SECRET}!`);
  await field(page, 'Repeat the master key').fill(`${NEW_SECRET}!`);
  await button(page, 'Save master key').click();
  await enterCode(page, '123456');
  await expectText(page, 'Master key saved');
  await button(page, 'Back').click();

  await button(page, 'E-mail address').click();
  await field(page, 'New e-mail address').fill('dana@vorlan.test');
  await button(page, 'Send code').click();
  // The master key saved a few steps earlier is used as the proof here, which shows that the new
  // one is really in force.
  await button(page, 'Use another method').click();
  await button(page, 'Master key').click();
  await expectText(page, 'Enter your master key.');
  await enterSecret(page, `${NEW_SECRET}!`);
  await expectText(page, 'Check your inbox');
  // Everything but digits is dropped, so "Your code: 123456." would give 123456. This holds only
  // as long as the mail has no other digits in its text.
  await field(page, 'Code').fill((await readLatestMail(page)).text.replace(/\D/g, ''));
  await expectText(page, 'Your e-mail address has changed');
  await button(page, 'Back').click();
  await expectText(page, 'dana@vorlan.test');
  await expectNoLeak(NEW_SECRET, DEMO_PASSWORD);
});

test('the settings lock says why nothing can be changed', async ({ page, backend }) => {
  await backend.situations({ 'totp@vorlan.test': ['settingsLocked'] });
  await openAs(page, 'totp', '/account/security');
  await expectText(page, 'Your settings are locked');
  await button(page, 'Funding code').click();
  // While the lock is on, this button must open an explanation and not the first step of the flow.
  await button(page, 'Add authenticator app').click();
  await expectText(page, /global settings lock is on/);
  await button(page, 'Got it').click();
  await button(page, 'Back').click();
  await button(page, 'How we keep you safe').click();
  await expectText(page, 'Vorlan Security Labs');
});
