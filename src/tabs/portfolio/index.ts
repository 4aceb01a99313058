export { PullToRefresh } from '@frontend/design-system-ui-kit-mobile';
export { catchCancelledErrors } from '../../base/catchCancelledErrors';
export { BalancesVisibilityButton } from '../../components/balances/BalancesVisibilityButton';
export { CardIcon } from '../../components/CardIcon';
export { ContainerHeader } from '../../components/ContainerHeader';
export { useAssetBalanceState } from '../../markets/balances/useAssetBalanceState';
export {
  usePortfolioBalances,
  usePortfolioHoldings,
} from '../../markets/balances/usePortfolioHoldings';
export { getPerformanceIndicatorLabel } from '../../markets/chart/labels';
export { useUnifiedAssetDetailsNavigation } from '../../markets/markets/useUnifiedAssetDetailsNavigation';
export {
  useWalletAccountsIds,
  useWalletsMap,
} from '../../trading/transactions/wallets/useWalletsMap';
export { HeroBalance } from './balances/HeroBalance';
export { AccountClosureInitiatedBanner } from './banners/AccountClosureInitiatedBanner';
export { GlobalNotifications } from './notices/GlobalNotifications';
export {
  useDexPortfolioDegradedNotification,
  useFuturesMissingNotification,
  useOutdatedNotification,
} from './notices/notices';
export { BalanceChange } from './performance/BalanceChange';
export { IndicatorLabel } from './performance/IndicatorLabel';
export { useHomeIntervalKey } from './performance/intervals';
export { PerformanceIndicatorsWithPNL } from './performance/PerformanceIndicatorsWithPNL';
export { getValueChangeTone } from './performance/trend';
export { usePortfolioHistoricalBalancesChartData } from './performance/usePortfolioHistoricalBalancesChartData';
export { usePortfolioOverallPnl } from './performance/usePortfolioOverallPnl';
export { usePreferredPNLDisplay } from './performance/usePreferredPNLDisplay';
export { useAreTickersUpToDate } from './prices/useAreTickersUpToDate';
export { useCanSharePortfolio } from './sharing/useCanSharePortfolio';
export { useScreenshotShare } from './sharing/useScreenshotShare';
export { ftueInfo$, hasOwnedAssets$, useFTUEInfo } from './useFTUEInfo';
export { useRefreshPortfolioData } from './useRefreshPortfolioData';
