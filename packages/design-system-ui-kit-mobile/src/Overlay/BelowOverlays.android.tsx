import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { getOverlays, LEAVE_SCREENS_IN_REACH, subscribeToOverlays } from './overlayStore';

/** Android knows no modal views, so its screen reader must be told to leave out what is covered. */
export function BelowOverlays({ children }: { children: ReactNode }) {
  const overlays = useSyncExternalStore(subscribeToOverlays, getOverlays, getOverlays);
  const isCovered = overlays.some(({ layer }) => !LEAVE_SCREENS_IN_REACH.includes(layer));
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
