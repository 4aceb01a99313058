/*
 * Runs the app's store against the sandbox and checks what a customer leaves behind in Redux, in
 * the query cache and in localStorage. Most tests fill these places with the demo customer's data,
 * then sign out or change the account, and search serialised copies for that data. Others check
 * what ends a session and what must not, and that answers which arrive late don't reach the next
 * customer. One `app` and one query client serve all the tests.
 */
import '../../../testing/actionLog';
import { appStateChanged, setNumberFormatSetting, setQuote } from '@frontend/app-core';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { dismissedKycFlowBanner, getDocuments } from '@frontend/onboarding-mobile';
import { setStepUpToken, useStepUpToken } from '@frontend/security-mobile';
import {
  createReadSettingsQueryOptions,
  geoDataCacheKeys,
  getAssetInfoCacheKeys,
  getUserAssetInfoCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { MutationObserver, QueryObserver } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import { runStore } from '../../../testing/runStore';
import { signIn } from '../../../testing/signIn';
import { setEligibleRewardsPlans } from '../../joining/rewards/rewardsSlice';
import { setPortfolioChartType } from '../../tabs/portfolio/balanceSlice';
import { setNewCardName } from '../../trading/trade/payment/creditCardActions';
import { setPtlLastUsedPaymentMethod } from '../../trading/trade/ptlSlice';
import { loadAccountData } from '../appLoading/appLoadingSlice';
import { hasLostSession } from '../appLoading/lostSession';
import { getAccountHolds } from '../appLoading/securityActions';
import { createAuthenticatedZwebQueryObservable } from '../observables/gatedQueries';
import {
  addFavourite,
  favoritesSelector,
  setFavourites,
  setIsSwitchingAccount,
} from '../preferences/preferencesSlice';
import { queryClient } from '../queryClient';

const app = runStore();

/** The demo customer's address, account number, hash and device. */
const DEMO_TRACES = /demo@|DEMO N84G|hash-demo|device-demo/;

/** Kept long enough to be stored on the device. */
const settings = createReadSettingsQueryOptions({ options: { gcTime: Number.POSITIVE_INFINITY } });

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
/**
 * Each entry is a pair of query key and data, so a trace is found in either.
 */
const readCache = () => JSON.stringify(queryClient.getQueriesData({}));
/**
 * Stored entries are own properties of `localStorage`, so the spread puts both their names and
 * their values into the text.
 */
const readStorage = () => JSON.stringify({ ...localStorage });

/**
 * Returns only once the customer's data is in the stored copy of the queries. Without that wait, a
 * later check could pass just because nothing had been written yet.
 */
async function signInAndFillDevice(): Promise<void> {
  await app.signIn();
  // A stale time of zero makes this ask the backend even if the sign-in has already filled the
  // cache.
  await queryClient.fetchQuery({ ...settings, staleTime: 0 });
  await app.until(() =>
    Object.entries(localStorage).some(
      ([key, value]) => key.includes('query/') && DEMO_TRACES.test(value),
    ),
  );
}

/**
 * Searches memory at once but storage only after a pause, so a stored copy that is written late is
 * searched as well.
 */
async function expectNoTrace(): Promise<void> {
  expect(readCache()).not.toMatch(DEMO_TRACES);
  expect(JSON.stringify(app.getState())).not.toMatch(DEMO_TRACES);
  // Both stored copies are written a moment after a change.
  await wait(1200);
  expect(readStorage()).not.toMatch(DEMO_TRACES);
}

test('a sign-out returns every slice to where it was before the sign-in', async () => {
  // These belong to the device or to the launch.
  const readSlices = () => {
    const { accountCreation, appLoading, ...slices } = app.getState();
    return slices;
  };
  const before = readSlices();
  await app.signIn();
  // These change slices of several features, so one that fails to go back at the sign-out shows up
  // in the comparison.
  for (const action of [
    addFavourite({ asset: 'BTC', asset_class: 'currency' }),
    { type: 'MESSAGING/DISMISSED', payload: { id: 'notice', durationMs: -1, now: 0 } },
    dismissedKycFlowBanner('tax-number'),
    getAccountHolds('withdrawals'),
    getDocuments(),
    setEligibleRewardsPlans([
      {
        name: 'plan',
        code: 'abc',
        eligible_regions: [],
        conditions: [],
        reward_per_user: 'nothing',
      },
    ]),
    setNewCardName({ name: 'D. Emo' }),
    setNumberFormatSetting('de-DE'),
    setPortfolioChartType('pnl'),
    setPtlLastUsedPaymentMethod({ type: 'creditCard', id: 'card' }),
    setQuote('CHF'),
  ]) {
    app.dispatch(action);
  }
  await app.settle();
  await app.signOut();
  expect(readSlices()).toEqual(before);
});

test('a sign-out leaves nothing of the customer, and keeps what is public', async () => {
  await signInAndFillDevice();
  // The first two keys stand for public data and have to survive; the third is the customer's own
  // and has to go. All three get the same value, so only the key can make the difference.
  const keys = [getAssetInfoCacheKeys(), geoDataCacheKeys(), getUserAssetInfoCacheKeys()];
  for (const key of keys) queryClient.setQueryData(key, 'cached');
  await app.signOut();
  await expectNoTrace();
  expect(document.cookie).toBe('');
  expect(keys.map((key) => queryClient.getQueryData(key))).toEqual(['cached', 'cached', undefined]);
});

test('a watchlist waits for its customer’s next sign-in, and nobody else sees it', async () => {
  const watchlist = ['ADA', 'BTC'].map((asset) => ({ asset, asset_class: 'currency' }));
  await app.signIn();
  app.dispatch(setFavourites(watchlist));
  await app.signOut();
  // Another customer on the same device, between the two sign-ins of the first, shows that the
  // kept list is bound to its customer.
  await app.signIn('empty@vorlan.test');
  expect(favoritesSelector(app.getState())).toEqual([]);
  await app.signOut();
  await app.signIn();
  expect(favoritesSelector(app.getState())).toEqual(watchlist);
});

test('a session that ended while the app slept is left on the return', async () => {
  await signInAndFillDevice();
  setStepUpToken('proof');
  app.dispatch(appStateChanged('background'));
  // Set while the app is in the background, so it can learn of the lost session only when it is
  // active again.
  await app.sandbox.fault({ route: 'sessions' });
  app.dispatch(appStateChanged('active'));
  await app.until(signedOutSelector);
  expect(hasLostSession.get()).toBe(true);
  // The token's text is not among the traces that `expectNoTrace` searches for, so it needs a
  // check of its own.
  expect(renderHook(useStepUpToken).result.current.stepUpToken).toBeNull();
  await expectNoTrace();
});

test('a failing backend signs nobody out', async () => {
  await app.signIn();
  // One route answers 401 a single time while the session itself is still good, which must not
  // pass for the end of that session.
  await app.sandbox.fault({ route: 'GET /account/settings', status: 401, times: 1 });
  app.dispatch(loadAccountData(false, true));
  // Nothing announces that a sign-out has not happened, so the test gives a wrong one time to
  // show.
  await wait(300);
  expect(signedOutSelector(app.getState())).toBe(false);
});

test('answers that come after the next sign-in bring nothing back', async () => {
  await app.signIn();
  // The backend has answered for the first customer; the answers are still on their way.
  const { fetch } = globalThis;
  // The resolver is taken out of the promise, so that the test decides when the held answers
  // arrive.
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  let held = 0;
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    // The request goes out at once and is answered for whoever is signed in now; only handing over
    // the response is delayed. `fetch` is the function from before the spy, so this doesn't call
    // itself.
    const response = await fetch(url, init);
    if (!/account\/(settings|profile)|devices/.test(String(url))) return response;
    held += 1;
    return delivery.then(() => response);
  });
  app.dispatch(loadAccountData(false, true));
  // Besides queries, a mutation may end late and write to the cache from its callback. This one
  // would write the first customer's address, which the search for traces finds.
  void new MutationObserver(queryClient, {
    mutationFn: () => delivery,
    onSuccess: () => queryClient.setQueryData(['saved'], 'demo@vorlan.test'),
  }).mutate();
  // The sign-out may start only when all three answers have been given for the first customer.
  // From then on the real `fetch` is back, so the second sign-in isn't held up.
  await app.until(() => held === 3);
  spy.mockRestore();

  await app.signOut();
  await app.signIn('empty@vorlan.test');
  deliver();
  // Late answers need a moment to pass through their handlers; a check right after the delivery
  // would prove little.
  await wait(50);
  await expectNoTrace();
  // An empty store would also be free of traces, so this makes sure that the second customer's own
  // settings are there.
  expect(accountSettingsSelector(app.getState())?.email).toBe('empty@vorlan.test');
});

