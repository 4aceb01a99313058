import { getLogger } from '@frontend/logger';
import type { MarketRecord } from '@frontend/zweb-internal-handlers';
import { BehaviorSubject } from 'rxjs';
import { formatMarketsSearchInfiniteQueryResponse, queryMarketsSearch } from './queryMarketsSearch';

const logger = getLogger('markets-search');

/** How long an answer holds, also one that says that there is no such market. */
const FRESH_MS = 3_600_000;

export const getMarketKey = (assetClass: string, symbol: string) => `${assetClass}:${symbol}`;

/** The keys of the markets that are being fetched. */
export const loadingMarkets$ = new BehaviorSubject<ReadonlySet<string>>(new Set());

/** Gives the function that asks for a market. Those asked for in one turn share a request. */
export function createMarketLoader(onLoad: (markets: MarketRecord[]) => void) {
  const answeredAt = new Map<string, number>();
  const waiting = new Map<string, string[]>();

  async function load(assetClass: string) {
    const symbols = waiting.get(assetClass) ?? [];
    const keys = symbols.map((symbol) => getMarketKey(assetClass, symbol));
    waiting.delete(assetClass);
    try {
      const filters = { asset_class: assetClass, symbol: symbols };
      const page = await queryMarketsSearch({ page: 1, perPage: symbols.length, filters });
      for (const key of keys) answeredAt.set(key, Date.now());
      onLoad(formatMarketsSearchInfiniteQueryResponse({ pages: [page] }));
    } catch (error) {
      // Whoever follows one of them next asks again.
      logger.warn('Markets could not be loaded', { extra: { error: String(error) } });
    } finally {
      loadingMarkets$.next(
        new Set([...loadingMarkets$.value].filter((key) => !keys.includes(key))),
      );
    }
  }

  return (assetClass: string, symbol: string): void => {
    const key = getMarketKey(assetClass, symbol);
    const isFresh = Date.now() - (answeredAt.get(key) ?? 0) < FRESH_MS;
    if (isFresh || loadingMarkets$.value.has(key)) return;
    if (!waiting.has(assetClass)) queueMicrotask(() => void load(assetClass));
    waiting.set(assetClass, [...(waiting.get(assetClass) ?? []), symbol]);
    loadingMarkets$.next(new Set(loadingMarkets$.value).add(key));
  };
}
