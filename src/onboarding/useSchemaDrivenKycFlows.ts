import { firstKycFlowSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useOptionalRoute } from '../navigation';

/** `navigateTo` opens the verification flow that is due, and does nothing when none is. */
export function useSchemaDrivenKycFlows() {
  const flowName = useSelector(firstKycFlowSelector)?.name;
  const openOnboarding = useOptionalRoute('Onboarding');
  return {
    navigateTo() {
      if (!flowName) return;
      openOnboarding?.({
        screen: 'KycFlowExecutor',
        params: { flowName, screenTransitionEnabled: true },
      });
    },
  };
}
