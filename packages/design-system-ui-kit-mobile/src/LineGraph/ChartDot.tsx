import { withOpacity } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';

/** The dot that marks a value on a line: half of its size, and the rest a soft ring. */
export function ChartDot({
  color,
  size,
  hasRing = true,
}: {
  color: string;
  size: number;
  hasRing?: boolean;
}) {
  const round = (diameter: number) => ({
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
  });
  return (
    <View
      style={[styles.ring, round(size), hasRing && { backgroundColor: withOpacity(color, 0.24) }]}
    >
      <View style={[round(size / 2), { backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
