/*
 * Draws the blur with the browser's own backdrop filter, under a tinted veil whose opacity rises
 * with the intensity. A media query for reduced transparency swaps both for the plain fallback
 * color.
 */
import { withOpacity } from '@frontend/design-system-core';
import { useSyncExternalStore } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { PlatformBlurViewProps } from './PlatformBlurView';

const TINTS = { light: '#FBFBFD', dark: '#14161F' };
const PIXELS_PER_INTENSITY = 0.25;
/**
 * At intensity 100 the veil is 0.8 opaque over a blur of 25px.
 */
const OPACITY_PER_INTENSITY = 0.008;

const query = () => window.matchMedia('(prefers-reduced-transparency: reduce)');

function subscribe(onChange: () => void) {
  // Each query call may give a new list, so the listener is removed from the very one it was added
  // to.
  const list = query();
  list.addEventListener('change', onChange);
  return () => list.removeEventListener('change', onChange);
}

export function PlatformBlurView({
  tint,
  intensity,
  reducedTransparencyFallbackColor,
  style,
  ...props
}: PlatformBlurViewProps) {
  const isReduced = useSyncExternalStore(subscribe, () => query().matches);
  const look = isReduced
    ? { backgroundColor: reducedTransparencyFallbackColor }
    : {
        backgroundColor: withOpacity(TINTS[tint], intensity * OPACITY_PER_INTENSITY),
        backdropFilter: `saturate(180%) blur(${intensity * PIXELS_PER_INTENSITY}px)`,
      };
  // The platform's style type doesn't know the browser's backdrop filter.
  return <View {...props} style={[look as ViewStyle, style]} />;
}
