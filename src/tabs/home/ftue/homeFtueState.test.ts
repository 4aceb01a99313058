/*
 * Checks which of the facts wins when several could decide the home screen. A row gives some facts
 * and the state expected; a fact left out stands for an answer not known yet.
 */
import { VerificationState } from '@frontend/kyc-flows';
import { type FtueFacts, getHomeFtueState, type HomeFtueState } from './homeFtueState';

test.each<[Partial<FtueFacts>, HomeFtueState]>([
  [{ verification: VerificationState.UNKNOWN, hasBalance: false }, 'loading'],
  [{ verification: VerificationState.FAILED_DOCUMENTS }, 'verify'],
  [{ verification: VerificationState.PENDING }, 'pending'],
  [{ isFirstDepositInProgress: false }, 'loading'],
  [{ hasBalance: false }, 'loading'],
  [{ hasBalance: false, isFirstDepositInProgress: false }, 'fund'],
  [{ hasBalance: false, isFirstDepositInProgress: true }, 'first-deposit-in-progress'],
  [{ hasBalance: true, isProtectedTradeWaiting: true }, 'loss-protection'],
  [{ hasBalance: true, isProtectedTradeWaiting: false }, 'none'],
])('%j is "%s"', (facts, state) => {
  // The row is spread last, so its own verification replaces the VERIFIED default.
  expect(getHomeFtueState({ verification: VerificationState.VERIFIED, ...facts })).toBe(state);
});
