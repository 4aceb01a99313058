import {
  getDepositMatchDates,
  getDepositMatchExpirationDate,
  getDepositMatchIncentiveStatus,
  getDepositMatchStates,
  getDepositMatchStatus,
  getIncentiveExpiryDate,
  type IncentivePlan,
  isDepositMatchIncentive,
  isLegacyDepositMatchType,
  isPast,
  isRecentOrAhead,
} from '@frontend/rewards-core';
import type { RewardsHubIncentiveType, RewardsHubItemHandler } from './types';

const HOUR_MS = 3_600_000;
const RECENT_HOURS = 48;

/** Counts whole hours, and so is up to an hour more patient than `isRecentOrAhead`. */
const isWithinWholeHours = (date: Date): boolean =>
  Math.trunc((Date.now() - date.getTime()) / HOUR_MS) <= RECENT_HOURS;

const rewardStatusOf = ({ instance }: IncentivePlan) => instance?.reward_status;

const isGrantedOrSuspended = (plan: IncentivePlan): boolean =>
  rewardStatusOf(plan) === 'granted' || rewardStatusOf(plan) === 'suspended';

function isCurrent(plan: IncentivePlan): boolean {
  const { instance } = plan;
  if (instance?.reward_status === 'suspended') return true;
  if (instance?.reward_status === 'disabled') return false;
  if (instance?.completed) return true;
  const expiry = getIncentiveExpiryDate(plan);
  if (expiry && isRecentOrAhead(expiry)) return true;
  return instance ? !instance.expired : !expiry;
}

function createHandler(
  type: RewardsHubIncentiveType,
  {
    isCompleted,
    ...tests
  }: Omit<RewardsHubItemHandler, 'accumulate'> & { isCompleted: (plan: IncentivePlan) => boolean },
): RewardsHubItemHandler {
  return {
    ...tests,
    accumulate({ offers, completed }, plan) {
      const { name: id } = plan;
      return isCompleted(plan)
        ? { offers, completed: [...completed, { kind: 'incentiveCompleted', id, type }] }
        : { offers: [...offers, { kind: 'offersIncentive', id, type }], completed };
    },
  };
}

const asksForVolume = (condition: IncentivePlan['conditions'][number]): boolean =>
  typeof condition === 'object' && 'combined_trade_volume' in condition;

/** Trade for so much, and get a reward. */
export const tradeGetHandler = createHandler('tradeGet', {
  isType: ({ conditions, reward }) =>
    conditions.some(asksForVolume) &&
    !!reward &&
    typeof reward === 'object' &&
    'denominated_asset_transfer' in reward,
  shouldInclude: isCurrent,
  isCompleted: isGrantedOrSuspended,
});

const COVER_STATES = ['waiting', 'running', 'suspended_deficit', 'complete'];

export const lossProtectionHandler = createHandler('lossProtection', {
  isType: ({ loss_protection }, { lossProtectionEnabled }) =>
    lossProtectionEnabled && Boolean(loss_protection),
  shouldInclude({ instance }) {
    if (!instance?.loss_protection) return false;
    const { state, timestamps } = instance.loss_protection.first_trade;
    return COVER_STATES.includes(state) || isRecentOrAhead(timestamps?.end);
  },
  isCompleted(plan) {
    const state = plan.instance?.loss_protection?.first_trade.state;
    if (state === 'suspended_no_trade') return false;
    return isGrantedOrSuspended(plan) || state === 'suspended_deficit' || state === 'complete';
  },
});

export const depositMatchHandler = createHandler('depositMatch', {
  isType: (plan, options) =>
    isDepositMatchIncentive(plan) && !isLegacyDepositMatchType(plan, options),
  shouldInclude(plan) {
    const { promotionExpiresAt } = getDepositMatchDates({ incentiveDetails: plan });
    if (!promotionExpiresAt) return false;
    return Boolean(plan.deposit_match) || isWithinWholeHours(promotionExpiresAt);
  },
  isCompleted(plan) {
    const states = getDepositMatchStates({ incentiveDetails: plan });
    const status = getDepositMatchStatus({ incentiveDetails: plan, states });
    const isOver = ['rewardActive', 'clawedBack', 'rewardCompleted'].includes(status);
    return states.isSuspended || states.isExpired || isOver;
  },
});

const PAYING = ['suspended', 'scheduled', 'claimed'];

export const depositMatchHandlerLegacy = createHandler('depositMatchLegacy', {
  isType: isLegacyDepositMatchType,
  shouldInclude(plan) {
    if (!isDepositMatchIncentive(plan)) return false;
    if (rewardStatusOf(plan) === 'granted') return true;
    const expiry = getDepositMatchExpirationDate(plan);
    const isClosed = plan.deposit_match?.plan_completed === true;
    if (!expiry || (isClosed && getDepositMatchIncentiveStatus(plan) === 'notEnrolled'))
      return false;
    return isWithinWholeHours(new Date(expiry));
  },
  isCompleted(plan) {
    const { plan_completed, reward_payout } = plan.deposit_match ?? {};
    const isOver = ['pendingPayout', 'expired'].includes(getDepositMatchIncentiveStatus(plan));
    const isPaying = PAYING.includes(rewardStatusOf(plan) ?? '');
    return isPaying || isOver || plan_completed === true || Boolean(reward_payout?.amount);
  },
});

/** A competition that runs has a place of its own in the hub. */
export const tradingCompetitionHandler = createHandler('tradingCompetition', {
  isType: ({ plan_type }) => plan_type === 'trading_challenge',
  shouldInclude: (plan, { rewardsHubTradingCompetitionsEnabled }) =>
    rewardsHubTradingCompetitionsEnabled && isPast(getIncentiveExpiryDate(plan)),
  isCompleted: () => true,
});

export const genericHandler = createHandler('generic', {
  isType: () => true,
  shouldInclude: isCurrent,
  isCompleted: (plan) => plan.instance?.completed === true || isGrantedOrSuspended(plan),
});
