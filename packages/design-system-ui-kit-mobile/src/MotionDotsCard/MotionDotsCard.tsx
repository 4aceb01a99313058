/*
 * Draws a card whose children lie over a field of dots and a soft shade, all of which react to the
 * phone's tilt. Readings reach `onReading`, are smoothed into two shared values and merged into
 * `tilt`, which then drives the card's rotation, the dots' opacity and the shade's place. The dots
 * themselves are worked out on render from the measured size, so a reading changes only transforms
 * and opacity.
 */
import {
  Foundation,
  readColor,
  type SpacingProps,
  useSpacingStyle,
  useTheme,
} from '@frontend/design-system-core';
import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { Defs, Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { linePath } from '../SvgChart/chartPaths';
import { linearCurve, roundPlace } from '../SvgChart/curves';
import { useChartSize } from '../SvgChart/useChartSize';
import { DOT_DEFAULTS, type DotBand, type DotsConfiguration, dotBands } from './dotBands';
import { GravityListener } from './GravityListener';
import { cardTransform, dotOpacity, smoothTilt, type Tilt } from './tilt';

export interface MotionDotsCardProps extends SpacingProps {
  dots?: Partial<DotsConfiguration>;
  /** The brand's unless given. */
  dotColor?: string;
  /** The card does not move, and its dots are dim. */
  isStatic?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

/**
 * Stands in for the tilt when the card does not move: no rotation, a centred shade, and the
 * ambient opacity unless the static fallback applies.
 */
const LEVEL: Tilt = { smoothedX: 0, smoothedY: 0 };
/** The shade covers the card wherever its bright middle goes: a card's size to each side. */
const SHADE_SCALE = 3;

/**
 * Hands each dot over as a line of one point, so that no stroke joins neighbours. The visible disc
 * comes from the round cap of the `Path`, with `strokeWidth` as its diameter.
 */
const dotsPath = ({ points }: DotBand) =>
  linePath(
    points.map(({ x, y }) => [{ x: roundPlace(x), y: roundPlace(y) }]),
    linearCurve,
  );

/** A card on a field of dots, which leans and lights up as the phone is tilted. */
export function MotionDotsCard(props: MotionDotsCardProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { dots: givenDots, dotColor, isStatic = false, style, children, testID } = restProps;
  const theme = useTheme();
  const color = dotColor ?? readColor('TYPE&ICONS', theme, 'brand');
  const backgroundColor = readColor('container', theme, 'DEFAULT');
  // Unique to each card, so that several cards do not fill from one another's gradient.
  const shadeId = useId();
  const { size, onLayout } = useChartSize();
  // Keys left out fall back to the defaults, but a key passed as `undefined` overrides its
  // default.
  const dots = { ...DOT_DEFAULTS, ...givenDots };
  const bands = dotBands(size, dots);
  // The hook must stay on the left of `&&`: behind `!isStatic` it would be skipped on some
  // renders, which breaks the rules of hooks.
  const isMoving = !useReducedMotion() && !isStatic;

  // Tells "no reading yet" apart from a phone that really lies level, as both leave the tilt at 0.
  const hasReading = useSharedValue(false);
  const prevX = useSharedValue(0);
  const prevY = useSharedValue(0);
  // Each reading covers 12% of the way still to go: from 0, two readings of 9.81 give 0.12 and
  // then 0.2256.
  const onReading = (x: number, y: number) => {
    'worklet';
    hasReading.set(true);
    prevX.set(smoothTilt(prevX.get(), x));
    prevY.set(smoothTilt(prevY.get(), y));
  };
  const tilt = useDerivedValue(
    (): Tilt => (isMoving ? { smoothedX: prevX.get(), smoothedY: prevY.get() } : LEVEL),
  );

  const cardStyle = useAnimatedStyle(() => ({ transform: cardTransform(tilt.get()) }));
  // With reduced motion no listener is mounted, so `hasReading` stays false and the default dots
  // rest at 0.7 * 0.7 = 0.49. With `isStatic` they rest at the ambient 0.24.
  const dotsStyle = useAnimatedStyle(() => {
    const shouldUseStaticFallback = !isStatic && !hasReading.get();
    return { opacity: dotOpacity(tilt.get(), dots, shouldUseStaticFallback) };
  });
  // The shift comes before the scale, so it is not tripled. At a tilt of 1 the shade moves by one
  // card width, which brings its edge from 1.5 to 0.5 widths off the centre, just the card's own
  // edge.
  const shadeStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: tilt.get().smoothedX * size.width },
      { translateY: -tilt.get().smoothedY * size.height },
      { scale: SHADE_SCALE },
    ],
  }));

  // `cardStyle` comes last, so its transform wins over one given in `style`. The backdrop does the
  // clipping, which keeps the enlarged shade inside the corners without cutting off children.
  return (
    <Animated.View
      onLayout={onLayout}
      style={[styles.card, { backgroundColor }, spacingStyle, style, cardStyle]}
      testID={testID}
    >
      {isMoving && <GravityListener onReading={onReading} />}
      <View aria-hidden style={styles.backdrop}>
        <Animated.View style={[StyleSheet.absoluteFill, dotsStyle]}>
          <Svg {...size}>
            {bands.map((band, index) => (
              <Path
                // biome-ignore lint/suspicious/noArrayIndexKey: a band is its place from the centre
                key={index}
                d={dotsPath(band)}
                stroke={color}
                strokeLinecap="round"
                strokeWidth={band.strokeWidth}
              />
            ))}
          </Svg>
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, shadeStyle]}>
          <Svg {...size}>
            <Defs>
              <RadialGradient id={shadeId} cx="50%" cy="50%" r="28%">
                <Stop offset="0" stopColor={backgroundColor} stopOpacity={0} />
                <Stop offset="1" stopColor={backgroundColor} stopOpacity={0.72} />
              </RadialGradient>
            </Defs>
            <Rect {...size} fill={`url(#${shadeId})`} />
          </Svg>
        </Animated.View>
      </View>
      {children}
    </Animated.View>
  );
}

/**
 * Shared by the card and its backdrop, whose corners must match. A radius passed through `style`
 * reaches the card alone.
 */
const borderRadius = Foundation.borderRadius[6];

const styles = StyleSheet.create({
  card: { borderRadius, borderCurve: 'continuous', padding: Foundation.spacing[6] },
  backdrop: {
    position: 'absolute',
    inset: 0,
    borderRadius,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
