/*
 * Holds the shared values behind the portfolio card and derives from them the ring, the texts in
 * its centre and the animated styles. Layout effects copy the props into shared values, and the
 * gesture handlers write the live shares straight into the same values. Segments and texts are
 * derived from those live shares, so they follow the finger without a render. While a drag is
 * active, allocations from the props don't overwrite what the finger has done.
 */
import { useCoreColors, useIsDarkTheme } from '@frontend/design-system-core';
import { usePressProgress } from '@frontend/design-system-ui-kit-mobile';
import { useLayoutEffect } from 'react';
import {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useNumberMarks } from '../numberMarks';
import { buildDonutSegments } from './donut';
import {
  formatDollarLabelWorklet,
  formatPercentLabelWorklet,
  getPortfolioGroupLabel,
  SEPARATOR,
} from './labels';
import type { PortfolioBuilderAllocation, PortfolioBuilderValue } from './types';

/**
 * Shared by selection and expansion, so both settle at the same pace.
 */
const SPRING = { damping: 20, stiffness: 220 };
/** Enough to draw the eye to the handle. After that it would only cost power. */
const BEATS = 6;
const BEAT = { duration: 600 };

interface CardStateOptions extends PortfolioBuilderValue {
  totalAmount: number;
  /** Below the whole amount, while no asset is selected. */
  caption: string;
}

