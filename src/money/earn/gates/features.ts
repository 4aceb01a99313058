import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';

export const useIsBuyAndEarnUsdcFlowEnabled = () => useBooleanFlag('enableBuyAndEarnUsdcFlow');
export const useIsBuyAndEarnTestingEnabled = () => useBooleanFlag('enableBuyAndEarnTesting');

/** What an unreadable variant stands for too. */
const ALL = 100;

export function toDefaultPercentage(variant: string | undefined): number {
  const percentage = Number(variant ?? ALL);
  return percentage >= 0 && percentage <= 100 ? percentage : ALL;
}

/** Whether several assets can be staked at once, and how much of each is suggested. */
export function useIsMultipleAssetStakingEnabled() {
  const isEnabled = useBooleanFlag('enableMultipleAssetStaking');
  const { variant } = useExperiment('multi_asset_flow_default_percentage_v1', {
    autoStartExperiment: isEnabled,
  });
  return { isEnabled, defaultPercentage: toDefaultPercentage(variant) };
}
