import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

/** What a touchable hands to its `onPressedChange`. */
export interface PressedChangeEvent {
  nativeEvent: { value: boolean };
}

const PRESS_DURATION = 150;

/**
 * A touchable's pressed state for animated styles: `isPressed` switches at once, `progress` goes
 * to 1 while pressed and back to 0. Hand `onPressedChange` to the `Touchable`.
 */
export function usePressProgress(): {
  isPressed: SharedValue<boolean>;
  progress: SharedValue<number>;
  onPressedChange: (event: PressedChangeEvent) => void;
} {
  const isPressed = useSharedValue(false);
  const progress = useSharedValue(0);
  const onPressedChange = ({ nativeEvent }: PressedChangeEvent) => {
    'worklet';
    isPressed.set(nativeEvent.value);
    progress.set(withTiming(nativeEvent.value ? 1 : 0, { duration: PRESS_DURATION }));
  };
  return { isPressed, progress, onPressedChange };
}
