/*
 * Turns the entries of a tab into a list and decides what to show when there are none. Each
 * entry's type selects its row, and the caller supplies the asset rows and, if it likes, the
 * headers. A failure with a retry is kept apart from an honest lack of results, and is told once:
 * among the rows, below them, or in place of the whole list. Each render also reports the term,
 * the count and the loading state to the tracking hook.
 */
import { Divider, FailureMessage, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import type { AssetEntry } from '@frontend/trade-foundation';
import type { ReactElement } from 'react';
import { PriceListItemSkeleton } from '../../markets';
import {
  getItemType,
  type HeaderEntry,
  keyExtractor,
  type SearchListEntry,
} from '../engine/entries';
import type { TabResults } from '../engine/sections';
import type { SearchControls } from '../engine/useSearchControls';
import { useTrackSearchExecuted } from '../engine/useTrackSearchExecuted';
import { useTranslation } from '../texts';
import { NoResultsInAnyTabHeader } from './emptyHeaders';
import { SearchList, type SearchListProps } from './SearchList';
import { SearchListSectionItem, SearchListTitleItem } from './sectionHeaders';

export type RenderAsset = (asset: AssetEntry) => ReactElement;

interface SearchResultsProps extends Pick<SearchListProps<SearchListEntry>, 'header' | 'onScroll'> {
  controls: SearchControls;
  results: TabResults;
  renderAsset: RenderAsset;
  renderHeader?: (entry: HeaderEntry) => ReactElement;
  /** Takes the list's place when a term finds nothing. */
  noResults?: ReactElement;
  /** For a list that has nothing even without a term. */
  empty?: ReactElement;
  /** False for rows that look nothing like the placeholders. */
  hasSkeletonRows?: boolean;
}

/** The body of every picker: its rows, or why there are none. */
export function SearchResults({
  controls: { searchTerm, activeTab, onTabChange },
  results: { entries, count, isLoading, retry, fetchMore },
  renderAsset,
  renderHeader = ({ header, showMoreTab }) =>
    showMoreTab ? (
      <SearchListSectionItem onShowMore={onTabChange} tab={showMoreTab} />
    ) : (
      <SearchListTitleItem title={header} />
    ),
  noResults,
  empty,
  hasSkeletonRows = true,
  ...list
}: SearchResultsProps) {
  const { t } = useTranslation();
  useTrackSearchExecuted({ searchTerm, searchedResultsDisplayedLength: count, isLoading });

  // Exists only while there is something to retry. It stands at a 'failure' entry if the rows have
  // one, and otherwise in the footer.
  const incomplete = retry ? (
    <FailureMessage body={t('SEARCH.INCOMPLETE')} onRetry={retry} />
  ) : null;

  function renderEntry({ item }: { item: SearchListEntry }) {
    switch (item.type) {
      case 'asset':
        return renderAsset(item.asset);
      case 'header':
        return renderHeader(item);
      case 'divider':
        return <Divider spacingTop={3} />;
      case 'skeleton':
        // The entry stays in the data either way; rows of another look just draw nothing for it.
        return hasSkeletonRows ? <PriceListItemSkeleton verticalPaddingSize="md" /> : null;
      case 'failure':
        return incomplete;
    }
  }

  // What could not be searched must not pass for something that does not exist.
  const isFruitless = entries.length === 0 && searchTerm !== '' && !isLoading && !retry;
  // Replaces the list altogether, so a `header` or `onScroll` that the caller passed has no effect
  // here.
  if (isFruitless && noResults) return noResults;
  // Without a term, or with a failure, this is the plain empty text. `SearchList` shows its
  // placeholders instead while loading, and a retry replaces it with a failure of screen size.
  const whyEmpty = isFruitless ? (
    <NoResultsInAnyTabHeader searchTerm={searchTerm} />
  ) : (
    (empty ?? <StateMessage body={t('SEARCH.EMPTY')} />)
  );
  // The rows may already carry the failure at the place it concerns; the footer would then repeat
  // it.
  const isToldAbove = entries.some(({ type }) => type === 'failure');
  // The key joins tab and term, so going from "crypto:bit" to "stock:bit" or "crypto:bitc" returns
  // to the top, while a further page of the same search leaves the position alone.
  return (
    <SearchList
      {...list}
      data={entries}
      emptyComponent={retry ? <FailureMessage onRetry={retry} size="screen" /> : whyEmpty}
      footer={entries.length > 0 && !isToldAbove && incomplete}
      getItemType={getItemType}
      isLoading={isLoading}
      keyExtractor={keyExtractor}
      onEndReached={fetchMore}
      renderItem={renderEntry}
      searchKey={`${activeTab}:${searchTerm}`}
    />
  );
}
