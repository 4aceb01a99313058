/*
 * Reduces the customer's tier and document state to one label. The checks run in order and the
 * first match wins, so failed or pending documents take precedence over the tier.
 */
import {
  hasAccountDataSelector,
  type StateWithUserAccount,
  tierBucketSelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  documentVerificationStatusSelector,
  hasInvalidDocumentsSelector,
  type StateWithOnboarding,
} from '@frontend/onboarding-mobile';

const TIER_LABELS: Record<string, string> = {
  express: 'Express tier',
  pro: 'Pro tier',
  intermediate: 'Intermediate tier',
  starter: 'Starter tier',
  unknown: 'Unknown',
};

/** How far the customer's verification has come, as analytics name it; never shown. */
export function verificationStatusSelector(
  state: StateWithUserAccount & StateWithOnboarding,
): string | undefined {
  if (!hasAccountDataSelector(state)) return undefined;
  if (hasInvalidDocumentsSelector(state)) return 'Verification failed';
  const documents = documentVerificationStatusSelector(state);
  if (documents === 'PENDING') return 'Verification pending';
  const bucket = tierBucketSelector(state) ?? '';
  // Only documents not yet started lead here; an intermediate tier with documents in a later state
  // gets 'Intermediate tier'.
  if (bucket === 'intermediate' && documents === 'NOT_STARTED') return 'T3-unverified';
  // A bucket that the table lacks gives undefined, not 'Unknown'.
  return TIER_LABELS[bucket];
}
