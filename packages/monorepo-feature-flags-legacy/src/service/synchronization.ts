import { useObserved } from '@frontend/hooks';
import { observable } from '@legendapp/state';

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

export const useIsLdSynchronized = (): Synchronization => useObserved(() => synchronization$.get());
