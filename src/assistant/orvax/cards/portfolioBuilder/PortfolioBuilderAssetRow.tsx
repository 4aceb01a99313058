/*
 * Draws one asset of the split, with a coloured mark, its amount, name and share. Amount and share
 * are worked out on the UI thread from the live allocations, so they move during a drag without a
 * render of the row. Selection, dimming and pressing each feed a progress value, and one animated
 * style combines them.
 */
import { Foundation, withOpacity } from '@frontend/design-system-core';
import {
  AnimatedText,
  Layout,
  Touchable,
  usePressProgress,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  withTiming,
} from 'react-native-reanimated';
import { TradeAssetIcon } from '../../../../markets/markets';
import { useNumberMarks } from '../numberMarks';
import { formatDollarLabelWorklet, formatPercentLabelWorklet, SEPARATOR } from './labels';
import type { PortfolioBuilderAllocation } from './types';

const { grey, white } = Foundation.color;
/**
 * White with no opacity, from which both the background and the border fade in.
 */
const CLEAR = withOpacity(white.pure, 0);
const FOCUSED = 'rgba(16,24,40,0.035)';

interface PortfolioBuilderAssetRowProps {
  allocation: PortfolioBuilderAllocation;
  /**
   * The row's place in the live allocations, which are looked up by position and not by id. Both
   * lists must therefore keep the same order.
   */
  index: number;
  liveAllocations: SharedValue<readonly PortfolioBuilderAllocation[]>;
  totalAmount: number;
  isSelected: boolean;
  /** Another asset is selected. */
  isDimmed: boolean;
  /**
   * Undefined makes the row untouchable, as in a card that can no longer be edited.
   */
  onPress: (() => void) | undefined;
}

/**
 * Gives a value that runs to 1 when on and back to 0 when off. With reduced motion it jumps there
 * at once, so the look still changes but nothing glides.
 */
function useProgress(isOn: boolean) {
  const reduceMotion = useReducedMotion();
  const goal = isOn ? 1 : 0;
  return useDerivedValue(() => (reduceMotion ? goal : withTiming(goal, { duration: 180 })));
}

/** Follows a drag frame by frame, as the ring does. */
export function PortfolioBuilderAssetRow(props: PortfolioBuilderAssetRowProps) {
  const { allocation, index, liveAllocations, totalAmount, isSelected, isDimmed, onPress } = props;
  // Without a colour of its own, an asset gets a lighter grey for the border here and a darker one
  // for the mark below.
  const { asset, assetClass, name, percentage, color = grey[300] } = allocation;
  const marks = useNumberMarks();
  const focusProgress = useProgress(isSelected);
  const dimProgress = useProgress(isDimmed);
  const { progress: pressProgress, onPressedChange } = usePressProgress();

  // Falls back to the share from the props when the live list has no entry at this place.
  const share = useDerivedValue(() => liveAllocations.get()[index]?.percentage ?? percentage);
  // A total of 2000 with a share of 25 gives 500. It is computed anew whenever the live share
  // moves.
  const amount = useDerivedValue(() =>
    formatDollarLabelWorklet((totalAmount * share.get()) / 100, marks),
  );
  const description = useDerivedValue(
    () => name + SEPARATOR + asset + SEPARATOR + formatPercentLabelWorklet(share.get(), marks),
  );
  // A dimmed row fades to 0.34. A selected one rises by 1 and grows by one percent, and a press
  // shrinks whatever size that gives by 1.5 percent.
  const style = useAnimatedStyle(() => ({
    opacity: 1 - 0.66 * dimProgress.get(),
    backgroundColor: interpolateColor(focusProgress.get(), [0, 1], [CLEAR, FOCUSED]),
    borderColor: interpolateColor(focusProgress.get(), [0, 1], [CLEAR, color]),
    transform: [
      { translateY: -focusProgress.get() },
      { scale: (1 + 0.01 * focusProgress.get()) * (1 - 0.015 * pressProgress.get()) },
    ],
  }));

  // Spoken from the props and not from the live share, so the label changes with a render and not
  // with every frame of a drag.
  const spoken = [
    name,
    asset,
    formatPercentLabelWorklet(percentage, marks),
    formatDollarLabelWorklet((totalAmount * percentage) / 100, marks),
  ];
  return (
    <Touchable
      accessibilityLabel={spoken.join(', ')}
      accessibilityState={{ selected: isSelected }}
      activeOpacity={1}
      disabled={!onPress}
      onPress={onPress}
      onPressedChange={onPressedChange}
    >
      <Animated.View style={[styles.row, style]}>
        <View style={[styles.mark, { backgroundColor: allocation.color ?? grey[500] }]} />
        <TradeAssetIcon asset={asset} assetClass={assetClass} size="md" />
        <Layout flex>
          <AnimatedText text={amount} type="label2" />
          <AnimatedText numberOfLines={1} text={description} tone="neutral" type="body3" />
        </Layout>
      </Animated.View>
    </Touchable>
  );
}

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[4],
    padding: spacing[4],
    borderWidth: 1,
    borderRadius: borderRadius[5],
  },
  mark: { width: 4, height: 28, borderRadius: 2 },
});
