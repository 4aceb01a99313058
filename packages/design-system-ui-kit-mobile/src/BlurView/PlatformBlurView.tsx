/*
 * Draws the blur as an expo-blur layer that fills a clipped view behind the children. While the
 * device asks for less transparency, that layer is left out and the view gets the fallback color
 * instead.
 */
import { BlurView as ExpoBlurView } from 'expo-blur';
import { type Ref, useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View, type ViewProps } from 'react-native';

export interface PlatformBlurViewProps extends ViewProps {
  tint: 'light' | 'dark';
  /** From 0 to 100. */
  intensity: number;
  /** Shown in place of the blur to people who asked their device for less transparency. */
  reducedTransparencyFallbackColor: string;
  ref?: Ref<View>;
}

function useIsTransparencyReduced(): boolean {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    // The answer comes later, so the first render assumes that transparency is not reduced.
    void AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced);
    const subscription = AccessibilityInfo.addEventListener(
      'reduceTransparencyChanged',
      setIsReduced,
    );
    return () => subscription.remove();
  }, []);
  return isReduced;
}

export function PlatformBlurView({
  tint,
  intensity,
  reducedTransparencyFallbackColor,
  style,
  children,
  ...props
}: PlatformBlurViewProps) {
  const isReduced = useIsTransparencyReduced();
  const fill = isReduced && { backgroundColor: reducedTransparencyFallbackColor };
  // The caller's style comes last, so a background color in it wins over the fallback.
  return (
    <View {...props} style={[{ overflow: 'hidden' }, fill, style]}>
      {!isReduced && (
        <ExpoBlurView tint={tint} intensity={intensity} style={StyleSheet.absoluteFill} />
      )}
      {children}
    </View>
  );
}
