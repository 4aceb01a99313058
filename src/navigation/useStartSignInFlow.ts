import { useStartSignInFlow as useSecurityStartSignInFlow } from '@frontend/security-mobile';
import { CommonActions } from '@react-navigation/native';
import type { SignInParams } from '../signIn/routes';
import { useRootNavigation } from './useRootNavigation';

/** For a "Sign in" button. The security package decides on which screen the flow begins. */
export function useStartSignInFlow({ params = {} }: { params?: SignInParams } = {}) {
  const navigation = useRootNavigation();
  const open = (screen: string) => () =>
    navigation.dispatch(CommonActions.navigate('SignInRouter', { screen, params }));
  return useSecurityStartSignInFlow({
    navigateToSignIn: open('SignIn'),
    navigateToSessionSharing: open('SignInSharedSession'),
  });
}
