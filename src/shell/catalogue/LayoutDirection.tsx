import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface LayoutDirectionProps {
  direction: 'ltr' | 'rtl';
  children: ReactNode;
}

/** On a phone only the layout turns; what asks the platform for its direction needs a restart. */
export const LayoutDirection = ({ direction, children }: LayoutDirectionProps) => (
  <View style={{ flex: 1, direction }}>{children}</View>
);
