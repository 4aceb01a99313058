import { getUpnlPercentage } from '@frontend/portfolio-sdk';
import type { ExchangePnl } from '../balances/holdings';
import type { DexPortfolioSummary } from '../onChain/onChainPortfolio';

export interface OverallPnl {
  /** The unrealised profit or loss, in the customer's currency. */
  upnl?: number;
  /** The same as a fraction of what was paid. */
  upnlPercentage?: number;
  isLoading: boolean;
}

/** Adds what the customer holds on-chain, unless that is not known as a whole. */
export function getOverallPnl(
  exchange: ExchangePnl | undefined,
  onChain: DexPortfolioSummary,
  isDexPortfolioDegraded: boolean,
): OverallPnl {
  if (onChain.status === 'loading') return { isLoading: true };
  if (onChain.status !== 'ready' || isDexPortfolioDegraded) {
    return {
      upnl: exchange?.upnl,
      upnlPercentage: exchange && getUpnlPercentage(exchange),
      isLoading: false,
    };
  }
  const total = {
    upnl: (exchange?.upnl ?? 0) + onChain.unrealizedPnl,
    costBasis: (exchange?.costBasis ?? 0) + onChain.costBasis,
  };
  return { upnl: total.upnl, upnlPercentage: getUpnlPercentage(total), isLoading: false };
}
