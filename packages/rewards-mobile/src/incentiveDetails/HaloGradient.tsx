import { useAppDimensions, useIsDarkTheme } from '@frontend/design-system-core';
import { memo, useEffect, useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Defs, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';

const PURPLE = 'rgb(89, 57, 159)';
/** From the centre outward. */
const OPACITIES = {
  dark: [0.34, 0.17, 0.12, 0.08, 0.04, 0],
  light: [0.25, 0.12, 0.08, 0.04, 0.02, 0],
};
const START_SCALE = 0.8;
/** From the illustration's upper edge to the halo's centre. */
const CENTER_BELOW_TOP = 70;

interface HaloGradientProps {
  /** Where the illustration stands in the screen; nothing is drawn before it is known. */
  illustrationOffsetY?: number;
}

/** A glow behind the illustration, which opens once as it appears. */
export const HaloGradient = memo(function HaloGradient({ illustrationOffsetY }: HaloGradientProps) {
  const { width } = useAppDimensions();
  const opacities = OPACITIES[useIsDarkTheme() ? 'dark' : 'light'];
  const id = useId();
  const isPlaced = Boolean(illustrationOffsetY);
  const progress = useSharedValue(0);
  useEffect(() => {
    if (isPlaced) progress.set(withTiming(1, { duration: 1500 }));
  }, [isPlaced, progress]);
  const opening = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: START_SCALE + (1 - START_SCALE) * progress.get() }],
  }));
  if (!illustrationOffsetY) return null;
  const top = illustrationOffsetY + CENTER_BELOW_TOP - width / 2;
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[styles.halo, { top, width, height: width }, opening]}
    >
      <Svg height="100%" width="100%">
        <Defs>
          <RadialGradient id={id}>
            {opacities.map((opacity, index) => (
              <Stop
                key={opacity}
                offset={index / (opacities.length - 1)}
                stopColor={PURPLE}
                stopOpacity={opacity}
              />
            ))}
          </RadialGradient>
        </Defs>
        <Rect fill={`url(#${id})`} height="100%" width="100%" />
      </Svg>
    </Animated.View>
  );
});

// It grows from the screen's left edge towards its centre.
const styles = StyleSheet.create({
  halo: { position: 'absolute', left: 0, transformOrigin: 'left' },
});
