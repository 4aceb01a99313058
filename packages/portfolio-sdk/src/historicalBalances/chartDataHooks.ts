import { selectResult } from '@frontend/zweb-internal-handlers';
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import { createGetHistoricalAccountBalancesQueryOptions } from '../operations';
import { usePortfolioSdkSettings } from '../settings/PortfolioSdkSettingsProvider';
import { type AssetCategory, getAssetCategoriesByGroup } from '../utils/assetCategories';
import {
  combineHistoricalChartDataWithCurrentValue,
  type HistoricalBalanceDataPoint,
  toPnlPoints,
  toValuePoints,
} from './chartData';
import { createHistoryRequest, type HistoricalBalancesAnswer } from './historyRequest';
import type { HistoricalTimescale } from './timescales';
import { useStartDateForHistoricalTimescale } from './useTimescaleStart';

type ChartData = HistoricalBalanceDataPoint[];
type ChartSelector = (answer: HistoricalBalancesAnswer) => ChartData | undefined;

/** The whole answer, with the chart in place of its result. */
type ChartAnswer = Omit<HistoricalBalancesAnswer, 'data'> & { data: { result: ChartData } };

interface HistoryParams {
  timescale: HistoricalTimescale;
  /** In milliseconds since the epoch. */
  endTime?: number;
  assetCategories?: readonly AssetCategory[];
  accountId?: string;
}

interface BalanceValuesParams extends HistoryParams {
  /** What the categories are worth now. */
  currentValue?: number | null;
}

type HistoryOptions<Selected> = Omit<
  UseQueryOptions<HistoricalBalancesAnswer, Error, Selected>,
  'queryKey' | 'queryFn'
>;

interface ChartArgs<Params, Selected> {
  params: Params;
  options?: Omit<HistoryOptions<Selected>, 'select'> & {
    select?: (answer: ChartAnswer) => Selected;
  };
}

export const selectHistoricalBalanceValuesChartData: ChartSelector = (answer) =>
  toValuePoints(selectResult(answer));

export const selectHistoricalPnlChartData: ChartSelector = (answer) =>
  toPnlPoints(selectResult(answer));

function selectChart<Selected>(
  answer: HistoricalBalancesAnswer,
  result: ChartData | undefined,
  select: ((answer: ChartAnswer) => Selected) | undefined,
) {
  const selected =
    result && select ? select({ ...answer, data: { ...answer.data, result } }) : result;
  return selected as Selected;
}

export function useCreateHistoricBalancesDataQueryOptions<Selected>({
  params: { timescale, endTime, assetCategories = getAssetCategoriesByGroup('All'), accountId },
  options,
}: {
  params: HistoryParams;
  options: HistoryOptions<Selected>;
}) {
  const { quoteCurrency, defaultAccountId } = usePortfolioSdkSettings();
  const startDate = useStartDateForHistoricalTimescale(timescale, endTime);
  return createGetHistoricalAccountBalancesQueryOptions({
    params: createHistoryRequest({
      startDate,
      quote: quoteCurrency,
      assetCategories,
      accountId: accountId ?? defaultAccountId,
    }),
    options,
  });
}

export const createHistoricalBalanceValuesChartDataHook =
  (chartSelector: ChartSelector) =>
  <Selected = ChartData>({
    params,
    options: { enabled = true, select, ...options } = {},
  }: ChartArgs<BalanceValuesParams, Selected>) => {
    const { currentValue, endTime } = params;
    const selectValues = useCallback(
      (answer: HistoricalBalancesAnswer) => {
        const points = chartSelector(answer);
        const result = points && combineHistoricalChartDataWithCurrentValue(points, currentValue);
        return selectChart(answer, result, select);
      },
      [currentValue, select],
    );
    const isKnown = currentValue !== undefined || endTime !== undefined;
    return useQuery(
      useCreateHistoricBalancesDataQueryOptions({
        params,
        options: { ...options, select: selectValues, enabled: enabled && isKnown },
      }),
    );
  };

/** What the account was worth over time, up to now. */
export const useHistoricalBalanceValuesChartData = createHistoricalBalanceValuesChartDataHook(
  selectHistoricalBalanceValuesChartData,
);

/** The profit or loss on open positions over time. */
export function useHistoricalPnlChartData<Selected = ChartData>({
  params,
  options: { select, ...options } = {},
}: ChartArgs<HistoryParams, Selected>) {
  const selectPnl = useCallback(
    (answer: HistoricalBalancesAnswer) =>
      selectChart(answer, selectHistoricalPnlChartData(answer), select),
    [select],
  );
  return useQuery(
    useCreateHistoricBalancesDataQueryOptions({
      params,
      options: { ...options, select: selectPnl },
    }),
  );
}
