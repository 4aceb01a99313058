/*
 * Lists the assets that can be deposited, grouped under titles, and opens the funding flow for the
 * one that is tapped. The assets are narrowed by the search, then the fiat currencies may be cut
 * to a shorter list, and only then are the titles placed.
 */
import { openRoute } from '../../../base/navigation';
import { AssetRow } from '../../../markets/markets';
import {
  type AppVariantProps,
  isMarked,
  mapAssetToListItem,
  SearchHeader,
  type SearchListEntry,
  SearchListTitleItem,
  SearchResults,
  SearchScreen,
  searchTexts,
  useAssetListState,
  useGetHeaderIndexes,
  useHeaders,
  useSearchableAssetList,
  useSearchControls,
} from '../../../markets/search';

import { useDynamicFiatsContent } from './useDynamicFiatsContent';

const { useTranslation } = searchTexts;

export function Deposit({ assets, unavailableAssetsMap, comingSoonAssetsMap }: AppVariantProps) {
  const { t } = useTranslation();
  const controls = useSearchControls();
  const search = { searchTerm: controls.searchTerm, unavailableAssetsMap, comingSoonAssetsMap };
  const found = useSearchableAssetList({ ...search, assets });
  const { displayedAssets, showAllFiats } = useDynamicFiatsContent({ ...search, assets: found });
  const list = { ...search, assets: displayedAssets };
  // Worked out from the displayed assets, not from all that were found: hidden fiats would
  // otherwise push the titles to the wrong rows.
  const indexes = useGetHeaderIndexes({ ...list, headers: useHeaders(list) });

  // Kept in a constant because `renderHeader` recognises the fiat title by its text, to put the
  // button for all fiats beside it.
  const fiatTitle = t('COMMON.FIAT');
  const titles = new Map([
    [indexes.fiatHeaderIndex, fiatTitle],
    [indexes.cryptoHeaderIndex, t('COMMON.CRYPTO')],
    [indexes.unavailableHeaderIndex, t('COMMON.UNAVAILABLE')],
    [indexes.comingSoonHeaderIndex, t('COMMON.COMING_SOON')],
  ]);
  // `index` counts assets alone, so titles already put in don't shift the next ones. For EUR, USD,
  // BTC and ETH with titles at 0 and 2, this gives six entries, while `count` below stays at four.
  const entries = displayedAssets.flatMap((asset, index): SearchListEntry[] => {
    const header = titles.get(index);
    return [...(header ? [{ type: 'header', header } as const] : []), mapAssetToListItem(asset)];
  });
  // Undefined when no fiats are hidden, and the title then has no button.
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
            disabled={[unavailableAssetsMap, comingSoonAssetsMap].some((map) =>
              isMarked(map, { asset, asset_class }),
            )}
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
