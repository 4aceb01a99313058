/*
 * Declares the staking stack with its two screens, whose components are loaded through a dynamic
 * import.
 */
import { defineFeature, screen, stack } from '../../../base/registry';

export const routes = {
  root: { MultiAssetStaking: stack() },
  MultiAssetStaking: { MultiAssetStakingAmounts: screen(), MultiAssetStakingReview: screen() },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
