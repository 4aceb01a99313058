import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';

/** The part of a market record that prices are formatted by. */
export interface FormattedMarket {
  quote_asset_name: string;
  display_decimals: number;
}

/** The app's cache of single markets; following a market makes it fetch one that it lacks. */
export interface MarketCache {
  getMarket(assetClass: string, symbol: string): FormattedMarket | undefined;
  getMarket$(
    assetClass: string,
    symbol: string,
  ): { subscribe(listener: () => void): { unsubscribe(): void } };
}

export const MarketCacheContext = createContext<MarketCache | undefined>(undefined);

/** The forex market of a symbol; without a symbol nothing is asked for. */
export function useForexMarket(symbol: string | undefined): FormattedMarket | undefined {
  const markets = useContext(MarketCacheContext);
  const getSnapshot = () => (symbol ? markets?.getMarket('forex', symbol) : undefined);
  const subscribe = useCallback(
    (listener: () => void) => {
      if (!symbol) return () => {};
      const subscription = markets?.getMarket$('forex', symbol).subscribe(listener);
      return () => subscription?.unsubscribe();
    },
    [markets, symbol],
  );
  return useSyncExternalStore(subscribe, getSnapshot, getSnapshot);
}
