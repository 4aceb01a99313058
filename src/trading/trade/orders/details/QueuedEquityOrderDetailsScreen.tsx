/*
 * Shows an equity order queued for the market's opening and lets the customer cancel it while it
 * waits. The order itself comes from the route; the queue is queried only to learn whether the
 * order is still in it. That one flag governs the cancel button, badge, countdown, fee line and
 * notes, so they all change together once the order has left.
 */
import { useQueuedEquityOrders } from '@frontend/cts-core';
import {
  Badge,
  Button,
  Container,
  Layout,
  Screen,
  TableRow,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useRereadWhileShown } from '@frontend/hooks';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { useAssetName } from '../../../../markets/markets';

import { useQueuedAmounts } from '../rows/QueuedEquityOrderItem';
import { EquityOrderFee } from './EquityOrderFee';
import { MarketOpenCountdown } from './MarketOpenCountdown';
import { SummaryHeader } from './SummaryHeader';
import { useTranslation } from './texts';

export function QueuedEquityOrderDetailsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { order, asset } = useRouteParams<'QueuedEquityOrderDetails'>();
  // The asset's symbol stands in while no name is known.
  const name = useAssetName(asset) ?? asset.asset;
  const { spend, receive } = useQueuedAmounts({ order, asset });
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const queue = useQueuedEquityOrders();
  // A reread doesn't restart a queue request that is already running. Each new result can flip
  // `isWaiting` below.
  useRereadWhileShown(() => queue.refetch({ cancelRefetch: false }));
  // Without queue data the order counts as waiting, so the button doesn't vanish while the queue
  // loads. An empty queue is different: `some` gives false there, `??` leaves it alone, and the
  // order counts as gone.
  const isWaiting =
    queue.data?.some(({ transaction_id }) => transaction_id === order.transaction_id) ?? true;

  // The panel gets the queued order under a key of its own, where a scheduled order is passed as
  // `action`. `fromSwipe` is false because this screen lies beneath the panel: `leaveOrder` then
  // pops two screens instead of one.
  const askToCancel = () =>
    navigation.navigate('ConfirmCancelOrderPanel', {
      queuedEquityOrder: order,
      assetSymbol: asset.asset,
      fromSwipe: false,
    });
  // The fee line needs the spent amount as its volume and is left out without it. A missing
  // estimate is passed on as undefined proceeds, with which a sale's fees aren't requested.
  return (
    <Screen
      footer={
        isWaiting && (
          <Button
            emphasis="medium"
            size="xxl"
            spacing={5}
            text={t('ORDER_DETAILS.CANCEL')}
            tone="negative"
            onPress={askToCancel}
          />
        )
      }
      header={
        <Screen.NavBar title={t('ORDER_DETAILS.KIND.market_open')} onBack={navigation.goBack} />
      }
      scrollable
      spacingHorizontal={5}
      testID="QueuedEquityOrderDetailsScreen"
    >
      <Screen.ScrollView>
        <Layout gap={5}>
          <SummaryHeader
            amount={spend}
            asset={asset}
            badge={isWaiting && <Badge emphasis="low" size="sm" text={t('ORDERS.STATUS.queued')} />}
            spacingVertical={3}
            subtitle={t(isWaiting ? 'ORDERS.MARKET_OPEN' : 'ORDER_DETAILS.LEFT_QUEUE')}
            title={t(`ORDER_DETAILS.TITLE.${order.details.type}`, { name })}
          />
          {isWaiting && <MarketOpenCountdown assetClass="equity" />}
          <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
            <TableRow.Fact label={t('ORDER_DETAILS.ESTIMATE')} value={receive} />
            <TableRow.Fact
              label={t('ORDER_DETAILS.CREATED')}
              value={order.open_time ? formatTime({ unixTimestamp: order.open_time }) : undefined}
            />
          </Container>
          {isWaiting && order.spend && (
            <Layout align="center">
              <EquityOrderFee
                orderType={order.details.type}
                proceeds={order.estimated_receive?.amount}
                volume={order.spend.amount}
              />
            </Layout>
          )}
          <Text textAlign="center" tone="neutral" type="body3">
            {t(isWaiting ? 'ORDER_DETAILS.QUEUED_NOTE' : 'ORDER_DETAILS.LEFT_QUEUE_NOTE')}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
