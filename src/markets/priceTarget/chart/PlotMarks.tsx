/*
 * Draws what lies over the price chart: labels at the highest and lowest price, a dashed line at
 * the current price, and the target line with its thumb. The first two are placed by Level, which
 * turns a position on the price scale into a height whenever the line's y changes. The target mark
 * takes its height directly from the chart's thumb position. These placings run in animated
 * styles, so the marks follow a drag without a React render.
 */
import { Foundation, useTextColor } from '@frontend/design-system-core';
import { clamp, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Line, Svg } from 'react-native-svg';
import { isWithinRange, type PriceScale } from '../line/priceScale';
import type { TargetLine } from '../line/useTargetLine';
import { useTranslation } from '../texts';
import { SliderThumb, THUMB_SIZE } from './SliderThumb';
import type { PriceTargetChartData } from './usePriceTargetChartData';

const { spacing } = Foundation;
const LABEL_HEIGHT = spacing[6];
/**
 * Measured from the level itself: the high label ends on it, the low one starts just beneath, so
 * neither covers the curve between them.
 */
const LABEL_TOP = { high: -LABEL_HEIGHT, low: spacing[1] };

interface MarksProps {
  line: TargetLine;
  scale: PriceScale;
  chart: PriceTargetChartData;
}

/** Stays at a position of the history, however far that has shrunk. */
function Level({
  line: { y },
  scale: { scaleControls, height },
  position,
  isCrossed,
  children,
}: Omit<MarksProps, 'chart'> & {
  /**
   * A plain number for a fixed price, or an animated value for one that moves; while the latter is
   * undefined, 0 is used.
   */
  position: number | DerivedValue<number | undefined>;
  /** A worklet: whether the target line would run through it at this height. It then gives way. */
  isCrossed?: (top: number) => boolean;
  children: ReactNode;
}) {
  // The scale depends on y, so the height is worked out afresh each time y changes, even for a
  // fixed position.
  const placing = useAnimatedStyle(() => {
    const translateY = scaleControls.position2AbsoluteCoord(
      typeof position === 'number' ? position : (position.get() ?? 0),
      scaleControls.scaleAt(y.get()),
      y.get() < 0,
    );
    // Hidden by opacity instead of being unmounted, so the mark can come and go within the
    // animation.
    const isShown = isWithinRange(translateY, 0, height) && !isCrossed?.(translateY);
    return { opacity: isShown ? 1 : 0, transform: [{ translateY }] };
  });
  return <Animated.View style={[styles.level, placing]}>{children}</Animated.View>;
}

export function ExtremeMarks({ chart, ...plot }: MarksProps) {
  const { t } = useTranslation();
  const { thumbPosition } = chart;
  return (['high', 'low'] as const).map((end) => {
    const extreme = chart.data[end];
    // No mark is drawn while the history offers no such price.
    if (!extreme) return null;
    const offset = LABEL_TOP[end];
    // Tests the label's box rather than the level. For a high at height 100 the label reaches up
    // from 100 by its own height, so a thumb halfway up that stretch hides it, while one well
    // below 100 doesn't.
    const isCrossed = (top: number) => {
      'worklet';
      // Has to be a worklet, because Level calls it from its animated style on the UI thread.
      return isWithinRange(thumbPosition.get() - top - offset, 0, LABEL_HEIGHT);
    };
    return (
      <Level
        {...plot}
        key={end}
        isCrossed={isCrossed}
        position={plot.scale.scaleControls.price2Position(extreme.value)}
      >
        <View style={[styles.extreme, { top: offset }]}>
          <Text tone="neutral" type="body3">
            {t(end === 'high' ? 'PRICE_TARGET.HIGH' : 'PRICE_TARGET.LOW', { price: extreme.text })}
          </Text>
        </View>
      </Level>
    );
  });
}

/**
 * Uses the animated position, so the dashes move with the live price.
 */
export function CurrentPriceMark({ line, scale }: Omit<MarksProps, 'chart'>) {
  const color = useTextColor({ tone: 'dimmed' });
  return (
    <Level line={line} position={line.currentPrice.animatedPosition} scale={scale}>
      <Svg height={2} width="100%">
        <Line stroke={color} strokeDasharray="2 4" x1="0" x2="100%" y1={1} y2={1} />
      </Svg>
    </Level>
  );
}

export function TargetMark({ line, scale: { height }, chart }: MarksProps) {
  const { thumbPosition, isInitialPosition } = chart;
  const backgroundColor = useTextColor({ tone: 'brand' });
  // A target beyond the plot is held at its edge: in a plot 300 high, a thumb position of -40 is
  // drawn at 0. Half the thumb's size is taken off so that its middle, not its top, marks the
  // price.
  const placing = useAnimatedStyle(() => ({
    transform: [{ translateY: clamp(thumbPosition.get(), 0, height) - THUMB_SIZE / 2 }],
  }));
  // Takes no touches itself, so a drag that starts on the thumb goes to what lies beneath.
  return (
    <Animated.View pointerEvents="none" style={[styles.target, placing]} testID="TargetLine">
      <View style={[styles.stroke, { backgroundColor }]} />
      <SliderThumb isInitialPosition={isInitialPosition} isTouched={line.isTouched} />
    </Animated.View>
  );
}

const across = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  level: across,
  extreme: { position: 'absolute', left: spacing[5] },
  target: { ...across, alignItems: 'flex-end', justifyContent: 'center', paddingRight: spacing[3] },
  stroke: { position: 'absolute', left: 0, right: 0, height: 2 },
});
