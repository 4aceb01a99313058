/*
 * Holds the motion of the swiper and the rocket in shared values, and turns them into the styles
 * that the components wear. A pull writes `swiperPosition`, from which `dragProgress` follows, and
 * that moves the handle, the trail and the rocket together. A release at the bottom or a finished
 * press calls `launch`, which from then on drives the rocket by its own values. Until then the
 * rocket hovers, except while it is pulled.
 */
import { triggerHaptic } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  FADE_OUT_DURATION,
  FINAL_SCALE,
  HANDLE_TOP,
  LAUNCH_DURATION,
  MAX_DRAG_DISTANCE,
  OFF_SCREEN_Y,
  SLIGHT_RIGHT_X,
} from './sizes';
import { getHoverOffset, getTrailHeight, getTravel } from './swiperMotion';

/**
 * Damping of 25 is above the critical 2 × √(100 × 1) = 20, so the handle comes to rest without
 * swinging past it.
 */
const SPRING_BACK = { damping: 25, mass: 1, stiffness: 100 };
/**
 * For one way, so a full swing up and down takes 3 seconds.
 */
const HOVERING = { duration: 1500, easing: Easing.inOut(Easing.sin) };
const LIFTING = Easing.in(Easing.cubic);
const CROSS_FADE = { duration: 300 };

const triggerHapticFeedback = () => triggerHaptic(['impactHeavy', 'gestureEnd']);

interface SwiperOptions {
  /** Nothing moves until it is known that there is a spin. */
  spinHistoryLoading: boolean;
  /** Called once. */
  onRocketAnimationStarted: () => void;
}

