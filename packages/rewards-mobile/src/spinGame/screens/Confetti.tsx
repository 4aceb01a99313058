/*
 * Throws 28 coloured pieces out from one point, then lets them drop and fade. Their paths are
 * worked out once, when the module loads, from the index alone, so each burst looks the same and a
 * render computes nothing anew.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';

const COLORS = ['#F5B63F', '#A583FF', '#4FD8B0', '#FF7FA8', '#FFFFFF'];

/** All start in the middle, and fly their own way before they fall. */
const PIECES = Array.from({ length: 28 }, (_, index) => {
  // Even spacing around the circle, about 12.9 degrees apart.
  const angle = (index / 28) * 2 * Math.PI;
  // Spreads the distances over 90 to 179 points: index 2 gives 106 % 90 = 16, so 106.
  const reach = 90 + ((index * 53) % 90);
  const x = Math.cos(angle) * reach;
  // Lifts the whole burst by 40 points, as negative y is up.
  const y = Math.sin(angle) * reach - 40;
  // Fill mode 'both' holds the first frame through the delay and the invisible last one
  // afterwards. Durations run from 1800 to 2399 ms.
  const bursting: CSSStyle = {
    animationName: {
      from: { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { rotate: '0deg' }] },
      '45%': {
        opacity: 1,
        transform: [{ translateX: x }, { translateY: y }, { rotate: `${index * 40}deg` }],
      },
      to: {
        opacity: 0,
        transform: [
          { translateX: x * 1.2 },
          { translateY: y + 220 },
          { rotate: `${index * 40 + 360}deg` },
        ],
      },
    },
    animationDelay: 150,
    animationDuration: 1800 + ((index * 97) % 600),
    animationFillMode: 'both',
    animationTimingFunction: 'ease-out',
  };
  return { backgroundColor: COLORS[index % COLORS.length], bursting };
});

/** Around the middle of its parent. Nothing for those who want no motion. */
export function Confetti() {
  if (useReducedMotion()) return null;
  return (
    <View aria-hidden style={styles.middle}>
      {PIECES.map(({ backgroundColor, bursting }, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change
          key={index}
          style={[styles.piece, { backgroundColor }, bursting]}
        />
      ))}
    </View>
  );
}

/**
 * This view has no size of its own, so it is just the point that the pieces start from.
 */
const styles = StyleSheet.create({
  middle: { position: 'absolute', left: '50%', top: '50%', pointerEvents: 'none' },
  piece: { position: 'absolute', width: 7, height: 12, borderRadius: 2 },
});
