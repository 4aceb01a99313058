/*
 * Runs the futures code against a sandbox server and checks how sessions, positions, balances,
 * worth and fees behave when customers change or answers are late or lost. The tests sign in
 * through the shared store, wait until futures are ready, then set faults or situations in the
 * sandbox and read the futures stores. Those stores live at module level, so what one customer
 * leaves in them would be seen by the next.
 */
import { randomUUID } from 'node:crypto';
import { FUTURES_URL, setQuote } from '@frontend/app-core';
import { sendFuturesConsumerOrderGroup } from '@frontend/futures-handlers';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { instrumentsStore$, perpsRankedSelector$ } from '@frontend/monorepo-websocket-legacy';
import { getAssetsRates, selectResult } from '@frontend/zweb-internal-handlers';
import { renderHook, waitFor } from '@testing-library/react';
import { runStore } from '../../../testing/runStore';
import { futuresBalancesStore$, setOverview } from '../../markets/futures/futuresBalancesStore';
import { futuresPositions } from '../../markets/futures/futuresPositions';
import { futuresStore$, hasFuturesSessionEnded$ } from '../../markets/futures/futuresStore';
import { useFuturesValue } from '../../markets/futures/futuresValue';
import { readFuturesToken } from './auth/futuresApiService';
import { futuresAuthService } from './auth/futuresAuthService';
import { renewFuturesSession } from './auth/session';
import { fetchFuturesBalances } from './balances/fetchFuturesBalances';
import { useGetFuturesFeeEstimate } from './fees/useFuturesFee';
import { loadFuturesPositions } from './positions/loadFuturesPositions';

const { dispatch, sandbox, signIn, signOut, until } = runStore();

/**
 * Readiness says nothing about an account: a customer who has yet to accept the terms gets ready
 * too, with isSignedIn still false.
 */
const untilReady = () => waitFor(() => expect(futuresStore$.isReady.peek()).toBe(true));

/** A customer whom the app knows as a futures customer, with a long position in bitcoin. */
async function openPosition() {
  // The order of the steps matters: accepting the terms opens the account and its session, and the
  // order below is sent with that session.
  await signIn();
  await untilReady();
  await futuresAuthService.acceptTermsAndConditions();
  // The stop is on the sell side, opposite to the buy of the parent order, so it closes the long
  // position rather than adding to it.
  const symbol = 'PF_XBTUSD';
  await sendFuturesConsumerOrderGroup({
    body: {
      parentOrder: { cliOrdId: randomUUID(), side: 'buy', leverage: 5, margin: '100', symbol },
      members: [{ orderType: 'stop', side: 'sell', stopPrice: 64_000, symbol }],
    },
  });
  // Both stores are filled before this returns, so a test can read positions and balances at once
  // without waiting.
  await Promise.all([loadFuturesPositions(), fetchFuturesBalances()]);
}

/** Of the session of now, whichever the app has later. */
function watchSession() {
  // The token is read here and not in the function returned. After a sign-out or a renewal the app
  // no longer holds it, and the question to the server has to be about the old session.
  const headers = { Authorization: `Bearer ${readFuturesToken()}` };
  return async (): Promise<boolean> => {
    const answer = await fetch(`${FUTURES_URL}/api/auth/v1/isloggedin`, { headers });
    return (await answer.json()).isLoggedIn;
  };
}

test('a new customer is ready without an account, and opens one by accepting the terms', async () => {
  await signIn();
  await untilReady();
  expect(futuresStore$.isSignedIn.peek()).toBe(false);
  // The ranked contracts are there before any account exists, so a visitor to futures has
  // something to look at.
  expect(perpsRankedSelector$.get()[0]).toEqual({ ticker: 'PF_XBTUSD', asset: 'BTC' });

  await futuresAuthService.acceptTermsAndConditions();
  expect(futuresStore$.peek()).toMatchObject({
    isSignedIn: true,
    accountDetails: { isConsumer: true, hasAcceptedTerms: true },
    loading: { acceptingTerms: false },
  });
});

