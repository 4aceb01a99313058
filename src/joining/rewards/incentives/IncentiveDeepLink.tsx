/*
 * Waits for the plan that the route names, works out its kind and then gives its place to the
 * matching details screen. The same loading view is used while the plan is fetched and while the
 * change of screen is pending, so the customer sees one continuous wait.
 */
import { useVisibleEffect } from '@frontend/hooks';
import type { IncentivePlan } from '@frontend/rewards-core';
import {
  getIncentiveType,
  IncentiveDetailsGate,
  UserActivationDetailsLoading,
  useHandlerOptions,
} from '@frontend/rewards-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { getDetailsRoute } from './openIncentiveDetails';

/**
 * A component of its own because it calls hooks, which the gate's render callback, run only once
 * there is a plan, could not do itself.
 */
function ToDetails({ plan }: { plan: IncentivePlan }) {
  const navigation = useRootNavigation();
  const route = getDetailsRoute(getIncentiveType(plan, useHandlerOptions()));
  useVisibleEffect(() => {
    // Replaces the current screen because going back from the details would otherwise land here
    // and be sent forward again.
    navigation.replace(route, { incentiveId: plan.name });
  }, [route, plan.name]);
  return <UserActivationDetailsLoading />;
}

/** Gives way to the plan's details, once it is known of which kind it is. */
export const IncentiveDeepLink = () => (
  <IncentiveDetailsGate
    {...useRouteParams<'IncentiveDeepLink'>()}
    checkVersion={false}
    loading={<UserActivationDetailsLoading />}
  >
    {(plan) => <ToDetails plan={plan} />}
  </IncentiveDetailsGate>
);
