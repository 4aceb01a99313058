import { memo, type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { ChartSize } from '../SvgChart/chartFrame';

const entranceDuration = 500;
const easing = Easing.out(Easing.cubic);

/** Runs from 0 to 1 once, when the component that uses it appears. */
export function useEntranceProgress(): SharedValue<number> {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: entranceDuration, easing }));
  }, [progress]);
  return progress;
}

/** How far the revealing rectangle is moved at a progress from 0 to 1. */
export const entranceOffset = (width: number, progress: number): number => {
  'worklet';
  return width === 0 ? 0 : -width * (1 - progress);
};

/**
 * Reveals a graph from left to right. A window moves in over a graph that stands still: two
 * transforms, which no frame has to draw anew for, where a drawn mask would.
 */
export const LineGraphEntrance = memo(function LineGraphEntrance({
  children,
  size,
}: {
  children: ReactNode;
  size: ChartSize;
}) {
  const progress = useEntranceProgress();
  const { width } = size;
  const windowStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: entranceOffset(width, progress.get()) }],
  }));
  const graphStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: -entranceOffset(width, progress.get()) }],
  }));
  return (
    <Animated.View style={[styles.window, size, windowStyle]}>
      <Animated.View style={[size, graphStyle]}>{children}</Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
