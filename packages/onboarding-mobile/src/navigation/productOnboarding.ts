/*
 * Offers the equities and crypto-bundle onboarding to product screens, each as a flag for whether
 * a flow is left and an action that opens it. Equities reads its flow from the store, while
 * bundles asks useOnboarding for the next required one. The imported bundles hook is renamed
 * because this module exports the same name.
 */
import { FlowNames, useCryptoBundlesOnboarding as useBundlesTest } from '@frontend/kyc-flows';
import { useSelector } from 'react-redux';
import { equitiesTraderOnboardingFlowSelector } from '../store/selectors';
import { useOnboarding } from '../useOnboarding';
import { useNavigateToOnboardingFlow } from './openFlow';

export function useEquitiesOnboarding() {
  const flow = useSelector(equitiesTraderOnboardingFlowSelector);
  return {
    hasEquitiesFlow: flow !== undefined,
    navigateToEquitiesOnboardingFlow: useNavigateToOnboardingFlow(flow?.name),
  };
}

export function useCryptoBundlesOnboarding() {
  const { nextRequiredFlow, isComplete, isLoading, isPending, startOnboarding } = useOnboarding({
    feature: FlowNames.EuCryptoBundles,
  });
  // Called before the early return below, since a hook may not be skipped on some renders.
  const { retryUnlockDays } = useBundlesTest();
  // The literal false lets TypeScript tell the two results apart: a caller must check the flag
  // before it can use the action or the flow.
  if (!nextRequiredFlow) return { hasCryptoBundlesOnboardingFlow: false, isComplete } as const;
  return {
    hasCryptoBundlesOnboardingFlow: true,
    // The wrapper keeps a press event from reaching startOnboarding as an argument.
    navigateToCryptoBundlesOnboardingFlow: () => startOnboarding(),
    flow: nextRequiredFlow,
    isComplete,
    isLoading,
    isPending,
    retryUnlockDays: retryUnlockDays ?? '',
  } as const;
}
