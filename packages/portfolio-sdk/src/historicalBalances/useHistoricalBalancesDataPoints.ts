import { selectResult } from '@frontend/zweb-internal-handlers';
import { lruMemoize } from '@reduxjs/toolkit';
import { useCallback, useMemo } from 'react';
import { useGetHistoricalAccountBalances } from '../operations';
import type { AssetCategory } from '../utils/assetCategories';
import { getPnlTypesFromAssetCategories } from '../utils/assetCategories';
import { endWith, parseHistoricalBalancesData } from './chartData';
import { createHistoryRequest, type HistoricalBalancesAnswer } from './historyRequest';
import { toStartDate } from './timescales';

interface DataPointsArgs {
  /** A constant list: a new one reads the answer anew. */
  assetCategories: readonly AssetCategory[];
  /** What the categories are worth now. */
  current: number | null | undefined;
  quote: string;
  account_id?: string;
  resolution?: number;
  interval?: number;
  /** In milliseconds since the epoch; without it nothing is asked for. */
  startTime: number | undefined;
  enabled?: boolean;
}

/** What parts of the account were worth, up to now. A new current value sends no new request. */
export function useHistoricalBalancesDataPointsForAssetCategories({
  assetCategories,
  current,
  quote,
  account_id,
  resolution,
  interval,
  startTime,
  enabled = true,
}: DataPointsArgs) {
  // The current value comes with every price, and reading the whole answer anew takes long.
  const read = useMemo(
    () =>
      lruMemoize((answer: HistoricalBalancesAnswer) =>
        parseHistoricalBalancesData({
          historicalBalances: selectResult(answer),
          assetCategories,
          pnlTypes: getPnlTypesFromAssetCategories(assetCategories),
          currentBalance: undefined,
          quote,
        }),
      ),
    [assetCategories, quote],
  );
  const select = useCallback(
    (answer: HistoricalBalancesAnswer) => endWith(read(answer), current),
    [read, current],
  );
  return useGetHistoricalAccountBalances({
    params: createHistoryRequest({
      startDate: toStartDate(startTime),
      quote,
      assetCategories,
      accountId: account_id,
      resolution,
      interval,
    }),
    options: { select, enabled: enabled && Boolean(startTime) },
  });
}
