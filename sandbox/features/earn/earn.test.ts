/** @jest-environment node */
import type { EarnLedgerPeriod } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balancesOf, createOrder, execute, openQuote } from '../../testing/trades';
import { DAY_MS } from './strategies';

const backend = serveSandbox();

const read = async (client: Client, path: string, query = {}) =>
  (await client.call(`GET ${path}`, { query })).result;

/**
 * Undefined when the strategy isn't listed, which the test of failing conversions relies on.
 */
async function allocationOf(client: Client, strategyId: string) {
  const { items } = await read(client, '/earn/allocations', { converted_asset: 'USD' });
  return items.find((each: { strategy_id: string }) => each.strategy_id === strategyId);
}

/**
 * In more go further fields of the body, such as the quote_id of a conversion.
 */
const move = (client: Client, strategyId: string, operation: string, amount: string, more = {}) =>
  client.call(`POST /earn/strategies/${strategyId}/${operation}`, { body: { amount, ...more } });

async function holdingOf(client: Client, asset: string) {
  const { assets } = await read(client, '/portfolio/detail', { quote: 'USD' });
  return assets.find((each: { asset: string }) => each.asset === asset);
}

/** Of all earn strategies, the amounts must be what the portfolio holds locked. */
async function expectAgreement(client: Client) {
  const { items } = await read(client, '/earn/allocations', { converted_asset: 'USD' });
  const { assets } = await read(client, '/portfolio/detail', { quote: 'USD' });
  for (const { asset, cash_balance, avail_trade } of assets) {
    // Strategies with auto_allocate are left out: what earns by itself stays available, so the
    // portfolio doesn't count it as locked.
    const allocated = items
      .filter(
        (each: { native_asset: string; auto_allocate: boolean }) => each.native_asset === asset,
      )
      .filter((each: { auto_allocate: boolean }) => !each.auto_allocate)
      .map(
        (each: { amount_allocated: { total: { native: string } } }) =>
          each.amount_allocated.total.native,
      );
    // What is held but can't be traded. An asset that no strategy holds must come to 0 on both
    // sides.
    const locked = Decimal.sub(cash_balance, avail_trade).toFixed();
    // The asset is compared along with the amount so that a failure names it.
    expect([asset, Decimal.sum(0, ...allocated).toFixed()]).toEqual([asset, locked]);
  }
}

