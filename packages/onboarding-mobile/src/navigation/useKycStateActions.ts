import { OnboardingUIState } from '@frontend/kyc-flows';
import { useOnboardingGuideSelector } from '../store/onboardingGuide';
import { useIntermediateFlowNavigation } from './gates';

const WAITS_FOR_CUSTOMER: readonly OnboardingUIState[] = [
  OnboardingUIState.START_VERIFICATION,
  OnboardingUIState.DOCUMENTS,
  OnboardingUIState.FAILED_DOCUMENTS,
];

/** There are `actions` while the verification has a step that the customer can take. */
export function useKycStateActions(): { actions?: { onCtaPress: () => void } } {
  const state = useOnboardingGuideSelector();
  const { navigateToIntermediateFlow } = useIntermediateFlowNavigation();
  return WAITS_FOR_CUSTOMER.includes(state)
    ? { actions: { onCtaPress: navigateToIntermediateFlow } }
    : {};
}
