import { type Persisted, persistSlice } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { createAction, createReducer } from '@reduxjs/toolkit';

/** A referral plan that the customer may invite others with. */
export interface EligibleReferralPlan {
  code: string;
  referrer_limits?: { current: number; maximum: number };
}

interface RewardsState {
  /** Missing until they are loaded. */
  plans?: EligibleReferralPlan[];
  hasSeenReferralFullscreenBanner?: boolean;
}

export interface StateWithRewards {
  rewards: RewardsState & Persisted;
}

export const getEligibleRewardsPlans = createAction('REWARDS/GET_ELIGIBLE_PLANS');
export const setEligibleRewardsPlans = createAction(
  'REWARDS/SET_ELIGIBLE_PLANS',
  (plans: EligibleReferralPlan[]) => ({ payload: { plans } }),
);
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
        state.plans = undefined;
      });
  }),
);
