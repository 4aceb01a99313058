/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

/**
 * A deposit that is accepted as it stands; tests override single fields.
 */
const ORDER = {
  asset: 'USD',
  amount: '100',
  item_id: 'item-demo',
  account_id: 'bank-demo',
  request_id: 'one',
};

/**
 * Signs a customer in. The helper made lists what was booked under request id "one", the default
 * of deposit.
 */
async function connect() {
  const { call } = await sandbox.connectAs();
  return {
    call,
    deposit: (fields?: object) => call('POST /deposits/plaid', { body: { ...ORDER, ...fields } }),
    made: async () => (await call('GET /deposits/status', { query: { request_id: 'one' } })).result,
  };
}

test('one id draws from the bank once, and the money is held for a while', async () => {
  const { call, deposit, made } = await connect();
  // Sent together, so that the second may not rely on the first having been answered.
  await Promise.all([deposit(), deposit()]);
  expect(await made()).toMatchObject([{ status: 'Success', amount: '100' }]);
  const balances = await call('POST /deposits/plaid/balances', {
    body: { asset: 'USD', item_ids: ['item-demo'] },
  });
  // The bank opens with 8250, and one draw of 100 leaves 8150.00. A second draw would show here as
  // 8050.00.
  expect(balances.result.balances).toMatchObject([{ available_amount: '8150.00' }]);
  expect((await call('GET /withdrawals/holds')).result).toMatchObject([{ amount_usd: '100.00' }]);
});

test('a deposit can be converted as it arrives', async () => {
  const { deposit } = await connect();
  expect((await deposit({ auto_convert_to: 'USDG' })).result).toMatchObject({
    asset: 'USD',
    amount: '100',
    credited: { asset: 'USDG', amount: '100' },
  });
  // Needs its own request id: under "one" the earlier deposit would be returned before the
  // currency is looked at.
  const { errors } = await deposit({ auto_convert_to: 'BTC', request_id: 'two' });
  expect(errors).toMatchObject([{ field: 'auto_convert_to' }]);
});

// Fields other than the flags go into the order. 9000 is more than the bank's 8250; 30000 is too,
// but the limit is checked before the balance.
test.each([
  { type: 'Amount too small', amount: '0.5' },
  { type: 'Deposit limit exceeded', amount: '30000' },
  { type: 'Insufficient bank funds', amount: '9000' },
  { type: 'Unknown bank account', item_id: 'item-credit', account_id: 'bank-credit' },
  { type: 'Bank login required', item_id: 'item-demo-lapsed', account_id: 'bank-demo-lapsed' },
  { type: 'Name mismatch', isForeign: true },
  { type: 'Two-factor required', hasFundingCode: true },
])('refuses with $type', async ({ type, isForeign, hasFundingCode, ...fields }) => {
  const email = 'demo@vorlan.test';
  // The order carries no code, so having the factor is enough to be refused.
  if (hasFundingCode) await sandbox.control('addSecondFactor', { email, slot: 'funds' });
  if (isForeign) await sandbox.situations({ [email]: ['foreignBankAccount'] });
  const { deposit, made } = await connect();
  expect((await deposit(fields)).errors).toMatchObject([{ type }]);
  // A refusal must leave no deposit behind.
  expect(await made()).toEqual([]);
});

test.each(['exchange', 'payments'])(
  'a token that Link never gave is of no use for %s',
  async (path) => {
    // No link token was asked for, so the made-up one proves no purpose.
    const { call } = await connect();
    const { errors } = await call(`POST /deposits/plaid/${path}`, {
      body: { asset: 'USD', public_token: 'made-up' },
    });
    expect(errors).toMatchObject([{ field: 'public_token' }]);
  },
);
