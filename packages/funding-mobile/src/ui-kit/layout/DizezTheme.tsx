/*
 * Gives a screen a dark look of its own, whatever theme the app is in, and keeps the status bar in
 * step with it. ScreenTheme sets the bar and, if asked, wraps the screen in providers for colour,
 * text and shape. A context tells the content below that this was done and which theme surrounds
 * it.
 */
import {
  type ColorThemeName,
  ColorThemeProvider,
  isConsumer,
  isPay,
  readColor,
  ShapeThemeProvider,
  TextThemeProvider,
  useIsDarkTheme,
  useTheme,
} from '@frontend/design-system-core';
import { useScreenBackgroundColor, useStatusBarStyle } from '@frontend/design-system-ui-kit-mobile';
import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, use, useLayoutEffect } from 'react';

/**
 * Pay is asked before consumer, and pro is what remains.
 */
function themesOfFlavour() {
  if (isPay) return { color: 'bixo-dark', text: 'pay' } as const;
  if (isConsumer) return { color: 'trade-dark', text: 'trade' } as const;
  return { color: 'pro-dark', text: 'pro' } as const;
}
const THEMES = themesOfFlavour();

const DizezThemeContext = createContext<{ rootTheme?: ColorThemeName; isDizezTheme: boolean }>({
  isDizezTheme: false,
});

/**
 * Outside a DizezTheme this gives isDizezTheme as false and no rootTheme.
 */
export const useDizezTheme = () => use(DizezThemeContext);

/** The dark look that some funding screens have in every theme of the app. */
export const DizezTheme = ({ children }: { children: ReactNode }) => (
  <DizezThemeContext value={{ rootTheme: useTheme(), isDizezTheme: true }}>
    <ColorThemeProvider theme={THEMES.color}>
      <TextThemeProvider theme={THEMES.text}>
        <ShapeThemeProvider theme="default">{children}</ShapeThemeProvider>
      </TextThemeProvider>
    </ColorThemeProvider>
  </DizezThemeContext>
);

/**
 * Takes the flag as an argument, since ScreenTheme calls it above the provider, where the context
 * still holds the outer value. With no navigation around it, no options are set.
 */
export function useDizezThemeStatusBar(isDizezTheme: boolean): void {
  const navigation = use(NavigationContext);
  const isDark = useIsDarkTheme() || isDizezTheme;
  const style = useStatusBarStyle();
  const background = useScreenBackgroundColor({ tone: 'primary' });
  useLayoutEffect(() => {
    navigation?.setOptions({
      statusBarStyle: isDark ? 'light' : style,
      statusBarBackgroundColor: isDark ? readColor('BG', 'trade-dark', 'main-bg') : background,
    });
  }, [navigation, isDark, style, background]);
}

/** The theme and the status bar that a screen asks for. */
export function ScreenTheme(props: { isDizezTheme: boolean | undefined; children: ReactNode }) {
  const { isDizezTheme = false, children } = props;
  useDizezThemeStatusBar(isDizezTheme);
  // Changing the flag on a mounted screen changes the tree's shape, so React mounts the children
  // anew and their state is lost.
  return isDizezTheme ? <DizezTheme>{children}</DizezTheme> : children;
}
