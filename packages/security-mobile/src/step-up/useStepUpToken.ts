import { createEventChannel } from '@frontend/hooks';
import { useSyncExternalStore } from 'react';

let stepUpToken: string | null = null;
const changes = createEventChannel();

/** Null clears it. */
export function setStepUpToken(token: string | null): void {
  stepUpToken = token;
  changes.emit();
}

/** The proof of a second factor given a moment ago, which guarded changes send. Only in memory. */
export const useStepUpToken = () => ({
  stepUpToken: useSyncExternalStore(changes.on, () => stepUpToken),
  setStepUpToken,
});
