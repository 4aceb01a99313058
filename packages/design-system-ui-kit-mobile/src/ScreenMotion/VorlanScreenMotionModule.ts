import { Extrapolation, interpolate } from 'react-native-reanimated';

type Range = readonly [from: number, to: number];

export interface ScreenMotionKeyframes {
  /** The scroll offsets, in points, between which the view changes. */
  inputRange: Range;
  opacity: Range;
  translateY?: Range;
}

const RESTING: Range = [0, 0];

/** What a screen's scroll offset makes of a view. */
export const VorlanScreenMotionModule = {
  motionAt: ({ inputRange, opacity, translateY }: ScreenMotionKeyframes, scrollOffset: number) => {
    'worklet';
    const at = (range: Range) => interpolate(scrollOffset, inputRange, range, Extrapolation.CLAMP);
    return { opacity: at(opacity), transform: [{ translateY: at(translateY ?? RESTING) }] };
  },
};
