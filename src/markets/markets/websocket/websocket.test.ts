/*
 * Runs the websocket effects in a real store against sockets served in memory and a stubbed
 * `fetch` that answers for prices and tokens. Fake timers move everything on. The tests share one
 * store, query client and world, so `afterEach` ends subscriptions and signs out, and a test that
 * changes the prices or their delay sets them back. Each test disturbs something, such as the
 * connection, the tokens or the app state, and then reads the stores, the actions or the messages
 * sent.
 */
import '@frontend/monorepo-auth-native-legacy/module';
import '@frontend/monorepo-user-account-legacy/module';
import '@frontend/monorepo-websocket-legacy/module';
import {
  appStateChanged,
  createAppSharedReducer,
  createStore,
  moduleManager,
} from '@frontend/app-core';
import { setAuthenticated, setCsrfAuthToken } from '@frontend/monorepo-auth-native-legacy';
import {
  type SpotV2Ticker,
  spotV2MarketDataWebsocketToken$,
  spotV2TradeWebsocketToken$,
  spotV2WebsocketClient,
  subscribeToTickerSymbol,
  tickersStore$,
  unsubscribeFromTickerSymbol,
  validWebSocketAuthTokenSelector,
  WEBSOCKET_BUFFER_TIME,
} from '@frontend/monorepo-websocket-legacy';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient } from '@tanstack/react-query';
import { announceBalances, announcements } from '../../../../sandbox/core/announcements';
import { issueToken, revokeTokens } from '../../../../sandbox/core/socketTokens';
import { systemStatus } from '../../../../sandbox/core/systemStatus';
import { unkindState } from '../../../../sandbox/core/unkind';
import { World } from '../../../../sandbox/core/world';
import { serveSocketsInMemory } from '../../../../testing/serveSocketsInMemory';
import { setSystemStatus } from '../../../base/preferences/preferencesSlice';
import { areAllPricesFailing$, retryAllPrices$ } from '../prices/allPricesRead';
import { subscribeTradesFeed, unsubscribeTradesFeed, updateTrades } from '../tradesFeed';
import { websocketEffects } from '.';

// Time stands still unless a test moves it. `nextTick` and microtasks stay real, so that promises
// can settle between timers.
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

const world = new World();
const sockets = serveSocketsInMemory(world);
const queryClient = new QueryClient();
const invalidate = jest.spyOn(queryClient, 'invalidateQueries');
const dispatched: { type: string }[] = [];
let store: ReturnType<typeof createStore>['store'];
/**
 * Whose tokens the stub issues; `signIn` sets it before the store learns of the login.
 */
let customer = '';
let givesTokens = true;
let givesPrices = true;
let lastPrice = '2';
let pricesTakeMs = 0;

/**
 * Keyed by the last part of the URL's path. An answer of false, or a path not listed here, becomes
 * a status 500.
 */
const ANSWERS: Record<string, () => unknown> = {
  // The entry has no `change_pct_24`, on which the test of the day's change relies.
  tickers: () =>
    givesPrices && {
      data: { 'BTC/USD': { bid: '1', last: lastPrice, high: 3, low: 1, volume: '9' } },
    },
  'trade-websocket': () => givesTokens && issueToken(world, 'trade', customer),
  token: () => givesTokens && issueToken(world, 'marketData', customer),
};

globalThis.fetch = async (url) => {
  // Delays the price list alone. The answer is made after the wait, so it holds `lastPrice` as of
  // its arrival.
  if (String(url).includes('tickers'))
    await new Promise((resolve) => setTimeout(resolve, pricesTakeMs));
  const result = ANSWERS[new URL(String(url)).pathname.split('/').at(-1) ?? '']?.();
  return Response.json({ result, errors: [] }, { status: result ? 200 : 500 });
};

beforeAll(async () => {
  setZwebRequestConfig({ domain: 'http://backend', getCsrfAuthToken: () => 'csrf' });
  moduleManager.defineModule('appShared', () => ({
    reducers: { appShared: createAppSharedReducer() },
    effects: websocketEffects,
  }));
  moduleManager.configure({
    app: { queryClient },
    webSocket: { v2: { public: { url: 'ws://public' }, private: { url: 'ws://private' } } },
  });
  ({ store } = createStore({
    middleware: [
      () => (next) => (action) => {
        // Recorded here because the actions that the effects emit pass through the middleware too.
        dispatched.push(action as { type: string });
        return next(action);
      },
    ],
  }));
  // Gives the first price list time to arrive, which the first test expects to find.
  await pass(1000);
});

