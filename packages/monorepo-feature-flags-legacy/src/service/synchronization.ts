import { observable } from '@legendapp/state';
import { useSelector } from '@legendapp/state/react';

type Synchronization = 'idle' | 'pending' | 'success' | 'error';

const synchronization$ = observable<Synchronization>('idle');
let running = 0;

export function onIdentifyStart(): void {
  running += 1;
  synchronization$.set('pending');
}

/** Flags are those of the newest user only once no identification runs any more. */
export function onIdentifyFinish(result: 'success' | 'error'): void {
  running -= 1;
  if (running === 0) synchronization$.set(result);
}

export const useIsLdSynchronized = (): Synchronization => useSelector(() => synchronization$.get());
