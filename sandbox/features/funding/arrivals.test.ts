/** @jest-environment node */
import { decode } from 'light-bolt11-decoder';
import { serveSandbox } from '../../testing/serveSandbox';
import { CONFIRMED_AFTER_MS } from './arrivals';

const sandbox = serveSandbox();
const email = 'empty@vorlan.test';
const LIGHTNING = { asset: 'BTC', method: 'Bitcoin Lightning' };

// As 0.5 is taken, the far smaller amount can only fail for being below the minimum.
test.each([
  ['0.5', 'Success', '0.5'],
  ['0.00001', 'Failure', '0'],
])('%s BTC is pending, then a %s', async (amount, status, balance) => {
  const { call } = await sandbox.connectAs('empty');
  const readBalance = async () =>
    (await call('GET /withdrawals/limits', { query: { asset: 'BTC' } })).result.limit.balance;
  // Coins need an address to go to; without this call the deposit would be refused.
  await call('POST /deposits/addresses', { body: { asset: 'BTC', method: 'Bitcoin' } });
  await sandbox.control('sendDeposit', { email, asset: 'BTC', amount });
  expect((await call('GET /deposits/status')).result).toMatchObject([{ status: 'Pending' }]);
  expect(await readBalance()).toBe('0');
  // Exactly the waiting time, so the entry must settle at the moment it is due.
  await sandbox.advanceClock(CONFIRMED_AFTER_MS);
  // A failed deposit still tells the amount that came, though the balance stays at zero.
  expect((await call('GET /deposits/status')).result).toMatchObject([{ status, amount }]);
  expect(await readBalance()).toBe(balance);
});

test('a Lightning request decodes to its amount, and is paid once', async () => {
  const { call } = await sandbox.connectAs('empty');
  const ask = (amount: string) =>
    call('POST /deposits/request', { body: { ...LIGHTNING, amount } });
  // The third amount has nine decimals, finer than a satoshi, which is the eighth. The last is no
  // number at all.
  for (const amount of ['0.6', '0.000001', '0.000010001', 'x']) {
    expect((await ask(amount)).errors).toMatchObject([{ field: 'amount' }]);
  }
  const { sections } = decode((await ask('0.00012345')).result.deposit_request);
  // The decoder counts in thousandths of a satoshi: 0.00012345 BTC is 12,345 satoshis, hence
  // 12345000.
  expect(sections).toContainEqual(expect.objectContaining({ name: 'amount', value: '12345000' }));
  expect(sections).toContainEqual(expect.objectContaining({ name: 'expiry', value: 3600 }));

  await sandbox.control('payLightningRequest', { email });
  // The first payment used the request up. The single entry expected below shows that this attempt
  // adds none.
  await expect(sandbox.control('payLightningRequest', { email })).rejects.toThrow();
  expect((await call('GET /deposits/status')).result).toMatchObject([
    { status: 'Success', amount: '0.00012345', method: LIGHTNING.method },
  ]);
});
