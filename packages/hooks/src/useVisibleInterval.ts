import { useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useVisibleEffect } from './useVisibleEffect';

/** Calls back at this interval while the screen is shown and the app in front; `null` pauses it. */
export function useVisibleInterval(callback: () => void, intervalMs: number | null): void {
  const tick = useEffectEvent(() => {
    if (AppState.currentState !== 'background') callback();
  });
  useVisibleEffect(() => {
    if (intervalMs === null) return;
    const timer = setInterval(tick, intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
}
