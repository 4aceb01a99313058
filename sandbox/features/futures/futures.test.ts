/** @jest-environment node */
import type { FuturesOrderGroupBody } from '@frontend/futures-handlers';
import { Decimal } from 'decimal.js';
import { World } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balancesOf } from '../../testing/trades';
import { openFutures, createFuturesOrder as order } from '../../testing/venues';
import { openWithLimits, sendOrder } from './orders';
import { readBalances } from './positions';
import { futuresValuesOf } from './worth';

const sandbox = serveSandbox();

async function openSession() {
  const client = await sandbox.connectAs('demo');
  return { client, ask: await openFutures(client) };
}

const dollarsOf = async (client: Client) => Number((await balancesOf(client)).USD);
const moveBitcoin = (to: string) => sandbox.control('movePrice', { asset: 'BTC', to });

// The default order stakes 100 dollars at ten times leverage, so it is worth 1000 and the fee of
// 0.05 per cent is 0.5. The fee comes out of the stake, not on top of it: the dollars fall by 100,
// and 99.5 is left as margin.
test('a position takes its margin from the dollars, and gives all of it back with the profit', async () => {
  // The position and the account are read one after the other.
  await sandbox.control('slowPrices', { stepMs: 86_400_000 });
  const { client, ask } = await openSession();
  const before = await dollarsOf(client);
  const { sendStatus } = await ask('POST send-consumer-order-group', order());
  expect(sendStatus).toMatchObject({ status: 'filled', fee: 0.5 });
  expect(await dollarsOf(client)).toBeCloseTo(before - 100, 8);

  await moveBitcoin('70000');
  const [position] = (await ask('GET openpositions')).openPositions;
  expect(position).toMatchObject({ instrument: 'PF_XBTUSD', type: 'buy', margin: 99.5 });
  const { flexAccount } = await ask('GET balances');
  // The position holds all of the account's cash, so the account is worth its margin plus what is
  // still unsettled.
  expect(flexAccount.portfolioValue).toBeCloseTo(
    99.5 + position.pnl + position.unrealizedFunding,
    8,
  );

  const sale = { symbol: 'PF_XBTUSD', side: 'sell', orderType: 'market', reduceOnly: true };
  const { sendStatus: sold } = await ask('POST send-order', sale);
  const { released } = sold;
  // Funding goes into `released` too but isn't in this sum, so the comparison has one decimal
  // place and lets a few cents pass.
  expect(released).toBeCloseTo(99.5 + sold.pnl - sold.fee, 1);
  expect(await ask('GET open-orders')).toEqual({ openTriggers: [] });
  // About 99 per cent goes out by hand, rounded down so that the amount stays within what is idle.
  // The hundredth that remains is far below 50, which is why the second transfer is refused.
  const out = new Decimal(released).mul(0.99).toFixed(2, Decimal.ROUND_DOWN);
  await ask('POST cross-exchange-transfer/out', { amount: out, currency: 'USD' });
  expect(await ask('POST cross-exchange-transfer/out', { amount: '50', currency: 'USD' })).toEqual({
    error: 'Insufficient funds',
  });
  // The rest follows by itself.
  await sandbox.advanceClock(61_000);
  expect(await dollarsOf(client)).toBeCloseTo(before - 100 + released, 8);
  expect((await ask('GET balances')).flexAccount.portfolioValue).toBe(0);
});

// At ten times leverage the liquidation price is about 6 per cent under the entry: of 99.5 margin
// 40 has to stay, and the other 59.5 is lost on 1000 dollars after such a fall. A price of 64800
// passes just the stop, while 62000 passes the stop and the liquidation price in one move, and the
// liquidation is what gets reported.
test.each([
  ['take-profit', '76000', 65_000],
  ['stop-loss', '64800', 65_000],
  ['liquidated', '62000', 65_000],
])(
  'a position whose end is “%s” closes by itself, and the money is back at once',
  async (reason, price, stopPrice) => {
    const { client, ask } = await openSession();
    const before = await dollarsOf(client);
    await ask('POST send-consumer-order-group', order({}, { stopPrice }));
    await moveBitcoin(price);
    await sandbox.advanceClock(1000);
    expect((await ask('GET openpositions')).openPositions).toEqual([]);
    const change = (await dollarsOf(client)) - before;
    expect(Math.sign(change)).toBe(price === '76000' ? 1 : -1);
    expect(change).toBeGreaterThan(-100);
    const { result } = await client.call('GET /notifications');
    // `[^"]*` can't cross a quotation mark, so the reason has to be in the same text as “Your BTC
    // position”.
    expect(JSON.stringify(result)).toMatch(new RegExp(`Your BTC position [^"]*${reason}`));
  },
);

test('what the venue refuses takes no money, and the same order is never carried out twice', async () => {
  const { client, ask } = await openSession();
  const before = await dollarsOf(client);
  const send = (body: object) => ask('POST send-consumer-order-group', body);
  // Each body breaks one rule. 90000 at twice leverage is worth 180000, which the position cap and
  // the book both allow, so the refusal comes from the missing dollars; 100 is above the highest
  // leverage of 50.
  const refusals: [object, string][] = [
    [order({ margin: '4.99' }), 'Order:Below minimum'],
    [order({ margin: '90000', leverage: 2 }), 'Insufficient funds'],
    [order({ leverage: 100 }), 'Order:Invalid leverage'],
    [order({ symbol: 'PF_TRXUSD' }), 'Order:Unknown instrument'],
    [order({}, { stopPrice: 70_000 }), 'Order:Invalid stop price'],
    [{ ...order(), members: [] }, 'Order:Stop-loss required'],
  ];
  for (const [body, error] of refusals) expect(await send(body)).toEqual({ error });
  expect(await dollarsOf(client)).toBe(before);

  const first = order();
  await send(first);
  expect(await send(first)).toEqual({ error: 'Order:Duplicate client order id' });
  const { cliOrdId } = first.parentOrder;
  const { orders } = await ask('POST orders/status', { cliOrdIds: [cliOrdId, 'other'] });
  expect(orders).toMatchObject([{ status: 'filled', cliOrdId }, { status: 'unknown' }]);
  expect(await dollarsOf(client)).toBeCloseTo(before - 100, 8);
});

