/*
 * Mirrors one stored item into React state. The effect reads it on mount and on a change of key,
 * and its subscription then carries later changes into that state. The returned writer touches
 * storage alone, never the state.
 */
import { useCallback, useEffect, useState } from 'react';
import type { StoredItems } from './FundingSDKLocalStorage';
import { useFundingSDKContext } from './sdkContext';

/** The value is absent until it has been read, and `null` where nothing is stored. */
export function useFundingSDKLocalStorage<Key extends keyof StoredItems>(key: Key) {
  const { sdkLocalStorage } = useFundingSDKContext();
  const [value, setValue] = useState<StoredItems[Key] | null>();
  useEffect(() => {
    setValue(sdkLocalStorage.getItem(key));
    return sdkLocalStorage.subscribe(key, setValue);
  }, [key, sdkLocalStorage]);
  // The writer takes `null` as a removal, and then ignores any time to live.
  const store = useCallback(
    (next: StoredItems[Key] | null, timeToLive?: number) =>
      next === null
        ? sdkLocalStorage.removeItem(key)
        : sdkLocalStorage.setItem(key, next, timeToLive),
    [key, sdkLocalStorage],
  );
  return [value, store] as const;
}
