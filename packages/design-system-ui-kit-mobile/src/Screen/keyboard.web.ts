import { useEffect, useSyncExternalStore } from 'react';
import { ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** Browsers bring the focused field into view by themselves. */
export const KeyboardAwareScrollView = ScrollView;

/** A smaller difference is the browser's own bars. */
const SMALLEST_KEYBOARD = 120;

/** A phone's browser lays its keyboard over the page and says so only through the visual viewport. */
function readKeyboardHeight(): number {
  const viewport = window.visualViewport;
  const covered = viewport ? window.innerHeight - viewport.height * viewport.scale : 0;
  return covered > SMALLEST_KEYBOARD ? Math.round(covered) : 0;
}

function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

export function useKeyboardController() {
  const keyboardHeight = useSyncExternalStore(subscribe, readKeyboardHeight, readKeyboardHeight);
  const animatedKeyboardHeight = useSharedValue(0);
  const animatedKeyboardProgress = useSharedValue(0);
  useEffect(() => {
    animatedKeyboardHeight.set(keyboardHeight);
    animatedKeyboardProgress.set(keyboardHeight ? 1 : 0);
  }, [animatedKeyboardHeight, animatedKeyboardProgress, keyboardHeight]);
  return { animatedKeyboardHeight, animatedKeyboardProgress, keyboardHeight };
}
