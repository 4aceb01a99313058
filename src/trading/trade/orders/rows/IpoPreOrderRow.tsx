/*
 * Shows one IPO pre-order as a list row: a press opens its details, a swipe leads to the panel
 * that asks about cancelling. The row cancels nothing itself and only hands over the two ids.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../../base/navigation';
import { SwipeToDelete } from '../../../../components/SwipeToDelete';
import { TradeListAssetIcon } from '../../../../markets/markets';

import type { IpoPreOrder } from '../../ipos/iposService';
import { useTranslation } from '../texts';
import { OrderLabels } from './OrderLabels';

export function IpoPreOrderRow({ preOrder }: { preOrder: IpoPreOrder }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { id: orderId, ipoId, asset, assetClass, name, quoteAmount, quoteCurrency } = preOrder;
  // A missing `quoteAmount` goes to the label as it is, so the formatter's text for it isn't
  // shown.
  const amount = useAssetFormatter(quoteCurrency, { isOwn: true })(quoteAmount);
  // With `fromSwipe` the panel knows that the details don't stand under it.
  const askToCancel = () =>
    navigation.navigate('ConfirmCancelOrderPanel', { ipoId, orderId, fromSwipe: true });
  return (
    <SwipeToDelete
      onDelete={askToCancel}
      onPress={() => navigation.navigate('IpoPreOrderDetails', { ipoId })}
    >
      <ListItem
        icon={<TradeListAssetIcon asset={asset} assetClass={assetClass} />}
        spacingHorizontal={4}
      >
        <OrderLabels amount={quoteAmount && amount} name={name} when={t('ORDERS.IPO_PRE_ORDER')} />
      </ListItem>
    </SwipeToDelete>
  );
}
