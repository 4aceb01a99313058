import { isRightToLeft } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import {
  type DerivedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LINE_GRAPH_INSETS } from '../LineGraph/LineGraph';
import { useSyncedValue } from '../LineGraph/useSyncedValue';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import { type ChartFrame, type ChartInsets, chartFrame } from '../SvgChart/chartFrame';
import { ChartColorContext } from '../SvgChart/useChartComponentColor';
import { useChartSize } from '../SvgChart/useChartSize';
import { useFormatChartEntry } from '../SvgChart/useFormatChartEntry';
import {
  type ChartDataChange,
  type ChartInteractions,
  ChartInteractionsContext,
} from './chartInteractionsContext';
import { indexAtPosition, positionAtIndex } from './scrubPosition';
import { useBarChartCorrection } from './useBarChartCorrection';
import { useDepthChartCorrection } from './useDepthChartCorrection';

export interface ChartSelectionReport {
  isActive: boolean;
  entryAtIndex: ChartEntry | undefined;
  animatedDataChange: DerivedValue<ChartDataChange>;
}

export interface AnimatedChartInteractionsProviderProps {
  children: ReactNode;
  /** In time order, oldest first. */
  data: readonly ChartEntry[];
  color?: string;
  onActive?: (report: ChartSelectionReport) => void;
  /** The scrub position jumps from entry to entry. */
  snapToPoints?: boolean;
  enableBarChartCorrection?: boolean;
  /** For entries that stand by their `x`, not evenly. */
  enableDepthChartCorrection?: boolean;
  isLoading?: boolean;
  /** How numbers are written for screen readers; the customer's way unless given. */
  locale?: string;
  chartInsets?: ChartInsets;
  hasHaptics?: boolean;
  /** What the chart shows, for screen readers; the ends and extremes of its series unless given. */
  accessibilityLabel?: string;
  /** An entry in words, for screen readers; its value and its time unless given. */
  formatEntry?: (entry: ChartEntry) => string;
}

/** Leaves room for the label above the line, and for the least value below it. */
const LINE_INSETS: ChartInsets = { ...LINE_GRAPH_INSETS, top: 36, bottom: 24 };
const BAR_INSETS: ChartInsets = { top: 36 };

/** Bars stand beside each other, so the first and the last one's middle is inside the frame. */
const betweenBarCenters = (frame: ChartFrame, count: number, emptyWidth: number): ChartFrame => {
  const room = count > 0 ? (frame.width - emptyWidth) / count : 0;
  const edge = (emptyWidth + room) / 2;
  return { ...frame, left: frame.left + edge, width: frame.width - 2 * edge };
};

const isSameEntry = (entry: ChartEntry | undefined, other: ChartEntry | undefined) => {
  'worklet';
  return entry?.x === other?.x && entry?.y === other?.y;
};

export function AnimatedChartInteractionsProvider({
  children,
  data,
  color,
  onActive,
  snapToPoints = false,
  enableBarChartCorrection = false,
  enableDepthChartCorrection = false,
  isLoading = false,
  locale,
  chartInsets = enableBarChartCorrection ? BAR_INSETS : LINE_INSETS,
  hasHaptics = true,
  accessibilityLabel,
  formatEntry,
}: AnimatedChartInteractionsProviderProps) {
  const isRTL = isRightToLeft();
  const dataForDisplay = isRTL ? [...data].reverse() : data;
  const { size, onLayout } = useChartSize();
  const wholeFrame = chartFrame(size, chartInsets, isRTL);
  const emptyWidth = useBarChartCorrection({
    dataLength: data.length,
    enableBarChartCorrection,
    chartWidth: wholeFrame.width,
  });
  const frame = enableBarChartCorrection
    ? betweenBarCenters(wholeFrame, data.length, emptyWidth)
    : wholeFrame;
  const chartWidth = frame.width;
  const spans = useDepthChartCorrection({
    chartWidth,
    // Mirrored, the entries rise from left to right again.
    data: isRTL ? dataForDisplay.map(({ x, y }) => ({ x: -x, y })) : data,
    enableDepthChartCorrection,
  });
  const describeEntry = useFormatChartEntry(locale);

  const series = useSyncedValue(dataForDisplay);
  const animatedSpans = useSyncedValue(spans);
  const active = useSharedValue(0);
  const isPressedDown = useSharedValue(0);
  const isLongPressActivated = useSharedValue(false);
  const x = useSharedValue(0);
  const xMark = useSharedValue(0);
  const yMark = useSharedValue(0);

  const animatedIndex = useDerivedValue(() => {
    const count = series.get().length;
    if (active.get() === 0) return undefined;
    return indexAtPosition(x.get(), { count, chartWidth, spans: animatedSpans.get() });
  });
  const animatedEntryX = useDerivedValue(() => {
    const count = series.get().length;
    const index = animatedIndex.get() ?? 0;
    return positionAtIndex(index, { count, chartWidth, spans: animatedSpans.get() });
  });
  const animatedEntryAtIndex = useDerivedValue(() => {
    const index = animatedIndex.get();
    return index === undefined ? undefined : series.get()[index];
  });
  const animatedLatestValue = useDerivedValue(() => series.get().at(isRTL ? 0 : -1));
  const animatedDataChange = useDerivedValue((): ChartDataChange => {
    const oldest = series.get().at(isRTL ? -1 : 0)?.y ?? 0;
    const current = (animatedEntryAtIndex.get() ?? animatedLatestValue.get())?.y ?? 0;
    const amount = current - oldest;
    return { amount, share: oldest === 0 ? undefined : amount / Math.abs(oldest) };
  });

  const isReported = onActive !== undefined;
  const report = (isActive: boolean, entryAtIndex: ChartEntry | undefined) =>
    onActive?.({ isActive, entryAtIndex, animatedDataChange });

  useAnimatedReaction(
    () => ({ index: animatedIndex.get(), latest: animatedLatestValue.get() }),
    ({ index, latest }, previous) => {
      if (!isReported || !previous) return;
      if (index === previous.index && isSameEntry(latest, previous.latest)) return;
      scheduleOnRN(report, active.get() !== 0, animatedEntryAtIndex.get());
    },
  );
  useAnimatedReaction(
    () => active.get(),
    (current, previous) => {
      if (!isReported || previous === null || current === previous) return;
      scheduleOnRN(report, current !== 0, animatedEntryAtIndex.get());
    },
  );

  const interactions: ChartInteractions = {
    data,
    dataForDisplay,
    isRTL,
    snapToPoints,
    contextColor: color,
    isLoading,
    chartInsets,
    areaSize: size,
    onAreaLayout: onLayout,
    frame,
    positionOf: (index) => positionAtIndex(index, { count: data.length, chartWidth, spans }),
    hasHaptics,
    accessibilityLabel,
    formatEntry: formatEntry ?? describeEntry,
    active,
    isPressedDown,
    isLongPressActivated,
    x,
    xMark,
    yMark,
    animatedIndex,
    animatedEntryAtIndex,
    animatedEntryX,
    animatedLatestValue,
    animatedDataChange,
  };
  return (
    <ChartColorContext value={color}>
      <ChartInteractionsContext value={interactions}>{children}</ChartInteractionsContext>
    </ChartColorContext>
  );
}
