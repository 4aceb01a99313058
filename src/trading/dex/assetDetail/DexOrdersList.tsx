/*
 * Lists the orders of one token, each row leading to that order's screen, with the wallet prompt
 * underneath when no wallet is open. The rows and their loading, error and paused states come from
 * useDexAssetOrdersData, which merges two sources. Those states are repacked into the query shape
 * that QueryState takes, and one `refetch` serves both QueryState and the rereading while shown.
 */
import { Layout, ListItem, QueryState } from '@frontend/design-system-ui-kit-mobile';
import { useOwnText } from '@frontend/formatting-core';
import { useRereadWhileShown } from '@frontend/hooks';
import { useStoredValue } from '@frontend/storage';
import { useRootNavigation } from '../../../base/navigation';
import { hasDexWallet } from '../../../markets/balances';
import { PriceListItemSkeletonList } from '../../../markets/markets';
import { Section } from '../../assetView';

import { OrderStatusBadge } from '../order/OrderStatusBadge';
import { useTranslation } from '../texts';
import { ClosedWallet } from './DexHolding';
import { useDexAssetOrdersData } from './useDexAssetOrdersData';

export function DexOrdersList({ tokenId, symbol }: { tokenId: string; symbol: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const showOwn = useOwnText();
  const orders = useDexAssetOrdersData({ tokenId, symbol, enabled: true });
  const { isPaused } = orders;
  // `orderRows` is an empty array before anything has arrived, which would read as "no orders". In
  // these three states QueryState gets `undefined` instead: opened offline for the first time,
  // `isPaused` is true and the list is not called empty.
  const isMissing = orders.isLoadingOrders || orders.isOrdersError || isPaused;
  // Orders placed through the app can be listed without a wallet, so rows and prompt may stand
  // together. With no wallet `empty` is null, since the wallet's own orders were not asked for and
  // their absence can't be claimed.
  const [hasWallet] = useStoredValue(hasDexWallet);
  useRereadWhileShown(orders.refetch);
  return (
    <Section title={t('DEX.ASSET_DETAIL.ORDERS.TITLE')}>
      <QueryState
        empty={
          hasWallet
            ? {
                title: t('DEX.ASSET_DETAIL.ORDERS.EMPTY_TITLE'),
                body: t('DEX.ASSET_DETAIL.ORDERS.EMPTY_BODY', { asset: symbol }),
              }
            : null
        }
        failure={{ title: t('DEX.ASSET_DETAIL.ORDERS.ERROR') }}
        name="On-chain orders"
        query={{
          data: isMissing ? undefined : orders.orderRows,
          isError: orders.isOrdersError,
          isPaused,
          refetch: orders.refetch,
        }}
        skeleton={<PriceListItemSkeletonList numToDisplay={3} spacingHorizontal={0} />}
      >
        {(rows) =>
          rows.map((row) => (
            <ListItem
              key={row.id}
              onPress={() => navigation.navigate('DexOrder', { orderId: row.id, tokenId })}
              testID="DexOrderRow"
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>{row.title}</ListItem.LeftPrimaryLabel>
                <Layout align="start" gap={1}>
                  <ListItem.SecondaryLabel>{row.timestamp}</ListItem.SecondaryLabel>
                  <OrderStatusBadge status={row.status} />
                </Layout>
              </ListItem.Left>
              <ListItem.Right>
                <ListItem.RightPrimaryLabel>{showOwn(row.quoteAmount)}</ListItem.RightPrimaryLabel>
                <ListItem.SecondaryLabel>{showOwn(row.baseAmount)}</ListItem.SecondaryLabel>
              </ListItem.Right>
            </ListItem>
          ))
        }
      </QueryState>
      {!hasWallet && <ClosedWallet />}
    </Section>
  );
}
