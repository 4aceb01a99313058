/*
 * The whole module runs here in a real store, with fake sockets, a fake `fetch` and a fake clock.
 * Actions of the platform and of the sign-in go in through the store, messages through the
 * sockets, and the tests look at the state, the tickers and what the sockets have sent. One store
 * and one set of ticker stores serve all the tests, so each test uses symbols of its own or leaves
 * no subscription open behind it.
 */
import '@frontend/monorepo-auth-native-legacy/module';
import './webSocketModule';
import {
  appStateChanged,
  connectionStatusChanged,
  createAppSharedReducer,
  createStore,
  moduleManager,
} from '@frontend/app-core';
import { setAuthenticated, setCsrfAuthToken } from '@frontend/monorepo-auth-native-legacy';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { persistentStorage } from '@frontend/storage';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { FakeSocket } from '../../../testing/FakeSocket';
import {
  addWebSocketDebugMessage,
  futuresTickersStore$,
  INITIAL_STATE,
  perpsRankedSelector$,
  restApiTickerManager,
  setFuturesInstruments,
  subscribeToFuturesTickerSymbol,
  subscribeToTickerSymbol,
  tickersStore$,
  unsubscribeFromFuturesTickerSymbol,
  unsubscribeFromTickerSymbol,
  updateTicker,
  validWebSocketAuthTokenSelector,
  WebSocketVersion,
  webSocketReducer,
} from '.';

// These two stay real, so promise chains and queued callbacks move on between the steps of the
// fake clock.
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/**
 * By address. A socket that is opened anew takes the place of the old one, so a test that still
 * needs the old one must hold on to it.
 */
const sockets: Record<string, FakeSocket> = {};
FakeSocket.install((socket) => {
  sockets[socket.url] = socket;
  // The socket opens on a timer, after the code that made it has had time to attach its handlers;
  // a test has to let time pass before it can count on an open socket.
  setTimeout(() => socket.open());
});

/**
 * Numbers each answer, so a renewed token can be told from the one before it.
 */
let issued = 0;
globalThis.fetch = async () => {
  issued += 1;
  return Response.json({ result: { token: `secret-${issued}` }, errors: [] });
};

let store: ReturnType<typeof createStore>['store'];
const slice = () => store.getState().webSocketReducer;

// The shared reducer and the addresses have to be in place before the store is created from them.
beforeAll(() => {
  setZwebRequestConfig({ domain: 'http://backend', getCsrfAuthToken: () => 'csrf' });
  moduleManager.defineModule('appShared', () => ({
    reducers: { appShared: createAppSharedReducer() },
  }));
  moduleManager.configure({
    app: {},
    webSocket: {
      v2: { public: { url: 'public' }, private: { url: 'private' } },
      futures: { url: 'futures' },
    },
  });
  ({ store } = createStore());
});

beforeEach(async () => {
  // Signing out puts the slice back to its initial state, so no test starts with the tokens of the
  // one before.
  store.dispatch(setAuthenticated(false));
  store.dispatch(appStateChanged('background'));
  await pass(5000);
  store.dispatch(appStateChanged('active'));
  // Long enough for the zero-delay timer that opens a fake socket.
  await pass(10);
});

test('each report of the platform opens or closes the sockets that have an address', () => {
  // A key keeps its place when its socket is replaced, so the order of the names stays the same
  // after a reconnection.
  const open = () => Object.keys(sockets).filter((name) => !sockets[name]?.isClosed);
  expect(open()).toEqual(['private', 'public']);
  store.dispatch(connectionStatusChanged('DISCONNECTED'));
  expect(open()).toEqual([]);
  store.dispatch(appStateChanged('background'));
  // No time passes between the reports and the checks: the sockets must react within the dispatch
  // itself, and also while the app is in the background.
  store.dispatch(connectionStatusChanged('CONNECTED'));
  expect(open()).toEqual(['private', 'public']);
});

