import type { AssetReference } from '@frontend/trading-utils';
import {
  asCurrency,
  chooseDefaultMethod,
  currencyOf,
  getQuickBuyAmounts,
  useCashCurrency,
  useSelectPaymentMethod,
} from '../../../trading/trade';

/** Of what has no usual sums, such as a stablecoin. */
const PLAIN_AMOUNT = 100;

/** What a first buy starts with: a usual sum, in the currency that is going to pay for it. */
export function useFirstBuy(asset?: AssetReference) {
  const { data: methods } = useSelectPaymentMethod().selectablePaymentMethods;
  const cash = useCashCurrency(asset);
  const method = methods && chooseDefaultMethod(methods, { buying: asset?.asset });
  const currency = method ? currencyOf(method) : cash;
  const [, amount = PLAIN_AMOUNT] = getQuickBuyAmounts({ asset: currency }) ?? [];
  return {
    currency,
    prefill: { amount: { ...asCurrency(currency), amount: String(amount) } },
  };
}
