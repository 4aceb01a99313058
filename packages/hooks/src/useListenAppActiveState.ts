import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useLatestCallback } from './useLatestCallback';

/** Calls back each time the app comes to the front, but not for being there already. */
export function useListenAppActiveState(callback: () => void): void {
  const report = useLatestCallback(callback);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') report();
    });
    return () => subscription.remove();
  }, [report]);
}
