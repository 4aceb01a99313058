/*
 * Decides which headers a list of assets may have and above which row each one stands.
 * `getHeaders` gives the enabled set, which the caller passes to `getHeaderIndexes` with the same
 * assets and status maps. Nothing is sorted here: the index is that of the first asset of a kind,
 * so a header covers its whole group only if the list was put in order before.
 */
import type { AssetReference } from '@frontend/trading-utils';
import { isMarked, type StatusMap, type StatusMaps } from './order';

export enum HeaderName {
  Fiat = 0,
  Crypto = 1,
  ComingSoon = 2,
  Unavailable = 3,
  TokenizedAssets = 4,
}

export type HeaderSet = Partial<Record<HeaderName, true>>;

export interface HeadedList extends StatusMaps {
  assets: readonly AssetReference[];
  searchTerm?: string;
  filterByType?: string;
}

const ALL_HEADERS: HeaderSet = {
  [HeaderName.Fiat]: true,
  [HeaderName.Crypto]: true,
  [HeaderName.ComingSoon]: true,
  [HeaderName.Unavailable]: true,
  [HeaderName.TokenizedAssets]: true,
};

/** Results have no headers, and a list of one type only those that set some of its assets apart. */
export function getHeaders(
  { assets, searchTerm, filterByType, unavailableAssetsMap, comingSoonAssetsMap }: HeadedList,
  isTokenized: (asset: AssetReference) => boolean,
): HeaderSet {
  if (searchTerm) return {};
  if (!filterByType) return ALL_HEADERS;
  const has = (map: StatusMap | undefined) => assets.some((asset) => isMarked(map, asset));
  return {
    ...(has(unavailableAssetsMap) && { [HeaderName.Unavailable]: true }),
    ...(has(comingSoonAssetsMap) && { [HeaderName.ComingSoon]: true }),
    ...(assets.some(isTokenized) && { [HeaderName.TokenizedAssets]: true }),
  };
}

/**
 * The first test that holds wins, so each asset belongs to one header: a fiat currency that is
 * coming soon counts as coming soon, and an unavailable tokenized stock as unavailable.
 */
function headerOf(asset: AssetReference, maps: StatusMaps): HeaderName {
  if (isMarked(maps.comingSoonAssetsMap, asset)) return HeaderName.ComingSoon;
  if (isMarked(maps.unavailableAssetsMap, asset)) return HeaderName.Unavailable;
  if (asset.asset_class === 'tokenized_asset') return HeaderName.TokenizedAssets;
  return asset.subclass === 'fiat' ? HeaderName.Fiat : HeaderName.Crypto;
}

/** The row above which each header stands; missing for one that is not enabled or has no assets. */
export function getHeaderIndexes({
  assets,
  headers,
  ...maps
}: HeadedList & { headers: HeaderSet }) {
  function indexOf(header: HeaderName) {
    const index = assets.findIndex((asset) => headerOf(asset, maps) === header);
    // Row 0 is a valid place, so the test is `>= 0`; a check for truthiness would lose the header
    // at the top of the list.
    return headers[header] && index >= 0 ? index : undefined;
  }
  return {
    fiatHeaderIndex: indexOf(HeaderName.Fiat),
    cryptoHeaderIndex: indexOf(HeaderName.Crypto),
    comingSoonHeaderIndex: indexOf(HeaderName.ComingSoon),
    unavailableHeaderIndex: indexOf(HeaderName.Unavailable),
    tokenizedAssetsHeaderIndex: indexOf(HeaderName.TokenizedAssets),
  };
}
