/*
 * Supplies the overall return in the customer's currency by joining the exchange figures with the
 * on-chain summary.
 */
import { quoteSelector } from '@frontend/app-core';
import { useSelector } from 'react-redux';
import type { ExchangePnl } from '../balances/holdings';
import { useDexPortfolioSummary, useIsDexEnabled } from '../onChain/useDexPortfolio';
import { getOverallPnl, type OverallPnl } from './overallPnl';

interface OverallPnlArgs {
  exchange: ExchangePnl | undefined;
  isDexPortfolioDegraded?: boolean;
}

/**
 * While the on-chain summary loads, the result is loading too, even if the exchange figures are
 * there. A degraded portfolio falls back to those alone.
 */
export function usePortfolioOverallPnl({
  exchange,
  isDexPortfolioDegraded = false,
}: OverallPnlArgs): OverallPnl {
  const quoteAsset = useSelector(quoteSelector);
  const onChain = useDexPortfolioSummary({ quoteAsset, enabled: useIsDexEnabled() });
  return getOverallPnl(exchange, onChain, isDexPortfolioDegraded);
}
