/*
 * Works out which catalogue categories a customer may see in a tab, by turning sign-in state and
 * the offers of equities, tokenized assets and bundles into settings for `convertTabToFilters`.
 * `filters` is undefined both during loading and without a tab; `isLoading` tells the two apart.
 */
import { convertTabToFilters } from '@frontend/asset-catalog-search';
import type { AssetTab } from '@frontend/explore-content';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import {
  isAwaitingOffer,
  useIsBundlesEnabled,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
} from '../../../markets/markets';

/**
 * Having both kinds gives `both` only under the unified setting; otherwise equities win and the
 * tokenized ones are left out of the stocks.
 */
function getStocksShown(hasEquities: boolean, hasTokenized: boolean, isUnified: boolean) {
  if (hasEquities) return hasTokenized && isUnified ? 'both' : 'equities';
  return hasTokenized ? 'holdex' : 'none';
}

/** The catalogue's categories of a tab, as far as this customer is offered them. */
export function useEnabledSearchFilters({
  tab,
  enabled = true,
}: {
  tab: AssetTab | undefined;
  enabled?: boolean;
}) {
  // When this is false, `isLoading` is false at once, whatever the two queries below report.
  const isAsked = useSelector(isAuthenticatedSelector) && enabled;
  const equities = useIsEquitiesEnabled({ enabled: isAsked });
  const tokenized = useTokenizedAssetsConfig({ enabled: isAsked });
  // Asked for visitors too, unlike the two above, and `isLoading` does not wait for it.
  const hasBundles = useIsBundlesEnabled({ enabled });
  const isUnified = useIsUnifiedEquitiesHoldexEnabled();
  // A visitor has no preferences to wait for.
  const isLoading =
    isAsked && (isAwaitingOffer(equities) || !tokenized.hasLoadedPrefsAndOnboarding);
  if (isLoading || !tab) return { filters: undefined, isLoading };

  const filters = convertTabToFilters(tab, {
    bundles: hasBundles && {
      canSee: true,
      withTokenizedAssets: tokenized.bundlesEnabled,
      withEquities: equities.usRiaEquitiesBundlesEnabled,
    },
    equitiesAndHoldex: getStocksShown(equities.enabled, tokenized.enabled, isUnified),
  });
  return { filters, isLoading };
}
