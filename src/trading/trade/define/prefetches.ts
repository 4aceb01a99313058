import { data, usePaymentMethods } from '@frontend/cts-core';
import { useDisplayCurrency } from '../../../markets/markets';

export function useBuyDefineViewPrefetches(): void {
  usePaymentMethods({ displayAsset: useDisplayCurrency() });
}

export function useSellDefineViewPrefetches(): void {
  const quote = { asset: useDisplayCurrency(), class: 'currency' };
  data.getPortfolioDetail.useGetPortfolioDetail({ params: { query: { quote } } });
}

/** Fills the query cache, so that the amount screens open without a wait. */
export function useDefineViewPrefetches(): void {
  useBuyDefineViewPrefetches();
  useSellDefineViewPrefetches();
}
