/*
 * Lists the assets that can be bought to earn on, sorted by rate or by market cap. Both orders
 * come ready from one hook; the dropdown picks one, whose tickers then serve for the badge lookup
 * as well as for the rows. With no rows, a query state takes the place of header and list.
 */
import { DropdownButtonNew, Layout, QueryState, Text } from '@frontend/design-system-ui-kit-mobile';
import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';
import { useIsAprToApyEnabled } from '../../../markets/earnRates';
import { BuyAndEarnListItem } from './BuyAndEarnListItem';
import { useTranslation } from './texts';
import { useAllAssetRewardsBadges } from './useAllAssetRewardsBadges';
import { useBuyAndEarnListItems } from './useBuyAndEarnListItems';

interface BuyEarnRow {
  type: 'buy-earn-assets-section-item';
  asset: string;
}

/** What can be bought and then earned on. */
export function BuyEarnAssetsSection() {
  const { t } = useTranslation();
  // Changes the label of the sorting only; its id stays 'apr' where the customer reads APY.
  const rate = useIsAprToApyEnabled() ? 'APY' : 'APR';
  const [order, setOrder] = useState('apr');
  const { bondedOrHybridBuyAndEarnListItems: items, query } = useBuyAndEarnListItems();
  const shown = order === 'apr' ? items.byApr : items.byMarketCap;
  // Keeps the same array until the order or the items change, so that the badge hook does not get
  // a new list on each render.
  const tickers = useMemo(() => shown.map(({ asset }) => asset.asset), [shown]);
  const { getBadgeData } = useAllAssetRewardsBadges({
    assetTickers: tickers,
    allocatableOnly: true,
  });
  const rows = tickers.map(
    (asset): BuyEarnRow => ({ type: 'buy-earn-assets-section-item', asset }),
  );

  // The rows replace the query's data only once it has some. Missing data stays missing, which
  // lets loading or failure be told from a list that is really empty.
  if (rows.length === 0) {
    return (
      <QueryState
        empty={{ body: t('CONSOLIDATED_EARN.TABLE.NOTHING_TO_BUY') }}
        name="buy-and-earn"
        query={{ ...query, data: query.data && rows }}
      >
        {() => null}
      </QueryState>
    );
  }
  // The list has its own scrolling switched off, so whatever surrounds this section has to scroll.
  return (
    <>
      <Layout align="center" horizontal justify="between" spacingHorizontal={5} spacingVertical={3}>
        <Text tone="neutral" type="label2">
          {t('CONSOLIDATED_EARN.TABLE.EARN_ELIGIBLE_ASSETS')}
        </Text>
        <DropdownButtonNew
          items={[
            { id: 'apr', label: t(`CONSOLIDATED_EARN.TABLE.FILTERS.SORT_BY_${rate}`) },
            { id: 'market-cap', label: t('CONSOLIDATED_EARN.TABLE.FILTERS.SORT_BY_MARKET_CAP') },
          ]}
          onChange={setOrder}
          size="xxs"
          value={order}
        />
      </Layout>
      <FlatList
        data={rows}
        keyExtractor={({ asset }) => asset}
        maxToRenderPerBatch={5}
        removeClippedSubviews
        renderItem={({ item }) => (
          <BuyAndEarnListItem assetName={item.asset} badgeData={getBadgeData(item.asset)} />
        )}
        scrollEnabled={false}
      />
    </>
  );
}
