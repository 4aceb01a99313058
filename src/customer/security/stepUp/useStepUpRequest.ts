import { useAreSettingsLocked } from '@frontend/accounts-sdk';
import {
  type StepUpProps,
  type StepUpSuccessAction,
  TWO_FACTOR_SCOPE,
} from '@frontend/security-mobile';
import { useRoute } from '@react-navigation/native';
import { useRootNavigation } from '../../../base/navigation';
import type { GuardedParams } from './params';

/** Wraps a way to a change, so that a customer with the settings lock learns why it is barred. */
export function useUnlessLocked() {
  const navigation = useRootNavigation();
  const isLocked = useAreSettingsLocked();
  return <Values extends unknown[]>(open: (...values: Values) => void) =>
    (...values: Values) =>
      isLocked ? navigation.navigate('GlobalSecurityLockInfoSheet') : open(...values);
}

/** The app's side of `useGuardedChange`: out to the step-up, and back to the calling route. */
export function useStepUpRequest(action: StepUpSuccessAction): StepUpProps {
  const navigation = useRootNavigation();
  const { name, params } = useRoute();
  const unlessLocked = useUnlessLocked();
  return {
    stepUpTokenSuccessAction: (params as GuardedParams | undefined)?.stepUpTokenSuccessAction,
    onPressOpenStepUp: unlessLocked(() =>
      navigation.navigate('StepUpTfaView', {
        stepUpScope: TWO_FACTOR_SCOPE,
        onSuccessRedirection: { name, params, stepUpTokenSuccessAction: action },
      }),
    ),
  };
}
