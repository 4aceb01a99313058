import { useEffect } from 'react';
import { filter, skip } from 'rxjs';
import { appState$ } from './appState';

const becameActive$ = appState$.pipe(
  skip(1),
  filter((state) => state === 'active'),
);

/** Calls back each time the app comes to the front, but not for being there already. */
export function useListenAppActiveState(callback: () => void): void {
  useEffect(() => {
    const subscription = becameActive$.subscribe(() => callback());
    return () => subscription.unsubscribe();
  }, [callback]);
}
