import { isLoggingOutSelector, logout } from '@frontend/monorepo-auth-native-legacy';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setStepUpToken } from '../step-up/useStepUpToken';

/** Ends the session. `isLoggingOut` stays true, since the screen that asked is about to be left. */
export function useSignOut() {
  const dispatch = useDispatch();
  const isStoreLoggingOut = useSelector(isLoggingOutSelector);
  const [hasAsked, setHasAsked] = useState(isStoreLoggingOut);
  return {
    isLoggingOut: hasAsked || isStoreLoggingOut,
    signOut: () => {
      setHasAsked(true);
      dispatch(logout());
      setStepUpToken(null);
    },
  };
}
