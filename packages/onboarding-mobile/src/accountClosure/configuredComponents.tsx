/*
 * Draws the account closure screens and their multiple-choice list with components that the app
 * supplies through config. A missing component is reported and the flow carries on without it: a
 * screen shows its bare children, and the list shows nothing.
 */
import { captureMissingOnboardingComponent } from '@frontend/kyc-flows-ui-mobile';
import { config } from '../config';
import { intlPrefixForRoute } from '../intlPrefixForRoute';
import { useOnboardingNavigation } from '../navigation/openFlow';
import type { AccountClosureMultipleSelectProps, AccountClosureScreenProps } from './types';

export function AccountClosureScreenWrapper(props: AccountClosureScreenProps) {
  const navigation = useOnboardingNavigation();
  const Frame = config.accountClosureScreenWrapper;
  if (!Frame) {
    captureMissingOnboardingComponent('accountClosureScreenWrapper');
    // Without a frame there is no title, back button or primary button from here, only the
    // screen's own content.
    return props.children;
  }
  const intlPrefix = intlPrefixForRoute(props.route);
  // Only the confirmation has a second button. With the prefix P, its keys are P.NEXT and P.SKIP;
  // other routes get just P.NEXT. A primaryButtonText from the screen replaces the P.NEXT default.
  const isLast = props.route === 'AccountClosureConfirmation';
  return (
    <Frame
      {...props}
      intlPrefix={intlPrefix}
      onBack={() => navigation.goBack()}
      primaryButtonText={props.primaryButtonText ?? `${intlPrefix}.NEXT`}
      secondaryButtonText={isLast ? `${intlPrefix}.SKIP` : undefined}
      section="ACCOUNT_CLOSURE"
    />
  );
}

export function AccountClosureMultipleSelectList(props: AccountClosureMultipleSelectProps) {
  const List = config.accountClosureMultipleSelect;
  if (List) return <List {...props} />;
  captureMissingOnboardingComponent('accountClosureMultipleSelect');
  return null;
}
