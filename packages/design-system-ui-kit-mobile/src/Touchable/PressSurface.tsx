import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

export interface PressSurfaceProps extends Omit<PressableProps, 'children' | 'style'> {
  hitSlop?: number;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const transition = {
  transitionProperty: ['opacity', 'transform', 'backgroundColor'],
  transitionDuration: 120,
} as const;

/** A pressable whose changes of style move on the UI thread. */
export function PressSurface({ style, ...props }: PressSurfaceProps) {
  return <AnimatedPressable {...props} style={[transition, style]} />;
}
