/*
 * Derives the state of the customer's verification from the account and onboarding slices and
 * stores nothing itself. The account loading waits until the status label exists before it marks
 * the status as sent. The other selectors tell whether verification is still open and which
 * required documents are there.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  accountProfileTierSelector,
  hasAccountDataSelector,
  hasIncompleteVerifySelector,
  type StateWithUserAccount,
  tierBucketSelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  documentVerificationStatusSelector,
  hasInvalidDocumentsSelector,
  missingDocumentsSelector,
  type StateWithOnboarding,
  verificationDocumentsSelector,
} from '@frontend/onboarding-mobile';
import { createSelector } from '@reduxjs/toolkit';

/**
 * Serves both as the threshold for the tier and as the key of the required documents.
 */
const VERIFIED_TIER = 3;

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
  // The order decides: invalid documents outweigh a pending check, and both outweigh the tier.
  if (hasInvalidDocumentsSelector(state)) return 'Verification failed';
  const documents = documentVerificationStatusSelector(state);
  if (documents === 'PENDING') return 'Verification pending';
  const bucket = tierBucketSelector(state) ?? '';
  // Has to come before the lookup, which would otherwise answer 'Intermediate tier'.
  if (bucket === 'intermediate' && documents === 'NOT_STARTED') return 'T3-unverified';
  return TIER_LABELS[bucket];
}

/**
 * False while the document status is unknown. Tier 3 with nothing incomplete and 'VERIFIED' gives
 * false; tier 2 gives true whatever the documents say.
 */
export const isVerifyingAccountSelector = createSelector(
  [
    isAuthenticatedSelector,
    documentVerificationStatusSelector,
    accountProfileTierSelector,
    hasIncompleteVerifySelector,
  ],
  (isAuthenticated, documents, tier, isIncomplete) =>
    isAuthenticated &&
    documents !== undefined &&
    (Number(tier) < VERIFIED_TIER || isIncomplete || documents !== 'VERIFIED'),
);

/** By the code of each document that a full verification needs: whether it has been provided. */
export const documentVerificationMapSelector = createSelector(
  [verificationDocumentsSelector, missingDocumentsSelector],
  (documents, missing: readonly string[]): Record<string, boolean> => {
    const required = documents?.documents_required?.[VERIFIED_TIER] ?? [];
    // If A and B are required and B is missing, the result is A true, B false. Without a list of
    // requirements it is empty.
    return Object.fromEntries(required.map(({ code }) => [code, !missing.includes(code)]));
  },
);
