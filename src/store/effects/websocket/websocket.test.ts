import {
  appStateChanged,
  createAppSharedReducer,
  createStore,
  moduleManager,
  VORLAN_IAPI_URL,
} from '@frontend/app-core';
import {
  csrfAuthTokenSelector,
  sessionService,
  setAuthenticated,
  signedOutSelector,
} from '@frontend/monorepo-auth-native-legacy';
import '@frontend/monorepo-user-account-legacy';
import {
  type SocketMessage,
  type SpotV2Ticker,
  spotV2MarketDataWebsocketToken$,
  spotV2TradeWebsocketToken$,
  spotV2WebsocketClient,
  tickersStore$,
  validWebSocketAuthTokenSelector,
  webSocketAuthV2Service,
  webSocketV2Service,
} from '@frontend/monorepo-websocket-legacy';
import { getPortfolioDetailCacheKeys } from '@frontend/zweb-internal-handlers';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { filter, firstValueFrom } from 'rxjs';
import { announceBalances } from '../../../../sandbox/core/announcements';
import { customersState } from '../../../../sandbox/seeds/customers';
import { createSandbox, type Sandbox } from '../../../../sandbox/server';
import { servePageFrom } from '../../../../testing/browserFetch';
import { signIn } from '../../../../testing/signIn';
import {
  subscribeTradesFeed,
  unsubscribeTradesFeed,
  updateTrades,
} from '../../../markets/tradesFeed';
import { setSystemStatus } from '../../reducers/preferences';
import { websocketEffects } from '.';

let sandbox: Sandbox;
let store: ReturnType<typeof createStore>['store'];
const queryClient = new QueryClient();
const dispatched: { type: string }[] = [];

