/*
 * Prices a purchase that is still being typed, and hands the quote back with the payment selection
 * and the currencies it was made with, so that a caller reads them from one place.
 */
import { useProspectiveQuote } from '@frontend/cts-core';
import { useDisplayCurrency } from '../../../../markets/markets';
import { useSelectPaymentMethod } from '../../../../trading/trade';
import { useSpendCurrency } from './useSpendCurrency';

interface Args {
  asset: string;
  spendAmount: string;
  enabled: boolean;
}

const toCurrency = (asset: string) => ({ asset, class: 'currency' });

/** What the money would buy now. */
export function useBuyAndEarnQuote({ asset, spendAmount, enabled }: Args) {
  const displayCurrency = useDisplayCurrency();
  // `selection` holds the rest of the hook's result; only the setter and the list of methods are
  // passed on from it.
  const { selectedPaymentMethod, legacyPaymentMethod, ...selection } = useSelectPaymentMethod();
  const spendCurrency = useSpendCurrency(asset);
  // Undefined params stand for no request while the caller has not enabled it. The amount is on
  // the spend side, so the quote answers how much is received.
  const quote = useProspectiveQuote({
    params: enabled
      ? {
          funding_type: selectedPaymentMethod?.type ?? 'balance',
          display_asset: toCurrency(displayCurrency),
          amount_asset: 'spend',
          amount: spendAmount,
          spend_asset: toCurrency(spendCurrency),
          receive_asset: toCurrency(asset),
        }
      : undefined,
    scheduledOrderType: undefined,
  });
  return {
    quote,
    selectedPaymentMethod,
    legacyPaymentMethod,
    displayCurrency,
    spendCurrency,
    selectPaymentMethod: selection.selectPaymentMethod,
    selectablePaymentMethods: selection.selectablePaymentMethods,
  };
}
