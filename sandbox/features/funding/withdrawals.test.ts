/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

/**
 * The address is the name of a saved one, not an address on the chain. The amount includes the
 * fee: less 0.00002, 0.01 arrives.
 */
const ORDER = { asset: 'BTC', method: 'Bitcoin', amount: '0.01002', address: 'Cold storage' };

/**
 * Fields given to withdraw replace those of the standard order, so each test names only what
 * differs.
 */
async function connect(customer?: string) {
  const { call } = await sandbox.connectAs(customer);
  return {
    withdraw: (fields?: object) => call('POST /withdrawals', { body: { ...ORDER, ...fields } }),
    statuses: async () =>
      (await call('GET /withdrawals/status', { query: { asset: 'BTC' } })).result,
    balance: async () =>
      (await call('GET /withdrawals/limits', { query: { asset: 'BTC' } })).result.limit.balance,
  };
}

test('one id withdraws once; the money leaves at once, and comes back if it fails', async () => {
  // Read when the withdrawal settles: it then ends as failed and the money is returned.
  await sandbox.situations({ 'demo@vorlan.test': ['failingWithdrawals'] });
  const { withdraw, statuses, balance } = await connect();
  const before = await balance();
  // Sent together, so the second must find the entry of the first by its request id; one status is
  // expected below.
  await Promise.all([withdraw({ request_id: 'one' }), withdraw({ request_id: 'one' })]);
  expect(await statuses()).toMatchObject([
    { status: 'Pending', amount: '0.01002', fee: '0.00002' },
  ]);
  // The balance falls by the whole 0.01002, with no fee on top. The comparison is approximate
  // because the subtraction is in floating point.
  expect(before - (await balance())).toBeCloseTo(0.01002, 8);
  // A withdrawal on a network settles after 20 seconds, so a minute is ample.
  await sandbox.advanceClock(60_000);
  expect(await statuses()).toMatchObject([{ status: 'Failure' }]);
  expect(await balance()).toBe(before);
});

test('a fee’s token is good for one request, even if that is refused', async () => {
  const { call } = await sandbox.connectAs();
  const query = { asset: 'BTC', method: 'Bitcoin', amount: '0.01', fee_token: true };
  const ask = async () => (await call('GET /withdrawals/fee', { query })).result.fee_token;
  const withdraw = async (fields: object) =>
    (await call('POST /withdrawals', { body: { ...ORDER, ...fields } })).errors[0]?.type;
  // All three are issued before the surge, so the third still stands for the old fee.
  const [first, second, third] = [await ask(), await ask(), await ask()];
  expect(await withdraw({ fee_token: first, amount: '1000' })).toBe('Insufficient funds');
  // The refusal above has already used up this token, because it is spent before the amount is
  // checked.
  expect(await withdraw({ fee_token: first })).toBe('Invalid fee token');
  expect(await withdraw({ fee_token: second })).toBeUndefined();
  await sandbox.control('surgeNetworkFee', { network: 'Bitcoin', times: '3' });
  expect(await withdraw({ fee_token: third })).toBe('Fee changed');
});

// What is left after the type, customer and situation goes into the request. For the smallest
// amount, 0.00011 less a fee of 0.00002 would leave 0.00009, and it is this net that is held
// against the minimum.
test.each([
  { type: 'Amount too small', amount: '0.00011' },
  { type: 'Invalid arguments', amount: '-1' },
  { type: 'Insufficient funds', amount: '1000' },
  { type: 'Invalid fee token', fee_token: 'unknown' },
  { type: 'Unknown withdrawal address', address: 'Hardware wallet' },
  { type: 'Verification required', customer: 'unverified' },
  { type: 'Account restricted', situation: 'scamVictim' as const },
  { type: 'Withdrawal limit exceeded', amount: '0.02', situation: 'lowFundingLimits' as const },
  { type: 'Address verification needed', amount: '0.02', situation: 'travelRule' as const },
])('refuses with $type', async ({ type, customer, situation, ...fields }) => {
  if (situation) await sandbox.situations({ 'demo@vorlan.test': [situation] });
  const { withdraw, statuses } = await connect(customer);
  expect((await withdraw(fields)).errors).toMatchObject([{ type }]);
  // A refused request must leave no entry behind.
  expect(await statuses()).toEqual([]);
});
