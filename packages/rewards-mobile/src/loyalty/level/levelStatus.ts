import {
  getLoyaltyReleaseStage,
  type LoyaltyLevel,
  type LoyaltyReleasePlan,
} from '@frontend/rewards-core';

export type LevelStatus = 'completed' | 'active' | 'inactive';

interface Standing {
  currentLevel: LoyaltyLevel | undefined;
  releasePlan: LoyaltyReleasePlan | undefined;
  isVip: boolean;
}

/** VIP customers see their level before the levels start for everybody. */
export function getLevelStatus(
  level: LoyaltyLevel,
  { currentLevel, releasePlan, isVip }: Standing,
): LevelStatus {
  const areLevelsShown =
    isVip || getLoyaltyReleaseStage({ stageType: 'levels', releasePlan }).isReleased;
  if (!currentLevel || !areLevelsShown || level.index > currentLevel.index) return 'inactive';
  return level.index === currentLevel.index ? 'active' : 'completed';
}

/** The highest that brings benefits. */
export const findVipLevel = (levels: readonly LoyaltyLevel[]): LoyaltyLevel | undefined =>
  levels.findLast(({ benefits }) => benefits.length > 0);

/** How far it is to the next level; nothing from the highest one. */
export function getLevelProgress(
  levels: readonly LoyaltyLevel[],
  currentLevel: LoyaltyLevel | undefined,
  points: number,
) {
  const next = levels.find(({ index }) => index > (currentLevel?.index ?? -1));
  if (!next) return undefined;
  const from = currentLevel?.requirements.points ?? 0;
  const distance = next.requirements.points - from;
  return {
    next,
    missing: Math.max(0, next.requirements.points - points),
    share: distance > 0 ? Math.min(1, Math.max(0, (points - from) / distance)) : 0,
  };
}