/**
 * Clean-up steps of the running test. They run in `afterEach`, so also after a failed expectation,
 * and `splice` empties the list so that none runs twice.
 */
const endings: (() => void)[] = [];

afterEach(async () => {
  for (const end of endings.splice(0)) end();
  givesTokens = true;
  store.dispatch(setAuthenticated(false));
  await pass(5000);
});

async function signIn(accountId = 'first') {
  customer = accountId;
  store.dispatch(setAuthenticated(true));
  store.dispatch(setCsrfAuthToken('csrf'));
  // Leaves time for the tokens and the private connection. Invalidations up to then are wiped, so
  // that a test counts only what follows.
  await pass(4000);
  invalidate.mockClear();
}

/** Follows some markets; the function tells which of them get news. */
async function follow(symbols: string[], apartMs = 0) {
  const received: SpotV2Ticker[] = [];
  for (const symbol of symbols) {
    const subscription = spotV2WebsocketClient
      .ticker({ symbol: [symbol] })
      .subscribe((batch) => received.push(...batch.flatMap(({ data }) => data)));
    endings.push(() => subscription.unsubscribe());
    await pass(apartMs);
  }
  // Lets 300 ms pass for messages still under way, then collects for 2.5 seconds. It can be called
  // again after each disturbance.
  return async () => {
    await pass(300);
    received.length = 0;
    await pass(2500);
    return [...new Set(received.map(({ symbol }) => symbol))].sort();
  };
}

const BOTH = ['BTC/USD', 'ETH/USD'];

/**
 * `Object` turns a missing connection or message into an empty object, so that reading a field
 * gives undefined instead of throwing.
 */
const lastPublicParams = () => Object(sockets.current('public')?.sent.at(-1)?.params);

/**
 * Clears the spy first, so calls counted before are lost. Half a second must be enough for the
 * announcement to get from the socket to the query client.
 */
async function isToldOfChange(accountId: string) {
  invalidate.mockClear();
  announceBalances(world, accountId);
  await pass(500);
  return invalidate.mock.calls.length > 0;
}

test('prices are seeded, come live, and outlast a lost connection and a sleep', async () => {
  expect(tickersStore$.peek()).toMatchObject({
    tickersUpdated: true,
    tickers: { 'BTC/USD': { symbol: 'BTC/USD', last: 2, high: 3, ask: 0 } },
  });
  // The unknown market stands between two known ones and must not keep them from their news.
  const live = await follow(['BTC/USD', 'NOBODY/USD', 'ETH/USD']);
  expect(await live()).toEqual(BOTH);

  sockets.cut();
  expect(await live()).toEqual(BOTH);

  store.dispatch(appStateChanged('background'));
  expect(await live()).toEqual([]);
  expect(tickersStore$.tickersUpdated.peek()).toBe(false);
  store.dispatch(appStateChanged('active'));
  expect(await live()).toEqual(BOTH);
});

test('a market stays live when the list is left that it was first asked for with', async () => {
  await follow(BOTH);
  await pass(1000);
  // Taken out of `endings` so that the test chooses when each subscription ends: BTC/USD stops, is
  // asked for again while ETH/USD runs on, and must outlast the end of ETH/USD.
  const [endFirst, endOther] = endings.splice(0);
  endFirst?.();
  const live = await follow(['BTC/USD'], 1000);
  endOther?.();
  await pass(2000);
  expect(await live()).toEqual(['BTC/USD']);
});

test('a backend that only says "error", and not of what, still tells what it knows', async () => {
  unkindState(world).isOn = true;
  endings.push(() => {
    unkindState(world).isOn = false;
  });
  const known = ['SOL/USD', 'ADA/USD'];
  await follow(known);
  await pass(1000);
  // One request names both markets, though they were subscribed to one by one.
  expect(lastPublicParams().symbol).toEqual(known);
  const live = await follow(['BTC/USD', 'NOBODY/USD', 'ETH/USD', 'NOTHING/USD']);
  expect(await live()).toEqual(BOTH);
  await signIn();
  // Revoked before the cut, so that the connection has to be made anew while the token held is
  // already refused.
  revokeTokens(world);
  const connection = sockets.current('private');
  sockets.cut();
  await pass(10_000);
  expect(await live()).toEqual(BOTH);
  expect(await isToldOfChange('first')).toBe(true);
  expect(sockets.current('private')).not.toBe(connection);
});

