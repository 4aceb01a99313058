/*
 * Moves the target line under a finger, by worklets that share their state through shared values.
 * A pan begins by deciding whether the touch holds the line, and each update then either follows
 * the finger or leaves the line to an automatic run towards a limit. Letting go, like a tap,
 * springs the line to a point of the grid. The flags and the count of landings on the line tell
 * usePriceControls when a move starts and ends, so onPanEnd has to run before onPanFinalize:
 * isSnapping is then up before isPanning falls, and the two read as one move.
 */
import { clamp, triggerHaptic } from '@frontend/design-system-ui-kit-mobile';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Direction, PriceScale } from './priceScale';
import type { TargetLine } from './useTargetLine';

export interface Touch {
  y: number;
  translationY: number;
  velocityY: number;
}

export interface GestureSettings {
  /** The farthest from the line that a touch takes hold of it. */
  touchAreaSize: number;
  /** In points per second. */
  autoScrollVelocityTrigger: number;
  /** For a whole overshoot zone, in milliseconds. */
  autoScrollDuration: number;
  snapOnPanEnd: boolean;
}

const SPRING = { overshootClamping: true, duration: 150 };

/**
 * Worklets run on the UI thread, so the haptic call has to be handed over to the JS thread.
 */
function tick(moment: 'gestureStart' | 'gestureEnd') {
  'worklet';
  scheduleOnRN(triggerHaptic, ['impactLight', moment]);
}

/**
 * A velocity of exactly 0 counts as up.
 */
function directionOf({ velocityY }: Touch): Direction {
  'worklet';
  return velocityY > 0 ? 'down' : 'up';
}

