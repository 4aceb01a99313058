/*
 * Shows the searchable list of assets for a deposit or withdrawal. The items are normalized for
 * the search, what it finds is cut down by useDynamicFiatsContent, and the remaining entries are
 * mapped back to their items by key and grouped into sections. Headers, the control for more
 * currencies and the tracked count all go by the resulting rows.
 */
import { FailureMessage } from '@frontend/design-system-ui-kit-mobile';
import { getKey, normalizeAssetInfoData } from '@frontend/trade-foundation';
import type { ReactNode } from 'react';
import { NoResultsInAnyTabHeader } from '../components/emptyHeaders';
import { SearchFields, SearchScreen } from '../components/SearchHeader';
import { SearchList } from '../components/SearchList';
import { SearchListTitleItem } from '../components/sectionHeaders';
import { useAssetsBySearchTerm } from '../engine/useSearchAssets';
import { useSearchControls } from '../engine/useSearchControls';
import { useTrackSearchExecuted } from '../engine/useTrackSearchExecuted';
import { AssetListItem, type AssetListItemProps } from './AssetListItem';
import {
  calculateHeaderIndexes,
  type FundingListItem,
  groupBySection,
  headerOf,
  infoOf,
} from './listItems';
import { useTranslation } from './texts';
import { useDynamicFiatsContent } from './useDynamicFiatsContent';

interface AssetListProps extends Pick<AssetListItemProps, 'isDeposit' | 'onAssetSelect'> {
  /** The screen's bar, around the field for the search. */
  renderHeader: (fields: ReactNode) => ReactNode;
  items: readonly FundingListItem[];
  isLoading: boolean;
  /**
   * Set when loading failed; it decides what an empty list shows.
   */
  retry: (() => void) | undefined;
}

const HEADERS = {
  fiatHeaderIndex: 'ASSET_LIST.FIAT',
  cryptoHeaderIndex: 'ASSET_LIST.CRYPTO',
  tokenizedHeaderIndex: 'ASSET_LIST.TOKENIZED',
} as const;

/** Where the customer picks what to move. Their own currencies lead, and rarer ones wait behind a control. */
export function AssetList({ renderHeader, items, isLoading, retry, ...rowProps }: AssetListProps) {
  const { t } = useTranslation();
  const controls = useSearchControls();
  const { searchTerm } = controls;
  const entries = items.map((item) => normalizeAssetInfoData(infoOf(item)));
  // The search works on normalized entries, but the rows need the original items. This holds only
  // as long as normalizing leaves the key unchanged, since an entry without a match is dropped.
  const itemsByKey = new Map(items.map((item) => [getKey(infoOf(item)), item]));
  const found = useAssetsBySearchTerm(entries, searchTerm);
  const { displayedAssets, showAllFiats } = useDynamicFiatsContent({ assets: found, searchTerm });
  const rows = groupBySection(
    displayedAssets.flatMap((entry) => itemsByKey.get(getKey(entry)) ?? []),
  );
  // Header positions count within the grouped rows, so they must be worked out after grouping.
  const headerIndexes = calculateHeaderIndexes(rows);
  // For two fiat rows followed by a coin this is 1, and the control for more currencies goes under
  // the second row. Without fiat rows it is -1, which no row's index equals.
  const lastFiatIndex = rows.findLastIndex(({ sdkAsset }) => sdkAsset.isFiat);
  useTrackSearchExecuted({ searchTerm, searchedResultsDisplayedLength: rows.length, isLoading });

  function renderSectionHeader(index: number) {
    const header = rows[index] && headerOf(rows[index]);
    // Each row asks for a header, and only the one at its section's recorded index gets it.
    if (!header || headerIndexes[header] !== index) return null;
    return <SearchListTitleItem title={t(HEADERS[header])} />;
  }

  // With no term there is nothing to report as not found, so an empty list then shows no message
  // unless a retry is given, which takes precedence.
  const noResults = searchTerm ? <NoResultsInAnyTabHeader searchTerm={searchTerm} /> : undefined;
  return (
    <SearchScreen header={renderHeader(<SearchFields {...controls} />)}>
      <SearchList
        data={rows}
        emptyComponent={retry ? <FailureMessage onRetry={retry} size="screen" /> : noResults}
        isLoading={isLoading}
        keyExtractor={(item) => getKey(infoOf(item))}
        renderItem={({ item, index }) => (
          <AssetListItem
            {...rowProps}
            index={index}
            isLastVisibleFiat={showAllFiats !== undefined && index === lastFiatIndex}
            item={item}
            onShowAllFiatAssets={showAllFiats}
            renderHeader={renderSectionHeader}
          />
        )}
        searchKey={searchTerm}
      />
    </SearchScreen>
  );
}
