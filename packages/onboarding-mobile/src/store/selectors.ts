import {
  getFirstVerificationFlow,
  getOnboardingStateFromFlows,
  VerificationState,
} from '@frontend/kyc-flows';
import {
  accountProfileTierSelector,
  type StateWithUserAccount,
  tierBucketSelector,
} from '@frontend/monorepo-user-account-legacy';
import type { StateWithOnboarding } from './reducer';

type State = StateWithOnboarding;

const FULL_TIER = 3;

export const isFullyVerifiedSelector = (state: StateWithUserAccount) =>
  (accountProfileTierSelector(state) ?? 0) >= FULL_TIER;
export const isExpressSelector = (state: StateWithUserAccount) =>
  tierBucketSelector(state) === 'express';

export const kycFlowLoadedSelector = ({ onboarding }: State) => onboarding.kycFlow.flowsLoaded;
export const firstKycFlowSelector = ({ onboarding }: State) =>
  getFirstVerificationFlow(onboarding.kycFlow.flows);
export const isOnboardingRequiredSelector = (state: State) =>
  firstKycFlowSelector(state) !== undefined;

/** No flows means "verified" only once they have been loaded. */
export const onboardingVerificationStateSelector = (state: State): VerificationState =>
  kycFlowLoadedSelector(state)
    ? getOnboardingStateFromFlows(state.onboarding.kycFlow.flows)
    : VerificationState.UNKNOWN;

export const verificationDocumentsSelector = ({ onboarding }: State) =>
  onboarding.verification.documents;

/** A rejected document counts until another of its kind has been sent. */
export function hasInvalidDocumentsSelector(state: State): boolean {
  const uploaded = verificationDocumentsSelector(state)?.documents_uploaded ?? [];
  const isCovered = (code: string) =>
    uploaded.some(({ type_code, status }) => type_code === code && status !== 'FAILED');
  return uploaded.some(({ type_code }) => !isCovered(type_code));
}

/** Nothing until the documents have been loaded. */
export function documentVerificationStatusSelector(state: State) {
  const documents = verificationDocumentsSelector(state);
  if (!documents) return undefined;
  const statuses = documents.documents_uploaded?.map(({ status }) => status) ?? [];
  if (statuses.length === 0) return 'NOT_STARTED';
  if (hasInvalidDocumentsSelector(state)) return 'FAILED';
  const isDecided = statuses.every((status) => status === 'VERIFIED' || status === 'FAILED');
  return isDecided ? 'VERIFIED' : 'PENDING';
}