/** Pulled to the bottom and let go, the handle launches the rocket; from anywhere else it springs back. */
export function useSwiperAnimation({
  spinHistoryLoading,
  onRocketAnimationStarted,
}: SwiperOptions) {
  const startY = useSharedValue(HANDLE_TOP);
  const swiperPosition = useSharedValue(0);
  // From 0 at rest to 1 at the bottom: 70 points down give 0.5.
  const dragProgress = useDerivedValue(() => swiperPosition.get() / MAX_DRAG_DISTANCE);
  const isDragged = useSharedValue(false);
  // True while the handle is at the bottom, and from the moment of a press. It also turns the
  // arrow into the check mark.
  const shouldRocketLaunch = useSharedValue(false);
  const hasTriggeredHaptic = useSharedValue(false);
  // Nothing in this hook sets it back, so one mount gives one launch.
  const isRocketLaunched = useSharedValue(false);
  const swiperOpacity = useSharedValue(1);
  const isHovering = useSharedValue(false);
  // Begins in the middle, where the hover offset is 4 - 8 × 0.5 = 0.
  const sinProgress = useSharedValue(0.5);
  const rocketX = useSharedValue(0);
  const rocketY = useSharedValue(0);
  const rocketRotate = useSharedValue(0);
  const rocketScale = useSharedValue(1);
  const rocketOpacity = useSharedValue(1);

  function startHoveringEffect() {
    isHovering.set(true);
    // A repetition turns back to where it began, which after a pull may be anywhere.
    const hovering = withRepeat(withTiming(1, HOVERING), -1, true);
    sinProgress.set(withSequence(withTiming(0, HOVERING), hovering));
  }
  function stopHoveringEffect() {
    isHovering.set(false);
    cancelAnimation(sinProgress);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: it hovers from the start on
  useEffect(() => {
    startHoveringEffect();
    return () => cancelAnimation(sinProgress);
  }, []);

  const launch = () => {
    'worklet';
    // Makes a second call do nothing, which keeps the promise that `onRocketAnimationStarted` is
    // called once.
    if (isRocketLaunched.get()) return;
    isRocketLaunched.set(true);
    // This runs on the UI thread, while the callback belongs to the React Native one.
    scheduleOnRN(onRocketAnimationStarted);
    swiperOpacity.set(withTiming(0, { duration: FADE_OUT_DURATION }));
    sinProgress.set(withTiming(0, { duration: 1500, easing: Easing.inOut(Easing.sin) }));

    const flight = { duration: LAUNCH_DURATION, easing: LIFTING };
    // Takes over where the pull left the rocket, since the style reads `rocketY` from now on.
    // After a full pull that is 50 points down; without this line the rocket would jump up to 0
    // first. The scale below starts at 0.95 for the same reason.
    rocketY.set(dragProgress.get() * 50);
    rocketY.set(withTiming(OFF_SCREEN_Y, flight));
    rocketX.set(withTiming(SLIGHT_RIGHT_X, flight));
    // The tilt is done after 400 ms, the shrinking after about 923, and the fade fills the last
    // 200 of the 1200.
    rocketRotate.set(withTiming(15, { ...flight, duration: LAUNCH_DURATION / 3 }));
    rocketScale.set(1 - dragProgress.get() * 0.05);
    rocketScale.set(withTiming(FINAL_SCALE, { ...flight, duration: LAUNCH_DURATION / 1.3 }));
    rocketOpacity.set(withDelay(LAUNCH_DURATION - 200, withTiming(0, { duration: 200 })));
  };

  const gesture = Gesture.Pan()
    .enabled(!spinHistoryLoading)
    .onUpdate(({ y }) => {
      if (isRocketLaunched.get()) return;
      isDragged.set(true);
      // With the handle at rest at 5 and half its height 26, a touch at 31 gives 0, one at 101
      // gives 70, and from 171 on it is 140.
      const travel = getTravel(y, startY.get());
      // An exact comparison works because `getTravel` cuts off at this very number.
      const isAtBottom = travel === MAX_DRAG_DISTANCE;
      // Once per arrival: the flag stays set at the bottom and clears when the finger moves up
      // again.
      if (isAtBottom && !hasTriggeredHaptic.get()) scheduleOnRN(triggerHapticFeedback);
      hasTriggeredHaptic.set(isAtBottom);
      shouldRocketLaunch.set(isAtBottom);
      swiperPosition.set(travel);
      if (isHovering.get()) scheduleOnRN(stopHoveringEffect);
    })
    .onFinalize((_event, isLifted) => {
      // In a browser, a press of the Enter key ends a gesture too.
      if (isRocketLaunched.get() || !isDragged.get()) return;
      isDragged.set(false);
      // `isLifted` is false when the gesture was cancelled, so the handle then springs back even
      // from the bottom.
      if (isLifted && shouldRocketLaunch.get()) {
        launch();
        return;
      }
      // Both flags go back with the handle, so the next pull can buzz and launch afresh.
      shouldRocketLaunch.set(false);
      hasTriggeredHaptic.set(false);
      swiperPosition.set(withSpring(0, SPRING_BACK));
      scheduleOnRN(startHoveringEffect);
    });

  /** The same without a gesture: the handle goes down by itself. */
  function launchByPress() {
    // The flag stays true once a press has begun, which makes further presses do nothing.
    if (spinHistoryLoading || shouldRocketLaunch.get()) return;
    shouldRocketLaunch.set(true);
    swiperPosition.set(
      withTiming(MAX_DRAG_DISTANCE, { duration: 350 }, (hasArrived) => {
        // A finger may have taken the handle over.
        if (hasArrived) launch();
      }),
    );
  }

  // Takes 300 ms between 0 and 1. Meanwhile the arrow fades out and shrinks to half its size, and
  // the check mark does the reverse.
  const readiness = useDerivedValue(() => withTiming(shouldRocketLaunch.get() ? 1 : 0, CROSS_FADE));
  return {
    gesture,
    launchByPress,
    swiperOpacityStyle: useAnimatedStyle(() => ({ opacity: swiperOpacity.get() })),
    swiperAnimatedStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: swiperPosition.get() }],
    })),
    swiperGradientRect: useAnimatedStyle(() => ({ height: getTrailHeight(dragProgress.get()) })),
    pullDownAnimatedStyle: useAnimatedStyle(() => ({
      opacity: 1 - readiness.get(),
      transform: [{ scale: 1 - readiness.get() / 2 }],
    })),
    releaseAnimatedStyle: useAnimatedStyle(() => ({
      opacity: readiness.get(),
      transform: [{ scale: 0.5 + readiness.get() / 2 }],
    })),
    rocketAnimatedStyle: useAnimatedStyle(() => {
      const pull = dragProgress.get();
      // Before the launch the rocket follows the pull, and afterwards its own values. The hover is
      // added in both cases, so it doesn't break off at the launch.
      const isAway = isRocketLaunched.get();
      const hover = getHoverOffset(sinProgress.get());
      return {
        opacity: rocketOpacity.get(),
        transform: [
          { translateX: rocketX.get() },
          { translateY: (isAway ? rocketY.get() : pull * 50) + hover },
          { rotate: `${rocketRotate.get()}deg` },
          { scale: isAway ? rocketScale.get() : 1 - pull * 0.05 },
        ],
      };
    }),
  };
}

/**
 * Derived from the hook, so the props of the swiper's parts follow any change to what it returns.
 */
export type SwiperAnimation = ReturnType<typeof useSwiperAnimation>;
