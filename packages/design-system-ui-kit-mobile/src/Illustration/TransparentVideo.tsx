import Animated, { type CSSStyle, FadeIn, useReducedMotion } from 'react-native-reanimated';
import { Illustration, type IllustrationProps } from './Illustration';

const breathing: CSSStyle = {
  animationName: { from: { transform: [{ scale: 0.9 }] }, to: { transform: [{ scale: 1 }] } },
  animationDirection: 'alternate',
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

export interface TransparentVideoProps extends IllustrationProps {
  /** False: it plays once, as it arrives. */
  loop?: boolean;
}

/** A moving picture without a background. It is drawn, not filmed, so that it follows the theme. */
export function TransparentVideo({ loop = true, ...picture }: TransparentVideoProps) {
  const isBreathing = !useReducedMotion() && loop;
  return (
    <Animated.View entering={loop ? undefined : FadeIn} style={isBreathing ? breathing : undefined}>
      <Illustration {...picture} />
    </Animated.View>
  );
}
