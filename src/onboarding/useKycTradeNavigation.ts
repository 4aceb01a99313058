/*
 * Tells whether the customer's KYC state blocks trading and opens the screen for the next step.
 * Any state but `active` blocks, while only `locked` and `missingFlow` lead to a screen.
 */
import { kycTradingStateSelector, ukFinPromFlowSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useOptionalRoute } from '../navigation';

/** The UK's rules on financial promotions. During their cool-off there is nothing to do but wait. */
export function useKycTradeNavigation() {
  const state = useSelector(kycTradingStateSelector);
  const flowName = useSelector(ukFinPromFlowSelector)?.name;
  const openOnboarding = useOptionalRoute('Onboarding');
  return {
    isTradingBlocked: state !== 'active',
    navigateToKycFlow() {
      // Without a flow name a press does nothing, even while trading is blocked.
      if (!flowName) return;
      if (state === 'locked')
        openOnboarding?.({ screen: 'OnboardingKycStartQuestionnaire', params: { flowName } });
      if (state === 'missingFlow')
        openOnboarding?.({
          screen: 'KycFlowExecutor',
          params: { flowName, screenTransitionEnabled: true },
        });
    },
  };
}