test('a position can grow, and can be closed in parts and during maintenance', async () => {
  const { client, ask } = await openSession();
  const before = await dollarsOf(client);
  await ask('POST send-consumer-order-group', order());
  // Eight hours let funding build up. The second order settles it and starts the count anew, hence
  // the zero below; 7.5 is 1500 dollars of position over 200 of stake.
  await sandbox.advanceClock(8 * 60 * 60 * 1000);
  await ask('POST send-consumer-order-group', order({ leverage: 5 }));
  const [grown] = (await ask('GET openpositions')).openPositions;
  expect(grown).toMatchObject({ maxFixedLeverage: 7.5, unrealizedFunding: 0 });
  expect(await ask('POST send-consumer-order-group', order({ side: 'sell' }))).toEqual({
    error: 'Order:Opposite position',
  });

  // Maintenance stops new positions, but `sendOrder` asks for less than `openWithLimits` does, so
  // closing goes on.
  await sandbox.situations({ 'demo@vorlan.test': ['futuresMaintenance'] });
  const sale = { symbol: 'PF_XBTUSD', side: 'sell', orderType: 'market', reduceOnly: true };
  const half = await ask('POST send-order', { ...sale, size: grown.size / 2 });
  const [rest] = (await ask('GET openpositions')).openPositions;
  expect(rest.margin).toBeCloseTo(grown.margin / 2, 1);
  const whole = await ask('POST send-order', sale);
  const released = Decimal.sum(half.sendStatus.released, whole.sendStatus.released).toNumber();
  expect((await ask('GET balances')).flexAccount.availableMargin).toBeCloseTo(released, 8);
  await sandbox.advanceClock(61_000);
  expect(await dollarsOf(client)).toBeCloseTo(before - 200 + released, 8);
});

test('more stake at less leverage makes all of a position safer', async () => {
  const { ask } = await openSession();
  const read = async () => (await ask('GET openpositions')).openPositions[0];
  await ask('POST send-consumer-order-group', order({ leverage: 5 }));
  const before = await read();
  // 500 dollars on a stake of 100 become 520 on 120, so the leverage falls from 5 to about 4.33
  // and the liquidation price moves away from the market.
  await ask('POST send-consumer-order-group', order({ leverage: 1, margin: '20' }));
  await sandbox.advanceClock(1000);
  const after = await read();
  expect(after.margin).toBeGreaterThan(before.margin);
  expect(after.liquidationPrice).toBeLessThan(before.liquidationPrice);
});

test('what the account was worth earlier stays, however its position changes', () => {
  const started = Date.now();
  // Fixed, so that what reads `Date.now` gets one moment for the seeds and for both valuations.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(started);
  const world = new World();
  const customer = customersState(world).find(({ username }) => username === 'trader');
  if (!customer) throw new Error('No such customer');
  const trader = { world, customer };
  const look = started - 1000;
  const before = futuresValuesOf(trader, look);
  expect(before.cash.toFixed()).toBe('299.25');
  const { parentOrder, members } = order({ leverage: 5 }, { stopPrice: 50_000 });
  // One member is kept, and it has to be the stop, since `openWithLimits` refuses an order without
  // one.
  openWithLimits(trader, { parentOrder, members: members.slice(0, 1) } as FuturesOrderGroupBody);
  // Closing a part leaves two records, one closed and one smaller; neither may alter the value of
  // a second earlier.
  sendOrder(trader, { symbol: 'PF_XBTUSD', side: 'sell', orderType: 'market', size: 0.001 });
  expect(futuresValuesOf(trader, look)).toEqual(before);

  const { portfolioValue } = readBalances(trader).flexAccount;
  const { cash, pnl } = futuresValuesOf(trader, world.now());
  expect(cash.plus(pnl).toNumber()).toBeCloseTo(portfolioValue, 8);
  clock.mockRestore();
});

test.each([
  ['futuresMaintenance', 'Service:Maintenance'],
  ['futuresOffline', 'Service:Offline'],
  ['futuresPostOnly', 'Order:Post only'],
  ['futuresCloseOnly', 'Account:Restricted'],
  ['mifidDerivatives', 'Account:Restricted'],
  ['thinFuturesBook', 'Order:Insufficient liquidity'],
  ['futuresSessionEnded', 'Session:Session expired'],
])('%s refuses an order', async (situation, error) => {
  const { ask } = await openSession();
  await sandbox.situations({ 'demo@vorlan.test': [situation as 'futuresMaintenance'] });
  // A thin book takes 40 levels of 60 dollars, about 2400 in all. With a stake of 500 the order is
  // worth 5000; the default 1000 would still be filled.
  expect(await ask('POST send-consumer-order-group', order({ margin: '500' }))).toEqual({ error });
});
