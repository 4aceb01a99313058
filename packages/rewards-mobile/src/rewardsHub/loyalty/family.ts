/*
 * Tells the hub whether to list the loyalty card and how to refresh it. The item depends on the
 * release stage alone, and the user status is queried only while the card is offered.
 */
import { useGetUserStatus } from '@frontend/zweb-internal-handlers';
import { useLoyaltyCurrentReleaseStage } from '../../loyalty/useLoyaltyData';
import type { HubFamilyAnswer, HubKinds } from '../family';
import { RewardsHubLoyaltyCard } from './RewardsHubLoyaltyCard';

export const loyaltyKinds: HubKinds = {
  loyalty: { priority: 5, section: 'offers', Card: RewardsHubLoyaltyCard },
};

/** The card says how many points there are, and leads on without an answer too. */
export function useLoyaltyItems(): HubFamilyAnswer {
  const isOffered = useLoyaltyCurrentReleaseStage() !== undefined;
  const { isRefetching, refetch } = useGetUserStatus({ options: { enabled: isOffered } });
  // Never reports loading, so the hub needn't wait for the points.
  return {
    items: isOffered ? [{ kind: 'loyalty' }] : [],
    isLoading: false,
    isRefreshing: isRefetching,
    refetch: isOffered ? refetch : undefined,
  };
}
