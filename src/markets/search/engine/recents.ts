/*
 * Takes the stored references to recently searched and traded assets and leaves out the classes
 * that are not to be shown. The stored lists are only read. Searches also go through
 * `useAssetsWithData`, while recently traded assets come back as bare references.
 */
import type { AssetReference } from '@frontend/trading-utils';
import { useSelector } from 'react-redux';
import { recentlySearchedSelector, recentlyTradedSelector } from '../../../base/preferences';
import {
  isAwaitingOffer,
  useAssetsWithData,
  useIsBundlesEnabled,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
} from '../../markets';

type ShownClasses = Partial<Record<string, boolean>>;

/**
 * Only an explicit false hides a class. One that is not mentioned, such as currency, is kept.
 */
const keepShown = (references: readonly AssetReference[], shown: ShownClasses) =>
  references.filter(({ asset_class }) => shown[asset_class] ?? true);

/**
 * Those of a product that is switched off stay stored, and come back with it. Until it is known what is
 * offered, none is taken away.
 */
export function useOfferedAssets(references: readonly AssetReference[]) {
  const equities = useIsEquitiesEnabled();
  const bundle = useIsBundlesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  // Counting a pending answer as a yes keeps stocks from vanishing during start-up and then coming
  // back.
  const equity = equities.enabled || isAwaitingOffer(equities);
  const tokenized_asset = tokenizedAssets.enabled || tokenizedAssets.isLoading;
  return useAssetsWithData(keepShown(references, { equity, bundle, tokenized_asset }));
}

export const useRecentSearches = () => useOfferedAssets(useSelector(recentlySearchedSelector));

export function useRecentlyTradedAssets({ withBundles = true, withTokenizedAssets = true } = {}) {
  const references = useSelector(recentlyTradedSelector);
  return keepShown(references, { bundle: withBundles, tokenized_asset: withTokenizedAssets });
}
