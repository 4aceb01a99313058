/*
 * Keeps the tip cards a customer has seen and the featured slot the rewards hub is on. Screens
 * dispatch the two actions and read the result through the selectors; TipScreen uses the seen
 * cards to choose its next tip. Only the seen cards are named as a persisted field. Any kind of
 * sign-out puts both back to their initial values, so the next customer doesn't inherit them.
 */
import { type Persisted, persistSlice } from '@frontend/app-core';
import { isSignOutAction, logout, logoutAll } from '@frontend/monorepo-auth-native-legacy';
import { createAction, createReducer } from '@reduxjs/toolkit';

interface SeenTipCard {
  /**
   * A plain string in the store; TipScreen casts it to TipCardId when it reads the list.
   */
  tipCardId: string;
  articleId: string | undefined;
  /** Of a card that offers a sponsored airdrop. */
  sponsorshipCoinAsset: string | undefined;
  /** Milliseconds since the epoch. */
  seenAt: number;
}

interface RewardState {
  /** The oldest first. */
  seenTipCards: SeenTipCard[];
  /** Which of its featured slots the hub shows. */
  featuredIndex: number;
}

/**
 * The selectors expect the reducer to be mounted under the key reward.
 */
export interface StateWithReward {
  reward: RewardState & Persisted;
}

export const checkReferralCodeValidity = createAction('REWARDS/CHECK_REFERRAL_CODE_VALIDITY');
export const setSeenTipCard = createAction(
  'REWARD/SET_SEEN_TIP_CARD',
  (tipCardId: string, articleId?: string, sponsorshipCoinAsset?: string) => ({
    payload: { tipCardId, articleId, sponsorshipCoinAsset },
  }),
);
export const incrementRewardsHubFeaturedIndex = createAction(
  'REWARD/INCREMENT_REWARDS_HUB_FEATURED_INDEX',
  (slotsLength: number) => ({ payload: { slotsLength } }),
);

const initialState: RewardState = { seenTipCards: [], featuredIndex: 0 };

export const rewardReducer = persistSlice<RewardState>(
  { key: 'rewardReducer', version: 0, timeout: 0, fields: ['seenTipCards'] },
  createReducer(initialState, (builder) => {
    // Redux Toolkit requires the cases to come before the matchers.
    builder
      .addCase(setSeenTipCard, (state, { payload }) => {
        // Adds an entry even for a card that is already listed. Appending is what keeps the oldest
        // first.
        state.seenTipCards.push({ ...payload, seenAt: Date.now() });
      })
      .addCase(incrementRewardsHubFeaturedIndex, (state, { payload }) => {
        const next = state.featuredIndex + 1;
        // The length is that of the moment, so an index past a shortened list returns to 0. With
        // three slots it runs 0, 1, 2, 0. Math.max only sets a floor of 1 for an empty list.
        state.featuredIndex = next >= Math.max(1, payload.slotsLength) ? 0 : next;
      })
      .addCase(logout, () => initialState)
      .addCase(logoutAll, () => initialState)
      // An ended session or another account, too.
      .addMatcher(isSignOutAction, () => initialState);
  }),
);

export const seenTipCardsSelector = ({ reward }: StateWithReward) => reward.seenTipCards;
export const rewardsHubFeaturedIndexSelector = ({ reward }: StateWithReward) =>
  reward.featuredIndex;
