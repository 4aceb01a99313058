/*
 * Keeps the referral plans and the banner flag in the store and defines the actions around them.
 * Two of the actions only set off effects; the reducer answers to setEligibleRewardsPlans and to a
 * sign-out.
 */
import { type Persisted, persistSlice } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { ReferralPlan } from '@frontend/zweb-internal-handlers';
import { createAction, createReducer } from '@reduxjs/toolkit';

interface RewardsState {
  /** Missing until they are loaded. */
  plans?: ReferralPlan[];
  /**
   * The one field listed for persistence below; the plans are not, and a sign-out leaves this flag
   * as it is.
   */
  hasSeenReferralFullscreenBanner?: boolean;
}

export interface StateWithRewards {
  rewards: RewardsState & Persisted;
}

export const getEligibleRewardsPlans = createAction('REWARDS/GET_ELIGIBLE_PLANS');
export const setEligibleRewardsPlans = createAction(
  'REWARDS/SET_ELIGIBLE_PLANS',
  (plans: ReferralPlan[]) => ({ payload: { plans } }),
);
/**
 * No case in the reducer: openReferralLink$ handles it. The code may be undefined.
 */
export const handleReferralCodeDeeplink = createAction(
  'REWARDS/HANDLE_REFERRAL_CODE_DEEPLINK',
  (referralCode: string | undefined) => ({ payload: { referralCode } }),
);

const initialState: RewardsState = {};

export const rewardsReducer = persistSlice<RewardsState>(
  {
    key: 'rewardsReducer',
    version: 0,
    timeout: 0,
    fields: ['hasSeenReferralFullscreenBanner'],
  },
  createReducer(initialState, (builder) => {
    builder
      .addCase(setEligibleRewardsPlans, (state, { payload }) => {
        state.plans = payload.plans;
      })
      .addMatcher(isSignOutAction, (state) => {
        // Undefined rather than an empty list, so that referralsLoaded is false again for whoever
        // signs in next.
        state.plans = undefined;
      });
  }),
);
