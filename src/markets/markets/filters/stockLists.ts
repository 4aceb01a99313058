/*
 * Supplies the stock, ETF and tokenized asset lists for the tabs of a market screen. The chosen
 * filter is turned into a sort for the backend, so equities arrive in order page by page, while
 * tokenized assets come from the store and are joined with their data. Each hook checks both the
 * offer and the tab, and gives an empty list when its tab isn't open.
 */
import {
  type EquityEntry,
  isTokenizedAsset,
  normalizePtlAssetData,
} from '@frontend/trade-foundation';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { tokenizedAssetsSelector } from '../../../base/observables';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from '../equities/equitiesConfig';
import { type EquitiesList, useEquitiesQuery } from '../equities/equitiesQueries';
import { useAssetsWithData } from '../useAssetsWithData';
import { type AssetFilterType, NO_ASSETS } from './sortAssets';

export type AssetTab = 'all' | 'stock' | 'etf' | 'tokenized_assets' | (string & {});

type EquitiesSort = Required<Pick<EquitiesList, 'sortBy' | 'sortOrder'>>;

/**
 * 15 minutes, in milliseconds.
 */
const STALE_TIME_MS = 900_000;

const EQUITIES_SORTS = new Map<AssetFilterType, EquitiesSort>([
  ['gainers', { sortBy: 'change_pct', sortOrder: 'descending' }],
  ['losers', { sortBy: 'change_pct', sortOrder: 'ascending' }],
  ['volume', { sortBy: 'volume', sortOrder: 'descending' }],
  ['new', { sortBy: 'name', sortOrder: 'ascending' }],
]);

/**
 * A filter without an entry, such as "hot", falls back to the largest companies first.
 */
export const getEquitiesQuerySortParam = (filter: AssetFilterType): EquitiesSort =>
  EQUITIES_SORTS.get(filter) ?? { sortBy: 'market_cap', sortOrder: 'descending' };

export function useFilteredEquities(
  filter: AssetFilterType,
  tab: AssetTab,
  pageSize?: number,
  { enabled = true }: { enabled?: boolean } = {},
) {
  // Undefined on the "all" tab, which asks for both kinds in one query.
  const subclass = (['stock', 'etf'] as const).find((name) => name === tab);
  const { enabled: isOffered, canSeeETFs } = useIsEquitiesEnabled({ enabled });
  // The "all" tab stays active for a customer without ETFs; only the "etf" tab closes.
  const isActive = isOffered && (tab === 'all' || tab === 'stock' || (tab === 'etf' && canSeeETFs));
  const query = useEquitiesQuery({
    ...getEquitiesQuerySortParam(filter),
    enabled: isActive,
    asset_class: 'equity',
    subclass,
    shouldKeepPreviousData: false,
    staleTime: STALE_TIME_MS,
    pageSize,
  });
  // A disabled query can still return cached pages, which must not show on a tab that isn't
  // active.
  const pages = isActive ? query.data?.pages : undefined;
  // Flattened only when the pages change, with one shared empty list, so that effects and memos
  // relying on it don't run again for nothing.
  const data: readonly EquityEntry[] = useMemo(() => pages?.flat() ?? NO_ASSETS, [pages]);
  // Before the first page arrives an active list counts as 1 page; an inactive one counts 0.
  // `enabled` and `data` stand after the spread so that they replace the query's own.
  return { ...query, enabled: isActive, data, numPages: isActive ? (pages?.length ?? 1) : 0 };
}

export function useTokenizedAssets(
  tab: AssetTab,
  subclass?: string,
  { enabled = true }: { enabled?: boolean } = {},
) {
  const isOffered = useTokenizedAssetsConfig({ enabled }).enabled;
  const isActive = isOffered && (tab === 'all' || tab === 'tokenized_assets');
  const references = useSelector(tokenizedAssetsSelector)
    .map(normalizePtlAssetData)
    .filter(isTokenizedAsset);
  const { assets, isLoading, isError, refetch } = useAssetsWithData(references, {
    enabled: isActive,
  });
  // Only the equity's data tells a stock from a fund.
  const kept = subclass ? assets.filter((asset) => asset.subclass === subclass) : assets;
  // An empty result is swapped for the shared empty list, which stays the same object between
  // renders.
  return { assets: kept.length > 0 ? kept : NO_ASSETS, isLoading, isError, refetch };
}
