/*
 * Checks the way from raw transactions to rows, the grouping of rows by day, and the translation
 * of filters into a query. The first test renders a whole history from the sandbox and reads the
 * text of its rows. The other two call plain functions and render nothing.
 */
import {
  createExtendedConsolidatedTransaction,
  createTransactionsList,
  getPortfolioTransactionsV2,
  KNOWN_TRANSACTION_TYPES,
  type TransactionListItem,
} from '@frontend/portfolio-sdk';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import {
  ALL_GROUPS,
  categoriesOf,
  DEFAULT_CATEGORIES,
  getTransactionFilterQueryParams,
} from './filters/categories';
import { groupByDay } from './list/groupByDay';
import { TransactionItem } from './row/TransactionItem';

runSandbox();

/**
 * `Rows` reads this when it renders, so the first test can fill it between two renders.
 */
let rows: TransactionListItem[] = [];
const customer = 'history@vorlan.test';
const Rows = () => rows.map((row) => <TransactionItem key={row.refId} transaction={row} />);

test('every kind of transaction has a row and a receipt, in every status', async () => {
  // Renders no rows yet. It comes first so that the request below is made for this customer.
  const { unmount } = await renderApp(Rows, { customer });
  const query = { page_size: 1000, categories: DEFAULT_CATEGORIES };
  const { transactions } = selectResult(await getPortfolioTransactionsV2({ query }));
  // The list may hold gaps, which are dropped here. The length check that follows therefore fails
  // if a transaction yielded no row.
  rows = createTransactionsList('USD', transactions)?.flatMap((row) => row ?? []) ?? [];

  expect(rows).toHaveLength(transactions.length);
  expect(transactions.filter((raw) => !createExtendedConsolidatedTransaction('USD', raw))).toEqual(
    [],
  );
  // The history has to contain each known type and `fork_credit`, or the row checks would pass
  // without having covered them.
  expect(new Set(transactions.map(({ type }) => type))).toEqual(
    new Set([...KNOWN_TRANSACTION_TYPES, 'fork_credit']),
  );
  expect(new Set(rows.map((row) => row.consolidatedStatus)).size).toBe(8);

  unmount();
  await renderApp(Rows, { customer });
  // One row per line, so that `.*` in a pattern cannot run on from one row into the next.
  // Formatted amounts may hold non-breaking spaces, which are made plain to match the patterns.
  const read = () =>
    screen
      .getAllByTestId('TransactionItem')
      .map((row) => row.textContent)
      .join('\n')
      .replaceAll('\u00a0', ' ');
  await waitFor(() => expect(read()).toContain('+0.02 BCH'));
  for (const text of [
    /Transaction.*\+0\.02 BCH/,
    /Deposit.*Action required\+0\.40 ETH/,
    /Withdrawal.*Confirm by e-mail-\$200\.00$/m,
    /Move to Earn.*Bonding0\.25 ETH/,
    /Buy Open finance.*Recurring-\$60\.00$/m,
    /Stock split.*\+20[.0]* HTWF-10[.0]* HTWF/,
    /From Ines Duarte.*\+\$25\.00$/m,
    /Sell SOL.*-1\.50 SOL\+\$/,
  ]) {
    // Where a pattern ends in `$` with the `m` flag, the row must end there, which proves that no
    // second figure follows.
    expect(read()).toMatch(text);
  }
});

test('a day is one group, whatever pages and gaps lie in it', () => {
  const row = (refId: string, time: string) => ({ refId, time }) as TransactionListItem;
  // The first two rows share a reference and a day, and a gap lies between them.
  const items = groupByDay(
    [
      row('unknown', '2024-06-02T09:00'),
      undefined,
      row('unknown', '2024-06-02T08:00'),
      row('T1', '2024-06-01T23:00'),
    ],
    (time) => String(time.getDate()),
  );
  // Two days and three rows make five items. The gap adds none and does not split its day.
  expect(items).toMatchObject([
    { day: '2' },
    { isFirst: true, isLast: false },
    { isFirst: false, isLast: true },
    { day: '1' },
    { isFirst: true, isLast: true },
  ]);
  // Keys must differ even though two rows share the reference `unknown`.
  expect(new Set(items.map(({ key }) => key)).size).toBe(5);
});

test('the filters become a query', () => {
  const none = {
    assets: [],
    categories: [],
    transactionTypes: [],
    areas: ['funding'],
    dateOption: 'all',
  } as const;
  // `toStrictEqual` also rejects keys that are present but undefined, so an unlimited period must
  // leave out `from_time` and `until_time` altogether.
  expect(getTransactionFilterQueryParams(none, Date.now())).toStrictEqual({
    categories: DEFAULT_CATEGORIES,
    assets: [],
    types: [],
  });
  // `sort` works in place, so the shared default list is copied first.
  expect(categoriesOf(ALL_GROUPS).sort()).toEqual([...DEFAULT_CATEGORIES].sort());

  const year = new Date().getFullYear() - 1;
  // `reward_bonus` must not reach the query, since `toMatchObject` compares arrays in full. The
  // year runs from its first to its last millisecond in local time, and only then becomes UTC
  // text.
  expect(
    getTransactionFilterQueryParams(
      { ...none, categories: ['reward_bonus', 'earn'], dateOption: 'last_year' },
      Date.now(),
    ),
  ).toMatchObject({
    categories: ['earn'],
    from_time: new Date(year, 0, 1).toISOString(),
    until_time: new Date(year, 11, 31, 23, 59, 59, 999).toISOString(),
  });
});
