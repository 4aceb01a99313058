/*
 * Acts as a passing stop for a link to the verification: it waits for the guard state, then goes
 * back or opens the flow. Its only lasting view is the failure message with a retry.
 */
import { FailureMessage, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useKycGuardState } from '@frontend/onboarding-mobile';
import { useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';

/** Gives way to the verification, or to the screen before it when there is none to do. */
export function VerificationDeeplink() {
  const navigation = useRootNavigation();
  const { isLoading, isFulfilled, openKyc, error, refetch } = useKycGuardState({
    guard: 'VERIFICATION',
  });
  // Nothing moves until loading ends. With replace, the flow takes this screen's place, so going
  // back from it doesn't land here and start it again.
  useEffect(() => {
    if (isLoading) return;
    if (isFulfilled) navigation.goBack();
    else openKyc({ replace: true });
  }, [isLoading, isFulfilled, openKyc, navigation]);

  if (!error) return <DeferredRouteLoader />;
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />}>
      <FailureMessage size="screen" onRetry={() => void refetch()} />
    </Screen>
  );
}
