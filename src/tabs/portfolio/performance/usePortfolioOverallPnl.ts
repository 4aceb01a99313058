import { useOwnDexPortfolioSummary } from '../../../markets/balances/onChain/useDexPortfolio';
import { usePortfolioHoldings } from '../../../markets/balances/usePortfolioHoldings';
import { getCostBasis, getUpnl } from '../../../markets/balances/valuation';
import { useLiveFigure } from '../../../markets/markets';
import { getOverallPnl, type OverallPnl } from './overallPnl';

export function usePortfolioOverallPnl({ isDexPortfolioDegraded = false } = {}): OverallPnl {
  const { holdings = [] } = usePortfolioHoldings();
  const upnl = useLiveFigure((prices) => getUpnl(holdings, prices));
  const exchange = { upnl, costBasis: getCostBasis(holdings) };
  return getOverallPnl(exchange, useOwnDexPortfolioSummary(), isDexPortfolioDegraded);
}
