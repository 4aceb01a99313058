/*
 * Runs the account loading in a started store, with faults set on the backend where a test needs
 * them. Where loads are compared, takeLoads gathers the types of the dispatched actions, and their
 * order counts. The other cases wait until the state or the storage shows the result.
 */
import '../../../testing/actionLog';
import { setQuote } from '@frontend/app-core';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import {
  accountProfileLoadedSelector,
  accountSettingsLoadedSelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  profileUpdateSubmitted,
  setHasSentVerificationStatus,
} from '@frontend/onboarding-accounts-mobile';
import { ephemeralStorage } from '@frontend/storage';
import { getDepositMethodsCacheKeys } from '@frontend/zweb-internal-handlers';
import { runStore } from '../../../testing/runStore';
import { signIn } from '../../../testing/signIn';
import { queryClient } from '../queryClient';
import { hasAppDataLoadedSelector, loadAccountData } from './appLoadingSlice';

const app = runStore();

/**
 * Matches the three USER_ACCOUNT loads by their common start, but not
 * APP_LOADING/LOAD_ACCOUNT_DATA, which only sets them off.
 */
const LOADS = /USER_ACCOUNT\/LOAD_ACCOUNT|GET_APPROVED_DEVICES/;
/**
 * In the order in which getMissingLoads collects them, the devices right after the profile.
 */
const EVERYTHING = [
  'USER_ACCOUNT/LOAD_ACCOUNT_SETTINGS',
  'USER_ACCOUNT/LOAD_ACCOUNT_PREFERENCES',
  'USER_ACCOUNT/LOAD_ACCOUNT_PROFILE',
  'SECURITY/GET_APPROVED_DEVICES',
];

async function takeLoads(): Promise<string[]> {
  // The loads follow an asynchronous session lookup, so straight after a dispatch there may be
  // nothing to take yet.
  await new Promise((resolve) => setTimeout(resolve, 20));
  await app.settle();
  return app.takeActions(LOADS).map(({ type }) => type);
}

test('a sign-in loads the account once, with its verification and what it may trade', async () => {
  await signIn();
  expect(await takeLoads()).toEqual(EVERYTHING);
  expect(app.getState()).toMatchObject({
    security: { currentDeviceId: 'device-demo' },
    onboarding: { kycFlow: { flowsLoaded: true } },
    ptl: { assets: expect.any(Array) },
  });
});

// The first two ages lie on either side of the limit of 60_000 ms, which itself counts as stale.
// The third has an age of 0, so only the force flag can cause its loads.
test.each([
  ['fresh data is left alone', 59_999, false, []],
  ['data a minute old is loaded again', 60_000, false, EVERYTHING],
  ['a forced load asks for everything', 0, true, EVERYTHING],
])('%s', async (_name, ageMs, force, loads) => {
  await app.signIn();
  const depositMethods = getDepositMethodsCacheKeys({ query: { asset: 'USD' } });
  queryClient.setQueryData(depositMethods, []);
  const now = jest.spyOn(Date, 'now');
  now.mockReturnValue(app.getState().userAccount.lastAccountFetch + ageMs);
  app.dispatch(loadAccountData(false, force));
  expect(await takeLoads()).toEqual(loads);
  // The effect invalidates the key without a query, and this entry has one, so the shorter key
  // must reach it too. It happens just when everything is loaded.
  expect(queryClient.getQueryState(depositMethods)?.isInvalidated).toBe(loads.length > 0);
  expect(app.getState().accountCreation.persistedOnboarding.hasSentVerificationStatus).toBe(true);
});

test('only what failed is asked for again, after a pause', async () => {
  await app.sandbox.fault({ route: 'GET /account/settings', status: 500, times: 1 });
  await signIn();
  expect(await takeLoads()).toEqual(EVERYTHING);
  await app.until(hasAppDataLoadedSelector);
  // Preferences and profile arrived the first time and are still fresh, so the settings are the
  // only load left. The sign-in set the count to 0 and one retry made it 1.
  expect(await takeLoads()).toEqual(['USER_ACCOUNT/LOAD_ACCOUNT_SETTINGS']);
  expect(app.getState().appLoading.accountDataRetryCount).toBe(1);
});

test('a load that fails only after the next check is asked for again', async () => {
  await app.sandbox.fault({ route: 'GET /preferences', status: 500, delayMs: 1000, times: 1 });
  await signIn();
  await app.until(
    (state) => accountSettingsLoadedSelector(state) && accountProfileLoadedSelector(state),
  );
  // So that the check has nothing else to do.
  app.dispatch(setHasSentVerificationStatus());
  // The preferences are still on their way, so this check finds nothing to ask for. It replaces
  // the earlier wait and therefore has to schedule another check itself, or their later failure
  // would go unnoticed.
  app.dispatch(loadAccountData());
  await app.until(hasAppDataLoadedSelector);
});

test('nothing is loaded without a stored session', async () => {
  await app.signIn();
  jest.spyOn(sessionService, 'hasSession').mockResolvedValue(false);
  // Even a forced load stops at the session lookup.
  app.dispatch(loadAccountData(false, true));
  expect(await takeLoads()).toEqual([]);
});

test('the choice of a country loads the account anew and sets the first favourites', async () => {
  // Signed out, the effect drops the action, so no favourites are set.
  app.dispatch(profileUpdateSubmitted());
  expect(app.getState().app.favourites).toEqual([]);
  await app.signIn();
  app.dispatch(profileUpdateSubmitted());
  // The data has just been loaded and is fresh; the full set comes from the force flag.
  expect(await takeLoads()).toEqual(EVERYTHING);
  expect(app.getState().app.favourites).not.toEqual([]);
});

test('a new cache version drops the stored answers and keeps the session', async () => {
  await app.signIn();
  // With an endless gcTime the entry can't expire by itself, so its absence later shows that it
  // was dropped.
  await queryClient.fetchQuery({ queryKey: ['old'], queryFn: () => 1, gcTime: Infinity });
  ephemeralStorage.set('copy', 'old');
  setMockedFlags({ cacheVersion: 2 });
  app.dispatch(setQuote('EUR'));
  await app.until(() => !ephemeralStorage.contains('copy'));
  expect(queryClient.getQueryData(['old'])).toBeUndefined();
  await app.until(() => Object.keys(localStorage).some((key) => key.endsWith('meta')));
});
