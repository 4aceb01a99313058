import type { QueryResultLike } from '@frontend/hooks';
import { useRef } from 'react';
import type { QueryResultCombined } from '../../../core/types';
import {
  type Combinable,
  getQueryResultCombined,
  mergeQueries,
  type NamedQueries,
} from './queryResultCombined';

function readNews(query: QueryResultLike | undefined): unknown[] {
  if (!query) return [undefined];
  const { data, isSuccess, error } = query;
  return 'isFetching' in query
    ? [data, isSuccess, error, query.isLoading, query.isFetching, query.errorUpdatedAt]
    : [data, isSuccess, error, query.isPending];
}

/**
 * The combination, which keeps its identity until its data or one of its queries has news.
 *
 * Query results change their identity with every render, news or not: so neither React's nor the
 * compiler's memoisation can tell when a combination has changed.
 */
export function useQueryResultCombined<Data, Name extends string>(
  queries: NamedQueries<Name>,
  data: Data,
): QueryResultCombined<Data, Name> {
  'use no memo';
  const news: unknown[] = [data];
  for (const name in queries) news.push(name, ...readNews(queries[name]));

  const kept = useRef<{ news: unknown[]; result: QueryResultCombined<Data, Name> }>(undefined);
  const last = kept.current;
  if (
    last?.news.length === news.length &&
    news.every((each, at) => Object.is(each, last.news[at]))
  ) {
    return last.result;
  }
  const result = getQueryResultCombined(queries, data);
  kept.current = { news, result };
  return result;
}

export function useQueryResultsRecombined<Data>(
  results: readonly Combinable[],
  data: Data,
): QueryResultCombined<Data> {
  'use no memo';
  return useQueryResultCombined(mergeQueries(results), data);
}
