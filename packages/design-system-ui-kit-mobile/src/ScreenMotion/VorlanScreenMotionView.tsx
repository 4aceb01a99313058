import { type ReactNode, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ScreenScrollableContext } from '../Screen/screenContexts';
import { type ScreenMotionKeyframes, VorlanScreenMotionModule } from './VorlanScreenMotionModule';

export interface VorlanScreenMotionViewProps {
  keyframes: ScreenMotionKeyframes;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

const { motionAt } = VorlanScreenMotionModule;

/**
 * Fades and moves its children with the scroll position of the screen around it.
 * On a screen that does not scroll they stay as they are at its upper end.
 */
export function VorlanScreenMotionView({
  keyframes,
  style,
  ...viewProps
}: VorlanScreenMotionViewProps) {
  const scrollOffset = use(ScreenScrollableContext)?.scrollOffset;
  const moving = useAnimatedStyle(() => motionAt(keyframes, scrollOffset ? scrollOffset.get() : 0));
  return <Animated.View {...viewProps} style={[style, moving]} />;
}
