/*
 * Moves the card through shared values and keeps one piece of React state, the style now shown.
 * Idle sway, finger and style turn each have a value of their own; their sum is the turn about the
 * vertical axis, from which the faces and the sheen follow. A newly selected style waits in a ref
 * until its turn reaches 180 degrees, when a reaction has React swap it. Under reduced motion
 * there is no sway, turn or shimmer and the style changes at once, but a finger still turns the
 * card.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { CardStyle } from '../cardStyles';
import { startIdleTilt, stopIdleTilt } from './idleTilt';
import { dragToRotation, hasTurnedOver, sheenAt, showsFront } from './motion';

const FLIP_SPRING = { damping: 14, stiffness: 110 };
const PERSPECTIVE = 900;
const MOUNT_OFFSET_Y = 36;
const MOUNT_MS = 500;
const FLIP_MS = 900;
const SHIMMER_MS = 1100;

interface CardMotionOptions {
  selectedStyle: CardStyle;
  isActivating: boolean;
}

/** Everything that moves about the card, and the style that it shows at the moment. */
export function useCardMotion({ selectedStyle, isActivating }: CardMotionOptions) {
  const [shownStyle, setShownStyle] = useState(selectedStyle);
  const pendingStyle = useRef(selectedStyle);
  const isStill = useReducedMotion();

  const idleTiltX = useSharedValue(0);
  const idleTiltY = useSharedValue(0);
  const panRotateY = useSharedValue(0);
  const styleFlipY = useSharedValue(0);
  const mountProgress = useSharedValue(0);
  const shimmerProgress = useSharedValue(0);
  const shimmerOpacity = useSharedValue(0);
  const totalRotateY = useDerivedValue(() => idleTiltY.get() + panRotateY.get() + styleFlipY.get());

  useEffect(() => {
    // Needed under reduced motion too, with no duration: the progress is also the opacity, and at
    // 0 the card would stay invisible.
    mountProgress.set(withTiming(1, { duration: isStill ? 0 : MOUNT_MS }));
    if (isStill) return;
    startIdleTilt(idleTiltX, idleTiltY);
    return () => stopIdleTilt(idleTiltX, idleTiltY);
  }, [isStill, mountProgress, idleTiltX, idleTiltY]);

  const applyPendingStyle = () => setShownStyle(pendingStyle.current);

  const turnToStyle = useEffectEvent((style: CardStyle) => {
    pendingStyle.current = style;
    if (style === shownStyle && styleFlipY.get() === 0) return;
    if (isStill) return applyPendingStyle();
    // A turn at 200 goes on from -160 and passes 180 once more, so the newest style gets its swap.
    // One at 100 simply runs on to 360.
    const angle = styleFlipY.get();
    // A turn that is past the card's back begins anew from where it looks the same.
    if (angle >= 180) styleFlipY.set(angle - 360);
    styleFlipY.set(
      withTiming(360, { duration: FLIP_MS, easing: Easing.inOut(Easing.cubic) }, (isOver) => {
        // Skipped when a newer turn cuts this one off, since that turn starts from the angle
        // reached.
        if (isOver) styleFlipY.set(0);
      }),
    );
  });
  useEffect(() => turnToStyle(selectedStyle), [selectedStyle]);

  useAnimatedReaction(
    () => styleFlipY.get(),
    (angle, previous) => {
      if (hasTurnedOver(angle, previous)) scheduleOnRN(applyPendingStyle);
    },
  );

  useEffect(() => {
    if (!isActivating || isStill) return;
    // A repeat goes back to the value it started from, so a sweep left at 0.6 would otherwise run
    // only from 0.6 to 1 each time.
    shimmerProgress.set(0);
    shimmerProgress.set(withRepeat(withTiming(1, { duration: SHIMMER_MS }), -1));
    shimmerOpacity.set(withTiming(1));
    return () => {
      cancelAnimation(shimmerProgress);
      shimmerOpacity.set(withTiming(0));
    };
  }, [isActivating, isStill, shimmerProgress, shimmerOpacity]);

  const gesture = Gesture.Pan()
    .activeOffsetX([-8, 8])
    .failOffsetY([-16, 16])
    .onStart(() => stopIdleTilt(idleTiltX, idleTiltY))
    .onUpdate(({ translationX }) => panRotateY.set(dragToRotation(translationX)))
    .onEnd(() =>
      panRotateY.set(
        withSpring(0, FLIP_SPRING, (isOver) => {
          // A new drag cuts the spring off, and then the sway must not start under the finger.
          if (isOver && !isStill) startIdleTilt(idleTiltX, idleTiltY);
        }),
      ),
    );

  const frameStyle = useAnimatedStyle(() => ({
    opacity: mountProgress.get(),
    transform: [{ translateY: MOUNT_OFFSET_Y * (1 - mountProgress.get()) }],
  }));
  const frontStyle = useAnimatedStyle(() => ({
    opacity: showsFront(totalRotateY.get()) ? 1 : 0,
    transform: [
      { perspective: PERSPECTIVE },
      { rotateX: `${idleTiltX.get()}deg` },
      { rotateY: `${totalRotateY.get()}deg` },
    ],
  }));
  const backStyle = useAnimatedStyle(() => ({
    opacity: showsFront(totalRotateY.get()) ? 0 : 1,
    transform: [
      { perspective: PERSPECTIVE },
      { rotateX: `${idleTiltX.get()}deg` },
      { rotateY: `${totalRotateY.get() + 180}deg` },
    ],
  }));
  const sheenStyle = useAnimatedStyle(() => {
    const { opacity, offset } = sheenAt(totalRotateY.get());
    return { opacity, transform: [{ translateX: offset }] };
  });
  // The band is 110 wide and moves from -150 to 500, so it starts wholly left of the card and ends
  // beyond the right edge of one up to 500 wide.
  const shimmerStyle = useAnimatedStyle(() => ({
    opacity: shimmerOpacity.get(),
    transform: [{ translateX: -150 + 650 * shimmerProgress.get() }],
  }));

  return { shownStyle, gesture, frameStyle, frontStyle, backStyle, sheenStyle, shimmerStyle };
}
