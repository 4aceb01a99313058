import { useEffect, useState } from 'react';
import type { ConnectivityStatus } from './connectivityStatusOf';
import { useIsAppActive } from './useIsAppActive';

/** An app that just woke up needs a moment to find the network; that is no news. */
const SETTLING_MS = 4000;
/** How long the indicator stays to say that the connection is back. */
const LINGERING_MS = 5000;

function useIsSettled() {
  const isAppActive = useIsAppActive();
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isAppActive) return;
    setIsSettled(false);
    const timer = setTimeout(() => setIsSettled(true), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [isAppActive]);
  return isSettled;
}

export function useIndicatorVisibility(status: ConnectivityStatus, isStarting: boolean): boolean {
  const [isVisible, setIsVisible] = useState(false);
  const isWanted = useIsSettled() && status !== 'connected' && (isVisible || !isStarting);
  if (isWanted && !isVisible) setIsVisible(true);
  useEffect(() => {
    if (isWanted) return;
    const timer = setTimeout(() => setIsVisible(false), LINGERING_MS);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return isVisible;
}
