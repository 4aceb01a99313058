/*
 * Checks with fake timers which failed queries are asked for again, and when. Each test has its
 * own client with the library's retries off, so every further call of a query function comes from
 * `recoverFailedQueries` or a new observer. The clock stops shortly before and after a retry is
 * due, which pins down the pauses.
 */
import { ZwebRequestError } from '@frontend/zweb-request';
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { recoverFailedQueries } from './recoverFailedQueries';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const failure = (status: number, type?: string) =>
  new ZwebRequestError({
    reason: 'answer',
    response: { status },
    zwebErrors: type ? [{ type }] : [],
  } as never);

test('what the backend could not answer is asked for again, and stays a failure meanwhile', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  recoverFailedQueries(client);
  // The order matters: `stops[2]` below ends the observation of `unseen`, which then fails without
  // anybody watching.
  const answers = { down: failure(503), refused: failure(403), unseen: failure(503) };
  const ask = Object.fromEntries(
    Object.entries(answers).map(([name, error]) => [name, jest.fn(() => Promise.reject(error))]),
  );
  const seen = new Set<string>();
  const stops = Object.entries(ask).map(([name, queryFn]) =>
    new QueryObserver(client, { queryKey: [name], queryFn }).subscribe(({ status }) =>
      seen.add(`${name} ${status}`),
    ),
  );
  stops[2]?.();
  const countCalls = () => Object.values(ask).map(({ mock }) => mock.calls.length);

  await jest.advanceTimersByTimeAsync(5900);
  expect(countCalls()).toEqual([1, 1, 1]);
  // Drops the first round's statuses, so that the last check sees only what the retries showed.
  seen.clear();
  await jest.advanceTimersByTimeAsync(200);
  expect(countCalls()).toEqual([2, 1, 1]);

  // Each failure makes the pause longer.
  await jest.advanceTimersByTimeAsync(11_800);
  // At 17,900 ms nothing has happened yet; the next retry comes by 18,100, about 12 seconds after
  // the first one, which took about 6.
  expect(countCalls()).toEqual([2, 1, 1]);
  ask.down?.mockResolvedValue('here' as never);
  await jest.advanceTimersByTimeAsync(200);
  expect(client.getQueryData(['down'])).toBe('here');
  await jest.advanceTimersByTimeAsync(600_000);
  expect(countCalls()).toEqual([3, 1, 1]);
  // No 'down pending' or repeated error: observers heard nothing of the failed retry.
  expect([...seen]).toEqual(['down success']);
});

test('an answer for the former customer never reaches the next one', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  recoverFailedQueries(client);
  const queryKey = ['balance'];
  const ask = jest.fn(() => Promise.reject(failure(503)));
  const observe = () => new QueryObserver(client, { queryKey, queryFn: ask }).subscribe(jest.fn());
  const stop = observe();
  await jest.advanceTimersByTimeAsync(5900);
  const answerLate = (resolve: (answer: never) => void) =>
    setTimeout(() => resolve('of the former customer' as never), 500);
  // The 500 ms start here, at 5900, so the answer arrives at 6400, after the cache was cleared at
  // 6100.
  ask.mockReturnValueOnce(new Promise(answerLate));
  await jest.advanceTimersByTimeAsync(200);
  expect(ask).toHaveBeenCalledTimes(2);

  stop();
  client.clear();
  observe();
  await jest.advanceTimersByTimeAsync(600);
  // The new query has failed too, so its status alone would let the late answer in; only the
  // comparison of the query objects keeps it out.
  expect(client.getQueryState(queryKey)).toMatchObject({ status: 'error', data: undefined });
});

test.each([
  ['Internal error', 2],
  ['Permission denied', 1],
])('after "%s" in an answer with status 200, it has asked %d times', async (type, count) => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  recoverFailedQueries(client);
  const queryFn = jest.fn(() => Promise.reject(failure(200, type)));
  const stop = new QueryObserver(client, { queryKey: ['own'], queryFn }).subscribe(jest.fn());
  // Just past the first pause: a count of 2 means one retry, 1 means none was planned.
  await jest.advanceTimersByTimeAsync(6100);
  expect(queryFn).toHaveBeenCalledTimes(count);
  stop();
});
