import { useTap } from '@frontend/app-core';
import { useVisibleEffect } from '@frontend/hooks';
import {
  subscribeToEquityTickerSymbol,
  subscribeToTickerSymbol,
  unsubscribeFromEquityTickerSymbol,
  unsubscribeFromTickerSymbol,
} from '@frontend/monorepo-websocket-legacy';
import { rateTicker$ } from './pricesStore';

type SymbolAction = (symbol: string) => void;

function useSubscriptions(symbols: readonly string[], follow: SymbolAction, leave: SymbolAction) {
  // The list is made anew with every answer of the backend, and seldom differs.
  const joined = [...new Set(symbols)].sort().join(' ');

  useVisibleEffect(() => {
    const followed = joined ? joined.split(' ') : [];
    for (const symbol of followed) follow(symbol);
    return () => {
      for (const symbol of followed) leave(symbol);
    };
  }, [joined, follow, leave]);
}

/** Follows markets while the screen is shown. A rate that stands in place of one has no channel. */
export function useTickerSubscriptions(symbols: readonly string[]): void {
  const rate = useTap(rateTicker$);
  const markets = symbols.filter((symbol) => symbol !== rate?.symbol);
  useSubscriptions(markets, subscribeToTickerSymbol, unsubscribeFromTickerSymbol);
}

/** The same for shares, whose prices come over a socket of their own. */
export const useShareSubscriptions = (symbols: readonly string[]): void =>
  useSubscriptions(symbols, subscribeToEquityTickerSymbol, unsubscribeFromEquityTickerSymbol);
