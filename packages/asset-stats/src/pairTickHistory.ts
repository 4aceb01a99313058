import {
  getAssetsRates,
  getPairTickHistory,
  selectResult,
  type TickHistory,
  useGetPairs,
} from '@frontend/zweb-internal-handlers';
import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';
import { COMMON_QUERY_OPTIONS, createCommonHeaders } from './request';
import { type ChartPoint, divideSeries, toChartPoints } from './series';

const HOUR_MS = 3_600_000;
const DOLLAR = 'USD';

const selectOnlinePairs = (answer: {
  data?: { result?: { name: string; status: string }[] };
}): ReadonlySet<string> =>
  new Set(answer.data?.result?.filter(({ status }) => status === 'online').map(({ name }) => name));

export const useAssetPairsData = () =>
  useGetPairs({
    params: { query: { preferred_asset_name: 'new' }, options: createCommonHeaders() },
    options: { staleTime: HOUR_MS, select: selectOnlinePairs },
  });

interface TickerHistoryRequest {
  assetName: string;
  quoteAsset: string;
  /** Minutes to a candle. */
  interval: number;
  /** In Unix seconds; from the beginning without it. */
  since?: number;
  pairs: ReadonlySet<string>;
  asset_class?: string;
  backfillCoingeckoData?: boolean;
}

/** Some local currencies have no market at all, so their whole history is told at today's rate. */
async function readTodaysRate(currency: string): Promise<ChartPoint[]> {
  const [found] = selectResult(
    await getAssetsRates({
      query: {
        base: [{ name: currency, class: 'currency' }],
        quote: [{ name: DOLLAR, class: 'currency' }],
      },
      options: createCommonHeaders(),
    }),
  );
  return found ? [{ time: 0, value: Number(found.rate) }] : [];
}

/** Two assets without a market of their own are compared through the dollar. */
export async function getTickerHistory(
  client: QueryClient,
  request: TickerHistoryRequest,
): Promise<TickHistory> {
  const { assetName, quoteAsset, interval, since, pairs, asset_class } = request;
  const read = async (base: string, quote: string) =>
    selectResult(
      await getPairTickHistory({
        path: { pair: `${base}${quote}` },
        query: {
          interval,
          since,
          asset_class,
          backfill_coingecko_data: request.backfillCoingeckoData,
        },
        options: createCommonHeaders(),
      }),
    );
  const inDollars = async (name: string) =>
    name === DOLLAR ? undefined : toChartPoints(await read(name, DOLLAR));
  const hasMarket = pairs.has(`${quoteAsset}/${DOLLAR}`) || pairs.has(`${DOLLAR}/${quoteAsset}`);

  if (assetName === quoteAsset) return { data: [] };
  if (quoteAsset === DOLLAR || pairs.has(`${assetName}/${quoteAsset}`)) {
    return read(assetName, quoteAsset);
  }
  const [bases, quotes = []] = await Promise.all([
    inDollars(assetName),
    // A screen tells many assets in this currency, and reads it once for all of them.
    client.fetchQuery({
      ...COMMON_QUERY_OPTIONS,
      queryKey: ['historyInDollars', quoteAsset, interval, since, asset_class],
      queryFn: () => (hasMarket ? inDollars(quoteAsset) : readTodaysRate(quoteAsset)),
      // Each chart tries again by itself.
      retry: false,
    }),
  ]);
  const points = divideSeries(bases ?? quotes.map(({ time }) => ({ time, value: 1 })), quotes);
  return { data: points.map(({ time, value }) => ({ time, close: value })) };
}

interface PairTickHistoryOptions<Data>
  extends Omit<TickerHistoryRequest, 'pairs' | 'backfillCoingeckoData'> {
  select?: (history: TickHistory) => Data;
  enabled?: boolean;
}

export function getPairTickHistoryQueryOptions<Data = TickHistory>({
  select,
  enabled = true,
  pairs,
  ...request
}: PairTickHistoryOptions<Data> & { pairs: ReadonlySet<string> | undefined }) {
  const { assetName, quoteAsset, interval, since, asset_class } = request;
  return queryOptions({
    ...COMMON_QUERY_OPTIONS,
    queryKey: ['pairTickHistory', assetName, quoteAsset, interval, since, asset_class],
    queryFn: ({ client }) => getTickerHistory(client, { ...request, pairs: pairs ?? new Set() }),
    enabled: enabled && pairs !== undefined,
    select,
  });
}

export const usePairTickHistory = <Data = TickHistory>(options: PairTickHistoryOptions<Data>) =>
  useQuery(getPairTickHistoryQueryOptions({ ...options, pairs: useAssetPairsData().data }));
