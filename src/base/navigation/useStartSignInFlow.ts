import { useStartSignInFlow as useSignInStart } from '@frontend/security-mobile';
import type { SignInParams } from './signInParams';
import { useRootNavigation } from './useRootNavigation';

/** For a "Sign in" button; `params` go to the first screen as they are. */
export function useStartSignInFlow({ params = {} }: { params?: SignInParams } = {}) {
  const navigation = useRootNavigation();
  return useSignInStart({
    navigateToSignIn: () => navigation.navigate('SignInRouter', { screen: 'SignIn', params }),
    navigateToSessionSharing: () =>
      navigation.navigate('SignInRouter', { screen: 'SignInSharedSession', params }),
  });
}
