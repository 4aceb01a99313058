/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';
import { addressOn, NETWORKS } from './catalogue/networks';

const sandbox = serveSandbox();

const namesOf = (methods: { name: string }[]) => methods.map(({ name }) => name);

// Networks that cannot make addresses are left out, since there is nothing to compare with their
// pattern.
test.each(Object.values(NETWORKS).filter(({ toAddress }) => toAddress))(
  '$name takes the addresses that it makes',
  (network) => {
    // The seeds are the texts 0 to 29, so a failure can be repeated exactly.
    const addresses = Array.from(
      { length: 30 },
      (_, seed) => addressOn(network, String(seed)) ?? '',
    );
    // Comparing the misfits with an empty list makes a failure print the offending addresses.
    expect(addresses.filter((address) => !network.pattern.test(address))).toEqual([]);
  },
);

test('methods follow the region, and both generations of the API list the same', async () => {
  // The default account lives in the United States and `totp` in Germany, which is what makes the
  // two lists differ.
  const [american, german] = await Promise.all([sandbox.connectAs(), sandbox.connectAs('totp')]);
  const query = { asset: 'EUR' };
  expect(namesOf((await american.call('GET /deposits/methods', { query })).result)).toEqual([
    'Alder Bank (SWIFT)',
  ]);
  const older = namesOf((await german.call('GET /deposits/methods', { query })).result);
  expect(older).toContain('Banking Circle (SEPA)');
  const newer = await german.call('GET /funding/v1/deposit/methods', { query });
  // Equality of the arrays covers the order as well as the names.
  expect(namesOf(newer.data.items)).toEqual(older);
  // Having no method for an asset is an error, not an empty list.
  const none = await american.call('GET /withdrawals/methods', { query: { asset: 'FIL' } });
  expect(none.errors).toMatchObject([{ type: 'No funding method' }]);
});

// Each step changes one bound and reads the limit again, while the balance stays at 40000
// throughout.
test('a withdrawal is bounded by the free balance, then by holds, then by the limits', async () => {
  const { call } = await sandbox.connectAs('credit');
  const read = async () =>
    (await call('GET /withdrawals/limits', { query: { asset: 'USD' } })).result.limit;
  expect(await read()).toEqual({ limit: '40000', balance: '40000' });
  await sandbox.situations({ 'credit@vorlan.test': ['withdrawalHolds'] });
  // The situation holds 2,500 and 60,000 dollars. Together that is 62,500, more than the account
  // is worth, so nothing may leave.
  expect(await read()).toEqual({ limit: '0', balance: '40000' });
  // The two holds end two and six days after the world's start, so seven days outlast both.
  await sandbox.advanceClock(7 * 86_400_000);
  expect(await read()).toEqual({ limit: '40000', balance: '40000' });
  await sandbox.situations({ 'credit@vorlan.test': ['lowFundingLimits'] });
  // With the holds gone, the funding limit of 1000 is the smallest of the bounds.
  expect(await read()).toEqual({ limit: '1000', balance: '40000' });
});

test('a deposit that is under way counts against the day’s limit', async () => {
  const { call } = await sandbox.connectAs('waiting');
  const { result } = await call('GET /deposits/limits', { query: { asset: 'USD' } });
  // The pending 250 is already taken off: 99750 and 250 make 100000.
  expect(result.daily).toBe('99750');
  expect((await call('GET /deposits/status')).result).toMatchObject([
    { status: 'Pending', amount: '250' },
  ]);
});

test('a fee is the same whether the total or the net amount is asked about', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['canadian'] });
  const { call } = await sandbox.connectAs();
  const ask = async (amount: string, amount_type: string) =>
    (
      await call('GET /withdrawals/fee', {
        query: { asset: 'CAD', method: 'Northgate (EFT)', amount, amount_type },
      })
    ).result;
  const expected = { fee: '3.5', net: '1000', total: '1003.5' };
  // Asking for 1000 net adds the fee of 3.5 and gives 1003.5; asking for 1003.5 in total takes it
  // off again and must lead back to 1000.
  expect([await ask('1000', 'net'), await ask('1003.5', 'total')]).toEqual([expected, expected]);
});

test('an account that has to be activated shows its details only afterwards', async () => {
  const { call } = await sandbox.connectAs('totp');
  const body = { asset: 'EUR', method: 'OpenPayd (SEPA)' };
  const read = async () =>
    (await call('GET /deposits/methods', { query: { asset: 'EUR' } })).result.find(
      ({ name }: { name: string }) => name === body.method,
    );
  await call('POST /deposits/methods/activate', { body });
  // While activation is pending the method is listed, but its information is empty.
  expect(await read()).toMatchObject({ activation_status: 'pending', information: [] });
  // Activation finishes by the sandbox's clock, so the test moves that instead of waiting.
  await sandbox.advanceClock(5000);
  expect(await read()).toMatchObject({
    needs_activation: false,
    information: [{ bank: 'OpenPayd' }],
  });
});

test('deposit addresses on a network with tags differ in the tag, up to a ceiling', async () => {
  const { call } = await sandbox.connectAs('empty');
  const body = { asset: 'XRP', method: 'XRP' };
  // Five is the ceiling, so this loop fills the list and the next request must fail.
  for (let count = 0; count < 5; count += 1) await call('POST /deposits/addresses', { body });
  expect((await call('POST /deposits/addresses', { body })).status).toBe(400);
  const { result } = await call('GET /deposits/addresses', { query: body });
  const countOf = (field: string) =>
    new Set(result.map((each: Record<string, string>) => each[field])).size;
  // The customer shares the network's single address, and the five entries are told apart by tag
  // alone.
  expect([countOf('address'), countOf('tag')]).toEqual([1, 5]);
});

// The second and third rows each change one thing in the first, the amount and then the account,
// so that either alone is shown to lift the duty.
test.each([
  ['totp', '1', true],
  ['totp', '0.001', false],
  ['demo', '1', false],
])('%s withdrawing %s BTC has to verify the wallet: %s', async (username, amount, isEligible) => {
  const { call } = await sandbox.connectAs(username);
  const query = { asset: 'BTC', network: 'Bitcoin', address: 'bc1qwallet', amount };
  expect((await call('GET /travel-rule/eligibility', { query })).result.is_eligible).toBe(
    isEligible,
  );
});
