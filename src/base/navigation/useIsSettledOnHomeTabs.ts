import { isAppReadySelector } from '@frontend/app-core';
import {
  authRehydratedSelector,
  isAuthenticatedSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { waitForIdle } from '../platform';
import { useIsOnHomeTabs } from './useRootState';

/** A sheet that leads on closes first, and the tabs show for one tick: that is no return to them. */
function useIsBackOnHomeTabs(): boolean {
  const isOnHomeTabs = useIsOnHomeTabs();
  const [hasStayed, setHasStayed] = useState(isOnHomeTabs);
  useEffect(() => {
    if (!isOnHomeTabs) return setHasStayed(false);
    const timer = setTimeout(() => setHasStayed(true), 0);
    return () => clearTimeout(timer);
  }, [isOnHomeTabs]);
  return isOnHomeTabs && hasStayed;
}

/** Whether a sheet may open by itself: the launch is over, and a customer is looking at the tabs. */
export function useIsSettledOnHomeTabs(): boolean {
  const [wasIdle, setWasIdle] = useState(false);
  useEffect(() => {
    void waitForIdle().then(() => setWasIdle(true));
  }, []);
  const isAppReady = useSelector(isAppReadySelector);
  const isAuthRehydrated = useSelector(authRehydratedSelector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  return useIsBackOnHomeTabs() && wasIdle && isAppReady && isAuthRehydrated && isAuthenticated;
}
