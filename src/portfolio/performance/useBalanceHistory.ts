import { useVisibleEffect } from '@frontend/monorepo-websocket-legacy';
import {
  type ChartIntervalKey,
  getAssetCategoriesByGroup,
  getChartInterval,
  type HistoricalBalancesChartData,
  HistoricalTimescale,
  useHistoricalBalancesDataPointsForAssetCategories,
  useStartTimestampForHistoricalTimescale,
} from '@frontend/portfolio-sdk';
import { useState } from 'react';

/** A range that ends now moves on in steps, each of which asks for its history anew. */
const STEP_MS = 300_000;

const ALL_CATEGORIES = getAssetCategoriesByGroup('All');

function useRangeEnd(): number {
  const [end, setEnd] = useState(Date.now);
  useVisibleEffect(() => {
    const moveOn = () => setEnd((last) => (Date.now() - last < STEP_MS ? last : Date.now()));
    moveOn();
    const timer = setInterval(moveOn, STEP_MS);
    return () => clearInterval(timer);
  }, []);
  return end;
}

interface BalanceHistoryArgs {
  intervalKey: ChartIntervalKey;
  /** What the portfolio is worth now. */
  balance: string | undefined;
  quote: string;
}

/** What the portfolio was worth over an interval. The last chart stays until the next one is there. */
export function useBalanceHistory({ intervalKey, balance, quote }: BalanceHistoryArgs) {
  const timescale = getChartInterval(intervalKey)?.timescale ?? HistoricalTimescale.Week;
  const start = useStartTimestampForHistoricalTimescale(timescale, { endTime: useRangeEnd() });
  const history = useHistoricalBalancesDataPointsForAssetCategories({
    assetCategories: ALL_CATEGORIES,
    current: balance === undefined ? undefined : Number(balance),
    quote,
    startTime: start.data,
    enabled: quote !== '',
  });
  const [last, setLast] = useState<HistoricalBalancesChartData>();
  if (history.data && history.data !== last) setLast(history.data);

  return {
    data: history.data ?? (last?.quote === quote ? last : undefined),
    isLoading: start.isLoading || history.isLoading,
    isError: Boolean(start.error ?? history.error),
  };
}
