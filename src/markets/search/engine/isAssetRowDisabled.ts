/*
 * Works out why an asset can't be traded as usual, and from that whether its row is disabled.
 * Delistings and the sell-only state of a stock are weighed first, and the status maps are
 * consulted only for what can still be bought.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import { type Delisting, findDelisting, getAssetUses } from '../../markets';
import { isMarked, type StatusMaps } from './order';

export type AssetRowStatus = 'comingSoon' | 'unavailable' | 'sellOnly';

export function getAssetRowStatus(
  entry: AssetEntry,
  { unavailableAssetsMap, comingSoonAssetsMap }: StatusMaps,
  delistings: readonly Delisting[],
): AssetRowStatus | undefined {
  const isSellOnlyShare =
    entry.kind === 'equity' &&
    entry.asset_class === 'equity' &&
    entry.data.instrument_status === 'sell_only';
  const { canBuy, canSell } = getAssetUses(findDelisting(delistings, entry), isSellOnlyShare);
  // An asset that is sell-only and also marked unavailable is therefore reported as `sellOnly`.
  // Either status disables the row.
  if (!canBuy) return canSell ? 'sellOnly' : 'unavailable';
  if (isMarked(unavailableAssetsMap, entry)) return 'unavailable';
  return isMarked(comingSoonAssetsMap, entry) ? 'comingSoon' : undefined;
}

/** An asset that is coming soon can be looked at, but not bought: `comingSoon` disables it too. */
export function isAssetRowDisabled(
  entry: AssetEntry,
  maps: StatusMaps,
  delistings: readonly Delisting[],
  { comingSoon }: { comingSoon: boolean },
): boolean {
  const status = getAssetRowStatus(entry, maps, delistings);
  return status === 'comingSoon' ? comingSoon : status !== undefined;
}
