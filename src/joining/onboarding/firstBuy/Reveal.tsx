/*
 * Wraps its children in a view that fades and grows in when `visible` turns true and collapses
 * without animation when it turns false. An effect sets two shared values and the animated style
 * reads them, so the motion needs no re-render.
 */
import { type ReactNode, useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const DELAY_MS = 200;
const FADE_MS = 400;
const GROW_MS = 200;
/**
 * A limit, not a measured height: content taller than this is cut off by the hidden overflow.
 */
const MAX_HEIGHT = 250;
const CLIPPED = { overflow: 'hidden' } as const;

/**
 * Counting the shared delay, growth ends after 200 + 200 = 400 ms and the fade after 200 + 400 =
 * 600 ms.
 */
const easeTo = (value: number, duration: number) =>
  withDelay(DELAY_MS, withTiming(value, { duration, easing: Easing.inOut(Easing.ease) }));

/** Unfolds gently, and is gone at once. */
export function Reveal({ visible, children }: { visible: boolean; children: ReactNode }) {
  const opacity = useSharedValue(0);
  const maxHeight = useSharedValue(0);
  useEffect(() => {
    opacity.set(visible ? easeTo(1, FADE_MS) : 0);
    maxHeight.set(visible ? easeTo(MAX_HEIGHT, GROW_MS) : 0);
  }, [visible, opacity, maxHeight]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get(), maxHeight: maxHeight.get() }));
  return <Animated.View style={[CLIPPED, style]}>{children}</Animated.View>;
}
