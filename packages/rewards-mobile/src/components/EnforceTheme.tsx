import {
  type ColorThemeName,
  ColorThemeProvider,
  isPay,
  isPro,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';

type Shade = 'dark' | 'light';

function themeOf(shade: Shade): ColorThemeName {
  if (isPro) return shade;
  return isPay ? `bixo-${shade}` : `trade-${shade}`;
}

interface EnforceThemeProps {
  /** Wins over `dark`; null leaves the theme as it is. */
  theme?: Shade | null;
  dark?: boolean;
  children: ReactNode;
}

/** Shows its children in the app's dark or light theme, whichever the customer has chosen. */
export function EnforceTheme({ theme, dark = false, children }: EnforceThemeProps) {
  if (theme === null) return children;
  const shade = theme ?? (dark ? 'dark' : 'light');
  return <ColorThemeProvider theme={themeOf(shade)}>{children}</ColorThemeProvider>;
}
