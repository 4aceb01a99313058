import {
  type ColorThemeName,
  ColorThemeProvider,
  readColor,
  type ShapeThemeName,
  ShapeThemeProvider,
  type TextThemeName,
  TextThemeProvider,
  useDesignSystemFonts,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayHost } from '../Overlay';
import { PageStyle } from './PageStyle';

export interface DesignSystemProviderProps {
  colorTheme: ColorThemeName;
  textTheme?: TextThemeName;
  shapeTheme?: ShapeThemeName;
  /** Shown until the fonts are loaded, which takes a moment on a phone. */
  fallback?: ReactNode;
  children: ReactNode;
}

/**
 * The root of everything drawn: fonts, themes, gestures, safe areas and the overlay host.
 * A new theme reaches every component at its next render, without a reload.
 */
export function DesignSystemProvider({
  colorTheme,
  textTheme = 'trade',
  shapeTheme = 'trade',
  fallback = null,
  children,
}: DesignSystemProviderProps) {
  const hasFonts = useDesignSystemFonts();
  const backgroundColor = readColor('BG', colorTheme, 'main-bg');
  return (
    <ColorThemeProvider theme={colorTheme}>
      <TextThemeProvider theme={textTheme}>
        <ShapeThemeProvider theme={shapeTheme}>
          <SafeAreaProvider>
            <GestureHandlerRootView style={[styles.root, { backgroundColor }]}>
              <PageStyle colorTheme={colorTheme} />
              {hasFonts ? children : fallback}
              <OverlayHost />
            </GestureHandlerRootView>
          </SafeAreaProvider>
        </ShapeThemeProvider>
      </TextThemeProvider>
    </ColorThemeProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
