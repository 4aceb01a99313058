/*
 * Paints the night sky as a backdrop, with fixed stars and with streaks that fall while the rocket
 * flies. Positions are worked out once when the module loads, so a new render doesn't shuffle
 * them.
 */
import { isConsumer } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';
import { HeroBackdrop } from '../rewardsHub/cardBig';

/** From 0 to 1: looks like chance, and is the same each time. */
const scatter = (seed: number) => Math.abs(Math.sin(seed * 127.1) * 43_758.5) % 1;

/**
 * The seeds run over 1 to 60, 101 to 160 and 201 to 260, so no number serves twice. Places are in
 * percent, which fits any screen, and radii lie between 0.5 and 1.4.
 */
const STARS = Array.from({ length: 60 }, (_, index) => ({
  x: 100 * scatter(index + 1),
  y: 100 * scatter(index + 101),
  size: 0.5 + 0.9 * scatter(index + 201),
}));

/**
 * Heights repeat as 60, 100, 140 and 180. The delays stay below one fall of 700 ms: streak 6 waits
 * 822 - 700 = 122.
 */
const STREAKS = Array.from({ length: 16 }, (_, index) => ({
  left: `${100 * scatter(index + 301)}%` as const,
  height: 60 + (index % 4) * 40,
  delay: (index * 137) % 700,
}));

/**
 * `backwards` applies the first frame during the delay as well; without it a streak would stand
 * visible at the top until its turn.
 */
const rushing: CSSStyle = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: -240 }] },
    '30%': { opacity: 0.5 },
    to: { opacity: 0, transform: [{ translateY: 1000 }] },
  },
  animationDuration: 700,
  animationFillMode: 'backwards',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

export interface SpinGameSkyProps {
  /** Among texts they would look like stray dots. */
  hasStars?: boolean;
  /** The stars rush by. */
  isFlying?: boolean;
}

/** Behind all screens of the game. */
export function SpinGameSky({ hasStars = false, isFlying = false }: SpinGameSkyProps) {
  const isStill = useReducedMotion();
  // Comes after the hook, which has to run on each render.
  if (!isConsumer) return null;
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.sky]}>
      <HeroBackdrop hasStars={hasStars} />
      {hasStars && (
        <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
          {STARS.map(({ x, y, size }) => (
            <Circle cx={`${x}%`} cy={`${y}%`} fill="#FFFFFF" fillOpacity={0.45} key={x} r={size} />
          ))}
        </Svg>
      )}
      {isFlying &&
        !isStill &&
        STREAKS.map(({ left, height, delay }) => (
          <Animated.View
            key={left}
            style={[styles.streak, { left, height }, rushing, { animationDelay: delay }]}
          />
        ))}
    </View>
  );
}

/**
 * The clipping hides the streaks that start above the top edge, and touches pass through the sky
 * to what lies beneath.
 */
const styles = StyleSheet.create({
  sky: { overflow: 'hidden', pointerEvents: 'none' },
  streak: { position: 'absolute', top: 0, width: 2, borderRadius: 1, backgroundColor: '#FFFFFF' },
});
