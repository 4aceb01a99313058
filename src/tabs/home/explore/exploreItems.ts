/*
 * Turns the state of the explore section into a flat list of typed items that a list can render.
 * buildRows picks the body, a failure before loading before emptiness before rows, and
 * buildExploreSectionItems puts the filters in front and gives each card item its place. The key
 * functions then derive stable keys from the same items. Everything here is pure, so the outcome
 * depends on the state alone.
 */
import type { DexToken } from '@frontend/dex-trading';
import type { AssetEntry } from '@frontend/trade-foundation';
import { getAssetKey } from '@frontend/trading-utils';
import type { Perpetual } from '../../../markets/markets';
import type { HomeFilterType } from '../filters/filterTypes';

export const EXPLORE_SECTION = 'explore';

const SKELETON_ROWS = 5;

export type ExploreRow = AssetEntry | Perpetual | DexToken;

/** An item's place in the card that holds the section's body. */
export interface CardPlace {
  isFirst: boolean;
  isLast: boolean;
  animate: boolean;
}

/**
 * The type tag tells the renderer which row to draw. Only plain assets can carry the spotlight.
 */
export type RowContent =
  | { type: 'asset'; asset: AssetEntry; useSpotlight: boolean }
  | { type: 'perpsAsset'; asset: Perpetual }
  | { type: 'dexAsset'; token: DexToken };

type CardContent =
  | RowContent
  | { type: 'secondaryFilter' | 'skeleton' | 'perpsIntroBanner' | 'bundlesEducationBanner' }
  | { type: 'seeMoreButton' | 'manageFavoritesButton' | 'withoutRows' };

type Body = (CardContent | { type: 'emptyFavorites' })[];

export type CardItem = CardContent & { container: CardPlace };

export type ExploreItem = { section: typeof EXPLORE_SECTION } & (
  | CardItem
  | { type: 'primaryFilter' }
  | { type: 'emptyFavorites' }
);

export interface ExploreState {
  isLoading: boolean;
  showSecondaryFilter: boolean;
  filter: HomeFilterType;
  rows: readonly ExploreRow[];
  isAuthenticated: boolean;
  animatedCount: number;
  /** The rows can't be had, or not with their prices. */
  isFailing?: boolean;
  /** False where this build lacks the screen that the item leads to. */
  hasIntro?: boolean;
}

/**
 * A ticker property is what marks a contract; the check also accepts unknown input, including
 * null.
 */
export const isPerpsListItem = (item: unknown): item is Perpetual =>
  typeof item === 'object' && item !== null && 'ticker' in item;

/**
 * The tokenId test comes first, so a row with both tokenId and ticker counts as an on-chain token.
 */
export function toRowContent(row: ExploreRow, useSpotlight = false): RowContent {
  if ('tokenId' in row) return { type: 'dexAsset', token: row };
  if (isPerpsListItem(row)) return { type: 'perpsAsset', asset: row };
  return { type: 'asset', asset: row, useSpotlight };
}

const INTROS: Partial<Record<HomeFilterType, Body>> = {
  perps: [{ type: 'perpsIntroBanner' }],
  bundles: [{ type: 'bundlesEducationBanner' }],
};

/**
 * An entry replaces the usual "see more" button. The empty list for forex therefore means no
 * ending at all, unlike a missing entry.
 */
const ENDINGS: Partial<Record<HomeFilterType, Body>> = {
  favorites: [{ type: 'manageFavoritesButton' }],
  forex: [],
};

function buildRows({ filter, rows, hasIntro = true, ...state }: ExploreState): Body {
  // Failure wins even when rows exist, because they may lack their prices.
  if (state.isFailing) return [{ type: 'withoutRows' }];
  if (state.isLoading) return Array.from({ length: SKELETON_ROWS }, () => ({ type: 'skeleton' }));
  if (rows.length === 0)
    return [{ type: filter === 'favorites' ? 'emptyFavorites' : 'withoutRows' }];
  // The spotlight needs a signed-in customer and no secondary filter, and then falls on the first
  // row only.
  const hasSpotlight = state.isAuthenticated && !state.showSecondaryFilter;
  return [
    ...((hasIntro && INTROS[filter]) || []),
    ...rows.map((row, index) => toRowContent(row, hasSpotlight && index === 0)),
    ...(ENDINGS[filter] ?? [{ type: 'seeMoreButton' }]),
  ];
}

export function buildExploreSectionItems(state: ExploreState): ExploreItem[] {
  const section = EXPLORE_SECTION;
  const body = buildRows(state);
  // This must happen before placeOf is used, since the filter then becomes the first slice of the
  // card and counts towards both the length and animatedCount. With an animatedCount of 3, the
  // filter and the two items after it animate.
  if (state.showSecondaryFilter) body.unshift({ type: 'secondaryFilter' });
  const placeOf = (index: number) => ({
    isFirst: index === 0,
    isLast: index === body.length - 1,
    animate: index < state.animatedCount,
  });
  return [
    { section, type: 'primaryFilter' },
    ...body.map(
      (content, index): ExploreItem =>
        content.type === 'emptyFavorites'
          ? { section, ...content }
          : { section, ...content, container: placeOf(index) },
    ),
  ];
}

export function keyOfRow(row: RowContent): string {
  if (row.type === 'dexAsset') return row.token.tokenId;
  return row.type === 'asset' ? getAssetKey(row.asset) : row.asset.ticker;
}

/**
 * Items other than rows and skeletons use their type as key, so each such type may occur only once
 * in a section. Skeletons add the index: after both filters the first is skeleton-2.
 */
export function keyOfExploreItem(item: ExploreItem, index: number): string {
  if ('asset' in item || 'token' in item) return keyOfRow(item);
  return item.type === 'skeleton' ? `skeleton-${index}` : item.type;
}
