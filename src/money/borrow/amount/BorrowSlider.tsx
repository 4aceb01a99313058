/*
 * Draws a vertical track that a drag fills, and reports the filled share to the parent. The
 * position lives in Reanimated shared values: the gesture's callbacks pass the finger's travel to
 * moveBy, store the result, and the animated styles follow without a React render. What React has
 * to hear, the haptics and emitValue, goes through scheduleOnRN. Keys and accessibility actions
 * take another path: they call onStep, and the position changes once the parent hands back a new
 * value.
 */
import { useTextColor } from '@frontend/design-system-core';
import { ArrowTop } from '@frontend/design-system-icons';
import {
  keyboardProps,
  rangeProps,
  triggerHaptic,
  useContainerBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { moveBy, startMotion } from './sliderMotion';

/**
 * The least time between two emits during a drag. With an update every 16 ms, about every fourth
 * gets through.
 */
const LIVE_EMIT_INTERVAL_MS = 60;
const WIDTH = 96;
/** Below the track: the part on which the handle rests while nothing is filled. */
const BASE_HEIGHT = 56;
const HANDLE_HEIGHT = 4;
const ADJUSTMENTS = [{ name: 'increment' }, { name: 'decrement' }];

interface BorrowSliderProps {
  accessibilityLabel: string;
  /** What the position stands for, in words. */
  valueText: string;
  /** From 0 to 1. */
  value: number;
  emitValue: (progress: number) => void;
  onStep: (direction: 1 | -1) => void;
}

/** Dragging up fills the track. Keys and screen readers move it by the stepper's steps. */
export function BorrowSlider({
  accessibilityLabel,
  valueText,
  value,
  emitValue,
  onStep,
}: BorrowSliderProps) {
  const progress = useSharedValue(value);
  // Keeps where the drag began and which ends were already felt. Each update replaces the whole
  // object, since the next one compares itself with it.
  const motion = useSharedValue(startMotion(value));
  const isDragging = useSharedValue(false);
  const lastLiveEmitMs = useSharedValue(0);
  const bounce = useSharedValue(0);
  // Pixels that the handle can travel, so without the base. It is 0 until the first layout.
  const [borrowTrackHeight, setTrackHeight] = useState(0);
  const color = useTextColor({ tone: 'brand' });
  const handleColor = useContainerBackgroundColor();

  useEffect(() => {
    // During a drag the value that comes back from the parent lags behind the finger, and
    // animating to it would pull the fill back.
    if (!isDragging.get()) progress.set(withTiming(value, { duration: 150 }));
  }, [value, progress, isDragging]);
  useEffect(() => {
    bounce.set(withRepeat(withTiming(-6, { duration: 700 }), -1, true));
    return () => cancelAnimation(bounce);
  }, [bounce]);

  // The gesture is built anew when emitValue or the track height changes, so a parent does well to
  // pass a stable emitValue.
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .onStart(() => {
          isDragging.set(true);
          // Starts from the position on screen, which may still be on its way to value. Starting
          // from value would make the fill jump.
          motion.set(startMotion(progress.get()));
          lastLiveEmitMs.set(Date.now());
          scheduleOnRN(triggerHaptic, ['impactLight', 'gestureStart'] as const);
        })
        .onUpdate(({ translationY }) => {
          const { next, hasReachedEnd } = moveBy(motion.get(), translationY, borrowTrackHeight);
          motion.set(next);
          progress.set(next.progress);
          if (hasReachedEnd) scheduleOnRN(triggerHaptic, ['impactMedium', 'clockTick'] as const);
          const now = Date.now();
          // The position is set before this return, so the throttle holds back the emits and not
          // the drawing.
          if (now - lastLiveEmitMs.get() < LIVE_EMIT_INTERVAL_MS) return;
          lastLiveEmitMs.set(now);
          scheduleOnRN(emitValue, next.progress);
        })
        .onEnd(() => {
          isDragging.set(false);
          // The last update may have been throttled. Without this emit the parent could keep a
          // position slightly off the released one.
          scheduleOnRN(emitValue, progress.get());
        }),
    [borrowTrackHeight, emitValue, isDragging, lastLiveEmitMs, motion, progress],
  );

  // A layout 320 high leaves 264 to travel, so at 0.5 the fill is 56 + 132 = 188 high.
  const fill = useAnimatedStyle(() => ({
    height: BASE_HEIGHT + progress.get() * borrowTrackHeight,
  }));
  // The handle's lower edge lies 16 below the top of the fill: at 172 where the fill is 188 high.
  const handle = useAnimatedStyle(() => ({
    bottom: BASE_HEIGHT + progress.get() * borrowTrackHeight - 4 * HANDLE_HEIGHT,
    opacity: progress.get() > 0 ? 1 : 0,
  }));
  const hint = useAnimatedStyle(() => ({
    opacity: progress.get() > 0 ? 0 : 1,
    transform: [{ translateY: bounce.get() }],
  }));
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setTrackHeight(Math.max(0, nativeEvent.layout.height - BASE_HEIGHT));

  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <View
        {...keyboardProps({ ArrowUp: () => onStep(1), ArrowDown: () => onStep(-1) })}
        accessibilityActions={ADJUSTMENTS}
        accessibilityRole="adjustable"
        accessible
        aria-label={accessibilityLabel}
        aria-orientation="vertical"
        {...rangeProps(value, { min: 0, max: 1 })}
        aria-valuetext={valueText}
        onAccessibilityAction={({ nativeEvent }) =>
          onStep(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        onLayout={measure}
        style={styles.track}
        tabIndex={0}
        testID="BorrowSlider"
      >
        <View style={[styles.rail, { backgroundColor: color }]} />
        <Animated.View style={[styles.fill, { backgroundColor: color }, fill]} />
        <Animated.View style={[styles.handle, { backgroundColor: handleColor }, handle]} />
        <Animated.View style={[styles.hint, hint]}>
          <ArrowTop size="sm" tone="inverse" />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  track: {
    alignSelf: 'center',
    alignItems: 'center',
    flex: 1,
    maxHeight: 320,
    width: WIDTH,
    overflow: 'hidden',
    borderRadius: WIDTH / 4,
  },
  rail: { position: 'absolute', top: 0, bottom: 0, width: '100%', opacity: 0.16 },
  fill: { position: 'absolute', bottom: 0, width: '100%', borderRadius: WIDTH / 4 },
  handle: {
    position: 'absolute',
    width: WIDTH / 3,
    height: HANDLE_HEIGHT,
    borderRadius: HANDLE_HEIGHT / 2,
  },
  hint: { position: 'absolute', bottom: BASE_HEIGHT / 2 - 8 },
});