test('a change of account keeps the cache until the other account is in', async () => {
  await signInAndFillDevice();
  app.dispatch(setIsSwitchingAccount(true));
  await app.signOut();
  expect(readCache()).toMatch(DEMO_TRACES);
  await signIn('empty@vorlan.test');
  await expectNoTrace();
});

test('a change of account that is given up is a sign-out', async () => {
  await signInAndFillDevice();
  app.dispatch(setIsSwitchingAccount(true));
  await app.signOut();
  // The sign-out is already over at this point, so taking back the flag has to be enough to clear
  // what was kept for the change.
  app.dispatch(setIsSwitchingAccount(false));
  await expectNoTrace();
});

test('what follows a query outside screens loses its answer and gets the next one', async () => {
  await app.signIn();
  // This one follows a query that needs a session. The observer after it reads plain content,
  // which has to be there even while nobody is signed in.
  const gated$ = createAuthenticatedZwebQueryObservable(settings);
  const content = new QueryObserver(queryClient, {
    queryKey: ['cms'],
    queryFn: async () => 'text',
  });
  const subscriptions = [gated$.subscribe(() => {}), content.subscribe(() => {})];
  await app.until(() => gated$.get().data?.email === 'demo@vorlan.test');

  await app.signOut();
  expect(gated$.get().data).toBeUndefined();
  await app.until(() => content.getCurrentResult().data === 'text');
  await app.signIn('empty@vorlan.test');
  // Nothing subscribes anew here: the same observable has to move on to the next customer by
  // itself.
  await app.until(() => gated$.get().data?.email === 'empty@vorlan.test');
  for (const end of subscriptions) end();
});
