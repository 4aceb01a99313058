import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One of the facts on a card. A long value wraps, and leaves its label room. */
export const DetailRow = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <Layout align="start" gap={4} horizontal justify="between">
    <Text flexShrink={1} tone="neutral" type="body3">
      {label}
    </Text>
    <View style={styles.value}>{children}</View>
  </Layout>
);

const styles = StyleSheet.create({ value: { maxWidth: '62%', alignItems: 'flex-end' } });
