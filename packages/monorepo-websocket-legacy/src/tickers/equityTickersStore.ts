import { observable } from '@legendapp/state';
import { spotV2EquitiesWebsocketClient } from '../client/spotV2WebsocketClient';
import type { EquityTicker } from './SpotV2Ticker';
import { createSubscriptionCounter } from './subscriptionCounter';

/** Live share prices are licensed to the signed-in customer, so they are not kept on the device. */
export const equityTickersStore$ = observable<{ tickers: Record<string, EquityTicker> }>({
  tickers: {},
});

/** Each change of a total is work for the whole screen, and nobody reads one more often. */
const PAUSE_MS = 1000;

const buffer = new Map<string, EquityTicker>();
let timer: ReturnType<typeof setTimeout> | undefined;

function flush(): void {
  timer = undefined;
  if (buffer.size === 0) return;
  const { tickers } = equityTickersStore$;
  tickers.set({ ...tickers.peek(), ...Object.fromEntries(buffer) });
  buffer.clear();
  timer = setTimeout(flush, PAUSE_MS);
}

/** What comes after a pause is taken in at once, with all that comes together with it. */
function addToBuffer(tickers: readonly EquityTicker[]): void {
  for (const ticker of tickers) buffer.set(ticker.symbol, ticker);
  if (timer === undefined) timer = setTimeout(flush, 0);
}

export const clearEquityTickers = (): void => {
  buffer.clear();
  equityTickersStore$.tickers.set({});
};

export function isEquityTicker(message: { data: readonly object[] } | undefined): boolean {
  const first = message?.data[0];
  return first !== undefined && 'is_extended_hours' in first;
}

const subscriptions = createSubscriptionCounter({
  cancelsRelease: true,
  create: (symbol) => ({ symbol }),
  open: ({ symbol }) =>
    spotV2EquitiesWebsocketClient
      .ticker({ symbol: [symbol] })
      .subscribe((messages) =>
        addToBuffer(messages.filter(isEquityTicker).flatMap(({ data }) => data)),
      ),
});

/** Each call is paired with one of `unsubscribeFromEquityTickerSymbol`. */
export const subscribeToEquityTickerSymbol = subscriptions.subscribe;
export const unsubscribeFromEquityTickerSymbol = subscriptions.unsubscribe;
