import MaskedView from '@react-native-masked-view/masked-view';
import { StyleSheet, View } from 'react-native';
import type { OverlayProps } from './types';

/** Previews how a picture will be cut to a circle. It fills what holds it. */
export function Overlay({ cropSize, isFinal = false, children }: OverlayProps) {
  const circle = { ...cropSize, borderRadius: cropSize.width / 2 };
  return (
    <MaskedView
      maskElement={
        <View style={styles.mask}>
          <View style={[StyleSheet.absoluteFill, styles.opaque, { opacity: isFinal ? 0 : 0.5 }]} />
          <View style={[styles.opaque, circle]} />
        </View>
      }
      style={StyleSheet.absoluteFill}
    >
      {children}
    </MaskedView>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Only how opaque a mask is counts, not its colour.
  opaque: { backgroundColor: 'black' },
});
