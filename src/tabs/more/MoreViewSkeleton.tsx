/*
 * Stands in for the More tab while its content loads: three sections, each a heading with grey
 * blocks below, one tall block first and then six and three of a card's height.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import { ScrollView, StyleSheet } from 'react-native';

const FEATURED_HEIGHT = 200;
const CARD_HEIGHT = 72;

const Section = ({ blocks, height }: { blocks: number; height: number }) => (
  <Layout gap={3}>
    <Text skeleton skeletonWidth={80} type="heading4" />
    {Array.from({ length: blocks }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the blocks are all alike
      <Skeleton key={place} style={[styles.block, { height }]} />
    ))}
  </Layout>
);

export const MoreViewSkeleton = () => (
  <ScrollView contentContainerStyle={styles.content} style={styles.fill}>
    <Section blocks={1} height={FEATURED_HEIGHT} />
    <Section blocks={6} height={CARD_HEIGHT} />
    <Section blocks={3} height={CARD_HEIGHT} />
  </ScrollView>
);

/**
 * These constants stand below the components that use them. That works because they are read only
 * at render, when the whole module has run.
 */
const { borderRadius, spacing } = Foundation;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: spacing[8], padding: spacing[5] },
  block: { borderRadius: borderRadius[7] },
});
