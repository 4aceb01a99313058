/*
 * Shows a full asset list on its own screen, from the route's parameters, and loads more as the
 * end is reached. A failure empties the list and offers a retry.
 */
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { SimpleAssetListView } from '../../../markets/search';
import { MarketRow, toRowContent } from '../../home';

import { useExploreAssets } from '../data/useExploreAssets';

/** The whole of the list whose beginning a section shows. */
export function ExploreSectionListView() {
  const navigation = useRootNavigation();
  // What is left in `list`, such as variant and subclass, goes straight into the query; title and
  // subtitle are only displayed.
  const { title, subtitle, assetTab, category, ...list } =
    useRouteParams<'ExploreSectionListView'>();
  const { data, isFailing, refetch, loadMore } = useExploreAssets({
    ...list,
    assetTab,
    tags: category ? [category] : undefined,
  });
  return (
    <SimpleAssetListView
      assets={isFailing ? [] : (data ?? [])}
      description={subtitle}
      isLoading={!data}
      onBack={navigation.goBack}
      onEndReached={loadMore}
      renderItem={({ item }) => <MarketRow inset={0} row={toRowContent(item)} />}
      retry={isFailing ? () => void refetch() : undefined}
      title={title}
    />
  );
}
