import {
  FlowNames,
  FlowPredicates,
  flowNamed,
  getActiveRemediationFlow,
  getFirstVerificationFlow,
  getOfferedVerificationFlow,
  getVerificationStateOf,
  hiddenRemediationFlowsFilter,
  isFlowDue,
  type KycFlow,
  KycTags,
  SupportedRemediationFlows,
  VerificationState,
} from '@frontend/kyc-flows';
import {
  accountProfileSelector,
  accountProfileTierSelector,
  accountSettingsSelector,
  hasActiveFlagLayersPeriodExpiredSelector,
  hasActiveFlagLayersPeriodExpiredTemporaryWithdrawalsSelector,
  hasIncompleteVerifySelector,
  type StateWithUserAccount,
  type StoredAccountProfile,
  tierBucketSelector,
} from '@frontend/monorepo-user-account-legacy';
import { createSelector } from '@reduxjs/toolkit';
import { isIdentificationRemediationFlow, isUKFinPromFlow } from '../flowKinds';
import { getMissingDocuments } from '../verification/missingDocuments';
import type { StateWithOnboarding } from './reducer';

export type OnboardingStoreState = StateWithOnboarding & StateWithUserAccount;

type State = StateWithOnboarding;

const FULL_TIER = 3;

export const getFlowNameFromParams = (_state: unknown, params: { flowName: string }) =>
  params.flowName;
export const getFlowIdFromParams = (_state: unknown, params: { flowId: string }) => params.flowId;
export const getTierFromParams = (_state: unknown, params: { tier: number }) => params.tier;

// The account

export const hasKycTag = (profile: Pick<StoredAccountProfile, 'access'> | undefined, tag: string) =>
  profile?.access?.user_kyc?.split(' ').includes(tag) ?? false;

const hasTag = (state: StateWithUserAccount, tag: string) =>
  hasKycTag(accountProfileSelector(state), tag);

export const isFullyVerifiedSelector = (state: StateWithUserAccount) =>
  (accountProfileTierSelector(state) ?? 0) >= FULL_TIER;
export const isExpressSelector = (state: StateWithUserAccount) =>
  tierBucketSelector(state) === 'express';
export const accountNeedsIdVerifySelector = (state: StateWithUserAccount) =>
  accountSettingsSelector(state)?.needs_id_verify;

/** New customers in the United Kingdom wait a day before they may trade. */
export const isAccountInCoolOffPeriodSelector = (state: StateWithUserAccount) =>
  hasTag(state, KycTags.CoolOff);
export const shouldShowUKFinPromCoolOffBannerSelector = isAccountInCoolOffPeriodSelector;

export const canAccountTradeSelector = (state: StateWithUserAccount) =>
  hasTag(state, KycTags.Trading) && !hasIncompleteVerifySelector(state);

/** From the approved application on, also while the broker still opens the account. */
export const mayHoldStocksSelector = (state: StateWithUserAccount) =>
  hasTag(state, KycTags.Equities);

export const isDepositLockedSelector = (state: StateWithUserAccount) =>
  hasActiveFlagLayersPeriodExpiredSelector(state) ||
  hasActiveFlagLayersPeriodExpiredTemporaryWithdrawalsSelector(state);

export const hasDepositMethodsSelector = (state: StateWithUserAccount) =>
  hasTag(state, KycTags.Funding) && !isDepositLockedSelector(state);

export const canDepositFiatSelector = (state: StateWithUserAccount) =>
  hasDepositMethodsSelector(state) && !hasIncompleteVerifySelector(state);

// The flows

export const kycFlowsSelector = ({ onboarding }: State) => onboarding.kycFlow.flows;
export const kycFlowLoadedSelector = ({ onboarding }: State) => onboarding.kycFlow.flowsLoaded;
export const kycFlowReadySelector = kycFlowLoadedSelector;

