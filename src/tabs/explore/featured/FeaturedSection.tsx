/*
 * Turns a section from the editors into a snapping row of cards. Items are read and filtered by
 * type first, since the number that remains decides the card width and whether the section appears
 * at all. Each remaining item is then drawn by the component that `ITEMS` holds for its type.
 */
import { ErrorBoundary, SnapRow } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import type { ComponentType } from 'react';
import { type ExploreCmsSection, type FeaturedSize, readItems } from '../../content';
import { ExploreSection } from '../sections/ExploreSection';
import {
  AirdropItem,
  AssetItem,
  BasicItem,
  DoubleItem,
  type FeaturedItemProps,
  SingleItem,
} from './items';
import { ITEM_OFFSET, SIDE_SPACING, useFeaturedItemDimensions } from './measures';
import { type FeaturedCmsItem, getCardId } from './model';
import { VideoItem } from './VideoItem';

/**
 * The keys are the `type` values in the content. A new kind of card needs an entry here, or it is
 * filtered out.
 */
const ITEMS: Readonly<Record<string, ComponentType<FeaturedItemProps>>> = {
  airdrop: AirdropItem,
  asset: AssetItem,
  basic: BasicItem,
  double: DoubleItem,
  single: SingleItem,
  video: VideoItem,
};

interface FeaturedSectionProps {
  section: ExploreCmsSection;
  exploreTab: AssetTab;
  /**
   * Overrides the size that the section itself asks for.
   */
  size?: FeaturedSize;
}

/** Large cards of editors, of which this version leaves out those that it does not know. */
export function FeaturedSection({
  section,
  exploreTab,
  size = section.size,
}: FeaturedSectionProps) {
  const { title = '', hide_title: hideTitle, draft } = section;
  // `Object.hasOwn` looks at the table's own keys only, so a type such as "toString" is not taken
  // for a card.
  const items = readItems<FeaturedCmsItem>(section.items).filter(
    ({ type }) => type !== undefined && Object.hasOwn(ITEMS, type),
  );
  // Counted after the filter: of two items with one unknown, the other fills the width. The hook
  // has to stay above the early return.
  const { width } = useFeaturedItemDimensions({ size, fullWidth: items.length === 1 });
  if (items.length === 0) return null;
  return (
    <ExploreSection draft={draft} hideTitle={hideTitle} overflowContent title={title}>
      <SnapRow
        gap={ITEM_OFFSET}
        itemWidth={width}
        // A card that comes in front, once more is known of the customer, would be out of sight.
        key={items[0] && getCardId(items[0])}
        paddingHorizontal={SIDE_SPACING}
      >
        {items.map((item, index) => {
          // The filter has already ensured a match, but the types do not carry that, hence the
          // check below. The boundary around it confines a failing card to its own place.
          const Item = ITEMS[item.type ?? ''];
          return (
            <SnapRow.Item key={getCardId(item) ?? index} width={width}>
              <ErrorBoundary fallback={null} name={`Featured card ${item.type}`}>
                {Item && <Item exploreTab={exploreTab} item={item} size={size} title={title} />}
              </ErrorBoundary>
            </SnapRow.Item>
          );
        })}
      </SnapRow>
    </ExploreSection>
  );
}
