import type { ReactNode, Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ScreenTone, useScreenBackgroundColor } from './useScreenBackgroundColor';

export interface ScreenBackgroundProps {
  tone?: ScreenTone;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<View>;
  children?: ReactNode;
}

export function ScreenBackground({ tone, style, ...props }: ScreenBackgroundProps) {
  const backgroundColor = useScreenBackgroundColor({ tone });
  return <View {...props} style={[{ backgroundColor }, style]} />;
}

/** Stands around a nested navigator, whose screens would flash on a bare ground as they change. */
export const AndroidNavigatorWrapper = ({ children }: { children: ReactNode }) => (
  <ScreenBackground tone="neutral" style={{ flex: 1 }}>
    {children}
  </ScreenBackground>
);
