import { quoteSelector, source$, useTap } from '@frontend/app-core';
import {
  getAssetCategoriesByGroup,
  getChartInterval,
  HistoricalTimescale,
  useHistoricalBalancesDataPointsForAssetCategories,
  useStartTimestampForHistoricalTimescale,
} from '@frontend/portfolio-sdk';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useCountedOnChain, usePortfolioBalances } from '../../../markets/balances';
import { useFuturesGap } from '../../../markets/futures';

import { addOnChain } from '../onChain/addOnChain';

const STEP_MS = 300_000;
const CLOCK_CHECK_MS = 10_000;

const ALL_CATEGORIES = getAssetCategoriesByGroup('All');

const getRangeEnd = () => Math.floor(backendNow() / STEP_MS) * STEP_MS;

/** A range that ends now moves on in steps, so that all who show it ask for the same history. */
const rangeEnd$ = source$({
  getCurrentValue: getRangeEnd,
  subscribe(emit) {
    const timer = setInterval(() => emit(getRangeEnd()), CLOCK_CHECK_MS);
    return () => clearInterval(timer);
  },
});

/**
 * What the portfolio was worth over an interval; the last point is its live total. While that lacks
 * the futures, which the history has, the difference would pass for a loss: the history ends it then.
 */
export function usePortfolioHistoricalBalancesChartData(intervalKey: string) {
  const { balance, isLoading: isBalanceLoading } = usePortfolioBalances();
  const isWhole = useFuturesGap() === undefined;
  const onChain = useCountedOnChain();
  const quote = useSelector(quoteSelector);
  const timescale = getChartInterval(intervalKey)?.timescale ?? HistoricalTimescale.Week;
  const start = useStartTimestampForHistoricalTimescale(timescale, { endTime: useTap(rangeEnd$) });
  const history = useHistoricalBalancesDataPointsForAssetCategories({
    assetCategories: ALL_CATEGORIES,
    current: isWhole && balance !== undefined ? Number(balance) : undefined,
    quote,
    startTime: start.data,
    enabled: balance !== undefined,
  });
  const isBalanceMissing = balance === undefined && !isBalanceLoading;
  const isError = isBalanceMissing || history.isPaused || Boolean(start.error ?? history.error);

  // A step of the range makes a new query; the same range a step earlier stands in meanwhile.
  const range = `${timescale} ${quote}`;
  const [last, setLast] = useState({ range, data: history.data });
  if (history.data && history.data !== last.data) setLast({ range, data: history.data });
  const own = history.data ?? (last.range === range ? last.data : undefined);
  const data =
    own && !onChain.isHistoryLoading ? addOnChain(own, onChain.history, isWhole) : undefined;

  const lastKnown = data?.chartData.findLast(({ value }) => value !== null)?.value;
  return {
    balance: isWhole ? balance : lastKnown?.toString(),
    history: data,
    chartData: data?.chartData,
    firstNonZeroDataPoint: data?.firstNonZeroDataPoint,
    isLoading: !data && !isError,
    isError: !data && isError,
  };
}
