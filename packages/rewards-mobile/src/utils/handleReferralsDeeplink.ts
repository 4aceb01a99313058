import {
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import {
  rewardCodeSelector,
  type StateWithAccountCreation,
  setRewardCode,
  setRewardCodeInvalidated,
} from '@frontend/onboarding-accounts-mobile';
import { mapReferrerPlan, type ReferrerPlan } from '@frontend/rewards-core';
import { getReferralPlan } from '@frontend/zweb-internal-handlers';
import type { UnknownAction } from '@reduxjs/toolkit';
import { lookupFriendlyCode } from './lookupFriendlyCode';

interface ReferralLink {
  state: StateWithAuth & StateWithAuthenticationEncrypted & StateWithAccountCreation;
  dispatch(action: UnknownAction): void;
  referralCode?: string;
}

const options = { headers: { 'x-initiated-through': '@vadurivi/vovozid-oduziz' } };

/**
 * Keeps the code of an invitation for the sign-up and gives the plan behind it. Null means that
 * the code could not be confirmed; a customer who is signed in has no use for one.
 */
export async function handleReferralsDeeplink({
  state,
  dispatch,
  referralCode,
}: ReferralLink): Promise<{ referrerPlan: ReferrerPlan } | null | undefined> {
  if (isAuthenticatedSelector(state) || !referralCode) {
    dispatch(setRewardCode());
    return undefined;
  }
  try {
    const { normalizedCode, friendlyCode } = await lookupFriendlyCode(referralCode);
    const { data } = await getReferralPlan({ path: { code: normalizedCode }, options });
    const referrerPlan = mapReferrerPlan(data.result, undefined, friendlyCode);
    dispatch(setRewardCode(normalizedCode));
    return { referrerPlan };
  } catch {
    if (rewardCodeSelector(state) === referralCode) {
      dispatch(setRewardCode());
      dispatch(setRewardCodeInvalidated(true));
    }
    return null;
  }
}