test('a token is fetched anew when it is refused or has expired', async () => {
  store.dispatch(setAuthenticated(true));
  store.dispatch(setCsrfAuthToken('csrf'));
  await pass(10);
  const first = slice();
  // Held here because the entry in `sockets` may be replaced by a new connection before the check.
  const refusing = sockets.private;
  refusing?.receive({ error: 'Invalid trade auth token' });
  // An error that isn't about a token must leave the data token as it is.
  sockets.public?.receive({ error: 'Something else' });
  expect(refusing?.isClosed).toBe(true);
  expect(slice()).toMatchObject({ authToken: null, equitiesDataToken: first.equitiesDataToken });
  sockets.public?.receive({ error: 'Invalid ticker auth token' });
  // The renewal waits for the pause of 3 seconds that began when the refused token came in, so
  // this is just enough.
  await pass(3000);
  expect([null, first.authToken]).not.toContain(slice().authToken);
  expect([null, first.equitiesDataToken]).not.toContain(slice().equitiesDataToken);

  // Exactly the 15 minutes that the trade token lasts, counted from now, while the token is
  // slightly older. Only the clock moves and no timer runs, so nothing has renewed the token when
  // the selector is asked.
  jest.setSystemTime(Date.now() + 900_000);
  expect(validWebSocketAuthTokenSelector(store.getState())).toBeUndefined();
  // Any report from the platform will do to have the expired token noticed; the pause between
  // fetches is long over.
  store.dispatch(appStateChanged('inactive'));
  await pass(10);
  expect(validWebSocketAuthTokenSelector(store.getState())).toBeDefined();

  store.dispatch(setAuthenticated(false));
  expect(slice()).toMatchObject(INITIAL_STATE);
});

test('the listeners of a market share one subscription, which outlasts a change of screens', async () => {
  const methods = () => sockets.public?.sent.map(({ method }) => method);
  // One call too many must not take the count below zero, or the first listener after it would go
  // unheard.
  unsubscribeFromTickerSymbol('BTC/USD');
  subscribeToTickerSymbol('BTC/USD');
  subscribeToTickerSymbol('BTC/USD');
  await pass(100);
  // One of the two listeners remains, so even two seconds later nothing may be sent.
  unsubscribeFromTickerSymbol('BTC/USD');
  await pass(2000);
  unsubscribeFromTickerSymbol('BTC/USD');
  await pass(200);
  // The last listener left 200 ms ago and a new one arrives before the release is due, which
  // cancels it. The socket hears of neither.
  subscribeToTickerSymbol('BTC/USD');
  await pass(2000);
  expect(methods()).toEqual(['subscribe']);

  unsubscribeFromTickerSymbol('BTC/USD');
  await pass(1500);
  expect(methods()).toEqual(['subscribe', 'unsubscribe']);
});

test('many updates are one write of the newest prices, which the next start finds', async () => {
  const tell = (prices: Record<string, number>) =>
    sockets.public?.receive({
      channel: 'ticker',
      type: 'update',
      data: Object.entries(prices).map(([symbol, last]) => ({ symbol, last })),
    });
  const symbols = ['A', 'B'];
  for (const symbol of symbols) subscribeToTickerSymbol(symbol);
  const written = jest.fn();
  const end = tickersStore$.onChange(written);
  // Nobody has subscribed to the last symbol, so it must not reach the store.
  tell({ A: 1, B: 1, UNWANTED: 1 });
  tell({ A: 2 });
  await pass(4000);
  // The flush timer runs from the first message and isn't started again by later ones. This price
  // therefore still makes the write that falls between 4000 and 5250 ms, and replaces the 2 in the
  // buffer.
  tell({ A: 3 });
  expect(written).not.toHaveBeenCalled();
  await pass(1250);
  // A write sets three fields, but they are batched, so a listener hears of one change.
  expect(written).toHaveBeenCalledTimes(1);

  tell({ B: 4 });
  // Time for more than one flush, yet only one follows, since an empty buffer starts no timer. The
  // price of A is kept because the new prices are merged into the old.
  await pass(11_000);
  expect(written).toHaveBeenCalledTimes(2);
  expect(JSON.parse(persistentStorage.getString('tickers-store') ?? '')).toEqual({
    tickersUpdated: true,
    lastUpdate: expect.any(String),
    tickers: { A: { symbol: 'A', last: 3 }, B: { symbol: 'B', last: 4 } },
  });
  end();
  for (const symbol of symbols) unsubscribeFromTickerSymbol(symbol);
});