const dueFlowsSelector = createSelector(
  [kycFlowsSelector],
  (flows) => flows?.filter(isFlowDue) ?? [],
);
const offeredFlowsSelector = createSelector([dueFlowsSelector], (flows) =>
  flows.filter(hiddenRemediationFlowsFilter),
);
const dueFlow = (predicate: (flow: KycFlow) => boolean) => (state: State) =>
  dueFlowsSelector(state).find(predicate);

/** Somebody or something else decides on what the customer has sent. */
const isInReview = ({ status }: KycFlow) => status === 'pending' || status === 'processing';

/** Also for a single product. */
export const isInReviewSelector = (state: State): boolean =>
  dueFlowsSelector(state).some(isInReview);

const offeredVerificationSelector = (state: State) =>
  getOfferedVerificationFlow(kycFlowsSelector(state));
/**
 * What bars the customer until it is done. A flow that is new to the app does only where the account
 * isn't verified: then it is what verifies it.
 */
const verificationFlowSelector = (state: OnboardingStoreState) =>
  getFirstVerificationFlow(kycFlowsSelector(state)) ??
  (hasIncompleteVerifySelector(state) ? offeredVerificationSelector(state) : undefined);
const intermediateFlow = dueFlow(flowNamed(FlowNames.Intermediate));

export const intermediateOnboardingFlowSelector = (state: State) => intermediateFlow(state) ?? null;
export const ukFinPromFlowSelector = dueFlow(isUKFinPromFlow);
export const equitiesTraderOnboardingFlowSelector = dueFlow(
  FlowPredicates.isEquitiesTraderOnboardingFlow,
);
export const tokenizedAssetsOnboardingFlowSelector = dueFlow(
  flowNamed(FlowNames.MifidUnifiedEquities, FlowNames.TokenizedEquities),
);
/** What the EU and the UK ask before a first futures position. */
export const derivativesOnboardingFlowSelector = dueFlow(
  flowNamed(
    FlowNames.MifidDerivatives,
    FlowNames.UkDerivativesIndividual,
    FlowNames.UkDerivativesCorporate,
  ),
);
export const bermudaFuturesTradersFlowSelector = dueFlow(
  FlowPredicates.isBermudaFuturesTradersRemediationFlow,
);
export const hasIdentificationRemediationFlowSelector = (state: State) =>
  dueFlowsSelector(state).some(isIdentificationRemediationFlow);

export const activeRemediationFlowSelector = createSelector(
  [offeredFlowsSelector, ({ onboarding }: State) => onboarding.kycFlow.dismissedFlowIds],
  (flows, dismissedIds) => {
    const flow = getActiveRemediationFlow(flows) ?? undefined;
    return { flow, dismissed: flow !== undefined && dismissedIds.includes(flow.name) };
  },
);

/** The UK's rules bar trading by a state of their own. */
const barringRemediationSelector = createSelector([offeredFlowsSelector], (flows) =>
  getActiveRemediationFlow(
    flows.filter((flow) => flow.modality === 'blocking' && !isUKFinPromFlow(flow)),
  ),
);

/** What stands most in the customer's way. */
export const firstKycFlowSelector = (state: State): KycFlow | undefined =>
  barringRemediationSelector(state) ??
  offeredVerificationSelector(state) ??
  activeRemediationFlowSelector(state).flow ??
  offeredFlowsSelector(state)[0];

export const isOnboardingRequiredSelector = (state: OnboardingStoreState) =>
  verificationFlowSelector(state) !== undefined;

export const hasOnboardingFlowSelector = (state: OnboardingStoreState, params: { tier: number }) =>
  offeredVerificationSelector(state) !== undefined &&
  (accountProfileTierSelector(state) ?? 0) < getTierFromParams(state, params);

/** How the account's verification stands. No flows means "verified" only once they have been loaded. */
export const onboardingVerificationStateSelector = (
  state: OnboardingStoreState,
): VerificationState =>
  kycFlowLoadedSelector(state)
    ? getVerificationStateOf(verificationFlowSelector(state))
    : VerificationState.UNKNOWN;

