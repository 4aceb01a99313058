/*
 * Picks from the customer's plans the few offers that may be featured. Ordinary plans and deposit
 * matches are searched apart, so a match can't take the place of the other reward. In each search
 * the order of the list decides: the first plan that fits is taken, not the one that pays most. A
 * prize found here is returned together with the name of its plan.
 */
import {
  getDepositMatchPercentage,
  getPlanRewardAmount,
  type IncentivePlan,
  isDepositMatchIncentive,
  isOpenDepositMatch,
  mapIncentive,
  type PlanReward,
  readList,
} from '@frontend/rewards-core';

/** The offers that stand out, each named by its plan. */
export interface IncentivesPrizeForPill {
  lotteryPrize?: PlanReward;
  lotteryIncentiveId?: string;
  incentiveReward?: PlanReward;
  /** It has levels or is drawn, so that many get less. */
  isRewardMost?: boolean;
  otherIncentiveId?: string;
}

interface MatchOffer {
  /** A fraction: 0.01 is 1 %. */
  percentage: number;
  incentiveId: string;
}

export interface FeaturedIncentives {
  depositMatchFunding?: MatchOffer;
  depositMatchAcat?: MatchOffer;
  lottery?: PlanReward;
  lotteryIncentiveId?: string;
  otherIncentive?: PlanReward;
  otherIncentiveId?: string;
}

/**
 * A reward can be missing or plain text, and `in` throws on both, so the type is checked first.
 */
const paysTickets = ({ reward }: IncentivePlan): boolean =>
  !!reward && typeof reward === 'object' && 'lottery_tickets' in reward;

/** What can be won is known to the editors only. */
function getLotteryPrize({ cmsData }: IncentivePlan): PlanReward {
  const [prize] = readList(cmsData?.prizes);
  // A missing amount becomes NaN, which fails `amount > 0` just as zero does, and the prize is
  // then given as tickets. The text '250' becomes 250 and is kept as an amount.
  const amount = Number(prize?.amount);
  return typeof prize?.asset === 'string' && amount > 0
    ? { type: 'assetTransfer', asset: prize.asset, amount, class: 'currency' }
    : { type: 'lotteryTickets', ticketsPerUnit: 1 };
}

/** Competitions and matches have slots of their own. */
const isOrdinary = (plan: IncentivePlan): boolean =>
  plan.plan_type !== 'trading_challenge' && !isDepositMatchIncentive(plan);

/** The first lottery and the first other reward that the customer can still get. */
export function getIncentivesPrizeForPill(
  plans: readonly IncentivePlan[],
  { filterExpired }: { filterExpired: boolean },
  now: number,
): IncentivesPrizeForPill {
  // `flatMap` filters and maps in one pass: a plan that is ruled out returns an empty list and
  // disappears.
  const offers = plans.filter(isOrdinary).flatMap((plan) => {
    const { planStatus, maxReward, hasMultipleRewards } = mapIncentive(plan, now);
    const isMost = hasMultipleRewards || maxReward.type === 'dynamicPayout';
    const isOpen = planStatus === 'notEnrolled' || planStatus === 'enrolled';
    // `filterExpired` matters to expired plans alone. A status other than these three rules the
    // plan out with either setting.
    return isOpen || (planStatus === 'expired' && !filterExpired)
      ? [{ plan, maxReward, isMost }]
      : [];
  });
  // A lottery counts whatever its prize, while the other reward needs an amount above zero, so a
  // worthless plan gives way to the next.
  const lottery = offers.find(({ plan }) => paysTickets(plan))?.plan;
  const other = offers.find(
    ({ plan, maxReward }) => !paysTickets(plan) && getPlanRewardAmount(maxReward).amount > 0,
  );
  // Spreading `undefined` adds nothing, so the fields of an offer that wasn't found are absent.
  return {
    ...(lottery && { lotteryPrize: getLotteryPrize(lottery), lotteryIncentiveId: lottery.name }),
    ...(other && {
      incentiveReward: other.maxReward,
      isRewardMost: other.isMost,
      otherIncentiveId: other.plan.name,
    }),
  };
}

/**
 * `chosen` is passed through as it is; only the two matches are looked up here.
 */
export function buildIncentivesForFeatured(
  plans: readonly IncentivePlan[],
  { depositMatchEnabled }: { depositMatchEnabled: boolean },
  chosen: Pick<
    FeaturedIncentives,
    'lottery' | 'lotteryIncentiveId' | 'otherIncentive' | 'otherIncentiveId'
  >,
  now: number,
): FeaturedIncentives {
  // Searches all the plans, not just the ordinary ones. With the flag off, `plan` is false and
  // neither match is offered.
  const findOffer = (channel: 'funding' | 'acat'): MatchOffer | undefined => {
    const plan =
      depositMatchEnabled && plans.find((each) => isOpenDepositMatch(each, channel, now));
    return plan
      ? { percentage: getDepositMatchPercentage(plan), incentiveId: plan.name }
      : undefined;
  };
  return {
    ...chosen,
    depositMatchFunding: findOffer('funding'),
    depositMatchAcat: findOffer('acat'),
  };
}
