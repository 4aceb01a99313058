/*
 * Turns the chosen home filters into one section of the home list. The filter state picks a query,
 * the rows of that query become a flat array of typed items, and each item is drawn according to
 * its type. Items with a `container` look like one card although they are separate list entries,
 * because each knows whether it is the first or the last of the card. The primary filter row and
 * the empty watchlist stand outside that card. The filter state is read once in the hook and
 * handed down to the heading, so the tabs and the query agree on what is selected.
 */
import { ErrorBoundary, Layout } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { NotificationPermissionRequestSource } from '@frontend/monorepo-preference-center-legacy';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { NotificationPromo } from '../../../customer/account';
import { PriceListItemSkeleton } from '../../../markets/markets';
import { useIsLowPerfMode } from '../../../trading/trade';

import { AssetFilterSelectorRow } from '../filters/AssetFilterSelectorRow';
import { filterTypeToAssetTab } from '../filters/filterTypes';
import { useHomeFilters } from '../filters/useHomeFilters';
import type { HomeListSection } from '../list/HomeListSection';
import { SectionTitle } from '../list/SectionTitle';
import { EmptyWatchlist } from './EmptyWatchlist';
import {
  buildExploreSectionItems,
  type CardItem,
  EXPLORE_SECTION,
  type ExploreItem,
  keyOfExploreItem,
} from './exploreItems';
import { useOpenExploreFilterList } from './filterList';
import { BundlesEducationBanner, PerpsIntroBanner } from './introBanners';
import { CardButton, PriceListItemContainer, WithoutRows } from './PriceListItemContainer';
import { MarketRow } from './rows/MarketRow';
import { useTranslation } from './texts';
import { useExploreRows } from './useExploreRows';

/** The rest is behind "See more"; the watchlist and the few currencies show whole. */
const MAX_ROWS = 8;
/**
 * Passed on as the count of rows to animate; low performance mode passes 0 in its place.
 */
const ANIMATED_ROWS = 6;

type Filters = ReturnType<typeof useHomeFilters>;

/**
 * Takes the whole result of `useHomeFilters` as props, since a second call of that hook here would
 * keep a secondary choice of its own. Bundles go without the note on the period, and the
 * notification promo belongs to the watchlist alone.
 */
function Heading({ primary, primaryFilters, choosePrimary }: Filters) {
  const { t } = useTranslation();
  const title = t('HOME.MARKETS.TITLE');
  return (
    <Layout spacingBottom={4}>
      <SectionTitle
        note={primary.id === 'bundles' ? undefined : t('HOME.MARKETS.PERIOD')}
        title={title}
      />
      <AssetFilterSelectorRow
        accessibilityLabel={title}
        filters={primaryFilters}
        onChange={choosePrimary}
        scrollToTabOnLayout
        scrollToTabOnSelect
        selected={primary.id}
        size="md"
        spacingHorizontal={5}
        variant="on-background"
      />
      {primary.id === 'favorites' && (
        <NotificationPromo
          source={NotificationPermissionRequestSource.Watchlist}
          spacingHorizontal={5}
          spacingTop={4}
        />
      )}
    </Layout>
  );
}

