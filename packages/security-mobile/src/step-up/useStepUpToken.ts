import { useSyncExternalStore } from 'react';

let stepUpToken: string | null = null;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Null clears it. */
export function setStepUpToken(token: string | null): void {
  stepUpToken = token;
  for (const listener of listeners) listener();
}

/** The proof of a second factor given a moment ago, which guarded changes send. Only in memory. */
export const useStepUpToken = () => ({
  stepUpToken: useSyncExternalStore(subscribe, () => stepUpToken),
  setStepUpToken,
});
