import { queryRequestParam } from '@frontend/app-core';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { REQUEST_X_HEADER_SDK_INITIATOR } from '../initiator';
import {
  type getPortfolioTransactionsV2,
  useGetHistoricalAccountBalances,
  useGetPortfolioTransactionsV2,
} from '../operations';
import { usePortfolioSdkSettings } from '../settings/PortfolioSdkSettingsProvider';
import { getAssetCategoriesByGroup } from '../utils/assetCategories';
import { createHistoryRequest, type HistoricalBalancesAnswer } from './historyRequest';
import {
  getStartDateForHistoricalTimescale,
  getStartTimestampForFixedRangeHistoricalTimescale,
  HistoricalTimescale,
} from './timescales';

type TransactionsAnswer = Awaited<ReturnType<typeof getPortfolioTransactionsV2>>;

const selectFirstDate = (answer: HistoricalBalancesAnswer): number | undefined => {
  const [date] = selectResult(answer).dates;
  return date === undefined ? undefined : date * 1000;
};

const selectFirstTransaction = (answer: TransactionsAnswer): number | undefined => {
  const [transaction] = selectResult(answer).transactions;
  return transaction && Date.parse(transaction.time);
};

interface AllTimescaleArgs {
  params: { asset?: string };
  options: { enabled: boolean };
}

/** When the history of the account begins, or of one asset in it; in milliseconds. */
export function useStartTimestampForAllTimescale({
  params: { asset },
  options: { enabled },
}: AllTimescaleArgs) {
  const { quoteCurrency, defaultAccountId } = usePortfolioSdkSettings();
  const account = useGetHistoricalAccountBalances({
    params: createHistoryRequest({
      startDate: null,
      quote: quoteCurrency,
      assetCategories: getAssetCategoriesByGroup('All'),
      accountId: defaultAccountId,
      resolution: 2,
    }),
    options: { select: selectFirstDate, enabled: enabled && !asset },
  });
  const ofAsset = useGetPortfolioTransactionsV2({
    params: {
      query: {
        ...queryRequestParam,
        assets: [{ asset, class: 'currency' }],
        sorting: { order: 'ascending' },
        page_size: 1,
      },
      options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
    },
    options: { select: selectFirstTransaction, enabled: enabled && Boolean(asset) },
  });
  const { data, isLoading, error } = asset ? ofAsset : account;
  return { data, isLoading, error };
}

export const useStartDateForHistoricalTimescale = (
  timescale: HistoricalTimescale,
  endTime?: number,
) => useMemo(() => getStartDateForHistoricalTimescale(timescale, endTime), [timescale, endTime]);

/** When the range begins that the timescale names, in milliseconds; only that of all time is asked for. */
export function useStartTimestampForHistoricalTimescale(
  timescale: HistoricalTimescale,
  { asset, endTime }: { asset?: string; endTime?: number } = {},
) {
  const allTime = useStartTimestampForAllTimescale({
    params: { asset },
    options: { enabled: timescale === HistoricalTimescale.All },
  });
  // Without an end time the range ends as it is first asked for; its start must then stay.
  const fixedStart = useMemo(
    () =>
      timescale === HistoricalTimescale.All
        ? undefined
        : getStartTimestampForFixedRangeHistoricalTimescale(timescale, endTime),
    [timescale, endTime],
  );
  return fixedStart === undefined ? allTime : { data: fixedStart, isLoading: false, error: null };
}
