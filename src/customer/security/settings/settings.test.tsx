/*
 * Drives the security settings and the step-up through rendered routes against a sandbox backend,
 * and compares what the customer reads with what the backend holds. A test typically prepares an
 * account, places faults on named endpoints, renders a route and then acts through the small
 * helpers below, which wait for their target to appear. A fault has to be in place before the
 * press whose request it should meet. Many faults lose an answer rather than refuse a call,
 * because the app must then find out for itself what happened.
 */
import { listTwoFactorConfigurations } from '@frontend/accounts-sdk';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { Fault } from '../../../../sandbox/core/faults';
import { DEMO_PASSWORD } from '../../../../sandbox/seeds/customers';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import { queryClient } from '../../../base/queryClient';
import { store } from '../../../base/store';
import { askForSlotCode, askForStepUp } from '../stepUp/prompts';

const sandbox = runSandbox();
// The tests change factors, faults and the clock of one shared sandbox, so each starts from a
// reset.
beforeEach(() => sandbox.reset());

const email = 'totp@vorlan.test';
/**
 * One pattern both places the fault and counts the calls, so the two can't drift apart.
 */
const REMOVE = 'DELETE /account/settings/mfa/{id}';

// Looking by role takes seconds on these screens.
const press = async (text: string) =>
  fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement);
/**
 * Of several matches, the last in document order is pressed, as in `press`. A pattern serves for
 * labels that go on with a name, such as the options of one key.
 */
const pressIcon = async (name: string | RegExp) =>
  fireEvent.click((await screen.findAllByLabelText(name)).at(-1) as HTMLElement);
/**
 * Sets the whole value in one change event, so a code field sees all six digits at once.
 */
const type = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });
/**
 * Keeps the search within the prompt, so that a label such as "Code" on another mounted screen
 * can't match.
 */
const prompt = async () => within(await screen.findByTestId('tfa-method'));
/**
 * Nothing is pressed afterwards: the tests count on a complete code submitting itself.
 */
const enterCode = async (code = '123456') => type((await prompt()).getByLabelText('Code'), code);
/**
 * Asks the backend, not the screen, so that a test can hold the one against the other.
 */
const mainTypes = async () =>
  (await listTwoFactorConfigurations()).data.result.main.map((method) => method.type);

/**
 * Stops right after the removal is confirmed, with the step-up prompt still to be answered or
 * closed. Waiting for the panel's title keeps the second "Remove" from hitting the first one
 * again. The added key is the second method in the main slot, hence the counts of 2 before a
 * removal and 1 after it.
 */
async function askToRemoveSecurityKey() {
  await sandbox.control('addSecondFactor', { email, slot: 'main', type: 'yubikey' });
  await renderRoute('SecurityScreen', { customer: email });
  await press('Security key');
  await pressIcon(/^Options for/);
  await press('Remove');
  await screen.findByText('Remove security key?');
  await press('Remove');
}

// In the first row the backend removes the key but its answer is lost: 2 methods become 1, and the
// customer lands on the overview, as the key's own screen has nothing left to show. In the second
// the request never takes effect: 2 stay, and the key's screen comes back. The failed call alone
// can't tell these apart.
test.each([
  [{ loseAnswer: true }, 'Security key removed', 'SecurityScreen', 1],
  [{ drop: true }, 'We couldn’t remove your security key', 'YubiKey', 2],
])('a removal that meets %j says what the backend did', async (fault, toast, route, left) => {
  await sandbox.fault({ route: REMOVE, ...fault });
  await askToRemoveSecurityKey();
  await enterCode();
  await screen.findByText(toast);
  // The toast and the navigation needn't come in the same moment, so the route is polled.
  await waitFor(() => expect(getCurrentRoute()).toBe(route));
  expect(await mainTypes()).toHaveLength(left);
});

