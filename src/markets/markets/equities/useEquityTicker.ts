/*
 * Subscribes to a symbol's ticker through an effect and reads its latest value from the shared
 * store.
 */
import { useVisibleEffect } from '@frontend/hooks';
import {
  equityTickersStore$,
  subscribeToEquityTickerSymbol,
  unsubscribeFromEquityTickerSymbol,
} from '@frontend/monorepo-websocket-legacy';
import { useSyncExternalStore } from 'react';

/**
 * Kept outside the hook so that its identity is stable; a new function on each render would make
 * useSyncExternalStore subscribe again each time.
 */
const subscribe = (listener: () => void) => equityTickersStore$.onChange(listener);

/** The live ticker of a symbol such as "ABC/USD". Visitors get none. */
export function useEquityTicker({
  ticker,
  enabled = true,
}: {
  ticker: string | undefined;
  enabled?: boolean;
}) {
  useVisibleEffect(() => {
    if (!ticker || !enabled) return undefined;
    subscribeToEquityTickerSymbol(ticker);
    return () => unsubscribeFromEquityTickerSymbol(ticker);
  }, [ticker, enabled]);

  // peek reads the value without tracking it; the listener above is what brings a new render.
  const data = useSyncExternalStore(subscribe, () =>
    ticker ? equityTickersStore$.tickers.peek()[ticker] : undefined,
  );
  // Also true without a ticker, or when disabled with nothing in the store.
  return { data, isLoading: data === undefined };
}
