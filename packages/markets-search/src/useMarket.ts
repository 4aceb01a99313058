import type { MarketRecord } from '@frontend/zweb-internal-handlers';
import { useMemo, useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';
import { EMPTY, type Observable } from 'rxjs';
import { marketsSearchCacheService } from './marketCache';
import { getMarketKey, loadingMarkets$ } from './marketLoader';

const { getMarket, getMarket$ } = marketsSearchCacheService;

function listenTo(stream: Observable<unknown>, listener: () => void) {
  const subscription = stream.subscribe(listener);
  return () => subscription.unsubscribe();
}

interface MarketOptions<Selected> {
  /** Keep it the same function: a new one asks for the market anew. */
  selector?: (market: MarketRecord) => Selected;
  /** When off, the cache is only read. */
  enabled?: boolean;
}

function followMarket<Selected>(
  assetClass: string,
  symbol: string,
  { selector, enabled }: MarketOptions<Selected>,
) {
  let last: { market?: MarketRecord; selected?: Selected } = {};
  return {
    subscribe: (listener: () => void) =>
      listenTo(enabled ? getMarket$(assetClass, symbol) : EMPTY, listener),
    read() {
      const market = getMarket(assetClass, symbol);
      if (market === last.market) return last.selected;
      // Without a selector, `Selected` is the market.
      const selected = market && (selector ? selector(market) : (market as Selected));
      last = { market, selected: shallowEqual(selected, last.selected) ? last.selected : selected };
      return last.selected;
    },
  };
}

export function useMarket<Selected = MarketRecord>(
  assetClass: string,
  symbol: string,
  { selector, enabled = true }: MarketOptions<Selected> = {},
): Selected | undefined {
  const { subscribe, read } = useMemo(
    () => followMarket(assetClass, symbol, { selector, enabled }),
    [assetClass, symbol, selector, enabled],
  );
  return useSyncExternalStore(subscribe, read);
}

const followLoading = (listener: () => void) => listenTo(loadingMarkets$, listener);

export const useIsLoadingMarket = (assetClass: string, symbol: string): boolean =>
  useSyncExternalStore(followLoading, () =>
    loadingMarkets$.value.has(getMarketKey(assetClass, symbol)),
  );
