import type { RewardsNavigator } from '@frontend/rewards-mobile';
import { StackActions } from '@react-navigation/native';
import { navigationRef, type RootParamList } from '../../base/navigation';

/** Takes the calling screen's place, so that the way back leads past it. */
export function navigateToRecurringBuyOrder(
  navigator: RewardsNavigator | undefined,
  { asset }: { asset: string },
): void {
  const params: RootParamList['Trade'] = {
    tradeType: 'buy',
    assetClass: 'currency',
    contextualAsset: asset,
    openOnMountPanelType: 'intervalPanel',
    preselectRecurringOrderInterval: 'week',
  };
  (navigator ?? navigationRef.current)?.dispatch(StackActions.replace('Trade', params));
}
