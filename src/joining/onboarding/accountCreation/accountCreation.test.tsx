/*
 * Drives the sign-up through its screens against a sandbox backend, from the e-mail to the created
 * account. Faults set on single routes make requests fail, stall or lose their answer, and the
 * tests check that the customer can go on and that the account ends up right. The store, the query
 * client and the storage are shared by all tests, so the hooks below have to put them back.
 */
import { inspect } from 'node:util';
import { appStateChanged } from '@frontend/app-core';
import { keychain } from '@frontend/keychain';
import { addLogSink, type LogEntry } from '@frontend/logger';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { getLocalEvents } from '@frontend/monorepo-tracking-legacy';
import {
  accountCreatedDateSelector,
  countrySelector,
  hasCredentialsInMemorySelector,
  regionSelector,
  resetAccountCreation,
  resetPersistedOnboarding,
  setAccountCreatedDate,
  setCountry,
  setCredentials,
  setRewardCode,
} from '@frontend/onboarding-accounts-mobile';
import { SESSION_SHARING_ENABLED_STORAGE_KEY } from '@frontend/security-mobile';
import { persistentStorage } from '@frontend/storage';
import {
  createGetEnrolledReferralPlanQueryOptions,
  readProfile,
  updateProfile,
} from '@frontend/zweb-internal-handlers';
import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { countryInfoOf } from '../../../../sandbox/features/meta/answers';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';
import { store } from '../../../base/store/store';

const backend = runSandbox();

const EMAIL = 'new@example.test';
const PASSWORD = 'seven-league-b00ts';

// What customers are asked at the end of it has tests of its own.
beforeAll(() => setMockedFlags({ onboardingSalesQuestions: false, onboardingWatchList: false }));
// Both resets are needed, since a sign-up keeps one part of its state in memory and another across
// launches; a leftover date would start the next test at the code step.
beforeEach(async () => {
  await backend.reset();
  store.dispatch(resetAccountCreation());
  store.dispatch(resetPersistedOnboarding());
});

let stopLogging: (() => void) | undefined;
// Runs after failed tests too, so fake timers, mocks or shared sessions can't reach the next test.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  stopLogging?.();
  persistentStorage.set(SESSION_SHARING_ENABLED_STORAGE_KEY, false);
});

/**
 * Screens further down the stack can stay mounted with the same labels, so the last match is taken
 * as the one on top.
 */
const type = async (label: string, value: string) =>
  fireEvent.change((await screen.findAllByLabelText(label)).at(-1) as HTMLElement, {
    target: { value },
  });
const press = async (text: string) =>
  fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement);
const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(() => void store.dispatch(action));

/** The buttons of the country step wait for its checks, and a press before then is lost. */
async function confirmCountry() {
  // Looks inside this step only, so a spinner on another screen doesn't hold up the wait.
  const step = within(screen.getByTestId('OnboardingCountry'));
  await waitFor(() => expect(step.queryByRole('progressbar')).toBeNull());
  await press('Continue');
}

/** As screens do, which ask only for what the app doesn't know yet. */
async function readInvitation() {
  // An answer less than 60 seconds old is returned without a request, so a change shows up only if
  // the app itself renews or drops the cached one.
  const query = createGetEnrolledReferralPlanQueryOptions({ options: { staleTime: 60_000 } });
  return (await queryClient.fetchQuery(query)).data.result;
}

/**
 * Gives an empty string when there is no mail or no six digits in it, and the test then fails at
 * the activation.
 */
const readCode = async () => /\d{6}/.exec((await backend.outbox())[0]?.text ?? '')?.[0] ?? '';

async function signUpToCode() {
  await renderRoute('AccountCreation');
  await type('E-mail', EMAIL);
  await type('Password', PASSWORD);
  await press('Continue');
  await screen.findByText('Check your e-mail');
}

/**
 * The activation code is sent without a press once it is complete, and the region filled in shows
 * that the country step is ready.
 */
async function signUpToCountryStep() {
  await signUpToCode();
  await type('Activation code', await readCode());
  await screen.findByDisplayValue('Wyoming');
}

