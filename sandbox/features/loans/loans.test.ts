/** @jest-environment node */
import type { OwedLoan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balanceChanges, createOrder, execute, openQuote, waitForEnd } from '../../testing/trades';

const sandbox = serveSandbox();
const DAY_MS = 86_400_000;
const DEMO = 'demo@vorlan.test';

/**
 * The request id is the same unless a test names another, so a second plain call repeats the first
 * request and brings no second loan.
 */
const borrow = (client: Client, details: object = {}, request_id = 'first') =>
  client.call('POST /borvik/v1/loans', {
    query: { request_id },
    body: { asset: 'USDG', amount: '1000', term_in_days: 30, ...details },
  });

const loansOf = async (client: Client): Promise<OwedLoan[]> =>
  (await client.call('GET /borvik/v1/loans')).result.loans;

const summaryOf = async (client: Client) =>
  (await client.call('GET /portfolio/summary', { query: { quote: { asset: 'USDG' } } })).result;

const repay = (client: Client, id: string, preferred_asset_name = 'USDG') =>
  client.call(`POST /borvik/v1/loans/${id}/close`, { body: { preferred_asset_name } });

/**
 * The limit is well above the default page of 50, because ten days of interest alone make 60
 * entries.
 */
const entriesOf = async (client: Client, query: object = {}) =>
  (await client.call('GET /borvik/v1/ledger', { query: { limit: 500, ...query } })).result.entries;

test('a loan is paid out once, less its fee, and a request that was given up lends nothing', async () => {
  const client = await sandbox.connectAs();
  // Both calls carry the same request id, so one loan is paid out: 1000 less 0.5 percent, which is
  // 5, leaves 995.
  const changes = await balanceChanges(client, () => Promise.all([borrow(client), borrow(client)]));
  expect(changes).toEqual({ USDG: '995' });
  expect(await loansOf(client)).toMatchObject([{ status: 'active', period_days: 30 }]);
  // The balance shows the whole principal, not the 995 that arrived.
  expect((await summaryOf(client)).borvik_loan_balance).toBe('-1000');

  // Asking after a request that never came in is what withdraws it, so the order of these two
  // calls matters.
  const { result } = await client.call('GET /borvik/v1/loans/requests/lost');
  expect(result.loan_id).toBeUndefined();
  expect((await borrow(client, {}, 'lost')).errors[0].type).toBe('Request withdrawn');
  expect(await loansOf(client)).toHaveLength(1);
});

// Each row breaks one rule. 99 is just under the minimum of 100, and 6 days just under the
// shortest term of 7. 90000 keeps to the limit of 100000 and fails on the margin, while 100001
// already fails on the limit, which is checked first.
test.each([
  [{ amount: '99' }, 'Invalid amount'],
  [{ amount: '90000' }, 'Insufficient margin'],
  [{ amount: '100001' }, 'Loan limit exceeded'],
  [{ asset: 'BTC' }, 'Invalid arguments'],
  [{ term_in_days: 6 }, 'Invalid arguments'],
])('a loan with %j is refused: %s', async (details, type) => {
  const client = await sandbox.connectAs();
  expect((await borrow(client, details)).errors[0].type).toBe(type);
});

test('only who is cleared may borrow', async () => {
  const client = await sandbox.connectAs();
  await sandbox.situations({ [DEMO]: ['mayNotBorrow'] });
  expect((await borrow(client)).status).toBe(403);
});

test('interest adds up with the days, and all that is owed is paid with the loan', async () => {
  const client = await sandbox.connectAs();
  const { loan_id: id } = (await borrow(client, { amount: '5000' })).result;
  // Ten days make 60 charges of 5000 × 0.081 / 2190, about 0.1849 each, which come to 11.0959 and
  // are charged as 11.10.
  await sandbox.advanceClock(10 * DAY_MS);
  const [loan] = await loansOf(client);
  // 8.1 % a year, rounded up to a cent.
  expect(loan?.accrued_interest).toBe('11.1');
  // With 20 days left, the early fee covers its maximum of 7: 5000 × 0.081 × 7 / 365 = 7.767, so
  // 7.77. That makes 5018.87 owed in all.
  const owed = Decimal.sum(5000, loan?.accrued_interest ?? 0, loan?.early_termination_fee ?? 0);

  const changes = await balanceChanges(client, () => repay(client, id));
  // The payout of 5000 - 25 = 4975 goes back first, and US dollars cover the rest: 4975 - 5018.87
  // = -43.87.
  expect(changes).toEqual({ USDG: '-4975', USD: Decimal.sub(4975, owed).toFixed() });
  expect((await repay(client, id)).errors[0].type).toBe('Loan is closed');
  expect((await summaryOf(client)).margin_summary.margin_level).toBeUndefined();

  // The latest comes first, and of the two entries of the same moment the repayment leads.
  const [repayment, earlyFee, ...charges] = await entriesOf(client);
  expect([repayment, earlyFee]).toMatchObject([
    { subtype: 'borviktransferlender', amount: '-5000' },
    { subtype: 'borvikinterestearlyterminationfee', fee: loan?.early_termination_fee },
  ]);
  // The 60 interest charges and the payout.
  expect(charges).toHaveLength(61);
  // The cursor's own entry is left out, so the page starts with the first charge.
  const page = await entriesOf(client, { limit: 2, cursor: earlyFee.id });
  expect(page).toEqual(charges.slice(0, 2));
});

