/** @jest-environment node */
import { Decimal } from 'decimal.js';
import { World } from '../../core/world';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { movePrice, requireAsset } from '../market/prices';
import { notificationsOf } from '../notifications/store';
import { alertsOf, fireReachedAlerts } from './alerts';

const sandbox = serveSandbox();

/**
 * The defaults are valid, so a test needs to name only the part it is about.
 */
const condition = (value: string, pair_name = 'BTC/USD', predicate = 'ge') => ({
  left: { pair_name },
  predicate,
  right: { value },
});
const create = (client: Client, ...parts: Parameters<typeof condition>) =>
  client.call('POST /markets/alerts', { body: { condition: condition(...parts) } });

// The first pass, at the starting prices, must find nothing. After the price moves, two passes in
// a row must still leave a single notification.
test('a crossed price tells its customer once, and leaves the other alerts waiting', () => {
  const world = new World();
  const email = 'demo@vorlan.test';
  fireReachedAlerts(world);
  expect(notificationsOf(world, email)).toEqual([]);

  // 39,000 lies below the alert's 40,000, and the message names the alert's value, not the price
  // reached.
  movePrice(world, requireAsset('BTC'), new Decimal(39_000));
  fireReachedAlerts(world);
  fireReachedAlerts(world);
  expect(notificationsOf(world, email)).toMatchObject([
    {
      scope: 'price-alerts',
      body: 'BTC fell to 40,000 USD.',
      data: { type: 'PriceAlert', base: 'BTC' },
    },
  ]);
  expect(alertsOf(world, email)).toHaveLength(2);
});

// Each row breaks one part and keeps the others valid: a zero value, a malformed number, an asset
// priced in itself, an unknown asset and an unknown predicate.
test.each([
  ['0', 'BTC/USD', 'ge'],
  ['1.2.3', 'BTC/USD', 'ge'],
  ['5', 'USD/USD', 'ge'],
  ['5', 'NOPE/USD', 'ge'],
  ['5', 'BTC/USD', 'gte'],
])('an alert at %s on %s with "%s" is refused', async (...parts) => {
  expect((await create(await sandbox.connectAs(), ...parts)).errors).toHaveLength(1);
});

test('nobody changes or deletes another customer’s alert', async () => {
  const [owner, other] = [await sandbox.connectAs(), await sandbox.connectAs('empty')];
  // The owner's list is compared before and after, so the test holds however the other customer's
  // calls are answered.
  const before = await owner.call('GET /markets/alerts');
  await other.call('PUT /markets/alerts', { body: { id: 'alert-1', condition: condition('9') } });
  await other.call('POST /markets/alerts/state', { body: { ids: ['alert-1'], state: 'archived' } });
  expect((await owner.call('GET /markets/alerts')).result).toEqual(before.result);
});
