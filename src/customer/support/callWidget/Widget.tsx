import { deferComponent } from '@frontend/app-core';
import { useObserved } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { zendeskVoipState$ } from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { useContactOptions } from '../useContactOptions';
import { callWidgetState$ } from './callWidgetState';

const WidgetImplementation = deferComponent(
  () => import('./WidgetImplementation'),
  (module) => module.WidgetImplementation,
);

const EligibleWidget = () =>
  useContactOptions().isVoiceEligible ? <WidgetImplementation /> : null;

/** Floats above every screen while there is a call, unless the call's own screen shows it. */
export function Widget() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isEnabled = useBooleanFlag('enableCallStatusWidget');
  const hasCall = useObserved(() => {
    const status = zendeskVoipState$.callStatus.get();
    return callWidgetState$.visible.get() && status !== undefined && status !== 'ready';
  });
  // Without a call there is no need to ask what the customer is eligible for.
  return isAuthenticated && isEnabled && hasCall ? <EligibleWidget /> : null;
}
