import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useKeyboardHeight } from './keyboardHeight';

/** Browsers bring the focused field into view by themselves. */
export const KeyboardAwareScrollView = ScrollView;

export function useKeyboardController() {
  const keyboardHeight = useKeyboardHeight();
  const animatedKeyboardHeight = useSharedValue(0);
  const animatedKeyboardProgress = useSharedValue(0);
  useEffect(() => {
    animatedKeyboardHeight.set(keyboardHeight);
    animatedKeyboardProgress.set(keyboardHeight ? 1 : 0);
  }, [animatedKeyboardHeight, animatedKeyboardProgress, keyboardHeight]);
  return { animatedKeyboardHeight, animatedKeyboardProgress, keyboardHeight };
}
