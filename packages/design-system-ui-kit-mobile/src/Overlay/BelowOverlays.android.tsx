import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { countDialogs, subscribeToOverlays } from './overlayStore';

/** Android knows no modal views, so its screen reader must be told to leave out what is covered. */
export function BelowOverlays({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(subscribeToOverlays, countDialogs, countDialogs) > 0;
  return (
    <View
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      style={styles.fill}
      testID="BelowOverlays"
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