/** Turns touches on the plot into moves of the line. All of these are worklets. */
export function useGestureHandlers(
  { y, isPanning, isScrollingToTap, isSnapping, isTouched, landings, wasTouched }: TargetLine,
  { height, limits, allowedOvershoot, grid, scaleControls }: PriceScale,
  { touchAreaSize, autoScrollVelocityTrigger, autoScrollDuration, snapOnPanEnd }: GestureSettings,
) {
  const isActive = useSharedValue(false);
  const startY = useSharedValue(0);
  const startOffset = useSharedValue(0);
  // While this is set, the running animation owns y and the finger does not.
  const autoScrollTo = useSharedValue<'top' | 'bottom' | undefined>(undefined);
  const direction = useSharedValue<Direction>('up');
  const nearestHapticPoint = useSharedValue<number | undefined>(undefined);

  // Remembers the heading and the next point of the grid that way. Without such a point, no tick
  // follows.
  const head = (towards: Direction, from: number) => {
    'worklet';
    direction.set(towards);
    nearestHapticPoint.set(grid.findHapticPoint(from, towards));
  };

  const springTo = (position: number, isUnderWay: SharedValue<boolean>) => {
    'worklet';
    const finish = () => {
      'worklet';
      tick('gestureEnd');
      // Counted before the flag falls, because usePriceControls takes a new count with no flag up,
      // now or before, for a jump.
      landings.set(landings.get() + 1);
      isUnderWay.set(false);
    };
    // An interrupted spring lowers the flag, which must happen before this one raises it.
    cancelAnimation(y);
    isUnderWay.set(true);
    y.set(withSpring(position, SPRING, finish));
  };

  /** A line beyond an edge is picked up where it left the plot. */
  const canStartGesture = (touch: Touch) => {
    'worklet';
    const edge = clamp(y.get(), 0, height);
    // The reach from an edge is half as wide: with a touchAreaSize of 40, a line at -300 is held
    // by a touch at 19, but not at 20.
    const isParked = y.get() <= 0 || y.get() >= height;
    return (
      Math.abs(touch.y - y.get()) <= touchAreaSize ||
      (isParked && Math.abs(touch.y - edge) < touchAreaSize / 2)
    );
  };

  const handleAutoScrollDirectionChange = (touch: Touch) => {
    'worklet';
    const edge = autoScrollTo.get();
    const speedBack = edge === 'top' ? touch.velocityY : -touch.velocityY;
    // A slow move back does not stop the run; it takes more than the trigger speed.
    if (!edge || speedBack <= autoScrollVelocityTrigger) return;
    cancelAnimation(y);
    // Moves the start so that the line stays put as the finger takes over. With a pan begun at 10,
    // startOffset is -10; for a line at -50 and a touch at -20, startY becomes -20, and adding the
    // travel of -30 gives -50 again.
    startY.set(y.get() - startOffset.get() - touch.y);
    autoScrollTo.set(undefined);
  };

  const handleAutoScrollOnEdges = (touch: Touch) => {
    'worklet';
    // Here y is still where the previous touch left it, so the line must have crossed the edge
    // before a fast touch can set it running.
    const runsUp = y.get() < 0 && -touch.velocityY > autoScrollVelocityTrigger;
    const runsDown = y.get() > height && touch.velocityY > autoScrollVelocityTrigger;
    if (autoScrollTo.get() || !(runsUp || runsDown)) return;
    const edge = runsUp ? 'top' : 'bottom';
    // Keeps the speed the same from wherever the run starts: with half of the zone left, it takes
    // half of autoScrollDuration.
    const share = Math.abs(limits[edge] - y.get()) / allowedOvershoot.value;
    autoScrollTo.set(edge);
    startOffset.set(touch.translationY - touch.y);
    y.set(
      withTiming(limits[edge], {
        duration: share * autoScrollDuration,
        easing: Easing.linear,
        // How long it runs chooses the price: at once at the end, there would be no choice.
        reduceMotion: ReduceMotion.Never,
      }),
    );
  };

  const updatePositionWithHapticFeedback = (touch: Touch) => {
    'worklet';
    if (autoScrollTo.get()) return;
    // Adding the travel to the start keeps the distance between finger and line: a line at 100
    // held at 140 goes to 110 after 10 points, not to 150.
    const position = clamp(startY.get() + touch.translationY, limits.top, limits.bottom);
    const towards = directionOf(touch);
    y.set(position);
    // A turn looks up a new point ahead without a tick.
    if (towards !== direction.get()) head(towards, position);
    const point = nearestHapticPoint.get();
    if (point && (towards === 'down' ? position > point : position < point)) {
      tick('gestureEnd');
      // Searches from the position and not from the point just passed, so a jump over several
      // points ticks once.
      head(towards, position);
    }
  };

  const onPanBegin = (touch: Touch) => {
    'worklet';
    const grabs = canStartGesture(touch);
    // Goes up even when the touch misses the line; isActive is what keeps such a pan from moving
    // it.
    isPanning.set(true);
    isActive.set(grabs);
    if (!grabs) return;
    isTouched.set(true);
    tick('gestureStart');
    startY.set(y.get());
    head(directionOf(touch), y.get());
  };

  const onPanUpdate = (touch: Touch) => {
    'worklet';
    if (!isActive.get()) return;
    // This order lets the touch that ends a run also move the line in the last step, which does
    // nothing while a run is on.
    handleAutoScrollDirectionChange(touch);
    handleAutoScrollOnEdges(touch);
    updatePositionWithHapticFeedback(touch);
  };

  const onPanEnd = () => {
    'worklet';
    if (!isActive.get()) return;
    // Without this, a run would go on after the finger has left when there is no point to snap to.
    if (autoScrollTo.get()) cancelAnimation(y);
    autoScrollTo.set(undefined);
    const point = snapOnPanEnd ? grid.findSnapPoint(y.get()) : undefined;
    if (point !== undefined) springTo(point, isSnapping);
  };

  const onPanFinalize = () => {
    'worklet';
    wasTouched.set(true);
    isTouched.set(false);
    isPanning.set(false);
  };

  const onTapEnd = (tap: Pick<Touch, 'y'>) => {
    'worklet';
    // With the line outside the plot, the chart is drawn smaller, so the tap is first turned back
    // into a place at full size. In a plot of 240 with the line at -240, a tap at 180 means 120.
    const scale = scaleControls.scaleAt(y.get());
    const point = grid.findSnapPoint(
      scaleControls.absoluteCoord2Position(tap.y, scale, y.get() < 0),
    );
    if (point !== undefined) springTo(point, isScrollingToTap);
  };

  const onTapFinalize = (_tap: unknown, hasSucceeded: boolean) => {
    'worklet';
    wasTouched.set(true);
    // A tap that fails leaves the flag alone, as a pan may be holding it; onPanFinalize lowers it
    // then.
    if (hasSucceeded) isTouched.set(false);
  };

  return { onPanBegin, onPanUpdate, onPanEnd, onPanFinalize, onTapEnd, onTapFinalize };
}
