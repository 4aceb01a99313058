import { data } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useDisplayCurrency } from '../../../markets/markets';
import { chooseCashCurrency } from './cashCurrency';

/** What a sale of these brings. */
export function useCashCurrency(...sold: AssetReference[]): string {
  const displayCurrency = useDisplayCurrency();
  const { data: ptlAssets } = data.getPtlAssets.useGetPtlAssets();
  const { data: balances } = data.getPortfolioDetail.useGetPortfolioDetail({
    params: { query: { quote: { asset: displayCurrency, class: 'currency' } } },
  });
  return chooseCashCurrency(sold, { displayCurrency, ptlAssets, balances });
}
