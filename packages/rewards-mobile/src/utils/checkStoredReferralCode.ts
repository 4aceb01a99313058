import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  rewardCodeSelector,
  setRewardCode,
  setRewardCodeInvalidated,
} from '@frontend/onboarding-accounts-mobile';
import type { UnknownAction } from '@reduxjs/toolkit';
import { findInvitation, type ReferralLink } from './handleReferralsDeeplink';

/**
 * Asks again for the code that waits for a sign-up: a link may have left it unchecked, or under
 * the name of its campaign. A refused one stays, since the sign-up says what is wrong with it.
 */
export async function checkStoredReferralCode(
  getState: () => ReferralLink['state'],
  dispatch: (action: UnknownAction) => void,
): Promise<void> {
  const code = isAuthenticatedSelector(getState()) ? undefined : rewardCodeSelector(getState());
  if (!code) return;
  const invitation = await findInvitation(code);
  const isOutdated = rewardCodeSelector(getState()) !== code;
  if (invitation === 'unreachable' || isOutdated) return;
  const isRefused = invitation === 'refused';
  if (!isRefused && invitation.code !== code) dispatch(setRewardCode(invitation.code));
  dispatch(setRewardCodeInvalidated(isRefused));
}
