import { useCoreColors } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A small phone within the page, for what takes a whole screen. */
export function PhoneFrame({ height = 480, children }: { height?: number; children: ReactNode }) {
  const borderColor = useCoreColors().grey['opacity-32'];
  return (
    <View style={{ height, borderWidth: 1, borderColor, borderRadius: 32, overflow: 'hidden' }}>
      {children}
    </View>
  );
}
