import type { KycFlow } from '@frontend/zweb-internal-handlers';

export const VerificationState = {
  VERIFY: 0,
  DOCUMENTS: 1,
  FAILED_DOCUMENTS: 2,
  PENDING: 3,
  VERIFIED: 4,
  UNKNOWN: 5,
} as const;
export type VerificationState = (typeof VerificationState)[keyof typeof VerificationState];

type Flows = readonly KycFlow[] | null | undefined;

/** The backend lists the onboarding flows in the order in which they are to be done. */
export const getFirstVerificationFlow = (flows: Flows): KycFlow | undefined =>
  flows?.find(({ type, status }) => type === 'onboarding' && status !== 'completed');

export function getOnboardingStateFromFlows(flows: Flows): VerificationState {
  const flow = getFirstVerificationFlow(flows);
  if (!flow) return VerificationState.VERIFIED;
  if (flow.status === 'pending' || flow.status === 'processing') return VerificationState.PENDING;
  if (flow.status !== 'open') return VerificationState.UNKNOWN;
  const documents = flow.next?.document_verifications?.verifications ?? [];
  const due = documents.filter(({ status }) => status === 'needed');
  if (due.some(({ reason }) => reason)) return VerificationState.FAILED_DOCUMENTS;
  return due.length > 0 ? VerificationState.DOCUMENTS : VerificationState.VERIFY;
}

export const OnboardingGuide = {
  VerificationState,
  getFirstVerificationFlow,
  getOnboardingStateFromFlows,
};
