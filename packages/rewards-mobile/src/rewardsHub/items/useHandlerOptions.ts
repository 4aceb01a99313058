/*
 * Gathers the three feature flags and the present time into the options that the incentive
 * handlers take, so those can stay plain functions without hooks.
 */
import { useNow } from '@frontend/hooks';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useDepositMatchIncentiveFlag } from '@frontend/rewards-core';
import type { RewardsHubHandlerOptions } from './types';

export const useHandlerOptions = (): RewardsHubHandlerOptions => ({
  depositMatchEnabled: useDepositMatchIncentiveFlag().isEnabled,
  lossProtectionEnabled: useBooleanFlag('lossProtectionEnabled'),
  rewardsHubTradingCompetitionsEnabled: useBooleanFlag('rewardsHubTradingCompetitionsEnabled'),
  now: useNow(),
});
