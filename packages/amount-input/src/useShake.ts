/*
 * Swings a view sideways in ever smaller moves and brings it back to rest. `runFailAnimation`
 * drives a shared offset that `style` reads, so the caller has to put that style on an animated
 * view.
 */
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/**
 * The swings take 370 ms and the return 50, so a whole shake lasts 420 ms.
 */
const MOVES = [
  { to: 20, duration: 90 },
  { to: -18, duration: 82 },
  { to: 15, duration: 74 },
  { to: -12, duration: 66 },
  { to: 8, duration: 58 },
];
const RETURN_MS = 50;

/** Says "no" with a shake of the head. One that is under way is not started again. */
export function useShake() {
  const offset = useSharedValue(0);
  const isShaking = useSharedValue(false);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  function runFailAnimation() {
    if (isShaking.get()) return;
    // Set before the moves begin and cleared by the callback of the last one, which runs on the UI
    // thread and so must be a worklet.
    isShaking.set(true);
    const easing = Easing.linear;
    offset.set(
      withSequence(
        ...MOVES.map(({ to, duration }) => withTiming(to, { duration, easing })),
        withTiming(0, { duration: RETURN_MS, easing }, () => {
          'worklet';
          isShaking.set(false);
        }),
      ),
    );
  }
  return { style, runFailAnimation };
}
