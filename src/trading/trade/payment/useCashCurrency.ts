import { data } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useDisplayCurrency } from '../../../markets/markets';
import { chooseCashCurrency } from './cashCurrency';

/** What a sale of these brings, and what a purchase of them costs until the customer chooses. */
export function useCashCurrency(...traded: (AssetReference | undefined)[]): string {
  const displayCurrency = useDisplayCurrency();
  const { data: ptlAssets } = data.getPtlAssets.useGetPtlAssets();
  const { data: balances } = data.getPortfolioDetail.useGetPortfolioDetail({
    params: { query: { quote: { asset: displayCurrency, class: 'currency' } } },
  });
  const known = traded.filter((one) => one !== undefined);
  return chooseCashCurrency(known, { displayCurrency, ptlAssets, balances });
}
