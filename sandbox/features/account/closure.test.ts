/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

const email = 'empty@vorlan.test';
const body = { reasons: ['fees'] };

async function signedIn() {
  const client = sandbox.connect();
  await client.signIn(email);
  return client;
}

test('money that is on its way, and then has arrived, keeps the account open', async () => {
  const client = await signedIn();
  const blockers = async () =>
    (await client.call('GET /account/closure/eligibility')).result.blockers;
  await sandbox.control('sendDeposit', { email, asset: 'USD', amount: '50' });
  expect(await blockers()).toEqual([{ type: 'pending', count: 1 }]);
  await sandbox.advanceClock(60_000);
  expect(await blockers()).toEqual([{ type: 'balance', count: 1 }]);
  const { errors } = await client.call('POST /account/closure', { body });
  expect(errors[0].type).toBe('Account not closable');
});

test('a closure takes a reason, ends every session and bars the sign-in', async () => {
  const [client, other] = [await signedIn(), await signedIn()];
  const refused = await client.call('POST /account/closure', { body: { reasons: [] } });
  expect(refused.errors[0].type).toBe('Invalid arguments');
  await client.call('POST /account/closure', { body });
  expect((await other.call('GET /account/settings')).result).toBeUndefined();
  expect((await other.signIn(email)).errors[0].type).toBe('Account closed');
});
