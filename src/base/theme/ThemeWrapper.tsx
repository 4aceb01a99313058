import { themeSelector } from '@frontend/app-core';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { AppThemeProvider } from './AppThemeProvider';

/** Gives the screens the theme that the customer chose. */
export const ThemeWrapper = ({ children }: { children: ReactNode }) => (
  <AppThemeProvider theme={useSelector(themeSelector)}>{children}</AppThemeProvider>
);
