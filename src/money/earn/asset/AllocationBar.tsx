/*
 * Draws a two-part bar and, under it, a legend with a dot and a label for each part. Both rows are
 * built from one array, so order, colour and opacity match between them. The labels arrive ready
 * to show.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';

interface AllocationBarProps {
  /** From 0 to 1. */
  allocationRatio: number;
  accentColor: string;
  allocatedLabel: string;
  availableLabel: string;
}

export function AllocationBar({ allocationRatio, accentColor, ...labels }: AllocationBarProps) {
  // The flex values share the width: a ratio of 0.25 gives 0.25 against 0.75. At 0 or 1 the part
  // left with nothing is filtered out of the bar, so no gap remains beside the full one, but its
  // label stays in the legend. Opacity is also the React key, so the two must differ.
  const parts = [
    { label: labels.allocatedLabel, flex: allocationRatio, opacity: 1 },
    { label: labels.availableLabel, flex: 1 - allocationRatio, opacity: 0.3 },
  ];
  const paint = { backgroundColor: accentColor };
  return (
    <Layout gap={4}>
      <Layout gap={1} horizontal>
        {parts
          .filter(({ flex }) => flex > 0)
          .map(({ flex, opacity }) => (
            <View key={opacity} style={[styles.segment, paint, { flex, opacity }]} />
          ))}
      </Layout>
      <Layout gap={3} horizontal justify="between" wrap>
        {parts.map(({ label, opacity }) => (
          <Layout key={opacity} align="center" gap={2} horizontal>
            <View style={[styles.dot, paint, { opacity }]} />
            <Text type="body3">{label}</Text>
          </Layout>
        ))}
      </Layout>
    </Layout>
  );
}

const styles = StyleSheet.create({
  segment: { height: 6, borderRadius: 3 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
