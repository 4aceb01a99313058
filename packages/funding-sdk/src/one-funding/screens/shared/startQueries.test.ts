/*
 * Checks the verdict on a start and whether it lacks an answer, with `methods` as the only query,
 * passed through the real combining function.
 */
import { getQueryResultCombined } from '../../data/queryGate/queryResultCombined';
import { isStartLackingAnswer, judgeStart } from './startQueries';

const query = (state: object) =>
  ({ data: undefined, error: null, isSuccess: false, refetch: jest.fn(), ...state }) as never;
const loading = query({ isPending: true, isLoading: true, isFetching: true, errorUpdatedAt: 0 });
const failed = query({ error: new Error(), isError: true, isFetching: false, errorUpdatedAt: 1 });
/**
 * Looks like a first load except for `errorUpdatedAt`, the one trace left of the earlier failure.
 */
const askedAgain = query({ isPending: true, isLoading: true, isFetching: true, errorUpdatedAt: 1 });
/**
 * Failed once and then succeeded: the old error time must not count any more.
 */
const loaded = query({ data: 1, isSuccess: true, isFetching: false, errorUpdatedAt: 1 });

test.each([
  ['failed', true, failed],
  // The cache forgets the error meanwhile.
  ['loading', true, askedAgain],
  ['loading', false, loading],
  ['loaded', false, loaded],
])('a start whose methods are %s lacks an answer: %s', (verdict, isLacking, methods) => {
  const queries = getQueryResultCombined({ methods }, undefined);
  expect([judgeStart(queries), isStartLackingAnswer(queries)]).toEqual([verdict, isLacking]);
});
