/*
 * Decides whether the customer's incentives are requested at all, and derives the single-plan and
 * loss-protection lookups from that one list. Both lookups go through useUserIncentiveList, so
 * sign-in, the two flags and the kind of app gate them as well.
 */
import { isConsumer, isPro } from '@frontend/design-system-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  type IncentiveListQuery,
  useIncentiveDetailsCore,
  useUserIncentiveListCore,
} from '@frontend/rewards-core';
import { useSelector } from 'react-redux';

/** The customer's promotions, where this app offers any. */
export function useUserIncentiveList(enabled = true, query?: IncentiveListQuery) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const hasHub = useBooleanFlag('rewardsHubEnabled');
  const hasIncentives = useBooleanFlag('userActivationIncentivesEnabled');
  return useUserIncentiveListCore({
    enabled: enabled && isAuthenticated && hasHub && hasIncentives && (isConsumer || isPro),
    query,
  });
}

/** By the plan's name. */
export const useIncentiveDetails = (incentiveId: string) =>
  useIncentiveDetailsCore(incentiveId, useUserIncentiveList());

export function useEnrolledLossProtectionIncentive({ enabled = true } = {}) {
  // The flag comes first in the condition so that its hook runs even when enabled is false.
  const list = useUserIncentiveList(useBooleanFlag('lossProtectionEnabled') && enabled);
  // Others may have filled the cache while this list is switched off.
  const data = list.isEnabled
    ? list.data.find(({ instance }) => instance?.loss_protection)
    : undefined;
  // Here data is one incentive instead of the list; isAvailable is false when nothing matches and
  // when the list is switched off.
  return { ...list, data, isAvailable: data !== undefined };
}
