import type { DexPortfolioSummaryView } from '@frontend/dex-trading';
import { getUpnlPercentage } from '@frontend/portfolio-sdk';

export interface OverallPnl {
  /** The unrealised profit or loss, in the customer's currency. */
  upnl?: number;
  /** The same as a fraction of what was paid. */
  upnlPercentage?: number;
  isLoading: boolean;
  /** Never true: without the on-chain figures, those of the exchange stand alone. */
  hasError: boolean;
}

interface ExchangePnl {
  upnl?: number;
  costBasis?: number;
}

/** Adds what the customer holds on-chain, unless that is not known as a whole. */
export function getOverallPnl(
  { upnl, costBasis }: ExchangePnl,
  onChain: DexPortfolioSummaryView,
  isDexPortfolioDegraded: boolean,
): OverallPnl {
  if (onChain.status === 'loading') return { isLoading: true, hasError: false };
  if (onChain.status !== 'ready' || isDexPortfolioDegraded) {
    const upnlPercentage = upnl === undefined ? undefined : getUpnlPercentage({ upnl, costBasis });
    return { upnl, upnlPercentage, isLoading: false, hasError: false };
  }
  const total = {
    upnl: (upnl ?? 0) + onChain.unrealizedPnl,
    costBasis: (costBasis ?? 0) + onChain.costBasis,
  };
  return {
    upnl: total.upnl,
    upnlPercentage: getUpnlPercentage(total),
    isLoading: false,
    hasError: false,
  };
}
