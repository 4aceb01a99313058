/*
 * Gathers what the offered tabs find for a term and turns it into sections in the order of the
 * tabs. Currencies, stocks, tokenized assets and bundles are searched apart, split by type in
 * useAssetsByType, then paired with the loading, retry and paging state of their source. Withheld
 * assets are taken out last, from the sections as well as from the recently traded ones.
 */
import { quoteSelector } from '@frontend/app-core';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import type { AssetTab } from '@frontend/explore-content';
import { useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import { type AssetReference, getAssetKey } from '@frontend/trading-utils';
import { useSelector } from 'react-redux';
import { forexSelector } from '../../markets';

import type { SearchViewData } from '../searchViewSelector';
import { assetTabToTranslatedLabel, useTranslation } from '../texts';
import { type AssetList, EMPTY_FOREX_LIST, TabToFilters } from './assetsByType';
import { mergeUnifiedEquitiesAndHoldexForSearch } from './merge';
import {
  useEquitiesSearchAssets,
  useSearchBundlesList,
  useTokenizedEquitiesSearchAssets,
  useTradableListState,
} from './productLists';
import type { Section, TabList } from './sections';
import { useAssetListState } from './useAssetListState';
import { useAssetsByType } from './useAssetsByType';
import { useHiddenAssets } from './useHiddenAssets';
import { type SearchControls, useStockOfferRetry } from './useSearchControls';
import { useSearchableAssetList } from './useSortAssets';

export interface SectionOptions {
  exclude?: readonly AssetReference[];
  hasFuzzyBundles?: boolean;
  /** Lists the customer's own currency among the others, which all trade against it. */
  hasOwnCurrency?: boolean;
}

/** What each of the tabs finds for the term, and what of it was traded lately. */
export function useSearchSections(
  { assets, hiddenAssetsMap, ...maps }: SearchViewData,
  { searchTerm, tabs }: SearchControls,
  { exclude = [], hasFuzzyBundles = false, hasOwnCurrency = false }: SectionOptions = {},
) {
  const { t } = useTranslation();
  const offers = (tab: AssetTab) => tabs.includes(tab);
  // Tokenized assets are merged into the stocks only where there is a stock tab to hold them. This
  // flag also keeps their search enabled when they have no tab of their own.
  const isUnified = useIsUnifiedEquitiesHoldexEnabled() && offers('stock');
  const getUnderlyingEquitySymbol = useGetUnderlyingEquitySymbol();
  const forexCodes = new Set(useSelector(forexSelector).map(({ asset }) => asset));
  const ownCurrency = useSelector(quoteSelector);
  // The set is made anew on each render, so adding to it leaves the store's list alone.
  if (hasOwnCurrency) forexCodes.add(ownCurrency);

  const listState = useAssetListState();
  const tradableState = useTradableListState();
  const currencies = useSearchableAssetList({ assets, searchTerm, ...maps });
  const retryOffer = useStockOfferRetry();
  const stocks = useEquitiesSearchAssets({ searchTerm, enabled: offers('stock') && !retryOffer });
  // While the offer of stocks can't be determined, their search is disabled and the section
  // carries the retry for the profile instead. The stock and etf sections share this one function,
  // which callAll relies on to call it once.
  const equities = retryOffer ? { ...stocks, retry: retryOffer } : stocks;
  const tokenizedAssets = useTokenizedEquitiesSearchAssets({
    searchTerm,
    enabled: offers('tokenized_assets') || isUnified,
    ...maps,
  });
  const { bundles, ...bundlesState } = useSearchBundlesList({
    searchTerm,
    enabled: offers('bundle'),
    isFuzzy: hasFuzzyBundles,
  });

  const { hiddenAssets } = useHiddenAssets();
  const withheld = [...exclude, ...hiddenAssets, ...Object.values(hiddenAssetsMap)];
  // The values of hiddenAssetsMap may be empty, so those are skipped before a key is made.
  // Comparing by key lets a bare reference withhold a full asset.
  const withheldKeys = new Set(withheld.flatMap((asset) => (asset ? getAssetKey(asset) : [])));
  const shown = (list: AssetList) => list.filter((asset) => !withheldKeys.has(getAssetKey(asset)));

  const byType = useAssetsByType({
    searchTerm,
    cryptoList: currencies.filter(TabToFilters.crypto),
    forexList: offers('forex')
      ? currencies.filter(({ asset }) => forexCodes.has(asset))
      : EMPTY_FOREX_LIST,
    equityList: isUnified
      ? mergeUnifiedEquitiesAndHoldexForSearch({
          equities: equities.assets,
          tokenizedAssets,
          getUnderlyingEquitySymbol,
          preferStandaloneByMarketCap: searchTerm === '',
        })
      : equities.assets,
    bundlesList: bundles,
    tokenizedEquitiesList: tokenizedAssets,
    useRecentlyTradedBundles: offers('bundle'),
    useRecentlyTradedTokenizedAssets: offers('tokenized_assets') || isUnified,
  });
  // There is no entry for 'all', so that tab yields no section below. Lists from the same source
  // share its state: crypto and forex wait for the same asset list, stock and etf for the same
  // equities. Tokenized assets have no recent list, so recentlyTradedOf gives an empty one for
  // their tab.
  const lists: Partial<Record<AssetTab, TabList & { recent?: AssetList }>> = {
    crypto: { ...listState, assets: byType.crypto, recent: byType.recentlyTradedCrypto },
    stock: { ...equities, assets: byType.stocks, recent: byType.recentlyTradedStocks },
    etf: { ...equities, assets: byType.etfs, recent: byType.recentlyTradedETFs },
    tokenized_assets: { ...tradableState, assets: byType.tokenizedEquities },
    bundle: { ...bundlesState, assets: byType.bundles, recent: byType.recentlyTradedBundles },
    forex: { ...listState, assets: byType.forex, recent: byType.recentlyTradedForex },
  };

  // Spreading the list keeps its state, while assets is replaced by what may be shown. A section
  // whose assets are all withheld stays, with an empty list, so its retry and loading state still
  // count.
  const sections = tabs.flatMap((tab): Section[] => {
    const list = lists[tab];
    const header = assetTabToTranslatedLabel(t, tab);
    return list ? [{ ...list, assets: shown(list.assets), tab, header }] : [];
  });
  /** Of a list from elsewhere, those that this search may show. */
  const keepListable = (list: AssetList) =>
    shown(list).filter(
      (asset) =>
        (isUnified && TabToFilters.tokenized_assets(asset)) ||
        sections.some(({ tab }) => TabToFilters[tab](asset)),
    );
  return {
    sections,
    keepListable,
    // For 'all' the undivided list is used, so keepListable has to drop types without a section:
    // with no etf tab, a recently traded fund is left out.
    recentlyTradedOf: (tab: AssetTab) =>
      keepListable(tab === 'all' ? byType.recentlyTraded : (lists[tab]?.recent ?? [])),
  };
}
