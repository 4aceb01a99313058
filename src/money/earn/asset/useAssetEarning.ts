import {
  type EarnStrategyWithAllocation,
  getEarningAmounts,
  hasActiveAllocation,
  isAutoEarnStrategy,
  isStakingStrategy,
  useAllEarnStrategiesWithAllocation,
  useAutoEarnSingleAssetDetails,
} from '@frontend/earn-sdk';
import { sumByAsset } from '../home/useAssetsRewardAllocationInfo';
import { getRewardedAmount } from '../strategyOptions/breakdown';

const isLeaving = ({ allocation }: EarnStrategyWithAllocation) =>
  allocation !== undefined &&
  getEarningAmounts(allocation).native < Number(allocation.amount_allocated.total.native);

const NOTHING = { native: 0, converted: 0 };

/** All that one asset earns, and by what. */
export function useAssetEarning(asset: string) {
  const { strategies: all, ...query } = useAllEarnStrategiesWithAllocation();
  const { rewardType, autoEarn, isAutoEarnActive } = useAutoEarnSingleAssetDetails(asset, true);
  const ofAsset = all.filter((strategy) => strategy.asset === asset);
  const allocated = ofAsset.filter(
    (strategy) =>
      !isAutoEarnStrategy(strategy) &&
      strategy.allocation !== undefined &&
      hasActiveAllocation(strategy.allocation),
  );
  const ofAllocated = sumByAsset(allocated).get(asset);
  return {
    ...query,
    /** Nothing has ever been offered on it, or it doesn't exist. */
    isUnknown: all.length > 0 && ofAsset.length === 0,
    strategies: allocated,
    autoEarnStrategy: ofAsset.find(isAutoEarnStrategy),
    rewardType,
    canAutoEarn: isAutoEarnActive || autoEarn === 'possible',
    isAutoEarnActive,
    // What is being unstaked is allocated until it is free, but not staked.
    isStakingAsset:
      allocated.length > 0 &&
      allocated.every((each) => isStakingStrategy(each) && !isLeaving(each)),
    isAutoEarnOnly: allocated.length === 0,
    totalAllocated: ofAllocated?.amountAllocated ?? NOTHING,
    /** Not every backend keeps count of it. */
    totalEarned: getRewardedAmount(ofAsset),
  };
}
