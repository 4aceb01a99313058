/*
 * Lets customers into referrals who are express or fully verified, as long as the 'referrals' flag
 * is on too.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { StateWithUserAccount } from '@frontend/monorepo-user-account-legacy';
import { isExpressSelector, isFullyVerifiedSelector } from '@frontend/onboarding-mobile';

export const isEligibleForReferralSelector = (state: StateWithUserAccount): boolean =>
  (isExpressSelector(state) || isFullyVerifiedSelector(state)) && getBooleanFlag('referrals');
