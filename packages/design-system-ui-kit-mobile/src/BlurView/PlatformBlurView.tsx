import { withOpacity } from '@frontend/design-system-core';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

export interface PlatformBlurViewProps extends ViewProps {
  tint: 'light' | 'dark';
  /** From 0 to 100. */
  intensity: number;
  /** Shown in place of the blur to people who asked their device for less transparency. */
  reducedTransparencyFallbackColor: string;
  ref?: Ref<View>;
}

const VEIL = 0.94;

/** Phones have no blur of their own without a native module, so a veil hides what lies behind. */
export const PlatformBlurView = ({
  tint,
  intensity,
  reducedTransparencyFallbackColor,
  style,
  ...props
}: PlatformBlurViewProps) => (
  <View
    {...props}
    style={[{ backgroundColor: withOpacity(reducedTransparencyFallbackColor, VEIL) }, style]}
  />
);
