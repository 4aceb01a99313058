/*
 * Draws a bar with a loss zone, a marker for zero and a profit zone, and a dot for the current
 * result. Inputs become shared values, from which the target side and the place within that zone
 * are derived. A reaction then moves the dot there: along its zone if the side stays the same,
 * otherwise by shrinking it, placing it anew and growing it again. The styles read the outcome
 * together with the measured width.
 */
import { useTextColor, withOpacity } from '@frontend/design-system-core';
import { LeftToRightView } from '@frontend/design-system-ui-kit-mobile';
import { useLayoutEffect } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {
  computeBarLayout,
  computeDotCenter,
  computeTargetSide,
  computeTargetT,
  DOT_RADIUS,
  MARKER_WIDTH,
  SIDE_LOSS,
  SIDE_PROFIT,
} from './pnlBarGeometry';

const TRACK_HEIGHT = 8;
const MOVE = { duration: 320 };
/** The dot shrinks on its way over the marker. */
const CROSS = { duration: 120 };
const LOADING_SCALE = 0.5;

export interface PropChallengePnlBarProps extends Pick<ViewProps, 'accessibilityLabel' | 'testID'> {
  /** The profit and loss so far, in the same currency as the limits. */
  current?: number;
  /** Goes before `current`. */
  currentSharedValue?: SharedValue<number>;
  maxLoss: number;
  profitTarget: number;
  isLoading?: boolean;
}

/** A rendered value for worklets. */
function useSynced<Value>(value: Value): SharedValue<Value> {
  const synced = useSharedValue(value);
  // Written after rendering and before painting, so worklets don't lag behind what is on screen.
  useLayoutEffect(() => synced.set(value), [synced, value]);
  return synced;
}

const SIDES = { loss: SIDE_LOSS, none: 0, profit: SIDE_PROFIT };

/** Where the account stands between its maximum loss, on the left, and its target. */
export function PropChallengePnlBar({
  current = 0,
  currentSharedValue,
  maxLoss,
  profitTarget,
  isLoading = false,
  ...props
}: PropChallengePnlBarProps) {
  const localCurrent = useSynced(current);
  // Which source is used also decides how the dot moves, see `movesByItself`.
  const effectiveCurrent = currentSharedValue ?? localCurrent;
  const maxLossSV = useSynced(maxLoss);
  const profitTargetSV = useSynced(profitTarget);
  const isLoadingSV = useSynced(isLoading);
  // Stays 0 until the first layout; the zones then have no width.
  const trackWidth = useSharedValue(0);

  const targetSide$ = useDerivedValue(() => computeTargetSide(effectiveCurrent.get()));
  // With a limit of 600, a loss of 150 gives (600 - 150) / 600 = 0.75, near the marker. With a
  // target of 800, a profit of 400 gives 0.5.
  const targetT$ = useDerivedValue(() =>
    computeTargetT(
      effectiveCurrent.get(),
      maxLossSV.get(),
      profitTargetSV.get(),
      targetSide$.get(),
    ),
  );
  // A move that begins anew with each frame would never get anywhere.
  const movesByItself = currentSharedValue !== undefined;
  // The side where the dot is drawn now, which lags behind the target side until the dot has
  // shrunk away.
  const dotSide = useSharedValue(0);
  const dotT = useSharedValue(0);
  const dotScale = useSharedValue(1);

  useAnimatedReaction(
    () => ({ side: SIDES[targetSide$.get()], t: targetT$.get(), isLoading: isLoadingSV.get() }),
    (target, previous) => {
      const scale = target.isLoading ? LOADING_SCALE : 1;
      // The first run places the dot without a slide. This branch also serves a change of loading
      // alone, and a result that returns to its old side during a crossing, where growing again
      // replaces the shrinking.
      if (!previous || dotSide.get() === target.side) {
        dotSide.set(target.side);
        dotT.set(previous && !movesByItself ? withTiming(target.t, MOVE) : target.t);
        dotScale.set(withTiming(scale, CROSS));
        return;
      }
      dotScale.set(
        withTiming(0, CROSS, (isFinished) => {
          'worklet';
          // A later target replaces the shrinking, and then only the later callback may place the
          // dot.
          if (!isFinished) return;
          // Side and place change together while the scale is 0, so the jump across the marker
          // isn't seen.
          dotSide.set(target.side);
          dotT.set(target.t);
          dotScale.set(withTiming(scale, CROSS));
        }),
      );
    },
  );

  // With a width of 360 and limits of 600 and 800, 350 remain for the zones: the loss zone takes
  // 150, the marker is centred at 155 and the profit zone starts at 160.
  const layout$ = useDerivedValue(() =>
    computeBarLayout(trackWidth.get(), maxLossSV.get(), profitTargetSV.get()),
  );
  const lossStyle = useAnimatedStyle(() => ({ width: layout$.get().lossWidth }));
  const markerStyle = useAnimatedStyle(() => ({
    left: layout$.get().markerCenter - MARKER_WIDTH / 2,
  }));
  const profitStyle = useAnimatedStyle(() => ({ left: layout$.get().profitStart }));
  const dotStyle = useAnimatedStyle(() => {
    // For a profit of 400 in that layout the centre lies halfway between 168 and 352, at 260. The
    // radius is taken off below because the style positions the dot's left edge.
    const center = computeDotCenter(layout$.get(), trackWidth.get(), dotSide.get(), dotT.get());
    return { transform: [{ translateX: center - DOT_RADIUS }, { scale: dotScale.get() }] };
  });

  const colors = {
    loss: useTextColor({ tone: 'negative' }),
    profit: useTextColor({ tone: 'positive' }),
    marker: useTextColor({ tone: 'dimmed' }),
    dot: useTextColor({ tone: 'primary' }),
  };
  // The places are counted from the left, so the frame must not be mirrored in right-to-left
  // languages.
  return (
    <LeftToRightView
      accessibilityRole={props.accessibilityLabel ? 'image' : undefined}
      {...props}
      onLayout={({ nativeEvent }) => trackWidth.set(nativeEvent.layout.width)}
      style={styles.frame}
    >
      <Animated.View
        style={[
          styles.zone,
          styles.loss,
          { backgroundColor: withOpacity(colors.loss, 0.3) },
          lossStyle,
        ]}
      />
      <Animated.View style={[styles.marker, { backgroundColor: colors.marker }, markerStyle]} />
      <Animated.View
        style={[
          styles.zone,
          styles.profit,
          { backgroundColor: withOpacity(colors.profit, 0.3) },
          profitStyle,
        ]}
      />
      <Animated.View style={[styles.dot, { backgroundColor: colors.dot }, dotStyle]} />
    </LeftToRightView>
  );
}

/**
 * Centres the track on the dot's height: 8 - 4 = 4 from the top.
 */
const TOP = DOT_RADIUS - TRACK_HEIGHT / 2;

const styles = StyleSheet.create({
  frame: { height: 2 * DOT_RADIUS },
  zone: { position: 'absolute', top: TOP, height: TRACK_HEIGHT, borderRadius: TRACK_HEIGHT / 2 },
  loss: { left: 0 },
  profit: { right: 0 },
  marker: { position: 'absolute', top: 0, bottom: 0, width: MARKER_WIDTH, borderRadius: 1 },
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 2 * DOT_RADIUS,
    height: 2 * DOT_RADIUS,
    borderRadius: DOT_RADIUS,
  },
});
