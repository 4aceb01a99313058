import { kycFlowLoadedSelector, useKycStateActions } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { openRoute } from '../../../base/navigation';

/** Opens the step that the customer can take. Undefined when there is none. */
export function useContinueVerification(): (() => void) | undefined {
  const areFlowsLoaded = useSelector(kycFlowLoadedSelector);
  const { actions } = useKycStateActions();
  // That screen waits until it is known what there is to do.
  return areFlowsLoaded ? actions?.onCtaPress : () => openRoute('VerificationDeeplink');
}
