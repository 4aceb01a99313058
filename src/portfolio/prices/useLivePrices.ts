import { usePairs } from '@frontend/formatting-core';
import {
  subscribeToTickerSymbol,
  tickersStore$,
  unsubscribeFromTickerSymbol,
  useVisibleEffect,
} from '@frontend/monorepo-websocket-legacy';
import { useSelector } from '@legendapp/state/react';
import { type AssetPrice, findConversionPath, getPathPrice } from './conversionPath';

/** Follows markets while the screen is shown. */
function useTickerSubscriptions(symbols: readonly string[]): void {
  // The list is made anew on every render, and seldom differs.
  const joined = [...new Set(symbols)].sort().join(' ');

  useVisibleEffect(() => {
    const followed = joined ? joined.split(' ') : [];
    for (const symbol of followed) subscribeToTickerSymbol(symbol);
    return () => {
      for (const symbol of followed) unsubscribeFromTickerSymbol(symbol);
    };
  }, [joined]);
}

/** The prices of some assets in a currency, which change on their own; those without one are left out. */
export function useLivePrices(
  assets: readonly string[],
  quote: string,
): Record<string, AssetPrice | undefined> {
  const pairs = usePairs();
  const isMarket = (base: string, other: string) => Boolean(pairs?.[base]?.[other]);
  const paths = assets.map((asset) => ({
    asset,
    path: findConversionPath(asset, quote, isMarket),
  }));
  useTickerSubscriptions(paths.flatMap(({ path = [] }) => path.map(({ symbol }) => symbol)));

  const tickers = useSelector(() => tickersStore$.tickers.get());
  return Object.fromEntries(
    paths.map(({ asset, path }) => [
      asset,
      path && getPathPrice(path, (symbol) => tickers[symbol]),
    ]),
  );
}
