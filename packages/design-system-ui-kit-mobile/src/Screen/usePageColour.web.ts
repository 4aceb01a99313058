import { readColor, useTheme } from '@frontend/design-system-core';
import { useVisibleEffect } from '@frontend/hooks';

/** A dark screen would else stand between white sides, in a window that is wider than the app. */
export function usePageColour(): void {
  const colour = readColor('BG', useTheme(), 'main-bg');
  useVisibleEffect(() => {
    document.body.style.backgroundColor = colour;
  }, [colour]);
}
