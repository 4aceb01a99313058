/** @jest-environment node */
import { TOTP } from 'otpauth';
import { DEMO_AUTHENTICATOR_SECRET, DEMO_PASSWORD } from '../../seeds/customers';
import { type Client, serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

const EMAIL = 'totp@vorlan.test';
const MINUTE = 60_000;
/**
 * The fixed code may be sent again and again, as the token test does, which a time-based code does
 * not allow. The otp_id picks the factor that it is checked against.
 */
const BY_APP = { otp: '123456', otp_id: 'totp-app' };
const BY_MASTER_KEY = { otp: 'open-sesame', otp_id: 'master-key' };

/**
 * Makes a real code for a moment before or after now: minus two minutes gives one that has run
 * out, plus two minutes one that is not due yet.
 */
const codeAt = (offsetMs: number, secret = DEMO_AUTHENTICATOR_SECRET) =>
  new TOTP({ secret }).generate({ timestamp: Date.now() + offsetMs });

/**
 * Reduces an answer to the type of its first error, or 'done', so that a refusal can be compared
 * like a success and does not throw.
 */
async function outcome(client: Client, operation: string, body: object) {
  const { errors } = await client.call(operation, { body });
  return errors?.[0]?.type ?? 'done';
}

/**
 * Gives the token of a successful step-up. Another scope than the default serves to get a token
 * that the settings must refuse.
 */
const stepUp = async (client: Client, scope = 'two-factor'): Promise<string> =>
  (await client.call(`POST /account/step-up/${scope}`, { body: BY_APP })).result.token;

// The five failures are the repeated code, the expired one and the three in the loop. After them
// even the demo code is turned away, until six minutes have passed.
test('a time-based code works once and now, and five failures end all tries for a while', async () => {
  const client = await sandbox.connectAs('totp');
  const send = (otp: string) =>
    outcome(client, 'POST /account/step-up/two-factor', { ...BY_APP, otp });
  const code = codeAt(0);
  expect(await send(code)).toBe('done');
  expect(await send(code)).toBe('Used two-factor code');
  expect(await send(codeAt(-2 * MINUTE))).toBe('Expired two-factor code');
  // A code from the future gets the same answer as text that is no code at all, unlike the old one
  // above.
  for (const wrong of [codeAt(2 * MINUTE), 'abc', ''])
    expect(await send(wrong)).toBe('Invalid two-factor code');
  expect(await send('123456')).toBe('Too many requests');
  await sandbox.advanceClock(6 * MINUTE);
  expect(await send('123456')).toBe('done');
});

// Each row holds customer, scope, proof and outcome. The master key opens 'two-factor' but not
// 'withdrawal-address'. The password serves 'empty' but not 'totp', and even for 'empty' it does
// not open 'withdrawal-address'.
test.each([
  ['totp', 'two-factor', BY_MASTER_KEY, 'done'],
  ['totp', 'withdrawal-address', BY_MASTER_KEY, 'Invalid two-factor code'],
  ['totp', 'two-factor', { password: DEMO_PASSWORD }, 'Invalid two-factor code'],
  ['empty', 'two-factor', { password: DEMO_PASSWORD }, 'done'],
  ['empty', 'two-factor', {}, 'Login failed'],
  ['empty', 'withdrawal-address', { password: DEMO_PASSWORD }, 'Two-factor required'],
])('a step-up of %s for %s with %j: %s', async (customer, scope, proof, expected) => {
  const client = await sandbox.connectAs(customer);
  expect(await outcome(client, `POST /account/step-up/${scope}`, proof)).toBe(expected);
});

test('a token serves one change, of its scope, in its session, for ten minutes', async () => {
  const client = await sandbox.connectAs('totp');
  const remove = (id: string, step_up?: string) =>
    outcome(client, `DELETE /account/settings/mfa/${id}`, { step_up });
  const old = await stepUp(client);
  // Only the first token grows too old by this. The foreign one is made afterwards, so it can fail
  // for its session alone.
  await sandbox.advanceClock(11 * MINUTE);
  const foreign = await stepUp(await sandbox.connectAs('totp'));
  // In turn: no token, an expired one, one from another session and one of another scope. The
  // factor is one that a good token can remove, as shown below, so the token alone explains each
  // refusal.
  for (const token of [undefined, old, foreign, await stepUp(client, 'withdrawal-address')]) {
    expect(await remove('master-key', token)).toBe('Step-up required');
  }
  const token = await stepUp(client);
  // This refusal leaves the token unspent, so the next removal can use it. That success spends it,
  // and the last call then fails on the step-up before the rule about the last method is reached.
  expect(await remove('totp-app', token)).toBe('Last two-factor method');
  expect(await remove('master-key', token)).toBe('done');
  expect(await remove('totp-app', token)).toBe('Step-up required');
});

test('a new authenticator replaces the slot’s old one, but only once it is confirmed', async () => {
  // Puts an authenticator into the slot, so that there is an old one to replace.
  await sandbox.control('addSecondFactor', { email: EMAIL, slot: 'funds' });
  const client = await sandbox.connectAs('totp');
  const ids = async () =>
    (await client.call('GET /account/settings/mfa/funds')).result.options.map(
      ({ id }: { id: string }) => id,
    );
  const [old] = await ids();
  const step_up = await stepUp(client);
  const { result } = await client.call('POST /account/settings/mfa/funds', {
    body: { step_up, type: 'google_auth_totp' },
  });
  const confirm = (code: string) =>
    outcome(client, 'POST /account/settings/mfa/funds/confirm', { step_up, code });
  // This code comes from the demo secret and not from the one just handed out, so it must fail and
  // leave the old method in place.
  expect(await confirm(codeAt(0))).toBe('Invalid two-factor code');
  expect(await ids()).toEqual([old]);
  // The same token has now served the start, the failed confirmation and this one, as only success
  // spends it.
  expect(await confirm(codeAt(0, result.data))).toBe('done');
  // Exactly one id is left and it differs from the old one, so the new method has taken its place
  // and not joined it.
  expect(await ids()).toEqual([expect.not.stringMatching(old)]);
});

test('a new password takes the second factor, and ends the other sessions', async () => {
  // Two sessions of one account: the first makes the change, the second shows what becomes of the
  // others.
  const [client, other] = [await sandbox.connectAs('totp'), await sandbox.connectAs('totp')];
  const change = { password: DEMO_PASSWORD, new_password: 'a-new-password-1' };
  // The right old password alone is not enough for a customer with a main factor.
  expect(await outcome(client, 'POST /account/password', change)).toBe('Step-up required');
  const step_up = await stepUp(client);
  expect(await outcome(client, 'POST /account/password', { ...change, step_up })).toBe('done');
  // Reading the settings is the probe: 200 means that the session is still open, 401 that it has
  // ended.
  expect((await client.call('GET /account/settings')).status).toBe(200);
  expect((await other.call('GET /account/settings')).status).toBe(401);
});
