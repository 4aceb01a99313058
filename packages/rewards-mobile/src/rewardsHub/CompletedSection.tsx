/*
 * Draws the hub's block of completed rewards and shares its full-width card and page inset with
 * other screens. The section cuts the items down and decides on the "see all" link, then the list
 * picks one wide card or a row of tiles. The row cancels the page's side padding with a negative
 * margin of the same size and puts it back inside the scroller, so a screen that holds it must pad
 * by PAGE_INSET too.
 */
import { Foundation, isPro, type SpacingStep } from '@frontend/design-system-core';
import { ScrollRow } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { View } from 'react-native';
import { Section } from '../components';
import { useRewardsNavigation } from '../navigation';
import { ItemCard } from './ItemCard';
import { keyOf, type RewardsHubItem } from './items/types';
import { useTranslation } from './texts';

const MOST_SHOWN = 5;
const MOST_WITHOUT_SEE_ALL = 3;

/** Beside the hub's content. */
export const PAGE_INSET: SpacingStep = isPro ? 3 : 6;

interface CompletedItemsProps {
  completedItems: readonly RewardsHubItem[];
}

/** A finished reward across the screen. */
export const renderCompletedItem = ({ item }: { item: RewardsHubItem }) => (
  <ItemCard item={item} place="Card" />
);

/**
 * Memoised by item, so a new array around the same item objects doesn't redraw the tiles.
 */
export const CompletedListItem = memo(function CompletedListItem({
  hubItem,
}: {
  hubItem: RewardsHubItem;
}) {
  return <ItemCard item={hubItem} place="Tile" />;
});

/** A lone one fills the width; several scroll from one edge of the screen to the other. */
export const CompletedList = memo(function CompletedList({ completedItems }: CompletedItemsProps) {
  // Two items are enough to tell one from several.
  const [first, second] = completedItems;
  if (first && !second) return renderCompletedItem({ item: first });
  return (
    <View style={{ marginHorizontal: -Foundation.spacing[PAGE_INSET] }}>
      <ScrollRow spacingHorizontal={PAGE_INSET}>
        {completedItems.map((item) => (
          <CompletedListItem hubItem={item} key={keyOf(item)} />
        ))}
      </ScrollRow>
    </View>
  );
});

export function CompletedSection({ completedItems }: CompletedItemsProps) {
  const { t } = useTranslation();
  const { navigateToCompleted } = useRewardsNavigation().rewardsHub;
  // Stands after the hooks, which must run in the same order on every render.
  if (completedItems.length === 0) return null;
  // With 3 items there is no link; with 4 there is one, though the row still holds all 4; with 6
  // the row stops after 5.
  const hasSeeAll = completedItems.length > MOST_WITHOUT_SEE_ALL;
  return (
    <Section
      onPressSeeAll={hasSeeAll ? () => navigateToCompleted?.() : undefined}
      title={t('rewardsHub.sections.completed')}
    >
      <CompletedList completedItems={completedItems.slice(0, MOST_SHOWN)} />
    </Section>
  );
}
