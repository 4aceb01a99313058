import { useEffect } from 'react';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {
  ACTIVATION_DURATION,
  ACTIVATION_SCALE,
  ACTIVATION_Y,
  LABEL_ENTER_DELAY,
  LABEL_ENTER_DURATION,
  LABEL_EXIT_DURATION,
  LABEL_EXIT_Y,
  MENU_SPRING_CONFIG,
  NAV_ICON_RENDER_SIZE,
  NAV_ICON_SIZE,
  NAV_TAB_SIZE,
  SECONDARY_DELAY,
  SECONDARY_INTENSITY,
} from '../../../components/TabBar';

const RESTING_SCALE = NAV_ICON_SIZE / NAV_ICON_RENDER_SIZE;
const QUICKLY = { duration: ACTIVATION_DURATION };

/** The icon of a tab that opens jumps up and settles a little smaller, and its label comes in below. */
export function useNavTabAnimation(isFocused: boolean) {
  const activation = useSharedValue(0);
  const label = useSharedValue(0);

  useEffect(() => {
    if (isFocused) {
      const settling = withDelay(SECONDARY_DELAY, withTiming(SECONDARY_INTENSITY, QUICKLY));
      activation.set(withSequence(withTiming(1, QUICKLY), settling));
      label.set(withDelay(LABEL_ENTER_DELAY, withTiming(1, { duration: LABEL_ENTER_DURATION })));
    } else {
      activation.set(withTiming(0, QUICKLY));
      label.set(withTiming(0, { duration: LABEL_EXIT_DURATION }));
    }
  }, [isFocused, activation, label]);

  const iconStyle = useAnimatedStyle(() => ({
    transform: [
      // It keeps its height as it settles, which the label needs.
      {
        translateY: interpolate(
          activation.get(),
          [0, SECONDARY_INTENSITY],
          [0, ACTIVATION_Y],
          Extrapolation.CLAMP,
        ),
      },
      { scale: RESTING_SCALE * interpolate(activation.get(), [0, 1], [1, ACTIVATION_SCALE]) },
    ],
  }));
  const labelStyle = useAnimatedStyle(() => ({
    opacity: label.get(),
    transform: [{ translateY: (1 - label.get()) * LABEL_EXIT_Y }],
  }));
  return { iconStyle, labelStyle };
}

/** The row of tabs springs up from the lower edge as it appears. */
export function useContainerAnimation() {
  const offset = useSharedValue(NAV_TAB_SIZE);
  useEffect(() => offset.set(withSpring(0, MENU_SPRING_CONFIG)), [offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
