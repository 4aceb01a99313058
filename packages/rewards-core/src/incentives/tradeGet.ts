import { parseDecimal } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { useMemo } from 'react';
import { getConditionTradeKind } from './conditions';
import { mapIncentive } from './mapIncentive';
import { isIncentiveLocked } from './status';
import type { IncentivePlan } from './useUserIncentiveListCore';

/** "2.5%", or nothing where either is 0 or missing. */
export function formatRewardShare(reward: number | undefined, volume: string | undefined): string {
  const traded = parseDecimal(volume);
  const paid = parseDecimal(reward);
  if (!traded || !paid || traded.isZero() || paid.isZero()) return '';
  // Rounded down, so that no offer promises more than it pays.
  return `${paid.div(traded).mul(100).mul(10).floor().div(10)}%`;
}

/** A plan that pays for a volume of trades. */
function getTradeGetDetails(plan: IncentivePlan, now: number) {
  const incentivePlan = mapIncentive(plan, now);
  const { conditions, maxReward, hasMultipleRewards, planStatus, rewardStatus, expiryDate } =
    incentivePlan;
  const tradeCondition = plan.conditions.flatMap((condition) =>
    typeof condition === 'string' ? [] : (condition.combined_trade_volume ?? []),
  )[0];
  return {
    incentivePlan,
    tradeCondition,
    conditionTradeKind: getConditionTradeKind(conditions),
    rewardTradePercentageRatioFormatted: formatRewardShare(
      'amount' in maxReward ? maxReward.amount : undefined,
      tradeCondition?.amount,
    ),
    locked: isIncentiveLocked(planStatus, rewardStatus),
    rewardAsset: 'denominatedAsset' in maxReward ? maxReward.denominatedAsset : undefined,
    isMilestonesIncentivePlan: hasMultipleRewards,
    numberOfTickets: plan.instance?.lottery?.ticket_count,
    incentiveStatus: planStatus,
    expiresAt: expiryDate,
  };
}

export function useIncentiveTradeGetDetailsData(plan: IncentivePlan) {
  const now = useNow();
  return useMemo(() => getTradeGetDetails(plan, now), [plan, now]);
}
