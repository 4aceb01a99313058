import { type ColorThemeName, isConsumer, readColor, useTheme } from '@frontend/design-system-core';
import { useContainerBackgroundColor } from '../Container';

export type ScreenTone = 'primary' | 'neutral';

/** In the consumer app, a neutral screen has the colour of its containers. */
export function useScreenBackgroundColor({ tone = 'primary' }: { tone?: ScreenTone } = {}): string {
  const theme = useTheme();
  const containerColor = useContainerBackgroundColor();
  return isConsumer && tone === 'neutral' ? containerColor : readColor('BG', theme, 'main-bg');
}

export function useBottomSheetBackgroundColor(colorTheme?: ColorThemeName): string {
  const theme = useTheme();
  return readColor('BG', colorTheme ?? theme, 'bottom-sheet-bg');
}
