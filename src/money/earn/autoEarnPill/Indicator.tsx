/*
 * Draws a small round dot in one of a fixed set of colours, with a shadow of the same colour if
 * wanted.
 */
import { Foundation, foundationElevationToBoxShadow } from '@frontend/design-system-core';
import { View } from 'react-native';

const COLORS = {
  green: 'rgba(20, 158, 97, 1)',
  orange: 'rgba(195, 150, 33, 1)',
  grey: 'rgba(152, 148, 169, 1)',
  red: 'rgba(209, 29, 69, 1)',
};

/**
 * Follows the map, so a colour added there is a tone too.
 */
export type IndicatorTone = keyof typeof COLORS;

export const useIndicatorShadow = (tone: IndicatorTone): string =>
  foundationElevationToBoxShadow(Foundation.elevation[2], COLORS[tone]);

export interface IndicatorProps {
  tone: IndicatorTone;
  shadow?: boolean;
}

const DIAMETER = 10;

/** A dot whose colour tells a state. */
export function Indicator({ tone, shadow = false }: IndicatorProps) {
  // Worked out even without a shadow; the style list below takes it only if shadow is true.
  const boxShadow = useIndicatorShadow(tone);
  return (
    <View
      style={[
        { width: DIAMETER, height: DIAMETER, borderRadius: DIAMETER / 2 },
        { backgroundColor: COLORS[tone] },
        shadow && { boxShadow },
      ]}
    />
  );
}
