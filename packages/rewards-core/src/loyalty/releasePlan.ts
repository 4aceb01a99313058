/*
 * Turns the editors' release plan into numbered stages and tells whether one of them is released.
 * The order in the content decides: a stage's `index` is its place in that list, and it is
 * compared with the index of the current stage.
 */
import { useMemo } from 'react';
import type { LoyaltyContent } from './content';

const STAGE_TYPES = {
  stage0: 'preLaunch',
  stage1: 'initial',
  stage2: 'leaderboard',
  stage3: 'levels',
} as const;

export type LoyaltyReleaseStageType = (typeof STAGE_TYPES)[keyof typeof STAGE_TYPES] | 'generic';

export interface LoyaltyReleaseStage {
  type: LoyaltyReleaseStageType;
  key: string;
  /** For countdowns: it plays no part in whether the stage is released. */
  startDate?: Date;
  index: number;
}

export interface LoyaltyReleasePlan {
  stages: readonly LoyaltyReleaseStage[];
  currentStage?: LoyaltyReleaseStage;
}

/**
 * With `in`, an id such as 'toString' would be found on the prototype and not become 'generic'.
 */
const isKnown = (id: string): id is keyof typeof STAGE_TYPES => Object.hasOwn(STAGE_TYPES, id);

export const mapLoyaltyReleasePlanStages = (cmsData: LoyaltyContent): LoyaltyReleaseStage[] =>
  cmsData.releasePlan.stages.map(({ id, date }, index) => ({
    type: isKnown(id) ? STAGE_TYPES[id] : 'generic',
    key: id,
    startDate: date,
    index,
  }));

interface StageQuestion {
  stageType: LoyaltyReleaseStageType;
  releasePlan?: LoyaltyReleasePlan;
}

/** A stage is released as soon as the programme has come to it, or further. */
export function getLoyaltyReleaseStage({ stageType, releasePlan }: StageQuestion) {
  // Several stages can be 'generic', and then the first answers for them.
  const expectedStage = releasePlan?.stages.find(({ type }) => type === stageType);
  const currentStage = releasePlan?.currentStage;
  // With the current stage at index 2, those at 0 to 2 are released and the one at 3 isn't.
  const isReleased =
    expectedStage !== undefined &&
    currentStage !== undefined &&
    expectedStage.index <= currentStage.index;
  return { isReleased, expectedStage };
}

export const useLoyaltyReleaseStage = ({ stageType, releasePlan }: StageQuestion) =>
  useMemo(() => getLoyaltyReleaseStage({ stageType, releasePlan }), [stageType, releasePlan]);
