import { useVisibleEffect } from '@frontend/hooks';
import {
  subscribeToTickerSymbol,
  unsubscribeFromTickerSymbol,
} from '@frontend/monorepo-websocket-legacy';

/** Follows markets while the screen is shown. */
export function useTickerSubscriptions(symbols: readonly string[]): void {
  // The list is made anew with every answer of the backend, and seldom differs.
  const joined = [...new Set(symbols)].sort().join(' ');

  useVisibleEffect(() => {
    const followed = joined ? joined.split(' ') : [];
    for (const symbol of followed) subscribeToTickerSymbol(symbol);
    return () => {
      for (const symbol of followed) unsubscribeFromTickerSymbol(symbol);
    };
  }, [joined]);
}
