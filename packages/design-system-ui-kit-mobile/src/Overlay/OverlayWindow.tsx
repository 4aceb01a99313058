import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OverlayLayer } from './overlayStore';

export interface OverlayWindowProps {
  layer: OverlayLayer;
  children: ReactNode;
}

/** Covers the app, and lets through the touches that its content doesn't take. */
export const OverlayWindow = ({ children }: OverlayWindowProps) => (
  <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
);
