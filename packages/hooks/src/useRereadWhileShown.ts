import { useLatestCallback } from './useLatestCallback';
import { useVisibleEffect } from './useVisibleEffect';
import { useVisibleInterval } from './useVisibleInterval';

const REREAD_MS = 15_000;

/**
 * For what changes at the backend, which tells nobody: orders run, notifications arrive. Without
 * `repeats`, only each return to the screen reads anew.
 */
export function useRereadWhileShown(refetch: () => unknown, { repeats = true } = {}) {
  const reread = useLatestCallback(() => void refetch());
  useVisibleEffect(() => reread(), []);
  useVisibleInterval(() => void refetch(), repeats ? REREAD_MS : null);
}
