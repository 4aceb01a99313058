/*
 * Draws a titled row of square asset cards and decides what a press and a long press on them do.
 * The title, its meta and the tab travel from the section down to the cards, because tracking
 * reports them with a press. An empty list is drawn as placeholders, whether it is still loading
 * or has nothing in it, so a caller that knows it is empty has to handle that itself.
 */
import { ScrollRow } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { getKey } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { useRootNavigation } from '../../../base/navigation';
import { useUnifiedAssetDetailsNavigation } from '../../../markets/markets';
import { useLongPressEnabled } from '../../../trading/trade';

import { trackExploreAssetClick } from '../data/tracking';
import { ExploreSection } from './ExploreSection';
import { FilteredAssetSkeleton } from './FilteredAssetSkeleton';
import { SquareAssetCard, useSquareSize } from './SquareAssetCard';

interface CardPlace {
  /** Of the section. */
  title: string;
  titleMeta?: string;
  exploreTab: AssetTab;
}

/** What a press on an asset's card does, and a long one. */
export function useAssetCardActions({ title, titleMeta, exploreTab }: CardPlace) {
  const navigation = useRootNavigation();
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  // Where long presses are off, the handler is undefined and not a function that does nothing, so
  // the card can tell.
  return {
    onPress(asset: AssetReference) {
      // Tracking isn't awaited, so it can't hold up the navigation. The section kind is fixed, so
      // other users of this hook are reported as 'AssetCarousel' as well.
      void trackExploreAssetClick(title, titleMeta, asset, 'AssetCarousel', exploreTab);
      navigateToAsset(asset);
    },
    onLongPress: useLongPressEnabled()
      ? ({ asset, asset_class }: AssetReference) =>
          navigation.navigate('LongPressAssetPanel', {
            asset: { asset, asset_class },
            filterCategory: 'TRADING',
            from: 'explore',
          })
      : undefined,
  };
}

/**
 * The card's place is gathered from the remaining props and goes to the actions, not to the card.
 */
export const AssetCarouselItem = ({
  asset,
  squareSize,
  ...place
}: CardPlace & { asset: AssetReference; squareSize: number }) => (
  <Animated.View entering={FadeInRight.duration(200)}>
    <SquareAssetCard
      {...useAssetCardActions(place)}
      asset={asset}
      spacingEnd={3}
      squareSize={squareSize}
    />
  </Animated.View>
);

export interface AssetCarouselBaseProps extends CardPlace {
  data: readonly AssetReference[];
  /** The title waits for it. */
  description: string;
  rightText?: string;
  onSeeAllPress?: () => void;
  draft?: boolean;
}

/** A row of assets, or of their placeholders while there are none. */
export function AssetCarouselBase({
  data,
  description,
  rightText,
  onSeeAllPress,
  draft,
  ...place
}: AssetCarouselBaseProps) {
  // Measured once for the row and handed down, so the cards share one size.
  const squareSize = useSquareSize();
  return (
    <ExploreSection
      draft={draft}
      onRightPress={onSeeAllPress}
      overflowContent
      rightText={rightText}
      skeleton={!place.title || !description}
      title={place.title}
    >
      <ScrollRow scrollEnabled={data.length > 0}>
        {data.length === 0 && <FilteredAssetSkeleton />}
        {data.map((asset) => (
          <AssetCarouselItem {...place} asset={asset} key={getKey(asset)} squareSize={squareSize} />
        ))}
      </ScrollRow>
    </ExploreSection>
  );
}
