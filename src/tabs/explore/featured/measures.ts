/*
 * Holds the sizes and distances of featured cards and carousels, and works out card widths from
 * the current width of the app, so that they follow a rotation or resize.
 */
import { Foundation, type SpacingStep, useAppDimensions } from '@frontend/design-system-core';
import type { FeaturedSize } from '../../content';

/** In layout points. */
export const HEIGHT_VALUES = {
  ASSET_CARD_BASE: 100,
  LIST_ITEM: 60,
  FEATURED_CARD: 280,
  FEATURED_CARD_COMPACT: 168,
  FEATURED_CAROUSEL_COMPONENT: 340,
  ASSET_CAROUSEL: 189,
  SPOTLIGHT_BASE: 216,
  BUNDLE_ASSET_LIST_ITEM: 110,
} as const;

/**
 * The step on the spacing scale; `ITEM_OFFSET` is the same distance in points.
 */
export const ITEM_OFFSET_NUM: SpacingStep = 4;
/** Between two cards. */
export const ITEM_OFFSET = Foundation.spacing[ITEM_OFFSET_NUM];
/** Between the cards and the edges of the screen. */
export const SIDE_SPACING = Foundation.spacing[5];
/** What shows of the next card. */
const PEEK = Foundation.spacing[7];

export const CARD_HEIGHT_3_ITEMS = 293;
export const CARD_HEIGHT_5_ITEMS = 387;

/**
 * Knows two heights only: 3 rows give 293, and any other number, such as 4, gives 387.
 */
export const getCardHeight = (rows: number): number =>
  rows === 3 ? CARD_HEIGHT_3_ITEMS : CARD_HEIGHT_5_ITEMS;

/**
 * Among several cards, the first starts at `SIDE_SPACING` and ends `ITEM_OFFSET + PEEK` before the
 * far edge, so the next one shows by `PEEK`. A lone card keeps the side spacing on both sides.
 */
export function useFeaturedItemDimensions({
  size = 'default',
  fullWidth = false,
}: {
  size?: FeaturedSize;
  fullWidth?: boolean;
} = {}) {
  const { width } = useAppDimensions();
  return {
    width: width - (fullWidth ? 2 * SIDE_SPACING : SIDE_SPACING + ITEM_OFFSET + PEEK),
    height: HEIGHT_VALUES[size === 'compact' ? 'FEATURED_CARD_COMPACT' : 'FEATURED_CARD'],
  };
}

/**
 * The interval is a card plus one gap, so each snap moves on by exactly one card. An empty list
 * counts as a single item.
 */
export function useGetCarouselCardWidth(itemsLen: number) {
  const { width } = useAppDimensions();
  const isSingleItem = itemsLen <= 1;
  const cardWidth = width - (isSingleItem ? 2 * SIDE_SPACING : SIDE_SPACING + ITEM_OFFSET + PEEK);
  return { cardWidth, isSingleItem, snapToInterval: cardWidth + ITEM_OFFSET };
}
