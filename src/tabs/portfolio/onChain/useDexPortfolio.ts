/*
 * Tells whether the customer has an on-chain portfolio, loads its summary and judges whether its
 * data is degraded. One condition, useHasDexPortfolio, enables both the summary and the chart
 * query, so they are switched on and off together.
 */
import { quoteSelector } from '@frontend/app-core';
import { useDexPortfolioChart, useDexPortfolioSummary } from '@frontend/dex-trading';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useStoredValue } from '@frontend/storage';
import { useSelector } from 'react-redux';
import { useIsDexEnabled } from '../../../markets/markets/useDexEnabledState';
import { hasDexWallet } from '../../../trading/dex/wallet/hasDexWallet';
import { isDexPortfolioDegraded } from './isDexPortfolioDegraded';

/** Without a wallet there is nothing on-chain, whatever the service would answer. */
export function useHasDexPortfolio(): boolean {
  const isDexEnabled = useIsDexEnabled();
  const [hasWallet] = useStoredValue(hasDexWallet);
  // The selector hook has to stay the first operand: behind an && it would be skipped in some
  // renders, which breaks the order of hooks.
  return useSelector(isAuthenticatedSelector) && isDexEnabled && hasWallet;
}

/** The signed-in customer's on-chain holdings, in their currency. */
export const useOwnDexPortfolioSummary = () =>
  useDexPortfolioSummary({ quoteAsset: useSelector(quoteSelector), enabled: useHasDexPortfolio() });

export function useIsDexPortfolioDegraded(): boolean {
  const enabled = useHasDexPortfolio();
  const quoteAsset = useSelector(quoteSelector);
  const dexPortfolioSummary = useOwnDexPortfolioSummary();
  const dexPortfolioChart = useDexPortfolioChart({ quoteAsset, interval: 'ALL', enabled });
  // The chart is reported as wanted exactly when its query is enabled.
  return isDexPortfolioDegraded({
    dexPortfolioSummary,
    dexPortfolioChart,
    shouldLoadDexChart: enabled,
  });
}
