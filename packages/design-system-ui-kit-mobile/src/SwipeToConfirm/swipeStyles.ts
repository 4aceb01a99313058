/*
 * Turns the swipe's state into styles for the container, text, trail and handle. Two values drive
 * the motion: `progress`, which follows the drag, and a collapse from 0 to 1 that runs once the
 * swipe is complete. Container and handle each derive their own collapse from the same
 * `isComplete` and duration, so they must keep the same timing to close together.
 */
import { isRightToLeft, useTextColor, withOpacity } from '@frontend/design-system-core';
import {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { useButtonStyle } from '../Button/useButtonStyle';
import { DURATION, SIZE } from './constants';

interface SwipeState {
  progress: Readonly<SharedValue<number>>;
  swiperWidth: number;
  isComplete: boolean;
  disabled: boolean;
}

/** Goes to 1 as the completed track closes around its handle. */
const useCollapse = (isComplete: boolean) =>
  useDerivedValue(() => withTiming(isComplete ? 1 : 0, { duration: 2 * DURATION }));

export function useSwipeContainerStyle({
  isComplete,
  swiperWidth,
  disabled,
}: Omit<SwipeState, 'progress'>) {
  const { backgroundColor } = useButtonStyle({ size: 'xl', emphasis: 'low', tone: 'brand' });
  const collapse = useCollapse(isComplete);
  // With a width of 300 the box goes from 300 through 178 at half the collapse to 56. A disabled
  // control is dimmed, but not while complete, so that the spinner stays at full strength.
  return {
    animatedStyle: useAnimatedStyle(() => ({
      width: swiperWidth - collapse.get() * (swiperWidth - SIZE),
    })),
    innerContainer: { backgroundColor, borderRadius: SIZE / 2, height: SIZE },
    opacity: disabled && !isComplete ? 0.4 : 1,
  };
}

/**
 * The text is gone at a progress of 0.8, as 1 - 1.25 * 0.8 = 0; `Math.max` keeps it at 0 beyond
 * that.
 */
export const useSwipeTextStyles = ({ progress }: Pick<SwipeState, 'progress'>) => ({
  animatedStyle: useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - 1.25 * progress.get()) })),
  textType: 'label2' as const,
});

/** A trail as long as the track, which the handle pulls in behind itself. */
export function useGradientStyles({
  progress,
  swiperWidth,
}: Pick<SwipeState, 'progress' | 'swiperWidth'>) {
  const brand = useTextColor({ tone: 'brand' });
  // Translation and gradient don't mirror by themselves here, so both the sign of the shift and
  // the order of the opacities turn in a right-to-left layout. The strong end thus stays next to
  // the handle.
  const towardsEnd = isRightToLeft() ? -1 : 1;
  const opacities = towardsEnd === 1 ? [0, 0.48] : [0.48, 0];
  return {
    animatedStyle: useAnimatedStyle(() => ({
      opacity: Math.min(1, 8 * progress.get()),
      transform: [{ translateX: (progress.get() - 1) * (swiperWidth - SIZE) * towardsEnd }],
    })),
    colors: opacities.map((opacity) => withOpacity(brand, opacity)),
    borderRadius: SIZE / 2,
  };
}

export function useSwipeHandleStyle({
  progress,
  swiperWidth,
  isComplete,
}: Omit<SwipeState, 'disabled'>) {
  const look = useButtonStyle({ size: 'xl', emphasis: 'high', tone: 'brand' });
  const collapse = useCollapse(isComplete);
  // The width left for the handle to cross, signed for the reading direction. As the collapse goes
  // to 1 the shift returns to 0, because the box has by then shrunk to the handle's own size.
  const travel = (swiperWidth - SIZE) * (isRightToLeft() ? -1 : 1);
  return {
    animatedStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: progress.get() * (1 - collapse.get()) * travel }],
    })),
    backgroundColor: look.backgroundColor,
    color: look.contentColor,
  };
}
