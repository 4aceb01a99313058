/*
 * Loads the eligible referral plans when the flow is on, and maps the first to the customer's
 * default plan.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useSelector } from 'react-redux';
import { useListEligibleReferralPlans } from '../operations';
import { mapReferrerPlan } from './referrerPlan';

/** The plans under which the customer can invite others. */
export function useReferrerData({ blockQuery = false } = {}) {
  const isFlowEnabled = useBooleanFlag('isReferralFlowEnabled');
  // `useSelector` has to stay first: behind a false operand it would be skipped, and the order of
  // hooks would change between renders.
  const isEnabled = useSelector(isAuthenticatedSelector) && isFlowEnabled && !blockQuery;
  const { data, error, isLoading, isRefetching, refetch } = useListEligibleReferralPlans({
    options: { enabled: isEnabled },
  });
  // Hides cached plans too once the query is disabled.
  const plan = isEnabled ? data?.[0] : undefined;
  return {
    isEnabled,
    data: plan && { defaultPlan: mapReferrerPlan(plan) },
    error,
    isLoading,
    isRefetching,
    refetch,
  };
}
