/*
 * Asks the SDK for assets with opt-in rewards, starting with four, and has mixGroups join the
 * coins and the tokenized stocks into the list to show.
 */
import { type AutoEarnAsset, RewardTypes, useLimitedAssetList } from '@frontend/earn-sdk';
import { isTokenizedAsset } from '@frontend/trade-foundation';
import { mixGroups } from './mixGroups';

const isStock = ({ asset, assetClass }: AutoEarnAsset) =>
  isTokenizedAsset({ asset, asset_class: assetClass });

/** Leaves room for tokenized stocks beside the coins. */
export function useLimitedAssetListWithHoldex() {
  const { sortedAssets, remainingAssetCount } = useLimitedAssetList({
    rewardType: RewardTypes.OptInRewards,
    initialCount: 4,
    shouldConsiderUserBalance: true,
  });
  // Filtering keeps the SDK's order within both groups; allAssets stays unmixed.
  const coins = sortedAssets.filter((entry) => !isStock(entry));
  return {
    assetList: mixGroups(coins, sortedAssets.filter(isStock)),
    allAssets: sortedAssets,
    remainingAssetCount,
  };
}
