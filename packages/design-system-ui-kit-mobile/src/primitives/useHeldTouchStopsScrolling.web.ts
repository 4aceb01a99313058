import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/**
 * Browsers decide by the first move of a touch whether the page scrolls, and then take the touch
 * away from the view. After a long press the finger may go up and down, so that move is refused.
 */
export function useHeldTouchStopsScrolling(isHeld: SharedValue<boolean>): RefObject<View | null> {
  const area = useRef<View>(null);
  useEffect(() => {
    const node = area.current as unknown as HTMLElement | null;
    const keepTouch = (event: TouchEvent) => {
      if (isHeld.get() && event.cancelable) event.preventDefault();
    };
    node?.addEventListener('touchmove', keepTouch, { passive: false });
    return () => node?.removeEventListener('touchmove', keepTouch);
  }, [isHeld]);
  return area;
}