test('what the socket of a market on show tells of its day outlasts a list of all prices that doesn’t, and a short sleep', async () => {
  const readChange = () => tickersStore$.tickers.peek()['BTC/USD']?.change_pct;
  subscribeToTickerSymbol('BTC/USD');
  await pass(WEBSOCKET_BUFFER_TIME + 1000);
  expect(readChange()).toBeDefined();
  const changes: unknown[] = [];
  // Records each update, since a gap that is soon filled again wouldn't show in a single read at
  // the end.
  endings.push(tickersStore$.onChange(() => changes.push(readChange())));
  // Just above the 300,000 ms after which the list is read again.
  await pass(301_000);
  expect(changes).not.toContain(undefined);

  // Nobody follows it any more, so that only its age counts.
  unsubscribeFromTickerSymbol('BTC/USD');
  await pass(WEBSOCKET_BUFFER_TIME + 1000);
  const sleep = async (ms: number) => {
    store.dispatch(appStateChanged('background'));
    await pass(ms);
    // Emptied right before the wake-up, so that the result comes from an update after it.
    changes.length = 0;
    store.dispatch(appStateChanged('active'));
    await pass(2000);
    return changes.at(-1);
  };
  // Two minutes are within the lifetime of five, so the change told is kept. After three days it
  // is too old, and the list has none to offer.
  expect(await sleep(120_000)).toBeDefined();
  expect(await sleep(72 * 3_600_000)).toBeUndefined();
});

test('all prices are read anew after a sleep and when they are old, until they come or at once when asked', async () => {
  const readPrice = () => tickersStore$.tickers.peek()['BTC/USD']?.last;
  lastPrice = '3';
  store.dispatch(appStateChanged('background'));
  await pass(72 * 3_600_000);
  // The new price stays unread during the sleep, however long that lasts.
  expect(readPrice()).not.toBe(3);
  givesPrices = false;
  store.dispatch(appStateChanged('active'));
  await pass(2000);
  expect(readPrice()).not.toBe(3);
  givesPrices = true;
  // Nobody asks here: the retry after the failed read has to come by itself within a minute.
  await pass(60_000);
  expect(readPrice()).toBe(3);
  lastPrice = '4';
  await pass(7 * 60_000);
  expect(readPrice()).toBe(4);

  lastPrice = '5';
  givesPrices = false;
  // Has to span the rest of the lifetime and enough failed tries for the flag to be set.
  await pass(7 * 60_000);
  expect(areAllPricesFailing$.peek()).toBe(true);
  givesPrices = true;
  // Cuts the wait between tries short, so that one second is enough.
  retryAllPrices$.next();
  await pass(1000);
  expect([readPrice(), areAllPricesFailing$.peek()]).toEqual([5, false]);
  lastPrice = '2';
});

test('a list of all prices that comes late leaves what the socket has told meanwhile', async () => {
  const readPrice = () => tickersStore$.tickers.peek()['BTC/USD']?.last;
  subscribeToTickerSymbol('BTC/USD');
  endings.push(() => unsubscribeFromTickerSymbol('BTC/USD'));
  // Longer than the socket needs to connect and pass its buffer, so that it has told a price
  // before the list comes.
  pricesTakeMs = 2 * WEBSOCKET_BUFFER_TIME + 5000;
  store.dispatch(appStateChanged('background'));
  await pass(1000);
  store.dispatch(appStateChanged('active'));
  await pass(pricesTakeMs - 1000);
  const live = readPrice();
  // Tells the two sources apart: the list says 2, so a price above 1000 is the socket's.
  expect(live).toBeGreaterThan(1000);
  const told: unknown[] = [];
  endings.push(tickersStore$.onChange(() => told.push(readPrice())));
  await pass(3000);
  pricesTakeMs = 0;
  // Makes sure that the store was written to at all; otherwise the next check would pass with
  // nothing to look at.
  expect(told).not.toEqual([]);
  expect(told).not.toContain(Number(lastPrice));
});

