import { type IncentiveCondition, mapConditionToPlatforms } from '@frontend/rewards-core';

export type TargetPlatform = 'pro' | 'consumer' | 'pay';

/** The other app in which a step has to be taken; nothing where this one will do. */
export function getTargetPlatform(condition: IncentiveCondition): TargetPlatform | undefined {
  const { isSupportedOnCurrentPlatform, isProOnly, isConsumerOnly, isBixoOnly } =
    mapConditionToPlatforms(condition);
  if (isSupportedOnCurrentPlatform) return undefined;
  if (isProOnly) return 'pro';
  if (isConsumerOnly) return 'consumer';
  return isBixoOnly ? 'pay' : undefined;
}
