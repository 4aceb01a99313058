import { observable } from '@legendapp/state';
import { spotV2EquitiesWebsocketClient } from '../client/spotV2WebsocketClient';
import type { EquityTicker } from './SpotV2Ticker';
import { createSubscriptionCounter } from './subscriptionCounter';

/** Live share prices are licensed to the signed-in customer, so they are not kept on the device. */
export const equityTickersStore$ = observable<{ tickers: Record<string, EquityTicker> }>({
  tickers: {},
});

export const clearEquityTickers = (): void => {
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
    spotV2EquitiesWebsocketClient.ticker({ symbol: [symbol] }).subscribe((messages) => {
      for (const ticker of messages.filter(isEquityTicker).flatMap(({ data }) => data)) {
        equityTickersStore$.tickers[ticker.symbol]?.set(ticker);
      }
    }),
});

/** Each call is paired with one of `unsubscribeFromEquityTickerSymbol`. */
export const subscribeToEquityTickerSymbol = subscriptions.subscribe;
export const unsubscribeFromEquityTickerSymbol = subscriptions.unsubscribe;
