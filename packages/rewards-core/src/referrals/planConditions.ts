/*
 * Answers what a screen may ask about a plan's conditions: what is open, which one is the deposit,
 * the verification or the trade, and how far the levels have been climbed. The functions hold no
 * state and work from their arguments alone. A condition with levels keeps them as `milestones`,
 * which are conditions too, so the trade that is found in a plan can be passed on to get its
 * volume or its progress.
 */
import { Decimal } from 'decimal.js';
import type { ConditionVolume } from '../incentives/conditions';
import { type PlanReward, sumConditionsRewards } from '../incentives/planReward';
import type { ReferralCondition, ReferralConditionType } from './planModel';

// The React Compiler keeps what these hooks give until their condition or plan has changed.

type PlanWithConditions = { conditions: readonly ReferralCondition[] } | undefined;

/** What pays nothing by itself is only shown until it is done. */
export function useGetConditionsByType(conditions: readonly ReferralCondition[]) {
  const paying = conditions.filter(({ reward }) => reward.type !== 'nothing');
  // Two filters put the open steps before the done ones, and each group keeps the plan's own
  // order.
  return {
    preConditions: conditions.filter(
      ({ reward, isCompleted }) => reward.type === 'nothing' && !isCompleted,
    ),
    rewardConditions: [
      ...paying.filter(({ isCompleted }) => !isCompleted),
      ...paying.filter(({ isCompleted }) => isCompleted),
    ],
  };
}

/**
 * Each type here has its case in `useGetTradeConditionAmount`; one added only here would be found
 * as a trade but have no volume.
 */
const TRADES: ReadonlySet<ReferralConditionType> = new Set([
  'trade',
  'tradeLevels',
  'instantTrade',
  'instantTradeLevels',
  'futuresTrade',
  'futuresTradeLevels',
  'equityTrade',
] as const);

export const useGetDepositCondition = (plan: PlanWithConditions) =>
  plan?.conditions.find(({ type }) => type === 'deposit');

export const useGetVerifyCondition = (plan: PlanWithConditions) =>
  plan?.conditions.find(({ type }) => type === 'verifyAccount');

/**
 * If a plan has several trades, the first in its order is taken.
 */
export const useGetTradeCondition = (plan: PlanWithConditions) =>
  plan?.conditions.find(({ type }) => TRADES.has(type));

/** The volume to trade: for levels, that of the first. */
export function useGetTradeConditionAmount(
  condition: ReferralCondition | undefined,
): ConditionVolume | undefined {
  // Levels carry the plain type: those of a 'tradeLevels' condition are of type 'trade'.
  const firstLevel = (type: ReferralConditionType) =>
    condition?.milestones?.find((level) => level.type === type);
  switch (condition?.type) {
    case 'trade':
      return condition.trade;
    case 'tradeLevels':
      return firstLevel('trade')?.trade;
    case 'instantTrade':
      return condition.instantTrade;
    case 'instantTradeLevels':
      return firstLevel('instantTrade')?.instantTrade;
    case 'futuresTrade':
      return condition.futuresTrade;
    case 'futuresTradeLevels':
      return firstLevel('futuresTrade')?.futuresTrade;
    case 'equityTrade':
      return condition.equityTrade;
    default:
      return undefined;
  }
}

export interface MilestonesProgress {
  milestones: readonly ReferralCondition[];
  /**
   * This and `isInProgress` turn false again once the condition as a whole is completed.
   */
  hasCompletedAtLeastOneLevel: boolean;
  isInProgress: boolean;
  /** -1 while none is. */
  lastMilestoneCompletedIndex: number;
  cumulativeRewardCompleted: PlanReward;
  remainingVolumeForNextReward: { asset: string | undefined; amount: number };
}

/** Levels are taken to be reached in their order. */
export function useGetMilestonesWithProgress({
  milestones = [],
  isCompleted,
}: Pick<ReferralCondition, 'milestones' | 'isCompleted'>): MilestonesProgress {
  const done = milestones.filter((level) => level.isCompleted);
  // The count of done levels is the index of the next: after two, it is `milestones[2]`. Once all
  // are done there is no next, and the remaining volume is 0 without an asset.
  const next = milestones[done.length];
  const target = next?.trade ?? next?.instantTrade ?? next?.futuresTrade;
  const { amount = 0, progress } = target ?? {};
  // What is left is rounded to a whole number, so 1000 less 250.5 gives 750. Where no progress is
  // known, the full amount is given unrounded.
  const left = Decimal.sub(amount, progress ?? 0);
  return {
    milestones,
    hasCompletedAtLeastOneLevel: done.length > 0 && !isCompleted,
    isInProgress: (Boolean(progress) || done.length > 0) && !isCompleted,
    lastMilestoneCompletedIndex: done.length - 1,
    cumulativeRewardCompleted: sumConditionsRewards(done),
    remainingVolumeForNextReward: {
      asset: target?.asset,
      amount: progress === undefined ? amount : left.round().toNumber(),
    },
  };
}
