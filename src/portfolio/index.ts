import './portfolioModule';

export { usePortfolioBalances } from './balances/usePortfolioHoldings';
export { catchCancelledErrors } from './catchCancelledErrors';
export { GlobalNotifications } from './notices/GlobalNotifications';
export { useDexPortfolioDegradedNotification } from './notices/notices';
export { PortfolioScreen } from './PortfolioScreen';
export { useHomeIntervalKey } from './performance/intervals';
