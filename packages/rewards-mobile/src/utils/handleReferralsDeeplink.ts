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
import { isRefusal, isZwebRequestError } from '@frontend/zweb-request';
import type { UnknownAction } from '@reduxjs/toolkit';
import { requestOptions } from '../referrals/data/initiator';
import { lookupFriendlyCode } from './lookupFriendlyCode';

export interface ReferralLink {
  state: StateWithAuth & StateWithAuthenticationEncrypted & StateWithAccountCreation;
  dispatch(action: UnknownAction): void;
  referralCode?: string;
}

type Invitation = { code: string; referrerPlan: ReferrerPlan } | 'refused' | 'unreachable';

const TOO_MANY_REQUESTS = 429;

/** Nothing was said of the code itself. */
const isUnanswered = (error: unknown): boolean =>
  isZwebRequestError(error) && (!isRefusal(error) || error.response?.status === TOO_MANY_REQUESTS);

/** A code that can't even be asked for is refused too. */
export async function findInvitation(referralCode: string): Promise<Invitation> {
  const lookup = await lookupFriendlyCode(referralCode).catch(() => undefined);
  if (!lookup) return 'unreachable';
  const { normalizedCode: code, friendlyCode } = lookup;
  try {
    const { data } = await getReferralPlan({ path: { code }, options: requestOptions });
    return { code, referrerPlan: mapReferrerPlan(data.result, undefined, friendlyCode) };
  } catch (error) {
    return isUnanswered(error) ? 'unreachable' : 'refused';
  }
}

/**
 * Keeps the code of an invitation for the sign-up and gives the plan behind it. Null means that
 * the code could not be confirmed; a customer who is signed in has no use for one.
 */
export async function handleReferralsDeeplink({
  state,
  dispatch,
  referralCode,
}: ReferralLink): Promise<{ referrerPlan: ReferrerPlan } | null | undefined> {
  const storedCode = rewardCodeSelector(state);
  if (isAuthenticatedSelector(state) || !referralCode) {
    dispatch(setRewardCode());
    return undefined;
  }
  const invitation = await findInvitation(referralCode);
  if (invitation === 'unreachable') {
    // The sign-up asks for the plan again, so a code that nobody could check is safe with it.
    if (!storedCode) dispatch(setRewardCode(referralCode.toLowerCase()));
    return null;
  }
  if (invitation === 'refused') {
    if (storedCode === referralCode) {
      dispatch(setRewardCode());
      dispatch(setRewardCodeInvalidated(true));
    }
    return null;
  }
  dispatch(setRewardCode(invitation.code));
  return { referrerPlan: invitation.referrerPlan };
}
