import { isRecord } from '@frontend/guards';
import { type Equity, getAllEquitiesCacheKeys } from '@frontend/zweb-internal-handlers';
import type { QueryClient, QueryKey } from '@tanstack/react-query';

interface MarketList<Item> {
  data: { result: { data: Item[]; count?: number; count_tradable?: number } };
  request: unknown;
  response: unknown;
}

interface Lookup {
  queryClient: QueryClient;
  marketSymbols: readonly string[];
  /** In milliseconds. */
  staleTime?: number;
}

function isMarketList<Item>(answer: unknown): answer is MarketList<Item> {
  const result = isRecord(answer) && isRecord(answer.data) && answer.data.result;
  return (
    isRecord(result) &&
    Array.isArray(result.data) &&
    result.data.every((item) => isRecord(item) && typeof item.symbol === 'string')
  );
}

/** Answers a request for some markets from fresh lists in the cache, if they hold them all. */
export function findQueriesCachedSymbolData<Item extends { symbol: string }>({
  queryClient,
  marketSymbols,
  queryKey,
  staleTime = 60_000,
}: Lookup & { queryKey: QueryKey }) {
  const lists = queryClient
    .getQueryCache()
    .findAll({ queryKey, predicate: (query) => !query.isStaleByTime(staleTime) })
    .map(({ state }) => state.data)
    .filter(isMarketList<Item>);
  const [first] = lists;
  const { length } = marketSymbols;
  const items = lists.flatMap(({ data }) => data.result.data);
  const found = marketSymbols.flatMap(
    (wanted) => items.find(({ symbol }) => symbol === wanted) ?? [],
  );
  if (!first || length === 0 || found.length < length) return undefined;

  const { count = length, count_tradable = length } = first.data.result;
  return {
    data: { errors: [], result: { count, count_tradable, data: found } },
    request: first.request,
    response: first.response,
  };
}

export const findEquitiesCachedSymbolData = ({
  delayed,
  ...lookup
}: Lookup & { delayed?: boolean }) =>
  findQueriesCachedSymbolData<Equity>({
    ...lookup,
    queryKey: getAllEquitiesCacheKeys({ query: delayed === undefined ? {} : { delayed } }),
  });
