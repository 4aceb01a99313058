/*
 * Draws the track, the prizes on it and a fixed frame in the centre, where the winning item comes
 * to rest. The caller owns the shared values: layout writes the size of the area into them, and
 * the items read it together with the turns. Once hasStopped is set, a second ring swells out of
 * the frame and fades, unless reduced motion is asked for.
 */
import { isPro } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { Ellipse, Svg } from 'react-native-svg';
import type { SpinToWinPrize } from '../prize';
import type { SpinGameItemProps } from './SpinGameItem';
import { SpinGameLottery } from './SpinGameLottery';
import { ITEM_SIZE } from './wheelMotion';

/**
 * Leaves 10 points around an item on each side: 136 + 20 = 156.
 */
const FRAME_SIZE = ITEM_SIZE + 20;

/**
 * Ends invisible, and 'forwards' holds it there; without it the ring would reappear after 700 ms.
 */
const pulsing: CSSStyle = {
  animationName: {
    from: { opacity: 0.9, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 1.7 }] },
  },
  animationDuration: 700,
  animationFillMode: 'forwards',
  animationTimingFunction: 'ease-out',
};

interface WheelProps
  extends Pick<SpinGameItemProps, 'canvasHeight' | 'canvasWidth' | 'fullRotationProgress'> {
  spinToWinPrizes: readonly SpinToWinPrize[];
  hasStopped: boolean;
}

/** The lottery on its track, and the frame in which it stops. */
export function Wheel({ hasStopped, ...lottery }: WheelProps) {
  const isStill = useReducedMotion();
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent: { layout } }) => {
        // The ellipse below must match placeItem: centre at the right edge, radii of half the
        // width and 0.66 of the height. Its leftmost point is then the area's centre, under the
        // frame.
        lottery.canvasWidth.set(layout.width);
        lottery.canvasHeight.set(layout.height);
      }}
      style={styles.canvas}
      testID="SpinGameWheel"
    >
      <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
        <Ellipse
          cx="100%"
          cy="50%"
          fill="none"
          rx="50%"
          ry="66%"
          stroke="#FFFFFF"
          strokeOpacity={0.16}
          strokeWidth={2}
        />
      </Svg>
      <SpinGameLottery {...lottery} variant={isPro ? 'plain' : 'glass'} />
      <View style={styles.centre}>
        <View style={styles.frame} />
        {hasStopped && !isStill && <Animated.View style={[styles.frame, styles.pulse, pulsing]} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: { flex: 1 },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  frame: {
    width: FRAME_SIZE,
    height: FRAME_SIZE,
    borderWidth: 3,
    borderColor: '#F5B63F',
    borderRadius: FRAME_SIZE / 2,
  },
  pulse: { position: 'absolute' },
});
