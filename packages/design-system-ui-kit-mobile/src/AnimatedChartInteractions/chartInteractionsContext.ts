import { useRequiredContext } from '@frontend/hooks';
import { createContext, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type DerivedValue, type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import type { ChartFrame, ChartInsets, ChartSize } from '../SvgChart/chartFrame';

/** From the oldest value to the selected one, else to the newest. */
export interface ChartDataChange {
  amount: number;
  /** A fraction of the oldest value; missing if that is 0. */
  share?: number;
}

/**
 * What the pieces of an interactive chart share. The animated values change on the UI thread while
 * a finger moves, without a render.
 */
export interface ChartInteractions {
  /** As received: in time order, oldest first. */
  data: readonly ChartEntry[];
  /** As drawn from left to right. */
  dataForDisplay: readonly ChartEntry[];
  isRTL: boolean;
  snapToPoints: boolean;
  contextColor: string | undefined;
  isLoading: boolean;
  chartInsets: ChartInsets;
  /** The size of the gesture area. */
  areaSize: ChartSize;
  onAreaLayout: ((event: LayoutChangeEvent) => void) | undefined;
  /** The part of the gesture area along which the entries stand. */
  frame: ChartFrame;
  /** Where an entry, counted in display order, stands from the left edge of the frame. */
  positionOf: (displayIndex: number) => number;
  hasHaptics: boolean;
  accessibilityLabel: string | undefined;
  /** An entry in words, for screen readers. */
  formatEntry: (entry: ChartEntry) => string;

  /** 1 while a selection is shown. */
  active: SharedValue<number>;
  /** 1 while a finger is down, or a mouse points, on a chart with entries. */
  isPressedDown: SharedValue<number>;
  isLongPressActivated: SharedValue<boolean>;
  /** The scrub position in points from the left edge of the frame. */
  x: SharedValue<number>;
  /** The raw touch point in the gesture area. */
  xMark: SharedValue<number>;
  yMark: SharedValue<number>;
  /** The selected entry, counted in display order. */
  animatedIndex: DerivedValue<number | undefined>;
  animatedEntryAtIndex: DerivedValue<ChartEntry | undefined>;
  /** Where the selected entry stands, in points from the left edge of the frame. */
  animatedEntryX: DerivedValue<number>;
  animatedLatestValue: DerivedValue<ChartEntry | undefined>;
  animatedDataChange: DerivedValue<ChartDataChange>;
}

export const ChartInteractionsContext = createContext<ChartInteractions | undefined>(undefined);

/** For pieces that follow the finger on the UI thread: they are not rendered while it moves. */
export function useChartInteractions(): ChartInteractions {
  return useRequiredContext(
    ChartInteractionsContext,
    'A piece of a chart stands outside AnimatedChartInteractions',
  );
}

/** The same with `entryAtIndex`, for which the calling component is rendered at each new entry. */
export function useAnimatedChartInteractionsContext(): ChartInteractions & {
  entryAtIndex: ChartEntry | undefined;
} {
  const interactions = useChartInteractions();
  const { animatedEntryAtIndex } = interactions;
  const [entryAtIndex, setEntryAtIndex] = useState<ChartEntry>();
  useAnimatedReaction(
    () => animatedEntryAtIndex.get(),
    (entry, previous) => {
      if (entry !== previous) scheduleOnRN(setEntryAtIndex, entry);
    },
  );
  return { ...interactions, entryAtIndex };
}
