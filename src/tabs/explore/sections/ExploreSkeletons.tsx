/*
 * Draws placeholders for a whole tab while its sections load, with a separate shape for bundles.
 * Both shapes begin with the featured block and reuse ExploreSection, so margins and title lines
 * match those of the real sections. Nothing here reads data.
 */
import { Foundation } from '@frontend/design-system-core';
import { Container, Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { ScrollView, StyleSheet } from 'react-native';
import { PriceListItemSkeletonList } from '../../../markets/markets';
import { SpotlightContainerSkeleton, SpotlightListSkeleton } from '../spotlight/SpotlightContainer';
import { ExploreSection } from './ExploreSection';
import { FilteredAssetSkeleton } from './FilteredAssetSkeleton';

/**
 * Three rows, like the default limit of BundleAssetCarouselSection, so the list barely moves when
 * the bundles replace it.
 */
export const BundleAssetGridSectionSkeleton = () => (
  <Container paddingSize="none">
    <PriceListItemSkeletonList numToDisplay={3} withDivider />
  </Container>
);

/**
 * Has neither title nor skeleton, so ExploreSection draws no header row above the block.
 */
const FeaturedSkeleton = () => (
  <ExploreSection>
    <Skeleton style={styles.featured} />
  </ExploreSection>
);

export const ExploreBundlesSkeleton = () => (
  <ScrollView contentContainerStyle={styles.content} style={styles.fill}>
    <FeaturedSkeleton />
    <ExploreSection skeleton>
      <BundleAssetGridSectionSkeleton />
    </ExploreSection>
  </ScrollView>
);

/**
 * FilteredAssetSkeleton returns bare cards, so the horizontal Layout is needed to set them side by
 * side. The hidden overflow cuts off those that don't fit the width.
 */
const CarouselSkeleton = () => (
  <ExploreSection skeleton>
    <Layout horizontal style={styles.row}>
      <FilteredAssetSkeleton />
    </Layout>
  </ExploreSection>
);

/** The usual shape of a tab while its sections load. */
export const ExploreTabSkeleton = ({ tab }: { tab: AssetTab }) =>
  tab === 'bundle' ? (
    <ExploreBundlesSkeleton />
  ) : (
    <ScrollView contentContainerStyle={styles.content} style={styles.fill}>
      <FeaturedSkeleton />
      <CarouselSkeleton />
      <ExploreSection skeleton>
        <SpotlightContainerSkeleton>
          <Layout spacingHorizontal={5}>
            <SpotlightListSkeleton />
          </Layout>
        </SpotlightContainerSkeleton>
      </ExploreSection>
    </ScrollView>
  );

const { borderRadius, spacing } = Foundation;

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has run.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: spacing[6], paddingVertical: spacing[5] },
  featured: { height: 200, borderRadius: borderRadius[7] },
  row: { overflow: 'hidden' },
});
