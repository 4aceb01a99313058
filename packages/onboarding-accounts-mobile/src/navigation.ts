/*
 * Gives the sign-up flow its ways of moving, inside its own navigator and out through the parent
 * one. Home and sign-in targets come from the config, while the confirmation screen is named here.
 */
import { useParentNavigation as useOuterNavigation } from '@frontend/onboarding-mobile';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { config } from './config';

/** `email` is an address that is to be corrected. */
export type SignUpParams = { email?: string } | undefined;

/** `key` is the code in the link of the e-mail. */
export type ActivationParams = { key?: string } | undefined;

export const useSignUpNavigation = () => useNavigation<NavigationProp<ParamListBase>>();

export function useParentNavigation() {
  const { parentNavigation } = useOuterNavigation();
  return {
    parentNavigation,
    // A reset drops the history, so going back can't return to the sign-up.
    resetToHome: () => parentNavigation.reset({ index: 0, routes: [{ name: config.homeScreen }] }),
    // With `pop`, a sign-in stack already in the history is returned to instead of being opened
    // twice.
    navigateToSignIn: (username?: string) =>
      parentNavigation.navigate(
        config.signInStack,
        { ...config.signInScreenParams, params: { username } },
        { pop: true },
      ),
  };
}

export function useSignInNavigation() {
  const { parentNavigation } = useParentNavigation();
  const params = { screen: 'OnboardingAccountCreationConfirmation' };
  return {
    // Index 1 makes the confirmation the active route and leaves home beneath it for going back.
    onHandleSignUpAndContinue: () =>
      parentNavigation.reset({
        index: 1,
        routes: [{ name: config.homeScreen }, { name: 'AccountCreation', params }],
      }),
  };
}
