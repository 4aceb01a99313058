import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { ACCOUNT_FLOWS, FEATURE_FLOWS, PRODUCT_FLOWS } from '../flowTable';
import { getActiveRemediationFlow, getDueDocuments, isFlowDue } from '../kycFlow';

export const VerificationState = {
  VERIFY: 0,
  DOCUMENTS: 1,
  FAILED_DOCUMENTS: 2,
  PENDING: 3,
  VERIFIED: 4,
  UNKNOWN: 5,
} as const;
export type VerificationState = (typeof VerificationState)[keyof typeof VerificationState];

export const OnboardingUIState = {
  NONE: 0,
  START_VERIFICATION: 1,
  DOCUMENTS: 2,
  FAILED_DOCUMENTS: 3,
  VERIFICATION_PENDING: 4,
  MAKE_DEPOSIT: 5,
  BUY_BITCOIN: 6,
} as const;
export type OnboardingUIState = (typeof OnboardingUIState)[keyof typeof OnboardingUIState];

export const ONBOARDING_GUIDE = 'onboarding-guide';

type Flows = readonly KycFlow[] | null | undefined;

const isOnboarding = (flow: KycFlow) => flow.type === 'onboarding' && isFlowDue(flow);

/** The backend lists the onboarding flows in the order in which they are to be done. */
export function getFirstRequiredFlowByFeature(flows: Flows, feature: string): KycFlow | undefined {
  const due = flows?.filter(isFlowDue) ?? [];
  if (feature === ONBOARDING_GUIDE)
    return due.find((flow) => isOnboarding(flow) && ACCOUNT_FLOWS.includes(flow.name));
  if (feature === 'remediation') return getActiveRemediationFlow(due) ?? undefined;
  const names = FEATURE_FLOWS[feature] ?? [feature];
  return due.find(({ name }) => names.includes(name));
}

export const getFirstVerificationFlow = (flows: Flows, feature = ONBOARDING_GUIDE) =>
  getFirstRequiredFlowByFeature(flows, feature);

/** What the app leads to: also a flow that is new to it, which bars nobody from anything. */
export const getOfferedVerificationFlow = (flows: Flows): KycFlow | undefined =>
  getFirstVerificationFlow(flows) ??
  flows?.find((flow) => isOnboarding(flow) && !PRODUCT_FLOWS.includes(flow.name));

export const getOnboardingStateFromFlows = (flows: Flows, feature?: string): VerificationState =>
  getVerificationStateOf(getFirstVerificationFlow(flows, feature));

export function getVerificationStateOf(flow: KycFlow | undefined): VerificationState {
  if (!flow) return VerificationState.VERIFIED;
  if (flow.status === 'pending' || flow.status === 'processing') return VerificationState.PENDING;
  if (flow.status !== 'open') return VerificationState.UNKNOWN;
  const due = getDueDocuments(flow);
  if (due.some(({ reason }) => reason)) return VerificationState.FAILED_DOCUMENTS;
  return due.length > 0 ? VerificationState.DOCUMENTS : VerificationState.VERIFY;
}

export interface OnboardingGuideFacts {
  canDeposit: boolean;
  canTrade: boolean;
  hasBalances: boolean;
}

export function getOnboardingUIState(
  state: VerificationState,
  { canDeposit, canTrade, hasBalances }: OnboardingGuideFacts,
): OnboardingUIState {
  const needsDeposit = canDeposit && !hasBalances;
  switch (state) {
    case VerificationState.VERIFY:
      return OnboardingUIState.START_VERIFICATION;
    case VerificationState.DOCUMENTS:
      return OnboardingUIState.DOCUMENTS;
    case VerificationState.FAILED_DOCUMENTS:
      return OnboardingUIState.FAILED_DOCUMENTS;
    case VerificationState.PENDING:
      return needsDeposit ? OnboardingUIState.MAKE_DEPOSIT : OnboardingUIState.VERIFICATION_PENDING;
    case VerificationState.VERIFIED:
      if (!needsDeposit) return OnboardingUIState.NONE;
      return canTrade ? OnboardingUIState.BUY_BITCOIN : OnboardingUIState.MAKE_DEPOSIT;
    default:
      return OnboardingUIState.NONE;
  }
}

export const OnboardingGuide = {
  VerificationState,
  getFirstVerificationFlow,
  getOnboardingStateFromFlows,
  OnboardingUIState,
  getOnboardingUIState,
};
