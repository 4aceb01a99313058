/*
 * Joins the swipe gesture to the phases of the control and computes every animated style it uses.
 * `useConfirmingSwipe` supplies the drag offset and says whether the control is idle; when it
 * isn't, `settled` tells the result from the wait. Derived values turn phase and offset into
 * positions, radii and opacities, and the styles in `motion` read those. Thumb and fill share one
 * position, which follows the finger while idle and runs to the end of the track afterwards.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useConfirmingSwipe } from '../primitives';
import {
  HANDLE,
  MIN_VELOCITY_DISTANCE_RATIO,
  MIN_VELOCITY_TO_COMPLETE,
  SETTLED_TRANSITION_DURATION_MS,
  SHIMMER_WIDTH,
  SIZE,
  SPRING_CONFIG,
  SWIPE_THRESHOLD,
  THUMB_BORDER_RADIUS,
  THUMB_INSET,
  TIMING_CONFIG,
} from './constants';

/**
 * `threshold` and `share` are fractions of the thumb's travel, and `velocity` is in points a
 * second.
 */
const RULE = {
  threshold: SWIPE_THRESHOLD,
  fling: { velocity: MIN_VELOCITY_TO_COMPLETE, share: MIN_VELOCITY_DISTANCE_RATIO },
};
const QUICK = { duration: 120 };
const SETTLING = { duration: SETTLED_TRANSITION_DURATION_MS, easing: Easing.inOut(Easing.quad) };

type SwipePhase = 'idle' | 'processing' | 'settled';

interface Options {
  isLoading: boolean;
  /** The result is known. */
  settled: boolean;
  disabled: boolean;
  onComplete: () => unknown;
  onActivate?: (complete: () => void) => void;
}

/** The gesture of the control, the phase that follows from it, and everything that moves. */
export function useSwipeToConfirmAnimations({ isLoading, settled, ...options }: Options) {
  // Taken both while loading and once settled. `thumbWidth` is the whole `SIZE` of 56 and not the
  // 48 of `HANDLE`, because the thumb's margins travel with it.
  const swipe = useConfirmingSwipe({
    ...options,
    isTaken: isLoading || settled,
    rule: RULE,
    spring: SPRING_CONFIG,
    thumbWidth: SIZE,
  });
  const { offsetX, isDragging, maxOffset, trackWidth: containerWidth } = swipe;
  const laterPhase = settled ? 'settled' : 'processing';
  // The swipe decides about idle, so the phase can leave it before `isLoading` is true, as while a
  // promise from `onComplete` is pending. Without a known result that counts as processing.
  const phase: SwipePhase = swipe.isIdle ? 'idle' : laterPhase;
  const isIdle = phase === 'idle';
  const towardsEnd = isRightToLeft() ? -1 : 1;
  // `maxOffset` may be 0 before the track is measured; dividing by 1 then keeps the prompt's
  // opacity from becoming NaN.
  const travel = maxOffset || 1;

  const settledProgress = useDerivedValue(() => withTiming(settled ? 1 : 0, SETTLING));
  // Goes from 16 to 24, half of the thumb, which makes it a circle. The track adds the inset of 4
  // and goes from 20 to 28, half of its own height.
  const thumbRadius = useDerivedValue(() =>
    withTiming(isIdle ? THUMB_BORDER_RADIUS : HANDLE / 2, TIMING_CONFIG),
  );
  const thumbScale = useDerivedValue(() => withTiming(isDragging.get() ? 0.98 : 1, QUICK));
  // Back in idle this drops to 0 without an animation, which hands the thumb straight back to
  // `offsetX`.
  const thumbCompletionProgress = useDerivedValue(() =>
    isIdle ? 0 : withTiming(1, TIMING_CONFIG),
  );
  // Blends from the drag's offset to the end. Let go at 200 of 244, the thumb stands at 222 when
  // the progress is one half.
  const thumbTranslateX = useDerivedValue(() =>
    interpolate(thumbCompletionProgress.get(), [0, 1], [offsetX.get(), maxOffset]),
  );
  // While idle the prompt fades with the drag and is gone at about 71% of the travel (1 / 1.4).
  // After that it fades out from whatever opacity it had.
  const labelOpacity = useDerivedValue(() =>
    isIdle ? Math.max(0, 1 - (1.4 * offsetX.get()) / travel) : withTiming(0, QUICK),
  );
  const labelTranslateY = useDerivedValue(() => withTiming(isIdle ? 0 : -2, QUICK));

  const shimmerTranslateX = useSharedValue(-SHIMMER_WIDTH);
  // The band is put back before its start first, so each run begins out of sight. The repeat of -1
  // has no end, so the cleanup must cancel it when the phase or the width changes or the control
  // unmounts.
  useEffect(() => {
    shimmerTranslateX.set(-SHIMMER_WIDTH);
    if (phase !== 'processing') return;
    shimmerTranslateX.set(withRepeat(withTiming(containerWidth, { duration: 1400 }), -1));
    return () => cancelAnimation(shimmerTranslateX);
  }, [phase, containerWidth, shimmerTranslateX]);

  // The copies of the status cross in the middle: the first is gone at a settled progress of 0.55,
  // the second starts at 0.45, and at 0.5 both are at about 0.09. Horizontal shifts are multiplied
  // by `towardsEnd`, but the fill's width is not, as it grows from the start of the row in either
  // direction.
  const motion = {
    // The track's corners stay concentric with the thumb's.
    corners: useAnimatedStyle(() => ({ borderRadius: thumbRadius.get() + THUMB_INSET })),
    // The fill ends just beyond the thumb in every phase, so the two never drift apart.
    fill: useAnimatedStyle(() => ({
      width: SIZE + thumbTranslateX.get(),
      // Below the result it would show as a fringe along the round edges.
      opacity: settledProgress.get() < 1 ? 1 : 0,
    })),
    settledLayer: useAnimatedStyle(() => ({ opacity: settledProgress.get() })),
    thumb: useAnimatedStyle(() => ({
      borderRadius: thumbRadius.get(),
      transform: [{ translateX: thumbTranslateX.get() * towardsEnd }, { scale: thumbScale.get() }],
    })),
    prompt: useAnimatedStyle(() => ({
      opacity: labelOpacity.get(),
      transform: [{ translateY: labelTranslateY.get() }],
    })),
    shimmer: useAnimatedStyle(() => ({
      transform: [{ translateX: shimmerTranslateX.get() * towardsEnd }],
    })),
    fillContentAnimatedStyle: useAnimatedStyle(() => ({
      opacity: interpolate(settledProgress.get(), [0, 0.55, 1], [1, 0, 0]),
    })),
    settledContentAnimatedStyle: useAnimatedStyle(() => ({
      opacity: interpolate(settledProgress.get(), [0, 0.45, 1], [0, 0, 1]),
    })),
  };
  return { swipe, phase, motion };
}
