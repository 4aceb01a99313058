/*
 * Decides whether the verification status offers a button and where it leads. The state comes from
 * the onboarding guide; a configured requirements screen takes the start of the verification, and
 * the intermediate flow takes the other steps.
 */
import { OnboardingUIState } from '@frontend/kyc-flows';
import { config } from '../config';
import { useOnboardingGuideSelector } from '../store/onboardingGuide';
import { useIntermediateFlowNavigation } from './gates';
import { useOnboardingNavigation } from './openFlow';

const WAITS_FOR_CUSTOMER: readonly OnboardingUIState[] = [
  OnboardingUIState.START_VERIFICATION,
  OnboardingUIState.DOCUMENTS,
  OnboardingUIState.FAILED_DOCUMENTS,
];

/** There are `actions` while the verification has a step that the customer can take. */
export function useKycStateActions(): { actions?: { onCtaPress: () => void } } {
  const state = useOnboardingGuideSelector();
  const { navigateToIntermediateFlow } = useIntermediateFlowNavigation();
  const navigation = useOnboardingNavigation();
  const { requirementsScreen } = config;
  // Must come before the list check, which contains START_VERIFICATION too. Without a configured
  // screen that state falls through to the intermediate flow.
  if (state === OnboardingUIState.START_VERIFICATION && requirementsScreen)
    return { actions: { onCtaPress: () => navigation.navigate(requirementsScreen) } };
  // Any other state gives an empty object, so callers test for actions before showing a button.
  return WAITS_FOR_CUSTOMER.includes(state)
    ? { actions: { onCtaPress: navigateToIntermediateFlow } }
    : {};
}
