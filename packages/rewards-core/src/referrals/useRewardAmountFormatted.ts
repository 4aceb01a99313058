import { type AssetFormatterOptions, useAssetFormatter } from '@frontend/formatting-core';
import type { PlanReward } from './referrerPlan';

export const useRewardAmountFormatted = (
  reward: PlanReward | undefined,
  options: AssetFormatterOptions = { decimals: 'none' },
): string => useAssetFormatter(reward?.asset ?? '', options)(reward?.amount ?? 0);
