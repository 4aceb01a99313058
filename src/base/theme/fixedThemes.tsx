import { vdsVariables } from '@frontend/design-system-core';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useLayoutEffect } from 'react';
import { AppThemeProvider } from './AppThemeProvider';

export function DarkTheme({
  lightStatusBar = false,
  children,
}: {
  lightStatusBar?: boolean;
  children: ReactNode;
}) {
  const navigation = use(NavigationContext);
  useLayoutEffect(() => {
    if (!lightStatusBar) return;
    navigation?.setOptions({
      statusBarStyle: 'light',
      statusBarBackgroundColor: vdsVariables.BG['trade-dark'].color['main-bg'],
    });
  }, [lightStatusBar, navigation]);
  return <AppThemeProvider theme="dark">{children}</AppThemeProvider>;
}

export const LightTheme = ({ children }: { children: ReactNode }) => (
  <AppThemeProvider theme="light">{children}</AppThemeProvider>
);
