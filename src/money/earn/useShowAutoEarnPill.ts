/*
 * Decides whether to show the auto earn pill, from a feature flag, the sign-in state and the
 * customer's rewards.
 */
import { useAutoEarnEligibility, useAutoEarnMetadata } from '@frontend/earn-sdk';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useSelector } from 'react-redux';

/** For a customer who could earn on more than they do. */
export function useShowAutoEarnPill() {
  const isOffered = useBooleanFlag('showAutoEarnPill');
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { areAllAvailableRewardsActive, isLoading } = useAutoEarnMetadata();
  const { isAutoEarnAvailableToUser } = useAutoEarnEligibility();
  // False while the metadata loads, so the pill doesn't appear and then vanish for someone whose
  // rewards are all active.
  const hasMoreToEarn = !isLoading && isAutoEarnAvailableToUser && !areAllAvailableRewardsActive;
  return { showAutoEarnPill: isOffered && isAuthenticated && hasMoreToEarn, isLoading };
}