test('a futures market is one subscription however its symbol is written', async () => {
  subscribeToFuturesTickerSymbol(' pf_btc ');
  await pass(10);
  // Spaces and case don't count, so this releases the subscription made above, and the next line
  // takes it up again before the release is due.
  unsubscribeFromFuturesTickerSymbol('PF_BTC');
  subscribeToFuturesTickerSymbol('PF_BTC');
  await pass(600);
  sockets.futures?.receive({ feed: 'ticker', product_id: 'PF_BTC', last: 5 });
  expect(futuresTickersStore$.tickers.peek().PF_BTC?.price).toBe(5);

  unsubscribeFromFuturesTickerSymbol('pf_btc');
  await pass(500);
  expect(sockets.futures?.sent).toEqual([
    { event: 'subscribe', feed: 'ticker', product_ids: ['PF_BTC'] },
    { event: 'unsubscribe', feed: 'ticker', product_ids: ['PF_BTC'] },
  ]);
});

// The value traded is volume times price: 2 × 60 = 120 for D, 100 × 1 = 100 for C and 0 × 9 = 0
// for B. A has no ticker and ranks level with B, so those two stay in the order of the
// instruments.
test('perpetuals rank by the value traded, and keep their order without one', () => {
  setFuturesInstruments([...'ABCD'].map((base) => ({ symbol: base, base, type: 'perpetual' })));
  restApiTickerManager.update([
    { symbol: 'B', volume: 0, price: 9 },
    { symbol: 'C', volume: 100, price: 1 },
    { symbol: 'D', volume: 2, price: 60 },
  ]);
  expect(perpsRankedSelector$.get().map(({ asset }) => asset)).toEqual([...'DCAB']);
});

test('a perpetual follows the newest list, unless its price comes live', async () => {
  const list = (price: number) => restApiTickerManager.update([{ symbol: 'E', price }]);
  const shown = () => futuresTickersStore$.tickers.peek().E;
  restApiTickerManager.update([{ symbol: 'E', price: 1, postOnly: true }]);
  // The new entry replaces the old one whole: `postOnly` must not linger once the list no longer
  // has it.
  list(2);
  expect(shown()).toEqual({ symbol: 'E', price: 2 });
  updateTicker({ symbol: 'E', price: 4 });
  list(3);
  expect(shown()?.price).toBe(4);
  // After a minute without a live price, the list counts again.
  await pass(60_000);
  list(5);
  expect(shown()?.price).toBe(5);
  // A price of zero is taken as no price at all.
  list(0);
  expect(shown()?.price).toBeUndefined();
});

test('the message log has a limit, and shows no token', () => {
  const entry = { version: WebSocketVersion.V2, isIncoming: true, message: {} };
  // The log is full, so the new entry goes to the front and the oldest one drops out.
  const { messagesLogged } = webSocketReducer(
    { ...slice(), messagesLogged: Array(5000).fill(entry) },
    addWebSocketDebugMessage(WebSocketVersion.V2, false, {}),
  );
  expect([messagesLogged.length, messagesLogged[0]?.isIncoming]).toEqual([5000, false]);

  // This arrives before the flag is set and must not be in the log, where exactly one message is
  // expected below.
  sockets.public?.receive({ method: 'unheard' });
  setMockedFlags({ enableWebSocketDebugScreen: true });
  store.dispatch(appStateChanged('inactive'));
  sockets.private?.receive({ method: 'subscribe', params: { token: 'secret' } });
  expect(slice().messagesLogged).toMatchObject([{ version: 'V2_PRIVATE', isIncoming: true }]);
  expect(JSON.stringify(slice().messagesLogged)).not.toContain('secret');
});
