/*
 * Draws the rocket as vector shapes with a flickering flame beneath it. The rocket stays in place
 * here; whoever shows it moves it by a style on a view around it. Three gradients colour the
 * flame, the body and the paint, with ids built from one id per rocket.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

/**
 * The flame stretches from 0.82 to 1.08 of its height in 140 ms and back in another 140. The
 * origin at the top keeps its upper edge at the nozzle while the tip moves.
 */
const flickering: CSSStyle = {
  animationName: { from: { transform: [{ scaleY: 0.82 }] }, to: { transform: [{ scaleY: 1.08 }] } },
  animationDirection: 'alternate',
  animationDuration: 140,
  animationIterationCount: 'infinite',
  transformOrigin: 'top',
};

interface GradientProps {
  id: string;
  /**
   * At least two, and no colour twice: the offsets divide by the length less one, and the colour
   * is the key. Three colours stand at 0, 0.5 and 1.
   */
  colors: readonly string[];
  /**
   * From left to right instead of from top to bottom.
   */
  isAcross?: boolean;
}

const Gradient = ({ id, colors, isAcross = false }: GradientProps) => (
  <LinearGradient id={id} x1={0} x2={isAcross ? 1 : 0} y1={0} y2={isAcross ? 0 : 1}>
    {colors.map((color, index) => (
      <Stop key={color} offset={index / (colors.length - 1)} stopColor={color} />
    ))}
  </LinearGradient>
);

/**
 * Stands still for those who asked their system for less motion.
 */
const Flame = ({ id }: { id: string }) => (
  <Animated.View style={[styles.flame, !useReducedMotion() && flickering]}>
    <Svg height="100%" viewBox="0 0 60 70" width="100%">
      <Defs>
        <Gradient colors={['#FFD36B', '#FF8A3D', '#E0457B']} id={id} />
      </Defs>
      <Path d="M12 0h36c4 24-8 44-18 68c-10-24-22-44-18-68z" fill={`url(#${id})`} />
      <Path d="M20 0h20c3 14-4 26-10 42c-6-16-13-28-10-42z" fill="#FFF3C4" />
    </Svg>
  </Animated.View>
);

/** Upright, and ready to start. */
export function Rocket() {
  // A browser looks for the first gradient of a name, and finds none in a screen that is hidden.
  const id = useId();
  // The flame comes first so that the body covers its upper edge: it starts at 150, and the
  // drawing of the body is 168 high.
  return (
    <View aria-hidden style={styles.rocket}>
      <Flame id={`${id}flame`} />
      <Svg height={168} style={StyleSheet.absoluteFill} viewBox="0 0 120 168" width={120}>
        <Defs>
          <Gradient colors={['#FFFFFF', '#E9E3FF', '#B5A6E8']} id={`${id}body`} isAcross />
          <Gradient colors={['#A583FF', '#7B4DF0', '#5227B8']} id={`${id}paint`} isAcross />
        </Defs>
        <Path
          d="M34 92c-18 10-25 28-24 54c0 4 4 5 7 3l25-19zM86 92c18 10 25 28 24 54c0 4-4 5-7 3l-25-19z"
          fill={`url(#${id}paint)`}
        />
        <Path d="M44 142h32l-5 14h-22z" fill="#3A2470" />
        <Path
          d="M60 4c24 20 33 50 31 84c-1 22-6 40-12 56h-38c-6-16-11-34-12-56c-2-34 7-64 31-84z"
          fill={`url(#${id}body)`}
        />
        <Path d="M60 4c13 11 22 25 27 42q-27-9-54 0c5-17 14-31 27-42z" fill={`url(#${id}paint)`} />
        <Circle cx={60} cy={76} fill="#7B4DF0" r={17} />
        <Circle cx={60} cy={76} fill="#1C1440" r={12} />
        <Path
          d="M52 72a9 9 0 0 1 9-5"
          fill="none"
          stroke="#BFE4FF"
          strokeLinecap="round"
          strokeWidth={3}
        />
        <Path d="M60 108v38" stroke={`url(#${id}paint)`} strokeLinecap="round" strokeWidth={9} />
        <Path d="M60 108v38" stroke="#7B4DF0" strokeLinecap="round" strokeWidth={8} />
      </Svg>
    </View>
  );
}

/**
 * The flame is centred under the nose: 34 + 52 / 2 = 60, half the width of 120. It ends at 150 +
 * 62 = 212, just within the height of 214.
 */
const styles = StyleSheet.create({
  rocket: { width: 120, height: 214 },
  flame: { position: 'absolute', left: 34, top: 150, width: 52, height: 62 },
});
