export { CreateAccountButton } from './CreateAccountButton';
export { toConfirmEmailStep } from './confirmEmailNavigation';
export { SessionEndedNotice } from './SessionEndedNotice';
export { useFinishSignIn, useHandleSignInSuccess } from './useHandleSignInSuccess';
export { lacksCountrySelector } from './useOnboardingCountryGuardState';
export { useSignOut } from './useSignOut';
