/*
 * Arranges sample prizes around a large jackpot and lets them bob up and down out of step. Each
 * outer view fixes a place by margins from the middle, while the inner one carries the movement.
 */
import { useIsDense } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { PrizePicture } from '../PrizePicture';
import { JACKPOT } from '../prize';

/** From the middle of the picture, in layout points; the last one lies on top. */
const PRIZES = [
  { prize: 'DOGE', x: -112, y: 34, size: 50 },
  { prize: 'USDG', x: 112, y: 34, size: 50 },
  { prize: 'SOL', x: -66, y: -46, size: 56 },
  { prize: 'ETH', x: 68, y: -46, size: 56 },
  { prize: 'BTC', x: 52, y: 54, size: 60 },
  { prize: 'PEPE', x: -50, y: 60, size: 48 },
  { prize: JACKPOT, x: 0, y: 0, size: 116 },
];

/**
 * Alternating makes a full cycle of 4400 ms, down and up again, without a jump at the turn.
 */
const floating: CSSStyle = {
  animationName: {
    from: { transform: [{ translateY: -5 }] },
    to: { transform: [{ translateY: 5 }] },
  },
  animationDirection: 'alternate',
  animationDuration: 2200,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

/** What there is to win, afloat. */
export function PrizeFan() {
  // Reduced motion drops the animation and keeps the arrangement. Otherwise the negative delays
  // start each prize partway through: index 2 begins 1220 ms in.
  const isStill = useReducedMotion();
  return (
    <View aria-hidden style={[styles.fan, useIsDense() && styles.smallFan]}>
      {PRIZES.map(({ prize, x, y, size }, index) => (
        <View
          key={prize}
          style={[styles.place, { marginLeft: x - size / 2, marginTop: y - size / 2 }]}
        >
          <Animated.View style={!isStill && [floating, { animationDelay: -index * 610 }]}>
            <PrizePicture prize={prize} size={size} />
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

/**
 * Scaling does not change the room taken in the layout, so smallFan also sets the height: 200 *
 * 0.6 = 120.
 */
const styles = StyleSheet.create({
  fan: { width: 280, height: 200 },
  smallFan: { height: 120, transform: [{ scale: 0.6 }] },
  place: { position: 'absolute', left: '50%', top: '50%' },
});
