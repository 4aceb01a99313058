/*
 * Turns touches, mouse pointing, keys and screen reader actions into one selection, kept in the
 * values that the chart's pieces share. Gestures call the handlers of
 * `useTapAndPanGestureHandlers` directly. A step goes through `chartStepProps` to
 * `indexAfterStep`, whose result is kept in React state for the accessibility values and, where
 * the step props call `select`, also reaches those handlers as a position.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Gesture, GestureDetector, PointerType } from 'react-native-gesture-handler';
import { useHeldTouchStopsScrolling } from '../primitives/useHeldTouchStopsScrolling';
import { LeftToRightView } from '../SvgChart/LeftToRightView';
import { useChartSummary } from '../SvgChart/useChartSummary';
import { useChartInteractions } from './chartInteractionsContext';
import { chartStepProps } from './chartStepProps';
import { indexAfterStep } from './chartSteps';
import { useTapAndPanGestureHandlers } from './useTapAndPanGestureHandlers';

export interface ChartGestureHandlersProps {
  onInteractionStart?: () => void;
  onInteractionEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Milliseconds that a finger must rest before `hold` takes over.
 */
const LONG_PRESS_DURATION = 350;

/**
 * The surface that is touched. A sideways move scrubs, an upright one scrolls the page; a finger
 * that rests first scrubs in both directions. A mouse scrubs by pointing, and the keyboard and
 * screen readers step from entry to entry.
 */
export function ChartGestureHandlers({
  onInteractionStart,
  onInteractionEnd,
  style,
  children,
}: ChartGestureHandlersProps) {
  const {
    data,
    isRTL,
    positionOf,
    onAreaLayout,
    accessibilityLabel,
    formatEntry,
    isLongPressActivated,
  } = useChartInteractions();
  const area = useHeldTouchStopsScrolling(isLongPressActivated);
  const summary = useChartSummary(data, formatEntry);
  // Counted in `data`, oldest first, and not in display order.
  const [steppedIndex, setSteppedIndex] = useState<number>();
  // Before a step, the whole is told: the place of the latest entry would say nothing.
  const told = steppedIndex === undefined ? undefined : data[steppedIndex];

  const handlers = useTapAndPanGestureHandlers((isActive) =>
    isActive ? onInteractionStart?.() : onInteractionEnd?.(),
  );

  // A finger that goes 5 points across and 13 down fails here, which leaves the move to the page's
  // scrolling.
  const scrub = Gesture.Pan()
    .activeOffsetX([-8, 8])
    .failOffsetY([-12, 12])
    .onStart(handlers.onPanStart)
    .onUpdate(handlers.onPanUpdate)
    .onEnd(handlers.onPanEnd);
  // No offsets limit this one: once it has started, an upright move scrubs too.
  const hold = Gesture.Pan()
    .activateAfterLongPress(LONG_PRESS_DURATION)
    .onStart(handlers.onLongPressStart)
    .onUpdate(handlers.onPanUpdate)
    .onEnd(handlers.onLongPressEnd);
  const point = Gesture.Hover()
    .onBegin(handlers.onHoverStart)
    .onUpdate((event) => {
      'worklet';
      // Other pointers, such as a stylus, can hover as well, but only a mouse may move the
      // selection.
      if (event.pointerType === PointerType.MOUSE) handlers.onHover(event);
    })
    .onEnd(handlers.deactivate);
  // Of `scrub` and `hold`, the first to start cancels the other; pointing runs beside both.
  const gesture = Gesture.Simultaneous(Gesture.Race(scrub, hold), point);

  const stepProps = chartStepProps({
    isRTL,
    onStep: (step) => {
      const next = indexAfterStep(step, steppedIndex, data.length);
      setSteppedIndex(next);
      // Returned because the state still holds the old index until the next render.
      return next;
    },
    // Positions count from the left: of 5 entries, the newest (index 4) has display index 0 from
    // right to left.
    select: (index) => handlers.select(positionOf(isRTL ? data.length - 1 - index : index)),
    deselect: () => {
      // The next step starts from the newest entry again.
      setSteppedIndex(undefined);
      handlers.deactivate();
    },
  });

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <LeftToRightView
        ref={area}
        style={style}
        onLayout={onAreaLayout}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel ?? summary}
        aria-valuemin={0}
        aria-valuemax={Math.max(0, data.length - 1)}
        aria-valuenow={steppedIndex ?? Math.max(0, data.length - 1)}
        aria-valuetext={told ? formatEntry(told) : accessibilityLabel && summary}
        {...(data.length > 0 && stepProps)}
      >
        {children}
      </LeftToRightView>
    </GestureDetector>
  );
}
