/*
 * Shows the selected entry's text in a label that follows the scrub position. The selection
 * changes on the UI thread; a reaction there hands each new entry to the RN thread, where the
 * formatter runs and writes the text into a shared value. The text thus changes without a render,
 * while `useChartTooltip` supplies the style that moves the label.
 */
import { Foundation, isConsumer, isPro, readColor, useTheme } from '@frontend/design-system-core';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimatedText } from '../AnimatedText';
import { useChartTooltip } from '../LineGraph/Tooltip';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import { useChartInteractions } from './chartInteractionsContext';
import { type TimeLabelOptions, useFormatTimeLabel } from './useFormatTimeLabel';

/** Places a label over the finger and keeps it inside the chart. */
function useLabel(textOf: (entry: ChartEntry) => string) {
  const { x, isPressedDown, frame, areaSize, animatedEntryAtIndex } = useChartInteractions();
  // Empty until the first entry is selected.
  const animatedLabel = useSharedValue('');
  const { tooltipStyle, onTooltipLayout } = useChartTooltip({
    x,
    isPressedDown,
    left: frame.left,
    chartWidth: areaSize.width,
  });
  // Dates and amounts are written on the event thread, which alone knows the customer's formats.
  const write = (entry: ChartEntry) => animatedLabel.set(textOf(entry));
  useAnimatedReaction(
    () => animatedEntryAtIndex.get(),
    (entry, previous) => {
      // Moves within the same entry don't format again. Without an entry nothing is written, so
      // the last text stays.
      if (entry && entry !== previous) scheduleOnRN(write, entry);
    },
  );
  return { handleTextLayout: onTooltipLayout, textAnimation: tooltipStyle, animatedLabel };
}

/**
 * The time options have an effect only without a `formatter`.
 */
export interface ChartLabelProps extends TimeLabelOptions {
  /** The text of an entry; its time unless given. */
  formatter?: (entry: ChartEntry) => string;
}

/** The selected entry's label, which floats over the chart. */
export function ChartLabel({ formatter, ...timeOptions }: ChartLabelProps) {
  // Called even when a `formatter` is given, because hooks must run in each render.
  const formatTimeLabel = useFormatTimeLabel(timeOptions);
  const { handleTextLayout, textAnimation, animatedLabel } = useLabel(formatter ?? formatTimeLabel);
  const backgroundColor = readColor('tooltip', useTheme(), 'DEFAULT');
  // The layout event gives the tooltip hook the label's size. `textAnimation` comes last, so its
  // values win over the fixed styles.
  return (
    <Animated.View
      pointerEvents="none"
      onLayout={handleTextLayout}
      style={[
        isConsumer && styles.bubble,
        styles.top,
        isConsumer && { backgroundColor },
        textAnimation,
      ]}
    >
      {isPro ? (
        <AnimatedText type="label2" tone="primary" spacingHorizontal={3} text={animatedLabel} />
      ) : (
        <AnimatedText type="body4" tone="neutral" spacingHorizontal={2} text={animatedLabel} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Foundation.borderRadius[3],
    paddingVertical: Foundation.spacing[1],
    zIndex: 1000,
  },
  top: { position: 'absolute', top: 0, left: 0 },
});
