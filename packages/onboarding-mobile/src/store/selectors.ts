import {
  getFirstVerificationFlow,
  getOnboardingStateFromFlows,
  VerificationState,
} from '@frontend/kyc-flows';
import {
  accountProfileSelector,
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

/** New customers in the United Kingdom wait a day before they may trade. */
export const isAccountInCoolOffPeriodSelector = (state: StateWithUserAccount) =>
  accountProfileSelector(state)?.access?.user_kyc?.split(' ').includes('onboarding-cool-off') ??
  false;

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

const dueFlows = ({ onboarding }: State) =>
  onboarding.kycFlow.flows?.filter(({ status }) => status !== 'completed') ?? [];

const isUkFinPromFlow = ({ name }: { name: string }) => name.startsWith('uk_finprom');

export const ukFinPromFlowSelector = (state: State) => dueFlows(state).find(isUkFinPromFlow);

export const equitiesTraderOnboardingFlowSelector = ({ onboarding }: State) =>
  onboarding.kycFlow.flows?.find(({ name }) => name === 'equities_onboarding');

export type KycTradingState = 'active' | 'coolOff' | 'locked' | 'missingFlow';

/** By the UK's rules on financial promotions. Only "active" allows trading. */
export function kycTradingStateSelector(state: State): KycTradingState {
  const name = ukFinPromFlowSelector(state)?.name;
  if (!name) return 'active';
  if (name.includes('cool_off')) return 'coolOff';
  return name.includes('locked') ? 'locked' : 'missingFlow';
}

export const OnboardingState = {
  REMEDIATION: 'remediation',
  ONBOARDING: 'onboarding',
  ONBOARDING_PAUSED: 'onboarding_paused',
  NONE: 'none',
} as const;
export type OnboardingState = (typeof OnboardingState)[keyof typeof OnboardingState];

export function onboardingStateSelector(state: State): OnboardingState {
  const first = firstKycFlowSelector(state);
  if (first)
    return first.status === 'open' ? OnboardingState.ONBOARDING : OnboardingState.ONBOARDING_PAUSED;
  const isRemediating = dueFlows(state).some(
    (flow) => flow.modality === 'blocking' && !isUkFinPromFlow(flow),
  );
  return isRemediating ? OnboardingState.REMEDIATION : OnboardingState.NONE;
}

export const activeRemediationFlowSelector = (state: State) =>
  dueFlows(state).find(({ type }) => type === 'remediation');
