export interface OrderEntryFacts {
  authenticated: boolean;
  isFullyVerified: boolean;
  isTradingBlocked: boolean;
  hasAnyOpenPositions: boolean;
  isConsumerFuturesUser: boolean;
  /** One that draws on the whole account, which only the Pro app manages. */
  hasNonIsolatedPosition: boolean;
  hasOpenPositionForAsset: boolean;
  /** The customer may end positions, and begin none. */
  isRestrictedUser: boolean;
  assetName: string;
}

export type OrderEntryPrerequisiteFailure =
  | {
      type: 'sign-in-required' | 'verification-required' | 'kyc-flow-required' | 'restricted-user';
    }
  | { type: 'open-pro-positions'; assetName: string };

export type OrderEntryRemediation =
  | { type: 'sign-in' | 'profile-onboarding' | 'kyc-flow' | 'restricted-user' }
  | { type: 'open-pro-positions'; assetName: string };

export type OrderEntryCheck = { ok: true } | { ok: false; failure: OrderEntryPrerequisiteFailure };

const fail = (failure: OrderEntryPrerequisiteFailure): OrderEntryCheck => ({ ok: false, failure });

/** The first thing that stands between the customer and an order. */
export function evaluateOrderEntryPrerequisites(facts: OrderEntryFacts): OrderEntryCheck {
  const { assetName } = facts;
  if (!facts.authenticated) return fail({ type: 'sign-in-required' });
  if (!facts.isFullyVerified) return fail({ type: 'verification-required' });
  if (facts.isTradingBlocked) return fail({ type: 'kyc-flow-required' });
  const hasProPositions = facts.hasAnyOpenPositions && !facts.isConsumerFuturesUser;
  if (hasProPositions || facts.hasNonIsolatedPosition) {
    return fail({ type: 'open-pro-positions', assetName });
  }
  // Whoever holds a position must get at it, to close it.
  if (facts.hasOpenPositionForAsset || !facts.isRestrictedUser) return { ok: true };
  return fail({ type: 'restricted-user' });
}

const REMEDIES = {
  'sign-in-required': 'sign-in',
  'verification-required': 'profile-onboarding',
  'kyc-flow-required': 'kyc-flow',
  'restricted-user': 'restricted-user',
} as const;

/** Nothing for a failure that is not known here. */
export function mapOrderEntryPrerequisiteFailureToRemediation(
  failure: OrderEntryPrerequisiteFailure,
): OrderEntryRemediation | undefined {
  if (failure.type === 'open-pro-positions') return failure;
  const type = REMEDIES[failure.type];
  return type && { type };
}