test('an allocation bonds, earns, pays and comes back, and all that tells of it agrees', async () => {
  const client = await backend.connectAs('demo');
  const before = await balancesOf(client);

  // Staked bitcoin pays in another coin.
  expect((await move(client, 'bonded-BTC', 'allocate', '0.1')).result.status).toBe('pending');
  // The clock hasn't been moved on, so the first move is still pending and blocks a second one.
  expect((await move(client, 'bonded-BTC', 'allocate', '0.1')).errors[0].type).toBe(
    'Allocation in progress',
  );
  // Longer than the 2 seconds of PROCESSING_MS, so the move has been accepted. The other waits of
  // 3000 are there for the same reason.
  await backend.advanceClock(3000);
  const { status } = await read(client, '/earn/strategies/bonded-BTC/allocate/status');
  expect(status).toBe('success');
  const { amount_allocated } = await allocationOf(client, 'bonded-BTC');
  // The same 0.1 twice: what is bonding is a part of the total and doesn't come on top of it.
  expect(amount_allocated).toMatchObject({ total: { native: '0.1' }, bonding: { native: '0.1' } });
  await expectAgreement(client);

  await backend.advanceClock(16 * DAY_MS);
  const rewarded = await allocationOf(client, 'bonded-BTC');
  // bucketsOf adds a state only for moves in progress, so once bonding is over the key is missing
  // instead of being 0.
  expect(rewarded.amount_allocated.bonding).toBeUndefined();
  const { transactions } = await read(client, '/portfolio/transactions', {
    types: ['earn_reward'],
    assets: [{ asset: 'ATOM' }],
  });
  const paid = transactions.map(
    (each: { receive: { total: { amount: string } } }) => each.receive.total.amount,
  );
  // Added up as decimals, since the balance below is compared to the last digit.
  const total = Decimal.sum(...paid).toFixed();
  expect(paid).toHaveLength(3);
  // In bitcoin, like all else about the strategy.
  expect(Number(rewarded.total_rewarded.native)).toBeCloseTo(0.1 * 0.0075 * (14.1 / 365), 7);
  expect((await balancesOf(client)).ATOM).toBe(Decimal.add(before.ATOM ?? 0, total).toFixed());
  // 0.75 % a year, for the 14.1 days that were bonded and are paid.
  const worth = Number(amount_allocated.total.converted) * 0.0075 * (14.1 / 365);
  // With 0 digits the ratio may be off by just under 0.5. Rewards are valued at the rates of the
  // days they were paid, while worth uses the rate at the start.
  expect(Number(rewarded.total_rewarded_usd.converted) / worth).toBeCloseTo(1, 0);
  const told = await read(client, '/notifications/rewards');
  expect(JSON.stringify(told)).toMatch(/You earned 0\.\d+ ATOM/);
  const weeks = await read(client, '/earn/ledgers/aggregated', {
    ledger_type: ['reward'],
    limit: 100,
  });
  // Neither this call nor the one for the weeks names a converted_asset, so both fall back to the
  // customer's currency and their sums can be compared.
  const { total_rewarded_usd_by_lock_type: lifetime } = await read(client, '/earn/allocations');
  const sumOf = (figures: string[]) => Decimal.sum(...figures).toNumber();
  expect(
    sumOf(weeks.items.map((week: EarnLedgerPeriod) => week.rewards?.total_amount_usd?.converted)),
  ).toBeCloseTo(sumOf(Object.values(lifetime)), 0);
  await expectAgreement(client);

  await move(client, 'bonded-BTC', 'deallocate', '0.1');
  await backend.advanceClock(3000);
  const leaving = await allocationOf(client, 'bonded-BTC');
  // Accepted after 2 seconds, the withdrawal now waits to unbond. Until it succeeds, heldIn still
  // counts the 0.1, and the portfolio must keep it locked as well.
  expect(leaving.amount_allocated.unbonding.native).toBe('0.1');
  expect((await holdingOf(client, 'BTC')).earn_locked_value).toBe('0');
  await expectAgreement(client);
  await backend.advanceClock(7 * DAY_MS);
  const left = await allocationOf(client, 'bonded-BTC');
  // Now the withdrawal is successful: 0.1 in less 0.1 out leaves 0. The strategy is still listed
  // because it has moves and rewards.
  expect(left.amount_allocated.total.native).toBe('0');
  const { cash_balance, avail_trade } = await holdingOf(client, 'BTC');
  expect(avail_trade).toBe(cash_balance);
  const back = JSON.stringify(await read(client, '/notifications/rewards'));
  expect(back).toContain('0.1 BTC is free again');
  await expectAgreement(client);
});

// The customer starts with 1.2 ETH in bonded-ETH. Taking out 1.3 is more than that, and taking out
// 1.199 would leave 0.001, too little to stay. The name constructor is one that plain objects
// inherit, so a careless lookup by id would find something.
test.each([
  ['bonded-SOL', 'allocate', '0.01', 'Below min'],
  ['bonded-SOL', 'allocate', '9000', 'User cap overflow'],
  ['bonded-ETH', 'allocate', '900', 'Insufficient funds'],
  ['bonded-ETH', 'deallocate', '1.3', 'Above max'],
  ['bonded-ETH', 'deallocate', '1.199', 'Minimum allocation'],
  ['flex-ETH', 'allocate', '1', 'Strategy closed'],
  ['bonded-ETH', 'allocate', '-1', 'Invalid amount'],
  ['constructor', 'allocate', '1', 'Unknown strategy'],
])('%s refuses to %s %s: %s', async (strategyId, operation, amount, type) => {
  const client = await backend.connectAs('demo');
  expect((await move(client, strategyId, operation, amount)).errors[0].type).toBe(type);
  // Has to come before expectAgreement, which reads this very path.
  expect(await backend.calls('GET /earn/allocations')).toBe(0);
  await expectAgreement(client);
});

