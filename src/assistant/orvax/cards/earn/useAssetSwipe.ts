/*
 * Holds the index of the visible page and two shared values, offset and opacity, that move the
 * card on the UI thread. A swipe and a call of `go` take the same path: the card slides out, the
 * index changes on the React side, and the card slides in from the other edge.
 */
import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SWIPE_DRAG_RATIO = 0.6;
/**
 * Compared with the finger's own travel, not with the damped offset: at 56 the card itself has
 * moved only 33.6.
 */
const SWIPE_THRESHOLD_PX = 56;
const SPRING = { damping: 18, stiffness: 180 };
const SLIDE = 48;
const TIMING = { duration: 200 };

/** Turns the pages of a card by a swipe or by `go`. The page changes while the card is unseen. */
export function useAssetSwipe(count: number) {
  const [activeIndex, setActiveIndex] = useState(0);
  const offset = useSharedValue(0);
  const opacity = useSharedValue(1);

  /** Shown again as well, since this may cut off a turn whose card is already fading. */
  const stay = () => {
    'worklet';
    opacity.set(withTiming(1, TIMING));
    offset.set(withSpring(0, SPRING));
  };

  const go = (step: 1 | -1) => {
    'worklet';
    const next = activeIndex + step;
    // The pages do not wrap round. A turn past either end only brings the card back to its place.
    if (next < 0 || next >= count) {
      stay();
      return;
    }
    opacity.set(withTiming(0, TIMING));
    offset.set(
      withTiming(-step * SLIDE, TIMING, (isFinished) => {
        // A new animation on the offset, such as that of a drag, cuts this one off and calls back
        // with false, and then the page stays as it was. When finished, a step of 1 has gone from
        // 0 to -48, jumps unseen to 48 and slides back to 0.
        if (!isFinished) return;
        scheduleOnRN(setActiveIndex, next);
        offset.set(step * SLIDE);
        offset.set(withTiming(0, TIMING));
        opacity.set(withTiming(1, TIMING));
      }),
    );
  };

  // Sideways travel of 8 starts the pan, while 16 up or down first makes it fail and leaves the
  // touch to a vertical scroll.
  const gesture = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetX([-8, 8])
    .failOffsetY([-16, 16])
    .onStart(() => {
      opacity.set(withTiming(1, TIMING));
    })
    .onUpdate(({ translationX }) => {
      offset.set(translationX * SWIPE_DRAG_RATIO);
    })
    .onEnd(({ translationX }) => {
      if (translationX <= -SWIPE_THRESHOLD_PX) go(1);
      else if (translationX >= SWIPE_THRESHOLD_PX) go(-1);
      else stay();
    });
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: offset.get() }],
  }));
  return { activeIndex, gesture, go, style };
}
