/*
 * Gathers what the hub's families answer into one object for the screen. Their items are flattened
 * and sorted, one may be taken out as featured, and the rest are dealt to sections by their kind.
 * Loading, refreshing and failure are folded together from the same families.
 */
import { useVisibleEffect } from '@frontend/hooks';
import {
  useSpinGameEligibilityTracking,
  useSpinGameHistory,
  useSpinToWinEnabled,
} from '@frontend/rewards-core';
import type { HubSection } from './family';
import { useRewardsHubFeatured } from './featured/useRewardsHubFeatured';
import { getHubKind, useHubFamilies } from './hubFamilies';
import { sortRewardsHubItemsByPriority } from './items/chooseItems';
import type { FuturesLeaderboardData, RewardsHubData } from './RewardsHubContext';

/** All that the hub shows. Each item stands in one place. */
export function useRewardsHub(
  futuresLeaderboard: FuturesLeaderboardData | undefined,
): RewardsHubData {
  const families = useHubFamilies(futuresLeaderboard);
  const hasSpinGame = useSpinToWinEnabled();
  const spinGame = useSpinGameHistory(hasSpinGame);
  // Asks again when the hub comes into view. `cancelRefetch: false` lets a request that is already
  // under way finish instead of starting it anew.
  useVisibleEffect(() => {
    if (hasSpinGame) void spinGame.refetch({ cancelRefetch: false });
  }, [hasSpinGame]);
  useSpinGameEligibilityTracking(spinGame.data?.status);
  const items = sortRewardsHubItemsByPriority(families.flatMap((family) => family.items));
  const { featuredItem, turnFeatured } = useRewardsHubFeatured(families, items);
  // Filtering keeps the sorted order. The featured item is left out by identity, so it has to be
  // the very object from `items`, not a copy. An item without a known kind or without a `Card`
  // lands in no section.
  const itemsOf = (section: HubSection) =>
    items.filter((item) => {
      const kind = getHubKind(item);
      return item !== featuredItem && kind?.section === section && kind.Card;
    });
  // A family that is being tried again doesn't count as loading while there are items to show, so
  // a retry doesn't blank the hub; its section's failure then says `isRetrying`.
  return {
    spinGame,
    sections: {
      featuredItem,
      specialEventItems: itemsOf('specialEvents'),
      competitionItems: itemsOf('competitions'),
      offersItems: itemsOf('offers'),
      referralItems: itemsOf('referrals'),
      completedItems: itemsOf('completed'),
    },
    turnFeatured,
    isLoading: families.some(
      ({ isLoading, isTriedAgain }) => isLoading && !(isTriedAgain && items.length > 0),
    ),
    isRefreshing: families.some(({ isRefreshing }) => isRefreshing),
    hasFailed: families.some(({ hasFailed }) => hasFailed),
    failures: Object.fromEntries(
      families.flatMap(({ section, hasFailed, isTriedAgain, isLoading, refetch }) =>
        section && hasFailed
          ? [
              [
                section,
                { isRetrying: isLoading && isTriedAgain === true, onRetry: () => void refetch?.() },
              ],
            ]
          : [],
      ),
    ),
    refetch: () => Promise.all(families.map(({ refetch }) => refetch?.())),
  };
}