// The second value is the error of the call itself. It is undefined for earnMovesFail, where the
// move is taken on at first and fails later.
test.each([
  ['earnBusy', 'Busy'],
  ['earnFull', 'Total cap overflow'],
  ['earnMovesFail', undefined],
] as const)('in the situation %s nothing is moved', async (situation, type) => {
  const client = await backend.connectAs('demo');
  await backend.situations({ 'demo@vorlan.test': [situation] });
  const before = await holdingOf(client, 'ETH');
  expect((await move(client, 'bonded-ETH', 'allocate', '1')).errors?.[0]?.type).toBe(type);
  await backend.advanceClock(3000);
  const { status } = await read(client, '/earn/strategies/bonded-ETH/allocate/status');
  // A refused move leaves the earlier status of success in place; one that was taken on and then
  // failed shows as failure.
  expect(status).toBe(type ? 'success' : 'failure');
  // Refused or failed, the move must not keep any ETH locked.
  expect((await holdingOf(client, 'ETH')).avail_trade).toBe(before.avail_trade);
});

test('a fixed term holds each amount until its own day, and lets go of it at once then', async () => {
  const client = await backend.connectAs('demo');
  await move(client, 'timed-USDC', 'allocate', '400');
  // The two amounts go in 30 days apart, so their terms end on different days.
  await backend.advanceClock(30 * DAY_MS);
  await move(client, 'timed-USDC', 'allocate', '200');
  await backend.advanceClock(3000);
  const takeOut = (amount: string) => move(client, 'timed-USDC', 'deallocate', amount);
  // The first 400 have been in for just 30 days, so nothing can be taken out yet.
  expect((await takeOut('400')).errors[0].type).toBe('Above max');
  const { total } = (await allocationOf(client, 'timed-USDC')).amount_allocated;
  // Both amounts are still within their term, so each is listed by itself, in the order in which
  // it went in.
  expect(total).toMatchObject({
    native: '600',
    allocations: [{ native: '400' }, { native: '200' }],
  });

  // The 400 have now been in for 90 days and 3 seconds, the 200 for 60 days and 3 seconds. Only
  // the first term is over.
  await backend.advanceClock(60 * DAY_MS);
  // A closed strategy takes nothing new, as the last check shows, but must still let money out.
  await backend.situations({ 'demo@vorlan.test': ['earnClosed'] });
  // The error's field tells the most that can be taken out, here the 400 without the 200 still
  // held.
  expect((await takeOut('401')).errors[0].field).toBe('400');
  expect((await takeOut('400')).result.status).toBe('pending');
  await backend.advanceClock(3000);
  // Gone after 3 seconds, without any unbonding: endOfMove takes the term off the waiting time.
  // 600 less 400 leaves 200.
  expect((await allocationOf(client, 'timed-USDC')).amount_allocated).toMatchObject({
    total: { native: '200' },
  });
  await expectAgreement(client);
  expect((await move(client, 'timed-USDC', 'allocate', '200')).errors[0].type).toBe(
    'Strategy closed',
  );
});

test('what is staked can be staked again, and comes from the first strategy', async () => {
  const client = await backend.connectAs('demo');
  const before = await holdingOf(client, 'ETH');
  await move(client, 'restaked-ETH', 'allocate', '0.5');
  await backend.advanceClock(3000);
  // 1.2 less the 0.5 that moved on.
  expect((await allocationOf(client, 'bonded-ETH')).amount_allocated.total.native).toBe('0.7');
  expect((await allocationOf(client, 'restaked-ETH')).amount_allocated.total.native).toBe('0.5');
  // The 0.5 was locked before and is locked after, so the free balance doesn't change.
  expect(await holdingOf(client, 'ETH')).toMatchObject({ avail_trade: before.avail_trade });
  await expectAgreement(client);
});