const steer = (method: string, path: string, body: object) =>
  fetch(`${window.location.origin}/sandbox/${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
const fault = (route: string) => steer('POST', 'faults', { route });

beforeAll(async () => {
  sandbox = await createSandbox();
  const origin = await sandbox.listen();
  servePageFrom(origin);
  setZwebRequestConfig({
    domain: VORLAN_IAPI_URL,
    getCsrfAuthToken: () => csrfAuthTokenSelector(store.getState()),
  });
  moduleManager.defineModule('appShared', () => ({
    reducers: { appShared: createAppSharedReducer() },
    effects: websocketEffects,
  }));
  const url = (name: string) => `${origin.replace('http', 'ws')}/sockets/${name}`;
  moduleManager.configure({
    app: { queryClient },
    webSocket: { v2: { public: { url: url('public') }, private: { url: url('private') } } },
  });
  ({ store } = createStore({
    middleware: [
      () => (next) => (action) => {
        dispatched.push(action as { type: string });
        return next(action);
      },
    ],
  }));
  await sessionService.restoreSession();
  await waitFor(() => expect(signedOutSelector(store.getState())).toBe(true));
});

afterAll(async () => {
  store.dispatch(appStateChanged('background'));
  await sandbox.close();
});

/** Follows one market; `next` waits for news of it. */
function follow(symbol: string) {
  const received: SpotV2Ticker[] = [];
  const subscription = spotV2WebsocketClient
    .ticker({ symbol: [symbol] })
    .subscribe((batch) => received.push(...batch.flatMap(({ data }) => data)));
  return {
    end: () => subscription.unsubscribe(),
    async next(): Promise<SpotV2Ticker> {
      const known = received.length;
      await waitFor(() => expect(received.length).toBeGreaterThan(known), { timeout: 4000 });
      return received.at(-1) as SpotV2Ticker;
    },
  };
}

test('prices are seeded, come live, and outlast a lost connection and a sleep', async () => {
  await waitFor(() => expect(tickersStore$.tickers['BTC/USD']?.last.peek()).toBeGreaterThan(0));
  const bitcoin = follow('BTC/USD');
  const unknown = follow('NOBODY/USD');
  const ether = follow('ETH/USD');
  expect(await bitcoin.next()).toMatchObject({ symbol: 'BTC/USD', last: expect.any(Number) });

  await fault('sockets');
  const [first, other] = await Promise.all([bitcoin.next(), ether.next()]);
  expect([first.symbol, other.symbol]).toEqual(['BTC/USD', 'ETH/USD']);

  store.dispatch(appStateChanged('background'));
  expect(webSocketV2Service.socketSubject.value).toBeUndefined();
  expect(tickersStore$.tickersUpdated.peek()).toBe(false);
  store.dispatch(appStateChanged('active'));
  await bitcoin.next();
  for (const { end } of [bitcoin, unknown, ether]) end();
}, 15_000);

test('refused tokens are replaced, and what they had opened is opened again', async () => {
  const sent: SocketMessage[] = [];
  const listening = webSocketV2Service.outgoingSocket.subscribe((message) => sent.push(message));
  const tokenOf = (message?: SocketMessage) => (message?.params as { token?: string })?.token;
  const bitcoin = follow('BTC/USD');
  await bitcoin.next();
  expect(tokenOf(sent.at(-1))).toBeUndefined();

  await signIn(store.dispatch);
  await waitFor(() => expect(tokenOf(sent.at(-1))).toBeTruthy());
  const { token } = spotV2MarketDataWebsocketToken$.value;
  expect(tokenOf(sent.at(-1))).toBe(token);
  const tradeToken = spotV2TradeWebsocketToken$.value.token;

  await fault('tokens');
  await fault('sockets');
  await bitcoin.next();
  await waitFor(
    () => {
      expect(tokenOf(sent.at(-1))).toBeTruthy();
      expect(tokenOf(sent.at(-1))).not.toBe(token);
      expect(spotV2TradeWebsocketToken$.value.token).not.toBe(tradeToken);
      expect(spotV2TradeWebsocketToken$.value.token).toBeTruthy();
    },
    { timeout: 6000 },
  );
  await bitcoin.next();
  bitcoin.end();
  listening.unsubscribe();
}, 20_000);

test("the next customer hears of nobody else's balances", async () => {
  const invalidate = jest.spyOn(queryClient, 'invalidateQueries');
  const expectNews = () =>
    waitFor(() =>
      expect(invalidate).toHaveBeenCalledWith({ queryKey: getPortfolioDetailCacheKeys() }),
    );
  const hearAs = async (accountId: string) => {
    const confirmation = firstValueFrom(
      webSocketAuthV2Service.socket.pipe(filter(({ type }) => type === 'snapshot')),
    );
    await signIn(store.dispatch, `${accountId}@vorlan.test`);
    await confirmation;
  };
  const announce = (username: string) => {
    const customer = customersState(sandbox.world).find((known) => known.username === username);
    announceBalances(sandbox.world, customer?.accountId ?? '');
  };
  store.dispatch(setAuthenticated(false));
  await hearAs('demo');
  announce('demo');
  await expectNews();

  const connection = webSocketAuthV2Service.socketSubject.value;
  store.dispatch(setAuthenticated(false));
  expect(spotV2TradeWebsocketToken$.value.token).toBeUndefined();
  expect(spotV2MarketDataWebsocketToken$.value.token).toBeUndefined();
  expect(validWebSocketAuthTokenSelector(store.getState())).toBeUndefined();
  expect(webSocketAuthV2Service.socketSubject.value).not.toBe(connection);

  await hearAs('empty');
  invalidate.mockClear();
  const news: SocketMessage[] = [];
  const listening = webSocketAuthV2Service.socket.subscribe((message) => news.push(message));
  announce('demo');
  announce('empty');
  await expectNews();
  expect(news).toEqual([{ channel: 'balances', type: 'update', data: [] }]);
  listening.unsubscribe();
}, 20_000);

test('trades and the system status reach the store', async () => {
  const tradesIn = () => dispatched.filter(updateTrades.match);
  store.dispatch(subscribeTradesFeed(['ETH/USD']));
  store.dispatch(subscribeTradesFeed(['BTC/USD']));
  await waitFor(() => expect(tradesIn()[0]?.payload.messages).toHaveLength(50), { timeout: 3000 });
  expect(tradesIn()[0]?.payload.messages[0]).toMatchObject({ symbol: 'BTC/USD' });
  store.dispatch(unsubscribeTradesFeed(['ETH/USD']));
  const count = tradesIn().length;

  await steer('PUT', 'status', { system: 'limit_only' });
  await waitFor(() => expect(dispatched).toContainEqual(setSystemStatus('limit_only')));
  await new Promise((resolve) => setTimeout(resolve, 1300));
  expect(tradesIn()).toHaveLength(count);
}, 10_000);
