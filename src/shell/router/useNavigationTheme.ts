import { useIsDarkTheme } from '@frontend/design-system-core';
import { useScreenBackgroundColor } from '@frontend/design-system-ui-kit-mobile';
import { DefaultTheme, type Theme } from '@react-navigation/native';

/** Navigators paint behind their screens, which shows during a transition. */
export function useNavigationTheme(): Theme {
  const background = useScreenBackgroundColor();
  const dark = useIsDarkTheme();
  return {
    ...DefaultTheme,
    dark,
    colors: { ...DefaultTheme.colors, background, card: background },
  };
}
