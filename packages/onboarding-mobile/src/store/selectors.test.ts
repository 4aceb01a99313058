import { FlowNames, SupportedRemediationFlows as Flows, type KycFlow } from '@frontend/kyc-flows';
import {
  firstKycFlowSelector,
  isBarredByVerificationSelector,
  kycTradingStateSelector,
  type OnboardingStoreState,
  onboardingStateSelector,
} from './selectors';

const open = { title: 'step', type: 'remediation', modality: 'non-blocking', status: 'open' };

const FLOWS = {
  verify: { name: FlowNames.Intermediate, type: 'onboarding' },
  review: { name: FlowNames.Intermediate, type: 'onboarding', status: 'pending' },
  stocks: { name: FlowNames.EquitiesOnboarding, type: 'onboarding' },
  terms: { name: FlowNames.UsTermsOfService, modality: 'blocking' },
  notice: { name: FlowNames.NlBeBcmMigrationNonBlocking },
  hidden: { name: FlowNames.BermudaFuturesTraders, modality: 'blocking' },
  ukTest: { ...Flows.NewUKFinPromAssessmentQuestionnaire, modality: 'blocking' },
  ukLock: { ...Flows.NewUKFinPromAssessmentLocked, status: 'blocked' },
  ukWait: { ...Flows.NewUKFinPromCoolOffAcknowledgement, status: 'pending' },
};
type Kind = keyof typeof FLOWS;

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

test.each([
  [[], 'none', false, 'active', undefined],
  [['stocks'], 'none', false, 'active', 'stocks'],
  [['hidden'], 'none', false, 'active', undefined],
  [['notice', 'verify'], 'onboarding', true, 'active', 'verify'],
  [['review'], 'onboarding_paused', true, 'active', 'review'],
  [['verify', 'terms'], 'remediation', true, 'active', 'terms'],
  [['notice'], 'remediation', false, 'active', 'notice'],
  [['ukTest'], 'remediation', false, 'missingFlow', 'ukTest'],
  [['ukLock'], 'remediation', false, 'locked', 'ukLock'],
  [['ukWait'], 'remediation', false, 'coolOff', 'ukWait'],
] as const)('%j is %s, barred: %s, trading %s', (kinds, standing, isBarred, trading, first) => {
  const state = stateWith(kinds);
  expect(onboardingStateSelector(state)).toBe(standing);
  expect(isBarredByVerificationSelector(state)).toBe(isBarred);
  expect(kycTradingStateSelector(state)).toBe(trading);
  expect(firstKycFlowSelector(state)?.name).toBe(first && FLOWS[first].name);
});

test('without the flows, the profile still bars whom it should', () => {
  expect(isBarredByVerificationSelector(stateWith(null))).toBe(false);
  expect(isBarredByVerificationSelector(stateWith(null, { tier: 0 }))).toBe(true);
  const isBarredWith = (user_kyc: string) =>
    isBarredByVerificationSelector(stateWith(null, { access: { user_kyc } }));
  expect(['funding', 'funding trading'].map(isBarredWith)).toEqual([true, false]);
  const access = { user_kyc: 'funding onboarding-cool-off' };
  expect(kycTradingStateSelector(stateWith(null, { access }))).toBe('coolOff');
});
