/*
 * Tells screens whether onboarding stands in the way of funding, trading or verification, and
 * gives them the action that leads on. Each hook reads its condition from the store through
 * selectors and takes its navigation from openFlow, so nothing is stored here. The trade hook
 * builds on the remediation-first hook, which is why a missing questionnaire can lead to a
 * remediation instead.
 */
import { isPro } from '@frontend/design-system-core';
import type { KycFlow } from '@frontend/kyc-flows';
import { hasActiveFlagLayersPeriodExpiredSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import {
  canAccountTradeSelector,
  hasOnboardingFlowSelector,
  intermediateOnboardingFlowSelector,
  isDepositLockedSelector,
  isOnboardingRequiredSelector,
  kycTradingStateSelector,
  type OnboardingStoreState,
  ukFinPromFlowSelector,
} from '../store/selectors';
import {
  useActiveRemediationFlow,
  useNavigateToOnboardingFlow,
  useOnboardingNavigation,
  useSchemaDrivenKycFlows,
} from './openFlow';

/**
 * This hands out navigateTo itself, options included, so a button has to wrap it in a function of
 * its own.
 */
export const useKycFundingNavigation = () => ({
  isDepositLocked: useSelector(isDepositLockedSelector),
  isWithdrawalLocked: useSelector(hasActiveFlagLayersPeriodExpiredSelector),
  navigateToKycFlow: useSchemaDrivenKycFlows().navigateTo,
});

/** A remediation goes first; where there is none, the flow that was given opens. */
export function useStartKycFlowNavigation({
  legalFlow,
  kycFlow,
}: {
  legalFlow?: KycFlow;
  kycFlow?: KycFlow;
}) {
  // The legal flow wins when both are given.
  const given = legalFlow ?? kycFlow;
  // The default applies only when the remediation's flow is undefined.
  const { flow = given } = useActiveRemediationFlow();
  // Without a given flow the name is undefined and the returned action does nothing, even while a
  // remediation is active. With kycFlow 'a' and a remediation 'b', it opens 'b'.
  return { navigateToKycFlow: useNavigateToOnboardingFlow(given && flow?.name) };
}

/** The UK's rules on financial promotions. During their cool-off there is nothing to do but wait. */
export function useKycTradeNavigation() {
  const navigation = useOnboardingNavigation();
  const state = useSelector(kycTradingStateSelector);
  const kycFlow = useSelector(ukFinPromFlowSelector);
  const { navigateToKycFlow: startFlow } = useStartKycFlowNavigation({ kycFlow });
  return {
    isTradingBlocked: state !== 'active',
    // At most one branch runs, since state holds a single value. An 'active' state matches none,
    // so the call then does nothing.
    navigateToKycFlow() {
      // Outside isPro a press during the cool-off has no effect.
      if (state === 'coolOff' && isPro) navigation.navigate('OnboardingKycInfoPanel');
      // This goes through the remediation check, whereas the locked case below names the UK flow
      // directly.
      if (state === 'missingFlow') startFlow();
      if (state === 'locked')
        navigation.navigate('Onboarding', {
          screen: 'OnboardingKycStartQuestionnaire',
          params: { flowName: kycFlow?.name },
        });
    },
  };
}

export function useIntermediateFlowNavigation() {
  const flow = useSelector(intermediateOnboardingFlowSelector);
  const { navigateTo } = useSchemaDrivenKycFlows();
  // If the selector finds no flow, navigateTo falls back to the first one that is due.
  return { navigateToIntermediateFlow: () => navigateTo({ flow }) };
}

/**
 * Defined outside the hook so that useSelector gets the same function on each render, with the
 * tier already filled in.
 */
const hasSecondTierFlow = (state: OnboardingStoreState) =>
  hasOnboardingFlowSelector(state, { tier: 2 });

export function useVerificationRequirementsNavigation() {
  const { navigateTo } = useSchemaDrivenKycFlows();
  return {
    hasOnboardingFlow: useSelector(hasSecondTierFlow),
    // The wrapper discards a press event, so this can be given straight to a button. Without
    // options navigateTo opens the first due flow, which is not narrowed to the second tier here.
    startVerificationRequirementsNavigation: () => navigateTo(),
  };
}

export function useIsActionButtonAvailableToUser(): boolean {
  // Read on its own line because a hook to the right of && would be skipped whenever the left side
  // is false, and hooks must run in the same order on each render.
  const isOnboardingRequired = useSelector(isOnboardingRequiredSelector);
  return useSelector(canAccountTradeSelector) && !isOnboardingRequired;
}
