/*
 * Fills a section of the explore tab with a row of prediction cards. The candidates are the
 * predictable assets without a position; those with a futures contract remain, cut to the
 * section's limit. The whole section, title included, stays away if futures aren't enabled, the
 * position sheet has no route or no asset is left.
 */
import { fromObservableStore$, useTap } from '@frontend/app-core';
import { SnapRow } from '@frontend/design-system-ui-kit-mobile';
import { instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';
import { useOptionalRoute } from '../../../base/navigation';
import type { ExploreCmsSection } from '../../../tabs/explore/data/model';
import {
  ITEM_OFFSET,
  SIDE_SPACING,
  useGetCarouselCardWidth,
} from '../../../tabs/explore/featured/measures';
import { ExploreSection } from '../../../tabs/explore/sections/ExploreSection';
import { useIsFuturesEnabled } from '../useIsFuturesEnabled';
import { PredictCard } from './PredictCard';
import { useAvailablePredictionAssets } from './useAvailablePredictionAssets';

const MOST_CARDS = 5;

const instruments$ = fromObservableStore$(instrumentsStore$.instruments);

/** For customers who may trade futures. */
export function PredictionsSection({ section }: { section: ExploreCmsSection }) {
  const isOffered = useIsFuturesEnabled();
  const canOpen = useOptionalRoute('FuturesPositionSheet') !== undefined;
  // Without a contract, an asset's card has nothing to show.
  const bases = useTap(instruments$).map(({ base }) => base.toUpperCase());
  // Filtered before the cut, so that an asset without a contract doesn't take up a card's place. A
  // limit of 0 is kept and hides the section; only a missing one becomes five.
  const assets = useAvailablePredictionAssets()
    .filter(({ asset }) => bases.includes(asset))
    .slice(0, section.section_view_limit ?? MOST_CARDS);
  const { cardWidth } = useGetCarouselCardWidth(assets.length);
  if (!isOffered || !canOpen || assets.length === 0) return null;
  return (
    <ExploreSection draft={section.draft} overflowContent title={section.title}>
      <SnapRow gap={ITEM_OFFSET} itemWidth={cardWidth} paddingHorizontal={SIDE_SPACING}>
        {assets.map((asset) => (
          <SnapRow.Item key={asset.asset} width={cardWidth}>
            <PredictCard asset={asset} displayedOn="explore" />
          </SnapRow.Item>
        ))}
      </SnapRow>
    </ExploreSection>
  );
}
