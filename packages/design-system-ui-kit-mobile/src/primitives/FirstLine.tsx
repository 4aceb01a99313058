import { type TextType, useTypeStyle } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

/** Centres something on the first line of the text beside it, without making that line higher. */
export function FirstLine({ type, children }: { type: TextType; children: ReactNode }) {
  const { lineHeight } = useTypeStyle(type);
  const { fontScale } = useWindowDimensions();
  return (
    <View style={{ height: lineHeight * fontScale, justifyContent: 'center' }}>{children}</View>
  );
}
