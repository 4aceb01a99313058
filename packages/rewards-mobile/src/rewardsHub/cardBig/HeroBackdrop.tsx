import { Foundation, isConsumer } from '@frontend/design-system-core';
import { GradientView } from '@frontend/design-system-ui-kit-mobile';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { Defs, Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';

/** Of a featured card, in layout points. */
export const HERO_HEIGHT = 360;

const { purple, blue } = Foundation.color;

const NIGHT = '#12102B';

/** Deep colours: light texts stand on them in either theme. */
const ACCENTS = {
  brand: [purple[500], purple[900]],
  positive: ['#12A07F', '#0D3550'],
  info: [blue[600], '#1B2A6B'],
  gold: ['#E39A2D', '#57295C'],
} as const;

export type HeroAccent = keyof typeof ACCENTS;

/** In shares of the card, with the size in points. */
const STARS = [
  { x: 0.12, y: 0.3, size: 10, delay: 0 },
  { x: 0.26, y: 0.12, size: 6, delay: 900 },
  { x: 0.74, y: 0.1, size: 8, delay: 500 },
  { x: 0.88, y: 0.26, size: 12, delay: 1400 },
  { x: 0.82, y: 0.46, size: 6, delay: 300 },
  { x: 0.16, y: 0.5, size: 7, delay: 1800 },
];

const STAR = 'M12 0q1.6 10.4 12 12q-10.4 1.6-12 12q-1.6-10.4-12-12q10.4-1.6 12-12z';

const twinkling: CSSStyle = {
  animationName: { from: { opacity: 0.15 }, to: { opacity: 0.9 } },
  animationDirection: 'alternate',
  animationDuration: 1600,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

function Stars() {
  const isStill = useReducedMotion();
  return STARS.map(({ x, y, size, delay }) => (
    <Animated.View
      key={x}
      style={[
        { position: 'absolute', left: `${100 * x}%`, top: `${100 * y}%`, opacity: 0.5 },
        !isStill && [twinkling, { animationDelay: delay }],
      ]}
    >
      <Svg height={size} viewBox="0 0 24 24" width={size}>
        <Path d={STAR} fill="#FFFFFF" />
      </Svg>
    </Animated.View>
  ));
}

interface HeroBackdropProps {
  accent?: HeroAccent;
  /** On a low card they would stand among the texts. */
  hasStars?: boolean;
}

/** A starry sky in the colour of what is offered. The Pro app keeps its own plain surface. */
export function HeroBackdrop({ accent = 'brand', hasStars = true }: HeroBackdropProps) {
  // A browser looks for the first gradient of a name, and finds none in a screen that is hidden.
  const id = useId();
  if (!isConsumer) return null;
  const [glow, deep] = ACCENTS[accent];
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <GradientView
        colors={[deep, NIGHT]}
        end={{ x: 0.8, y: 1 }}
        start={{ x: 0.2, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
        <Defs>
          <RadialGradient cx="50%" cy="30%" id={id} r="60%">
            <Stop offset={0} stopColor={glow} stopOpacity={0.9} />
            <Stop offset={0.55} stopColor={glow} stopOpacity={0.25} />
            <Stop offset={1} stopColor={glow} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect fill={`url(#${id})`} height="100%" width="100%" />
      </Svg>
      {hasStars && <Stars />}
    </View>
  );
}
