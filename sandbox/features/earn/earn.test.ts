/** @jest-environment node */
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balancesOf } from '../../testing/trades';
import { DAY_MS } from './strategies';

const backend = serveSandbox();

const read = async (client: Client, path: string, query = {}) =>
  (await client.call(`GET ${path}`, { query })).result;

async function allocationOf(client: Client, strategyId: string) {
  const { items } = await read(client, '/earn/allocations', { converted_asset: 'USD' });
  return items.find((each: { strategy_id: string }) => each.strategy_id === strategyId);
}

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
    const allocated = items
      .filter(
        (each: { native_asset: string; auto_allocate: boolean }) => each.native_asset === asset,
      )
      .filter((each: { auto_allocate: boolean }) => !each.auto_allocate)
      .map(
        (each: { amount_allocated: { total: { native: string } } }) =>
          each.amount_allocated.total.native,
      );
    const locked = Decimal.sub(cash_balance, avail_trade).toFixed();
    expect([asset, Decimal.sum(0, ...allocated).toFixed()]).toEqual([asset, locked]);
  }
}

test('an allocation bonds, earns, pays and comes back, and all that tells of it agrees', async () => {
  const client = await backend.connectAs('demo');
  const before = await balancesOf(client);

  expect((await move(client, 'bonded-SOL', 'allocate', '2')).result.status).toBe('pending');
  expect((await move(client, 'bonded-SOL', 'allocate', '2')).errors[0].type).toBe(
    'Allocation in progress',
  );
  await backend.advanceClock(3000);
  expect((await read(client, '/earn/strategies/bonded-SOL/allocate/status')).status).toBe(
    'success',
  );
  const { amount_allocated } = await allocationOf(client, 'bonded-SOL');
  expect(amount_allocated).toMatchObject({ total: { native: '2' }, bonding: { native: '2' } });
  await expectAgreement(client);

  await backend.advanceClock(16 * DAY_MS);
  const rewarded = await allocationOf(client, 'bonded-SOL');
  expect(rewarded.amount_allocated.bonding).toBeUndefined();
  const { transactions } = await read(client, '/portfolio/transactions', {
    types: ['earn_reward'],
    assets: [{ asset: 'SOL' }],
  });
  const paid = transactions.map((each: { receive: { total: { amount: string } } }) =>
    Number(each.receive.total.amount),
  );
  const total = paid.reduce((sum: number, amount: number) => sum + amount, 0);
  expect(paid).toHaveLength(4);
  // Between 8 and 9 %, of the days that were bonded and are paid.
  expect(total / 2 / (13.1 / 365)).toBeCloseTo(0.085, 3);
  expect(Number(rewarded.total_rewarded.native)).toBeCloseTo(total, 8);
  const after = await balancesOf(client);
  expect(Decimal.sub(after.SOL ?? 0, before.SOL ?? 0).toNumber()).toBeCloseTo(total, 8);
  const { items } = await read(client, '/notifications');
  expect(JSON.stringify(items)).toMatch(/You earned 0\.\d+ SOL/);
  await expectAgreement(client);

  await move(client, 'bonded-SOL', 'deallocate', '2');
  await backend.advanceClock(3000);
  expect((await allocationOf(client, 'bonded-SOL')).amount_allocated.unbonding.native).toBe('2');
  await expectAgreement(client);
  await backend.advanceClock(3 * DAY_MS);
  expect((await allocationOf(client, 'bonded-SOL')).amount_allocated.total.native).toBe('0');
  const { cash_balance, avail_trade } = await holdingOf(client, 'SOL');
  expect(avail_trade).toBe(cash_balance);
  await expectAgreement(client);
});
