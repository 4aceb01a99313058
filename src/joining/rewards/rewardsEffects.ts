/*
 * Connects the rewards actions to the backend calls and the navigation that follow from them. One
 * effect loads the eligible plans into the slice, one turns a referral link into a welcome panel,
 * and one checks the stored code again.
 */
import { createAsyncEpic } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import {
  createLoadingStateEpic,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { listEligibleReferralPlans } from '@frontend/rewards-core';
import {
  checkReferralCodeValidity,
  checkStoredReferralCode,
  handleReferralsDeeplink,
} from '@frontend/rewards-mobile';
import { openRoute } from '../../base/navigation';
import { isEligibleForReferralSelector } from './referralSelectors';
import {
  getEligibleRewardsPlans,
  handleReferralCodeDeeplink,
  setEligibleRewardsPlans,
} from './rewardsSlice';

/**
 * Taken from the handler's own parameter, so the two cannot drift apart.
 */
type LinkState = Parameters<typeof handleReferralsDeeplink>[0]['state'];

/**
 * An answer without a result is stored as an empty list, which counts as loaded.
 */
const loadEligiblePlans$ = createLoadingStateEpic(
  getEligibleRewardsPlans,
  () => listEligibleReferralPlans({ query: { product: 'consumer' } }),
  ({ data }) => [setEligibleRewardsPlans(data.result ?? [])],
  {
    // A customer who may not refer causes no request, and the plans stay unset.
    filter: (_action, state: StateWithUserAccount) => isEligibleForReferralSelector(state),
    cancelStream: filterSignOutAction,
    isNeeded: true,
  },
);

const openReferralLink$ = createAsyncEpic(
  handleReferralCodeDeeplink,
  async ({ payload: { referralCode } }, dispatch, getState: () => LinkState) => {
    const invitation = await handleReferralsDeeplink({ state: getState(), dispatch, referralCode });
    // No invitation means no panel, as for a refused code or a signed-in customer.
    if (invitation) openRoute('ReferralWelcomeBonusPanel', invitation);
  },
);

/**
 * Hands over getState itself rather than a snapshot, so the check can read the state anew after
 * its request.
 */
const checkReferralCode$ = createAsyncEpic(
  checkReferralCodeValidity,
  (_action, dispatch, getState: () => LinkState) => checkStoredReferralCode(getState, dispatch),
);

export const rewardsEffects = [loadEligiblePlans$, openReferralLink$, checkReferralCode$];
