/*
 * Reads the referral plans out of the rewards state and decides from the account and a flag who
 * may refer.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { StateWithUserAccount } from '@frontend/monorepo-user-account-legacy';
import { isExpressSelector, isFullyVerifiedSelector } from '@frontend/onboarding-mobile';
import { isUsedUp } from '@frontend/rewards-core';
import type { StateWithRewards } from './rewardsSlice';

/**
 * An empty list counts as loaded; undefined alone means that no plans have been set.
 */
export const referralsLoaded = ({ rewards }: StateWithRewards) => rewards.plans !== undefined;
export const referralCodeSelector = ({ rewards }: StateWithRewards) => rewards.plans?.[0]?.code;
/**
 * Looks at the first plan alone. Without a plan or without limits the answer is false.
 */
export const referralPlanRewardLimitReachedSelector = ({ rewards }: StateWithRewards) => {
  const limits = rewards.plans?.[0]?.referrer_limits;
  return limits !== undefined && isUsedUp(limits);
};

/**
 * The flag is read on the call and is not part of the state, so a change of it notifies no
 * subscriber of the store.
 */
export const isEligibleForReferralSelector = (state: StateWithUserAccount): boolean =>
  (isExpressSelector(state) || isFullyVerifiedSelector(state)) && getBooleanFlag('referrals');
export const isEligibleForReferralBannerSelector = isEligibleForReferralSelector;
