import { type AssetReference, getAssetKey } from '@frontend/trading-utils';

/**
 * Puts one favourite in the place of another. The stored list may hold some that are not shown at
 * the moment, so places on the screen are not places in it.
 */
export function moveFavourite(
  favourites: readonly AssetReference[],
  moved: AssetReference | undefined,
  target: AssetReference | undefined,
): AssetReference[] {
  const keys = favourites.map(getAssetKey);
  const from = moved ? keys.indexOf(getAssetKey(moved)) : -1;
  const to = target ? keys.indexOf(getAssetKey(target)) : -1;
  const list = [...favourites];
  if (from >= 0 && to >= 0) list.splice(to, 0, ...list.splice(from, 1));
  return list;
}
