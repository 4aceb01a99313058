import { usePercentFormatter, useQuoteAssetFormatter } from '@frontend/formatting-core';
import {
  getBalanceReturn,
  portfolioChartSelectedIntervalKeySelector,
} from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';
import { useIsDexPortfolioDegraded } from '../../../markets/balances';
import { changeTrend } from '../../../markets/markets';
import {
  usePortfolioHistoricalBalancesChartData,
  usePortfolioOverallPnl,
} from '../../../tabs/portfolio';

const usePlainPercentFormatter = () =>
  usePercentFormatter({ sign: 'never', smallNumber: 'truncate' });

/** A point without a value is a gap in the line. */
const toValues = (points: readonly { value: number | null }[]) =>
  points.flatMap(({ value }) => value ?? []);

const present = (values: number[]) => (values.length > 0 ? values : undefined);

export const isAtAllTimeHigh = (values: readonly number[]): boolean =>
  values.length > 0 && Math.max(...values) === values.at(-1);

/** Whether the portfolio is worth more than at any time in the chosen interval, and how much. */
export function usePortfolioAthSnapshot() {
  const intervalKey = useSelector(portfolioChartSelectedIntervalKeySelector);
  const { balance, history, isLoading } = usePortfolioHistoricalBalancesChartData(intervalKey);
  const formatBalance = useQuoteAssetFormatter({ isOwn: true });
  const formatPercent = usePlainPercentFormatter();
  if (isLoading || !history) return { isLoading: true as const };
  const values = toValues(history.chartData);
  const { fraction } = getBalanceReturn(history, balance ?? 0);
  return {
    isLoading: false as const,
    isAllTimeHigh: isAtAllTimeHigh(values),
    intervalKey,
    chartData: present(values),
    balance: formatBalance(balance ?? 0),
    percentChange: formatPercent(fraction),
  };
}

/** What the customer would gain or lose by selling all of it now. */
export function usePortfolioPnlSnapshot() {
  const { balance, chartData, isLoading } = usePortfolioHistoricalBalancesChartData('ALL');
  const pnl = usePortfolioOverallPnl({ isDexPortfolioDegraded: useIsDexPortfolioDegraded() });
  const formatBalance = useQuoteAssetFormatter({ isOwn: true });
  const formatPercent = usePlainPercentFormatter();
  const { upnl, upnlPercentage = 0 } = pnl;
  const isWaiting = isLoading || pnl.isLoading || !chartData;
  if (isWaiting || pnl.hasError || upnl === undefined || !Number.isFinite(upnl)) {
    // The history that can't be had leaves nothing to draw.
    return { isLoading: isWaiting, hasFailed: !isLoading && !pnl.isLoading };
  }
  return {
    isLoading: false,
    balance: formatBalance(balance ?? 0),
    upnl: formatBalance(upnl),
    upnlPercentage: formatPercent(upnlPercentage),
    priceChangeTone: changeTrend(upnl),
    chartData: present(toValues(chartData)),
  };
}
