/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

const PIX = { asset: 'BRL', method: 'PayAmigo (PIX)' };
const CPF = { cpf: '111.444.777-35' };

/**
 * The balance is read in USD although the method works in BRL, because reais are converted on
 * their way in and out. `quote` defaults to PIX and returns the whole rate, so a test can use both
 * its id and its prices.
 */
async function connect(customer = 'brazilian') {
  const { call } = await sandbox.connectAs(customer);
  const balance = async () =>
    Number(
      (await call('GET /withdrawals/limits', { query: { asset: 'USD' } })).result.limit.balance,
    );
  const quote = async (direction: string, { asset, method } = PIX) =>
    (await call('POST /direct-funding/session', { body: { asset, method, direction } })).result
      .payload.fx_rate;
  return { call, balance, quote };
}

test('a deposit is credited in dollars at the quoted rate, once it is paid', async () => {
  const { call, balance, quote } = await connect();
  const rate = await quote('Deposit');
  const payload = { ...CPF, fx_quote_id: rate.fx_quote_id };
  const ask = (fields?: object) =>
    call('POST /direct-funding/deposit/details', {
      body: { ...PIX, amount: '500', payload, request_id: 'one', ...fields },
    });

  const before = await balance();
  const { result } = await ask();
  // 500 reais are 50,000 centavos, so dividing by the bid gives cents, rounded down. At a bid of
  // 5.3 that is 9433.96, hence 94.33 dollars.
  const credited = Math.floor(50_000 / rate.fx_bid) / 100;
  expect(result.credited).toEqual({ asset: 'USD', amount: `${credited}` });
  expect(result.pix_code).toMatch(/^000201.*5406500\.00.*6304[0-9A-F]{4}$/);
  // The id `one` is already known, so the first answer comes back and the new amount of 900 is
  // ignored.
  expect((await ask({ amount: '900' })).result).toEqual(result);
  // A new id is checked afresh, and this payload replaces the one that carried `fx_quote_id`.
  expect((await ask({ request_id: 'two', payload: { ...CPF } })).errors).toMatchObject([
    { type: 'Rate expired' },
  ]);

  await sandbox.control('payLatamDeposit', { email: 'brazilian@vorlan.test' });
  // Paying only books an entry in progress. It settles 3000 ms later, so the balance must be read
  // after this step.
  await sandbox.advanceClock(3000);
  expect((await balance()) - before).toBeCloseTo(credited, 2);
  expect((await call('GET /deposits/status', { query: { asset: 'BRL' } })).result).toMatchObject([
    { status: 'Success', amount: '500', asset: 'BRL', credited: { asset: 'USD' } },
  ]);
});

test('details that have expired can’t be paid any more', async () => {
  const { call, quote } = await connect();
  const payload = { ...CPF, fx_quote_id: (await quote('Deposit')).fx_quote_id };
  const body = { ...PIX, amount: '500', payload, request_id: 'one' };
  await call('POST /direct-funding/deposit/details', { body });
  // PIX details last ten minutes and must expire later than now to be payable, so exactly ten
  // minutes is already too late.
  await sandbox.advanceClock(10 * 60_000);
  const email = 'brazilian@vorlan.test';
  await expect(sandbox.control('payLatamDeposit', { email })).rejects.toThrow();
});

interface Change {
  amount?: string;
  meta?: object;
  waitsMs?: number;
  isLocked?: boolean;
}

// Each row changes one thing about a withdrawal that would otherwise pass; `undefined` in the
// second place means that no error is expected.
test.each<[Change, string | undefined]>([
  [{}, undefined],
  [{ amount: '49' }, 'Amount too small'],
  [{ amount: '40000' }, 'Insufficient funds'],
  [{ meta: { pix_key: 'nobody' } }, 'Invalid arguments'],
  [{ waitsMs: 120_001 }, 'Rate expired'],
  [{ isLocked: true }, 'Settings locked'],
])(
  'a withdrawal of 500 reais with %j is refused with %s',
  async ({ amount = '500', meta, waitsMs = 0, isLocked }, type) => {
    if (isLocked) await sandbox.situations({ 'brazilian@vorlan.test': ['settingsLocked'] });
    const { call, balance, quote } = await connect();
    const rate = await quote('Withdraw');
    // The quote is taken first, so that this wait ages it.
    await sandbox.advanceClock(waitsMs);
    const before = await balance();
    const details = { ...CPF, pix_key: '+5541987654321', fx_quote_id: rate.fx_quote_id };
    const answer = await call('POST /withdrawals', {
      body: { ...PIX, amount, meta: { ...details, ...meta } },
    });
    expect(answer.errors?.[0]?.type).toBe(type);
    // A refusal must leave the balance alone. Otherwise the dollars are rounded up, the opposite
    // of a deposit: at an ask of 5.3, 500 reais cost 94.34.
    const spent = type ? 0 : Math.ceil(50_000 / rate.fx_ask) / 100;
    expect(before - (await balance())).toBeCloseTo(spent, 2);
  },
);
