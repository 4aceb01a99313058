/*
 * Turns touches on a donut chart into a selected segment or into new shares for the allocations.
 * The tap gesture looks up the segment under the finger, while the pan gesture goes through begin,
 * update and end. These steps run as worklets and pass their data through the shared values of the
 * card state, so a drag needs no React render to move the ring. The screen is told through
 * callbacks when a session begins and ends, and the shares reach it with the end.
 */
import { clamp } from '@frontend/design-system-ui-kit-mobile';
import { Gesture } from 'react-native-gesture-handler';
import { withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { findSegmentIndexAtPoint, getDonutCenter, getPointForAngle } from './donut';
import { calculatePercentPerDegree, cloneAllocations, rebalanceOtherAllocations } from './shares';
import type { PortfolioBuilderAllocation } from './types';
import type { PortfolioBuilderCardState } from './usePortfolioBuilderCardState';

/**
 * Measured as a straight distance from the handle's point, so the handle can be caught from
 * outside its own segment too.
 */
const HANDLE_HIT_RADIUS = 30;
/** Near the centre, a small movement would sweep over half the ring. */
const CENTER_DEAD_ZONE_RADIUS_SQUARED = 24 ** 2;
/**
 * Caps a single jump of the finger, so that one late or coarse update can't swing the shares far.
 */
const MAX_DEGREES_PER_PAN_UPDATE = 24;
const MIN_DEGREES = 0.01;
const DRAG_SPRING_CONFIG = { damping: 18, stiffness: 240 };
/** Letting go of the handle is no tap. */
const TAP_PAUSE_MS = 160;

/**
 * The handlers send these to the React Native thread with scheduleOnRN, so they may set state
 * there.
 */
interface GestureCallbacks {
  /** Nothing where the tap was beside all segments. */
  handleTapSelect: (id: string | undefined) => void;
  beginGestureSession: () => void;
  /** With the new shares, if the drag has changed any. */
  finalizeGestureSession: (allocations: PortfolioBuilderAllocation[] | undefined) => void;
}

/** What a finger does, as plain steps on the UI thread. */
export function createDonutHandlers(state: PortfolioBuilderCardState, callbacks: GestureCallbacks) {
  const { liveAllocations, liveSegments, selectedIndexValue, reduceMotion, dragProgress } = state;
  const { dragActive, dragApplied, lastDragEndedAt, lastFingerX, lastFingerY } = state;
  const { handleTapSelect, beginGestureSession, finalizeGestureSession } = callbacks;

  // With reduced motion the value jumps to its goal, otherwise it springs there.
  const moveDragProgress = (goal: number) => {
    'worklet';
    dragProgress.set(reduceMotion ? goal : withSpring(goal, DRAG_SPRING_CONFIG));
  };

  return {
    tap: (x: number, y: number) => {
      'worklet';
      // Pan and tap are recognised at the same time, so a short drag may also end as a tap. One
      // that ends 100 ms after the drag is ignored, one after 200 ms counts.
      if (dragApplied.get() || Date.now() - lastDragEndedAt.get() < TAP_PAUSE_MS) return;
      const index = findSegmentIndexAtPoint(x, y, liveSegments.get());
      scheduleOnRN(handleTapSelect, liveAllocations.get()[index]?.id);
    },
    /** Whether the finger is on the handle, so that it drags. */
    begin: (x: number, y: number): boolean => {
      'worklet';
      // With nothing selected the index is -1, which finds no segment, so there is no handle to
      // catch.
      const segment = liveSegments.get()[selectedIndexValue.get()];
      if (!segment) return false;
      const handle = getPointForAngle(segment.endAngle);
      if (Math.hypot(x - handle.x, y - handle.y) > HANDLE_HIT_RADIUS) return false;
      // From here on the card state also leaves the live shares alone when new allocations come in
      // from outside.
      dragActive.set(true);
      scheduleOnRN(beginGestureSession);
      moveDragProgress(1);
      lastFingerX.set(x);
      lastFingerY.set(y);
      return true;
    },
    update: (x: number, y: number) => {
      'worklet';
      const index = selectedIndexValue.get();
      if (!dragActive.get() || index < 0) return;
      const dx = x - getDonutCenter();
      const dy = y - getDonutCenter();
      const mx = x - lastFingerX.get();
      const my = y - lastFingerY.get();
      // Stored before the early returns below, so that a movement skipped near the centre isn't
      // added to the next one.
      lastFingerX.set(x);
      lastFingerY.set(y);
      const distanceSquared = dx * dx + dy * dy;
      if (distanceSquared < CENTER_DEAD_ZONE_RADIUS_SQUARED) return;
      // The cross product of the radius and the movement, divided by the squared radius, is the
      // turn in radians. With the finger 100 to the right of the centre and moving 5 down, that is
      // 500 / 10000 = 0.05, or about 2.9 degrees. Positive turns run clockwise, as y grows
      // downwards on the screen.
      const degrees = clamp(
        (((dx * my - dy * mx) / distanceSquared) * 180) / Math.PI,
        -MAX_DEGREES_PER_PAN_UPDATE,
        MAX_DEGREES_PER_PAN_UPDATE,
      );
      if (Math.abs(degrees) < MIN_DEGREES) return;
      const allocations = liveAllocations.get();
      const selected = allocations[index];
      const percentPerDegree = calculatePercentPerDegree(allocations, index);
      if (!selected || percentPerDegree <= 0) return;
      // Set only once a movement really counts, which lets end tell a drag from a mere press on
      // the handle.
      dragApplied.set(true);
      // A share of 30 turned by 10 degrees at 0.25 percent per degree aims at 32.5.
      const target = selected.percentage + degrees * percentPerDegree;
      liveAllocations.set(rebalanceOtherAllocations(allocations, index, target, false));
    },
    end: () => {
      'worklet';
      // Both flags are read before they are cleared, as the rest of the method depends on what
      // they were.
      const wasActive = dragActive.get();
      const wasApplied = dragApplied.get();
      dragActive.set(false);
      dragApplied.set(false);
      moveDragProgress(0);
      // The pan also finalizes after it has failed, for touches that never caught the handle.
      // Those must not close a session that was never begun.
      if (!wasActive) return;
      if (wasApplied) lastDragEndedAt.set(Date.now());
      // Runs even when nothing was changed, so that a session that was begun is also ended.
      scheduleOnRN(
        finalizeGestureSession,
        wasApplied ? cloneAllocations(liveAllocations.get()) : undefined,
      );
    },
    /** Forgets a drag without telling anyone. */
    reset: () => {
      'worklet';
      dragApplied.set(false);
      dragActive.set(false);
      dragProgress.set(0);
    },
  };
}

/**
 * The callbacks and the state meet here, and the result is one gesture to attach to the donut.
 * Both parts are switched off together when the card can't be edited.
 */
export function usePortfolioBuilderCardGestures(
  state: PortfolioBuilderCardState,
  { isEditable, ...callbacks }: GestureCallbacks & { isEditable: boolean },
) {
  const { tap, begin, update, end } = createDonutHandlers(state, callbacks);
  const { dragActive } = state;

  const tapGesture = Gesture.Tap()
    .enabled(isEditable)
    .onEnd(({ x, y }) => tap(x, y));
  const panGesture = Gesture.Pan()
    .enabled(isEditable)
    .minDistance(1)
    // Anywhere but on the handle, the finger scrolls the conversation.
    .onTouchesDown(({ allTouches: [touch] }, manager) => {
      // A further finger during a drag skips begin, so it neither moves the starting point nor
      // makes the running pan fail.
      if (!dragActive.get() && !(touch && begin(touch.x, touch.y))) manager.fail();
    })
    .onUpdate(({ x, y }) => update(x, y))
    .onFinalize(() => end());
  return Gesture.Simultaneous(panGesture, tapGesture);
}
