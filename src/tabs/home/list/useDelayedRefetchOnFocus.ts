import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Refetches as the screen comes to the front, but once in an interval however often it does. */
export function useDelayedRefetchOnFocus(
  refetch: () => unknown,
  enabled: boolean,
  intervalMs = 15_000,
): void {
  const lastTime = useRef(Number.NEGATIVE_INFINITY);
  useFocusEffect(
    useCallback(() => {
      if (!enabled) return;
      const run = () => {
        lastTime.current = Date.now();
        refetch();
      };
      const wait = lastTime.current + intervalMs - Date.now();
      if (wait <= 0) return run();
      const timer = setTimeout(run, wait);
      return () => clearTimeout(timer);
    }, [refetch, enabled, intervalMs]),
  );
}
