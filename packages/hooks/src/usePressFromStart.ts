import { useRef } from 'react';

/**
 * The handlers of a button that acts from the moment when it is pressed, not when it is let go.
 * A browser tells of a press shorter than 50 ms, and any platform of a screen reader's, only at its end.
 */
export function usePressFromStart(start: () => void, stop: () => void) {
  const hasStarted = useRef(false);
  return {
    onPressIn() {
      hasStarted.current = true;
      start();
    },
    onPressOut: stop,
    onPress() {
      if (!hasStarted.current) {
        start();
        stop();
      }
      hasStarted.current = false;
    },
  };
}
