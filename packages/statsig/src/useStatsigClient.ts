import { useSyncExternalStore } from 'react';
import { type ExperimentClient, getStatsigClient } from './experimentClient';

function subscribe(listener: () => void): () => void {
  const client = getStatsigClient();
  client.on('values_updated', listener);
  return () => client.off('values_updated', listener);
}

/** Follows a value of the client, which must be a text, a number or a flag. */
export const useClientValue = <Value extends string | number | boolean | undefined>(
  read: () => Value,
): Value => useSyncExternalStore(subscribe, read, read);

export function useStatsigClient(): { client: ExperimentClient; isLoading: boolean } {
  const client = getStatsigClient();
  return { client, isLoading: useClientValue(() => client.loadingStatus !== 'Ready') };
}
