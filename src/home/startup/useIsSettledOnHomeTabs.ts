import { isAppReadySelector } from '@frontend/app-core';
import {
  authRehydratedSelector,
  isAuthenticatedSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useIsOnHomeTabs } from '../../navigation';
import { waitForIdle } from '../../platform/waitForIdle';

/** Whether a sheet may open by itself: the launch is over, and a customer is looking at the tabs. */
export function useIsSettledOnHomeTabs(): boolean {
  const [wasIdle, setWasIdle] = useState(false);
  useEffect(() => {
    void waitForIdle().then(() => setWasIdle(true));
  }, []);
  const isAppReady = useSelector(isAppReadySelector);
  const isAuthRehydrated = useSelector(authRehydratedSelector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  return useIsOnHomeTabs() && wasIdle && isAppReady && isAuthRehydrated && isAuthenticated;
}
