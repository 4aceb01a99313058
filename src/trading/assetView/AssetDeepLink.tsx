import { getCommonAssetName } from '@frontend/formatting-core';
import { useVisibleEffect } from '@frontend/hooks';
import type { AssetReference } from '@frontend/trading-utils';
import { useRootNavigation, useRouteParams } from '../../base/navigation';
import { DeferredRouteLoader } from '../../components/DeferredRouteLoader';
import { useAssetsWithData, useUnifiedAssetDetailsNavigation } from '../../markets/markets';
import { useUnifiedHoldexDeepLinkResolution } from './holdex/useUnifiedHoldexDeepLinkResolution';

/** What a code in a link may mean, the likeliest first. Links come in any case. */
function getLinkCandidates(code: string): [AssetReference, ...AssetReference[]] {
  const asset = code.toUpperCase();
  const twin = { asset: asset.replace(/X$/, 'x'), asset_class: 'tokenized_asset' };
  return [
    { asset: getCommonAssetName(asset), asset_class: 'currency' },
    { asset, asset_class: 'equity' },
    ...(asset.endsWith('X') ? [twin] : []),
  ];
}

/** Gives way to the asset's page, once it is known which that is. */
export function AssetDeepLink() {
  const { assetName, assetClass } = useRouteParams<'AssetDeepLink'>();
  const navigation = useRootNavigation();
  const candidates = assetClass
    ? ([{ asset: assetName, asset_class: assetClass }] as const)
    : getLinkCandidates(assetName);
  const { assets, isLoading } = useAssetsWithData(candidates, { enabled: !assetClass });
  // A coin comes first, so its page need not wait for the list of stocks, which may be failing.
  const isCoin = assets[0]?.asset_class === 'currency';
  const isResolving = (useUnifiedHoldexDeepLinkResolution().isLoading || isLoading) && !isCoin;
  const { getAssetNavigationParams } = useUnifiedAssetDetailsNavigation();
  const target = getAssetNavigationParams(assets[0] ?? candidates[0]);

  useVisibleEffect(() => {
    if (isResolving) return;
    navigation.replace('Asset', { assetName: target.assetName, assetClass: target.assetClass });
  }, [isResolving, target.assetName, target.assetClass, navigation]);

  return <DeferredRouteLoader />;
}
