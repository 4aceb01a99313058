/*
 * Shows a searchable list of assets under headers for fiat, crypto and tokenized ones. The search
 * term and the switch that shows all fiat are its only state: on each render they go into
 * arrangeItems with the items, and the header positions are calculated from the rows that come
 * out. A header is no row of its own; each row is given renderHeader and its own index.
 */
import { Layout, SearchInput, StateMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import { getKey } from '@frontend/trade-foundation';
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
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
  items: readonly FundingListItem[];
  /** That of the customer's country, which leads the list. */
  ownCurrency: string;
}

/**
 * The keys are also those of the calculated header indexes, so one name finds both a header's
 * position and its text.
 */
const HEADERS = {
  fiatHeaderIndex: 'ASSET_LIST.FIAT',
  cryptoHeaderIndex: 'ASSET_LIST.CRYPTO',
  tokenizedHeaderIndex: 'ASSET_LIST.TOKENIZED',
} as const;

/** Where the customer picks what to deposit or withdraw. */
export function AssetList({ items, ownCurrency, ...rowProps }: AssetListProps) {
  const { t } = useTranslation();
  const [term, setTerm] = useState('');
  // Nothing here turns this off again, so the fiat rows stay unfolded until the list is unmounted.
  const [showsAllFiat, setShowsAllFiat] = useState(false);
  // The index counts in rows, not in items, as it is compared with the index of a drawn row.
  const { rows, lastVisibleFiatIndex } = arrangeItems(items, { term, ownCurrency, showsAllFiat });
  const headerIndexes = calculateHeaderIndexes(rows);

  function renderHeader(index: number) {
    const header = rows[index] && headerOf(rows[index]);
    // Only the row at the header's own index gets the title: if cryptoHeaderIndex is 3, row 3
    // draws it and row 4, also crypto, gets null.
    if (!header || headerIndexes[header] !== index) return null;
    return (
      <Text
        accessibilityRole="header"
        spacingBottom={2}
        spacingHorizontal={5}
        spacingTop={5}
        type="label1"
      >
        {t(HEADERS[header])}
      </Text>
    );
  }

  return (
    <Layout flex>
      <Layout spacingHorizontal={5}>
        <SearchInput onChange={setTerm} placeholder={t('ASSET_LIST.SEARCH')} value={term} />
      </Layout>
      <FlashList
        data={rows}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(item) => getKey(infoOf(item))}
        ListEmptyComponent={<StateMessage size="section" title={t('ASSET_LIST.NO_RESULTS')} />}
        renderItem={({ item, index }) => (
          <AssetListItem
            {...rowProps}
            index={index}
            isLastVisibleFiat={index === lastVisibleFiatIndex}
            item={item}
            onShowAllFiatAssets={() => setShowsAllFiat(true)}
            renderHeader={renderHeader}
          />
        )}
      />
    </Layout>
  );
}
