/*
 * Shows a row of prediction cards for assets that have a futures contract. The contracts come from
 * the live instruments store and the candidates from a hook; the section keeps their overlap, cuts
 * it to the limit, and sizes the cards by what is left.
 */
import { fromObservableStore$, useTap } from '@frontend/app-core';
import { SnapRow } from '@frontend/design-system-ui-kit-mobile';
import { instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';
import { useOptionalRoute } from '../../../base/navigation';
import { useIsFuturesEnabled } from '../../../markets/futures';
import { PredictCard, useAvailablePredictionAssets } from '../../../trading/futures';
import type { ExploreCmsSection } from '../../content';

import { ITEM_OFFSET, SIDE_SPACING, useGetCarouselCardWidth } from '../featured/measures';
import { ExploreSection } from '../sections/ExploreSection';

/**
 * It applies when the content sets no limit. A limit of 0 counts as set, and hides the section.
 */
const MOST_CARDS = 5;

/**
 * Created once outside the component, so renders share one stream.
 */
const instruments$ = fromObservableStore$(instrumentsStore$.instruments);

/** For customers who may trade futures. */
export function PredictionsSection({ section }: { section: ExploreCmsSection }) {
  const isOffered = useIsFuturesEnabled();
  // Where the navigator has no such route, the section stays hidden.
  const canOpen = useOptionalRoute('FuturesPositionSheet') !== undefined;
  // Without a contract, an asset's card has nothing to show.
  const bases = useTap(instruments$).map(({ base }) => base.toUpperCase());
  // Filtering comes before the cut, so assets without a contract don't use up places: of six
  // assets with one such, five cards remain.
  const assets = useAvailablePredictionAssets()
    .filter(({ asset }) => bases.includes(asset))
    .slice(0, section.section_view_limit ?? MOST_CARDS);
  const { cardWidth } = useGetCarouselCardWidth(assets.length);
  // This return has to follow the hooks above, which must run on each render.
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
