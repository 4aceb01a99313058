import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

export interface PressHighlightProps {
  /** The `progress` of `usePressProgress`. */
  progress: SharedValue<number>;
  color: string;
  pressedColor: string;
  /** The corners of the control. */
  style?: StyleProp<ViewStyle>;
}

/** The ground of a field-like control, which changes its colour while the control is pressed. */
export function PressHighlight({ progress, color, pressedColor, style }: PressHighlightProps) {
  const animatedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [color, pressedColor]),
  }));
  return (
    <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, style, animatedStyle]} />
  );
}
