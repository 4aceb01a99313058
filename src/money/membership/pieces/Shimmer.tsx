/*
 * Lays a moving band of light over its child. A shared value runs from 0 to 1 in an endless loop,
 * and the animated style turns it into a position using the measured width. With reduced motion
 * neither the loop nor the overlay exists, and only the child is shown.
 */
import { GradientView } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const BAND_WIDTH = 96;
const SWEEP_MS = 1400;
const PAUSE_MS = 1800;
const BAND = ['#ffffff00', '#ffffff59', '#ffffff00'];

/** Lets a light run over its child now and then. */
export function Shimmer({ borderRadius, children }: { borderRadius: number; children: ReactNode }) {
  const [width, setWidth] = useState(0);
  const progress = useSharedValue(0);
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const sweep = withTiming(1, { duration: SWEEP_MS, easing: Easing.inOut(Easing.quad) });
    // Back to the start first, because the repetition begins each round from the value found here,
    // and a cancelled run may have left it midway.
    progress.value = 0;
    // Each round waits 1800 ms and sweeps for 1400 ms, so the light returns every 3.2 seconds; -1
    // repeats without end.
    progress.value = withRepeat(withDelay(PAUSE_MS, sweep), -1);
    return () => cancelAnimation(progress);
  }, [isStill, progress]);
  // Starts and ends just outside the child. At a width of 300, progress 0 gives -96, 0.5 gives 102
  // and 1 gives 300.
  const bandStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: progress.value * (width + BAND_WIDTH) - BAND_WIDTH }],
  }));
  // The overlay ignores touches, so presses reach the child beneath it.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {children}
      {!isStill && (
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, styles.clip, { borderRadius }]}
          testID="Shimmer"
        >
          <Animated.View style={[styles.band, bandStyle]}>
            <GradientView
              colors={BAND}
              end={{ x: 1, y: 0 }}
              start={{ x: 0, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, width: BAND_WIDTH },
});