test('a list of all prices takes away none that only the socket tells, as of a tokenized stock', async () => {
  const readPrice = () => tickersStore$.tickers.peek()['ALDVx/USD']?.last;
  subscribeToTickerSymbol('ALDVx/USD');
  endings.push(() => unsubscribeFromTickerSymbol('ALDVx/USD'));
  await pass(WEBSOCKET_BUFFER_TIME + 1000);
  expect(readPrice()).toBeGreaterThan(0);
  const told: unknown[] = [];
  endings.push(tickersStore$.onChange(() => told.push(readPrice())));
  // Long enough for another list, in which this market is missing.
  await pass(301_000);
  expect(told).not.toContain(undefined);
});

test('refused tokens are replaced, and no price waits for that', async () => {
  const live = await follow(BOTH, 100);
  expect(lastPublicParams().token).toBeUndefined();
  await signIn();
  const { token } = spotV2MarketDataWebsocketToken$.value;
  expect(token).toBeTruthy();
  expect(lastPublicParams().token).toBe(token);

  revokeTokens(world);
  // With no new token to be had, prices must go on while news of the balances stops.
  givesTokens = false;
  sockets.cut();
  expect(await live()).toEqual(BOTH);
  expect(await isToldOfChange('first')).toBe(false);

  givesTokens = true;
  await pass(10_000);
  // The markets must have been asked for again with a token, and not with the refused one.
  expect([undefined, token]).not.toContain(lastPublicParams().token);
  expect(await live()).toEqual(BOTH);
  expect(await isToldOfChange('first')).toBe(true);
});

test.each([
  {
    when: 'while the app slept',
    leave: () => store.dispatch(appStateChanged('background')),
    reconnect: () => store.dispatch(appStateChanged('active')),
  },
  {
    when: 'before a quiet app lost its connection',
    reconnect: () => sockets.current('private')?.cut(),
  },
])('a token that expired $when is replaced, and what was missed is fetched', async (gap) => {
  await signIn();
  const { token } = spotV2TradeWebsocketToken$.value;
  gap.leave?.();
  // Moves the clock without running any timers, so that none can renew the token before the sleep
  // or the cut ends.
  jest.setSystemTime(Date.now() + 16 * 60_000);
  gap.reconnect();
  await pass(2000);

  // The expired token must not even be tried on the new connection.
  expect(JSON.stringify(sockets.current('private')?.sent)).not.toContain(token);
  // One call for each of the balance keys: what was missed is fetched once, not twice.
  expect(invalidate).toHaveBeenCalledTimes(6);
  expect(await isToldOfChange('first')).toBe(true);
});

test("the next customer hears of nobody else's balances", async () => {
  await signIn();
  await isToldOfChange('first');
  expect(invalidate.mock.calls.map(([filters]) => filters?.queryKey?.join(' '))).toEqual([
    'GET portfolio detail',
    'GET portfolio summary',
    'GET portfolio history',
    expect.stringContaining('balance'),
    expect.stringContaining('strategies'),
    'GET portfolio assets',
  ]);

  const connection = sockets.current('private');
  store.dispatch(setAuthenticated(false));
  // No time passes after the sign-out: tokens and connection must be gone as soon as it is
  // dispatched.
  expect(spotV2TradeWebsocketToken$.value.token).toBeUndefined();
  expect(spotV2MarketDataWebsocketToken$.value.token).toBeUndefined();
  expect(validWebSocketAuthTokenSelector(store.getState())).toBeUndefined();
  expect(connection?.isClosed).toBe(true);

  await signIn('second');
  expect(await isToldOfChange('first')).toBe(false);
  expect(await isToldOfChange('second')).toBe(true);
});

test('trades and the system status reach the store', async () => {
  const trades = () =>
    dispatched.filter(updateTrades.match).flatMap(({ payload }) => payload.messages);
  store.dispatch(subscribeTradesFeed(['ETH/USD']));
  // Replaces the feed of ETH/USD, so only trades of BTC/USD may arrive.
  store.dispatch(subscribeTradesFeed(['BTC/USD']));
  await pass(2000);
  const { length } = trades();
  expect(length).toBeGreaterThan(50);
  expect(trades().every(({ symbol }) => symbol === 'BTC/USD')).toBe(true);

  // Names another market than the one streamed and still ends the feed, so the number of trades
  // stays the same.
  store.dispatch(unsubscribeTradesFeed(['ETH/USD']));
  systemStatus(world).system = 'limit_only';
  announcements(world).emit('status');
  await pass(2000);
  expect(dispatched).toContainEqual(setSystemStatus('limit_only'));
  expect(trades()).toHaveLength(length);
});
