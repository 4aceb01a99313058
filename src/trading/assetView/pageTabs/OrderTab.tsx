/*
 * Lists the customer's scheduled actions and queued equity orders that concern one asset, with
 * buttons for new ones below. useScheduledOrders is asked without an asset, and ordersOf narrows
 * its answer and splits it in two, as the two sorts have different rows. What the asset can be
 * used for decides which buttons appear and whether a showcase sheet may open. OrderTab checks
 * sign-in and the right to trade first, so the widget's hooks don't run for anyone else.
 */
import type { QueuedEquityOrder, SanitizedScheduledAction } from '@frontend/cts-core';
import { Repeat, Target } from '@frontend/design-system-icons';
import { Button, Card, Layout, QueryState } from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import { isEqualAsset } from '@frontend/trade-foundation';
import { useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { PriceListItemSkeletonList, useAssetUses } from '../../../markets/markets';
import {
  assetOfQueuedOrder,
  isIpoPreOrderItem,
  isScheduledActionItem,
  type OrderItem,
  QueuedEquityOrderItem,
  ScheduledActionItem,
  useScheduledOrders,
} from '../../trade';

import { usePortfolioAssetHasCashBalance } from '../footer/usePortfolioAssetHasCashBalance';
import type { PageAsset } from '../params';
import { useShowCustomPriceShowcaseSheet } from './showcase';
import { TabFrame, type TabProps } from './TabFrame';
import { useTranslation } from './texts';
import { useOrderCreation } from './useOrderCreation';

/**
 * Whatever is neither of the other two counts as a queued order. TypeScript doesn't verify such a
 * predicate, so a further kind of OrderItem would pass as one unless it is excluded here.
 */
const isQueuedOrder = (item: OrderItem): item is QueuedEquityOrder =>
  !isScheduledActionItem(item) && !isIpoPreOrderItem(item);

/**
 * A scheduled action matches on either side, so one that spends EUR to receive BTC is listed under
 * both. IPO pre-orders pass neither filter, and so are neither shown nor counted when the list is
 * tested for being empty.
 */
const ordersOf = (asset: PageAsset, items: readonly OrderItem[]) => ({
  actions: items
    .filter(isScheduledActionItem)
    .filter((action) =>
      [action.spendAsset, action.receiveAsset].some((side) => isEqualAsset(side, asset)),
    ),
  orders: items
    .filter(isQueuedOrder)
    .filter((order) => isEqualAsset(assetOfQueuedOrder(order), asset)),
});

function ScheduledActionItemList({ actions }: { actions: readonly SanitizedScheduledAction[] }) {
  const navigation = useRootNavigation();
  return actions.map((action) => (
    <ScheduledActionItem
      key={action.id}
      action={action}
      showNextOccurrence
      verticalPaddingSize="md"
      onPress={() => navigation.navigate('ActionDetails', { action })}
    />
  ));
}

/**
 * Queued orders are drawn only where the page's asset is an equity, as their rows need it.
 */
const AssetScheduledOrdersList = ({
  actions,
  orders,
  equityAsset,
}: ReturnType<typeof ordersOf> & { equityAsset: PageAsset | undefined }) => (
  <Layout gap={1} spacing={2}>
    <ScheduledActionItemList actions={actions} />
    {equityAsset &&
      orders.map((order) => (
        <QueuedEquityOrderItem key={order.transaction_id} asset={equityAsset} order={order} />
      ))}
  </Layout>
);

const ICONS = { price: Target, time: Repeat };

/**
 * The trigger selects the icon, the text key and the sort of order created, so a new one needs an
 * entry in ICONS and a matching NEW_ text.
 */
function NewOrderButton({ trigger, asset }: { trigger: keyof typeof ICONS; asset: PageAsset }) {
  const { t } = useTranslation();
  const { createNewOrder } = useOrderCreation(trigger, asset);
  return (
    <Button
      emphasis="medium"
      iconStart={ICONS[trigger]}
      size="lg"
      text={t(`ASSET_DETAIL.ORDERS.NEW_${trigger}`)}
      onPress={createNewOrder}
    />
  );
}

function AssetScheduledOrdersWidget({ asset }: { asset: PageAsset }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { canBuy, canSell } = useAssetUses(asset);
  // Whether the asset is held matters only if it can't be bought, when it decides on the price
  // button. Otherwise canBuy settles that alone and the query stays off.
  const { data: isHeld } = usePortfolioAssetHasCashBalance({ ...asset, enabled: !canBuy });
  // The data is split off so that the filtered orders can take its place, while the rest of the
  // query's state goes to QueryState as it is.
  const { data, ...query } = useScheduledOrders();
  useRereadWhileShown(query.refetch);

  // Shown to whoever comes looking for orders, rather than over the first price they open.
  const { shouldShowSheet, setHasSeenSheet } = useShowCustomPriceShowcaseSheet(asset);
  // The sheet is marked as seen before it opens, so that a later run of the effect doesn't open it
  // again. For an asset that can't be bought it isn't marked, and can still come up another time.
  useEffect(() => {
    if (!shouldShowSheet || !canBuy) return;
    setHasSeenSheet();
    navigation.navigate('CustomTargetPriceShowcaseSheet');
  }, [shouldShowSheet, canBuy, setHasSeenSheet, navigation]);

  // Being undefined for other classes, this also selects the wording of the empty state and keeps
  // the price button off an equity's page.
  const equityAsset = asset.asset_class === 'equity' ? asset : undefined;
  // An asset that can't be bought but can be sold and is held gets the price button alone. An
  // equity gets at most the time button.
  return (
    <>
      <Card paddingSize="none">
        <QueryState
          empty={{
            title: t('ASSET_DETAIL.ORDERS.EMPTY_TITLE'),
            body: canBuy
              ? t('ASSET_DETAIL.ORDERS.EMPTY_BODY', {
                  asset: asset.asset,
                  // They have no target price.
                  context: equityAsset && 'equity',
                })
              : undefined,
          }}
          failure={{ title: t('ASSET_DETAIL.ORDERS.ERROR') }}
          isEmpty={({ actions, orders }) => actions.length + orders.length === 0}
          name="Orders of an asset"
          query={{ ...query, data: data && ordersOf(asset, data) }}
          skeleton={<PriceListItemSkeletonList numToDisplay={2} spacingHorizontal={0} />}
        >
          {(open) => <AssetScheduledOrdersList {...open} equityAsset={equityAsset} />}
        </QueryState>
      </Card>
      <Layout gap={3}>
        {canBuy && <NewOrderButton asset={asset} trigger="time" />}
        {(canBuy || (canSell && isHeld)) && !equityAsset && (
          <NewOrderButton asset={asset} trigger="price" />
        )}
      </Layout>
    </>
  );
}

/**
 * Both conditions must hold. If either is false, that value is returned and nothing is drawn.
 */
export const OrderTab = (props: TabProps & { canAccountTrade: boolean }) =>
  props.isAuthenticated &&
  props.canAccountTrade && (
    <TabFrame id="orders" onLayout={props.onLayout}>
      <AssetScheduledOrdersWidget asset={props.asset} />
    </TabFrame>
  );
