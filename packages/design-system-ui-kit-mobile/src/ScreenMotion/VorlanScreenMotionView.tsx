import { type ReactNode, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { ScreenScrollableContext } from '../Screen/screenContexts';

type Range = readonly [from: number, to: number];

export interface ScreenMotionKeyframes {
  /** The scroll offsets, in points, between which the view changes. */
  inputRange: Range;
  opacity: Range;
  translateY?: Range;
}

export interface VorlanScreenMotionViewProps {
  keyframes: ScreenMotionKeyframes;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

const RESTING: Range = [0, 0];

/**
 * Fades and moves its children with the scroll position of the screen around it.
 * On a screen that does not scroll they stay as they are at its upper end.
 */
export function VorlanScreenMotionView({
  keyframes: { inputRange, opacity, translateY = RESTING },
  style,
  ...viewProps
}: VorlanScreenMotionViewProps) {
  const scrollOffset = use(ScreenScrollableContext)?.scrollOffset;
  const moving = useAnimatedStyle(() => {
    const offset = scrollOffset ? scrollOffset.get() : 0;
    const at = (range: Range) => interpolate(offset, inputRange, range, 'clamp');
    return { opacity: at(opacity), transform: [{ translateY: at(translateY) }] };
  });
  return <Animated.View {...viewProps} style={[style, moving]} />;
}
