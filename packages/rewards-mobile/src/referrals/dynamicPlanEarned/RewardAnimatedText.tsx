import { Foundation } from '@frontend/design-system-core';
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';

const ROLLING_MS = 1500;

/**
 * A digit stays itself by its place, and any other character by how often it has occurred, so that
 * a separator moves along when the amount changes its length.
 */
export function identifyCharacters(text: string): { id: string; character: string }[] {
  const counts = new Map<string, number>();
  return [...text].map((character, index) => {
    if (/\d/.test(character)) return { id: `${index}`, character };
    const count = counts.get(character) ?? 0;
    counts.set(character, count + 1);
    return { id: `${character}${count}`, character };
  });
}

const DIGITS = [...'01234567890'];
const toOffset = (digit: number) => `${(-100 * digit) / DIGITS.length}%` as const;

const rolling: CSSStyle = {
  animationName: {
    from: { transform: [{ translateY: toOffset(0) }] },
    to: { transform: [{ translateY: toOffset(10) }] },
  },
  animationDuration: 500,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

const settling = (digit: number): CSSStyle => ({
  animationName: {
    from: { transform: [{ translateY: toOffset(0) }] },
    to: { transform: [{ translateY: toOffset(digit) }] },
  },
  animationDuration: 400,
  animationFillMode: 'both',
  // A browser would go on with the rolling reel's count, and settle for ever.
  animationIterationCount: 1,
  animationTimingFunction: 'ease-out',
});

interface AnimatedTextLineProps extends Omit<TextProps, 'children'> {
  character: string;
  /** Rolls on, with no digit to rest on yet. */
  infinite: boolean;
}

/** One character: a digit on a reel of all ten. */
export function AnimatedTextLine({ character, infinite, ...text }: AnimatedTextLineProps) {
  const isStill = useReducedMotion();
  if (isStill || !/\d/.test(character)) return <Text {...text}>{character}</Text>;
  return (
    <View style={styles.window}>
      {/* Gives the window the size of one digit. */}
      <View style={styles.hidden}>
        <Text {...text}>{character}</Text>
      </View>
      <Animated.View style={[styles.reel, infinite ? rolling : settling(Number(character))]}>
        {DIGITS.map((digit, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the reel never changes
          <Text {...text} key={index}>
            {digit}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

interface RewardAnimatedTextProps extends Omit<TextProps, 'children'> {
  /** Both are amounts as they are shown. */
  value: string;
  startValue: string;
}

/** An amount that rolls for a while before it settles on what was won. */
export function RewardAnimatedText({ value, startValue, ...text }: RewardAnimatedTextProps) {
  const [shown, setShown] = useState({ text: startValue, infinite: true });
  useEffect(() => {
    let isCurrent = true;
    setShown({ text: startValue, infinite: true });
    setTimeout(() => {
      if (isCurrent) setShown({ text: value, infinite: false });
    }, ROLLING_MS);
    return () => {
      isCurrent = false;
    };
  }, [startValue, value]);
  return (
    <View style={styles.row}>
      {/* Gives the row its height, and a screen reader the outcome. */}
      <View style={styles.hidden}>
        <Text {...text}>{value}</Text>
      </View>
      <View aria-hidden style={styles.characters}>
        {identifyCharacters(shown.text).map(({ id, character }) => (
          <AnimatedTextLine {...text} character={character} infinite={shown.infinite} key={id} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', alignItems: 'center', overflow: 'hidden' },
  characters: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Foundation.spacing[1],
  },
  window: { overflow: 'hidden' },
  reel: { position: 'absolute', top: 0, left: 0 },
  hidden: { opacity: 0 },
});
