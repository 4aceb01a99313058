/*
 * Tells whether the portfolio lists a bundle worth more than zero; until the summary has loaded
 * the answer is no.
 */
import { usePortfolioSummary } from '../../markets/balances';

export const useIsBundleInPortfolio = (id: string): boolean =>
  usePortfolioSummary().data?.bundles?.some(
    (bundle) => bundle.id === id && Number(bundle.total_value) > 0,
  ) ?? false;
