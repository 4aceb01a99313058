import { useBixobacks } from '@frontend/rewards-core';
import type { HubFamilyAnswer, HubKinds } from '../family';
import { RewardsHubBixobacksCard } from './RewardsHubBixobacksCard';

/** Shown only at the top of the hub, when nothing else is left for it. */
export const bixobacksKinds: HubKinds = {
  offersBixobacks: {
    priority: 60,
    section: 'offers',
    group: 'offers',
    Featured: RewardsHubBixobacksCard,
  },
};

export function useBixobacksItems(): HubFamilyAnswer {
  const { data, isAvailable, isLoading, isRefreshing, refetch } = useBixobacks();
  return {
    items: data ? [{ kind: 'offersBixobacks' }] : [],
    // The hub waits for no verification whose state may never be known.
    isLoading: isAvailable && isLoading,
    isRefreshing,
    refetch,
    featured: { bixobacksAvailable: data !== undefined },
  };
}
