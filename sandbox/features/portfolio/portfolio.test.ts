/** @jest-environment node */
import type {
  ConsolidatedTransaction,
  PortfolioDetailAsset,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { createOrder, execute, openQuote, waitForEnd } from '../../testing/trades';

const sandbox = serveSandbox();

/** Prices stand still, so that answers to several calls can be compared. */
beforeEach(() => {
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
});
// Without this, the next test would read the frozen time instead of the real one.
afterEach(() => jest.restoreAllMocks());

/**
 * A missing value counts as zero. The leading 0 lets an empty list add up to "0", since
 * `Decimal.sum` needs an argument, and `toFixed` avoids exponents, so that results compare as
 * text.
 */
const add = (values: (string | null | undefined)[]) =>
  Decimal.sum(0, ...values.map((value) => value ?? 0)).toFixed();

/**
 * Reads the same total in three ways: as the summary states it, as the sum of the assets' values,
 * and as the sum of where each category's history ends.
 */
async function readTotals(client: Client, quote: string) {
  const query = { quote: { asset: quote, class: 'currency' } };
  const [summary, detail, history] = await Promise.all(
    ['summary', 'detail', 'history'].map((name) =>
      client.call(`GET /portfolio/${name}`, { query }),
    ),
  );
  // One series for each category. Only its last point is of now, and a null there adds nothing.
  const series: string[][] = Object.values(history.result.categories);
  return {
    summary: summary.result.portfolio_value,
    detail: add(detail.result.assets.map(({ cash_value }: PortfolioDetailAsset) => cash_value)),
    history: add(series.map((values) => values.at(-1))),
  };
}

test('what a customer owns adds up, in any currency and after a trade', async () => {
  const expectEqualTotals = async (client: Client, quote: string) => {
    const { summary, detail, history } = await readTotals(client, quote);
    // Keeps three equal zeros from passing as agreement.
    expect(Number(summary)).toBeGreaterThan(0);
    // Compared as text, so even a difference in the last decimal fails.
    expect([detail, history]).toEqual([summary, summary]);
  };
  for (const username of ['demo', 'totp', 'device', 'credit', 'history']) {
    const client = await sandbox.connectAs(username);
    for (const quote of ['USD', 'EUR', 'BTC']) await expectEqualTotals(client, quote);
  }
  const client = await sandbox.connectAs();
  const { result } = await openQuote(client, createOrder('ETH', 'SOL', '0.2'));
  await execute(client, result.quote_id);
  // Checked right after the order is placed and again at its end, so that money on its way is
  // neither lost nor counted twice.
  await expectEqualTotals(client, 'USD');
  await waitForEnd(client, result.quote_id);
  await expectEqualTotals(client, 'USD');
});

/** The figures of a transaction that change a balance, as a customer would read them. */
function movementsOf({ type, spend, receive, auxiliary_ledger = [] }: ConsolidatedTransaction) {
  // These only set a part of a balance aside or free it. An `earn_reward` doesn't match, and
  // counts.
  if (/^(earn_(de)?allocation|hybrid_earn)/.test(type)) return [];
  // Follows the rules of `spendsBalance` and `receivedLegsOf`: what pays for an order with a
  // deposit was never a balance, and what a withdrawal is converted into leaves at once. Figures
  // are added as they come, so what is spent has to carry its minus sign.
  return [
    /_with_deposit|deposit_action/.test(type) ? undefined : spend?.total,
    type === 'withdrawal_action' ? undefined : receive?.total,
    ...auxiliary_ledger.map(({ amount }) => amount),
  ].flatMap((figure) => (figure && figure.asset !== 'NFT' ? [figure] : []));
}

test.each(['demo', 'history', 'borrower'])(
  'the history of %s adds up to the balances',
  async (username) => {
    const client = await sandbox.connectAs(username);
    // Oldest first, as the running balances below only make sense in that order, and with a page
    // large enough to hold the history at once.
    const { result } = await client.call('GET /portfolio/transactions', {
      query: { page_size: 1000, sorting: { order: 'ascending' }, statuses: ['successful'] },
    });
    const balances: Record<string, string> = {};
    for (const { asset, amount } of result.transactions.flatMap(movementsOf)) {
      balances[asset] = add([balances[asset], amount]);
      // No balance may dip below zero on the way: 5 in and then 7 out would read "-2 USD" and
      // fail, even if a later deposit made up for it.
      expect(`${balances[asset]} ${asset}`).not.toMatch(/^-/);
    }
    // An asset that was sold off entirely stays in `balances` as "0", so the detail has to list
    // its zeros as well.
    const detail = await client.call('GET /portfolio/detail', {
      query: { with_zero_balances: true },
    });
    const held: PortfolioDetailAsset[] = detail.result.assets;
    expect(Object.fromEntries(held.map((each) => [each.asset, each.cash_balance]))).toEqual(
      balances,
    );
    expect(held.filter(({ avail_trade }) => Number(avail_trade) < 0)).toEqual([]);
  },
);

test('a split and its reversal leave the price at which the shares came', async () => {
  const client = await sandbox.connectAs('history');
  const held: PortfolioDetailAsset[] = (await client.call('GET /portfolio/detail')).result.assets;
  const shares = held.find(({ asset }) => asset === 'HTWF');
  const price = Number(shares?.cash_value) / Number(shares?.cash_balance);
  // Shares worth 50 for 10 pieces have a price of 5, and an average entry of 7 gives 1.4, which
  // passes. If the share were missing, the result would be NaN, which fails too.
  expect(Number(shares?.avg_entry_price) / price).toBeLessThan(1.5);
});

test('transactions come in pages and by filter', async () => {
  const client = await sandbox.connectAs('history');
  const read = async (query: object) =>
    (await client.call('GET /portfolio/transactions', { query: { ...query } })).result;

  const all = await read({ page_size: 1000 });
  const pages: ConsolidatedTransaction[] = [];
  // Starts undefined, so the first call sends no cursor, and stops at the null of the last page.
  for (let cursor: string | undefined; cursor !== null; ) {
    const page = await read({ page_size: 40, ...(cursor && { cursor }) });
    pages.push(...page.transactions);
    cursor = page.next_cursor;
  }
  // Equal only if no entry is skipped, repeated or moved where two pages meet.
  expect(pages).toEqual(all.transactions);

  // Each filter stands beside a test that picks the same entries from the full list. Both time
  // limits include the entry whose time they use, and the second needs more than 100 transactions
  // in the history.
  const cases: [object, (found: ConsolidatedTransaction) => boolean][] = [
    [{ types: ['withdrawal'] }, ({ type }) => type === 'withdrawal'],
    [{ categories: ['earn_rewards'] }, ({ type }) => type === 'earn_reward'],
    [{ statuses: ['failed'] }, ({ status }) => status === 'failed'],
    [
      { assets: [{ asset: 'SOL', class: 'currency' }] },
      ({ spend, receive }) => [spend, receive].some((leg) => leg?.amount.asset === 'SOL'),
    ],
    [{ areas: ['funding'] }, ({ type }) => /^(third_party_)?(deposit|withdrawal)/.test(type)],
    [{ from_time: all.transactions[9].time }, ({ time }) => time >= all.transactions[9].time],
    [{ until_time: all.transactions[100].time }, ({ time }) => time <= all.transactions[100].time],
    [{ domain_filter: { rewards: { types: ['referrals'] } } }, ({ type }) => type === 'reward'],
  ];
  for (const [query, isWanted] of cases) {
    const { transactions } = await read({ page_size: 1000, ...query });
    // Compares whole lists, so a filter must also keep the order.
    expect(transactions).toEqual(all.transactions.filter(isWanted));
  }
  // A transaction read by its id has to look the same as in the list.
  const [first] = all.transactions;
  expect((await client.call(`GET /portfolio/transactions/${first.ref_id}`)).result).toEqual({
    transaction: first,
  });
});

test('a credit-line customer has no history to read', async () => {
  const client = await sandbox.connectAs('credit');
  // The list must hold exactly this one error, as `toMatchObject` compares the length of arrays.
  expect((await client.call('GET /portfolio/transactions')).errors).toMatchObject([
    { type: 'Permission denied', severity: 'E' },
  ]);
});

test('an account without transactions is empty, not broken', async () => {
  const client = await sandbox.connectAs('empty');
  expect((await client.call('GET /portfolio/summary')).result.portfolio_value).toBe('0');
  const { result } = await client.call('GET /portfolio/history', { query: { resolution: 3 } });
  // Before anything was owned, a point is null and not "0", while the summary's total is "0". A
  // resolution of 3 is within the limits and gives three points.
  expect(result.categories.spot).toEqual([null, null, null]);
});
