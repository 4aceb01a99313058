/*
 * Turns an animation written for Reanimated into a style that the browser runs by itself; only a
 * type comes from that library.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';

export const KeyframesView = View;

/**
 * A bare number gets its unit, 200 becoming "200ms"; anything else passes unchanged.
 */
const inMilliseconds = (duration: unknown) =>
  typeof duration === 'number' ? `${duration}ms` : duration;

export function keyframes({
  animationName: animationKeyframes,
  animationDuration,
  transitionDuration,
  ...animation
}: CSSStyle<ViewStyle>) {
  const style = {
    ...animation,
    animationKeyframes,
    animationDuration: inMilliseconds(animationDuration),
    transitionDuration: inMilliseconds(transitionDuration),
  };
  return StyleSheet.create({ style: style as ViewStyle }).style as StyleProp<ViewStyle>;
}
