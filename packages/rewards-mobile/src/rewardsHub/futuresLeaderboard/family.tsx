/*
 * Adds the futures leaderboard to the hub as one item among the offers, provided that the app
 * supplies a way to navigate there. The cards take nothing from the item and just fix the size. It
 * requests nothing, so it is never reported as loading.
 */
import type { HubFamilyAnswer, HubKinds } from '../family';
import type { FuturesLeaderboardData } from '../RewardsHubContext';
import { RewardsHubFuturesLeaderboardCard } from './FuturesLeaderboardCard';

export const futuresLeaderboardKinds: HubKinds = {
  offersFuturesLeaderboard: {
    priority: 50,
    section: 'offers',
    Card: () => <RewardsHubFuturesLeaderboardCard size="md" />,
    group: 'offers',
    Featured: () => <RewardsHubFuturesLeaderboardCard size="lg" />,
  },
};

/** Only an app that has such a leaderboard leads to it. */
export const getFuturesLeaderboardItems = (
  leaderboard: FuturesLeaderboardData | undefined,
): HubFamilyAnswer => ({
  items: leaderboard?.navigateToFuturesLeaderboard ? [{ kind: 'offersFuturesLeaderboard' }] : [],
  isLoading: false,
});
