import { useLayoutEffect } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/**
 * A rendered value for worklets. A long series is better handed over this way: what a worklet
 * captures is searched for animated values, entry by entry, each time the worklet is made anew.
 */
export function useSyncedValue<Value>(value: Value): SharedValue<Value> {
  const synced = useSharedValue(value);
  useLayoutEffect(() => synced.set(value), [synced, value]);
  return synced;
}
