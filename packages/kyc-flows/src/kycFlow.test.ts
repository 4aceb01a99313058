import { getRemediationLangKey, getRemediationStorageKey } from './banners/remediationKeys';
import { isMifidCompliant } from './featureOnboarding/mifid';
import {
  getFirstRequiredFlowByFeature,
  getOnboardingUIState,
  OnboardingUIState,
  VerificationState,
} from './featureOnboarding/onboardingGuide';
import { getActiveRemediationFlow, type KycFlow, sortFlows } from './kycFlow';
import { getUiSchemaVariant } from './uiSchemaVariants';

/** From "type modality status". */
function flow(traits: string, name = traits): KycFlow {
  const [type, modality, status] = traits.split(' ');
  return { name, title: 'step', type, modality, status } as KycFlow;
}

test.each([
  ['remediation non-blocking completed', 'onboarding blocking open'],
  ['remediation blocking completed', 'remediation non-blocking blocked'],
  ['remediation non-blocking blocked', 'remediation non-blocking open'],
])('%s is worked off before %s', (first, second) => {
  const given = [flow(second), flow(first)];
  expect(sortFlows(given).map(({ name }) => name)).toEqual([first, second]);
  expect(given[0]?.name).toBe(second);
});

test.each([
  ['onboarding non-blocking completed', 'onboarding blocking blocked'],
  ['remediation blocking novel', 'remediation blocking blocked'],
])('%s and %s keep their order', (first, second) => {
  expect(sortFlows([flow(first), flow(second)]).map(({ name }) => name)).toEqual([first, second]);
});

test('a flow for one product is no part of the account’s verification', () => {
  const flows = [
    flow('onboarding blocking completed', 'intermediate'),
    flow('onboarding non-blocking open', 'equities_onboarding'),
  ];
  expect(getFirstRequiredFlowByFeature(flows, 'onboarding-guide')).toBeUndefined();
  expect(getFirstRequiredFlowByFeature(flows, 'equities_onboarding')).toBe(flows[1]);
  expect(getActiveRemediationFlow(flows)).toBeNull();
});

test('layout and fields are each taken from their most specific variant', () => {
  const variants = {
    'ui:layout': ['bare'],
    'ui:layout:mobile': ['mobile'],
    'ui:layout:mobile:consumer': null,
    'ui:layout:mobile:pro': ['pro'],
    fields: {},
  };
  expect(getUiSchemaVariant(variants, 'mobile', 'consumer')).toEqual({
    'ui:layout': ['mobile'],
    fields: {},
  });
  expect(getUiSchemaVariant(variants, 'mobile', 'pro')?.['ui:layout']).toEqual(['pro']);
  expect(getUiSchemaVariant(variants, undefined, 'pro')?.['ui:layout']).toEqual(['bare']);
  expect(getUiSchemaVariant({ fields: {} }, 'mobile')).toBeUndefined();
});

test.each([
  ['VERIFIED', {}, 'BUY_BITCOIN'],
  ['VERIFIED', { canTrade: false }, 'MAKE_DEPOSIT'],
  ['VERIFIED', { hasBalances: true }, 'NONE'],
  ['PENDING', {}, 'MAKE_DEPOSIT'],
  ['PENDING', { canDeposit: false }, 'VERIFICATION_PENDING'],
  ['UNKNOWN', {}, 'NONE'],
] as const)('the guide shows %s with %j as %s', (state, facts, prompt) => {
  const newcomer = { canDeposit: true, canTrade: true, hasBalances: false, ...facts };
  expect(getOnboardingUIState(VerificationState[state], newcomer)).toBe(OnboardingUIState[prompt]);
});

test.each([
  [['kycFlows:tax.step', 'kycFlows:tax'], {}, 'tax.step'],
  [['kycFlows:tax.Banner.Title'], {}, 'tax'],
  [[], {}, 'fallback_remediation'],
  [['kycFlows:tax'], { is_stage_1_locked: true }, 'tarsel_remediation.tarsel_account_restricted'],
  [['kycFlows:tax'], { is_stage_1_locked: true, is_stage_2_locked: true }, 'tax'],
  [
    ['kycFlows:tax', 'kycFlows:tax_stage2Locked.Banner.Title'],
    { is_stage_2_locked: true },
    'tax_stage2Locked',
  ],
])('with the texts %j and %j a remediation reads %s', (keys: string[], tarsel, key) => {
  const tax = { ...flow('remediation blocking open', 'tax'), context: { tarsel } };
  expect(getRemediationLangKey(tax, (one) => keys.includes(one))).toBe(`kycFlows:${key}`);
});

test('a dismissal is stored under the same candidate as the texts', () => {
  const tax = flow('remediation blocking open', 'tax');
  expect(getRemediationStorageKey(tax, (key) => key === 'kycFlows:tax.step', 'modal')).toBe(
    'onboarding-remediation-tax-step-modal',
  );
});

test.each([
  ['quillmark_eu', 1, true],
  ['derivatives', 2, false],
  ['novel', 7, false],
  ['derivatives', undefined, false],
])('the MiFID product %s with the bits %s is onboarded: %s', (product, bits, expected) => {
  expect(isMifidCompliant(product, bits)).toBe(expected);
});
