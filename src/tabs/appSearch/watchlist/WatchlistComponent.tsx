/*
 * Switches one screen between two modes: a builder that searches for assets to star, and a list
 * that reorders the starred ones. WatchlistComponent owns the mode and the header button that
 * toggles it. Builder runs the search: the controls feed both the fields and useWatchlistResults,
 * whose results go to the list, and scrolling that list collapses the header.
 */
import { Layout, Text, ToastService } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry } from '@frontend/trade-foundation';
import { type ReactNode, useState } from 'react';
import { useDispatch } from 'react-redux';
import { addFavourite } from '../../../base/preferences';
import {
  type AppVariantProps,
  HeaderAction,
  SearchFields,
  SearchNavBar,
  SearchResults,
  SearchScreen,
  type SearchViewData,
  useSearchControls,
  useSearchTabs,
  useWatchedAssets,
  useWatchlistBuilderUserInteraction,
  WatchlistRow,
} from '../../../markets/search';

import { AppSearchEmptyView } from '../AppSearchEmptyView';
import { ReorderList } from './ReorderList';
import { useTranslation } from './texts';
import { useWatchlistResults } from './useWatchlistResults';
import { WatchListHeader } from './WatchListHeader';

/** In points; less is a finger that only rests on the list. */
const SCROLL_THRESHOLD = 16;

interface WatchlistComponentProps extends SearchViewData {
  /** False gives the title and the subtitle a block of their own, which collapses. */
  wrapHeaderInNavBar?: boolean;
  initialTab?: AssetTab;
  headerSubtitleComponent?: ReactNode;
  searchPlaceholder?: string;
  onClose?: () => void;
}

/**
 * Mounted only while not reordering. Coming back therefore starts with an open header, and
 * useWatchlistResults takes a new snapshot of the favourites, so their new order leads the lists.
 */
function Builder({
  wrapHeaderInNavBar = true,
  initialTab,
  headerSubtitleComponent,
  searchPlaceholder,
  onClose,
  headerRight,
  ...data
}: WatchlistComponentProps & { headerRight: ReactNode }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { tabs, tabsHeight } = useSearchTabs();
  const controls = useSearchControls(tabs, initialTab);
  const results = useWatchlistResults(data, controls);
  const [scrolled, setScrolled] = useState(false);
  const { setUserInteractedWithWatchlistBuilder } = useWatchlistBuilderUserInteraction();
  const noteInteraction = () => setUserInteractedWithWatchlistBuilder(true);

  // For a press on a row of the empty view. Rows from renderAsset only report their toggle here;
  // this one has to dispatch the favourite itself.
  function follow({ asset, asset_class }: AssetEntry) {
    dispatch(addFavourite({ asset, asset_class }));
    noteInteraction();
    // A suggestion has no star that would show it.
    ToastService.show({ tone: 'positive', text: t('WATCHLIST.ADDED', { asset }) });
  }
  const renderAsset = (asset: AssetEntry) => (
    <WatchlistRow asset={asset} onToggle={noteInteraction} />
  );

  const fields = <SearchFields {...controls} placeholder={searchPlaceholder} />;
  const promo = (
    <Layout gap={2} spacingBottom={5} spacingHorizontal={7}>
      <Text accessibilityRole="header" textAlign="center" type="editorial4">
        {t('WATCHLIST.BUILD')}
      </Text>
      {headerSubtitleComponent}
    </Layout>
  );
  // Beside an open promo the bar has no title, since the promo carries a heading. The title comes
  // in once the promo gives way.
  const title = wrapHeaderInNavBar || scrolled ? t('SEARCH.HEADER.WATCHLIST') : undefined;
  return (
    <SearchScreen
      header={
        <SearchNavBar headerRight={headerRight} onClose={onClose} title={title}>
          {wrapHeaderInNavBar ? (
            fields
          ) : (
            <WatchListHeader promo={promo} scrolled={scrolled}>
              {fields}
            </WatchListHeader>
          )}
        </SearchNavBar>
      }
      tabsHeight={tabsHeight}
    >
      <SearchResults
        controls={controls}
        hasSkeletonRows={false}
        noResults={
          <AppSearchEmptyView controls={controls} onRowClick={follow} renderItem={renderAsset} />
        }
        onScroll={({ nativeEvent }) => {
          // Set to true and never back, so returning to the top does not reopen the header. An
          // offset of 16 does nothing yet; 17 collapses it.
          if (nativeEvent.contentOffset.y > SCROLL_THRESHOLD) setScrolled(true);
        }}
        renderAsset={renderAsset}
        results={results}
      />
    </SearchScreen>
  );
}

/** Stars assets from the search's lists, or puts the starred ones in order. */
export function WatchlistComponent(props: WatchlistComponentProps) {
  const { t } = useTranslation();
  const favourites = useWatchedAssets().assets;
  const [isReordering, setIsReordering] = useState(false);
  // Removing the last favourite also takes away the button that ends reordering, so the mode must
  // end by itself. React repeats the render at once after this update, and the check on
  // isReordering keeps it from looping.
  if (isReordering && favourites.length === 0) setIsReordering(false);

  // With no favourites this is false, which React renders as nothing.
  const modeSwitch = favourites.length > 0 && (
    <HeaderAction
      onPress={() => setIsReordering(!isReordering)}
      text={t(isReordering ? 'SEARCH.DONE' : 'WATCHLIST.REORDER')}
    />
  );
  if (!isReordering) return <Builder {...props} headerRight={modeSwitch} />;
  return (
    <SearchScreen
      header={
        <SearchNavBar
          headerRight={modeSwitch}
          onClose={props.onClose}
          title={t('SEARCH.HEADER.WATCHLIST')}
        />
      }
    >
      <ReorderList assets={favourites} />
    </SearchScreen>
  );
}

/**
 * Takes params out so that they are not spread into the component. The header stays in the
 * navigation bar, as that is Builder's default.
 */
export const WatchlistVariant = ({ params: _none, ...data }: AppVariantProps) => (
  <WatchlistComponent {...data} />
);
