import {
  ColorThemeProvider,
  ShapeThemeProvider,
  TextThemeProvider,
  useIsDarkTheme,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';

/** The chat looks the same under the app's older design and its new one. */
export const OrvaxAgenticChatThemeProvider = ({ children }: { children: ReactNode }) => (
  <ColorThemeProvider theme={useIsDarkTheme() ? 'trade-fe-dark' : 'trade-fe-light'}>
    <TextThemeProvider theme="trade-fe">
      <ShapeThemeProvider theme="trade-fe">{children}</ShapeThemeProvider>
    </TextThemeProvider>
  </ColorThemeProvider>
);
