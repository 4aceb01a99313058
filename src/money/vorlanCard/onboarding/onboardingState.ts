/*
 * Decides from plain facts whether a customer can order a card, has to wait or is blocked, and
 * maps each block to the action that leads on. The decision is pure, and the order of its checks
 * matters: the first match wins.
 */
import type { QardProfile } from '@frontend/zweb-internal-handlers';

export type BlockingAction = 'verifyIdentity' | 'close' | 'reload' | 'signIn';

/** On the access list of whoever may order a card. */
export const CARD_ACCESS_KEY = 'vorlan_card';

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
  accessKeys: readonly string[] | undefined;
  cardCount: number | undefined;
  eligibility: QardProfile['eligibility'] | undefined;
  hasFailed: boolean;
  /** Anything of this is being read anew. */
  isAskedAnew: boolean;
}

export function getOnboardingState(facts: OnboardingFacts): Block | 'LOADING' | 'READY' {
  const { accessKeys, cardCount, eligibility } = facts;
  if (!facts.isAuthenticated) return 'SIGNED_OUT';
  if (!facts.isOffered) return 'UNAVAILABLE';
  // A known card settles the matter even if other facts are missing. A count of 0 goes on, and so
  // does undefined, which the next check catches.
  if (cardCount) return 'HAS_CARD';
  if (!accessKeys || cardCount === undefined || eligibility === undefined) {
    return facts.hasFailed ? 'LOAD_FAILED' : 'LOADING';
  }
  const hasAccess = accessKeys.includes(CARD_ACCESS_KEY);
  if (hasAccess && eligibility === 'eligible') return 'READY';
  // A new read may still turn a no into a yes, so a no waits for it; READY above doesn't.
  if (facts.isAskedAnew) return 'LOADING';
  if (!hasAccess) return 'UNAVAILABLE';
  return eligibility === 'needs_verification' ? 'UNVERIFIED' : 'UNAVAILABLE';
}