// The save has to show through a stale list. The old answer is recorded first, then served again
// while the description is edited.
test('a security key shows its new name at once, though the list lags behind', async () => {
  await sandbox.control('addSecondFactor', { email, slot: 'main', type: 'yubikey' });
  await renderRoute('SecurityScreen', { customer: email });
  await press('Security key');
  await pressIcon(/^Options for/);
  // Read before the edit, so it still carries the old description.
  const { data } = await listTwoFactorConfigurations();
  // It may tell more than the methods.
  const body = { ...data, result: { ...data.result, required: true } };
  // Up to four reads get the old list, so the new name can't come from any of those.
  await sandbox.fault({ route: 'GET /account/settings/mfa', body, times: 4 });
  // Refetches the queries in use and waits for them, so the app already holds the altered list,
  // `required` included, when the save comes.
  await act(() => queryClient.invalidateQueries());
  await press('Edit description');
  type(await screen.findByLabelText('Description'), 'On my keys');
  await press('Save');
  await screen.findByText('Description saved');
  await screen.findByText('On my keys');
});

test('a closed step-up changes nothing, and an expired one is asked for again', async () => {
  await askToRemoveSecurityKey();
  fireEvent.click((await prompt()).getByLabelText('Close'));
  await waitFor(() => expect(getCurrentRoute()).toBe('RemoveYubiKeyPanel'));
  // The call count shows that closing the prompt stopped the removal before it reached the
  // backend.
  expect(await sandbox.calls(REMOVE)).toBe(0);

  // Only one removal is refused, so the call made after the second code can go through.
  await sandbox.fault({
    route: REMOVE,
    status: 403,
    errors: [{ type: 'Step-up required' }],
    times: 1,
  });
  await press('Remove');
  await enterCode();
  // Both prompts have the same route name. Waiting for the refused call first tells the second
  // from the first; otherwise the next code could go into a prompt that is already closing.
  await waitFor(async () => expect(await sandbox.calls(REMOVE)).toBe(1));
  await waitFor(() => expect(getCurrentRoute()).toBe('StepUpTfaView'));
  await enterCode();
  await screen.findByText('Security key removed');
});

test('the promotion puts an authenticator in the place of a static password', async () => {
  await sandbox.control('addSecondFactor', { email, slot: 'main', type: 'password' });
  // The delay lets "Continue" be pressed while the methods may still be unknown. The promotion has
  // to stay where it is and announce the replacement, which the route check after it confirms.
  await sandbox.fault({ route: 'GET /account/settings/mfa', delayMs: 500 });
  await renderRoute('OnboardingTfaPromotionRouter', { customer: email });
  await press('Continue');
  await screen.findByText(/takes the place of your second password/);
  expect(getCurrentRoute()).toBe('TfaPromotion');
  await press('Continue');
  await enterCode();
  // Checks only the shape, as the value isn't fixed here: eight groups of four word characters, 32
  // in all, each with an optional space after it.
  await screen.findByText(/^(\w{4} ?){8}$/);
  await press('Continue');
  type(await screen.findByLabelText('Code'), '123456');
  await screen.findByText('Your account is safer now');
  // Comparing the whole list shows that no static password stays beside the authenticator.
  expect(await mainTypes()).toEqual(['google_auth_totp']);
});

test('who takes long to set an authenticator up goes back to the step-up, and no nearer', async () => {
  await renderRoute('SecurityScreen', { customer: email });
  await press('Authenticator app');
  await press('Replace authenticator app');
  await enterCode();
  await screen.findByText(/^(\w{4} ?){8}$/);
  await press('Continue');
  // Eleven minutes pass on the sandbox's clock, not in real time, and outlast the step-up given
  // above.
  await sandbox.advanceClock(11 * 60_000);
  type(await screen.findByLabelText('Code'), '123456');
  await screen.findByText(/Go back and confirm it’s you again/);
  await pressIcon('Back');
  // Back has to skip the screen with the key, which belongs to the expired attempt, and land on
  // the method's own screen.
  await waitFor(() => expect(getCurrentRoute()).toBe('AuthenticatorApp'));
  // Starting over must ask for a code again, which shows that the old step-up isn't reused.
  await press('Replace authenticator app');
  await prompt();
});

