export { HeroBalance } from './balances/HeroBalance';
export {
  useDexPortfolioDegradedNotification,
  useFuturesMissingNotification,
  useOutdatedNotification,
} from './notices/notices';
export { BalanceChange } from './performance/BalanceChange';
export { useHomeIntervalKey } from './performance/intervals';
export { usePortfolioHistoricalBalancesChartData } from './performance/usePortfolioHistoricalBalancesChartData';
export { usePortfolioOverallPnl } from './performance/usePortfolioOverallPnl';
export { portfolioTexts } from './texts';
export { useCheckReferralCodeValidity } from './useCheckReferralCodeValidity';
export { useFTUEInfo } from './useFTUEInfo';
export { useRefreshPortfolioData } from './useRefreshPortfolioData';
