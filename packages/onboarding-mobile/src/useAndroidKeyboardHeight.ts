/*
 * Tracks the on-screen keyboard's height, with 0 while it is hidden. The initial value comes from
 * its metrics, so a keyboard already open at mount counts.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export function useAndroidKeyboardHeight(): number {
  // A browser has no `metrics`.
  const [height, setHeight] = useState(() => Keyboard.metrics?.()?.height ?? 0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      setHeight(endCoordinates.height),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}
