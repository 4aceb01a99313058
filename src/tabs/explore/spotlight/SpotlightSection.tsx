/*
 * Draws a sideways row of snapping cards, each with a header and up to five assets from one CMS
 * item. SpotlightSection reads the items, settles the row count and card size for the whole
 * section, and picks which of two list components loads the assets. Both lists spread the result
 * of their hook into Rows, which decides between a skeleton, a message and the price rows. The
 * header of a card can open the full list for the same item.
 */
import { Button, Layout, SnapRow, StateMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { useTranslation as useCommonTranslation } from '@frontend/monorepo-intl-legacy';
import {
  type AssetEntry,
  getKey,
  hasGetReferenceBundleData,
  useIsExploreSearchApiEnabled,
} from '@frontend/trade-foundation';
import { StyleSheet, View } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import { PriceListItem } from '../../../markets/markets';
import { BundlePerformanceRightLabel } from '../../../markets/search';
import { type ExploreCmsSection, readItems, type SpotlightCmsItem } from '../../content';

import { trackExploreButtonClick } from '../data/tracking';
import { getCardHeight, SIDE_SPACING, useGetCarouselCardWidth } from '../featured/measures';
import { useAssetCardActions } from '../sections/AssetCarousel';
import { getListVariant } from '../sections/AssetCarouselSection';
import { ExploreSection } from '../sections/ExploreSection';
import { useTranslation } from '../texts';
import { SpotlightContainer, SpotlightListSkeleton } from './SpotlightContainer';
import { useLegacySpotlightItemAssets, useSpotlightItemAssets } from './useSpotlightItemAssets';

interface SpotlightListProps {
  item: SpotlightCmsItem;
  exploreTab: AssetTab;
  rows: number;
}

/**
 * Takes the assets and the loading state as props, so both sources share one way of drawing them.
 * Loading is tested before emptiness: an empty list that is still on its way gets the skeleton,
 * and the message appears only once the answer is known to be empty.
 */
function Rows({
  item,
  exploreTab,
  rows,
  assets,
  isLoading,
}: SpotlightListProps & { assets: readonly AssetEntry[]; isLoading: boolean }) {
  const { t } = useTranslation();
  // onLongPress may be missing. It is then passed on as a missing handler and not wrapped in a
  // function that would have nothing to call.
  const { onPress, onLongPress } = useAssetCardActions({ title: item.title ?? '', exploreTab });
  if (isLoading) return <SpotlightListSkeleton numItems={rows} />;
  if (assets.length === 0) return <StateMessage body={t('EXPLORE.SPOTLIGHT.EMPTY')} />;
  return assets
    .slice(0, rows)
    .map((asset) => (
      <PriceListItem
        asset={asset}
        key={getKey(asset)}
        onLongPress={onLongPress && (() => onLongPress(asset))}
        onPress={() => onPress(asset)}
        right={
          hasGetReferenceBundleData(asset) ? (
            <BundlePerformanceRightLabel bundle={asset} />
          ) : undefined
        }
        verticalPaddingSize="md"
      />
    ));
}

/**
 * Each source has a component of its own because its hook can't be called conditionally. When the
 * flag flips, React sees another component type and mounts it afresh, so the two hooks never share
 * state.
 */
const SpotlightList = (props: SpotlightListProps) => (
  <Rows {...props} {...useSpotlightItemAssets(props.item, props.exploreTab)} />
);
const LegacySpotlightList = (props: SpotlightListProps) => (
  <Rows {...props} {...useLegacySpotlightItemAssets(props.item, props.exploreTab)} />
);

function SpotlightHeader({ item, exploreTab }: Omit<SpotlightListProps, 'rows'>) {
  const { t } = useCommonTranslation();
  const { t: explore } = useTranslation();
  const navigation = useRootNavigation();
  const { title = '', subtitle = '', subclass, category, variant } = item;
  // Tracking isn't awaited, so the list opens without waiting for it. The list gets the same
  // subclass and category as the card, while the variant goes through getListVariant first.
  function seeAll() {
    void trackExploreButtonClick(title, undefined, 'SpotlightDetailList', exploreTab);
    navigation.navigate('ExploreSectionListView', {
      variant: getListVariant(variant),
      title,
      subtitle,
      assetTab: exploreTab,
      subclass,
      category,
    });
  }
  // An item of the variant 'custom' gets no button, since it is a hand-picked set of assets and
  // not a query that a longer list could repeat.
  return (
    <Layout>
      <Layout align="center" gap={3} horizontal justify="between">
        <Text
          accessibilityRole="header"
          adjustsFontSizeToFit
          flexShrink={1}
          numberOfLines={1}
          type="heading6"
        >
          {title}
        </Text>
        {variant !== 'custom' && (
          <Button
            accessibilityLabel={explore('ACCESSIBILITY.EXPLORE.SEE_ALL_LABEL', { title })}
            emphasis="none"
            flush="end"
            onPress={seeAll}
            size="sm"
            text={t('COMMON.SEE_ALL')}
            tone="neutral"
          />
        )}
      </Layout>
      <Text numberOfLines={2} tone="neutral" type="body3">
        {subtitle}
      </Text>
    </Layout>
  );
}

/** Cards that each list a few assets of a theme. */
export function SpotlightSection({
  section,
  exploreTab,
}: {
  section: ExploreCmsSection;
  exploreTab: AssetTab;
}) {
  const items = readItems<SpotlightCmsItem>(section.items);
  // Only a limit of exactly 5 gives five rows; 4, 10 or no limit at all give three. The card
  // height comes from this number and not from the assets found, so the cards of a section stay
  // equally high while their lists load or come up short.
  const rows = section.section_view_limit === 5 ? 5 : 3;
  const { cardWidth, snapToInterval } = useGetCarouselCardWidth(items.length);
  const List = useIsExploreSearchApiEnabled() ? SpotlightList : LegacySpotlightList;
  // Has to stay below the hooks, which must run in the same order on each render, even when there
  // are no items.
  if (items.length === 0) return null;
  return (
    <ExploreSection draft={section.draft} overflowContent title={section.title}>
      <SnapRow gap={0} itemWidth={snapToInterval} paddingHorizontal={SIDE_SPACING}>
        {items.map((item, index) => (
          <SpotlightContainer
            cardHeight={getCardHeight(rows)}
            cardWidth={cardWidth}
            index={index}
            item={item}
            key={item._key ?? index}
          >
            <Layout gap={2} grow spacingHorizontal={5} spacingVertical={5}>
              <SpotlightHeader exploreTab={exploreTab} item={item} />
              <View style={styles.rows}>
                <List exploreTab={exploreTab} item={item} rows={rows} />
              </View>
            </Layout>
          </SpotlightContainer>
        ))}
      </SnapRow>
    </ExploreSection>
  );
}

const styles = StyleSheet.create({
  // A card is often taller than its rows.
  rows: { flexGrow: 1, justifyContent: 'space-around' },
});
