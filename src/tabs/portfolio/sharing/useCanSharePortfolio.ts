import type { DexPortfolioSummaryView } from '@frontend/dex-trading';
import {
  useHasAnyBalance,
  useIsDexPortfolioDegraded,
  useOwnDexPortfolioSummary,
} from '../../../markets/balances';

/** On-chain holdings count only for a customer who is known to have none on the exchange. */
export function canSharePortfolio(
  hasExchangeBalance: boolean | undefined,
  onChain: DexPortfolioSummaryView,
  isDegraded: boolean,
): boolean | undefined {
  if (isDegraded || hasExchangeBalance !== false || onChain.status === 'disabled') {
    return hasExchangeBalance;
  }
  return onChain.status === 'ready' ? onChain.hasHoldings : undefined;
}

/** Whether there is anything to share; nothing until that is known. */
export const useCanSharePortfolio = () =>
  canSharePortfolio(useHasAnyBalance(), useOwnDexPortfolioSummary(), useIsDexPortfolioDegraded());
