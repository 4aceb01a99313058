/*
 * Hands the finished trade from the route to the shared product upsell hook, under the names which
 * that hook takes. The trade type fills two of them, and a missing edit mark counts as not edited.
 */
import { useProductsUpSellTradeSuccess } from '../ProductsUpSell/useProductsUpSellTradeSuccess';
import { useTradeSuccessParams } from '../useTradeSuccessParams';

export function useProductsUpsell() {
  const { type, wasEdited, isFirstOrder, orderType, amounts, amountAsset, typedAmount } =
    useTradeSuccessParams();
  return useProductsUpSellTradeSuccess({
    transferType: type,
    tradeType: type,
    isEditing: Boolean(wasEdited),
    isFirstOrder,
    isInstantOrder: orderType.type === 'instant',
    spendAsset: amounts.spend.asset,
    receiveAsset: amounts.receive.asset,
    receiveAssetClass: amounts.receive.asset_class,
    receiveAssetSubClass: amounts.receive.subclass,
    amount: typedAmount,
    amountAsset,
  });
}
