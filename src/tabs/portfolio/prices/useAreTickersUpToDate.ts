import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { useEffect, useState } from 'react';
import { appState$ } from '../../../base/platform';

/**
 * Whether prices have become current while the caller was there, and the app has not slept since.
 * What mounts among prices that are already live, such as a row, asks `useArePricesLive`.
 */
export function useAreTickersUpToDate(): boolean {
  const [isUpToDate, setIsUpToDate] = useState(false);
  useEffect(() => tickersStore$.tickersUpdated.onChange(({ value }) => setIsUpToDate(value)), []);
  useEffect(() => {
    const sleeping = appState$.subscribe((state) => {
      if (state === 'background') setIsUpToDate(false);
    });
    return () => sleeping.unsubscribe();
  }, []);
  return isUpToDate;
}
