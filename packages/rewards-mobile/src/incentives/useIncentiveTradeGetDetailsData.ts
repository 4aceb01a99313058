/*
 * Takes the core details of an incentive plan and adds its reward and trade amounts as formatted
 * text.
 */
import {
  type IncentivePlan,
  useIncentiveTradeGetDetailsData as useCoreDetailsData,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';

export function useIncentiveTradeGetDetailsData(plan: IncentivePlan) {
  const details = useCoreDetailsData(plan);
  // Without a trade condition, asset is undefined and amount is 0.
  const { asset, amount = 0 } = details.tradeCondition ?? {};
  return {
    ...details,
    rewardAmountFormatted: useRewardAmountFormatted(details.incentivePlan.maxReward),
    tradeAmountFormatted: useRewardAmountFormatted(asset, Number(amount)),
  };
}
