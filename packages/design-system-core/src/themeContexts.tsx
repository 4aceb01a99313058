import { createContext, type ReactNode, useContext } from 'react';
import {
  type ColorThemeName,
  type ShapeThemeName,
  type SpacingThemeName,
  type TextThemeName,
  themes,
} from './tokens';
import { isDarkTheme } from './tokens/palette';

interface ThemeProviderProps<Name> {
  theme: Name;
  children: ReactNode;
}

const ColorContext = createContext<ColorThemeName>('trade-light');
const TextContext = createContext<TextThemeName>('trade');
const ShapeContext = createContext<ShapeThemeName>('trade');
const SpacingContext = createContext<SpacingThemeName>('trade');

export const ColorThemeProvider = ({ theme, children }: ThemeProviderProps<ColorThemeName>) => (
  <ColorContext value={theme}>{children}</ColorContext>
);
export const TextThemeProvider = ({ theme, children }: ThemeProviderProps<TextThemeName>) => (
  <TextContext value={theme}>{children}</TextContext>
);
export const ShapeThemeProvider = ({ theme, children }: ThemeProviderProps<ShapeThemeName>) => (
  <ShapeContext value={theme}>{children}</ShapeContext>
);
export const SpacingThemeProvider = ({ theme, children }: ThemeProviderProps<SpacingThemeName>) => (
  <SpacingContext value={theme}>{children}</SpacingContext>
);

export const useTheme = (): ColorThemeName => useContext(ColorContext);
export const useColorTheme = useTheme;
export const useIsDarkTheme = (): boolean => isDarkTheme(useTheme());

/** Dark in a light theme, light in a dark one. */
export function InverseTheme({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const name = theme.replace(/(light|dark)$/, isDarkTheme(theme) ? 'light' : 'dark');
  return (
    <ColorContext value={themes.color.find((each) => each === name) ?? theme}>
      {children}
    </ColorContext>
  );
}

export const useTextThemeRaw = (): TextThemeName => useContext(TextContext);
export const useTextTheme = () => ({ theme: useTextThemeRaw() });
export const useShapeThemeRaw = (): ShapeThemeName => useContext(ShapeContext);
export const useShapeTheme = () => ({ theme: useShapeThemeRaw() });
export const useSpacingTheme = () => ({ theme: useContext(SpacingContext) });
