/** @jest-environment node */
import { randomUUID } from 'node:crypto';
import { type Client, serveSandbox } from '../../../testing/serveSandbox';
import { balanceChanges, createOrder, execute, openQuote } from '../../../testing/trades';

const DAY_MS = 86_400_000;

const sandbox = serveSandbox();

const buy = (amount: string, asset = 'BTC') => ({
  type: 'buy',
  ...createOrder('EUR', asset, amount),
});
/**
 * Starts a minute ahead, in seconds, as a start in milliseconds would be refused. By a clock that
 * agrees with the test's, each day's advance then holds one run.
 */
const daily = () => ({
  type: 'time',
  interval: 'day',
  start_time: Math.floor(Date.now() / 1000) + 60,
});

/**
 * The order is spread last, so a test can put its own `request_id` in place of the random one.
 */
const create = (client: Client, order: object) =>
  client.call('POST /scheduled-actions', { body: { request_id: randomUUID(), ...order } });

const read = async (client: Client, path: string, query = {}) =>
  (await client.call(`GET /scheduled-actions${path}`, { query })).result;

test('a recurring order runs on each of its days, and pauses after three without money', async () => {
  const client = await sandbox.connectAs('totp');
  const { result: action } = await create(client, { action: buy('1500'), trigger: daily() });
  // Two buys of 1500 go through and the next three find too little money, so the order pauses on
  // the fifth day. The rest of the nine days shows that it stays paused.
  expect(await balanceChanges(client, () => sandbox.advanceClock(9 * DAY_MS))).toMatchObject({
    EUR: '-3000',
  });
  expect(await read(client, `/${action.id}`, { include_statistics: true })).toMatchObject({
    status: 'paused',
    error: 'pausedFromMissedPayment',
    statistics: { executions: 2, total_spent: { amount: '3000' } },
  });
  // Newest first, the five runs are three failures and then two buys, so a page of three ends
  // exactly where the successful ones begin.
  const { occurrences } = await read(client, `/${action.id}/history`, { limit: 3 });
  const rest = await read(client, `/${action.id}/history`, { after: occurrences[2].id });
  expect(rest.occurrences).toMatchObject([{ status: 'successful' }, { status: 'successful' }]);

  const save = (amount: string) => {
    // The amount serves as request id, so the two saves below count as different requests; a
    // repeated id would return the action without saving.
    const body = { request_id: amount, action: buy(amount), trigger: action.trigger };
    return client.call(`PUT /scheduled-actions/${action.id}`, { body });
  };
  // Saving sets the misses back to 0. The day just past is made up for and the next one comes due,
  // which makes two misses at most, one short of a pause.
  await save('1500');
  await sandbox.advanceClock(DAY_MS);
  expect(await read(client, `/${action.id}`)).toMatchObject({ status: 'active' });
  // The failed run of the last day isn't tried again, since the next date is counted from it. One
  // buy of 100 is left for the day ahead.
  await save('100');
  expect(await balanceChanges(client, () => sandbox.advanceClock(DAY_MS))).toMatchObject({
    EUR: '-100',
  });
  // The clock still stops at the date set earlier, but a cancelled order is not due.
  await client.call(`DELETE /scheduled-actions/${action.id}`);
  expect(await balanceChanges(client, () => sandbox.advanceClock(DAY_MS))).toEqual({});
});

test.each([
  ['tradingLocked', 'accountRestricted'],
  ['delistings', 'assetNotTradable'],
] as const)(
  'an order that meets "%s" on its day stops, and says "%s"',
  async (situation, error) => {
    const client = await sandbox.connectAs('totp');
    const { result: action } = await create(client, { action: buy('50', 'TRX'), trigger: daily() });
    // Set after the order is saved, so that the run meets the situation and not the checks made on
    // saving.
    await sandbox.situations({ 'totp@vorlan.test': [situation] });
    // One such failure pauses the order at once; only a lack of money is given three tries.
    expect(await balanceChanges(client, () => sandbox.advanceClock(DAY_MS))).toEqual({});
    expect(await read(client, `/${action.id}`)).toMatchObject({ status: 'paused', error });
  },
);

