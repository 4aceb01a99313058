import { ICON_SIZE, isRightToLeft } from '@frontend/design-system-core';
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { PriceChangeTrend } from '../markets';

const SIZE = ICON_SIZE.xs;

interface ChartPerformanceIndicatorProps {
  trend: SharedValue<PriceChangeTrend>;
  isLoading: boolean;
}

/** An arrow that turns with the trend, and makes room where there is none. */
export function ChartPerformanceIndicator({ trend, isLoading }: ChartPerformanceIndicatorProps) {
  // In a browser, `marginStart` cannot be animated.
  const margin = isRightToLeft() ? 'marginRight' : 'marginLeft';
  const box = useAnimatedStyle(() => {
    const isHidden = isLoading || trend.get() === PriceChangeTrend.NEUTRAL;
    return {
      opacity: withSpring(isHidden ? 0 : 1),
      [margin]: withSpring(isHidden ? -SIZE : 0),
    };
  });
  const arrows = useAnimatedStyle(() => {
    const isHidden = isLoading || trend.get() === PriceChangeTrend.NEUTRAL;
    return { transform: [{ scale: withSpring(isHidden ? 0 : 1) }] };
  });
  const up = useAnimatedStyle(() => ({
    opacity: trend.get() === PriceChangeTrend.POSITIVE ? 1 : 0,
  }));
  const down = useAnimatedStyle(() => ({
    opacity: trend.get() === PriceChangeTrend.NEGATIVE ? 1 : 0,
  }));
  return (
    <Animated.View style={[styles.box, box]}>
      <Animated.View style={arrows}>
        <Animated.View style={up}>
          <ArrowTopRight size="xs" tone="positive" />
        </Animated.View>
        <Animated.View style={[styles.over, down]}>
          <ArrowDownRight size="xs" tone="negative" />
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  over: { position: 'absolute', top: 0, left: 0 },
});
