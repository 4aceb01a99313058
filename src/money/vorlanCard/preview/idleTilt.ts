/*
 * Sways two shared angles back and forth without end, and brings them to rest again. The functions
 * are worklets, so gesture and animation callbacks on the UI thread can call them as well as React
 * effects.
 */
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const IDLE_TILT_X = 4;
const IDLE_TILT_Y = 9;

function sway(value: SharedValue<number>, amplitude: number, duration: number) {
  'worklet';
  const timing = { duration, easing: Easing.inOut(Easing.sin) };
  value.set(
    withRepeat(
      withSequence(withTiming(amplitude, timing), withTiming(-amplitude, timing)),
      -1,
      true,
    ),
  );
}

/** The two periods differ, so that the card never seems to repeat itself. */
export function startIdleTilt(idleTiltX: SharedValue<number>, idleTiltY: SharedValue<number>) {
  'worklet';
  sway(idleTiltX, IDLE_TILT_X, 2000);
  sway(idleTiltY, IDLE_TILT_Y, 3000);
}

export function stopIdleTilt(idleTiltX: SharedValue<number>, idleTiltY: SharedValue<number>) {
  'worklet';
  // Both angles ease to 0 from wherever they stand, so the card doesn't jump.
  for (const value of [idleTiltX, idleTiltY]) {
    cancelAnimation(value);
    value.set(withTiming(0, { duration: 200 }));
  }
}
