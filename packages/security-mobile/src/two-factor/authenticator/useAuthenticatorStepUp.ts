import type { StepUpProps } from '../../step-up/stepUpRequest';
import { useGuardedChange } from '../../step-up/useGuardedChange';
import { setStepUpToken } from '../../step-up/useStepUpToken';

/** The step-up before an authenticator is added. Its token is left for the two screens that follow. */
export const useAuthenticatorStepUp = (stepUp: StepUpProps, onReady: () => void) =>
  useGuardedChange({
    ...stepUp,
    action: 'stepup/addAuthenticatorApp2FA',
    change: async (stepUpToken) => void setStepUpToken(stepUpToken),
    onSuccess: onReady,
  }).start;
