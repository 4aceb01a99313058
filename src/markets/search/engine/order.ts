import type { AssetEntry } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';

/** By code. An entry marks the asset; its value tells the class that is meant. */
export type StatusMap = Readonly<Record<string, AssetReference | undefined>>;

export const isMarked = (
  map: StatusMap | undefined,
  { asset, asset_class }: AssetReference,
): boolean => map?.[asset]?.asset_class === asset_class;

export interface StatusMaps {
  unavailableAssetsMap?: StatusMap;
  comingSoonAssetsMap?: StatusMap;
}

export interface DefaultOrder extends StatusMaps {
  favourUSDG?: boolean;
}

/** The order that every list ends with. Assets that are alike in all four tests keep their places. */
export function sortByDefaultOrder<Asset extends AssetReference>(
  assets: readonly Asset[],
  { unavailableAssetsMap, comingSoonAssetsMap, favourUSDG = false }: DefaultOrder,
): Asset[] {
  // Each test weighs more than all that follow it together.
  const placeOf = (asset: Asset) =>
    (favourUSDG && asset.asset === 'USDG' ? 0 : 8) +
    (isMarked(comingSoonAssetsMap, asset) ? 4 : 0) +
    (asset.subclass === 'fiat' ? 0 : 2) +
    (isMarked(unavailableAssetsMap, asset) ? 1 : 0);
  // With sixteen places, dealing the assets out is one pass, where sorting thousands is many.
  const places = Array.from({ length: 16 }, (): Asset[] => []);
  for (const asset of assets) places[placeOf(asset)]?.push(asset);
  return ([] as Asset[]).concat(...places);
}

export const marketCapOf = (entry: AssetEntry): number =>
  entry.kind === 'equity' ? Number(entry.data.market_cap ?? 0) : 0;

export const sortTokenizedEquitiesByMarketCap = <Asset extends AssetEntry>(
  assets: readonly Asset[],
): Asset[] => [...assets].sort((one, other) => marketCapOf(other) - marketCapOf(one));

/** Goes by the code alone: give it a list of one class, or a namesake of another drops out. */
export function moveRecentlyTradedToTopOfTheList<Asset extends AssetReference>(
  list: readonly Asset[],
  recentlyTraded: readonly AssetReference[],
): {
  assetsWithRecentlyTraded: readonly Asset[];
  firstRecentlyTradedAssetIndex?: number;
  lastRecentlyTradedAssetIndex?: number;
} {
  if (recentlyTraded.length === 0) return { assetsWithRecentlyTraded: list };
  const byCode = new Map(list.map((entry) => [entry.asset, entry]));
  const codes = new Set(recentlyTraded.map(({ asset }) => asset));
  const top = [...codes].flatMap((code) => byCode.get(code) ?? []);
  return {
    assetsWithRecentlyTraded: [...top, ...list.filter(({ asset }) => !codes.has(asset))],
    firstRecentlyTradedAssetIndex: top.length > 0 ? 0 : undefined,
    lastRecentlyTradedAssetIndex: top.length - 1,
  };
}

/** Sorts in place, and the store's lists are frozen: hand it a copy. */
export function sortAssetsByFavorites<Asset extends { asset: string }>(
  assets: Asset[],
  favouriteCodes: readonly string[],
): Asset[] {
  const placeOf = ({ asset }: Asset) => {
    const place = favouriteCodes.indexOf(asset);
    return place < 0 ? favouriteCodes.length : place;
  };
  return assets.sort((one, other) => placeOf(one) - placeOf(other));
}
