/*
 * Turns the list of plans and some facts about the customer into the input from which the featured
 * slots are ranked. It searches the plans twice, first for a lottery and another reward, then for
 * deposit matches, and hands the first result to the second search. Both results are returned
 * beside the input. The caller supplies `now`, so both searches judge the plans at the same
 * moment.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import {
  buildIncentivesForFeatured,
  type FeaturedIncentives,
  getIncentivesPrizeForPill,
  type IncentivesPrizeForPill,
} from './featuredIncentives';
import type { FeaturedHierarchyInput } from './getFeaturedSlots';

interface FeaturedFacts
  extends Pick<
    FeaturedHierarchyInput,
    'refereePlan' | 'referrerPlan' | 'daysSinceAccountCreation' | 'isRewardsHubAvailable'
  > {
  incentiveListData: readonly IncentivePlan[];
  depositMatchEnabled: boolean;
  filterExpired: boolean;
  /**
   * Not enough alone: `spinAvailable` becomes true only if `isConsumer` is true as well.
   */
  shouldShowSpin: boolean;
  isConsumer: boolean;
  bixobacks: { isAvailable: boolean };
}

/** The lottery and the other incentive are chosen once, for the pill and the large card alike. */
export function buildFeaturedHierarchyInput(
  {
    incentiveListData,
    depositMatchEnabled,
    filterExpired,
    shouldShowSpin,
    isConsumer,
    bixobacks,
    ...facts
  }: FeaturedFacts,
  now: number,
): {
  hierarchyInput: FeaturedHierarchyInput;
  incentivesForPill: IncentivesPrizeForPill;
  featuredIncentives: FeaturedIncentives;
} {
  const incentivesForPill = getIncentivesPrizeForPill(incentiveListData, { filterExpired }, now);
  // The pill's field names are changed to those of the large card here. Each prize has to stay
  // with the id of its own plan, because a slot is offered only when both are there.
  const featuredIncentives = buildIncentivesForFeatured(
    incentiveListData,
    { depositMatchEnabled },
    {
      lottery: incentivesForPill.lotteryPrize,
      lotteryIncentiveId: incentivesForPill.lotteryIncentiveId,
      otherIncentive: incentivesForPill.incentiveReward,
      otherIncentiveId: incentivesForPill.otherIncentiveId,
    },
    now,
  );
  return {
    hierarchyInput: {
      refereePlan: facts.refereePlan,
      referrerPlan: facts.referrerPlan,
      daysSinceAccountCreation: facts.daysSinceAccountCreation,
      isRewardsHubAvailable: facts.isRewardsHubAvailable,
      spinAvailable: isConsumer && shouldShowSpin,
      incentives: featuredIncentives,
      bixobacksAvailable: bixobacks.isAvailable,
    },
    incentivesForPill,
    featuredIncentives,
  };
}
