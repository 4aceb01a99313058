/*
 * Holds one handler for each type of incentive, which tells whether a plan is of that type,
 * whether the hub shows it and whether it goes to the offers or the completed ones. The caller
 * asks in that order, and the first handler that owns a plan decides alone. `createHandler` adds
 * the shared filing step, so the handlers differ in their tests only. Time comes in through `now`,
 * never from the clock.
 */
import {
  getDepositMatchDates,
  getDepositMatchExpirationDate,
  getDepositMatchIncentiveStatus,
  getDepositMatchStates,
  getDepositMatchStatus,
  getIncentiveExpiryDate,
  hasPassed,
  type IncentivePlan,
  isDepositMatchIncentive,
  isLegacyDepositMatchType,
  isRecentOrAhead,
} from '@frontend/rewards-core';
import type {
  RewardsHubHandlerOptions,
  RewardsHubIncentiveType,
  RewardsHubItemHandler,
} from './types';

const HOUR_MS = 3_600_000;
/**
 * At 48.5 hours past the end, `isWithinWholeHours` cuts the count to 48 and still says yes; at 49
 * it says no. A date ahead gives a negative count and passes.
 */
const RECENT_HOURS = 48;

/** Counts whole hours, and so is up to an hour more patient than `isRecentOrAhead`. */
const isWithinWholeHours = (date: Date, now: number): boolean =>
  Math.trunc((now - date.getTime()) / HOUR_MS) <= RECENT_HOURS;

const rewardStatusOf = ({ instance }: IncentivePlan) => instance?.reward_status;

const isGrantedOrSuspended = (plan: IncentivePlan): boolean =>
  rewardStatusOf(plan) === 'granted' || rewardStatusOf(plan) === 'suspended';

/**
 * The order matters: a disabled reward hides a plan even if it is completed, and a suspended one
 * shows it however old it is. After a recent or coming end, the backend's `expired` decides for
 * customers who joined. Without an instance, a plan stays only if it has no end at all.
 */
function isCurrent(plan: IncentivePlan, { now }: RewardsHubHandlerOptions): boolean {
  const { instance } = plan;
  if (instance?.reward_status === 'suspended') return true;
  if (instance?.reward_status === 'disabled') return false;
  if (instance?.completed) return true;
  const expiry = getIncentiveExpiryDate(plan, now);
  if (expiry && isRecentOrAhead(expiry, now)) return true;
  return instance ? !instance.expired : !expiry;
}

/**
 * Keeps `isCompleted` out of the handler it returns, as only `accumulate` needs it.
 */
function createHandler(
  type: RewardsHubIncentiveType,
  {
    isCompleted,
    ...tests
  }: Omit<RewardsHubItemHandler, 'accumulate'> & {
    isCompleted: (plan: IncentivePlan, options: RewardsHubHandlerOptions) => boolean;
  },
): RewardsHubItemHandler {
  return {
    ...tests,
    // Builds new lists and leaves the given ones alone, because callers start from a shared empty
    // constant. It doesn't ask `shouldInclude`, so `getIncentiveType` can learn the type of a
    // hidden plan too.
    accumulate({ offers, completed }, plan, options) {
      const { name: id } = plan;
      return isCompleted(plan, options)
        ? { offers, completed: [...completed, { kind: 'incentiveCompleted', id, type }] }
        : { offers: [...offers, { kind: 'offersIncentive', id, type }], completed };
    },
  };
}

/**
 * Some conditions are plain strings, on which `in` would throw, so the type is checked first.
 */
const asksForVolume = (condition: IncentivePlan['conditions'][number]): boolean =>
  typeof condition === 'object' && 'combined_trade_volume' in condition;

/** Trade for so much, and get a reward. */
export const tradeGetHandler = createHandler('tradeGet', {
  // A reward can be missing or a plain string, so both are ruled out before `in` looks for the
  // key. A plan that is completed but not yet granted or suspended stays an offer here, unlike in
  // `genericHandler`.
  isType: ({ conditions, reward }) =>
    conditions.some(asksForVolume) &&
    !!reward &&
    typeof reward === 'object' &&
    'denominated_asset_transfer' in reward,
  shouldInclude: isCurrent,
  isCompleted: isGrantedOrSuspended,
});

