import { ZwebRequestError } from '@frontend/zweb-request';
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { recoverFailedQueries } from './recoverFailedQueries';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const failure = (status: number) =>
  new ZwebRequestError({ reason: 'answer', response: { status } } as never);

test('what the backend could not answer is asked for again once it answers anything', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  recoverFailedQueries(client);
  const answers = { down: failure(503), refused: failure(403), unseen: failure(503) };
  const ask = Object.fromEntries(
    Object.entries(answers).map(([name, error]) => [name, jest.fn(() => Promise.reject(error))]),
  );
  const stops = Object.entries(ask).map(([name, queryFn]) =>
    new QueryObserver(client, { queryKey: [name], queryFn }).subscribe(() => undefined),
  );
  stops[2]?.();
  const countCalls = () => Object.values(ask).map(({ mock }) => mock.calls.length);
  const answerAnother = () => client.fetchQuery({ queryKey: ['other'], queryFn: () => 1 });

  await jest.advanceTimersByTimeAsync(600_000);
  expect(countCalls()).toEqual([1, 1, 1]);
  await answerAnother();
  await jest.advanceTimersByTimeAsync(0);
  expect(countCalls()).toEqual([2, 1, 1]);

  // Each failure makes the pause longer.
  await answerAnother();
  await jest.advanceTimersByTimeAsync(11_900);
  expect(countCalls()).toEqual([2, 1, 1]);
  ask.down?.mockResolvedValue('here' as never);
  await jest.advanceTimersByTimeAsync(200);
  expect(client.getQueryData(['down'])).toBe('here');
  await answerAnother();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(countCalls()).toEqual([3, 1, 1]);
});
