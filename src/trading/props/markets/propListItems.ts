/*
 * Describes the rows of one mixed list as a union told apart by `type`. Guards made by `guardOf`
 * narrow a row to its kind, and `keyExtractor` builds on them to give each row its key.
 */
import type { PropHolding } from '@frontend/props-trading';
import { type AssetLike, getKey } from '@frontend/trade-foundation';
import type { ExternalMarket } from '@frontend/zweb-internal-handlers';

interface AssetFields extends AssetLike {
  asset_class: 'external_pair';
}

export type PropListAssetItem = AssetFields & { type: 'market'; market: ExternalMarket };
export type PropViewHeaderItem = { type: 'header'; title: string };
export type PropMarketFilterItem = { type: 'filter' };
export type PropListAssetSkeletonItem = { type: 'skeleton' };
export type PropBalanceHeadingItem = { type: 'balance-heading' };
export type PropBalanceListItem = AssetFields & { type: 'balance'; holding: PropHolding };

/** A row of the list of markets. */
export type PropListItem =
  | PropListAssetItem
  | PropViewHeaderItem
  | PropMarketFilterItem
  | PropListAssetSkeletonItem
  | PropBalanceHeadingItem
  | PropBalanceListItem;

/**
 * Only the tag is compared at run time; the type argument ties the literal to its item, so a
 * mistyped tag doesn't compile.
 */
const guardOf =
  <Item extends PropListItem>(type: Item['type']) =>
  (item: object): item is Item =>
    'type' in item && item.type === type;

export const isPropListAssetItem = guardOf<PropListAssetItem>('market');
export const isPropViewHeaderItem = guardOf<PropViewHeaderItem>('header');
export const isPropMarketFilterItem = guardOf<PropMarketFilterItem>('filter');
export const isPropListAssetSkeletonItem = guardOf<PropListAssetSkeletonItem>('skeleton');
export const isPropBalanceHeadingItem = guardOf<PropBalanceHeadingItem>('balance-heading');
export const isPropBalanceListItem = guardOf<PropBalanceListItem>('balance');

export function keyExtractor(item: PropListItem, index: number): string {
  // The type goes in front because a pair that is held can also be listed as a market, and both
  // rows would otherwise share a key.
  if (isPropListAssetItem(item) || isPropBalanceListItem(item)) {
    return `${item.type}-${getKey(item)}`;
  }
  // Skeletons carry no data, so their position has to tell them apart: skeleton-0, skeleton-1.
  if (isPropListAssetSkeletonItem(item)) return `skeleton-${index}`;
  if (isPropMarketFilterItem(item) || isPropBalanceHeadingItem(item)) return item.type;
  return `header-${item.title}`;
}

export const getItemType = (item: PropListItem) => item.type;
