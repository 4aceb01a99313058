/*
 * Draws the two stars of the animation as SVG: the rounded gradient star of an active favourite,
 * and the plain sharp one that flies in the burst. The first is a fixed drawing, while the second
 * takes its size, colour and motion from its caller.
 */
import { ICON_SIZE } from '@frontend/design-system-core';
import { type ComponentProps, memo } from 'react';
import Animated from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { createStarPath } from './burst';

/**
 * Drawn for the 22 by 20 view box below; the two have to change together, or the star is cropped
 * or off centre.
 */
const ROUNDED_STAR =
  'M10.1 .6a1 1 0 0 1 1.8 0l2.4 5l5.6 .8a1 1 0 0 1 .55 1.7l-4.05 3.9l1 5.5a1 1 0 0 1-1.45 1.05L11 15.95l-4.95 2.6a1 1 0 0 1-1.45-1.05l1-5.5l-4.05-3.9a1 1 0 0 1 .55-1.7l5.6-.8z';

/**
 * Takes no props, so with `memo` a parent's render doesn't draw it again.
 */
export const GradientActiveStar = memo(function GradientActiveStar() {
  return (
    <Svg aria-hidden height={ICON_SIZE.md} viewBox="0 0 22 20" width={ICON_SIZE.md}>
      <Defs>
        <LinearGradient
          gradientUnits="objectBoundingBox"
          id="activeGrad"
          x1="0"
          x2="0"
          y1="0"
          y2="1"
        >
          <Stop offset="0" stopColor="#FFCA66" />
          <Stop offset="1" stopColor="#F1A13F" />
        </LinearGradient>
      </Defs>
      <Path d={ROUNDED_STAR} fill="url(#activeGrad)" />
    </Svg>
  );
});

interface StarParticleProps extends Pick<ComponentProps<typeof Animated.View>, 'style'> {
  size: number;
  /**
   * May be undefined because it is looked up by index in a list.
   */
  color: string | undefined;
}

/**
 * The view box equals the size, so the path's coordinates apply unscaled. The caller's style comes
 * last and wins over the base one.
 */
export const StarParticle = ({ size, color, style }: StarParticleProps) => (
  <Animated.View style={[{ position: 'absolute', width: size, height: size }, style]}>
    <Svg aria-hidden height={size} viewBox={`0 0 ${size} ${size}`} width={size}>
      <Path d={createStarPath(size)} fill={color} />
    </Svg>
  </Animated.View>
);
