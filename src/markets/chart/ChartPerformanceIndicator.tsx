/*
 * Shows a small arrow, up in green tones or down in red ones, beside a price change. Both arrows
 * are always mounted one over the other, and the trend decides which is opaque; springs on the box
 * and on the scale bring the pair in and out.
 */
import { ICON_SIZE, isRightToLeft } from '@frontend/design-system-core';
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { PriceChangeTrend, useTrendName } from '../markets';

const SIZE = ICON_SIZE.xs;

interface ChartPerformanceIndicatorProps {
  trend: PriceChangeTrend;
  isLoading: boolean;
}

/** An arrow that turns with the trend, and makes room where there is none. */
export function ChartPerformanceIndicator({ trend, isLoading }: ChartPerformanceIndicatorProps) {
  // While loading, an old trend must not be read out either.
  const name = useTrendName(isLoading ? PriceChangeTrend.NEUTRAL : trend);
  const isHidden = isLoading || trend === PriceChangeTrend.NEUTRAL;
  // In a browser, `marginStart` cannot be animated.
  const margin = isRightToLeft() ? 'marginRight' : 'marginLeft';
  // The negative margin is as wide as the box and cancels its width, so what follows slides into
  // the empty place.
  const box = useAnimatedStyle(() => ({
    opacity: withSpring(isHidden ? 0 : 1),
    [margin]: withSpring(isHidden ? -SIZE : 0),
  }));
  const arrows = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isHidden ? 0 : 1) }],
  }));
  // These switch at once, without a spring; a neutral trend hides both.
  const up = { opacity: trend === PriceChangeTrend.POSITIVE ? 1 : 0 };
  const down = { opacity: trend === PriceChangeTrend.NEGATIVE ? 1 : 0 };
  return (
    <Animated.View {...name} style={[styles.box, box]}>
      <Animated.View style={arrows}>
        <View style={up}>
          <ArrowTopRight size="xs" tone="positive" />
        </View>
        <View style={[styles.over, down]}>
          <ArrowDownRight size="xs" tone="negative" />
        </View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  over: { position: 'absolute', top: 0, left: 0 },
});
