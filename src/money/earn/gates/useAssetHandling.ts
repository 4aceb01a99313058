/*
 * Records the pick of an asset from a list and opens the trade form as a purchase of it. The name
 * of the current route goes into the tracking, so the hook has to be used inside a screen.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRoute } from '@react-navigation/native';
import type { useRootNavigation } from '../../../base/navigation';

/** Buys an asset that a list of earning ones shows. */
export function useAssetHandling(
  navigation: Pick<ReturnType<typeof useRootNavigation>, 'navigate'>,
) {
  const { name } = useRoute();
  function handleAssetSelect({ asset, asset_class }: { asset: string; asset_class: string }): void {
    void trackingPlan.elementClicked({
      displayedIn: `${name} - Earn Buy`,
      elementId: `EarnBuyAsset-${asset}`,
      type: 'Button',
    });
    navigation.navigate('Trade', {
      screen: 'Define',
      params: { tradeType: 'buy', receiveAsset: asset, receiveAssetClass: asset_class },
    });
  }
  return { handleAssetSelect };
}
