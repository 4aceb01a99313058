import { getUnderlyingEquitySymbol } from './symbolLookups';

export interface UnifiedFavourite {
  asset: string;
  asset_class: string;
}

/** One text for all favourites that stand for the same thing: an equity and its tokenized twin. */
function getIdentity({ asset, asset_class }: UnifiedFavourite): string {
  if (asset_class === 'equity') return asset;
  if (asset_class === 'tokenized_asset') return getUnderlyingEquitySymbol(asset) || asset;
  return `${asset_class}:${asset}`;
}

export const areEquivalentUnifiedFavourites = (a: UnifiedFavourite, b: UnifiedFavourite) =>
  getIdentity(a) === getIdentity(b);

/** Keeps the first favourite of each identity. */
export function normalizeUnifiedFavourites<Favourite extends UnifiedFavourite>(
  favourites: readonly Favourite[],
): Favourite[] {
  const byIdentity = new Map<string, Favourite>();
  for (const favourite of favourites) {
    const identity = getIdentity(favourite);
    if (!byIdentity.has(identity)) byIdentity.set(identity, favourite);
  }
  return [...byIdentity.values()];
}