/** Borrows all that there is to have, and buys bitcoins for most of it. */
async function investLoan(client: Client) {
  const { result: terms } = await client.call('GET /borvik/v1/terms', { query: { asset: 'USDG' } });
  // The margin must cover the fee of 0.5 percent as well, so the full maximum would be refused; 2
  // percent less leaves room for it.
  const amount = new Decimal(terms.max_amount).mul(0.98).floor().toFixed();
  expect((await borrow(client, { amount })).status).toBe(200);
  const { result: quote } = await openQuote(client, createOrder('USDG', 'BTC', '40000'));
  await execute(client, quote.quote_id);
  // Bitcoins count as security only once the trade is through, so the prices must not be moved
  // before.
  await waitForEnd(client, quote.quote_id);
  return {
    newsOf: async () => {
      // A step of 0 lets no interest build up, so only the moved price changes the margin.
      await sandbox.advanceClock(0);
      const { result } = await client.call('GET /notifications/loans');
      return result.items.map(({ title }: { title: string }) => title);
    },
    moveBitcoin: (to: string) => sandbox.control('movePrice', { asset: 'BTC', to }),
  };
}

test('when prices fall, the customer is warned, and then their assets repay the loan', async () => {
  const client = await sandbox.connectAs();
  const { newsOf, moveBitcoin } = await investLoan(client);
  expect(await newsOf()).toEqual([]);
  // This price has to bring the margin level to the warning at 80 percent but not down to the sale
  // at 40, which the next price reaches.
  await moveBitcoin('50000');
  expect(await newsOf()).toEqual(['Your loan needs attention']);
  expect(await loansOf(client)).toMatchObject([{ status: 'active' }]);
  await moveBitcoin('25000');
  expect(await newsOf()).toEqual(['We repaid your loan', 'Your loan needs attention']);
  expect(await loansOf(client)).toMatchObject([{ status: 'closed' }]);
});

test('who has too little to repay goes on owing, and is not told otherwise', async () => {
  const client = await sandbox.connectAs();
  const { newsOf, moveBitcoin } = await investLoan(client);
  await moveBitcoin('1');
  // The first look is thrown away and the second one checked, to show that another round adds
  // neither a repeated warning nor word of a repayment.
  await newsOf();
  expect(await newsOf()).toEqual(['Your loan needs attention']);
  expect(await loansOf(client)).toMatchObject([{ status: 'active' }]);
});

test('a loan that has come to its end is repaid from the account', async () => {
  const client = await sandbox.connectAs();
  await borrow(client);
  // Exactly the term of the loan, so no days are left to charge an early fee for.
  await sandbox.advanceClock(30 * DAY_MS);
  expect(await loansOf(client)).toMatchObject([{ status: 'closed', early_termination_fee: '0' }]);
});

test('what secures a loan can neither leave nor be traded for what secures none', async () => {
  const client = await sandbox.connectAs();
  const limitOf = async (asset: string) =>
    Number((await client.call('GET /withdrawals/limits', { query: { asset } })).result.limit.limit);
  const before = await limitOf('BTC');
  // Takes up 46000 and a fee of 230, which leaves little free margin for what follows.
  expect((await borrow(client, { amount: '46000' })).status).toBe(200);
  expect(await limitOf('BTC')).toBeLessThan(before / 5);
  const trade = async (spend: string, receive: string, amount: string) => {
    const { result } = await openQuote(client, createOrder(spend, receive, amount));
    return (await execute(client, result.quote_id)).errors?.[0]?.type;
  };
  // Dollars spent on a coin that secures nothing need free margin. Bitcoins secure the loan
  // themselves, so the same amount may go into them.
  expect(await trade('USD', 'DOGE', '9000')).toBe('Insufficient margin');
  expect(await trade('USD', 'BTC', '9000')).toBeUndefined();
});
