/*
 * Stacks the history and its marks in two nested layers that follow the line's position and the
 * keyboard. The outer layer moves everything up or down while the keyboard shows, and the inner
 * one scales the history alone. Both styles are worked out from shared values, so a drag needs no
 * render of this component.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import type { PriceScale } from '../line/priceScale';
import type { TargetLine } from '../line/useTargetLine';
import { keyboardOffsetAt, pivotAt } from './chartTransforms';

const STRETCH_DELAY_MS = 300;

interface PriceTargetChartProps {
  y: TargetLine['y'];
  scale: PriceScale;
  width: number;
  contentInset: { right?: number };
  isKeyboardVisible: boolean;
  /** Shrinks and stretches. */
  history: ReactNode;
  /** Lines and labels, which keep their size. */
  children: ReactNode;
}

export const PriceTargetChart = memo(function PriceTargetChart(props: PriceTargetChartProps) {
  const { y, scale, width, contentInset, isKeyboardVisible, history, children } = props;
  // The factor that makes up for the right inset: a width of 400 with an inset of 40 gives 400 /
  // 360, about 1.11.
  const stretched = width / (width - (contentInset.right ?? 0));
  const stretch = useDerivedValue(() =>
    withDelay(STRETCH_DELAY_MS, withTiming(isKeyboardVisible ? stretched : 1)),
  );
  const keyboardOffset = useDerivedValue(() =>
    withTiming(isKeyboardVisible ? keyboardOffsetAt(y.get(), scale) : 0),
  );

  const givingWay = useAnimatedStyle(() => ({ transform: [{ translateY: keyboardOffset.get() }] }));
  // A view scales about its centre, so each scale stands between two opposite shifts that move the
  // fixed point. Sideways that is the left edge, so the history stretches to the right only.
  const scaling = useAnimatedStyle(() => {
    // Between the edges the pivot is 0 and the scale 1. At y = -height the scale is 0.5 and the
    // pivot half the height, which presses the history into the lower half.
    const pivot = pivotAt(y.get(), scale);
    return {
      transform: [
        { translateY: pivot },
        { scaleY: scale.scaleControls.scaleAt(y.get()) },
        { translateY: -pivot },
        { translateX: -width / 2 },
        { scaleX: stretch.get() },
        { translateX: width / 2 },
      ],
    };
  });

  return (
    <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, givingWay]}>
      <Animated.View style={[StyleSheet.absoluteFill, scaling]}>{history}</Animated.View>
      {children}
    </Animated.View>
  );
});
