import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type HapticPair, triggerHaptic } from '../haptics';
import type { Point } from '../SvgChart/curves';
import { useChartInteractions } from './chartInteractionsContext';
import { findClosestXValue, interpolateX } from './scrubPosition';

/**
 * What a chart does when it is touched. All of these are worklets; `setIsActive` is called on the
 * event thread when a selection begins or ends, not while it moves.
 */
export function useTapAndPanGestureHandlers(setIsActive: (isActive: boolean) => void) {
  const {
    data,
    snapToPoints,
    hasHaptics,
    frame: { left, width },
    active,
    isPressedDown,
    isLongPressActivated,
    x,
    xMark,
    yMark,
  } = useChartInteractions();
  const restingPoint = useSharedValue<Point | null>(null);
  const count = data.length;
  const hasData = count > 0;

  const vibrate = (moment: HapticPair[1]) => {
    'worklet';
    if (hasHaptics) scheduleOnRN(triggerHaptic, ['impactMedium', moment]);
  };

  const select = (position: number) => {
    'worklet';
    const isNew = active.get() === 0;
    if (isNew) active.set(1);
    isPressedDown.set(1);
    x.set(position);
    if (isNew) scheduleOnRN(setIsActive, true);
  };

  const selectAt = (point: Point) => {
    'worklet';
    const position = interpolateX(point.x - left, width);
    select(snapToPoints ? findClosestXValue(position, count, width) : position);
  };

  const activate = (point: Point) => {
    'worklet';
    selectAt(point);
    xMark.set(point.x);
    yMark.set(point.y);
  };

  const deactivate = () => {
    'worklet';
    const wasActive = active.get() !== 0;
    active.set(0);
    isPressedDown.set(0);
    isLongPressActivated.set(false);
    if (wasActive) scheduleOnRN(setIsActive, false);
  };

  return {
    select,
    deactivate,
    onHoverStart: ({ x, y }: Point) => {
      'worklet';
      restingPoint.set({ x, y });
    },
    /**
     * A mouse that only points leaves the marks where they were set. Where a chart has come up under
     * one that rests, nobody is pointing at it.
     */
    onHover: (point: Point) => {
      'worklet';
      const resting = restingPoint.get();
      if (!hasData || (resting?.x === point.x && resting.y === point.y)) return;
      restingPoint.set(null);
      selectAt(point);
    },
    onPanStart: () => {
      'worklet';
      vibrate('gestureStart');
      if (hasData) isPressedDown.set(1);
    },
    onPanUpdate: (point: Point) => {
      'worklet';
      if (hasData) activate(point);
    },
    onPanEnd: () => {
      'worklet';
      deactivate();
      vibrate('gestureEnd');
    },
    onLongPressStart: (point: Point) => {
      'worklet';
      vibrate('longPress');
      if (!hasData) return;
      activate(point);
      isLongPressActivated.set(true);
    },
    onLongPressEnd: () => {
      'worklet';
      deactivate();
      vibrate('longPress');
    },
  };
}
