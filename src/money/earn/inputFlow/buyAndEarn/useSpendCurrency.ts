import { useCashCurrency, useSelectPaymentMethod } from '../../../../trading/trade';

/** What the asset is bought with; until a payment method is chosen, the likeliest money. */
export function useSpendCurrency(asset: string): string {
  const cash = useCashCurrency({ asset, asset_class: 'currency' });
  return useSelectPaymentMethod().legacyPaymentMethod?.currency ?? cash;
}
