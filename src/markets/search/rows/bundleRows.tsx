/*
 * Draws bundles in two ways. Where just the code is known, the content looks up the name and finds
 * the allocations in the reference list of bundles; where the whole entry is at hand, a memoized
 * row uses it directly.
 */
import { queryRequestParam } from '@frontend/app-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { BundleEntry } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useGetReferenceBundles } from '@frontend/zweb-internal-handlers';
import { memo } from 'react';
import { type Allocations, AssetRow, StackedAssetsGroup, useAssetName } from '../../markets';

import { BundlePerformanceLabel, BundlePerformanceRightLabel } from './bundlePerformance';

/**
 * One shared array, so the fallback stays the same object between renders and the performance hook
 * doesn't get a new input each time.
 */
const NO_ALLOCATIONS: Allocations = [];

/** For a bundle of which only the code is at hand. */
export function BundleListItemContent({
  asset,
  isLoading,
}: {
  asset: AssetReference;
  isLoading?: boolean;
}) {
  const name = useAssetName(asset);
  // With an infinite stale time, a fetched list is not asked for again merely because another row
  // mounts.
  const bundles = useGetReferenceBundles({
    params: { query: queryRequestParam },
    options: { staleTime: Number.POSITIVE_INFINITY },
  });
  // Falls back while the list loads, when it failed, and for a code it doesn't hold.
  const allocations =
    bundles.data?.find((bundle) => bundle.asset === asset.asset)?.allocations ?? NO_ALLOCATIONS;
  const parts = allocations.map((part) => ({
    assetName: part.asset.asset,
    assetClass: part.asset.asset_class,
  }));
  return (
    <>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton={isLoading || !name} skeletonWidth={90}>
          {name}
        </ListItem.LeftPrimaryLabel>
        <BundlePerformanceLabel
          allocations={allocations}
          skeleton={bundles.isLoading}
          skeletonWidth={60}
        />
      </ListItem.Left>
      <ListItem.Right>
        <StackedAssetsGroup assetNames={parts} maxSlots={5} size="sm" />
      </ListItem.Right>
    </>
  );
}

interface BundleRowProps {
  bundle: BundleEntry;
  onPress: (bundle: BundleEntry) => void;
  disabled?: boolean;
}

/**
 * The memo helps only if the parent passes the same `onPress` between renders.
 */
export const BundleAssetListItem = memo(({ bundle, onPress, disabled }: BundleRowProps) => (
  <AssetRow
    asset={bundle}
    disabled={disabled}
    onPress={() => onPress(bundle)}
    right={<BundlePerformanceRightLabel bundle={bundle} />}
  />
));
