import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

interface Entrance {
  /** In milliseconds after the screen has appeared. */
  delay: number;
  /** From how far below its place the element comes. */
  rise?: number;
  /** In degrees about the horizontal axis. */
  tilt?: number;
}

const MOVE = { duration: 480, easing: Easing.out(Easing.cubic) };

/** Lets one element of a screen fade in, and perhaps rise or tilt into its place. */
export function useEntrance({ delay, rise = 0, tilt = 0 }: Entrance) {
  const isStill = useReducedMotion();
  const opacity = useSharedValue(isStill ? 1 : 0);
  const y = useSharedValue(isStill ? 0 : rise);
  const rotateX = useSharedValue(isStill ? 0 : tilt);
  useEffect(() => {
    opacity.set(withDelay(delay, withTiming(1, MOVE)));
    y.set(withDelay(delay, withTiming(0, MOVE)));
    rotateX.set(withDelay(delay, withTiming(0, MOVE)));
  }, [delay, opacity, y, rotateX]);
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ perspective: 800 }, { translateY: y.get() }, { rotateX: `${rotateX.get()}deg` }],
  }));
}
