import { useIsVisible } from '@frontend/hooks';
import { useEffect, useInsertionEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { networkState$ } from '../../../base/platform';
import type { OrvaxUiEnvironment } from '../runtime/types';

/** A glance at a notification or at another app is no reason to cut the answer. */
const BACKGROUND_DELAY_MS = 1500;

function useIsForeground(): boolean {
  const [isForeground, setIsForeground] = useState(() => AppState.currentState === 'active');
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      clearTimeout(timer);
      if (state === 'active') setIsForeground(true);
      else timer = setTimeout(() => setIsForeground(false), BACKGROUND_DELAY_MS);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, []);
  return isForeground;
}

interface NetworkStatus {
  isConnected: boolean | null;
  isInternetReachable?: boolean | null;
}

function useNetworkStatus(): NetworkStatus {
  const [status, setStatus] = useState<NetworkStatus>({ isConnected: null });
  useEffect(() => {
    const subscription = networkState$.subscribe(setStatus);
    return () => subscription.unsubscribe();
  }, []);
  return status;
}

/** Whether the chat may hold a connection. What is not known yet counts as available. */
export function useOrvaxUiEnvironment() {
  const isFocused = useIsVisible();
  const isForeground = useIsForeground();
  const networkStatus = useNetworkStatus();
  const isNetworkAvailable =
    networkStatus.isConnected !== false && networkStatus.isInternetReachable !== false;
  const uiEnvironment: OrvaxUiEnvironment = { isFocused, isForeground, isNetworkAvailable };
  const uiEnvironmentRef = useRef(uiEnvironment);
  useInsertionEffect(() => {
    uiEnvironmentRef.current = uiEnvironment;
  });
  return { isFocused, isForeground, isNetworkAvailable, networkStatus, uiEnvironmentRef };
}