test('an order that needs a session while the app opens one shares it', async () => {
  await openPosition();
  await futuresAuthService.signOut();
  const route = 'POST /api/auth/v1/account/activate-vorlan-transfers';
  // The delay of one second, for one request, keeps the first opening of the session under way
  // while initialize asks for one too.
  await sandbox.fault({ route, delayMs: 1000, times: 1 });
  const onError = jest.fn();
  await Promise.all([
    futuresAuthService.acceptTermsAndConditions(onError),
    futuresAuthService.initialize(),
  ]);
  // Had the two calls got in each other's way, accepting the terms would have reported an error
  // here or left the customer signed out.
  expect(onError).not.toHaveBeenCalled();
  expect(futuresStore$.isSignedIn.peek()).toBe(true);
});

test('nothing of the former customer is left for the next one', async () => {
  await openPosition();
  expect(futuresPositions.heldAssetsWithPositions$.get()).toEqual(['BTC']);
  // With two digits, toBeCloseTo accepts a difference of less than 0.005.
  expect(futuresBalancesStore$.overview.peek()?.usedMargin).toBeCloseTo(99.75, 2);

  const isLoggedIn = watchSession();
  // The real fetch is kept before the spy takes its place; otherwise the mock would call itself
  // without end.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const answer = await send(url, init);
    // The positions are fetched while the customer is signed in, but their answer is held back
    // until the store says signed out. That makes it arrive late without relying on timing.
    if (String(url).endsWith('/openpositions')) await until(signedOutSelector);
    return answer;
  });
  // The catch is attached at once, so the rejection that comes during signOut is handled. It also
  // turns it into a value that can be told from a successful load.
  const late = loadFuturesPositions().catch(() => 'dropped');
  await signOut();
  expect(await late).toBe('dropped');
  jest.restoreAllMocks();
  expect(readFuturesToken()).toBeUndefined();
  await waitFor(async () => expect(await isLoggedIn()).toBe(false));
  await signIn('empty@vorlan.test');
  await untilReady();
  expect(futuresPositions.heldAssetsWithPositions$.get()).toEqual([]);
  expect(futuresBalancesStore$.overview.peek()).toBeUndefined();

  // The first customer comes back, and the test loads nothing itself: the position has to return
  // through the app's own start.
  await signOut();
  await signIn();
  await waitFor(() => expect(futuresPositions.heldAssetsWithPositions$.get()).toEqual(['BTC']));
});

test('an ended session is renewed once, and then given up', async () => {
  await openPosition();
  // The load below has to succeed in spite of this fault and leave the customer signed in.
  await sandbox.fault({ route: 'tokens', drop: true });
  await loadFuturesPositions();
  expect(futuresStore$.isSignedIn.peek()).toBe(true);

  // Taken before the renewal, so it asks about the session that is being replaced. Once that one
  // is no longer logged in, the renewal has left no second session open.
  const isLoggedIn = watchSession();
  expect(await renewFuturesSession()).toBe(true);
  await waitFor(async () => expect(await isLoggedIn()).toBe(false));

  // Ahead of its end, one that can't be renewed goes on.
  await sandbox.fault({ route: 'GET /session/futures', status: 503, times: 2 });
  expect(await renewFuturesSession()).toBe(false);
  expect(futuresStore$.isSignedIn.peek()).toBe(true);

  // Now the server itself declares the session ended. Unlike the failed renewal above, this signs
  // the customer out of futures and raises the ended mark.
  await sandbox.situations({ 'demo@vorlan.test': ['futuresSessionEnded'] });
  await expect(loadFuturesPositions()).rejects.toThrow('Session:Session expired');
  expect([futuresStore$.isSignedIn.peek(), hasFuturesSessionEnded$.get()]).toEqual([false, true]);

  await sandbox.situations({ 'demo@vorlan.test': [] });
  // The promise is kept instead of awaited, to look at the state in between: the ended mark stays
  // up while the app connects and falls only when the connection stands.
  const connection = futuresAuthService.initialize();
  expect(hasFuturesSessionEnded$.get()).toBe(true);
  await connection;
  expect([futuresStore$.isSignedIn.peek(), hasFuturesSessionEnded$.get()]).toEqual([true, false]);
});