/** The same of what the app leads to, for whatever offers, explains or follows it. */
export const offeredVerificationStateSelector = (state: State): VerificationState =>
  kycFlowLoadedSelector(state)
    ? getVerificationStateOf(offeredVerificationSelector(state))
    : VerificationState.UNKNOWN;

/** Why the last document was refused, until another one is sent. */
export const documentRefusalSelector = (state: State) =>
  offeredVerificationSelector(state)?.next?.document_verifications?.verifications.find(
    ({ status, reason }) => status === 'needed' && reason,
  )?.reason;

export const isVerificationPendingAndDepositsAllowedSelector = (state: OnboardingStoreState) =>
  onboardingVerificationStateSelector(state) === VerificationState.PENDING &&
  hasDepositMethodsSelector(state);

/** A cool-off withholds the tag too, but is a trading state of its own. */
const isBarredByProfile = (state: StateWithUserAccount) =>
  hasIncompleteVerifySelector(state) ||
  (accountProfileSelector(state)?.access?.user_kyc !== undefined &&
    !hasTag(state, KycTags.Trading) &&
    !isAccountInCoolOffPeriodSelector(state));

/** Until the flows are there, or when they can't be loaded, the profile decides. */
export const isBarredByVerificationSelector = (state: OnboardingStoreState): boolean =>
  kycFlowLoadedSelector(state)
    ? isOnboardingRequiredSelector(state) || barringRemediationSelector(state) !== null
    : isBarredByProfile(state);

export type KycTradingState = 'active' | 'coolOff' | 'locked' | 'missingFlow';

/** By the UK's rules on financial promotions. Only "active" allows trading. */
export function kycTradingStateSelector(state: OnboardingStoreState): KycTradingState {
  const flow = ukFinPromFlowSelector(state);
  const { NewUKFinPromAssessmentLocked, NewUKFinPromCoolOffAcknowledgement } =
    SupportedRemediationFlows;
  if (flow?.title === NewUKFinPromAssessmentLocked.title) return 'locked';
  const onlyWaits =
    flow?.title === NewUKFinPromCoolOffAcknowledgement.title && flow.status !== 'open';
  if (flow && !onlyWaits) return 'missingFlow';
  return flow || isAccountInCoolOffPeriodSelector(state) ? 'coolOff' : 'active';
}

export type TradingAccess = 'unverified' | KycTradingState;

/**
 * Whether the customer may trade now, and what keeps them from it where they may not. Whatever offers
 * or promises a trade asks this, since being verified is not enough everywhere.
 */
export const tradingAccessSelector = (state: OnboardingStoreState): TradingAccess =>
  isBarredByVerificationSelector(state) ? 'unverified' : kycTradingStateSelector(state);

export const OnboardingState = {
  REMEDIATION: 'remediation',
  ONBOARDING: 'onboarding',
  ONBOARDING_PAUSED: 'onboarding_paused',
  NONE: 'none',
} as const;
export type OnboardingState = (typeof OnboardingState)[keyof typeof OnboardingState];

/** Which banner is due. Not every remediation bars trading: see `isBarredByVerificationSelector`. */
export function onboardingStateSelector(state: OnboardingStoreState): OnboardingState {
  const flow = offeredVerificationSelector(state);
  if (!barringRemediationSelector(state) && flow && !isUKFinPromFlow(flow))
    return flow.status === 'open' ? OnboardingState.ONBOARDING : OnboardingState.ONBOARDING_PAUSED;
  // The UK's rules have a banner for each of their waits.
  if (kycTradingStateSelector(state) !== 'active') return OnboardingState.REMEDIATION;
  const { flow: remediation } = activeRemediationFlowSelector(state);
  if (!remediation) return OnboardingState.NONE;
  return isInReview(remediation) ? OnboardingState.ONBOARDING_PAUSED : OnboardingState.REMEDIATION;
}

// The documents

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

export const missingDocumentsSelector = createSelector(
  [verificationDocumentsSelector],
  (documents) => getMissingDocuments(documents),
);
