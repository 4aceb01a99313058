/*
 * Waits behind a loader until the vault of the linked asset can be opened, and goes there. If the
 * asset is gated, or nothing has opened within five seconds, it leads to buying the asset.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import { useLinkedAsset } from '../../../markets/markets';

import { useNavigateToDeFiEarn } from '../useNavigateToEarn';

const DEFAULT_ASSET = 'USDC';
const PATIENCE_MS = 5000;

/** A link to the vault of an asset, or to buying it where there is no vault to open. */
export function EarnDeFiDeepLinkScreen() {
  const navigation = useRootNavigation();
  const asset = useLinkedAsset(useRouteParams<'EarnDeFiDeepLink'>()?.asset ?? DEFAULT_ASSET);
  const { canNavigate, isAssetGated, navigateToDeFiEarn } = useNavigateToDeFiEarn({ asset });
  const isDone = useRef(false);

  // An effect event sees the latest asset and navigation without making the effect below restart
  // its timer for them.
  const leave = useEffectEvent((to: 'vault' | 'purchase') => {
    // The first departure wins; later calls do nothing.
    if (isDone.current) return;
    isDone.current = true;
    if (to === 'vault') return navigateToDeFiEarn({ fromDeepLink: true });
    const trade = { tradeType: 'buy', contextualAsset: asset, assetClass: 'currency' };
    // Index 2 puts Trade on top, with the earn view and the portfolio beneath it for going back.
    navigation.reset({
      index: 2,
      routes: [
        { name: 'HomeTabs', params: { screen: 'Portfolio' } },
        { name: 'EarnView' },
        { name: 'Trade', params: trade },
      ],
    });
  });

  useEffect(() => {
    if (isAssetGated) return leave('purchase');
    // If canNavigate turns true after three seconds, the cleanup cancels the longer timer and the
    // vault opens instead of the purchase.
    const timer = canNavigate
      ? setTimeout(() => leave('vault'), 0)
      : setTimeout(() => leave('purchase'), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isAssetGated, canNavigate]);

  return <DeferredRouteLoader />;
}
