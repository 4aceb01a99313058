import { useEffect, useMemo, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { TouchableProps } from './Touchable';

type Callbacks = Pick<TouchableProps, 'onLongPress' | 'onPress'>;

/** The same two functions on every render, which call the latest given: for memoised rows. */
export function useStableTouchableCallbacks(callbacks: Callbacks) {
  const latest = useRef(callbacks);
  useEffect(() => {
    latest.current = callbacks;
  });
  return useMemo(
    () => ({
      onPress: (event: GestureResponderEvent) => latest.current.onPress?.(event),
      onLongPress: (event: GestureResponderEvent) => latest.current.onLongPress?.(event),
    }),
    [],
  );
}
