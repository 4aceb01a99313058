/** @jest-environment node */
import * as handlers from '@frontend/zweb-internal-handlers';
import { situationsState } from '../../core/situations';
import { World } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import { serveSandbox } from '../../testing/serveSandbox';
import { checkSettingsLock } from './settingsLock';

const sandbox = serveSandbox();

const EMAIL = 'demo@vorlan.test';

// Each file of operations adds its rows as it loads, and an index loads only the names that are used.
const { operationTable } = { ...handlers };

/** They change neither how customers prove who they are, nor where money comes from and goes to. */
const FREE = [
  /^\w+ \/(session|sessions|devices|recovery|oauth|organization)\b/,
  /^POST \/account(\/(activate.*|confirm|closure|declaration|settings\/tos|step-up\/.*))?$/,
  // Only before a customer is verified.
  /^PUT \/account\/profile$/,
  // Its link has its own rule.
  /^POST \/account\/password\/reset$/,
  /^\w+ \/(notifications|communications|preferences|history-exports|documents|kyc|v0\/kyc)\b/,
  /^\w+ \/(instant|trades|scheduled-actions|markets|bundles|userBundles|v1\/consumer-dex)\b/,
  /^\w+ \/(ascendo|borvik|earn|equities|ipos|qard|rewards|token-sales|trade-chat)\b/,
  // Money that moves by a way that is there. New details of a payout are told apart in its answer.
  /^\w+ \/(funding|moneygram|p2p|travel-rule|wallet-accounts)\b/,
  /^\w+ \/direct-funding\/(account\/initialize|deposit.*|session)$/,
  /^POST \/deposits\/(addresses|interac|methods\/activate|request)$/,
  /^POST \/deposits\/plaid(\/(balances|payment-consents|payments))?$/,
  /^POST \/withdrawals(\/addresses\/validate)?$/,
];

test('the lock holds each change that isn’t known to be free, and nothing without a lock', () => {
  const world = new World();
  const holder = { world, customer: requireCustomer(world, EMAIL) };
  const changes = [...operationTable.values()]
    .map(({ row }) => ({ row, name: `${row.method} ${row.route}` }))
    .filter(({ row }) => row.method !== 'GET');
  const findHeld = () =>
    changes.flatMap(({ row, name }) => {
      try {
        checkSettingsLock(row, holder, {});
        return [];
      } catch {
        return name;
      }
    });
  expect(findHeld()).toEqual([]);
  situationsState(world)[EMAIL] = ['settingsLocked'];
  const isFree = (name: string) => FREE.some((each) => each.test(name));
  expect(findHeld()).toEqual(changes.map(({ name }) => name).filter((name) => !isFree(name)));
});

test.each([
  ['POST /account/password', {}],
  ['POST /withdrawals/addresses', {}],
  ['POST /deposits/plaid/link-token', { asset: 'USD' }],
  ['POST /deposits/plaid/link-token', { asset: 'USD', item_id: 'item-demo' }, 'done'],
])('locked settings and %s with %j', async (operation, body, expected = 'Settings locked') => {
  const { call } = await sandbox.connectAs();
  await sandbox.situations({ [EMAIL]: ['settingsLocked'] });
  expect((await call(operation, { body })).errors?.[0]?.type ?? 'done').toBe(expected);
});
