import { getKey } from '@frontend/trade-foundation';
import { useState } from 'react';
import { NoResultsInAnyTabHeader } from '../components/emptyHeaders';
import { SearchHeader, SearchScreen } from '../components/SearchHeader';
import { SearchList } from '../components/SearchList';
import { SearchListTitleItem } from '../components/sectionHeaders';
import { useAssetsBySearchTerm } from '../engine/useSearchAssets';
import { useSearchControls } from '../engine/useSearchControls';
import { AssetListItem, type AssetListItemProps } from './AssetListItem';
import {
  arrangeItems,
  calculateHeaderIndexes,
  type FundingListItem,
  headerOf,
  infoOf,
} from './listItems';
import { useTranslation } from './texts';

interface AssetListProps extends Pick<AssetListItemProps, 'isDeposit' | 'onAssetSelect'> {
  title: string;
  items: readonly FundingListItem[];
  isLoading?: boolean;
  /** That of the customer's country, which leads the list. */
  ownCurrency: string;
}

const HEADERS = {
  fiatHeaderIndex: 'ASSET_LIST.FIAT',
  cryptoHeaderIndex: 'ASSET_LIST.CRYPTO',
  tokenizedHeaderIndex: 'ASSET_LIST.TOKENIZED',
} as const;

/** Where the customer picks what to deposit or withdraw. */
export function AssetList({ title, items, isLoading, ownCurrency, ...rowProps }: AssetListProps) {
  const { t } = useTranslation();
  const controls = useSearchControls();
  const { searchTerm } = controls;
  const [wereAllAskedFor, setWereAllAskedFor] = useState(false);
  const itemsByInfo = new Map(items.map((item) => [infoOf(item), item]));
  const found = useAssetsBySearchTerm([...itemsByInfo.keys()], searchTerm);
  const { rows, lastVisibleFiatIndex } = arrangeItems(
    found.flatMap((info) => itemsByInfo.get(info) ?? []),
    { ownCurrency, showsAllFiat: wereAllAskedFor || searchTerm !== '' },
  );
  const headerIndexes = calculateHeaderIndexes(rows);

  function renderHeader(index: number) {
    const header = rows[index] && headerOf(rows[index]);
    if (!header || headerIndexes[header] !== index) return null;
    return <SearchListTitleItem title={t(HEADERS[header])} />;
  }

  return (
    <SearchScreen header={<SearchHeader {...controls} title={title} />}>
      <SearchList
        data={rows}
        emptyComponent={
          searchTerm ? <NoResultsInAnyTabHeader searchTerm={searchTerm} /> : undefined
        }
        isLoading={isLoading}
        keyExtractor={(item) => getKey(infoOf(item))}
        renderItem={({ item, index }) => (
          <AssetListItem
            {...rowProps}
            index={index}
            isLastVisibleFiat={index === lastVisibleFiatIndex}
            item={item}
            onShowAllFiatAssets={() => setWereAllAskedFor(true)}
            renderHeader={renderHeader}
          />
        )}
        searchKey={searchTerm}
      />
    </SearchScreen>
  );
}
