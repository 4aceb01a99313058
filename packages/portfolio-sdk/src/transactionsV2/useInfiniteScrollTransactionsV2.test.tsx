/*
 * Runs the infinite list hook against a fake backend that replaces the global fetch. Each
 * transaction is one letter and the newest stands first, so a whole list reads as a short text.
 * The helper returns the mutable `history`, through which a test changes what the backend holds
 * and sees what was requested. Refreshes are triggered by invalidating the queries.
 */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useInfiniteScrollTransactionsV2 } from './useInfiniteScrollTransactionsV2';

const PAGE_SIZE = 3;

const amount = { asset: 'BTC', class: 'currency', amount: '1' };

function renderHistory() {
  // `open` names the ids still in progress. `asked` logs each request: the id for a single
  // transaction, otherwise the cursor, which is null for the first page.
  const history = { ids: [...'mlkjihgfedcba'], open: '', asked: [] as (string | null)[] };
  const toTransaction = (ref_id: string) => ({
    ref_id,
    type: 'deposit',
    status: history.open.includes(ref_id) ? 'in_progress' : 'successful',
    time: '2026-01-01T00:00:00Z',
    receive: { amount },
  });
  setZwebRequestConfig({ domain: 'http://backend', getCsrfAuthToken: () => 'csrf' });
  globalThis.fetch = async (url) => {
    const { pathname, searchParams } = new URL(String(url));
    const id = pathname.split('/transactions/')[1];
    const cursor = searchParams.get('cursor');
    history.asked.push(id ?? cursor);
    if (id) return Response.json({ result: { transaction: toTransaction(id) } });
    // The cursor is the last id of the page before: 'k' stands at 2, so the next page starts at 3
    // with 'j'.
    const start = cursor ? history.ids.indexOf(cursor) + 1 : 0;
    const page = history.ids.slice(start, start + PAGE_SIZE);
    // With 13 ids, the page from 9 still gets a cursor (12 < 13), while the one from 12 holds only
    // 'a' and gets null.
    const next_cursor = start + PAGE_SIZE < history.ids.length ? page.at(-1) : null;
    return Response.json({ result: { transactions: page.map(toTransaction), next_cursor } });
  };
  const client = new QueryClient();
  const { result } = renderHook(
    () => useInfiniteScrollTransactionsV2({ params: { quote: 'USD', page_size: PAGE_SIZE } }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    },
  );
  // The default '' is a prefix of any status, so nothing is filtered out then.
  const list = (which = '') =>
    result.current.transactions
      ?.filter(({ status }) => status.startsWith(which))
      .map(({ ref_id }) => ref_id)
      .join('');
  const read = () => list();
  return {
    history,
    read,
    readOpen: () => list('in_progress'),
    // Waits for the text to change, so it fails if called when no further page exists.
    async loadMore() {
      const before = read();
      act(() => result.current.loadMore());
      await waitFor(() => expect(read()).not.toBe(before));
    },
    async refresh() {
      // Clears the log first, so that `asked` shows only what this refresh requested.
      history.asked = [];
      await act(() => client.invalidateQueries());
    },
  };
}

test('a long list is refreshed by its newest page, and stays whole with what has come', async () => {
  const { history, read, loadMore, refresh } = renderHistory();
  await waitFor(() => expect(read()).toBe('mlk'));
  await loadMore();
  await loadMore();
  expect(read()).toBe('mlkjihgfe');

  for (const [news, expected] of [
    ['', 'mlkjihgfe'],
    ['on', 'onmlkjihgfe'],
    ['p', 'ponmlkjihgfe'],
  ] as const) {
    // The text is spread into letters: 'on' puts 'o' on top. The newest page is then 'onm', and
    // 'm' is where it joins the known list.
    history.ids.unshift(...news);
    await refresh();
    await waitFor(() => expect(read()).toBe(expected));
    expect(history.asked).toEqual([null]);
  }
  // The joined page keeps the cursor of the oldest one, 'e', so loading goes on with 'dcb'.
  await loadMore();
  expect(read()).toBe('ponmlkjihgfedcb');
  await loadMore();
  expect(read()).toBe('ponmlkjihgfedcba');

  // More is new than one page holds.
  history.ids.unshift(...'4321');
  // The newest page is '432', and its last id '2' is not in the known list, so the older pages are
  // dropped and loading starts again from there.
  await refresh();
  await waitFor(() => expect(read()).toBe('432'));
  await loadMore();
  expect(read()).toBe('4321po');

  // One that has gone on stands on top, and no longer where it was.
  history.ids = [...'o4321pnmlkjihgfedcba'];
  // The newest page is 'o43'. Known rows after '3' are '21po', and 'o' is taken out because it is
  // already on top.
  await refresh();
  await waitFor(() => expect(read()).toBe('o4321p'));
});

test('what was under way on an older page is told as it is now, and no other page is asked for', async () => {
  const { history, read, readOpen, loadMore, refresh } = renderHistory();
  history.open = 'lig';
  await waitFor(() => expect(read()).toBe('mlk'));
  await loadMore();
  await loadMore();
  expect(readOpen()).toBe('lig');
  // Of 'lig', 'l' is on the newest page, so only 'i' and 'g' are fetched singly. Once 'i' is done,
  // the next refresh asks for 'g' alone, and after that for none.
  for (const [open, asked] of [
    ['g', [null, 'i', 'g']],
    ['', [null, 'g']],
    ['', [null]],
  ] as const) {
    history.open = open;
    await refresh();
    await waitFor(() => expect(readOpen()).toBe(open));
    expect(read()).toBe('mlkjihgfe');
    expect(history.asked).toEqual(asked);
  }
});
