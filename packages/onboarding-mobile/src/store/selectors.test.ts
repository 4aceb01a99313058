/*
 * Checks how the selectors rank competing KYC flows and what they conclude about the customer.
 * `stateWith` builds a partial store state from named sample flows and a tier 3 profile that a
 * test can override. The table runs four selectors on the same state, so banner, bar, trading
 * state and first flow are checked against each other. The tests after it cover an unverified
 * account and flows that haven't been loaded.
 */
import {
  FlowNames,
  SupportedRemediationFlows as Flows,
  type KycFlow,
  VerificationState,
} from '@frontend/kyc-flows';
import {
  firstKycFlowSelector,
  isBarredByVerificationSelector,
  kycTradingStateSelector,
  type OnboardingStoreState,
  onboardingStateSelector,
  onboardingVerificationStateSelector,
} from './selectors';

/**
 * Spread before each sample in `stateWith`, so a sample overrides just the fields it names.
 */
const open = { title: 'step', type: 'remediation', modality: 'non-blocking', status: 'open' };

const FLOWS = {
  verify: { name: FlowNames.Intermediate, type: 'onboarding' },
  review: { name: FlowNames.Intermediate, type: 'onboarding', status: 'pending' },
  novel: { name: 'sandbox_unheard_of', type: 'onboarding' },
  stocks: { name: FlowNames.EquitiesOnboarding, type: 'onboarding' },
  terms: { name: FlowNames.UsTermsOfService, modality: 'blocking' },
  termsSent: { name: FlowNames.UsTermsOfService, modality: 'blocking', status: 'processing' },
  notice: { name: FlowNames.NlBeBcmMigrationNonBlocking },
  idSent: { name: FlowNames.NdvGetHigherLimitsRemediation, status: 'pending' },
  hidden: { name: FlowNames.BermudaFuturesTraders, modality: 'blocking' },
  ukTest: { ...Flows.NewUKFinPromAssessmentQuestionnaire, modality: 'blocking' },
  ukLock: { ...Flows.NewUKFinPromAssessmentLocked, status: 'blocked' },
  ukWait: { ...Flows.NewUKFinPromCoolOffAcknowledgement, status: 'pending' },
};
type Kind = keyof typeof FLOWS;

/**
 * Null stands for flows that aren't loaded: `flows` is null and `flowsLoaded` false, while an
 * empty list counts as loaded. The cast is needed because the object has just a part of the real
 * state.
 */
const stateWith = (kinds: readonly Kind[] | null, profile = {}) =>
  ({
    userAccount: { accountProfile: { tier: 3, tier_bucket: 'intermediate', ...profile } },
    onboarding: {
      kycFlow: {
        flows: kinds?.map((kind) => ({ ...open, ...FLOWS[kind] }) as KycFlow) ?? null,
        flowsLoaded: kinds !== null,
        dismissedFlowIds: [],
      },
    },
  }) as unknown as OnboardingStoreState;

// The columns are the flows, the banner state, whether verification bars the customer, the UK
// trading state and the expected first flow. With `verify` and `termsSent`, the blocking terms
// flow outranks the open verification, and its `processing` status makes the banner
// `onboarding_paused`.
test.each([
  [[], 'none', false, 'active', undefined],
  [['stocks'], 'none', false, 'active', 'stocks'],
  [['hidden'], 'none', false, 'active', undefined],
  [['novel'], 'onboarding', false, 'active', 'novel'],
  [['novel', 'verify'], 'onboarding', true, 'active', 'verify'],
  [['notice', 'verify'], 'onboarding', true, 'active', 'verify'],
  [['review'], 'onboarding_paused', true, 'active', 'review'],
  [['verify', 'terms'], 'remediation', true, 'active', 'terms'],
  [['verify', 'termsSent'], 'onboarding_paused', true, 'active', 'termsSent'],
  [['termsSent'], 'onboarding_paused', true, 'active', 'termsSent'],
  [['notice'], 'remediation', false, 'active', 'notice'],
  [['idSent'], 'onboarding_paused', false, 'active', 'idSent'],
  [['ukTest', 'termsSent'], 'remediation', true, 'missingFlow', 'termsSent'],
  [['ukTest'], 'remediation', false, 'missingFlow', 'ukTest'],
  [['ukLock'], 'remediation', false, 'locked', 'ukLock'],
  [['ukWait'], 'remediation', false, 'coolOff', 'ukWait'],
] as const)('%j is %s, barred: %s, trading %s', (kinds, standing, isBarred, trading, first) => {
  const state = stateWith(kinds);
  expect(onboardingStateSelector(state)).toBe(standing);
  expect(isBarredByVerificationSelector(state)).toBe(isBarred);
  expect(kycTradingStateSelector(state)).toBe(trading);
  // An expected `undefined` passes through `&&` and so matches a state that has no first flow.
  expect(firstKycFlowSelector(state)?.name).toBe(first && FLOWS[first].name);
});

test('a flow that is new to the app verifies whoever isn’t verified yet', () => {
  // Just the tier differs between the two states: at 0 the unknown flow has to be done first, at
  // the default 3 it bars nothing.
  const unverified = stateWith(['novel'], { tier: 0 });
  expect(isBarredByVerificationSelector(unverified)).toBe(true);
  expect(onboardingVerificationStateSelector(unverified)).toBe(VerificationState.VERIFY);
  expect(onboardingVerificationStateSelector(stateWith(['novel']))).toBe(
    VerificationState.VERIFIED,
  );
});

test('without the flows, the profile still bars whom it should', () => {
  expect(isBarredByVerificationSelector(stateWith(null))).toBe(false);
  expect(isBarredByVerificationSelector(stateWith(null, { tier: 0 }))).toBe(true);
  const isBarredWith = (user_kyc: string) =>
    isBarredByVerificationSelector(stateWith(null, { access: { user_kyc } }));
  // `user_kyc` is a space-separated list of tags. `funding` alone lacks the trading tag and bars
  // the customer; `funding trading` has it and doesn't.
  expect(['funding', 'funding trading'].map(isBarredWith)).toEqual([true, false]);
  const access = { user_kyc: 'funding onboarding-cool-off' };
  expect(kycTradingStateSelector(stateWith(null, { access }))).toBe('coolOff');
});
