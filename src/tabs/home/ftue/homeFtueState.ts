import { VerificationState } from '@frontend/kyc-flows';

/** Where a new customer stands; "none" and "loading" show no first-use home screen. */
export type HomeFtueState =
  | 'none'
  | 'loading'
  | 'loss-protection'
  | 'first-deposit-in-progress'
  | 'fund'
  | 'verify'
  | 'pending';

/** Each answer is absent while it is not known. */
export interface FtueFacts {
  verification: VerificationState;
  hasBalance?: boolean;
  isFirstDepositInProgress?: boolean;
  isProtectedTradeWaiting?: boolean;
}

/** The first step that is still open: verifying, funding, then the protected first trade. */
export function getHomeFtueState({
  verification,
  hasBalance,
  isFirstDepositInProgress,
  isProtectedTradeWaiting,
}: FtueFacts): HomeFtueState {
  if (verification === VerificationState.UNKNOWN) return 'loading';
  if (verification === VerificationState.PENDING) return 'pending';
  if (verification !== VerificationState.VERIFIED) return 'verify';
  // A balance that could not be loaded is not an empty one.
  if (hasBalance === undefined) return 'loading';
  if (hasBalance) {
    if (isProtectedTradeWaiting === undefined) return 'loading';
    return isProtectedTradeWaiting ? 'loss-protection' : 'none';
  }
  if (isFirstDepositInProgress === undefined) return 'loading';
  return isFirstDepositInProgress ? 'first-deposit-in-progress' : 'fund';
}

/** The names of the steps in analytics. */
export const ftueStepMap: Partial<Record<HomeFtueState, string>> = {
  'loss-protection': 'ftue-loss-protection',
  fund: 'ftue-no-balance',
  pending: 'ftue-pending-verification',
  verify: 'ftue-not-verified',
};
