/** @jest-environment node */
import { randomUUID } from 'node:crypto';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balanceChanges } from '../../testing/trades';

/**
 * The one server that the tests in this suite talk to.
 */
const sandbox = serveSandbox();
const accountsOf = async (client: Client) => (await client.call('GET /ascendo/v1/accounts')).result;

/**
 * Signs in and binds the helpers to the customer's last account, which for `trader` is the funded
 * one. The id is taken once, so an account opened later in a test is not the one that `buy` and
 * `close` use.
 */
async function setUp(username = 'demo') {
  const client = await sandbox.connectAs(username);
  const accounts = await accountsOf(client);
  const account_id = accounts.at(-1)?.account_id;
  const positions = async () =>
    (await client.call('GET /prop-trading/v1/positions/overview', { query: { account_id } })).data
      .positions;
  // Each call makes a new order, as it gets its own `client_order_id`. What the test passes is
  // spread last and so replaces these defaults, the id and the account included.
  const buy = (body: object) =>
    client.call('POST /ascendo/v1/orders', {
      body: {
        account_id,
        pair: 'ETH/USD',
        amount: '500',
        leverage: 2,
        client_order_id: randomUUID(),
        ...body,
      },
    });
  // Without `amount` the whole position is closed. The amount is a volume of the traded asset,
  // unlike the dollars of `buy`.
  const close = (tradeId: string, amount?: string, client_order_id = randomUUID()) =>
    client.call(`POST /ascendo/v1/positions/${tradeId}/close`, {
      query: { account_id, amount },
      body: { client_order_id },
    });
  return { client, accounts, account_id, positions, buy, close };
}

/**
 * An empty list of errors gives undefined, so the comparison fails with a readable result instead
 * of an exception.
 */
const errorOf = ({ errors }: { errors: { type: string }[] }) => errors[0]?.type;

test('accounts tell how they stand, and an ended one had come up against its rule', async () => {
  const { accounts } = await setUp('trader');
  // Money comes as strings, so it is turned into numbers before it is subtracted.
  const gains = accounts.map(
    ({ equity, starting_balance }: Record<string, string>) =>
      Number(equity) - Number(starting_balance),
  );
  expect(accounts).toMatchObject([
    { status: 'failed', end_reason: 'max_loss', max_loss: '300.00' },
    { status: 'passed', end_reason: 'profit_target', profit_target: '800.00' },
    { status: 'active', phase: 'funded' },
  ]);
  // The limits are shares of the plan's balance: 6% of 5,000 is 300 and 8% of 10,000 is 800. The
  // result may go past them, since the sale is made at a market price and not at the limit itself.
  expect(gains[0]).toBeLessThanOrEqual(-300);
  expect(gains[1]).toBeGreaterThanOrEqual(800);
});

test('an order is filled in whole lots, once, and within the margin', async () => {
  const { client, account_id, positions, buy, close } = await setUp();
  // The seeds already give this account open positions, so the test counts from there and not from
  // zero.
  const before = (await positions()).length;
  const body = { client_order_id: 'one' };
  const { result: order } = await buy(body);
  // The same `client_order_id` must give back the first order. The count of positions below shows
  // that the repeat bought nothing.
  expect((await buy(body)).result).toEqual(order);
  expect((await client.call('GET /ascendo/v1/orders/one')).result).toEqual(order);
  // 500 dollars at leverage 2 buy ether for 1,000 dollars, which must come to less than one coin
  // with at most three decimals.
  expect(order).toMatchObject({ status: 'filled', volume: expect.stringMatching(/^0\.\d{1,3}$/) });
  const open = await positions();
  expect(open).toHaveLength(before + 1);

  // `Promise.all` keeps the order of the calls, so each error stands at its order's place. The
  // first order needs 9,500 dollars of margin, while the seeded positions and the order above
  // already hold about 2,500 of some 10,000. Leverage 6 is one above `MAX_LEVERAGE`.
  expect(
    await Promise.all([
      buy({ amount: '9500', leverage: 1 }).then(errorOf),
      buy({ amount: '1', leverage: 1 }).then(errorOf),
      buy({ leverage: 6 }).then(errorOf),
      buy({ pair: 'ETH/EUR' }).then(errorOf),
      buy({ account_id: 'AA46 PERP N84G 0046 PROP 3' }).then(errorOf),
    ]),
  ).toEqual([
    'insufficient_initial_margin',
    'below_minimum',
    'invalid_leverage',
    'unknown_pair',
    'unknown_account',
  ]);

  // The newest position is expected last, which matters because the seeds hold ether too. The list
  // was read before the refused orders, and none of those may open a position.
  const { trade_id: tradeId, volume_open: volume } = open.at(-1);
  // Four decimals are finer than a lot, so this is refused and leaves the volume as it was for the
  // next steps.
  expect(errorOf(await close(tradeId, '0.0015'))).toBe('invalid_lot');
  expect((await close(tradeId, '0.1')).result).toMatchObject({ side: 'sell', volume: '0.1' });
  // A part sale keeps the position open with the rest. Six decimals are compared because the
  // subtraction is done in floating point.
  expect(Number((await positions()).at(-1).volume_open)).toBeCloseTo(Number(volume) - 0.1, 6);
  // No amount is given, so the rest is sold and the position leaves the list.
  await close(tradeId);
  expect(await positions()).toHaveLength(before);
  // The same route answers 403 for this account and 200 for the customer's own, so the refusal
  // hangs on whose account it is.
  const foreign = { query: { account_id: 'AA46 PERP N84G 0046 PROP 3' } };
  expect((await client.call('GET /ascendo/v1/account', foreign)).status).toBe(403);
  expect((await client.call('GET /ascendo/v1/account', { query: { account_id } })).status).toBe(
    200,
  );
});

