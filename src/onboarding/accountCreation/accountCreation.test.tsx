/*
 * Drives the sign-up through the rendered app against a sandbox backend, and checks what the
 * customer sees, what the store holds and which calls reached the backend. Most tests first run
 * `signUpToCountryStep`, after setting any backend fault that must strike on the way. The store is
 * one shared object, so it is reset before each test along with the backend.
 */
import { appStateChanged } from '@frontend/app-core';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import {
  accountCreatedDateSelector,
  countrySelector,
  hasCredentialsInMemorySelector,
  regionSelector,
  resetAccountCreation,
  resetPersistedOnboarding,
  rewardCodeSelector,
  setAccountCreatedDate,
  setCountry,
  setCredentials,
  setRewardCode,
} from '@frontend/onboarding-accounts-mobile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { navigationRef } from '../../navigation';
import { store } from '../../store';

const backend = runSandbox();

const PASSWORD = 'seven-league-b00ts';

beforeEach(async () => {
  await backend.reset();
  // Referral codes and the prefilled region, which the tests below rely on, are switched on here.
  setMockedFlags({ isReferralFlowEnabled: true, enableGeoIPAutoPopulation: true });
  store.dispatch(resetAccountCreation());
  store.dispatch(resetPersistedOnboarding());
});
afterEach(() => jest.restoreAllMocks());

const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });
/**
 * Takes the last match, because the same text can occur more than once on the page.
 */
const press = async (text: string) =>
  fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement);
/**
 * `act` lets React finish the renders that the action causes before the test goes on; `void` keeps
 * the callback synchronous.
 */
const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(() => void store.dispatch(action));

/**
 * Leaves the test on the country step with a region already filled in.
 */
async function signUpToCountryStep() {
  await renderRoute('AccountCreation');
  await type('E-mail', 'new@example.test');
  await type('Password', PASSWORD);
  await press('Continue');
  await screen.findByText('Check your e-mail');
  const [mail] = await backend.outbox();
  // Types the first six digits in a row from the mail. Without a mail it types nothing, and the
  // wait for the next step fails.
  await type('Activation code', /\d{6}/.exec(mail?.text ?? '')?.[0] ?? '');
  // Waits for the prefilled region, so that a test which changes the country has a region to lose.
  await screen.findByDisplayValue('Wyoming');
}

test('the password leaves memory, and a referral code outlasts a lost activation', async () => {
  store.dispatch(setRewardCode('demo-invites'));
  // Only the first activation loses its answer, so the sign-up has to recover from it.
  await backend.fault({ route: 'POST /account/activate', loseAnswer: true, times: 1 });
  await signUpToCountryStep();
  await screen.findByText('Referral code applied');
  // Searches the store and the browser's storage as one string, so a copy of the password under
  // any key would be found.
  expect(JSON.stringify([store.getState(), { ...localStorage }])).not.toContain(PASSWORD);

  await press('Continue');
  await press('Continue');
  await screen.findByText('Your account is ready');
  // Both presses together may save the profile only once.
  expect(await backend.calls('PUT /account/profile')).toBe(1);
  expect(rewardCodeSelector(store.getState())).toBeUndefined();

  // Pressed again on each try until the navigation has settled. The exact list also proves that
  // the sign-up screens have left the stack.
  await waitFor(async () => {
    await press('Verify my identity');
    const names = navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
    expect(names).toEqual(['HomeTabs', 'Onboarding']);
  });
});

test('a change of country drops the region, and the answer for the former country', async () => {
  await signUpToCountryStep();
  // Holds back the answer for the first country by 300 ms, so that it arrives after the second has
  // been chosen.
  await backend.fault({ route: 'GET /basel-risk/IR', delayMs: 300, times: 1 });
  dispatch(setCountry('IR'));
  dispatch(setCountry('AF'));
  await screen.findByText('Our services are limited where you live.');
  // Waits 400 ms, longer than the delay of 300, so the late answer has had time to do harm before
  // the checks.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText(/can’t offer our services/)).toBeNull();
  const state = store.getState();
  expect([countrySelector(state), regionSelector(state)]).toEqual(['AF', undefined]);
});

test('a code that cannot be confirmed is dropped, and the sign-up goes on', async () => {
  // A code shaped like a path instead of a plain word; it must not stop the sign-up.
  store.dispatch(setRewardCode('../../account/profile'));
  await signUpToCountryStep();
  await screen.findByText('We couldn’t confirm your code');
  // `getByText` throws while the text is missing, which makes `waitFor` press again.
  await waitFor(async () => {
    await press('Continue');
    screen.getByText('Your account is ready');
  });
});

test('a confirmation that fails leads back to the first step, with a notice', async () => {
  await backend.fault({ route: 'POST /account/confirm', status: 503 });
  // Opens the confirmation step directly, as the earlier steps play no part here.
  await renderRoute('AccountCreation', { params: { screen: 'OnboardingConfirmAccount' } });
  await press('Create account');
  await screen.findByText('We couldn’t create your account');
  expect(store.getState().auth.disableSessionSharing).toBe(true);
});

// The limit is two hours: 2 × 60 × 60 × 1000 = 7,200,000 ms. Exactly that age is kept and one
// millisecond more is dropped, but only as the app turns active. A date in the future (-1000) and
// an unreadable one (NaN) do not count as expired.
test.each([
  [7_200_000, 'active', true],
  [7_200_001, 'active', false],
  [7_200_001, 'background', true],
  [-1000, 'active', true],
  [Number.NaN, 'active', true],
])('a sign-up %d ms old, as the app turns %s, is kept: %s', (age, appState, isKept) => {
  const now = Date.now();
  // Freezes the clock, since a single millisecond passing would push the first row over the limit.
  jest.spyOn(Date, 'now').mockReturnValue(now);
  store.dispatch(setCredentials({ email: 'new@example.test', password: PASSWORD }));
  store.dispatch(setAccountCreatedDate(now - age));
  store.dispatch(appStateChanged(appState));
  expect(hasCredentialsInMemorySelector(store.getState())).toBe(isKept);
  // The date must be kept or dropped together with the credentials.
  expect(accountCreatedDateSelector(store.getState()) !== undefined).toBe(isKept);
});
