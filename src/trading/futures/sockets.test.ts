/*
 * Runs the futures status, ticker and positions code against a sandbox venue whose sockets live in
 * memory. The tests share one `world` and the app's global stores, so each leaves behind what the
 * next one starts from. `enter` puts the venue into a situation and lets time pass, after which
 * the tests read the flags and positions that the messages led to.
 */
import { moduleManager } from '@frontend/app-core';
import { resetAccountState } from '@frontend/monorepo-auth-native-legacy';
import {
  areSocketsOff$,
  getFuturesTicker$,
  subscribeToFuturesTickerSymbol,
} from '@frontend/monorepo-websocket-legacy';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { situationsState } from '../../../sandbox/core/situations';
import { findToken, issueToken, revokeTokens } from '../../../sandbox/core/socketTokens';
import { World } from '../../../sandbox/core/world';
import { serveFutures, serveHealth } from '../../../sandbox/features/futures/socket';
import { customersState } from '../../../sandbox/seeds/customers';
import { serveSocketsInMemory } from '../../../testing/serveSocketsInMemory';
import { futuresStore$ } from '../../markets/futures/futuresStore';
import { futuresApiService } from './auth/futuresApiService';
import './auth/session';
import { futuresPositions } from '../../markets/futures/futuresPositions';
import { futuresOrdersStore$ } from './orders/futuresOrdersStore';
import { subscribeToFuturesPositions } from './positions/livePositions';
import { futuresStatus } from './status/futuresStatus';
import {
  isCashoutDisabled$,
  isPostModeOnly$,
  isTradingDegraded$,
  isTradingDisabled$,
  statusStore$,
} from './status/statusStore';

// Ticks and microtasks stay real, so promises can settle while the clock is moved by hand.
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

const world = new World();
const sockets = serveSocketsInMemory(world, { '/ws/v1': serveFutures, '/ws/health': serveHealth });
/**
 * The fallback only satisfies the types: without this customer, tokens would be issued for an
 * empty account id.
 */
const { accountId = '' } =
  customersState(world).find(({ username }) => username === 'trader') ?? {};

/** Vouches for the customer, gives sessions, and refuses whoever comes with an ended one. */
globalThis.fetch = async (_url, { headers } = {}) => {
  // Takes what follows the scheme, so "Bearer abc" gives "abc"; a request without the header gives
  // undefined.
  const [, given] = new Headers(headers).get('authorization')?.split(' ') ?? [];
  // Only a token that is given and no longer known is refused. A request without one goes on to
  // get a new session, which is how the customer comes back after `revokeTokens`.
  if (given && !findToken(world, 'futures', given)) {
    return Response.json({ error: 'Session:Session expired' }, { status: 401 });
  }
  const { token } = issueToken(world, 'futures', accountId);
  return Response.json({ result: {}, token, expires: new Date().toISOString() });
};

const enter = (situation?: string) => {
  // No situation means an empty list, which brings the venue back to normal.
  situationsState(world)['trader@vorlan.test'] = situation ? [situation] : [];
  return pass(2000);
};

beforeAll(() => {
  setZwebRequestConfig({ domain: 'http://backend' });
  moduleManager.configure({
    webSocket: {
      futures: { url: 'ws://venue/ws/v1' },
      futuresStatus: { url: 'ws://venue/ws/health' },
    },
  });
  // Comes after the addresses are configured, as switching the sockets on may open them.
  areSocketsOff$.next(false);
});

test('the health of the venue decides what may be done there', async () => {
  const read = () =>
    [isTradingDisabled$, isCashoutDisabled$, isTradingDegraded$].map((flag$) => flag$.get());
  // Before the first message the health is unknown, and that blocks nothing.
  expect([statusStore$.get().status, ...read()]).toEqual([undefined, false, false, false]);
  const end = futuresStatus.initialize();
  const seen: unknown[] = [];
  for (const name of [undefined, 'futuresDegraded', 'futuresMaintenance', 'futuresOffline']) {
    await enter(name);
    seen.push([statusStore$.get().status?.trade, ...read()]);
  }
  expect(seen).toEqual([
    ['operational', false, false, false],
    ['degraded', false, false, true],
    ['maintenance', true, false, false],
    ['offline', true, true, false],
  ]);
  // Back to normal while still subscribed, so that the store doesn't keep 'offline' for the tests
  // below.
  await enter();
  end();
  await pass(100);
  expect(sockets.current('/ws/health')?.isClosed).toBe(true);
});

test('a market without market orders takes none, whenever its ticker arrives', async () => {
  const instrument = { symbol: 'PF_XBTUSD', base: 'BTC', type: 'flexible_futures' };
  futuresOrdersStore$.activeInstrument.set(instrument);
  expect(isPostModeOnly$.get()).toBe(false);
  // Subscribed in lower case and read in upper case: both spellings must lead to the same ticker.
  subscribeToFuturesTickerSymbol('pf_xbtusd');
  await enter('futuresPostOnly');
  expect(getFuturesTicker$('PF_XBTUSD')?.price.peek()).toBeGreaterThan(0);
  // The venue is operational again since the test above, so trading is disabled here by the
  // post-only market alone.
  expect([isPostModeOnly$.get(), isTradingDisabled$.get()]).toEqual([true, true]);
  await enter();
  expect(isPostModeOnly$.get()).toBe(false);
});

test("the customer's positions follow the market, also with a new session, until another customer is there", async () => {
  subscribeToFuturesPositions();
  await pass(100);
  await futuresApiService.sso({});
  futuresStore$.isSignedIn.set(true);
  await pass(100);
  expect(futuresPositions.positions$.get().PF_XBTUSD).toMatchObject({
    type: 'buy',
    margin: 299.25,
  });

  // Ends the session on the venue's side only; the app still believes that it is signed in.
  revokeTokens(world);
  await pass(2000);
  // Emptied by hand, so that the position can only reappear if the feed delivers again under a new
  // session.
  futuresPositions.updatePositions({});
  await pass(1000);
  expect(Object.keys(futuresPositions.positions$.get())).toEqual(['PF_XBTUSD']);

  resetAccountState();
  await pass(3000);
  expect(futuresPositions.positions$.get()).toEqual({});
});
