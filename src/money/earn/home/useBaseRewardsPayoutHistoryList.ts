import { useIsOnlyEligibleForBaseRewards } from '@frontend/earn-sdk';
import type { PayoutWithProgress } from './earnPayouts';
import { useEarnPayouts } from './useEarnPayouts';

const TITLE = 'base-rewards-payout-history-list-title';

export type BaseRewardsPayoutRow =
  typeof TITLE | { type: 'base-rewards-payout-history-list-item'; payout: PayoutWithProgress };

/** For somebody who has no other way to earn; the others read their payouts on the assets' pages. */
export function useBaseRewardsPayoutHistoryList(): BaseRewardsPayoutRow[] {
  const { payoutsWithProgress, totalEarnPayouts } = useEarnPayouts();
  const { isOnlyEligibleForBaseRewards } = useIsOnlyEligibleForBaseRewards();
  if (!isOnlyEligibleForBaseRewards || totalEarnPayouts.length === 0) return [];
  return [
    TITLE,
    ...payoutsWithProgress.map((payout) => ({
      type: 'base-rewards-payout-history-list-item' as const,
      payout,
    })),
  ];
}
