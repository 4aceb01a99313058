import {
  isAuthenticatedSelector,
  isLoggingOutSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { setStepUpToken } from '@frontend/security-mobile';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { appLogout, isSwitchingAccountSelector } from '../store/reducers/preferences';
import { useSignInNavigation } from './useSignInNavigation';

/** Asks for the sign-out, and leaves the customer's screens once it is done, unless told to stay. */
export function useSignOutAndLeave({ shouldStay = false } = {}) {
  const navigation = useSignInNavigation();
  const dispatch = useDispatch();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isStoreLoggingOut = useSelector(isLoggingOutSelector);
  const [hasAsked, setHasAsked] = useState(isStoreLoggingOut);

  useEffect(() => {
    if (!isAuthenticated && !shouldStay && navigation.canGoBack()) navigation.popToTop();
  }, [isAuthenticated, shouldStay, navigation]);

  return {
    isLoggingOut: hasAsked || isStoreLoggingOut,
    signOut: () => {
      setHasAsked(true);
      dispatch(appLogout());
      setStepUpToken(null);
    },
  };
}

/** For a screen of a signed-in customer. An account switch finds its own way on. */
export const useSignOut = () =>
  useSignOutAndLeave({ shouldStay: useSelector(isSwitchingAccountSelector) });
