import { withOpacity } from '@frontend/design-system-core';
import {
  BlurView,
  GradientView,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

/** Each layer begins lower than the one before, so the blur grows towards the edge. */
const BLUR_TOPS = ['20%', '55%'] as const;
const OPACITIES = [0, 0.8, 0.95];

/** Lets the screen's content blur and fade away below the bar. */
export const ProgressiveGradientBlurBackground = memo(function ProgressiveGradientBlurBackground() {
  const color = useScreenBackgroundColor();
  return (
    <>
      {BLUR_TOPS.map((top) => (
        <BlurView key={top} intensity="low" style={[StyleSheet.absoluteFill, { top }]} />
      ))}
      <GradientView
        colors={OPACITIES.map((opacity) => withOpacity(color, opacity))}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
});