test('a vault takes other assets once they are converted, and nothing should that fail', async () => {
  const client = await backend.connectAs('demo');
  const convert = async () => {
    const { result } = await client.call('POST /instant/quote/bulk', {
      body: {
        amounts: [{ asset: 'BTC', amount: '0.01' }],
        quotes: [{ asset: 'USDC' }],
        quote_type: 'sell',
      },
    });
    // What the quote brings in USDC is needed to name the amount to allocate.
    return { quote_id: result.quote_id, brings: result.receives[0].total };
  };
  const { quote_id, brings } = await convert();
  // 100 USDC from the balance on top of what the conversion brings, so the allocation draws on
  // both.
  const amount = Decimal.add(brings, 100).toFixed();
  await move(client, 'vault-high-yield', 'allocate', amount, { quote_id });
  const { operations } = await read(client, '/earn/hybrid/operations/ethereum');
  expect(operations).toEqual({ 'vault-high-yield': { operation: 'allocate', status: 'pending' } });
  await backend.advanceClock(3000);
  expect((await allocationOf(client, 'vault-high-yield')).amount_allocated.total.native).toBe(
    amount,
  );
  await expectAgreement(client);
  // The first allocation has used the quote up, so it can't pay for another.
  expect(
    (await move(client, 'vault-high-yield', 'allocate', amount, { quote_id })).errors[0].type,
  ).toBe('Quote expired');

  await backend.situations({ 'demo@vorlan.test': ['ordersFail'] });
  const second = await convert();
  await move(client, 'vault-frontier-high-yield', 'allocate', second.brings, {
    quote_id: second.quote_id,
  });
  await backend.advanceClock(3000);
  // movesOf skips failed moves, so the strategy has neither a record nor an amount and isn't
  // listed at all.
  expect(await allocationOf(client, 'vault-frontier-high-yield')).toBeUndefined();
  await expectAgreement(client);
});

test('what is sold while the rest is converted can’t be put in as well', async () => {
  const client = await backend.connectAs('demo');
  const { avail_trade } = await holdingOf(client, 'ETH');
  const { result } = await openQuote(client, createOrder('USD', 'ETH', '100'));
  // Needs all the free ETH and the ETH being bought, with nothing to spare.
  const amount = Decimal.add(avail_trade, result.receive.amount).toFixed();
  await move(client, 'bonded-ETH', 'allocate', amount, { quote_id: result.quote_id });
  // Sells the free ETH while the purchase is still under way, so the amount can't be reached any
  // more.
  const sale = await openQuote(client, createOrder('ETH', 'USD', avail_trade));
  await execute(client, sale.result.quote_id);
  await backend.advanceClock(3000);
  const { status } = await read(client, '/earn/strategies/bonded-ETH/allocate/status');
  expect(status).toBe('failure');
  // The purchase itself went through: the old ETH is sold, and what was bought stays free.
  expect((await holdingOf(client, 'ETH')).avail_trade).toBe(result.receive.amount);
});

test('what earns by itself does so only while it is switched on', async () => {
  const client = await backend.connectAs('demo');
  const { avail_trade } = await holdingOf(client, 'ETH');
  const turn = (staking: boolean) => client.call('PUT /earn/auto/set', { body: { staking } });
  // Without an allocation this is NaN, which fails the comparisons below instead of passing for 0.
  const rewardOf = async () =>
    Number((await allocationOf(client, 'flex-ETH'))?.total_rewarded.native);

  await turn(true);
  expect((await allocationOf(client, 'flex-ETH')).amount_allocated.total.native).toBe(avail_trade);
  await backend.advanceClock(1.2 * DAY_MS);
  const first = await rewardOf();
  // Of the 1.2 days, 1.1 are paid so far, at a rate of 0.025 a year.
  expect(first).toBeCloseTo((Number(avail_trade) * 0.025 * 1.1) / 365, 6);
  expect(Number((await holdingOf(client, 'ETH')).earn_flex_value)).toBeGreaterThan(0);

  await turn(false);
  await backend.advanceClock(14 * DAY_MS);
  // The tenth of a day before the switch is still paid.
  expect((await rewardOf()) - first).toBeCloseTo(first / 11, 6);
  // Still listed with 0, because rewards were paid.
  expect((await allocationOf(client, 'flex-ETH')).amount_allocated.total.native).toBe('0');
  // A source that the customer can't switch refuses the call.
  expect((await client.call('PUT /earn/auto/set', { body: { defi: true } })).status).toBe(400);
});
