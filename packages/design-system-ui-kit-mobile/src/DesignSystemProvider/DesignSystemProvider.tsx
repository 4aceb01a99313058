import { readColor, useDesignSystemFonts, useTheme } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PressShield } from '../Arrival';
import { BelowOverlays, OverlayHost } from '../Overlay';
import { AppColumn } from './AppColumn';
import { GestureRoot } from './GestureRoot';
import { initialMetrics } from './initialMetrics';
import { PageStyle } from './PageStyle';

export interface DesignSystemProviderProps {
  /** Shown until the fonts are loaded, which takes a moment. */
  fallback?: ReactNode;
  children: ReactNode;
}

/**
 * The ground on which all screens stand: fonts, gestures, safe areas and the overlay host.
 * It stands inside the theme providers, so that overlays follow the themes too.
 */
export function DesignSystemProvider({ fallback = null, children }: DesignSystemProviderProps) {
  const hasFonts = useDesignSystemFonts();
  const backgroundColor = readColor('BG', useTheme(), 'main-bg');
  return (
    <AppColumn>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <GestureRoot style={[styles.root, { backgroundColor }]}>
          <PageStyle />
          <BelowOverlays>{hasFonts ? children : fallback}</BelowOverlays>
          <OverlayHost />
          <PressShield />
        </GestureRoot>
      </SafeAreaProvider>
    </AppColumn>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
