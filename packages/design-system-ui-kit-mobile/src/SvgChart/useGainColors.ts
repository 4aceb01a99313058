import { readColor, useTheme } from '@frontend/design-system-core';

export interface GainColors {
  /** Of gains; the theme's unless given. */
  positiveColor?: string | null;
  /** Of losses; the theme's unless given. */
  negativeColor?: string | null;
}

export function useGainColors({ positiveColor, negativeColor }: GainColors) {
  const theme = useTheme();
  return {
    positiveColor: positiveColor ?? readColor('TYPE&ICONS', theme, 'positive'),
    negativeColor: negativeColor ?? readColor('TYPE&ICONS', theme, 'negative'),
  };
}
