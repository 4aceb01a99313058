import type { LayoutChangeEvent } from 'react-native';
import {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { LineGraphSelection } from '../LineGraphSelection';
import { TooltipConstants } from './TooltipConstants';

/** The left edge of a tooltip over `center`, kept inside the chart. */
export function tooltipLeft(center: number, tooltipWidth: number, chartWidth: number): number {
  'worklet';
  return Math.max(0, Math.min(center - tooltipWidth / 2, chartWidth - tooltipWidth));
}

export interface ChartTooltipOptions extends LineGraphSelection {
  /** Where the line begins in the chart's view. */
  left: number;
  /** The width of the chart's view. */
  chartWidth: number;
}

/** Keeps a tooltip over the finger, and shows it only while the chart is touched. */
export function useChartTooltip({ x, isPressedDown, left, chartWidth }: ChartTooltipOptions) {
  const width = useSharedValue<number>(TooltipConstants.minWidth);
  // Apart from the style, or every move of the finger would start the fade anew.
  const opacity = useDerivedValue(() =>
    withTiming(isPressedDown.get(), TooltipConstants.fadeAnimationConfig),
  );
  const tooltipStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: tooltipLeft(left + x.get(), width.get(), chartWidth) }],
  }));
  const onTooltipLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    width.set(nativeEvent.layout.width);
  return { tooltipStyle, onTooltipLayout };
}