test('without a second factor, the current password alone changes it, unless something bars it', async () => {
  await renderRoute('SecurityScreen', { customer: 'demo@vorlan.test' });
  await screen.findByText('Protect your account');
  await press('Password');
  type(await screen.findByLabelText('Current password'), DEMO_PASSWORD);
  type(screen.getByLabelText('New password'), 'a-new-password-1');
  type(screen.getByLabelText('Repeat the password'), 'a-new-password-1');
  const errors = [{ type: 'Weak password' }];
  // A single refusal, so the same form can be sent again with nothing retyped.
  await sandbox.fault({ route: 'POST /account/password', status: 400, errors, times: 1 });
  await press('Save password');
  await screen.findByText(/too easy to guess/);
  // The lock comes on while the form is already open, after the screens have loaded without it.
  await sandbox.situations({ 'demo@vorlan.test': ['settingsLocked'] });
  await press('Save password');
  await screen.findByText('Your settings are locked, so nothing was changed.');
  // With the lock lifted, the third press sends the same values and succeeds, so neither refusal
  // has left the form stuck.
  await sandbox.situations({ 'demo@vorlan.test': [] });
  await press('Save password');
  await screen.findByText('Password changed');
});

test('a caller gets the code or the token that it asks for, or hears that there is none', async () => {
  await sandbox.control('addSecondFactor', { email, slot: 'funds' });
  await renderRoute('SecurityScreen', { customer: email });
  // Only the funds slot was given a method, so this settles without a prompt.
  expect(await askForSlotCode('trade')).toEqual({ status: 'notRequired' });

  // Not awaited here: the promise settles only once the prompt has gone, which takes the press on
  // "Back".
  const dismissed = askForSlotCode('funds', 'usedCode');
  await screen.findByText(/That code has been used/);
  await pressIcon('Back');
  expect(await dismissed).toEqual({ status: 'dismissed' });

  const code = askForSlotCode('funds');
  await enterCode('654321');
  expect(await code).toEqual({
    status: 'submitted',
    otp: '654321',
    otp_id: 'funds-google_auth_totp',
  });

  // Kept outside `act`, whose callback returns nothing: the promise settles only after the code is
  // entered, so `act` must not wait for it.
  let token: Promise<string | undefined> | undefined;
  act(() => {
    token = askForStepUp('withdrawal-address');
  });
  await enterCode();
  await waitFor(() => expect(getCurrentRoute()).toBe('SecurityScreen'));
  expect(await token).toMatch(/^\w{48}$/);
});

// Two shapes of the same answer: an option whose type is `none`, and a result without `options`.
test.each([{ options: [{ id: 'none', type: 'none' }] }, {}])(
  'a slot that says %j asks for no code',
  async (result) => {
    const route = 'GET /account/settings/mfa/{id}';
    await sandbox.fault({ route, status: 200, body: { result } });
    await renderRoute('SecurityScreen', { customer: email });
    expect(await askForSlotCode('funds')).toEqual({ status: 'notRequired' });
  },
);

// The list decides after a removal without an answer. Lost answer: the device is gone, 0 rows,
// "removed". Dropped request: it is still listed, 1 row, "couldn’t". Dropped request and a list
// that fails with 503: neither can be claimed, so the toast says so and the row stays.
test.each<[Omit<Fault, 'route'>, Omit<Fault, 'route'> | undefined, string | RegExp, number]>([
  [{ loseAnswer: true }, undefined, 'Device removed', 0],
  [{ drop: true }, undefined, 'We couldn’t remove the device', 1],
  [{ drop: true }, { status: 503 }, /^We can’t tell yet/, 1],
])(
  'a device whose removal meets %j, and its list %j, is told as the backend has it',
  async (fault, listFault, toast, left) => {
    await renderRoute('SecurityScreen', { customer: 'demo@vorlan.test' });
    await press('Approved devices');
    await screen.findByText('You’re using it now');
    await pressIcon('Remove Firefox on a laptop');
    await sandbox.fault({ route: 'DELETE /devices/{id}', ...fault });
    // Placed only now, since the list had to load once to give a row to remove.
    if (listFault) await sandbox.fault({ route: 'GET /devices/approved', ...listFault });
    await press('Remove');
    await screen.findByText(toast);
    expect(screen.queryAllByText('Firefox on a laptop')).toHaveLength(left);
  },
);

