/*
 * Draws what follows a finger on a line chart: a dot that rides on the line and a vertical
 * hairline. Both read the shared press state inside animated styles, so a moving finger shifts
 * them without a React render. `x` counts from the line's left end, hence both add the frame's
 * `left` to reach the chart's own coordinates.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { StyleSheet } from 'react-native';
import Animated, {
  type DerivedValue,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import type { ChartFrame } from '../SvgChart/chartFrame';
import { ChartDot } from './ChartDot';
import { calculateYCoord, type VerticalRange, valueUnderFinger } from './lineGraphGeometry';

/** Where a finger is on a line, kept on the UI thread. */
export interface LineGraphSelection {
  /** Points from the left end of the line. */
  x: DerivedValue<number>;
  /** 0 hides the selection. */
  isPressedDown: DerivedValue<number>;
}

export const SCRUBBER_OUTER_INDICATOR_SIZE = 24;

export interface LineGraphSelectionDotProps extends LineGraphSelection {
  color: string;
  values: SharedValue<readonly number[]>;
  frame: ChartFrame;
  range: VerticalRange;
}

/** Glides along the line under the finger. */
export function LineGraphSelectionDot({
  x,
  isPressedDown,
  color,
  values,
  frame: { left, width, height },
  range,
}: LineGraphSelectionDotProps) {
  const style = useAnimatedStyle(() => {
    const series = values.get();
    // Without values or a sized frame there is no point to stand on, so the dot hides before any
    // geometry is worked out.
    if (series.length === 0 || width === 0 || height === 0 || !isPressedDown.get()) {
      return { opacity: 0 };
    }
    const place = calculateYCoord(valueUnderFinger(series, x.get(), width), range);
    return {
      opacity: isPressedDown.get(),
      transform: [
        { translateX: left + x.get() - SCRUBBER_OUTER_INDICATOR_SIZE / 2 },
        { translateY: place - SCRUBBER_OUTER_INDICATOR_SIZE / 2 },
      ],
    };
  });
  return (
    <Animated.View style={[styles.place, style]}>
      <ChartDot color={color} size={SCRUBBER_OUTER_INDICATOR_SIZE} />
    </Animated.View>
  );
}

/** A hairline through the chart at the finger. */
export function LineGraphSelectionLine({
  x,
  isPressedDown,
  frame: { left, top, height },
  color,
}: LineGraphSelection & { frame: ChartFrame; color?: string }) {
  const dimmed = readColor('TYPE&ICONS', useTheme(), 'dimmed');
  // The dot takes on partial opacity, but the hairline shows in full for any press value except 0.
  // The 0.5 is half its width.
  const style = useAnimatedStyle(() => ({
    opacity: isPressedDown.get() === 0 ? 0 : 1,
    transform: [{ translateX: left + x.get() - 0.5 }],
  }));
  return (
    <Animated.View
      style={[styles.place, styles.line, { top, height, backgroundColor: color ?? dimmed }, style]}
    />
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, top: 0 },
  line: { width: 1 },
});
