/*
 * Lists the first few bundles sorted by performance, with dividers between the rows. The section
 * queries the bundles, registers a short-interval refresh, cuts the result and hands each bundle
 * to a card that tracks the press and opens the bundle's details. Until there are bundles it
 * renders nothing.
 */
import { Container, Divider } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { useLatestCallback } from '@frontend/hooks';
import { type BundleEntry, getKey } from '@frontend/trade-foundation';
import { Fragment } from 'react';
import {
  AssetRow,
  NO_ASSETS,
  StackedAssetsGroup,
  useGetTradableReferenceBundles,
  useUnifiedAssetDetailsNavigation,
} from '../../../markets/markets';
import { BundlePerformanceRightLabel } from '../../../markets/search';

import { SHORT_REFRESH_INTERVAL, useRefetchExploreTabData } from '../data/refetchRegistry';
import { trackExploreAssetClick } from '../data/tracking';
import { ExploreSection } from './ExploreSection';

interface BundleAssetCardProps {
  bundle: BundleEntry;
  title: string;
  titleMeta?: string;
  exploreTab: AssetTab;
  elementId: string;
}

/** A bundle with what is in it, and how it did today. */
export function BundleAssetCard({
  bundle,
  title,
  titleMeta,
  exploreTab,
  elementId,
}: BundleAssetCardProps) {
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  // Tracking is started first but not awaited, so the details open without waiting for it.
  function open() {
    void trackExploreAssetClick(title, titleMeta, bundle, elementId, exploreTab);
    navigateToAsset(bundle);
  }
  // Renames the fields of the allocations to those that the stacked icons take.
  const parts = bundle.data.allocations.map(({ asset }) => ({
    assetName: asset.asset,
    assetClass: asset.asset_class,
  }));
  return (
    <AssetRow
      asset={bundle}
      onPress={open}
      right={<BundlePerformanceRightLabel bundle={bundle} />}
      spacingHorizontal={5}
      subtitle={<StackedAssetsGroup assetNames={parts} maxSlots={5} size="sm" />}
      verticalPaddingSize="lg"
    />
  );
}

/**
 * Uses the same horizontal spacing of 5 as the rows, so that the lines start where their content
 * does.
 */
export const BundleItemSeparator = () => <Divider spacingHorizontal={5} />;

interface BundleAssetCarouselSectionProps {
  title?: string;
  titleMeta?: string;
  subtitle?: string;
  exploreTab: AssetTab;
  draft?: boolean;
  sectionViewLimit?: number;
}

/** The bundles that did best today. */
export function BundleAssetCarouselSection({
  title = '',
  titleMeta,
  subtitle,
  exploreTab,
  draft,
  sectionViewLimit = 3,
}: BundleAssetCarouselSectionProps) {
  // While nothing is loaded, NO_ASSETS stands in for the data, so the slice below works and the
  // section stays hidden.
  const {
    data = NO_ASSETS,
    refetch,
    isFetching,
  } = useGetTradableReferenceBundles({
    sortBy: 'performance',
  });
  // The id names no section, unlike that of the asset carousel: the query takes nothing from the
  // section, so its result does not differ between them.
  useRefetchExploreTabData(
    exploreTab,
    useLatestCallback(refetch),
    isFetching,
    SHORT_REFRESH_INTERVAL,
    'useGetTradableReferenceBundles',
  );
  // The default of 3 covers an undefined limit. Five bundles then give three rows and two
  // dividers, as the row at index 0 has none above it.
  const shown = data.slice(0, sectionViewLimit);
  if (shown.length === 0) return null;
  return (
    <ExploreSection draft={draft} skeleton={!title || !subtitle} title={title}>
      <Container paddingSize="none">
        {shown.map((bundle, index) => (
          <Fragment key={getKey(bundle)}>
            {index > 0 && <BundleItemSeparator />}
            <BundleAssetCard
              bundle={bundle}
              elementId="AssetCarousel"
              exploreTab={exploreTab}
              title={title}
              titleMeta={titleMeta}
            />
          </Fragment>
        ))}
      </Container>
    </ExploreSection>
  );
}
