/*
 * Shows perpetual contracts as a row of small cards, sorted by what the variant asks for. The
 * section sorts, cuts and frames the contracts; each card tracks its press and then opens the
 * contract. It stays hidden without contracts or without the route for futures positions.
 */
import { ScrollRow } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { useOptionalRoute } from '../../../base/navigation';
import { type Perpetual, useSortedPerps } from '../../../markets/markets';
import { usePredictNavigationHandler } from '../../../trading/futures';
import type { ExploreCmsSection } from '../../content';

import { trackExploreAssetClick } from '../data/tracking';
import { DEFAULT_VIEW_LIMIT } from './AssetCarouselSection';
import { ExploreSection } from './ExploreSection';
import { OldSquareAssetCard, useSquareSize } from './SquareAssetCard';

interface PerpsAssetCardProps {
  item: Perpetual;
  squareSize: number;
  title: string;
  titleMeta?: string;
  exploreTab: AssetTab;
}

export function PerpsAssetCard({
  item,
  squareSize,
  title,
  titleMeta,
  exploreTab,
}: PerpsAssetCardProps) {
  const predict = usePredictNavigationHandler();
  // Cards and tracking take an asset, so one is built from the contract's asset. Opening uses the
  // ticker too, as the asset alone doesn't name the contract.
  const asset = { asset: item.asset, asset_class: 'currency' };
  function open() {
    void trackExploreAssetClick(title, titleMeta, asset, 'PerpsCarousel', exploreTab);
    predict({ assetName: item.asset, instrumentSymbol: item.ticker });
  }
  return <OldSquareAssetCard asset={asset} onPress={open} spacingEnd={3} squareSize={squareSize} />;
}

/** The contracts that are traded the most, or whose buyers or sellers pay the most to hold them. */
export function PerpsAssetCarouselSection({
  section,
  exploreTab,
}: {
  section: ExploreCmsSection;
  exploreTab: AssetTab;
}) {
  const { title = '', title_meta: titleMeta, subtitle, variant, draft } = section;
  // 'trendingPerps' sorts by volume, highest first. 'bullishPerps' takes the highest funding rates
  // and 'bearishPerps' the lowest, both one-sided. Other variants get the highest funding rates
  // without that restriction.
  const perpetuals = useSortedPerps({
    enabled: true,
    sortBy: variant === 'trendingPerps' ? 'volume' : 'fundingRate',
    sortDirection: variant === 'bearishPerps' ? 'asc' : 'desc',
    isOneSided: variant === 'bullishPerps' || variant === 'bearishPerps',
  });
  const squareSize = useSquareSize();
  // All hooks run before the return below, so their order stays the same when the list goes from
  // empty to filled.
  const canOpen = useOptionalRoute('FuturesPositionSheet') !== undefined;
  const shown = perpetuals.slice(0, section.section_view_limit ?? DEFAULT_VIEW_LIMIT);
  if (!canOpen || shown.length === 0) return null;
  // The key on ScrollRow mounts a new row when the tab changes, so it starts from the beginning
  // and the cards fade in again. Cards are keyed by asset, which must therefore be unique in the
  // list.
  return (
    <ExploreSection draft={draft} overflowContent skeleton={!title || !subtitle} title={title}>
      <ScrollRow key={exploreTab}>
        {shown.map((item) => (
          <Animated.View entering={FadeInRight.duration(200)} key={item.asset}>
            <PerpsAssetCard
              exploreTab={exploreTab}
              item={item}
              squareSize={squareSize}
              title={title}
              titleMeta={titleMeta}
            />
          </Animated.View>
        ))}
      </ScrollRow>
    </ExploreSection>
  );
}
