/** @jest-environment node */
import type { Mail } from '../../core/outbox';
import { DEMO_PASSWORD } from '../../seeds/customers';
import { type Client, serveSandbox, solve } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

/**
 * The newest mail comes first, and the tests below rely on that order.
 */
const readOutbox = async ({ origin }: Client): Promise<Mail[]> =>
  (await fetch(`${origin}/sandbox/outbox`)).json();

/**
 * Opens a new session for each call, since a challenge serves only one attempt.
 */
async function callWithProof(client: Client, operation: string, body: object) {
  const { result } = await client.call('GET /session');
  return client.call(operation, { headers: { 'x-pow': solve(result.challenge2) }, body });
}

describe('signing in', () => {
  test('takes the password and the second factor', async () => {
    const client = sandbox.connect();
    // An address without an account gets the same refusal as a wrong password would.
    expect(await client.signIn('nobody@vorlan.test')).toMatchObject({
      status: 400,
      errors: [{ type: 'Invalid sign-in' }],
    });
    expect(await client.signIn('totp@vorlan.test')).toMatchObject({
      errors: [{ type: 'Two-factor required' }],
      result: { tfa_options: { main: { options: [{ id: 'totp-app' }] } } },
    });
    const signInWith = (otp: string) =>
      client.signIn('totp@vorlan.test', { tfa: { otp, otp_id: 'totp-app' } });
    expect((await signInWith('000000')).status).toBe(400);
    expect((await signInWith('123456')).status).toBe(200);
    expect((await client.call('GET /account/settings')).result.email).toBe('totp@vorlan.test');
    const masterKey = { otp: 'open-sesame', otp_id: 'master-key' };
    // The master key is refused under the id of the authenticator app: a code counts only for the
    // method that otp_id names. Under its own id, the same code passes in the next call.
    expect((await signInWith(masterKey.otp)).status).toBe(400);
    expect((await client.signIn('totp@vorlan.test', { tfa: masterKey })).status).toBe(200);
  });

  test('takes each proof of work once', async () => {
    const client = sandbox.connect();
    const { result } = await client.call('GET /session');
    // The empty body holds no credentials, so the first call gets past the proof of work and fails
    // at the sign-in itself. The second call is identical but stops earlier, which shows that even
    // a failed attempt has spent the challenge.
    const attempt = { headers: { 'x-pow': solve(result.challenge2) }, body: {} };
    expect((await client.call('POST /session', attempt)).errors[0].type).toBe('Invalid sign-in');
    expect((await client.call('POST /session', attempt)).errors[0].type).toBe(
      'Invalid proof of work',
    );
  });
});

test('only the latest e-mailed link approves a device, and only once', async () => {
  const client = sandbox.connect();
  const { errors } = await client.signIn('device@vorlan.test');
  const check = { body: { token: errors[0].msg } };
  const readStatus = async () =>
    (await client.call('POST /devices/approval/status', check)).result.status;
  // The refused sign-in has already mailed a first link. This asks for a second one, which
  // replaces it.
  await client.call('POST /devices/approval/email', check);
  const [latest, first] = await readOutbox(client);

  // The token with which the device asks for its status is not enough to approve it.
  expect((await client.call('POST /devices/approved', check)).status).toBe(400);
  // The replaced link answers 410 and leaves the device pending, while the latest one works
  // exactly once.
  expect((await fetch(String(first?.link))).status).toBe(410);
  expect(await readStatus()).toBe('pending');

  expect((await fetch(String(latest?.link))).status).toBe(200);
  expect((await fetch(String(latest?.link))).status).toBe(410);
  expect(await readStatus()).toBe('approved');
  expect((await client.signIn('device@vorlan.test')).status).toBe(200);
});

describe('recovering an account', () => {
  test('tells nobody which addresses have one, and limits the e-mails', async () => {
    const client = sandbox.connect();
    for (const email of ['demo@vorlan.test', 'nobody@vorlan.test']) {
      const statuses = [];
      // The limit counts by address and not by route: two requests for a password and one for the
      // username use it up, and the fourth gets 429. The second address starts from zero and must
      // show the same row.
      for (const route of ['password', 'username', 'password', 'password']) {
        statuses.push((await callWithProof(client, `POST /recovery/${route}`, { email })).status);
      }
      expect(statuses).toEqual([200, 200, 200, 429]);
    }
    // Six requests were accepted, but only one of the two addresses has a customer, so there are
    // three mails.
    expect((await readOutbox(client)).map(({ to }) => to)).toEqual(
      Array(3).fill('demo@vorlan.test'),
    );
  });

  test('takes the link once, the master key and a strong new password, and ends the sessions', async () => {
    // Opened before the reset, to see at the end that the reset has closed it.
    const signedIn = await sandbox.connectAs('totp');
    const client = sandbox.connect();
    await callWithProof(client, 'POST /recovery/password', { email: 'totp@vorlan.test' });
    // The key is the last part of the link, whether that leads to a browser's page or into the
    // app.
    const key = (await readOutbox(client))[0]?.link?.split('/').at(-1);
    const tfa = { otp: 'open-sesame', otp_id: 'master-key' };
    // The order matters. Each of the first four cases spoils one field and must leave the link
    // usable; the fifth changes nothing, succeeds and spends the link; the sixth then fails on the
    // key that has worked just before.
    const cases = [
      [{ key: 'guessed' }, 'Invalid key'],
      [{ tfa: undefined }, 'Invalid two-factor code'],
      [{ password: DEMO_PASSWORD }, 'New password matches old password'],
      [{ password: 'short-1' }, 'Weak password'],
      [{}, undefined],
      [{ password: 'yet-another-one-2' }, 'Invalid key'],
    ] as const;
    for (const [change, refusal] of cases) {
      // The change comes last, so that { tfa: undefined } overwrites the valid proof.
      const body = { key, tfa, password: 'a-new-password-1', ...change };
      const { errors } = await client.call('POST /account/password/reset', { body });
      expect(errors[0]?.type).toBe(refusal);
    }
    expect((await signedIn.call('GET /account/settings')).status).toBe(401);
  });
});
