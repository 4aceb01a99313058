/** @jest-environment node */
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { execute, openQuote, createOrder as order, waitForEnd } from '../../testing/trades';

const sandbox = serveSandbox();

async function balancesOf(client: Client): Promise<Record<string, string>> {
  const { result } = await client.call('GET /portfolio/detail', {
    query: { with_zero_balances: true },
  });
  return Object.fromEntries(
    result.assets.map(({ asset, cash_balance }: { asset: string; cash_balance: string }) => [
      asset,
      cash_balance,
    ]),
  );
}

test('an executed quote changes the balances once, by what it said', async () => {
  const client = await sandbox.connectAs();
  const before = await balancesOf(client);
  const { result: quote } = await openQuote(client, order('USD', 'BTC', '250'));
  expect(quote.quote_id).toMatch(/^[A-Z\d]+-[A-Z\d]+-[A-Z\d]+$/);
  await execute(client, quote.quote_id);
  await execute(client, quote.quote_id);
  expect(await waitForEnd(client, quote.quote_id)).toBe('OrderComplete');
  expect((await execute(client, quote.quote_id)).result.status).toBe('OrderComplete');

  const after = await balancesOf(client);
  expect(new Decimal(before.USD ?? 0).minus(after.USD ?? 0).toFixed()).toBe(quote.spend.amount);
  expect(new Decimal(after.BTC ?? 0).minus(before.BTC ?? 0).toFixed()).toBe(quote.receive.amount);
  const { result } = await client.call(`GET /portfolio/transactions/${quote.quote_id}`);
  expect(result.transaction).toMatchObject({ type: 'simple_order', status: 'successful' });
});

test('money promised to one order is not there for the next', async () => {
  const client = await sandbox.connectAs();
  const { USD = '0' } = await balancesOf(client);
  const [first, second] = await Promise.all(
    [USD, USD].map((amount) => openQuote(client, order('USD', 'ETH', amount))),
  );
  expect((await execute(client, first?.result.quote_id)).status).toBe(200);
  expect((await execute(client, second?.result.quote_id)).errors[0].type).toBe(
    'Insufficient funds',
  );
  await waitForEnd(client, first?.result.quote_id);
  expect((await balancesOf(client)).USD).toBe('0');
});

test('a quote ends after half a minute and serves only its own customer', async () => {
  const client = await sandbox.connectAs();
  const { result: quote } = await openQuote(client, order('ETH', 'USD', '0.1'));
  const other = await sandbox.connectAs('empty');
  expect((await execute(other, quote.quote_id)).errors[0].type).toBe('Invalid quote');

  const later = Date.now() + 30_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await waitForEnd(client, quote.quote_id)).toBe('QuoteCancelled');
  expect((await execute(client, quote.quote_id)).errors[0].type).toBe('Quote expired');
  clock.mockRestore();
});

test('a card pays for what the balance does not', async () => {
  const client = await sandbox.connectAs('empty');
  const { result: quote } = await openQuote(client, order('USD', 'BTC', '100'));
  const pay = (funding_method_id: string) =>
    execute(client, quote.quote_id, { funding_type: 'creditCard', funding_method_id });
  expect((await pay('card-demo')).errors[0].type).toBe('Invalid funding method');
  expect((await pay('card-empty')).status).toBe(200);
  await waitForEnd(client, quote.quote_id);
  expect(await balancesOf(client)).toEqual({ BTC: quote.receive.amount });
});

test('the limits are tradable, and what lies outside is refused', async () => {
  const client = await sandbox.connectAs();
  const { funding_type, spend_asset, receive_asset } = order('USD', 'BTC', '1');
  const { result } = await client.call('GET /instant/quote/limits', {
    query: { funding_type, spend_asset, receive_asset },
  });
  const { minimum_tradable_amount: minimum, maximum } = result.spendLimits;
  expect(maximum).toBe((await balancesOf(client)).USD);
  expect((await openQuote(client, order('USD', 'BTC', minimum))).status).toBe(200);
  expect((await openQuote(client, order('USD', 'BTC', maximum))).status).toBe(200);

  const cases: [object, object][] = [
    [
      order('USD', 'BTC', '1'),
      { type: 'Quantity is too small for asset', msg: null, field: 'BTC:0.0001' },
    ],
    [order('USD', 'BTC', '900000'), { type: 'Not enough depth on book' }],
    [order('USD', 'TIA', '100'), { type: 'Asset is not tradable' }],
    [order('USD', 'USD', '100'), { type: 'Invalid asset pair' }],
    [order('USD', 'BTC', '-5'), { type: 'Invalid amount' }],
    [order('USD', 'BTC', '100.005'), { type: 'Invalid amount' }],
  ];
  for (const [body, error] of cases) {
    expect((await openQuote(client, body)).errors).toMatchObject([error]);
  }
});