/** All that is logged and tracked from now on, and all that is held when it is read, as one text. */
function watchForLeaks() {
  const entries: LogEntry[] = [];
  stopLogging = addLogSink((entry) => entries.push(entry));
  // Log entries pile up from the start, whereas fields, caches and storage are read at the time of
  // the call. A password that was typed and cleared again shows up only if something kept it.
  return () => {
    const fields = [...document.querySelectorAll('input')].map(({ value }) => value);
    // The state of a mutation includes the variables it was called with, so a password could
    // linger there.
    const caches = [queryClient.getQueryCache(), queryClient.getMutationCache()].map((cache) =>
      cache.getAll().map(({ state }) => state),
    );
    const held = [store.getState(), { ...localStorage }, { ...sessionStorage }, caches, fields];
    // By default `inspect` stops after 2 levels, 100 items and 10,000 characters, and a password
    // beyond that would go unnoticed.
    return inspect([entries, getLocalEvents(), held], {
      depth: 12,
      maxArrayLength: null,
      maxStringLength: null,
    });
  };
}

test('the password gets into no log, event or store, though every request with it fails once', async () => {
  const readAll = watchForLeaks();
  await backend.fault({ route: 'POST /account', status: 503, times: 1 });
  await renderRoute('AccountCreation');
  await type('E-mail', EMAIL);
  await type('Password', PASSWORD);
  await press('Continue');
  await screen.findByRole('alert');
  await press('Continue');
  await screen.findByText('Check your e-mail');
  // Only the lasting storage is checked here: the sign-in after the activation still needs the
  // password in memory.
  expect(JSON.stringify({ ...localStorage })).not.toContain(PASSWORD);

  // The activation and the sign-in fail once each, so their error paths, which log, are covered
  // before the retry succeeds.
  await backend.fault({ route: 'POST /account/activate', drop: true, times: 1 });
  await backend.fault({ route: 'POST /session', status: 503, times: 1 });
  await type('Activation code', await readCode());
  await waitFor(() => expect(readAll()).toContain('handleRegularLogin flow failed'));
  await screen.findByRole('alert');
  await press('Activate account');
  await screen.findByDisplayValue('Wyoming');
  // Proves that the gathered text covers the password field at all; without it, the next check
  // could pass on a text that holds nothing relevant.
  expect(readAll()).toContain("field: 'password'");
  expect(readAll()).not.toContain(PASSWORD);
});

test('a password that was typed again is gone while a phone without a lock asks for a passcode', async () => {
  await signUpToCode();
  // Drops the credentials from memory as a restart would, which makes the activation step ask for
  // them again.
  dispatch(resetAccountCreation());
  await screen.findByTestId('OnboardingActivationSignin');
  jest.spyOn(keychain, 'isDeviceSecure').mockResolvedValue(false);
  const readAll = watchForLeaks();
  await type('E-mail', EMAIL);
  await type('Password', PASSWORD);
  await type('Activation code', await readCode());
  await press('Activate account');
  await waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()?.name).toBe('CreatePasscode'),
  );
  expect(readAll()).not.toContain(PASSWORD);
});

test('a mistyped address can be corrected, also after the sign-up was closed', async () => {
  await signUpToCode();
  // Unmounts the app but leaves the store alone, so the next render resumes the sign-up at the
  // code step.
  cleanup();
  await renderRoute('AccountCreation');
  await screen.findByText('Check your e-mail');
  await press('Use another e-mail address');
  await screen.findByDisplayValue(EMAIL);
  await type('E-mail', 'right@example.test');
  // The address is still filled in after the step back, but the password has to be typed anew.
  await type('Password', PASSWORD);
  await press('Continue');
  await screen.findByText(/right@example\.test/);
  await type('Activation code', await readCode());
  await screen.findByDisplayValue('Wyoming');
});

