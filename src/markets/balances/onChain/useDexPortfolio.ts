import { quoteSelector } from '@frontend/app-core';
import {
  useDexPortfolioChart,
  useDexPortfolioPositions,
  useDexPortfolioSummary,
} from '@frontend/dex-trading';
import { useAssets } from '@frontend/formatting-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useStoredValue } from '@frontend/storage';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { useIsDexEnabled } from '../../markets';
import { hasDexWallet } from './hasDexWallet';
import { isDexPortfolioDegraded } from './isDexPortfolioDegraded';
import { useDexQuoteAsset } from './useDexQuoteAsset';

/** Without a wallet there is nothing on-chain, whatever the service would answer. */
function useHasDexPortfolio(): boolean {
  const isDexEnabled = useIsDexEnabled();
  const [hasWallet] = useStoredValue(hasDexWallet);
  return useSelector(isAuthenticatedSelector) && isDexEnabled && hasWallet;
}

/** The signed-in customer's on-chain holdings, in their currency. */
export const useOwnDexPortfolioSummary = () =>
  useDexPortfolioSummary({ quoteAsset: useSelector(quoteSelector), enabled: useHasDexPortfolio() });

/** From the first purchase on, in the customer's currency. */
const useOwnDexPortfolioChart = () =>
  useDexPortfolioChart({
    quoteAsset: useSelector(quoteSelector),
    interval: 'ALL',
    enabled: useHasDexPortfolio(),
  });

export const useIsDexPortfolioDegraded = (): boolean =>
  isDexPortfolioDegraded({
    dexPortfolioSummary: useOwnDexPortfolioSummary(),
    dexPortfolioChart: useOwnDexPortfolioChart(),
    shouldLoadDexChart: useHasDexPortfolio(),
  });

const USUAL_DECIMALS = 2;

/** The customer's tokens, and their worth as the sum of what the rows show. */
export function useOnChainHoldings() {
  const { assets } = useAssets();
  const enabled = useHasDexPortfolio();
  const { data, isLoading } = useDexPortfolioPositions({ quoteAsset: useDexQuoteAsset(), enabled });
  const decimals = assets[data?.quoteAsset ?? '']?.display_decimals ?? USUAL_DECIMALS;
  const values = data?.positions.map(({ value }) =>
    new Decimal(value ?? 0).toDecimalPlaces(decimals),
  );
  return {
    isLoading,
    positions: data?.positions ?? [],
    currency: data?.quoteAsset ?? '',
    total: values && Decimal.sum(0, ...values).toFixed(),
  };
}

/**
 * What total, history and return count of the customer's own wallet: all of it, or nothing where
 * it isn't known as a whole.
 */
export function useCountedOnChain() {
  const summary = useOwnDexPortfolioSummary();
  const isDegraded = useIsDexPortfolioDegraded();
  const { points, isLoading: isChartLoading } = useOwnDexPortfolioChart();
  const { total, isLoading } = useOnChainHoldings();
  const isCounted = summary.status === 'ready' && summary.hasHoldings && !isDegraded;
  return {
    isLoading: summary.isLoading || isLoading,
    total: isCounted ? total : undefined,
    history: isCounted && total ? { points, costBasis: summary.costBasis } : undefined,
    isHistoryLoading: isCounted && isChartLoading,
  };
}
