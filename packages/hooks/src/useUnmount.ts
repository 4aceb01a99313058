import { useEffect } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** Runs the latest callback once, as the component goes away. */
export function useUnmount(callback: () => void): void {
  const latest = useLatestCallback(callback);
  useEffect(() => latest, [latest]);
}
