import { useAsyncMutex } from '@frontend/hooks';
import { isSessionSharingSwitchedOn } from '../sign-in/signInRules';
import { findSharedSession } from './sharedSession';

/** Offers the session of another of the maker's apps where there is one, and else the form. */
export function useStartSignInFlow({
  navigateToSignIn,
  navigateToSessionSharing,
}: Record<'navigateToSignIn' | 'navigateToSessionSharing', () => void>) {
  const { withMutex, isExecuting } = useAsyncMutex();
  const askKeychain = async () =>
    (await findSharedSession()) ? navigateToSessionSharing() : navigateToSignIn();
  return {
    startSignInFlow: () =>
      isSessionSharingSwitchedOn() ? void withMutex(askKeychain) : navigateToSignIn(),
    isLoading: isExecuting,
  };
}
