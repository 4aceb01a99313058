import { useRef } from 'react';
import type { QueryResultCombined } from '../../../core/types';
import {
  getQueryResultCombined,
  getQueryResultCombinedFromMultipleCombined,
  type NamedQueries,
} from './queryResultCombined';

/**
 * Query results change their identity without news, and optimised ones bring news without changing
 * it: so neither React's nor the compiler's memoisation can tell when a combination has changed.
 */
function useWhileUnchanged<Result extends QueryResultCombined<unknown>>(result: Result): Result {
  'use no memo';
  const { data, queries, isLoading, isFetching, isSuccess, error, errorUpdatedAt } = result;
  const facts = [
    data,
    ...Object.entries(queries).flatMap(([name, query]) => [name, query?.data]),
    ...[isLoading, isFetching, isSuccess, error, errorUpdatedAt].flatMap(Object.values),
  ];
  const kept = useRef({ facts, result });
  const isSame =
    facts.length === kept.current.facts.length &&
    facts.every((fact, at) => Object.is(fact, kept.current.facts[at]));
  if (!isSame) kept.current = { facts, result };
  return kept.current.result;
}

/** The combination, which keeps its identity until its data or one of its queries has news. */
export function useQueryResultCombined<Data, Name extends string>(
  queries: NamedQueries<Name>,
  data: Data,
) {
  'use no memo';
  return useWhileUnchanged(getQueryResultCombined(queries, data));
}

export function useQueryResultsRecombined<Data>(
  results: Parameters<typeof getQueryResultCombinedFromMultipleCombined>[0],
  data: Data,
) {
  'use no memo';
  return useWhileUnchanged(getQueryResultCombinedFromMultipleCombined(results, data));
}