/** The markets: a row of filters over the beginning of the chosen list. */
export function useExploreSection(): HomeListSection<ExploreItem> {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const filters = useHomeFilters();
  const openExploreFilterList = useOpenExploreFilterList();
  const filterType = filters.primary.id;
  // A primary filter without finer ones is queried by its own id: `forex` stays `forex`, while
  // `stocks` becomes `mostPopular` until another is chosen. The asset tab still comes from the
  // primary filter, so `mostPopular` under `stocks` reads the `stock` tab and not `all`.
  const filterId = filters.secondary?.id ?? filterType;
  const { rows, isLoading, isFailing, refetch } = useExploreRows(
    filterId,
    filterTypeToAssetTab[filterType] ?? 'all',
  );
  // Only whether a route comes back matters here, as `hasIntro` below. Filters such as `stocks`
  // also ask for the bundles screen, so `hasIntro` alone does not say that the chosen filter has
  // an introduction.
  const openIntro = useOptionalRoute(
    filterType === 'perps' ? 'FuturesMultiSlidesIntroScreen' : 'BundlesEducationScreen',
  );

  // With 20 rows, `stocks` passes on the first 8, while `favorites` and `forex` pass on all 20.
  // Two of the arguments are hook calls, so this call must not move behind a condition or an early
  // return.
  const items = buildExploreSectionItems({
    isLoading,
    isFailing,
    showSecondaryFilter: filters.secondary !== undefined,
    filter: filterType,
    rows: filterType === 'favorites' || filterType === 'forex' ? rows : rows.slice(0, MAX_ROWS),
    isAuthenticated: useSelector(isAuthenticatedSelector),
    animatedCount: useIsLowPerfMode() ? 0 : ANIMATED_ROWS,
    hasIntro: openIntro !== undefined,
  });

  function drawInCard(item: CardItem): ReactNode {
    switch (item.type) {
      // `showSecondaryFilter` is set only when there is a secondary filter, and `filterId` is then
      // the id of that filter, so it can serve as the selected tab.
      case 'secondaryFilter':
        return (
          <AssetFilterSelectorRow
            accessibilityLabel={t('HOME.MARKETS.ORDER')}
            filters={filters.secondaryFilters}
            onChange={filters.chooseSecondary}
            scrollToTabOnSelect
            selected={filterId}
            size="sm"
            spacingHorizontal={2}
            spacingVertical={3}
          />
        );
      case 'skeleton':
        return <PriceListItemSkeleton spacingHorizontal={3} verticalPaddingSize="md" />;
      case 'withoutRows':
        // A retry is offered only after a failure; a list that is merely empty has nothing to
        // retry.
        return <WithoutRows retry={isFailing ? refetch : undefined} />;
      case 'perpsIntroBanner':
        return <PerpsIntroBanner />;
      case 'bundlesEducationBanner':
        return <BundlesEducationBanner />;
      case 'seeMoreButton':
        // Both ids are needed to open the full list: `losers` under `etfs` passes `losers` as the
        // filter and `etfs` as its primary filter.
        return (
          <CardButton
            onPress={() => openExploreFilterList(filterId, filterType)}
            text={t('HOME.SEE_MORE')}
          />
        );
      case 'manageFavoritesButton':
        return (
          <CardButton
            onPress={() => navigation.navigate('Search', { variant: 'watchlist' })}
            text={t('HOME.MANAGE_FAVORITES')}
          />
        );
      // What is left after the named cases is a market row, so a new kind of card item needs a
      // case of its own above.
      default:
        return <MarketRow animate={item.container.animate} row={item} />;
    }
  }

  // The two kinds without a card are dealt with first, which narrows the remaining items to those
  // that have a `container`.
  function draw(item: ExploreItem): ReactNode {
    if (item.type === 'primaryFilter') return <Heading {...filters} />;
    if (item.type === 'emptyFavorites') return <EmptyWatchlist navigation={navigation} />;
    return (
      <PriceListItemContainer
        isFirstPriceListItem={item.container.isFirst}
        isLastPriceListItem={item.container.isLast}
      >
        {drawInCard(item)}
      </PriceListItemContainer>
    );
  }

  return {
    id: EXPLORE_SECTION,
    items,
    // Each item has a boundary of its own, so an error while drawing one row leaves the others
    // standing. The reset key is the same as the list key of the item, so the two change together.
    renderItem: ({ item, index }) => (
      <ErrorBoundary name="Home: markets" resetKey={keyOfExploreItem(item, index)}>
        {draw(item)}
      </ErrorBoundary>
    ),
    keyExtractor: keyOfExploreItem,
    onRefresh: refetch,
  };
}
