import { useRequiredContext } from '@frontend/hooks';
import { operationKeyPrefix } from '@frontend/zweb-internal-handlers';
import { createContext, type ReactNode, useMemo } from 'react';
import { getPortfolioDetailCacheKeys, getPortfolioSummaryCacheKeys } from '../operations';
import { usePeriodicQueryInvalidation } from './usePeriodicQueryInvalidation';

export interface PortfolioSdkSettings {
  isAuthenticated: boolean;
  /** The currency in which the customer reads values. */
  quoteCurrency: string;
  sdkConfig: { platform: string };
  /** The account of queries that name none; without it, the one that the app now acts for. */
  defaultAccountId?: string;
}

interface PortfolioSdkSettingsProviderProps extends PortfolioSdkSettings {
  periodicBalanceInvalidationEnabled?: boolean;
  /** In milliseconds. */
  balanceInvalidationInterval?: number;
  children: ReactNode;
}

export const PortfolioSdkSettingsContext = createContext<PortfolioSdkSettings | undefined>(
  undefined,
);

/** Every cached query of the customer's balances, whatever its currency and account. */
const BALANCE_QUERY_FILTERS = [getPortfolioDetailCacheKeys(), getPortfolioSummaryCacheKeys()].map(
  (key) => ({ queryKey: operationKeyPrefix(key) }),
);

export function usePortfolioSdkSettings(): PortfolioSdkSettings {
  return useRequiredContext(
    PortfolioSdkSettingsContext,
    'A portfolio query needs a PortfolioSdkSettingsProvider above it',
  );
}

export function PortfolioSdkSettingsProvider({
  isAuthenticated,
  quoteCurrency,
  sdkConfig,
  defaultAccountId,
  periodicBalanceInvalidationEnabled = false,
  balanceInvalidationInterval,
  children,
}: PortfolioSdkSettingsProviderProps) {
  usePeriodicQueryInvalidation(BALANCE_QUERY_FILTERS, {
    enabled: periodicBalanceInvalidationEnabled,
    invalidationInterval: balanceInvalidationInterval,
  });
  const settings = useMemo(
    () => ({ isAuthenticated, quoteCurrency, sdkConfig, defaultAccountId }),
    [isAuthenticated, quoteCurrency, sdkConfig, defaultAccountId],
  );
  return <PortfolioSdkSettingsContext value={settings}>{children}</PortfolioSdkSettingsContext>;
}
