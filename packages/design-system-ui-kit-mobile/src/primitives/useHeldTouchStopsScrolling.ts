import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** On phones, the gesture itself keeps the page from scrolling once it has begun. */
export const useHeldTouchStopsScrolling = (_isHeld: SharedValue<boolean>): RefObject<View | null> =>
  useRef<View>(null);
