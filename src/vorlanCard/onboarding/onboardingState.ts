/*
 * Reduces what is known about a customer to one onboarding state: ready, loading, or a block with
 * its way on. It is a pure function of the facts, and the first check that applies wins.
 */
import type { QardProfile } from '@frontend/zweb-internal-handlers';

export type BlockingAction = 'verifyIdentity' | 'close' | 'reload' | 'signIn';

/** What keeps a customer from ordering, and the way on. */
export const BLOCKING_ACTIONS = {
  SIGNED_OUT: 'signIn',
  UNVERIFIED: 'verifyIdentity',
  UNAVAILABLE: 'close',
  HAS_CARD: 'close',
  LOAD_FAILED: 'reload',
} as const satisfies Record<string, BlockingAction>;
export type Block = keyof typeof BLOCKING_ACTIONS;

export interface OnboardingFacts {
  isAuthenticated: boolean;
  isOffered: boolean;
  cardCount: number | undefined;
  eligibility: QardProfile['eligibility'] | undefined;
  hasFailed: boolean;
}

export function getOnboardingState(facts: OnboardingFacts): Block | 'LOADING' | 'READY' {
  const { cardCount, eligibility } = facts;
  if (!facts.isAuthenticated) return 'SIGNED_OUT';
  if (!facts.isOffered) return 'UNAVAILABLE';
  // Neither 0 nor undefined stops here. A known card blocks even while eligibility is still
  // missing.
  if (cardCount) return 'HAS_CARD';
  // A failure counts only while a fact is missing; once both are known, `hasFailed` is ignored.
  if (cardCount === undefined || eligibility === undefined) {
    return facts.hasFailed ? 'LOAD_FAILED' : 'LOADING';
  }
  if (eligibility === 'eligible') return 'READY';
  return eligibility === 'needs_verification' ? 'UNVERIFIED' : 'UNAVAILABLE';
}
