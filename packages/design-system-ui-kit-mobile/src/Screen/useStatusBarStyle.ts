import { useIsDarkTheme } from '@frontend/design-system-core';
import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useLayoutEffect } from 'react';

type StatusBarStyle = 'dark' | 'light';

/** What a navigator gives to all its screens. */
export const StatusBarStyleContext = createContext<StatusBarStyle | undefined>(undefined);

/** The colour of the status bar's content, as navigators take it. */
export const useStatusBarStyle = (): StatusBarStyle => (useIsDarkTheme() ? 'light' : 'dark');

/** A screen that is dark in every theme, or light, needs other texts above it than its navigator's. */
export function useOwnStatusBarStyle(): void {
  const navigation = use(NavigationContext);
  const usual = use(StatusBarStyleContext);
  const own = useStatusBarStyle();
  const isOwn = usual !== undefined && own !== usual;
  useLayoutEffect(() => {
    if (isOwn) navigation?.setOptions({ statusBarStyle: own });
  }, [navigation, own, isOwn]);
}
