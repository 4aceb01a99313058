/*
 * Draws the tinted card of a spotlight carousel and its placeholders. The item's variant or its
 * place picks a tint; the theme turns that into a background, and a translucent layer may lie on
 * top. The caller supplies size and content.
 */
import { Foundation, readColor, type SpacingProps, useTheme } from '@frontend/design-system-core';
import { Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PriceListItem } from '../../../markets/markets';
import type { SpotlightCmsItem } from '../../content';

import { DraftBadge } from '../featured/DraftBadge';
import { ITEM_OFFSET_NUM, useGetCarouselCardWidth } from '../featured/measures';

const { purple, green, red } = Foundation.color;

/**
 * The order matters, as entries are picked by position. Without a known variant `index % 3`
 * reaches the first three: index 4 gives entry 1, which has no overlay. The last is reached
 * through 'sold' alone.
 */
const TINTS = [
  { background: 'container-bg', overlay: purple['opacity-8'] },
  { background: 'container-bg', overlay: undefined },
  { background: 'main-bg', overlay: green['opacity-8'] },
  { background: 'container-bg', overlay: red['opacity-8'] },
] as const;

/**
 * The numbers are positions in TINTS and must change with it. A match wins over the index, so
 * 'bought' gives entry 2 in any place.
 */
const TINTS_BY_VARIANT = new Map([
  ['hot', 1],
  ['bought', 2],
  ['sold', 3],
]);

/** Red stands only for what is sold; cards without a tint of their own take turns with the others. */
export const getTint = (variant: string | undefined, index: number) =>
  TINTS[TINTS_BY_VARIANT.get(variant ?? '') ?? index % 3] ?? TINTS[1];

/**
 * The background follows the theme, while the overlay is a fixed color and may be undefined.
 */
export function useVariantBackgroundStyle(variant: string | undefined, index: number) {
  const { background, overlay } = getTint(variant, index);
  return { backgroundColor: readColor('BG', useTheme(), background), overlayColor: overlay };
}

interface SpotlightContainerProps {
  item: SpotlightCmsItem;
  /** The place in its carousel. */
  index: number;
  /**
   * The width is exact, but the height is a minimum, so longer content makes the card grow.
   */
  cardWidth: number;
  cardHeight: number;
  spacingProps?: SpacingProps;
  children: ReactNode;
}

export function SpotlightContainer({
  item,
  index,
  cardWidth,
  cardHeight,
  spacingProps,
  children,
}: SpotlightContainerProps) {
  const { backgroundColor, overlayColor } = useVariantBackgroundStyle(item.variant, index);
  // spacingProps come first, so the end spacing set here can't be overridden by them. The overlay
  // is drawn last and so tints the content too; without pointerEvents "none" it would catch the
  // touches meant for the children.
  return (
    <Layout
      {...spacingProps}
      spacingEnd={ITEM_OFFSET_NUM}
      style={[styles.card, { width: cardWidth, minHeight: cardHeight, backgroundColor }]}
    >
      {item.draft && <DraftBadge end={10} top={10} />}
      {children}
      {overlayColor && (
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, { backgroundColor: overlayColor }]}
        />
      )}
    </Layout>
  );
}

/**
 * Takes its width from the same measure as the featured carousel and its height from the children.
 */
export const SpotlightContainerSkeleton = ({ children }: { children?: ReactNode }) => (
  <Skeleton style={[styles.card, { width: useGetCarouselCardWidth(0).cardWidth }]}>
    {children}
  </Skeleton>
);

/**
 * Returns bare rows with an empty asset, so the parent has to provide the spacing around them.
 */
export const SpotlightListSkeleton = ({ numItems = 3 }: { numItems?: number }) =>
  Array.from({ length: numItems }, (_, index) => `skeleton-${index}`).map((key) => (
    <PriceListItem
      asset={{ asset: '', asset_class: 'equity' }}
      key={key}
      skeleton
      verticalPaddingSize="md"
    />
  ));

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: Foundation.borderRadius[6],
    borderCurve: 'continuous',
  },
});