test('a referral code outlasts a lost activation, and the verification has no way back here', async () => {
  store.dispatch(setRewardCode('demo-invites'));
  // The backend carries out the activation and only its answer is lost, so the app has to cope
  // with an account that is active already.
  await backend.fault({ route: 'POST /account/activate', loseAnswer: true, times: 1 });
  await signUpToCountryStep();
  await screen.findByText('Referral code applied');
  // Puts "not_enrolled" into the cache, so the later check also shows that the enrolment replaced
  // it.
  expect(await readInvitation()).toBe('not_enrolled');

  await confirmCountry();
  await press('Continue');
  await screen.findByText('Your account is created');
  expect(await backend.calls('PUT /account/profile')).toBe(1);
  expect(await readInvitation()).toMatchObject({ enrolled: {} });

  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await press('Verify my identity');
  const names = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
  // The exact list shows that AccountCreation has left the stack: going back from the verification
  // ends at the tabs.
  await waitFor(() => expect(names()).toEqual(['HomeTabs', 'Onboarding']));
});

test('whose account was activated elsewhere learns that a sign-in is left', async () => {
  await signUpToCode();
  const errors = [{ type: 'Unapproved device', msg: 'token' }];
  // Has no `times`, so it holds for both halves of the test: with the credentials in memory, and
  // with them typed again.
  await backend.fault({ route: 'POST /session', status: 400, body: { errors } });
  await type('Activation code', '000000');
  await screen.findByText(/Your account is active already/);

  dispatch(resetAccountCreation());
  await screen.findByTestId('OnboardingActivationSignin');
  await type('E-mail', EMAIL);
  await type('Password', PASSWORD);
  await type('Activation code', '000000');
  await press('Activate account');
  await screen.findByText(/Your account is active already/);
});

test('a country whose records tell little holds nobody up', async () => {
  const { provinces, country_code } = countryInfoOf('US');
  // Keeps just the provinces and the code from the full record, so whatever else the step reads is
  // undefined.
  const body = { result: { provinces, country_code } };
  await backend.fault({ route: 'GET /countries/US', status: 200, body });
  await backend.fault({ route: 'GET /basel-risk/US_WY', status: 200, body: { result: {} } });
  await signUpToCountryStep();
  await confirmCountry();
  await screen.findByText('Your account is created');
});

test.each([
  ['answers', 0],
  ['fails once', 1],
])('with shared sessions, an activation ends in a sign-in that %s', async (_, failures) => {
  jest.spyOn(keychain, 'isDeviceSecure').mockResolvedValue(true);
  persistentStorage.set(SESSION_SHARING_ENABLED_STORAGE_KEY, true);
  if (failures) await backend.fault({ route: 'POST /session', status: 503, times: failures });
  await signUpToCountryStep();
  expect(await backend.calls('POST /account/activate')).toBe(1);
  // One sign-in if it answers, two if the first gets a 503. The activation stays at one, so only
  // the part that failed is repeated.
  expect(await backend.calls('POST /session')).toBe(1 + failures);
});

test('a region without its abbreviation is left to the customer', async () => {
  // A region id alone isn't matched to a state: the country is filled in, and the region stays
  // undefined.
  const body = { result: { cc: 'US', region_id: 51 } };
  await backend.fault({ route: 'GET /meta/geo', status: 200, body });
  await renderRoute('AccountCreation', {
    customer: 'demo',
    params: { screen: 'OnboardingCountry' },
  });
  await screen.findByDisplayValue('United States');
  expect(regionSelector(store.getState())).toBeUndefined();
});

test('a country that was only looked at changes nothing about what the account needs', async () => {
  await renderRoute('VerificationRequirements', { customer: 'demo' });
  await screen.findByText('Social Security number');
  act(() => openRoute('AccountCreation', { screen: 'OnboardingCountry' }));
  await screen.findByDisplayValue('United States');
  // The requirements below follow the country chosen in the step, so the US number disappears for
  // DE; leaving the step without saving has to bring it back.
  dispatch(setCountry('DE'));
  await waitFor(() => expect(screen.queryByText('Social Security number')).toBeNull());
  act(() => navigationRef.current?.goBack());
  await screen.findByText('Social Security number');
});

