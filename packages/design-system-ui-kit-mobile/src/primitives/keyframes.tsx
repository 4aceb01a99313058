import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';

/** A view for styles made by `keyframes`. */
export const KeyframesView = Animated.View;

/**
 * The style of an animation that runs by itself, with durations in milliseconds. A browser needs no
 * library for it, and the app's start brings none: use this for whatever is part of that.
 */
export const keyframes = (animation: CSSStyle<ViewStyle>) => animation as StyleProp<ViewStyle>;
