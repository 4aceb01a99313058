import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app comes to the front, but not for being there already. */
export function useListenAppActiveState(callback: () => void): void {
  const report = useEffectEvent(callback);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') report();
    });
    return () => subscription.remove();
  }, []);
}
