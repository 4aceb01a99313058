/** @jest-environment node */
import { Decimal } from 'decimal.js';
import { World } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { serveSandbox } from '../../testing/serveSandbox';
import { requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import { inboxOf } from './inbox';

/**
 * Serves the last test, which goes through the API; the others call the inbox directly on a world
 * of their own.
 */
const sandbox = serveSandbox();

test('an order is told of once, when it has ended', () => {
  const world = new World();
  const customer = customersState(world).find(({ username }) => username === 'empty');
  if (!customer) throw new Error('No such customer');
  const legs = {
    spend: { asset: requireAsset('USD'), amount: new Decimal(1250) },
    receive: { asset: requireAsset('BTC'), amount: new Decimal('0.0125') },
  };
  const order = addEntry(world, customer, { ...legs, type: 'simple_order', status: 'in_progress' });
  // This look matters beyond its result: it records the order as seen but not ended, so that the
  // next look finds the change.
  expect(inboxOf(world, customer)).toEqual([]);

  // The entry is changed in place, and the inbox picks up the new status when it next walks the
  // ledger.
  order.status = 'successful';
  // Looking here stores the order's message before the other entries exist. The look at the end
  // must not add it a second time.
  inboxOf(world, customer);
  addEntry(world, customer, { ...legs, type: 'recurring_simple_order_failed', status: 'failed' });
  const core = { bundle: { id: 'TOP10', name: 'Top 10' }, trade_type: 'recurring_buy' } as const;
  const { spend } = legs;
  // There is no receive leg, which a bundle purchase can do without; the bundle's name stands in
  // for it in the text.
  addEntry(world, customer, { type: 'bundle_trade', status: 'successful', spend, core });
  // Newest first, so the order that was told of first comes last.
  expect(inboxOf(world, customer)).toMatchObject([
    { scope: 'recurring-orders', body: 'You bought Top 10 for 1,250.00 USD.' },
    { scope: 'recurring-orders', title: 'Your recurring order didn’t go through' },
    { scope: 'order-filled', body: 'You bought 0.0125 BTC for 1,250.00 USD.', isRead: false },
  ]);
});

// Neither amount shows decimals, for different reasons: the yen has none, and USDC isn't fiat, so
// its trailing zeros are dropped.
test.each([
  ['JPY', 'You bought 0.0125 BTC for 1,250 JPY.'],
  ['USDC', 'You bought 0.0125 BTC for 1,250 USDC.'],
])('an order paid in %s is told as the history has it', (money, body) => {
  const world = new World();
  const customer = customersState(world).find(({ username }) => username === 'empty');
  if (!customer) throw new Error('No such customer');
  addEntry(world, customer, {
    type: 'simple_order',
    status: 'successful',
    spend: { asset: requireAsset(money), amount: new Decimal(1250) },
    receive: { asset: requireAsset('BTC'), amount: new Decimal('0.0125') },
  });
  expect(inboxOf(world, customer)).toMatchObject([{ body }]);
});

test('what arrives while a thread is being read stays unread', async () => {
  const email = 'empty@vorlan.test';
  const client = await sandbox.connectAs('empty');
  const read = async () => (await client.call('GET /notifications')).result;
  await sandbox.control('notify', { email, title: 'Shown' });
  // The id of the newest message on screen marks how far the customer has read.
  const up_to = (await read()).items[0].latest.id;
  await sandbox.control('notify', { email, title: 'Later' });
  // "Later" is already stored by now but is newer than the given id, so the request must leave it
  // alone.
  await client.call('POST /notifications/global/read', { body: { up_to } });
  expect(await read()).toMatchObject({ unread_count: 1, items: [{ latest: { is_read: false } }] });
});
