/*
 * Shows the full list for the filter and tab given in the route, with rows from the same hook and
 * converters that the explore section uses. Reaching the end of the list asks for more.
 */
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { SimpleAssetListView } from '../../../markets/search';

import { keyOfRow, toRowContent } from './exploreItems';
import { MarketRow } from './rows/MarketRow';
import { useExploreRows } from './useExploreRows';

/** The whole of a list whose beginning Home shows. */
export function FilteredAssetListScreen() {
  const navigation = useRootNavigation();
  const { filter, assetTab, title, description } = useRouteParams<'SimpleFilteredAssetList'>();
  const { rows, isFailing, refetch, loadMore } = useExploreRows(filter, assetTab);
  const items = rows
    .map((row) => toRowContent(row))
    .map((row) => ({ asset: keyOfRow(row), asset_class: row.type, row }));
  // A failure empties the list even if rows are there, and retry is passed only then, so stale
  // rows never stand beside a retry.
  return (
    <SimpleAssetListView
      assets={isFailing ? [] : items}
      description={description}
      onBack={navigation.goBack}
      onEndReached={loadMore}
      renderItem={({ item }) => <MarketRow inset={0} row={item.row} />}
      retry={isFailing ? refetch : undefined}
      title={title}
    />
  );
}
