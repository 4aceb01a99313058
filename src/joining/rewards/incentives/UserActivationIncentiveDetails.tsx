/*
 * Connects the package's activation details to this app's trade flow and takes the incentive from
 * the route.
 */
import { UserActivationIncentiveDetails as PackageScreen } from '@frontend/rewards-mobile';
import { useCallback } from 'react';
import { useRouteParams } from '../../../base/navigation';
import { useTradeCallbacks } from '../../../trading/trade';

export function UserActivationIncentiveDetails() {
  const { incentiveId } = useRouteParams<'UserActivationIncentiveDetails'>();
  const { buy } = useTradeCallbacks();
  // Calls `buy` without arguments, so whatever the package passes on a press does not reach it.
  // The callback keeps its identity as long as `buy` does.
  const onTradePress = useCallback(() => buy(), [buy]);
  return <PackageScreen incentiveId={incentiveId} onTradePress={onTradePress} />;
}
