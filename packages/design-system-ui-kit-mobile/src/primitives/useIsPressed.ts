import { useState } from 'react';
import type { PressedChangeEvent } from './usePressProgress';

/** A touchable's pressed state for colours that switch at once. Hand it `onPressedChange`. */
export function useIsPressed() {
  const [isPressed, setIsPressed] = useState(false);
  const onPressedChange = ({ nativeEvent }: PressedChangeEvent) => setIsPressed(nativeEvent.value);
  return { isPressed, onPressedChange };
}
