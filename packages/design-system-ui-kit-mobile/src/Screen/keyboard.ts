import type { ComponentType, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import {
  KeyboardAwareScrollView as LibraryScrollView,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue } from 'react-native-reanimated';
import { useKeyboardHeight } from './keyboardHeight';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** The room between the focused field and the keyboard. */
  bottomOffset: number;
  ref?: Ref<ScrollView>;
}

export const KeyboardAwareScrollView =
  LibraryScrollView as ComponentType<KeyboardAwareScrollViewProps>;

export function useKeyboardController() {
  const { height, progress } = useReanimatedKeyboardAnimation();
  return {
    // The library counts upwards from the lower edge, with negative numbers.
    animatedKeyboardHeight: useDerivedValue(() => Math.abs(height.get())),
    animatedKeyboardProgress: progress,
    keyboardHeight: useKeyboardHeight(),
  };
}