test('a start that was cut off twice is soon made again', async () => {
  await sandbox.fault({ route: 'GET /session/futures', drop: true, times: 2 });
  await signIn('trader@vorlan.test');
  await waitFor(() => expect(hasFuturesSessionEnded$.get()).toBe(true));
  const isSignedIn = () => expect(futuresStore$.isSignedIn.peek()).toBe(true);
  // Nothing is called between the failure and this wait, so the app has to try again by itself.
  // The wait allows 40 seconds because the new attempt may come after a pause.
  await waitFor(isSignedIn, { timeout: 40_000 });
});

test('a restricted customer is told so, and is neither signed in nor out', async () => {
  await signIn();
  await untilReady();
  // Set only after the customer is ready, so the restriction is met when the terms are accepted
  // and not at the start.
  await sandbox.situations({ 'demo@vorlan.test': ['futuresRestricted'] });
  const onError = jest.fn();
  await futuresAuthService.acceptTermsAndConditions(onError);
  // Comparing the whole list of calls also proves that the error is reported once and with a
  // single argument.
  expect(onError.mock.calls).toEqual([['FUTURES_RESTRICTED_ERROR']]);
  expect(futuresStore$.peek()).toMatchObject({
    isSignedIn: false,
    errors: { tos: 'FUTURES_RESTRICTED_ERROR' },
  });
});

test('what lies at the venue is worth nothing known in euros until there is a rate', async () => {
  await sandbox.fault({ route: 'GET /markets/assets/rates', delayMs: 3000, times: 1 });
  await signIn('dutch@vorlan.test');
  await untilReady();
  // The overview is written straight into the store, so the worth depends on the delayed rate and
  // not on a position.
  setOverview({ portfolioValue: 100, usedMargin: 100, profitAndLoss: 0, unrealizedFunding: 0 });
  const { result } = renderHook(useFuturesValue);
  expect(result.current).toBeUndefined();
  // With zero digits a difference below 0.5 passes, so 100 dollars may be worth between 91.7 and
  // 92.7 euros.
  await waitFor(() => expect(Number(result.current)).toBeCloseTo(92.2, 0));
});

test('what lies at the venue follows the currency that its customer chooses', async () => {
  await signIn();
  await untilReady();
  setOverview({ portfolioValue: 100, usedMargin: 100, profitAndLoss: 0, unrealizedFunding: 0 });
  const { result } = renderHook(useFuturesValue);
  // USD stands at both ends to show that the worth also finds its way back from another currency.
  for (const currency of ['USD', 'EUR', 'MXN', 'JPY', 'USD']) {
    dispatch(setQuote(currency));
    const [rate] = selectResult(
      await getAssetsRates({
        query: { base: [{ name: 'USD' }], quote: [{ name: currency }] },
      }),
    );
    const worth = 100 * Number(rate?.rate);
    // The ratio is compared instead of the amount, which gives each currency the same tolerance of
    // half a percent: 0.46 for a worth of 92, but 75 for one of 15,000.
    await waitFor(() => expect(Number(result.current) / worth).toBeCloseTo(1, 2));
  }
});

test('the fee of an order comes by itself after a lost answer', async () => {
  await signIn();
  await untilReady();
  // The fee needs both answers, the schedules and the traded volumes, so each is lost once.
  for (const route of ['fee-schedules', 'fee-schedules/volumes']) {
    await sandbox.fault({ route: `GET /derivatives/api/v4/${route}`, drop: true, times: 1 });
  }
  const [instrument] = instrumentsStore$.instruments.peek();
  const { result } = renderHook(() => useGetFuturesFeeEstimate({ amount: 1000, instrument }));
  // Until the answers are there the fee is marked as unknown, and the hook then has to recover
  // without a new render or call from the test.
  expect(result.current.isUnknown).toBe(true);
  await waitFor(() => expect(result.current.feeEstimate).toBeGreaterThan(0));
});
