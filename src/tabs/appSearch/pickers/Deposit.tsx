import { openRoute } from '../../../base/navigation';
import { AssetRow } from '../../../markets/markets';
import { SearchHeader, SearchScreen } from '../../../markets/search/components/SearchHeader';
import { SearchResults } from '../../../markets/search/components/SearchResults';
import { SearchListTitleItem } from '../../../markets/search/components/sectionHeaders';
import { mapAssetToListItem, type SearchListEntry } from '../../../markets/search/engine/entries';
import { useGetHeaderIndexes, useHeaders } from '../../../markets/search/engine/useHeaders';
import { useSearchControls } from '../../../markets/search/engine/useSearchControls';
import { useAssetListState } from '../../../markets/search/engine/useSearchSections';
import { useSearchableAssetList } from '../../../markets/search/engine/useSortAssets';
import type { AppVariantProps } from '../../../markets/search/SearchViewFrame';
import { useTranslation } from '../../../markets/search/texts';
import { useDynamicFiatsContent } from './useDynamicFiatsContent';

export function Deposit({ assets, unavailableAssetsMap, comingSoonAssetsMap }: AppVariantProps) {
  const { t } = useTranslation();
  const controls = useSearchControls();
  const search = { searchTerm: controls.searchTerm, unavailableAssetsMap, comingSoonAssetsMap };
  const found = useSearchableAssetList({ ...search, assets });
  const { displayedAssets, showAllFiats } = useDynamicFiatsContent({ ...search, assets: found });
  const list = { ...search, assets: displayedAssets };
  const indexes = useGetHeaderIndexes({ ...list, headers: useHeaders(list) });

  const fiatTitle = t('COMMON.FIAT');
  const titles = new Map([
    [indexes.fiatHeaderIndex, fiatTitle],
    [indexes.cryptoHeaderIndex, t('COMMON.CRYPTO')],
    [indexes.unavailableHeaderIndex, t('COMMON.UNAVAILABLE')],
    [indexes.comingSoonHeaderIndex, t('COMMON.COMING_SOON')],
  ]);
  const entries = displayedAssets.flatMap((asset, index): SearchListEntry[] => {
    const header = titles.get(index);
    return [...(header ? [{ type: 'header', header } as const] : []), mapAssetToListItem(asset)];
  });
  const showAll = showAllFiats && {
    title: t('SEARCH.DEPOSIT.SHOW_ALL_FIATS'),
    onPress: showAllFiats,
  };

  return (
    <SearchScreen header={<SearchHeader {...controls} title={t('SEARCH.DEPOSIT.TITLE')} />}>
      <SearchResults
        controls={controls}
        renderAsset={({ asset, asset_class }) => (
          <AssetRow
            asset={{ asset, asset_class }}
            disabled={Boolean(unavailableAssetsMap[asset] ?? comingSoonAssetsMap[asset])}
            onPress={() =>
              openRoute('FundingModal', { screen: 'DeeplinkFunding', params: { assetName: asset } })
            }
            right={null}
            showNavigationHint
          />
        )}
        renderHeader={({ header }) => (
          <SearchListTitleItem
            contentRight={header === fiatTitle ? showAll : undefined}
            title={header}
          />
        )}
        results={{ ...useAssetListState(), entries, count: displayedAssets.length }}
      />
    </SearchScreen>
  );
}
