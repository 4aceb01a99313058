import { useIsDarkTheme } from '@frontend/design-system-core';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useContainerBackgroundColor } from '../Container';
import { PlatformBlurView, type PlatformBlurViewProps } from './PlatformBlurView';

const INTENSITIES = { low: 15, medium: 30, high: 45, xHigh: 72 };

export interface BlurViewProps extends Omit<Partial<PlatformBlurViewProps>, 'intensity'> {
  /** A name, or a number from 0 to 100. */
  intensity?: keyof typeof INTENSITIES | number;
}

/** The blur itself is not clipped by round corners unless its view hides what overflows. */
function clip(style: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  const isRecord = style && typeof style === 'object' && !Array.isArray(style);
  return isRecord && 'borderRadius' in style ? [styles.clipped, style] : style;
}

/** Frosted glass over whatever lies behind it. */
export function BlurView({
  tint,
  intensity = 'medium',
  reducedTransparencyFallbackColor,
  style,
  ...props
}: BlurViewProps) {
  const themeTint = useIsDarkTheme() ? 'dark' : 'light';
  const containerColor = useContainerBackgroundColor();
  return (
    <PlatformBlurView
      {...props}
      tint={tint ?? themeTint}
      intensity={typeof intensity === 'number' ? intensity : INTENSITIES[intensity]}
      reducedTransparencyFallbackColor={reducedTransparencyFallbackColor ?? containerColor}
      style={clip(style)}
    />
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
