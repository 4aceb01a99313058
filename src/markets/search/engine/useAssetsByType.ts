/*
 * Sorts the lists a search found into one set per asset type and adds the recently traded assets,
 * both together and per type. References to traded assets are narrowed to what the term found
 * before useAssetsWithData resolves them, and the TabToFilters tests then split the resolved
 * assets.
 */
import { getAssetKey } from '@frontend/trading-utils';
import { useAssetsWithData } from '../../markets';
import { type AssetList, getAssetsByType, TabToFilters } from './assetsByType';
import { useRecentlyTradedAssets } from './recents';

interface Lists {
  cryptoList: AssetList;
  equityList: AssetList;
  bundlesList: AssetList;
  forexList: AssetList;
  tokenizedEquitiesList: AssetList;
  searchTerm: string;
  useRecentlyTradedBundles?: boolean;
  useRecentlyTradedTokenizedAssets?: boolean;
}

export function useAssetsByType({
  cryptoList,
  equityList,
  bundlesList,
  forexList,
  tokenizedEquitiesList,
  searchTerm,
  useRecentlyTradedBundles: withBundles = true,
  useRecentlyTradedTokenizedAssets: withTokenizedAssets = true,
}: Lists) {
  const traded = useRecentlyTradedAssets({ withBundles, withTokenizedAssets });
  // With an empty term nothing was searched, so the set stays empty and the traded list is used
  // whole. With a term, a traded asset stays only if its key is among those found.
  const found = new Set(
    searchTerm === ''
      ? []
      : [cryptoList, equityList, forexList, tokenizedEquitiesList].flat().map(getAssetKey),
  );
  const { assets: recentlyTraded } = useAssetsWithData(
    searchTerm === '' ? traded : traded.filter((reference) => found.has(getAssetKey(reference))),
  );
  return {
    ...getAssetsByType(cryptoList, equityList, bundlesList, forexList, tokenizedEquitiesList),
    recentlyTraded,
    recentlyTradedCrypto: recentlyTraded.filter(TabToFilters.crypto),
    recentlyTradedStocks: recentlyTraded.filter(TabToFilters.stock),
    recentlyTradedETFs: recentlyTraded.filter(TabToFilters.etf),
    recentlyTradedBundles: recentlyTraded.filter(TabToFilters.bundle),
    recentlyTradedForex: recentlyTraded.filter(TabToFilters.forex),
  };
}
