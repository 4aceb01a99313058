import type { ReactNode } from 'react';
import { View } from 'react-native';
import { turnPage } from './layoutDirection.web';

// Before anything is drawn: components read the page's direction once.
const isTurned = turnPage();

export const LayoutDirectionRoot = ({ children }: { children: ReactNode }) =>
  isTurned ? (
    <View {...{ dir: 'rtl' }} style={{ flex: 1 }}>
      {children}
    </View>
  ) : (
    children
  );
