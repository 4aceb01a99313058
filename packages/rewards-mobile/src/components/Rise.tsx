/*
 * Fades its children in while they move up by 20 points, or shows them at once where reduced
 * motion is set.
 */
import type { ReactNode } from 'react';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';

const STEP_MS = 70;

/**
 * `both` applies the `from` state during the delay too. Without it, an element of order 3 would be
 * visible for 210 ms, then vanish and rise.
 */
const rising: CSSStyle = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 20 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: 420,
  animationFillMode: 'both',
  animationTimingFunction: 'ease-out',
};

/** Comes up as the screen opens, the later the higher its `order`. */
export function Rise({ order, children }: { order: number; children: ReactNode }) {
  const isStill = useReducedMotion();
  return (
    <Animated.View style={!isStill && [rising, { animationDelay: order * STEP_MS }]}>
      {children}
    </Animated.View>
  );
}
