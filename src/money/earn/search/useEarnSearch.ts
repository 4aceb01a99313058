/*
 * Filters the two asset lists by the search term and joins them into the flat list that the screen
 * draws. Filtering comes first, so a section whose assets all fail to match loses its marker too.
 */
import type { AssetLike } from '@frontend/trade-foundation';
import { useMemo } from 'react';
import { useAssetsBySearchTerm, useSearchControls } from '../../../markets/search';

export type EarnSearchType = 'allocate' | 'buy-and-earn';
export type EarnSearchMarker = 'available-to-allocate' | 'buy-to-earn';

/** Each section below its marker; a section without entries is left out with it. */
export function buildEarnSearchList<Asset>(
  type: EarnSearchType,
  available: readonly Asset[],
  eligible: readonly Asset[],
): (Asset | EarnSearchMarker)[] {
  // With one kind of entry no markers are needed, and the available assets are left out.
  if (type === 'buy-and-earn') return [...eligible];
  const section = (marker: EarnSearchMarker, assets: readonly Asset[]) =>
    assets.length > 0 ? [marker, ...assets] : [];
  // Nothing available and two eligible assets give three entries: the buy-to-earn marker, then
  // both assets.
  return [...section('available-to-allocate', available), ...section('buy-to-earn', eligible)];
}

interface EarnSearchArgs<Asset> {
  portfolioAssetsAvailableToAllocate: readonly Asset[];
  eligibleEarnAssets: readonly Asset[];
  type: EarnSearchType;
}

export function useEarnSearch<Asset extends AssetLike>({
  portfolioAssetsAvailableToAllocate,
  eligibleEarnAssets,
  type,
}: EarnSearchArgs<Asset>) {
  const controls = useSearchControls();
  // Handed out under a second name as well; both change the same term.
  const { searchTerm, onSearchTermChange: setSearchTerm } = controls;
  const available = useAssetsBySearchTerm(portfolioAssetsAvailableToAllocate, searchTerm);
  const eligible = useAssetsBySearchTerm(eligibleEarnAssets, searchTerm);
  const dataList = useMemo(
    () => buildEarnSearchList(type, available, eligible),
    [type, available, eligible],
  );
  return { controls, searchTerm, setSearchTerm, dataList };
}
