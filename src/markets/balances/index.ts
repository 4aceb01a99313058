export type { Holding } from './holdings';
export { hasDexWallet } from './onChain/hasDexWallet';
export {
  useCountedOnChain,
  useIsDexPortfolioDegraded,
  useOnChainHoldings,
  useOwnDexPortfolioSummary,
} from './onChain/useDexPortfolio';
export { useDexQuoteAsset } from './onChain/useDexQuoteAsset';
export {
  type BalanceSectionKey,
  PORTFOLIO_SECTION_KEYS,
  type PortfolioSectionKey,
  SECTION_ORDER,
} from './sectionKeys';
export { useAssetBalanceState } from './useAssetBalanceState';
export { useAssetPnlSnapshot } from './useAssetPnlSnapshot';
export { useGetAssetPnL } from './useGetAssetPnL';
export { useHasAnyBalance, useHasAnyBalanceWithLoading } from './useHasAnyBalance';
export { usePortfolioBalances, usePortfolioHoldings } from './usePortfolioHoldings';
export { usePortfolioSummary } from './usePortfolioSummary';
export { useSendable } from './useSendable';
export {
  getCostBasis,
  getDailyChange,
  getReturn,
  getTotalValue,
  getUpnl,
  getValue,
} from './valuation';
