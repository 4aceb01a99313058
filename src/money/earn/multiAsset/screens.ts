/*
 * Maps route names to their components; the keys have to match the names in feature.ts.
 */
import { MultiAssetStakingAmounts } from './MultiAssetStakingAmounts';
import { MultiAssetStakingReview } from './MultiAssetStakingReview';
import { MultiAssetStakingStack } from './MultiAssetStakingStack';

export const screens = {
  MultiAssetStaking: MultiAssetStakingStack,
  MultiAssetStakingAmounts,
  MultiAssetStakingReview,
};
