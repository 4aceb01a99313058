/*
 * Shows a stock order that waits for the market to open, with one amount beside its name. The hook
 * formats both sides of the order, and the row then picks the side in which the order's volume is
 * expressed. A press opens the details, a swipe the panel for cancelling.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { usePtlAssetFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../../base/navigation';
import { SwipeToDelete } from '../../../../components/SwipeToDelete';
import { TradeListAssetIcon, useAssetName } from '../../../../markets/markets';

import { isVolumeInQuoteCurrency } from '../orderFlags';
import type { QueuedEquityOrderParams } from '../params';
import { useTranslation } from '../texts';
import { OrderLabels } from './OrderLabels';

/** What is set aside for the order, and what that would have brought when it was placed. */
export function useQueuedAmounts({ order, asset }: QueuedEquityOrderParams) {
  const { spend, estimated_receive: receive, details } = order;
  // A sale sets aside the asset and brings money, a buy the reverse. So the given `asset` formats
  // the spend of a sale and the receive of a buy, while the other side uses the asset named in the
  // order.
  const isSale = details.type === 'sell';
  return {
    spend: usePtlAssetFormatter(isSale ? asset : spend?.asset, { isOwn: true })(spend?.amount),
    receive: usePtlAssetFormatter(isSale ? receive?.asset : asset, { isOwn: true })(
      receive?.amount,
    ),
  };
}

export function QueuedEquityOrderItem({ order, asset }: QueuedEquityOrderParams) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const name = useAssetName(asset) ?? asset.asset;
  const { spend, receive } = useQueuedAmounts({ order, asset });
  // Sorted by meaning instead of direction: for a sale the money is what comes in, for a buy what
  // goes out.
  const [money, shares] = order.details.type === 'sell' ? [receive, spend] : [spend, receive];
  const volume = isVolumeInQuoteCurrency(order) ? money : shares;
  return (
    <SwipeToDelete
      onDelete={() =>
        navigation.navigate('ConfirmCancelOrderPanel', {
          queuedEquityOrder: order,
          assetSymbol: asset.asset,
          fromSwipe: true,
        })
      }
      onPress={() => navigation.navigate('QueuedEquityOrderDetails', { order, asset })}
    >
      <ListItem
        icon={<TradeListAssetIcon asset={asset.asset} assetClass={asset.asset_class} />}
        spacingHorizontal={4}
      >
        <OrderLabels amount={volume} name={name} when={t('ORDERS.MARKET_OPEN')} />
      </ListItem>
    </SwipeToDelete>
  );
}