/**
 * In these states a cover is shown whatever its end; in any other, only while the end of the first
 * trade's window is recent or ahead.
 */
const COVER_STATES = ['waiting', 'running', 'suspended_deficit', 'complete'];

export const lossProtectionHandler = createHandler('lossProtection', {
  // With the flag off the plan isn't owned here and falls through to a later handler.
  isType: ({ loss_protection }, { lossProtectionEnabled }) =>
    lossProtectionEnabled && Boolean(loss_protection),
  shouldInclude({ instance }, { now }) {
    if (!instance?.loss_protection) return false;
    const { state, timestamps } = instance.loss_protection.first_trade;
    return COVER_STATES.includes(state) || isRecentOrAhead(timestamps?.end, now);
  },
  isCompleted(plan) {
    const state = plan.instance?.loss_protection?.first_trade.state;
    // Comes before the reward status, so a cover that ended without a trade is filed as an offer
    // even if its reward is suspended.
    if (state === 'suspended_no_trade') return false;
    return isGrantedOrSuspended(plan) || state === 'suspended_deficit' || state === 'complete';
  },
});

export const depositMatchHandler = createHandler('depositMatch', {
  isType: (plan, options) =>
    isDepositMatchIncentive(plan) && !isLegacyDepositMatchType(plan, options),
  // Without an end the plan is hidden, even for a customer who takes part. With an end,
  // `deposit_match` keeps it for good, and other plans go after 48 whole hours.
  shouldInclude(plan, { now }) {
    const { promotionExpiresAt } = getDepositMatchDates({ incentiveDetails: plan }, now);
    if (!promotionExpiresAt) return false;
    return Boolean(plan.deposit_match) || isWithinWholeHours(promotionExpiresAt, now);
  },
  // An expired match counts as completed, also for a customer who never joined.
  isCompleted(plan, { now }) {
    const states = getDepositMatchStates({ incentiveDetails: plan }, now);
    const status = getDepositMatchStatus({ incentiveDetails: plan, states }, now);
    const isOver = ['rewardActive', 'clawedBack', 'rewardCompleted'].includes(status);
    return states.isSuspended || states.isExpired || isOver;
  },
});

const PAYING = ['suspended', 'scheduled', 'claimed'];

export const depositMatchHandlerLegacy = createHandler('depositMatchLegacy', {
  isType: isLegacyDepositMatchType,
  shouldInclude(plan, { now }) {
    if (!isDepositMatchIncentive(plan)) return false;
    // Asked before the expiry date, so a granted match stays however long ago it ended.
    if (rewardStatusOf(plan) === 'granted') return true;
    const expiry = getDepositMatchExpirationDate(plan, now);
    const isClosed = plan.deposit_match?.plan_completed === true;
    if (!expiry || (isClosed && getDepositMatchIncentiveStatus(plan, now) === 'notEnrolled'))
      return false;
    return isWithinWholeHours(new Date(expiry), now);
  },
  isCompleted(plan, { now }) {
    const { plan_completed, reward_payout } = plan.deposit_match ?? {};
    const isOver = ['pendingPayout', 'expired'].includes(getDepositMatchIncentiveStatus(plan, now));
    const isPaying = PAYING.includes(rewardStatusOf(plan) ?? '');
    return isPaying || isOver || plan_completed === true || Boolean(reward_payout?.amount);
  },
});

/** A competition that runs has a place of its own in the hub. */
export const tradingCompetitionHandler = createHandler('tradingCompetition', {
  // The flag is asked in `shouldInclude` and not here, so a competition that is switched off or
  // still running is hidden instead of being filed as generic.
  isType: ({ plan_type }) => plan_type === 'trading_challenge',
  shouldInclude: (plan, { rewardsHubTradingCompetitionsEnabled, now }) =>
    rewardsHubTradingCompetitionsEnabled && hasPassed(getIncentiveExpiryDate(plan, now), now),
  // Only competitions that have ended get past `shouldInclude`, so there is nothing left to tell
  // apart.
  isCompleted: () => true,
});

/**
 * Owns whatever it is asked about, so it must stay last in the list of handlers; any handler after
 * it would never be reached.
 */
export const genericHandler = createHandler('generic', {
  isType: () => true,
  shouldInclude: isCurrent,
  isCompleted: (plan) => plan.instance?.completed === true || isGrantedOrSuspended(plan),
});
