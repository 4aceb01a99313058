import { readColor, useTheme, withOpacity } from '@frontend/design-system-core';
import { use } from 'react';
import { ScreenToneContext } from './screenContexts';

/** Of fields and cards. On a neutral screen, which has their own colour, nothing else shows them. */
export function useOutlineColor(): string {
  const theme = useTheme();
  return use(ScreenToneContext) === 'neutral'
    ? withOpacity(readColor('TYPE&ICONS', theme, 'neutral'), 0.32)
    : readColor('container', theme, 'border');
}
