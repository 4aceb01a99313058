import {
  ColorThemeProvider,
  ShapeThemeProvider,
  TextThemeProvider,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { useAgenticUIRedesignEnabled } from '../betaTesting';

const THEME_SETS = {
  revamp: { dark: 'trade-fe-dark', light: 'trade-fe-light', text: 'trade-fe', shape: 'trade-fe' },
  legacy: { dark: 'trade-dark', light: 'trade-light', text: 'trade', shape: 'trade' },
} as const;

interface AppThemeProviderProps {
  /** Anything but "dark" gives the light theme. */
  theme: string | undefined;
  children: ReactNode;
}

export function AppThemeProvider({ theme, children }: AppThemeProviderProps) {
  const themes = THEME_SETS[useAgenticUIRedesignEnabled() ? 'revamp' : 'legacy'];
  return (
    <ColorThemeProvider theme={theme === 'dark' ? themes.dark : themes.light}>
      <TextThemeProvider theme={themes.text}>
        <ShapeThemeProvider theme={themes.shape}>{children}</ShapeThemeProvider>
      </TextThemeProvider>
    </ColorThemeProvider>
  );
}
