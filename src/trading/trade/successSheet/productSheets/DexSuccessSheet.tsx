/*
 * Tells that an order for a token has been placed, with its amount in dollars, and offers a step
 * that leads to the order.
 */
import { useAssetFormatter } from '@frontend/formatting-core';
import { useOptionalRoute } from '../../../../base/navigation';
import { SuccessSheet } from '../pieces';
import type { DexSuccessParams } from '../SuccessSheetParams';
import { listActions, useLeavingAction } from '../successSheetActions';
import { useTranslation } from '../texts';

export function DexSuccessSheet({ amount, tokenId, tokenName, orderId }: DexSuccessParams) {
  const { t } = useTranslation();
  const formatDollars = useAssetFormatter('USD');
  // May be undefined. Then `useLeavingAction` makes no step and `listActions` leaves the row out.
  const openOrder = useOptionalRoute('DexOrder');
  const viewOrder = useLeavingAction()(
    {
      iconKey: 'BackHistory',
      title: t('SUCCESS.SHEET.DEX.VIEW_ORDER.ACTION.TITLE'),
      description: t('SUCCESS.SHEET.DEX.VIEW_ORDER.ACTION.DESCRIPTION'),
    },
    openOrder && (() => openOrder({ orderId, tokenId })),
  );
  // Whatever isn't `sell_spend` reads as a buy. A value of 12.5 with `sell_spend` and the name
  // Moss gives "Your order to sell $12.50 of Moss is placed".
  const title = t(
    amount.semantic === 'sell_spend'
      ? 'SUCCESS.SHEET.DEX.SELL.TITLE'
      : 'SUCCESS.SHEET.DEX.BUY.TITLE',
    { amount: formatDollars(amount.value), asset: tokenName },
  );
  return (
    <SuccessSheet
      actions={listActions(viewOrder)}
      testID={`dex-success-sheet-${orderId}`}
      title={title}
    />
  );
}
