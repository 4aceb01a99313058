import { useOwnDexPortfolioSummary } from '../../../markets/balances';
import { useFTUEInfo } from '../useFTUEInfo';

/** Whether there is nothing to draw yet: a chart needs a verified customer who owns something. */
export function useShowChartPlaceholder(): boolean {
  const { isAuthenticated, isLoading, isVerified, hasBalance } = useFTUEInfo();
  const { hasHoldings } = useOwnDexPortfolioSummary();
  return !isAuthenticated || isLoading || !isVerified || !(hasBalance || hasHoldings);
}
