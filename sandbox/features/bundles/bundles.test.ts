/** @jest-environment node */
import type { BundleQuoteLeg } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balancesOf, execute, waitForEnd } from '../../testing/trades';

const sandbox = serveSandbox();

const BALANCE = { funding_type: 'balance' };
/**
 * Adds as decimals and returns text, so cents compare exactly. The leading 0 makes an empty list
 * add up to 0.
 */
const add = (amounts: readonly string[]) => Decimal.sum(0, ...amounts).toFixed();

/**
 * The amount is in dollars for a sale too, and only a buy names a way of paying.
 */
const order = (op: 'Buy' | 'Sell', amount: string, funding_type = 'balance') => ({
  body: {
    operation: op === 'Buy' ? { op, funding_type } : { op },
    amount: { amount, asset: { asset: 'USD', asset_class: 'currency' } },
  },
});

/**
 * Quotes, executes and waits for the end, so whatever a test reads next already contains the
 * trade. The quote is told only the funding type, while the execution gets the whole payment, such
 * as the id of a card.
 */
async function trade(
  client: Client,
  op: 'Buy' | 'Sell',
  amount: string,
  payment: object = BALANCE,
) {
  const { funding_type } = payment as typeof BALANCE;
  const { result } = await client.call(
    'POST /instant/bundles/TOP10/quote',
    order(op, amount, funding_type),
  );
  await execute(client, result.quote_id, payment);
  return { quote: result, end: await waitForEnd(client, result.quote_id) };
}

/**
 * Reads the bundle afresh in dollars. One that is not held gives a total of 0 and no holdings, so
 * callers need no special case.
 */
const readHeld = async (client: Client) =>
  (await client.call('GET /userBundles/TOP10?quote_asset=USD')).result as {
    total_value: string;
    holdings: { asset: string; balance: string; value: string }[];
  };

test('a bundle costs what its parts and their fees add up to, once, and is worth its parts', async () => {
  const client = await sandbox.connectAs();
  const before = await balancesOf(client);
  // The odd cent cannot be spread evenly over the parts, so a split that lost or added one would
  // show in the sum.
  const { quote, end } = await trade(client, 'Buy', '100.01');
  const parts: BundleQuoteLeg[] = quote.receives;
  expect(add(parts.flatMap(({ in_display: { total, fee } }) => [total, fee]))).toBe('100.01');
  expect(end).toBe('OrderComplete');
  // Executes the same quote a second time: the balance must still have fallen by 100.01, not by
  // 200.02.
  await execute(client, quote.quote_id);

  const after = await balancesOf(client);
  expect(Decimal.sub(before.USD ?? 0, after.USD ?? 0).toFixed()).toBe('100.01');
  const { total_value, holdings } = await readHeld(client);
  // toEqual compares the order as well, so the holdings have to come in the order of the quoted
  // parts.
  expect(holdings.map(({ asset, balance }) => [asset, balance])).toEqual(
    parts.map(({ asset, total }) => [asset, total]),
  );
  expect(add(holdings.map(({ value }) => value))).toBe(total_value);
});

test('its coins are traded through it until it is taken apart, which counts once', async () => {
  const client = await sandbox.connectAs();
  const freeOf = async (code: string) => {
    const { result } = await client.call('GET /portfolio/detail?quote=USD');
    return result.assets.find(({ asset }: { asset: string }) => asset === code)?.avail_trade ?? '0';
  };
  // The figure before the purchase. It must stay the same while the new AVAX is inside the bundle,
  // and grow by exactly that part once the bundle is taken apart.
  const free = await freeOf('AVAX');
  await trade(client, 'Buy', '500');
  expect(await freeOf('AVAX')).toBe(free);

  const [part] = (await readHeld(client)).holdings.filter(({ asset }) => asset === 'AVAX');
  const body = { request_id: 'one' };
  // Both rounds send the same request id. The second one is answered as done too, and the sum
  // below only holds if the coins were freed once.
  for (const is_done of [true, true]) {
    expect((await client.call('POST /userBundles/TOP10/unbundle', { body })).result).toEqual({
      is_done,
    });
  }
  expect(await freeOf('AVAX')).toBe(add([free, part?.balance ?? '']));
  expect(await readHeld(client)).toMatchObject({ total_value: '0', holdings: [] });
  // Nothing is left in the bundle, so even a sale of 10 dollars is refused.
  const { errors } = await client.call('POST /instant/bundles/TOP10/quote', order('Sell', '10'));
  expect(errors[0].type).toBe('Insufficient funds');
});

test('a part can be sold, then nearly all, which leaves nothing behind', async () => {
  const client = await sandbox.connectAs();
  await trade(client, 'Buy', '500');
  const whole = Number((await readHeld(client)).total_value);
  const { quote } = await trade(client, 'Sell', '100');
  const parts: BundleQuoteLeg[] = quote.spends;
  expect(add(parts.map(({ in_display }) => in_display.total))).toBe(quote.receives[0].total);
  const rest = await readHeld(client);
  // A precision of -1 accepts a difference of less than 5 dollars, which leaves room for rounding
  // and for prices that move between the two readings.
  expect(Number(rest.total_value)).toBeCloseTo(whole - 100, -1);
  // The total was read a moment ago, so it may not match the worth at the time of sale. From 99.8
  // % of that worth on, the sale takes each part whole: with 400 held, 399.20 is enough to leave
  // nothing.
  await trade(client, 'Sell', rest.total_value);
  expect((await readHeld(client)).holdings).toEqual([]);
});