test('what can’t be asked is no “no”: a password is changed, and no second factor is missed', async () => {
  for (const route of ['GET /account/settings', 'GET /account/settings/mfa']) {
    await sandbox.fault({ route, status: 503 });
  }
  await renderRoute('Account', { customer: email });
  // Until the app has tried to read the methods, a missing "Set up" would prove nothing.
  await waitFor(async () => expect(await sandbox.calls('GET /account/settings/mfa')).not.toBe(0));
  await press('Security');
  // "Set up" is the promotion's button. A list that can't be read must not pass for an empty one.
  expect(screen.queryByText('Set up')).toBeNull();
  await press('Password');
  await screen.findByLabelText('Current password');
});

test('a new password whose answer is lost is not called a failure', async () => {
  // A password can't be read back to see whether it was saved, so the message has to leave the
  // outcome open.
  await sandbox.fault({ route: 'POST /account/password', loseAnswer: true });
  await renderRoute('SecurityScreen', { customer: 'demo@vorlan.test' });
  await screen.findByText('Protect your account');
  await press('Password');
  type(await screen.findByLabelText('Current password'), DEMO_PASSWORD);
  type(screen.getByLabelText('New password'), 'a-new-password-1');
  type(screen.getByLabelText('Repeat the password'), 'a-new-password-1');
  await press('Save password');
  await screen.findByText('We couldn’t confirm the change');
});

test('an e-mail address changes though answers are lost', async () => {
  // Only the first request for a code loses its answer, so the second press gets through. The
  // confirmation loses its answer too, yet the test ends in success, so that answer can't be the
  // app's only evidence.
  await sandbox.fault({ route: 'POST /account/email', loseAnswer: true, times: 1 });
  await sandbox.fault({ route: 'POST /account/email/confirm', loseAnswer: true });
  await renderRoute('SecurityScreen', { customer: email });
  await press('E-mail address');
  type(await screen.findByLabelText('New e-mail address'), 'dana@vorlan.test');
  await press('Send code');
  await enterCode();
  await screen.findByText('We got no answer. Check your connection, then try again.');
  await press('Send code');
  await screen.findByText('Check your inbox');
  const [mail] = await sandbox.outbox();
  // Stripping all but the digits yields the code as long as the mail holds no other number.
  type(await screen.findByLabelText('Code'), mail?.text.replace(/\D/g, '') ?? '');
  await screen.findByText('Your e-mail address has changed');
});

test('a customer ends all sessions, and is told when that fails', async () => {
  await renderRoute('SecurityScreen', { customer: email });
  await press('Approved devices');
  await sandbox.fault({ route: 'DELETE /sessions', status: 500, times: 1 });
  await press('Sign out everywhere');
  await screen.findByText('Sign out everywhere?');
  await press('Sign out everywhere');
  await screen.findByText('You may still be signed in elsewhere');
  // A plain failure must leave the customer signed in on this device.
  expect(signedOutSelector(store.getState())).toBe(false);
  await waitFor(() => expect(getCurrentRoute()).toBe('ApprovedDevices'));

  // Unlike the 500 before it, a lost answer has to end with the customer signed out here as well.
  await sandbox.fault({ route: 'DELETE /sessions', loseAnswer: true });
  await press('Sign out everywhere');
  await screen.findByText('Sign out everywhere?');
  await press('Sign out everywhere');
  await waitFor(() => expect(signedOutSelector(store.getState())).toBe(true));
});
