import { readColor, useTheme } from '@frontend/design-system-core';

/** The colours of what floats in the bar. */
export function useSurfaceStyle() {
  const theme = useTheme();
  return {
    backgroundColor: readColor('container', theme, 'DEFAULT'),
    borderColor: readColor('container', theme, 'border'),
  };
}