test('a change of country drops the region, and the answer for the former country', async () => {
  await signUpToCountryStep();
  // Makes the answer for IR arrive after AF was chosen, the order in which a late answer could
  // overwrite the current one.
  await backend.fault({ route: 'GET /basel-risk/IR', delayMs: 300, times: 1 });
  dispatch(setCountry('IR'));
  dispatch(setCountry('AF'));
  await screen.findByText('Our services are limited where you live.');
  // Outlasts the 300 ms delay, so that the absence checked next isn't just an answer still on its
  // way.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText(/can’t offer our services/)).toBeNull();
  const state = store.getState();
  expect([countrySelector(state), regionSelector(state)]).toEqual(['AF', undefined]);
});

test('a state that was corrected is saved only once its request has arrived', async () => {
  await signUpToCountryStep();
  const readProvince = async () => (await readProfile()).data.result.province?.name;
  // Saves New York behind the app's back while the sign-up holds Wyoming, so the last check tells
  // whether the second request was really sent.
  await updateProfile({ payload: { country: 'US', province: 33 } });
  expect(await readProvince()).toBe('New York');
  // The request never arrives, so the app mustn't take the profile as saved and skip it on the
  // next press.
  await backend.fault({ route: 'PUT /account/profile', drop: true, times: 1 });
  await confirmCountry();
  await screen.findByRole('alert');
  await confirmCountry();
  await screen.findByText('Your account is created');
  expect(await readProvince()).toBe('Wyoming');
});

test('a code that cannot be confirmed is dropped, and the sign-up goes on', async () => {
  // Has the form of a path instead of a code, and must end in the notice without stopping the
  // sign-up.
  store.dispatch(setRewardCode('../../account/profile'));
  await signUpToCountryStep();
  await screen.findByText('We couldn’t confirm your code');
  await confirmCountry();
  await screen.findByText('Your account is created');
});

test('a confirmation that fails leads back to the first step, with a notice', async () => {
  await backend.fault({ route: 'POST /account/confirm', status: 503 });
  await renderRoute('AccountCreation', { params: { screen: 'OnboardingConfirmAccount' } });
  await press('Create account');
  await screen.findByText('We couldn’t create your account');
  expect(store.getState().auth.disableSessionSharing).toBe(true);
});

test('a confirmation is given up after 20 seconds', async () => {
  await renderRoute('AccountCreation', { params: { screen: 'OnboardingConfirmAccount' } });
  const button = await screen.findByText('Create account');
  // Never settles, so only the app's own time limit can end the wait. It is set once the screen is
  // there, whose own requests have to get through.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const readAll = watchForLeaks();
  // Switched on before the press, so that the time limit starts on the fake clock.
  jest.useFakeTimers();
  fireEvent.click(button);
  // One millisecond short of the limit there is no notice yet; the single millisecond after it
  // reaches 20,000 and brings it up.
  await act(() => jest.advanceTimersByTimeAsync(19_999));
  expect(screen.queryByText('We couldn’t create your account')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1));
  screen.getByText('We couldn’t create your account');
  expect(readAll()).toContain('Account confirmation request timed out');
});

// The limit is two hours, 7,200,000 ms, and still counts as fresh; one more is stale, but only a
// turn to 'active' clears it. A date in the future (-1000) and one that isn't a number are kept.
test.each([
  [7_200_000, 'active', true],
  [7_200_001, 'active', false],
  [7_200_001, 'background', true],
  [-1000, 'active', true],
  [Number.NaN, 'active', true],
])('a sign-up %d ms old, as the app turns %s, is kept: %s', (age, appState, isKept) => {
  const now = Date.now();
  // Freezes the clock, or a millisecond between the lines would push an age of 7,200,000 over the
  // limit.
  jest.spyOn(Date, 'now').mockReturnValue(now);
  store.dispatch(setCredentials({ email: EMAIL, password: PASSWORD }));
  store.dispatch(setAccountCreatedDate(now - age));
  store.dispatch(appStateChanged(appState));
  expect(hasCredentialsInMemorySelector(store.getState())).toBe(isKept);
  // The date has to go or stay together with the credentials, since it decides at which step the
  // sign-up opens.
  expect(accountCreatedDateSelector(store.getState()) !== undefined).toBe(isKept);
});
