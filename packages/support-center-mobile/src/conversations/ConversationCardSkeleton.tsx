/*
 * Draws the placeholder for a conversation card, in the same containers as the real one so that a
 * group keeps its outline once it has loaded.
 */
import { Foundation } from '@frontend/design-system-core';
import { type GroupPosition, Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { ContainerByPosition } from './groups';

export function ConversationCardSkeleton({
  groupPosition = 'single',
}: {
  groupPosition?: GroupPosition;
}) {
  const Piece = ContainerByPosition[groupPosition];
  return (
    <Piece paddingSize="none">
      <View style={styles.card}>
        <Layout horizontal justify="between">
          <Skeleton style={[styles.bar, { width: 120 }]} />
          <Skeleton style={[styles.bar, { width: 48 }]} />
        </Layout>
        <Skeleton style={[styles.bar, { width: '100%' }]} />
      </View>
    </Piece>
  );
}

/**
 * The widths are given where the bars are drawn, as they differ. The padding is in `card` because
 * the container is told to have none.
 */
const styles = StyleSheet.create({
  card: { padding: Foundation.spacing[5], gap: Foundation.spacing[2] },
  bar: { height: 14, borderRadius: Foundation.borderRadius[2] },
});
