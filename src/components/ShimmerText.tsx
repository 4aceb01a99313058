/*
 * Draws a line of text twice over: once plainly, and again in three narrow coloured slices that
 * together form the highlight. One shared value, the highlight's left edge, drives all the slices,
 * so they move as a single band. An effect restarts the sweep whenever its ends, its duration or
 * the reduced motion setting change.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { useEffect } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface ShimmerColors {
  text: string;
  /** Of the highlight, in the direction in which it moves. */
  shimmer: { start: string; middle: string; end: string };
}

export interface ShimmerTextProps {
  children: string;
  style: TextStyle;
  colors: { light: ShimmerColors; dark: ShimmerColors };
  /** Of the box that the highlight crosses. */
  width: number;
  height: number;
  /** Of one sweep, in seconds. */
  duration?: number;
  direction?: 'ltr' | 'rtl';
  highlightWidth?: number;
}

interface SliceProps extends Pick<ShimmerTextProps, 'children' | 'style' | 'width' | 'height'> {
  place: SharedValue<number>;
  offset: number;
  sliceWidth: number;
  color: string;
}

/** A narrow window that moves over the text, while the coloured letters behind it stand still. */
function Slice({ place, offset, sliceWidth, color, style, width, height, children }: SliceProps) {
  const window = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() + offset }] }));
  // Undoes the window's shift, so that the coloured letters lie exactly over the plain ones. With
  // place at 50 and an offset of 6, the window sits at 56 and the letters at -56 within it.
  const letters = useAnimatedStyle(() => ({ transform: [{ translateX: -place.get() - offset }] }));
  return (
    <Animated.View style={[styles.slice, { width: sliceWidth, height }, window]}>
      <Animated.View style={[{ width }, letters]}>
        <Text numberOfLines={1} style={[style, { color }]}>
          {children}
        </Text>
      </Animated.View>
    </Animated.View>
  );
}

/** A line of text with a highlight that sweeps across it. */
export function ShimmerText({
  children,
  style,
  colors,
  width,
  height,
  duration = 2,
  direction = 'ltr',
  highlightWidth = 24,
}: ShimmerTextProps) {
  const { text, shimmer } = colors[useIsDarkTheme() ? 'dark' : 'light'];
  const isStill = useReducedMotion();
  // Both ends lie just outside the box, which clips them. At a width of 200 and a highlight of 24,
  // the left edge runs from -24 to 200, or back for 'rtl'.
  const [from, to] = direction === 'ltr' ? [-highlightWidth, width] : [width, -highlightWidth];
  const place = useSharedValue(from);

  useEffect(() => {
    // Without motion the highlight rests here, out of sight, and only the plain text shows.
    place.set(from);
    if (isStill) return;
    place.set(
      withRepeat(withTiming(to, { duration: duration * 1000, easing: Easing.linear }), -1, false),
    );
    // The repeat has no end of its own, so it must be stopped on unmount and before a new sweep.
    return () => cancelAnimation(place);
  }, [place, from, to, duration, isStill]);

  // The slices take a quarter, a half and a quarter: for 24, widths of 6, 12 and 6 at offsets 0, 6
  // and 18.
  const edge = highlightWidth / 4;
  const slices = [
    { color: shimmer.start, offset: 0, sliceWidth: edge },
    { color: shimmer.middle, offset: edge, sliceWidth: 2 * edge },
    { color: shimmer.end, offset: 3 * edge, sliceWidth: edge },
  ];
  return (
    <View style={[styles.box, { width, height }]}>
      <Text numberOfLines={1} style={[style, { color: text }]}>
        {children}
      </Text>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {slices.map((slice) => (
          <Slice key={slice.offset} {...{ place, style, width, height }} {...slice}>
            {children}
          </Slice>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  slice: { position: 'absolute', left: 0, top: 0, overflow: 'hidden' },
});
