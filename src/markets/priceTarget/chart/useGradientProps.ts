/*
 * Builds the props of two gradient stops, from the given color at 24% opacity to the screen's
 * background at none, and keeps the same object until one of the two colors changes.
 */
import { Foundation } from '@frontend/design-system-core';
import { useScreenBackgroundColor } from '@frontend/design-system-ui-kit-mobile';
import { useMemo } from 'react';

/** The stops of the fill below the price line. */
export function useGradientProps(color: string = Foundation.color.purple[500]) {
  const background = useScreenBackgroundColor();
  return useMemo(
    () => ({
      start: { offset: 0, stopColor: color, stopOpacity: '0.24' },
      end: { offset: 1, stopColor: background, stopOpacity: '0' },
    }),
    [color, background],
  );
}
