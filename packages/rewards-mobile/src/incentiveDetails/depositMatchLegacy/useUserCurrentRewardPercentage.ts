/*
 * Finds the customer's reward rate from what the community has deposited, by taking the number of
 * the current tier and looking it up in the table for members or in the base table.
 */
import { useDepositMatchIncentiveFlag, useDepositMatchTierTable } from '@frontend/rewards-core';

interface RateInput {
  /** In US dollars. */
  communityRunningNetDepositsAmount: number;
  isVorlanPlusSubscriptionActive: boolean;
}

/** The customer's rate, and the one that the community reaches next, as fractions. */
export function useUserCurrentRewardPercentage({
  communityRunningNetDepositsAmount,
  isVorlanPlusSubscriptionActive,
}: RateInput) {
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  const { currentTier, maxTierBase, tierTableBase, tierTableVorlanPlus } = useDepositMatchTierTable(
    { communityRunningNetDepositsAmount },
  );
  // The subscription counts only while the flag is on; with it off, a subscriber gets the base
  // table too.
  const isMember = isVorlanPlusEnabled && isVorlanPlusSubscriptionActive;
  const table = isMember ? tierTableVorlanPlus : tierTableBase;
  const rateOf = (number: number) => table.find(({ tier }) => tier === number)?.rewardPercentage;
  // Without a tier both rates are missing, which callers have to tell apart from 0.
  if (!currentTier) return {};
  // With the flag on, tier 2 is followed by the rate of tier 3, or by undefined if the table has
  // no tier 3. With it off, the second rate is that of the highest base tier.
  return {
    currentUserRewardPercentage: rateOf(currentTier.tier),
    nextTierRewardPercentage: isVorlanPlusEnabled
      ? rateOf(currentTier.tier + 1)
      : maxTierBase?.rewardPercentage,
  };
}