test('a card pays for a bundle without touching the balance', async () => {
  const client = await sandbox.connectAs();
  const before = await balancesOf(client);
  const card = { funding_type: 'creditCard', card_id: 'card-demo' };
  expect((await trade(client, 'Buy', '50', card)).end).toBe('OrderComplete');
  // Compares the balance as it is sent, with no tolerance.
  expect((await balancesOf(client)).USD).toBe(before.USD);
});

test('what the customer leaves out gives its weight to the rest', async () => {
  const client = await sandbox.connectAs();
  await client.call('PUT /bundles/blacklist', { body: { assets: ['DOGE'] } });
  const { result } = await client.call('GET /referenceBundles/TOP10');
  const weights: { weight: string }[] = result.allocations;
  // Ten parts less DOGE.
  expect(weights).toHaveLength(9);
  // The weights are rounded, so their sum may miss 100 by less than 0.005.
  expect(Number(add(weights.map(({ weight }) => weight)))).toBeCloseTo(100, 2);
  const { quote } = await trade(client, 'Buy', '100');
  expect(quote.receives.map(({ asset }: BundleQuoteLeg) => asset)).not.toContain('DOGE');
});

test('a delisted coin stays in its bundle, of which all else is bought, rebalanced and sold', async () => {
  const client = await sandbox.connectAs();
  await trade(client, 'Buy', '1000');
  const tronOf = async () =>
    (await readHeld(client)).holdings.find(({ asset }) => asset === 'TRX')?.balance;
  const held = await tronOf();
  // Has to follow the first purchase: once the delisting is announced, TRX is left out of what is
  // bought, and there would be none to keep.
  await sandbox.situations({ 'demo@vorlan.test': ['delistings'] });
  const { quote } = await trade(client, 'Buy', '100');
  // Ten parts less TRX.
  expect(quote.receives).toHaveLength(9);
  // Moves the bundle away from its weights, so that the rebalancing has something to trade while
  // TRX stays untouched.
  await sandbox.control('movePrice', { asset: 'BTC', to: '136480' });
  await sandbox.control('rebalanceBundles');
  expect(await tronOf()).toBe(held);

  const { result } = await client.call('POST /instant/bundles/TOP10/limits', {
    body: { operation: { op: 'Sell' }, asset: { asset: 'USD', asset_class: 'currency' } },
  });
  // A sale counts only the parts that can be sold. Selling the maximum therefore goes through and
  // leaves TRX alone behind, with its balance unchanged.
  expect((await trade(client, 'Sell', result.spendLimits.maximum)).end).toBe('OrderComplete');
  expect((await readHeld(client)).holdings).toMatchObject([{ asset: 'TRX', balance: held }]);
});

test('each month, a bundle is brought back to its weights at no cost', async () => {
  const client = await sandbox.connectAs();
  await trade(client, 'Buy', '1000');
  await sandbox.control('movePrice', { asset: 'BTC', to: '136480' });
  const shareOf = async (code: string) => {
    const { total_value, holdings } = await readHeld(client);
    const part = holdings.find(({ asset }) => asset === code);
    return { total: Number(total_value), share: Number(part?.value) / Number(total_value) };
  };
  const before = await shareOf('BTC');
  // BTC has a weight of a quarter. At about twice its price it makes up 50 of 125, which is 0.4.
  expect(before.share).toBeCloseTo(0.4, 1);
  await sandbox.control('rebalanceBundles');
  const after = await shareOf('BTC');
  expect(after.share).toBeCloseTo(0.25, 2);
  // A precision of 0 accepts less than half a dollar, so a fee on the coins traded would show.
  expect(after.total).toBeCloseTo(before.total, 0);
  // The weights are already right, so this second run must not add another entry to the history.
  await sandbox.control('rebalanceBundles');
  const { result } = await client.call('GET /portfolio/transactions?types[]=bundle_trade');
  expect(JSON.stringify(result).match(/"rebalance"/g)).toHaveLength(1);
});

test('a bundle of stocks is bought with dollars, while their market is open', async () => {
  const client = await sandbox.connectAs();
  // A function, because the same order is quoted again after the market has closed.
  const quote = () => client.call('POST /instant/bundles/MAKERS/quote', order('Buy', '200'));
  const { result } = await quote();
  await execute(client, result.quote_id);
  expect(await waitForEnd(client, result.quote_id)).toBe('OrderComplete');
  const sale = order('Sell', '50');
  const sold = (await client.call('POST /instant/bundles/MAKERS/quote', sale)).result;
  await execute(client, sold.quote_id);
  expect(await waitForEnd(client, sold.quote_id)).toBe('OrderComplete');
  // Closed only after both trades have ended, since one closed market holds up the whole order.
  await sandbox.control('stockMarket', { state: 'closed' });
  expect((await quote()).errors[0].type).toBe('Order type not allowed after market hours');
});

test('a member buys a bundle without our fee, and an estimate tells the saving apart', async () => {
  const client = await sandbox.connectAs();
  await sandbox.situations({ 'demo@vorlan.test': ['member'] });
  const quote = async (kind: string) =>
    (await client.call(`POST /instant/bundles/TOP10/${kind}`, order('Buy', '100'))).result;
  const feeOf = ({ receives }: { receives: BundleQuoteLeg[] }) =>
    Number(add(receives.map(({ in_display }) => in_display.fee)));
  const [estimate, firm] = [await quote('prospective'), await quote('quote')];
  // The estimate shows the fee as anybody would pay it, and the firm quote shows none. A fee above
  // 0.9 and a discount near 1 both point to about 1 % of the 100 dollars.
  expect([feeOf(estimate) > 0.9, feeOf(firm)]).toEqual([true, 0]);
  expect(Number(firm.fee_discount.amount)).toBeCloseTo(1, 1);
});
