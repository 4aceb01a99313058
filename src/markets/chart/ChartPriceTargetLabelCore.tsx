/*
 * Draws a label on the chart that follows the finger's height and tells the price there. The
 * chart's shared gesture values drive two reactions on the UI thread: one turns a new height into
 * a price, the other shows the label and starts its fade. Formatting, the caller's callback and
 * the timer run on the JavaScript thread and are reached through scheduleOnRN. The opacity belongs
 * to the parent, which can fade the label too.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { Target } from '@frontend/design-system-icons';
import { AnimatedText, clamp, useChartInteractions } from '@frontend/design-system-ui-kit-mobile';
import { limitSignificantDigits, toPlainText } from '@frontend/formatting-core';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { sharedStyles } from '../../components/sharedStyles';
import { PLOT_INSET } from './chartLook';

const LINGER_MS = 5000;
export const LABEL_FADE = { duration: 100 };

interface Plot {
  height: number;
  min: number;
  max: number;
}

/**
 * Heights grow downwards, so the top inset's edge gives max and the bottom one's gives min; beyond
 * them the same slope goes on. The height must exceed both insets together, or the division fails.
 */
export function priceAtHeight(y: number, { height, min, max }: Plot): number {
  'worklet';
  const inner = height - 2 * PLOT_INSET;
  return Math.max(0, min + (max - min) * ((inner - y + PLOT_INSET) / inner));
}

interface ChartPriceTargetLabelProps extends Plot {
  /** The label's opacity. */
  active: SharedValue<number>;
  formatPrice: (price: string) => string;
  updateBuySellEnabled: (price: number) => void;
}

/** The price at the finger's height. A long press shows it, and it stays a while afterwards. */
export function ChartPriceTargetLabelCore(props: ChartPriceTargetLabelProps) {
  const { height, min, max, active, formatPrice, updateBuySellEnabled } = props;
  const { yMark, isLongPressActivated } = useChartInteractions();
  const backgroundColor = readColor('tooltip', useTheme(), 'DEFAULT');
  const text = useSharedValue('');
  const labelHeight = useSharedValue(0);
  // The finger may leave the chart during a drag; the label stays within its height.
  const fingerY = useDerivedValue(() => clamp(yMark.get(), 0, height));

  function report(price: number) {
    text.set(formatPrice(limitSignificantDigits(toPlainText(price) ?? '')));
    updateBuySellEnabled(price);
  }
  // The first run has no earlier height and reports nothing, so mounting does not call the parent.
  // A price of 0 is passed over as well, and the last text stays.
  useAnimatedReaction(
    () => fingerY.get(),
    (y, before) => {
      const price = priceAtHeight(y, { height, min, max });
      if (before !== null && y !== before && price) scheduleOnRN(report, price);
    },
  );

  const lingering = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, the timer could start a fade after the label is gone.
  useEffect(() => () => clearTimeout(lingering.current), []);
  const fade = () => active.set(withTiming(0, LABEL_FADE));
  // A new press cancels the fade that the last release had planned, so the label does not vanish
  // under the finger.
  function linger(isHeld: boolean) {
    clearTimeout(lingering.current);
    // Where less motion is asked for, an animation's delay is left out too.
    if (!isHeld) lingering.current = setTimeout(fade, LINGER_MS);
  }
  // Asking for wasHeld keeps the first run, where nothing was ever pressed, from starting the
  // timer.
  useAnimatedReaction(
    () => isLongPressActivated.get(),
    (isHeld, wasHeld) => {
      if (isHeld) active.set(1);
      if (isHeld || wasHeld) scheduleOnRN(linger, isHeld);
    },
  );

  // Half the measured height is taken off so that the label's middle, not its top, lies at the
  // finger.
  const placing = useAnimatedStyle(() => ({
    opacity: active.get(),
    transform: [{ translateY: fingerY.get() - labelHeight.get() / 2 }],
  }));
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[sharedStyles.row, styles.label, { backgroundColor }, placing]}
      testID="ChartPriceTargetLabel"
      onLayout={({ nativeEvent }) => labelHeight.set(nativeEvent.layout.height)}
    >
      <Target size="xxs" tone="neutral" />
      <AnimatedText text={text} tone="neutral" type="body4" />
    </Animated.View>
  );
}

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    right: spacing[3],
    alignItems: 'center',
    gap: spacing[2],
    paddingHorizontal: spacing[3],
    paddingVertical: spacing[2],
    borderRadius: borderRadius[3],
  },
});
