import { useVisibleEffect } from '@frontend/hooks';
import {
  getIncentiveType,
  UserActivationDetailsLoading,
  useHandlerOptions,
  useIncentiveDetails,
} from '@frontend/rewards-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { getDetailsRoute } from './openIncentiveDetails';

/** Gives way to the plan's details, once it is known of which kind it is. */
export function IncentiveDeepLink() {
  const { incentiveId } = useRouteParams<'IncentiveDeepLink'>();
  const navigation = useRootNavigation();
  const { incentiveDetails, isLoading, isRefreshing } = useIncentiveDetails(incentiveId);
  const options = useHandlerOptions();
  const type = incentiveDetails ? getIncentiveType(incentiveDetails, options) : 'generic';
  const isResolving = !incentiveDetails && (isLoading || isRefreshing);
  useVisibleEffect(() => {
    if (!isResolving) navigation.replace(getDetailsRoute(type), { incentiveId });
  }, [isResolving, type, incentiveId]);
  return <UserActivationDetailsLoading />;
}
