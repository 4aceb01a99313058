import { getLifetimeRewards } from '../formatting/amounts';
import type { EarnStrategyWithAllocation } from '../model/records';
import { useAllEarnStrategiesWithAllocation } from '../views/useEarnAllocation';

export function getAltRewardSummary(
  strategies: readonly EarnStrategyWithAllocation[],
  asset: string | undefined,
) {
  const paidInAsset = strategies.filter(
    ({ asset: own, reward_assets = {} }) =>
      asset !== undefined &&
      Object.hasOwn(reward_assets, asset) &&
      !Object.hasOwn(reward_assets, own),
  );
  const total = paidInAsset.reduce(
    (sum, strategy) => sum + getLifetimeRewards(strategy).converted,
    0,
  );
  return {
    strategiesPaidFullyInAltAsset: paidInAsset,
    totalRewardedFullyInAltAsset: total,
    isRewardedAsAltAsset: total > 0,
    assetEarningOn: paidInAsset[0]?.asset ?? '',
  };
}

/** What other assets earn in this one. */
export function useAltRewardAsset({
  asset,
  enabled = true,
}: {
  asset: string | undefined;
  enabled?: boolean;
}) {
  const { strategies } = useAllEarnStrategiesWithAllocation({ enabled });
  return getAltRewardSummary(strategies, asset);
}
