/*
 * Turns a record of named queries into one result, in which each flag, error and refetch can be
 * read by query name or, for most of them, as a summary under `ANY` or `ALL`. Results that are
 * already combined are joined through their `queries`, and the summary is then computed anew from
 * the merged record.
 */
import { getQueryResultOptimized, type QueryResultLike } from '@frontend/hooks';
import type { QueryResultCombined } from '../../../core/types';

export type NamedQueries<Name extends string = string> = Record<Name, QueryResultLike | undefined>;

type View = ReturnType<typeof getQueryResultOptimized>;

/**
 * Lets callers refetch a missing entry without checking for it.
 */
const doNothing = () => {};

/** A missing entry counts as idle, and as not successful. */
export function getQueryResultCombined<Data, Name extends string>(
  queries: NamedQueries<Name>,
  data: Data,
): QueryResultCombined<Data, Name> {
  const views = Object.entries<QueryResultLike | undefined>(queries).map(
    ([name, query]) => [name, query && getQueryResultOptimized(query)] as const,
  );
  const byName = <Value>(read: (view: View | undefined) => Value) =>
    Object.fromEntries(views.map(([name, view]) => [name, read(view)])) as Record<Name, Value>;
  // `ANY` holds the first truthy value in the order of the record: with errors `{ a: undefined, b:
  // E }` it is `E`, though a later query may have failed more recently.
  const withFirst = <Value>(read: (view: View | undefined) => Value) => {
    const values = byName(read);
    return { ...values, ANY: Object.values<Value>(values).find(Boolean) };
  };
  const withAny = (flag: 'isLoading' | 'isFetching' | 'isError') => {
    const flags = withFirst((view) => Boolean(view?.[flag]));
    return { ...flags, ANY: Boolean(flags.ANY) };
  };
  // One missing entry makes `ALL` false, whereas an empty record makes it true.
  const isSuccess = byName((view) => Boolean(view?.isSuccess));

  return {
    data,
    queries,
    isLoading: withAny('isLoading'),
    isFetching: withAny('isFetching'),
    isSuccess: { ...isSuccess, ALL: Object.values(isSuccess).every(Boolean) },
    isError: withAny('isError'),
    error: withFirst((view) => view?.error ?? undefined),
    errorUpdatedAt: withFirst((view) => view?.errorUpdatedAt),
    refetch: byName((view) => view?.refetch ?? doNothing),
  };
}

export type Combinable = Pick<QueryResultCombined<unknown>, 'queries'> | undefined;

/** Of two entries of one name the later counts. */
export const mergeQueries = (results: readonly Combinable[]): NamedQueries =>
  Object.assign({}, ...results.map((result) => result?.queries));

export const getQueryResultCombinedFromMultipleCombined = <Data>(
  results: readonly Combinable[],
  data: Data,
): QueryResultCombined<Data> => getQueryResultCombined(mergeQueries(results), data);
