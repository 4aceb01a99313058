import { useTextColor } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';

interface MarkShapeProps {
  selected: boolean;
  error: boolean | undefined;
  size: number;
  style: Pick<ViewStyle, 'backgroundColor' | 'borderRadius' | 'marginVertical'>;
  /** The tick or the dot, which grows in when the mark is chosen. */
  children: ReactNode;
}

const changing: CSSStyle<ViewStyle> = {
  transitionProperty: ['backgroundColor', 'opacity', 'transform'],
  transitionDuration: 120,
};

/** The box of a checkbox or the circle of a radio button. */
export function MarkShape({ selected, error, size, style, children }: MarkShapeProps) {
  // An empty mark is an outline: a grey fill would read as disabled.
  const borderColor = useTextColor({ tone: error ? 'negative' : 'neutral' });
  const outline = { borderColor, borderWidth: selected ? 0 : 1.5 };
  return (
    <Animated.View style={[styles.shape, changing, outline, { width: size, height: size }, style]}>
      <Animated.View
        style={[
          changing,
          { opacity: Number(selected), transform: [{ scale: selected ? 1 : 0.5 }] },
        ]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ shape: { alignItems: 'center', justifyContent: 'center' } });
