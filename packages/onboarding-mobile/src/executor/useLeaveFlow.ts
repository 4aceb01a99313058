/*
 * Gives a screen its ways out: back through the parent navigator if it can go back, otherwise a
 * reset that leaves the home screen as the only route.
 */
import { useKycNavigation } from '@frontend/kyc-flows-ui-mobile';
import { config } from '../config';

/** The ways out for a screen of the "Onboarding" stack. */
export function useLeaveFlow() {
  const navigation = useKycNavigation();
  const getParent = () => navigation.getParent<typeof navigation | undefined>();
  const resetHome = () => navigation.reset({ index: 0, routes: [{ name: config.homeScreen }] });
  function leaveStack() {
    if (getParent()?.canGoBack()) getParent()?.goBack();
    else resetHome();
  }
  return { resetHome, leaveStack };
}
