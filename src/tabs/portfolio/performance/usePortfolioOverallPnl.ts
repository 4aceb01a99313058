/*
 * Works out the exchange's unrealised return from the holdings and live prices, then lets
 * getOverallPnl join it with the on-chain summary. Holdings that are not there yet count as an
 * empty list.
 */
import {
  getCostBasis,
  getUpnl,
  useOwnDexPortfolioSummary,
  usePortfolioHoldings,
} from '../../../markets/balances';
import { useLiveFigure } from '../../../markets/markets';

import { getOverallPnl, type OverallPnl } from './overallPnl';

export function usePortfolioOverallPnl({ isDexPortfolioDegraded = false } = {}): OverallPnl {
  const { holdings = [] } = usePortfolioHoldings();
  const upnl = useLiveFigure((prices) => getUpnl(holdings, prices));
  const exchange = { upnl, costBasis: getCostBasis(holdings) };
  return getOverallPnl(exchange, useOwnDexPortfolioSummary(), isDexPortfolioDegraded);
}
