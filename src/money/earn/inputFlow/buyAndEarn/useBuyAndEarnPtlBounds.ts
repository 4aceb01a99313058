/*
 * Asks which amounts a purchase of the asset may have, as a query that follows the selected
 * payment method and the display currency. The caller decides through `enabled` whether it runs.
 */
import { data } from '@frontend/cts-core';
import { useDisplayCurrency } from '../../../../markets/markets';
import { useSelectPaymentMethod } from '../../../../trading/trade';

/**
 * While no payment method is selected there is no currency either, and undefined goes into the
 * query instead of an asset without a name.
 */
const toCurrency = (asset: string | undefined) =>
  asset ? { asset, class: 'currency' } : undefined;

/** How much of the asset can be bought at once with the chosen payment method. */
export function useBuyAndEarnPtlBounds({ asset, enabled }: { asset: string; enabled: boolean }) {
  const { legacyPaymentMethod: method } = useSelectPaymentMethod();
  return data.getPtlQuoteBounds.useGetPtlQuoteBounds({
    params: {
      query: {
        spend_asset: toCurrency(method?.currency),
        receive_asset: { asset, class: 'currency' },
        display_asset: toCurrency(useDisplayCurrency()),
        funding_type: method?.type,
        funding_method_id: method?.id,
      },
    },
    options: { enabled },
  });
}
