/*
 * Offers the two ways out of the confirmation: home, or on to the next flow with the visitor
 * routes dropped from the parent's history.
 */
import { dropRoutes, useIntermediateFlowNavigation } from '@frontend/onboarding-mobile';
import { config } from '../config';
import { useParentNavigation } from '../navigation';

const ROUTES_OF_VISITORS = [
  'AccountCreation',
  'WelcomeMarketing',
  'WelcomeInvestInYourFuture',
  'WelcomeTemplate',
  'SignIn',
];

export function useOnboardingAccountActivated() {
  const { parentNavigation, resetToHome } = useParentNavigation();
  const { navigateToIntermediateFlow } = useIntermediateFlowNavigation();

  /** Going back from the verification must not lead into the sign-up. */
  function handleContinue(): void {
    navigateToIntermediateFlow();
    // The stack's name is read at the press, when config has been filled in.
    const names = [...ROUTES_OF_VISITORS, config.signInStack];
    // Read after navigating, since a reset to the earlier state would undo the navigation.
    const state = dropRoutes(parentNavigation.getState(), names);
    if (state) parentNavigation.reset(state);
  }

  return { handleClose: resetToHome, handleContinue };
}
