import type { MarketRecord } from '@frontend/zweb-internal-handlers';
import { shallowEqual } from 'react-redux';
import {
  BehaviorSubject,
  defer,
  distinctUntilChanged,
  finalize,
  map,
  type Observable,
  shareReplay,
} from 'rxjs';
import { createMarketLoader, getMarketKey } from './marketLoader';

export interface MarketCacheEntry {
  /** In milliseconds since the epoch. */
  lastUpdate: number;
  value: MarketRecord;
}

type MarketStream = Observable<MarketRecord | undefined>;

const cache$ = new BehaviorSubject(new Map<string, MarketCacheEntry>());
const streams = new Map<string, MarketStream>();

function addMarketsToCache(markets: readonly MarketRecord[]): void {
  const entries = cache$.value;
  const lastUpdate = Date.now();
  let hasChanged = false;
  for (const value of markets) {
    const key = getMarketKey(value.asset_class, value.symbol);
    if (shallowEqual(entries.get(key)?.value, value)) continue;
    entries.set(key, { lastUpdate, value });
    hasChanged = true;
  }
  if (hasChanged) cache$.next(entries);
}

const requestMarket = createMarketLoader(addMarketsToCache);

function createStream(key: string): MarketStream {
  const stream: MarketStream = defer(() => {
    if (!streams.has(key)) streams.set(key, stream);
    return cache$;
  }).pipe(
    map((entries) => entries.get(key)?.value),
    distinctUntilChanged(),
    finalize(() => {
      if (streams.get(key) === stream) streams.delete(key);
    }),
    shareReplay({ bufferSize: 1, refCount: true }),
  );
  streams.set(key, stream);
  return stream;
}

export const marketsSearchCacheService = {
  addMarketsToCache,

  /** Follows a market, which is fetched where the cache lacks it. */
  getMarket$(assetClass: string, symbol: string): MarketStream {
    const key = getMarketKey(assetClass, symbol);
    requestMarket(assetClass, symbol);
    return streams.get(key) ?? createStream(key);
  },

  getMarket: (assetClass: string, symbol: string): MarketRecord | undefined =>
    cache$.value.get(getMarketKey(assetClass, symbol))?.value,
};