test('a bundle is bought on each of its days, part by part', async () => {
  const client = await sandbox.connectAs();
  const action = {
    type: 'buy',
    ...createOrder('USD', '', '100'),
    receive_asset: { asset: 'DEFI', class: 'bundle' },
  };
  const { result } = await create(client, { action, trigger: daily() });
  const changes = await balanceChanges(client, () => sandbox.advanceClock(2 * DAY_MS));
  // Two days give two runs of 100, each charged as one sum although it is split over the parts.
  expect(changes.USD).toBe('-200');
  const { holdings } = (await client.call('GET /userBundles/DEFI?quote_asset=USD')).result;
  // The holdings started empty, so what the bundle holds must equal what the balances gained, part
  // by part.
  expect(holdings.map(({ balance }: { balance: string }) => balance)).toEqual([
    changes.UNI,
    changes.AAVE,
    changes.LINK,
  ]);
  expect(await read(client, `/${result.id}`, { include_statistics: true })).toMatchObject({
    action: { type: 'bundle_top_up', receive_asset: { asset: 'DEFI', class: 'bundle' } },
    statistics: { executions: 2, total_received: { asset: 'DEFI' } },
  });
  // A bundle takes no trigger but time. The target itself is well formed, so the refusal comes
  // from that rule.
  const target = { type: 'price', condition: 'gte', target_price: '1', quote_asset: 'USD' };
  expect((await create(client, { action, trigger: target })).errors[0].field).toBe('trigger');
});

test('of take-profit and stop-loss, the first to be reached ends the other', async () => {
  const client = await sandbox.connectAs('totp');
  const { result: quote } = await openQuote(client, createOrder('EUR', 'BTC', '100'));
  // The buy has to be complete, as `readParent` refuses any other quote; the second on the clock
  // gives it time to get there.
  await execute(client, quote.quote_id);
  await sandbox.advanceClock(1000);
  for (const [condition, target_price] of [
    ['gte', '90000'],
    ['lte', '40000'],
  ]) {
    await create(client, {
      action: { type: 'sell', ...createOrder('BTC', 'EUR', quote.receive.amount) },
      trigger: { type: 'price', condition, target_price, quote_asset: 'EUR' },
      parent: { type: 'ptl_quote', quote_id: quote.quote_id },
    });
  }
  const move = (to: string) =>
    balanceChanges(client, () => sandbox.control('movePrice', { asset: 'BTC', to }));
  // 50000 lies between the targets of 40000 and 90000, so neither order is due and both stay
  // listed.
  expect(await move('50000')).toEqual({});
  expect((await read(client, '')).actions).toMatchObject(
    Array(2).fill({ parent_details: { spend: quote.spend } }),
  );
  // 30000 is below 40000, so the stop-loss sells all that was bought.
  expect(await move('30000')).toMatchObject({ BTC: `-${quote.receive.amount}` });
  // 200000 would meet the take-profit of 90000, had the first sale not cancelled it.
  expect(await move('200000')).toEqual({});
});

test('a tokenized stock is bought when its market opens', async () => {
  const client = await sandbox.connectAs('totp');
  // Closed before the order is saved; with an open market it would be due straight away.
  await sandbox.control('stockMarket', { state: 'holiday' });
  await create(client, { action: buy('50', 'QTRAx'), trigger: { type: 'market_open' } });
  // A minute on the market is still closed and nothing is bought; within the day after, it opens
  // and the order runs once.
  expect(await balanceChanges(client, () => sandbox.advanceClock(60_000))).toEqual({});
  expect(await balanceChanges(client, () => sandbox.advanceClock(DAY_MS))).toMatchObject({
    EUR: '-50',
  });
});

test('a request counts once, not at all once given up on, and not beyond the limit', async () => {
  const client = await sandbox.connectAs('totp');
  const send = (request_id: string) =>
    create(client, { action: buy('20'), trigger: daily(), request_id });
  // The second call returns the action made by the first, so both together take one place of the
  // ten.
  expect((await send('a')).result.id).toBe((await send('a')).result.id);
  // Asking for a request that never came marks it as given up, which is why the save after it is
  // refused. The undefined action is dropped from the JSON, hence the empty object.
  expect(await read(client, '/requests/late')).toEqual({});
  expect((await send('late')).errors[0].type).toBe('Request withdrawn');
  // Nine more ids make ten active orders with 'a'. The withdrawn one took no place, so 'k' is the
  // eleventh and the first over the limit.
  for (const id of 'bcdefghij') await send(id);
  expect((await send('k')).errors[0].type).toBe('Too many scheduled actions');
  expect((await read(client, '/limits')).used_actions).toBe(10);
});
