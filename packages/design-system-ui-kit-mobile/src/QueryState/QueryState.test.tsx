/*
 * Checks what a reader sees for a query in its various states, and what a retry asks for. The
 * first table feeds `QueryState` hand-made query objects and compares the whole text it renders.
 * The next test runs a real query client, so that an answer which throws while rendering goes
 * through the error boundary and back. The last two test the retry button's busy state and the
 * merging of queries by themselves.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from '../Text';
import { combineQueries, FailureMessage, type QueryLike, QueryState } from '.';

const Names = ({ query }: { query: QueryLike<string[]> }) => (
  <QueryState
    empty={{ title: 'Nobody' }}
    failure={{ title: 'We couldn’t load them' }}
    name="Names"
    query={query}
    skeleton="Wait"
  >
    {(names) => names.map((name) => name.toUpperCase()).join()}
  </QueryState>
);

const Section = ({ queryFn }: { queryFn: () => Promise<string[]> }) => (
  <Names query={useQuery({ queryKey: ['names'], queryFn })} />
);

/**
 * Spreading this keeps the same `refetch` mock, so calls made through a copy are counted here.
 */
const waiting = { data: undefined, isError: false, refetch: jest.fn() };

// Text of neighbouring elements is joined without a space, hence "themTry again". Pending together
// with fetched after mount counts as a failure being retried, so that row expects the message
// although `isError` is false. Loaded names win over an error, but an empty list with a part
// missing does not prove that there is nobody.
test.each([
  [{}, /^Wait$/],
  [{ data: [] }, /^Nobody$/],
  [{ data: [], isFetching: true, isFetchedAfterMount: false }, /^Wait$/],
  [{ data: [], isFetching: true, isFetchedAfterMount: true }, /^Nobody$/],
  [{ isError: true }, /^We couldn’t load themTry again$/],
  [{ isPaused: true }, /offline/],
  [{ isPending: true }, /^Wait$/],
  [{ isPending: true, isFetchedAfterMount: true }, /couldn’t load.*Try again/],
  [{ data: ['ann'], isError: true }, /^ANN$/],
  [{ data: ['ann'], isIncomplete: true }, /Some of this couldn’t.*Try again.*ANN/],
  [{ data: [], isIncomplete: true }, /^We couldn’t load.*Try again/],
])('a query with %j shows %s', (state, shown) => {
  expect(render(<Names query={{ ...waiting, ...state }} />).container.textContent).toMatch(shown);
});

test('an answer that breaks a section takes only that, and the retry asks anew', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The list holding `null` is not empty, so it reaches the children, where `toUpperCase` throws.
  const queryFn = jest.fn().mockResolvedValueOnce([null]).mockResolvedValue(['ann']);
  // An answer that is still fresh must be asked for again, too.
  const queries = { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY };
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries } })}>
      <Text>The rest</Text>
      <Section queryFn={queryFn} />
    </QueryClientProvider>,
  );
  const retry = await screen.findByText('Try again');
  screen.getByText('The rest');
  // `useQuery` sits in `Section`, above the boundary, so its observer survives the error. With an
  // endless `staleTime` the boundary's refetch of stale queries passes it over; it is `onRetry`
  // that fetches the second answer.
  fireEvent.click(retry);
  await screen.findByText('ANN');
});

test('of the retries, only one that was pressed for takes the button’s place', () => {
  const message = (isRetrying: boolean) => (
    <FailureMessage isRetrying={isRetrying} onRetry={jest.fn()} />
  );
  const { rerender } = render(message(true));
  const button = screen.getByRole('button');
  const isBusy = () => button.getAttribute('aria-busy') === 'true';
  expect(isBusy()).toBe(false);
  fireEvent.click(button);
  expect(isBusy()).toBe(true);
  // The end of a retry clears the press, so the next one, which nobody pressed for, leaves the
  // button as it is.
  rerender(message(false));
  rerender(message(true));
  expect(isBusy()).toBe(false);
});

test('combined queries wait for what they need, and do without the rest where it fails', () => {
  const loaded = { data: 1, isError: false, refetch: jest.fn() };
  const failed = { ...waiting, isError: true };
  const both = combineQueries({ loaded, failed });
  both.refetch();
  expect(both).toMatchObject({ data: undefined, isError: true });
  expect([loaded.refetch.mock.calls.length, waiting.refetch.mock.calls.length]).toEqual([0, 1]);
  expect(combineQueries({ a: loaded, b: loaded }).data).toEqual({ a: 1, b: 1 });

  // A wanted query that has neither data nor an error still holds everything back.
  expect(combineQueries({ loaded }, { waiting }).data).toBeUndefined();
  // Asked again, a query has no error at the moment.
  for (const missed of [failed, { ...waiting, errorUpdatedAt: 1 }]) {
    expect(combineQueries({ loaded }, { missed })).toMatchObject({
      data: { loaded: 1 },
      isError: false,
      isIncomplete: true,
    });
  }
});
