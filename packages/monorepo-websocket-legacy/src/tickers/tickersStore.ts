import { isRecord } from '@frontend/guards';
import { batch } from '@legendapp/state';
import { isSoundTicker } from '../client/soundEntries';
import { spotV2WebsocketClient } from '../client/spotV2WebsocketClient';
import { WEBSOCKET_BUFFER_TIME } from '../constants';
import { createStoredObservable } from '../storedObservable';
import type { SpotV2Ticker } from './SpotV2Ticker';
import { type CountedSubscription, createSubscriptionCounter } from './subscriptionCounter';

export interface TickersState {
  tickers: Record<string, SpotV2Ticker>;
  /** ISO 8601 time of the last write. */
  lastUpdate: string;
  /** False until live or seeded prices have come in. */
  tickersUpdated: boolean;
}

const isStoredTicker = (ticker: unknown) =>
  isRecord(ticker) &&
  typeof ticker.symbol === 'string' &&
  typeof ticker.last === 'number' &&
  isSoundTicker(ticker);

const withSoundTickers = (stored: TickersState): TickersState => ({
  ...stored,
  tickers: Object.fromEntries(
    Object.entries(stored.tickers).filter(([, ticker]) => isStoredTicker(ticker)),
  ),
});

/** The last known prices, also those of the last run. */
export const tickersStore$ = createStoredObservable<TickersState>(
  'tickers-store',
  {
    tickers: {},
    lastUpdate: new Date().toISOString(),
    tickersUpdated: false,
  },
  withSoundTickers,
);

const buffer = new Map<string, SpotV2Ticker>();
const toldAt = new Map<string, number>();
let flushTimer: ReturnType<typeof setTimeout> | undefined;

function flush(): void {
  clearTimeout(flushTimer);
  flushTimer = undefined;
  if (buffer.size === 0) return;
  batch(() => {
    if (!tickersStore$.tickersUpdated.peek()) tickersStore$.tickersUpdated.set(true);
    tickersStore$.lastUpdate.set(new Date().toISOString());
    tickersStore$.tickers.set({ ...tickersStore$.tickers.peek(), ...Object.fromEntries(buffer) });
  });
  for (const symbol of buffer.keys()) toldAt.set(symbol, Date.now());
  buffer.clear();
}

function addToBuffer(tickers: readonly SpotV2Ticker[]): void {
  for (const ticker of tickers) buffer.set(ticker.symbol, ticker);
  flushTimer ??= setTimeout(flush, WEBSOCKET_BUFFER_TIME);
}

/** Writes what has come in before the app sleeps; after it, no price counts as current. */
export function markTickersOutdated(): void {
  flush();
  tickersStore$.tickersUpdated.set(false);
}

export type TickerSubscription = CountedSubscription & {
  tickerObservable: ReturnType<typeof spotV2WebsocketClient.ticker>;
};

const subscriptions = createSubscriptionCounter({
  cancelsRelease: true,
  create: (symbol) => ({ tickerObservable: spotV2WebsocketClient.ticker({ symbol: [symbol] }) }),
  open: ({ tickerObservable }) =>
    tickerObservable.subscribe((messages) => {
      const newest = messages?.at(-1);
      if (newest) addToBuffer(newest.data);
    }),
});

/** Each call is paired with one of `unsubscribeFromTickerSymbol`. */
export const subscribeToTickerSymbol: (symbol: string) => TickerSubscription =
  subscriptions.subscribe;
export const unsubscribeFromTickerSymbol = subscriptions.unsubscribe;
export const isTickerFollowed = subscriptions.isOpen;

/** When the store last took in what the socket tells of a market; 0 if it hasn't since the app started. */
export const getTickerToldAt = (symbol: string): number => toldAt.get(symbol) ?? 0;
