/*
 * Builds the rows from the market query, the stored favourites and the shared filter and search
 * state. Outside a search the chosen filter decides which markets appear; during one the filter is
 * ignored and the search index decides.
 */
import { useTap } from '@frontend/app-core';
import { type PropHolding, useGetAllExternalMarkets } from '@frontend/props-trading';
import type { ExternalMarket } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { filterMarkets } from './filterMarkets';
import { marketFilter$, searchEnabled$, searchTerm$ } from './listState';
import type { PropListItem } from './propListItems';
import { useTranslation } from './texts';
import { usePropsFavorites } from './usePropsFavorites';
import { useSearchPropsAssets } from './useSearchPropsAssets';

const SKELETONS = Array.from({ length: 6 }, (): PropListItem => ({ type: 'skeleton' }));
/**
 * One array for all renders: a new one each time would rebuild the search index and the filtered
 * list while nothing is loaded.
 */
const NO_MARKETS: ExternalMarket[] = [];
const toList = (markets: Map<string, ExternalMarket>) => [...markets.values()];

const toBalanceItem = (holding: PropHolding): PropListItem => ({
  type: 'balance',
  // A coin may have several markets.
  asset: holding.pair,
  asset_class: 'external_pair',
  holding,
});

const toMarketItem = (market: ExternalMarket): PropListItem => ({
  type: 'market',
  asset: market.symbol,
  asset_class: 'external_pair',
  market,
});

/** The rows below an account: its positions and the markets, or what a search has found. */
export function usePropListItems(holdings: readonly PropHolding[] = []) {
  const { t } = useTranslation();
  const query = useGetAllExternalMarkets({ options: { select: toList } });
  const markets = query.data ?? NO_MARKETS;
  const filter = useTap(marketFilter$);
  const isSearching = useTap(searchEnabled$);
  const term = useTap(searchTerm$).trim();
  const { isFavorite } = usePropsFavorites();
  const index = useSearchPropsAssets(markets);

  const shown = useMemo(() => {
    if (!isSearching) return filterMarkets(markets, filter, isFavorite);
    // A search without a term, or with spaces only, shows all markets in the order of the query.
    return term === '' ? markets : index.search(term).map(({ item }) => item.asset);
  }, [markets, filter, isFavorite, isSearching, term, index]);

  // After a failed first load there is no data and nothing pending, so there are no rows and
  // `isEmpty` is true; `query` tells that apart from a filter that matches nothing.
  const rows = query.isPending ? SKELETONS : shown.map(toMarketItem);
  const balances: PropListItem[] =
    holdings.length > 0 ? [{ type: 'balance-heading' }, ...holdings.map(toBalanceItem)] : [];
  // With three holdings while the markets load, this gives 1 + 3 + 1 + 1 + 6 = 12 items.
  const items: PropListItem[] = isSearching
    ? rows
    : [
        ...balances,
        { type: 'header', title: t('PROPS.MARKETS.TITLE') },
        { type: 'filter' },
        ...rows,
      ];
  return { query, markets, items, isEmpty: rows.length === 0, isSearching, term, filter };
}
