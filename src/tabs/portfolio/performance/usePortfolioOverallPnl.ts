import { useLiveFigure } from '../../../markets/markets';
import { usePortfolioHoldings } from '../balances/usePortfolioHoldings';
import { getCostBasis, getUpnl } from '../balances/valuation';
import { useOwnDexPortfolioSummary } from '../onChain/useDexPortfolio';
import { getOverallPnl, type OverallPnl } from './overallPnl';

export function usePortfolioOverallPnl({ isDexPortfolioDegraded = false } = {}): OverallPnl {
  const { holdings = [] } = usePortfolioHoldings();
  const upnl = useLiveFigure((prices) => getUpnl(holdings, prices));
  const exchange = { upnl, costBasis: getCostBasis(holdings) };
  return getOverallPnl(exchange, useOwnDexPortfolioSummary(), isDexPortfolioDegraded);
}
