/*
 * Checks the commission tables, the payout countdown, the payout of a single transaction and the
 * two transaction hooks. Only the request to the backend is mocked: `serve` plays a backend with a
 * given number of pages, and `render` runs a hook with a query client of its own. The hook tests
 * call `serve` first, since it also clears the calls counted by earlier tests.
 */
import { getPortfolioTransactionsV2 } from '@frontend/zweb-internal-handlers';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createElement, type PropsWithChildren } from 'react';
import {
  getNextPayoutDays,
  getReferralPayout,
  mapRevShareCommissions,
  useRevShareReferralHistory,
  useRevShareRewardsTotal,
} from '.';

// The other exports stay real, among them the cache key builder that the hooks need.
jest.mock('@frontend/zweb-internal-handlers', () => ({
  ...jest.requireActual('@frontend/zweb-internal-handlers'),
  getPortfolioTransactionsV2: jest.fn(),
}));

const all = () => true;

test('commissions come by their source, with what can’t be read as nothing', () => {
  const upcoming = {
    spot_trading: '0.1',
    ptl_trading: '0.2',
    margin_trading: 'much',
    tokenized_equity_spot_trading: '2',
    tokenized_equity_ptl_trading: '3',
  };
  // `earned` is missing from the summary and still comes back as an empty table. For `upcoming`,
  // 0.1 + 0.2 + (2 + 3) makes 5.3, while the unreadable margin adds 0.
  const whole = mapRevShareCommissions({ upcoming }, false, all);
  expect(whole?.earned).toEqual({ rows: [], total: 0 });
  expect(whole?.upcoming.total).toBe(5.3);
  expect(whole?.upcoming.rows.map(({ source, amount }) => `${source} ${amount}`)).toEqual([
    'spot 0.1',
    'instantBuy 0.2',
    'holdex 5',
    'margin 0',
    'futures 0',
  ]);
  // The filter runs before the sum, so the total is 2 + 3 = 5, without the 0.1 and 0.2 of the rows
  // left out.
  const split = mapRevShareCommissions({ upcoming }, true, ({ amount }) => amount > 1);
  expect(split?.upcoming).toEqual({
    rows: [
      { source: 'holdexSpot', amount: 2 },
      { source: 'holdexInstantBuy', amount: 3 },
    ],
    total: 5,
  });
});

test.each([
  ['7 days', '2026-01-08T00:00:00Z', 7],
  ['P7D', '2026-01-08T00:00:01Z', 7],
  ['1 week', '2026-01-14T12:00:00Z', 1],
  ['7 days', '2025-12-31T12:00:00Z', 1],
  ['604800s', '2026-01-02T00:00:00Z', 6],
  ['168h0m0s', '2026-01-02T00:00:00Z', 6],
  ['604800000ms', '2026-01-02T00:00:00Z', 6],
  ['1 month', '2026-01-02T00:00:00Z', undefined],
  ['  ', '2026-01-08T00:00:00Z', undefined],
  ['0 days', '2026-01-08T00:00:00Z', undefined],
  ['soon', '2026-01-08T00:00:00Z', undefined],
  ['P1M', '2026-01-08T00:00:00Z', undefined],
  ['PT36H', '2026-01-02T00:00:00Z', 1],
])('of %j, at %s there are %s days left', (interval, now, days) => {
  expect(getNextPayoutDays('2026-01-01T00:00:00Z', interval, new Date(now))).toBe(days);
});

function serve(pages: number) {
  jest.mocked(getPortfolioTransactionsV2).mockReset();
  jest.mocked(getPortfolioTransactionsV2).mockImplementation((async (request: {
    query: { cursor?: string };
  }) => {
    // The cursor is the number of the page served last: none leads to page 1, "1" to page 2. The
    // last page carries no cursor.
    const page = Number(request.query.cursor ?? 0) + 1;
    const transactions = [{ ref_id: `T${page}`, receive: { quoted_amount: { amount: '0.1' } } }];
    const next_cursor = page < pages ? String(page) : undefined;
    return { data: { result: { transactions, next_cursor } } };
  }) as never);
}

function render<Result>(use: () => Result) {
  // A new client for each render keeps cached pages of one test out of the next. Without retries,
  // a failing query shows its error at once.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(QueryClientProvider, { client }, children);
  return renderHook(use, { wrapper }).result;
}

test('the total takes in fifty pages at most, and pauses on its way', async () => {
  // Faked before the hook renders, so that the pauses of the walk run on the fake clock.
  jest.useFakeTimers();
  serve(60);
  const result = render(() => useRevShareRewardsTotal('USD'));
  // The first 18 pages load at once and the next 18 after one second, which makes 36. The second
  // pause ends at about 2000 ms, beyond this point.
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(getPortfolioTransactionsV2).toHaveBeenCalledTimes(36);
  await act(() => jest.advanceTimersByTimeAsync(200));
  jest.useRealTimers();
  // Fifty of the sixty pages at 0.1 each: 5, with no rounding error.
  expect(result.current.data).toMatchObject({ totalRewards: 5 });
  expect(result.current.lastTransaction?.ref_id).toBe('T1');
});

// In turn: a quote beats the BTC that was paid, dollars need no quote, and BTC without a quote has
// no known worth.
test.each([
  [{ quoted_amount: { amount: '5' }, amount: { asset: 'BTC', amount: '1' } }, '5'],
  [{ amount: { asset: 'USD', amount: '4' } }, '4'],
  [{ amount: { asset: 'BTC', amount: '1' } }, undefined],
])('the payout %j is %s dollars', (receive, dollars) => {
  expect(getReferralPayout({ receive } as never, 'USD')).toBe(dollars);
});

test('the history goes on page by page, and nothing is asked without an asset', async () => {
  serve(2);
  const nothing = render(() => useRevShareReferralHistory(undefined));
  expect(nothing.current).toMatchObject({ transactions: [], hasNextPage: false });
  expect(getPortfolioTransactionsV2).not.toHaveBeenCalled();

  const result = render(() => useRevShareReferralHistory('USD', { pageSize: 1 }));
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  // `loadMore` does nothing before a next page is known, hence the wait above.
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.transactions).toHaveLength(2));
  expect(result.current.hasNextPage).toBe(false);
  expect(getPortfolioTransactionsV2).toHaveBeenLastCalledWith(
    expect.objectContaining({ query: expect.objectContaining({ page_size: 1, cursor: '1' }) }),
  );
});
