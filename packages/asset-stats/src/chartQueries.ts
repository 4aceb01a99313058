import {
  createGetPairTickHistoryQueryOptions,
  type TickHistory,
} from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import type { QueryClient, UseQueryOptions } from '@tanstack/react-query';
import type { AtCloseQueryParams } from './atClose';
import {
  type AssetChartIntervalKey,
  CHART_INTERVALS,
  CHART_INTERVALS_CONFIG,
  getChartSince,
} from './intervals';
import { getPairTickHistoryQueryOptions, getTickerHistory } from './pairTickHistory';
import { COMMON_QUERY_OPTIONS, createCommonHeaders } from './request';
import { type ChartPoint, toChartPoints } from './series';

/** What is cached differs by the class of asset; what is selected from it does not. */
export type ChartQuery = UseQueryOptions<unknown, Error, ChartPoint[]>;

interface Pair {
  assetName: string;
  quoteAsset: string;
  /** The markets that are online. Nothing is fetched before they are known. */
  pairs: ReadonlySet<string> | undefined;
}

type CryptoPair = Pair & { backfillCoingeckoData?: boolean };

const forEachInterval = (
  optionsOf: (key: AssetChartIntervalKey) => { queryKey: readonly unknown[] },
): ChartQuery[] =>
  CHART_INTERVALS.map(optionsOf).map((options) => ({
    ...options,
    ...COMMON_QUERY_OPTIONS,
    queryKey: [...options.queryKey, 'assetChartData'],
  }));

const selectEquityPoints = (answer: { data?: { result?: TickHistory } }) =>
  toChartPoints(answer.data?.result ?? { data: [] });

export const getEquityQueries = ({
  assetName,
  queryParamsOverride,
}: {
  assetName: string;
  queryParamsOverride?: AtCloseQueryParams;
}) =>
  forEachInterval((key) => ({
    ...createGetPairTickHistoryQueryOptions({
      params: {
        path: { pair: assetName },
        query: {
          asset_class: 'equity',
          include_range: key === '24H' ? 'default' : 'market-hours',
          ...(queryParamsOverride ?? CHART_INTERVALS_CONFIG[key].options),
        },
        options: createCommonHeaders(),
      },
    }),
    select: selectEquityPoints,
  }));

export function getCryptoChartDataQueryOptions({
  interval: key,
  pairs,
  ...pair
}: CryptoPair & { interval: AssetChartIntervalKey }) {
  return {
    queryKey: ['cryptoChartData', pair.assetName, pair.quoteAsset, key, pair.backfillCoingeckoData],
    queryFn: ({ client }: { client: QueryClient }) =>
      getTickerHistory(client, {
        ...pair,
        pairs: pairs ?? new Set(),
        interval: CHART_INTERVALS_CONFIG[key].options.interval,
        since: getChartSince(key, backendNow()),
      }),
    enabled: pairs !== undefined,
    select: toChartPoints,
  };
}

export const getCryptoQueries = (pair: CryptoPair) =>
  forEachInterval((interval) => getCryptoChartDataQueryOptions({ ...pair, interval }));

export const getCurrencyQueries = (pair: Pair) =>
  forEachInterval((key) =>
    getPairTickHistoryQueryOptions({
      ...pair,
      interval: CHART_INTERVALS_CONFIG[key].options.interval,
      since: getChartSince(key, backendNow()),
      asset_class: 'forex',
      select: toChartPoints,
    }),
  );
