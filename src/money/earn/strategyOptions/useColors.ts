/*
 * Gives each breakdown type its colour, three by theme and two straight from the palette. The
 * Record type makes a type without a colour a compile error.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import type { BreakdownType } from './breakdown';

export function useColors(): Record<BreakdownType, string> {
  const theme = useTheme();
  return {
    bonded: readColor('TYPE&ICONS', theme, 'brand'),
    restaking: readColor('TYPE&ICONS', theme, 'info'),
    flexible: readColor('TYPE&ICONS', theme, 'warning'),
    hybrid: Foundation.color.pink[400],
    available: Foundation.color.grey['opacity-32'],
  };
}