/** All that moves with the finger lives on the UI thread, and the screen only hears how it ended. */
export function usePortfolioBuilderCardState(options: CardStateOptions) {
  const { allocations, selectedAllocationId, assetsExpanded, totalAmount, caption } = options;
  const marks = useNumberMarks();
  const reduceMotion = useReducedMotion();
  // Stays -1 when no id matches. The handlers and the derived texts take that as no selection.
  const selectedIndex = allocations.findIndex(({ id }) => id === selectedAllocationId);
  const hasSelection = selectedIndex >= 0;

  // The initial values already match the props, so a card that mounts selected or expanded starts
  // in that state instead of springing into it.
  const liveAllocations = useSharedValue<readonly PortfolioBuilderAllocation[]>(allocations);
  const selectedIndexValue = useSharedValue(selectedIndex);
  const dragActive = useSharedValue(false);
  const dragApplied = useSharedValue(false);
  const lastDragEndedAt = useSharedValue(0);
  const lastFingerX = useSharedValue(0);
  const lastFingerY = useSharedValue(0);
  const dragProgress = useSharedValue(0);
  const selectionProgress = useSharedValue(hasSelection ? 1 : 0);
  const expansionProgress = useSharedValue(assetsExpanded ? 1 : 0);
  const handleBeat = useSharedValue(0);
  const toggle = usePressProgress();

  // Without the check, a render in the middle of a drag could throw the ring back to the older
  // shares under the finger.
  useLayoutEffect(() => {
    if (!dragActive.get()) liveAllocations.set(allocations);
  }, [allocations, liveAllocations, dragActive]);
  // Setting the beat to 0 stops one that still runs for the former segment. The new one goes back
  // and forth, six runs of 600 ms, so about 3.6 seconds in all. As the number of runs is even, it
  // comes to rest at 0 again; an odd number would leave it at 1.
  useLayoutEffect(() => {
    selectedIndexValue.set(selectedIndex);
    handleBeat.set(0);
    if (selectedIndex >= 0 && !reduceMotion) {
      handleBeat.set(withRepeat(withTiming(1, BEAT), BEATS, true));
    }
  }, [selectedIndex, selectedIndexValue, handleBeat, reduceMotion]);
  useLayoutEffect(() => {
    const goal = hasSelection ? 1 : 0;
    selectionProgress.set(reduceMotion ? goal : withSpring(goal, SPRING));
  }, [hasSelection, selectionProgress, reduceMotion]);
  useLayoutEffect(() => {
    const goal = assetsExpanded ? 1 : 0;
    expansionProgress.set(reduceMotion ? goal : withSpring(goal, SPRING));
  }, [assetsExpanded, expansionProgress, reduceMotion]);

  // Built with -1 in place of the selected index, unlike the segments below. The gesture handlers
  // use these to find the tapped segment and the place of the handle.
  const liveSegments = useDerivedValue(() => buildDonutSegments(liveAllocations.get(), -1));
  const segmentsValue = useDerivedValue(() =>
    buildDonutSegments(liveAllocations.get(), selectedIndexValue.get()),
  );
  // Reads the live shares and the live index, so amount and share count along during a drag. Both
  // branches return the same three fields, which the derived values below rely on.
  const texts = useDerivedValue(() => {
    const selected = liveAllocations.get()[selectedIndexValue.get()];
    if (!selected) {
      return { amount: formatDollarLabelWorklet(totalAmount, marks), caption, summary: '' };
    }
    // Percentages run to 100, so a share of 25 in a total of 2000 gives 500.
    const amount = formatDollarLabelWorklet((totalAmount * selected.percentage) / 100, marks);
    const share = formatPercentLabelWorklet(selected.percentage, marks);
    return {
      amount,
      caption: selected.asset + SEPARATOR + share,
      summary: selected.asset + SEPARATOR + amount + SEPARATOR + share,
    };
  });
  // Each text gets a value of its own, so that it can be bound to a single piece of text.
  const centerAmount = useDerivedValue(() => texts.get().amount);
  const centerCaption = useDerivedValue(() => texts.get().caption);
  const selectionSummary = useDerivedValue(() => texts.get().summary);

  // The two scales multiply. Selected and dragged at once, the donut grows to 1.015 * 1.02, about
  // 1.035 of its size.
  const donutStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: -2 * expansionProgress.get() },
      { scale: (1 + 0.015 * selectionProgress.get()) * (1 + 0.02 * dragProgress.get()) },
    ],
  }));
  // Moves against the donut: while the ring grows in a drag, the centre shrinks to 0.975 and fades
  // to 0.92.
  const centerStyle = useAnimatedStyle(() => ({
    opacity: 1 - 0.08 * dragProgress.get(),
    transform: [
      { translateY: -2 * selectionProgress.get() },
      { scale: 1 - 0.025 * dragProgress.get() },
    ],
  }));
  const headingStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: -expansionProgress.get() },
      { scale: 1 - 0.01 * expansionProgress.get() },
    ],
  }));
  const { grey } = useCoreColors();
  // The palette is the same in both themes, and the toggle's text is not.
  const [idleColor, openColor] = useIsDarkTheme() ? [grey[900], grey[800]] : [grey[50], grey[100]];
  // An open toggle is scaled to 1.02, and pressing it takes that down to 1.02 * 0.97, about 0.99.
  const toggleStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(expansionProgress.get(), [0, 1], [idleColor, openColor]),
    transform: [
      { scale: (1 + 0.02 * expansionProgress.get()) * (1 - 0.03 * toggle.progress.get()) },
    ],
  }));

  return {
    reduceMotion,
    selectedIndex,
    liveAllocations,
    liveSegments,
    segmentsValue,
    selectedIndexValue,
    dragActive,
    dragApplied,
    lastDragEndedAt,
    lastFingerX,
    lastFingerY,
    dragProgress,
    handleBeat,
    centerAmount,
    centerCaption,
    selectionSummary,
    groupLabel: getPortfolioGroupLabel(allocations),
    onTogglePressedChange: toggle.onPressedChange,
    styles: { donut: donutStyle, center: centerStyle, heading: headingStyle, toggle: toggleStyle },
  };
}

/**
 * Taken from the hook's return value, so a shared value that the gesture handlers need must be
 * returned above to be visible to them.
 */
export type PortfolioBuilderCardState = ReturnType<typeof usePortfolioBuilderCardState>;
