import { useCallback, useEffect, useRef, useState } from 'react';

/** On for a while after each call, such as "Copied" on a button. A new call starts over. */
export function useTimedFlag(durationMs: number): [isOn: boolean, turnOn: () => void] {
  const [isOn, setIsOn] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      // Shown again, a hidden tab would keep it on for good.
      setIsOn(false);
    },
    [],
  );
  const turnOn = useCallback(() => {
    clearTimeout(timer.current);
    setIsOn(true);
    timer.current = setTimeout(() => setIsOn(false), durationMs);
  }, [durationMs]);
  return [isOn, turnOn];
}
