/*
 * Draws a thin vertical stripe in two equal halves, the lower one a faded shade of the same
 * colour.
 */
import { Foundation, useTextColor } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';

/** Beside what earns by itself. */
export function Bar() {
  const backgroundColor = useTextColor({ tone: 'positive' });
  return (
    <View style={styles.bar}>
      <View style={[styles.part, { backgroundColor }]} />
      <View style={[styles.part, styles.faded, { backgroundColor }]} />
    </View>
  );
}

/**
 * The maximum width holds the stripe at its size, since flexGrow would otherwise widen it in a
 * horizontal row.
 */
const styles = StyleSheet.create({
  bar: {
    flexGrow: 1,
    maxWidth: Foundation.spacing[1],
    width: Foundation.spacing[1],
    borderRadius: Foundation.borderRadius.round,
    overflow: 'hidden',
  },
  faded: { opacity: 0.24 },
  part: { flex: 1 },
});