// `demo` holds bitcoin for about 2,400 dollars, and its price alone has to bring the gain of 800,
// the loss of 600 or the day's loss of 300. At 37000 the daily limit is broken as well, so that
// case also pins down that `max_loss` is looked at first.
test.each([
  ['90000', { status: 'passed', end_reason: 'profit_target' }],
  ['37000', { status: 'failed', end_reason: 'max_loss' }],
  ['54500', { status: 'failed', end_reason: 'daily_loss' }],
])('with bitcoin at %s dollars the challenge has ended', async (to, end) => {
  const { client, buy } = await setUp();
  await sandbox.control('movePrice', { asset: 'BTC', to });
  const [account] = await accountsOf(client);
  expect(account).toMatchObject(end);
  // Ending the account sells its positions, so no open result is left to part equity from balance.
  expect(account.equity).toBe(account.balance);
  expect(errorOf(await buy({}))).toBe('account_closed');
});

test('a challenge is paid once, and a passed one leads to one funded account', async () => {
  const { client } = await setUp();
  const body = { plan_id: 'starter', purchase_id: 'first' };
  const buyChallenge = () => client.call('POST /ascendo/v1/purchases', { body });
  // The starter plan costs 49 dollars. Both purchases run inside the measured span, so a second
  // charge would show as -98.
  const changes = await balanceChanges(client, async () => {
    const { result } = await buyChallenge();
    expect((await buyChallenge()).result).toEqual(result);
    expect((await client.call('GET /ascendo/v1/purchases/first')).result).toEqual(result);
  });
  expect(changes).toEqual({ USD: '-49' });

  // Account ids contain spaces, so they are encoded for the path.
  const activate = (id: string) =>
    client.call(`POST /ascendo/v1/accounts/${encodeURIComponent(id)}/activation`);
  // This is the seeded standard challenge, not the starter one just bought, which comes after it
  // in the list.
  const [first] = await accountsOf(client);
  expect(errorOf(await activate(first.account_id))).toBe('challenge_not_passed');
  await sandbox.control('movePrice', { asset: 'BTC', to: '90000' });
  expect((await accountsOf(client))[0].status).toBe('passed');
  // A funded account starts with the plan's full balance, not with what the challenge had grown
  // to.
  const funded = (await activate(first.account_id)).result;
  expect(funded).toMatchObject({ phase: 'funded', status: 'active', equity: '10000.00' });
  expect((await activate(first.account_id)).result.account_id).toBe(funded.account_id);
  // The seeded challenge, the bought one and a single funded account: the second activation opened
  // nothing.
  expect(await accountsOf(client)).toHaveLength(3);
});

test('the profit of a funded account is paid out once, and is no loss of the day', async () => {
  const { client, account_id, accounts } = await setUp('trader');
  const { payout, equity } = accounts.at(-1);
  expect(Number(payout.amount)).toBeCloseTo(0.8 * Number(payout.profit), 1);
  const payOut = (payout_id: string) =>
    client.call(`POST /ascendo/v1/accounts/${encodeURIComponent(account_id)}/payouts`, {
      body: { payout_id },
    });
  // The same id is sent twice, so the customer's balance may grow by one payout only.
  const changes = await balanceChanges(client, async () => {
    await payOut('one');
    await payOut('one');
  });
  expect(Number(changes.USD)).toBeCloseTo(Number(payout.amount), 0);
  const after = (await accountsOf(client)).at(-1);
  expect(after).toMatchObject({ status: 'active' });
  expect(after.payout).toBeUndefined();
  // The account loses the whole profit, not just the customer's 80%. A precision of -1 allows a
  // difference of up to 5 dollars.
  expect(Number(equity) - Number(after.equity)).toBeCloseTo(Number(payout.profit), -1);
  // The payout is taken off the day's starting equity too. Otherwise it would count towards the
  // daily loss and could end the account.
  expect(Number(after.equity) - Number(after.day_start_equity)).toBeGreaterThan(-100);
  // A new id gets past the lookup of known payouts, so this refusal comes from the profit being
  // used up.
  expect(errorOf(await payOut('two'))).toBe('nothing_to_pay_out');
});
